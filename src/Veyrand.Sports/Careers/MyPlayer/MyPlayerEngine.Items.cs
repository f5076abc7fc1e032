/*
 * Keeps the athlete's shoes, their upgrades and the moves he unlocks. Custom shoes and upgrade
 * records are each read from their own save slot on first use, held in a field and written back
 * after a change, while owned ids, tokens and currency belong to the career record and are stored
 * through SaveFranchisePlayer. GetItemMeta turns an id into a shoe for the other methods. Changes
 * that can move the athlete's ratings go through ChangeBonuses, which compares the ratings before
 * and after them.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>Shoes: bought, designed, worn and upgraded.</summary>
public partial class MyPlayerEngine
{
    private const string PREFS_MY_FRANCHISE_CUSTOM_SHOES = "PREFS_MY_FRANCHISE_CUSTOM_SHOES";
    private const string PREFS_UNREADABLE_CUSTOM_SHOES = PREFS_MY_FRANCHISE_CUSTOM_SHOES + "_UNREADABLE";
    private const string PREFS_FP_ITEM_ASPECTS = "PREFS_FP_ITEM_ASPECTS";

    /// <summary>
    /// Null until GetCustomShoes loads it; RestartGame sets it back to null so that the next read
    /// goes to the slot again.
    /// </summary>
    private List<MyPlayerItem> listCustomShoes;
    private Dictionary<string, MyPlayerItemUpgradeData> mapItemIdAndItemUpgradeData;

    private MyPlayerItems Items => MyPlayerMetadata.MyPlayerItems;

    /// <summary>
    /// The catalogue is asked first, so a shoe of his own design is found only when no catalogue
    /// item has the id; an unknown or empty id gives null.
    /// </summary>
    public MyPlayerItem GetItemMeta(string itemId) =>
        string.IsNullOrEmpty(itemId) ? null : Items.GetItemById(itemId) ?? GetCustomShoes().Find(shoe => shoe.Id == itemId);

    public MyPlayerItem GetCurrentItemWithMeta() => GetItemMeta(GetPlayer()?.CurrentItemId);

    public List<MyPlayerItem> GetCustomShoes() => listCustomShoes ??= LoadCustomShoes();

    public void SaveCustomShoes() => Container.SaveToSlot(PREFS_MY_FRANCHISE_CUSTOM_SHOES, JsonConverter.ToJson(GetCustomShoes()));

    /// <summary>False without a token to pay with.</summary>
    public bool CreateNewShoe(MyPlayerItem shoe)
    {
        if (GetPlayer().CustomShoeTokens <= 0)
        {
            return false;
        }

        GetCustomShoes().Add(shoe);
        SaveCustomShoes();
        GetPlayer().CustomShoeTokens--;
        SaveFranchisePlayer();
        return true;
    }

    /// <summary>The rarest first, then those of his own design.</summary>
    public List<MyPlayerItem> GetListOwnedItems() =>
        [.. GetPlayer().ListOwnedItems.Select(GetItemMeta).OfType<MyPlayerItem>().OrderByDescending(item => item.Rarity), .. GetCustomShoes()];

    public bool IsOwningItem(MyPlayerItem item) => GetPlayer().ListOwnedItems.Contains(item.Id);

    public bool BuyItem(BasketballSeason season, MyPlayerItem item, bool force, bool hasDeal, bool withShoeCurrency)
    {
        var career = GetPlayer();
        var player = GetPlayerFromSeason(season);
        var isBought = false;
        // ChangeBonuses runs the lambda before it returns, so isBought holds the outcome by the
        // next line.
        ChangeBonuses(() => isBought = career.BuyItem(item, force, hasDeal, withShoeCurrency));
        if (isBought)
        {
            CheckForItemBadges(career, player, item);
        }

        CheckForBadges(career, player, gameStats: null);
        SaveFranchisePlayer();
        return isBought;
    }

    public void EquipItem(MyPlayerItem item)
    {
        ChangeBonuses(() => GetPlayer().EquipItem(item));
        SaveFranchisePlayer();
    }

    /// <summary>Puts on the rarest of his shoes, unless he wears a pair as rare.</summary>
    public void EquipBestItem()
    {
        // A comparison with null is false, so the negation also lets an athlete without shoes
        // through. The first of the list is the rarest owned shoe; a custom pair leads it only
        // when no owned id resolves to an item.
        if (GetListOwnedItems() is [var best, ..] && !(GetCurrentItemWithMeta()?.Rarity >= best.Rarity))
        {
            EquipItem(best);
        }
    }

    public void UnlockDesiredItem()
    {
        if (GetPlayer().DesiredItemId.isNotEmpty())
        {
            UnlockSpecificItem(GetPlayer().DesiredItemId);
        }
    }

    public void UnlockSpecificItem(string itemId)
    {
        if (!GetPlayer().ListOwnedItems.Contains(itemId))
        {
            ChangeBonuses(() => GetPlayer().AddItemToCollection(itemId));
        }

        SaveFranchisePlayer();
    }

    public Dictionary<string, MyPlayerItemUpgradeData> GetItemUpgrades() =>
        mapItemIdAndItemUpgradeData ??= Container.LoadFromSlot<Dictionary<string, MyPlayerItemUpgradeData>>(PREFS_FP_ITEM_ASPECTS) ?? [];

    public void SaveItemUpgrades()
    {
        if (mapItemIdAndItemUpgradeData != null)
        {
            Container.SaveToSlot(PREFS_FP_ITEM_ASPECTS, mapItemIdAndItemUpgradeData);
        }
    }

    public Dictionary<string, MyPlayerItemUpgradeData> ExportUpgradeData() => GetItemUpgrades();

    /// <summary>
    /// Builds the record at the first request for an id, with the quest target of level 1, and
    /// keeps it in the shared map. The id has to resolve through GetItemMeta, as the new record
    /// takes its colours, quest type and rarity from the item.
    /// </summary>
    public MyPlayerItemUpgradeData GetItemUpgradeData(string itemId)
    {
        if (!GetItemUpgrades().TryGetValue(itemId, out var upgrade))
        {
            var item = GetItemMeta(itemId);
            GetItemUpgrades()[itemId] = upgrade = new MyPlayerItemUpgradeData();
            upgrade.Init(itemId, item.UseCustomColors, item.UpgradeQuestType, Items.GetQuestTargetForUpgrade(1), (int)item.Rarity);

            // The rating that it will raise is drawn once, not at each start.
            SaveItemUpgrades();
        }

        return upgrade;
    }

    /// <summary>
    /// The price grows with the level to be reached: at 100 per level, going from level 0 to 1
    /// costs 100 and from 2 to 3 costs 300.
    /// </summary>
    public int GetItemUpgradePrice(string itemId) => Items.UpgradeShoeCurrencyPricePerLevel * (GetItemUpgradeData(itemId).CurrentLevel + 1);

    /// <summary>False without shoes, at their last level, or when the currency is short.</summary>
    public bool UpgradeCurrentItem()
    {
        if (GetCurrentItemWithMeta() is not { } item)
        {
            return false;
        }

        var upgrade = GetItemUpgradeData(item.Id);
        var price = GetItemUpgradePrice(item.Id);
        if (!upgrade.CanLevelUp() || GetPlayer().ShoeCurrency < price)
        {
            return false;
        }

        GetPlayer().SpendShoeCurrency(price);
        SaveFranchisePlayer();
        // The argument is worked out before LevelUp runs. From level 0 it asks for target 2, the
        // quest that follows level 1, because the record began with target 1.
        ChangeBonuses(() => upgrade.LevelUp(Items.GetQuestTargetForUpgrade(upgrade.CurrentLevel + 2)));
        SaveItemUpgrades();
        return true;
    }

    public void CheckForShoeUpgrade(MyFranchisePlayer career, BasketballPlayer player, BasketGameStats gameStats)
    {
        // The comparisons with true also turn away a missing stat line and an athlete without
        // shoes.
        if (gameStats?.HasPlayed() != true || GetItemMeta(career.CurrentItemId)?.IsUpgradable() != true)
        {
            return;
        }

        var upgrade = GetItemUpgradeData(career.CurrentItemId);
        if (upgrade.CanAddQuestProgress())
        {
            // Points and rebounds quests advance by the game's totals; other quest types advance
            // by one per game played.
            upgrade.AddQuestProgress(upgrade.UpgradeQuestType switch
            {
                MyPlayerItem.ItemUpgradeQuestType.Points => gameStats.PointsMade,
                MyPlayerItem.ItemUpgradeQuestType.Rebounds => gameStats.ReboundsMade,
                _ => 1,
            });
            SaveItemUpgrades();
        }
    }

    /// <summary>False when the athlete knows the move already or his points are short.</summary>
    public bool BuyMove(MyPlayerMove move)
    {
        var career = GetPlayer();
        if (career.HasUnlockedMove(move.Id) || career.FranchisePoints < MyPlayerMetadata.MoveUnlockPrice)
        {
            return false;
        }

        // The price is booked as negative training points, which come off the FranchisePoints
        // checked above.
        career.AddTrainingPoints(-MyPlayerMetadata.MoveUnlockPrice, "move");
        career.AddUnlockedMove(move.Id);
        SaveFranchisePlayer();
        return true;
    }

    public List<MyPlayerMove> GetAvailableMoves() => MyPlayerMetadata.ListMoves.FindAll(move => GetPlayer().HasUnlockedMove(move.Id));

    private static List<MyPlayerItem> LoadCustomShoes()
    {
        var json = Container.LoadFromSlot<string>(PREFS_MY_FRANCHISE_CUSTOM_SHOES);
        try
        {
            // An empty slot gives an empty list, and null entries are dropped because the search
            // in GetItemMeta reads the Id of the entries.
            return JsonConverter.FromJson<List<MyPlayerItem>>(json ?? "")?.FindAll(shoe => shoe != null) ?? [];
        }
        catch (Newtonsoft.Json.JsonException exception)
        {
            // The next shoe would overwrite the text.
            Container.SaveToSlot(PREFS_UNREADABLE_CUSTOM_SHOES, json);
            Logger.LogWarning($"The custom shoes can't be read; their text is kept as {PREFS_UNREADABLE_CUSTOM_SHOES}: {exception.Message}");
            return [];
        }
    }
}
