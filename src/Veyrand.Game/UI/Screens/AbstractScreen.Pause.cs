using Veyrand.Core.Simulation;

namespace Veyrand.Game.UI;

/// <content>Holding the game still.</content>
public abstract partial class AbstractScreen
{
    private PauseHold hold;

    /// <summary>True for screens during which no day may pass.</summary>
    public virtual bool ShouldPauseGameWhenEntering() => false;

    /// <summary>Stops the clock until this screen has gone, whatever way it goes, or until the player lets the game run under another one.</summary>
    public void HoldGame()
    {
        ReleaseGame();
        hold = IsInGameScene() ? VeyrandGameEngine.Instance.HoldPause(Life, yieldsToPlayer: true) : null;
    }

    /// <summary>Ends this before the screen has gone.</summary>
    public void ReleaseGame() => hold?.Dispose();
}
