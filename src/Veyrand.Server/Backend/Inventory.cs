using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Server.Content;
using Veyrand.Server.Hosting;
using Veyrand.Server.Storage;

namespace Veyrand.Server.Backend;

/// <summary>The reward items that wait for each player.</summary>
internal sealed class Inventory(Database database, ServerContent content, Claims claims)
{
    public List<BackendCatalogItem> GetCatalog() =>
        [
            .. content.Settings.RewardItems.Select(
                item => new BackendCatalogItem(item.Key, BackendService.ITEM_CLASS_REWARD, $$"""{"diamonds":{{item.Value}}}""")),
        ];

    public List<BackendInventoryItem> List(string player) => database.List(
        $"SELECT id, item FROM items WHERE player = {player} ORDER BY rowid",
        row => new BackendInventoryItem(row.GetString(0), row.GetString(1), BackendService.ITEM_CLASS_REWARD));

    public void Grant(string player, string item) => database.Run($"INSERT INTO items VALUES ({Database.NewId()}, {player}, {item})");

    public void Consume(string player, string instanceId, string claim) => claims.Settle(player, claim, instanceId, () =>
    {
        var isTaken = database.Run($"DELETE FROM items WHERE id = {instanceId} AND player = {player}") == 1;
        Refusal.Unless(isTaken, "unknown_item", StatusCodes.Status404NotFound);
        return 0;
    });
}
