namespace Veyrand.Game.UI;

/// <summary>A panel that rises from the lower edge over a dimmed background, and can be opened again and again.</summary>
public abstract class GameBottomSheet : GameDialog
{
    private const float FadeSeconds = 0.15f;
    private const int Rise = 120;

    /// <summary>Raised as soon as the sheet begins to close.</summary>
    public event Action OnHidden;

    public virtual void Show()
    {
        TakeInput();
        if (ScrimGroup != null)
        {
            ScrimGroup.Visible = true;
            ScrimGroup.Opacity = 0f;
            ScrimGroup.FadeTo(1f, FadeSeconds, AnimationUtils.GetShowEase());
        }

        CanvasGroup.Visible = true;
        CanvasGroup.Opacity = 0f;
        CanvasGroup.FadeTo(1f, FadeSeconds, AnimationUtils.GetShowEase());
        CanvasGroup.Top = Rise;
        CanvasGroup.MoveTo(CanvasGroup.Left, 0, FadeSeconds, Ease.OutSine);
    }

    public virtual void Hide(bool animate)
    {
        ReleaseInput();
        if (animate)
        {
            ScrimGroup?.FadeTo(0f, FadeSeconds, AnimationUtils.GetHideEase());
            CanvasGroup.MoveTo(CanvasGroup.Left, Rise, FadeSeconds, Ease.InSine);
            CanvasGroup.FadeTo(0f, FadeSeconds, AnimationUtils.GetHideEase()).OnDone(() => SetActive(false));
        }
        else
        {
            SetActive(false);
        }

        OnHidden?.Invoke();
    }

    public override void OnCloseClick() => Hide(true);
}
