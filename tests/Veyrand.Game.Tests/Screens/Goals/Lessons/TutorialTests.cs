/*
 * Plays the tutorial in a running game and checks that somebody who follows its visible cues gets
 * through it. One test loads the opening scene by itself; the others begin in a world, and two of
 * them jump ahead with SkipTo, which finishes lessons until the wanted one is current.
 * FollowTheHand clicks what the screen offers, or else what GetHands finds, until a condition on
 * the world holds. The tests read and change the singleton engines of the running game, so the
 * order of steps within a test matters.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;
using StarterType = Veyrand.Core.Goals.ChallengeModel.StarterChallengeType;

namespace Veyrand.Game.Tests.Screens.Goals;

public sealed class TutorialTests
{
    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void The_opening_shows_king_and_land_and_its_key_does_not_start_the_clock() => GameDriver.Play(game =>
    {
        // The opening itself is under test, so the save is made and the scene loaded by hand
        // instead of through PlayWorld.
        DataContainer.Instance.AddNewSave("the-boy-king", SaveSettings.SaveDifficulty.Regular, new NewGameSaveConfig());
        game.Window.Stage.Load(SceneNames.Game);
        game.WaitForWorld();
        game.WaitSeconds(2);
        game.SavePicture("opening");
        Assert.Contains(Player.GetAvatar(), game.Get<CinematicScreen>().CinematicScreenPortraitIcon.AvatarImage.Sprite);
        Assert.Null(game.TryFind("ProvinceName"));

        game.Press(Keys.Space);
        game.WaitSeconds(0.5f);
        // The key that dismisses the opening must be used up by it: the challenges are open, yet
        // the game is still paused.
        Assert.Null(game.TryFind("BeginButton"));
        Assert.NotNull(game.Get<ChallengesScreen>());
        Assert.True(VeyrandGameEngine.Instance.IsGamePaused);
        Assert.Equal("PauseCursor", Assert.Single(GetHands(game)).Name);
    });

    [Fact]
    public void Whoever_clicks_where_the_hand_points_gets_through_all_lessons() => GameDriver.PlayWorld(
        game =>
        {
            FollowTheHand(game, () => VeyrandGameEngine.Instance.GetSaveSettings().HasCompletedTutorial);

            var world = VeyrandGameEngine.Instance.World;
            var war = Assert.Single(VeyrandZizedEngine.Instance.GetNpcWars(Player));
            Assert.Equal(VeyrandCharacterEngine.Instance.GetProvinceRuler(world.GetProvinceByName("Swabia").MapProvinceId).Id, war.OriginTargetId);
            Assert.NotEmpty(world.GetKingdomById(Player.CurrentKingdomId).GetTechnologies().ListResearches);
            game.SavePicture("lessons-end");
        },
        height: 720);

    [Fact]
    public void Whoever_only_reads_what_is_known_has_chosen_no_technology() => GameDriver.PlayWorld(game =>
    {
        SkipTo(StarterType.RESEARCH);
        game.OpenScreen(ResearchScreen.GetScreenLink());
        game.Click("Known technologies");
        game.WaitSeconds(0.5f);
        // Looking at the list of known technologies must not count as a choice, so the card keeps
        // its way onward hidden.
        Assert.False(game.Get<LessonCard>().NextButton.Visible);
    });

    [Fact]
    public void A_king_without_gold_is_told_to_wait_and_one_who_lost_his_claim_is_led_to_another() => GameDriver.PlayWorld(game =>
    {
        SkipTo(StarterType.CASUS_BELLI);
        // The change is the negated balance, which takes the whole purse whatever it held.
        Player.ChangeGold(-Player.Gold, null);
        game.WaitSeconds(0.5f);
        game.SavePicture("lesson-no-gold");
        Assert.NotNull(game.TryFind("A claim costs"));
        Assert.Equal("PauseCursor", Assert.Single(GetHands(game)).Name);

        var swabia = VeyrandGameEngine.Instance.World.GetProvinceByName("Swabia");
        swabia.ListCounties[0].DesignateAsCapital(true);
        // A new claim costs gold, so the purse emptied above is filled again before the hand is
        // followed.
        Player.ChangeGold(500, null);
        SkipTo(StarterType.WAR);
        game.WaitSeconds(0.5f);
        Assert.NotNull(game.TryFind("Your claim is gone"));
        FollowTheHand(game, () => Player.IsInWar);
        Assert.NotEqual(swabia.MapProvinceId, Assert.Single(VeyrandZizedEngine.Instance.GetNpcWars(Player)).CurrentProvinceId);
    });

    /// <summary>Besides the hand he knows only this: questions are answered with yes, and of a list the first will do.</summary>
    private static void FollowTheHand(GameDriver game, Func<bool> isThere)
    {
        // The condition is tested before each step, so nothing is clicked once it holds. After 80
        // steps the test fails and names the lesson it is stuck in.
        for (var step = 0; !isThere(); step++)
        {
            Assert.True(step < 80, $"The hand leads in circles in the lesson {Lessons.Current?.StarterType}");
            // Open questions come first, then the topmost person, then the topmost technology. The
            // hand is looked for only if none of these is there.
            var target = game.TryFind("ChoiceButton") ?? game.TryFind("ConfirmButton")
                ?? Find<NpcPickerCell>(game).FirstOrDefault()?.Widget ?? Find<TechnologyCell>(game).FirstOrDefault()?.Widget;
            // While the scribes write and the game runs, the step is to wait rather than to click.
            // A pause ends the wait as well as a finished claim, so the next round can deal with
            // whatever is on the screen.
            if (target == null && Lessons.IsWaitingForClaim && !VeyrandGameEngine.Instance.IsGamePaused)
            {
                Assert.NotNull(game.TryFind("Your scribes are at work"));
                game.Press(Keys.D4);
                game.WaitUntil(() => !Lessons.IsWaitingForClaim || VeyrandGameEngine.Instance.IsGamePaused, 30f);
                game.Press(Keys.D2);
            }
            else
            {
                // No visible hand, or two at once, fails here, since the player would not know
                // where to click.
                game.Click(game.PlaceOf(target ?? Assert.Single(GetHands(game)).Pointer));
            }

            game.WaitSeconds(0.3f);
        }
    }

    private static void SkipTo(StarterType lesson)
    {
        // Nothing is finished if the wanted lesson is already current. Finishing a challenge is
        // what moves the lessons on, and 50 of them without a match ends the test.
        for (var skipped = 0; Lessons.Current.StarterType != lesson; skipped++)
        {
            Assert.True(skipped < 50, $"The lesson {lesson} never comes");
            ChallengesEngine.GetInstance().FinishChallenge(Lessons.Current);
        }
    }

    /// <summary>
    /// A cursor component can be active while its pointer is hidden, so visibility is checked as
    /// well.
    /// </summary>
    private static IEnumerable<TutorialCursor> GetHands(GameDriver game) => Find<TutorialCursor>(game).Where(cursor => cursor.Pointer.Visible);

    /// <summary>
    /// Walks the whole widget tree, leaves out inactive components and sorts the rest from top to
    /// bottom on the screen. That order is what makes the first result the first row of a list.
    /// </summary>
    private static IEnumerable<T> Find<T>(GameDriver game)
        where T : Component => game.Window.Desktop.Widgets.SelectMany(widget => widget.SelfAndDescendants())
        .Select(widget => widget.GetComponent<T>()).Where(component => component is { IsActive: true })
        .OrderBy(component => component.Widget.ToGlobal(Point.Zero).Y);
}
