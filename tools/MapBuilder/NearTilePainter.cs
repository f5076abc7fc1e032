/*
 * Cuts the sheet into the tiles of the near grid and saves a WebP picture for each one with a
 * province in or close to it. Save runs the tiles in parallel; they share the washes, ink and
 * shore distances, while each has its own bitmap and canvas. Paint builds a tile in a fixed order:
 * enlarged washes, fresh water lines, then ink on top.
 */
using SkiaSharp;
using Veyrand.Core.Realm;
using Veyrand.Game.Map;

namespace Veyrand.MapBuilder;

/// <summary>Paints the inhabited earth once more for the nearest view: the washes enlarged, water lines and ink drawn anew.</summary>
public sealed class NearTilePainter(SKBitmap washes, SKPicture ink, float[] shore)
{
    private const int Quality = 80;

    /// <summary>A tile is painted when a province lies in it or this near.</summary>
    private const int Reach = 120;

    private static readonly EarthGrid Grid = EarthGrid.Near;

    public void Save(string folder, byte[] labels)
    {
        Directory.CreateDirectory(folder);
        using var image = SKImage.FromBitmap(washes);
        var columns = Sheet.Width / Grid.Side;
        // The rows are rounded up, so a last row that the sheet only partly fills is visited too.
        Parallel.For(0, columns * ((Sheet.Height + Grid.Side - 1) / Grid.Side), number =>
        {
            var (column, row) = (number % columns, number / columns);
            var part = Grid.GetPart(column, row);
            if (IsInhabited(part, labels))
            {
                using var tile = Paint(image, part);
                using var data = tile.Encode(SKEncodedImageFormat.Webp, Quality);
                File.WriteAllBytes(Path.Combine(folder, $"{column}-{row}.webp"), data.ToArray());
            }
        });
    }

    private static bool IsInhabited(SKRectI part, byte[] labels)
    {
        // The search looks at every fourth pixel each way and is cut off at the edges of the
        // sheet.
        for (var y = Math.Max(0, part.Top - Reach); y < Math.Min(Sheet.Height, part.Bottom + Reach); y += 4)
        {
            for (var x = Math.Max(0, part.Left - Reach); x < Math.Min(Sheet.Width, part.Right + Reach); x += 4)
            {
                if (labels[(y * Sheet.Width) + x] is not (0 or MapShapes.WildLand))
                {
                    return true;
                }
            }
        }

        return false;
    }

    private unsafe SKBitmap Paint(SKImage image, SKRectI part)
    {
        var tile = new SKBitmap(new SKImageInfo(Grid.Pixels, Grid.Pixels, SKColorType.Rgba8888, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(tile);
        // Scaling before translating lets the shader and the ink use sheet coordinates as they
        // are.
        canvas.Scale(Grid.Fineness);
        canvas.Translate(-part.Left, -part.Top);
        using var shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKCubicResampler.CatmullRom));
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawPaint(paint);
        var pixels = (uint*)tile.GetPixels();
        for (var i = 0; i < Grid.Pixels * Grid.Pixels; i++)
        {
            // Maps the centre of a tile pixel to the sheet: at a fineness of 2, the first pixel
            // would lie at part.Left - 0.25.
            var (x, y) = (part.Left + (((i % Grid.Pixels) + 0.5f) / Grid.Fineness) - 0.5f, part.Top + (((i / Grid.Pixels) + 0.5f) / Grid.Fineness) - 0.5f);
            var distance = -ShoreDistance.Between(shore, Sheet.Width, x, y);
            // The shore value was negated, so only the band where it is negative is repainted;
            // this covers the enlarged, blurred lines of the washes.
            if (distance is > 0.3f and < SeaPainter.LastLine)
            {
                pixels[i] = SeaPainter.ColorAt(x, y, distance, 0.7f).ToPixel();
            }
        }

        canvas.DrawPicture(ink);
        return tile;
    }
}
