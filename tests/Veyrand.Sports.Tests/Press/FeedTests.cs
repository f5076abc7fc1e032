/*
 * Plays fixtures of three sports through to their end and proofreads what the press writes about
 * them: the commentary gathered during play and the posts generated from the final score. Two
 * further tests call the feed's news operations by reflection, with arguments made by
 * LetterArguments, and carry a stored feed across a restart. The tests work on the DataContainer
 * singleton, so a league has to be started before Feed or Data is used. Fixtures supplies the
 * pairings, while CheckPostsOf and CheckCommentary hold the assertions the three game tests share.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Press;

public class FeedTests
{
    /// <summary>
    /// Serves twice: as the number of fixtures played per sport, and in CheckCommentary as the
    /// count of different lines that must be exceeded. Changing it moves both.
    /// </summary>
    private const int Games = 200;

    private static DataContainer Data => DataContainer.Instance;

    private static BasePersonaEngine Feed => (BasePersonaEngine)Data.GetPersonaEngine();

    [Fact]
    public void BasketballGamesLeaveNoTokenInPostsOrCommentary()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var commentary = BasketballDataContainer.Instance.getOnFieldPersonaEngine();
        // A set, because commentary repeats itself over 200 games: a line is proofread once at the
        // end, and the size of the set measures variety.
        var lines = new HashSet<string>();
        foreach (var (home, away, isPlayoffs) in Fixtures(league.Basketball.ListTeams))
        {
            var game = new BasketballGame(home, away, isBlacktopMode: false, isMpMode: false);
            // The counter does not limit the game, it only spaces out the timeshift, which is
            // requested before actions 0, 20, 40 and so on.
            for (var action = 0; !game.IsFinished; action++)
            {
                if (action % 20 == 0)
                {
                    commentary.EnableTimeshiftForNextAction();
                }

                game.PlayNextAction(commentary);
                lines.Add(commentary.GetTextToDisplay());
                commentary.OnTextDisplayed();
            }

            var score = new BasketballGameScore();
            score.InitFromGame(game);
            ((BasketballPersonaEngine)Feed).GenerateMessagesForGame(Data.StringProvider, score, home, away, isPlayoffs, home.id);
            CheckPostsOf(score);
        }

        CheckCommentary(lines);
    }

    [Fact]
    public void BaseballGamesLeaveNoTokenInPostsOrCommentary()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Baseball);
        var commentary = SportsContent.LoadCatalogue<BaseballInGameMessages>();
        var lines = new HashSet<string>();
        foreach (var (home, away, isPlayoffs) in Fixtures(league.Baseball.ListTeams))
        {
            // The score exists from the first pitch here, because playNextPitch takes it along
            // with the feed. In the other two sports it is created after the game has finished.
            var (game, score) = (new BaseballGame(home, away), new BaseballGameScore());
            while (!game.IsFinished)
            {
                game.playNextPitch(score, Feed);
                // Despite its name, ShouldShowMessage returns the line itself. A null result goes
                // into the set too and is taken out in CheckCommentary.
                lines.Add(commentary.ShouldShowMessage(game));
            }

            score.initFromGame(game);
            ((BaseballPersonaEngine)Feed).GenerateMessagesForGame(Data.StringProvider, score, home, away, isPlayoffs, away.id, fanMessagesCount: 3);
            CheckPostsOf(score);
        }

        CheckCommentary(lines);
    }

    [Fact]
    public void FootballGamesLeaveNoTokenInPostsOrCommentary()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        var commentary = FootballDataContainer.Instance.GetOnFieldPersonaEngine();
        var strategies = FootballDataContainer.Instance.getGameStrategies();
        var lines = new HashSet<string>();
        foreach (var (home, away, isPlayoffs) in Fixtures(league.Season.GetAllTeams().Cast<FootballTeam>().ToList()))
        {
            var game = new FootballGame(home, away);
            while (!game.isFinished)
            {
                game.playNextAction(commentary, strategies.listOffenseStrategies.Sample(), strategies.listDefenseStrategies.Sample());
                // One message can hold several lines, so it is split to let them count and be
                // proofread separately. Empty pieces are dropped here, and a null message would
                // throw.
                lines.UnionWith(commentary.GetMessageToDisplay().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries));
            }

            var score = new FootballGameScore();
            score.initFromGame(game);
            ((FootballPersonaEngine)Feed).generateMessagesForGame(Data.StringProvider, score, home, away, isPlayoffs, home.id);
            CheckPostsOf(score);
        }

        CheckCommentary(lines);
    }

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void NewsOfEveryKindIsPostedWithoutTokens(DataContainer.GameType sport)
    {
        string[] kinds =
        [
            nameof(Feed.createNewSeasonMessage), nameof(Feed.createOffseasonMessage), nameof(Feed.AddEndOffseasonMessages), nameof(Feed.addTradeMessage),
            nameof(Feed.AddTradeCanceledAiMessage), nameof(Feed.AddTradeRumorMessage), nameof(Feed.AddScoutingRumorMessage), nameof(Feed.AddHofMessages),
            nameof(Feed.AddRetiringPlayerMessages), nameof(Feed.AddCoachHiredMessage), nameof(Feed.AddMinorCoachHiredMessage),
            nameof(Feed.AddSentToMinorsMessage),
            nameof(Feed.AddAlumniCupOpeningMessage), nameof(Feed.AddWorldCupChampionMessage), nameof(Feed.AddInSeasonTournamentOpeningMessage),
            nameof(Feed.AddInSeasonTournamentEndMessage), nameof(Feed.AddMediaProjectionMessage), nameof(Feed.OnTeamCreated),
            nameof(Feed.PostMyPlayerGameOpponentMessage), nameof(Feed.OnCareerWinsMilestoneReached), nameof(Feed.OnPlayerCareerGamesMilestoneReached),
            nameof(Feed.SendRivalryPostGameLossMessage),
        ];
        using var league = TestLeague.Start(sport);
        var arguments = new LetterArguments(league);

        // Baseball gives its awards to pairs, by operations of its own.
        var awards = Feed.GetType().GetMethods().Where(method => method.GetParameters().Any(parameter => parameter.ParameterType == typeof(IPostmanEngine))
            && (method.DeclaringType == Feed.GetType() || (sport != DataContainer.GameType.Baseball && method.Name != nameof(Feed.AddFreshmanYearMessage)))
            && (sport != DataContainer.GameType.Football || method.Name != nameof(Feed.AddMipMessage)));
        // The awards are the public methods that take an IPostmanEngine. Those declared by the
        // sport's own engine class count in all three sports, inherited ones only outside baseball
        // and without AddFreshmanYearMessage; football also skips AddMipMessage. The names in
        // kinds must have one public overload: GetMethod throws on several, and gives null for
        // none, which fails at Invoke.
        foreach (var method in kinds.Select(Feed.GetType().GetMethod).Concat(awards))
        {
            // Arguments are made anew in each round, so random choices vary. The restart test
            // below expects a feed of 24 posts, so 24 rounds of an operation that posts once are
            // enough to fill it.
            for (var round = 0; round < 24; round++)
            {
                method.Invoke(Feed, [.. method.GetParameters().Select(arguments.Make)]);
            }

            Feed.GetListMessages().ForEach(post => Proofreader.Check(post.Content));
        }
    }

    [Fact]
    public void TheFirstPostAfterARestartJoinsTheStoredFeed()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        for (var number = 1; number <= 30; number++)
        {
            Feed.AddGenericMessage("Fan", $"{number}");
        }

        // The stored list is replaced by a copy that went through saving and loading before the
        // restart, so the assertion also covers what serialization does to the posts.
        Data.SaveToSlot(BasePersonaEngine.PREFS_PERSONA, TestLeague.SaveAndLoad(Data.LoadListFromSlot<PersonaMessage>(BasePersonaEngine.PREFS_PERSONA)));
        Data.RestartGame();
        Feed.AddGenericMessage("Fan", "31");

        // Of the 31 posts, numbers 8 to 31 remain in order: the 24 newest, with the one written
        // after the restart last.
        Assert.Equal(Enumerable.Range(8, 24).Select(number => $"{number}"), Feed.GetListMessages().Select(post => post.Content));
    }

    /// <summary>
    /// Each lap through the teams shifts the opponent by one. With 30 teams, game 0 is team 0
    /// against 1, game 29 is 29 against 0, and game 30 is 0 against 2. After count - 1 laps a team
    /// would meet itself, so 200 games need at least 15 teams. Every fourth game, starting with
    /// game 0, is a playoff game.
    /// </summary>
    private static IEnumerable<(T Home, T Away, bool IsPlayoffs)> Fixtures<T>(List<T> teams) =>
        Enumerable.Range(0, Games).Select(game => (teams[game % teams.Count], teams[(game + 1 + game / teams.Count) % teams.Count], game % 4 == 0));

    private static void CheckPostsOf(GameScore score)
    {
        var posts = Feed.GetListMessages();
        posts.TakeLast(5).ToList().ForEach(post => Proofreader.Check(post.Content));
        var (home, away) = (score.getHomeTeamScore(), score.getVisitorTeamScore());
        // The higher score comes first whoever was at home, so 98 to 104 is looked for as
        // "104-98". The newest post of priority 9 must carry it; if there is none, FindLast gives
        // null and the test fails on it.
        Assert.Contains($"{Math.Max(home, away)}-{Math.Min(home, away)}", posts.FindLast(post => post.Priority == 9).Content);
    }

    private static void CheckCommentary(HashSet<string> lines)
    {
        // Moments without commentary leave at most one null in the set, and it must go before the
        // proofreader sees the lines.
        lines.Remove(null);
        Assert.True(lines.Count > Games, $"Only {lines.Count} different lines");
        Assert.All(lines, Proofreader.Check);
    }
}
