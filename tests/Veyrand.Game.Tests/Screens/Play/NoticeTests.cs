using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Intrigue;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Screens.Menu;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Play;

public sealed class NoticeTests
{
    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void Each_notice_leads_to_where_its_matter_is_settled_and_one_step_leads_back() => GameDriver.PlayWorld(
        game =>
        {
            RaiseEverything();
            game.WaitSeconds(1.6f);
            game.SavePicture("notices");

            Follow<WarDetailsScreen>(game, "army");
            Follow<ListPlotsScreen>(game, "plots");
            Follow<AdvisorsScreen>(game, "council");
            Follow<ResearchScreen>(game, "research");
            Follow<ExpeditionStoryScreen>(game, "ship");
            Follow<CountyDetailsScreen>(game, "revolt");
            Follow<VirtuesScreen>(game, "virtue");
            Follow<NpcStatsProgressionScreen>(game, "skills");
            Follow<TournamentKnightScreen>(game, "joust");
            FollowQuestion<NpcMatchmakingScreen>(game, "ring");
            FollowQuestion<NpcPickerScreen>(game, "titles");

            Click(game, "weary");
            game.SavePicture("notice-weary");
            game.Find(MenuSteps.Text("war_attrition_title"));
            game.CloseDialogs();

            Click(game, "era");
            game.Click("ConfirmButton");
            Assert.Equal(1, Driver.World.GetKingdomById(Player.CurrentKingdomId).CurrentEra);
        },
        "long-live-the-king",
        height: 720);

    [Fact]
    public void Two_letters_of_the_same_story_can_both_be_read() => GameDriver.PlayWorld(game =>
    {
        foreach (var text in new[] { "The first letter.", "The second letter." })
        {
            var letter = new VeyrandTriggerEvent { Id = "twice", Title = "A letter", ListPossibleTexts = [text], IsQueuable = true };
            letter.SetParameters([], Player);
            Driver.DisplayTriggerEvent(letter, false);
        }

        game.WaitSeconds(1.6f);
        foreach (var text in new[] { "first letter.", "second letter." })
        {
            Click(game, "letter");
            Assert.NotNull(game.TryFind(text));
            game.WaitSeconds(0.3f);
            game.Click("ChoiceButton");
            game.WaitSeconds(0.5f);
        }

        Assert.Null(FindNotice(game, "letter"));
    });

    [Fact]
    public void A_courtier_without_a_trade_is_led_to_one() => GameDriver.PlayWorld(game => FollowQuestion<CareerMainScreen>(game, "career"), "the-back-stairs");

    [Fact]
    public void A_married_ruler_whom_nobody_can_follow_is_warned_until_somebody_can() => GameDriver.PlayWorld(
        game =>
        {
            var characters = VeyrandCharacterEngine.Instance;
            var lords = characters.GetNpcsOfAgeInKingdom(Player.CurrentKingdomId);
            Player.SpouseId = lords.Find(npc => npc.IsFemale()).Id;
            while (characters.GetExpectedHeir(Player) is { } monk)
            {
                monk.IsReligiousNpc = true;
            }

            game.WaitSeconds(1.6f);
            FollowQuestion<NpcFamilyScreen>(game, "family");
            game.OpenScreen(NpcFamilyScreen.GetScreenLink(), new NpcDetailsArgs(Player.Id));
            game.SavePicture("family-no-heir");
            Assert.True(game.Get<NpcFamilyScreen>().HeirLabel.Visible);

            var son = lords.Find(npc => npc != Player && npc.CheckForCompleteCanRule());
            son.FatherId = Player.Id;
            Player.ListChildrenIds.Add(son.Id);
            game.WaitSeconds(1.6f);
            Assert.Null(FindNotice(game, "family"));
        },
        "long-live-the-king");

    [Fact]
    public void Many_letters_are_one_bundle_from_which_each_can_be_read() => GameDriver.PlayWorld(game =>
    {
        for (var i = 1; i <= 4; i++)
        {
            var letter = new VeyrandTriggerEvent
            {
                Id = $"{i}",
                Title = $"Letter {i}",
                ListPossibleTexts = [$"It tells of matter {i}."],
                IsQueuable = true,
                MinimumDayForEvent = i,
            };
            letter.SetParameters([], Player);
            Driver.DisplayTriggerEvent(letter, false);
        }

        game.WaitSeconds(1.6f);
        Assert.Equal("4", FindNotice(game, "letter").Chip.Text);
        Click(game, "letter");
        game.SavePicture("letters");
        game.Click("Letter 2");
        game.WaitSeconds(0.6f);
        game.Find("matter 2.");
        game.Click("ChoiceButton");
        game.WaitSeconds(0.5f);
        var shown = game.Find<Container>("NotificationContainer")
            .SelfAndDescendants()
            .Select(widget => widget.Tooltip)
            .Where(hint => hint?.Contains("Letter") == true);
        Assert.Equal(["Letter 1", "Letter 3", "Letter 4"], shown.Select(hint => hint.Split("<br>")[0]));

        // The list is there again; where a letter leads elsewhere, it waits for the way back.
        game.Click(MenuSteps.Text("notifications_event_all"));
        game.WaitSeconds(0.6f);
        game.Find("matter 1.");
        game.OpenScreen(AdvisorsScreen.GetScreenLink());
        game.Click("ChoiceButton");
        game.WaitSeconds(0.8f);
        Assert.Null(game.TryFind("matter 3."));
        game.Press(Keys.Escape);
        foreach (var text in new[] { "matter 3.", "matter 4." })
        {
            game.WaitSeconds(0.8f);
            game.Find(text);
            game.Click("ChoiceButton");
        }

        game.WaitSeconds(0.8f);
        Assert.Null(FindNotice(game, "letter"));
        Assert.Null(game.TryFind(MenuSteps.Text("notifications_event")));
    });

    [Theory]
    [InlineData(PointerButton.Right, 0.05f)]
    [InlineData(PointerButton.Left, 1.6f)]
    public void A_right_or_long_click_on_a_speed_runs_fast_until_the_next_event(PointerButton button, float seconds) => GameDriver.PlayWorld(game =>
    {
        Assert.NotNull(game.TryFind("GamePausedToast"));
        game.MoveTo("SpeedButtons");
        game.Hold(button, seconds);
        Assert.Equal((VeyrandGameEngine.GameSpeed.Fast, true), (Driver.CurrentGameSpeed, Driver.IsUsingSmartSpeed));
        Assert.True(Driver.IsGamePaused);
        game.Press(Keys.Space);

        Driver.TriggerEvent("News", "Something has happened.", "Well");
        game.WaitUntil(() => Driver.IsGamePaused);
        Assert.Equal((VeyrandGameEngine.GameSpeed.Regular, false), (Driver.CurrentGameSpeed, Driver.IsUsingSmartSpeed));
    });

    /// <summary>The toast is as large as a story's picture, and stories come at any moment.</summary>
    [Fact]
    public void A_feat_makes_way_for_an_event_and_is_told_afterwards() => GameDriver.PlayWorld(game =>
    {
        var toast = MenuSteps.Text("achievement_unlocked");
        Driver.UnlockAchievement("5FBB83D");
        game.WaitUntil(() => game.TryFind(toast) != null);
        var answer = GamePlatform.Ui.ShowEvent(new VeyrandTriggerEvent
        {
            Title = "News",
            ListPossibleTexts = ["Something has happened."],
            ListChoices = [new VeyrandTriggerEvent.EventChoice { Label = "Well" }],
        });
        game.WaitSeconds(0.6f);
        Assert.Null(game.TryFind(toast));

        game.Click("Well");
        game.WaitUntil(() => answer.IsCompleted && game.TryFind(toast) != null);
    });

    internal static void RaiseEverything()
    {
        var world = Driver.World;
        var characters = VeyrandCharacterEngine.Instance;
        var kingdom = world.GetKingdomById(Player.CurrentKingdomId);
        kingdom.WarAttrition = 13;
        Driver.GetSaveSettings().IsDisplayingRevoltNotifications = true;
        var era = VeyrandTechEngine.Instance.VeyrandTechnologyMetadatas.GetTechnologyBySubtype(VeyrandTechnology.TechnologySubtype.EraUpgradeTo2);
        kingdom.GetTechnologies().listUnlockedTechnologies.Add(era.Id);

        var plotter = characters.GetListDukesInKingdom(kingdom.Id, false)[0];
        characters.ChangeRelationshipBetweenNpcs(Player, plotter, canCreate: true, -200, shouldResetCooldown: false, "", default);
        var plot = VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(world, plotter, Player, VeyrandPlot.PlotType.Assassinate, false, false);
        (plot.HasBeenFoundByPlayer, plot.currentPowerLevel) = (true, 10_000);

        var foe = characters.GetProvinceRuler(world.GetProvinceByName("Swabia").MapProvinceId);
        VeyrandZizedEngine.Instance.StartWarBetweenNpcs(Player, foe, foe.GetHighestRulingJobOutsideOfKing(), null, null, VeyrandWar.WarType.Conquest);

        foreach (var province in world.GetProvincesInKingdom(kingdom.Id))
        {
            foreach (var county in province.ListCounties)
            {
                characters.SwapCountyBetweenNpcs(characters.GetCountyRuler(kingdom.Id, county, false, false), Player, province, county, true);
                county.PopulationOpinion = 19;
            }
        }

        var voyages = VeyrandExpeditionEngine.Instance;
        var voyage = voyages.GetAvailableListExpeditions(false)[0];
        voyages.StartExpedition(voyage, default, voyages.GetListAvailableCaptains()[0], null);
        voyage.DaysUntilNextStep = 0;

        VeyrandTournamentEngine.Instance.PlayerHireKnight(VeyrandTournamentEngine.Instance.GetListKnightsForCandidacy()[0], Player);
        VeyrandDynastySkillsEngine.Instance.CreateNpcProgressionStats(Player);
        Player.CanPickVirtue = true;
        Player.SpouseId = null;
    }

    private static void Follow<TScreen>(GameDriver game, string picture)
        where TScreen : AbstractScreen
    {
        Click(game, picture);
        Click(game, picture);
        Leave<TScreen>(game);
    }

    private static void FollowQuestion<TScreen>(GameDriver game, string picture)
        where TScreen : AbstractScreen
    {
        Click(game, picture);
        game.SavePicture("notice-" + picture);
        game.Click("SecondaryActionButton");
        game.WaitSeconds(0.4f);
        Leave<TScreen>(game);
    }

    private static void Leave<TScreen>(GameDriver game)
        where TScreen : AbstractScreen
    {
        var screens = game.Window.Stage.Root.GetComponentInChildren<ScreenManager>();
        Assert.IsType<TScreen>(screens.CurrentScreen);
        game.Press(Keys.Escape);
        game.WaitFrames(2);
        Assert.IsType<ProvinceDetailsScreen>(screens.CurrentScreen);
    }

    private static void Click(GameDriver game, string picture)
    {
        game.Click(game.PlaceOf(Assert.IsType<NoticeButton>(FindNotice(game, picture)).Button));
        game.WaitSeconds(0.3f);
    }

    private static NoticeButton FindNotice(GameDriver game, string picture) => game.Find<Container>("NotificationContainer").Widgets
        .Select(widget => widget.GetComponent<NoticeButton>())
        .FirstOrDefault(notice => notice.Icon.Sprite == picture);
}
