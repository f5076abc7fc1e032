/*
 * Paints pictures of village, field, hunt, sea and storm by sending a fixed list of calls to the
 * SceneCanvas the caller passes in. The methods return nothing, keep no state and do not call one
 * another, so a picture lies wholly in the order and numbers of its calls. That order runs roughly
 * from back to front: sky, distant shapes, ground or water, figures, then light and weather.
 * Nearer things tend to have a larger y, a larger scale and less haze. Positions are set by hand
 * against each other, so moving one item often means moving its glow, load or perch too.
 */
namespace Veyrand.Game.Art;

/// <content>Peaceful scenes under the open sky, and some that are less so.</content>
public static partial class EventScenes
{
    private static void VillageChurch(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x93B3BE), Rgb(0xE2DCC0), Rgb(0xF6DFAC));
        scene.Orb(60f, 54f, 10f, Rgb(0xFFF2CC));
        scene.Clouds(4, 20f, 52f, Rgb(0xFFFAEC, 190));
        scene.Hills(112f, 12f, Rgb(0xA9B98E));
        // The row stands at y 132, 4 below the ground's 128, and is drawn first, so the ground
        // laid over it hides the feet and leaves no gap under the houses.
        scene.Row(["things/oak", "things/house-straw", "things/oak", "things/house"], 14f, 112f, 4, 132f, 0.42f, Rgb(0xEBD9B0, 70));
        scene.Ground(128f, Rgb(0x8FA464));
        // The road starts at x 190, close to the church at x 196, so that it leads there; shift
        // the two together.
        scene.Road(190f, 130f, Rgb(0xD9C498));
        scene.Put("things/church", 196f, 138f, 0.74f);
        scene.Put("things/oak", 272f, 150f, 0.84f);
        scene.Put("things/cross", 54f, 176f, 0.6f);
        // The closing true turns the figure to the left, so bishop and monk look towards the woman
        // and the boy.
        scene.Put("people/bishop", 176f, 192f, 0.84f, true);
        scene.Put("people/monk", 210f, 188f, 0.78f, true);
        scene.Put("people/woman", 106f, 192f, 0.78f);
        scene.Put("people/boy", 82f, 192f, 0.54f);
    }

    private static void Graveyard(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x56607C), Rgb(0xB08A86), Rgb(0xE8B682));
        scene.Orb(222f, 92f, 14f, Rgb(0xFFDDA0));
        scene.Clouds(5, 24f, 70f, Rgb(0xF2C6A0, 120));
        scene.Hills(116f, 10f, Rgb(0x75707C));
        // Drawn before the ground and with heavy haze, the church reads as distant; its base at
        // 134 is tucked under the ground line at 130.
        scene.Put("things/church", 226f, 134f, 0.5f, haze: Rgb(0x5E5564, 170), hasShadow: false);
        scene.Ground(130f, Rgb(0x6E7358));
        scene.Put("things/bare-tree", 44f, 166f, 1.2f);
        // The raven perches in the tree put just before it, at y 78 far above the ground, which is
        // why it casts no shadow. Its place depends on the tree's x and scale, so change them
        // together.
        scene.Put("things/raven", 74f, 78f, 0.2f, hasShadow: false);
        scene.Row(["things/cross"], 122f, 276f, 4, 156f, 0.46f, Rgb(0x6A606A, 70));
        scene.Put("things/cross", 170f, 190f, 0.96f);
        scene.Put("people/mourner", 124f, 192f, 0.98f);
        scene.Put("people/boy", 94f, 192f, 0.6f);
        scene.Mist(120f, 54f, Rgb(0xE8C8B0, 90));
    }

    private static void StandingStones(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x171F40), Rgb(0x2E4468), Rgb(0x5E7C86));
        scene.Stars(110, 110f);
        // The glow at 70, 42 further down is centred on this orb and has to move with it.
        scene.Orb(70f, 42f, 15f, Rgb(0xF2EBD0));
        scene.Hills(124f, 10f, Rgb(0x31495A));
        scene.Ground(134f, Rgb(0x47604E));
        scene.Row(["things/stone"], 70f, 238f, 5, 144f, 0.5f, Rgb(0x2E4058, 90));
        scene.Put("things/stone", 40f, 178f, 0.92f);
        scene.Put("things/stone", 268f, 180f, 0.98f);
        scene.Put("people/wizard", 136f, 186f, 1.04f);
        // Shade comes after the stones and the wizard but before the glows, so the tint falls on
        // the figures and leaves the lights laid over it at their own colour.
        scene.Shade(Rgb(0xA4B4DC));
        scene.Glow(70f, 42f, 40f, Rgb(0xF4ECC8, 150));
        // Two glows share one centre: a wide green one of 70 and, over it, a nearly white core of
        // 20. Drawn the other way round, the wide one would veil the core.
        scene.Glow(188f, 100f, 70f, Rgb(0x9FE8C0, 190));
        scene.Glow(188f, 100f, 20f, Rgb(0xF2FFE0, 230));
        // This glow and the next take their x, 40 and 268, from the two large stones, and sit
        // about 50 above the stones' feet at 178 and 180.
        scene.Glow(40f, 130f, 40f, Rgb(0xB8F0A0, 90));
        scene.Glow(268f, 130f, 40f, Rgb(0xB8F0A0, 90));
        scene.Mist(130f, 50f, Rgb(0xBFE0DC, 70));
    }

    private static void RoseGarden(SceneCanvas scene)
    {
        // Called ahead of the first drawing call, so that it holds for the whole picture; keep it
        // at the top.
        scene.KeepSeason();
        scene.Sky(Rgb(0x3F4A78), Rgb(0xA27C92), Rgb(0xF0B890));
        scene.Stars(40, 70f);
        scene.Orb(154f, 60f, 18f, Rgb(0xFFEFC8));
        scene.Hills(112f, 8f, Rgb(0x7A6A80));
        scene.Put("things/castle", 252f, 126f, 0.62f, haze: Rgb(0x70607A, 150), hasShadow: false);
        scene.Ground(126f, Rgb(0x6E7C56));
        scene.Row(["things/cypress"], 20f, 100f, 3, 142f, 0.66f, Rgb(0x5E5670, 90));
        scene.Put("things/rosebush", 226f, 156f, 0.8f);
        scene.Put("things/apple", 20f, 178f, 1.3f);
        scene.Put("people/lord", 128f, 190f, 1.1f);
        scene.Put("people/lady", 184f, 190f, 1.08f, true);
        scene.Put("things/rosebush", 60f, 200f, 1.1f);
        scene.Put("things/rosebush", 258f, 202f, 1.24f);
        scene.Shade(Rgb(0xEBCFD6));
        // Centred on the orb at 154, 60 and laid on after the shade, so the warm light also spills
        // over the castle and the couple.
        scene.Glow(154f, 60f, 110f, Rgb(0xFFDCA8, 120));
    }

    private static void UnderTheWillow(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x9CC0CA), Rgb(0xE4E4C8), Rgb(0xF8E6BC));
        scene.Clouds(4, 20f, 56f, Rgb(0xFFFBEE, 200));
        scene.Hills(106f, 9f, Rgb(0xACC09A));
        scene.Water(124f, Rgb(0x84AEB2), 0.5f);
        // The swans are put after the water, which would otherwise cover them, and before the
        // bank. The second is smaller and 6 higher, which sets it farther out.
        scene.Put("blazons/symbols/swan", 214f, 148f, 0.34f, hasShadow: false);
        scene.Put("blazons/symbols/swan", 252f, 142f, 0.26f, true, hasShadow: false);
        // The near bank is a hand-drawn shape in place of a Ground call. It runs from x -4 to 304
        // and closes at y 204, overshooting the 0 to 300 span of the scene so that its straight
        // sides stay out of view. Willow and figures stand on it and must follow.
        scene.Fill("M-4 204V156C40 148 96 152 150 166C210 180 262 184 304 182V204Z", scene.Land(Rgb(0x8FA662)), 0.8f);
        scene.Put("things/willow", 62f, 172f, 1.62f);
        scene.Put("people/bard", 116f, 194f, 0.98f);
        scene.Put("people/dame", 178f, 194f, 0.98f, true);
        scene.Put("things/rosebush", 270f, 202f, 0.8f);
    }

    private static void MarketSquare(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x8FB6C6), Rgb(0xE0DEC6), Rgb(0xF6E4BA));
        scene.Clouds(4, 16f, 44f, Rgb(0xFFFAEC, 200));
        // Six names for six houses along the back of the square. Their base at 136 reaches 4 below
        // the ground line at 132, so the next call covers it.
        scene.Row(
            ["things/house-tall", "things/house", "things/house-tall", "things/house-straw", "things/house-tall", "things/house"],
            14f,
            290f,
            6,
            136f,
            0.94f,
            Rgb(0xEBD9B0, 60));
        scene.Ground(132f, Rgb(0xCBB488), false);
        scene.Put("things/stall-fruit", 76f, 170f, 0.92f);
        scene.Put("things/stall-cloth", 226f, 170f, 0.92f);
        // Standing at y 166, slightly behind the stalls' 170, this peasant gets a smaller scale
        // and a thin haze to seem farther off than the people at 194.
        scene.Put("people/peasant", 152f, 166f, 0.74f, haze: Rgb(0xEBD9B0, 30));
        scene.Put("people/woman", 118f, 194f, 0.92f, true);
        scene.Put("people/merchant", 176f, 194f, 0.95f);
        scene.Put("people/boy", 262f, 194f, 0.6f, true);
        scene.Put("things/barrel", 28f, 194f, 0.66f);
        scene.Put("people/hound", 56f, 198f, 0.4f);
    }

    private static void MarketDay(SceneCanvas scene)
    {
        scene.Sky(Rgb(0xA3B8B8), Rgb(0xEBD8B0), Rgb(0xF8D898));
        scene.Hills(104f, 8f, Rgb(0xB7B48C));
        // Temple and castle differ in haze, 90 against 120, and in scale, 0.66 against 0.5, which
        // puts the castle farther away.
        scene.Put("things/temple", 70f, 132f, 0.66f, haze: Rgb(0xEED9A8, 90), hasShadow: false);
        scene.Put("things/castle", 210f, 128f, 0.5f, haze: Rgb(0xEED9A8, 120), hasShadow: false);
        scene.Ground(128f, Rgb(0xC9AE7C), false);
        scene.Row(["things/tent", "things/stall-cloth", "things/tent-blue", "things/stall-fruit"], 34f, 270f, 4, 154f, 0.62f, Rgb(0xEED9A8, 40));
        scene.Put("things/cart", 236f, 192f, 0.9f);
        // The barrel is the cart's load: it comes after the cart, its base is 16 higher (176
        // against 192), and it has no shadow because it does not touch the ground.
        scene.Put("things/barrel", 228f, 176f, 0.5f, hasShadow: false);
        scene.Put("people/ox", 84f, 190f, 0.72f);
        scene.Put("people/peasant", 126f, 194f, 0.88f);
        scene.Put("people/merchant", 168f, 194f, 0.92f, true);
    }

    private static void CornHarvest(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x9FBFC4), Rgb(0xF0DFB2), Rgb(0xF9D488));
        scene.Orb(224f, 56f, 14f, Rgb(0xFFF4CE));
        scene.Clouds(3, 20f, 50f, Rgb(0xFFFAEC, 190));
        scene.Hills(102f, 9f, Rgb(0xB3B07A));
        scene.Put("things/windmill", 62f, 118f, 0.52f, haze: Rgb(0xF2DDA4, 70), hasShadow: false);
        scene.Row(["things/house-straw", "things/oak", "things/house-straw"], 196f, 270f, 3, 116f, 0.36f, Rgb(0xF2DDA4, 80));
        scene.Ground(112f, Rgb(0xD9B568), false);
        // The corn begins at 112, the same line as the ground, and ends at 150, so the cart, ox
        // and reapers from 164 down stand clear in front of it. Change both 112s together.
        scene.Corn(112f, 150f, Rgb(0xD6A848));
        scene.Put("things/cart-hay", 204f, 164f, 0.64f);
        scene.Put("people/ox", 266f, 164f, 0.52f);
        scene.Put("people/woman", 148f, 178f, 0.8f, true);
        scene.Put("people/reaper", 92f, 188f, 1f);
        scene.Put("things/sheaves", 196f, 196f, 0.58f);
        scene.Put("things/sheaves", 30f, 198f, 0.52f);
    }

    private static void StagHunt(SceneCanvas scene)
    {
        scene.Sky(Rgb(0xA9BCA8), Rgb(0xE4DDB4), Rgb(0xF6E0A6));
        // Trees take the place of hills here. Nine small ones with haze 140 go behind the ground,
        // and five larger ones with haze 70 go on top of it, which gives the wood its depth.
        scene.Row(["things/oak", "things/pine", "things/oak-autumn"], 0f, 300f, 9, 118f, 0.62f, Rgb(0xDCD7A8, 140));
        scene.Ground(112f, Rgb(0x95A362));
        scene.Row(["things/pine", "things/oak", "things/oak-autumn"], 10f, 296f, 5, 140f, 0.92f, Rgb(0xCFCB96, 70));
        scene.Put("people/stag", 232f, 168f, 0.82f, true);
        scene.Put("people/hound", 158f, 176f, 0.52f);
        scene.Put("people/hound", 124f, 190f, 0.6f);
        scene.Put("people/archer", 64f, 194f, 1.08f);
        // At scale 1.7 and x 8 the oak is a frame for the left edge, partly out of the picture. It
        // comes after the archer and so overlaps him where they meet.
        scene.Put("things/oak", 8f, 196f, 1.7f, hasShadow: false);
        scene.Put("things/bush", 276f, 202f, 0.9f);
        // Both beams start at y -6, above the picture, so their upper ends do not show, and they
        // come last to fall across trees and figures alike.
        scene.Beam(150f, -6f, 60f, 100f, 196f, 120f, Rgb(0xFFF0BE, 70));
        scene.Beam(240f, -6f, 40f, 206f, 190f, 70f, Rgb(0xFFF0BE, 60));
    }

    private static void LoneRider(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x7F97B0), Rgb(0xE2C4A2), Rgb(0xF9D48E));
        scene.Orb(204f, 88f, 13f, Rgb(0xFFF0C2));
        scene.Clouds(5, 20f, 66f, Rgb(0xFFE6C4, 170));
        // The farther range goes first, so the second one, 14 lower, overlaps its foot.
        scene.Hills(100f, 16f, Rgb(0x9C9AA0), true);
        scene.Hills(114f, 9f, Rgb(0xA4A782));
        scene.Put("things/castle", 216f, 118f, 0.34f, haze: Rgb(0xC9A98C, 150), hasShadow: false);
        scene.Ground(120f, Rgb(0x8F9A5E));
        // The road begins on the ground line at 120 and at x 206, near the castle at 216, and so
        // ties the rider to a goal.
        scene.Road(206f, 120f, Rgb(0xDCC394));
        scene.Row(["things/pine", "things/pine", "things/oak-autumn"], 6f, 92f, 4, 142f, 0.72f, Rgb(0xCFB58C, 50));
        scene.Put("motifs/milestone", 262f, 168f, 0.3f);
        scene.Put("people/rider", 150f, 192f, 0.72f);
        scene.Put("things/bush", 28f, 204f, 0.9f);
    }

    private static void Traders(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x9DBBBE), Rgb(0xE6DBB6), Rgb(0xF6DDA2));
        scene.Clouds(4, 18f, 56f, Rgb(0xFFFAEC, 190));
        scene.Hills(102f, 13f, Rgb(0xA8B096), true);
        scene.Ground(118f, Rgb(0x9BA263));
        scene.Row(["things/oak", "things/oak-autumn", "things/pine"], 160f, 296f, 5, 134f, 0.78f, Rgb(0xE2D6A2, 50));
        scene.Fill("M-4 204V172C60 158 130 160 200 170S280 176 304 172V204Z", scene.Land(Rgb(0xD6BC8A)), 0.7f);
        scene.Put("things/cart", 92f, 186f, 0.98f);
        // Barrel and chest ride on the cart, 38 above its base of 186. They must follow it in the
        // order and move with it, and they cast no shadow of their own.
        scene.Put("things/barrel", 72f, 148f, 0.5f, hasShadow: false);
        scene.Put("things/chest", 108f, 148f, 0.5f, hasShadow: false);
        scene.Put("people/ox", 186f, 186f, 0.76f);
        scene.Put("people/merchant", 244f, 190f, 0.9f);
        scene.Put("people/guard", 24f, 192f, 0.86f);
    }

    private static void OpenSea(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x6F9AB4), Rgb(0xD8D2BC), Rgb(0xF9D69A), 118f);
        scene.Orb(76f, 86f, 15f, Rgb(0xFFF1C8));
        scene.Clouds(5, 20f, 74f, Rgb(0xFFF2DA, 190));
        scene.Water(112f, Rgb(0x5A8C98));
        scene.Put("things/boat", 246f, 122f, 0.28f, haze: Rgb(0xC8C6B4, 130), hasShadow: false);
        scene.Put("things/boat", 166f, 176f, 1.3f, hasShadow: false);
        // The waves cover y 164 to 204 and come after the large boat, whose base is at 176, so the
        // water laps over the hull. Drawn earlier, they would leave the boat lying on the surface.
        scene.Waves(164f, 204f, Rgb(0x5A8C98), 1.2f);
        foreach (var (x, y) in new[] { (96f, 50f), (112f, 42f), (232f, 46f), (248f, 56f), (60f, 38f) })
        {
            // Each bird is one small path stamped at its own start: 96, 50 gives two arcs that end
            // at 111, 49. Invariant formatting keeps a decimal point in any culture, where a comma
            // would split a number in two.
            scene.Line(FormattableString.Invariant($"M{x} {y}q4 -5 7 0q4 -5 8 -1"), Rgb(0x4A3A34), 1f);
        }

        // The glow shares the sun's x of 76 but lies at y 118, just below the waterline at 112, as
        // its light on the sea.
        scene.Glow(76f, 118f, 60f, Rgb(0xFFE0A0, 110));
    }

    private static void Thunderstorm(SceneCanvas scene)
    {
        // Has to precede the drawing calls, since it sets up the canvas for what follows.
        scene.MeltSnow();
        scene.Sky(Rgb(0x2B3144), Rgb(0x4C5468), Rgb(0x7E8284));
        // The first bank of cloud is opaque and dark; the second is lighter, lower and slightly
        // see-through, so the two read as layers.
        scene.Clouds(6, 8f, 34f, Rgb(0x353B4E, 255), 1.9f);
        scene.Clouds(6, 26f, 52f, Rgb(0x4D5468, 230), 1.5f);
        scene.Hills(112f, 12f, Rgb(0x4E5A5C));
        scene.Put("things/castle", 90f, 126f, 0.56f, haze: Rgb(0x465058, 150), hasShadow: false);
        scene.Ground(124f, Rgb(0x5F6C4C));
        scene.Put("things/house-lit", 220f, 158f, 1f);
        scene.Put("things/willow", 44f, 184f, 1.24f);
        scene.Put("things/bare-tree", 276f, 184f, 1f);
        scene.Put("people/peasant", 136f, 192f, 0.84f);
        scene.Shade(Rgb(0xA9B2CC));
        scene.Lightning(166f, 4f, 96f);
        // Belongs to the lit house at 220, 158, and is added after the shade so that the window
        // light is not dulled.
        scene.Glow(240f, 130f, 36f, Rgb(0xFFC060, 190));
        // Rain is last so that it falls in front of everything, lightning and window light
        // included.
        scene.Rain(260, 0.35f, Rgb(0xD4DCE8, 110));
    }

    private static void PlagueStreet(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x4E5460), Rgb(0x8E8E78), Rgb(0xC2B27C));
        scene.Orb(150f, 64f, 12f, Rgb(0xE6DCA4));
        scene.Row(
            ["things/house-tall", "things/house", "things/house-tall", "things/house-lit", "things/house-tall"], 12f, 292f, 5, 140f, 1.1f, Rgb(0x7A7660, 90));
        scene.Ground(136f, Rgb(0x8B8262), false);
        // Two strokes, from 48, 112 to 60, 128 and from 60, 112 to 48, 128, make a red cross
        // centred on 54, 120. The next call repeats it 190 to the right. The numbers are absolute,
        // so both crosses must be moved by hand if the row of houses changes.
        scene.Line("M48 112l12 16M60 112l-12 16", Rgb(0xA8322D), 3f);
        scene.Line("M238 112l12 16M250 112l-12 16", Rgb(0xA8322D), 3f);
        scene.Put("things/sickbed", 218f, 168f, 0.62f);
        scene.Put("things/cart", 196f, 190f, 0.96f);
        scene.Put("people/mourner", 260f, 194f, 0.92f, true);
        scene.Put("people/monk-lantern", 92f, 194f, 1.06f);
        scene.Smoke(40f, 190f, 70f, Rgb(0x5E5E54, 110));
        scene.Shade(Rgb(0xB4B49C));
        // The light of the monk's lantern, 26 to the right of him and 48 above his feet; it moves
        // with him.
        scene.Glow(118f, 146f, 76f, Rgb(0xFFC060, 190));
        scene.Mist(130f, 60f, Rgb(0xC8CC9C, 80));
    }
}
