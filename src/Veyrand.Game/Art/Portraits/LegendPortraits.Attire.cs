/*
 * Paints the clothing of the legends, one method to an outfit, each with the signature that
 * LegendPortrait takes for its attire. An outfit fills the shape of the body first, directly or
 * through Mail, and lays collars, pelts and brooches on top; BearSkin alone is an overlay that
 * needs a garment below it. Nothing is stored, so the order of the calls is the order of the
 * layers. Outfits that read look.Cloth follow the legend's colour, the others have fixed colours.
 */
namespace Veyrand.Game.Art;

/// <content>What the legends wear on their shoulders.</content>
public static partial class LegendPortraits
{
    /// <summary>
    /// The base layer for four other outfits, so a change shows in all of them. It covers the whole
    /// body and must come first.
    /// </summary>
    private static void Mail(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume(ClothesPainter.Body, Rgb(0x8C9098));
        PaintScales(brush, 3, Rgb(0x4A4C54));
    }

    private static void BearSkin(PortraitBrush brush, PortraitLook look)
    {
        PaintPair(brush, "M78 150Q44 150 22 176L28 178L16 192L26 192L20 206H70L66 196L76 194L70 182L82 178Z", Rgb(0x5A4030));
        // The strands of fur are written out for both shoulders, the right ones at 200 - x: 40
        // pairs with 160, 54 with 146.
        brush.Line("M40 172l-6 10M54 166l-6 12M64 176l-5 12M46 186l-5 10M160 172l6 10M146 166l6 12M136 176l5 12M154 186l5 10", Rgb(0x8A6A50), 1.2f);
    }

    private static void MonstersClaw(PortraitBrush brush, PortraitLook look)
    {
        Mail(brush, look);
        BearSkin(brush, look);
        // The lowest point of the cord is at y = 175, just above the top of the middle claw at
        // 176, so the claw seems to hang from it.
        brush.Line("M80 160Q100 190 120 160", Rgb(0x3A2516), 1.6f);
        brush.Volume("M94 176H106Q110 194 94 204Q100 190 94 176Z", Rgb(0xC8D0A0));
        brush.Volume("M82 170L90 174Q88 186 78 190Q84 180 82 170ZM118 170L110 174Q112 186 122 190Q116 180 118 170Z", Rgb(0xC8D0A0));
    }

    private static void RoyalMantle(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume(ClothesPainter.Body, look.Cloth);
        brush.Line("M78 160Q100 192 122 160", Rgb(0xE0B050), 5);
        // The ermine goes on last, so that it lies over both the cloth and the gold chain.
        CrownPainter.PaintErmine(brush);
    }

    private static void DragonScales(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume(ClothesPainter.Body, Rgb(0x4E8A5A));
        PaintScales(brush, 6, Rgb(0xD8C060));
        brush.Line("M76 159Q100 194 124 159", Rgb(0xE0B050), 5);
    }

    private static void ShieldMaidensMail(PortraitBrush brush, PortraitLook look)
    {
        Mail(brush, look);
        // A full circle takes two half arcs, since a single arc that ends where it starts draws
        // nothing.
        PaintPair(brush, "M62 170a8 9 0 1 0 16 0a8 9 0 1 0 -16 0Z", Rgb(0xE0B050));
        brush.Line("M76 176Q100 196 124 176", Rgb(0xD8582A), 2.6f);
    }

    private static void StarryRobe(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume(ClothesPainter.Body, look.Cloth);
        brush.Fill("M56 180l2 5l5 2l-5 2l-2 5l-2 -5l-5 -2l5 -2ZM146 176l2 5l5 2l-5 2l-2 5l-2 -5l-5 -2l5 -2Z", Rgb(0xE8C860));
    }

    private static void PlainCloak(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume(ClothesPainter.Body, look.Cloth);
        brush.Line("M60 172Q70 190 66 206M140 172Q130 190 134 206M100 180V206", Rgb(0x221618, 90), 1.6f);
    }

    /// <summary>
    /// The cloak leaves the mail in view on the right side of the picture, so both layers are
    /// needed. The brooch follows the cloak because it covers the corner where the cloth is
    /// fastened.
    /// </summary>
    private static void WarlordsCloak(PortraitBrush brush, PortraitLook look)
    {
        Mail(brush, look);
        brush.Volume("M76 156Q44 164 22 188L16 206H120Q130 180 132 162L124 156Q104 184 76 156Z", Rgb(0xA8322D));
        brush.Line("M126 170Q90 196 50 176M122 182Q96 204 60 196", Rgb(0x6A1E1C), 1.6f);
        brush.Volume("M118 168a9 9 0 1 0 18 0a9 9 0 1 0 -18 0Z", Rgb(0xE0B050));
        brush.Oval(127, 168, 4, 4, Rgb(0x2E6A8A));
    }

    /// <summary>
    /// Mail fills the whole body, so in the reverse order it would paint over the pelt.
    /// </summary>
    private static void PeltAndMail(PortraitBrush brush, PortraitLook look)
    {
        Mail(brush, look);
        BearSkin(brush, look);
    }

    private static void GoldCollar(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume(ClothesPainter.Body, look.Cloth);
        // The pleats come before the collar, which hides the middle of the horizontal line at y
        // 192.
        brush.Line("M40 176V206M56 168V206M144 168V206M160 176V206M24 192H176", Rgb(0xE8D8A0, 110), 2);
        brush.Volume("M78 154Q100 184 122 154L134 162Q126 200 100 200Q74 200 66 162Z", Rgb(0xE8B840));
        brush.Line("M74 164Q80 190 100 191Q120 190 126 164", Rgb(0x9A6E20), 1);
    }

    private static void TigerSkin(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume(ClothesPainter.Body, Rgb(0xD8862E));
        PaintPair(brush, "M30 184Q48 178 62 186Q46 184 30 190ZM44 171Q62 168 74 178Q58 174 42 176ZM24 198Q50 192 72 202Q48 198 22 204Z", Rgb(0x2A1C18));
        brush.Line("M76 159Q100 196 124 159", Rgb(0xF4ECD8), 6);
    }

    private static void Silks(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume(ClothesPainter.Body, look.Cloth);
        brush.Line("M76 159Q100 194 124 159", Rgb(0xE0B050), 4);
        // Each pearl is a stroke 0.1 long and 6 wide, which shows as a dot. They hang below the
        // gold line, which reaches down to y = 176.5.
        brush.Line("M78 174v.1M84 181v.1M92 186v.1M100 188v.1M108 186v.1M116 181v.1M122 174v.1", Rgb(0xF8F4E8), 6);
    }

    private static void LeatherApron(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume(ClothesPainter.Body, look.Cloth);
        brush.Volume("M70 182H130L134 206H66Z", Rgb(0x6A4228));
        // The straps start at y 184, two units inside the apron's upper edge, so no gap opens
        // between them.
        brush.Line("M74 184L78 158M126 184L122 158", Rgb(0x6A4228), 6);
        // Each ring ends 0.1 beside its start, because an arc back to the very same point would be
        // dropped.
        brush.Line("M84 186a5 5 0 1 0 .1 0M100 190a5 5 0 1 0 .1 0M116 186a5 5 0 1 0 .1 0", Rgb(0xE8B840), 2.4f);
    }
}
