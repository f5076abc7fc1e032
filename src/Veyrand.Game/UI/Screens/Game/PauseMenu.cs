/*
 * Stops the game while the menu is open and leads out of it. Show pauses and remembers in
 * shouldResumeWhenLeaving whether the menu did so, and OnCloseClick lets the game run again only
 * in that case. The links to other screens go through Open, which leaves the game paused. Leaving
 * may first ask and save, and ends in MapController.Leave, which does not save by itself.
 * ScreenManager must be set before the menu is used; MapController does this in OnCreated.
 */
namespace Veyrand.Game;

/// <summary>The menu of a running game: save, leave, and the way to settings, help and the records.</summary>
public sealed class PauseMenu : GamePopup
{
    private const int FrameMs = 32;

    private bool shouldResumeWhenLeaving;

    [SetByCode]
    public ScreenManager ScreenManager;
    public Button SaveButton;
    public Button LeaderboardButton;
    public CanvasGroup LoadingLayout;

    /// <summary>A save younger than this is good enough to leave without a question.</summary>
    public int SecondsSinceLastSaveCooldown = 30;

    private static VeyrandGameEngine Driver => VeyrandGameEngine.Instance;

    public override void Show()
    {
        if (!Driver.IsGamePaused)
        {
            Driver.TogglePause();
            // Read back from the engine, so the flag stays false if the toggle did not stop the
            // game. A game that was paused before is not toggled, and closing the menu leaves it
            // paused.
            shouldResumeWhenLeaving = Driver.IsGamePaused;
        }

        LeaderboardButton.Visible = Driver.GetScenarioMetadata()?.HasLeaderboardsEnabled == true;
        base.Show();
    }

    /// <summary>Back to the game, which runs on if it ran before.</summary>
    public override void OnCloseClick()
    {
        Hide();
        if (shouldResumeWhenLeaving && Driver.IsGamePaused)
        {
            Driver.TogglePause();
        }

        shouldResumeWhenLeaving = false;
    }

    public void OnSaveClick() => Run(Save);

    public void OnMainMenuClick() => Run(async () =>
    {
        // Without a save the date counts as 0, so the age is huge and the question comes. Dates
        // are in milliseconds: a save 20 seconds old gives 20000, not above 30000, and the player
        // leaves at once; at 45 seconds the menu asks.
        var lastSave = DataContainer.Instance.GetCurrentGameSave()?.LastModificationDate ?? 0;
        if (Driver.World != null && TimeUtils.GetCurrentTimestamp() - lastSave > SecondsSinceLastSaveCooldown * 1000.0)
        {
            var answer = await AskToSave();
            // Null stays in the game and false leaves unsaved. True saves first; if that fails, a
            // second question decides whether to leave all the same.
            if (answer == null || (answer == true && !await Save() && !await AskToLeaveUnsaved()))
            {
                return;
            }
        }

        MapController.Leave();
    });

    public void OnSettingsClick() => Open("Common/Settings");

    public void OnHelpClick() => Open("Common/Help");

    public void OnKingdomScoresClick() => Open("Common/KingdomScores");

    public void OnKingsHistoryClick() => Open("Common/KingsHistory");

    public void OnArtefactsClick() => Open("CrossSave/Artefacts");

    public void OnAchievementsClick() => Open("CrossSave/Achievements");

    public void OnLeaderboardsClick() => Open("LiveOps/Leaderboard");

    public void OnHeroesClick() => Open("Heroes/HeroLegends");

    public void OnDiscordClick()
    {
        SendEvent("EVENT_COMMUNITY");
        OsTaskHelper.OpenCommunity();
    }

    // The menu makes room for the screen; the game stays paused under it until the player lets it run.
    private void Open(string link)
    {
        Hide();
        // Cleared because the pause now belongs to the player; otherwise a later close of the menu
        // could start the clock.
        shouldResumeWhenLeaving = false;
        ScreenManager.LoadScreen(link);
    }

    /// <summary>Writes the game and waits until it is on disk; false when that failed.</summary>
    private async Task<bool> Save()
    {
        SaveButton.Enabled = false;
        AnimationUtils.FadeIn(LoadingLayout);
        try
        {
            // Gives the loading layout about two frames at 60 a second to appear before the save
            // begins.
            await DelayAsync(FrameMs);
            Driver.SaveGame();
            // SaveGame returns before the write is known to have worked; a failure of the write
            // surfaces at this await and reaches the catch.
            await Driver.LastSave;
            ToastWithTranslation("pause_menu_game_saved");
            return true;
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            // The filter lets a cancellation pass, so it is neither logged nor reported as a
            // failed save.
            Logger.LogException(exception);
            ToastWithTranslation("pause_menu_game_not_saved");
            return false;
        }
        finally
        {
            // The menu may have been destroyed during the awaits; its widgets are then left alone.
            if (!IsDestroyed)
            {
                AnimationUtils.FadeOut(LoadingLayout);
                SaveButton.Enabled = true;
            }
        }
    }

    /// <summary>Yes, no, or null to stay in the game.</summary>
    private async Task<bool?> AskToSave()
    {
        var popup = CreateQuestion(GetString("pause_menu_quit_save"));
        var leavesUnsaved = false;
        popup.ConfirmButton.Text = GetString("pause_menu_save");
        popup.SetupSecondaryActionButton(GetString("pause_menu_quit_no_save"), () => leavesUnsaved = true);
        // The flag is read after the popup has closed: confirming gives true, the second button
        // gives false, and closing it any other way gives null.
        return await popup.Show() ? true : leavesUnsaved ? false : null;
    }

    private Task<bool> AskToLeaveUnsaved() => CreateQuestion(GetString("pause_menu_quit_unsaved")).Show();

    private ConfirmPopup CreateQuestion(string text)
    {
        var popup = InstantiateTemplate<ConfirmPopup>(ScreenManager.ConfirmPopupTemplate, (Myra.Graphics2D.UI.Container)Widget);
        popup.Title.Text = GetString("pause_menu_quit");
        popup.Hint.UpdateText(text);
        popup.ConfirmButton.Text = GetString("yes");
        popup.ShouldDestroyAfterHide = true;
        return popup;
    }
}
