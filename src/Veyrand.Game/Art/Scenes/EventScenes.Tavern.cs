/*
 * Draws two inn contests onto the given SceneCanvas, each building its own chamber, then the back
 * furniture, the figures and the tables, and finishing with a tint and glows. Nothing is shared
 * between the two methods, so either can be changed alone.
 */
namespace Veyrand.Game.Art;

/// <content>Contests at the inn.</content>
public static partial class EventScenes
{
    private static void KitchenContest(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xC9A672), Rgb(0x9C7650), 128f);
        scene.Put("things/fireplace", 150f, 140f, 1.1f);
        scene.Put("things/barrel", 24f, 142f, 0.84f);
        scene.Put("things/barrel", 58f, 146f, 0.9f);
        // Stacked on the other two: its x of 42 is about midway between 24 and 58, and it casts no
        // shadow because it is off the floor.
        scene.Put("things/barrel", 42f, 112f, 0.7f, hasShadow: false);
        scene.Put("things/casement", 252f, 92f, 0.86f, hasShadow: false);
        scene.Put("people/woman", 86f, 176f, 1f);
        scene.Put("people/peasant", 214f, 176f, 1f, true);
        scene.Put("things/cauldron", 150f, 158f, 0.5f, hasShadow: false);
        scene.Put("things/feast", 150f, 204f, 1.1f);
        scene.Put("people/juggler", 36f, 200f, 1.02f);
        scene.Put("people/dame", 266f, 200f, 1.02f, true);
        scene.Shade(Rgb(0xEFCB98));
        scene.Glow(150f, 126f, 100f, Rgb(0xFF9C48, 130));
    }

    private static void PoetsContest(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xAE8858), Rgb(0x86633F), 130f);
        scene.Put("things/casement", 236f, 92f, 0.9f, hasShadow: false);
        scene.Put("things/barrel", 282f, 148f, 0.9f);
        scene.Put("things/candles", 20f, 166f, 0.9f);
        scene.Put("people/scholar", 62f, 178f, 0.96f);
        scene.Put("people/lady", 100f, 174f, 0.94f);
        scene.Put("people/bard", 164f, 182f, 1.16f);
        scene.Put("people/woman", 228f, 176f, 0.94f, true);
        scene.Put("people/lord", 262f, 182f, 0.98f, true);
        scene.Put("things/table", 66f, 206f, 0.9f);
        scene.Put("things/candle", 66f, 164f, 0.5f, hasShadow: false);
        scene.Shade(Rgb(0xDDB487));
        // Each glow has its own source: the bard at x 164, the candle on the table at 66 and the
        // tall candles at 20. Move one of these and its glow must follow.
        scene.Glow(164f, 120f, 90f, Rgb(0xFFC878, 110));
        scene.Glow(66f, 150f, 60f, Rgb(0xFFC878, 130));
        scene.Glow(20f, 90f, 50f, Rgb(0xFFB760, 150));
    }
}
