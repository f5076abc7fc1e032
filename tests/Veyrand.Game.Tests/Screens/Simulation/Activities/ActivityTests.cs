using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;
using static Veyrand.Game.Tests.Screens.Simulation.ActivityPlayer;

namespace Veyrand.Game.Tests.Screens.Simulation;

public sealed class ActivityTests
{
    private const string King = "long-live-the-king";
    private const string Courtier = "the-back-stairs";
    private const int Purse = 2000;
    private const int SacredPoints = 10;

    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    private static VeyrandNpc Player => Characters.GetPlayerNpc(false);

    private static VeyrandKingdom Kingdom => Driver.World.GetKingdomById(Player.CurrentKingdomId);

    private static VeyrandKingdom Abroad => Driver.World.GetListCurrentKingdoms().Where(kingdom => kingdom != Kingdom).MinBy(kingdom => kingdom.Name);

    private static List<VeyrandNpc> Lords => Characters.GetRulingNpcsInKingdom(Player.CurrentKingdomId).FindAll(npc => npc != Player);

    /// <summary>The first card needs less room than others.</summary>
    [Fact]
    public void Each_card_has_room_for_its_texts() => GameDriver.PlayWorld(
        game =>
        {
            game.OpenScreen(ActivitiesScreen.GetScreenLink());
            var cells = game.Get<ActivitiesScreen>().Content.ShownCells.OfType<ActivityCell>().ToList();
            Assert.NotEmpty(cells);
            Assert.All(cells, cell => Assert.InRange(GetBottom(cell.NoteLabel), 0, GetBottom(cell.Widget)));
        },
        Courtier);

    [Fact]
    public void A_king_pays_for_nothing_that_does_not_happen() => GameDriver.PlayWorld(
        game =>
        {
            game.AllowsRefusals = true;
            var capital = Driver.World.GetKingdomCapital(Kingdom.Id);
            var seat = Driver.World.GetProvinceWithCounty(capital.Id);
            var (home, lost) = (Kingdom, Driver.World.GetProvincesInKingdom(Kingdom.Id).Find(province => province != seat));
            AssertInVain(game, new Attempt("Move the capital", []));
            LearnToMoveCapital();
            AssertInVain(
                game,
                new("Help your plot along", []),
                new("Proclaim an empire", []),
                new("Walk and talk with someone", []),
                new("Change your own faith", [Proceed, Dismiss]),
                new("Send preachers into a province", [Proceed, Dismiss]),
                new("Move the capital", [Proceed, seat.Name, Dismiss, Dismiss]),
                new("Move the capital", [Proceed, seat.Name, capital.Name]),
                new("Hold a banquet", [], () => Player.Gold = 119, [Proceed]),
                new("A lady at court", [], () => Player.Gold = 49, [Proceed]),
                new("Visit your own land", [], () => Player.Gold = 74, [Proceed]),
                new("Spread chaos", [Proceed], () => Player.Gold = 199, [Abroad.Name]),
                new("Seek out the Pope", [], () => Player.SacredPoints = 1, [Proceed]),
                new("Proclaim a holy year", [Proceed, "Ten thousand"], () => Player.SacredPoints = 1, ["For the dead", Dismiss]),
                new("Proclaim a holy year", [Proceed], () => Player.SacredPoints = 1, ["Ten thousand", Dismiss]),
                new("Send preachers into a province", [Proceed], () => lost.AttachedKingdomId = Abroad.Id, [lost.Name]),
                new("Send preachers into a province", [], () => home.MainReligionId = null, [Proceed]),
                new("Change the faith of the realm", [], () => Driver.World.ListKingdoms.ForEach(kingdom => kingdom.MainReligionId = null), [Proceed]));
        },
        King);

    [Fact]
    public void A_courtier_pays_for_nothing_that_does_not_happen() => GameDriver.PlayWorld(
        game =>
        {
            game.AllowsRefusals = true;
            var king = Characters.GetKingdomKing(Kingdom.Id);
            var count = Lords.Find(npc => npc.GetHighestJob().Type == VeyrandNpcJob.JobType.Count);
            var county = count.GetHighestJob();
            Characters.GetListDirectSubjectsOfAge(Player).ForEach(friend => friend.SetNewRuler(king.Id));
            AssertInVain(
                game,
                new("Ask a few people to supper", []),
                new("Move to another kingdom", [Abroad.Name, Dismiss]),
                new(
                    "Move to another kingdom",
                    [Abroad.Name],
                    () => Characters.SwapJobBetweenNpcs(count, Player, Driver.World.GetProvinceById(county.ProvinceId), county, true),
                    [Proceed]),
                new("Spread rumours", [], () => Lords.FindAll(npc => npc != king).ForEach(npc => npc.ClearJobs(true)), [Proceed]),
                new("Ask for a seat on the council", [], () => king.ClearJobs(true), [Proceed]));
        },
        Courtier);

    [Fact]
    public void A_king_gets_what_he_pays_for() => GameDriver.PlayWorld(
        game =>
        {
            var play = new ActivityPlayer(game);
            var province = Driver.World.GetProvincesInKingdom(Kingdom.Id).Find(province => !province.HasCapital());
            var (guest, victim) = (Lords[0], Lords[1]);

            VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(Driver.World, Player, victim, VeyrandPlot.PlotType.Assassinate, false, false);
            Buy(play, 40, "Help your plot along", Proceed);
            Assert.Equal(10, VeyrandPlotEngine.Instance.GetPlotStartedByNpc(Player).PlotBonus);
            Assert.False(VeyrandEventDirectorEngine.Instance.CanPlayActivity("improve-plot", Driver.World));

            LearnToMoveCapital();
            Buy(play, 300, "Move the capital", Proceed, province.Name, province.ListCounties[0].Name);
            Assert.Equal([province], Driver.World.GetProvincesInKingdom(Kingdom.Id).Where(land => land.HasCapital()));

            var court = Characters.GetListCourtisansForNpc(Player);
            Buy(play, 50, "A lady at court", Proceed);
            var opinion = Characters.GetRelationshipBetweenNpcs(Player, Assert.Single(Characters.GetListCourtisansForNpc(Player).Except(court)), false);
            opinion.RelationshipLevel = 0;
            Buy(play, 70, "Open the hall for a ball", Proceed);
            Assert.Equal(25, opinion.RelationshipLevel);

            var earlier = Driver.ListTriggerEvents.ToList();
            Buy(play, 360, "Give a feast with a purpose", Proceed, "A night that the guests", "To impress one particular person", guest.FirstName);
            var feast = Driver.ListTriggerEvents.Except(earlier).ToList();
            Assert.Equal(7, feast.Count);
            Assert.All(feast, story => Assert.Same(guest, story.GetTargetNpc()));

            var share = VeyrandReligionEngine.Instance.GetReligionDataForProvince(province.Id).GetShareByReligionId(Kingdom.MainReligionId);
            share.AdoptionPoints = 10;
            Buy(play, 70, "Send preachers into a province", Proceed, province.Name);
            Assert.True(share.AdoptionPoints > 10);

            Buy(play, 150, "Change the faith of the realm", Proceed, "Arianism");
            Assert.Equal("Arianism", VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(Kingdom.MainReligionId).GetName());

            // No service answers here, so the walk is not sold.
            Player.SpouseId = opinion.GetOtherNpcId(Player);
            Buy(play, 0, "Walk and talk with someone");

            // The game stands still, and the news comes at once.
            Buy(play, 200, "Spread chaos", Proceed, Abroad.Name);
            Assert.NotNull(game.Get<RandomEventPopup>());
        },
        King);

    [Fact]
    public void A_courtier_gets_what_he_pays_for() => GameDriver.PlayWorld(
        game =>
        {
            var play = new ActivityPlayer(game);
            var (king, abroad) = (Characters.GetKingdomKing(Kingdom.Id), Abroad);
            var opinions = Lords.FindAll(lord => lord != king).ConvertAll(lord => Characters.GetRelationshipBetweenNpcs(lord, king, true));
            opinions.ForEach(opinion => opinion.RelationshipLevel = 0);
            Buy(play, 50, "Spread rumours", Proceed, Dismiss);
            Assert.Equal(-20, opinions.Sum(opinion => opinion.RelationshipLevel));

            Player.SacredPoints = SacredPoints;
            Buy(play, 20, "Change your own faith", Proceed, "Arianism");
            Assert.Equal(
                ("Arianism", 0), (VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(Player.CurrentReligionId).GetName(), Player.SacredPoints));

            play.Begin("Move to another kingdom", abroad.Name);
            game.WaitSeconds(0.4f);
            game.SavePicture("move-question");
            play.Answer(Dismiss);
            Buy(play, 60, "Move to another kingdom", abroad.Name, Proceed);
            Assert.Same(abroad, Kingdom);

            Buy(play, 0, "Ask for a seat on the council", Proceed);
            Assert.NotNull(game.Get<RandomEventPopup>());
        },
        Courtier);

    [Fact]
    public void The_list_turns_between_its_rows_and_keeps_a_click_that_lasts_into_the_next_day() => GameDriver.PlayWorld(
        game =>
        {
            var play = new ActivityPlayer(game);
            var row = play.Find("Hold a banquet").Widget;
            game.MoveTo(row.ToGlobal(new Point(row.Bounds.Center.X, row.Bounds.Bottom + 6)));
            game.Wheel(-2);
            Assert.True(game.Get<ActivitiesScreen>().Content.Offset > 0);

            var cell = play.Find("Hold a banquet");
            cell.CellButton.PressedChanged += isDown =>
            {
                if (isDown)
                {
                    GamePlatform.Ui.OnGameloopUpdate();
                }
            };
            game.Click(game.PlaceOf(cell.Widget));
            game.WaitSeconds(0.3f);
            Assert.NotNull(game.TryFind("Oxen, candles"));
        },
        King);

    private static void Buy(ActivityPlayer play, int price, string name, params string[] answers)
    {
        Player.Gold = Purse;
        play.Begin(name, answers);
        Assert.Equal((name, Purse - price), (name, Player.Gold));
    }

    private static int GetBottom(Widget widget) => widget.ToGlobal(new Point(0, widget.ActualBounds.Height)).Y;

    private static void AssertInVain(GameDriver game, params Attempt[] attempts)
    {
        var play = new ActivityPlayer(game);
        var director = VeyrandEventDirectorEngine.Instance;
        foreach (var attempt in attempts)
        {
            (Player.Gold, Player.SacredPoints) = (Purse, SacredPoints);
            play.Begin(attempt.Name, attempt.Answers);
            attempt.Meanwhile?.Invoke();
            var (gold, points, stories) = attempt.Meanwhile == null
                ? (Purse, SacredPoints, 0)
                : (Player.Gold, Player.SacredPoints, Driver.ListTriggerEvents.Count);
            play.Answer(attempt.LateAnswers ?? []);

            Assert.Equal((attempt.Name, gold, points), (attempt.Name, Player.Gold, Player.SacredPoints));
            Assert.True(attempt.Meanwhile == null || stories == Driver.ListTriggerEvents.Count, attempt.Name);
            Assert.All(
                director.VeyrandActivityMetadatas.ListActivities, activity => Assert.True(director.CanPlayActivity(activity.Id, Driver.World), activity.Id));
            Assert.False(
                game.Window.Stage.Root.SelfAndDescendants().Any(widget => widget.GetComponent<GamePopup>() is { IsOpen: true }), attempt.Name + " still asks");
        }
    }

    /// <summary>The player begins something and answers; the world changes behind the open question; he answers the rest.</summary>
    private sealed record Attempt(string Name, string[] Answers, Action Meanwhile = null, string[] LateAnswers = null);
}
