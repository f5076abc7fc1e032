using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Realm;

public partial class VeyrandCounty
{
    private const float WeeklyLevyRecovery = 0.03f;

    public bool AreLeviesAvailable => !IsRevolt && !IsLordRevolting && !AreLeviesRaised;

    public bool CanBuildTemporaryDefenseBattlement() => TemporaryDefenseBattlementsBoost == 0;

    public void BuildTemporaryDefenseBattlements()
    {
        TemporaryDefenseBattlementsBoost = 1;
    }

    public void ConsumeTemporaryDefenseBattlements()
    {
        TemporaryDefenseBattlementsBoost = 0;
    }

    public void RaiseLevies()
    {
        AreLeviesRaised = true;
        ChangeOpinion(-10, false);
    }

    public void UnraiseLevies()
    {
        AreLeviesRaised = false;
        ChangeOpinion(7, false);
    }

    /// <summary>The men that follow the call at this share of the full levy, one at least.</summary>
    public int GetLevySize(float percentage)
    {
        var troops = (int)SumCityUpgrades(upgrade => upgrade.GetTroopsBonus()) + 0.2 * Population + 0.5 * LevelArmy;
        return Math.Max(1, (int)(troops * percentage));
    }

    public int GetLevySize() => GetLevySize(ArmyCapacityPercentage);

    public int GetMaxLevySize() => GetLevySize(1f);

    public int GetPotentialArmySize() => AreLeviesAvailable ? GetLevySize() : 0;

    public int GetBattleDefenseBonus() =>
        TemporaryDefenseBattlementsBoost + 3 * LevelDefense + (int)SumCityUpgrades(upgrade => upgrade.GetDefenseBonus());

    /// <summary>Counts the fallen: the levy is thinner for a while, and the people remember.</summary>
    public void ApplyDeadOnLevies(VeyrandNpc npc, float percentageOfLostArmy)
    {
        if (percentageOfLostArmy > 1f)
        {
            Logger.LogWarning("You can't give us a percentage of lost army greater than 1");
        }

        ArmyCapacityPercentage = Math.Clamp(ArmyCapacityPercentage - percentageOfLostArmy, 0f, 1f);
        var oldOpinion = PopulationOpinion;
        ChangeOpinion(-(int)(percentageOfLostArmy * 10), false);
        if (npc is { IsPlayer: true }
            && RandomExtension.RollD100() <= 40
            && oldOpinion > THRESHOLD_REVOLT_TRIGGER
            && PopulationOpinion <= THRESHOLD_REVOLT_TRIGGER)
        {
            RaiseEvent(VeyrandTriggerEvent.TriggerEvent.CountyAlmostRevolting);
        }
    }

    /// <summary>One unit id a man of the full levy, an empty text for the plain unit.</summary>
    public List<string> GetListMilitiaUnitIds()
    {
        listMilitiaUnitIds ??= [];
        var size = GetMaxLevySize();
        while (listMilitiaUnitIds.Count < size)
        {
            listMilitiaUnitIds.Add("");
        }

        if (listMilitiaUnitIds.Count > size)
        {
            listMilitiaUnitIds.RemoveRange(size, listMilitiaUnitIds.Count - size);
        }

        return listMilitiaUnitIds;
    }

    public void ChangeMilitiaUnitType(VeyrandMilitiaUnitMetadata unitMetadata, int index)
    {
        var slots = GetListMilitiaUnitIds();
        if (index < 0 || index >= slots.Count)
        {
            Logger.LogError("Index out of range when changing militia unit type");
            return;
        }

        slots[index] = unitMetadata.Id;
    }

    /// <summary>How many men of each unit id the county can send now.</summary>
    public Dictionary<string, int> GetMapMilitiaIdAndCountToRaise()
    {
        var counts = new Dictionary<string, int>(StringComparer.Ordinal);
        foreach (var unitId in GetListMilitiaUnitIds().Take(GetLevySize()))
        {
            counts[unitId] = counts.GetValueOrDefault(unitId) + 1;
        }

        return counts;
    }

    private void RecoverLevies(string kingdomId)
    {
        if (VeyrandZizedEngine.Instance.HasWarInProgressInKingdom(kingdomId))
        {
            return;
        }

        AreLeviesRaised = false;
        if (ArmyCapacityPercentage < 1f)
        {
            ArmyCapacityPercentage = Math.Clamp(ArmyCapacityPercentage + WeeklyLevyRecovery * (LevelArmy + 1), 0f, 1f);
        }
    }
}
