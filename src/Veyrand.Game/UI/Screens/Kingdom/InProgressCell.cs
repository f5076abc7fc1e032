namespace Veyrand.Game;

/// <summary>Something under way, and how far it has come.</summary>
public sealed class InProgressCell : OrvantaComponent
{
    public Button CellButton;
    public RichLabel Label;
    public CorgiProgressBar ProgressBar;

    public void SetInProgress(string label, int progress)
    {
        Label.Text = label;
        ProgressBar.UpdateBar(progress, 0f, 100f, false);
    }
}
