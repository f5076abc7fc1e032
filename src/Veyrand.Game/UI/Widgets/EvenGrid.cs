/*
 * Measuring and arranging both take their places from GetPlaces, so the height asked for fits the
 * rows as long as the width stays the same. The grid claims the full width offered and is as high
 * as its last row's bottom, or 0 with no visible child.
 */
using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>Sets its children in columns of the same width, row by row; hidden ones take no place.</summary>
public sealed class EvenGrid : Container
{
    public int Columns { get; set; } = 2;

    public int Spacing { get; set; } = 12;

    protected override Point InternalMeasure(Point availableSize)
    {
        var places = GetPlaces(availableSize.X).ToList();
        return new Point(availableSize.X, places.Count == 0 ? 0 : places.Max(place => place.Place.Bottom));
    }

    protected override void InternalArrange()
    {
        var bounds = ActualBounds;
        foreach (var (child, place) in GetPlaces(bounds.Width).ToList())
        {
            child.Arrange(new Rectangle(bounds.X + place.X, bounds.Y + place.Y, place.Width, place.Height));
        }
    }

    private IEnumerable<(Widget Child, Rectangle Place)> GetPlaces(int available)
    {
        // Columns must be at least 1. A width of 300 with two columns and a spacing of 12 gives
        // 144 each.
        var width = (available - (Spacing * (Columns - 1))) / Columns;
        var y = 0;
        foreach (var row in ChildrenCopy.Where(child => child.Visible).Chunk(Columns))
        {
            // The tallest child sets the height for its whole row.
            var height = row.Max(child => child.Measure(new Point(width, 100_000)).Y);
            for (var i = 0; i < row.Length; i++)
            {
                yield return (row[i], new Rectangle(i * (width + Spacing), y, width, height));
            }

            y += height + Spacing;
        }
    }
}
