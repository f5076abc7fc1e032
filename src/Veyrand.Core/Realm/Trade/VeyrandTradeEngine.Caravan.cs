/*
 * Runs the player's caravan business: hiring a master, sending him out, and settling the journey
 * at its end. TradeCaravanData keeps the state, while this code adds prices, dice, gold and
 * events. A journey needs a hired master first; FinishTradeCaravan then rolls for critical
 * success, failure and death in that order, closes the journey, pays the player and raises one
 * event.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandTradeEngine
{
    public int[] GetXpRanks() => TradeMetadatas.CaravanXpRanks;

    public int GetMaxLevel() => 5;

    public bool CanAutoLevel() => true;

    public TradeCaravanData GetTradeCaravanData() => tradeCaravanData ??= new TradeCaravanData();

    public List<VeyrandNpc> GetListAvailableMerchants() => GetTradeCaravanData().GetListAvailableMerchants();

    public bool HireCaravanMaster(VeyrandNpc playerNpc, VeyrandNpc merchantNpc)
    {
        var price = VeyrandTradeCaravanEngine.GetMerchantHiringPrice(merchantNpc);
        if (playerNpc.Gold < price)
        {
            return false;
        }

        playerNpc.ChangeGold(-price, "merchant_caravan_hire");
        GetTradeCaravanData().HireCaravanMaster(merchantNpc);
        return true;
    }

    public void StartNewCaravan(VeyrandNpc playerNpc, VeyrandProvince.TradedGood tradedGood, TradeCaravanDestination destination)
    {
        var caravan = GetTradeCaravanData();
        if (caravan.CurrentCaravanMaster == null)
        {
            return;
        }

        var world = GetWorld();
        caravan.StartNewCaravan(
            world.CurrenDayIndex,
            TradeMetadatas.TradeCaravanDurationDays,
            tradedGood,
            GetCaravanReward(world, playerNpc, tradedGood),
            destination);
    }

    public int GetCaravanReward(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandProvince.TradedGood tradedGood) =>
        CalculatePriceForTradeGood(world, tradedGood, true)
        * (int)VeyrandCareerEngine.Instance.GetNpcCareerGoldFactor(playerNpc, VeyrandNpc.CareerType.Merchant);

    /// <summary>
    /// Level 2 with an economy of 5 gives 2 + 10 + 1 = 13, before the destination's bonus is added.
    /// </summary>
    public int GetMerchantCriticalSuccessProbability(VeyrandNpc merchantNpc, int level) => level + (2 * merchantNpc.AttributeEconomy) + 1;

    /// <summary>
    /// Level and intrigue lower the risk, but not below 2: level 3 with intrigue 2 gives 4, while
    /// level 5 with intrigue 6 would give -2 and becomes 2.
    /// </summary>
    public int GetMerchantCriticalFailureProbability(VeyrandNpc merchantNpc, int level) => Math.Max(2, 9 - level - merchantNpc.AttributeIntrigue);

    public void FinishTradeCaravan(VeyrandWorld world, VeyrandNpc playerNpc)
    {
        var caravan = GetTradeCaravanData();
        var master = caravan.CurrentCaravanMaster;
        if (!caravan.HasCaravanInProgress || master == null)
        {
            return;
        }

        // Priced again when the journey is settled, so the gold can differ from the
        // EstimatedGoldEarned stored at departure.
        var gold = GetCaravanReward(world, playerNpc, caravan.CurrentCaravanGood);
        var level = caravan.GetCaravanMasterLevel();
        var destination = caravan.CurrentCaravanDestination;
        var isSuccess = RandomExtension.RollD100() <= GetMerchantCriticalSuccessProbability(master, level) + (destination?.CriticalSuccessBonus ?? 0);
        // Rolled when the first roll missed, so a journey cannot be both a critical success and a
        // failure.
        var isFailure = !isSuccess
            && RandomExtension.RollD100() <= GetMerchantCriticalFailureProbability(master, level) + (destination?.CriticalFailureBonus ?? 0);
        var isDeath = isFailure && RandomExtension.RollD100() <= TradeMetadatas.CaravanProbabilityOfDeath;
        // A reward of 40 becomes 80 on a critical success, 0 on a failure, and otherwise stays 40.
        gold = isSuccess ? gold * 2 : isFailure ? 0 : gold;

        // Clears CurrentCaravanMaster on a death, which is why the master was kept in a local for
        // the steps below.
        caravan.FinishCurrentCaravan(this, isSuccess, isFailure, isDeath, gold);
        if (isDeath)
        {
            // The letter about him is saved with him, since nobody else remembers him.
            master.DieForReal(world.CurrenDayIndex);
        }

        if (gold > 0)
        {
            playerNpc.ChangeGold(gold, "trade_caravan");
        }

        var outcome = isDeath ? VeyrandTriggerEvent.TriggerEvent.TradeCaravanFinishedDeath
            : isFailure ? VeyrandTriggerEvent.TriggerEvent.TradeCaravanFinishedFailure
            : VeyrandTriggerEvent.TriggerEvent.TradeCaravanFinished;
        TriggerEvent(outcome, new Dictionary<string, object> { ["target"] = master, ["gold"] = gold }, 0);
    }
}
