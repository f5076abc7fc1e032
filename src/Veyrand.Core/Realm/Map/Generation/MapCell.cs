using NetTopologySuite.Geometries;

namespace Veyrand.Core.Realm;

/// <summary>One of the many-cornered cells that a generated map is put together from.</summary>
internal sealed class MapCell(Polygon shape)
{
    public Polygon Shape { get; } = shape;

    public Coordinate Middle { get; } = shape.Centroid.Coordinate;

    /// <summary>The cells with which it shares a side.</summary>
    public List<MapCell> Neighbours { get; } = [];

    /// <summary>Cells of other lands that lie across a strait.</summary>
    public List<MapCell> Ferries { get; } = [];

    public bool IsLand { get; set; }

    /// <summary>0 for the largest land.</summary>
    public int Landmass { get; set; }

    public double DistanceTo(MapCell other) => Middle.Distance(other.Middle);
}
