using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Football;

/// <summary>Elects the football league's best players and its coach of the year, and has them announced.</summary>
public static class FootballAwarder
{
    private const int AllStars = 20;
    private const int MvpCandidates = 4;

    private static IStringProvider Texts => DataContainer.Instance.StringProvider;

    public static void voteForPlayersOfWeek(
        FootballSeason footballSeason, FootballPersonaEngine personaEngine, string playerTeamId, IPostmanEngine postmanEngine)
    {
        var candidates = footballSeason.getAllListPlayers().FindAll(player => player.lastGameScore > 0);
        if (candidates.MaxBy(player => player.lastGameScore) is { } best)
        {
            best.addTitle(FootballPlayer.TITLE_PLAYER_WEEK);
            Logger.Log("Player of the week GS: " + best.lastGameScore);
            candidates.ForEach(player => player.ResetLastGamescore());
            personaEngine.AddPlayerOfTheWeekMessage(Texts, best, footballSeason.GetPlayerTeamById(best.id), postmanEngine);
        }
    }

    public static void voteForPlayerOfMonth(
        FootballSeason footballSeason, FootballPersonaEngine personaEngine, string playerTeamId, IPostmanEngine postmanEngine)
    {
        if (RankScorers(footballSeason).FirstOrDefault() is { } best)
        {
            best.addTitle(FootballPlayer.TITLE_PLAYER_MONTH);
            personaEngine.AddPlayerOfTheMonthMessage(Texts, best, footballSeason.GetPlayerTeamById(best.id), postmanEngine);
        }
    }

    public static void voteForAllStarPlayers(
        FootballSeason footballSeason, FootballPersonaEngine personaEngine, IArticleEngine articleEngine, IPostmanEngine postmanEngine, string playerTeamId)
    {
        var allStars = RankScorers(footballSeason).Take(AllStars).ToList();
        allStars.ForEach(player => player.becomesAllStar());
        var coaches = footballSeason.listTeamsStats.OrderByDescending(stats => stats.wins)
            .Select(stats => footballSeason.getTeamById(stats.teamId).coachName)
            .ToList();
        var reporter = personaEngine.GetRandomReporter();
        var articleId = articleEngine.createArticleAboutAllStarGame<FootballTeam, FootballPlayer, FootballPlayer>(
            reporter, WithTeams(footballSeason, allStars), null, coaches[0], coaches[1], isCollegeMode: false);
        if (articleEngine.GetArticleById(articleId) is { } article)
        {
            personaEngine.AddGenericMessage(reporter, article.Title, shouldSave: true, priority: 10);
        }

        postmanEngine.sendLegendsContestMessage(articleId, isCollegeMode: false);
    }

    public static void VoteForPositionsOfTheYear(
        FootballSeason season,
        string[] positionsAcronyms,
        string[] positions,
        IPersonaEngine personaEngine,
        IPostmanEngine postmanEngine,
        IArticleEngine articleEngine)
    {
        var winners = season.getAllListPlayers().OrderByDescending(GetFigureOfYear).DistinctBy(player => player.playerPosition).Take(positions.Length).ToList();
        winners.ForEach(player => player.addTitle(FootballPlayer.TITLE_PLAYER_POSITION_YEAR));
        postmanEngine.sendPositionPlayersOfYearMessage(
            articleEngine.createArticleAboutPositionPlayersOfYear(personaEngine.GetRandomReporter(), WithTeams(season, winners), positionsAcronyms, positions));
    }

    public static void voteForMvpPlayers(FootballSeason footballSeason, FootballPersonaEngine personaEngine, string playerTeamId, IPostmanEngine postmanEngine)
    {
        if (RankScorers(footballSeason).Take(MvpCandidates).ToList() is [var mvp, .. var runnersUp])
        {
            mvp.addTitle(FootballPlayer.TITLE_PLAYER_MVP);
            runnersUp.ForEach(player => player.addTitle(FootballPlayer.TITLE_PLAYER_MVP_CANDIDATE));
            personaEngine.AddMvpMessage(Texts, mvp, footballSeason.GetPlayerTeamById(mvp.id), postmanEngine);
        }
    }

    public static void voteForRookieOfYear(
        FootballSeason footballSeason, FootballPersonaEngine personaEngine, string playerTeamId, IPostmanEngine postmanEngine)
    {
        if (RankScorers(footballSeason).FirstOrDefault(player => player.CanBeRookieOfTheYear()) is { } best)
        {
            best.addTitle(FootballPlayer.TITLE_PLAYER_ROTY);
            personaEngine.AddRotyMessage(Texts, best, footballSeason.GetPlayerTeamById(best.id), postmanEngine);
        }
    }

    public static void voteForCoachOfTheYear(FootballSeason season, SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        if (SeasonRules.FindCoachOfTheYear(season, season.listTeams, FootballGameHelper.GetPythagoreanProjection) is not { } winner)
        {
            return;
        }

        season.SetCoachOfTheYearIdForHistory(winner);
        if (winner.id == coachTeam.id)
        {
            winner.addAwardTitle(SportsTeam.AWARD_COACH_YEAR);
        }

        postmanEngine.sendCoachOfTheYearAwardMessage(winner);
    }

    /// <summary>No play earns these men points; what they have comes from their coach alone and is the same for his whole club.</summary>
    private static int GetFigureOfYear(FootballPlayer player) => player.isInSpecialTeam() || player.playerPosition
        is FootballPlayer.POSITION_CENTER
        or FootballPlayer.POSITION_GUARD
        or FootballPlayer.POSITION_TACKLE
        or FootballPlayer.POSITION_LINEBACKER
            ? player.GetPlayerRating()
            : player.seasonGameScore;

    private static IEnumerable<FootballPlayer> RankScorers(FootballSeason season) =>
        season.getAllListPlayers().FindAll(player => player.seasonGameScore > 0).OrderByDescending(player => player.seasonGameScore);

    private static List<Pair<FootballTeam, FootballPlayer>> WithTeams(FootballSeason season, List<FootballPlayer> players) =>
        players.ConvertAll(player => new Pair<FootballTeam, FootballPlayer>(season.GetPlayerTeamById(player.id), player));
}
