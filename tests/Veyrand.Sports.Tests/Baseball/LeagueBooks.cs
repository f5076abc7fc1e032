using Veyrand.Sports.Baseball;
using Xunit;

namespace Veyrand.Sports.Tests.Baseball;

/// <summary>What must add up in every game and on every roster.</summary>
internal static class LeagueBooks
{
    public static void AssertGame(BaseballGameScore score)
    {
        Assert.Equal((score.homeTeamScore, score.visitorTeamScore), (Runs(score.HomeHitResults.Values), Runs(score.VisitorHitResults.Values)));
        Assert.True(score.WinnerScore > score.LoserScore && score.inningsCount >= 9);
        Assert.All(score.VisitorHitResults.Values, half => Assert.Equal(3, half.Count(hit => hit.isOut())));
        foreach (var (inning, half) in score.HomeHitResults)
        {
            var isWalkOff = inning == score.inningsCount && score.homeTeamScore > score.visitorTeamScore;
            Assert.InRange(half.Count(hit => hit.isOut()), isWalkOff ? 0 : 3, 3);
        }

        var wasHomeAhead = Runs(score.HomeHitResults.Values.Take(8)) > Runs(score.VisitorHitResults.Values.Take(9));
        Assert.Equal(wasHomeAhead ? 8 : score.inningsCount, score.HomeHitResults.Count);
    }

    public static void AssertRosters(BaseballSeason season)
    {
        Assert.Distinct(season.ListTeams.Append(season.getFreeAgentsTeam()).SelectMany(team => team.AllPlayers).Select(player => player.id));
        Assert.All(season.ListTeams, team => Assert.True(team.listBatters.Count >= 12 && team.ListStarters.Count >= 4 && team.ListRelievers.Count >= 2));
    }

    public static void AssertFinite(object record) => Assert.DoesNotContain(
        record.GetType().GetProperties().Where(property => property.PropertyType == typeof(double)).Select(property => (double)property.GetValue(record))
            .Concat(record.GetType().GetFields().Select(field => field.GetValue(record)).OfType<double>()),
        figure => !double.IsFinite(figure));

    private static int Runs(IEnumerable<List<GameHit>> halves) => halves.Sum(half => half.Count(hit => hit.result == GameHit.RUN));
}
