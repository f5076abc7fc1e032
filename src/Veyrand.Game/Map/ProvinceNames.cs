/*
 * Fades the province names in and out with the zoom and draws each as a ready picture, centred on
 * its province's place. Fade hands the camera's magnification to the pictures, on which GetBoxes
 * and StepApart rely, so it should run before them and before Draw. StepApart works out once, on
 * first need, how far crowded names move up or down; Draw and GetBoxes both apply those steps, so
 * the reported boxes follow the drawn names. Paint supplies the pictures: the name with a pale
 * halo, and DrawTown's mark above it.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Game.Map;

/// <summary>The provinces' names, always in the same size on the screen, each with the mark of its town above.</summary>
public sealed class ProvinceNames(GraphicsDevice device, WorldMap map, MapShapes shapes, string fontFile) : IDisposable
{
    private const float FontSize = 18f;
    private const int Height = 42;
    /// <summary>
    /// The scale, at magnification 1, from which names appear. StepApart measures at this scale
    /// too, since there the places lie closest together on the screen while names are coming in.
    /// </summary>
    private const float ShownFrom = 0.72f;
    private const float FadeSeconds = 0.25f;
    private const float LineHeight = 14f;
    private const float Gap = 6f;

    private readonly SpriteBatch batch = new(device);
    private readonly NamePictures pictures = new(device, fontFile, FontSize, Paint);

    /// <summary>How far each name stands above or below its place, in pixels of a usual window.</summary>
    private float[] steps;

    /// <summary>They appear as one comes nearer: 0 for not at all.</summary>
    public float Strength { get; private set; }

    /// <summary>At rest they are there or not, never half so. True while they come or go.</summary>
    public bool Fade(MapCamera camera, float seconds)
    {
        var before = Strength;
        pictures.Magnification = camera.Magnification;
        // A full fade takes 0.25 seconds: steps of 0.1 seconds give 0.4, 0.8 and 1. The clamp ends
        // on exactly 0 or 1, so the comparison below turns false at rest.
        Strength = Math.Clamp(Strength + ((camera.Scale >= ShownFrom * camera.Magnification ? seconds : -seconds) / FadeSeconds), 0f, 1f);
        return Strength != before;
    }

    public void Draw(MapSight sight)
    {
        if (Strength <= 0f)
        {
            return;
        }

        steps ??= StepApart();
        var (breadth, height) = (120f * sight.Magnification, 30f * sight.Magnification);
        // The margin is in screen pixels, hence the division by the scale. It keeps names whose
        // place lies just outside the view but whose picture reaches into it.
        var view = sight.View.Grow(breadth / sight.Scale, height / sight.Scale);
        batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.PointClamp);
        foreach (var province in map.Provinces)
        {
            var place = shapes.ToSheet(province.CenterX, province.CenterY);
            if (view.Contains(new RectangleF(place.X, place.Y, 0f, 0f)))
            {
                var picture = pictures.Get(Glossary.Translate(province.Name));
                // 0.45 of the height of 42 is 18.9, which puts the foot of the town, painted at
                // 19, on the province's place.
                var shift = new Vector2(picture.Width * -0.5f, (picture.Height * -0.45f) + (steps[province.Index] * sight.Magnification));
                var corner = sight.ToPixel(new Vector2(place.X, place.Y), shift);
                batch.Draw(picture.Texture, corner, picture.Place, Color.White * Strength);
            }
        }

        batch.End();
    }

    /// <summary>What the names cover of the sheet at this scale, in pixels of the screen.</summary>
    public IEnumerable<RectangleF> GetBoxes(float scale)
    {
        steps ??= StepApart();
        // The boxes are worked out only when the caller enumerates them, with the magnification of
        // that moment.
        return map.Provinces.Select(province =>
        {
            var (x, y) = shapes.ToSheet(province.CenterX, province.CenterY);
            return SmallKingdomNames.Around(
                new Vector2(x * scale, (y * scale) + ((4f + steps[province.Index]) * pictures.Magnification)),
                new Vector2(pictures.Measure(Glossary.Translate(province.Name)), (Height - 12f) * pictures.Magnification));
        });
    }

    public void Dispose()
    {
        batch.Dispose();
        pictures.Dispose();
    }

    /// <summary>Two names that would run into each other on one line: the shorter moves up, so that the mark of the other's town stays clear.</summary>
    private float[] StepApart()
    {
        // Widths are divided by the magnification, so the steps hold for any window. The list's
        // order gives the index, so province.Index must match the position in map.Provinces.
        var names = map.Provinces.Select(province => (
            Place: shapes.ToSheet(province.CenterX, province.CenterY),
            Width: pictures.Measure(Glossary.Translate(province.Name)) / pictures.Magnification)).ToList();
        var found = new float[names.Count];
        for (var i = 0; i < names.Count; i++)
        {
            for (var j = 0; j < i; j++)
            {
                // At equal width the earlier province moves up.
                var (upper, lower) = names[i].Width < names[j].Width ? (i, j) : (j, i);
                var across = Math.Abs(names[i].Place.X - names[j].Place.X) * ShownFrom;
                var down = (names[lower].Place.Y - names[upper].Place.Y) * ShownFrom;
                if (across < ((names[i].Width + names[j].Width) / 2f) + Gap && Math.Abs(down) < LineHeight)
                {
                    found[upper] -= (LineHeight - down) / 2f;
                    found[lower] += (LineHeight - down) / 2f;
                }
            }
        }

        return found;
    }

    private static NamePicture Paint(string name, MapFont font)
    {
        // Leaves 6 pixels on either side for the halo, which would otherwise be cut off.
        var width = (int)font.Measure(name) + 12;
        return new NamePicture(width, Height, canvas =>
        {
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.6f);
            using var light = new SKPaint
            {
                Color = new SKColor(252, 244, 222, 235),
                IsAntialias = true,
                Style = SKPaintStyle.StrokeAndFill,
                StrokeWidth = 2.6f,
                MaskFilter = blur,
            };
            using var ink = new SKPaint { Color = new SKColor(42, 26, 18), IsAntialias = true };
            // The halo goes first, so that the ink lies on top of it.
            NamePictures.Write(canvas, name, width / 2f, 35f, font, light);
            NamePictures.Write(canvas, name, width / 2f, 35f, font, ink);
            DrawTown(canvas, width / 2f, 19f, ink);
        });
    }

    /// <summary>A little keep with two towers.</summary>
    private static void DrawTown(SKCanvas canvas, float x, float foot, SKPaint ink)
    {
        using var wall = new SKPaint { Color = new SKColor(247, 236, 208), IsAntialias = true };
        using var roof = new SKPaint { Color = new SKColor(158, 66, 48), IsAntialias = true };
        using var line = new SKPaint
        {
            Color = ink.Color,
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 0.9f,
            StrokeJoin = SKStrokeJoin.Round,
        };
        // The keep comes last and covers the inner edges of both towers, which reach half a pixel
        // into it.
        foreach (var (left, top, right) in new[] { (-6.5f, -7f, -2.5f), (2.5f, -7f, 6.5f), (-3f, -5f, 3f) })
        {
            var box = new SKRect(x + left, foot + top, x + right, foot);
            canvas.DrawRect(box, wall);
            canvas.DrawRect(box, line);
            using var builder = new SKPathBuilder();
            // The roof juts out 0.8 beyond the walls on both sides, so a tower's tip stands 11.5
            // above the foot.
            builder.MoveTo(box.Left - 0.8f, box.Top);
            builder.LineTo((box.Left + box.Right) / 2f, box.Top - 4.5f);
            builder.LineTo(box.Right + 0.8f, box.Top);
            builder.Close();
            using var path = builder.Detach();
            canvas.DrawPath(path, roof);
            canvas.DrawPath(path, line);
        }

        canvas.DrawRect(new SKRect(x - 1f, foot - 3f, x + 1f, foot), ink);
    }
}
