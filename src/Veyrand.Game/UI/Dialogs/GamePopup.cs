/*
 * Opens and closes a popup with fades and a click sound. Show takes the input before it animates;
 * Hide gives the input back at once, but the widget is switched off, and if wanted destroyed, only
 * when the panel has faded out.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <summary>A dialog in the middle of the window over a dimmed background. Escape closes it.</summary>
public abstract class GamePopup : GameDialog
{
    /// <summary>
    /// When false, the popup is merely switched off after the fade and can be shown again.
    /// </summary>
    public bool ShouldDestroyAfterHide;

    /// <summary>The one button of a message that only wants to be read: Enter presses it.</summary>
    [SetByCode]
    public Button OkButton;

    public virtual void Show()
    {
        TakeInput();
        if (ScrimGroup != null)
        {
            AnimationUtils.FadeIn(ScrimGroup);
        }

        AnimationUtils.FadeIn(CanvasGroup);
        CanvasGroup.Scale = new Microsoft.Xna.Framework.Vector2(0.94f);
        CanvasGroup.ScaleTo(1f, AnimationUtils.FadeSeconds, Ease.OutBack);
        if (TitleAnimation != null)
        {
            TitleAnimation.Scale = new Microsoft.Xna.Framework.Vector2(0.6f, 1f);
            TitleAnimation.ScaleTo(1f, 0.4f, Ease.OutBack);
        }

        PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
    }

    public virtual void Hide()
    {
        // A second Hide during the fade, or one before Show, ends here, so fade and sound don't
        // start twice.
        if (!IsOpen)
        {
            return;
        }

        ReleaseInput();
        if (ScrimGroup is { Visible: true })
        {
            ScrimGroup.FadeTo(0f, AnimationUtils.FadeSeconds, AnimationUtils.GetHideEase());
        }

        CanvasGroup.FadeTo(0f, AnimationUtils.FadeSeconds, AnimationUtils.GetHideEase()).OnDone(() =>
        {
            SetActive(false);
            if (ShouldDestroyAfterHide)
            {
                Destroy();
            }
        });
        PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
    }

    public override void OnCloseClick() => Hide();

    protected override void Update(float seconds)
    {
        // The button is checked first, so a popup without one doesn't take the Enter press.
        if (OkButton != null && WasEnterPressed)
        {
            OkButton.Click();
        }
    }
}
