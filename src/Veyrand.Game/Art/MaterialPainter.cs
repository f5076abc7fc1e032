using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>Draws the materials that surfaces are tiled with: parchment and dark wood, each seamless.</summary>
public static class MaterialPainter
{
    public static void Paint(string name, SKCanvas canvas, int width, int height)
    {
        if (name == "theme/wood")
        {
            PaintWood(canvas, width, height);
        }
        else
        {
            PaintPaper(canvas, width, height);
        }
    }

    private static void PaintPaper(SKCanvas canvas, int width, int height)
    {
        canvas.Clear(new SKColor(0xF0, 0xE2, 0xC2));
        var tile = new SKSizeI(width, height);
        Stain(canvas, SKShader.CreatePerlinNoiseFractalNoise(3f / width, 3f / height, 5, 7, tile), new SKColor(0x9C, 0x74, 0x3C), 0.26f);
        Stain(canvas, SKShader.CreatePerlinNoiseFractalNoise(90f / width, 6f / height, 2, 11, tile), new SKColor(0x6A, 0x4A, 0x28), 0.06f);
        Stain(canvas, SKShader.CreatePerlinNoiseFractalNoise(6f / width, 90f / height, 2, 12, tile), new SKColor(0x6A, 0x4A, 0x28), 0.06f);
    }

    private static void PaintWood(SKCanvas canvas, int width, int height)
    {
        canvas.Clear(new SKColor(0x36, 0x22, 0x14));
        var tile = new SKSizeI(width, height);
        Stain(canvas, SKShader.CreatePerlinNoiseFractalNoise(1f / width, 14f / height, 4, 3, tile), new SKColor(0x14, 0x0A, 0x04), 0.7f);
        Stain(canvas, SKShader.CreatePerlinNoiseFractalNoise(2f / width, 70f / height, 2, 5, tile), new SKColor(0x7A, 0x50, 0x2C), 0.2f);
    }

    // The noise's own alpha decides how much of the colour shows.
    private static void Stain(SKCanvas canvas, SKShader noise, SKColor color, float strength)
    {
        float[] matrix =
        [
            0, 0, 0, 0, color.Red / 255f,
            0, 0, 0, 0, color.Green / 255f,
            0, 0, 0, 0, color.Blue / 255f,
            0, 0, 0, strength * 2f, -strength * 0.7f,
        ];
        using var filter = SKColorFilter.CreateColorMatrix(matrix);
        using var paint = new SKPaint { Shader = noise, ColorFilter = filter };
        canvas.DrawPaint(paint);
        noise.Dispose();
    }
}
