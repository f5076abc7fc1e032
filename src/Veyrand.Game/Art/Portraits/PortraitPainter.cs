/*
 * Paints a whole portrait from back to front onto a canvas of any shape. Paint fits a square of
 * 200 units into the middle, builds the PortraitLook and covers the full canvas with the backdrop.
 * Legends then go to PaintLegend, and other names are scaled, bent and painted layer by layer by
 * the painters of head, hair, clothes and headgear. Later layers cover earlier ones, so the order
 * of calls is part of the picture.
 */
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>
/// Draws a face for every portrait name there is, always the same one. A name may end in "#" and an age, which turns hair grey
/// and lines the forehead, and then in the mark of a crown.
/// </summary>
public static class PortraitPainter
{
    private const float Unit = 200f;

    public static void Paint(string name, SKCanvas canvas, int width, int height)
    {
        // On a canvas of 300 by 200 the scale is 1 and the square is moved 50 to the right.
        var scale = Math.Min(width, height) / Unit;
        canvas.Save();
        canvas.Translate((width - Unit * scale) / 2f, (height - Unit * scale) / 2f);
        canvas.Scale(scale);
        var brush = new PortraitBrush(canvas);
        var look = new PortraitLook(name);
        // Painted before the figure is scaled and bent, so it stays upright. The size is passed in
        // units, 300 by 200 in that case, so that the sides of the square are covered too.
        PaintBackdrop(brush, look, width / scale, height / scale);
        if (look.Legend != null)
        {
            PaintLegend(brush, look);
            canvas.Restore();
            return;
        }

        var closeness = look.Style is PortraitStyle.Clergy or PortraitStyle.Chinese or PortraitStyle.Japanese or PortraitStyle.Steppe ? 1.08f : look.IsCrowned
            ? 1.15f
            : 1.2f;
        // Scaling and bending turn about the point (100, 106), which stays in place. Build widens
        // the figure without making it taller.
        canvas.Translate(100f, 106f);
        canvas.Scale(closeness * look.Build, closeness);
        canvas.RotateDegrees(look.Lean);
        canvas.Translate(-100f, -106f);
        if (look.Stage == PortraitStage.Child)
        {
            // Shrinks the figure and keeps it centred: x = 100 becomes 92 + 8, again 100. Lower
            // points move less, and y = 220 stays where it is.
            canvas.Translate(8f, 22f);
            canvas.Scale(0.92f, 0.9f);
        }
        else if (look.Stage == PortraitStage.Baby)
        {
            canvas.Translate(4f, 14f);
            canvas.Scale(0.96f);
        }

        using var head = FacePainter.CreateHead(look);
        // Covered hair is left out both behind and in front of the head.
        var isCovered = HeadgearPainter.CoversHair(look);
        HeadgearPainter.PaintBehind(brush, look);
        if (!isCovered)
        {
            HairPainter.PaintBehind(brush, look);
        }

        FacePainter.PaintNeck(brush, look);
        ClothesPainter.Paint(brush, look);
        if (look.IsCrowned && look.Stage == PortraitStage.Adult && !look.IsEastAsian)
        {
            CrownPainter.PaintErmine(brush);
        }

        FacePainter.PaintHead(brush, look, head);
        HairPainter.PaintBeard(brush, look);
        if (!isCovered)
        {
            HairPainter.PaintFront(brush, look);
        }

        HeadgearPainter.PaintFront(brush, look);
        canvas.Restore();
    }

    /// <summary>A legend is seen from a little further off, so that there is room for what it is known by.</summary>
    private static void PaintLegend(PortraitBrush brush, PortraitLook look)
    {
        // Keeps the scene inside the square, while the backdrop may reach beyond it. The Restore
        // in Paint lifts this clip.
        brush.Canvas.ClipRect(SKRect.Create(Unit, Unit));
        look.Legend.PaintGround(brush, look);
        using var head = FacePainter.CreateHead(look);
        HairPainter.PaintBehind(brush, look);
        FacePainter.PaintNeck(brush, look);
        look.Legend.PaintAttire(brush, look);
        FacePainter.PaintHead(brush, look, head);
        HairPainter.PaintBeard(brush, look);
        HairPainter.PaintFront(brush, look);
        look.Legend.PaintSigns(brush, look);
        // The crown is left out where the legend's own signs already take the head.
        if (look.IsCrowned && !look.Legend.IsHeadTaken)
        {
            CrownPainter.Paint(brush, look);
        }
    }

    private static void PaintBackdrop(PortraitBrush brush, PortraitLook look, float width, float height)
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateRadialGradient(
            new SKPoint(84f, 70f),
            150f,
            [PortraitPalette.Lighter(look.Backdrop, 0.42f), look.Backdrop, PortraitPalette.Darker(look.Backdrop, 0.45f)],
            [0f, 0.55f, 1f],
            SKShaderTileMode.Clamp);
        // Centred on (100, 100): a width of 300 runs from -50 to 250.
        brush.Canvas.DrawRect(SKRect.Create(100f - width / 2f, 100f - height / 2f, width, height), paint);
        if (look.Faith != null)
        {
            brush.Oval(100f, 88f, 66f, 66f, PortraitPalette.Gold.WithAlpha(90));
            using var halo = PortraitBrush.Ellipse(SKRect.Create(34f, 22f, 132f, 132f));
            brush.Line(halo, PortraitPalette.Gold.WithAlpha(200), 2.4f);
        }
    }
}
