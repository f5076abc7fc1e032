using SkiaSharp;

namespace Veyrand.Game.Map;

/// <summary>Where the pictures of the earth come from.</summary>
public interface IEarthPictures
{
    /// <summary>A rough picture of the whole sheet.</summary>
    SKBitmap GetOverview();

    /// <summary>The picture of a tile; null where the grid has none. May be asked from any thread.</summary>
    SKBitmap GetTile(EarthGrid grid, int column, int row);
}
