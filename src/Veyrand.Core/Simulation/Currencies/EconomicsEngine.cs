using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Simulation;

/// <summary>Dormant, no game starts it: a shop and the account's wallet. The lords' economy is <see cref="Realm.VeyrandEconomicEngine"/>.</summary>
public class EconomicsEngine
{
    public const string PREFS_WALLET = "PREFS_WALLET";

    private static EconomicsEngine instance;

    public InventoryItemDefinitions Items;

    private Wallet currentWallet;

    public EconomicsEngine()
        : this(GamePlatform.Assets?.LoadText("Data/Scriptables/Economics/ShopItems") is { } text
            ? JsonConverter.FromJson<InventoryItemDefinitions>(text)
            : new InventoryItemDefinitions())
    {
    }

    public EconomicsEngine(InventoryItemDefinitions items) => Items = items;

    public static EconomicsEngine GetInstance() => instance ??= new EconomicsEngine();

    public Wallet GetWallet() => currentWallet ??= DataContainer.Instance.DataSaver.Load<Wallet>(PREFS_WALLET, false) ?? new Wallet();

    public long GetCurrencyAmount(string id) => GetWallet().MapCurrencyIdAndMoney.GetValueOrDefault(id);

    public int GetItemsCount(string id) => GetWallet().MapItemIdAndCount.GetValueOrDefault(id);

    public void AddCurrency(string id, long bonus) => GetWallet().MapCurrencyIdAndMoney[id] = GetCurrencyAmount(id) + bonus;

    public void AddItemToWallet(string id) => GetWallet().MapItemIdAndCount[id] = GetItemsCount(id) + 1;

    public bool UseItem(string id)
    {
        if (GetItemsCount(id) < 1)
        {
            return false;
        }

        GetWallet().MapItemIdAndCount[id]--;
        SaveWallet();
        return true;
    }

    public bool PurchaseItem(string itemDefinitionId, string currencyId)
    {
        var item = GetItemById(itemDefinitionId);
        var price = item?.GetPriceByCurrency(currencyId) ?? -1;
        if (price < 0 || GetCurrencyAmount(currencyId) < price || (!item.IsStackable && GetItemsCount(item.Id) > 0))
        {
            return false;
        }

        AddCurrency(currencyId, -price);
        if (item.IsStorable)
        {
            AddItemToWallet(item.Id);
        }

        SaveWallet();
        return true;
    }

    public InventoryItemDefinition GetItemById(string itemId) => Items.GetItemById(itemId);

    public List<InventoryItemDefinition> GetShopItemsForTag(string tag) => Items.GetItemsByTag(tag).FindAll(item => item.CanBeSold);

    public void SaveWallet() => DataContainer.Instance.DataSaver.Save(PREFS_WALLET, GetWallet(), false);
}
