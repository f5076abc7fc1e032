using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Veyrand.Game;

/// <summary>Large capitals for the names of kingdoms, each once in ink and once as the light that lifts it off the map.</summary>
public sealed class LetterSheet : IDisposable
{
    private const float LetterSize = 76f;
    private const int Cell = 112;
    private const int PerRow = 18;

    private readonly GraphicsDevice device;
    private readonly List<SKFont> fonts;
    private readonly Dictionary<char, int> places = [];
    private readonly Dictionary<char, float> advances = [];

    public LetterSheet(GraphicsDevice device, IEnumerable<string> fontFiles)
    {
        this.device = device;
        fonts = fontFiles.Select(file => new SKFont(SKTypeface.FromFile(file), LetterSize) { Subpixel = true }).ToList();
    }

    public Texture2D Texture { get; private set; }

    /// <summary>How far each letter moves the pen, in heights of the line.</summary>
    public IReadOnlyDictionary<char, float> Advances => advances;

    /// <summary>Draws the letters that the sheet lacks for these names.</summary>
    public void Include(IEnumerable<string> names)
    {
        var missing = names.SelectMany(name => name).Distinct().Where(sign => !places.ContainsKey(sign)).Order().ToList();
        if (missing.Count == 0)
        {
            return;
        }

        foreach (var sign in missing)
        {
            places[sign] = places.Count;
            advances[sign] = FindFont(sign).MeasureText(sign.ToString()) / LetterSize;
        }

        var rows = ((places.Count * 2) + PerRow - 1) / PerRow;
        using var bitmap = new SKBitmap(new SKImageInfo(PerRow * Cell, rows * Cell, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4.5f);
            using var light = new SKPaint { Color = SKColors.White, IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 7f, MaskFilter = blur };
            foreach (var (sign, place) in places)
            {
                DrawLetter(canvas, sign, place * 2, ink);
                DrawLetter(canvas, sign, (place * 2) + 1, light);
            }
        }

        Texture?.Dispose();
        Texture = MipLevel.MakeTexture(device, MipLevel.MakeChain(bitmap.Width, bitmap.Height, bitmap.Bytes));
    }

    /// <summary>Where a letter stands in the texture, from 0 to 1, and its size in heights of the line.</summary>
    public (RectangleF Source, float Size) Find(char sign, bool isLight)
    {
        var place = (places[sign] * 2) + (isLight ? 1 : 0);
        var (column, row) = (place % PerRow, place / PerRow);
        return (new RectangleF(column * Cell / (float)Texture.Width, row * Cell / (float)Texture.Height, Cell / (float)Texture.Width, Cell / (float)Texture.Height), Cell / LetterSize);
    }

    public void Dispose()
    {
        Texture?.Dispose();
        fonts.ForEach(font => font.Dispose());
    }

    private SKFont FindFont(char sign) => fonts.Find(font => font.ContainsGlyph(sign)) ?? fonts[0];

    private void DrawLetter(SKCanvas canvas, char sign, int place, SKPaint paint)
    {
        var font = FindFont(sign);
        var (column, row) = (place % PerRow, place / PerRow);
        canvas.Save();
        canvas.ClipRect(SKRect.Create(column * Cell, row * Cell, Cell, Cell));

        // Capitals stand in the middle of the cell: they are about two thirds of the line high.
        canvas.DrawText(sign.ToString(), (column + 0.5f) * Cell, ((row + 0.5f) * Cell) + (LetterSize * 0.335f), SKTextAlign.Center, font, paint);
        canvas.Restore();
    }
}
