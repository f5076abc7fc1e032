/*
 * Shows part of one child and moves it by an offset along one axis. Layout measures the child
 * without a real limit on that axis, which gives ContentLength and so MaxOffset; rendering then
 * shows or hides the bar by it. Wheel, drag, bar and the scroll methods end in the Offset setter,
 * which clamps, moves the child and raises Scrolled. Glides run as a tween named "scroll", which a
 * drag or ScrollToTop cancels.
 */
using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>A window onto content taller than itself: it moves by wheel, by drag and by its bar.</summary>
public class ScrollView : Container, IScrollTarget
{
    private const int WheelStep = 160;
    private const int Endless = 1_000_000;
    private const int BarWidth = 14;

    private readonly ScrollBar bar;
    private float offset;
    private float velocity;
    private Rectangle lastBounds;

    public ScrollView()
    {
        ClipToBounds = true;
        bar = new ScrollBar(this) { HorizontalAlignment = HorizontalAlignment.Stretch, VerticalAlignment = VerticalAlignment.Stretch };
    }

    /// <summary>The content was moved, by whomever.</summary>
    public event Action Scrolled;

    /// <summary>True while the content is wider than the view and moves sideways.</summary>
    public bool IsHorizontal { get; set; }

    /// <summary>True hides the line of text that its lower edge cuts through, until the content is moved.</summary>
    public bool EndsBetweenLines { get; set; }

    /// <summary>Units between the content's beginning and the view's.</summary>
    public float Offset
    {
        get => offset;
        set
        {
            var target = Math.Clamp(value, 0f, MaxOffset);
            if (target != offset || Content == null)
            {
                offset = target;
                Place();
                Scrolled?.Invoke();
            }
        }
    }

    public float MaxOffset => Math.Max(0, ContentLength - ViewLength);

    /// <summary>1 at the beginning, 0 at the end.</summary>
    public float NormalizedPosition
    {
        get => MaxOffset > 0f ? 1f - (offset / MaxOffset) : 1f;
        set
        {
            // Layout comes first, so that MaxOffset counts content added just now; otherwise 0
            // would lead to the old end.
            Desktop?.UpdateLayout();
            Offset = (1f - value) * MaxOffset;
        }
    }

    public bool CanScroll => MaxOffset > 0f;

    internal int ViewLength => IsHorizontal ? ActualBounds.Width : ActualBounds.Height;

    internal int ContentLength { get; private set; }

    protected Widget Content => Widgets.FirstOrDefault(widget => widget != bar);

    public void ScrollToTop()
    {
        Stage.Current.Tweens.Cancel(this, "scroll");
        Offset = 0f;
    }

    /// <summary>Goes to the end, also of what was added just now.</summary>
    public void ScrollToBottom() => NormalizedPosition = 0f;

    /// <summary>Moves just as far as needed to show a part of the content.</summary>
    public void ScrollTo(Widget part)
    {
        Desktop?.UpdateLayout();
        var start = IsHorizontal
            ? part.ToGlobal(part.Bounds.Location).X - ToGlobal(ActualBounds.Location).X
            : part.ToGlobal(part.Bounds.Location).Y - ToGlobal(ActualBounds.Location).Y;
        var from = start / UiResources.PixelsPerUnit;
        var length = IsHorizontal ? part.Bounds.Width : part.Bounds.Height;
        // A part that begins before the view is brought to its start, one that ends past it to its
        // end: from 350 with a length of 100 in a view of 400 adds 50.
        if (from < 0f)
        {
            Offset += from;
        }
        else if (from + length > ViewLength)
        {
            Offset += from + length - ViewLength;
        }
    }

    // The wheel turns it in the gaps between its rows too.
    public override bool InputFallsThrough(Point localPosition) => !CanScroll && base.InputFallsThrough(localPosition);

    /// <summary>
    /// Counts from where the content is now, not from where a running glide was heading; one notch
    /// at 400 leads to 240.
    /// </summary>
    public void OnWheel(float notches) => Glide(offset - (notches * WheelStep), 0.16f);

    public void OnScrollDragged(Point windowDelta)
    {
        Stage.Current.Tweens.Cancel(this, "scroll");
        var delta = (IsHorizontal ? windowDelta.X : windowDelta.Y) / UiResources.PixelsPerUnit;
        // A smoothed speed in units per drag event, so that one jerky event doesn't decide the
        // glide: 10 followed by a delta of 20 gives 14.
        velocity = (velocity * 0.6f) + (delta * 0.4f);
        Offset -= delta;
    }

    public void OnScrollReleased()
    {
        // Slower releases stay where they are; a velocity of 14 glides on by 196 units, the way
        // the drag went.
        if (Math.Abs(velocity) > 3f)
        {
            Glide(offset - (velocity * 14f), 0.5f);
        }

        velocity = 0f;
    }

    public override void InternalRender(RenderContext context)
    {
        // Added at the first render that needs it and only hidden afterwards; Content skips it, as
        // it is a child too.
        if (CanScroll && bar.Parent == null)
        {
            Widgets.Add(bar);
        }

        bar.Visible = CanScroll;
        if (EndsBetweenLines && CanScroll && offset == 0f)
        {
            var end = ToGlobal(new Point(0, ActualBounds.Bottom)).Y;
            // The highest line start among the visible labels decides, so that texts side by side
            // end together. Without a visible label it is the lower edge itself, and nothing more
            // is hidden.
            var start = Content.SelfAndDescendants().OfType<RichLabel>().Where(label => label.Visible).Min(label => (int?)label.GetStartOfLineAt(end)) ?? end;
            var scissor = context.Scissor;
            context.Scissor = scissor with { Height = Math.Max(0, Math.Min(scissor.Bottom, start) - scissor.Y) };
        }

        base.InternalRender(context);
    }

    protected override Point InternalMeasure(Point availableSize)
    {
        if (Content is not { } content)
        {
            return Point.Zero;
        }

        var size = content.Measure(IsHorizontal ? new Point(Endless, availableSize.Y) : new Point(availableSize.X, Endless));
        return new Point(Math.Min(size.X, availableSize.X), Math.Min(size.Y, availableSize.Y));
    }

    protected override void InternalArrange()
    {
        var bounds = ActualBounds;
        if (Content is { } content)
        {
            // Measured again at the width or height really given, since text may wrap differently
            // there. ContentLength has to be set before MaxOffset is read below.
            var size = content.Measure(IsHorizontal ? new Point(Endless, bounds.Height) : new Point(bounds.Width, Endless));
            ContentLength = IsHorizontal ? size.X : size.Y;
            content.Arrange(IsHorizontal
                ? new Rectangle(bounds.X, bounds.Y, Math.Max(size.X, bounds.Width), bounds.Height)
                : new Rectangle(bounds.X, bounds.Y, bounds.Width, Math.Max(size.Y, bounds.Height)));
        }

        if (bar.Parent != null)
        {
            bar.Arrange(IsHorizontal
                ? new Rectangle(bounds.X, bounds.Bottom - BarWidth, bounds.Width, BarWidth)
                : new Rectangle(bounds.Right - BarWidth, bounds.Y, BarWidth, bounds.Height));
        }

        // True after a resize or when the content shrank. The field is written directly because
        // the setter does nothing for an unchanged offset, while the child has to be placed anew.
        if (lastBounds != bounds || offset > MaxOffset)
        {
            lastBounds = bounds;
            offset = Math.Clamp(offset, 0f, MaxOffset);
            Place();
            Scrolled?.Invoke();
        }
    }

    private void Glide(float target, float seconds)
    {
        var from = offset;
        // Clamped before the tween starts, so that the easing ends softly at the edge instead of
        // running into it.
        target = Math.Clamp(target, 0f, MaxOffset);
        Stage.Current.Tweens.Run(this, "scroll", seconds, Ease.OutSine, t => Offset = from + ((target - from) * t));
    }

    /// <summary>
    /// Only the shown position is rounded; offset keeps its fraction, so slow drags still add up.
    /// </summary>
    private void Place()
    {
        if (Content is not { } content)
        {
            return;
        }

        // Whole pixels, so that letters stay sharp while they move.
        var units = (int)MathF.Round(MathF.Round(offset * UiResources.PixelsPerUnit) / UiResources.PixelsPerUnit);
        if (IsHorizontal)
        {
            content.Left = -units;
        }
        else
        {
            content.Top = -units;
        }
    }
}
