using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Veyrand.Game.Art;

namespace Veyrand.Game.Map;

/// <summary>Names in one size of the map's font, each painted when it is first asked for.</summary>
internal sealed class NamePictures(GraphicsDevice device, string fontFile, float fontSize, Func<string, SKFont, SKBitmap> paint) : IDisposable
{
    private readonly SKFont font = new(SKTypeface.FromFile(fontFile), fontSize) { Subpixel = true, Hinting = SKFontHinting.None };
    private readonly Dictionary<string, ArtPicture> pictures = new(StringComparer.Ordinal);
    private readonly PictureSheet sheet = new(device);

    public ArtPicture Get(string name)
    {
        if (!pictures.TryGetValue(name, out var picture))
        {
            using var bitmap = paint(name, font);
            picture = pictures[name] = sheet.Add(bitmap);
        }

        return picture;
    }

    public float Measure(string name) => font.MeasureText(name);

    public void Dispose()
    {
        font.Dispose();
        foreach (var picture in pictures.Values)
        {
            picture.Texture.Dispose();
        }
    }
}
