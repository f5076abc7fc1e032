using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.UI;

public sealed class ScreenStackTests
{
    private static VeyrandGameEngine Engine => VeyrandGameEngine.Instance;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void Screens_and_questions_give_back_the_pause_that_they_took_and_no_other() => GameDriver.PlayWorld(game =>
    {
        Engine.GetSaveSettings().AreRandomEventsDisabled = true;
        game.OpenScreen(SearchScreen.GetScreenLink());
        game.Press(Keys.Escape);
        game.WaitFrames(2);
        Assert.True(Engine.IsGamePaused);

        // The search had the keyboard; it must not keep it.
        game.Press(Keys.Space);
        game.WaitDays(1);
        game.OpenScreen(SearchScreen.GetScreenLink());
        game.Click("PauseButton");
        Assert.True(Engine.IsGamePaused);
        var search = game.Get<SearchScreen>();
        var answer = search.DisplayConfirmPopup("Really?", "", shouldPauseGame: true);
        game.Press(Keys.Escape);
        Assert.True(answer is { IsCompleted: true, Result: false } && search.IsActive && Engine.IsGamePaused);
        game.Press(Keys.Escape);
        Assert.False(Engine.IsGamePaused);

        game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(Player.Id));
        var choice = game.Get<NpcDetailsScreen>().OpenOptionsMenu("Which?", ["This", "That"], true, false);
        Assert.True(Engine.IsGamePaused);
        game.Get<ScreenManager>().GoBackToMapScreen();
        game.WaitFrames(3);
        Assert.True(choice.IsCanceled);
        Assert.False(game.Window.Keys.IsDialogOpen);
        game.WaitDays(1);
    });

    [Fact]
    public void A_click_on_the_map_shows_its_province_whatever_was_open() => GameDriver.PlayWorld(game =>
    {
        var manager = game.Get<ScreenManager>();
        var provinces = Engine.World.GetProvincesInKingdom(Player.CurrentKingdomId);
        manager.GoBack();
        game.WaitFrames();
        Assert.Null(manager.CurrentScreen);

        game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(Player.Id));
        game.Get<NpcDetailsScreen>().SeeProvinceDetails(provinces[0].MapProvinceId);
        game.WaitSeconds(0.5f);
        manager.ShowOnMap(ProvinceDetailsScreen.GetScreenLink(), new ProvinceDetailsArgs(provinces[1].MapProvinceId));
        game.WaitSeconds(0.5f);
        Assert.IsType<ProvinceDetailsScreen>(manager.CurrentScreen);
        Assert.Single(manager.ScreensContainer.Widgets);
    });

    [Fact]
    public void From_every_depth_the_cross_leads_to_the_bare_map_and_Escape_then_does_one_thing() => GameDriver.PlayWorld(game =>
    {
        var manager = game.Get<ScreenManager>();
        var province = Engine.World.GetProvincesInKingdom(Player.CurrentKingdomId)[0].MapProvinceId;
        var links = new[] { ActivitiesScreen.GetScreenLink(), ArmyScreen.GetScreenLink(), InProgressScreen.GetScreenLink(), SearchScreen.GetScreenLink() };
        foreach (var hasPanel in new[] { true, false })
        {
            for (var depth = hasPanel ? 0 : 1; depth <= links.Length; depth++)
            {
                manager.CloseAll();
                game.WaitFrames(2);
                if (hasPanel)
                {
                    manager.ShowOnMap(ProvinceDetailsScreen.GetScreenLink(), new ProvinceDetailsArgs(province));
                    game.WaitSeconds(0.4f);
                }

                links.Take(depth).ToList().ForEach(link => game.OpenScreen(link));
                var cross = manager.CurrentScreen.Widget.SelfAndDescendants().OfType<CloseButton>().First(button => button.IsShown());
                game.ClickFast(game.PlaceOf(cross), 1 + (depth % 3));
                var place = $"{depth} pages, panel: {hasPanel}";
                Assert.True(manager.ScreensContainer.Widgets.Count == 0 && manager.CurrentScreen == null, place);

                game.Press(Keys.Escape);
                game.WaitSeconds(0.4f);
                Assert.True(game.Get<PauseMenu>().IsOpen && manager.CurrentScreen == null, place);
                game.Press(Keys.Escape);
                game.WaitSeconds(0.4f);
                Assert.False(game.Window.Keys.IsDialogOpen, place);
            }
        }
    });

    [Fact]
    public void A_link_clicked_again_and_again_opens_its_page_once() => GameDriver.PlayWorld(game =>
    {
        var manager = game.Get<ScreenManager>();
        manager.CloseAll();
        game.WaitFrames(2);
        var other = VeyrandCharacterEngine.Instance.GetRulingNpcsInKingdom(Player.CurrentKingdomId).Find(npc => npc.Id != Player.Id);
        foreach (var (id, depth) in new[] { (Player.Id, 1), (Player.Id, 1), (other.Id, 2), (other.Id, 2), (Player.Id, 3) })
        {
            game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(id));
            Assert.Equal(depth, manager.ScreensContainer.Widgets.Count);
            Assert.True(manager.CurrentScreen.IsActive);
        }

        game.Press(Keys.Escape);
        game.Press(Keys.Escape);
        game.WaitFrames(2);
        Assert.Equal([true], manager.ScreensContainer.Widgets.Select(page => page.Visible));
    });

    [Fact]
    public void A_stake_is_not_lost_to_a_click_beside_the_table() => GameDriver.PlayWorld(game =>
    {
        var manager = game.Get<ScreenManager>();
        game.OpenScreen(GluckshausScreen.GetScreenLink());
        var mapButton = game.PlaceOf(game.Get<MainBottomBarUi>().MapButton);
        game.Click(mapButton);
        game.WaitSeconds(0.5f);
        Assert.IsType<GluckshausScreen>(manager.CurrentScreen);

        game.Click("Proceed");
        game.WaitSeconds(0.5f);
        Assert.IsNotType<GluckshausScreen>(manager.CurrentScreen);
    });

    [Fact]
    public void Links_open_what_they_name_or_its_card() => GameDriver.PlayWorld(
        game =>
        {
            var province = Engine.World.GetProvincesInKingdom(Player.CurrentKingdomId)[0];
            var county = province.ListCounties[0];
            var mother = VeyrandCharacterEngine.Instance.GetNpcs().First(npc => npc.IsFemale() && npc.Age > 30 && !npc.IsDead);
            Player.MotherId = mother.Id;
            game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(Player.Id));
            var sheet = game.Get<NpcDetailsScreen>();
            void Follow(string link, bool asCard = false)
            {
                var popup = ConfirmPopup.CreateInstance(null, sheet, "A letter", $"<link={link}>Come-and-see-for-yourself</link>", true, true);
                popup.Hint.GetComponent<LinkableText>().ShouldShowTooltip = asCard;
                popup.Show();
                game.WaitSeconds(0.3f);
                game.Click("Come-and-see");
                game.WaitSeconds(0.4f);
            }

            foreach (var (link, screen) in new[]
            {
                ($"county/{county.Id}", typeof(CountyDetailsScreen)),
                ($"county/{Player.CurrentKingdomId}/{province.MapProvinceId}/{county.Id}", typeof(CountyDetailsScreen)),
                ($"province/{province.MapProvinceId}", typeof(ProvinceCountiesScreen)),
                ("county/nowhere", null),
                ("province/x", null),
                ("npc/nobody", null),
            })
            {
                Follow(link);
                Assert.IsType(screen ?? typeof(NpcDetailsScreen), sheet.ScreenManager.CurrentScreen);
                if (screen != null)
                {
                    game.Press(Keys.Escape);
                }

                game.CloseDialogs();
                Assert.True(sheet.IsActive, link);
            }

            Follow($"npc/{mother.Id}", true);
            game.SavePicture("card-person");
            Assert.StartsWith(mother.GetRelationshipLabelWithOtherNpc(sheet, Player, true), game.Get<NpcInfoTooltip>().NpcJobsLabel.Text);
            game.CloseDialogs();
            Follow($"county/{county.Id}", true);
            game.SavePicture("card-county");
            Assert.Contains(province.Name, game.Get<NpcInfoTooltip>().NpcJobsLabel.Text);
        },
        height: 720);

    [Fact]
    public void The_picker_sorts_and_brings_back_a_saved_search_as_it_was_typed() => GameDriver.PlayWorld(game =>
    {
        var people = VeyrandCharacterEngine.Instance.GetNpcs().Take(3).ToList();
        (people[0].FirstName, people[1].FirstName, people[2].FirstName) = ("Berta", "Cedric", "Aldo");
        game.OpenScreen(NpcPickerScreen.GetScreenLink(), new NpcPickerArgs("Who?", people, NpcPickerScreen.NpcPickerConfig.Stats, true, -1));
        var picker = game.Get<NpcPickerScreen>();
        string Order() => string.Concat(picker.Content.ShownCells.Cast<NpcPickerCell>()
            .OrderBy(cell => cell.Widget.ToGlobal(cell.Widget.Bounds.Center).Y).Select(
                cell => people.Find(npc => cell.NpcNameLabel.Text.Contains(npc.FirstName)).FirstName[0]));
        void SortBy(NpcPickerScreen.SortOptions option)
        {
            game.Click("SortLabel");
            game.WaitSeconds(0.3f);
            game.Click(game.PlaceOf(game.Get<GenericStringPickerPopup>().Content.Widgets[(int)option]));
            game.WaitSeconds(0.3f);
        }

        game.SavePicture("picker");
        SortBy(NpcPickerScreen.SortOptions.ByName);
        game.Click("ReverseSortToggle");
        Assert.Equal("CBA", Order());
        game.Click("SearchTextField");
        game.Type("<b>x");
        picker.AddSearchQueryToHistory();
        game.WaitSeconds(0.3f);
        game.Click("CloseSearchButton");
        SortBy(NpcPickerScreen.SortOptions.Default);
        Assert.Equal("BCA", Order());

        game.Click("SearchHistoryButton");
        game.WaitSeconds(0.3f);
        game.Click("\"<b>x\"");
        game.WaitSeconds(0.3f);
        Assert.Equal(("<b>x", ""), (picker.SearchTextField.Text, Order()));
        game.Click("CloseSearchButton");
        Assert.Equal("CBA", Order());
    });
}
