using Newtonsoft.Json;
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>
/// Paints small emblems from a motif and a ground, as art/emblems.json lists them: "roast on wine" is a roast on a round medal,
/// "well in meadow" a well on a little square picture.
/// </summary>
public sealed class EmblemPainter
{
    private const float Unit = 100f;

    private static readonly SKColor Ink = new(58, 37, 22);
    private static readonly string[] MotifFolders = ["pieces/motifs/", "pieces/things/", "pieces/people/", "blazons/symbols/"];

    private static readonly Dictionary<string, SKColor> Medals = new(StringComparer.Ordinal)
    {
        ["wine"] = new(122, 44, 60),
        ["red"] = new(152, 56, 52),
        ["rust"] = new(160, 92, 58),
        ["ochre"] = new(168, 124, 62),
        ["green"] = new(84, 112, 76),
        ["teal"] = new(66, 112, 114),
        ["blue"] = new(66, 94, 130),
        ["plum"] = new(106, 74, 118),
        ["rose"] = new(170, 98, 106),
        ["grey"] = new(116, 110, 112),
        ["night"] = new(58, 54, 80),
    };

    private static readonly Dictionary<string, SKColor> Velvets = new(StringComparer.Ordinal)
    {
        ["velvet-red"] = new(110, 38, 50),
        ["velvet-blue"] = new(48, 68, 104),
        ["velvet-green"] = new(52, 82, 66),
    };

    private static readonly Dictionary<string, (SKColor Sky, SKColor Light, SKColor Land)> Views = new(StringComparer.Ordinal)
    {
        ["meadow"] = (new(142, 182, 196), new(240, 232, 202), new(140, 164, 100)),
        ["town"] = (new(150, 180, 190), new(244, 228, 190), new(196, 170, 126)),
        ["evening"] = (new(108, 98, 136), new(240, 196, 148), new(134, 128, 96)),
        ["dawn"] = (new(134, 150, 178), new(250, 218, 156), new(172, 160, 108)),
    };

    private readonly ArtBook book;
    private readonly Dictionary<string, string> emblems;

    public EmblemPainter(ArtBook book, string file)
    {
        this.book = book;
        emblems = File.Exists(file) ? JsonConvert.DeserializeObject<Dictionary<string, string>>(File.ReadAllText(file)) : [];
    }

    public IEnumerable<string> Names => emblems.Keys;

    public bool Knows(string name) => emblems.ContainsKey(name);

    public void Paint(string name, SKCanvas canvas, int width, int height)
    {
        var scale = Math.Min(width, height) / Unit;
        canvas.Translate((width - (Unit * scale)) / 2f, (height - (Unit * scale)) / 2f);
        canvas.Scale(scale);
        var words = emblems[name].Split(' ');
        var ground = words[^1];
        if (Views.TryGetValue(ground, out var view))
        {
            PaintView(canvas, view);
            PaintMotif(canvas, words[0], SKRect.Create(15f, 13f, 70f, 72f), isStanding: true);
            PaintFrame(canvas, 9f);
        }
        else if (Velvets.TryGetValue(ground, out var velvet))
        {
            PaintGround(canvas, SKRect.Create(5f, 5f, 90f, 90f), 9f, velvet);
            PaintMotif(canvas, words[0], SKRect.Create(18f, 18f, 64f, 64f), isStanding: false);
            PaintFrame(canvas, 9f);
        }
        else
        {
            PaintGround(canvas, SKRect.Create(4f, 4f, 92f, 92f), 46f, Medals[ground]);
            PaintMotif(canvas, words[0], SKRect.Create(18f, 18f, 64f, 63f), isStanding: false);
            PaintFrame(canvas, 46f);
        }
    }

    private static void PaintGround(SKCanvas canvas, SKRect place, float corner, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateRadialGradient(
            new SKPoint(38f, 32f),
            72f,
            [PortraitPalette.Lighter(color, 0.34f), color, PortraitPalette.Darker(color, 0.36f)],
            [0f, 0.5f, 1f],
            SKShaderTileMode.Clamp);
        canvas.DrawRoundRect(place, corner, corner, paint);
    }

    private static void PaintView(SKCanvas canvas, (SKColor Sky, SKColor Light, SKColor Land) view)
    {
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(SKRect.Create(5f, 5f, 90f, 90f), 9f), antialias: true);
        using var sky = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new SKPoint(0f, 5f), new SKPoint(0f, 72f), [view.Sky, view.Light], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(0f, 0f, Unit, Unit, sky);
        using var hill = SKPath.ParseSvgPathData("M0 70C22 56 40 62 58 66S88 62 100 58V100H0Z");
        using var land = new SKPaint { IsAntialias = true, Color = PortraitPalette.Lighter(view.Land, 0.25f) };
        canvas.DrawPath(hill, land);
        using var front = SKPath.ParseSvgPathData("M0 80C30 74 70 74 100 80V100H0Z");
        land.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0f, 74f), new SKPoint(0f, 96f), [view.Land, PortraitPalette.Darker(view.Land, 0.3f)], SKShaderTileMode.Clamp);
        canvas.DrawPath(front, land);
        canvas.Restore();
    }

    // A gilded rim between two fine ink lines.
    private static void PaintFrame(SKCanvas canvas, float corner)
    {
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke };
        (float Inset, float Width, SKColor Color)[] lines = [(5f, 8f, Ink), (5f, 5f, new SKColor(214, 168, 82))];
        foreach (var (inset, width, color) in lines)
        {
            paint.StrokeWidth = width;
            paint.Shader = color == Ink
                ? SKShader.CreateColor(color)
                : SKShader.CreateLinearGradient(
                    new SKPoint(10f, 0f), new SKPoint(90f, 100f), [new SKColor(250, 224, 150), color, new SKColor(142, 96, 40)], SKShaderTileMode.Clamp);
            canvas.DrawRoundRect(SKRect.Create(inset, inset, Unit - (inset * 2f), Unit - (inset * 2f)), corner, corner, paint);
        }
    }

    private void PaintMotif(SKCanvas canvas, string motif, SKRect place, bool isStanding)
    {
        var name = Array.ConvertAll(MotifFolders, folder => folder + motif).FirstOrDefault(book.Has)
            ?? throw new InvalidDataException($"The art has no motif '{motif}'");
        var (width, height) = book.GetSize(name);
        var scale = Math.Min(place.Width / width, place.Height / height);
        var left = place.MidX - (width * scale / 2f);
        var top = isStanding ? place.Bottom - (height * scale) : place.MidY - (height * scale / 2f);
        using var filter = SKImageFilter.CreateDropShadow(1.6f, 2f, 1.6f, 1.6f, new SKColor(24, 12, 8, 130));
        using var shadow = new SKPaint { ImageFilter = filter };
        canvas.SaveLayer(shadow);
        canvas.Translate(left, top);
        canvas.Scale(scale);
        book.DrawOwnSize(name, canvas);
        canvas.Restore();
    }
}
