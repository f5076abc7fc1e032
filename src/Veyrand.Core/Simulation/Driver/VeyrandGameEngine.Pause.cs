using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Simulation;

/// <summary>Pausing: the player's button, and holds of dialogs and events that cannot undo each other.</summary>
public partial class VeyrandGameEngine
{
    private readonly List<PauseHold> listPauseHolds = [];
    private readonly Stack<PauseHold> dialogHolds = new();
    private bool isPausedByPlayer = true;

    /// <summary>True while the player has paused or anything holds the clock.</summary>
    public bool IsGamePaused => isPausedByPlayer || listPauseHolds.Count > 0;

    /// <summary>Stops the clock until the answer is disposed, whatever else pauses or resumes the game meanwhile.</summary>
    public PauseHold HoldPause()
    {
        var hold = new PauseHold(listPauseHolds);
        listPauseHolds.Add(hold);
        return hold;
    }

    /// <summary>The player's pause button, with which the first lesson is learnt.</summary>
    public void OnPauseClick()
    {
        TogglePause();
        if (!IsScenarioFinished())
        {
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(ChallengeModel.StarterChallengeType.PAUSE_PLAY);
        }
    }

    /// <summary>Pauses or resumes as the button does. It changes nothing while an event or a dialog holds the clock.</summary>
    public void TogglePause()
    {
        if (IsScenarioFinished())
        {
            return;
        }

        var settings = GetSaveSettings();
        if (settings.IsSandboxModeEnabled && !settings.HasSelectedCharacterInSandboxMode && isPausedByPlayer)
        {
            GamePlatform.Ui.Toast(TranslationService.Instance.GetString("new_game_sandbox_mode_pause"));
        }
        else if (listPauseHolds.Count == 0)
        {
            isPausedByPlayer = !isPausedByPlayer;
        }
    }

    /// <summary>Pauses for a dialog; true means that the caller resumes with <see cref="ResumeGameIfNeeded"/>.</summary>
    public bool PauseGameIfNeeded()
    {
        dialogHolds.Push(HoldPause());
        return true;
    }

    /// <summary>Takes back the pause of a dialog; without one it ends the player's own pause.</summary>
    public void ResumeGameIfNeeded()
    {
        if (dialogHolds.TryPop(out var hold))
        {
            hold.Dispose();
        }
        else if (!IsScenarioFinished())
        {
            isPausedByPlayer = false;
        }
    }
}
