using NetTopologySuite.Triangulate.Polygon;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Realm;

/// <content>The shapes of a generated map follow from its provinces' outlines.</content>
public sealed partial class MapShapes
{
    /// <summary>Borders are cut into lines no longer than this, so that those out of view can be left out.</summary>
    private const int MostPointsInALine = 200;

    private MapShapes(IReadOnlyList<MapProvince> provinces)
    {
        (Width, Height, Plane) = (GeneratedLand.SheetWidth, GeneratedLand.SheetHeight, MapPlane.Whole);
        var rings = provinces.SelectMany(
            province => province.Land.Pieces.SelectMany(piece => piece), (province, ring) => new Ring((byte)province.UniqueId, ToPoints(ring)))
            .ToList();
        var fills = new Fill[provinces.Count + 1];
        Parallel.ForEach(provinces, province => fills[province.UniqueId] = Triangulate(province.Land));
        Details = [new Detail([.. FindLines(rings)], fills)];
        rows = FindRows(rings);
    }

    /// <summary>The shapes of the content's map, or those of the map that was generated in its place.</summary>
    public static MapShapes Of(IWorldMap map, string contentPath) => map.GeneratedFrom == null ? Load(contentPath) : new MapShapes(map.Provinces);

    private static (float X, float Y)[] ToPoints(int[] ring) =>
        [.. ring.Chunk(2).Append(ring[..2]).Select(point => (point[0] / (float)GeneratedLand.StepsPerPixel, point[1] / (float)GeneratedLand.StepsPerPixel))];

    private static Fill Triangulate(GeneratedLand land)
    {
        var numbers = new Dictionary<(float X, float Y), int>();
        var indexes = PolygonTriangulator.Triangulate(MapOutlines.ToShape(land.Pieces)).Coordinates
            .Chunk(4)
            .SelectMany(triangle => triangle.Take(3))
            .Select(corner => ((float)corner.X, (float)corner.Y))
            .Select(corner => numbers.TryAdd(corner, numbers.Count) ? numbers.Count - 1 : numbers[corner])
            .ToArray();
        return new Fill([.. numbers.Keys], indexes);
    }

    /// <summary>A neighbour runs along the same points the other way round; where nobody does, there is water.</summary>
    private static IEnumerable<Line> FindLines(List<Ring> rings)
    {
        var owners = rings.SelectMany(ring => ring.Sides, (ring, side) => (side, ring.Owner)).DistinctBy(pair => pair.side).ToDictionary();
        foreach (var ring in rings)
        {
            var beside = ring.Sides.Select(side => owners.GetValueOrDefault((side.To, side.From))).ToArray();
            for (int start = 0, end = 1; end <= beside.Length; end++)
            {
                if (end == beside.Length || beside[end] != beside[start] || end - start == MostPointsInALine)
                {
                    if (beside[start] < ring.Owner)
                    {
                        yield return new Line(ring.Owner, beside[start], ring.Points[start..(end + 1)]);
                    }

                    start = end;
                }
            }
        }
    }

    private (int Start, byte Province)[][] FindRows(List<Ring> rings)
    {
        var crossings = Enumerable.Range(0, Height).Select(_ => new List<(int X, byte Owner)>()).ToArray();
        foreach (var ring in rings)
        {
            foreach (var (from, to) in ring.Sides.Select(side => side.From.Y < side.To.Y ? side : (side.To, side.From)))
            {
                for (var row = Math.Max(0, (int)MathF.Ceiling(from.Y - 0.5f)); row < Height && row + 0.5f < to.Y; row++)
                {
                    crossings[row].Add(((int)MathF.Round(float.Lerp(from.X, to.X, (row + 0.5f - from.Y) / (to.Y - from.Y))), ring.Owner));
                }
            }
        }

        // A province is entered and left by turns; where one ends and the next begins, the beginning counts.
        return [.. crossings.Select(row => row.GroupBy(crossing => crossing.Owner)
            .SelectMany(own => own.Select(crossing => crossing.X).Order().Chunk(2).Where(run => run[0] < run[1]), (own, run) => (Run: run, Owner: own.Key))
            .OrderBy(run => run.Run[0])
            .SelectMany(run => new[] { (run.Run[0], run.Owner), (run.Run[1], (byte)0) })
            .ToArray())];
    }

    private sealed record Ring(byte Owner, (float X, float Y)[] Points)
    {
        public IEnumerable<((float X, float Y) From, (float X, float Y) To)> Sides => Points.Zip(Points.Skip(1));
    }
}
