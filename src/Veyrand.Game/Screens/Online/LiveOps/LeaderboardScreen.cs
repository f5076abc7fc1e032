using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>A ranking of players: the contest's, or without arguments the scenario's.</summary>
public sealed class LeaderboardScreen : AbstractPlayerScreen
{
    public RichLabel LoadingLayout;
    public ListView Content;

    public static string GetScreenLink() => "LiveOps/Leaderboard";

    public override string GetScreenNameForAnalytics() => "SCREEN_LEADERBOARD";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            var scenarioId = VeyrandGameEngine.Instance.GetScenarioMetadata()?.LeaderboardId;
            Run(() => LoadLeaderboard(args as LeaderboardArg ?? new LeaderboardArg(scenarioId, shouldCallRemoteServer: false)));
        }
    }

    /// <summary>The rows around the player, numbered from 1.</summary>
    private static async Task<MpLeaderboardResponse> AskBackend(string leaderboardId)
    {
        var answer = new MpLeaderboardResponse();
        await BackendService.Instance.LoadLeaderboard(leaderboardId, OnLeaderboardLoaded, null);
        return answer;

        void OnLeaderboardLoaded(List<BackendLeaderboardEntry> entries)
        {
            answer.success = true;
            answer.ListEntries.AddRange((entries ?? []).Where(entry => entry != null).Select((entry, index) =>
                new MpLeaderboardEntry { Position = index + 1, DisplayName = entry.DisplayName, AvatarUrl = entry.AvatarUrl, Score = entry.StatValue }));
        }
    }

    private async Task LoadLeaderboard(LeaderboardArg wanted)
    {
        var answer = await AskServer(wanted.ShouldCallRemoteServer ? IlvaneApi.GetLeaderboardEntries(wanted.LeaderboardId) : AskBackend(wanted.LeaderboardId));
        if (answer is not { success: true })
        {
            OnNetworkError(answer);
            Withdraw();
            return;
        }

        var gamerTag = BackendService.Instance.GetGamerTag();
        LoadingLayout.Visible = false;
        Content.EmptyTextKey = "leaderboard_empty";
        Content.Show<MpLeaderboardEntry, LeaderboardCell>(
            (answer.ListEntries ?? []).Where(entry => entry != null), (cell, entry) => cell.SetUser(entry, entry.DisplayName == gamerTag));
    }
}
