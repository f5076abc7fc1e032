/*
 * Stores the state of the player's one caravan, together with the merchants for hire and the
 * destinations on offer. A journey exists while the end day is above 0: starting sets the days,
 * and finishing or the master's death from age puts them back to 0. The two offer lists are topped
 * up when they are asked for. The outcome of a journey is decided by the caller, which passes it
 * in.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;

namespace Veyrand.Core.Realm;

/// <summary>The player's caravan: its master, its journey and who and where could be next.</summary>
[Stored]
public class TradeCaravanData
{
    public const int POOL_MERCHANTS_SIZE = 7;
    public const int POOL_DESTINATIONS_SIZE = 5;

    public GenericXpProfile CaravanMasterXpProfile { get; set; }

    public VeyrandNpc CurrentCaravanMaster;

    public int CurrentCaravanStartDay { get; set; }

    public int CurrentCaravanEndDay { get; set; }

    public VeyrandProvince.TradedGood CurrentCaravanGood { get; set; }

    public int EstimatedGoldEarned { get; set; }

    public TradeCaravanDestination CurrentCaravanDestination { get; set; }

    public List<VeyrandNpc> listAvailableMerchants;
    public List<TradeCaravanDestination> listAvailableDestinations;

    public TradeCaravanData()
    {
        CaravanMasterXpProfile = new GenericXpProfile();
        listAvailableMerchants = [];
        listAvailableDestinations = [];
    }

    public bool HasCaravanInProgress => CurrentCaravanEndDay > 0;

    public int GetCaravanMasterLevel() => CaravanMasterXpProfile.CurrentLevel + 1;

    /// <summary>
    /// The share of the journey already done, cut to a whole number: from day 10 to day 30, day 15
    /// gives 5 / 20, so 25. Without a caravan both days are 0 and the guard avoids a division by
    /// zero; past the end day the answer exceeds 100.
    /// </summary>
    public int GetProgressAsPercentage(int currentDay)
    {
        var duration = CurrentCaravanEndDay - CurrentCaravanStartDay;
        return duration == 0 ? 0 : (int)((float)(currentDay - CurrentCaravanStartDay) / duration * 100f);
    }

    /// <summary>
    /// With no caravan the end day is 0 and this is true from day 0 on, so ask HasCaravanInProgress
    /// first.
    /// </summary>
    public bool IsFinished(int currentDayIndex) => currentDayIndex >= CurrentCaravanEndDay;

    /// <summary>The merchants offered for hire, always seven.</summary>
    public List<VeyrandNpc> GetListAvailableMerchants()
    {
        while (listAvailableMerchants.Count < POOL_MERCHANTS_SIZE)
        {
            var merchant = new VeyrandNpc();
            merchant.Init((VeyrandNpc.Culture)RandomExtension.NextInt((int)VeyrandNpc.Culture.Frankish, (int)VeyrandNpc.Culture.Sassanid), true, false);
            listAvailableMerchants.Add(merchant);
        }

        return listAvailableMerchants;
    }

    /// <summary>The destinations offered, always five.</summary>
    public List<TradeCaravanDestination> GetListAvailableDestinations(VeyrandWorld world)
    {
        var provinces = world.GetAllProvinces();
        // Tops up what is left instead of drawing a new set; a world without provinces ends the
        // loop at once, so the list can then be shorter than five.
        while (listAvailableDestinations.Count < POOL_DESTINATIONS_SIZE && provinces.Count > 0)
        {
            var successBonus = RandomExtension.NextInt(1, 10);
            listAvailableDestinations.Add(new TradeCaravanDestination
            {
                DestinationName = provinces.Sample().Name,
                CriticalSuccessBonus = successBonus,
                CriticalFailureBonus = successBonus + RandomExtension.NextInt(-1, 1),
            });
        }

        return listAvailableDestinations;
    }

    public void HireCaravanMaster(VeyrandNpc npc)
    {
        CurrentCaravanMaster = npc;
        listAvailableMerchants.Remove(npc);
        // Experience belongs to the man, so a new master starts from a new profile; his place in
        // the pool is refilled at the next request.
        CaravanMasterXpProfile = new GenericXpProfile();
    }

    public void StartNewCaravan(int currentDay, int durationDays, VeyrandProvince.TradedGood tradedGood, int estimatedGold, TradeCaravanDestination destination)
    {
        CurrentCaravanStartDay = currentDay;
        CurrentCaravanEndDay = currentDay + durationDays;
        CurrentCaravanGood = tradedGood;
        EstimatedGoldEarned = estimatedGold;
        CurrentCaravanDestination = destination;
    }

    public void FinishCurrentCaravan(IXpHost xpHost, bool isCriticalSuccess, bool isCriticalFailure, bool isDeathFromFailure, int gold)
    {
        CurrentCaravanStartDay = 0;
        CurrentCaravanEndDay = 0;
        if (!isCriticalFailure)
        {
            // Integer division: a learning of 7 gives 3 + 1 = 4 XP, or 5 on a critical success.
            // This must come before the master is cleared below, since his learning is read here.
            CaravanMasterXpProfile.AddXp(xpHost, (isCriticalSuccess ? 1 : 0) + (CurrentCaravanMaster.AttributeLearning / 2) + 1);
        }

        if (isDeathFromFailure)
        {
            CurrentCaravanMaster = null;
        }
    }

    /// <summary>Everybody ages a year; true when that was the caravan master's last.</summary>
    public bool OnYearPassed()
    {
        if (CurrentCaravanMaster == null)
        {
            return false;
        }

        CurrentCaravanMaster.Age++;
        if (CurrentCaravanMaster.Age >= CurrentCaravanMaster.AgeOfDeath)
        {
            CurrentCaravanMaster = null;
            CurrentCaravanStartDay = 0;
            CurrentCaravanEndDay = 0;
            return true;
        }

        foreach (var merchant in listAvailableMerchants)
        {
            merchant.Age++;
        }

        listAvailableMerchants.RemoveAll(merchant => merchant.Age >= merchant.AgeOfDeath);
        // An empty list makes GetListAvailableDestinations draw a new set at the next request.
        listAvailableDestinations.Clear();
        return false;
    }
}
