/*
 * Shows one Notice as a button with a picture and a chip, and passes clicks on to it; SetNotice
 * must come before the first click.
 */
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>A notice as a medal at the window's edge.</summary>
public sealed class NoticeButton : OrvantaComponent
{
    private Notice notice;

    public Button Button;
    public Picture Icon;
    public Chip Chip;

    public void SetNotice(Notice notice)
    {
        this.notice = notice;
        // Undoes the disabling by OnClick when the button gets a notice again.
        Button.Enabled = true;
        Button.Look = notice.IsUrgent ? "notice-urgent" : "notice";
        Button.Tooltip = notice.Hint;
        Icon.Sprite = notice.Picture;
        Chip.Visible = notice.HasChip || notice.Count > 0;
        Chip.Text = notice.Count > 0 ? $"{notice.Count}" : "!";
    }

    public void OnClick()
    {
        // Disabled before the action runs, so that a second click cannot start it again.
        Button.Enabled = !notice.IsUniqueClick;
        notice.Click();
    }

    /// <summary>Draws the eye to a new one.</summary>
    public void Arrive()
    {
        // Starting values for the two animations below.
        Widget.Opacity = 0f;
        Widget.Scale = new Microsoft.Xna.Framework.Vector2(1.7f);
        Widget.FadeTo(1f, 0.3f);
        Widget.ScaleTo(1f, 0.45f, Ease.OutBack);
    }
}
