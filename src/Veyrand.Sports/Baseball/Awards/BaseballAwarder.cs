using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

/// <summary>Hands out the honours of a baseball season; a vote without a candidate is left out.</summary>
public static partial class BaseballAwarder
{
    public static void voteForPlayersOfWeek(
        IStringProvider context, BaseballSeason season, IPersonaEngine personaEngine, string playerTeamId, IPostmanEngine postmanEngine)
    {
        if (BaseballStatsEngine.GetBestPitcherPlayerWeek(season) is not { } pitcher || BaseballStatsEngine.GetBestBatterPlayerWeek(season) is not { } batter)
        {
            return;
        }

        Logger.Log("Batter of the week GS: " + batter.Item2.lastGameScore);
        Logger.Log("Pitcher of the week GS: " + pitcher.Item2.lastGameScore);
        pitcher.Item2.addTitle(BaseballPitcher.PITCHER_TITLE_PLAYER_WEEK);
        batter.Item2.addTitle(BaseballBatter.BATTER_TITLE_PLAYER_WEEK);
        season.allListPitchers.ForEach(player => player.LastGameScore = 0);
        season.allListBatters.ForEach(player => player.LastGameScore = 0);
        ((BaseballPersonaEngine)personaEngine).AddPlayersOfTheWeekMessage(context, batter, pitcher, postmanEngine);
    }

    public static void voteForPlayersOfMonth(
        IStringProvider context, BaseballSeason season, IPersonaEngine personaEngine, string playerTeamId, IPostmanEngine postmanEngine)
    {
        if (BaseballStatsEngine.GetPitcherOfMonth(season) is { } pitcher && BaseballStatsEngine.GetBatterOfMonth(season) is { } batter)
        {
            pitcher.Item2.addTitle(BaseballPitcher.PITCHER_TITLE_PLAYER_MONTH);
            batter.Item2.addTitle(BaseballBatter.BATTER_TITLE_PLAYER_MONTH);
            ((BaseballPersonaEngine)personaEngine).AddPlayersOfTheMonthMessage(context, batter, pitcher, postmanEngine);
        }
    }

    /// <summary>The all-star game: the best under 25 against the best of the others.</summary>
    public static void voteForAllStarPlayers(
        IStringProvider context,
        BaseballSeason season,
        IPersonaEngine personaEngine,
        IArticleEngine articleEngine,
        IPostmanEngine postmanEngine,
        string playerTeamId)
    {
        var young = PlayAllStarGame(season, isYoung: true);
        var older = PlayAllStarGame(season, isYoung: false);
        var olderScore = older.Score == young.Score ? older.Score + 1 : older.Score;
        var coaches = season.ListTeamsStats.OrderByDescending(stats => stats.wins).Select(stats => season.GetBaseballTeamById(stats.teamId).coachName).ToList();
        var articleId = ((BaseballArticleEngine)articleEngine).CreateArticleAboutAllStarGame(
            personaEngine.GetRandomReporter(),
            young.Batters,
            young.Pitchers,
            older.Batters,
            older.Pitchers,
            context.GetString("dash_formatter", young.Score, olderScore),
            context.GetString(young.Score > olderScore ? "legends_contest_lumenors_team" : "legends_contest_legends_team"),
            season.LegendsContestCity,
            coaches[0],
            coaches[1]);
        postmanEngine.sendLegendsContestMessage(articleId, isCollegeMode: false);
    }

    private static AllStarSquad PlayAllStarGame(BaseballSeason season, bool isYoung)
    {
        var batters = BaseballStatsEngine.getAllStarBatters(season, isYoung);
        var pitchers = BaseballStatsEngine.getAllStarPitchers(season, isYoung);
        batters.ForEach(star => star.Item2.becomesAllStar());
        pitchers.ForEach(star => star.Item2.becomesAllStar());
        var runsPerOut = BaseballStatsEngine.getAverageRunsPerOut(season);
        var leagueRa9 = BaseballStatsEngine.getAverageRuns9Average(season);
        var war = batters.Sum(star => star.Item2.GetSeasonWar(runsPerOut)) + pitchers.Sum(star => star.Item2.GetSeasonWar(leagueRa9));
        return new(batters, pitchers, (int)Ratio.Of(war, batters.Count + pitchers.Count) + RandomExtension.NextInt(0, 5));
    }

    private sealed record AllStarSquad(List<Pair<BaseballTeam, BaseballBatter>> Batters, List<Pair<BaseballTeam, BaseballPitcher>> Pitchers, int Score);
}
