using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Simulation;

/// <summary>Pausing: the player's button, and holds of pages, dialogs and events that cannot undo each other.</summary>
public partial class VeyrandGameEngine
{
    private readonly List<PauseHold> listPauseHolds = [];
    private bool isPausedByPlayer = true;

    /// <summary>True while the player has paused or anything holds the clock.</summary>
    public bool IsGamePaused => isPausedByPlayer || listPauseHolds.Count > 0;

    /// <summary>
    /// Stops the clock until the answer is disposed or <paramref name="life"/> ends, whatever else pauses or resumes the game meanwhile.
    /// With <paramref name="yieldsToPlayer"/> the player can let the game run all the same.
    /// </summary>
    public PauseHold HoldPause(CancellationToken life = default, bool yieldsToPlayer = false) => new(listPauseHolds, yieldsToPlayer, life);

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
        else if (listPauseHolds.TrueForAll(hold => hold.YieldsToPlayer) && !PauseGameIfNeeded())
        {
            ResumeGameIfNeeded();
        }
    }

    /// <summary>Pauses as the player does; false when the game stands still already.</summary>
    internal bool PauseGameIfNeeded()
    {
        if (IsGamePaused)
        {
            return false;
        }

        isPausedByPlayer = true;
        return true;
    }

    /// <summary>Ends the player's pause, and with it what yields to him.</summary>
    internal void ResumeGameIfNeeded()
    {
        if (!IsScenarioFinished())
        {
            listPauseHolds.RemoveAll(hold => hold.YieldsToPlayer);
            isPausedByPlayer = false;
        }
    }
}
