using SkiaSharp;
using Veyrand.Game.Art;

namespace Veyrand.Tools.ContactSheet;

/// <summary>Lays pictures out in rows and saves them, unless only other sheets were asked for.</summary>
internal sealed class Sheets(ArtBook art, string folder, string[] wanted)
{
    public ArtBook Art { get; } = art;

    public bool IsWanted(string file) => wanted.Length == 0 || wanted.Any(word => file.Contains(word, StringComparison.Ordinal));

    public string GetFile(string name) => Path.Combine(folder, name + ".png");

    public void Draw(string file, IReadOnlyList<string> names, int width, int height, int columns, SKColor ground = default) =>
        Draw(file, names.Count, width, height, columns, ground, (canvas, index) => Art.Draw(names[index], canvas, width, height));

    public void Draw(string file, int count, int width, int height, int columns, SKColor ground, Action<SKCanvas, int> draw)
    {
        if (count == 0 || !IsWanted(file))
        {
            return;
        }

        using var bitmap = new SKBitmap(columns * width, (count + columns - 1) / columns * height);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(ground);
        for (var i = 0; i < count; i++)
        {
            canvas.Save();
            canvas.Translate(i % columns * width, i / columns * height);
            canvas.ClipRect(SKRect.Create(width, height));
            draw(canvas, i);
            canvas.Restore();
        }

        Directory.CreateDirectory(folder);
        using var stream = File.Create(GetFile(file));
        bitmap.Encode(stream, SKEncodedImageFormat.Png, 90);
    }
}
