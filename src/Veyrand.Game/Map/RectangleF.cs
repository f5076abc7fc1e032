/*
 * Holds a rectangle by its corner and size, with the tests for overlap and containment that
 * placing things on the map needs.
 */
using Microsoft.Xna.Framework;

namespace Veyrand.Game.Map;

/// <summary>A rectangle that needs parts of pixels.</summary>
public readonly record struct RectangleF(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;

    public float Bottom => Y + Height;

    public Vector2 Center => new(X + (Width / 2f), Y + (Height / 2f));

    /// <summary>
    /// Walks the points four times and throws when there are none.
    /// </summary>
    public static RectangleF Around(IReadOnlyCollection<(float X, float Y)> points)
    {
        var (left, top) = (points.Min(point => point.X), points.Min(point => point.Y));
        return new RectangleF(left, top, points.Max(point => point.X) - left, points.Max(point => point.Y) - top);
    }

    /// <summary>
    /// Edges count as inside, so a rectangle of no size serves to test a single point.
    /// </summary>
    public bool Contains(RectangleF other) => other.X >= X && other.Y >= Y && other.Right <= Right && other.Bottom <= Bottom;

    /// <summary>How large the part is that both have in common.</summary>
    public float GetSharedArea(RectangleF other) =>
        Math.Max(0f, Math.Min(Right, other.Right) - Math.Max(X, other.X)) * Math.Max(0f, Math.Min(Bottom, other.Bottom) - Math.Max(Y, other.Y));

    /// <summary>
    /// Rectangles that merely touch do not intersect.
    /// </summary>
    public bool Intersects(RectangleF other) => other.X < Right && other.Right > X && other.Y < Bottom && other.Bottom > Y;

    public RectangleF Grow(float x, float y) => new(X - x, Y - y, Width + (2f * x), Height + (2f * y));
}
