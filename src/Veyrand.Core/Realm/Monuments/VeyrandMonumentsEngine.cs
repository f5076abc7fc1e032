using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>Monuments: great works raised in a county step by step.</summary>
public class VeyrandMonumentsEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const VeyrandTechnology.TechnologySubtype RequiredTechnology = VeyrandTechnology.TechnologySubtype.EconomyMonumentsUncommon;

    private static VeyrandMonumentsEngine instance;

    public static VeyrandMonumentsEngine Instance => instance ??= new VeyrandMonumentsEngine();

    public VeyrandMonumentMetadatas MonumentMetadatas { get; set; }

    public void Init(VeyrandMonumentMetadatas monumentMetadatas) => MonumentMetadatas = monumentMetadatas;

    public void RegisterToGameEngine()
    {
    }

    /// <summary>Whether anybody in the kingdom knows how to build so high.</summary>
    public bool AreMonumentsKnownIn(VeyrandKingdom kingdom) =>
        VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(kingdom.GetTechnologies(), RequiredTechnology);

    /// <summary>What the county can take, cheapest first.</summary>
    public List<VeyrandMonumentMetadata> GetListAvailableMonuments(VeyrandKingdom kingdom, VeyrandCounty county, bool isForAi) =>
    [
        .. MonumentMetadatas.ListMonumentMetadatas
            .Where(monument => (!monument.RequiresReligion || kingdom.HasReligion())
                && county.Population >= monument.RequiredMinPopulation
                && (!isForAi || monument.CanBeBuiltByAi))
            .OrderBy(monument => monument.GetTotalPrice()),
    ];

    /// <summary>What carries a dead king's name needs a dead king.</summary>
    public bool HasNameFor(VeyrandMonumentMetadata monument, VeyrandKingdom kingdom) =>
        !monument.CanBeDedicatedToANpc || VeyrandHistoryEngine.Instance.GetListKings().Exists(king => king.KingdomId == kingdom.Id);

    /// <summary>False when he can't pay, the law forbids it or the kingdom is busy with another one.</summary>
    public bool StartNewMonumentConstruction(
        VeyrandNpc builderNpc, VeyrandMonumentMetadata metadata, VeyrandKingdom kingdom, VeyrandCounty county, VeyrandKingHistory dedicatedNpc)
    {
        if (builderNpc.Gold < metadata.GetInitialPrice() || !kingdom.AllowsMonumentsOf(builderNpc) || !CanBuildMonumentInKingdom(kingdom))
        {
            return false;
        }

        var monument = new VeyrandMonumentCountyData(builderNpc, metadata, kingdom, dedicatedNpc);
        builderNpc.ChangeGold(-metadata.GetInitialPrice(), "monument_start");
        county.StartMonumentConstruction(monument);
        AddMonumentChronicle(Chronicle.ChronicleType.MonumentStarted, monument.GetName(metadata), builderNpc, kingdom, county);
        return true;
    }

    public bool StartMonumentNextStep(VeyrandNpc npc, VeyrandMonumentMetadata metadata, VeyrandMonumentCountyData monumentCountyData)
    {
        var step = monumentCountyData.CurrentStep;
        if (monumentCountyData.IsFinished
            || monumentCountyData.IsCurrentlyBuildingStep
            || step >= metadata.GetNumberOfSteps()
            || npc.Gold < metadata.PricesPerStep[step])
        {
            return false;
        }

        npc.ChangeGold(-metadata.PricesPerStep[step], "monument_next_step");
        monumentCountyData.StartBuildingStep(metadata.TimesPerStep[step]);
        return true;
    }

    public void OnMonumentStepFinished(VeyrandCounty county, VeyrandMonumentCountyData monumentCountyData, string kingdomId)
    {
        var world = GetWorld();
        var metadata = MonumentMetadatas.GetMonumentMetadataById(monumentCountyData.MetadataId);
        if (metadata == null)
        {
            return;
        }

        monumentCountyData.OnStepFinished(metadata, world.CurrenDayIndex);
        var kingdom = world.GetKingdomById(kingdomId);
        var king = VeyrandCharacterEngine.Instance.GetKingdomKing(kingdomId);
        if (GetPlayerNpc()?.CurrentKingdomId == kingdomId)
        {
            TellPlayerOfStep(county, monumentCountyData, metadata, kingdom, king);
        }

        if (monumentCountyData.IsFinished)
        {
            var builder = GetNpcById(monumentCountyData.InitialBuilderNpcId) is { IsDead: false } living ? living : king;
            foreach (var effect in metadata.ListEffects)
            {
                ApplyEffect(effect, county, builder);
            }
        }
    }

    public VeyrandMonumentCountyData GetMonumentBeingBuiltInCounty(VeyrandCounty county) =>
        county.GetListMonuments().Find(monument => !monument.IsFinished);

    /// <summary>A kingdom raises one monument at a time.</summary>
    public bool CanBuildMonumentInKingdom(VeyrandKingdom kingdom) => GetMonumentBeingBuiltInKingdom(GetWorld(), kingdom) == null;

    public Pair<VeyrandCounty, VeyrandMonumentCountyData> GetMonumentBeingBuiltInKingdom(VeyrandWorld world, VeyrandKingdom kingdom)
    {
        foreach (var province in world.GetProvincesInKingdom(kingdom))
        {
            foreach (var county in province.ListCounties)
            {
                var monument = county.GetListMonuments().Find(monument => monument.IsCurrentlyBuildingStep);
                if (monument != null)
                {
                    return new Pair<VeyrandCounty, VeyrandMonumentCountyData>(county, monument);
                }
            }
        }

        return null;
    }

    public List<VeyrandMonumentCountyData> GetListMonumentsInKingdom(VeyrandWorld world, VeyrandKingdom kingdom) =>
        [.. world.GetAllCountiesInKingdom(kingdom.Id).SelectMany(county => county.GetListMonuments())];

    private static void ApplyEffect(VeyrandMonumentMetadata.MonumentEffect effect, VeyrandCounty county, VeyrandNpc builder)
    {
        if (effect.Type == VeyrandMonumentMetadata.MonumentEffectType.Income)
        {
            county.AddMonumentIncome(effect.IncomeBonus);
        }
        else if (builder is { IsDead: false })
        {
            VeyrandCharacterEngine.Instance.ChangeLegacyScore(builder, effect.LegacyBonus, "monument");
        }
    }

    private static void AddMonumentChronicle(Chronicle.ChronicleType type, string monumentName, VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandCounty county) =>
        ChroniclerEngine.GetInstance().AddChronicle(type, npc, kingdom.Id, text => text
            .ReplaceName("{MONUMENT}", monumentName)
            .ReplaceName("{COUNTY}", county.Name)
            .Replace("{TARGET}", npc?.GetDisplayName(true, false, false) ?? "")
            .ReplaceName("TKINGDOM", kingdom.Name));

    private void TellPlayerOfStep(
        VeyrandCounty county, VeyrandMonumentCountyData monument, VeyrandMonumentMetadata metadata, VeyrandKingdom kingdom, VeyrandNpc king)
    {
        var name = monument.GetName(metadata);
        if (monument.IsFinished)
        {
            AddMonumentChronicle(Chronicle.ChronicleType.MonumentFinished, name, king, kingdom, county);
        }

        var type = monument.IsFinished ? VeyrandTriggerEvent.TriggerEvent.MonumentFinished : VeyrandTriggerEvent.TriggerEvent.MonumentStepFinished;
        var parameters = new Dictionary<string, object> { ["{MONUMENT}"] = name, ["county"] = county, ["TKINGDOM"] = kingdom };
        if (FindOtherOwner(county, monument, kingdom, king) is { } owner)
        {
            parameters[VeyrandTriggerEvent.CONST_KEY_CASE] = VeyrandTriggerEvent.EventCase.OfAnotherLord;
            parameters["{TARGET}"] = owner;
        }

        TriggerEvent(type, parameters, 0);
    }

    /// <summary>Whose the monument is; null when it is the player's own, or stands on his land.</summary>
    private VeyrandNpc FindOtherOwner(VeyrandCounty county, VeyrandMonumentCountyData monument, VeyrandKingdom kingdom, VeyrandNpc king)
    {
        var count = VeyrandCharacterEngine.Instance.GetCountyRuler(kingdom.Id, county, true, true);
        var owner = GetNpcById(monument.OwnerNpcId ?? monument.InitialBuilderNpcId) is { IsDead: false } living ? living : count ?? king;
        return count is { IsPlayer: true } || owner is { IsPlayer: true } ? null : owner;
    }
}
