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
        var name = FindPiece(piece);
        if (book.GetSize(name).Width <= 0f)
        {
            throw new InvalidDataException($"The art has no piece '{piece}'");
        }

        (name, scale) = FindInSeason(name, scale);
        var (width, height) = book.GetSize(name);

        if (hasShadow)
        {
            Blot(x + (width * scale * 0.08f), ground, width * scale * 0.5f, Math.Max(1.6f, scale * 5f), Ink.WithAlpha(90), scale * 2.4f);
        }

        canvas.Save();
        canvas.Translate(x, ground - (height * scale));
        canvas.Scale(flip ? -scale : scale, scale);
        canvas.Translate(-width / 2f, 0f);
        var bounds = SKRect.Create(width, height);
        DrawInHaze(Air(haze), bounds, () => DrawPiece(name, bounds));
        canvas.Restore();
    }

    /// <summary>A piece that leans or has fallen: turned about its foot, clockwise.</summary>
    public void PutAslant(string piece, float x, float ground, float scale, float degrees)
    {
        canvas.Save();
        canvas.RotateDegrees(degrees, x, ground);
        Put(piece, x, ground, scale, hasShadow: false);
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

    /// <summary>One of these, always the same for the same picture.</summary>
    public T Pick<T>(params T[] choices) => choices[random.Next(choices.Length)];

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

    /// <summary>A shape in the manner of the pieces: an ink line, and a shade at the lower right.</summary>
    public void Shape(string path, SKColor color)
    {
        using var shape = SKPath.ParseSvgPathData(path);
        var depth = Math.Clamp(Math.Min(shape.Bounds.Width, shape.Bounds.Height) * 0.1f, 0.6f, 3f);
        Fill(shape, Shaded(color), 0f);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        canvas.Translate(-depth, -depth);
        Fill(shape, color, 0f);
        canvas.Restore();
        Line(path, Ink, 0.85f);
    }

    /// <summary>A pole, a beam or a rope: a line with ink on both sides.</summary>
    public void Pole(string path, SKColor color, float width)
    {
        Line(path, Ink, width + 1.5f);
        Line(path, color, width);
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

    private static SKColor Shaded(SKColor color) => PortraitPalette.Darker(color, 0.24f);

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

    private string FindPiece(string piece) => book.Has("pieces/" + piece) ? "pieces/" + piece : piece;

    private void DrawInHaze(SKColor haze, SKRect bounds, Action draw)
    {
        if (haze.Alpha == 0)
        {
            draw();
            return;
        }

        using var filter = CreateHaze(haze);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(bounds, paint);
        draw();
        canvas.Restore();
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
