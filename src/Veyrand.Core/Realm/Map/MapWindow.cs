namespace Veyrand.Core.Realm;

/// <summary>A rectangle of the map's plane; X and Y name its south-western corner.</summary>
public readonly record struct MapWindow(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;

    public float Top => Y + Height;

    public float CenterX => X + Width / 2f;

    public float CenterY => Y + Height / 2f;

    public bool Contains(float x, float y) => x >= X && x <= Right && y >= Y && y <= Top;
}
