using SkiaSharp;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Tools.ContactSheet;

/// <summary>Coats of arms as the game puts them together: each symbol large, and every symbol on every shield.</summary>
internal static class BlazonSheets
{
    private const int Large = 240;
    private const int Small = 64;

    private static readonly SKColor Ground = new(0xE9, 0xDC, 0xC0);
    private static readonly SKColor[] Fields =
        [
            new(0x8E, 0x2F, 0x36), new(0x35, 0x55, 0x77), new(0x47, 0x6B, 0x4C), new(0xA8, 0x70, 0x30), new(0x63, 0x3A, 0x5C), new(0x36, 0x68, 0x6C),
            new(0x3E, 0x3A, 0x3C),
        ];

    public static void Draw(Sheets sheets, IAssetStore assets)
    {
        var blazons = assets.LoadCatalogue<VeyrandBlazonMetadatas>("blazons");
        var symbols = blazons.ListBlazonSymbols.Select(sprite => sprite.Name).ToList();
        var shields = blazons.ListBlazonForeground.Concat(blazons.ListDynastyBlazonForeground).Select(sprite => sprite.Name).ToList();
        sheets.Draw("blazons", symbols.Count, Large, Large, 8, Ground, (canvas, index) =>
            Draw(sheets, canvas, shields[index % shields.Count], symbols[index], Fields[index % Fields.Length], Large));
        sheets.Draw("blazons-on-all-shields", symbols.Count * shields.Count, Small, Small, shields.Count, Ground, (canvas, index) =>
            Draw(sheets, canvas, shields[index % shields.Count], symbols[index / shields.Count], Fields[index / shields.Count % Fields.Length], Small));
    }

    private static void Draw(Sheets sheets, SKCanvas canvas, string shield, string symbol, SKColor field, int size)
    {
        var isDynasty = shield.Contains("/dynasties/", StringComparison.Ordinal);
        var darker = new SKColor((byte)(field.Red * 0.85f), (byte)(field.Green * 0.85f), (byte)(field.Blue * 0.85f));
        DrawTinted(sheets, canvas, isDynasty ? "blazons/dynasties/back" : "blazons/kingdoms/back", darker, SKRectI.Create(size, size));
        DrawTinted(sheets, canvas, shield, isDynasty ? field : field.WithAlpha(204), SKRectI.Create(size, size));
        DrawTinted(sheets, canvas, symbol, SKColors.White, SKRectI.Create(size * 5 / 24, size * 4 / 24, size * 14 / 24, size * 14 / 24));
    }

    private static void DrawTinted(Sheets sheets, SKCanvas canvas, string name, SKColor color, SKRectI place)
    {
        using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate) };
        canvas.SaveLayer(paint);
        canvas.Translate(place.Left, place.Top);
        sheets.Art.Draw(name, canvas, place.Width, place.Height);
        canvas.Restore();
    }
}
