/*
 * Paints neck, ears, head and features from the measures in a PortraitLook, on a canvas where x =
 * 100 is the middle and y grows downwards. CreateHead builds the outline; the caller hands it to
 * PaintHead, which fills it and also uses it to confine shading, wrinkles and marks. Eyes, nose
 * and mouth follow on top, each placed from EyeY and shifted by its own share of look.Turn, which
 * gives the turned face its depth. PaintNeck has to run before PaintHead, so that the jaw covers
 * the top of the neck. HairPainter builds the same outline for its shadows and stubble.
 */
using System.Globalization;
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>Draws head, eyes, nose and mouth.</summary>
public static class FacePainter
{
    private const float Middle = 100f;
    /// <summary>
    /// Nose, mouth and brows are measured from this height. HairPainter.PaintBeard repeats the 94
    /// as a plain number, so both must change together.
    /// </summary>
    private const float EyeY = 94f;

    /// <summary>
    /// Runs from the top of the skull down the right side, round the chin and back up the left with
    /// mirrored numbers, so the outline is symmetrical and takes no account of look.Turn. The
    /// caller owns the returned path and must dispose it.
    /// </summary>
    public static SKPath CreateHead(PortraitLook look)
    {
        var w = look.HeadWidth;
        var j = look.JawWidth;
        var c = look.ChinY;
        using var path = new SKPathBuilder();
        path.MoveTo(Middle, 50f);
        path.CubicTo(Middle + w * 0.78f, 50f, Middle + w * 1.04f, 66f, Middle + w, 90f);
        path.CubicTo(Middle + w * 0.98f, 106f, Middle + j * 1.12f, c - 14f, Middle + j * 0.62f, c - 3.5f);
        // The ends lie at c - 3.5 and the control points at c + 1.2, which puts the lowest point
        // at 0.25 * (c - 3.5) + 0.75 * (c + 1.2), almost exactly at ChinY.
        path.CubicTo(Middle + j * 0.36f, c + 1.2f, Middle - j * 0.36f, c + 1.2f, Middle - j * 0.62f, c - 3.5f);
        path.CubicTo(Middle - j * 1.12f, c - 14f, Middle - w * 0.98f, 106f, Middle - w, 90f);
        path.CubicTo(Middle - w * 1.04f, 66f, Middle - w * 0.78f, 50f, Middle, 50f);
        path.Close();
        return path.Detach();
    }

    public static void PaintNeck(PortraitBrush brush, PortraitLook look)
    {
        // Half the width of the neck. Sex counts only for adults: a man's neck runs from 81.5 to
        // 118.5, a child's from 89 to 111.
        var n = look.Stage == PortraitStage.Adult ? (look.IsFemale ? 13.5f : 18.5f) : 11f;
        // Path text needs a point as decimal sign. Under a culture that writes 81,5 the comma
        // would split the number in two and spoil the shape, hence the invariant formatting here
        // and in the other path strings.
        var neck = FormattableString.Invariant(
            $"""
            M{Middle - n} 112 C{Middle - n} 140 {Middle - n - 1} 150 {Middle - n - 14} 158 L{Middle} 182 L{Middle + n + 14} 158
            C{Middle + n + 1} 150 {Middle + n} 140 {Middle + n} 112 Z
            """);
        brush.Volume(neck, PortraitPalette.Darker(look.Skin, 0.1f), 0.7f, 0.8f);
        using var path = PortraitBrush.Shape(neck);
        // The shadow cast by the chin is wider than the neck, so it is confined to the neck's
        // shape.
        brush.Within(path, () => brush.Oval(Middle + 3f, look.ChinY + 1f, look.JawWidth + 8f, 13f, PortraitPalette.Darker(look.Skin, 0.5f).WithAlpha(150), 5f));
    }

    /// <summary>
    /// The head must be the outline of this same look, because the shading is placed by HeadWidth
    /// and ChinY and would miss the edges of another shape.
    /// </summary>
    public static void PaintHead(PortraitBrush brush, PortraitLook look, SKPath head)
    {
        // Ears go first: each is centred just outside the head's widest point, and the head then
        // covers its inner part.
        PaintEars(brush, look);
        brush.Volume(head, look.Skin, 0.42f, 1.2f);
        // Halfway between skin and a red brown. Wrinkles, marks and nose derive their colours from
        // it, so they follow the skin tone.
        var shadow = PortraitPalette.Mix(look.Skin, new SKColor(150, 70, 50), 0.5f);
        brush.Within(head, () =>
        {
            // The light comes from the upper left: the right cheek, the temples and the hollows under the brows lie in the shade.
            brush.Oval(Middle + look.HeadWidth + 4f, 104f, 15f, 46f, shadow.WithAlpha(120), 8f);
            brush.Oval(Middle - look.HeadWidth - 5f, 108f, 8f, 36f, shadow.WithAlpha(70), 6f);
            brush.Oval(Middle, look.ChinY + 6f, 26f, 9f, shadow.WithAlpha(90), 5f);
            brush.Oval(Middle - 5f, 68f, 17f, 10f, PortraitPalette.Lighter(look.Skin, 0.6f).WithAlpha(120), 7f);
            // Women, children and babies get the stronger blush, grown men the fainter one.
            var blush = new SKColor(212, 92, 78).WithAlpha((byte)(look.IsFemale || look.Stage != PortraitStage.Adult ? 82 : 48));
            brush.Oval(Middle - 19f + look.Turn, 110f, 9f, 6.5f, blush, 5f);
            brush.Oval(Middle + 19f + look.Turn, 110f, 9f, 6.5f, blush, 5f);
            PaintWrinkles(brush, look, shadow);
            PaintMark(brush, look, shadow);
        });
        // From here on nothing is confined to the head, and the features cover any wrinkle or mark
        // that runs beneath them.
        PaintEye(brush, look, -1f);
        PaintEye(brush, look, 1f);
        PaintNose(brush, look, shadow);
        PaintMouth(brush, look);
    }

    private static void PaintEars(PortraitBrush brush, PortraitLook look)
    {
        foreach (var side in new[] { -1f, 1f })
        {
            var x = Middle + side * (look.HeadWidth + 0.5f);
            using var ear = PortraitBrush.Ellipse(new SKRect(x - 5f, 88f, x + 5f, 107f));
            // The right ear is darkened more, in keeping with light from the left.
            brush.Volume(ear, PortraitPalette.Darker(look.Skin, side > 0f ? 0.16f : 0.04f), 0.5f, 0.9f);
            brush.Oval(x, 97f, 2f, 5f, PortraitPalette.Darker(look.Skin, 0.45f).WithAlpha(110), 1.4f);
        }
    }

    private static void PaintWrinkles(PortraitBrush brush, PortraitLook look, SKColor shadow)
    {
        if (look.Age < 45 || look.Stage != PortraitStage.Adult)
        {
            return;
        }

        // Lines start at alpha 40 at age 45 and gain 4 a year: 100 at 60, 148 at 72, and 150 from
        // 73 on. The cap keeps them soft and the value within a byte.
        var line = PortraitPalette.Darker(shadow, 0.3f).WithAlpha((byte)Math.Min(150, 40 + (look.Age - 45) * 4));
        brush.Line("M84 70 Q100 67 116 70", line, 0.9f, 0.5f);
        brush.Line("M87 76 Q100 73.5 113 76", line, 0.8f, 0.5f);
        brush.Line("M88 112 Q83 117 84 124", line, 1f, 0.6f);
        brush.Line("M112 112 Q117 117 116 124", line, 1f, 0.6f);
    }

    private static void PaintMark(PortraitBrush brush, PortraitLook look, SKColor shadow)
    {
        // An even number puts mole or scar on the left of the picture, an odd one on the right, so
        // the side stays the same as the person ages.
        var side = look.Number % 2 == 0 ? -1f : 1f;
        var x = Middle + look.Turn;
        // A mark whose age or stage condition fails matches no case and is left out: a baby shows
        // no freckles, and a scar appears only on adults of 25 or more.
        switch (look.Mark)
        {
            case PortraitMark.Freckles when look.Stage != PortraitStage.Baby:
                // Only the number feeds the dice, so the pattern does not depend on age or stage.
                var dice = new PortraitDice("freckles" + look.Number);
                for (var i = 0; i < 34; i++)
                {
                    brush.Oval(x + dice.Between(-24f, 24f), dice.Between(100f, 109f), 0.75f, 0.75f, PortraitPalette.Darker(shadow, 0.15f).WithAlpha(150));
                }

                break;
            case PortraitMark.Mole:
                brush.Oval(x + side * 18f, 109f, 1.3f, 1.3f, PortraitPalette.Darker(shadow, 0.55f));
                break;
            case PortraitMark.Scar when look.Stage == PortraitStage.Adult && look.Age >= 25:
                var scar = FormattableString.Invariant($"M{x + side * 25f} 97 Q{x + side * 22f} 106 {x + side * 15f} 112");
                // The broad reddish stroke goes first and the thin pale one on top, leaving a red
                // edge on both sides.
                brush.Line(scar, new SKColor(168, 84, 74, 190), 2f, 0.4f);
                brush.Line(scar, PortraitPalette.Lighter(look.Skin, 0.3f), 0.6f);
                break;
        }
    }

    /// <summary>
    /// Side is -1 for the eye on the left of the picture and 1 for the right. Multiplying by it
    /// mirrors all offsets, so x - side * s is the corner nearest the nose for both eyes.
    /// </summary>
    private static void PaintEye(PortraitBrush brush, PortraitLook look, float side)
    {
        var x = Middle + look.Turn + side * look.EyeGap;
        // The eye on the side the face turns to is the farther one and is drawn 5% smaller. With
        // no turn both keep full size.
        var s = look.EyeSize * (side * look.Turn > 0f ? 0.95f : 1f);
        var height = s * look.EyeOpening;
        var tilt = look.EyeTilt * side;
        brush.Oval(x, EyeY - 5f, s + 2.5f, 4.5f, PortraitPalette.Mix(look.Skin, new SKColor(130, 62, 48), 0.55f).WithAlpha(95), 2.6f);
        var inner = (X: x - side * s, Y: EyeY + 0.8f);
        // The side cancels out through Abs, so both outer corners move alike: a tilt of 2 lifts
        // each by 1.8, and a negative tilt lowers them.
        var outer = (X: x + side * s, Y: EyeY - Math.Abs(tilt) * Math.Sign(look.EyeTilt) * 0.9f);
        using var eyeLine = new SKPathBuilder();
        eyeLine.MoveTo(inner.X, inner.Y);
        // A quadratic curve goes only halfway to its control point, so 2 * height opens the upper
        // lid by about one height; the 1.5 below gives about three quarters.
        eyeLine.QuadTo(x - side * s * 0.15f, EyeY - height * 2f, outer.X, outer.Y);
        eyeLine.QuadTo(x + side * s * 0.1f, EyeY + height * 1.5f, inner.X, inner.Y);
        eyeLine.Close();
        using var eye = eyeLine.Detach();
        brush.Fill(eye, new SKColor(247, 240, 228));
        brush.Within(eye, () =>
        {
            // The iris is a little larger than the opening, so the lids cut it above and below
            // instead of leaving it staring. Rim, iris, pupil, glint and lid shadow are stacked in
            // that order.
            var radius = height * 1.02f + 0.6f;
            var gaze = x + look.Turn * 0.25f;
            brush.Oval(gaze, EyeY - 0.3f, radius, radius, PortraitPalette.Darker(look.Iris, 0.45f));
            brush.Oval(gaze, EyeY + 0.2f, radius * 0.78f, radius * 0.78f, PortraitPalette.Lighter(look.Iris, 0.12f));
            brush.Oval(gaze, EyeY - 0.2f, radius * 0.45f, radius * 0.45f, new SKColor(24, 16, 14));
            brush.Oval(gaze - radius * 0.32f, EyeY - radius * 0.42f, radius * 0.22f, radius * 0.22f, SKColors.White);
            brush.Oval(x, EyeY - height * 1.1f, s, height * 0.7f, new SKColor(70, 40, 34, 95), 1.2f);
        });
        using var lidLine = new SKPathBuilder();
        lidLine.MoveTo(inner.X, inner.Y);
        // Repeats the upper edge of the eye shape above; change both together or the lid line will
        // leave the eye. It is drawn after the iris to cover the cut edge.
        lidLine.QuadTo(x - side * s * 0.15f, EyeY - height * 2f, outer.X, outer.Y);
        var hasLashes = look.IsFemale && look.Stage == PortraitStage.Adult;
        if (hasLashes)
        {
            lidLine.LineTo(outer.X + side * 2f, outer.Y - 1.6f);
        }

        using var lid = lidLine.Detach();
        brush.Line(lid, new SKColor(52, 32, 26), hasLashes ? 1.9f : 1.4f);
        using var creaseLine = new SKPathBuilder();
        creaseLine.MoveTo(inner.X + side * 1f, EyeY - height * 1.1f);
        creaseLine.QuadTo(x, EyeY - height * 2f - 2.4f, outer.X, outer.Y - 2.6f);
        using var crease = creaseLine.Detach();
        brush.Line(crease, PortraitPalette.Darker(look.Skin, 0.5f).WithAlpha(look.IsEastAsian ? (byte)50 : (byte)120), 0.8f);
        PaintBrow(brush, look, side, x, s, height);
    }

    private static void PaintBrow(PortraitBrush brush, PortraitLook look, float side, float x, float s, float height)
    {
        // Measured from the upper lid, so wider eyes push the brows up.
        var y = EyeY - height * 2f - (look.IsFemale ? 6.2f : 4.6f);
        var w = look.BrowWidth;
        using var browLine = new SKPathBuilder();
        // A positive slant lowers the end by the nose and raises the outer end by half as much,
        // which gives a frown. The two curves start w * 0.9 apart here and meet at the outer end,
        // so the brow tapers to a point.
        browLine.MoveTo(x - side * (s + 1f), y + 1.6f + look.BrowSlant);
        browLine.QuadTo(x + side * 1f, y - look.BrowArch - w * 0.4f, x + side * (s + 3f), y + 0.6f - look.BrowSlant * 0.5f);
        browLine.QuadTo(x + side * 1f, y - look.BrowArch + w, x - side * (s + 1f), y + 1.6f + look.BrowSlant + w * 0.9f);
        browLine.Close();
        using var brow = browLine.Detach();
        brush.Fill(brow, PortraitPalette.Darker(look.Hair, 0.3f).WithAlpha(look.Stage == PortraitStage.Baby ? (byte)90 : (byte)225), 0.35f);
    }

    private static void PaintNose(PortraitBrush brush, PortraitLook look, SKColor shadow)
    {
        // The nose stands out furthest and moves most with the turn: for a turn of 4 it shifts
        // 5.2, the mouth 4.4 and the eyes 4.
        var x = Middle + look.Turn * 1.3f;
        var tip = EyeY + look.NoseLength;
        var w = look.NoseWidth;
        var dark = PortraitPalette.Darker(shadow, 0.18f);
        // Only adults get the shaded side and lit ridge of the bridge; younger faces keep just the
        // nostril line and the glint on the tip.
        if (look.Stage == PortraitStage.Adult)
        {
            brush.Line(
                string.Create(CultureInfo.InvariantCulture, $"M{x + 3.4f} {EyeY - 4f} Q{x + 2.6f} {tip - 8f} {x + w * 0.8f} {tip - 1f}"),
                shadow.WithAlpha(130),
                2.6f,
                1.5f);
            brush.Line(
                string.Create(CultureInfo.InvariantCulture, $"M{x - 0.6f} {EyeY} L{x - 0.4f} {tip - 4f}"),
                PortraitPalette.Lighter(look.Skin, 0.7f).WithAlpha(110),
                2f,
                1.3f);
        }

        brush.Line(
            string.Create(
                CultureInfo.InvariantCulture,
                $"M{x - w} {tip - 1.8f} Q{x - w * 0.9f} {tip + 1.2f} {x - w * 0.35f} {tip + 0.4f} Q{x} {tip + 1.9f} {x + w * 0.35f} " +
                $"{tip + 0.4f} Q{x + w * 0.9f} {tip + 1.2f} {x + w} {tip - 1.8f}"),
            dark.WithAlpha(205),
            1.15f,
            0.25f);
        brush.Oval(x - 1.2f, tip - 3.2f, 2f, 1.7f, PortraitPalette.Lighter(look.Skin, 0.75f).WithAlpha(140), 1f);
    }

    private static void PaintMouth(PortraitBrush brush, PortraitLook look)
    {
        var x = Middle + look.Turn * 1.1f;
        // Lies 42% of the way from nose tip to chin: with NoseLength 22 and ChinY 146 the tip is
        // at 116 and the mouth at 128.6. HairPainter.PaintBeard repeats this formula and must stay
        // in step, or the beard will slip off the mouth.
        var y = EyeY + look.NoseLength + (look.ChinY - EyeY - look.NoseLength) * 0.42f;
        var w = look.MouthWidth;
        var lip = PortraitPalette.Mix(
            look.Skin, look.IsFemale ? new SKColor(176, 48, 56) : new SKColor(158, 74, 66), look.IsFemale && look.Stage == PortraitStage.Adult ? 0.62f : 0.44f);
        // A positive smile lifts the corners above the middle, a negative one drops them.
        var corner = y - look.Smile;
        using var upper = PortraitBrush.Shape(string.Create(
            CultureInfo.InvariantCulture,
            $"M{x - w} {corner} Q{x - w * 0.45f} {y - look.Lips} {x - 1.6f} {y - look.Lips * 0.9f} Q{x} {y - look.Lips * 0.5f} {x + 1.6f} " +
            $"{y - look.Lips * 0.9f} Q{x + w * 0.45f} {y - look.Lips} {x + w} {corner} Q{x} {y + 1.2f} {x - w} {corner} Z"));
        using var lower = PortraitBrush.Shape(string.Create(
            CultureInfo.InvariantCulture,
            $"M{x - w * 0.86f} {corner + 0.5f} Q{x} {y + 1.2f} {x + w * 0.86f} {corner + 0.5f} Q{x} {y + look.Lips * 2.3f} {x - w * 0.86f} {corner + 0.5f} Z"));
        brush.Fill(upper, PortraitPalette.Darker(lip, 0.14f), 0.3f);
        brush.Fill(lower, PortraitPalette.Lighter(lip, 0.06f), 0.3f);
        brush.Oval(x - 1.5f, y + look.Lips * 0.8f, w * 0.3f, 0.8f, new SKColor(255, 240, 230, 110), 0.7f);
        // Drawn after both lips so that it hides the seam where they meet.
        brush.Line(
            string.Create(CultureInfo.InvariantCulture, $"M{x - w} {corner} Q{x} {y + 1.4f} {x + w} {corner}"), PortraitPalette.Darker(lip, 0.62f), 1.1f);
        brush.Oval(x, y + look.Lips * 1.6f + 3f, w * 0.55f, 1.6f, PortraitPalette.Darker(look.Skin, 0.4f).WithAlpha(70), 1.4f);
    }
}
