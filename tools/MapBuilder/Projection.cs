using Veyrand.Core.Realm;

namespace Veyrand.MapBuilder;

/// <summary>
/// A conformal conic projection: shapes stay true from Ireland to Japan, and the north is not blown up.
/// Its result is in pixels of the sheet, which covers the Asia window of the map's plane.
/// </summary>
public static class Projection
{
    private const double Cone = 0.45;
    private const double MiddleLongitude = 22;
    private const double West = -0.42;
    private const double North = -0.90;
    private const double Span = 1.78;

    public static (double X, double Y) ToSheet(double longitude, double latitude)
    {
        var radius = Math.Pow(Math.Tan((Math.PI / 4) - (latitude * Math.PI / 360)), Cone) / Cone;
        var angle = Cone * (longitude - MiddleLongitude) * Math.PI / 180;
        var scale = Sheet.Width / Span;
        return (((radius * Math.Sin(angle)) - West) * scale, ((radius * Math.Cos(angle)) + North) * scale);
    }

    public static (double Longitude, double Latitude) FromSheet(double x, double y)
    {
        var scale = Sheet.Width / Span;
        var east = (x / scale) + West;
        var south = (y / scale) - North;
        var radius = Math.Sqrt((east * east) + (south * south)) * Cone;
        var angle = Math.Atan2(east, south);
        return (MiddleLongitude + (angle / Cone * 180 / Math.PI), 90 - (Math.Atan(Math.Pow(radius, 1 / Cone)) * 360 / Math.PI));
    }

    public static (double X, double Y) ToPlane(double x, double y) =>
        (MapPlane.Asia.X + (x / Sheet.Width * MapPlane.Asia.Width), MapPlane.Asia.Top - (y / Sheet.Height * MapPlane.Asia.Height));
}
