using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>Something under way, and how far it has come.</summary>
public sealed class InProgressCell : OrvantaComponent
{
    public Button CellButton;
    public RichLabel Label;
    public RichLabel ProgressLabel;
    public CorgiProgressBar ProgressBar;

    public void SetInProgress(string label, int progress)
    {
        Label.Text = label;
        ProgressBar.UpdateBar(progress, 0f, 100f, false);
        ProgressLabel.Text = GetString("common_percent", Math.Clamp(progress, 0, 100));
    }

    /// <summary>What a click does; null for a row that leads nowhere.</summary>
    public void SetAction(Action onClick)
    {
        CellButton.Enabled = onClick != null;
        CellButton.RemoveAllListeners();
        CellButton.Clicked += onClick;
    }
}
