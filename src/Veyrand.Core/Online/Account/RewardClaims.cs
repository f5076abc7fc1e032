using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <summary>
/// The diamonds that the server pays out. A claim is on the disk with its id before it is sent, and until it is paid; so one whose answer was lost
/// can be asked again, and none is paid twice.
/// </summary>
public static class RewardClaims
{
    private static VeyrandGlobalPlayerProfile Profile => DataContainer.Instance.GetGlobalPlayerProfile();

    /// <summary>True when this call has paid the diamonds that the item is worth.</summary>
    public static async Task<bool> TakeItem(BackendInventoryItem item, int diamonds)
    {
        var claim = await Open(item.ItemInstanceId, diamonds);
        var isTaken = false;
        await BackendService.Instance.ConsumeItem(item, () => isTaken = true, null, claim.Id);
        return isTaken && Pay(claim, diamonds, "reward");
    }

    /// <summary>
    /// Pays the diamonds of the online profile. The answer is the server's, without points when another answer to the same claim has paid them.
    /// </summary>
    public static async Task<MpApiResponse> TakeDiamonds(Func<string, Task<MpApiResponse>> ask)
    {
        var claim = await Open(null, 0);
        var answer = await ask(claim.Id);
        if (answer is { success: true, Points: > 0 } && !Pay(claim, answer.Points, "mp_server_reward"))
        {
            answer.Points = 0;
        }

        return answer;
    }

    /// <summary>Asks again for all that has had no answer, and tells how many diamonds this has brought. Never fails.</summary>
    public static async Task<int> AskAgain()
    {
        var paid = 0;
        foreach (var claim in Profile.OpenClaims.ToList())
        {
            var answer = AskAgain(claim);
            paid += await answer.LogFailure() ? answer.Result : 0;
        }

        return paid;
    }

    private static async Task<int> AskAgain(RewardClaim claim)
    {
        if (claim.ItemInstanceId != null)
        {
            var item = new BackendInventoryItem(claim.ItemInstanceId, null, BackendService.ITEM_CLASS_REWARD);
            return await TakeItem(item, claim.Diamonds) ? claim.Diamonds : 0;
        }

        if (await TakeDiamonds(IlvaneApi.ClaimDiamonds) is not { success: true } answer)
        {
            return 0;
        }

        LiveOpsManager.Instance.GetUserProfile()?.ResetDiamondsToClaim();
        return answer.Points;
    }

    private static async Task<RewardClaim> Open(string itemInstanceId, int diamonds)
    {
        var claim = Profile.OpenClaims.Find(claim => claim.ItemInstanceId == itemInstanceId);
        if (claim == null)
        {
            Profile.OpenClaims.Add(claim = new RewardClaim { ItemInstanceId = itemInstanceId, Diamonds = diamonds });
        }

        var save = DataContainer.Instance.DataSaver.SaveAsync(DataContainer.PREFS_PLAYER_GLOBAL, Profile, useGameId: false);
        DataSaver.ReportFailure(save, DataSaver.ChangeLost);
        await save;
        return claim;
    }

    private static bool Pay(RewardClaim claim, int diamonds, string source)
    {
        if (!Profile.OpenClaims.Remove(claim))
        {
            return false;
        }

        Profile.AddPremiumCurrency(diamonds, source);
        DataContainer.Instance.SaveGlobalPlayerProfile();
        return true;
    }
}
