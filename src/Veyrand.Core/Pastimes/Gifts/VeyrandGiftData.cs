/*
 * Stores the shop's current stock with the day it was filled, and the last gift given to each
 * character so that a repeat can be recognised.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Pastimes;

/// <summary>Which gifts the guild offers now, and what each character last received.</summary>
[Stored]
public class VeyrandGiftData
{
    public Dictionary<string, string> MapNpcIdAndGiftId { get; set; } = [];

    public List<string> ListCurrentSelectGiftIds { get; set; } = [];

    public int LastShopRefreshWorldDay { get; set; }

    public enum GiftQuality
    {
        /// <summary>
        /// The engine uses these numbers as indexes into its tables of prices and opinion bonuses,
        /// so both must follow the same order.
        /// </summary>
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
        Lumenor = 4,
    }

    public void OnGiftGiven(string npcId, string giftId) => MapNpcIdAndGiftId[npcId] = giftId;

    public string GetLastGiftGivenToNpc(string npcId) => MapNpcIdAndGiftId.GetValueOrDefault(npcId);

    public void OnShopSelectionRefreshed(VeyrandWorld world, List<string> listGiftIds)
    {
        ListCurrentSelectGiftIds = listGiftIds;
        LastShopRefreshWorldDay = world.CurrenDayIndex;
    }

    /// <summary>
    /// Only the memory of gifts goes; the shop keeps its stock.
    /// </summary>
    public void OnPlayerDied() => MapNpcIdAndGiftId = [];
}
