/*
 * Builds the countries and provinces of a map from settings alone. Run has MapTerrain raise the
 * land cells, lets Share split them into realms and each realm into provinces, numbers the
 * provinces, and has Describe turn each into a record with outline, centre, neighbours and cities.
 * Terrain, sharing, city counts and names draw from one Random, so the order of the calls is part
 * of the result: moving a draw changes the map that a seed gives.
 */
namespace Veyrand.Core.Realm;

/// <summary>Invents a map: raises land from the sea, shares it out among countries and these among provinces.</summary>
internal sealed class MapGenerator
{
    /// <summary>The shapes know a province by one byte, and keep two values for water and wild land.</summary>
    public const int MostProvincesOnAMap = MapShapes.WildLand - 1;

    private readonly MapGeneratorSettings settings;

    // A source of its own: the map depends on its seed alone.
    private readonly Random random;
    private readonly PlaceNames names;
    private readonly int fewest;
    private readonly int most;

    public MapGenerator(MapGeneratorSettings settings)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(settings.Countries, 1);
        ArgumentOutOfRangeException.ThrowIfLessThan(settings.Cells, 16);
        ArgumentOutOfRangeException.ThrowIfGreaterThan(settings.FewestCities, settings.MostCities);
        this.settings = settings;
        random = new Random(settings.Seed);
        names = new PlaceNames(random);
        // Without provinces both bounds become 1, so each country is a single province.
        fewest = settings.HasProvinces ? Math.Max(1, settings.FewestProvinces) : 1;
        // The division rounds down, so that Countries * most stays within the limit for the whole
        // map. With too many countries it falls below fewest, and the check below throws.
        most = Math.Min(settings.HasProvinces ? settings.MostProvinces : 1, MostProvincesOnAMap / settings.Countries);
        if (fewest > most)
        {
            throw new ArgumentException($"{settings.Countries} countries can have no more than {most} provinces each", nameof(settings));
        }
    }

    public List<MapCountryRecord> Run()
    {
        var land = MapTerrain.RaiseLand(settings, random);
        // Each province needs at least one cell, or Share would run out of starts.
        if (land.Count < settings.Countries * fewest)
        {
            throw new ArgumentException($"{land.Count} cells of land are too few for {settings.Countries} countries");
        }

        // 600 cells for 10 countries with 2 to 4 provinces make about 30 provinces of 20 cells; a
        // realm of 58 cells then gets round(2.9) = 3. The first Share gives each realm at least
        // fewest cells, which keeps the lower bound of Clamp from exceeding the upper.
        var cellsPerProvince = land.Count / (settings.Countries * (fewest + most) / 2f);
        var realms = Share(land, settings.Countries, fewest)
            .ConvertAll(realm => Share(realm, Math.Clamp((int)MathF.Round(realm.Count / cellsPerProvince), fewest, Math.Min(most, realm.Count)), 1));
        // Numbers run from 1 across all countries. The table must be complete before Describe
        // runs, because neighbours may belong to later provinces.
        var ids = realms.SelectMany(provinces => provinces)
            .SelectMany((cells, index) => cells.Select(cell => (cell, index + 1)))
            .ToDictionary();
        return [.. realms.Select((provinces, index) => new MapCountryRecord
        {
            Id = index + 1,
            Name = names.ForCountry(),
            Continent = "Europe",
            Provinces = [.. provinces.Zip(CountCities(provinces.Count), (cells, cities) => Describe(cells, cities, ids))],
        })];
    }

    /// <summary>Parts that begin far apart and grow cell by cell, some faster than others, none staying below the smallest size.</summary>
    private List<List<MapCell>> Share(List<MapCell> cells, int count, int smallest)
    {
        List<MapCell> starts = [cells[random.Next(cells.Count)]];
        while (starts.Count < count)
        {
            // Distance to the nearest start, weighted towards inland cells: 100 away with 2 land
            // neighbours scores 300 and beats 120 away with 1, which scores 240. A cell already
            // chosen scores 0.
            starts.Add(cells.MaxBy(cell => starts.Min(cell.DistanceTo) * (1 + cell.Neighbours.Count(near => near.IsLand))));
        }

        var parts = starts.ConvertAll(start => new List<MapCell> { start });
        // Factors from 1 to 2.5. The lists are keys by reference, so growing one doesn't lose its
        // entry.
        var hunger = parts.ToDictionary(part => part, _ => 1 + (1.5 * random.NextDouble()));
        var free = cells.Except(starts).ToList();
        while (free.Count > 0)
        {
            // While any part is below the smallest size, only such parts may take cells.
            var takers = parts.Exists(part => part.Count < smallest) ? parts.FindAll(part => part.Count < smallest) : parts;
            // The smallest part for its hunger goes first: 10 cells at hunger 2 count as 5 and
            // precede 6 cells at hunger 1. It takes the free neighbour with the least summed
            // distance to its cells, which keeps it compact; parts without a free neighbour are
            // passed over.
            var (taker, taken) = takers.OrderBy(part => part.Count / hunger[part])
                .Select(part => (Part: part, Cell: part.SelectMany(cell => cell.Neighbours).Intersect(free).MinBy(cell => part.Sum(cell.DistanceTo))))
                .FirstOrDefault(offer => offer.Cell != null);
            if (taken == null)
            {
                // Nobody has a free neighbour: whoever is nearest crosses the water.
                (taker, taken) = takers.SelectMany(_ => free, (part, cell) => (part, cell)).MinBy(pair => pair.part.Min(pair.cell.DistanceTo));
            }

            taker.Add(taken);
            free.Remove(taken);
        }

        return parts;
    }

    /// <summary>How many cities each province of a country gets.</summary>
    private IEnumerable<int> CountCities(int provinces)
    {
        // Two to three cities per province, as the upper bound of Next is exclusive: 8 to 12 for 4
        // provinces, before the clamp.
        var wanted = Math.Clamp(random.Next(2 * provinces, (3 * provinces) + 1), settings.FewestCities, settings.MostCities);
        var cities = settings.HasCities ? Math.Max(provinces, wanted) : 0;
        // The first provinces take the remainder: 11 cities over 4 provinces give 3, 3, 3 and 2.
        return Enumerable.Range(0, provinces).Select(i => (cities / provinces) + (i < cities % provinces ? 1 : 0));
    }

    private MapProvinceRecord Describe(List<MapCell> cells, int cities, Dictionary<MapCell, int> ids)
    {
        // All cells of a province share its id, so the first speaks for the rest.
        var id = ids[cells[0]];
        var pieces = new MapOutlines(settings).Trace(cells);
        var middle = MapOutlines.FindMiddle(pieces);
        var isCoastal = cells.Exists(cell => cell.Neighbours.Exists(near => !near.IsLand));
        // The centre goes from pixels to a plane from -0.5 to 0.5 with y pointing up: pixel (1024,
        // 512) becomes (-0.25, 0.25). Except drops duplicate neighbours as well as the province
        // itself.
        return new MapProvinceRecord
        {
            Id = id,
            Name = names.ForProvince(),
            Center = [(float)(middle.X / GeneratedLand.SheetWidth) - 0.5f, 0.5f - (float)(middle.Y / GeneratedLand.SheetHeight)],
            Size = Math.Max(0, cities - 1),
            Neighbours =
            [
                .. cells.SelectMany(cell => cell.Neighbours.Concat(cell.Ferries)).Where(near => near.IsLand).Select(near => ids[near]).Except([id]).Order(),
            ],
            Land = new GeneratedLand(pieces, cells[0].Landmass, isCoastal, [.. Enumerable.Range(0, cities).Select(_ => names.ForCity())]),
        };
    }
}
