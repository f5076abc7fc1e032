using Veyrand.Core.Foundation;
using Veyrand.League.Hosting;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;
using Veyrand.Sports.Press;

namespace Veyrand.League.Reporting;

/// <summary>Prints each day's articles, what is posted after the club's game, and the assistant's tips when they change.</summary>
internal sealed class DailyPress
{
    private const int TipsShown = 3;
    private const int FanPosts = 2;

    private readonly LeagueHost league;
    private readonly LeaguePrinter printer;
    private readonly SportsTeam? onlyClub;
    private readonly AssistantMessages assistant = SportsContent.LoadCatalogue<AssistantMessages>();
    private HashSet<PostmanMessage> knownLetters;
    private List<AssistantMessage> tips = [];

    /// <param name="club">The city or the name of the one club to read about; an empty text shows all.</param>
    public DailyPress(LeagueHost league, LeaguePrinter printer, string club)
    {
        (this.league, this.printer) = (league, printer);
        if (club.Length > 0)
        {
            var clubs = league.Season.GetAllTeams();
            onlyClub = clubs.FirstOrDefault(team => new[] { team.city, team.name, $"{team}" }.Contains(club, StringComparer.OrdinalIgnoreCase))
                ?? throw new LeagueException($"There is no club {club}. There are: {string.Join(", ", clubs.Select(team => team.city).Order())}.");
        }

        knownLetters = [.. Data.GetPostmanEngine().GetListAllMessages()];
    }

    private static DataContainer Data => DataContainer.Instance;

    private SportsTeam Club => onlyClub ?? league.CoachTeam;

    /// <summary>To be called after every step of the league.</summary>
    public void PrintDay()
    {
        var (today, isPlayoffs) = (league.Today, league.Today.IsPlayoffs);
        var games = today.Year == league.Year ? league.Sport.GetGames(today.Number - 1).Where(game => HasBeenPlayed(game) && IsWanted(game)).ToList() : [];
        List<Article> articles = [.. TakeNews(), .. games.Select(game => Report(game, isPlayoffs)).OfType<Article>()];
        var posts = games.Find(game => IsIn(game, Club)) is { } own ? TakePostsAfter(own, isPlayoffs) : [];
        var newTips = onlyClub == null ? assistant.GetListAppropriateMessages(league.CoachTeam, Data.GetMinorTeam<MinorTeam>(), TipsShown) : [];
        if (articles.Count + posts.Count > 0)
        {
            printer.PrintHeading($"Season {today.Year}, {today}");
        }

        articles.ForEach(article => printer.PrintText(article.Title, $"By {article.Author}", article.Content));
        posts.ForEach(post => printer.PrintText(post.Author, "On the feed", post.Content));
        if (!newTips.SequenceEqual(tips))
        {
            tips = newTips;
            tips.ForEach(tip => printer.PrintText(tip.Title, "From your assistant", tip.Text));
        }
    }

    private static bool HasBeenPlayed(GameScore game) => game.getHomeTeamScore() != game.getVisitorTeamScore();

    private static bool IsIn(GameScore game, SportsTeam team) => game.homeTeamId == team.id || game.visitorTeamId == team.id;

    private bool IsWanted(GameScore game) => onlyClub == null || IsIn(game, onlyClub);

    /// <summary>The articles that came with the day's letters.</summary>
    private List<Article> TakeNews()
    {
        var letters = Data.GetPostmanEngine().GetListAllMessages();
        var fresh = letters.FindAll(letter => !knownLetters.Contains(letter));
        knownLetters = [.. letters];
        return onlyClub != null ? [] : [.. fresh.Where(letter => letter.tagId.isNotEmpty())
            .Select(letter => Data.GetArticleEngine().GetArticleById(letter.tagId))
            .Where(article => article != null)];
    }

    /// <summary>Football has no articles about single games.</summary>
    private Article? Report(GameScore game, bool isPlayoffs)
    {
        var season = league.Season;
        switch (game)
        {
            case BasketballGameScore score:
                return ((BasketballArticleEngine)Data.GetArticleEngine()).CreateArticleFromGameScore((BasketballSeason)season, score, isPlayoffs);
            case BaseballGameScore:
                var (winner, loser) = (season.getTeamById(game.getWinnerTeamId()), season.getTeamById(game.getLoserTeamId()));
                Data.GetArticleEngine().getArticleAboutGame(
                    Data.GetPersonaEngine().GetRandomReporter(),
                    game,
                    winner,
                    loser,
                    GetStanding(winner),
                    GetStanding(loser),
                    isPlayoffs,
                    isInPlayoffsFinale: season.arePlayoffsFinished,
                    addPersonaMessage: false);
                var recap = Data.GetArticleEngine().GetArticleById(game.id);

                // Nothing in the league points to it, and a season has over a thousand: kept, they would slow down every saved day.
                Data.DeleteFromSlot(BaseArticleEngine.ARTICLE_KEY + game.id);
                return recap;
            default:
                return null;
        }
    }

    private ArticleTeamStats GetStanding(SportsTeam team)
    {
        var season = league.Season;
        List<SportsTeam> teams = [.. season.GetAllTeams()];
        return ArticleTeamStats.getArticleTeamStatsFromTeamStats(
            teams, teams.ConvertAll(club => season.getTeamStatsById(club.id)), team, season.getTeamStatsById(team.id));
    }

    private List<PersonaMessage> TakePostsAfter(GameScore game, bool isPlayoffs)
    {
        var feed = Data.GetPersonaEngine();
        var known = feed.GetListMessages().ToHashSet();
        var (home, away) = (league.Season.getTeamById(game.homeTeamId), league.Season.getTeamById(game.visitorTeamId));
        var texts = Data.StringProvider;
        switch (feed)
        {
            case BasketballPersonaEngine basketball:
                basketball.GenerateMessagesForGame(texts, (BasketballGameScore)game, (BasketballTeam)home, (BasketballTeam)away, isPlayoffs, Club.id);
                break;
            case BaseballPersonaEngine baseball:
                baseball.GenerateMessagesForGame(texts, (BaseballGameScore)game, (BaseballTeam)home, (BaseballTeam)away, isPlayoffs, Club.id, FanPosts);
                break;
            case FootballPersonaEngine football:
                football.generateMessagesForGame(texts, (FootballGameScore)game, home, away, isPlayoffs, Club.id);
                break;
        }

        return feed.GetListMessages().FindAll(post => !known.Contains(post));
    }
}
