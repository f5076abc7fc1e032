/*
 * Lays visible children out left to right; measuring and arranging both call GetPlaces afresh with
 * their own width, so size and positions follow one rule.
 */
using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>A name with what belongs right behind it, such as its quill. The name comes first, and gets smaller before it pushes anything out.</summary>
public sealed class NameRow : Container
{
    public int Spacing { get; set; } = 4;

    protected override Point InternalMeasure(Point availableSize)
    {
        var places = GetPlaces(availableSize.X);
        // The last right edge leaves out the trailing gap; without the empty check, the index and
        // Max would throw.
        return places.Count == 0 ? Point.Zero : new Point(places[^1].Place.Right, places.Max(place => place.Place.Height));
    }

    protected override void InternalArrange()
    {
        var bounds = ActualBounds;
        foreach (var (child, place) in GetPlaces(bounds.Width))
        {
            child.Arrange(new Rectangle(bounds.X + place.X, bounds.Y, place.Width, bounds.Height));
        }
    }

    private List<(Widget Child, Rectangle Place)> GetPlaces(int available)
    {
        var places = new List<(Widget Child, Rectangle Place)>();
        var children = ChildrenCopy.Where(child => child.Visible).ToList();
        // Width left for the first child once the others and their gaps are taken: 300 available
        // with one 20-wide follower and spacing 4 leaves 276.
        var room = available - children.Skip(1).Sum(child => child.Measure(new Point(available, 100_000)).X + Spacing);
        var x = 0;
        foreach (var child in children)
        {
            // Room can go negative when the followers alone are too wide, hence the floor at 0.
            var size = child.Measure(new Point(x == 0 ? Math.Max(0, room) : available, 100_000));
            places.Add((child, new Rectangle(x, 0, size.X, size.Y)));
            x += size.X + Spacing;
        }

        return places;
    }
}
