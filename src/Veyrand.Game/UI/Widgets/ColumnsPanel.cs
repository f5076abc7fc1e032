using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>Sets its children one below the other from the upper right corner, and begins a new column to the left where they no longer fit.</summary>
public sealed class ColumnsPanel : Container
{
    public int Spacing { get; set; } = 12;

    protected override Point InternalMeasure(Point availableSize)
    {
        var size = Point.Zero;
        foreach (var (_, place) in GetPlaces(availableSize.Y))
        {
            size = new Point(Math.Max(size.X, -place.X), Math.Max(size.Y, place.Bottom));
        }

        return size;
    }

    protected override void InternalArrange()
    {
        var bounds = ActualBounds;
        foreach (var (child, place) in GetPlaces(bounds.Height))
        {
            child.Arrange(new Rectangle(bounds.Right + place.X, bounds.Y + place.Y, place.Width, place.Height));
        }
    }

    /// <summary>Places counted from the upper right corner.</summary>
    private IEnumerable<(Widget Child, Rectangle Place)> GetPlaces(int available)
    {
        var (x, y, wide) = (0, 0, 0);
        foreach (var child in ChildrenCopy.Where(child => child.Visible))
        {
            var size = child.Measure(new Point(100_000, 100_000));
            if (y > 0 && y + size.Y > available)
            {
                (x, y, wide) = (x - wide - Spacing, 0, 0);
            }

            yield return (child, new Rectangle(x - size.X, y, size.X, size.Y));
            y += size.Y + Spacing;
            wide = Math.Max(wide, size.X);
        }
    }
}
