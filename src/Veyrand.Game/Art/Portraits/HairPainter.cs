/*
 * Paints hair and beards over shapes laid out around x = 100. PaintBehind must run before neck and
 * head, PaintFront and PaintBeard after the head. HairStyle is reduced to a remainder, by 6 for
 * women and by MensStyles for men, and PaintBehind and PaintFront must reduce it alike so that the
 * hanging hair suits the hair around the face. Strands gives most shapes their texture. Beard
 * alone selects the beard, whose position follows the same measures that FacePainter uses for the
 * mouth.
 */
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>Draws hair and beards: what hangs behind the neck first, what frames the face last.</summary>
public static class HairPainter
{
    /// <summary>
    /// Divides the style in both PaintBehind and PaintFront; raising it gives existing men other
    /// hair.
    /// </summary>
    private const int MensStyles = 8;
    /// <summary>
    /// The remainder that gets ShortHair as a base with PaintCurls on top. East Asian looks keep
    /// the plain base.
    /// </summary>
    private const int Curls = 7;

    private const string ShortHair =
        "M65 99 C58 62 74 38 100 38 C126 38 142 62 135 99 C132 92 132 84 129 77 C121 66 111 63 100 64 C89 63 79 66 71 77 C68 84 68 92 65 99 Z";
    private const string SweptHair =
        "M65 99 C57 62 72 37 101 37 C129 37 142 62 135 99 C132 92 132 82 128 74 C116 74 98 70 86 60 C82 70 74 76 70 82 C68 88 68 92 65 99 Z";
    private const string BowlHair = "M63 106 C56 62 72 37 100 37 C128 37 144 62 137 106 L131 104 C132 92 131 84 130 78 Q100 71 70 78 C69 84 68 92 69 104 Z";
    private const string PartedHair =
        "M64 112 C55 64 72 37 100 37 C128 37 145 64 136 112 L131 108 C133 92 130 78 122 70 C114 63 106 58 100 51 C94 58 86 63 78 70 C70 78 67 92 69 108 Z";
    /// <summary>
    /// Three closed outlines in one path, the two sides and a cap, so the skin below the cap stays
    /// bare.
    /// </summary>
    private const string RecedingHair =
        "M66 101 C60 74 66 58 80 51 C76 58 74 66 72 76 C70 84 69 92 66 101 Z M134 101 C140 74 134 58 120 51 C124 58 126 66 128 76 C130 84 " +
        "131 92 134 101 Z M74 62 C76 40 124 40 126 62 C114 52 86 52 74 62 Z";
    private const string TiedHair = "M65 96 C59 62 74 39 100 39 C126 39 141 62 135 96 C133 84 129 70 118 61 C108 55 92 55 82 61 C71 70 67 84 65 96 Z";
    private const string SideParting =
        "M63 116 C54 64 70 36 100 36 C130 36 147 64 137 116 L131 112 C134 92 131 76 122 66 C108 62 94 58 84 50 C82 64 72 76 69 112 Z";
    private const string Fringe =
        "M62 116 C54 62 72 36 100 36 C128 36 146 62 138 116 L131 112 C133 96 132 88 131 80 Q116 84 100 80 Q84 84 69 80 C68 88 67 96 69 112 Z";

    /// <summary>
    /// Women always have some hair behind the neck, while men have it only for remainders 3 and 4;
    /// the null for the rest ends the method. A woman's style 9 gives 9 % 6 = 3, the longest shape.
    /// Babies have none.
    /// </summary>
    public static void PaintBehind(PortraitBrush brush, PortraitLook look)
    {
        if (look.Stage == PortraitStage.Baby)
        {
            return;
        }

        // Darker than the front hair, so the part behind the neck recedes.
        var dark = PortraitPalette.Darker(look.Hair, 0.22f);
        var shape = look.IsFemale
            ? (look.HairStyle % 6) switch
            {
                0 or 3 => "M60 74 C50 110 52 150 60 178 C76 188 124 188 140 178 C148 150 150 110 140 74 Z",
                1 => "M62 74 C56 100 60 124 66 138 L134 138 C140 124 144 100 138 74 Z",
                4 => "M60 74 C48 104 46 136 54 160 C62 168 72 160 76 150 L124 150 C128 160 138 168 146 160 C154 136 152 104 140 74 Z",
                _ => "M64 74 C60 92 62 108 68 118 L132 118 C138 108 140 92 136 74 Z",
            }
            : (look.HairStyle % MensStyles) switch
            {
                3 => "M61 74 C52 108 54 138 62 152 C78 158 122 158 138 152 C146 138 148 108 139 74 Z",
                4 => "M61 74 C50 100 50 128 58 142 C70 150 130 150 142 142 C150 128 150 100 139 74 Z",
                _ => null,
            };
        if (shape == null)
        {
            return;
        }

        using var path = PortraitBrush.Shape(shape);
        brush.Volume(path, dark, 0.8f, 1f);
        Strands(brush, look, path, false);
    }

    public static void PaintFront(PortraitBrush brush, PortraitLook look)
    {
        if (look.Stage == PortraitStage.Baby)
        {
            using var fluff = PortraitBrush.Shape("M76 66 C80 48 92 44 102 45 C114 44 122 50 125 66 C116 56 108 56 104 60 C99 54 88 56 76 66 Z");
            brush.Fill(fluff, look.Hair.WithAlpha(150), 1.2f);
            return;
        }

        // For East Asian women an even style takes the Fringe before the remainder is looked at,
        // yet back hair and braids still go by the remainder: style 2 gets Fringe with a
        // CrownBraid. Among men, remainder 5 recedes after 34, or at any age for the catholic
        // faith.
        var shape = look.IsFemale
            ? look.IsEastAsian && look.HairStyle % 2 == 0 ? Fringe : (look.HairStyle % 6) switch
            {
                0 => PartedHair,
                1 => SideParting,
                2 => TiedHair,
                3 =>
                SideParting,
                4 => PartedHair,
                _ => TiedHair
            }
            : (look.HairStyle % MensStyles) switch
            {
                0 or Curls => ShortHair,
                1 => SweptHair,
                2 => BowlHair,
                3 => PartedHair,
                4 => PartedHair,
                5 =>
                look.Age > 34 || look.Faith == "catholic" ? RecedingHair : ShortHair,
                _ => TiedHair
            };
        using var path = PortraitBrush.Shape(shape);
        // A second copy is needed because Transform moves the path itself, and the hair must stay
        // where it is. Moved right and down and confined to the head, the copy becomes the shadow
        // of the hair on the face.
        using var shadow = PortraitBrush.Shape(shape);
        shadow.Transform(SKMatrix.CreateTranslation(0.8f, 2.6f));
        using var head = FacePainter.CreateHead(look);
        brush.Within(head, () => brush.Fill(shadow, PortraitPalette.Darker(look.Skin, 0.55f).WithAlpha(110), 2f));
        // The bun goes before the main hair, which then covers its lower part. A crowned head goes
        // without, since the crown takes up the same space.
        if (look.IsFemale && look.HairStyle % 6 == 5 && !look.IsCrowned)
        {
            using var bun = PortraitBrush.Ellipse(new SKRect(84f, 24f, 116f, 48f));
            brush.Volume(bun, look.Hair, 0.9f, 1f);
            Strands(brush, look, bun, true);
        }

        brush.Volume(path, look.Hair, 0.85f, 1f);
        Strands(brush, look, path, true);
        // A soft sheen, confined to the hair so that it does not spill onto the forehead.
        brush.Within(path, () => brush.Line("M78 52 Q96 41 118 49", PortraitPalette.Lighter(look.Hair, 0.5f).WithAlpha(95), 5f, 3f));
        if (!look.IsFemale && look.HairStyle % MensStyles == Curls && !look.IsEastAsian)
        {
            PaintCurls(brush, look);
        }

        if (look.IsFemale && look.HairStyle % 6 == 1)
        {
            Braid(brush, look, 66f);
            Braid(brush, look, 134f);
        }

        if (look.IsFemale && look.HairStyle % 6 == 2)
        {
            CrownBraid(brush, look);
        }
    }

    /// <summary>
    /// Beard 0 draws nothing, 1 only stubble, and 2 only the moustache at the end. From 3 up there
    /// is a full beard, except that 7 is a tuft on the chin and 8 a moustache with hanging ends.
    /// All but 0 and 1 get the moustache as well. Sex and stage are not checked here.
    /// </summary>
    public static void PaintBeard(PortraitBrush brush, PortraitLook look)
    {
        if (look.Beard == 0)
        {
            return;
        }

        var x = look.Turn * 0.9f;
        // Same height as in FacePainter.PaintMouth, with 94 in place of EyeY.
        var mouthY = 94f + look.NoseLength + (look.ChinY - 94f - look.NoseLength) * 0.42f;
        var color = PortraitPalette.Darker(look.Hair, 0.08f);
        var c = look.ChinY;
        var j = look.JawWidth;
        using var head = FacePainter.CreateHead(look);
        if (look.Beard == 1)
        {
            // Confined to the head because the oval is wider than the jaw and would stain the
            // neck.
            brush.Within(head, () => brush.Oval(100f, c - 6f, j + 5f, 19f, look.Hair.WithAlpha(70), 5f));
            return;
        }

        // 7 and 8 must be tested before the branch for 3 and above, which would otherwise turn
        // them into full beards.
        if (look.Beard == 7)
        {
            using var tuft = PortraitBrush.Shape(FormattableString.Invariant(
                $"""
                M{89 + x} {mouthY + 6} Q{100 + x} {mouthY + 8} {111 + x} {mouthY + 6} Q{112 + x} {c + 4} {100 + x} {c + 13} Q{88 + x}
                {c + 4} {89 + x} {mouthY + 6} Z
                """));
            brush.Volume(tuft, color, 0.8f, 0.7f);
            Strands(brush, look, tuft, true);
        }
        else if (look.Beard == 8)
        {
            foreach (var side in new[] { -1f, 1f })
            {
                // Starts 4 beyond the corner of the mouth; side mirrors the shape, which hangs
                // down to 20 below the mouth.
                var end = 100 + x + side * (look.MouthWidth + 4f);
                brush.Volume(
                    FormattableString.Invariant(
                        $"""
                        M{end - side * 5} {mouthY - 4} Q{end + side * 6} {mouthY - 3} {end + side * 2} {mouthY + 20} Q{end - side * 2}
                        {mouthY + 6} {end - side * 5} {mouthY - 4} Z
                        """),
                    color,
                    0.7f,
                    0.7f);
            }
        }
        else if (look.Beard >= 3)
        {
            // How far the beard falls below the chin. The tip lies 3 lower still: with ChinY 146,
            // beard 3 ends at 152 and beard 5 at 176. Beard 6 and values above 8 take the 20.
            var length = look.Beard switch { 3 => 3f, 4 => 10f, 5 => 27f, _ => 20f };
            var w = look.HeadWidth;
            // The outer edge goes from beside the left eye round the chin to the right; the inner
            // edge returns just above the mouth, so cheeks and nose stay free but the lips are
            // covered.
            var text = FormattableString.Invariant(
                $"""
                M{100 - w + 1} 98 C{100 - w + 2} 112 {100 - j - 4} {c - 8} {100 - j * 0.8f} {c} C{100 - j * 0.5f} {c + length} {100 - 5}
                {c + length + 3} 100 {c + length + 3} C{100 + 5} {c + length + 3} {100 + j * 0.5f} {c + length} {100 + j * 0.8f} {c}
                C{100 + j + 4} {c - 8} {100 + w - 2} 112 {100 + w - 1} 98 C{100 + w - 5} 108 {100 + w - 8} {mouthY - 5} {100 + x + 14}
                {mouthY - 5.5f} Q{100 + x} {mouthY - 7.5f} {100 + x - 14} {mouthY - 5.5f} C{100 - w + 8} {mouthY - 5} {100 - w + 5} 108 {100 - w + 1} 98 Z
                """);
            using var beard = PortraitBrush.Shape(text);
            brush.Fill(beard, PortraitPalette.Darker(look.Skin, 0.5f).WithAlpha(90), 2.5f);
            brush.Volume(beard, color, 0.8f, 0.7f);
            Strands(brush, look, beard, true);
            // The beard has just covered the lips that FacePainter drew, so a simpler mouth is
            // painted over it, shifted by the same x as the beard.
            Mouth(brush, look, x, mouthY);
            if (look.Beard == 6)
            {
                // The band ends at c + 21, just inside the tip at c + 23 that length 20 gives.
                brush.Volume(FormattableString.Invariant($"M92 {c + 16} L108 {c + 16} L107 {c + 21} L93 {c + 21} Z"), PortraitPalette.Gold, 1f, 0.8f);
            }
        }

        // Half the width of the moustache, which reaches a little past the mouth. It comes last so
        // that it lies over the beard and the upper lip.
        var m = look.MouthWidth + 3.5f;
        var moustache = FormattableString.Invariant(
            $"""
            M{100 + x} {mouthY - 7} C{100 + x + 5} {mouthY - 8} {100 + x + m - 2} {mouthY - 5} {100 + x + m + 2} {mouthY - 1.5f}
            C{100 + x + m - 4} {mouthY + 1.6f} {100 + x + 6} {mouthY + 0.4f} {100 + x} {mouthY - 2.6f} C{100 + x - 6} {mouthY + 0.4f}
            {100 + x - m + 4} {mouthY + 1.6f} {100 + x - m - 2} {mouthY - 1.5f} C{100 + x - m + 2} {mouthY - 5} {100 + x - 5}
            {mouthY - 8} {100 + x} {mouthY - 7} Z
            """);
        brush.Volume(moustache, PortraitPalette.Lighter(color, 0.05f), 0.7f, 0.7f);
    }

    private static void PaintCurls(PortraitBrush brush, PortraitLook look)
    {
        var dice = new PortraitDice("curls" + look.Number);
        // Three arcs of curls, painted from the outermost inwards so that the inner rows overlap
        // the outer.
        foreach (var (count, width, height) in new[] { (17, 36f, 45f), (14, 31f, 34f), (11, 27f, 23f) })
        {
            for (var i = 0; i < count; i++)
            {
                // Sweeps from 1.04 to 1.96 pi, which is over the top of the head because y grows
                // downwards. In the first row curl 0 sits near (64, 80) and curl 8 at (100, 41). A
                // row needs at least two curls, as count - 1 is the divisor.
                var angle = MathF.PI * (1.04f + 0.92f * i / (count - 1));
                var x = 100f + MathF.Cos(angle) * width;
                var y = 86f + MathF.Sin(angle) * height - (45f - height) * 0.25f;
                var radius = dice.Between(5f, 6.8f);
                using var curl = PortraitBrush.Ellipse(new SKRect(x - radius, y - radius, x + radius, y + radius));
                brush.Volume(curl, look.Hair, 0.8f, 0.5f);
            }
        }
    }

    private static void Mouth(PortraitBrush brush, PortraitLook look, float x, float y)
    {
        var lip = PortraitPalette.Mix(look.Skin, new SKColor(150, 66, 60), 0.55f);
        brush.Oval(100f + x, y + 0.8f, look.MouthWidth * 0.78f, 2.5f, lip, 0.5f);
        brush.Line(
            FormattableString.Invariant($"M{100 + x - look.MouthWidth * 0.8f} {y} Q{100 + x} {y + 1.2f} {100 + x + look.MouthWidth * 0.8f} {y}"),
            PortraitPalette.Darker(lip, 0.6f),
            1f);
    }

    /// <summary>
    /// Lays 22 fine lines over a shape, confined to it. The lines use look.Hair even where the
    /// shape was filled with a darker tone.
    /// </summary>
    private static void Strands(PortraitBrush brush, PortraitLook look, SKPath shape, bool isFront)
    {
        // Number, layer and width together feed the dice, so back hair, front hair and beard of
        // one person do not repeat one pattern. Changing a shape's width changes its strands too.
        var dice = new PortraitDice(FormattableString.Invariant($"{look.Number}{isFront}{shape.Bounds.Width}"));
        var bounds = shape.Bounds;
        brush.Within(shape, () =>
        {
            for (var i = 0; i < 22; i++)
            {
                var x = bounds.Left + bounds.Width * (i + 0.5f) / 22f;
                // Strands fan out from the crown: they start at half their distance from the
                // middle and end at 1.22 times it. One at x = 60 runs from 80 at the top to 51.2
                // at the bottom, and the shape cuts off what sticks out.
                var spread = (x - 100f) * 0.22f;
                var bend = dice.Between(-3f, 3f);
                var color = i % 3 == 0 ? PortraitPalette.Lighter(look.Hair, 0.32f) : PortraitPalette.Darker(look.Hair, 0.5f);
                brush.Line(
                    FormattableString.Invariant($"M{100 + (x - 100) * 0.5f} {bounds.Top} Q{x + bend} {bounds.MidY} {x + spread} {bounds.Bottom}"),
                    color.WithAlpha((byte)dice.Index(70)),
                    dice.Between(0.7f, 1.9f),
                    0.4f);
            }
        });
    }

    private static void Braid(PortraitBrush brush, PortraitLook look, float x)
    {
        for (var i = 0; i < 8; i++)
        {
            // Knots are 9 apart but 12 tall, so each overlaps the one before by 3. Eight of them
            // reach from 116 to 191.
            var y = 116f + i * 9f;
            // Each knot moves half a unit further from the middle, to 3.5 at the last, so the
            // braid hangs slightly outwards.
            var shift = x < 100f ? -i * 0.5f : i * 0.5f;
            using var knot = PortraitBrush.Ellipse(new SKRect(x + shift - 7f, y, x + shift + 7f, y + 12f));
            brush.Volume(knot, look.Hair, 0.9f, 0.9f);
            brush.Line(
                FormattableString.Invariant($"M{x + shift - 5} {y + 2} Q{x + shift} {y + 8} {x + shift + 5} {y + 3}"),
                PortraitPalette.Darker(look.Hair, 0.5f).WithAlpha(120),
                0.9f);
        }

        // The tie covers the end of the last knot, so it has to follow the loop.
        brush.Volume(FormattableString.Invariant($"M{x - 5} 186 H{x + 5} V191 H{x - 5} Z"), look.Trim, 0.8f, 0.7f);
    }

    private static void CrownBraid(PortraitBrush brush, PortraitLook look)
    {
        // The end is included, giving 13 knots on a half circle from (66, 71) over (100, 40) to
        // (134, 71), evenly placed on both sides.
        for (var i = 0; i <= 12; i++)
        {
            var angle = MathF.PI * (1f + i / 12f);
            var x = 100f + MathF.Cos(angle) * 34f;
            var y = 71f + MathF.Sin(angle) * 31f;
            using var knot = PortraitBrush.Ellipse(new SKRect(x - 6f, y - 5f, x + 6f, y + 5f));
            brush.Volume(knot, PortraitPalette.Lighter(look.Hair, 0.06f), 0.9f, 0.8f);
        }
    }
}
