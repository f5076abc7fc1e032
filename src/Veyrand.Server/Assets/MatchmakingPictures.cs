using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;
using Veyrand.Server.Hosting;
using Veyrand.Server.Storage;

namespace Veyrand.Server.Assets;

/// <summary>Paints a suitor's picture, the same for the same portrait key: a land, two shields, and the portrait in an arch.</summary>
internal sealed partial class MatchmakingPictures(ServerOptions options)
{
    private const int Width = 1080;
    private const int Height = 600;
    private const int MostPictures = 1000;

    private static readonly SKColor Gold = new(0xFFD9B45B);
    private static readonly SKColor[] Tinctures = [new(0xFF8E2B2B), new(0xFF27487F), new(0xFF2F6040), new(0xFF5B3570), new(0xFF2B2622)];
    private static readonly SKColor[] Metals = [Gold, new(0xFFECE6D6)];

    private readonly string folder = PrepareFolder(options);
    private readonly Lock easel = new();

    public (string Name, bool IsFromCache) Make(string key)
    {
        var paintPortrait = options.PaintPortrait ?? throw new Refusal("bad_key");
        Refusal.Unless(KeyForm().IsMatch(key), "bad_key");
        var name = key.Replace('/', '_') + ".jpg";
        lock (easel)
        {
            if (Find(name) != null)
            {
                return (name, true);
            }

            foreach (var old in new DirectoryInfo(folder).GetFiles().OrderByDescending(file => file.LastWriteTimeUtc).Skip(MostPictures - 1))
            {
                old.Delete();
            }

            var temporary = Path.Combine(folder, Database.NewId() + ".tmp");
            File.WriteAllBytes(temporary, Paint(key, paintPortrait));
            File.Move(temporary, Path.Combine(folder, name), overwrite: true);
            return (name, false);
        }
    }

    public string? Find(string name) =>
        name.EndsWith(".jpg", StringComparison.Ordinal) && KeyForm().IsMatch(name[..^4]) && Path.Combine(folder, name) is var file && File.Exists(file)
            ? file
            : null;

    [GeneratedRegex(@"\A[A-Za-z0-9][A-Za-z0-9_/-]{0,119}\z")]
    private static partial Regex KeyForm();

    // A server without a painter once drew everybody alike, behind a veil.
    private static string PrepareFolder(ServerOptions options)
    {
        var folder = Path.Combine(options.DataPath, "images");
        if (options.PaintPortrait != null)
        {
            Directory.CreateDirectory(folder);
        }
        else if (Directory.Exists(folder))
        {
            Directory.Delete(folder, recursive: true);
        }

        return folder;
    }

    private static void PaintLand(SKCanvas canvas, Random dice)
    {
        var hue = 190f + dice.Next(110);
        using var sky = SKShader.CreateLinearGradient(
            default, new SKPoint(0, Height * 0.7f), [SKColor.FromHsl(hue, 35, 42), SKColor.FromHsl(25 + dice.Next(20), 70, 80)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = sky };
        canvas.DrawPaint(paint);
        paint.Shader = null;
        for (var ridge = 0; ridge < 4; ridge++)
        {
            var top = 330 + (ridge * 62);
            var hills = Enumerable.Range(0, 4).Select(hill => $"Q{(hill * 270) + 135} {top + dice.Next(-70, 40)} {(hill + 1) * 270} {top}");
            paint.Color = SKColor.FromHsl(hue + ((110 - hue) * ridge / 3), 20 + (ridge * 3), 58 - (ridge * 11));
            Draw(canvas, $"M0 {top} {string.Join(' ', hills)} V{Height} H0 Z", paint);
        }
    }

    private static void PaintArms(SKCanvas canvas, Random dice, float left)
    {
        const string Shield = "M0 0 H150 V90 Q150 160 75 190 Q0 160 0 90 Z";
        string[] ordinaries =
        [
            "M58 0 H92 V62 H150 V96 H92 V190 H58 V96 H0 V62 H58 Z", "M0 150 L75 60 L150 150 V110 L75 20 L0 110 Z", "M0 0 H36 L150 150 V190 L0 30 Z",
            "M0 0 H75 V190 H150 V85 H0 Z", "M0 30 H150 V62 H0 Z M0 96 H150 V128 H0 Z", "M75 24 L122 88 L75 156 L28 88 Z",
        ];
        using var outline = SKPath.ParseSvgPathData(Shield);
        using var paint = new SKPaint { IsAntialias = true, Color = Metals[dice.Next(Metals.Length)] };
        canvas.Save();
        canvas.Translate(left, 190);
        canvas.ClipPath(outline, antialias: true);
        canvas.DrawColor(Tinctures[dice.Next(Tinctures.Length)]);
        Draw(canvas, ordinaries[dice.Next(ordinaries.Length)], paint);
        (paint.IsStroke, paint.StrokeWidth, paint.Color) = (true, 10, Tinctures[^1]);
        canvas.DrawPath(outline, paint);
        canvas.Restore();
    }

    private static void Draw(SKCanvas canvas, string outline, SKPaint paint)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        canvas.DrawPath(path, paint);
    }

    private static byte[] Paint(string key, Action<string, SKCanvas, int, int> paintPortrait)
    {
        var dice = new Random(BitConverter.ToInt32(SHA256.HashData(Encoding.UTF8.GetBytes(key))));
        using var bitmap = new SKBitmap(Width, Height);
        using var canvas = new SKCanvas(bitmap);
        PaintLand(canvas, dice);
        PaintArms(canvas, dice, 85);
        PaintArms(canvas, dice, Width - 235);

        using var arch = SKPath.ParseSvgPathData($"M320 {Height + 10} V290 A220 220 0 0 1 760 290 V{Height + 10} Z");
        canvas.Save();
        canvas.ClipPath(arch, antialias: true);
        canvas.Translate(275, 70);
        paintPortrait(key, canvas, 530, 530);
        canvas.Restore();
        using var frame = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 12, Color = Gold };
        canvas.DrawPath(arch, frame);
        using var data = bitmap.Encode(SKEncodedImageFormat.Jpeg, 88);
        return data.ToArray();
    }
}
