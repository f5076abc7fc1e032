using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

public static partial class BaseballAwarder
{
    private const int halfSeasonDays = BaseballGameConsts.SEASON_LENGTH / 2;
    private const int WinsOfAHistoricSeason = 71;

    public static void voteForPositionPlayersOfTheYear(
        BaseballSeason season,
        string[] positionsAcronyms,
        string[] positions,
        IPersonaEngine personaEngine,
        IPostmanEngine postmanEngine,
        IArticleEngine articleEngine)
    {
        var winners = season.allListBatters
            .OrderByDescending(batter => batter.SeasonRunsCreated + batter.DefenseRating / 10)
            .DistinctBy(batter => batter.preferedPosition)
            .Take(positions.Length)
            .Select(season.WithTeam)
            .ToList();
        winners.ForEach(winner => winner.Item2.addTitle(BaseballBatter.BATTER_TITLE_POSITION_YEAR));
        postmanEngine.sendPositionPlayersOfYearMessage(
            articleEngine.createArticleAboutPositionPlayersOfYear(personaEngine.GetRandomReporter(), winners, positionsAcronyms, positions));
    }

    public static void VoteForDefenderOfTheYear(
        BaseballSeason season,
        string[] positionsAcronyms,
        IPersonaEngine personaEngine,
        BaseballPostmanEngine postmanEngine,
        BaseballArticleEngine articleEngine)
    {
        var regulars = season.allListBatters.Where(batter => batter.seasonGames > 60).ToLookup(batter => batter.preferedPosition);
        var winners = positionsAcronyms
            .Where(position => position != BaseballBatter.DH_POSITION)
            .Select(position => regulars[position].MaxByOrDefault(GetDefenderScore))
            .OfType<BaseballBatter>()
            .Select(season.WithTeam)
            .ToList();
        winners.ForEach(winner => winner.Item2.addTitle(BaseballBatter.BATTER_TITLE_DEFENDER_YEAR));
        postmanEngine.SendDefendersOfYearMessage(articleEngine.CreateArticleAboutDefendersOfYear(personaEngine.GetRandomReporter(), winners));
    }

    public static void voteForMvpPlayers(
        IStringProvider context, BaseballSeason season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine, string playerTeamId)
    {
        var leagueRa9 = BaseballStatsEngine.getAverageRuns9Average(season);
        if (BaseballStatsEngine.getMvpPitcher(season, leagueRa9) is not { } pitcher
            || BaseballStatsEngine.getCloserYear(season, leagueRa9) is not { } closer
            || BaseballStatsEngine.getBatterMvp(season, BaseballStatsEngine.getAverageRunsPerOut(season)) is not { } batter)
        {
            return;
        }

        BaseballStatsEngine.getPitcherMvpCandidates(season, leagueRa9).ForEach(candidate => candidate.addTitle(BaseballPitcher.PITCHER_TITLE_MVP_CANDIDATE));
        foreach (var candidate in BaseballStatsEngine.getBatterMvpCandidates(season).Except([batter.Item2]))
        {
            candidate.addTitle(BaseballBatter.BATTER_TITLE_MVP_CANDIDATE);
        }

        pitcher.Item2.addTitle(BaseballPitcher.PITCHER_TITLE_MVP);
        pitcher.Item1.MvpPitchersCount++;
        closer.Item2.addTitle(BaseballPitcher.PITCHER_TITLE_CLOSER_YEAR);
        closer.Item1.CloserYearCount++;
        batter.Item2.addTitle(BaseballBatter.BATTER_TITLE_MVP);
        batter.Item1.MvpBattersCount++;
        ((BaseballPersonaEngine)personaEngine).AddMvpMessage(context, batter, pitcher, closer, postmanEngine);
        season.allListPitchers.Where(reliever => !reliever.IsInRotation)
            .MaxBy(reliever => reliever.seasonSaves)
            .addTitle(BaseballPitcher.PITCHER_TITLE_SAVES_TITLE);
    }

    public static void voteForRookieOfYear(
        IStringProvider context, BaseballSeason season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine, string playerTeamId)
    {
        var batter = season.WithTeam(BaseballStatsEngine.GetBatterRookieOfTheYear(season));
        var pitcher = season.WithTeam(BaseballStatsEngine.GetPitcherRookieOfTheYear(season));
        batter?.Item2.addTitle(BaseballBatter.BATTER_TITLE_ROOKIE_YEAR);
        pitcher?.Item2.addTitle(BaseballPitcher.PITCHER_TITLE_ROOKIE_YEAR);
        if (batter != null && pitcher != null)
        {
            ((BaseballPersonaEngine)personaEngine).AddRookieOfTheYearMessage(context, batter, pitcher, postmanEngine);
            batter.Item1.RookieYearCount++;
            pitcher.Item1.RookieYearCount++;
        }
    }

    public static void voteForTripleCrowns(BaseballSeason season)
    {
        BaseballStatsEngine.getTripleCrownBatters(season).ForEach(crown => crown.Item1.addTitle(crown.Item2));
        BaseballStatsEngine.getTripleCrownPitchers(season).ForEach(crown => crown.Item1.addTitle(crown.Item2));
    }

    /// <summary>Honours the coach whose winning team most outdid its runs, unless another had a historic season.</summary>
    public static void voteForCoachOfTheYear(BaseballSeason season, PlayerProfile player, IPostmanEngine postmanEngine)
    {
        var winner = season.ListTeams.MaxByOrDefault(team => season.getTeamStatsById(team.id) switch
        {
            { wins: >= WinsOfAHistoricSeason } stats => stats.wins,
            { wins: > halfSeasonDays } stats => stats.Percentage - BaseballGameHelper.getPythagoreanProjection(team),
            _ => 0,
        });
        season.CoachYearTeamId = winner?.id;
        if (winner == null)
        {
            return;
        }

        if (winner.id == player.TeamId)
        {
            winner.addAwardTitle(SportsTeam.AWARD_COACH_YEAR);
        }

        postmanEngine.sendCoachOfTheYearAwardMessage(winner);
    }

    private static int GetDefenderScore(BaseballBatter batter) =>
        batter.DefenseRating - batter.SeasonErrors + (batter.isPlayingAtPosition(BaseballBatter.CATCHER_POSITION) ? 2 * batter.playerLevel : 0);
}
