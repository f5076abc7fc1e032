/*
 * Posts scores, reads the ranking around the player and publishes his name and arms, all through
 * Send, which gives false without a login and logs a failed request instead of throwing. Only the
 * reading first waits for a login under way; the other two do nothing until it is done. The arms
 * last sent are remembered as JSON, which ResetProfile forgets.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Online;

/// <content>The player's place among the others.</content>
public partial class BackendService
{
    private const int LeaderboardLength = 25;

    private string cacheLastAvatarUpdate;

    /// <summary>The task never fails, and nobody needs to wait for it.</summary>
    public Task PostOnOnLeaderboard(string leaderboardId, int score) => Send(async () =>
    {
        // A negative score is posted as 0: -5 becomes 0, 12 stays 12.
        await Server.PostStatistic(leaderboardId, Math.Max(score, 0));
        Logger.Log("Stats posted on leaderboard");
    });

    public async Task LoadLeaderboard(string leaderboardId, Action<List<BackendLeaderboardEntry>> successCallback, Action errorCallback)
    {
        await LoginUnderWay;
        List<BackendLeaderboardEntry> entries = null;
        // False without a login as well as after a failure, so both end in errorCallback.
        if (await Send(async () => entries = await Server.GetLeaderboardAroundPlayer(leaderboardId, LeaderboardLength)))
        {
            successCallback(entries);
        }
        else
        {
            errorCallback?.Invoke();
        }
    }

    /// <summary>Tells the rankings the player's name and arms, when they have changed.</summary>
    public void UpdateAvatarUrl(VeyrandNpc playerNpc, VeyrandKingdom kingdom, MpUserProfile mpUserProfile) => _ = Send(async () =>
    {
        var isCustom = !string.IsNullOrEmpty(mpUserProfile?.DisplayName);
        var json = JsonConverter.ToJson(new BackendAvatarData
        {
            UserName = isCustom ? mpUserProfile.DisplayName : playerNpc.FirstName,
            KingdomName = kingdom.Name,
            KingdomColor = kingdom.Color,
            KingdomForegroundColor = kingdom.ForegroundColor,
            KingdomBlazonIndex = kingdom.BlazonIndex,
            KingdomBlazonForegroundIndex = kingdom.BlazonForegroundIndex,
            KingdomCulture = (int)kingdom.Culture,
            IsFemale = playerNpc.IsFemale(),
            IsCustom = isCustom,
        });
        if (json == cacheLastAvatarUpdate)
        {
            return;
        }

        // Set before the wait, so that a second call with the same arms meanwhile sends nothing.
        cacheLastAvatarUpdate = json;
        // Attempt gives the result here, so that a failure empties the cache and the next call
        // sends again.
        if (!await Attempt(() => Server.SetAvatar(json)))
        {
            cacheLastAvatarUpdate = null;
        }
    });
}
