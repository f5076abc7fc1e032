/*
 * Holds the gift list with the shop's base numbers, and picks the gifts that a guild hall of a
 * given level can offer in a given kingdom.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Pastimes;

/// <summary>The gifts of the guild and the rules of its shop.</summary>
[Catalogue("gifts")]
public class VeyrandGiftMetadatas
{
    public int[] BasePrices = [];
    public int[] BaseModifiers = [];
    public int BaseAvailableItemsCount;
    public int ShopRefreshFrequency;
    public List<VeyrandGiftMetadata> ListGifts = [];

    /// <summary>
    /// Returns null when no gift has the id; if two share it, the first in the list wins.
    /// </summary>
    public VeyrandGiftMetadata GetGiftById(string id) => ListGifts.Find(gift => gift.Id == id);

    public List<VeyrandGiftMetadata> GetListAvailableGifts(VeyrandKingdom kingdom, VeyrandNpc npc, int guildLevel) =>
        ListGifts.FindAll(gift => gift.MinGuildHallLevel <= guildLevel
            && (!gift.IsRequiringSpecificCulture || gift.RequiredCulture == kingdom.Culture)
            && (!gift.IsRequiringSpecificReligion || HasReligion(kingdom, gift.RequiredReligion)));

    /// <summary>
    /// The empty check must stay: without it, a kingdom whose MainReligionId is null would match a
    /// religion type that is not found, since null equals null.
    /// </summary>
    private static bool HasReligion(VeyrandKingdom kingdom, VeyrandReligionMetadata.ReligionType type) =>
        !string.IsNullOrEmpty(kingdom.MainReligionId)
        && VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionByType(type)?.Id == kingdom.MainReligionId;
}
