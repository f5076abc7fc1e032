/*
 * Shows a message, fades it in and hides it after a delay. SetText starts the cycle and a click
 * cuts it short; both go through HideAfter, which replaces any hiding still pending.
 */
using Veyrand.Core.Foundation;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>A short message that goes away by itself, or at once when it is clicked.</summary>
public class Toast : OrvantaComponent
{
    private Tween hiding;

    public CanvasGroup CanvasGroup;
    public RichLabel Label;
    public Button Button;
    public float ToastDurationInS = 3f;
    public bool ShouldDestroy = true;

    /// <summary>The toast has faded out.</summary>
    public event Action ToastHiddenEvent;

    public void SetText(string text)
    {
        Label.Text = (text ?? "").FromHtmlComplete();
        SetActive(true);
        AnimationUtils.FadeIn(CanvasGroup);
        HideAfter(ToastDurationInS);
        // A toast may be used again, and without this each SetText would add another OnClicked.
        Button.RemoveAllListeners();
        Button.Clicked += OnClicked;
    }

    /// <summary>A click closes the toast.</summary>
    protected virtual void OnClicked()
    {
        AnimationUtils.SetBlocking(CanvasGroup, false);
        VeyrandWindow.Current.Pointer.HastyClicks.Begin();
        HideAfter(0f);
    }

    private void HideAfter(float seconds)
    {
        hiding?.Cancel();
        // Taking the smaller value means that hiding never brightens a toast clicked while still
        // fading in.
        hiding = Stage.Current.Tweens.Run(
            this, "hide", AnimationUtils.FadeSeconds, AnimationUtils.GetHideEase(), t => CanvasGroup.Opacity = Math.Min(CanvasGroup.Opacity, 1f - t))
            .After(seconds)
            .OnDone(() =>
            {
                // Listeners are told first, while the toast is still active and not yet destroyed.
                ToastHiddenEvent?.Invoke();
                SetActive(false);
                if (ShouldDestroy)
                {
                    Destroy();
                }
            });
    }

    protected override void OnDestroyed() => hiding?.Cancel();
}
