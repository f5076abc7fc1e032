/*
 * Paints a ruler's crown and ermine collar at fixed coordinates around the middle line x = 100.
 * Paint gives Chinese and Japanese looks one flat-topped crown with hanging beads; other styles
 * get a crown whose shape, metal and stones are picked by a dice fed with style and number.
 * Pearls, stones and beads all go through PaintGem. PaintErmine is a separate call that takes
 * nothing from the look. Later strokes cover earlier ones, so the order of the brush calls
 * matters.
 */
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>Draws what only those who rule a kingdom wear: crown and ermine.</summary>
public static class CrownPainter
{
    private static readonly SKColor Gold = new(232, 184, 64);
    private static readonly SKColor Ruby = new(176, 36, 48);
    private static readonly SKColor Sapphire = new(44, 92, 150);
    private static readonly SKColor Emerald = new(40, 132, 86);

    /// <summary>Five points, three leaves, battlements, rays and a closed cap.</summary>
    private static readonly (string Shape, (float X, float Y)[] Pearls)[] Shapes =
    [
        ("M66 70 L59 38 L73 50 L79 31 L90 46 L100 26 L110 46 L121 31 L127 50 L141 38 L134 70 Q100 58 66 70 Z",
            [(59f, 37f), (79f, 30f), (100f, 25f), (121f, 30f), (141f, 37f)]),
        ("M66 70 L57 36 Q70 38 74 52 Q84 54 92 48 Q86 34 100 20 Q114 34 108 48 Q116 54 126 52 Q130 38 143 36 L134 70 Q100 58 66 70 Z", [(100f, 38f)]),
        ("M66 70 L62 40 L76 36 L77 45 L90 43 L90 32 L110 32 L110 43 L123 45 L124 36 L138 40 L134 70 Q100 58 66 70 Z", []),
        ("M66 70 L52 40 L70 56 L66 28 L81 52 L83 21 L94 50 L100 17 L106 50 L117 21 L119 52 L134 28 L130 56 L148 40 L134 70 Q100 58 66 70 Z", []),
        ("M66 70 C54 40 76 28 96 28 L96 18 L104 18 L104 28 C124 28 146 40 134 70 Q100 58 66 70 Z",
            [(100f, 16f), (100f, 36f), (100f, 46f), (78f, 46f), (122f, 46f)]),
    ];

    public static void Paint(PortraitBrush brush, PortraitLook look)
    {
        if (look.Style is PortraitStyle.Chinese or PortraitStyle.Japanese)
        {
            PaintBeadedCrown(brush);
            return;
        }

        // Under one crown for all, two kings of like hair are twins.
        var dice = new PortraitDice($"crown {look.Style} {look.Number}");
        // Shape, metal, middle stone and side stones are picked in turn from the one dice, so
        // adding or moving a pick can change the crowns that existing rulers wear.
        var (shape, pearls) = dice.Pick(Shapes);
        // Gold fills two of the four places, which favours it over either other metal.
        var metal = dice.Pick(Gold, Gold, new SKColor(206, 210, 216), new SKColor(204, 138, 62));
        brush.Volume(shape, metal, 1.2f, 1.3f);
        // The band hides the foot of the crown and must come before the stones, which sit on it at
        // y 60 and 62.
        brush.Volume("M64.5 62 Q100 50 135.5 62 L134 71 Q100 59 66 71 Z", PortraitPalette.Darker(metal, 0.12f), 1.2f, 1f);
        foreach (var (x, y) in pearls)
        {
            PaintGem(brush, x, y, 2.6f, new SKColor(246, 238, 222));
        }

        // The two side stones share one pick to keep the crown even; it may match the middle
        // stone.
        var (middle, sides) = (dice.Pick(Ruby, Sapphire, Emerald), dice.Pick(Ruby, Sapphire, Emerald));
        PaintGem(brush, 100f, 60f, 4f, middle);
        PaintGem(brush, 81f, 62f, 2.8f, sides);
        PaintGem(brush, 119f, 62f, 2.8f, sides);
    }

    public static void PaintErmine(PortraitBrush brush)
    {
        var fur = new SKColor(244, 238, 226);
        brush.Volume("M79 154 C60 158 40 166 28 178 C44 192 70 198 92 194 C88 180 82 168 79 154 Z", fur, 0.6f, 1f);
        brush.Volume("M121 154 C140 158 160 166 172 178 C156 192 130 198 108 194 C112 180 118 168 121 154 Z", fur, 0.6f, 1f);
        foreach (var (x, y) in new[] { (46f, 175f), (59f, 168f), (62f, 182f), (73f, 166f), (77f, 179f) })
        {
            brush.Oval(x, y, 1.3f, 3f, PortraitPalette.Ink);
            // Mirrors the spot about x = 100, so the one at 46 has its twin at 154.
            brush.Oval(200f - x, y, 1.3f, 3f, PortraitPalette.Ink);
        }
    }

    private static void PaintBeadedCrown(PortraitBrush brush)
    {
        brush.Volume("M74 60 L78 30 L122 30 L126 60 Q100 52 74 60 Z", Gold, 1.2f, 1.2f);
        brush.Volume("M60 24 L140 24 L146 33 L54 33 Z", new SKColor(38, 34, 38), 0.9f, 1.1f);
        brush.Line("M54 33 H146", Gold, 2f);
        // Gives eight strings, at x 58, 70 and so on to 142, each with five beads from y 38 down
        // to 60, ruby at both ends.
        for (var x = 58f; x < 146f; x += 12f)
        {
            for (var bead = 0; bead < 5; bead++)
            {
                PaintGem(brush, x, 38f + bead * 5.5f, 1.7f, bead % 2 == 0 ? Ruby : new SKColor(110, 176, 150));
            }
        }
    }

    private static void PaintGem(PortraitBrush brush, float x, float y, float radius, SKColor color)
    {
        // The dark rim comes first because the stone must cover all but its outer 0.9. For radius
        // 4 the rim reaches 4.9, and the white glint has radius 1.12, set 1.2 left and 1.4 up.
        brush.Oval(x, y, radius + 0.9f, radius + 0.9f, PortraitPalette.Darker(Gold, 0.55f));
        brush.Oval(x, y, radius, radius, color);
        brush.Oval(x - radius * 0.3f, y - radius * 0.35f, radius * 0.28f, radius * 0.28f, SKColors.White);
    }
}
