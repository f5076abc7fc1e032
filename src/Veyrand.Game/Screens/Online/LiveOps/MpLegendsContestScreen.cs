using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Online;

/// <summary>The contest of two legends: whom the player backs, what his victories have earned, and how the clans stand.</summary>
public sealed class MpLegendsContestScreen : AbstractMpScreen
{
    private MpLegendsContestData contestData;
    private MpLegendsContestUserData contestUserData;

    public RichLabel LoadingLayout;
    public RichLabel EndTimerLabel;
    public VerticalStackPanel LegendPickerLayout;
    public MpLegendView[] LegendPickers;
    public VerticalStackPanel ResultsLayout;
    public MpLegendView[] LegendResults;
    public RichLabel Legend1ScoreLabel;
    public RichLabel Legend2ScoreLabel;
    public CorgiProgressBar Legend1ProgressBar;
    public MpRewardsView RewardsCard;
    public MpClanCell[] ListClanCells;
    public Button ClanButton;
    public Button LeaderboardButton;
    public Chip InboxChip;

    private bool CanChooseClan => mpUserProfile is { ClanId: < 0 } || GamePlatform.Host.IsDebugBuild;

    private VeyrandLegendMetadata[] Legends =>
        Array.ConvertAll([contestData.FirstLegendId, contestData.SecondLegendId], VeyrandHeroEngine.Instance.LegendMetadatas.GetLegendMetadata);

    public static string GetScreenLink() => "LiveOps/MP/MpLegendsContest";

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_LEGENDS_CONTEST";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        mpUserProfile = LiveOps.GetUserProfile();
        if (!fromBack)
        {
            contestData = LiveOps.GetContestDataFromCache();
            Run(LoadingContestData);
            LookForRemoteReward();
        }

        UpdateUi();
    }

    public void OnFirstLegendClick() => OnSelectLegendClick(isFirstLegend: true);

    public void OnSecondLegendClick() => OnSelectLegendClick(isFirstLegend: false);

    public void OnClanClick()
    {
        if (CanChooseClan)
        {
            NavigateToScreen(MpClanSelectionScreen.GetScreenLink());
        }
    }

    public void OnLeaderboardClick() =>
        NavigateToScreen(LeaderboardScreen.GetScreenLink(), new LeaderboardArg(LiveOpsManager.ContestStatistic, shouldCallRemoteServer: true));

    public void OnMpInboxClick() => NavigateToScreen(MpInboxScreen.GetScreenLink());

    protected override void OnCreated() => RewardsCard.ClaimRewardButton.Clicked += OnClaimRewardClick;

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        EndTimerLabel.Text = TimeUtils.GetRemainingDuration(contestData?.EndDateTs ?? 0) is { } left ? GetString("mp_legends_end_label", left) : "";
    }

    private async Task LoadingContestData()
    {
        var answer = await AskServer(IlvaneApi.GetLegendsContest());
        if (answer is not { success: true, IsFinished: false, EndDateTs: not 0 })
        {
            DisplayMpError(answer);

            // A line that fails takes nothing away that is on show.
            if (answer != null || contestUserData == null)
            {
                Withdraw();
            }

            return;
        }

        contestData = answer;
        if (Legends.Contains(null))
        {
            OnNetworkError();
            Withdraw();
            return;
        }

        LiveOps.OnContestDataLoaded(answer);
        UpdateUi();
        if (mpUserProfile == null)
        {
            // This visit has brought the login, which fetches the profile too.
            await BackendService.Instance.Login();
            Life.ThrowIfCancellationRequested();
            mpUserProfile = LiveOps.GetUserProfile();
            UpdateUi();
        }

        var player = GetPlayerNpc(canUseCache: false);
        BackendService.Instance.UpdateAvatarUrl(player, GetKingdomById(player.CurrentKingdomId), mpUserProfile);
        if (LiveOps.ListInboxMessages == null && await LoadMpInboxMessages())
        {
            UpdateInboxUi();
        }
    }

    private void OnSelectLegendClick(bool isFirstLegend)
    {
        if (contestUserData.HasSelectedLegend)
        {
            return;
        }

        var legend = Legends[isFirstLegend ? 0 : 1];
        contestUserData.OnLegendSelected(legend.Id);
        LiveOps.SaveLegendsContestUserData();
        Toast(GetString("mp_legends_select_legend_success", legend.GetFirstName()));
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        UpdateUi();
    }

    private void OnClaimRewardClick() => Run(async () =>
    {
        if (contestUserData.ClaimReward(contestData) is >= 0 and var index)
        {
            await RewardsCard.Claim(OnRewardClaimed(contestData.ListSteps[index], contestUserData, "EVENT_CONTEST_REWARD", LiveOps.SaveLegendsContestUserData));
            UpdateUi();
        }
    });

    private void UpdateUi()
    {
        UpdateInboxUi();
        if (contestData is not { IsFinished: false } || Legends.Contains(null))
        {
            return;
        }

        contestUserData = LiveOps.GetLegendsContestUserData(contestData);
        foreach (var (index, legend) in Legends.Index())
        {
            var isBacked = legend.Id == contestUserData.SelectedLegendId;
            LegendPickers[index].SetLegend(legend, legend.GetTitle(), isBacked);
            LegendResults[index].SetLegend(legend, isBacked ? GetString("mp_legends_backed") : "", isBacked);
        }

        var (first, second) = (Math.Max(0, contestData.FirstLegendScore), Math.Max(0, contestData.SecondLegendScore));
        Legend1ScoreLabel.Text = $"{first:N0}";
        Legend2ScoreLabel.Text = $"{second:N0}";
        Legend1ProgressBar.UpdateBar(first == second ? 0.5f : first / ((float)first + second), 0f, 1f);
        var task = GetStringArray("mp_task_goals")[(int)LiveOpsManager.EventTaskTypes.WarWon];
        RewardsCard.UpdateRewardsUi(contestData.ListSteps, contestUserData, GetString("mp_legends_progress_formatter"), task);
        LoadingLayout.Visible = false;
        LegendPickerLayout.Visible = !contestUserData.HasSelectedLegend;
        ResultsLayout.Visible = LeaderboardButton.Visible = contestUserData.HasSelectedLegend;
        UpdateClansUi();
    }

    private void UpdateClansUi()
    {
        var catalogue = ClanMetadatas.ListClans;
        var ownId = mpUserProfile?.ClanId ?? -1;
        var clans = catalogue.OrderBy(clan => clan.ClanId != ownId).ToList();
        if (ownId < 0)
        {
            clans.Shuffle();
        }

        foreach (var (cell, clan) in ListClanCells.Zip(clans))
        {
            cell.SetClan(clan, contestData.ClanScores?.ElementAtOrDefault(catalogue.IndexOf(clan)) ?? 0, clan.ClanId == ownId);
        }

        ClanButton.Visible = contestUserData.HasSelectedLegend && CanChooseClan;
    }

    private void UpdateInboxUi() => InboxChip.Visible = LiveOps.HasUnreadMessages();
}
