/*
 * Builds the arguments with which the inbox and feed tests call operations by reflection. Make
 * looks at the parameter's name first, for those that need something particular, and otherwise
 * hands its type to the private overload, which calls itself for pairs and list elements. Players
 * and teams are drawn from the running league, and other objects come from MakeOthers. Results are
 * partly random, so a caller repeats its call to see different combinations.
 */
using System.Collections;
using System.Reflection;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;

namespace Veyrand.Sports.Tests.Press;

/// <summary>Finds in a league a fitting argument for any parameter of the inbox or the feed.</summary>
internal sealed class LetterArguments(TestLeague league)
{
    private static DataContainer Data => DataContainer.Instance;

    private static UniversityEngine Universities => UniversityEngine.GetInstance();

    /// <summary>
    /// The type parameters are recognised by name. Any name but the first two gets the concrete
    /// class of the coach's first player, so a new kind of parameter needs a case of its own.
    /// </summary>
    public Type[] GetTypeArguments(MethodInfo method) => [.. method.GetGenericArguments().Select(parameter => parameter.Name switch
    {
        "TTeam" => league.CoachTeam.GetType(),
        "TPitcher" => typeof(BaseballPitcher),
        _ => league.CoachTeam.GetListAllPlayers()[0].GetType(),
    })];

    /// <summary>
    /// "bestOffer" is null about half the time, to reach the texts for both outcomes. For
    /// "listRankedTeams" true sorts before false in descending order, so the coach's club leads,
    /// followed by five others in their existing order. "team" is the coach's club, whereas team
    /// parameters of other names get a random one.
    /// </summary>
    public object Make(ParameterInfo parameter) => parameter.Name switch
    {
        "bestOffer" => RandomExtension.GetRandomBool() ? Make(typeof(SportsContract)) : null,
        "listMetadatas" => Universities.UniversityMetadatas.ListMetadatas,
        "listFirstLeagueUniversities" or "listSecondLeagueUniversities" => Universities.GetListUniversities(),
        "mapTeamIdAndPlayers" => MakePicks(parameter.ParameterType),
        "listRankedTeams" => league.Season.GetAllTeams().OrderByDescending(team => team == league.CoachTeam).Take(6).ToList(),
        "team" => league.CoachTeam,
        _ => Make(parameter.ParameterType),
    };

    /// <summary>
    /// Only the coach's club gets an entry. The parameter must be declared as a concrete
    /// dictionary, since its type is instantiated directly.
    /// </summary>
    private object MakePicks(Type type)
    {
        var picks = (IDictionary)Activator.CreateInstance(type);
        picks[league.CoachTeam.id] = Make(type.GenericTypeArguments[1]);
        return picks;
    }

    private object Make(Type type)
    {
        // Has to come before the general generic branch, which would treat a Pair as a list. A
        // pair with a nickname is requested from the persona engine, the others are built from
        // their two types.
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(Pair<,>))
        {
            return type.GenericTypeArguments[0] == typeof(PersonaNickname)
                ? Data.GetPersonaEngine().getNicknameForPlayer(league.CoachTeam.getBestPlayer())
                : Activator.CreateInstance(type, Make(type.GenericTypeArguments[0]), Make(type.GenericTypeArguments[1]));
        }

        if (type.IsGenericType)
        {
            // Whatever generic type remains is answered with a List, so it must have a single type
            // argument and accept a List. The six elements are made independently, so a player or
            // team can occur twice.
            var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(type.GenericTypeArguments));
            while (list.Count < 6)
            {
                list.Add(Make(type.GenericTypeArguments[0]));
            }

            return list;
        }

        if (type.IsAssignableTo(typeof(SportsPlayer)))
        {
            // Filtering by the requested type gives a pitcher where one is asked for. The nickname
            // is set on the league's own player, so texts that use it have something to insert.
            var player = league.CoachTeam.GetListAllPlayers().Where(type.IsInstanceOfType).Sample();
            player.nickname = "Flint";
            return player;
        }

        // First throws if nothing in MakeOthers fits, so an operation with a new parameter type
        // fails here until a value is added there. The boxed 7, for instance, serves an int but
        // not a double.
        return type.IsAssignableTo(typeof(SportsTeam)) ? league.Season.GetAllTeams().Sample() : MakeOthers().First(type.IsInstanceOfType);
    }

    /// <summary>
    /// Evaluated lazily, so objects after the first match are not created. Order matters for a type
    /// that several entries satisfy: the earliest one wins.
    /// </summary>
    private IEnumerable<object> MakeOthers()
    {
        yield return "Marlow";
        yield return 7;
        yield return RandomExtension.GetRandomBool();
        yield return league.Season;
        yield return Data.StringProvider;
        yield return Data.GetPersonaEngine();
        yield return Data.GetArticleEngine();
        yield return Data.GetPostmanEngine();
        yield return Data.GetPersonaEngine().GetRandomReporter();
        yield return Data.GetMinorTeam<MinorTeam>();
        yield return Universities.GetListUniversities()[0];
        yield return Universities.UniversityMetadatas.ListMetadatas[0];
        yield return new SportsContract(2, 12.5, RandomExtension.GetRandomBool(), isMinorTeam: false);
        yield return new Stadium(league.CoachTeam.id, "Harbor Park") { DirectorName = "Ellery" };
        yield return new StadiumEvent { Name = "A concert", EventAttractionName = "Velvet Gravel" };
        yield return new StadiumChef { FirstName = "Ada", Name = "Brill", RestaurantName = "Chez Ada" };
        yield return new StadiumGuest { FirstName = "Ivo", Name = "Stern" };
        yield return new MinorCoach { Name = "Tarrant" };
        yield return new DraftScout("Quill", 0, 60, "Redmesa");
        yield return new RetiredPlayer("1", "Oldham");
        yield return new FantasyTeamProfile(league.CoachTeam.id);
    }
}
