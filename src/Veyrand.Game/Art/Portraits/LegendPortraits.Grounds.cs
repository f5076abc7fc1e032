/*
 * Paints the scenery behind the legends, one method to a scene, each matching the signature
 * LegendPortrait takes for its ground. The methods work from far to near: glow or sky first, then
 * land, then the things that stand on it, since later shapes cover earlier ones. None of them
 * reads the look, so a scene is the same for any cloth, age or temper. Many shapes run past 0 or
 * 200 on purpose, so that their outer edges do not show as a border.
 */
namespace Veyrand.Game.Art;

/// <content>What stands behind the legends.</content>
public static partial class LegendPortraits
{
    private static void MoonlitMere(PortraitBrush brush, PortraitLook look)
    {
        // A wide, faint disc makes the halo and the solid one over it the moon; both share the
        // centre (36, 38).
        brush.Oval(36, 38, 26, 26, Rgb(0xF2EBD0, 60), 8);
        brush.Oval(36, 38, 15, 15, Rgb(0xF2EBD0));
        brush.Fill("M-40 118Q20 100 60 116T140 112T240 114V240H-40Z", Rgb(0x1E3A44));
        // The ripples and reeds lie on the water, so they have to follow the fill above.
        brush.Line("M14 128h34M22 136h20M4 146h26M156 130h30M166 140h24", Rgb(0xA8CCD0, 150), 1.2f);
        brush.Line("M170 120Q172 90 166 70M178 120Q180 96 188 80M186 122Q184 104 178 88", Rgb(0x14282E), 2);
    }

    private static void DragonFire(PortraitBrush brush, PortraitLook look)
    {
        brush.Oval(100, 170, 120, 70, Rgb(0xFF9A3C, 170), 24);
        brush.Volume("M120 120Q130 40 200 14Q186 40 196 56Q178 58 182 80Q162 80 164 106Q146 102 140 126Z", Rgb(0x4A2426));
        // The ribs run out to the points of the wing's outline, so they must be moved along with
        // it.
        brush.Line("M124 116Q150 60 196 18M128 112L196 56M130 116L182 80", Rgb(0x2A1416), 1.4f);
    }

    private static void DragonsWood(PortraitBrush brush, PortraitLook look)
    {
        brush.Oval(70, 50, 60, 50, Rgb(0xE8F0B0, 110), 18);
        brush.Line("M206 150C150 150 200 70 170 40S110 10 60 14", Rgb(0x1E3A26), 20);
        // The same curve again, 4 units narrower, so that 2 units of the dark stroke remain as an
        // outline on either side.
        brush.Line("M206 150C150 150 200 70 170 40S110 10 60 14", Rgb(0x4E8A4A), 16);
        // The head covers the blunt end of the neck at (60, 14), and therefore comes after both
        // strokes.
        brush.Volume("M66 4Q44 -2 30 14L8 22Q10 30 30 27L16 36Q40 42 66 24Z", Rgb(0x4E8A4A));
        brush.Oval(40, 14, 3, 2.2f, Rgb(0xF4D040));
        brush.Fill("M16 26l2 5l3 -5ZM24 27l2 4l3 -4Z", Rgb(0xF4ECD8));
        brush.Fill("M132 10l8 -12l6 16ZM156 20l12 -8l1 16ZM176 36l14 -2l-6 16ZM186 60l14 4l-12 10Z", Rgb(0xB8423E));
    }

    /// <summary>
    /// Tall red flames stand behind, with tips up to y 44, and lower yellow ones in front, with
    /// tips up to y 108. Swapping them would hide the yellow.
    /// </summary>
    private static void WallOfFlames(PortraitBrush brush, PortraitLook look)
    {
        brush.Oval(100, 160, 130, 80, Rgb(0xFF9A3C, 150), 22);
        PaintPair(brush, "M-10 210V110Q6 122 8 136Q2 96 22 60Q22 92 38 104Q36 70 56 44Q54 90 80 120L100 210Z", Rgb(0xD8582A));
        PaintPair(brush, "M0 210Q-4 170 12 150Q14 164 22 166Q16 130 32 108Q34 136 52 146L100 210Z", Rgb(0xF6B040));
    }

    private static void StarsAndStones(PortraitBrush brush, PortraitLook look)
    {
        brush.Oval(166, 36, 17, 17, Rgb(0xF2EBD0));
        // Cuts a crescent out of the moon by covering it with a second disc, shifted to the upper
        // right. This works only while its colour equals the backdrop behind it; otherwise the
        // disc itself becomes visible.
        brush.Oval(173, 31, 15, 15, Rgb(0x2A2C58));
        brush.Fill("M60 14l2 5l5 2l-5 2l-2 5l-2 -5l-5 -2l5 -2ZM184 78l2 4l4 2l-4 2l-2 4l-2 -4l-4 -2l4 -2Z", Rgb(0xFFF0C0));
        brush.Fill("M134 10l1 3l3 1l-3 1l-1 3l-1 -3l-3 -1l3 -1Z", Rgb(0xFFF0C0));
        // Two uprights start at y 112 and the lintel reaches down to 113, so the stones overlap
        // and show no gap.
        brush.Volume("M150 170V112h12v58ZM180 170V112h12v58ZM146 102h50v11h-50Z", Rgb(0x5A5C7C));
    }

    /// <summary>
    /// The crowns of leaves come after the trunks to hide their cut tops. They are placed by hand
    /// at x 10 and 190, mirrored about the middle at 100.
    /// </summary>
    private static void DeepWood(PortraitBrush brush, PortraitLook look)
    {
        brush.Oval(100, 60, 60, 60, Rgb(0xD8E8A8, 120), 20);
        PaintPair(brush, "M8 210V60L-4 30L4 26L16 50L22 -4H32L28 70V210Z", Rgb(0x2A3422));
        brush.Oval(10, 8, 46, 24, Rgb(0x3E5A2E), 3);
        brush.Oval(190, 8, 46, 24, Rgb(0x3E5A2E), 3);
    }

    private static void DragonStandard(PortraitBrush brush, PortraitLook look)
    {
        brush.Fill("M-40 140Q40 110 100 132T240 124V240H-40Z", Rgb(0x4E6A58));
        // The pole goes before the banner and the dragon's head, which cover its upper end.
        brush.Line("M150 200V22", Rgb(0x5A3E28), 3.4f);
        brush.Volume("M150 20Q168 10 182 22T214 24Q200 44 184 38T150 40Z", Rgb(0xB8322D));
        brush.Volume("M152 18Q138 14 126 24L140 29L128 36Q142 44 152 41Z", Rgb(0xE0B050));
        brush.Oval(143, 23, 1.6f, 1.6f, Rgb(0x2A1416));
    }

    /// <summary>
    /// Two sets of parallel diagonals, 40 units apart, cross to form a lattice. The blue arch is
    /// drawn last, over the lines.
    /// </summary>
    private static void GoldLeaf(PortraitBrush brush, PortraitLook look)
    {
        brush.Line("M0 40L40 0M0 80L80 0M0 120L120 0M0 160L160 0M0 200L200 0M40 200L200 40M80 200L200 80M120 200L200 120", Rgb(0xFFF0B8, 130), 1);
        brush.Line("M160 0L200 40M120 0L200 80M80 0L200 120M40 0L200 160M0 0L200 200M0 40L160 200M0 80L120 200", Rgb(0xFFF0B8, 130), 1);
        brush.Line("M12 210V70Q14 8 100 6Q186 8 188 70V210", Rgb(0x2E4C8A), 8);
    }

    private static void BurningHall(PortraitBrush brush, PortraitLook look)
    {
        brush.Oval(100, 150, 130, 60, Rgb(0xFF7A30, 190), 22);
        // Both houses are one dark shape against the glow, and the flame follows so that it burns
        // in front of the right roof.
        brush.Fill("M140 150V112L172 80L206 112V150ZM-6 150V120L20 96L48 120V150Z", Rgb(0x221618));
        brush.Fill("M160 92Q154 72 168 54Q170 70 178 72Q186 84 182 92L172 80Z", Rgb(0xF6A038));
    }

    private static void BullsPasture(PortraitBrush brush, PortraitLook look)
    {
        brush.Oval(100, 110, 90, 50, Rgb(0xFFE0A0, 170), 20);
        brush.Fill("M-40 130Q40 108 100 124Q170 128 240 116V240H-40Z", Rgb(0x5E7A44));
        // The hooves reach y 134, below the edge of the field, so the bull stands on the grass and
        // not above it.
        brush.Volume("M148 104Q166 96 178 100L190 98L198 108L192 114L184 112V134h-5V122H158v12h-5V120Q146 116 148 104Z", Rgb(0x4A2E22));
        brush.Line("M188 99q-6 -6 -1 -11M192 99q7 -4 4 -11", Rgb(0xF4ECD8), 2);
    }

    private static void Mountains(PortraitBrush brush, PortraitLook look)
    {
        brush.Oval(160, 44, 17, 17, Rgb(0xFFF0C0));
        brush.Volume("M54 210L160 66L176 88L190 74L260 210Z", Rgb(0x9A6A54));
        // The snow shares the summit (160, 66) and its sides follow the slopes, so moving the peak
        // means moving both paths.
        brush.Fill("M160 66L170 80L162 78L156 86L150 80Z", Rgb(0xF8F0E4));
        // The left mountain is painted last and so stands nearest.
        brush.Volume("M-90 210L20 84L120 210Z", Rgb(0x86584A));
    }

    private static void PalaceArch(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume("M70 210L164 70L210 140V210Z", Rgb(0xC89A8C));
        brush.Line("M164 76l-8 18l16 12l-12 16l20 14", Rgb(0xF8E8D0), 2);
        // The walls cover the outer parts of the mountain, leaving it visible only through the
        // arch.
        PaintPair(brush, "M-40 -10H100V4Q60 18 30 36Q12 50 12 80V210H-40Z", Rgb(0x1E6E78));
        // Traces the inner edge of both walls in one stroke, the right half at 200 - x, meeting at
        // (100, 4). It has to change with the wall path.
        brush.Line("M12 210V80Q12 50 30 36Q60 18 100 4Q140 18 170 36Q188 50 188 80V210", Rgb(0xE0B050), 2.4f);
    }

    private static void RiverAtDawn(PortraitBrush brush, PortraitLook look)
    {
        brush.Oval(100, 84, 70, 70, Rgb(0xFFF0C0, 170), 16);
        // The glow reaches down to about y 154; the water from 124 on cuts it off and so makes the
        // horizon.
        brush.Fill("M-40 124H240V240H-40Z", Rgb(0x5C86A0));
        brush.Line("M150 140h30M164 148h30M6 134h26", Rgb(0xD8E8F0, 170), 1.2f);
        brush.Volume("M146 122H196Q192 134 182 134H158Q150 132 146 122Z", Rgb(0x6A4630));
        brush.Volume("M170 120V76Q192 96 190 120Z", Rgb(0xF1E8D4));
    }

    /// <summary>
    /// The three pairs of blades go from the lowest and darkest to the highest and brightest, with
    /// tips at y 96, 56 and 20, so each overlaps the one before.
    /// </summary>
    private static void IronWings(PortraitBrush brush, PortraitLook look)
    {
        brush.Oval(100, 190, 120, 70, Rgb(0xFF8A30, 200), 24);
        PaintPair(brush, "M70 170Q10 150 2 96Q16 116 30 120Z", Rgb(0x7C8088));
        PaintPair(brush, "M72 166Q10 120 8 56Q24 88 40 100Z", Rgb(0x989CA4));
        PaintPair(brush, "M76 164Q22 100 26 20Q44 70 70 104Z", Rgb(0xB4B8C0));
        brush.Fill("M176 120l2 -6l2 6l-2 5ZM150 40l1 -5l2 5l-2 4ZM186 150l2 -5l1 5l-1 4Z", Rgb(0xFFD060));
    }
}
