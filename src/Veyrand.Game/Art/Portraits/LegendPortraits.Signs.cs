/*
 * Paints what the legends wear on the head and carry, one method to a set, each with the signature
 * LegendPortrait takes for its signs. Simple pieces such as IronCap, Sword, LindenLeaf,
 * RoundShield, Spear and SeersStaff stand alone and are also called by the larger sets, so
 * changing one changes those sets too. Royal crowns come from CrownPainter. There is no stored
 * state: whatever is called later lies on top, and many pieces rely on that to hide their joints.
 * Only the two hoods read the look themselves, for its cloth; elsewhere it is at most handed on.
 */
namespace Veyrand.Game.Art;

/// <content>What the legends are known by: helmets, hoods and the things they carry.</content>
public static partial class LegendPortraits
{
    /// <summary>
    /// Also the base of BoarHelmet and WarHelmet. The nose guard is drawn last because it crosses
    /// the band on its way from the top of the dome down to y 102.
    /// </summary>
    private static void IronCap(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume("M62 82Q60 34 100 30Q140 34 138 82Q100 68 62 82Z", Rgb(0x9CA0A8));
        brush.Line("M63 79Q100 66 137 79", Rgb(0xC89A48), 5);
        brush.Volume("M96 31H104V98L100 102L96 98Z", Rgb(0xC89A48));
    }

    private static void BoarHelmet(PortraitBrush brush, PortraitLook look)
    {
        // The cheek guards start at y 78, behind the rim of the cap, so they come before it and
        // their upper ends stay hidden.
        PaintPair(brush, "M62 78H72Q70 104 76 120Q62 116 60 100Z", Rgb(0x8C9098));
        IronCap(brush, look);
        // The boar's feet reach y 34 while the dome begins at 30, so the figure stands on the
        // metal instead of floating over it.
        brush.Volume("M78 24Q80 10 100 10Q114 10 120 18L130 22L128 27L118 27L116 34H111L110 28H90L88 34H83L82 28Z", Rgb(0xD8A840));
        brush.Line("M86 12l-1 -5M93 10v-5M100 9v-5M107 10l1 -5", Rgb(0x8A6020), 1.6f);
        brush.Oval(118, 20, 1.2f, 1.2f, Rgb(0x2A1416));
        brush.Line("M124 26l3 -8", Rgb(0xF4ECD8), 1.6f);
    }

    /// <summary>
    /// Shared by four other sets. It stands at the left, around x = 31, clear of the face.
    /// </summary>
    private static void Sword(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume("M24 150V40L31 26L38 40V150Z", Rgb(0xD8DCE4));
        brush.Line("M31 44V146", Rgb(0x8C9098), 1.2f);
        brush.Volume("M27 154h8v30h-8Z", Rgb(0x5A3A26));
        // The blade ends at y 150 and the grip begins at 154; the crossguard from 148 to 156
        // closes that gap, and the pommel covers the end of the grip. It must therefore come after
        // both.
        brush.Volume("M10 148H52V156H10ZM24 188a7 7 0 1 0 14 0a7 7 0 1 0 -14 0Z", Rgb(0xE0B050));
    }

    private static void LindenLeaf(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume("M62 172Q44 160 52 178Q54 190 70 194Q80 180 76 168Q68 158 62 172Z", Rgb(0x8CC050));
        brush.Line("M62 172L69 191", Rgb(0x4E7A2E), 1);
    }

    /// <summary>
    /// Sword, leaf and bird lie apart, but within the bird the order counts: breast and eye are
    /// painted on the body and would vanish beneath it.
    /// </summary>
    private static void SwordAndBird(PortraitBrush brush, PortraitLook look)
    {
        Sword(brush, look);
        LindenLeaf(brush, look);
        brush.Volume("M138 158Q136 144 146 142Q154 142 156 152L172 164L154 166Q142 168 138 158Z", Rgb(0x8A6A48));
        brush.Oval(143, 156, 5, 7, Rgb(0xD8703A));
        brush.Oval(143, 147, 1.2f, 1.2f, Rgb(0x2A1416));
        brush.Fill("M138 146l-6 2l6 2Z", Rgb(0xE0B050));
    }

    /// <summary>
    /// One outline runs round the outside and back along the face, with the inner edges meeting at
    /// (100, 186), so the hood is closed below the chin. The space where the string is split keeps
    /// 166 and 176 from merging.
    /// </summary>
    private static void Hood(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume(
            "M100 22Q48 28 48 100Q46 150 34 176Q70 176 100 186Q70 150 68 104Q68 62 100 56Q132 62 132 104Q130 150 100 186Q130 176 166 " +
            "176Q154 150 152 100Q152 28 100 22Z",
            look.Cloth);
    }

    /// <summary>
    /// The mist consists of partly transparent ovals, drawn last so that the cloak shows through
    /// them.
    /// </summary>
    private static void CloakOfMist(PortraitBrush brush, PortraitLook look)
    {
        Hood(brush, look);
        LindenLeaf(brush, look);
        brush.Oval(150, 176, 60, 26, Rgb(0xC8D8E0, 200), 12);
        brush.Oval(40, 204, 60, 14, Rgb(0xC8D8E0, 150), 10);
        brush.Oval(160, 110, 20, 50, Rgb(0xC8D8E0, 150), 12);
    }

    private static void RoundShield(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume("M-26 176a44 44 0 1 0 88 0a44 44 0 1 0 -88 0Z", Rgb(0xA8322D));
        // The pale fields end at a radius of about 43, just inside the shield's 44. The rim, 3.4
        // wide, then hides their outer edges and the boss the point where they meet, so both have
        // to follow.
        brush.Fill("M18 176L18 133A43 43 0 0 1 48 146ZM18 176H61A43 43 0 0 1 48 206ZM18 176L-12 146A43 43 0 0 0 -25 176Z", Rgb(0xF1E8D4));
        brush.Line("M-26 176a44 44 0 1 0 88 0a44 44 0 1 0 -88 0", Rgb(0x6A6E76), 3.4f);
        brush.Volume("M7 176a11 11 0 1 0 22 0a11 11 0 1 0 -22 0Z", Rgb(0xB4B8C0));
    }

    private static void Spear(PortraitBrush brush, PortraitLook look)
    {
        brush.Line("M26 206V56", Rgb(0x6A4630), 4);
        // The blade reaches y 60 and the shaft ends at 56, so the blade covers the shaft's end.
        brush.Volume("M26 10Q40 40 26 60Q12 40 26 10Z", Rgb(0xD8DCE4));
    }

    private static void SwanHelmet(PortraitBrush brush, PortraitLook look)
    {
        // The wings come before the helmet, which hides their roots.
        PaintPair(brush, "M68 70Q36 64 30 14Q42 26 48 30Q44 18 48 6Q56 28 64 34Q70 46 76 52Z", Rgb(0xF4F0E4));
        // The feather lines are written out for both wings, the right ones at 200 - x, so a change
        // on one side has to be repeated on the other.
        brush.Line("M66 62Q46 50 38 30M68 54Q56 42 52 24M134 62Q154 50 162 30M132 54Q144 42 148 24", Rgb(0xB8B0A0), 1);
        brush.Volume("M64 78Q62 36 100 32Q138 36 136 78Q116 64 100 76Q84 64 64 78Z", Rgb(0xB4B8C0));
        brush.Line("M65 76Q84 62 100 74Q116 62 135 76M100 34V72", Rgb(0xE0B050), 3.4f);
        RoundShield(brush, look);
    }

    private static void ShieldAndCrown(PortraitBrush brush, PortraitLook look)
    {
        CrownPainter.Paint(brush, look);
        RoundShield(brush, look);
    }

    /// <summary>
    /// The glow and the crystal share the centre (27, 58), between the two arms of the fork. The
    /// crystal follows the glow so that it stays sharp.
    /// </summary>
    private static void SeersStaff(PortraitBrush brush, PortraitLook look)
    {
        brush.Line("M26 206Q22 130 28 84Q10 70 16 50M28 84Q44 72 38 50", Rgb(0x6A4630), 5);
        brush.Oval(27, 58, 20, 20, Rgb(0x9CF0E0, 150), 8);
        brush.Volume("M27 42L36 58L27 74L18 58Z", Rgb(0xB8F4E8));
    }

    /// <summary>
    /// Has its own outline instead of calling Hood, because this one stays open below the chin: the
    /// inner edges end at x 70 and 130 and never meet.
    /// </summary>
    private static void HoodAndStaff(PortraitBrush brush, PortraitLook look)
    {
        brush.Volume(
            "M100 20Q50 26 50 100Q48 140 40 168L70 160Q64 130 68 100Q68 62 100 56Q132 62 132 100Q136 130 130 160L160 168Q152 140 150 100Q150 26 100 20Z",
            look.Cloth);
        // The gold trim repeats the inner edge of the hood, so both curves must be changed
        // together.
        brush.Line("M70 158Q64 130 68 100Q68 62 100 56Q132 62 132 100Q136 130 130 158", Rgb(0xE8C860), 2.4f);
        SeersStaff(brush, look);
    }

    private static void AntlersAndLeaves(PortraitBrush brush, PortraitLook look)
    {
        brush.Line("M78 52Q56 40 52 10M62 38L40 32M56 26L68 12M122 52Q144 40 148 10M138 38L160 32M144 26L132 12", Rgb(0xD8C8A0), 4.4f);
        // These leaves hide the roots of the antlers near (78, 52) and (122, 52), so they are
        // drawn after them.
        PaintPair(brush, "M62 74Q52 56 68 52Q78 62 62 74ZM72 60Q68 40 86 42Q90 56 72 60ZM86 54Q88 36 100 42Q102 54 86 54Z", Rgb(0x6E9A44));
        PaintPair(brush, "M50 172Q40 156 58 156Q66 166 50 172ZM36 190Q26 176 42 174Q50 184 36 190Z", Rgb(0x6E9A44));
        SeersStaff(brush, look);
    }

    private static void CircletAndSword(PortraitBrush brush, PortraitLook look)
    {
        brush.Line("M67 72Q100 56 133 72", Rgb(0x8A6020), 6.4f);
        // Leaves one unit of the darker stroke on either side. The middle of this curve is at (72
        // + 2 * 56 + 72) / 4 = 64, where the stone is set.
        brush.Line("M67 72Q100 56 133 72", Rgb(0xE0B050), 4.4f);
        brush.Oval(100, 64, 4, 4, Rgb(0xB8322D));
        Sword(brush, look);
    }

    private static void CrownAndSword(PortraitBrush brush, PortraitLook look)
    {
        CrownPainter.Paint(brush, look);
        Sword(brush, look);
    }

    private static void WarHelmet(PortraitBrush brush, PortraitLook look)
    {
        // The plume comes first, so that the dome of the cap covers its foot.
        brush.Volume("M92 34Q84 2 110 4Q140 8 150 48Q132 22 108 34Z", Rgb(0xA8322D));
        // The same cheek guards as in BoarHelmet, written out again; alter both if they are to
        // stay alike.
        PaintPair(brush, "M62 78H72Q70 104 76 120Q62 116 60 100Z", Rgb(0x8C9098));
        IronCap(brush, look);
        Sword(brush, look);
        // The stain fits within the blade, x 25 to 37 against 24 to 38, and must follow Sword or
        // the blade would cover it.
        brush.Fill("M25 60L31 50L37 72V96L32 84L25 90Z", Rgb(0x8A1A1C, 220));
    }

    private static void HornedDiadem(PortraitBrush brush, PortraitLook look)
    {
        PaintPair(brush, "M74 60Q40 58 40 20Q52 44 80 46Z", Rgb(0xF4E8C8));
        // Painted over the horns to hide where they start. In the middle the band runs from y 45
        // to 63, so the green stone at 54 sits exactly halfway.
        brush.Volume("M66 72L68 54Q100 36 132 54L134 72Q100 54 66 72Z", Rgb(0xE8B840));
        brush.Oval(100, 54, 5, 5, Rgb(0x2E8A5A));
        brush.Oval(82, 58, 3, 3, Rgb(0xB8322D));
        brush.Oval(118, 58, 3, 3, Rgb(0xB8322D));
        brush.Volume("M36 168Q14 166 16 140Q20 124 32 132Q24 146 36 154Q38 142 48 140L50 132L54 140Q62 144 58 149L52 152Q56 164 48 168Z", Rgb(0xB8642A));
        brush.Oval(54, 144, 1.2f, 1.2f, Rgb(0x2A1416));
    }

    private static void WoadAndSpear(PortraitBrush brush, PortraitLook look)
    {
        // Slightly transparent, so the skin shades the paint. The marks on the cheeks are mirrored
        // by hand: 72 pairs with 128, 74 with 126.
        brush.Line("M72 104l16 3M74 111l13 2M128 104l-16 3M126 111l-13 2M100 70v12", Rgb(0x2E5CA8, 200), 2.6f);
        brush.Line("M68 70Q100 52 132 70", Rgb(0xE8B840), 4);
        Spear(brush, look);
    }

    /// <summary>
    /// Builds the beast's head from back to front: ears, skull, muzzle, teeth, eyes and spots. The
    /// staff at the left is separate, and its animal head covers the top of the shaft.
    /// </summary>
    private static void LeopardHelmet(PortraitBrush brush, PortraitLook look)
    {
        PaintPair(brush, "M66 46Q54 24 70 22Q82 24 84 36Z", Rgb(0xD8B060));
        // The lower edge is cut in along y 72 and down both cheeks, so the wearer's face looks out
        // from under the upper jaw.
        brush.Volume("M60 104Q52 34 100 28Q148 34 140 104L130 100Q132 80 124 72H76Q68 80 70 100Z", Rgb(0xE4C478));
        brush.Volume("M84 72Q82 54 100 52Q118 54 116 72Z", Rgb(0xF8F0DC));
        brush.Fill("M94 54H106L100 62Z", Rgb(0x3A2420));
        // The fangs begin at y 71, at the foot of the muzzle, and hang down to 82 into the
        // opening.
        PaintPair(brush, "M82 71H89L85 82Z", Rgb(0xF8F4E8));
        PaintPair(brush, "M76 48Q84 42 90 50Q82 54 76 48Z", Rgb(0x7CA838));
        // The slit pupils belong on top of the green eyes, so this line cannot move above them.
        brush.Line("M83 46v5M117 46v5M100 62v8", Rgb(0x2A1C18), 1.8f);
        // Strokes 0.4 long and 3.4 wide show as round spots; the eye sockets and nostrils on the
        // staff below are made the same way.
        brush.Line("M66 62v.4M70 72v.4M65 84v.4M134 62v.4M130 72v.4M135 84v.4M92 36v.4M108 36v.4M100 42v.4", Rgb(0x4A3020), 3.4f);
        brush.Line("M26 206V120", Rgb(0x6A4630), 5);
        brush.Volume("M14 96Q26 90 38 96L34 122Q26 128 18 122Z", Rgb(0xE0B050));
        brush.Line("M15 97Q2 92 8 78M37 97Q50 92 44 78", Rgb(0xF4ECD8), 3.4f);
        brush.Line("M20 105v.4M32 105v.4M23 120v.2M29 120v.2", Rgb(0x2A1416), 2.6f);
    }

    private static void PearlsAndRose(PortraitBrush brush, PortraitLook look)
    {
        // The sheer veil is laid down first, so the crown and the pearls stay clear of its tint.
        PaintPair(brush, "M70 56Q44 90 34 190L58 176Q56 110 68 76Z", Rgb(0xF8E0E8, 130));
        brush.Volume("M66 70L70 50L84 52L100 32L116 52L130 50L134 70Q100 54 66 70Z", Rgb(0xE8B840));
        brush.Oval(100, 50, 5, 6, Rgb(0x2EA0A8));
        brush.Line("M72 72v.1M80 68v.1M88 66v.1M96 65v.1M104 65v.1M112 66v.1M120 68v.1M128 72v.1", Rgb(0xF8F4E8), 4);
        brush.Line("M66 112v.1M66 119v.1M134 112v.1M134 119v.1", Rgb(0xF8F4E8), 4.6f);
        brush.Line("M44 206Q46 180 38 160", Rgb(0x3E7A3E), 2.6f);
        brush.Volume("M44 184Q26 186 24 174Q38 172 44 184Z", Rgb(0x5A9A4A));
        // The bloom reaches down to about y 163 and covers the tip of the stem at 160, so the stem
        // is drawn earlier.
        brush.Volume("M24 148Q26 134 38 136Q52 134 52 150Q48 164 37 163Q24 160 24 148Z", Rgb(0xD8384E));
        brush.Line("M36 148q4 -5 6 1q-3 8 -10 2q-2 -11 10 -10", Rgb(0x8A1A2C), 1.2f);
    }

    private static void VeilAndCandle(PortraitBrush brush, PortraitLook look)
    {
        // The white cloth lies beneath the blue one. Its opening begins at y 60 and the blue one
        // at 48, so a white band is left showing round the face.
        brush.Volume("M100 36Q60 40 62 110L70 112Q68 66 100 60Q132 66 130 112L138 110Q140 40 100 36Z", Rgb(0xF4F0E4));
        brush.Volume(
            "M100 28Q50 30 52 104Q50 150 34 182L72 172Q60 140 64 100Q64 54 100 48Q136 54 136 100Q140 140 128 172L166 182Q150 150 148 104Q150 30 100 28Z",
            Rgb(0x3E5E9A));
        brush.Line("M100 206V176M100 206L88 180M100 206L112 180", Rgb(0xE0B050), 1.8f);
        brush.Line("M100 184V170M90 185L85 174M110 185L115 174", Rgb(0xE8C060), 5);
        brush.Oval(28, 112, 24, 26, Rgb(0xFFD880, 190), 10);
        brush.Volume("M22 128H34V206H22Z", Rgb(0xF8F0DC));
        // The flame ends at y 127, one unit above the candle, and is painted over the glow to stay
        // bright.
        brush.Volume("M28 100Q40 118 28 127Q16 118 28 100Z", Rgb(0xFFC040));
    }

    private static void HammerAndSoot(PortraitBrush brush, PortraitLook look)
    {
        brush.Line("M67 72Q100 58 133 72", Rgb(0x5A3422), 6);
        // Both smudges are faint enough to let the skin show through, so they darken it without
        // hiding it.
        brush.Oval(80, 108, 9, 4, Rgb(0x2A1C18, 110), 3);
        brush.Oval(118, 78, 8, 3, Rgb(0x2A1C18, 90), 3);
        brush.Line("M36 206L30 132", Rgb(0x8A5E38), 6);
        // The head of the hammer reaches below the upper end of the handle at y 132 and hides it,
        // so the handle comes first.
        brush.Volume("M8 118L50 114L54 122L52 138L10 141Z", Rgb(0x70747C));
        brush.Line("M12 121L48 118", Rgb(0xC8CCD4), 1.4f);
    }
}
