using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>The rules of a bracket of team ids in which entries 0 and 1 meet, then 2 and 3, and so on.</summary>
public static class PlayoffsBracket
{
    /// <summary>Pairs a conference's qualified teams, given best first: first against last, second against last but one.</summary>
    public static IEnumerable<string> Seed(IReadOnlyList<SportsTeam> seeds) =>
        Enumerable.Range(0, seeds.Count / 2).SelectMany(rank => new[] { seeds[rank].id, seeds[seeds.Count - 1 - rank].id });

    /// <summary>The next game of a series, the first team at home; none when the series is decided.</summary>
    public static TScore CreateSeriesGame<TScore>(Season season, string firstId, string secondId, int winsRequired)
        where TScore : GameScore, new() =>
        Math.Max(GetWins(season, firstId), GetWins(season, secondId)) < winsRequired ? new TScore { homeTeamId = firstId, visitorTeamId = secondId } : null;

    /// <summary>Draws the winners of a round into the next round's list, and lets every series start again from nothing.</summary>
    public static void Advance(Season season, List<string> round, List<string> nextRound, int winnersKept)
    {
        nextRound.Clear();
        nextRound.AddRange(round.OrderByDescending(id => GetWins(season, id)).Take(winnersKept));
        nextRound.Shuffle();
        round.ForEach(id => season.getTeamStatsById(id)?.ReinitPlayoffsStats());
    }

    private static int GetWins(Season season, string teamId) => season.getTeamStatsById(teamId)?.playoffsWins ?? 0;
}
