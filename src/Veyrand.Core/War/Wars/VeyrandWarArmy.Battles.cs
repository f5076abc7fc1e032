/*
 * Turns an army's unit counts into battle power, takes losses off them, and brings a king's own
 * army in or out. GetPowerForBattle is the common measure: battle records, the choice of tactics
 * and the perk conditions use it, and it sums the units with the bonuses that
 * ApplyArmyPerksIfRelevant has gathered. Perks can be rolled only after ImportKingArmy has set
 * CanApplyArmyPerks and the royal infantry count. InflictDamages lowers the current counts, and
 * the power falls with them at the next call.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.War;

/// <content>Power, losses, the royal army and its perks.</content>
public partial class VeyrandWarArmy
{
    /// <summary>
    /// With 50 infantry, 30 of them royal at power 3, the result is 20 + 90 = 110. Losses don't
    /// lower RoyalArmyInfantryCount, so the smaller number is taken: with 15 men left all count as
    /// royal, giving 45.
    /// </summary>
    public int GetInfantryTotalPower()
    {
        if (RoyalArmyInfantryCount < 1)
        {
            return InfantryCount * GetCataloguePower(null, VeyrandArmyUnit.UnitType.Infantry);
        }

        var royal = Math.Min(RoyalArmyInfantryCount, InfantryCount);
        return InfantryCount - royal + (royal * GetCataloguePower(RoyalArmyInfantryMetadataId, VeyrandArmyUnit.UnitType.Infantry));
    }

    public int GetArchersPower() => GetCataloguePower(ArcherMetadataId, VeyrandArmyUnit.UnitType.Archer);

    public int GetCavalryPower() => GetCataloguePower(CavalryMetadataId, VeyrandArmyUnit.UnitType.Cavalry);

    public int GetSiegePower() => GetCataloguePower(SiegeMetadataId, VeyrandArmyUnit.UnitType.Siege);

    public int GetMilitiaPowerForBattle() => GetListMilitiaUnits().Sum(unit => unit.GetPower());

    public int GetPowerForBattle(bool isLedByPlayerInBattle, bool isFirstBattle)
    {
        // The two flags let conditional perk bonuses in, while ArmyPerksPowerBonus counts at all
        // times. A mercenary is worth 1.
        var power = (isLedByPlayerInBattle ? LedByKingBattlePowerBonus : 0)
            + (isFirstBattle ? FirstBattlePowerBonus : 0)
            + GetInfantryTotalPower()
            + (GetArchersPower() * ArcherCount)
            + (GetCavalryPower() * CavalryCount)
            + (GetSiegePower() * SiegeCount)
            + GetMilitiaPowerForBattle()
            + MercenariesCount
            + ArmyPerksPowerBonus;
        return Math.Max(0, power);
    }

    /// <summary>Cavalry falls first, then militia, mercenaries, infantry, siege engines and archers.</summary>
    public void InflictDamages(int totalDamages)
    {
        if (totalDamages < 0)
        {
            Logger.LogError("InflictDamages called with non-positive totalDamages: " + totalDamages);
            return;
        }

        // Outside the militia one point fells one unit and the rest moves on: 15 points against 10
        // cavalry leave 5 for the militia. What is left after the archers is dropped.
        var remaining = totalDamages;
        CavalryCount = Absorb(CavalryCount, ref remaining);
        remaining = ApplyDamagesToMilitia(remaining);
        MercenariesCount = Absorb(MercenariesCount, ref remaining);
        InfantryCount = Absorb(InfantryCount, ref remaining);
        SiegeCount = Absorb(SiegeCount, ref remaining);
        ArcherCount = Absorb(ArcherCount, ref remaining);
    }

    /// <summary>Answers what the militia could not absorb.</summary>
    public int ApplyDamagesToMilitia(int remainingDamages)
    {
        foreach (var unit in GetListMilitiaUnits().OrderByDescending(unit => unit.DamagesPriority))
        {
            if (remainingDamages < 1)
            {
                break;
            }

            remainingDamages = unit.InflictDamages(remainingDamages);
        }

        return remainingDamages;
    }

    /// <summary>Ten soldiers of a royal army make one unit here.</summary>
    public void ImportKingArmy(VeyrandArmy kingArmy)
    {
        foreach (var type in Enum.GetValues<VeyrandArmyUnit.UnitType>())
        {
            var unit = kingArmy.GetUnitByType(type);
            if (unit == null || unit.Count < 1)
            {
                continue;
            }

            // Whole tens only: 57 soldiers make 5 units, 9 make none.
            var count = unit.Count / 10;
            IncreaseUnitCount(type, count);
            if (type == VeyrandArmyUnit.UnitType.Infantry)
            {
                // InfantryCount mixes these men with levies, so the royal share is kept apart for
                // GetInfantryTotalPower and the perks.
                RoyalArmyInfantryCount = count;
            }
        }

        RoyalArmyInfantryMetadataId = kingArmy.GetUnitByType(VeyrandArmyUnit.UnitType.Infantry)?.UnitMetadataId;
        ArcherMetadataId = kingArmy.GetUnitByType(VeyrandArmyUnit.UnitType.Archer)?.UnitMetadataId;
        CavalryMetadataId = kingArmy.GetUnitByType(VeyrandArmyUnit.UnitType.Cavalry)?.UnitMetadataId;
        SiegeMetadataId = kingArmy.GetUnitByType(VeyrandArmyUnit.UnitType.Siege)?.UnitMetadataId;
        CanApplyArmyPerks = true;
    }

    /// <summary>
    /// Archers, cavalry and siege engines are cleared entirely, while infantry loses only the
    /// king's tenth, since levies stand among it: 30 infantry and a king with 200 leave 10. The
    /// initial counts are set to match what remains.
    /// </summary>
    public void CancelImportKingArmy(VeyrandArmy kingArmy)
    {
        ArcherCount = ArcherInitialCount = 0;
        CavalryCount = CavalryInitialCount = 0;
        SiegeCount = SiegeInitialCount = 0;
        var infantry = kingArmy.GetUnitByType(VeyrandArmyUnit.UnitType.Infantry);
        if (infantry != null)
        {
            InfantryCount = Math.Max(0, InfantryCount - (infantry.Count / 10));
            InfantryInitialCount = InfantryCount;
        }

        CanApplyArmyPerks = false;
        RoyalArmyInfantryCount = 0;
    }

    /// <summary>Rolls the kingdom's army perks, once a war.</summary>
    public void ApplyArmyPerksIfRelevant(VeyrandWar war, VeyrandKingdom kingdom)
    {
        if (!CanApplyArmyPerks || RoyalArmyInfantryCount < 1 || HasAppliedArmyPerks)
        {
            return;
        }

        var catalogue = VeyrandZizedEngine.Instance.VeyrandZizedMetadatas;
        foreach (var perkId in kingdom.GetListUnlockedArmyPerks())
        {
            var perk = catalogue.GetArmyPerkById(perkId);
            var count = perk == null ? 0 : GetUnitCountByPerkType(perk);
            // The count is tested first, which also keeps an unknown perk from DoesPerkApply. A
            // roll equal to the probability fails.
            if (count < 1 || !DoesPerkApply(perk, war) || RandomExtension.RollD100() >= perk.Probability)
            {
                continue;
            }

            var bonus = count * perk.BonusValue;
            switch (perk.Type)
            {
                case VeyrandArmyPerk.ArmyPerkType.LedByKing:
                    LedByKingBattlePowerBonus += bonus;
                    break;
                case VeyrandArmyPerk.ArmyPerkType.FirstBattle:
                    FirstBattlePowerBonus += bonus;
                    break;
                default:
                    // This bonus enters GetPowerForBattle at once, so perks later in the list that
                    // compare power already see it.
                    ArmyPerksPowerBonus += bonus;
                    break;
            }
        }

        // Set even if no roll succeeded, so there is no second try.
        HasAppliedArmyPerks = true;
        Logger.Log("Bonus from army perks: " + ArmyPerksPowerBonus);
    }

    private bool DoesPerkApply(VeyrandArmyPerk perk, VeyrandWar war)
    {
        var power = GetPowerForBattle(false, false);
        // IsDefender serves as isOffense here: a defender's opponent is the offense.
        var opposingPower = war.GetArmy(IsDefender).GetPowerForBattle(false, false);
        return perk.Type switch
        {
            VeyrandArmyPerk.ArmyPerkType.OnOffense => !IsDefender,
            VeyrandArmyPerk.ArmyPerkType.OnDefense => IsDefender,
            VeyrandArmyPerk.ArmyPerkType.InternalWars => war.IsInternalWar,
            VeyrandArmyPerk.ArmyPerkType.ForeignWars => !war.IsInternalWar,
            VeyrandArmyPerk.ArmyPerkType.Underdog => power < opposingPower,
            VeyrandArmyPerk.ArmyPerkType.Overdog => power > opposingPower,
            VeyrandArmyPerk.ArmyPerkType.HighWarRating => power > 50,
            _ => true,
        };
    }

    /// <summary>
    /// A missing catalogue or unit entry gives power 1 rather than 0, so such men still count.
    /// </summary>
    private int GetCataloguePower(string unitId, VeyrandArmyUnit.UnitType type) =>
        VeyrandZizedEngine.Instance.VeyrandZizedMetadatas?.GetArmyUnitMetadataById(unitId, type)?.GetPowerForBattle(IsDefender) ?? 1;

    /// <summary>
    /// Expects a count of zero or more; then neither the units nor the damage left can fall below
    /// zero.
    /// </summary>
    private static int Absorb(int count, ref int damages)
    {
        var taken = Math.Min(count, damages);
        damages -= taken;
        return count - taken;
    }
}
