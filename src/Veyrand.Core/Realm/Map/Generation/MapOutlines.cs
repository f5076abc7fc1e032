/*
 * Merges the cells of a province and bends the merged outline into rings of whole steps, and turns
 * such rings back into shapes. Trace unites the cells and walks each ring side by side, while Bend
 * cuts a side into short stretches and shifts every point by noise. The shift depends only on the
 * point and the settings, so provinces traced separately still meet along their common border.
 */
using NetTopologySuite.Algorithm.Construct;
using NetTopologySuite.Geometries;
using NetTopologySuite.Geometries.Utilities;
using NetTopologySuite.Operation.OverlayNG;
using NetTopologySuite.Simplify;

namespace Veyrand.Core.Realm;

/// <summary>Turns the straight sides of cells into coasts and borders that look grown. Two neighbours get the very same points.</summary>
internal sealed class MapOutlines(MapGeneratorSettings settings)
{
    /// <summary>
    /// The longest stretch of a side, in pixels, between two points that are bent.
    /// </summary>
    private const double Step = 1.5;

    /// <summary>How far a wave moves a point, in its own lengths: so little that the plane bends but never folds.</summary>
    private const double Sway = 0.36;

    private static readonly GeometryFactory Factory = new();

    /// <summary>
    /// Wavelengths in pixels. The position in the array also picks the noise seed, so reordering
    /// them changes the coasts.
    /// </summary>
    private readonly float[] waves = settings.Quality == MapGeneratorSettings.MapQuality.Final ? [9f, 17f, 30f, 52f, 90f, 170f] : [90f, 170f];

    /// <summary>The outline in pixels of the sheet.</summary>
    public static Geometry ToShape(int[][][] pieces)
    {
        var shape = Factory.CreateMultiPolygon([.. pieces.Select(rings => Factory.CreatePolygon(ToRing(rings[0]), [.. rings.Skip(1).Select(ToRing)]))]);
        // Bending and rounding can make a ring touch or cross itself, hence the repair.
        return shape.IsValid ? shape : GeometryFixer.Fix(shape);
    }

    /// <summary>The point that lies deepest in the land.</summary>
    public static Coordinate FindMiddle(int[][][] pieces) => MaximumInscribedCircle.GetCenter(ToShape(pieces), 4).Coordinate;

    public int[][][] Trace(List<MapCell> cells)
    {
        // CoverageUnion expects cells that share their edges exactly and don't overlap.
        var whole = CoverageUnion.Union(Factory.BuildGeometry(cells.Select(cell => cell.Shape))).Normalized();
        return [.. PolygonExtracter.GetPolygons(whole).Cast<Polygon>().Select(piece => piece.Holes.Prepend(piece.Shell).Select(Trace).ToArray())];
    }

    /// <summary>
    /// Stored rings don't repeat their first point, but a LinearRing must be closed, so the first
    /// pair is appended again.
    /// </summary>
    private static LinearRing ToRing(int[] steps) => Factory.CreateLinearRing(
        [
            .. steps.Chunk(2)
                .Append(steps[..2])
                .Select(point => new Coordinate(point[0] / (double)GeneratedLand.StepsPerPixel, point[1] / (double)GeneratedLand.StepsPerPixel)),
        ]);

    private int[] Trace(LinearRing ring)
    {
        var corners = ring.Coordinates;
        // Each side is bent from its lesser corner and reversed if need be, so two provinces that
        // walk it in opposite directions get the same points. The last point is dropped because
        // the next side begins with it. Pixels become quarter steps: 10.3 is stored as 41.
        return [.. corners.Zip(corners.Skip(1))
            .SelectMany(
                side => (side.First.CompareTo(side.Second) < 0 ? Bend(side.First, side.Second) : Enumerable.Reverse(Bend(side.Second, side.First))).SkipLast(1))
            .SelectMany(point => new[] { point.X, point.Y })
            .Select(value => (int)Math.Round(value * GeneratedLand.StepsPerPixel))];
    }

    private Coordinate[] Bend(Coordinate from, Coordinate to)
    {
        // A side of 10 pixels gives 6 + 1 = 7 stretches and so 8 points with the end.
        var count = (int)(from.Distance(to) / Step) + 1;
        var side = new LineSegment(from, to);
        var line = Factory.CreateLineString([.. Enumerable.Range(0, count).Select(i => side.PointAlong(i / (double)count)).Append(to).Select(Bend)]);
        // Thins out points that matter less than a quarter pixel, one stored step. The ends stay,
        // so adjoining sides still join.
        return DouglasPeuckerSimplifier.Simplify(line, 0.25).Coordinates;
    }

    private Coordinate Bend(Coordinate point)
    {
        var (x, y) = (point.X, point.Y);
        // Each wave starts from the point as the earlier ones left it, and y already uses the new
        // x, so the order matters.
        foreach (var (i, wave) in waves.Index())
        {
            x += Sway * wave * MapNoise.Value((float)x / wave, (float)y / wave, settings.Seed + 1000 + i);
            y += Sway * wave * MapNoise.Value((float)x / wave, (float)y / wave, settings.Seed + 2000 + i);
        }

        return new Coordinate(x, y);
    }
}
