/*
 * Holds the words that BaseProceduralTextEngine puts in place of tokens, almost wholly as data.
 * Lists of type ProceduralTextSample draw one word or join two, in the current language where
 * translations exist. The plain string lists are mostly pieces of the sentence that GeneratePlot
 * assembles, and their entries are used as written. Synonyms, surprise expressions and the job
 * producer serve the markers and character texts. The lists start empty instead of null, and the
 * engine reads them through the instance given to InitMetadata.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>The word lists from which names, places and phrases are drawn.</summary>
[Catalogue("words")]
public class ProceduralTextMetadata
{
    [Untranslated]
    public ProceduralTextSample ListUniversities = new();
    [Untranslated]
    public ProceduralTextSample ListSportsTeamNames = new();
    [Untranslated]
    public ProceduralTextSample ListFirstNames = new();
    [Untranslated]
    public ProceduralTextSample ListFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListFirstNamesFemale = new();
    /// <summary>
    /// Serves two kinds of draw: RANDOM_NAME_TOKEN takes a wording draw, while the nemesis of
    /// GeneratePlot takes one from the simulation's dice.
    /// </summary>
    [Untranslated]
    public ProceduralTextSample ListLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListSimpleMovies = new();
    [Untranslated]
    public ProceduralTextSample ListComplexMovies = new();
    public ProceduralTextSample ListItemEpithets = new();
    public ProceduralTextSample ListItemSuffixes = new();
    /// <summary>
    /// The engine raises the first letter of a drawn title, so an entry may start in lower case.
    /// </summary>
    public ProceduralTextSample ListBooks = new();
    [Untranslated]
    public ProceduralTextSample ListBands = new();
    public ProceduralTextSample ListFoodMeals = new();
    [Untranslated]
    public ProceduralTextSample ListRestaurants = new();
    public ProceduralTextSample ListCities = new();
    public ProceduralTextSample ListGreetings = new();
    public ProceduralTextSample ListNewspapers = new();
    public ProceduralTextSample ListCompanies = new();
    [Untranslated]
    public ProceduralTextSample ListHotels = new();
    /// <summary>
    /// JOB_TOKEN draws a random job here; the marker "[producer:job]" instead names the trade of
    /// the current character through NpcTextProducer.
    /// </summary>
    public ProceduralTextSample ListJobs = new();
    public ProceduralTextSample ListCompleteJobs = new();
    /// <summary>
    /// Entries stand without an article, since the engine puts one before them: "abbey" becomes "an
    /// abbey".
    /// </summary>
    public ProceduralTextSample ListPlacesToVisit = new();
    [Untranslated]
    public ProceduralTextSample ListFashionBrands = new();
    /// <summary>
    /// Feeds both topic tokens, each with a draw of its own.
    /// </summary>
    public ProceduralTextSample ListTopics = new();
    [Untranslated]
    public ProceduralTextSample ListSocialIds = new();
    public ProceduralTextSample ListColors = new();
    public ProceduralTextSample ListTaverns = new();
    public ProceduralTextSample ListActivities = new();
    public ProceduralTextSample ListHorseNames = new();
    public ProceduralTextSample ListShipNames = new();
    /// <summary>
    /// Each Token has to be in lower case, because GetSynonymForToken lowers the word it looks for;
    /// an entry "Big" would not be found.
    /// </summary>
    public List<ProceduralTextSynonym> ListSynonyms = [];
    [Untranslated]
    public ProceduralTextSample ListFrankishFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListFrankishFirstNamesFemale = new();
    /// <summary>
    /// ReplaceProceduralNames takes its random first names from the Germanic lists, not from
    /// ListFirstNames or its male and female variants.
    /// </summary>
    [Untranslated]
    public ProceduralTextSample ListGermanicFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListGermanicFirstNamesFemale = new();
    [Untranslated]
    public ProceduralTextSample ListRomanFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListRomanFirstNamesFemale = new();
    [Untranslated]
    public ProceduralTextSample ListCelticFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListCelticFirstNamesFemale = new();
    [Untranslated]
    public ProceduralTextSample ListVikingFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListVikingFirstNamesFemale = new();
    [Untranslated]
    public ProceduralTextSample ListSassanidFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListSassanidFirstNamesFemale = new();
    [Untranslated]
    public ProceduralTextSample ListArabicFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListArabicFirstNamesFemale = new();
    [Untranslated]
    public ProceduralTextSample ListCelticLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListGermanicLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListRomanLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListSassanidLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListChineseLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListChineseFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListChineseFirstNamesFemale = new();
    [Untranslated]
    public ProceduralTextSample ListJapaneseLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListJapaneseFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListJapaneseFirstNamesFemale = new();
    [Untranslated]
    public ProceduralTextSample ListIndianFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListIndianFirstNamesFemale = new();
    [Untranslated]
    public ProceduralTextSample ListSlavicFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListSlavicFirstNamesFemale = new();
    [Untranslated]
    public ProceduralTextSample ListRomanGreekFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListRomanGreekFirstNamesFemale = new();
    public ProceduralTextSample ListForestNames = new();
    public ProceduralTextSample ListMagicFormulas = new();
    public ProceduralTextSample ListNicknameWarriors = new();
    public ProceduralTextSample ListNicknamePlotters = new();
    public ProceduralTextSample ListNicknameBuilders = new();
    /// <summary>
    /// GetListTokenSamples narrows these to the ones that fit a character. A few without any
    /// requirement keep a phrase at hand for everybody.
    /// </summary>
    public List<VeyrandProceduralTokenSample> ListSurpriseExpressionTokenSamples = [];
    /// <summary>
    /// Follows the period and a comma in the plot sentence. An entry may use "FNEMESIS", "NEMESIS",
    /// "NEMESIS_REL" and "PLACE", in capitals, as they are filled after the sentence is joined.
    /// </summary>
    public List<string> ListPlotNpcGoals = [];
    /// <summary>
    /// Ends the plot sentence; GeneratePlot adds no full stop after it.
    /// </summary>
    public List<string> ListPlotNemesisGoals = [];
    /// <summary>
    /// Used for "NEMESIS_REL" in a plot and, through a separate wording draw, for RELATIVE_TOKEN in
    /// any text.
    /// </summary>
    public List<string> ListPlotNpcRelationship = [];
    /// <summary>
    /// Put in for "PLACE" without an added article, unlike ListPlacesToVisit, so an entry brings
    /// its own.
    /// </summary>
    public List<string> ListPlotPlaces = [];
    /// <summary>
    /// Joins the two goals, with a space added on either side: "he seeks gold", "but" and "a rival
    /// wants it" become "he seeks gold but a rival wants it".
    /// </summary>
    public List<string> ListPlotGoalTransitions = [];
    /// <summary>
    /// Opens the plot sentence. The comma after it is added, but its first letter is left as
    /// written.
    /// </summary>
    public List<string> ListPlotTimePeriods = [];
    public List<string> ListPlotActivities = [];
    /// <summary>
    /// The one producer that GetListProducers offers, so its labels and context types are set along
    /// with the words.
    /// </summary>
    public NpcTextProducer NpcTextProducer = new();
    [Untranslated]
    public ProceduralTextSample ListGothicFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListGothicFirstNamesFemale = new();
    [Untranslated]
    public ProceduralTextSample ListFrankishLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListGothicLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListRomanGreekLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListHunsFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListHunsFirstNamesFemale = new();
    [Untranslated]
    public ProceduralTextSample ListIndonesianFirstNamesMale = new();
    [Untranslated]
    public ProceduralTextSample ListIndonesianFirstNamesFemale = new();
    [Untranslated]
    public ProceduralTextSample ListArabicLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListIndianLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListSlavicLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListVikingLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListHunsLastNames = new();
    [Untranslated]
    public ProceduralTextSample ListIndonesianLastNames = new();

    public ProceduralTextSynonym GetSynonymForToken(string token)
    {
        // Lowering by invariant rules keeps the lookup the same under every system language;
        // Turkish rules would turn the "I" of "INN" into a dotless letter. Null, for a word
        // without an entry, makes ReplaceSynonyms keep the word.
        var lower = token.ToLowerInvariant();
        return ListSynonyms.Find(synonym => synonym.Token == lower);
    }
}
