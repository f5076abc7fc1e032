using Veyrand.Core.Platform;
using Veyrand.Game.Host;

namespace Veyrand.Game.Screens.Play;

/// <content>The end of a game, and the closing of the window in the middle of one.</content>
public sealed partial class MapController
{
    /// <summary>The second half of a double click on the window's close button is no answer.</summary>
    private const double DoubleClickSeconds = 0.6;

    private double? closingSince;
    private bool isClosingAgreed;

    /// <summary>False when the game is first to be saved, or the player to be asked. Whoever closes again meanwhile is let go.</summary>
    public bool MayCloseWindow()
    {
        if (closingSince is { } since)
        {
            if (!isClosingAgreed && VeyrandWindow.Current.Seconds - since <= DoubleClickSeconds)
            {
                return false;
            }

            if (ScreenManager.IsUnsettled)
            {
                SaveIronGame();
            }

            return true;
        }

        if (!isInit || Driver.World == null || !(Driver.GetSaveSettings().IsIronManMode || (PauseMenu.HasUnsavedGame && !Driver.IsScenarioFinished())))
        {
            return true;
        }

        Run(PrepareToClose);
        return false;
    }

    /// <summary>Somebody else ends the program, and the player can't be asked. An end that he could still escape from is not kept for him.</summary>
    public void SaveUnasked()
    {
        if (isInit && Driver.World != null && Driver.GetSaveSettings().IsSavingItself && !Driver.IsScenarioFinished())
        {
            SettleAndSave();
        }
        else
        {
            SaveIronGame();
        }
    }

    /// <summary>Nobody gets out of an iron game by not answering, nor by ending the program in another way.</summary>
    private void SaveIronGame()
    {
        if (isInit && Driver.World != null && Driver.GetSaveSettings().IsIronManMode)
        {
            SettleAndSave();
        }
    }

    private void SettleAndSave()
    {
        ScreenManager.SettleAndClose();
        Driver.SaveGame();
    }

    private async Task PrepareToClose()
    {
        closingSince = VeyrandWindow.Current.Seconds;
        using var hold = Driver.HoldPause(Life);

        // Above everything, even an event that waits for its answer.
        var place = Stage.Current.Root;
        isClosingAgreed = await PauseMenu.AskToLeave(place);
        if (isClosingAgreed)
        {
            GamePlatform.Host.Quit();
        }
        else
        {
            closingSince = null;
        }
    }

    // The clock notices the end only while it runs, and can't be started once the game is over.
    private static void WatchForEnd()
    {
        if (!VeyrandWindow.Current.Keys.IsDialogOpen)
        {
            Driver.ShowEndIfFinished();
        }
    }
}
