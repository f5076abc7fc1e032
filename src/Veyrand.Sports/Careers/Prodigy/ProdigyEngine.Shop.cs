/*
 * Stocks a shop that changes after a set number of hours, sells its items for prodigy points and
 * adds up the bonuses of worn kit. GenerateShopItems draws a rarity and then an item for each
 * place, with an extra discounted legendary at weekends. Bought items join the owned list, and
 * EquipItem puts them on. The bonuses from GetItemsBonus feed into the simulated games.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Rarity = Veyrand.Sports.Careers.ProdigyEquipment.EquipmentRarity;

namespace Veyrand.Sports.Careers;

/// <summary>The shop, and the kit that the prodigy wears.</summary>
public partial class ProdigyEngine
{
    private const int ItemsOnSale = 4;

    public static bool HasDiscountDrop() => SportsClock.Now.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;

    public void GenerateShopItems()
    {
        var character = GetCharacter();
        var offers = Enumerable.Range(0, ItemsOnSale).Select(_ => DrawItemId(DrawRarity())).ToList();
        character.DiscountItemId = HasDiscountDrop() ? DrawItemId(Rarity.LEGENDARY) : null;
        if (character.DiscountItemId != null)
        {
            offers.Add(character.DiscountItemId);
        }

        // Runs after the discounted item is added, so that one is also dropped if he owns it.
        offers.RemoveAll(character.ListOwnedItemsId.Contains);
        // When he owns everything drawn, one common item keeps the list from being empty.
        character.ListShopItemsId = offers.Count > 0 ? offers : [DrawItemId(Rarity.COMMON)];
        character.NextShopRefreshTime = SportsClock.Now.AddHours(ProdigyMetadata.EquipmentHoursBetweenRefresh);
        SaveProdigy();
    }

    public void GenerateShopItemsIfNeeded()
    {
        if (SportsClock.Now > GetCharacter().NextShopRefreshTime)
        {
            GenerateShopItems();
        }
    }

    /// <summary>
    /// Goes through the catalogue, so an item drawn twice is shown once.
    /// </summary>
    public List<ProdigyEquipment> GetItemsAvailableInShop() => ProdigyMetadata.ListEquipments.FindAll(item => GetCharacter().ListShopItemsId.Contains(item.Id));

    public ProdigyEquipment GetEquipmentWithRarity(Rarity rarity, bool isForPitchers) => ProdigyMetadata.ListEquipments
        .FindAll(item => item.IsEnabled && item.Rarity == rarity && (isForPitchers ? item.IsForPitchers : item.IsForBatters))
        .Sample();

    public bool IsItemDiscounted(ProdigyEquipment item) => item.Id == GetCharacter().DiscountItemId;

    public int GetItemPrice(ProdigyEquipment item)
    {
        var price = item.Rarity switch
        {
            Rarity.UNCOMMON => ProdigyMetadata.EquipmentUncommonPrice,
            Rarity.RARE => ProdigyMetadata.EquipmentRarePrice,
            Rarity.EPIC => ProdigyMetadata.EquipmentEpicPrice,
            Rarity.LEGENDARY => ProdigyMetadata.EquipmentLegendaryPrice,
            _ => ProdigyMetadata.EquipmentCommonPrice,
        };
        // Takes 15 percent off and rounds down: 50 becomes 4250 / 100 = 42.
        return IsItemDiscounted(item) ? price * 85 / 100 : price;
    }

    /// <summary>False when he owns it already or the prodigy points are short.</summary>
    public bool BuyItem(ProdigyEquipment item) =>
        !GetCharacter().ListOwnedItemsId.Contains(item.Id) && Buy(GetItemPrice(item), character => character.ListOwnedItemsId.Add(item.Id));

    public void EquipItem(ProdigyEquipment item)
    {
        var worn = GetCharacter().ListEquipedItems;
        // One item per type can be worn, so the old one comes off first.
        worn.RemoveAll(id => ProdigyMetadata.GetEquipmentById(id)?.Type == item.Type);
        worn.Add(item.Id);
        SaveProdigy();
    }

    /// <summary>
    /// OfType skips worn ids for which the catalogue gives no item. Indexes run from 0, and 3 is
    /// the fourth skill.
    /// </summary>
    public int GetItemsBonus(ProdigyCharacter character, int skillIndex) =>
        character.ListEquipedItems.Select(ProdigyMetadata.GetEquipmentById).OfType<ProdigyEquipment>().Sum(item => skillIndex switch
        {
            0 => item.Skill1Bonus,
            1 => item.Skill2Bonus,
            2 => item.Skill3Bonus,
            _ => item.Skill4Bonus,
        });

    /// <summary>
    /// The catalogue needs an enabled item of each rarity that can be drawn, because the Id is read
    /// straight from the sample.
    /// </summary>
    private string DrawItemId(Rarity rarity) => GetEquipmentWithRarity(rarity, GetCharacter().IsPitcher).Id;

    private Rarity DrawRarity()
    {
        var roll = RandomExtension.RollD100();
        // The rates are cumulative limits and must rise from legendary to uncommon. With 5 and 15
        // for the first two, a roll of 10 is epic.
        return roll < ProdigyMetadata.DropRateLegendary ? Rarity.LEGENDARY
            : roll < ProdigyMetadata.DropRateEpic ? Rarity.EPIC
            : roll < ProdigyMetadata.DropRateRare ? Rarity.RARE
            : roll < ProdigyMetadata.DropRateUncommon ? Rarity.UNCOMMON
            : Rarity.COMMON;
    }
}
