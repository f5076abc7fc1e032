namespace Veyrand.Core.War;

/// <summary>The army of one side of a war: levies, militia, a king's soldiers and mercenaries.</summary>
public partial class VeyrandWarArmy
{
    public bool IsDefender { get; set; }

    public int InfantryInitialCount { get; set; }

    public int ArcherInitialCount { get; set; }

    public int CavalryInitialCount { get; set; }

    public int SiegeInitialCount { get; set; }

    public int InfantryCount { get; set; }

    public int RoyalArmyInfantryCount { get; set; }

    public int ArcherCount { get; set; }

    public int CavalryCount { get; set; }

    public int SiegeCount { get; set; }

    public string RoyalArmyInfantryMetadataId { get; set; }

    public string ArcherMetadataId { get; set; }

    public string CavalryMetadataId { get; set; }

    public string SiegeMetadataId { get; set; }

    public int MercenariesCount { get; set; }

    public bool HasHiredMercenaries { get; set; }

    public bool CanApplyArmyPerks { get; set; }

    public bool HasAppliedArmyPerks { get; set; }

    public int ArmyPerksPowerBonus { get; set; }

    public int LedByKingBattlePowerBonus { get; set; }

    public int FirstBattlePowerBonus { get; set; }

    public bool HadArchersBonusInLastBattle { get; set; }

    public bool HadCavalryBonusInLastBattle { get; set; }

    public List<VeyrandWarArmyUnit> listMilitiaUnits;

    public VeyrandWarArmy()
    {
        listMilitiaUnits = [];
    }

    public VeyrandWarArmy(bool isDefender)
        : this()
    {
        IsDefender = isDefender;
    }

    public List<VeyrandWarArmyUnit> GetListMilitiaUnits() => listMilitiaUnits ??= [];

    public int GetInitialUnitsCount() =>
        InfantryInitialCount + ArcherInitialCount + CavalryInitialCount + SiegeInitialCount + GetListMilitiaUnits().Sum(unit => unit.InitialCount);

    public int GetRemainingUnitsCount() =>
        InfantryCount + ArcherCount + CavalryCount + SiegeCount + GetListMilitiaUnits().Sum(unit => unit.CurrentCount);

    public float GetTroopLossPercentage()
    {
        var initial = GetInitialUnitsCount();
        return initial < 1 ? 0f : 1f - ((float)GetRemainingUnitsCount() / initial);
    }

    public void IncreaseUnitCount(VeyrandArmyUnit.UnitType type, int bonus)
    {
        switch (type)
        {
            case VeyrandArmyUnit.UnitType.Archer:
                ArcherCount += bonus;
                ArcherInitialCount = ArcherCount;
                break;
            case VeyrandArmyUnit.UnitType.Cavalry:
                CavalryCount += bonus;
                CavalryInitialCount = CavalryCount;
                break;
            case VeyrandArmyUnit.UnitType.Siege:
                SiegeCount += bonus;
                SiegeInitialCount = SiegeCount;
                break;
            default:
                InfantryCount += bonus;
                InfantryInitialCount = InfantryCount;
                break;
        }
    }

    public void IncreaseMilitiaUnitCount(VeyrandMilitiaUnitMetadata unitMetadata, int bonus)
    {
        if (unitMetadata == null || unitMetadata.IsDefault)
        {
            IncreaseUnitCount(VeyrandArmyUnit.UnitType.Infantry, bonus);
        }
        else
        {
            GetMilitiaArmyUnitById(unitMetadata, true).AddTroops(bonus);
        }
    }

    public VeyrandWarArmyUnit GetMilitiaArmyUnitById(VeyrandMilitiaUnitMetadata record, bool canCreate)
    {
        var unit = GetListMilitiaUnits().Find(militia => militia.MilitiaUnitId == record.Id);
        if (unit == null && canCreate)
        {
            unit = new VeyrandWarArmyUnit(record, !IsDefender);
            listMilitiaUnits.Add(unit);
        }

        return unit;
    }

    public int GetMilitiaUnitCount(VeyrandMilitiaUnitMetadata.MilitiaUnitType type) =>
        GetListMilitiaUnits().Sum(unit => unit.UnitType == type ? unit.CurrentCount : 0);

    public int GetMilitiaSpearmenCount() => GetMilitiaUnitCount(VeyrandMilitiaUnitMetadata.MilitiaUnitType.Spearmen);

    public int GetMilitiaArchersCount() => GetMilitiaUnitCount(VeyrandMilitiaUnitMetadata.MilitiaUnitType.Archers);

    public int GetMilitiaCavalryCount() => GetMilitiaUnitCount(VeyrandMilitiaUnitMetadata.MilitiaUnitType.Cavalry);

    /// <summary>Hires mercenaries in place of those hired before.</summary>
    public void AddMercenaries(int number)
    {
        MercenariesCount = number;
        HasHiredMercenaries = true;
    }

    public int GetUnitCountByPerkType(VeyrandArmyPerk perk) => perk.UnitType switch
    {
        VeyrandArmyUnit.UnitType.Archer => ArcherCount,
        VeyrandArmyUnit.UnitType.Cavalry => CavalryCount,
        VeyrandArmyUnit.UnitType.Siege => SiegeCount,
        _ => RoyalArmyInfantryCount,
    };
}
