/*
 * Scatters points over the sheet, turns them into Voronoi cells and keeps the highest cells away
 * from the edge as land. RaiseLand drives the work: Cut makes the cells and links neighbours,
 * GetHeight ranks them, FindLandmasses groups the land, and JoinLandmasses ties the groups
 * together with ferries. The steps pass results on through the cells themselves, so IsLand must be
 * set before landmasses are sought, and Landmass before they are joined.
 */
using NetTopologySuite.Geometries;
using NetTopologySuite.Triangulate;

namespace Veyrand.Core.Realm;

/// <summary>Cuts the plane into cells and lets the lowest of them sink into the sea.</summary>
internal static class MapTerrain
{
    private const double Width = GeneratedLand.SheetWidth;
    private const double Height = GeneratedLand.SheetHeight;

    /// <summary>No land cell comes nearer to the sheet's edge: its coast will still be bent.</summary>
    private const double OpenSea = 130;

    /// <summary>The cells of dry land, all joined by borders or ferries.</summary>
    public static List<MapCell> RaiseLand(MapGeneratorSettings settings, Random random)
    {
        var cells = Cut(settings, random);
        var inland = new Envelope(OpenSea, Width - OpenSea, OpenSea, Height - OpenSea);
        // The share of land is taken from all cells, not just the inland ones: 1000 cells at a sea
        // level of 0.75 give 250 of land, or fewer if too few lie inland.
        var land = cells.Where(cell => inland.Contains(cell.Shape.EnvelopeInternal))
            .OrderByDescending(cell => GetHeight(cell.Middle, settings))
            .Take((int)(cells.Count * (1f - settings.SeaLevel)))
            .ToList();
        land.ForEach(cell => cell.IsLand = true);
        JoinLandmasses(FindLandmasses(land));
        return land;
    }

    private static List<MapCell> Cut(MapGeneratorSettings settings, Random random)
    {
        var shapes = Divide(Enumerable.Range(0, settings.Cells).Select(_ => new Coordinate(random.NextDouble() * Width, random.NextDouble() * Height)));
        // Dividing again around the centroids evens out the cells' sizes; other qualities skip
        // this and keep the raw random cells.
        for (var round = 0; round < (settings.Quality == MapGeneratorSettings.MapQuality.Final ? 2 : 0); round++)
        {
            shapes = Divide(shapes.Select(shape => shape.Centroid.Coordinate));
        }

        var cells = shapes.ConvertAll(shape => new MapCell(shape));
        var sides = new Dictionary<(Coordinate, Coordinate), MapCell>();
        foreach (var cell in cells)
        {
            var corners = cell.Shape.Shell.Coordinates;
            foreach (var (from, to) in corners.Zip(corners.Skip(1)))
            {
                // Both cells must build the same key for a shared side, whichever way round their
                // rings run, so the smaller corner goes first.
                var side = from.CompareTo(to) < 0 ? (from, to) : (to, from);
                if (!sides.TryAdd(side, cell))
                {
                    cell.Neighbours.Add(sides[side]);
                    sides[side].Neighbours.Add(cell);
                }
            }
        }

        return cells;
    }

    private static List<Polygon> Divide(IEnumerable<Coordinate> middles)
    {
        var builder = new VoronoiDiagramBuilder { ClipEnvelope = new Envelope(0, Width, 0, Height) };
        builder.SetSites(middles.ToList());

        // Two cells may work out their common corner a hair apart.
        var grid = new NetTopologySuite.Precision.GeometryPrecisionReducer(new PrecisionModel(100));
        // Cut finds neighbours by exactly equal corners, so rounding to hundredths decides whether
        // two cells count as touching.
        return builder.GetDiagram(new GeometryFactory()).Geometries.Select(grid.Reduce).OfType<Polygon>().ToList();
    }

    private static double GetHeight(Coordinate place, MapGeneratorSettings settings)
    {
        // This is 0 in the middle of the sheet, 1 halfway along an edge and about 1.41 in a
        // corner. An IslandFactor of 0 leaves only the noise, 1 only the nearness to the middle.
        var fromMiddle = double.Hypot((2 * place.X / Width) - 1, (2 * place.Y / Height) - 1);
        var hills = MapNoise.Fractal((float)place.X / 760f, (float)place.Y / 760f, 3, settings.Seed);
        return double.Lerp(hills, 1 - fromMiddle, settings.IslandFactor);
    }

    private static List<List<MapCell>> FindLandmasses(List<MapCell> land)
    {
        var seen = new HashSet<MapCell>();
        var landmasses = new List<List<MapCell>>();
        foreach (var start in land.Where(seen.Add))
        {
            List<MapCell> landmass = [start];
            // The list is also the queue: it grows while the index walks it, until no unseen land
            // borders it.
            for (var i = 0; i < landmass.Count; i++)
            {
                landmass.AddRange(landmass[i].Neighbours.Where(cell => cell.IsLand && seen.Add(cell)));
            }

            landmasses.Add(landmass);
        }

        landmasses = [.. landmasses.OrderByDescending(landmass => landmass.Count)];
        foreach (var (rank, landmass) in landmasses.Index())
        {
            // The rank must equal the index in the sorted list, because JoinLandmasses looks a
            // landmass up by it.
            landmass.ForEach(cell => cell.Landmass = rank);
        }

        return landmasses;
    }

    /// <summary>The shortest crossings by which every land can be reached.</summary>
    private static void JoinLandmasses(List<List<MapCell>> landmasses)
    {
        var reached = landmasses.Take(1).SelectMany(cells => cells).ToList();
        var apart = landmasses.Skip(1).SelectMany(cells => cells).ToList();
        while (apart.Count > 0)
        {
            var (near, far) = reached.SelectMany(_ => apart, (from, to) => (from, to)).MinBy(pair => pair.from.DistanceTo(pair.to));
            near.Ferries.Add(far);
            far.Ferries.Add(near);
            // The whole landmass is reached with its one cell, so four landmasses get three
            // crossings.
            reached.AddRange(landmasses[far.Landmass]);
            apart.RemoveAll(cell => cell.Landmass == far.Landmass);
        }
    }
}
