using SkiaSharp;
using Veyrand.Game.Art;

namespace Veyrand.Tools.ContactSheet;

/// <summary>Every small picture: emblems large and as small as the game shows them, and all that stands in a file, by folder.</summary>
internal static class IconSheets
{
    private static readonly SKColor Ground = new(0xF0, 0xE2, 0xC2);

    public static void Draw(Sheets sheets, string artFolder)
    {
        var emblems = new EmblemPainter(sheets.Art, Path.Combine(artFolder, "emblems.json")).Names.ToList();
        sheets.Draw("emblems", emblems, 130, 130, 14, Ground);
        sheets.Draw("emblems-small", emblems, 40, 40, 30, Ground);
        foreach (var folder in Directory.EnumerateDirectories(artFolder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            var name = Path.GetRelativePath(artFolder, folder).Replace('\\', '/');
            var files = Directory.EnumerateFiles(folder)
                .Order(StringComparer.Ordinal)
                .Select(file => $"{name}/{Path.GetFileNameWithoutExtension(file)}")
                .ToList();
            sheets.Draw(
                "files-" + name.Replace('/', '-'),
                files.Count,
                120,
                120,
                12,
                new SKColor(0xB4, 0x9C, 0x78),
                (canvas, index) => DrawWhole(sheets.Art, files[index], canvas));
        }
    }

    private static void DrawWhole(ArtBook art, string name, SKCanvas canvas)
    {
        var (width, height) = art.GetSize(name);
        var scale = Math.Min(108f / width, 108f / height);
        canvas.Translate(60f - (width * scale / 2f), 60f - (height * scale / 2f));
        art.Draw(name, canvas, (int)(width * scale), (int)(height * scale));
    }
}
