using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.War;

namespace Veyrand.Core.Simulation;

/// <summary>Whom and what a raised event speaks of.</summary>
public partial class VeyrandTriggerEvent
{
    public const string CONST_KEY_TARGET = "target";
    public const string CONST_KEY_TARGET_KEYWORD = "{TARGET}";
    public const string CONST_KEY_TARGET2 = "target2";

    /// <summary>The activity for which the target was drawn from among the player's subjects.</summary>
    public const string CONST_KEY_GUEST_OF = "{GUEST_OF}";
    public const string CONST_KEY_TARGET2_KEYWORD = "{TARGET2}";
    public const string CONST_KEY_TARGET_KINGDOM = "TKINGDOM";
    public const string CONST_KEY_TARGET_KINGDOM_KEYWORD = "{TKINGDOM}";
    public const string CONST_KEY_TARGET_KINGDOM2 = "{KINGDOM2}";
    public const string CONST_KEY_ATTACKER = "attacker";
    public const string CONST_KEY_CHILD = "child";
    public const string CONST_KEY_PROVINCE = "province";
    public const string CONST_KEY_COUNTY = "county";
    public const string CONST_KEY_PLOT = "plot";
    public const string CONST_KEY_GOLD = "gold";
    public const string CONST_KEY_WAR = "war";

    /// <summary>What a lost war has cost already. The gold of an event is what its answers move.</summary>
    public const string CONST_KEY_REPARATIONS = "{REPARATIONS}";
    public const string CONST_KEY_LAW = "LAW";
    public const string CONST_KEY_HERO = "HERO";
    public const string CONST_KEY_RELIGION = "{RELIGION}";
    public const string CONST_KEY_RELIGION2 = "{RELIGION2}";
    public const string CONST_KEY_ORDER = "{ORDER}";
    public const string CONST_KEY_UNIT_TYPE = "UNIT_TYPE";
    public const string CONST_KEY_HORSE = "{HORSE}";

    /// <summary>How a matter has ended that was settled before the story is told.</summary>
    public const string CONST_KEY_OUTCOME = "{OUTCOME}";
    public const string CONST_KEY_DISCOVERY = "TECH";

    /// <summary>The realm whose king alone could begin this.</summary>
    public const string CONST_KEY_REALM = "{REALM}";
    public const string CONST_SOUVENIR_KEYWORD = "{{SOUVENIR}}";
    public const string CONST_PALACE_NAME_KEYWORD = "{{PALACE_NAME}}";
    public const string CONST_PET_NAME_KEYWORD = "{{PET_NAME}}";

    public Dictionary<string, object> GetParameters() => parameters;

    public VeyrandNpc GetTargetNpc() => GetTargetNpc(parameters);

    public VeyrandNpc GetSecondTargetNpc(Dictionary<string, object> overrideParameters) =>
        Get<VeyrandNpc>(overrideParameters ?? parameters, CONST_KEY_TARGET2) ?? Get<VeyrandNpc>(overrideParameters ?? parameters, CONST_KEY_TARGET2_KEYWORD);

    /// <summary>Whom the story is about: the hero or the plotter whom it names, otherwise its target.</summary>
    public VeyrandNpc GetMainNpc() =>
        GetNewcomer() ?? GetParameter<VeyrandNpc>(CONST_KEY_HERO) ?? GetParameter<VeyrandNpc>(CONST_KEY_ATTACKER) ?? GetTargetNpc();

    /// <summary>Whom a story brings to the player's court, when another one, who stays away, has sent him.</summary>
    public VeyrandNpc GetNewcomer() => Trigger == TriggerEvent.ReligiousAdvisorChosen ? GetSecondTargetNpc(null) : null;

    public int GetGoldFromParameters() => GetNumber(CONST_KEY_GOLD);

    public int GetReparationsFromParameters() => GetNumber(CONST_KEY_REPARATIONS);

    public string GetOutcomeFromParameters() => GetParameter<string>(CONST_KEY_OUTCOME);

    /// <summary>The name under which a discovery was told.</summary>
    public string GetDiscoveryFromParameters() => GetParameter<string>(CONST_KEY_DISCOVERY);

    public VeyrandWar GetWarFromParameters() => GetParameter<VeyrandWar>(CONST_KEY_WAR);

    public VeyrandCounty GetCountyFromParameters() => GetParameter<VeyrandCounty>(CONST_KEY_COUNTY);

    public VeyrandProvince GetProvinceFromParameters() => GetParameter<VeyrandProvince>(CONST_KEY_PROVINCE);

    public VeyrandKingdom GetKingdomFromParameters() => GetParameter<VeyrandKingdom>(CONST_KEY_TARGET_KINGDOM);

    public VeyrandKingdom GetSecondKingdomFromParameters() => GetParameter<VeyrandKingdom>(CONST_KEY_TARGET_KINGDOM2);

    /// <summary>Whether it began as a king's business, and the player no longer rules what it is about. His wife shares his crown, and his cares.</summary>
    public bool IsOfLostRealm(VeyrandNpc player) => GetParameter<VeyrandKingdom>(CONST_KEY_REALM) is { } realm
        && (player?.GetListJobs().Exists(title => title.Type == VeyrandNpcJob.JobType.King && title.KingdomId == realm.Id) != true
            || (GetProvinceFromParameters() is { } province && province.AttachedKingdomId != realm.Id));

    public VeyrandNpc GetChildFromParameters() => GetParameter<VeyrandNpc>(CONST_KEY_CHILD);

    public VeyrandOrderMetadata GetOrderMetadataFromParameters() =>
        parameters != null && parameters.TryGetValue(CONST_KEY_ORDER, out var order) && order != null
            ? VeyrandOrdersEngine.Instance.OrderMetadatas.GetOrderMetadataById(order.ToString())
            : null;

    /// <summary>The religion of the event; an id is replaced by its record on the way.</summary>
    public VeyrandReligionMetadata GetReligionFromParameters()
    {
        if (parameters == null || !parameters.TryGetValue(CONST_KEY_RELIGION, out var value) || value == null)
        {
            return null;
        }

        if (value is VeyrandReligionMetadata religion)
        {
            return religion;
        }

        religion = VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(value.ToString());
        if (religion != null)
        {
            parameters[CONST_KEY_RELIGION] = religion;
        }

        return religion;
    }

    /// <summary>Puts the living characters, kingdoms and places of the loaded world in place of the stored ones.</summary>
    public static Dictionary<string, object> ReattachParametersAfterSerialization(
        VeyrandWorld world, Dictionary<string, VeyrandSavedReference> eventParameters) =>
        eventParameters.ToDictionary(pair => pair.Key, pair => pair.Value.Resolve(world));

    private static VeyrandNpc GetTargetNpc(Dictionary<string, object> parameters) =>
        Get<VeyrandNpc>(parameters, CONST_KEY_TARGET) ?? Get<VeyrandNpc>(parameters, CONST_KEY_TARGET_KEYWORD);

    private static T Get<T>(Dictionary<string, object> parameters, string key)
        where T : class =>
        parameters != null && parameters.TryGetValue(key, out var value) ? value as T : null;

    private int GetNumber(string key) => parameters != null && parameters.TryGetValue(key, out var value) && value is int number ? number : 0;

    private T GetParameter<T>(string key)
        where T : class => Get<T>(parameters, key);
}
