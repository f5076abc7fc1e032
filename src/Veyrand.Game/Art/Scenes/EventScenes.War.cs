/*
 * Draws armies on the march, in camp and in battle, and single combat in a duel or at a
 * tournament. Each method is a complete picture on the canvas it receives, with no state between
 * them and no calls from one to another. Depth comes from three things that change together:
 * distant rows have a smaller y, a smaller scale and a stronger haze colour, while the nearest
 * figures are placed singly and last. Opposing sides are mirrored with the flip flag, so left
 * faces right across a gap.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes of arms: armies, battles, duels and tournaments.</content>
public static partial class EventScenes
{
    private static void MarchingArmy(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x6E7C90), Rgb(0xD9B294), Rgb(0xF6CC88));
        scene.Orb(60f, 84f, 13f, Rgb(0xFFEBBC));
        scene.Clouds(5, 18f, 66f, Rgb(0xF4D2AC, 160));
        scene.Hills(102f, 15f, Rgb(0x94909A), true);
        scene.Hills(116f, 8f, Rgb(0x9A9A74));
        // The burning village is three separate calls: these houses, the smoke at x 250 and the
        // Glow at 256 that closes the method. Shift all three together.
        scene.Row(["things/house-straw", "things/house"], 228f, 272f, 2, 120f, 0.34f, Rgb(0x9A7C64, 120));
        scene.Smoke(250f, 100f, 56f, Rgb(0x5A4E4C, 150));
        scene.Ground(120f, Rgb(0x8E9058));
        // The column is built in three ranks: y 142 at scale 0.48 with haze 90, then y 168 at 0.72
        // with haze 40, then single figures near y 200 with none. Four names serve thirteen
        // places, so Row has to reuse them.
        scene.Row(["people/soldier", "people/guard", "people/soldier", "things/banner-boar"], 20f, 286f, 13, 142f, 0.48f, Rgb(0xD2B48A, 90));
        scene.Row(["people/guard", "people/soldier", "things/banner-lion", "people/soldier"], -6f, 304f, 9, 168f, 0.72f, Rgb(0xD2B48A, 40));
        scene.Put("people/soldier", 40f, 202f, 1f);
        scene.Put("people/rider-spear", 156f, 200f, 0.8f);
        scene.Put("people/guard", 262f, 204f, 1f);
        scene.Glow(256f, 108f, 26f, Rgb(0xFF8A3C, 170));
    }

    private static void Camp(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x2C3558), Rgb(0x7A6680), Rgb(0xD69A7C));
        scene.Stars(60, 70f);
        scene.Hills(108f, 12f, Rgb(0x5B5870), true);
        scene.Ground(122f, Rgb(0x6C6B4C));
        scene.Row(["things/tent", "things/tent-blue"], 16f, 290f, 7, 136f, 0.5f, Rgb(0x5E5468, 120));
        scene.Put("things/tent", 58f, 166f, 1.04f);
        scene.Put("things/banner-lion", 112f, 164f, 0.84f);
        scene.Put("things/tent-blue", 250f, 164f, 0.98f);
        scene.Put("people/soldier", 104f, 192f, 0.9f);
        scene.Put("people/lord", 206f, 192f, 0.95f, true);
        scene.Put("people/guard", 276f, 196f, 0.95f, true);
        scene.Shade(Rgb(0xB6A8CC));
        // The fire is put in after Shade, unlike the tents and people, so the evening tint does
        // not dim it. The Glow shares its x and lies 16 higher.
        scene.Put("things/campfire", 156f, 192f, 0.72f);
        scene.Glow(156f, 176f, 120f, Rgb(0xFF9C48, 130));
    }

    private static void Battle(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x5C4A58), Rgb(0xB8705C), Rgb(0xF0B06C));
        scene.Clouds(6, 16f, 60f, Rgb(0x8A5A58, 150), 1.3f);
        scene.Hills(106f, 10f, Rgb(0x8C6A64));
        scene.Ground(116f, Rgb(0x94804E), false);
        scene.Row(["people/soldier", "things/banner-lion", "people/guard"], 0f, 138f, 9, 136f, 0.52f, Rgb(0xB8805C, 130));
        // Mirrors the row before it in count, height, scale and haze, and starts at x 164 where
        // the other ends at 138, which leaves 26 units between the armies.
        scene.Row(["people/soldier", "people/guard", "things/banner-eagle"], 164f, 302f, 9, 136f, 0.52f, Rgb(0xB8805C, 130), flip: true);
        // Sixteen arrows over the far ranks. Their scatter is computed, not random, so the picture
        // comes out the same each time it is drawn.
        for (var i = 0; i < 16; i++)
        {
            // Multiplying by 37 and taking the remainder by 44 makes neighbouring heights jump: i
            // = 0, 1, 2, 3 give y 26, 63, 56, 49. Starts stay within x 30 to 270 and y 26 to 67,
            // and the slope cycles through falls of 4, 5 and 6 over 11.
            scene.Line(FormattableString.Invariant($"M{30 + (i * 16)} {26 + (i * 37 % 44)}l11 {4 + (i % 3)}"), Rgb(0x3A2516), 0.8f);
        }

        scene.Row(["people/warrior", "people/warrior"], 60f, 116f, 2, 164f, 0.76f, Rgb(0xC08A60, 50));
        scene.Row(["people/warrior-axe", "people/warrior-axe"], 186f, 244f, 2, 164f, 0.76f, Rgb(0xC08A60, 50), flip: true);
        scene.Put("people/rider-spear", 40f, 196f, 0.78f);
        scene.Put("people/warrior", 128f, 198f, 1.04f);
        scene.Put("people/warrior-axe", 196f, 198f, 1.04f, true);
        scene.Put("people/warrior-axe", 270f, 204f, 1.04f, true);
        scene.Mist(122f, 56f, Rgb(0xE8B07C, 110));
        scene.Glow(160f, 112f, 90f, Rgb(0xFFC070, 90));
    }

    private static void Duel(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x7C8EA6), Rgb(0xE6BC9C), Rgb(0xFBD694));
        scene.Orb(150f, 96f, 20f, Rgb(0xFFF0C4));
        scene.Clouds(4, 20f, 60f, Rgb(0xFFE2C0, 160));
        scene.Hills(118f, 8f, Rgb(0x9C9688));
        scene.Row(["things/pine"], 4f, 92f, 5, 134f, 0.6f, Rgb(0xA08C84, 130));
        scene.Row(["things/pine"], 212f, 298f, 5, 134f, 0.6f, Rgb(0xA08C84, 130));
        // Comes after the pines, whose base is at y 134, so ground starting at 130 covers the feet
        // of the trunks.
        scene.Ground(130f, Rgb(0x9B9C60));
        scene.Row(["people/lady", "people/monk", "people/lord"], 30f, 78f, 3, 152f, 0.6f, Rgb(0xA08C74, 80));
        scene.Row(["people/duke", "people/guard", "people/dame"], 224f, 274f, 3, 152f, 0.6f, Rgb(0xA08C74, 80), flip: true);
        scene.Put("people/swordsman", 112f, 192f, 1.14f);
        scene.Put("people/swordsman-red", 206f, 192f, 1.1f, true);
        scene.Glow(150f, 96f, 90f, Rgb(0xFFE2A8, 90));
    }

    private static void Joust(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x86AFC4), Rgb(0xDEE0C8), Rgb(0xF7E6BC));
        scene.Clouds(4, 14f, 40f, Rgb(0xFFFBEE, 210));
        scene.Put("things/castle", 150f, 104f, 0.5f, haze: Rgb(0xE4DCC0, 130), hasShadow: false);
        scene.Row(["things/tent", "things/tent-blue"], 16f, 286f, 6, 116f, 0.62f, Rgb(0xEBDDB4, 60));
        scene.Ground(112f, Rgb(0x9CAC66));
        scene.Row(
            ["people/lady", "people/lord", "people/dame", "people/peasant", "people/woman", "people/duke", "people/merchant"],
            6f,
            296f,
            15,
            134f,
            0.5f,
            Rgb(0xE0D2A4, 50));
        // The fence starts at y 118 and ends at 136, just past the crowd's base of 134, so it
        // hides the spectators' lower halves. The gold strip reuses its top edge and must move
        // with it.
        scene.Fill("M-4 118H304V136H-4Z", Rgb(0x9B4A44), 0.8f);
        scene.Fill("M-4 118H304V122H-4Z", Rgb(0xDDAE50), 0.6f);
        scene.Put("people/jouster-blue", 228f, 180f, 0.82f, true);
        // The barrier must stay between the two riders in the code as in the picture: blue at y
        // 180 is behind it, red at y 200 in front.
        scene.Put("things/barrier", 150f, 190f, 1f);
        scene.Put("people/jouster-red", 80f, 200f, 0.86f);
    }

    // The same field while it waits for its riders: low and broad, everything happens in the middle third.
    private static void Lists(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x7FAAC2), Rgb(0xCFDCCB), Rgb(0xF7E6BC));
        scene.Clouds(6, 58f, 74f, Rgb(0xFFFBEE, 210));
        scene.Put("things/castle", 238f, 100f, 0.32f, haze: Rgb(0xE4DCC0, 130), hasShadow: false);
        scene.Put("things/temple", 52f, 101f, 0.26f, haze: Rgb(0xE4DCC0, 130), hasShadow: false);
        scene.Row(["things/tent", "things/tent-blue"], 8f, 294f, 11, 106f, 0.32f, Rgb(0xEBDDB4, 60));
        scene.Ground(104f, Rgb(0x9CAC66));
        string[] crowd =
        [
            "people/lady", "people/lord", "people/dame", "people/peasant", "people/woman", "people/duke", "people/merchant", "people/monk", "people/boy",
        ];
        scene.Row(crowd, 2f, 298f, 34, 114f, 0.22f, Rgb(0xE0D2A4, 70));
        // The spread copies the reversed names into a new array, so crowd itself keeps its order.
        // With another start and count as well, this nearer row does not repeat the one behind it
        // person for person.
        scene.Row([.. crowd.Reverse()], 5f, 296f, 31, 119f, 0.25f, Rgb(0xE0D2A4, 40));
        // Spans y 112 to 121 and so covers the feet of both crowd rows, at 114 and 119. Nothing
        // but Ground is drawn below it, which keeps the field free.
        scene.Fill("M-4 112H304V121H-4Z", Rgb(0x9B4A44), 0.6f);
        scene.Fill("M-4 112H304V114H-4Z", Rgb(0xDDAE50), 0.4f);
    }
}
