namespace Veyrand.Game.UI;

/// <summary>A dialog that answers true for its confirm button and false however else it ends.</summary>
public abstract class YesOrNoPopup : GamePopup
{
    private readonly Answer<bool> selectionTask = new(false);

    public new Task<bool> Show()
    {
        base.Show();
        return selectionTask.Ask();
    }

    public void OnConfirmClick()
    {
        base.Hide();
        selectionTask.Give(true);
    }

    public override void Hide()
    {
        base.Hide();
        selectionTask.Dismiss();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        selectionTask.Dismiss();
    }
}
