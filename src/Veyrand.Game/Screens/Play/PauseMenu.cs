using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.Screens.Menu;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Play;

/// <summary>The menu of a running game: save, leave, and the way to settings, help and the records.</summary>
public sealed class PauseMenu : GamePopup
{
    private const int FrameMs = 32;

    private PauseHold hold;

    [SetByCode]
    public ScreenManager ScreenManager;
    public Button SaveButton;
    public Button LeaderboardButton;
    public Button ReviewButton;
    public Button CommunityButton;
    public Button ForumButton;
    public Button PhotosButton;
    public Chip DailyBonusButtonChip;
    public CanvasGroup LoadingLayout;

    /// <summary>With a save younger than this a game in which nothing has happened since is left without a question.</summary>
    public int SecondsSinceLastSaveCooldown = 30;

    public bool HasUnsavedGame => Driver.World != null
        && (ScreenManager.IsUnsettled
            || !Driver.LastSave.IsCompletedSuccessfully
            || !DataContainer.Instance.IsSavedWithin(TimeSpan.FromSeconds(SecondsSinceLastSaveCooldown))
            || !Driver.IsSaved());

    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    /// <summary>Writes the game and waits until it is on disk. When that fails the player is told, and the answer is false.</summary>
    public static async Task<bool> SaveAndWait()
    {
        try
        {
            Stage.Current.Root.GetComponentInChildren<ScreenManager>().SettleFinished();
            Driver.SaveGame();
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            ToastService.Toaster("pause_menu_game_not_saved", true);
            return false;
        }

        // Of a failure on the disk the driver tells by itself.
        var save = Driver.LastSave;
        await Task.WhenAny(save);
        return save.IsCompletedSuccessfully;
    }

    public override void Show()
    {
        hold?.Dispose();
        hold = Driver.HoldPause(Life);
        DailyBonusButtonChip.Visible = DataContainer.Instance.GetGlobalPlayerProfile().CanClaimDailyBonus();
        LeaderboardButton.Visible = Driver.GetScenarioMetadata()?.HasLeaderboardsEnabled == true && ContentServer.IsConfigured;
        ReviewButton.Visible = !string.IsNullOrEmpty(BuildLinks.Current.Reviews);
        CommunityButton.Visible = OsTaskHelper.HasCommunity;
        ForumButton.Visible = !string.IsNullOrEmpty(BuildLinks.Current.Forum);
        PhotosButton.Visible = !string.IsNullOrEmpty(BuildLinks.Current.Photos);
        base.Show();
    }

    /// <summary>Back to the game, which runs on if it ran before.</summary>
    public override void Hide()
    {
        base.Hide();
        hold?.Dispose();
    }

    public void OnSaveClick() => Run(Save);

    public void OnMainMenuClick() => Run(async () =>
    {
        if (await AskToLeave((Container)Widget))
        {
            MapController.Leave();
        }
    });

    /// <summary>
    /// Offers to save first if anything would be lost, and saves an iron game unasked, unless an open page would lose something by it;
    /// false when the player stays in the game.
    /// </summary>
    public async Task<bool> AskToLeave(Container place)
    {
        if (Driver.GetSaveSettings().IsIronManMode)
        {
            return (ScreenManager.LeavingWarning is not { } loss || await CreateQuestion(loss, place, "common_proceed").Show())
                && await SaveToLeave(place);
        }

        // A save that is under way may still fail.
        await Task.WhenAny(Driver.LastSave);
        Life.ThrowIfCancellationRequested();
        return !HasUnsavedGame || await AskToSave(place) switch
        {
            true => await SaveToLeave(place),
            false => true,
            null => false,
        };
    }

    public void OnSettingsClick() => Open(SettingsScreen.GetScreenLink());

    public void OnHelpClick() => Open(HelpScreen.GetScreenLink());

    public void OnKingdomScoresClick() => Open(KingdomScoresScreen.GetScreenLink());

    public void OnKingsHistoryClick() => Open(KingsHistoryScreen.GetScreenLink());

    public void OnArtefactsClick() => Open(ArtefactsScreen.GetScreenLink());

    public void OnAchievementsClick() => Open(AchievementsScreen.GetScreenLink());

    public void OnLeaderboardsClick() => Open("LiveOps/Leaderboard");

    public void OnHeroesClick() => Open(HeroLegendsScreen.GetScreenLink());

    public void OnDailyBonusClick()
    {
        var bonus = InstantiateTemplate<DailyBonusView>(null, (Container)Widget.Parent);
        Driver.HoldPause(bonus.Life);
        Hide();
        bonus.Show();
    }

    public void OnReviewClick() => OsTaskHelper.OpenReviews();

    public void OnDiscordClick()
    {
        SendEvent("EVENT_COMMUNITY");
        OsTaskHelper.OpenCommunity();
    }

    public void OnRedditClick()
    {
        SendEvent("EVENT_REDDIT");
        OsTaskHelper.OpenLink(BuildLinks.Current.Forum);
    }

    public void OnInstagramClick() => OsTaskHelper.OpenLink(BuildLinks.Current.Photos);

    /// <summary>The menu stays, and the game with it, until the save is over.</summary>
    protected override bool OnEscape() => !SaveButton.Enabled || base.OnEscape();

    /// <summary>Saves; when that fails, the player decides whether he leaves all the same.</summary>
    private async Task<bool> SaveToLeave(Container place)
    {
        ScreenManager.SettleAndClose();
        return await Save() || await CreateQuestion(GetString("pause_menu_quit_unsaved"), place).Show();
    }

    private static Task SendCloudBugReport()
    {
        ExceptionHandler.Instance.OnSendingCloudSave();
        return CloudSaveHelper.StartCloudSave(Driver.World, VeyrandCharacterEngine.Instance.GetPlayerNpc(false), true, null, null, false);
    }

    // The menu makes room for the screen, and the game stands still as long as that is open or until the player lets it run.
    private void Open(string link)
    {
        ScreenManager.LoadScreen(link);
        ScreenManager.CurrentScreen?.HoldGame();
        Hide();
    }

    private async Task<bool> Save()
    {
        SaveButton.Enabled = false;
        AnimationUtils.FadeIn(LoadingLayout);
        try
        {
            await DelayAsync(FrameMs);
            if (!await SaveAndWait())
            {
                return false;
            }

            if (ExceptionHandler.Instance.ShouldSendCloudSaveBugReport)
            {
                Run(SendCloudBugReport);
            }

            ToastWithTranslation("pause_menu_game_saved");
            return true;
        }
        finally
        {
            if (!IsDestroyed)
            {
                AnimationUtils.FadeOut(LoadingLayout);
                SaveButton.Enabled = true;
            }
        }
    }

    /// <summary>Yes, no, or null to stay in the game.</summary>
    private async Task<bool?> AskToSave(Container place)
    {
        var question = GetString("pause_menu_quit_save");
        var popup = CreateQuestion(ScreenManager.LeavingWarning is { } loss ? $"{loss}<br><br>{question}" : question, place);
        var leavesUnsaved = false;
        popup.ConfirmButton.Text = GetString("pause_menu_save");
        popup.SetupSecondaryActionButton(GetString("pause_menu_quit_no_save"), () => leavesUnsaved = true);
        return await popup.Show() ? true : leavesUnsaved ? false : null;
    }

    private ConfirmPopup CreateQuestion(string text, Container place, string yesKey = "yes")
    {
        var popup = InstantiateTemplate<ConfirmPopup>(ScreenManager.ConfirmPopupTemplate, place);
        popup.Title.Text = GetString("pause_menu_quit");
        popup.Hint.UpdateText(text);
        popup.ConfirmButton.Text = GetString(yesKey);
        popup.ShouldDestroyAfterHide = true;
        return popup;
    }
}
