/*
 * Paints the whole sheet into one bitmap and cuts it into JPEG tiles. The constructor draws how
 * much of each pixel is land, and Paint measures the distances to the shore from that. PaintWashes
 * then colours land and sea, while the ink of sea, rivers and symbols is recorded apart. The near
 * tiles are made from the bare washes and the ink, the others after the ink has been drawn into
 * the picture. SaveTiles disposes of the picture at the end, so a painter can paint once.
 */
using SkiaSharp;
using Veyrand.Game.Map;

namespace Veyrand.MapBuilder;

/// <summary>
/// Paints the earth under the kingdoms: parchment with relief, deserts and woods, a washed sea with water lines
/// along the coasts, rivers, and mountains and trees drawn in ink. The result is a set of square JPEG tiles.
/// </summary>
public sealed class EarthPainter
{
    private const int Width = Sheet.Width;
    private const int Height = Sheet.Height;
    private const int TileSize = EarthGrid.TileSize;
    private const int Margin = EarthGrid.Margin;

    private readonly Sheet sheet;
    private readonly Nature nature;
    private readonly Ground ground;
    private readonly SKBitmap picture = new(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
    /// <summary>
    /// One byte for each pixel, row by row without padding: 0 is water, 255 is land, and what lies
    /// between is a pixel cut by the coast.
    /// </summary>
    private readonly byte[] landCover;

    public EarthPainter(Sheet sheet, BorderTracer.Shapes shapes, Nature nature, Ground ground)
    {
        this.sheet = sheet;
        this.nature = nature;
        landCover = DrawCover(shapes.Rings[0]);
        this.ground = ground;
    }

    public void Paint(string folder, byte[] labels)
    {
        var shore = ShoreDistance.Measure(landCover, Width, Height);
        PaintWashes(shore);
        // Recorded as drawing commands and not as pixels, so the ink can be played again onto
        // other canvases. What is drawn later lies on top: symbols over rivers, rivers over the
        // sea's lines.
        using var recorder = new SKPictureRecorder();
        var pen = recorder.BeginRecording(SKRect.Create(Width, Height), true);
        new SeaDecorator(shore).Draw(pen);
        new RiverPainter(nature).Draw(pen);
        new SymbolPainter(sheet, ground, shore).Draw(pen);
        using var ink = recorder.EndRecording();
        // Everything in the folder goes, so no tile of an earlier run stays behind.
        if (Directory.Exists(folder))
        {
            Directory.Delete(folder, true);
        }

        // Comes before the ink is drawn into the picture, because the ink is handed over
        // separately here.
        new NearTilePainter(picture, ink, shore).Save(Path.Combine(folder, "near"), labels);
        using (var canvas = new SKCanvas(picture))
        {
            canvas.DrawPicture(ink);
        }

        SaveTiles(folder);
    }

    /// <summary>How much of each pixel is land. The rings of the water run round the lands and the lakes.</summary>
    private static byte[] DrawCover(List<(float X, float Y)[]> waterRings)
    {
        using var cover = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Gray8, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(cover);
        canvas.Clear(SKColors.Black);
        // With the even-odd rule the direction of the rings does not matter, only how many lie
        // around a point: land has one, a lake in it two and so is water, an island in that lake
        // three and is land again.
        using var builder = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        foreach (var ring in waterRings)
        {
            builder.AddPoly(ring.Select(point => new SKPoint(point.X, point.Y)).ToArray(), true);
        }

        using var path = builder.Detach();
        using var paint = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.DrawPath(path, paint);
        var result = new byte[Width * Height];
        for (var y = 0; y < Height; y++)
        {
            // Copied row by row, as a row of the bitmap may take more bytes than it has pixels.
            cover.GetPixelSpan().Slice(y * cover.RowBytes, Width).CopyTo(result.AsSpan(y * Width, Width));
        }

        return result;
    }

    private unsafe void PaintWashes(float[] shore)
    {
        var pixels = (uint*)picture.GetPixels();
        Parallel.For(0, Height, y =>
        {
            for (var x = 0; x < Width; x++)
            {
                var pixel = (y * Width) + x;
                var cover = landCover[pixel] / 255f;
                // Full land and full water get their distance to the shore, with the sign turned
                // for the sea. A pixel on the coast mixes both colours at distance 0: a cover of
                // 51 gives 51 / 255 = 0.2 for the mix.
                var color = cover >= 1f ? ground.ColorAt(x, y, shore[pixel])
                    : cover <= 0f ? SeaPainter.ColorAt(x, y, -shore[pixel])
                    : Tint.Mix(SeaPainter.ColorAt(x, y, 0f), ground.ColorAt(x, y, 0f), cover);
                pixels[pixel] = color.ToPixel();
            }
        });
    }

    private void SaveTiles(string folder)
    {
        // Tiles reach over their edge, so that no seam shows where they are drawn smaller or larger.
        using var image = SKImage.FromBitmap(picture);
        // Numbers the tiles row by row: with 4 columns, number 9 is column 1, row 2. Rows are
        // rounded up, so the lowest may reach below the sheet.
        Parallel.For(0, (Width / TileSize) * ((Height + TileSize - 1) / TileSize), number =>
        {
            var (column, row) = (number % (Width / TileSize), number / (Width / TileSize));
            Save(image, SKRect.Create((column * TileSize) - Margin, (row * TileSize) - Margin, TileSize + (2 * Margin), TileSize + (2 * Margin)),
                TileSize + (2 * Margin), TileSize + (2 * Margin), Path.Combine(folder, $"{column}-{row}.jpg"));
        });
        // The whole sheet at an eighth of its size.
        Save(image, SKRect.Create(0, 0, Width, Height), Width / 8, Height / 8, Path.Combine(folder, "overview.jpg"));
        picture.Dispose();
    }

    private static void Save(SKImage image, SKRect part, int width, int height, string file)
    {
        using var tile = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(tile);
        using var paint = new SKPaint();
        // Moves the part's corner to 0 and then scales it: if a part from 1000, 800 wide, goes
        // onto 100 pixels, x = 1400 lands at 400 / 8 = 50. Clamping repeats the outermost pixels
        // where a margin reaches beyond the sheet.
        using var shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear),
            SKMatrix.CreateTranslation(-part.Left, -part.Top).PostConcat(SKMatrix.CreateScale(width / part.Width, height / part.Height)));
        paint.Shader = shader;
        canvas.DrawPaint(paint);
        using var data = tile.Encode(SKEncodedImageFormat.Jpeg, 88);
        File.WriteAllBytes(file, data.ToArray());
    }
}
