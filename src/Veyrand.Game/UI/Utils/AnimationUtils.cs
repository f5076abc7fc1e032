using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>The usual movements of the interface.</summary>
public static class AnimationUtils
{
    public const float FadeSeconds = 0.25f;

    public static Ease GetShowEase() => Ease.InSine;

    public static Ease GetHideEase() => Ease.OutSine;

    /// <summary>Lets the widget appear; a hidden one is shown first when <paramref name="enable"/>.</summary>
    public static Tween FadeIn(Widget widget, bool enable = true)
    {
        widget.Visible |= enable;
        SetBlocking(widget, true);
        widget.Opacity = 0f;
        return widget.FadeTo(1f, FadeSeconds, GetShowEase());
    }

    public static Tween FadeOut(Widget widget)
    {
        SetBlocking(widget, false);
        return widget.FadeTo(0f, FadeSeconds, GetHideEase()).OnDone(() => widget.Visible = false);
    }

    public static void CrossFade(Widget inGroup, Widget outGroup)
    {
        FadeIn(inGroup);
        FadeOut(outGroup);
    }

    /// <summary>What is going away must not catch the clicks meant for what is behind.</summary>
    public static void SetBlocking(Widget widget, bool isBlocking)
    {
        if (widget is CanvasGroup group)
        {
            group.BlocksPointer = isBlocking;
        }
    }
}
