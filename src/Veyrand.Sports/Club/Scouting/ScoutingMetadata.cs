/*
 * Supplies the tuning numbers and phrase lists that ScoutingEngine receives through InitMetadata.
 * GetProspectRating reads the accuracy numbers, while the text methods sample the lists and put
 * the results in place of tokens or format arguments. Fields marked MustBeSet start empty, null or
 * zero and need a value from the catalogue; several others carry a default.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>The chances of scouting, its continents, and the words of reports and biographies.</summary>
[Catalogue("scouting")]
public class ScoutingMetadata
{
    public double ProspectProbability = 10;
    /// <summary>
    /// Percentage points by which a scout of level 1 may err, before higher levels narrow them: 50
    /// lets a rating fall to half its true value. Smaller numbers mean sharper scouts.
    /// </summary>
    public int ScoutRatingLowAccuracy = 50;
    public int ScoutRatingMediumAccuracy = 25;
    public int ScoutRatingHighAccuracy = 10;
    public int ScoutSkillMediumThreshold = 40;
    public int ScoutSkillHighThreshold = 80;
    [MustBeSet, Percent]
    public int ProbabilityForRetiredToScout;
    [MustBeSet]
    public List<int> ListScoutLevelUpRequiredProspects = [];
    [MustBeSet]
    public List<int> ListScoutLevelUpRequiredPicks = [];
    [MustBeSet]
    public List<int> ListScoutLevelUpTrainingPrices = [];
    [MustBeSet]
    public List<int> ListDraftScoutLevelUpRequiredProspects = [];
    [Percent]
    public int ProbabilityToSendRumorMessage = 3;
    public int RefreshDraftScoutsPrice;
    [MustBeSet]
    public List<Continent> ListContinents = [];
    public DraftScoutSkillMetadatas DraftScoutSkillMetadatas = new();
    [MustBeSet]
    public List<string> ListScoutBios = [];
    /// <summary>
    /// Written without an article, since FillPast lowers the case and puts the article in front.
    /// </summary>
    [MustBeSet]
    public List<string> ListEpithets = [];
    [MustBeSet]
    public List<string> ListNicknames = [];
    [MustBeSet]
    public List<string> ListJobs = [];
    [MustBeSet]
    public List<string> ListTeamSizes = [];
    /// <summary>
    /// FillPast joins "The", a first word and a second word, so no article belongs here.
    /// </summary>
    [MustBeSet]
    public List<string> ListFirstNewspapers = [];
    [MustBeSet]
    public List<string> ListSecondNewspapers = [];
    [MustBeSet]
    public List<string> ListCompanies = [];
    [MustBeSet]
    public List<string> ListFirstFakeTeams = [];
    [MustBeSet]
    public List<string> ListSecondFakeTeams = [];
    [MustBeSet]
    public List<string> ListFirstBooks = [];
    [MustBeSet]
    public List<string> ListSecondBooks = [];
    [MustBeSet]
    public List<string> ListRetiredPlayerScoutBios = [];
    [MustBeSet]
    public List<string> ListCoachBios = [];
    [MustBeSet]
    public string KezzBio;
    [MustBeSet]
    public string CarlottaBio;
    [MustBeSet]
    public string ThirdSpecialScoutBio;
    [MustBeSet]
    public List<string> ListReportIntroductions = [];
    /// <summary>
    /// Each phrase is a format string whose argument is the adjective from GetRatingQualifier; the
    /// other skill lists down to defence work alike.
    /// </summary>
    [MustBeSet]
    public List<string> ListRatingContactReports = [];
    [MustBeSet]
    public List<string> ListRatingPowerReports = [];
    [MustBeSet]
    public List<string> ListRatingSpeedReports = [];
    [MustBeSet]
    public List<string> ListRatingPitchingReports = [];
    [MustBeSet]
    public List<string> ListRatingCommandReports = [];
    [MustBeSet]
    public List<string> ListRatingStrikeoutsReports = [];
    [MustBeSet]
    public List<string> ListRatingDefenseReports = [];
    [MustBeSet]
    public List<string> ListRatingBadAdjectives = [];
    [MustBeSet]
    public List<string> ListRatingBelowAverageAdjectives = [];
    [MustBeSet]
    public List<string> ListRatingAboveAverageAdjectives = [];
    [MustBeSet]
    public List<string> ListRatingGreatAdjectives = [];
    /// <summary>
    /// A format string too, but its argument is the report's numeric rating.
    /// </summary>
    [MustBeSet]
    public List<string> ListRatingReportLabel = [];
    /// <summary>
    /// Serves ratings above 75. Order carries meaning in all the draft report lists, because the
    /// player's potential picks the entry; moving one changes what is said of a player. The format
    /// argument is the player's name.
    /// </summary>
    [MustBeSet]
    public List<string> ListDraftReportAmazingPlayers = [];
    [MustBeSet]
    public List<string> ListDraftReportAwfulPlayers = [];
    [MustBeSet]
    public List<string> ListDraftReportBadPlayers = [];
    [MustBeSet]
    public List<string> ListDraftReportMediumPlayers = [];
    [MustBeSet]
    public List<string> ListDraftReportGoodPlayers = [];
    [MustBeSet]
    public List<string> ListDraftReportGreatPlayers = [];
}
