using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <content>Experience and ranks of the player.</content>
public partial class VeyrandOrdersEngine
{
    /// <summary>At most one rank a time, however great the merit.</summary>
    public void AddPlayerXp(VeyrandOrderMetadata orderMetadata, VeyrandNpc playerNpc, int xpBonus)
    {
        var order = GetOrderData(orderMetadata.Id, false);
        if (order == null || !order.IsPlayerAMember(playerNpc) || HasReachedMaxLevel(orderMetadata))
        {
            return;
        }

        order.AddPlayerXp(xpBonus);
        if (order.PlayerCurrentXp < GetXpRequiredForNextLevel(orderMetadata))
        {
            return;
        }

        order.LevelUp();
        TriggerEvent(VeyrandTriggerEvent.TriggerEvent.OrderRankUp, new Dictionary<string, object>
        {
            ["{ORDERNAME}"] = orderMetadata.GetName(),
            ["{NEWRANK}"] = orderMetadata.GetRankName(order.PlayerCurrentLevel, playerNpc),
        });
        if (order.PlayerCurrentLevel is 1 or 4)
        {
            UnlockAchievement(order.PlayerCurrentLevel == 1 ? "8FC551A" : "68F834D");
        }
    }

    public bool HasReachedMaxLevel(VeyrandOrderMetadata orderMetadata) =>
        GetOrderData(orderMetadata.Id, false) is { PlayerCurrentLevel: >= 0 } order &&
            XpHelper.HasReachedMaxLevel(orderMetadata.RankXps, order.PlayerCurrentLevel);

    public int GetXpRequiredForNextLevel(VeyrandOrderMetadata orderMetadata) =>
        GetOrderData(orderMetadata.Id, false) is { PlayerCurrentLevel: >= 0 } order && !HasReachedMaxLevel(orderMetadata)
            ? XpHelper.GetXpForNextLevel(orderMetadata.RankXps, order.PlayerCurrentLevel)
            : 0;

    public int GetXpForLevel(VeyrandOrderMetadata orderMetadata, int level) => XpHelper.GetXpForLevel(orderMetadata.RankXps, level);

    public void OnPlayerConvertNpc(VeyrandNpc playerNpc, VeyrandNpc secondNpc) => RewardDeed(playerNpc, order => order.NpcConvertedXp);

    public void OnPlayerBuiltTemple(VeyrandNpc playerNpc) => RewardDeed(playerNpc, order => order.TempleBuildingXp);

    public void OnPlayerWonWarDuel(VeyrandNpc playerNpc) => RewardDeed(playerNpc, order => order.WarDuelsWonXp);

    private void RewardDeed(VeyrandNpc player, Func<VeyrandOrderMetadata, int> getXp)
    {
        foreach (var membership in GetListNpcOrders(player))
        {
            var order = GetOrderMetadata(membership.OrderId);
            if (order != null && getXp(order) > 0)
            {
                AddPlayerXp(order, player, getXp(order));
            }
        }
    }
}
