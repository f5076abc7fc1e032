using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens;

public sealed class OddNamesTests
{
    // Signs of markup and tokens never get into a name.
    private static readonly string[] Names = [.. OddTexts.All.Select(text => text.Contains('<') ? Strings.CleanInput(text) : text)];

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    [Fact]
    public void The_map_and_every_screen_show_a_world_of_odd_names() => GameDriver.PlayWorld(
        game =>
        {
            EveryScreenTests.FurnishWorld();
            NameEverything();
            var home = GamePlatform.Map.GetProvince("Swabia").Index;
            foreach (var zoom in new[] { 0.3f, 0.08f, 0.02f })
            {
                GamePlatform.Map.FlyToProvince(home, 0f, zoom);
                game.WaitSeconds(1.5f);
                game.SavePicture($"odd-map-{zoom}");
            }

            var manager = game.Get<ScreenManager>();
            foreach (var type in EveryScreenTests.FindScreens())
            {
                manager.LoadScreen(EveryScreenTests.LinkOf(type), animate: false, EveryScreenTests.Prepare(type));
                game.WaitFrames(4);
                game.SavePicture("odd/" + type.Name);
                manager.ScreensContainer.Widgets.ToList().ForEach(widget => widget.Destroy());
                game.WaitFrames();
            }
        },
        "long-live-the-king",
        height: 720);

    [Fact]
    public void A_saved_search_with_an_emoji_works_after_a_restart() => GameDriver.PlayWorld(game =>
    {
        const string Query = "Good 😀👩‍🌾";
        OpenPicker(game);
        game.Click("SearchTextField");
        game.Type(Query);
        game.WaitSeconds(0.3f);
        game.Get<NpcPickerScreen>().AddSearchQueryToHistory();

        game.Restart();
        DataContainer.Instance.AddNewSave("the-boy-king", SaveSettings.SaveDifficulty.Regular, new NewGameSaveConfig());
        game.Window.Stage.Load(SceneNames.Game);
        game.WaitForWorld();
        game.CloseDialogs();
        OpenPicker(game);
        game.Click("SearchHistoryButton");
        game.WaitSeconds(0.4f);
        game.SavePicture("odd-search");
        game.Click(Query);
        game.WaitSeconds(0.4f);
        Assert.Equal(Query, game.Find<TextField>("SearchTextField").Text);
        game.Press(Keys.Escape);
        game.OpenScreen(SearchScreen.GetScreenLink());
        game.Click("SearchField");
        game.Type(string.Concat(OddTexts.All));
        game.WaitSeconds(0.4f);
    });

    /// <summary>The second is the widest that can be typed.</summary>
    [Theory]
    [InlineData("Saint-Martin-la-Rivière")]
    [InlineData("WWWWWWWWWWWWWWWWWWWWWWWW")]
    public void A_long_name_leaves_room_for_its_quill(string name) => GameDriver.PlayWorld(game =>
    {
        var player = Characters.GetPlayerNpc(false);
        var province = VeyrandGameEngine.Instance.World.GetProvincesInKingdom(player.CurrentKingdomId).MaxBy(province => province.Name.Length);
        var palace = VeyrandPalaceEngine.Instance.GetPalaceData();
        province.ListCounties[0].Name = palace.PalaceName = name;
        palace.HasPaidForPalace = true;
        var county = new CountyDetailsArgs(player.CurrentKingdomId, province.MapProvinceId, province.ListCounties[0].Id);
        foreach (var link in new[] { CountyDetailsScreen.GetScreenLink(), PalaceMainScreen.GetScreenLink() })
        {
            game.OpenScreen(link, link == PalaceMainScreen.GetScreenLink() ? null : county);
            game.SavePicture("long-name-" + link.Split('/')[^1]);
            var quill = game.Get<AbstractScreen>().Widget.SelfAndDescendants().OfType<Button>().Single(button => button.Sprite == "quill");
            game.Click(game.PlaceOf(quill));
            Assert.Equal(name, game.Find<TextField>("NameField").Text);
            game.CloseDialogs();
        }
    });

    private static void OpenPicker(GameDriver game) => game.OpenScreen(
        NpcPickerScreen.GetScreenLink(), new NpcPickerArgs("Everybody", [.. Characters.GetNpcs()], NpcPickerScreen.NpcPickerConfig.Age, false, -1));

    private static void NameEverything()
    {
        var next = 0;
        string Next() => Names[next++ % Names.Length];
        foreach (var npc in Characters.GetNpcs())
        {
            (npc.FirstName, npc.Name) = (Next(), Next());
        }

        foreach (var dynasty in VeyrandDynastyEngine.Instance.GetListRankedDynasties())
        {
            dynasty.DynastyName = Next();
        }

        var world = VeyrandGameEngine.Instance.World;
        foreach (var kingdom in world.GetListCurrentKingdoms())
        {
            kingdom.Name = Next();
            GamePlatform.Map.SetCustomLabel(kingdom.OriginalCountryName, kingdom.Name);
        }

        foreach (var province in world.GetAllProvinces().Where(province => province.Name != "Westphalia"))
        {
            province.ListCounties.ForEach(county => county.Name = Next());
        }

        GamePlatform.Map.Redraw();
    }
}
