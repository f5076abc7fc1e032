/*
 * Paints two family scenes onto the canvas passed in, each as one fixed run of drawing calls.
 * Later calls cover earlier ones, so each run goes from backdrop to distant objects to people, and
 * light is laid on last. The methods keep no state of their own, so the order of the calls is what
 * holds a picture together.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes of a family's beginning: the wedding and the child to come.</content>
public static partial class EventScenes
{
    private static void Expecting(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xD2BC98), Rgb(0xAC8A62), 130);
        scene.Put("things/casement", 150f, 90f, 1f, hasShadow: false);
        scene.Put("things/chest", 34f, 150f, 0.7f);
        scene.Put("motifs/silk", 34f, 116f, 0.24f, hasShadow: false);
        scene.Put("motifs/lemon-tree", 276f, 160f, 0.6f);
        scene.Carpet(150, 160, 130, Rgb(0x6F7F58));
        scene.Put("people/lady", 122f, 194f, 1.26f);
        // Lays a rounded green front over the lady just drawn at x 122, so it has to follow her;
        // the next stroke traces only the outer curve, leaving the straight edge without a line.
        scene.Fill("M124 133C140 132 146 149 135 159L124 162Z", Rgb(0x54795A));
        scene.Line("M128 133C141 134 145 150 135 159", Rgb(0x3A2516), 1);
        scene.Put("people/lord", 186f, 194f, 1.26f, flip: true);
        scene.Person(Cast.Goodwife, Pose.Hold.Glad, 64f, 192f, 1.14f, holds: "things/basket");
        scene.Put("motifs/heart", 154f, 112f, 0.12f, hasShadow: false);
        scene.Beam(150, 40, 36, 140, 186, 120, Rgb(0xFFEBC4, 80));
    }

    private static void Wedding(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Put("things/castle", 150f, 122f, 0.5f, haze: Rgb(0xEBD9B0, 110), hasShadow: false);
        scene.Ground(122, Rgb(0x98AC68));
        scene.Row(["people/dame", "people/duke", "people/woman"], 14, 70, 3, 166, 0.76f, Rgb(0xEBD9B0, 40));
        scene.Row(["people/merchant", "people/mother", "people/bard"], 230, 286, 3, 166, 0.76f, Rgb(0xEBD9B0, 40), flip: true);
        // Strokes one arch twice: width 9 dark, then 7.4 green, which leaves a rim of 0.8 on each
        // side. The curve tops out at y 55, and the roses below mirror each other about x 150.
        scene.Line("M96 176V100C96 40 204 40 204 100V176", Rgb(0x3A2516), 9);
        scene.Line("M96 176V100C96 40 204 40 204 100V176", Rgb(0x5F8048), 7.4f);
        scene.Put("things/rosebush", 104f, 86f, 0.34f, hasShadow: false);
        scene.Put("things/rosebush", 126f, 68f, 0.36f, hasShadow: false);
        scene.Put("things/rosebush", 174f, 68f, 0.36f, hasShadow: false);
        scene.Put("things/rosebush", 196f, 86f, 0.34f, hasShadow: false);
        scene.Put("things/rosebush", 150f, 62f, 0.36f, hasShadow: false);
        scene.Put("things/rosebush", 92f, 184f, 0.6f);
        scene.Put("things/rosebush", 208f, 184f, 0.6f);
        scene.Carpet(150, 172, 70, Rgb(0x8E3138));
        scene.Put("people/lord", 128f, 194f, 1.08f);
        scene.Put("people/lady", 172f, 194f, 1.08f, flip: true);
        scene.Line("M146 141q4 -5 8 0q-4 5 -8 0M150 143q-5 9 -2 16M150 143q5 8 3 14", Rgb(0xB8322D), 1.8f);
        scene.Put("motifs/dove", 62f, 62f, 0.22f, hasShadow: false);
        scene.Put("motifs/dove", 240f, 52f, 0.2f, flip: true, hasShadow: false);
        scene.Glow(150, 110, 80, Rgb(0xFFF0C0, 70));
    }
}
