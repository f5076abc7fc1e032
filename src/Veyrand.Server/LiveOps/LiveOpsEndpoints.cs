using Veyrand.Core.Online;
using Veyrand.Server.Accounts;
using Veyrand.Server.Backend;
using Veyrand.Server.Hosting;

namespace Veyrand.Server.LiveOps;

/// <summary>The web service's calls for the profile, the contest, the weekly event and the inbox.</summary>
internal sealed class LiveOpsEndpoints(Players players, Contests contests, WeeklyEvents weeklyEvents, Rankings rankings, Inbox inbox)
{
    private const int RankingLength = 100;

    public void Map(Routes open)
    {
        open.Get("/", _ => new { success = true });

        var own = open with { Needs = TicketKind.Player };
        own.Post("/user/login", call =>
        {
            players.ClaimTag(call.Caller, call["gamerTag"]);
            return GetProfile(call);
        });
        own.Get("/user/me", GetProfile);
        own.Accept("/user/updateUpid", call => players.SetUserId(call.Caller, call["unityPlayerId"]));
        own.Accept("/user/me/displayName", call => players.SetDisplayName(call.Caller, call["displayName"].Trim()));
        own.Post("/user/claimDiamonds", call => new { success = true, Points = players.ClaimDiamonds(call.Caller, call["claimId"]) });
        own.Accept("/user/referral", call => players.UseReferral(call.Caller, call["referrerGamerTag"].Trim()));
        own.Get("/contest", call => contests.Describe(players.GetLanguage(call.Caller)));
        own.Post("/contest/task", call => new { success = true, Points = contests.CountTask(call.Caller, call["legendId"]) });
        own.Accept("/contest/clan/join", call => contests.JoinClan(call.Caller, call.GetNumber("clanId", -1)));
        own.Get("/contest/leaderboard", call => new { success = true, ListEntries = rankings.GetBest(call["leaderboardName"], RankingLength) });
        own.Get("/liveops/weekly", call => weeklyEvents.Describe(call.Origin));
        own.Accept("/liveops/weekly/task", call => weeklyEvents.CountTask(call.Caller, call["eventId"]));
        own.Get("/inbox", call =>
        {
            contests.Settle(call.Caller);
            return inbox.List(call.Caller, players.GetLanguage(call.Caller), call.Origin);
        });
        own.Accept("/inbox/read/{id}", call => inbox.MarkRead(call.Caller, call["id"]));
        own.Accept("/inbox/delete/{id}", call => inbox.Delete(call.Caller, call["id"]));
    }

    private MpUserProfile GetProfile(Call call)
    {
        contests.Settle(call.Caller);
        return players.GetProfile(call.Caller, contests.GetClan(call.Caller));
    }
}
