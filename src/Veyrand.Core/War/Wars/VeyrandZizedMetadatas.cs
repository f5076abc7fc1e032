using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.War;

/// <summary>The war catalogue: soldiers, militia, trainings, perks, tactics, duel texts and the numbers of war.</summary>
[Catalogue("war")]
public class VeyrandZizedMetadatas : IVeyrandTranslatableContainer
{
    [MustBeSet]
    public int MaxArmyUnitSize;
    [MustBeSet]
    public int WinLegacyScore;
    [MustBeSet]
    public int WinLegacyScoreOriginNpc;
    [MustBeSet]
    public int WinForeignLegacyScore;
    [MustBeSet]
    public int WinForeignLegacyScoreOriginNpc;
    [MustBeSet, Percent]
    public int PlayerParticipationProbabilityToDuel;
    [MustBeSet, Percent]
    public int PlayerParticipationProbabilityToDuelV2;
    [MustBeSet, Percent]
    public int ProbabilityToMakePrisoner;
    [MustBeSet, Percent]
    public int ProbabilityEventAboutWarParticipation;
    /// <summary>Below this roll of a hundred, nothing unusual happens in a tactical battle.</summary>
    [MustBeSet, Percent]
    public int ProbabilityForBattleModifier;

    [MustBeSet]
    public int CivilWarAiCooldownDays;
    [MustBeSet, Percent]
    public int ProbabilityForRoyalCaptainToProtect;
    [MustBeSet]
    public int MercenaryCostOneArmyUnitPerBattle;
    [MustBeSet]
    public float MercenaryCostMultiplierPerUnit;
    [MustBeSet]
    public int MercenariesMaxHireCount;
    [MustBeSet]
    public int MercenariesToOverpowerOpponent;
    [MustBeSet]
    public int[] MercenaryAvailableCountOptions = [];
    [MustBeSet]
    public List<VeyrandArmyUnitMetadata> ListArmyUnitsMetadatas = [];
    [MustBeSet]
    public List<VeyrandMilitiaUnitMetadata> ListMilitiaUnitsMetadatas = [];
    [MustBeSet]
    public List<VeyrandArmyTrainingTemplate> ListTrainingTemplates = [];
    public List<VeyrandArmyPerk> ListArmyPerks = [];
    [OneForEach(typeof(VeyrandTechnology.TechnologyRarity))]
    public int[] ListPerkUnlockPricesTp = [];
    [MustBeSet]
    public List<VeyrandWarTacticMetadata> ListWarTactics = [];
    [MustBeSet]
    public List<LongTextAndTranslation> ListWarDuelIntros = [];
    [MustBeSet]
    public List<LongTextAndTranslation> ListWarDuelNpcReveal = [];
    [MustBeSet]
    public List<LongTextAndTranslation> ListWarDuelNpcFirstTaunt = [];
    [MustBeSet]
    public List<LongTextAndTranslation> ListWarDuelNpcTaunts = [];
    [MustBeSet]
    public List<LongTextAndTranslation> ListWarDuelEndDeath = [];
    [MustBeSet]
    public List<LongTextAndTranslation> ListWarDuelEndDamages = [];

    /// <summary>The record of this id, or the first one of the type when there is no id.</summary>
    public VeyrandArmyUnitMetadata GetArmyUnitMetadataById(string id, VeyrandArmyUnit.UnitType unitType) =>
        string.IsNullOrEmpty(id)
            ? ListArmyUnitsMetadatas.Find(record => record.Type == unitType)
            : ListArmyUnitsMetadatas.Find(record => record.Id == id);

    public VeyrandArmyTrainingTemplate GetTrainingTemplateById(string id) => ListTrainingTemplates.Find(record => record.Id == id);

    public VeyrandArmyPerk GetArmyPerkById(string id) => ListArmyPerks.Find(record => record.Id == id);

    public List<VeyrandArmyPerk> GetListPerksForUnitByRarity(VeyrandArmyUnit.UnitType unitType, VeyrandTechnology.TechnologyRarity rarity) =>
        ListArmyPerks.FindAll(perk => perk.UnitType == unitType && perk.Rarity == rarity);

    public List<VeyrandArmyUnitMetadata> GetListUnitMetadatasAvailableToPlayer(
        VeyrandWorld world, VeyrandKingdom kingdom, VeyrandArmyUnit.UnitType unitType, string currentMetadataId)
    {
        var provinceNames = world.GetProvincesInKingdom(kingdom).Select(province => province.Name).ToHashSet();
        return ListArmyUnitsMetadatas
            .Where(record => record.Type == unitType
                && (!record.IsRequiringSpecificProvince || provinceNames.Contains(record.RequiredProvinceName))
                && (!record.IsRequiringSpecificCulture || record.RequiredCulture == kingdom.Culture)
                && (!record.IsForOstelricOnly || kingdom.CurrentEra != 0))
            .OrderByDescending(record => record.Id == currentMetadataId)
            .ToList();
    }

    public List<VeyrandMilitiaUnitMetadata> GetListMilitiaUnitsAvailable(VeyrandKingdom kingdom) =>
        ListMilitiaUnitsMetadatas.FindAll(record => (!record.HasConditions || AreConditionsMet(record, kingdom))
            && (!record.IsForOstelricOnly || kingdom.CurrentEra != 0));

    /// <summary>The unit of this id. A place without one has the usual unit, and so has one whose unit the game no longer knows.</summary>
    public VeyrandMilitiaUnitMetadata GetMilitiaUnitMetadataById(string id) =>
        ListMilitiaUnitsMetadatas.Find(record => record.Id == id) ?? ListMilitiaUnitsMetadatas.Find(record => record.IsDefault);

    public VeyrandWarTacticMetadata GetDefaultTactic() => ListWarTactics.Find(tactic => tactic.Type == VeyrandWarTacticMetadata.WarTacticType.Regular);

    public VeyrandWarTacticMetadata GetWarTacticById(string id) => ListWarTactics.Find(tactic => tactic.Id == id);

    /// <summary>The tactics that a character masters, the most demanding first.</summary>
    public List<VeyrandWarTacticMetadata> GetListTacticsAvailableToNpc(VeyrandNpc npc) => ListWarTactics
        .Where(tactic => tactic.MinRequiredWarRating <= npc.AttributeWar)
        .OrderByDescending(tactic => tactic.MinRequiredWarRating)
        .ToList();

    public string GetTranslatableContainerKey() => "VeyrandZizedMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new("ListArmyPerks", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListArmyPerks)),
        new("ListTrainingTemplates", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListTrainingTemplates)),
        new("ListWarTactics", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListWarTactics)),
        new("ListMilitiaUnitsMetadatas", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListMilitiaUnitsMetadatas)),
    ];

    private static bool AreConditionsMet(VeyrandMilitiaUnitMetadata record, VeyrandKingdom kingdom) =>
        (!record.IsRequiringSpecificCulture || record.RequiredCulture == kingdom.Culture)
        && (!record.HasTechRequirement || VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(kingdom.GetTechnologies(), record.RequiredTech));
}
