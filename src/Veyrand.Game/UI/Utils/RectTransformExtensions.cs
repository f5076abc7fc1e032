/*
 * Changes a Myra widget's margin one side at a time, or resets the widget so that it fills its
 * place. Each side setter copies the present margin with one value replaced, so the other three
 * sides stay as they were.
 */
using Myra.Graphics2D;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>Sets how far a widget stays away from the edges of its place.</summary>
public static class RectTransformExtensions
{
    public static void SetLeft(this Widget widget, int left) => widget.Margin = widget.Margin with { Left = left };

    public static void SetRight(this Widget widget, int right) => widget.Margin = widget.Margin with { Right = right };

    public static void SetTop(this Widget widget, int top) => widget.Margin = widget.Margin with { Top = top };

    public static void SetBottom(this Widget widget, int bottom) => widget.Margin = widget.Margin with { Bottom = bottom };

    /// <summary>
    /// Stretching takes hold only where no fixed size is set, so width and height are cleared too;
    /// margins set earlier are lost.
    /// </summary>
    public static void FillSpace(this Widget widget)
    {
        widget.Margin = new Thickness(0);
        widget.HorizontalAlignment = HorizontalAlignment.Stretch;
        widget.VerticalAlignment = VerticalAlignment.Stretch;
        (widget.Width, widget.Height) = (null, null);
    }
}
