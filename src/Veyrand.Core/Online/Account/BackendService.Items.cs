using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <content>Items that the makers have given to the account.</content>
public partial class BackendService
{
    public const string ITEM_CLASS_REWARD = "reward";

    private List<BackendCatalogItem> listCatalogItems;

    /// <summary>Hands over the catalogue, which is fetched once; without a login, or when it fails, nobody is called.</summary>
    public async Task LoadItemDefinitions(Action<List<BackendCatalogItem>> callback)
    {
        await LoginUnderWay;
        if (IsLoggedIn && (listCatalogItems != null || await Attempt(async () => listCatalogItems = WithoutGaps(await Server.GetCatalog()))))
        {
            callback?.Invoke(listCatalogItems);
        }
    }

    public BackendCatalogItem GetItemById(string itemId) => listCatalogItems?.Find(item => item.ItemId == itemId);

    public async Task LoadItems(Action<List<BackendInventoryItem>> callback)
    {
        List<BackendInventoryItem> items = null;
        if (await Attempt(async () => items = WithoutGaps(await Server.GetInventory())))
        {
            callback(items);
        }
    }

    /// <summary>The same claim on the same item may be asked again, should its answer have been lost.</summary>
    public async Task ConsumeItem(BackendInventoryItem item, Action callback, Action errorCallback, string claimId = null) =>
        (await Attempt(() => Server.ConsumeItem(item.ItemInstanceId, claimId)) ? callback : errorCallback)?.Invoke();
}
