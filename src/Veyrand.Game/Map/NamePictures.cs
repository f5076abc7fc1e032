using System.Globalization;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Veyrand.Game.Art;
using Veyrand.Game.UI;

namespace Veyrand.Game.Map;

/// <summary>Names in one size of the map's font, each painted when it is first asked for.</summary>
internal sealed class NamePictures(GraphicsDevice device, string fontFile, float fontSize, Func<string, MapFont, NamePicture> paint) : IDisposable
{
    private readonly MapFont font = new(fontFile, fontSize, SKFontHinting.None);
    private readonly Dictionary<string, ArtPicture> pictures = new(StringComparer.Ordinal);
    private readonly Dictionary<string, float> widths = new(StringComparer.Ordinal);
    private PictureSheet sheet = new(device);

    /// <summary>So many times larger than usual the names are painted.</summary>
    public float Magnification
    {
        get;
        set
        {
            if (value != field)
            {
                field = value;
                Forget();
            }
        }
    } = 1f;

    public ArtPicture Get(string name)
    {
        if (!pictures.TryGetValue(name, out var picture))
        {
            var (width, height, draw) = paint(font.Prepare(name), font);
            using var bitmap = ArtStore.Draw((int)MathF.Ceiling(width * Magnification), (int)MathF.Ceiling(height * Magnification), canvas =>
            {
                canvas.Scale(Magnification);
                draw(canvas);
            });
            picture = pictures[name] = sheet.Add(bitmap);
        }

        return picture;
    }

    /// <summary>How wide the name is on the screen.</summary>
    public float Measure(string name) =>
        Magnification * (widths.TryGetValue(name, out var width) ? width : widths[name] = font.Measure(font.Prepare(name)));

    /// <summary>The small capital i of the map's font has no dot, but Turkish tells its two i by it.</summary>
    public static void Write(SKCanvas canvas, string name, float middle, float foot, MapFont font, SKPaint paint)
    {
        name = ReadingOrder.Set(name);
        var left = middle - (font.Measure(name) / 2f);
        font.Write(canvas, name, left, foot, paint);
        if (char.ToUpper('i', CultureInfo.CurrentCulture) == 'I')
        {
            return;
        }

        var bounds = font.GetBounds("i");
        var dot = font.Size * 0.055f;
        foreach (var (i, _) in name.Index().Where(letter => letter.Item == 'i'))
        {
            canvas.DrawCircle(left + font.Measure(name[..i]) + bounds.MidX, foot + bounds.Top - (dot * 2f), dot, paint);
        }
    }

    public void Dispose()
    {
        font.Dispose();
        Forget();
    }

    private void Forget()
    {
        foreach (var picture in pictures.Values)
        {
            picture.Texture.Dispose();
        }

        pictures.Clear();
        sheet = new PictureSheet(device);
    }
}
