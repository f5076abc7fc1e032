using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Host;
using Veyrand.Game.Map;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;
using MapLayer = Veyrand.Core.Foundation.SaveSettings.MapLayer;

namespace Veyrand.Game.Tests.Screens.Play;

public sealed class MapSceneTests
{
    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    [Fact]
    public void The_map_opens_provinces_and_follows_the_world() => Play(game =>
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var own = Driver.World.GetProvincesInKingdom(player.CurrentKingdomId);
        var first = own.Find(province => province.HasCapital());
        var second = own.Find(province => province != first && IsInWindow(game, province));
        Assert.Equal(first.Name, game.Find<RichLabel>("ProvinceName").Text);

        game.Click(PlaceOf(game, second));
        Assert.Equal(second.Name, game.Find<RichLabel>("ProvinceName").Text);
        Assert.Equal(VeyrandCharacterEngine.Instance.GetProvinceRuler(second.MapProvinceId).GetCompleteName(), game.Find<RichLabel>("LordName").Text);

        // A conquest shows within a second, on the map and in the open panel.
        var before = ColorOf(second);
        var conqueror = Driver.World.GetListCurrentKingdoms()
            .Find(kingdom => kingdom.Id != player.CurrentKingdomId && kingdom.Color != Driver.World.GetKingdomById(player.CurrentKingdomId).Color);
        second.ChangeKingdom(conqueror.Id);
        game.Press(Keys.Space);
        game.WaitSeconds(1.3f);
        Assert.NotEqual(before, ColorOf(second));
        Assert.Equal(ColorUtils.ParseColor(conqueror.Color).ToHex(), ColorOf(second));
        Assert.Equal(conqueror.Name, game.Find<RichLabel>("KingdomNameLabel").Text);

        game.Click(PlaceOf(game, second), PointerButton.Right);
        Assert.Null(game.TryFind("ProvinceName"));
    });

    [Fact]
    public void Layers_show_mood_loyalty_buildings_and_faith_and_hide_the_others() => Play(game =>
    {
        // A newcomer has no use for them yet.
        Assert.Null(game.TryFind("MapLayersButton"));
        VeyrandGameEngine.Instance.GetSaveSettings().OnTutorialStepCompleted(true, -1);
        game.WaitSeconds(0.6f);
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var own = Driver.World.GetProvincesInKingdom(player.CurrentKingdomId)[0];
        var foreign = Driver.World.GetAllProvinces().Find(province => province.AttachedKingdomId != player.CurrentKingdomId);
        own.ListCounties.ForEach(county => county.PopulationOpinion = 0);
        foreign.ListCounties.ForEach(county => county.PopulationOpinion = 100);
        var colors = game.Get<MapController>();

        game.Click("MapLayersButton");
        Choose(MapLayer.Revolt);
        Assert.Equal(colors.MapLayerRelationshipBad.ToHex(), ColorOf(own));
        Assert.Equal(colors.MapLayerRelationshipGood.ToHex(), ColorOf(foreign));

        game.Click("HideOthersButton");
        game.WaitSeconds(0.5f);
        Assert.Equal(colors.MapLayerRelationshipBad.ToHex(), ColorOf(own));
        Assert.EndsWith("00", ColorOf(foreign));
        game.SavePicture("layer-revolt");

        var duchy = Driver.World.GetProvincesInKingdom(player.CurrentKingdomId).Find(province => province != own);
        var duke = VeyrandCharacterEngine.Instance.GetProvinceRuler(duchy.MapProvinceId);
        VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(player, duke, true).RelationshipLevel = -100;
        Choose(MapLayer.ProvinceLordRelationship);
        Assert.Equal(colors.MapLayerRelationshipBad.ToHex(), ColorOf(duchy));

        duchy.ListCounties.ForEach(county => (county.LevelDefense, county.LevelArmy) = (20, 0));
        Choose(MapLayer.DefenseDevelopment);
        Assert.Equal(colors.MapLayerRelationshipGood.ToHex(), ColorOf(duchy));
        Choose(MapLayer.MilitaryDevelopment);
        Assert.Equal(colors.MapLayerRelationshipBad.ToHex(), ColorOf(duchy));

        var faithId = VeyrandReligionEngine.Instance.GetReligionDataForProvince(duchy.Id).GetMainReligionProvinceShare().ReligionMetadataId;
        var faith = Driver.VeyrandReligionMetadatas.GetReligionById(faithId);
        Choose(MapLayer.Religion);
        Assert.StartsWith(faith.Color.ToHex()[..6], ColorOf(duchy));
        game.Find(faith.GetName());

        void Choose(MapLayer layer)
        {
            game.Click(game.PlaceOf(game.Find<Myra.Graphics2D.UI.HorizontalStackPanel>("Layers").Widgets[(int)layer]));
            game.WaitSeconds(0.5f);
        }
    });

    [Fact]
    public void Each_war_has_a_marker_of_its_own_until_it_ends() => GameDriver.PlayWorld(game =>
    {
        var characters = VeyrandCharacterEngine.Instance;
        var player = characters.GetPlayerNpc(false);
        var enemies = Driver.GetListNeighborCountries(player.CurrentKingdomId).ConvertAll(kingdom => characters.GetKingdomKing(kingdom.Id));
        var field = Driver.World.GetProvincesInKingdom(player.CurrentKingdomId).Find(province => province.HasCapital());
        var wars = enemies[..2].ConvertAll(enemy =>
            VeyrandZizedEngine.Instance.StartWarBetweenNpcs(player, enemy, enemy.GetHighestRulingJob(), null, null, VeyrandWar.WarType.Conquest));
        wars.ForEach(war => war.CurrentProvinceId = field.MapProvinceId);
        var view = (MapView)game.Window.Pointer.Layer;
        string WarAt(int x)
        {
            game.MoveTo(PlaceOf(game, field) + new Point(x, -34));
            return view.HoveredMarker?.Name;
        }

        game.CloseDialogs();
        game.WaitSeconds(0.3f);
        Assert.Equal([wars[0].Id, wars[1].Id], [WarAt(-22), WarAt(22)]);

        wars[0].HasEnded = true;
        game.WaitSeconds(1.1f);
        Assert.Equal([null, wars[1].Id], [WarAt(-30), WarAt(0)]);
        game.Click(game.Window.PointerPosition);
        Assert.IsType<WarDetailsScreen>(game.Get<ScreenManager>().CurrentScreen);

        // A war can end between two paintings of the map.
        game.Get<ScreenManager>().GoBackToMapScreen();
        game.WaitSeconds(0.5f);
        game.Get<MapController>().RepaintMap();
        game.WaitFrames(2);
        wars[1].HasEnded = true;
        game.ClickFast(game.Window.PointerPosition);
        game.WaitUntil(() => game.TryFind("That is no longer possible.") != null);
    });

    [Fact]
    public void Ships_sail_while_the_game_is_paused_but_not_on_a_saved_battery() => GameDriver.PlayWorld(game =>
    {
        var fleet = game.Get<MapController>().Scene3dContainer;
        var before = fleet.Ships.Select(ship => ship.Position).ToList();
        game.WaitSeconds(0.5f);
        Assert.True(Driver.IsGamePaused);
        Assert.Empty(fleet.Ships.Select(ship => ship.Position).Intersect(before));

        DataContainer.Instance.GetGameSettingsSync().IsBatterySavingModeEnabled = true;
        game.WaitSeconds(1.1f);
        Assert.False(fleet.Visible);
        Assert.Equal(30, GamePlatform.Host.TargetFrameRate);
    });

    [Fact]
    public void The_edition_with_generated_maps_gives_each_game_its_own_and_loads_it_again() => GameDriver.Play(
        game =>
        {
            AppConsts.OtherGameType = AppConsts.GameType.Wyndral;
            DataContainer.Instance.Init();
            DataContainer.Instance.DataSaver = new DataSaver();
            (int Seed, string Home) Enter()
            {
                game.Window.Stage.Load(SceneNames.Game);
                game.WaitForWorld();
                game.CloseDialogs();
                game.CloseFirstSteps();
                var home = game.Find<RichLabel>("ProvinceName").Text;
                game.MoveTo(PlaceOf(game, Driver.World.GetAllProvinces().Find(province => province.Name == home)));
                Assert.Equal(home, GamePlatform.Map.Provinces[((MapView)game.Window.Pointer.Layer).HoveredProvince].Name);
                game.MoveTo(Point.Zero);
                MapController.Leave(SceneNames.Gallery);
                game.WaitUntil(() => game.Window.Stage.SceneName != "GameScene");
                return (GamePlatform.Map.GeneratedFrom.Seed, home);
            }

            DataContainer.Instance.AddNewSave("the-boy-king", SaveSettings.SaveDifficulty.Regular, new NewGameSaveConfig());
            var (slot, first) = (DataContainer.Instance.GetLastGameSaveId(), Enter());
            DataContainer.Instance.AddNewSave("long-live-the-king", SaveSettings.SaveDifficulty.Regular, new NewGameSaveConfig());
            Assert.Equal((11, 12), (first.Seed, Enter().Seed));

            DataContainer.Instance.SetGameSaveId(slot);
            Assert.Equal(first, Enter());
        },
        SceneNames.Gallery);

    [Fact]
    public void Time_runs_by_the_bar_and_its_keys_and_notices_come_and_go() => Play(game =>
    {
        game.Press(Keys.Space);
        game.Press(Keys.D4);
        game.WaitSeconds(1f);
        Assert.InRange(Driver.CurrentDayIndex, 10, 25);
        game.Click("PauseButton");
        var day = Driver.CurrentDayIndex;
        game.WaitSeconds(1f);
        Assert.Equal(day, Driver.CurrentDayIndex);

        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var bride = VeyrandCharacterEngine.Instance.GetSingleNpcsInAnyKingdom(player)[0];
        Assert.Contains(Notices(game), notice => notice.Icon.Sprite == "ring");
        VeyrandCharacterEngine.Instance.OrganizeMarriage(player, bride, null, null);
        var war = new VeyrandWar { CurrentProvinceId = Driver.World.GetAllProvinces()[0].MapProvinceId, HasUnreadBattle = true };
        war.ListOffenseParticipantIds.Add(player.Id);
        var wars = VeyrandZizedEngine.Instance.ExportListWars();
        VeyrandZizedEngine.Instance.ImportGameSave(new RemoteGameSave { ListWars = [.. wars, war] });
        game.WaitSeconds(1.2f);
        Assert.DoesNotContain(Notices(game), notice => notice.Icon.Sprite == "ring");
        Assert.Contains(Notices(game), notice => notice.Icon.Sprite == "army" && notice.Chip.Visible);

        // The mark on the corner must not swallow the click.
        var chip = Notices(game).First(notice => notice.Icon.Sprite == "army" && notice.Chip.Visible).Chip;
        game.Click(chip.ToGlobal(chip.Bounds.Center));
        game.WaitUntil(() => !war.HasUnreadBattle);

        war.HasEnded = true;
        game.WaitSeconds(1.2f);
        Assert.DoesNotContain(Notices(game), notice => notice.Icon.Sprite == "army");
    });

    [Fact]
    public void Escape_closes_a_page_and_only_then_opens_the_menu() => Play(game =>
    {
        game.OpenScreen(LawsScreen.GetScreenLink());
        game.Find("Royal authority");
        game.Press(Keys.Escape);
        game.WaitSeconds(0.5f);
        Assert.Null(game.TryFind("Royal authority"));
        Assert.Null(game.TryFind("Back to the game"));

        game.Press(Keys.Escape);
        Assert.Null(game.TryFind("ProvinceName") ?? game.TryFind("Back to the game"));
        game.Press(Keys.Escape);
        game.WaitSeconds(0.5f);
        Assert.NotNull(game.TryFind("Back to the game"));
    });

    /// <summary>Whatever fails on the way is logged, and a logged exception fails the test.</summary>
    [Fact]
    public void Careless_clicks_all_over_the_game_break_nothing() => Play(game =>
    {
        var random = new Random(7);
        Keys[] keys = [Keys.Space, Keys.D4, Keys.F1, Keys.F2, Keys.F3, Keys.F4, Keys.F5, Keys.F6, Keys.F7, Keys.F8, Keys.Escape, Keys.Home];
        for (var i = 0; i < 160; i++)
        {
            var buttons = game.Window.Desktop.Widgets.SelectMany(widget => widget.SelfAndDescendants()).OfType<Button>()
                .Where(button => button.IsShown() && button.Enabled && button.Text != "Leave the game").ToList();
            switch (random.Next(10))
            {
                case 0 or 1:
                    game.Press(keys[random.Next(keys.Length)]);
                    break;
                case 2:
                    game.Click(new Point(random.Next(1280), random.Next(800)), random.Next(2) == 0 ? PointerButton.Left : PointerButton.Right);
                    break;
                default:
                    var button = buttons[random.Next(buttons.Count)];
                    game.Click(button.ToGlobal(button.Bounds.Center));
                    break;
            }
        }

        Assert.True(Driver.CurrentDayIndex > 0);
    });

    private static void Play(Action<GameDriver> test) => GameDriver.Play(game =>
    {
        game.WaitSeconds(1);
        game.Click("Reign with him");
        game.WaitForWorld();
        game.Click("BeginButton");
        game.WaitSeconds(1.2f);
        game.CloseFirstSteps();
        test(game);
    });

    private static string ColorOf(VeyrandProvince province) =>
        ((WorldMap)GamePlatform.Map).GetProvinceColor(GamePlatform.Map.GetProvinceById(province.MapProvinceId).Index).ToHex();

    private static Point PlaceOf(GameDriver game, VeyrandProvince province)
    {
        var view = (MapView)game.Window.Pointer.Layer;
        var place = GamePlatform.Map.GetProvinceById(province.MapProvinceId);
        var (x, y) = view.Shapes.ToSheet(place.CenterX, place.CenterY);
        return view.Camera.ToScreen(new Vector2(x, y)).ToPoint();
    }

    private static bool IsInWindow(GameDriver game, VeyrandProvince province) => new Rectangle(620, 200, 560, 500).Contains(PlaceOf(game, province));

    private static List<NoticeButton> Notices(GameDriver game) => game.Window.Desktop.Widgets
        .SelectMany(widget => widget.SelfAndDescendants())
        .Select(widget => widget.GetComponent<NoticeButton>())
        .Where(notice => notice != null)
        .ToList();
}
