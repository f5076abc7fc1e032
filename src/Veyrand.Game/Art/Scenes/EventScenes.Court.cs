/*
 * Draws indoor court scenes and one garden as fixed compositions on the SceneCanvas that each
 * method receives; nothing is returned, so the canvas holds the whole result. Calls run roughly
 * from back to front: walls or sky first, then windows, pillars and floor pieces, then figures and
 * furniture, with shade and light last. A new element therefore belongs at its depth in the list,
 * not simply at the end. Asset names are plain strings, so the compiler won't catch a misspelt
 * one.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes in halls and palaces.</content>
public static partial class EventScenes
{
    /// <summary>
    /// Depth comes from haze and scale together: the guard at y 156 has scale 0.78 and haze 60, the
    /// lady at y 172 has 0.84 and 30, the petitioner at y 188 has 1.02 and none. The king is the
    /// exception, large and unhazed at y 154.
    /// </summary>
    private static void Audience(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB7A283), Rgb(0xB89C78), 128f);
        scene.Put("things/window-hall", 150f, 112f, 0.78f, hasShadow: false);
        scene.Put("things/window-hall", 236f, 112f, 0.78f, hasShadow: false);
        scene.Pillar(192f, 15f, 134f, Rgb(0xC6B393));
        scene.Pillar(284f, 18f, 146f, Rgb(0xC6B393));
        scene.Carpet(118f, 150f, 60f, Rgb(0x8E3138));
        scene.Steps(62f, 96f, 148f, 3, Rgb(0xB9A584));
        scene.Put("things/banner-lion", 16f, 146f, 0.86f);
        scene.Put("people/guard", 26f, 156f, 0.78f, haze: Rgb(0x7A6450, 60));
        scene.Put("people/king", 72f, 154f, 0.96f);
        scene.Put("people/duke", 118f, 158f, 0.78f, haze: Rgb(0x7A6450, 40));
        // The bare true ahead of the haze colour is the flip, which turns a figure on the right to
        // face the king.
        scene.Put("people/lady", 254f, 172f, 0.84f, true, Rgb(0x7A6450, 30));
        scene.Put("people/lord", 282f, 182f, 0.9f, true);
        scene.Put("people/petitioner", 186f, 188f, 1.02f, true);
        scene.Beam(150f, 40f, 34f, 96f, 170f, 86f, Rgb(0xFFE6B0, 70));
    }

    /// <summary>
    /// Reverses the layout of Audience: steps and ruler stand on the right, so the queen is flipped
    /// and the callers on the left are not.
    /// </summary>
    private static void QueensCourt(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xA08E86), Rgb(0xA58C78), 126f);
        scene.Put("things/banner-eagle", 98f, 132f, 0.78f, hasShadow: false);
        scene.Put("things/window-hall", 50f, 110f, 0.74f, hasShadow: false);
        scene.Put("things/window-hall", 176f, 110f, 0.74f, hasShadow: false);
        scene.Pillar(12f, 18f, 146f, Rgb(0xB5A398));
        scene.Steps(232f, 90f, 146f, 3, Rgb(0xA8968A));
        scene.Carpet(160f, 150f, 50f, Rgb(0x35536F));
        scene.Put("people/queen", 226f, 152f, 0.95f, true);
        scene.Put("people/guard", 284f, 154f, 0.78f, true, Rgb(0x6A5650, 60));
        scene.Put("people/dame", 176f, 160f, 0.8f, true, Rgb(0x6A5650, 40));
        scene.Put("people/scholar", 40f, 176f, 0.84f, haze: Rgb(0x6A5650, 30));
        scene.Put("people/bard", 74f, 186f, 0.9f);
        scene.Put("people/messenger", 130f, 190f, 0.98f);
        scene.Beam(50f, 40f, 30f, 130f, 180f, 96f, Rgb(0xFFE0B4, 64));
    }

    private static void CouncilOfWar(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x8F7F6C), Rgb(0x94795A), 124f);
        scene.Put("things/banner-lion", 56f, 130f, 0.8f, hasShadow: false);
        scene.Put("things/window-hall", 150f, 108f, 0.76f, hasShadow: false);
        scene.Put("things/banner-boar", 244f, 130f, 0.8f, hasShadow: false);
        scene.Put("people/lord", 108f, 164f, 0.9f);
        scene.Put("people/dame", 196f, 164f, 0.88f, true);
        scene.Put("people/scholar", 152f, 158f, 0.82f, haze: Rgb(0x59483A, 40));
        // Comes after the lord, dame and scholar, whose feet at y 158 to 164 are behind it, and
        // before the duke and soldier, who stand in front at y 192 and 194.
        scene.Put("things/map-table", 152f, 190f, 1.12f);
        scene.Put("people/duke", 54f, 192f, 1f);
        scene.Put("people/soldier", 262f, 194f, 0.98f, true);
        scene.Put("things/candle", 214f, 137f, 0.42f, hasShadow: false);
        scene.Put("things/candle", 92f, 137f, 0.42f, hasShadow: false);
        // Shade precedes the glows and the beam so that the lights lie over the shaded picture.
        // Each glow keeps its candle's x and sits 15 higher, 137 becoming 122.
        scene.Shade(Rgb(0xE6CBA6));
        scene.Glow(214f, 122f, 64f, Rgb(0xFFC878, 130));
        scene.Glow(92f, 122f, 64f, Rgb(0xFFC878, 130));
        scene.Beam(150f, 34f, 36f, 152f, 146f, 120f, Rgb(0xFFEBC4, 56));
    }

    private static void WiseCouncil(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xC7AE86), Rgb(0xA5835C), 128f);
        scene.Put("things/shelf", 58f, 136f, 0.82f);
        scene.Put("things/shelf", 240f, 136f, 0.82f);
        scene.Put("things/casement", 150f, 92f, 0.95f, hasShadow: false);
        scene.Put("people/king", 66f, 184f, 0.98f);
        scene.Put("people/monk", 146f, 172f, 0.88f, true);
        scene.Put("people/scholar", 196f, 184f, 0.95f, true);
        scene.Put("people/dame", 262f, 190f, 0.95f, true);
        scene.Beam(150f, 36f, 30f, 110f, 176f, 90f, Rgb(0xFFEBC4, 70));
    }

    private static void Coronation(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x9B8B7C), Rgb(0xA98E6E), 126f);
        scene.Vault(Rgb(0xA89886));
        // The path climbs to y 56, then a half circle of radius 38 spans the 76 from x 112 to 188,
        // which puts the top at y 18 and the centre at x 150.
        scene.Shape("M112 126V56a38 38 0 0 1 76 0V126Z", Rgb(0x3E4A72));
        scene.Line("M116 126V56a34 34 0 0 1 68 0V126", Rgb(0xDDAE50), 1.4f);
        scene.Put("things/window-hall", 70f, 112f, 0.7f, hasShadow: false);
        scene.Put("things/window-hall", 230f, 112f, 0.7f, hasShadow: false);
        // The rows end at x 86 and resume at x 214, leaving the middle free for the carpet and the
        // two main figures.
        scene.Row(["people/lady", "people/lord", "people/merchant", "people/duke"], 14f, 86f, 4, 152f, 0.7f, Rgb(0x4F4038, 90));
        scene.Row(["people/dame", "people/soldier", "people/scholar", "people/woman"], 214f, 288f, 4, 152f, 0.7f, Rgb(0x4F4038, 90), flip: true);
        scene.Carpet(150f, 150f, 70f, Rgb(0x8E3138));
        scene.Steps(150f, 130f, 164f, 3, Rgb(0xB9A584));
        scene.Person(Cast.Player, Pose.Pray.Kneeling, 166f, 174f, 1.05f, flip: true);
        scene.Person(Cast.HighPriest, Pose.Lift, 130f, 174f, 1.12f, holds: "motifs/crown");
        scene.Put("things/candles", 40f, 190f, 0.9f);
        scene.Put("things/candles", 262f, 190f, 0.9f);
        scene.Shade(Rgb(0xF0DCC0));
        // Starting at y -4, above the top edge, lets the light enter from outside the picture.
        scene.Beam(150f, -4f, 40f, 158f, 178f, 130f, Rgb(0xFFEDB8, 60));
        scene.Glow(156f, 86f, 44f, Rgb(0xFFE49A, 60));
        scene.Glow(40f, 112f, 44f, Rgb(0xFFC878, 110));
        scene.Glow(262f, 112f, 44f, Rgb(0xFFC878, 110));
    }

    private static void PalaceGarden(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x8FB4C4), Rgb(0xD9DCC6), Rgb(0xF4E2B8));
        scene.Clouds(4, 22f, 60f, Rgb(0xFFFAEA, 190));
        scene.Hills(104f, 9f, Rgb(0xA9BC9A));
        scene.Put("things/castle", 150f, 130f, 0.98f, haze: Rgb(0xEBD9B0, 40));
        scene.Ground(126f, Rgb(0x93A866));
        scene.Road(146f, 126f, Rgb(0xDCC79A));
        // One name with a count of 3 repeats the same tree, so the list may be shorter than the
        // count.
        scene.Row(["things/cypress"], 28f, 104f, 3, 142f, 0.62f, Rgb(0xEBD9B0, 30));
        scene.Row(["things/cypress"], 206f, 280f, 3, 142f, 0.62f, Rgb(0xEBD9B0, 30));
        scene.Put("things/rosebush", 40f, 182f, 0.9f);
        scene.Put("things/rosebush", 262f, 186f, 1f);
        scene.Put("people/dame", 102f, 192f, 0.9f);
        scene.Put("people/duke", 152f, 192f, 0.92f, true);
        // Here the small scale means a child, not distance: he stands at y 190, almost level with
        // the dame at 192, who has 0.9.
        scene.Put("people/boy", 210f, 190f, 0.62f);
        scene.Put("people/hound", 236f, 194f, 0.5f, true);
    }

    private static void EmptyThrone(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x8B8490), Rgb(0x8F8178), 130f);
        scene.Vault(Rgb(0x9A929A));
        scene.Put("things/window-hall", 52f, 112f, 0.8f, hasShadow: false);
        scene.Put("things/window-hall", 248f, 112f, 0.8f, hasShadow: false);
        scene.Put("things/banner-lion", 100f, 136f, 0.86f, hasShadow: false);
        scene.Put("things/banner-eagle", 212f, 136f, 0.86f, hasShadow: false);
        scene.Carpet(150f, 150f, 56f, Rgb(0x8E3138));
        scene.Steps(150f, 84f, 152f, 3, Rgb(0xA79C94));
        scene.Put("things/throne", 150f, 156f, 0.9f);
        scene.Put("people/guard", 78f, 180f, 0.92f);
        scene.Put("people/guard", 224f, 180f, 0.92f, true);
        scene.Shade(Rgb(0xDCD2E0));
        // Runs from the left window at x 52 to the throne's x, 150, where the glow is centred too;
        // moving the throne means moving both.
        scene.Beam(52f, 44f, 40f, 150f, 170f, 90f, Rgb(0xFFE9BE, 100));
        scene.Glow(150f, 80f, 60f, Rgb(0xFFDFA0, 70));
    }
}
