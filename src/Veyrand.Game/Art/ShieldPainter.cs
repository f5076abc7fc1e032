using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>Draws the shields of kingdoms and dynasties with their divisions, in white, for the bearer's colours to be laid on.</summary>
public static class ShieldPainter
{
    private const float Unit = 120f;
    private const float Rim = 3.4f;
    private const string Heater = "M11 9 C28 12 44 10 60 6 C76 10 92 12 109 9 V56 C109 86 86 105 60 116 C34 105 11 86 11 56 Z";
    private const string Cartouche = "M60 6 C92 6 110 26 110 58 C110 92 86 114 60 114 C34 114 10 92 10 58 C10 26 28 6 60 6 Z";

    private static readonly Dictionary<string, string> Divisions = new(StringComparer.Ordinal)
    {
        ["plain"] = "M0 0 H120 V120 H0 Z",
        ["per-pale"] = "M0 0 H60 V120 H0 Z",
        ["per-fess"] = "M0 0 H120 V56 H0 Z",
        ["per-bend"] = "M0 0 H120 V120 Z",
        ["quartered"] = "M0 0 H60 V56 H0 Z M60 56 H120 V120 H60 Z",
        ["chevron"] = "M0 96 L60 46 L120 96 V120 H98 L60 88 L22 120 H0 Z",
        ["cross"] = "M46 0 H74 V42 H120 V70 H74 V120 H46 V70 H0 V42 H46 Z",
        ["saltire"] = "M0 0 H22 L60 40 L98 0 H120 V14 L80 58 L120 100 V120 H104 L60 76 L16 120 H0 V100 L40 58 L0 14 Z",
        ["chief"] = "M0 0 H120 V40 H0 Z",
        ["pale"] = "M40 0 H80 V120 H40 Z",
        ["bend"] = "M0 0 H30 L120 84 V120 H112 L0 22 Z",
        ["lozenge"] = "M60 14 L100 60 L60 106 L20 60 Z",
    };

    public static void Paint(string name, SKCanvas canvas, int width, int height)
    {
        canvas.Scale(width / Unit, height / Unit);
        using var shield = SKPath.ParseSvgPathData(name.Contains("/dynasties/", StringComparison.Ordinal) ? Cartouche : Heater);
        canvas.ClipPath(shield, antialias: true);
        var division = name[(name.LastIndexOf('/') + 1)..];
        if (division == "back")
        {
            PaintBack(canvas, shield);
            return;
        }

        // The rim of the back stays free.
        canvas.Translate(Unit / 2f, Unit / 2f);
        canvas.Scale((Unit - Rim * 2f) / Unit);
        canvas.Translate(-Unit / 2f, -Unit / 2f);
        canvas.ClipPath(shield, antialias: true);
        using var paint = new SKPaint { IsAntialias = true, Shader = CreateLight(255, 214) };
        if (division == "bordure")
        {
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = 26f;
            canvas.DrawPath(shield, paint);
        }
        else if (Divisions.TryGetValue(division, out var data))
        {
            using var path = SKPath.ParseSvgPathData(data);
            canvas.DrawPath(path, paint);
        }
    }

    // Darker than the divisions that are laid on it, so that they stand out in any colour.
    private static void PaintBack(SKCanvas canvas, SKPath shield)
    {
        using var paint = new SKPaint { IsAntialias = true, Shader = CreateLight(190, 150) };
        canvas.DrawPath(shield, paint);
        using var rim = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = Rim * 2f, Color = new SKColor(66, 44, 32) };
        canvas.DrawPath(shield, rim);
    }

    // A little darker below, as if the shield were bent.
    private static SKShader CreateLight(byte above, byte below) => SKShader.CreateLinearGradient(
        new SKPoint(20, 0), new SKPoint(100, 120), [new SKColor(above, above, above), new SKColor(below, below, below)], SKShaderTileMode.Clamp);
}
