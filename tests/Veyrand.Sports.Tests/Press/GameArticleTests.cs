/*
 * Checks generated game articles against figures obtained separately from the text. The baseball
 * and basketball tests step a league day by day, have an article written for the finished games
 * and look for scores, players and records in fixed paragraphs. A theory feeds hand-made inning
 * logs to the classification of baseball games, and a last test moves the best scorer to another
 * club before his article is written. Both stepping tests take hold of the game day before the
 * step and read its scores afterwards.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Press;

public class GameArticleTests
{
    /// <summary>
    /// A minimum for the articles checked, not an exact number: the loops test it between days, so
    /// the last day is still finished.
    /// </summary>
    private const int Games = 500;

    /// <summary>
    /// The index is the count, so zero reads "no". Spell falls back to digits from 10 upwards.
    /// </summary>
    private static readonly string[] Numbers = ["no", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine"];

    private static DataContainer Data => DataContainer.Instance;

    [Fact]
    public void ABaseballRecapTellsTheScoreTheStartersAndTheStandingsOfTheRecord()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Baseball);
        var season = league.Baseball;
        for (var told = 0; told < Games;)
        {
            // Taken before the step, because the season's current day may be another one
            // afterwards, while the scores are needed from the day just played.
            var day = season.currentGameDay;
            // A snapshot of season hits and strikeouts per club and pitcher. CheckStarter
            // subtracts it from the totals after the step, so it has to be taken before
            // league.Step().
            var starters = season.ListTeams.ToDictionary(team => team.id, team => team.listPitchers.ToDictionary(pitcher => pitcher.id, Line));
            league.Step();
            foreach (var score in day.listGameScores)
            {
                // The report on a starter who was traded that evening is left out.
                if (HasLeft(score.homeTeamId, score.VisitorHitResults) || HasLeft(score.visitorTeamId, score.HomeHitResults))
                {
                    // A skipped game does not raise told, so 500 recaps are still checked in full.
                    continue;
                }

                var (winner, loser) = (season.getTeamById(score.getWinnerTeamId()), season.getTeamById(score.getLoserTeamId()));
                var (winnerStats, loserStats) = (Standing(winner), Standing(loser));

                var recap = Data.GetArticleEngine().createArticleAboutGamescore(
                    season, score, winner, loser, winnerStats, loserStats, Data.GetPersonaEngine().GetRandomReporter(), addPersonaMessage: true);

                // The engine must also have filed the article under the score's id, with the same
                // text it returned.
                var article = Data.GetArticleEngine().GetArticleById(score.id);
                Assert.Equal(recap, article.Content);
                Proofreader.Check(article.Title);
                Proofreader.Check(recap);
                Data.GetPersonaEngine().GetListMessages().TakeLast(3).ToList().ForEach(post => Proofreader.Check(post.Content));
                // The paragraphs are addressed by position: the result opens the recap, and the
                // last three are the home starter, the visiting starter and the standings.
                // Counting those from the end leaves room for a varying number in between.
                var paragraphs = Proofreader.Plain(recap).Split(BaseArticleEngine.PARAGRAPH_SEPARATOR);
                Assert.Contains($"{score.WinnerScore}-{score.LoserScore}", paragraphs[0]);
                Assert.DoesNotContain(" - the ", paragraphs[0]);
                // A starter is found through the hits of the opposing side, so the home pitcher
                // goes with the visitors' log and the other way round.
                CheckStarter(paragraphs[^3], score.homeTeamId, score.VisitorHitResults);
                CheckStarter(paragraphs[^2], score.visitorTeamId, score.HomeHitResults);
                foreach (var record in new[] { winner, loser }.Select(team => season.getTeamStatsById(team.id)))
                {
                    Assert.Contains($"{record.wins}-{record.loses}", paragraphs[^1]);
                }

                // The larger rank number is the lower place: a winner ranked 4 against a loser
                // ranked 2 is the trailing club. On equal ranks the loser is taken.
                var (trailing, stats) = winnerStats.rank > loserStats.rank ? (winner, winnerStats) : (loser, loserStats);
                // The trailing club can be first only when the opponent is first as well, and then
                // its lead is expected instead of a distance.
                var gap = stats.rank == 1 ? stats.lead : GamesBehind(trailing);
                // With no gap there is no number to look for, so the word "conference" must do.
                // Otherwise " 3 game" matches "3 games" too, and the leading space keeps 13 from
                // passing as 3.
                Assert.Contains(gap == 0 ? "conference" : $" {gap} game", paragraphs[^1]);
                told++;
            }

            // The first entry of inning 1 names the starter, and a null lookup means he is no
            // longer on the roster. Innings are keyed from 1, and a log without an entry there
            // would throw.
            bool HasLeft(string teamId, Dictionary<int, List<GameHit>> log) =>
                season.GetBaseballTeamById(teamId).getPitcherById(log[1][0].hitterId) == null;

            // The game counts a pitcher's season as it goes, which is a witness independent of its log.
            void CheckStarter(string report, string teamId, Dictionary<int, List<GameHit>> log)
            {
                // A pitcher who is missing from the club's snapshot, for instance because he
                // joined during the step, has no starting figures and is passed over without an
                // assertion.
                if (season.GetBaseballTeamById(teamId).getPitcherById(log[1][0].hitterId) is { } starter &&
                    starters[teamId].TryGetValue(starter.id, out var before))
                {
                    var after = Line(starter);
                    Assert.Contains(starter.name, report);
                    // Season hits going from 40 to 46 must read "six hits", and from 40 to 41 "one
                    // hit".
                    Assert.Contains(Spell(after.Hits - before.Hits, "hit"), report);
                    Assert.Contains(Spell(after.Strikeouts - before.Strikeouts, "K"), report);
                    // The runs have no season counter in the snapshot, so they come from
                    // findNotablePitcher, which reads the same log.
                    Assert.Contains(Spell((int)BaseballGameHelper.findNotablePitcher(season.GetBaseballTeamById(teamId), log).Item2[2], "run"), report);
                }
            }
        }

        static (int Hits, int Strikeouts) Line(BaseballPitcher pitcher) => (pitcher.seasonHits, pitcher.seasonStrikeouts);

        ArticleTeamStats Standing(SportsTeam team) =>
            ArticleTeamStats.getArticleTeamStatsFromTeamStats(season.ListTeams, season.ListTeamsStats, team, season.getTeamStatsById(team.id));

        // Half the difference between the two win-loss balances. A leader at 60-40 and a club at
        // 55-45 give (20 - 10) / 2 = 5. The division is between integers, so a half game is
        // dropped: against 55-44 it is 9 / 2 = 4.
        int GamesBehind(SportsTeam team)
        {
            var first = season.ListTeams.Where(rival => rival.conference == team.conference)
                .Select(rival => season.getTeamStatsById(rival.id))
                .MaxBy(record => record.Percentage);
            var own = season.getTeamStatsById(team.id);
            return (first.wins - first.loses - (own.wins - own.loses)) / 2;
        }
    }

    /// <summary>
    /// Each digit is the runs of one inning, visitors first. Eight digits for the home side mean it
    /// did not bat in the ninth. In the back-and-forth row the lead goes 1-0, 1-2, 3-2, 3-4, 5-4,
    /// 5-6, so all six scoring halves are hotspots. In the extra-inning row the equalizer in the
    /// bottom of the fourth is not one; only the first lead and the deciding run are.
    /// </summary>
    [Theory]
    [InlineData("000000000", "00500000", ArticleGameData.GAME_TYPE_DOMINANT, "bottom 3")]
    [InlineData("005000000", "000000000", ArticleGameData.GAME_TYPE_GENERIC, "top 3")]
    [InlineData("000000003", "200000000", ArticleGameData.GAME_TYPE_RALLY, "bottom 1, top 9")]
    [InlineData("000000002", "100000000", ArticleGameData.GAME_TYPE_CLOSE, "bottom 1, top 9")]
    [InlineData("102020000", "20202000", ArticleGameData.GAME_TYPE_BACK_FORTH, "top 1, bottom 1, top 3, bottom 3, top 5, bottom 5")]
    [InlineData("3000000000", "0003000001", ArticleGameData.GAME_TYPE_EXTRA_INNING, "top 1, bottom 10")]
    public void TheVisitorsBatFirstAndTheInningsThatChangedTheGameAreTold(string visitors, string home, int gameType, string hotspots)
    {
        // The home log goes in first, although the rows give the visitors first. Swapping them
        // would turn every "top" into "bottom".
        var game = ArticleGameData.DetermineGameType(Log(home), Log(visitors));

        Assert.Equal(gameType, game.gameType);
        Assert.Equal(hotspots, string.Join(", ", game.Hotspots.Select(half => $"{(half.isHomeTeam ? "bottom" : "top")} {half.inning}")));

        // Index() counts from 0, so 1 is added to get the inning. Subtracting '0' turns the digit
        // into a number: '5' gives five run entries, '0' an empty list under a key that is still
        // present.
        static Dictionary<int, List<GameHit>> Log(string line) =>
            line.Index().ToDictionary(inning => inning.Index + 1, inning => Enumerable.Repeat(new GameHit("runner", GameHit.RUN), inning.Item - '0').ToList());
    }

    [Fact]
    public void ABasketballArticleTellsTheScoreTheScorersAndTheRecord()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var season = league.Basketball;
        for (var told = 0; told < Games;)
        {
            var day = season.GetCurrentGameDay();
            league.Step();
            foreach (var score in day.GetListGameScores())
            {
                var article = ((BasketballArticleEngine)Data.GetArticleEngine()).CreateArticleFromGameScore(season, score);

                Proofreader.Check(article.Title);
                Proofreader.Check(article.Content);
                // The wording must suit the margin. At 104-100 phrases of dominance are forbidden,
                // at 120-100 those of a narrow escape, and from 6 to 15 points a short list from
                // both ends.
                Assert.DoesNotMatch(GetWrongMargins(score.GetWinnerScore() - score.GetLoserScore()), $"{article.Title}\n{article.Content}");
                var paragraphs = article.Content.Split(Environment.NewLine);
                var record = season.getTeamStatsById(score.getWinnerTeamId());
                Assert.Contains($"{score.GetWinnerScore()}-{score.GetLoserScore()}", paragraphs[0]);
                CheckScorer(paragraphs[1], score.getWinnerTeamId());
                CheckScorer(paragraphs[2], score.getLoserTeamId());
                Assert.Contains($"{record.wins}-{record.loses}", paragraphs[4]);
                told++;

                // Also when he was traded that evening.
                void CheckScorer(string paragraph, string teamId)
                {
                    var lines = score.GetTeamStats(teamId);
                    // Several players can share the highest total, so it is enough that one of
                    // them is named by his key in the statistics.
                    var most = lines.Max(line => line.Value.PointsMade);
                    Assert.Contains($" {most} points", paragraph);
                    Assert.Contains(lines, line => line.Value.PointsMade == most && paragraph.Contains(line.Key));
                }
            }
        }
    }

    [Fact]
    public void AGameWhoseBestScorerWasTradedTheSameDayHasItsArticle()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var season = league.Basketball;
        var day = season.GetCurrentGameDay();
        league.Step();
        var score = day.GetListGameScores()[0];
        var club = (BasketballTeam)season.getTeamById(score.getWinnerTeamId());
        var scorer = score.GetBestScorerInTeam(club, club.id == score.homeTeamId).Item1;
        club.SetListPlayers([.. club.ListPlayers.Where(player => player != scorer)]);
        // He goes to a club that did not play in this game, so neither roster of the two opponents
        // still holds him when the article is written.
        season.ListTeams.Find(team => team.id != club.id && team.id != score.getLoserTeamId()).ListPlayers.Add(scorer);

        var article = ((BasketballArticleEngine)Data.GetArticleEngine()).CreateArticleFromGameScore(season, score);

        Assert.Contains(scorer.id, article.Content);
    }

    /// <summary>What nobody would say of a game that ended like that.</summary>
    private static string GetWrongMargins(int margin) => margin switch
    {
        <= 5 => "too good|no answer for|an answer for everything|arm's length| rout |smother|off the floor|overran|shut every door|without seeming to hurry",
        > 15 => " edge | survive |thriller|nearly stole|a bounce or two|could get away|needed all of it|the last minutes",
        _ => "thriller| rout |overran|nearly stole",
    };

    /// <summary>
    /// ElementAtOrDefault gives null outside the array, which selects the digits: 0 is "no runs", 1
    /// "one run", 12 "12 runs". Only a count of one stays singular.
    /// </summary>
    private static string Spell(int count, string noun) => $"{Numbers.ElementAtOrDefault(count) ?? $"{count}"} {noun}{(count == 1 ? "" : "s")}";
}
