/*
 * Works out recruiting sizes, prices and weeks, ends trainings, unlocks perks and lets a computer
 * king improve his militia. The class keeps no state: results are written to the army, unit,
 * kingdom, county or king that is passed in or looked up. A finished training goes through
 * OnArmyTrainingCompleted, which picks one of two endings and then frees the unit. Technology
 * bonuses come from TechnologyLadder, where a missing step hides the later ones.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <summary>The rules of recruiting, training and perks of armies, and a king's choice of militia.</summary>
public static class VeyrandZizedArmyHelper
{
    private const int MinRecruitingWeeks = 4;

    /// <summary>
    /// Adds 10 for a step known in order: a base of 50 with Medium and High gives 70, but High
    /// without Medium leaves 50.
    /// </summary>
    public static int GetMaxUnitSize(VeyrandZizedMetadatas metadatas, VeyrandKingdom kingdom) => metadatas.MaxArmyUnitSize + (10 * TechnologyLadder.CountSteps(
        kingdom.GetTechnologies(),
        VeyrandTechnology.TechnologySubtype.MilitaryLevyMedium,
        VeyrandTechnology.TechnologySubtype.MilitaryLevyHigh,
        VeyrandTechnology.TechnologySubtype.MilitaryLevyEpic));

    public static int GetIncreaseArmyUnitPrice(VeyrandZizedMetadatas metadatas, VeyrandArmy army, VeyrandArmyUnit.UnitType type) =>
        GetIncreaseArmyUnitPrice(metadatas.GetArmyUnitMetadataById(army.GetUnitByType(type)?.UnitMetadataId, type));

    /// <summary>
    /// The casts cut fractions, so a price of 12 costs 9 in RelaxMode and a price of 10 costs 11 on
    /// Hard.
    /// </summary>
    public static int GetIncreaseArmyUnitPrice(VeyrandArmyUnitMetadata unitMetadata) => VeyrandGameEngine.Instance.GetSaveSettings().Difficulty switch
    {
        SaveSettings.SaveDifficulty.RelaxMode => (int)(unitMetadata.Price * 0.8f),
        SaveSettings.SaveDifficulty.Easy => (int)(unitMetadata.Price * 0.9f),
        SaveSettings.SaveDifficulty.Hard => (int)(unitMetadata.Price * 1.15f),
        SaveSettings.SaveDifficulty.VeryHard => (int)(unitMetadata.Price * 1.3f),
        SaveSettings.SaveDifficulty.Insane => unitMetadata.Price * 2,
        _ => unitMetadata.Price,
    };

    public static int GetIncreaseArmyUnitDuration(
        VeyrandZizedMetadatas metadatas, VeyrandArmy army, VeyrandNpc deciderNpc, VeyrandKingdom kingdom, VeyrandArmyUnit.UnitType type)
    {
        var record = metadatas.GetArmyUnitMetadataById(army.GetUnitByType(type)?.UnitMetadataId, type);
        var reduction = (int)(deciderNpc.GetTotalWarAttribute() / 1.5);
        var council = deciderNpc.GetAdvisorsCouncil();
        // A council saves at least one week more than the decider alone: a war attribute of 9
        // gives 6, and an advisor bonus of 12 gives 8, so the reduction is 8 rather than 7.
        if (council != null)
        {
            reduction = Math.Max(reduction + 1, (int)(council.GetAdvisorBonus(VeyrandAdvisorsCouncil.AdvisorType.Military) / 1.5));
        }

        // With 20 weeks, a reduction of 8 and a factor of 0.8, 9.6 is cut to 9. A reduction larger
        // than the duration makes this negative, and the minimum lifts it to 4.
        var weeks = (int)(GetTrainingSpeedFactor(kingdom) * (record.TrainingDuration - reduction));
        return Math.Max(weeks, MinRecruitingWeeks);
    }

    public static void OnArmyTrainingCompleted(
        VeyrandZizedMetadatas metadatas, VeyrandNpc playerNpc, VeyrandArmy army, VeyrandArmyUnit unit, bool hasNotifiedTrainingCompletedAlready)
    {
        var template = metadatas.GetTrainingTemplateById(unit.TrainingTemplateId);
        if (template is { IsPublicSafetyTraining: true })
        {
            FinishPublicSafetyTraining(template, unit);
        }
        else if (template != null)
        {
            FinishFieldTraining(template, playerNpc, army, unit, hasNotifiedTrainingCompletedAlready);
        }

        // Comes last because both endings read the training's data from the unit, and runs even
        // for an unknown template so that the unit does not stay in training.
        unit.FinishTraining();
    }

    public static int GetPerkUnlockCost(VeyrandZizedMetadatas metadatas, VeyrandArmyPerk perk) => metadatas.ListPerkUnlockPricesTp[(int)perk.Rarity];

    public static bool IsPerkUnlocked(VeyrandKingdom kingdom, VeyrandArmyPerk perk) => kingdom.IsArmyPerkUnlocked(perk.Id);

    public static void UnlockArmyPerk(VeyrandZizedMetadatas metadatas, VeyrandArmy army, VeyrandKingdom kingdom, VeyrandArmyPerk perk)
    {
        var cost = GetPerkUnlockCost(metadatas, perk);
        // SpendTrainingPoints would stop at 0 instead of refusing, so the price is checked here;
        // points equal to the cost are enough.
        if (army.TrainingPoints < cost || IsPerkUnlocked(kingdom, perk))
        {
            return;
        }

        army.SpendTrainingPoints(cost);
        kingdom.UnlockArmyPerk(perk.Id);
        ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.ARMY_PERKS, 1, true, null);
    }

    /// <summary>A computer king buys one better militia unit for one of his counties.</summary>
    public static void KingDecidesMilitiaUnit(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc npc)
    {
        var county = world.GetProvincesInKingdom(kingdom).Sample()?.ListCounties.Sample();
        var available = VeyrandZizedEngine.Instance.VeyrandZizedMetadatas.GetListMilitiaUnitsAvailable(kingdom);
        var better = available.FindAll(record => !record.IsDefault);
        var standard = available.Find(record => record.IsDefault);
        // The standard unit is needed because the loop recognises replaceable slots by its id.
        if (county == null || better.Count == 0 || standard == null)
        {
            return;
        }

        var slots = county.GetListMilitiaUnitIds();
        for (var index = 0; index < slots.Count; index++)
        {
            if (!string.IsNullOrEmpty(slots[index]) && slots[index] != standard.Id)
            {
                continue;
            }

            var choice = better.Sample();
            // A choice that is too dear moves on to the next open slot with a new draw; the first
            // purchase ends the search.
            if (npc.Gold >= choice.Price)
            {
                npc.ChangeGold(-choice.Price, "militia");
                county.ChangeMilitiaUnitType(choice, index);
                return;
            }
        }
    }

    /// <summary>
    /// CountSteps gives 0 to 4 here, so the last arm stands for all four steps.
    /// </summary>
    private static float GetTrainingSpeedFactor(VeyrandKingdom kingdom) => TechnologyLadder.CountSteps(
        kingdom.GetTechnologies(),
        VeyrandTechnology.TechnologySubtype.MilitaryUnitTrainingSpeed,
        VeyrandTechnology.TechnologySubtype.MilitaryUnitTrainingSpeedUncommon,
        VeyrandTechnology.TechnologySubtype.MilitaryUnitTrainingSpeedRare,
        VeyrandTechnology.TechnologySubtype.MilitaryUnitTrainingSpeedEpic) switch
    {
        0 => 1f,
        1 => 0.9f,
        2 => 0.8f,
        3 => 0.7f,
        _ => 0.6f,
    };

    private static void FinishPublicSafetyTraining(VeyrandArmyTrainingTemplate template, VeyrandArmyUnit unit)
    {
        // An interruption by war is not looked at here, so the opinion gain stays the same.
        var province = VeyrandGameEngine.Instance.World.GetProvinceById(unit.TrainingProvinceMapId);
        province?.ListCounties.ForEach(county => county.ChangeOpinion(template.IncreaseInCountyOpinion, false));
        VeyrandGameEngine.Instance.TriggerEvent(
            VeyrandTriggerEvent.TriggerEvent.ArmyTrainingCompletedPublicSafety,
            new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_UNIT_TYPE] = unit.Type, ["province"] = province },
            0);
    }

    private static void FinishFieldTraining(
        VeyrandArmyTrainingTemplate template, VeyrandNpc player, VeyrandArmy army, VeyrandArmyUnit unit, bool hasNotifiedAlready)
    {
        var reward = unit.WasTrainingInterrupted ? template.TpRewardIfInterrupted : template.TpReward;
        // The dynasty bonus only adds to a positive reward: 10 with a bonus of 3 pays 13, while 0
        // stays 0.
        if (reward > 0)
        {
            reward += VeyrandDynastySkillsEngine.Instance.GetBonusFromSkill(player, VeyrandDynastySkill.DynastySkillSubtype.WarArmyTrainingPerks);
            army.AddTrainingPoints(reward);
        }

        var hasSoldierDied = template.ChanceOfDeath > 0 && RandomExtension.RollD100() <= template.ChanceOfDeath;
        if (hasSoldierDied)
        {
            unit.DecreaseCount();
        }

        // Points and a death count for this unit even when no event is sent.
        if (!hasNotifiedAlready)
        {
            VeyrandGameEngine.Instance.TriggerEvent(
                hasSoldierDied ? VeyrandTriggerEvent.TriggerEvent.ArmyTrainingCompletedWithDeath : VeyrandTriggerEvent.TriggerEvent.ArmyTrainingCompleted,
                new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_UNIT_TYPE] = unit.Type, ["REWARD"] = reward },
                0);
        }
    }
}
