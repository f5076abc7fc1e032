using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>The word lists from which names, places and phrases are drawn.</summary>
[Catalogue("words")]
public class ProceduralTextMetadata
{
    public ProceduralTextSample ListUniversities = new();
    public ProceduralTextSample ListSportsTeamNames = new();
    public ProceduralTextSample ListFirstNames = new();
    public ProceduralTextSample ListFirstNamesMale = new();
    public ProceduralTextSample ListFirstNamesFemale = new();
    public ProceduralTextSample ListLastNames = new();
    public ProceduralTextSample ListSimpleMovies = new();
    public ProceduralTextSample ListComplexMovies = new();
    public ProceduralTextSample ListItemEpithets = new();
    public ProceduralTextSample ListItemSuffixes = new();
    public ProceduralTextSample ListBooks = new();
    public ProceduralTextSample ListBands = new();
    public ProceduralTextSample ListFoodMeals = new();
    public ProceduralTextSample ListRestaurants = new();
    public ProceduralTextSample ListCities = new();
    public ProceduralTextSample ListGreetings = new();
    public ProceduralTextSample ListNewspapers = new();
    public ProceduralTextSample ListCompanies = new();
    public ProceduralTextSample ListHotels = new();
    public ProceduralTextSample ListJobs = new();
    public ProceduralTextSample ListCompleteJobs = new();
    public ProceduralTextSample ListPlacesToVisit = new();
    public ProceduralTextSample ListFashionBrands = new();
    public ProceduralTextSample ListTopics = new();
    public ProceduralTextSample ListSocialIds = new();
    public ProceduralTextSample ListColors = new();
    public ProceduralTextSample ListTaverns = new();
    public ProceduralTextSample ListActivities = new();
    public ProceduralTextSample ListHorseNames = new();
    public ProceduralTextSample ListShipNames = new();
    public List<ProceduralTextSynonym> ListSynonyms = [];
    public ProceduralTextSample ListFrankishFirstNamesMale = new();
    public ProceduralTextSample ListFrankishFirstNamesFemale = new();
    public ProceduralTextSample ListGermanicFirstNamesMale = new();
    public ProceduralTextSample ListGermanicFirstNamesFemale = new();
    public ProceduralTextSample ListRomanFirstNamesMale = new();
    public ProceduralTextSample ListRomanFirstNamesFemale = new();
    public ProceduralTextSample ListCelticFirstNamesMale = new();
    public ProceduralTextSample ListCelticFirstNamesFemale = new();
    public ProceduralTextSample ListVikingFirstNamesMale = new();
    public ProceduralTextSample ListVikingFirstNamesFemale = new();
    public ProceduralTextSample ListSassanidFirstNamesMale = new();
    public ProceduralTextSample ListSassanidFirstNamesFemale = new();
    public ProceduralTextSample ListArabicFirstNamesMale = new();
    public ProceduralTextSample ListArabicFirstNamesFemale = new();
    public ProceduralTextSample ListCelticLastNames = new();
    public ProceduralTextSample ListGermanicLastNames = new();
    public ProceduralTextSample ListRomanLastNames = new();
    public ProceduralTextSample ListSassanidLastNames = new();
    public ProceduralTextSample ListChineseLastNames = new();
    public ProceduralTextSample ListChineseFirstNamesMale = new();
    public ProceduralTextSample ListChineseFirstNamesFemale = new();
    public ProceduralTextSample ListJapaneseLastNames = new();
    public ProceduralTextSample ListJapaneseFirstNamesMale = new();
    public ProceduralTextSample ListJapaneseFirstNamesFemale = new();
    public ProceduralTextSample ListIndianFirstNamesMale = new();
    public ProceduralTextSample ListIndianFirstNamesFemale = new();
    public ProceduralTextSample ListSlavicFirstNamesMale = new();
    public ProceduralTextSample ListSlavicFirstNamesFemale = new();
    public ProceduralTextSample ListRomanGreekFirstNamesMale = new();
    public ProceduralTextSample ListRomanGreekFirstNamesFemale = new();
    public ProceduralTextSample ListForestNames = new();
    public ProceduralTextSample ListMagicFormulas = new();
    public ProceduralTextSample ListNicknameWarriors = new();
    public ProceduralTextSample ListNicknamePlotters = new();
    public ProceduralTextSample ListNicknameBuilders = new();
    public List<VeyrandProceduralTokenSample> ListSurpriseExpressionTokenSamples = [];
    public List<string> ListPlotNpcGoals = [];
    public List<string> ListPlotNemesisGoals = [];
    public List<string> ListPlotNpcRelationship = [];
    public List<string> ListPlotPlaces = [];
    public List<string> ListPlotGoalTransitions = [];
    public List<string> ListPlotTimePeriods = [];
    public List<string> ListPlotActivities = [];
    public NpcTextProducer NpcTextProducer = new();
    public ProceduralTextSample ListGothicFirstNamesMale = new();
    public ProceduralTextSample ListGothicFirstNamesFemale = new();
    public ProceduralTextSample ListFrankishLastNames = new();
    public ProceduralTextSample ListGothicLastNames = new();
    public ProceduralTextSample ListRomanGreekLastNames = new();
    public ProceduralTextSample ListHunsFirstNamesMale = new();
    public ProceduralTextSample ListHunsFirstNamesFemale = new();
    public ProceduralTextSample ListIndonesianFirstNamesMale = new();
    public ProceduralTextSample ListIndonesianFirstNamesFemale = new();
    public ProceduralTextSample ListArabicLastNames = new();
    public ProceduralTextSample ListIndianLastNames = new();
    public ProceduralTextSample ListSlavicLastNames = new();
    public ProceduralTextSample ListVikingLastNames = new();
    public ProceduralTextSample ListHunsLastNames = new();
    public ProceduralTextSample ListIndonesianLastNames = new();

    public ProceduralTextSynonym GetSynonymForToken(string token)
    {
        var lower = token.ToLowerInvariant();
        return ListSynonyms.Find(synonym => synonym.Token == lower);
    }
}
