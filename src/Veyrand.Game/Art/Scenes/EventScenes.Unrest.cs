/*
 * Draws the pictures for revolt, war and its aftermath, one private static method per picture,
 * each working on the SceneCanvas it is handed and returning nothing. The methods keep no state
 * and are independent of one another, except that Revolt calls Pitchfork for the tools its crowd
 * carries. Inside a picture the calls run from sky through hills and ground to the figures in
 * front, with shading, light or rain towards the end, so the order of the lines is the depth of
 * the scene. Positions are plain canvas units with y growing downwards.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes of discontent and of what comes before and after a war.</content>
public static partial class EventScenes
{
    private static void Revolt(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x4A3E50), Rgb(0xA86450), Rgb(0xEC9C58));
        scene.Hills(110, 8, Rgb(0x6E5A58));
        scene.Ground(124, Rgb(0x857048), false);
        scene.Put("things/house", 252f, 142f, 1.1f);
        // The burning house is held together by numbers alone: this fire, the smoke and the first
        // Glow below sit at x 246 to 250, over a house at x 252. Move the house and those three
        // have to follow.
        scene.Put("things/campfire", 246f, 84f, 0.6f, hasShadow: false);
        scene.Smoke(250, 50, 50, Rgb(0x3E3436, 150));
        // These four come before the row of people, so the crowd stands in front of their shafts,
        // which end at y 146 to 148. The fifth belongs to the front rank and reaches down to 190.
        Pitchfork(scene, 24, 62, 70);
        Pitchfork(scene, 70, 56, 76);
        Pitchfork(scene, 116, 64, 70);
        Pitchfork(scene, 156, 58, 76);
        scene.Row(["people/peasant", "people/woman", "people/peasant", "people/mother"], 10, 164, 7, 160, 0.72f, Rgb(0x7A4A3C, 70));
        scene.Put("people/peasant", 40f, 198f, 1.06f);
        Pitchfork(scene, 58, 76, 100);
        scene.Put("people/woman", 96f, 200f, 1f);
        scene.Put("people/peasant", 152f, 198f, 1.08f);
        scene.Put("motifs/torch", 172f, 152f, 0.44f, hasShadow: false);
        scene.Put("things/barrel", 214f, 198f, 0.7f);
        scene.Put("people/guard", 266f, 198f, 1.02f, flip: true);
        scene.Shade(Rgb(0xE0B8A4));
        scene.Glow(246, 66, 70, Rgb(0xFF8A3C, 170));
        // Shares x 172 with the torch and lies 44 above the torch's own y, which puts the light at
        // its upper end.
        scene.Glow(172, 108, 56, Rgb(0xFFB050, 160));
    }

    private static void Invasion(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x6A6478), Rgb(0xC08868), Rgb(0xF4B468));
        scene.Hills(104, 12, Rgb(0x5E4C50), true);
        scene.Ground(120, Rgb(0x94865A), false);
        scene.Row(["things/house-straw", "things/house"], 20, 96, 3, 132, 0.56f, Rgb(0x4A3430, 100));
        scene.Put("things/campfire", 22f, 106f, 0.4f, hasShadow: false);
        scene.Put("things/campfire", 62f, 102f, 0.44f, hasShadow: false);
        scene.Smoke(30, 76, 56, Rgb(0x2E282C, 170));
        // The attackers fill the right side and are flipped, while the village keeps to x 20 to
        // 96, leaving a gap between the two rows.
        scene.Row(["people/soldier", "people/guard", "things/banner-boar"], 150, 300, 10, 138, 0.5f, Rgb(0x5A3434, 130), flip: true);
        scene.Put("people/rider-spear", 250f, 186f, 0.7f, flip: true, haze: Rgb(0x3A2428, 20));
        scene.Put("people/warrior-axe", 182f, 190f, 0.9f, flip: true, haze: Rgb(0x3A2428, 20));
        scene.Put("people/mother", 70f, 196f, 0.98f, flip: true);
        scene.Put("people/boy", 34f, 196f, 0.62f, flip: true);
        scene.Shade(Rgb(0xF4DCCC));
        // One light serves both fires: x 44 lies about midway between 22 and 62.
        scene.Glow(44, 96, 76, Rgb(0xFF8A3C, 180));
    }

    private static void Victory(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x7FB0CC), Rgb(0xE4E2C4), Rgb(0xFBE4A4));
        scene.Orb(150, 70, 20, Rgb(0xFFF4CC));
        scene.Clouds(4, 16, 48, Rgb(0xFFFBEE, 200));
        scene.Hills(112, 8, Rgb(0xB0BC8C));
        scene.Ground(122, Rgb(0x9CAC62));
        scene.Row(["people/soldier", "things/banner-lion", "people/guard"], 6, 294, 12, 146, 0.52f, Rgb(0xF0DCA4, 70));
        scene.Put("things/banner-lion", 30f, 190f, 0.94f);
        scene.Play(ScenePart.Player, "people/rider-king", 110f, 196f, 0.84f);
        scene.Put("people/king-kneeling", 212f, 196f, 0.98f, flip: true);
        scene.Put("motifs/key", 182f, 156f, 0.18f, hasShadow: false);
        scene.Put("motifs/fallen-helmet", 268f, 198f, 0.34f);
        scene.Glow(150, 70, 110, Rgb(0xFFEDB0, 100));
    }

    private static void Defeat(SceneCanvas scene)
    {
        scene.MeltSnow();
        scene.Sky(Rgb(0x565E6C), Rgb(0x868A8C), Rgb(0xACA898));
        scene.Clouds(6, 12, 46, Rgb(0x666C78, 220), 1.5f);
        scene.Hills(110, 9, Rgb(0x727A74));
        scene.Ground(122, Rgb(0x747656));
        // The 122 repeats the first number of Ground, so the road starts where the ground does.
        // Change them together, here and in the other scenes with a road.
        scene.Road(60, 122, Rgb(0x9C9074));
        scene.Put("things/bare-tree", 256f, 160f, 1f);
        scene.Put("things/raven", 240f, 78f, 0.2f, flip: true, hasShadow: false);
        scene.Row(["people/guard", "people/peasant"], 56, 104, 3, 146, 0.46f, Rgb(0x7C8084, 110), flip: true);
        scene.Put("people/horse", 176f, 186f, 0.66f, flip: true);
        scene.Play(ScenePart.Player, "people/lord", 104f, 194f, 0.98f, flip: true);
        scene.Put("motifs/fallen-helmet", 262f, 198f, 0.4f);
        scene.Shade(Rgb(0xC0C4D0));
        scene.Rain(200, 0.2f, Rgb(0xD4DCE8, 100));
    }

    private static void BorderPost(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x56628A), Rgb(0xB898A0), Rgb(0xF0BC8C));
        scene.Stars(30, 50);
        scene.Hills(106, 12, Rgb(0x7C7888), true);
        scene.Ground(122, Rgb(0x7E8658));
        scene.Put("motifs/gatehouse", 40f, 146f, 0.7f);
        scene.Put("motifs/gatehouse", 262f, 146f, 0.7f);
        scene.Put("things/banner-lion", 88f, 150f, 0.6f);
        scene.Put("things/banner-eagle", 220f, 150f, 0.6f);
        scene.Road(150, 122, Rgb(0xC4AE88));
        // Two posts at x 112 and 188 with a bar across at y 160. The same path is drawn again in a
        // paler colour at 4 instead of 5.6, which leaves a dark rim of 0.8 on either side, so both
        // strings must stay identical.
        scene.Line("M112 190V156M188 190V156M104 160H196", Rgb(0x3A2516), 5.6f);
        scene.Line("M112 190V156M188 190V156M104 160H196", Rgb(0xE8DCC0), 4);
        // Three red stripes, each 10 long with gaps of 15, laid along the bar's y of 160 and
        // centred on x 150.
        scene.Line("M120 160h10M145 160h10M170 160h10", Rgb(0xA8322D), 4);
        scene.Put("people/guard", 70f, 196f, 1f);
        scene.Put("people/soldier", 234f, 196f, 0.98f, flip: true);
        scene.Shade(Rgb(0xE0D0DC));
    }

    private static void Ambush(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x222C44), Rgb(0x465470), Rgb(0x7C8088));
        scene.Orb(170, 44, 12, Rgb(0xF2EBD0));
        scene.Row(["things/pine"], 0, 300, 10, 130, 0.66f, Rgb(0x36445A, 150));
        scene.Ground(126, Rgb(0x56644C));
        scene.Road(200, 126, Rgb(0x948A70));
        scene.Put("people/rider", 196f, 180f, 0.6f, flip: true);
        scene.Put("things/oak", 24f, 192f, 1.4f);
        scene.Put("people/hooded", 78f, 196f, 1.06f);
        // Placed after the hooded figure and 10 lower, so that the bush covers the legs of whoever
        // is waiting.
        scene.Put("things/bush", 66f, 206f, 1f);
        scene.Put("things/pine", 284f, 196f, 1.1f);
        scene.Shade(Rgb(0xA8B2D4));
        scene.Glow(170, 44, 50, Rgb(0xF4ECC8, 130));
        scene.Mist(134, 40, Rgb(0xBFD0DC, 70));
    }

    /// <summary>
    /// Draws the shaft first, then the prongs, for a fork whose middle is x. The whole tool is
    /// length + 15 high, because the shaft only starts 14 below top and the middle prong rises 1
    /// above it.
    /// </summary>
    private static void Pitchfork(SceneCanvas scene, float x, float top, float length)
    {
        // Invariant formatting keeps the decimal point a point; a culture that writes a comma
        // would break the path. With x 24, top 62 and length 70 this gives "M24 76v70", a shaft
        // from y 76 to 146.
        scene.Line(FormattableString.Invariant($"M{x} {top + 14f}v{length}"), Rgb(0x6B4A2E), 1.8f);
        // The outer prongs are one stroke: down 9, a curve 10 wide, and up 9 again. The middle
        // prong ends at top + 14, exactly where the shaft begins.
        scene.Line(FormattableString.Invariant($"M{x - 5f} {top}v9q5 9 10 0v-9M{x} {top - 1f}v15"), Rgb(0x3E3A3C), 1.3f);
    }
}
