/*
 * Paints the uncanny scenes with the same kind of fixed, back-to-front call lists on a passed-in
 * SceneCanvas, but builds its larger beings from hand-written paths as well as ready-made
 * pictures. Loops place repeated parts such as lanterns, orbs and flute players, working out each
 * part's lines and lights from one anchor point. Several shapes are mirrored about x 150, so a
 * change on one side needs its twin at 300 minus x. Eyes, crowns and flutes are fitted by number
 * to the figure under them and do not follow it by themselves.
 */
namespace Veyrand.Game.Art;

/// <content>The great old ones, as far as they let themselves be painted.</content>
public static partial class EventScenes
{
    private static void PedlarWithLamps(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x1B1C3A), Rgb(0x45335A), Rgb(0x8A5160));
        scene.Stars(70, 80f);
        scene.Hills(108f, 12f, Rgb(0x3A2F50), true);
        scene.Row(["things/house", "things/house-tall", "things/house-straw"], 10f, 104f, 3, 132f, 0.62f, Rgb(0x2C2444, 150));
        scene.Row(["things/house-tall", "things/house"], 232f, 290f, 2, 134f, 0.66f, Rgb(0x2C2444, 150));
        scene.Ground(124f, Rgb(0x4A4258));
        scene.Road(164f, 126f, Rgb(0x75606A));
        scene.Put("people/woman", 62f, 188f, 0.74f);
        scene.Put("people/peasant", 34f, 192f, 0.78f);
        scene.Put("people/boy", 92f, 192f, 0.74f);
        scene.Shade(Rgb(0xA096C8));
        scene.Glow(166f, 110f, 90f, Rgb(0xFFB050, 150));
        // Put after the shade and given a near-black haze of 215 out of 255, the figure becomes
        // almost a silhouette, while the townsfolk drawn before the shade only take its tint.
        scene.Put("people/whisperer", 166f, 186f, 1.55f, haze: Rgb(0x0C0814, 215), hasShadow: false);
        // The carrying pole, a shallow arch from x 118 to 216 that peaks near y 75 in the middle.
        scene.Line("M118 86C140 72 192 72 216 86", Rgb(0x1E1418), 3f);
        // Each pair anchors one lantern. For 120, 118 the string runs from y 82 to 104, the
        // lantern stands at 124 and the glow is centred at 114. The strings start a few units
        // above the pole's curve so that no gap opens, hence the outer pair hangs 8 lower.
        foreach (var (x, y) in new[] { (120f, 118f), (140f, 110f), (192f, 110f), (214f, 118f) })
        {
            scene.Line(FormattableString.Invariant($"M{x} {y - 36f}V{y - 14f}"), Rgb(0x1E1418), 1f);
            scene.Put("pieces/motifs/lantern", x, y + 6f, 0.24f, hasShadow: false);
            scene.Glow(x, y - 4f, 22f, Rgb(0xFFD070, 220));
        }

        // The eyes, at x 162 and 171 on either side of the figure's middle. They lie 133 above its
        // feet, about 86 times its scale of 1.55, so a new scale needs a new y.
        scene.Glow(162f, 53f, 4f, Rgb(0xFFF0A0, 255));
        scene.Glow(171f, 53f, 4f, Rgb(0xFFF0A0, 255));
    }

    private static void GateBetweenHills(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x10213E), Rgb(0x2C5570), Rgb(0x7FA8A0));
        scene.Stars(110, 100f);
        scene.Hills(112f, 18f, Rgb(0x2E4A58), true);
        scene.Ground(126f, Rgb(0x3F5E52));
        scene.Road(150f, 128f, Rgb(0x8E9C8C));
        scene.Row(["things/stone"], 34f, 108f, 3, 156f, 0.62f, Rgb(0x2C4454, 110));
        scene.Row(["things/stone"], 196f, 270f, 3, 156f, 0.62f, Rgb(0x2C4454, 110));
        scene.Shade(Rgb(0xA8C4D8));
        scene.Glow(150f, 98f, 96f, Rgb(0xB8F0FF, 150));
        // The frame is a single outline: out along the outer edge, 108 to 192, and back along the
        // inner one, 120 to 180, which leaves posts 12 wide. The next fill uses the same inner
        // edge to darken the opening, so edit both together.
        scene.Fill("M108 164V74C108 30 192 30 192 74V164H180V76C180 46 120 46 120 76V164Z", Rgb(0xC9D4DC), 1.2f);
        scene.Fill("M120 164V76C120 46 180 46 180 76V164Z", Rgb(0x140E2C), 1f);
        foreach (var (x, y, size) in new[]
                 {
                     (138f, 78f, 11f), (156f, 70f, 8f), (164f, 88f, 13f), (144f, 100f, 9f), (132f, 116f, 7f), (154f, 114f, 12f), (168f, 112f, 6f),
                     (142f, 134f, 8f), (160f, 138f, 6f),
                 })
        {
            // The solid orb takes two thirds of the listed size and the glow the whole of it: 13
            // gives a radius of about 8.6 inside a glow of 13. All of them fit between the posts
            // at 120 and 180.
            scene.Orb(x, y, size * 0.66f, Rgb(0x9FE0D0));
            scene.Glow(x - 1f, y - 1f, size, Rgb(0xE8D0FF, 150));
        }

        scene.Put("people/scholar", 100f, 190f, 0.8f);
        scene.Put("people/boy", 128f, 186f, 0.62f);
        scene.Glow(150f, 170f, 46f, Rgb(0xC8F4FF, 120));
    }

    private static void ShepherdInYellow(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x8A6A3C), Rgb(0xD8AE58), Rgb(0xF4DC94));
        scene.Orb(88f, 48f, 15f, Rgb(0xFFF3C0));
        scene.Orb(124f, 66f, 8f, Rgb(0xFFE2A0));
        scene.Put("things/castle", 226f, 116f, 0.66f, haze: Rgb(0xC89C54, 190), hasShadow: false);
        // Here the haze and the missing shadow are passed by position: turned, then haze, then
        // false. The smaller, paler twin widens the castle into a city, and the water that follows
        // at 114 covers both bases at 116.
        scene.Put("things/castle", 262f, 116f, 0.46f, true, Rgb(0xD8B068, 200), false);
        scene.Water(114f, Rgb(0x4A4438), 0.6f);
        scene.Fill("M-4 204V150C50 136 110 142 160 152C210 162 262 156 304 146V204Z", Rgb(0xC9A63C), 0.9f);
        scene.Corn(150f, 166f, Rgb(0xD8B040));
        // The same figure as the pedlar, recoloured by a strong yellow haze.
        scene.Put("people/whisperer", 150f, 184f, 1.22f, haze: Rgb(0xF0C020, 205));
        // Sits on the figure's head, 108 above its feet, or about 88 times the scale of 1.22;
        // refit it if the figure is resized.
        scene.Put("crown", 152f, 76f, 0.3f, hasShadow: false);
        // The crook: a straight shaft from y 186 up to 92, then a hook that bends over to x 185.
        scene.Line("M169 186V92C169 76 187 78 185 92", Rgb(0x4A3018), 3f);
        scene.Row(["people/petitioner", "people/lady-praying", "people/king-kneeling"], 36f, 100f, 3, 190f, 0.66f, Rgb(0xC89C30, 90));
        scene.Row(["people/worshipper", "people/monk-praying"], 226f, 268f, 2, 192f, 0.66f, Rgb(0xC89C30, 90), flip: true);
        scene.Mist(112f, 30f, Rgb(0xFFE9A8, 130));
    }

    private static void FlutesBelow(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0x3C2C44), Rgb(0x4A3848), 128f);
        scene.Pillar(24f, 20f, 150f, Rgb(0x5A4656));
        scene.Pillar(276f, 20f, 150f, Rgb(0x5A4656));
        scene.Shade(Rgb(0x9880B0));
        scene.Glow(150f, 120f, 130f, Rgb(0xC04878, 170));
        scene.Fill("M58 128C70 74 118 52 154 54C202 56 236 84 244 130C252 156 196 172 150 172C100 172 48 158 58 128Z", Rgb(0x120A1C), 1.4f);
        scene.Line("M82 128C100 96 140 84 172 90C204 96 220 116 222 134M96 146C128 118 176 116 206 148M112 86C132 72 170 70 190 82", Rgb(0x4C2748), 2.4f);
        // The mouth lies over the body and its folds. The lip line drawn next sags to y 133 in the
        // middle, and the teeth start close to that curve, so the three calls must be adjusted as
        // one.
        scene.Fill("M104 124C124 106 176 106 198 124C176 138 126 138 104 124Z", Rgb(0x54264A), 1.4f);
        scene.Line("M102 124C126 136 176 136 200 124", Rgb(0xE890A0), 2.2f);
        scene.Line("M118 130L114 138M134 133L132 142M150 134V143M166 133L168 142M184 129L188 137", Rgb(0xE890A0), 1.4f);
        foreach (var (x, ground, size, isTurned) in new[]
        {
            (46f, 186f, 0.78f, false), (88f, 194f, 0.84f, false), (212f, 194f, 0.84f, true), (254f, 186f, 0.78f, true),
        })
        {
            scene.Put("people/whisperer", x, ground, size, isTurned, Rgb(0x5C3A5C, 120));
            // The mouth is 78 units above the feet at full size, so 186 with size 0.78 gives about
            // 125.2.
            var mouth = ground - (size * 78f);
            // The sign points the flute towards the middle. At x 46 it runs from 51.2 to 72, and
            // its mirror image at x 254 from 248.8 to 228, both dropping by 12.
            var reach = isTurned ? -26f : 26f;
            scene.Line(FormattableString.Invariant($"M{x + (reach * 0.2f)} {mouth}L{x + reach} {mouth + 12f}"), Rgb(0xE8D8A8), 2.4f);
        }

        scene.Glow(150f, 124f, 60f, Rgb(0xFF80A0, 90));
    }

    private static void BeneathTheSea(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x0E2426), Rgb(0x235048), Rgb(0x6E9A72));
        scene.Stars(60, 70f);
        scene.Glow(150f, 70f, 120f, Rgb(0x9AE8A0, 130));
        scene.Fill("M110 96C76 84 46 44 18 22C26 52 20 70 8 88C30 88 40 100 46 122C70 112 92 120 112 136Z", Rgb(0x16342E), 1.2f);
        // The right wing is the left one with each x replaced by 300 minus x.
        scene.Fill("M190 96C224 84 254 44 282 22C274 52 280 70 292 88C270 88 260 100 254 122C230 112 208 120 188 136Z", Rgb(0x16342E), 1.2f);
        scene.Line("M110 98C84 94 52 70 18 22M108 106C80 104 44 96 8 88M190 98C216 94 248 70 282 22M192 106C220 104 256 96 292 88", Rgb(0x0C1E1C), 1.6f);
        scene.Fill("M92 156C92 122 106 110 118 104C106 70 120 28 150 28C180 28 194 70 182 104C194 110 208 122 208 156Z", Rgb(0x2A5446), 1.4f);
        scene.Fill("M122 66C128 58 140 62 143 74C134 78 125 75 122 66ZM178 66C172 58 160 62 157 74C166 78 175 75 178 66Z", Rgb(0xE8F08A), 1.2f);
        scene.Line("M134 63V76M166 63V76", Rgb(0x14201A), 2f);
        // The tentacles are stroked twice along one path, first dark and 8 wide. The space that
        // ends the first string is needed: without it 158 and 146 would join into one number.
        scene.Line(
            "M128 86C116 104 128 116 116 134M137 88C128 108 140 120 130 142M146 90C142 110 150 124 144 146M154 90C158 110 150 124 158 " +
            "146M163 88C172 108 160 120 172 142M172 86C184 104 172 116 186 134",
            Rgb(0x14302A),
            8f);
        // The lighter stroke of 5 leaves a dark rim of 1.5 on either side, which holds only while
        // both paths stay identical.
        scene.Line(
            "M128 86C116 104 128 116 116 134M137 88C128 108 140 120 130 142M146 90C142 110 150 124 144 146M154 90C158 110 150 124 158 " +
            "146M163 88C172 108 160 120 172 142M172 86C184 104 172 116 186 134",
            Rgb(0x4C8468),
            5f);
        scene.Glow(133f, 69f, 16f, Rgb(0xF4FF90, 190));
        scene.Glow(167f, 69f, 16f, Rgb(0xF4FF90, 190));
        // Drawn after the body, so the water from y 138 down lies over its lower edge at 156 and
        // the creature seems to rise from the sea.
        scene.Water(138f, Rgb(0x1E4A48), 1.2f);
        scene.Put("things/boat", 66f, 182f, 0.62f, hasShadow: false);
        scene.Waves(172f, 200f, Rgb(0x2A5C56), 1.4f);
        scene.Mist(130f, 26f, Rgb(0xB8E8B8, 110));
    }
}
