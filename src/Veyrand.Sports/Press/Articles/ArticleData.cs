/*
 * Holds the text samples from which the article engines draw titles and paragraphs. An engine gets
 * this object through Init and reads the lists straight from the fields, then replaces tokens such
 * as CITY in the text it has drawn. The lists start empty, and a title or text that comes out null
 * keeps the article from being stored. ImportFromJson replaces one list, the quotes.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Press;

/// <summary>The samples from which the articles of one sport are put together.</summary>
[Catalogue("articles")]
public class ArticleData
{
    /// <summary>Baseball's headlines; basketball's are <see cref="ListArticleTitles"/>.</summary>
    public List<ArticleSample> listArticleTitles = [];
    /// <summary>
    /// The type must equal the game's type; -1 is no wildcard here, as it is for baseball's titles
    /// and conclusions.
    /// </summary>
    public List<ArticleSample> articleIntros = [];
    public List<ArticleSample> inningIntros = [];
    public List<ArticleOutSample> outsLabels = [];
    public List<ArticleHitSample> hitsLabels = [];
    public List<ArticleKSample> kLabels = [];
    public List<ArticleSample> runsLabels = [];
    public List<ArticleInterviewSample> runsInterviews = [];
    public List<ArticleSample> walkLabels = [];
    public List<ArticleSample> inningAdditionnalInfo = [];
    public List<ArticleSample> inningManyRunsLabel = [];
    /// <summary>
    /// The performance is compared with a grade in steps of ten from 40 to 90, so the recap doesn't
    /// pick a sample marked 45.
    /// </summary>
    public List<ArticlePitcherSample> pitcherPerformance = [];
    /// <summary>
    /// Matched on two keys from 0 to 2: a season ERA of 3.00 and an outing graded 80 look for
    /// playerRatingCategory 1 and gameScoreType 2.
    /// </summary>
    public List<ArticlePitcherSample> pitcherPerformanceExpectations = [];
    public List<ArticleConclusionSample> articleConclusions = [];
    /// <summary>
    /// Type 1 is for the finale, 0 for other playoff games.
    /// </summary>
    public List<ArticleConclusionSample> articleConclusionsPlayoffs = [];
    /// <summary>
    /// Samples with behind set get the tokens GB and FIRSTTEAM, the others LEAD.
    /// </summary>
    public List<ArticleConclusionSample> articleConclusionsStanding = [];
    /// <summary>
    /// For two clubs of one conference whose games behind differ; if they are equal,
    /// articleConclusionsLevel is used.
    /// </summary>
    public List<ArticleSample> articleConclusionsSameDivision = [];
    /// <summary>For clubs level on games: 0 for one club at the top, 1 for two that share the top, 2 for two further down.</summary>
    public List<ArticleSample> articleConclusionsLevel = [];
    /// <summary>Basketball's headlines; baseball's are <see cref="listArticleTitles"/>.</summary>
    public List<BasketArticleSample> ListArticleTitles = [];
    public List<BasketArticleSample> ListIntroductionsMessages = [];
    public List<BasketArticleSample> ListWinnerBestPlayerMessages = [];
    public List<BasketArticleSample> ListWinnerSecondPlayerMessages = [];
    public List<BasketArticleSample> ListLoserBestPlayerMessages = [];
    public List<string> ListQuoteMessages = [];
    public List<BasketArticleSample> ListConclusionMessages = [];
    public List<PersonaArticleSample> listAllStarTitles = [];
    public List<PersonaArticleSample> listAllStarMessages = [];
    public List<PersonaArticleSample> listCrownGameTitles = [];
    public List<PersonaArticleSample> listCrownGameMessages = [];
    public List<PersonaArticleSample> listPowerRankingsTitles = [];
    public List<PersonaArticleSample> listPowerRankingsMessages = [];
    public List<PersonaArticleSample> listPositionPlayersYearTitles = [];
    /// <summary>
    /// The token BATTERS takes the list of chosen players, as it does in ListDefendersYearMessages.
    /// </summary>
    public List<PersonaArticleSample> listPositionPlayersYearMessages = [];
    public List<PersonaArticleSample> ListDefendersYearTitles = [];
    public List<PersonaArticleSample> ListDefendersYearMessages = [];
    public List<PersonaArticleSample> listStadiumAwardsTitles = [];
    public List<PersonaArticleSample> listStadiumAwardsMessages = [];
    public List<PersonaArticleSample> ListDraftProjectionTitles = [];
    public List<PersonaArticleSample> ListDraftProjectionMessages = [];
    public List<PersonaArticleSample> ListDraftProspectInterviewTitles = [];
    /// <summary>
    /// The interview is made of one draw from this list and one from each of the next three, in the
    /// order of the fields.
    /// </summary>
    public List<PersonaArticleSample> ListDraftProspectInterviewIntros = [];
    public List<PersonaArticleSample> ListDraftProspectInterviewPickPosition = [];
    public List<PersonaArticleSample> ListDraftProspectInterviewInterest = [];
    public List<PersonaArticleSample> ListDraftProspectInterviewConclusions = [];
    public List<string> ListDraftSummaryTitles = [];
    /// <summary>
    /// The picks need no token, because they are appended below the text.
    /// </summary>
    public List<string> ListDraftSummaryTexts = [];
    public List<string> ListPreDraftGameTitles = [];
    public List<string> ListPreDraftGameTexts = [];
    public List<string> ListCollegeDraftSummaryTitles = [];
    public List<string> ListCollegeDraftSummaryTexts = [];
    public List<PersonaArticleSample> ListCollegeAllStarTitles = [];
    public List<PersonaArticleSample> ListCollegeAllStarMessages = [];
    public ArticleMagazineData ArticleMagazineData = new();

    /// <summary>Takes the quotes from the interviews of the feed.</summary>
    public void ImportFromJson() => ListQuoteMessages = JsonConverter.FromResFile<PersonaData>(BasePersonaEngine.RESOURCE).listMessagesInterview;
}
