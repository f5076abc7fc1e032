using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>
/// A wide picture that is put together like a stage: a sky or a hall, people and things in front of it, and light over all.
/// It is 300 units wide and 200 high; a grown person at scale 1 is 100 units tall.
/// </summary>
public sealed partial class SceneCanvas(SKCanvas canvas, ArtBook book, int seed)
{
    public const float Width = 300f;
    public const float Height = 200f;

    private static readonly SKColor Ink = new(58, 37, 22);

    private readonly Random random = new(seed);

    /// <summary>Sets a piece of the art on the ground, its middle at x; haze mixes a colour into what is far away.</summary>
    public void Put(string piece, float x, float ground, float scale = 1f, bool flip = false, SKColor haze = default, bool hasShadow = true)
    {
        var name = book.Has("pieces/" + piece) ? "pieces/" + piece : piece;
        var (width, height) = book.GetSize(name);
        if (width <= 0f)
        {
            throw new InvalidDataException($"The art has no piece '{piece}'");
        }

        if (hasShadow)
        {
            Blot(x + (width * scale * 0.08f), ground, width * scale * 0.5f, Math.Max(1.6f, scale * 5f), Ink.WithAlpha(90), scale * 2.4f);
        }

        canvas.Save();
        canvas.Translate(x, ground - (height * scale));
        canvas.Scale(flip ? -scale : scale, scale);
        canvas.Translate(-width / 2f, 0f);
        if (haze.Alpha == 0)
        {
            book.DrawOwnSize(name, canvas);
        }
        else
        {
            using var filter = CreateHaze(haze);
            using var paint = new SKPaint { ColorFilter = filter };
            canvas.SaveLayer(SKRect.Create(width, height), paint);
            book.DrawOwnSize(name, canvas);
            canvas.Restore();
        }

        canvas.Restore();
    }

    /// <summary>The same piece many times between two places, each a little different in size and height.</summary>
    public void Row(
        string[] pieces, float from, float to, int count, float ground, float scale, SKColor haze = default, float unrest = 0.15f, bool flip = false)
    {
        for (var i = 0; i < count; i++)
        {
            var place = from + ((to - from) * (i + (Next(unrest) - (unrest / 2f))) / Math.Max(1, count - 1));
            var size = scale * (1f + Next(unrest) - (unrest / 2f));
            Put(pieces[i % pieces.Length], place, ground + Next(unrest * 12f * scale), size, flip, haze);
        }
    }

    /// <summary>A soft round spot.</summary>
    public void Blot(float x, float y, float radiusX, float radiusY, SKColor color, float blur)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Math.Max(0.1f, blur)) };
        canvas.DrawOval(x, y, radiusX, radiusY, paint);
    }

    public void Fill(string path, SKColor color, float ink = 0f)
    {
        using var shape = SKPath.ParseSvgPathData(path);
        shape.FillType = SKPathFillType.EvenOdd;
        Fill(shape, color, ink);
    }

    public void Line(string path, SKColor color, float width)
    {
        using var shape = SKPath.ParseSvgPathData(path);
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = color,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(shape, paint);
    }

    private static SKColorFilter CreateHaze(SKColor haze)
    {
        var share = haze.Alpha / 255f;
        var rest = 1f - share;
        return SKColorFilter.CreateColorMatrix(
        [
            rest, 0, 0, 0, haze.Red / 255f * share,
            0, rest, 0, 0, haze.Green / 255f * share,
            0, 0, rest, 0, haze.Blue / 255f * share,
            0, 0, 0, 1, 0,
        ]);
    }

    private void Fill(SKPath shape, SKColor color, float ink)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        canvas.DrawPath(shape, paint);
        if (ink > 0f)
        {
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = ink;
            paint.StrokeJoin = SKStrokeJoin.Round;
            paint.Color = Ink;
            canvas.DrawPath(shape, paint);
        }
    }

    private float Next(float range) => (float)random.NextDouble() * range;
}
