using Veyrand.Core.Online;
using Veyrand.Server.Accounts;
using Veyrand.Server.Content;
using Veyrand.Server.Hosting;
using Veyrand.Server.LiveOps;
using Veyrand.Server.Storage;

namespace Veyrand.Server.Backend;

/// <summary>The players as the back end and the web service know them: one for each device.</summary>
internal sealed class Players(Database database, Inventory inventory, Claims claims, Inbox inbox, ServerContent content)
{
    private const int MostDataKeys = 16;
    private const int MostDataBytes = 256 * 1024;

    public (string Id, bool IsNew) Login(string? customId, Action admitNewcomer) => database.Write(() =>
    {
        var hash = Secrets.HashDeviceId(customId);
        if (database.GetText($"SELECT id FROM players WHERE device_hash = {hash}") is { } known)
        {
            return (known, false);
        }

        admitNewcomer();
        var id = Database.NewId();
        database.Run($"INSERT INTO players (id, device_hash, joined) VALUES ({id}, {hash}, {database.NowMs})");
        inbox.Send(id, "welcome", null);
        inventory.Grant(id, content.Settings.WelcomeItem);
        return (id, true);
    });

    /// <summary>The first tag that a player names is his for good, unless it is another's.</summary>
    public void ClaimTag(string player, string tag) => database.Write(() =>
    {
        Refusal.Unless(Names.GamerTag.IsMatch(tag), "bad_tag");
        if (GetTag(player) == null && !IsAnothers(player, tag))
        {
            database.Run($"UPDATE players SET tag = {tag}, tag_key = {Names.Fold(tag)} WHERE id = {player}");
        }

        Refusal.Unless(GetTag(player) != null, "name_taken", StatusCodes.Status409Conflict);
    });

    public MpUserProfile GetProfile(string player, int clanId) => database.List(
        $"SELECT tag, display_name, user_id, diamonds FROM players WHERE id = {player}",
        row => new MpUserProfile
        {
            success = true,
            GamerTag = row[0] as string ?? "",
            DisplayName = row[1] as string ?? "",
            UnityPlayerId = row[2] as string ?? "",
            DiamondsToClaim = row.GetInt32(3),
            DisplayableId = player[..8].ToUpperInvariant(),
            ClanId = clanId,
        })[0];

    public string? GetLanguage(string player) => database.GetText($"SELECT language FROM players WHERE id = {player}");

    public void SetLanguage(string player, string code) => database.Run($"UPDATE players SET language = {Refusal.UnlessText(code, 10)} WHERE id = {player}");

    public void SetAvatar(string player, string json) => database.Run($"UPDATE players SET avatar = {Refusal.UnlessText(json, 1000)} WHERE id = {player}");

    /// <summary>
    /// Joins the player to the user who is signed in on his computer. Anybody may have read a user's id, so the user must have named
    /// this player's tag himself. One who has just come with a computer, and has no player yet, is believed without that.
    /// </summary>
    public void SetUserId(string player, string id) => database.Write(() =>
    {
        var isOwn = database.Run($"""
            UPDATE players SET user_id = users.id, owner = ifnull(owner, iif(account IS NULL, NULL, users.id)) FROM users
            WHERE players.id = {player} AND users.id = {id} AND (user_id = users.id OR players.tag = users.tag
                OR (account IS NULL AND NOT EXISTS (SELECT 1 FROM players other WHERE other.user_id = users.id)))
            """) == 1;
        Refusal.Unless(isOwn, "bad_request");
    });

    public void SetDisplayName(string player, string name) => database.Write(() =>
    {
        Refusal.Unless(Names.DisplayName.IsMatch(name), "bad_name");
        Refusal.Unless(!IsAnothers(player, name), "name_taken");
        database.Run($"UPDATE players SET display_name = {name}, name_key = {Names.Fold(name)} WHERE id = {player}");
    });

    public Dictionary<string, string> GetData(string player) =>
        database.List($"SELECT key, value FROM player_data WHERE player = {player}", row => (row.GetString(0), row.GetString(1))).ToDictionary();

    public void SetData(string player, Dictionary<string, string?> data) => database.Write(() =>
    {
        Refusal.Unless(data.Count <= MostDataKeys, "no_room", StatusCodes.Status413PayloadTooLarge);
        foreach (var (key, value) in data)
        {
            database.Run($"INSERT OR REPLACE INTO player_data VALUES ({player}, {Refusal.UnlessText(key, 64)}, {value ?? ""})");
        }

        var (keys, bytes) = database.List(
            $"SELECT COUNT(*), ifnull(SUM(length(CAST(value AS BLOB))), 0) FROM player_data WHERE player = {player}",
            row => (row.GetInt64(0), row.GetInt64(1)))[0];
        Refusal.Unless(keys <= MostDataKeys && bytes <= MostDataBytes, "no_room", StatusCodes.Status413PayloadTooLarge);
        database.RequireRoom();
    });

    public Dictionary<string, string> GetReadOnlyData(string player) =>
        database.GetText($"SELECT referrer FROM players WHERE id = {player}") == null ? [] : new() { ["isReferrer"] = "true" };

    public int ClaimDiamonds(string player, string claim) => claims.Settle(player, claim, "", () =>
    {
        var diamonds = (int)database.GetNumber($"SELECT diamonds FROM players WHERE id = {player}");
        Refusal.Unless(diamonds > 0, "nothing_to_claim");
        database.Run($"UPDATE players SET diamonds = 0 WHERE id = {player}");
        return diamonds;
    });

    public void UseReferral(string player, string referrerTag) => database.Write(() =>
    {
        var referrer = database.GetText($"SELECT id FROM players WHERE tag = {referrerTag}") ?? throw new Refusal("unknown_tag");
        Refusal.Unless(referrer != player, "own_tag");
        Refusal.Unless(database.Run($"UPDATE players SET referrer = {referrer} WHERE id = {player} AND referrer IS NULL") == 1, "referral_used");
        database.Run($"UPDATE players SET diamonds = diamonds + {content.Settings.ReferralDiamonds} WHERE id IN ({player}, {referrer})");
        inbox.SendReferral(referrer, GetTag(player) ?? "?", content.Settings.ReferralDiamonds);
    });

    /// <summary>Whether anybody else goes by that name, as his tag or as the name that he chose. On other devices of the same account it is his own.</summary>
    private bool IsAnothers(string player, string name) => database.GetNumber($"""
        SELECT COUNT(*) FROM players WHERE id != {player} AND (tag_key = {Names.Fold(name)} OR name_key = {Names.Fold(name)})
            AND (tag = {name} OR ifnull(user_id, '') != ifnull((SELECT user_id FROM players WHERE id = {player}), '-'))
        """) > 0;

    private string? GetTag(string player) => database.GetText($"SELECT tag FROM players WHERE id = {player}");
}
