/*
 * Lets callers put army and casus belli questions to the war engine without knowing the static
 * helpers that answer them. Each method passes its arguments on unchanged and returns what the
 * helper gives back, so a change of rule belongs in the helper. Army calls that depend on the
 * catalogue also receive VeyrandZizedMetadatas, which spares callers from carrying it. The
 * conversion price takes another path: the unit's own metadata works it out.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;

namespace Veyrand.Core.War;

/// <content>Army and claim rules, asked through the war engine with its catalogue.</content>
public partial class VeyrandZizedEngine
{
    public int GetMaxUnitSize(VeyrandKingdom kingdom) => VeyrandZizedArmyHelper.GetMaxUnitSize(VeyrandZizedMetadatas, kingdom);

    public int GetIncreaseArmyUnitPrice(VeyrandArmy army, VeyrandArmyUnit.UnitType unitType) =>
        VeyrandZizedArmyHelper.GetIncreaseArmyUnitPrice(VeyrandZizedMetadatas, army, unitType);

    /// <summary>
    /// For a caller that already holds the unit's metadata. Neither army nor catalogue is passed,
    /// so nothing has to be looked up by unit type.
    /// </summary>
    public int GetIncreaseArmyUnitPrice(VeyrandArmyUnitMetadata unitMetadata) => VeyrandZizedArmyHelper.GetIncreaseArmyUnitPrice(unitMetadata);

    public int GetIncreaseArmyUnitDuration(VeyrandArmy army, VeyrandNpc deciderNpc, VeyrandKingdom kingdom, VeyrandArmyUnit.UnitType unitType) =>
        VeyrandZizedArmyHelper.GetIncreaseArmyUnitDuration(VeyrandZizedMetadatas, army, deciderNpc, kingdom, unitType);

    /// <summary>
    /// The player is fetched at each call and handed over beside the army, so callers need not
    /// supply him.
    /// </summary>
    public void OnArmyTrainingCompleted(VeyrandArmy army, VeyrandArmyUnit unit, bool hasNotifiedTrainingCompleted) =>
        VeyrandZizedArmyHelper.OnArmyTrainingCompleted(VeyrandZizedMetadatas, GetPlayerNpc(), army, unit, hasNotifiedTrainingCompleted);

    public int GetPerkUnlockCost(VeyrandArmyPerk perk) => VeyrandZizedArmyHelper.GetPerkUnlockCost(VeyrandZizedMetadatas, perk);

    /// <summary>
    /// Asked of the kingdom without naming an army, whereas UnlockArmyPerk needs both.
    /// </summary>
    public bool IsPerkUnlocked(VeyrandKingdom kingdom, VeyrandArmyPerk perk) => VeyrandZizedArmyHelper.IsPerkUnlocked(kingdom, perk);

    public void UnlockArmyPerk(VeyrandArmy army, VeyrandKingdom kingdom, VeyrandArmyPerk perk) =>
        VeyrandZizedArmyHelper.UnlockArmyPerk(VeyrandZizedMetadatas, army, kingdom, perk);

    public int GetArmyUnitConversionPrice(VeyrandArmyUnitMetadata unitMetadata, int unitCount) => unitMetadata.GetConversionPrice(unitCount);

    public int GetCostOfCasiusBelli(VeyrandNpc npc, VeyrandNpc target) => VeyrandZizedCasusBelliHelper.GetCostOfCasiusBelli(npc, target);

    public int GetOpinionImpactOfCasusBelli(VeyrandNpc npc, VeyrandNpc target) => VeyrandZizedCasusBelliHelper.GetOpinionImpactOfCasusBelli(npc, target);

    public void StartCreatingCasusBelli(VeyrandWorld world, VeyrandNpc initiatorNpc, VeyrandNpc targetNpc, VeyrandNpcJob jobToClaim) =>
        VeyrandZizedCasusBelliHelper.StartCreatingCasusBelli(world, initiatorNpc, targetNpc, jobToClaim);

    public void FindCasusBelliToExpandTerritory(VeyrandNpc npc, VeyrandWorld world, bool shouldFilterOutExistingCasusBellis) =>
        VeyrandZizedCasusBelliHelper.FindCasusBelliToExpandTerritory(npc, world, shouldFilterOutExistingCasusBellis);

    public VeyrandNpcJob CreateCasusBelliToStartWar(VeyrandNpc initiator, VeyrandNpc targetNpc, VeyrandWar.WarType casusBelliType) =>
        VeyrandZizedCasusBelliHelper.CreateCasusBelliToStartWar(initiator, targetNpc, casusBelliType);
}
