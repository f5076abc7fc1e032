/*
 * Tests the clubs' cooking show through the stadium engine and its store. The long test recruits a
 * chef, plays on until the show opens, and takes the challenge through its rounds with a restart
 * inside each one. Two shorter tests build a challenge by hand to check what closing it pays and
 * what a round does without meals. All of them work on the league that TestLeague.Start sets up,
 * so a league has to be started before the store or the engines are touched.
 */
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Club.ClubOffice;
using GameType = Veyrand.Core.Foundation.DataContainer.GameType;

namespace Veyrand.Sports.Tests.Club;

public class CookingShowTests
{
    private static IStadiumContainer Store => Stadiums.StadiumContainer;

    [Fact]
    public void TheShowOpensInTheThirdSeasonAndIsResumedAfterEveryDish()
    {
        using var league = TestLeague.Start(GameType.Baseball);
        var chefs = Stadiums.GetListAvailableChefs(Data.ProceduralTextEngine);
        Assert.All(chefs, chef => AssertFinished(chef.Bio));
        Stadiums.RecruitChef(OwnStadium, chefs[0], league.CoachTeam.id);
        league.PlayUntil(() => Stadiums.IsChefChallengeAvailable(league.Season, league.CoachTeam.id));
        Assert.Equal((3, 8), (league.Host.Year, league.Season.currentDay));

        var data = Stadiums.StadiumData;
        // The challenge must be in the store before the loop, which fetches it from there on every
        // pass.
        Store.SaveChefChallenge(new StadiumChefChallenge(data.StadiumChefData, Store, OwnStadium));
        Assert.Contains(league.CoachTeam.id, Store.GetChefChallenge().ListParticipantIds);
        List<int> fields = [Store.GetChefChallenge().ListRemainingParticipants.Count];
        // RestartClub puts a reloaded challenge into the store, so each pass fetches it anew and
        // does not keep the object of the pass before.
        while (Store.GetChefChallenge() is { } round && !round.IsFinished())
        {
            round.StartCurrentRound();
            round.OnMealPickedByCoach(data, Store, round.GetListAvailableMealsForTheme(data)[0], league.CoachTeam.id);
            // Grades are noted before the restart and before the round ends, because ending it
            // drops participants. They serve as the yardstick for the reloaded challenge.
            var grades = round.ListRemainingParticipants.ToDictionary(id => id, round.GetChefRoundGrade);
            RestartClub();
            league.Step();
            Assert.True(Stadiums.IsChefChallengeInProgress(league.CoachTeam.id));
            Store.GetChefChallenge().EndCurrentRound(data, Store);
            var kept = Store.GetChefChallenge().ListRemainingParticipants;
            // Those kept must be the best graded, in falling order: of ten grades, the first round
            // keeps the top eight. Equal grades do no harm, since grades are compared and not ids.
            Assert.Equal(grades.Values.OrderDescending().Take(kept.Count), kept.Select(id => grades[id]));
            fields.Add(kept.Count);
        }

        Assert.Equal([10, 8, 6, 4, 2, 1], fields);
        var show = Store.GetChefChallenge();
        Assert.Equal(1, Store.GetNullableStadiumByTeamId(show.ListRemainingParticipants[0]).Chef.LumenorChefTitles);
        var patter = data.StadiumChefData;
        Assert.All(
            [.. patter.ListShowInitTexts, .. patter.ListShowMealIntros, .. patter.ListShowResultIntros, .. patter.ListShowFinalWin],
            (string text) => AssertFinished(show.ReplaceShowText(patter.ReplaceShowText(text), data, OwnStadium)));
        Assert.True(Stadiums.CloseChefShow(league.CoachTeam, OwnStadium, show));
        league.PlayDays(7);
        Assert.False(Stadiums.IsChefChallengeAvailable(league.Season, league.CoachTeam.id));
    }

    [Theory]
    [InlineData(5, true, 1000)]
    [InlineData(5, false, 200)]
    [InlineData(4, true, 0)]
    public void OnlyAFinishedShowPays(int round, bool isStillIn, int reward)
    {
        using var league = TestLeague.Start(GameType.Baseball);
        Stadiums.RecruitAiChef(OwnStadium);
        var before = league.CoachTeam.TrainingPoints;
        // Round 5 counts as finished and round 4 does not. A coach still in at round 5 gets 1000
        // points and a souvenir, one who is out gets 200, and at round 4 even a remaining coach
        // gets nothing.
        var show = new StadiumChefChallenge { CurrentRound = round, ListRemainingParticipants = [isStillIn ? league.CoachTeam.id : "other"] };
        Stadiums.CloseChefShow(league.CoachTeam, OwnStadium, show);
        Assert.Equal(reward, league.CoachTeam.TrainingPoints - before);
        Assert.Equal(reward == 1000, SouvenirEngine.GetInstance().GetListSouvenirs().Exists(souvenir => souvenir.Type == Souvenir.SouvenirType.CHEF_CONTEST));
    }

    [Fact]
    public void WithoutMealsTheRoundStandsStill()
    {
        using var league = TestLeague.Start(GameType.Baseball);
        var data = Stadiums.StadiumData;
        // With no meals to choose from, neither the pick nor the end of the round may move the
        // show on. Both calls together must log exactly one error.
        data.StadiumChefData.ListMeals.Clear();
        var show = new StadiumChefChallenge(data.StadiumChefData, Store, OwnStadium);
        show.OnMealPickedByCoach(data, Store, new StadiumMeal(), league.CoachTeam.id);
        show.EndCurrentRound(data, Store);
        Assert.Equal((0, 10), (show.CurrentRound, show.ListRemainingParticipants.Count));
        AssertFaultLogged(league);
    }
}
