using System.Globalization;
using System.Text;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Veyrand.Game.Map;

/// <summary>
/// From afar the curved name of a small kingdom is too small to read, and from near any would run under the provinces' names.
/// It is then written straight, in a size that stays, as near to the kingdom's heart as the other names allow.
/// </summary>
public sealed class SmallKingdomNames(GraphicsDevice device, string fontFile, float size = 1f) : IDisposable
{
    private const float FontSize = 13f;
    private const int LineHeight = 10;
    private const int Halo = 4;
    private const int LongestLine = 12;

    /// <summary>Where a name may stand beside its heart, the nearest first; in pixels of a usual window.</summary>
    private static readonly Vector2[] Shifts =
        [.. Enumerable.Range(-3, 7).SelectMany(_ => Enumerable.Range(-5, 11), (x, y) => new Vector2(x * 8f, y * 3f)).OrderBy(shift => shift.Length())];

    private readonly SpriteBatch batch = new(device);
    private readonly NamePictures pictures = new(device, fontFile, FontSize * size, (text, font) => Paint(text, font, size));
    private readonly List<(CurvedName Name, Vector2 Shift)> shown = [];
    private float laidOutScale;

    /// <summary>True when this name is written here in the place of the curved one.</summary>
    public bool Shows(CurvedName name) => shown.Exists(label => label.Name == name);

    /// <summary>Names have moved.</summary>
    public void Forget() => laidOutScale = 0f;

    /// <summary>Finds the places anew when the scale has changed enough; larger kingdoms choose first.</summary>
    public void LayOut(IEnumerable<CurvedName> names, MapSight sight, IEnumerable<RectangleF> otherNames)
    {
        var (scale, magnification) = (sight.Scale, sight.Magnification);
        if (pictures.Magnification == magnification && Math.Abs((laidOutScale / scale) - 1f) < 0.03f)
        {
            return;
        }

        laidOutScale = scale;
        pictures.Magnification = magnification;
        shown.Clear();
        var reach = size * size * magnification;
        var taken = otherNames.ToList();
        foreach (var name in names.Where(name => name.Text != null).OrderByDescending(name => name.Area))
        {
            var extent = pictures.Get(name.Text).Place.Size.ToVector2() - new Vector2(((2 * Halo) - 1) * magnification);
            var near = taken.FindAll(Around(name.Heart * scale, extent + (2f * reach * Vector2.Max(Shifts[^1], -Shifts[^1]))).Intersects);
            foreach (var shift in Shifts.Select(shift => shift * reach))
            {
                var box = Around((name.Heart * scale) + shift, extent);
                if (!near.Exists(box.Intersects))
                {
                    taken.Add(box);
                    shown.Add((name, shift));
                    break;
                }
            }
        }
    }

    public void Draw(MapSight sight, float strength)
    {
        if (strength <= 0f)
        {
            return;
        }

        batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.PointClamp);
        foreach (var (name, shift) in shown)
        {
            var picture = pictures.Get(name.Text);
            var place = picture.Place with { Location = sight.ToPixel(name.Heart, shift - (picture.Place.Size.ToVector2() / 2f)).ToPoint() };
            if (place.Intersects(new Rectangle(Point.Zero, sight.Size)))
            {
                batch.Draw(picture.Texture, place, picture.Place, Color.White * strength);
            }
        }

        batch.End();
    }

    public void Dispose()
    {
        batch.Dispose();
        pictures.Dispose();
    }

    public static RectangleF Around(Vector2 middle, Vector2 size) => new(middle.X - (size.X / 2f), middle.Y - (size.Y / 2f), size.X, size.Y);

    /// <summary>A long name is broken at the space nearest to its middle.</summary>
    private static string[] Break(string text)
    {
        var spaces = Enumerable.Range(0, text.Length).Where(i => text[i] == ' ').OrderBy(i => Math.Abs(i - (text.Length / 2))).ToList();
        return text.Length <= LongestLine || spaces.Count == 0 ? [text] : [text[..spaces[0]], text[(spaces[0] + 1)..]];
    }

    private static NamePicture Paint(string text, MapFont font, float size)
    {
        var color = size > 1f ? new SKColor(112, 22, 28) : new SKColor(48, 30, 22);
        var lines = Break(size > 1f ? text.ToUpper(CultureInfo.CurrentCulture) : text);
        // A mark over a letter, as on Ğ, needs room below the first line.
        var isMarked = lines.Length > 1 && !lines[^1].IsNormalized(NormalizationForm.FormD);
        var lineHeight = (int)((isMarked ? LineHeight + 3 : LineHeight) * size);
        var width = (int)lines.Max(line => font.Measure(line)) + (2 * Halo);
        return new NamePicture(width, (lines.Length * lineHeight) + (2 * Halo), canvas =>
        {
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.2f);
            using var light = new SKPaint
            {
                Color = new SKColor(250, 240, 214, 200),
                IsAntialias = true,
                Style = SKPaintStyle.StrokeAndFill,
                StrokeWidth = 2f,
                MaskFilter = blur,
            };
            using var ink = new SKPaint { Color = color, IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = size > 1f ? 0.6f : 0.15f };
            foreach (var paint in new[] { light, ink })
            {
                foreach (var (i, line) in lines.Index())
                {
                    NamePictures.Write(canvas, line, width / 2f, Halo + ((i + 1) * lineHeight) - 1, font, paint);
                }
            }
        });
    }
}
