/*
 * Builds the article of one basketball game from its box scores. CreateArticleFromGameScore finds
 * the top scorer of each side and a second player of the winner, picks one sample for each part of
 * the text, joins them and then replaces the tokens. Samples are first filtered by the margin and
 * the playoffs, then chosen by the winner's score, so the choice of a sample involves no chance.
 * The figures told about each player come from GetFeaturedStats.
 */
using System.Runtime.CompilerServices;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The article of one basketball game, chosen by how the game went and how much the winner scored.</summary>
public partial class BasketballArticleEngine
{
    /// <summary>
    /// Exclusive bound: a margin of 15 is not one-sided, 16 is.
    /// </summary>
    private const int ONE_SIDED_ABOVE_MARGIN = 15;
    /// <summary>
    /// Inclusive bound: a margin of 5 still counts as close.
    /// </summary>
    private const int CLOSE_MARGIN = 5;

    /// <summary>
    /// Maps a score from 50 to 149 onto the list: with 4 samples, 112 points give 0.62 * 4 = 2.48,
    /// so index 2. The cap at 149 keeps the fraction at 0.99 and the index below sampleSize; scores
    /// under 50 come out negative and are raised to 0. An empty list also gives 0, so the caller
    /// must allow for a missing element.
    /// </summary>
    public static int GetSampleIndexFromScore(int sampleSize, int teamScore) => Math.Max(0, (int)((Math.Min(teamScore, 149) - 50) / 100f * sampleSize));

    /// <summary>The figure of a player's game that is most worth telling.</summary>
    public static string GetFeaturedStats(BasketGameStats stats, bool includePoints)
    {
        (int Count, string Noun, double Weight)[] figures =
        [
            (stats.ReboundsMade, "rebound", 1.1), (stats.assists, "assist", 1.5), (stats.blocks, "block", 2), (stats.steals, "steal", 2),
            (stats.threePointsFGMade, "three-pointer", 2), (stats.PointsMade, "point", includePoints ? 1 : 0),
        ];
        // The weighted value is cut to a whole number, and MaxBy keeps the first of equals: 7
        // rebounds (7.7) and 5 assists (7.5) both count 7, so the rebounds are told. The order of
        // the array therefore decides ties. Points left out weigh 0 and stand last, so they can't
        // win.
        var best = figures.MaxBy(figure => (int)(figure.Count * figure.Weight));
        return Templates.Count(best.Count, best.Noun);
    }

    public static string GenerateQuoteAboutGame(string body, SportsTeam winnerTeam, SportsTeam loserTeam)
    {
        // Chosen from the team without looking at the game, so the player quoted can be another
        // than the top scorer of the article.
        var best = winnerTeam.getBestPlayer();
        return body
            .Put("WINNINGTEAMCITY", winnerTeam.city).Put("WINNINGTEAMNAME", winnerTeam.name).Put("WINNINGTEAMCOACH", winnerTeam.coachName)
            .Put("LOSINGTEAMCITY", loserTeam.city).Put("LOSINGTEAMNAME", loserTeam.name).Put("LOSINGTEAMCOACH", loserTeam.coachName)
            .Put("BESTBATTERNAME", best.name).PutGender(best);
    }

    public Article CreateArticleFromGameScore(BasketballSeason season, BasketballGameScore gameScore) =>
        CreateArticleFromGameScore(season, gameScore, season.isInPlayoffs);

    /// <summary>The article is not stored: the caller shows it. None for a game without box scores.</summary>
    public Article CreateArticleFromGameScore(BasketballSeason season, BasketballGameScore gameScore, bool isPlayoffs)
    {
        var winner = season.getTeamById(gameScore.getWinnerTeamId());
        var loser = season.getTeamById(gameScore.getLoserTeamId());
        // The second argument says whether the team played at home. Both sides need a top scorer,
        // since the text names one of each; if either is missing there is no article.
        if (gameScore.GetBestScorerInTeam(winner, winner.id == gameScore.homeTeamId) is not { Item1: { } star, Item2: var starPoints }
            || gameScore.GetBestScorerInTeam(loser, loser.id == gameScore.homeTeamId) is not { Item1: { } opponent, Item2: var opponentPoints })
        {
            return null;
        }

        // The best game score among the winner's other players who can still be found in the team.
        // If none is left, the star's own line stands in, so that MaxBy has an element and PLAYER2
        // a player.
        var (secondId, secondStats) = gameScore.GetTeamStats(winner.id)
            .Where(line => line.Key != star.id && winner.getPlayerById(line.Key) != null)
            .DefaultIfEmpty(new(star.id, gameScore.GetPlayerGameStats(winner.id, star.id)))
            .MaxBy(line => line.Value.GetGamescore());
        var record = season.getTeamStatsById(winner.id);
        // The quote has its names and gender filled in before it joins the body, because they
        // belong to the winner's best player and not to the star, whose gender is put in at the
        // end. Its samples are plain strings without tags, hence PickByScore directly.
        var body = string.Join(
            Environment.NewLine,
            GetSampleFromGameScore(articleData.ListIntroductionsMessages, gameScore, isPlayoffs),
            GetSampleFromGameScore(articleData.ListWinnerBestPlayerMessages, gameScore, isPlayoffs)
            + " " + GetSampleFromGameScore(articleData.ListWinnerSecondPlayerMessages, gameScore, isPlayoffs),
            GetSampleFromGameScore(articleData.ListLoserBestPlayerMessages, gameScore, isPlayoffs),
            GenerateQuoteAboutGame(PickByScore(articleData.ListQuoteMessages, gameScore, nameof(articleData.ListQuoteMessages)), winner, loser),
            GetSampleFromGameScore(articleData.ListConclusionMessages, gameScore, isPlayoffs));
        // STAT11 and STAT31 already give the points, so STAT12 and STAT32 leave them out; for the
        // second player chance decides whether points may be told.
        body = PutNames(body)
            .Put("STAT11", Templates.Count(starPoints, "point"))
            .Put("STAT12", GetFeaturedStats(gameScore.GetPlayerGameStats(winner.id, star.id), includePoints: false))
            .Put("PLAYER2", winner.getPlayerById(secondId).Link())
            .Put("STAT21", GetFeaturedStats(secondStats, RandomExtension.GetRandomBool()))
            .Put("PLAYER3", opponent.Link())
            .Put("STAT31", Templates.Count(opponentPoints, "point"))
            .Put("STAT32", GetFeaturedStats(gameScore.GetPlayerGameStats(loser.id, opponent.id), includePoints: false))
            .Put("WRECORD", $"{record.wins}-{record.loses}")
            .Put("SCORE", Templates.Score(gameScore.finalHomeTeamScore, gameScore.finalVisitorTeamScore))
            .Expand()
            .PutGender(star);
        return new Article(
            authorId: null, "League Staff", PutNames(GetSampleFromGameScore(articleData.ListArticleTitles, gameScore, isPlayoffs)), body, gameScore.id);

        string PutNames(string text) =>
            text.Put("WCITY", winner.city).Put("WNAME", winner.name).Put("LCITY", loser.city).Put("LNAME", loser.name).Put("PLAYER1", star.Link());
    }

    /// <summary>
    /// The compiler fills name with the caller's expression for samples, such as
    /// articleData.ListArticleTitles, so that Templates.Missing can tell which list had nothing to
    /// offer.
    /// </summary>
    private static string GetSampleFromGameScore(
        List<BasketArticleSample> samples, BasketballGameScore gameScore, bool isPlayoffs, [CallerArgumentExpression(nameof(samples))] string name = null)
    {
        var margin = gameScore.GetWinnerScore() - gameScore.GetLoserScore();
        // A sample without tags fits any game; otherwise one tag that holds is enough, even if its
        // others don't.
        return PickByScore(
            [.. samples.Where(sample => sample.ListTags.Count == 0 || sample.ListTags.Exists(Holds)).Select(sample => sample.Text)], gameScore, name);

        // Tags other than the two about the margin stand for the playoffs, so a new tag needs its
        // own case here.
        bool Holds(BasketArticleSample.ArticleTag tag) => tag switch
        {
            BasketArticleSample.ArticleTag.ONESIDED => margin > ONE_SIDED_ABOVE_MARGIN,
            BasketArticleSample.ArticleTag.CLOSEGAME => margin <= CLOSE_MARGIN,
            _ => isPlayoffs,
        };
    }

    /// <summary>
    /// An empty list, for instance after the filter has removed all samples, gives null here and so
    /// the text of Templates.Missing.
    /// </summary>
    private static string PickByScore(List<string> texts, BasketballGameScore gameScore, string name) =>
        texts.ElementAtOrDefault(GetSampleIndexFromScore(texts.Count, gameScore.GetWinnerScore())) ?? Templates.Missing<string>(name);
}
