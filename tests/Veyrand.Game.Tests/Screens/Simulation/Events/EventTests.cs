using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Screens.Menu;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;
using static Veyrand.Core.Simulation.VeyrandTriggerEvent;

namespace Veyrand.Game.Tests.Screens.Simulation;

public sealed class EventTests
{
    [Fact]
    public void Events_stop_the_clock_until_they_are_answered_and_are_answered_once() => GameDriver.PlayWorld(game =>
    {
        var driver = VeyrandGameEngine.Instance;
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var duke = VeyrandCharacterEngine.Instance.GetRulingNpcsInKingdom(player.CurrentKingdomId).Find(npc => npc.Id != player.Id);
        game.Press(Keys.Space);
        var gold = player.Gold;

        Show(player, duke, new EventChoice
        {
            Label = "Take it",
            ListSuccessRewards =
            [
                new ChoiceReward { Type = ChoiceReward.RewardType.GIVE_GOLD_PLAYER, RewardNumberValue = 50 },
                new ChoiceReward { Type = ChoiceReward.RewardType.UI_LINK, ScreenLink = InProgressScreen.GetScreenLink() },
            ],
        });
        game.WaitSeconds(1);
        var day = driver.CurrentDayIndex;
        game.Press(Keys.Escape);
        game.WaitSeconds(2);
        game.SavePicture("event");
        Assert.Equal(day, driver.CurrentDayIndex);

        // What is opened from the text stands beside the event, and both can be used.
        game.Click(game.Find<RichLabel>("EventText").GetLinkPlace("npc/" + duke.Id).Center);
        game.WaitSeconds(1);
        game.SavePicture("event-aside");
        game.Click(game.PlaceOf(game.Get<NpcDetailsScreen>().Widget), PointerButton.Right);
        game.WaitSeconds(0.5f);

        var button = game.PlaceOf(game.Find("Take it"));
        game.Click(button);
        game.Click(button);
        game.WaitSeconds(1);
        Assert.Equal(gold + 50, player.Gold);
        Assert.NotNull(game.TryFind("Under way"));

        // What an answer has opened can be read before the next event comes.
        Assert.Equal((true, day), (driver.IsGamePaused, driver.CurrentDayIndex));
        game.Press(Keys.Space);
        game.WaitUntil(() => driver.CurrentDayIndex > day);

        Show(player, duke, new EventChoice { Label = "Try", HasTest = true, SuccessText = "It worked.", FailureText = "It did not." });
        game.WaitSeconds(1);
        button = game.PlaceOf(game.Find("Try"));
        game.Click(button);
        game.Click(game.PlaceOf(game.Get<RandomEventPopup>().ActionButtonsContainer));
        game.WaitSeconds(0.9f);
        game.SavePicture("event-result");
        Assert.NotNull(game.TryFind("You rolled"));
        game.Press(Keys.Enter);
        game.WaitUntil(() => !driver.IsGamePaused);

        Show(
            player,
            duke,
            [
                new EventChoice { Label = "Let him be" },
                new EventChoice { Label = "Call him", ListSuccessRewards = [new ChoiceReward { Type = ChoiceReward.RewardType.RENAME_NPC }] },
            ]);
        game.WaitSeconds(0.4f);
        var speed = driver.CurrentGameSpeed;
        game.Press(Keys.D1);
        game.WaitSeconds(1);
        game.Press(Keys.D2);
        Assert.Equal(speed, driver.CurrentGameSpeed);
        game.WaitSeconds(0.6f);
        game.Click("NameField");
        game.Press(Keys.End);
        game.Type("<b>us");
        game.SavePicture("event-name");
        var name = duke.FirstName;
        game.Press(Keys.Enter);
        game.WaitUntil(() => !driver.IsGamePaused);
        Assert.Equal(name + "bus", duke.FirstName);
    });

    [Fact]
    public void No_event_leaves_the_player_without_a_way_out() => GameDriver.PlayWorld(
        game =>
        {
            var driver = VeyrandGameEngine.Instance;
            var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
            var (gold, stranger) = (player.Gold, VeyrandCharacterEngine.Instance.GetSingleNpcsInAnyKingdom(player)[0]);
            game.Press(Keys.Space);

            var lacking = Enum.GetValues<VeyrandNpcTraitMetadata.TraitType>().Last();
            Show(player, stranger, new EventChoice { Label = "Not for you", IsConditionalChoice = true, RequiredPlayerTrait = lacking });
            Answer("Continue");

            Show(player, stranger, new EventChoice
            {
                Label = "Try",
                HasTest = true,
                ScoreToReach = 1,
                SuccessText = string.Concat(Enumerable.Repeat("The story goes on and on. ", 120)),
                ListSuccessRewards = [new ChoiceReward { Type = ChoiceReward.RewardType.GIVE_GOLD_PLAYER, RewardNumberValue = 50 }],
            });
            game.WaitSeconds(0.6f);
            game.Click("Try");
            Answer("Close");
            Assert.Equal(gold + 50, player.Gold);

            // The window shrinks under a story that just had room; lines are cut off whole.
            game.Window.WindowSize = new Point(1280, 800);
            game.WaitSeconds(0.5f);
            Show(player, stranger, [new EventChoice { Label = "Stay" }, new EventChoice { Label = "Go" }], lines: 14);
            game.WaitSeconds(0.9f);
            game.SavePicture("event-before-shrinking");
            game.Window.WindowSize = new Point(1280, 720);
            Answer("Go");

            Show(player, stranger, new EventChoice { Label = "Break it", ShouldShowReward = false, ListSuccessRewards = [null] });
            Answer("Break it");
            Assert.NotEmpty(game.Failures);
            game.Failures.Clear();

            void Answer(string label)
            {
                game.WaitSeconds(0.9f);
                game.SavePicture("event-" + label);
                Assert.True(game.PlaceOf(game.Find(label)).Y < game.Window.PixelSize.Y - 20);
                game.Click(label);
                game.WaitSeconds(0.4f);
                Assert.False(driver.IsGamePaused);
            }
        },
        height: 720);

    [Fact]
    public void A_treaty_can_be_drawn_up_in_wartime_but_not_signed() => GameDriver.PlayWorld(game =>
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var other = VeyrandGameEngine.Instance.World.ListKingdoms.First(kingdom => kingdom.Name == "Soissons");
        var foe = VeyrandCharacterEngine.Instance.GetKingdomKing(other.Id);
        VeyrandZizedEngine.Instance.StartWarBetweenNpcs(player, foe, foe.GetHighestJob(), null, null, VeyrandWar.WarType.Conquest);
        game.WaitSeconds(1);
        game.CloseDialogs();
        var arrival = VeyrandGameEngine.Instance.EventMetadatas.GetListEventsOfType(TriggerEvent.TreatyAmbassadorArrived)[0];
        arrival = VeyrandGameEngine.Instance.EventMetadatas.CopyOf(arrival);
        arrival.SetParameters(new() { ["TKINGDOM"] = other, ["target"] = foe }, player);
        _ = VeyrandGameEngine.Instance.DisplayTriggerEvent(arrival, true);
        game.WaitSeconds(1);
        game.Click("Draw up the treaty");
        game.WaitSeconds(0.7f);
        game.SavePicture("treaty-wartime");
        game.Find("Nobody signs treaties in wartime");
        game.Get<DiplomacyCreateTreatyScreen>().OnAddPlayerClauseClick();
        game.WaitSeconds(0.5f);
        game.Click("pays gold at once");
        game.WaitSeconds(0.5f);
        game.Click("NumberField");
        game.Type("600");
        game.ClickThrough("Proceed", "ValidateTreatyButton");
        game.WaitSeconds(4);
        Assert.Empty(VeyrandDiplomazuRevoru.Instance.GetListTreatiesForKingdoms(player.CurrentKingdomId, other.Id));
    });

    [Fact]
    public void Whoever_leaves_an_iron_game_over_an_open_event_finds_it_as_it_was_saved() => GameDriver.PlayWorld(game =>
    {
        var saved = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        VeyrandGameEngine.Instance.GetSaveSettings().IsIronManMode = true;
        VeyrandGameEngine.Instance.SaveGame();
        var gold = saved.Gold;

        // The end of a game offers the way to the menu beside an event, and the window can always be closed.
        foreach (var leave in new Action[] { () => MapController.Leave(), () => game.Restart() })
        {
            var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
            player.Gold++;
            Show(player, player, new EventChoice { Label = "Take it" });
            game.WaitSeconds(0.3f);
            leave();
            game.WaitForMenu();
            game.Window.Stage.Load(SceneNames.Game);
            game.EnterWorld();

            player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
            Assert.Equal((saved.Id, gold), (player.Id, player.Gold));
        }
    });

    [Fact]
    public void A_debt_is_told_beforehand_and_a_player_without_land_bears_the_loans_of_his_kingdom() => GameDriver.PlayWorld(
        game =>
        {
            var characters = VeyrandCharacterEngine.Instance;
            var world = VeyrandGameEngine.Instance.World;
            var player = characters.GetPlayerNpc(false);
            var kingdom = world.GetKingdomById(player.CurrentKingdomId);
            var duke = characters.GetRulingNpcsInKingdom(kingdom.Id).Find(npc => npc.Id != player.Id);
            player.Gold = 30;

            // The price is drawn by chance: the warning and the purse must agree on it.
            var gift = new ChoiceReward
            {
                Type = ChoiceReward.RewardType.GIVE_GOLD_TO_TARGET,
                DoesScaleWithPlayerGold = true,
                GoldScaledMinPercentage = 200,
                GoldScaledMaxPercentage = 900,
            };
            Show(player, duke, new EventChoice { Label = "Be generous", ListSuccessRewards = [gift] });
            game.WaitSeconds(1);
            game.SavePicture("event-debt");
            var warning = game.Get<EventChoiceView>().HintLabel.Text;
            game.Click("Be generous");
            Assert.Contains($"you would owe {-player.Gold} ", warning, StringComparison.Ordinal);

            // Now no more than a duke's kin, in a kingdom whose king has borrowed.
            kingdom.TakeLoan(VeyrandEconomicEngine.Instance.EconomyMetadatas.ListLoanMetadatas[0], duke);
            var debt = player.Gold;
            player.ClearJobs(false);
            player.StartJob(duke.GetHighestJob().CopyForChild(false));
            player.AdvanceToNextDay(7, kingdom);
            Assert.Equal(debt - kingdom.GetWeeklyLoanPayment(), player.Gold);
            Assert.Equal(player.Gold - debt, IncomeReport.GetWeeklyTotal(player, kingdom));
        },
        height: 720);

    [Fact]
    public void The_picture_shows_the_person_of_the_story_and_the_time_of_the_year() => GameDriver.PlayWorld(game =>
    {
        var characters = VeyrandCharacterEngine.Instance;
        var world = VeyrandGameEngine.Instance.World;
        var player = characters.GetPlayerNpc(false);
        var people = characters.GetNpcsOfAgeInKingdom(player.CurrentKingdomId).FindAll(npc => npc != player);
        var (winter, summer) = (366 + 20, 366 + 200);

        foreach (var (day, target, mark) in new[]
        {
            (winter, people.Find(npc => npc.IsFemale()), "+with-woman+winter"), (summer, people.Find(npc => npc.IsMale()), "+with-man"),
        })
        {
            world.CurrenDayIndex = day;
            Show(player, target, new EventChoice { Label = "Pay" }, "the-tower-that-is-not-quite-finished");
            game.WaitSeconds(1);
            game.SavePicture("event-picture" + mark);
            Assert.Equal("events/tower-unfinished" + (player.IsFemale() ? "+woman" : "") + mark, game.Get<RandomEventPopup>().EventImage.Sprite);
            game.Click("Pay");
            game.WaitSeconds(0.6f);
        }
    });

    private static void Show(VeyrandNpc player, VeyrandNpc target, EventChoice choice, string id = "found-purse") => Show(player, target, [choice], id);

    private static void Show(VeyrandNpc player, VeyrandNpc target, List<EventChoice> choices, string id = "found-purse", int lines = 0)
    {
        var more = string.Concat(Enumerable.Repeat(" It holds a little more than one would think.", lines));
        var triggerEvent = new VeyrandTriggerEvent
        {
            Id = id,
            Title = "A purse on the road",
            ListPossibleTexts = ["{TARGET} has found a purse, and it isn't empty." + more],
            ListChoices = choices,
            ShouldDisplayTargetPortrait = true,
        };
        triggerEvent.SetParameters(new Dictionary<string, object> { [CONST_KEY_TARGET] = target }, player);
        VeyrandGameEngine.Instance.DisplayTriggerEvent(triggerEvent, true);
    }
}
