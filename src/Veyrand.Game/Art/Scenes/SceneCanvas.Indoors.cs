using SkiaSharp;

namespace Veyrand.Game.Art;

/// <content>Rooms: walls of stone or wood, pillars, vaults and floors.</content>
public sealed partial class SceneCanvas
{
    /// <summary>A wall of cut stone above a tiled floor.</summary>
    public void Hall(SKColor wall, SKColor floor, float floorY = 142f)
    {
        BeOutdoors(false);
        using (var paint = new SKPaint())
        {
            paint.Shader = SKShader.CreateRadialGradient(
                new SKPoint(110f, 50f),
                230f,
                [PortraitPalette.Lighter(wall, 0.22f), wall, PortraitPalette.Darker(wall, 0.42f)],
                [0f, 0.5f, 1f],
                SKShaderTileMode.Clamp);
            canvas.DrawRect(0f, 0f, Width, floorY, paint);
        }

        var ink = PortraitPalette.Darker(wall, 0.5f).WithAlpha(70);
        for (var row = 0; row * 13f < floorY; row++)
        {
            Line(FormattableString.Invariant($"M0 {row * 13f}H300"), ink.WithAlpha(34), 0.5f);
            for (var x = (row % 2 * 14f) + Next(5f); x < Width; x += 24f + Next(8f))
            {
                Line(FormattableString.Invariant($"M{x} {row * 13f}v13"), ink, 0.5f);
            }
        }

        Floor(floor, floorY);
    }

    /// <summary>Tiles that run towards the back of the room.</summary>
    public void Floor(SKColor color, float y)
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0f, y), new SKPoint(0f, Height), [PortraitPalette.Darker(color, 0.18f), color], SKShaderTileMode.Clamp);
        canvas.DrawRect(0f, y, Width, Height - y, paint);
        var ink = PortraitPalette.Darker(color, 0.55f).WithAlpha(90);
        for (var i = -9; i <= 9; i++)
        {
            Line(FormattableString.Invariant($"M{150f + (i * 18f)} {y}L{150f + (i * 46f)} 202"), ink, 0.6f);
        }

        for (var (at, step) = (y, 3f); at < Height; at += step, step *= 1.45f)
        {
            Line(FormattableString.Invariant($"M0 {at}H300"), ink, 0.6f);
        }

        Line(FormattableString.Invariant($"M0 {y}H300"), Ink.WithAlpha(170), 0.9f);
    }

    /// <summary>A round pillar from the floor out of the picture.</summary>
    public void Pillar(float x, float width, float ground, SKColor color)
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(
            new SKPoint(x - (width / 2f), 0f),
            new SKPoint(x + (width / 2f), 0f),
            [PortraitPalette.Lighter(color, 0.25f), color, PortraitPalette.Darker(color, 0.45f)],
            [0f, 0.45f, 1f],
            SKShaderTileMode.Clamp);
        foreach (var part in new[]
        {
            SKRect.Create(x - (width / 2f), -2f, width, ground), SKRect.Create(x - (width * 0.66f), ground - 8f, width * 1.32f, 8f),
            SKRect.Create(x - (width * 0.66f), 18f, width * 1.32f, 6f),
        })
        {
            canvas.DrawRect(part, paint);
            using var edge = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 0.9f, Color = Ink };
            canvas.DrawRect(part, edge);
        }
    }

    /// <summary>The ribs of a pointed vault.</summary>
    public void Vault(SKColor color)
    {
        for (var x = 0f; x <= Width; x += 100f)
        {
            var rib = FormattableString.Invariant($"M{x} 92C{x} 52 {x + 24f} 22 {x + 50f} 4M{x} 92C{x} 52 {x - 24f} 22 {x - 50f} 4");
            Line(rib, PortraitPalette.Darker(color, 0.45f), 5.4f);
            Line(rib, PortraitPalette.Lighter(color, 0.12f), 3.8f);
        }

        Line("M0 4H300", PortraitPalette.Darker(color, 0.45f), 5.4f);
        Line("M0 4H300", PortraitPalette.Lighter(color, 0.12f), 3.8f);
    }

    /// <summary>A room of planks and beams, as in a cottage or a tavern.</summary>
    public void Chamber(SKColor wall, SKColor floor, float floorY = 142f)
    {
        BeOutdoors(false);
        using (var paint = new SKPaint())
        {
            paint.Shader = SKShader.CreateRadialGradient(
                new SKPoint(120f, 60f),
                220f,
                [PortraitPalette.Lighter(wall, 0.2f), wall, PortraitPalette.Darker(wall, 0.4f)],
                [0f, 0.5f, 1f],
                SKShaderTileMode.Clamp);
            canvas.DrawRect(0f, 0f, Width, floorY, paint);
        }

        var wood = new SKColor(112, 80, 54);
        foreach (var x in new[] { 12f, 104f, 196f, 288f })
        {
            Fill(FormattableString.Invariant($"M{x - 5f} -2H{x + 5f}V{floorY}H{x - 5f}Z"), wood, 0.8f);
            Fill(FormattableString.Invariant($"M{x + 5f} 34L{x + 26f} 12H{x + 34f}L{x + 5f} 43Z"), wood, 0.7f);
            Fill(FormattableString.Invariant($"M{x - 5f} 34L{x - 26f} 12H{x - 34f}L{x - 5f} 43Z"), wood, 0.7f);
        }

        Fill("M-2 -2H302V12H-2Z", PortraitPalette.Darker(wood, 0.12f), 0.8f);
        Floor(floor, floorY);
    }

    /// <summary>A dais of broad steps for a throne or an altar.</summary>
    public void Steps(float x, float width, float top, int count, SKColor color)
    {
        for (var step = count - 1; step >= 0; step--)
        {
            var (half, y) = ((width / 2f) + (step * 9f), top + (step * 7f));
            Fill(
                FormattableString.Invariant($"M{x - half} {y}H{x + half}L{x + half + 3f} {y + 3f}V{y + 8f}H{x - half - 3f}V{y + 3f}Z"),
                PortraitPalette.Darker(color, 0.2f),
                0.8f);
            Fill(
                FormattableString.Invariant($"M{x - half} {y}H{x + half}L{x + half + 3f} {y + 3f}H{x - half - 3f}Z"),
                PortraitPalette.Lighter(color, 0.15f),
                0.6f);
        }
    }

    /// <summary>A long woven cloth towards the viewer.</summary>
    public void Carpet(float x, float y, float width, SKColor color)
    {
        Fill(FormattableString.Invariant($"M{x - (width / 2f)} {y}H{x + (width / 2f)}L{x + width} 202H{x - width}Z"), color, 0.8f);
        Line(
            FormattableString.Invariant($"M{x - (width * 0.4f)} {y}L{x - (width * 0.84f)} 202M{x + (width * 0.4f)} {y}L{x + (width * 0.84f)} 202"),
            new SKColor(221, 174, 80),
            1.2f);
    }
}
