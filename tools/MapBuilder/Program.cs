namespace Veyrand.MapBuilder;

/// <summary>
/// Makes the files of content/map from the list of places, the coastlines and the heights beside this program.
/// <para>MapBuilder [DESTINATION]: builds the map; the same input gives the same bytes.</para>
/// <para>MapBuilder import LAND HEIGHTS: takes new coastlines (land-50m.json of the npm package world-atlas)
/// and heights (a grey picture of the whole earth, 2:1) into the source folder.</para>
/// </summary>
public static class Program
{
    public static int Main(string[] arguments)
    {
        var home = FindHome();
        if (arguments.Length == 3 && arguments[0] == "import")
        {
            SourceImport.Run(arguments[1], arguments[2], Path.Combine(home, "source"));
            return 0;
        }

        var destination = arguments.Length > 0 ? arguments[0] : Path.Combine(home, "..", "..", "content", "map");
        Directory.CreateDirectory(destination);
        var places = PlaceList.Load(Path.Combine(home, "places.json"));
        var nature = Nature.Load(Path.Combine(home, "nature.json"));
        var clock = System.Diagnostics.Stopwatch.StartNew();
        void Tell(string what) => Console.WriteLine($"{clock.Elapsed.TotalSeconds,6:0.0} s  {what}");

        var sheet = new Sheet(Path.Combine(home, "source"), nature);
        Tell($"sheet of {Sheet.Width} x {Sheet.Height}, {sheet.LandmassCount} lands");
        var labels = new ProvinceGrowth(sheet, places, nature).Run();
        Tell("provinces grown");
        var shapes = new BorderTracer(labels, Sheet.Width, Sheet.Height).Run();
        Tell($"{shapes.Arcs.Count} borders with {shapes.Arcs.Sum(arc => arc.Points.Length)} points");
        var atlas = new Atlas(places, shapes, labels);
        var ground = new Ground(sheet, nature);
        WorldFile.Write(places, atlas, Landscapes.Find(ground, labels), Path.Combine(destination, "world.json"));
        ShapeFile.Write(places, atlas, shapes, Path.Combine(destination, "shapes.bin"));
        LetteringFile.Write(nature, Path.Combine(destination, "lettering.json"));
        Tell("shapes written");
        if (!arguments.Contains("shapes"))
        {
            new EarthPainter(sheet, shapes, nature, ground).Paint(Path.Combine(destination, "earth"), labels);
            Tell("earth painted");
        }

        return 0;
    }

    private static string FindHome()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var candidate = Path.Combine(folder.FullName, "tools", "MapBuilder");
            if (File.Exists(Path.Combine(candidate, "places.json")))
            {
                return candidate;
            }
        }

        throw new DirectoryNotFoundException("tools/MapBuilder/places.json is not above " + AppContext.BaseDirectory);
    }
}
