/*
 * Draws a scroll view's thumb and turns presses and drags on it into the view's Offset. It keeps
 * no scroll position of its own: the thumb's length and place are worked out from the view each
 * time. A press notes where it began, and later drags are measured from there.
 */
using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>Shows how far a view has been scrolled, and moves it when dragged.</summary>
internal sealed class ScrollBar(ScrollView view) : Widget, IPointerTarget
{
    private const int ShortestThumb = 60;

    private bool isOver;
    private Point grabbedAt;
    private float grabbedOffset;

    public bool IsDragged => true;

    private int Length => view.IsHorizontal ? ActualBounds.Width : ActualBounds.Height;

    /// <summary>
    /// On a bar of 400 units, 1600 of content give 100; 4000 would give 40, which is raised to 60.
    /// The inner Min keeps Clamp's lower bound from passing its upper one on a very short bar.
    /// </summary>
    private int ThumbLength => Math.Clamp(Length * view.ViewLength / Math.Max(1, view.ContentLength), Math.Min(ShortestThumb, Length), Length);

    public void OnPointerEntered() => isOver = true;

    public void OnPointerLeft() => isOver = false;

    public void OnPressed(Point windowPosition)
    {
        grabbedAt = windowPosition;
        var local = ToLocal(windowPosition);
        var start = ThumbStart();
        var place = view.IsHorizontal ? local.X - ActualBounds.X : local.Y - ActualBounds.Y;
        if (place < start || place > start + ThumbLength)
        {
            // A press beside the thumb first centres it under the pointer.
            view.Offset = (place - (ThumbLength / 2f)) / Math.Max(1, Length - ThumbLength) * view.MaxOffset;
        }

        // Read back after the jump, since the setter clamps it.
        grabbedOffset = view.Offset;
    }

    public void OnDragged(Point windowPosition)
    {
        var way = (view.IsHorizontal ? windowPosition.X - grabbedAt.X : windowPosition.Y - grabbedAt.Y) / UiResources.PixelsPerUnit;
        // Counted from the press, so a pointer that overshoots an end finds the thumb again on its
        // way back.
        view.Offset = grabbedOffset + (way / Math.Max(1, Length - ThumbLength) * view.MaxOffset);
    }

    public override void InternalRender(RenderContext context)
    {
        var start = (int)ThumbStart();
        var bounds = ActualBounds;
        var thumb = view.IsHorizontal
            ? new Rectangle(bounds.X + start, bounds.Y, ThumbLength, bounds.Height)
            : new Rectangle(bounds.X, bounds.Y + start, bounds.Width, ThumbLength);
        UiResources.Theme.GetSurface(isOver ? "scroll-thumb-over" : "scroll-thumb").Draw(context, thumb, Color.White);
    }

    private float ThumbStart() => view.MaxOffset > 0f ? view.Offset / view.MaxOffset * (Length - ThumbLength) : 0f;
}
