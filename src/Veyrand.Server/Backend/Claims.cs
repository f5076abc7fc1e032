using Veyrand.Server.Hosting;
using Veyrand.Server.Storage;

namespace Veyrand.Server.Backend;

/// <summary>What has been paid, by the id that the game gave its claim: asked again after a lost answer, the same claim gets the same answer.</summary>
internal sealed class Claims(Database database)
{
    private const int LongestId = 64;

    /// <summary>Answers the diamonds of the claim. Only a new claim, or one without an id, has them taken from the player's account.</summary>
    public int Settle(string player, string id, string item, Func<int> take) => database.Write(() =>
    {
        if (id.Length == 0)
        {
            return take();
        }

        Refusal.UnlessText(id, LongestId);
        var paid = database.List($"SELECT diamonds FROM claims WHERE player = {player} AND id = {id} AND item = {item}", row => row.GetInt32(0));
        if (paid.Count > 0)
        {
            return paid[0];
        }

        var diamonds = take();
        Refusal.Unless(database.Run($"INSERT OR IGNORE INTO claims VALUES ({player}, {id}, {item}, {diamonds})") == 1, "bad_request");
        return diamonds;
    });
}
