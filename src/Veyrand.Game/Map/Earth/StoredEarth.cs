using SkiaSharp;

namespace Veyrand.Game.Map;

/// <summary>The earth as the map builder has painted it into the content.</summary>
public sealed class StoredEarth(string contentPath) : IEarthPictures
{
    private readonly string folder = Path.Combine(contentPath, "map", "earth");

    public SKBitmap GetOverview() => Read(Path.Combine(folder, "overview.jpg"));

    public SKBitmap GetTile(EarthGrid grid, int column, int row)
    {
        if (grid == EarthGrid.Far)
        {
            return Read(Path.Combine(folder, $"{column}-{row}.jpg"));
        }

        // Open seas and empty lands have no near picture.
        var file = Path.Combine(folder, "near", $"{column}-{row}.webp");
        return File.Exists(file) ? Read(file) : null;
    }

    private static SKBitmap Read(string file)
    {
        using var picture = SKBitmap.Decode(file) ?? throw new InvalidDataException(file + " is not a picture");
        return picture.Copy(SKColorType.Rgba8888);
    }
}
