/*
 * Tells a finished baseball game as one text. getArticleAboutGame has ArticleGameData classify the
 * game and pick its hotspots; the game type then steers the title, introduction, innings and
 * regular-season conclusion. Each part is drawn from articleData and has its tokens filled, and
 * the parts are joined, expanded and stored under the score's id. Put replaces plain text even
 * inside a longer token, so the order of the Put calls matters throughout.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The recap of a baseball game: the half-innings that decided it, the two starters, and where the clubs now stand.</summary>
public partial class BaseballArticleEngine
{
    public override string getArticleAboutGame(
        PersonaCommentator commentator,
        GameScore gameScore,
        SportsTeam winnerTeam,
        SportsTeam loserTeam,
        ArticleTeamStats winnerStats,
        ArticleTeamStats loserStats,
        bool isPlayoffs,
        bool isInPlayoffsFinale,
        bool addPersonaMessage)
    {
        var score = (BaseballGameScore)gameScore;
        var home = (BaseballTeam)(winnerTeam.id == score.homeTeamId ? winnerTeam : loserTeam);
        // The comparison is by reference, which holds because home is one of the two objects
        // passed in.
        var visitors = (BaseballTeam)(home == winnerTeam ? loserTeam : winnerTeam);
        var words = new RecapWords(DataContainer.Instance.StringProvider);
        var game = ArticleGameData.DetermineGameType(score.HomeHitResults, score.VisitorHitResults);
        var conclusion = generateArticleConclusion(winnerTeam, loserTeam, winnerStats, loserStats, score, game, isPlayoffs, isInPlayoffsFinale);
        IEnumerable<string> paragraphs =
        [
            GenerateArticleIntroduction(winnerTeam, loserTeam, home, score, game.gameType),
            .. game.Hotspots.Select(half =>
                new InningNarration(articleData, words, half, half.isHomeTeam ? home : visitors, half.isHomeTeam ? visitors : home).describeInning(
                    game.gameType)),
            generatePitchingReports(words, score, home, visitors),
            conclusion,
        ];
        // Empty parts are left out, so a missing pitching report doesn't leave a doubled
        // separator.
        var content = string.Join(PARAGRAPH_SEPARATOR, paragraphs.Where(paragraph => paragraph.isNotEmpty())).Expand();
        // With the score's id as key, telling the same game again replaces its article. The
        // content is returned even if a missing title kept it from being stored.
        Publish(commentator, getArticleTitle(game, winnerTeam, loserTeam), content, addPersonaMessage, score.id);
        return content;
    }

    /// <summary>
    /// Samples of type -1 suit any game and compete with those of the game's own type.
    /// </summary>
    private static string DrawForGame(IEnumerable<ArticleSample> samples, ArticleGameData game) =>
        samples.Where(sample => sample.type == -1 || sample.type == game.gameType).Draw($"the recap's titles or conclusions of type {game.gameType}")?.text;

    private static string PutScores(string text, BaseballGameScore score) => text.Put("WINNERSCORE", score.WinnerScore).Put("LOSERSCORE", score.LoserScore);

    private static string PutGames(string text, string token, int games) => text.Put(token, games).Put(RecapWords.GAME_TOKEN, games == 1 ? "game" : "games");

    /// <summary>
    /// The sentence may open with a bold tag, so the capital has to go behind it. Other openings,
    /// and null, pass unchanged.
    /// </summary>
    private static string StartSentence(string text) =>
        text?.StartsWith("<b>the", StringComparison.Ordinal) == true ? text.ReplaceFirst("<b>the", "<b>The") : text;

    private string getArticleTitle(ArticleGameData game, SportsTeam winnerTeam, SportsTeam loserTeam) => DrawForGame(articleData.listArticleTitles, game)
        .Put("PTEAM", winnerTeam.InSentence()).Put("LOSER", loserTeam.name).Put("OTEAM", loserTeam.InSentence()).Expand()?.UcFirst();

    /// <summary>
    /// Longer tokens go first: if SCORE were filled before WINNERSCORE and ADJSCORE, it would
    /// replace the end of both and leave WINNER and ADJ in front of a score.
    /// </summary>
    private string GenerateArticleIntroduction(SportsTeam winnerTeam, SportsTeam loserTeam, SportsTeam homeTeam, BaseballGameScore score, int gameType) =>
        PutScores(articleData.articleIntros.Where(sample => sample.type == gameType).Draw()?.text, score)
            .Put("GAMECITY", homeTeam.city.Bold())
            .Put("ADJSCORE", Strings.getAdjectiveForScore(DataContainer.Instance.StringProvider, score.WinnerScore, score.LoserScore))
            .Put("SCORE", Templates.Score(score.WinnerScore, score.LoserScore))
            .Put("WINNER", winnerTeam.InSentence())
            .Put("LOSER", loserTeam.InSentence())
            .Put(" - the ", " - The ")
            .UcFirst();

    private string generatePitchingReports(RecapWords words, BaseballGameScore score, BaseballTeam homeTeam, BaseballTeam visitorTeam)
    {
        // A pitcher is judged by what the other side did at bat, so the home starter is read from
        // the visitors' results.
        var first = generatePitcherReport(words, score, homeTeam, score.VisitorHitResults);
        var second = generatePitcherReport(words, score, visitorTeam, score.HomeHitResults);
        // The link phrase needs two reports. Otherwise at least one is empty, and the sum is the
        // other one or nothing.
        return first.isNotEmpty() && second.isNotEmpty()
            ? first + PARAGRAPH_SEPARATOR + words.pitchersReportLinks.Draw() + " " + second.LcFirst()
            : first + second;
    }

    private string generatePitcherReport(RecapWords words, BaseballGameScore score, BaseballTeam team, Dictionary<int, List<GameHit>> opponentHits)
    {
        // The starter is the hitterId of the opponents' first event in inning 1. Without that
        // inning, an event in it or a matching pitcher of this team, the report is empty.
        if (opponentHits.GetValueOrDefault(1) is not [var opening, ..] || team.getPitcherById(opening.hitterId) is not { } pitcher)
        {
            return "";
        }

        // A game score of 74 becomes 70 and 97 is held at 90. Halves round to the even ten, so 65
        // becomes 60 but 75 becomes 80. The type below is then 2 for 80 and 90, 1 for 60 and 70,
        // and 0 for less.
        var grade = Math.Clamp((int)Math.Round(score.getGameScoreForPitcher(team) / 10.0) * 10, 40, 90);
        var gameScoreType = grade > 79 ? 2 : grade > 59 ? 1 : 0;
        // A lower ERA is better, and the limits belong to the better class: 2.50 gives 2 and 3.50
        // gives 1.
        var category = pitcher.SeasonEra <= 2.5 ? 2 : pitcher.SeasonEra <= 3.5 ? 1 : 0;
        // Each inning is read until another pitcher's PITCHING event, so hits and runs after the
        // change aren't charged to the starter. PITCHING events are also what the report counts as
        // his innings.
        var outing = opponentHits.Values
            .SelectMany(events => events.TakeWhile(hit => hit.result != GameHit.PITCHING || hit.hitterId == pitcher.id))
            .ToList();
        var text = words.Pick(articleData.pitcherPerformance.Where(sample => sample.performance == grade))?.text;

        // After his first outing there is no season yet to compare it with.
        if (pitcher.seasonInningsPlayed > outing.Count(hit => hit.result == GameHit.PITCHING))
        {
            text += words.Pick(
                articleData.pitcherPerformanceExpectations.Where(
                    sample => sample.playerRatingCategory == category && sample.gameScoreType == gameScoreType))?.text;
        }

        return words.PutPitcher(text, pitcher)
            .Put("GHITS", RecapWords.pluralizeWithNo("hit", outing.Count(hit => hit.IsHit())))
            .Put("GRUNS", Count("run", GameHit.RUN))
            .Put("GIP", Count("inning", GameHit.PITCHING))
            .Put("GK", Count("K", GameHit.STRIKEOUT))
            .Put("ERA", $"{pitcher.SeasonEra:0.00} ERA")
            .Put("WINRECORD", $"{pitcher.seasonWins}-{pitcher.seasonLoses}")
            .Put(TEAM_TOKEN, team.name).Put(CITY_TOKEN, team.city).Put(COACH_TOKEN, team.coachName)
            .Put(". the ", ". The ")
            .PutGender(pitcher);

        string Count(string noun, int result) => RecapWords.pluralizeWithNo(noun, outing.Count(hit => hit.result == result));
    }

    private string generateArticleConclusion(
        SportsTeam winnerTeam,
        SportsTeam loserTeam,
        ArticleTeamStats winnerStats,
        ArticleTeamStats loserStats,
        BaseballGameScore score,
        ArticleGameData game,
        bool isPlayoffs,
        bool isInPlayoffsFinale)
    {
        // A playoff recap ends without standings. In the regular season they follow on a new line,
        // even if no conclusion was drawn.
        var text = isPlayoffs
            ? articleData.articleConclusionsPlayoffs.Where(sample => sample.type == (isInPlayoffsFinale ? 1 : 0)).Draw()?.text
            : DrawForGame(articleData.articleConclusions, game) + Environment.NewLine + DescribeStandings();
        return PutScores(text, score)
            .Put("WINNERCITY", winnerTeam.city).Put("LOSERCITY", loserTeam.city)
            .Put("WWINS", winnerStats.wins).Put("WLOSSES", winnerStats.loses).Put("LWINS", loserStats.wins).Put("LLOSSES", loserStats.loses);

        string DescribeStandings() => winnerTeam.conference == loserTeam.conference
            ? describeSameDivisionTeamsStandings(winnerTeam, loserTeam, winnerStats, loserStats)
            : describeTeamStandings(winnerTeam, winnerStats) + Environment.NewLine + describeTeamStandings(loserTeam, loserStats);
    }

    private string describeSameDivisionTeamsStandings(SportsTeam winnerTeam, SportsTeam loserTeam, ArticleTeamStats winnerStats, ArticleTeamStats loserStats)
    {
        // The better rank comes first, whoever won the game. Ranks follow percentage while gb is
        // in whole games, so two clubs can differ in rank and still be level: both at 0 gives type
        // 1, both at 3 gives type 2.
        var (ahead, behind, gb) = winnerStats.rank < loserStats.rank ? (winnerTeam, loserTeam, loserStats.gb) : (loserTeam, winnerTeam, winnerStats.gb);
        var samples = winnerStats.gb != loserStats.gb ? articleData.articleConclusionsSameDivision : GetLevelSamples(gb == 0 ? 1 : 2);
        return StartSentence(PutGames(samples.Draw()?.text, "GB", gb)
            .Put("FIRSTTEAM", ahead.InSentence().Bold())
            .Put("SECONDTEAM", behind.InSentence().Bold()));
    }

    private List<ArticleSample> GetLevelSamples(int type) => articleData.articleConclusionsLevel.FindAll(sample => sample.type == type);

    private string describeTeamStandings(SportsTeam team, ArticleTeamStats stats)
    {
        // At least one of the two is 0, as a lead belongs to rank 1 and gb to the ranks below.
        // This catches a leader without a lead as well as a lower club level with the first.
        if (stats.gb + stats.lead == 0)
        {
            return StartSentence(GetLevelSamples(type: 0).Draw()?.text.Put(TEAM_TOKEN, team.InSentence().Bold()));
        }

        var isBehind = stats.rank > 1;
        var text = articleData.articleConclusionsStanding.Where(sample => sample.behind == isBehind).Draw()?.text;
        text = isBehind ? PutGames(text, "GB", stats.gb).Put("FIRSTTEAM", stats.firstRankedTeam.InSentence().Bold()) : PutGames(text, "LEAD", stats.lead);
        // TEAM has to come after FIRSTTEAM, which contains it; the other way round, FIRST would be
        // left standing before this club's name.
        return StartSentence(text.Put(TEAM_TOKEN, team.InSentence().Bold()));
    }
}
