using Myra.Graphics2D.UI;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>A panel that rises from the lower edge over a dimmed background, and can be opened again and again.</summary>
public abstract class GameBottomSheet : OrvantaComponent
{
    private const float FadeSeconds = 0.15f;
    private const int Rise = 120;

    private Func<bool> backHandler;

    public Widget CanvasGroup;
    public Button ScrimGroup;

    [SetByCode]
    public Widget TitleAnimation;

    /// <summary>Raised as soon as the sheet begins to close.</summary>
    public event Action OnHidden;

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
        StopListening();
        AnimationUtils.SetBlocking(Widget, false);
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

    public virtual void OnCloseClick() => Hide(true);

    protected override void OnDestroyed() => StopListening();

    private bool OnEscape()
    {
        if (!IsActive)
        {
            return false;
        }

        OnCloseClick();
        return true;
    }

    private void StopListening()
    {
        if (backHandler != null)
        {
            VeyrandWindow.Current.Keys.RemoveBackHandler(backHandler);
            backHandler = null;
        }
    }
}
