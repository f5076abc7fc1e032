using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <content>The profile, the contest, the weekly event, the inbox and the list of optional files.</content>
public static partial class IlvaneApi
{
    public static Task<MpUserProfile> CreateUserProfile(string gamerTag) => Post<MpUserProfile>("user/login", new() { ["gamerTag"] = gamerTag });

    public static Task<MpUserProfile> GetUserProfile() => Get<MpUserProfile>("user/me");

    public static Task<MpApiResponse> UpdateUnitPlayerId(string unityPlayerId) => Post("user/updateUpid", new() { ["unityPlayerId"] = unityPlayerId });

    public static Task<MpApiResponse> UpdateDisplayName(string newDisplayName) => Post("user/me/displayName", new() { ["displayName"] = newDisplayName });

    /// <summary>A claim with an id may be asked again, should its answer have been lost; it brings the same diamonds.</summary>
    public static Task<MpApiResponse> ClaimDiamonds(string claimId = null) =>
        Post("user/claimDiamonds", claimId == null ? [] : new() { ["claimId"] = claimId });

    public static Task<MpApiResponse> UseReferralCode(string code) => Post("user/referral", new() { ["referrerGamerTag"] = code });

    public static Task<MpLegendsContestData> GetLegendsContest() => Get<MpLegendsContestData>("contest");

    public static Task<MpApiResponse> OnLegendsContestTaskDone(string legendId) => Post("contest/task", new() { ["legendId"] = legendId });

    public static Task<MpApiResponse> JoinLegendsContestClan(int clanId) => Post("contest/clan/join", new() { ["clanId"] = Decimal(clanId) });

    public static Task<MpLeaderboardResponse> GetLeaderboardEntries(string leaderboardId) =>
        Get<MpLeaderboardResponse>("contest/leaderboard?leaderboardName=" + leaderboardId);

    public static Task<MpWeeklyEventApiResponse> GetWeeklyEventData() => Get<MpWeeklyEventApiResponse>("liveops/weekly");

    public static Task<MpApiResponse> OnWeeklyEventTaskDone(string weeklyEventId) => Post("liveops/weekly/task", new() { ["eventId"] = weeklyEventId });

    public static Task<List<MpInboxMessage>> GetInboxMessages() => Get<List<MpInboxMessage>>("inbox");

    public static Task<MpApiResponse> DeleteInboxMessage(string messageId) => Post("inbox/delete/" + Uri.EscapeDataString(messageId ?? ""), []);

    public static Task<MpApiResponse> SetInboxReadStatus(string messageId) => Post("inbox/read/" + Uri.EscapeDataString(messageId ?? ""), []);

    public static Task<List<CdnFileEntry>> GetCdnListFiles() => DoHttpGetCall<List<CdnFileEntry>>(GamePlatform.Web.Address + "/public/data/cdn/cdn.json");
}
