using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>Draws shoulders, collars and cloaks.</summary>
public static class ClothesPainter
{
    internal const string Body = "M18 206 C20 180 44 168 76 158 C84 170 92 176 100 177 C108 176 116 170 124 158 C156 168 180 180 182 206 Z";
    private const string ChildBody = "M32 206 C34 182 56 172 82 162 C88 171 94 175 100 176 C106 175 112 171 118 162 C144 172 166 182 168 206 Z";

    public static void Paint(PortraitBrush brush, PortraitLook look)
    {
        if (look.Stage == PortraitStage.Baby)
        {
            PaintSwaddle(brush, look);
            return;
        }

        using var body = PortraitBrush.Shape(look.Stage == PortraitStage.Child ? ChildBody : Body);
        brush.Volume(body, look.Cloth, 0.9f, 1.2f);
        brush.Within(body, () => PaintFolds(brush, look));
        var isLow = look.Style is PortraitStyle.Chinese or PortraitStyle.Japanese;
        if (isLow)
        {
            PaintRobe(brush, look);
            return;
        }

        var trim = PortraitPalette.Mix(look.Trim, look.Cloth, 0.08f);
        brush.Line("M76 158.5 C84 171 92 177.5 100 178.5 C108 177.5 116 171 124 158.5", PortraitPalette.Darker(trim, 0.55f), 8f);
        brush.Line("M76 158.5 C84 171 92 177.5 100 178.5 C108 177.5 116 171 124 158.5", trim, 6f);
        PaintStitches(brush, look);
        switch (look.Style)
        {
            case PortraitStyle.Roman:
                PaintToga(brush, look);
                break;
            case PortraitStyle.Norse or PortraitStyle.Steppe:
                PaintFur(brush, look);
                break;
            case PortraitStyle.Celtic:
                PaintCloak(brush, look, true);
                PaintTorc(brush);
                break;
            case PortraitStyle.Indian or PortraitStyle.Persian when look.IsFemale || look.Number % 2 == 0:
                PaintNecklace(brush, look);
                break;
            case PortraitStyle.Clergy when look.Faith is "catholic" or "arian" or "orthodox":
                PaintStole(brush, look);
                break;
            default:
                if (look.Number % 3 != 2 && look.Stage == PortraitStage.Adult)
                {
                    PaintCloak(brush, look, look.Number % 2 == 0);
                }
                else if (look.IsFemale)
                {
                    PaintNecklace(brush, look);
                }

                break;
        }
    }

    private static void PaintFolds(PortraitBrush brush, PortraitLook look)
    {
        var dark = PortraitPalette.Darker(look.Cloth, 0.5f).WithAlpha(95);
        var light = PortraitPalette.Lighter(look.Cloth, 0.35f).WithAlpha(75);
        brush.Line("M62 166 Q58 184 52 206", dark, 4f, 2.5f);
        brush.Line("M138 166 Q144 184 150 206", dark, 5f, 2.5f);
        brush.Line("M84 176 Q80 190 78 206", dark, 3f, 2f);
        brush.Line("M118 176 Q122 190 122 206", dark, 3f, 2f);
        brush.Line("M50 172 Q42 186 38 206", light, 4f, 2.5f);
        brush.Line("M72 170 Q68 186 66 206", light, 3f, 2f);
    }

    private static void PaintStitches(PortraitBrush brush, PortraitLook look)
    {
        using var line = PortraitBrush.Shape("M77 160 C85 171 92 177 100 178 C108 177 115 171 123 160");
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 1.7f,
            StrokeCap = SKStrokeCap.Round,
            Color = PortraitPalette.Darker(look.Cloth, 0.35f),
            PathEffect = SKPathEffect.CreateDash(look.Number % 2 == 0 ? [0.1f, 4.2f] : [3.2f, 3.4f], 0f),
        };
        brush.Canvas.DrawPath(line, paint);
    }

    private static void PaintRobe(PortraitBrush brush, PortraitLook look)
    {
        var under = PortraitPalette.Lighter(look.Trim, 0.45f);
        brush.Volume("M78 157 L98 196 L92 206 L72 206 L62 164 Z", PortraitPalette.Darker(look.Cloth, 0.1f), 0.7f, 1f);
        brush.Volume("M122 157 L88 206 L110 206 L138 164 Z", PortraitPalette.Lighter(look.Cloth, 0.08f), 0.7f, 1f);
        brush.Line("M79 157 L99 194", under, 5f);
        brush.Line("M121 157 L87 207", under, 5.5f);
        brush.Line("M121 157 L87 207", PortraitPalette.Darker(look.Cloth, 0.3f), 1f);
    }

    private static void PaintToga(PortraitBrush brush, PortraitLook look)
    {
        var cloth = look.Number % 3 == 0 ? new SKColor(150, 52, 66) : PortraitPalette.Lighter(look.Cloth, 0.25f);
        brush.Volume("M124 157 C146 162 176 172 184 206 L96 206 C112 194 124 178 124 157 Z", cloth, 0.8f, 1.1f);
        brush.Line("M130 166 Q126 188 110 206", PortraitPalette.Darker(cloth, 0.45f).WithAlpha(110), 3f, 1.6f);
        brush.Line("M146 170 Q144 190 132 206", PortraitPalette.Darker(cloth, 0.45f).WithAlpha(110), 3f, 1.6f);
        brush.Line("M162 178 Q160 194 154 206", PortraitPalette.Darker(cloth, 0.45f).WithAlpha(110), 3f, 1.6f);
    }

    private static void PaintCloak(PortraitBrush brush, PortraitLook look, bool hasBrooch)
    {
        var cloth = PortraitPalette.Darker(PortraitPalette.Mix(look.Cloth, look.Trim, 0.25f), 0.3f);
        brush.Volume("M78 157 C50 164 20 176 12 206 L58 206 C64 188 74 172 86 166 Z", cloth, 0.9f, 1.1f);
        brush.Volume("M122 157 C150 164 180 176 188 206 L142 206 C136 188 126 172 114 166 Z", cloth, 0.9f, 1.1f);
        if (!hasBrooch)
        {
            return;
        }

        using var brooch = PortraitBrush.Ellipse(new SKRect(117f, 160f, 132f, 175f));
        brush.Volume(brooch, look.Trim, 1.3f, 1.1f);
        brush.Oval(124.5f, 167.5f, 3.2f, 3.2f, new SKColor(150, 42, 48));
        brush.Oval(123.4f, 166.4f, 1f, 1f, new SKColor(255, 220, 210, 190));
    }

    private static void PaintFur(PortraitBrush brush, PortraitLook look)
    {
        var fur = look.Number % 2 == 0 ? new SKColor(112, 82, 58) : new SKColor(156, 142, 124);
        var dice = new PortraitDice("fur" + look.Number);
        for (var i = 0; i < 130; i++)
        {
            var t = i / 129f;
            var x = 44f + t * 112f;
            var y = 168f + MathF.Sin(t * MathF.PI) * 16f + dice.Between(-7f, 7f);
            var color = PortraitPalette.Mix(PortraitPalette.Darker(fur, 0.35f), PortraitPalette.Lighter(fur, 0.3f), dice.Between(0f, 1f));
            brush.Line(FormattableString.Invariant($"M{x} {y} q{dice.Between(-3f, 3f)} 5 {dice.Between(-5f, 5f)} 10"), color, 3.4f);
        }
    }

    private static void PaintTorc(PortraitBrush brush)
    {
        brush.Line("M80 156 C84 170 116 170 120 156", PortraitPalette.Darker(PortraitPalette.Gold, 0.6f), 6f);
        brush.Line("M80 156 C84 170 116 170 120 156", PortraitPalette.Gold, 4.4f);
        brush.Line("M82 158 C88 168 104 169 110 166", PortraitPalette.Lighter(PortraitPalette.Gold, 0.6f), 1.3f);
    }

    private static void PaintNecklace(PortraitBrush brush, PortraitLook look)
    {
        for (var i = 0; i <= 10; i++)
        {
            var t = i / 10f;
            var x = 82f + t * 36f;
            var y = 157f + MathF.Sin(t * MathF.PI) * 13f;
            brush.Oval(x, y, 2.5f, 2.5f, PortraitPalette.Darker(look.Trim, 0.4f));
            brush.Oval(x - 0.4f, y - 0.4f, 1.9f, 1.9f, i % 2 == 0 ? look.Trim : new SKColor(176, 60, 62));
        }

        brush.Oval(100f, 175f, 4f, 5f, PortraitPalette.Darker(look.Trim, 0.4f));
        brush.Oval(99.6f, 174.4f, 3f, 3.8f, new SKColor(58, 110, 104));
    }

    private static void PaintStole(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume("M74 160 L86 170 L82 206 L64 206 Z", PortraitPalette.Gold, 0.8f, 1f);
        brush.Volume("M126 160 L114 170 L118 206 L136 206 Z", PortraitPalette.Gold, 0.8f, 1f);
        foreach (var x in new[] { 74f, 126f })
        {
            brush.Line(FormattableString.Invariant($"M{x} 184 V198 M{x - 5} 190 H{x + 5}"), PortraitPalette.Darker(look.Cloth, 0.2f), 2.6f);
        }
    }

    private static void PaintSwaddle(PortraitBrush brush, PortraitLook look)
    {
        var linen = new SKColor(236, 224, 202);
        brush.Volume("M36 206 C36 160 58 118 74 112 C84 128 116 128 126 112 C142 118 164 160 164 206 Z", linen, 0.7f, 1.2f);
        foreach (var y in new[] { 146f, 162f, 178f, 194f })
        {
            brush.Line(FormattableString.Invariant($"M48 {y + 10} Q100 {y - 10} 152 {y + 12}"), PortraitPalette.Darker(linen, 0.3f).WithAlpha(130), 1.6f, 0.4f);
        }

        brush.Line("M54 150 Q100 172 146 148", PortraitPalette.Mix(look.Cloth, linen, 0.2f), 5f);
    }
}
