/*
 * Paints six outdoor event pictures, one to a method, by laying fixed shapes and sprites on the
 * SceneCanvas each is handed. The canvas is the state they share, so the order of calls is the
 * depth: sky, far hills and hazed buildings first, then ground or water, then larger figures with
 * their feet near y 200. What is painted later covers what came before, which is how ground and
 * water hide the feet of distant things. The two night pictures close with a tint over the scene
 * and lights on top of it.
 */
namespace Veyrand.Game.Art;

/// <content>How the ages and the great tales begin.</content>
public static partial class EventScenes
{
    private static void AfterRome(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x6E7FA0), Rgb(0xDDA98E), Rgb(0xF9CC84));
        scene.Orb(222f, 86f, 16f, Rgb(0xFFEDBE));
        scene.Clouds(5, 18f, 62f, Rgb(0xFFDDBA, 160));
        scene.Hills(108f, 10f, Rgb(0x9A8C94));
        scene.Put("motifs/aqueduct", 58f, 126f, 0.74f, haze: Rgb(0xC8A08C, 130), hasShadow: false);
        scene.Put("motifs/aqueduct", 134f, 126f, 0.74f, haze: Rgb(0xC8A08C, 130), hasShadow: false);
        // The aqueducts stand at y 126 and the ground, painted after them, begins at 122, so their
        // last four units sink into it. A ground line below 126 would leave them floating.
        scene.Ground(122f, Rgb(0x9A9A62));
        scene.Put("motifs/ruins", 262f, 156f, 0.82f);
        scene.Put("motifs/ruins", 26f, 164f, 0.66f, true);
        scene.Row(["people/soldier", "people/guard", "people/warrior-axe", "people/soldier"], 44f, 262f, 8, 158f, 0.66f, Rgb(0xC8A07C, 60));
        scene.Put("things/banner-eagle", 86f, 176f, 0.8f);
        // The lord's foot, 152 by 112, is also the centre of the red disc painted next, which
        // spans x 104 to 200 and covers his soles. The bearers at 116 and 190 come last to stand
        // in front of it, so all of these move together.
        scene.Put("people/lord", 152f, 112f, 0.82f, hasShadow: false);
        scene.Fill("M104 112C104 104 200 104 200 112S104 120 104 112Z", Rgb(0x8E3138), 1f);
        scene.Fill("M146 112C146 109 158 109 158 112S146 115 146 112Z", Rgb(0xDDAE50), 0.8f);
        scene.Put("people/warrior", 116f, 194f, 0.9f);
        scene.Put("people/warrior-axe", 190f, 194f, 0.9f, true);
    }

    private static void NewRome(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x7FA6B8), Rgb(0xEAD6B0), Rgb(0xFAD08C));
        scene.Orb(64f, 70f, 14f, Rgb(0xFFF0C6));
        scene.Clouds(4, 18f, 48f, Rgb(0xFFF2DC, 190));
        scene.Hills(112f, 8f, Rgb(0xB9B08E));
        scene.Row(["things/house", "motifs/library", "things/house-tall", "motifs/baths"], 112f, 290f, 6, 128f, 0.46f, Rgb(0xF0D6A4, 90));
        scene.Put("motifs/dome", 206f, 130f, 1f, haze: Rgb(0xF0D6A4, 50), hasShadow: false);
        scene.Row(["motifs/town-wall"], 108f, 304f, 4, 148f, 0.66f, Rgb(0xF0D6A4, 40), 0f);
        // Water starts two units above the town wall's foot at 148 and is painted over it, so the
        // wall rises straight out of the water.
        scene.Water(146f, Rgb(0x6A9CA4), 0.7f);
        scene.Put("things/boat", 62f, 176f, 0.7f, hasShadow: false);
        scene.Waves(168f, 184f, Rgb(0x6A9CA4), 0.7f);
        // The near bank begins at x 120 and runs off the right edge, its top at about y 173 to
        // 178. The three figures, from x 168 to 262, have land under them, while the boat at 62
        // stays on open water.
        scene.Fill("M120 204L132 178C180 172 250 172 304 176V204Z", scene.Land(Rgb(0xCBB48A)), 0.8f);
        scene.Put("people/merchant", 168f, 198f, 0.82f);
        scene.Put("people/bishop", 216f, 200f, 0.86f, true);
        scene.Put("people/duke", 262f, 200f, 0.84f, true);
        scene.Glow(64f, 150f, 60f, Rgb(0xFFE0A0, 90));
    }

    private static void GreatEmperor(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x86A4BC), Rgb(0xE4DCC0), Rgb(0xF8DFA6));
        scene.Clouds(5, 16f, 56f, Rgb(0xFFFAEC, 190));
        scene.Hills(104f, 11f, Rgb(0xA8B092));
        scene.Put("motifs/cathedral", 66f, 132f, 0.96f, haze: Rgb(0xF0E0B4, 60), hasShadow: false);
        scene.Row(["things/oak", "things/house", "things/oak"], 130f, 290f, 5, 126f, 0.42f, Rgb(0xF0E0B4, 90));
        scene.Ground(124f, Rgb(0x93A466));
        scene.Row(["people/guard", "things/banner-eagle", "people/soldier", "people/monk"], 20f, 290f, 9, 152f, 0.62f, Rgb(0xEAD8A8, 50));
        scene.Put("people/rider-king", 148f, 198f, 0.92f);
        scene.Put("people/guard", 40f, 200f, 0.96f);
        scene.Put("people/bishop", 262f, 200f, 0.96f, true);
    }

    private static void Comet(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x1A2346), Rgb(0x3E4C78), Rgb(0x8A7C92), 124f);
        scene.Stars(110, 100f);
        scene.Put("blazons/symbols/comet", 206f, 76f, 0.62f, hasShadow: false);
        scene.Water(116f, Rgb(0x4A6684), 0.8f);
        scene.Row(["things/boat"], 150f, 286f, 4, 130f, 0.26f, Rgb(0x3E4A6C, 110));
        // The shore slopes from y 150 on the left to about 184 on the right. At x 62 its edge is
        // near 150, so the large boat with its foot at 168 lies beached, while the small ones at
        // 130 are still afloat.
        scene.Fill("M-4 204V150C60 144 120 158 190 172S280 186 304 184V204Z", scene.Land(Rgb(0xA08E70)), 0.8f);
        scene.Put("things/boat", 62f, 168f, 0.86f);
        scene.Put("people/peasant", 128f, 188f, 0.8f);
        scene.Put("people/soldier", 216f, 198f, 0.84f);
        scene.Put("people/monk", 256f, 200f, 0.84f);
        // The tint falls on what is already painted. The campfire and both glows come after it, so
        // they keep their full warmth against the night.
        scene.Shade(Rgb(0xA8AED6));
        scene.Put("things/campfire", 168f, 196f, 0.5f);
        scene.Glow(168f, 182f, 80f, Rgb(0xFF9C48, 160));
        scene.Glow(184f, 60f, 70f, Rgb(0xFFF0C8, 170));
    }

    private static void SilkRoad(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x8AA8B4), Rgb(0xF0D2A0), Rgb(0xFBC880));
        scene.Orb(206f, 76f, 18f, Rgb(0xFFF2CA));
        scene.Hills(108f, 12f, Rgb(0xD2A878));
        scene.Put("motifs/dome", 74f, 124f, 0.5f, haze: Rgb(0xF2CE98, 110), hasShadow: false);
        scene.Put("motifs/baths", 108f, 124f, 0.42f, haze: Rgb(0xF2CE98, 110), hasShadow: false);
        // This second ridge comes after the dome and baths, which puts the town between two lines
        // of hills.
        scene.Hills(128f, 8f, Rgb(0xDDB47C));
        scene.Row(["motifs/palm"], 30f, 132f, 3, 144f, 0.56f, Rgb(0xF2CE98, 50));
        scene.Ground(146f, Rgb(0xDCB274), false);
        scene.Row(["motifs/camel"], 196f, 276f, 3, 158f, 0.46f, Rgb(0xF2CE98, 60), 0.08f);
        scene.Put("motifs/camel", 78f, 196f, 0.98f);
        scene.Put("people/merchant", 172f, 196f, 0.96f);
        scene.Put("motifs/camel", 244f, 202f, 0.9f);
    }

    private static void LongNight(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x1B1E3A), Rgb(0x3A3558), Rgb(0x6E5670));
        scene.Stars(70, 90f);
        scene.Orb(212f, 50f, 20f, Rgb(0xF4E3C4));
        scene.Hills(112f, 20f, Rgb(0x3A3850), true);
        scene.Put("things/castle", 216f, 104f, 0.44f, haze: Rgb(0x25223A, 190), hasShadow: false);
        scene.Ground(128f, Rgb(0x4E5650));
        scene.Row(["things/pine", "things/bare-tree"], 110f, 290f, 7, 142f, 0.66f, Rgb(0x2E2E48, 120));
        scene.Put("things/house-lit", 66f, 176f, 1.24f);
        // Hung on the house, so it has no shadow and must follow if the house at 66 by 176 is
        // moved or resized.
        scene.Put("motifs/garlic", 56f, 150f, 0.2f, hasShadow: false);
        scene.Put("people/woman", 134f, 192f, 0.88f);
        scene.Put("people/monk-lantern", 180f, 196f, 0.98f, true);
        scene.Put("things/bare-tree", 276f, 200f, 1.2f);
        foreach (var (x, y, size) in new[] { (150f, 44f, 0.18f), (176f, 30f, 0.13f), (252f, 74f, 0.16f), (120f, 66f, 0.11f) })
        {
            scene.Put("motifs/bat", x, y, size, hasShadow: false);
        }

        scene.Shade(Rgb(0xA6A2CE));
        // Each glow sits 24 units to the side of its source: right of the lit house at 66, and
        // left of the lantern bearer at 180, who is flipped. Turning the monk round means moving
        // the second glow too.
        scene.Glow(90f, 138f, 56f, Rgb(0xFFC060, 200));
        scene.Glow(156f, 150f, 56f, Rgb(0xFFC060, 170));
        scene.Mist(128f, 50f, Rgb(0xB8B4D0, 70));
    }
}
