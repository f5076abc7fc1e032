/*
 * Prices mercenaries, works out how many a recruiter would buy, and adds them to one side of a
 * war. The AI path first compares army strengths, then picks a number it can pay in gold, and
 * turns to sacred points only when gold buys none. Both kinds of payment end in HireMercenaries,
 * which checks the means again, takes the payment and only then enlarges the army.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.War;

/// <content>Swords for hire.</content>
public partial class VeyrandZizedEngine
{
    /// <summary>
    /// Divides the recruiter's gold to get his budget, so a larger value makes him spend less: 1000
    /// gold gives a budget of 555.
    /// </summary>
    private const double ShareOfGoldForMercenaries = 1.8;

    public int GetCostOfMercenaryUnits(VeyrandNpc recruiter, int number, int battles)
    {
        // Each unit after the first raises the price of the whole group. With a multiplier of 0.5
        // and a cost of 10, three units for two battles cost 2 * 30 * 2 = 120.
        var surcharge = 1f + (VeyrandZizedMetadatas.MercenaryCostMultiplierPerUnit * (number - 1));
        var price = Math.Max(1, (int)(surcharge * (number * VeyrandZizedMetadatas.MercenaryCostOneArmyUnitPerBattle) * battles));
        // Difficulty changes the price for the player alone; other recruiters pay the base price.
        return recruiter.IsPlayer
            ? GetDifficulty() switch
            {
                SaveSettings.SaveDifficulty.RelaxMode => (int)(price * 0.75f),
                SaveSettings.SaveDifficulty.Easy => (int)(price * 0.9f),
                SaveSettings.SaveDifficulty.Hard => (int)(price * 1.1f),
                SaveSettings.SaveDifficulty.VeryHard => (int)(price * 1.25f),
                SaveSettings.SaveDifficulty.Insane => price * 2,
                _ => price,
            }
            : price;
    }

    /// <summary>The most mercenaries that the recruiter would pay for.</summary>
    public int GetIdealNumberOfMercenaries(VeyrandNpc recruiter, int projectedBattlesCount)
    {
        var budget = (int)(recruiter.Gold / ShareOfGoldForMercenaries);
        var count = 0;
        // The surcharge grows with the group, so the count can't be had by dividing the budget by
        // a unit price. The search stops at the first size over budget or at the hire limit, and
        // gives 0 when even one unit is too dear.
        while (count < VeyrandZizedMetadatas.MercenariesMaxHireCount && GetCostOfMercenaryUnits(recruiter, count + 1, projectedBattlesCount) <= budget)
        {
            count++;
        }

        return count;
    }

    public bool HireMercenaries(VeyrandWar war, VeyrandNpc recruiter, int number, bool isOffense, bool isUsingSacredPoints)
    {
        var price = isUsingSacredPoints ? 0 : GetCostOfMercenaryUnits(recruiter, number, war.GetProjectedBattles());
        // A flat cost, whatever the number hired.
        var sacredPrice = isUsingSacredPoints ? VeyrandReligionEngine.Instance.ReligionMetadatas.MercenarySacredPointsCost : 0;
        if (number < 1 || recruiter.Gold < price || (isUsingSacredPoints && recruiter.SacredPoints < sacredPrice))
        {
            Logger.Log("Could not hire mercenaries");
            return false;
        }

        if (isUsingSacredPoints)
        {
            recruiter.AddSacredPoints(-sacredPrice);
        }
        else
        {
            recruiter.ChangeGold(-price, "mercenaries");
        }

        war.GetArmy(isOffense).AddMercenaries(number);
        Logger.Log($"{recruiter.GetCompleteName()} has hired {number} mercenaries for {price} gold!");
        return true;
    }

    public void AiTriesToHireMercenaries(VeyrandWar war, VeyrandNpc recruiter, bool isOffense, int otherArmyPower)
    {
        var lead = war.GetArmy(isOffense).GetPowerForBattle(false, false) - otherArmyPower;
        if (lead > VeyrandZizedMetadatas.MercenariesToOverpowerOpponent)
        {
            return;
        }

        var count = GetIdealNumberOfMercenaries(recruiter, war.GetProjectedBattles());
        var isUsingSacredPoints = count == 0;
        if (isUsingSacredPoints)
        {
            // HireMercenaries reads these metadata without a null test, so they have to be checked
            // here first.
            var religions = VeyrandReligionEngine.Instance.ReligionMetadatas;
            if (religions == null || recruiter.SacredPoints < religions.MercenarySacredPointsCost)
            {
                return;
            }

            count = religions.MercenarySacredPointCount;
        }

        if (count > 0)
        {
            var limit = VeyrandZizedMetadatas.MercenariesToOverpowerOpponent;
            HireMercenaries(war, recruiter, count + lead > limit ? limit : count, isOffense, isUsingSacredPoints);
        }
    }
}
