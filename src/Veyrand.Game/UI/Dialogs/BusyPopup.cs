using Veyrand.Core.Simulation;

namespace Veyrand.Game.UI;

/// <summary>Covers the window and holds the game while something is done that must not be disturbed.</summary>
public sealed class BusyPopup : GamePopup
{
    public RichLabel Label;

    /// <summary>Does the work under the cover, which goes however the work ends.</summary>
    public static async Task While(AbstractScreen screen, string textKey, Func<Task> work)
    {
        var popup = screen.InstantiateTemplate<BusyPopup>(null, screen.Canvas);
        popup.Label.TextKey = textKey;
        popup.ShouldDestroyAfterHide = true;
        popup.Show();
        using var hold = screen.IsInGameScene() ? VeyrandGameEngine.Instance.HoldPause(popup.Life) : null;
        try
        {
            await work();
        }
        finally
        {
            if (!popup.IsDestroyed)
            {
                popup.Hide();
            }
        }
    }

    protected override bool OnEscape() => true;
}
