using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Veyrand.Core.Foundation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Map;

/// <summary>Large letters for curved names, each once in ink and once as the light that lifts it off the map.</summary>
public sealed class LetterSheet : IDisposable
{
    private const float LetterSize = 76f;
    private const int Margin = 9;
    private const int Width = 2048;

    private readonly GraphicsDevice device;
    private readonly MapFont font;
    private readonly SortedDictionary<string, Cell> cells = new(StringComparer.Ordinal);

    public LetterSheet(GraphicsDevice device, string fontFile)
    {
        this.device = device;
        font = new MapFont(fontFile, LetterSize);
    }

    public Texture2D Texture { get; private set; }

    /// <summary>The letters of a name as they follow each other on the map.</summary>
    public static List<string> Spell(string name) => [.. ReadingOrder.Set(name).GetLetters()];

    /// <summary>A name as this lettering can write it.</summary>
    public string Prepare(string name) => font.Prepare(name);

    /// <summary>How far each letter moves the pen, in heights of the line.</summary>
    public Dictionary<string, float> GetAdvances() => cells.ToDictionary(cell => cell.Key, cell => cell.Value.Advance / LetterSize);

    /// <summary>Draws the letters that the sheet lacks for these names.</summary>
    public void Include(IEnumerable<string> names)
    {
        var missing = names.SelectMany(Spell).Distinct().Where(sign => !cells.ContainsKey(sign)).ToList();
        if (missing.Count == 0)
        {
            return;
        }

        foreach (var sign in missing)
        {
            var bounds = font.GetBounds(sign);
            bounds.Inflate(Margin, Margin);
            cells[sign] = new Cell(font.Measure(sign), bounds);
        }

        Paint(Pack());
    }

    /// <summary>
    /// Where a letter stands in the texture, from 0 to 1, and where its picture goes around the pen's place: the middle
    /// of the letter's advance, at half the height of a capital. All in heights of the line.
    /// </summary>
    public (RectangleF Source, RectangleF Place) Find(string sign, bool isLight)
    {
        var cell = cells[sign];
        var top = isLight ? cell.Top + cell.Height : cell.Top;
        return (new RectangleF(
            cell.Left / (float)Texture.Width, top / (float)Texture.Height, cell.Width / (float)Texture.Width, cell.Height / (float)Texture.Height),
            new RectangleF(
                (cell.Bounds.Left - (cell.Advance / 2f)) / LetterSize,
                (cell.Bounds.Top / LetterSize) + 0.335f,
                cell.Width / LetterSize,
                cell.Height / LetterSize));
    }

    public void Dispose()
    {
        Texture?.Dispose();
        font.Dispose();
    }

    /// <summary>Gives each letter its place, in rows; answers the height that is needed.</summary>
    private int Pack()
    {
        var (left, top, rowHeight) = (0, 0, 0);
        foreach (var cell in cells.Values)
        {
            if (left + cell.Width > Width)
            {
                (left, top, rowHeight) = (0, top + rowHeight, 0);
            }

            (cell.Left, cell.Top) = (left, top);
            left += cell.Width;
            rowHeight = Math.Max(rowHeight, cell.Height * 2);
        }

        return top + rowHeight;
    }

    private void Paint(int height)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(Width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3.6f);
            using var light = new SKPaint
            {
                Color = SKColors.White,
                IsAntialias = true,
                Style = SKPaintStyle.StrokeAndFill,
                StrokeWidth = 6f,
                MaskFilter = blur,
            };
            foreach (var (sign, cell) in cells)
            {
                foreach (var (paint, top) in new[] { (ink, cell.Top), (light, cell.Top + cell.Height) })
                {
                    canvas.Save();
                    canvas.ClipRect(SKRect.Create(cell.Left, top, cell.Width, cell.Height));
                    font.Write(canvas, sign, cell.Left - cell.Bounds.Left, top - cell.Bounds.Top, paint);
                    canvas.Restore();
                }
            }
        }

        Texture?.Dispose();
        Texture = MipLevel.MakeTexture(device, MipLevel.MakeChain(bitmap.Width, bitmap.Height, bitmap.Bytes));
    }

    private sealed class Cell(float advance, SKRect bounds)
    {
        public readonly float Advance = advance;
        public readonly SKRect Bounds = bounds;
        public readonly int Width = (int)MathF.Ceiling(bounds.Width);
        public readonly int Height = (int)MathF.Ceiling(bounds.Height);
        public int Left;
        public int Top;
    }
}
