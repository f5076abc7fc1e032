using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>A dialog in the middle of the window over a dimmed background. Escape closes it.</summary>
public abstract class GamePopup : OrvantaComponent
{
    private Func<bool> backHandler;

    /// <summary>The panel itself.</summary>
    public Widget CanvasGroup;

    /// <summary>The dimmed layer behind the panel; a click on it closes the dialog.</summary>
    public Button ScrimGroup;

    /// <summary>Plays each time the dialog opens.</summary>
    [SetByCode]
    public Widget TitleAnimation;

    public bool ShouldDestroyAfterHide;

    /// <summary>True from <see cref="Show"/> until <see cref="Hide"/>.</summary>
    public bool IsOpen => backHandler != null;

    /// <summary>Enter counts for the topmost dialog alone, and only once it can be read: not the press that opened it.</summary>
    protected bool WasEnterPressed =>
        CanvasGroup.Opacity >= 1f && VeyrandWindow.Current.Keys.IsTopmost(backHandler) && VeyrandWindow.Current.Keys.TakePress(Keys.Enter);

    public virtual void Show()
    {
        SetActive(true);
        AnimationUtils.SetBlocking(Widget, true);
        if (backHandler == null)
        {
            backHandler = OnEscape;
            VeyrandWindow.Current.Keys.AddBackHandler(backHandler);
            VeyrandWindow.Current.Keys.TakeKeyboard();
        }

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
        if (!IsOpen)
        {
            return;
        }

        StopListening();
        AnimationUtils.SetBlocking(Widget, false);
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

    /// <summary>Bound to what dismisses the dialog: the dimmed background, a close button, Escape.</summary>
    public virtual void OnCloseClick() => Hide();

    /// <summary>Answers true when the key was used up; a dialog that must be answered does nothing else.</summary>
    protected virtual bool OnEscape()
    {
        if (!IsActive)
        {
            return false;
        }

        OnCloseClick();
        return true;
    }

    protected override void OnDestroyed() => StopListening();

    private void StopListening()
    {
        if (backHandler != null)
        {
            VeyrandWindow.Current.Keys.RemoveBackHandler(backHandler);
            backHandler = null;
        }
    }
}
