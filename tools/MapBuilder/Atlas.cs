/*
 * Works out everything about the provinces that follows from the traced lines, all of it inside
 * the constructor. Neighbours come from the lengths of shared lines and from declared straits.
 * Polygons turns an owner's rings into shapes with holes, which FindMiddle searches for a middle
 * and Fill cuts into triangles, once for each level of detail. Check comes last and stops the
 * build when a province has no neighbour. The arrays are indexed by province id, which starts at
 * 1, so slot 0 stands for no province.
 */
using NetTopologySuite.Geometries;
using NetTopologySuite.Geometries.Utilities;
using NetTopologySuite.Triangulate.Polygon;

namespace Veyrand.MapBuilder;

/// <summary>What follows from the shapes: middles, neighbours and, for three distances, the triangles that fill a province.</summary>
public sealed class Atlas
{
    /// <summary>Provinces are neighbours when they share a border at least this long, in pixels of the sheet.</summary>
    private const float ShortestBorder = 9f;

    /// <summary>
    /// One entry for each level of detail, in the order of Details and Triangles. A 0 takes the
    /// shapes as they are, any other number is handed to Thin.
    /// </summary>
    private static readonly float[] SmallestAreas = [0f, 1.6f, 9f];

    private readonly PlaceList places;
    private readonly BorderTracer.Shapes shapes;
    private readonly byte[] labels;

    public Atlas(PlaceList places, BorderTracer.Shapes shapes, byte[] labels)
    {
        this.places = places;
        this.shapes = shapes;
        this.labels = labels;
        Neighbours = FindNeighbours();
        Middles = new (float X, float Y)[places.Provinces.Count + 1];
        Details = SmallestAreas.Select(area => area == 0f ? shapes : shapes.Thin(area)).ToArray();
        Triangles = Details.Select(_ => new (List<(float X, float Y)> Corners, List<int> Indexes)[places.Provinces.Count + 1]).ToArray();
        // Each id writes only to its own slots of arrays that already have their full size, so the
        // threads need no lock.
        Parallel.For(1, places.Provinces.Count + 1, id =>
        {
            Middles[id] = FindMiddle(id);
            for (var detail = 0; detail < Details.Length; detail++)
            {
                Triangles[detail][id] = Fill(Polygons(Details[detail], id));
            }
        });
        Check();
    }

    /// <summary>For each province id the ids of its neighbours, in rising order.</summary>
    public SortedSet<int>[] Neighbours { get; }

    public (float X, float Y)[] Middles { get; }

    /// <summary>The shapes in full and with fewer and fewer points.</summary>
    public BorderTracer.Shapes[] Details { get; }

    /// <summary>For each detail and province.</summary>
    public (List<(float X, float Y)> Corners, List<int> Indexes)[][] Triangles { get; }

    /// <summary>
    /// Adds up the lengths of all lines between two provinces before comparing them with
    /// ShortestBorder. The smaller id goes first in the key, so lines of 5 and 4.5 pixels between 7
    /// and 3 both count for (3, 7), and 9.5 is enough. Straits join afterwards without any test of
    /// length.
    /// </summary>
    private SortedSet<int>[] FindNeighbours()
    {
        var shared = new Dictionary<(int, int), float>();
        foreach (var arc in shapes.Arcs.Where(arc => IsProvince(arc.Left) && IsProvince(arc.Right)))
        {
            var pair = (Math.Min(arc.Left, arc.Right), Math.Max(arc.Left, arc.Right));
            shared[pair] = shared.GetValueOrDefault(pair) + arc.Length;
        }

        var result = Enumerable.Range(0, places.Provinces.Count + 1).Select(_ => new SortedSet<int>()).ToArray();
        foreach (var (first, second) in shared.Where(pair => pair.Value >= ShortestBorder).Select(pair => pair.Key)
            .Concat(places.Straits.Select(pair => (places.Find(pair[0]).Id, places.Find(pair[1]).Id))))
        {
            // Entered on both sides, so the relation holds both ways. A strait between provinces
            // that also share a border changes nothing, as a set keeps one of each.
            result[first].Add(second);
            result[second].Add(first);
        }

        return result;
    }

    /// <summary>
    /// Owner 0 is the water, and numbers above the count of provinces are no provinces either;
    /// lines that touch them make no neighbours.
    /// </summary>
    private bool IsProvince(int owner) => owner > 0 && owner <= places.Provinces.Count;

    /// <summary>The point of the largest piece that lies deepest inside, leaning towards the piece's centre.</summary>
    private (float X, float Y) FindMiddle(int id)
    {
        var polygons = Polygons(shapes, id).OrderByDescending(polygon => polygon.Area).ToList();
        var piece = polygons[0];
        var centre = piece.Centroid;
        var size = Math.Sqrt(piece.Area);
        var best = (Score: double.MinValue, X: 0d, Y: 0d);
        var box = piece.EnvelopeInternal;
        var edge = piece.Boundary;
        var inside = new NetTopologySuite.Algorithm.Locate.IndexedPointInAreaLocator(piece);
        // Tries 27 by 27 points spread evenly within the bounding box, leaving out its edges, and
        // skips those that are not inside the piece.
        for (var j = 1; j < 28; j++)
        {
            for (var i = 1; i < 28; i++)
            {
                var point = new Coordinate(box.MinX + (box.Width * i / 28), box.MinY + (box.Height * j / 28));
                if (inside.Locate(point) != Location.Interior)
                {
                    continue;
                }

                // The distance to the border, holes included, less 0.28 of the distance to the
                // centre. A point 20 from the border and 50 from the centre scores 20 - 14 = 6 and
                // loses to one at the centre that is 12 from the border.
                var score = edge.Distance(new Point(point)) - (0.28 * point.Distance(centre.Coordinate));
                if (score > best.Score)
                {
                    best = (score, point.X, point.Y);
                }
            }
        }

        // The centre of area steps in when no point of the grid fell inside, as can happen with a
        // very narrow piece.
        return size > 0 && best.Score > double.MinValue ? ((float)best.X, (float)best.Y) : ((float)centre.X, (float)centre.Y);
    }

    /// <summary>
    /// Puts the triangles of all pieces into one list: three indexes in a row make a triangle, and
    /// a corner used by several triangles is stored once.
    /// </summary>
    private (List<(float X, float Y)> Corners, List<int> Indexes) Fill(List<Polygon> polygons)
    {
        var corners = new List<(float X, float Y)>();
        var numbers = new Dictionary<(float X, float Y), int>();
        var indexes = new List<int>();
        foreach (var polygon in polygons)
        {
            foreach (var triangle in ((GeometryCollection)PolygonTriangulator.Triangulate(polygon)).Geometries)
            {
                // A triangle's ring has four coordinates, the last repeating the first, so three
                // are taken.
                foreach (var corner in triangle.Coordinates.Take(3))
                {
                    var place = ((float)corner.X, (float)corner.Y);
                    if (!numbers.TryGetValue(place, out var number))
                    {
                        numbers[place] = number = corners.Count;
                        corners.Add(place);
                    }

                    indexes.Add(number);
                }
            }
        }

        return (corners, indexes);
    }

    private static List<Polygon> Polygons(BorderTracer.Shapes shapes, int id)
    {
        var factory = new GeometryFactory();
        // A closed ring round any area has at least four points, as the first comes again at the
        // end; shorter ones are left out.
        var outlines = shapes.Rings[id].Where(ring => ring.Length >= 4)
            .Select(ring => factory.CreateLinearRing(ring.Select(point => new Coordinate(Quantise(point.X), Quantise(point.Y))).ToArray())).ToList();

        // On the sheet, where y runs down, a ring with its owner on the left turns the mathematical clockwise way.
        var outer = outlines.Where(ring => !NetTopologySuite.Algorithm.Orientation.IsCCW(ring.CoordinateSequence)).ToList();
        var holes = outlines.Except(outer).ToList();
        var result = new List<Polygon>();
        foreach (var ring in outer)
        {
            var hull = factory.CreatePolygon(ring);
            // An owner may have several separate pieces, so each hole has to find the one it lies
            // in. The comparison of boxes is cheap and spares most of the exact tests.
            var mine = holes.Where(hole => hull.EnvelopeInternal.Contains(hole.EnvelopeInternal) && hull.Contains(factory.CreatePoint(hole.GetCoordinateN(0))))
                .ToArray();
            Geometry shape = factory.CreatePolygon(ring, mine);
            // Thinning and rounding can make a ring touch or cross itself. Repairing it may split
            // it into several parts, which is why the loop below goes through them and keeps only
            // polygons larger than 2 square pixels.
            shape = shape.IsValid ? shape : GeometryFixer.Fix(shape);
            for (var i = 0; i < shape.NumGeometries; i++)
            {
                if (shape.GetGeometryN(i) is Polygon { Area: > 2 } polygon)
                {
                    result.Add(polygon);
                }
            }
        }

        return result;
    }

    /// <summary>The file keeps places in quarters of a pixel.</summary>
    private static double Quantise(float value) => Math.Round(value * ShapeFile.StepsPerPixel) / ShapeFile.StepsPerPixel;

    /// <summary>
    /// Counts the pixels of each owner in the labels, with a slot for every value of a byte. A
    /// missing neighbour is an error, while fewer than 1500 pixels only brings a message.
    /// </summary>
    private void Check()
    {
        var size = new int[256];
        foreach (var owner in labels)
        {
            size[owner]++;
        }

        foreach (var province in places.Provinces)
        {
            if (Neighbours[province.Id].Count == 0)
            {
                throw new InvalidDataException(province.Name + " has no neighbour: declare a strait");
            }

            if (size[province.Id] < 1500)
            {
                Console.WriteLine($"   {province.Name} is small: {size[province.Id]} pixels");
            }
        }
    }
}
