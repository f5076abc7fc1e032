using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>Draws what only those who rule a kingdom wear: crown and ermine.</summary>
public static class CrownPainter
{
    private static readonly SKColor Gold = new(232, 184, 64);
    private static readonly SKColor Ruby = new(176, 36, 48);
    private static readonly SKColor Sapphire = new(44, 92, 150);

    public static void Paint(PortraitBrush brush, PortraitLook look)
    {
        if (look.Style is PortraitStyle.Chinese or PortraitStyle.Japanese)
        {
            PaintBeadedCrown(brush);
            return;
        }

        brush.Volume("M66 70 L59 38 L73 50 L79 31 L90 46 L100 26 L110 46 L121 31 L127 50 L141 38 L134 70 Q100 58 66 70 Z", Gold, 1.2f, 1.3f);
        brush.Volume("M64.5 62 Q100 50 135.5 62 L134 71 Q100 59 66 71 Z", PortraitPalette.Darker(Gold, 0.12f), 1.2f, 1f);
        foreach (var (x, y) in new[] { (59f, 37f), (79f, 30f), (100f, 25f), (121f, 30f), (141f, 37f) })
        {
            PaintGem(brush, x, y, 2.6f, new SKColor(246, 238, 222));
        }

        PaintGem(brush, 100f, 60f, 4f, Ruby);
        PaintGem(brush, 81f, 62f, 2.8f, Sapphire);
        PaintGem(brush, 119f, 62f, 2.8f, Sapphire);
    }

    public static void PaintErmine(PortraitBrush brush)
    {
        var fur = new SKColor(244, 238, 226);
        brush.Volume("M79 154 C60 158 40 166 28 178 C44 192 70 198 92 194 C88 180 82 168 79 154 Z", fur, 0.6f, 1f);
        brush.Volume("M121 154 C140 158 160 166 172 178 C156 192 130 198 108 194 C112 180 118 168 121 154 Z", fur, 0.6f, 1f);
        foreach (var (x, y) in new[] { (46f, 175f), (59f, 168f), (62f, 182f), (73f, 166f), (77f, 179f) })
        {
            brush.Oval(x, y, 1.3f, 3f, PortraitPalette.Ink);
            brush.Oval(200f - x, y, 1.3f, 3f, PortraitPalette.Ink);
        }
    }

    private static void PaintBeadedCrown(PortraitBrush brush)
    {
        brush.Volume("M74 60 L78 30 L122 30 L126 60 Q100 52 74 60 Z", Gold, 1.2f, 1.2f);
        brush.Volume("M60 24 L140 24 L146 33 L54 33 Z", new SKColor(38, 34, 38), 0.9f, 1.1f);
        brush.Line("M54 33 H146", Gold, 2f);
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
        brush.Oval(x, y, radius + 0.9f, radius + 0.9f, PortraitPalette.Darker(Gold, 0.55f));
        brush.Oval(x, y, radius, radius, color);
        brush.Oval(x - radius * 0.3f, y - radius * 0.35f, radius * 0.28f, radius * 0.28f, SKColors.White);
    }
}
