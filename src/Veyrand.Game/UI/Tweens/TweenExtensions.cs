/*
 * Starts tweens that carry a widget's property from its present value to a target. Each method
 * captures the start value when called and gives Run a lambda that interpolates from it by eased
 * progress. Run registers it with the tweens of Stage.Current under a property name, which cancels
 * an earlier tween of that name on the same widget. Different names run side by side, so a fade
 * and a move can overlap.
 */
using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>Moves one property of a widget from where it is now.</summary>
public static class TweenExtensions
{
    /// <summary>
    /// Tweens.IsScaling looks for this name, so scale tweens must be registered under it.
    /// </summary>
    internal const string Scale = "scale";

    public static Tween FadeTo(this Widget widget, float opacity, float seconds, Ease ease = Ease.Linear)
    {
        // Read now, not when a delay set by After ends; changes made in between are overwritten.
        var from = widget.Opacity;
        // The clamp is needed because the Back eases leave the range 0 to 1.
        return Run(widget, "opacity", seconds, ease, t => widget.Opacity = Math.Clamp(from + ((opacity - from) * t), 0f, 1f));
    }

    public static Tween ScaleTo(this Widget widget, float scale, float seconds, Ease ease = Ease.Linear) =>
        widget.ScaleTo(new Vector2(scale), seconds, ease);

    /// <summary>Scales about the widget's middle, unless its TransformOrigin says otherwise.</summary>
    public static Tween ScaleTo(this Widget widget, Vector2 scale, float seconds, Ease ease = Ease.Linear)
    {
        var from = widget.Scale;
        return Run(widget, Scale, seconds, ease, t => widget.Scale = Vector2.LerpPrecise(from, scale, t));
    }

    /// <summary>Turns to so many degrees.</summary>
    public static Tween RotateTo(this Widget widget, float degrees, float seconds, Ease ease = Ease.Linear)
    {
        var from = widget.Rotation;
        // Takes no shorter way round: from 350 to 10 it turns back through 340 degrees.
        return Run(widget, "rotation", seconds, ease, t => widget.Rotation = from + ((degrees - from) * t));
    }

    /// <summary>Moves to this offset from the widget's place in the layout.</summary>
    public static Tween MoveTo(this Widget widget, int left, int top, float seconds, Ease ease = Ease.Linear)
    {
        var from = new Vector2(widget.Left, widget.Top);
        // Both axes share one name, so a new move replaces the old one whole.
        return Run(widget, "position", seconds, ease, t =>
        {
            // Rounds from the fixed start each time, so errors don't add up over the frames.
            widget.Left = (int)MathF.Round(from.X + ((left - from.X) * t));
            widget.Top = (int)MathF.Round(from.Y + ((top - from.Y) * t));
        });
    }

    public static Tween ColorTo(this Picture picture, Rgba color, float seconds, Ease ease = Ease.Linear)
    {
        var from = picture.Color;
        return Run(picture, "color", seconds, ease, t => picture.Color = ColorUtils.Lerp(from, color, t));
    }

    public static Tween ColorTo(this RichLabel label, Rgba color, float seconds, Ease ease = Ease.Linear)
    {
        var from = label.Color;
        return Run(label, "color", seconds, ease, t => label.Color = ColorUtils.Lerp(from, color, t));
    }

    private static Tween Run(Widget widget, string property, float seconds, Ease ease, Action<float> apply) =>
        Stage.Current.Tweens.Run(widget, property, seconds, ease, apply);
}
