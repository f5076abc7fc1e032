using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Veyrand.Game.Map;

/// <summary>Names in one size of the map's font, each painted when it is first asked for.</summary>
internal sealed class NamePictures(string fontFile, float fontSize, Func<string, SKFont, Texture2D> paint) : IDisposable
{
    private readonly SKFont font = new(SKTypeface.FromFile(fontFile), fontSize) { Subpixel = true, Hinting = SKFontHinting.None };
    private readonly Dictionary<string, Texture2D> pictures = new(StringComparer.Ordinal);

    public Texture2D Get(string name) => pictures.GetValueOrDefault(name) ?? (pictures[name] = paint(name, font));

    public float Measure(string name) => font.MeasureText(name);

    public void Dispose()
    {
        font.Dispose();
        foreach (var picture in pictures.Values)
        {
            picture.Dispose();
        }
    }
}
