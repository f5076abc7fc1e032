using System.Globalization;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Veyrand.Game.Art;

namespace Veyrand.Game.Map;

/// <summary>Names in one size of the map's font, each painted when it is first asked for.</summary>
internal sealed class NamePictures(GraphicsDevice device, string fontFile, float fontSize, Func<string, SKFont, SKBitmap> paint) : IDisposable
{
    private readonly SKFont font = new(SKTypeface.FromFile(fontFile), fontSize) { Subpixel = true, Hinting = SKFontHinting.None };
    private readonly Dictionary<string, ArtPicture> pictures = new(StringComparer.Ordinal);
    private readonly Dictionary<string, float> widths = new(StringComparer.Ordinal);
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

    public float Measure(string name) => widths.TryGetValue(name, out var width) ? width : widths[name] = font.MeasureText(name);

    /// <summary>The small capital i of the map's font has no dot, but Turkish tells its two i by it.</summary>
    public static void Write(SKCanvas canvas, string name, float middle, float foot, SKFont font, SKPaint paint)
    {
        canvas.DrawText(name, middle, foot, SKTextAlign.Center, font, paint);
        if (char.ToUpper('i', CultureInfo.CurrentCulture) == 'I')
        {
            return;
        }

        var left = middle - (font.MeasureText(name) / 2f);
        font.MeasureText("i", out var bounds);
        var dot = font.Size * 0.055f;
        foreach (var (i, _) in name.Index().Where(letter => letter.Item == 'i'))
        {
            canvas.DrawCircle(left + font.MeasureText(name[..i]) + bounds.MidX, foot + bounds.Top - (dot * 2f), dot, paint);
        }
    }

    public void Dispose()
    {
        font.Dispose();
        foreach (var picture in pictures.Values)
        {
            picture.Texture.Dispose();
        }
    }
}
