using SkiaSharp;

namespace Veyrand.Game.Map;

/// <summary>How the painted earth is cut into square tiles. Measures are pixels of the sheet.</summary>
/// <param name="Side">The side of a tile.</param>
/// <param name="Fineness">So many pixels of a tile's picture stand for one of the sheet.</param>
public sealed record EarthGrid(int Side, float Fineness)
{
    public const int TileSize = 1024;

    /// <summary>A tile's picture reaches so far over on every side, so that no seam shows.</summary>
    public const int Margin = 8;

    public static readonly EarthGrid Far = new(TileSize, 1f);
    public static readonly EarthGrid Near = new(256, 2.5f);

    /// <summary>The side of a tile's picture.</summary>
    public int Pixels => (int)((Side + (2 * Margin)) * Fineness);

    /// <summary>What a tile's picture shows, its margin included.</summary>
    public SKRectI GetPart(int column, int row) =>
        SKRectI.Create((column * Side) - Margin, (row * Side) - Margin, Side + (2 * Margin), Side + (2 * Margin));
}
