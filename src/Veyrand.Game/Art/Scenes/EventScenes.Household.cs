namespace Veyrand.Game.Art;

/// <content>Scenes of a family's life: beds, children, weddings and dances.</content>
public static partial class EventScenes
{
    private static void Sickbed(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xA8957C), Rgb(0x8A7056), 132);
        scene.Put("things/casement", 236f, 92f, 0.9f, hasShadow: false);
        scene.Person(Cast.Physician, Pose.Hold, 140f, 176f, 1f, flip: true, holds: "motifs/flask");
        scene.Put("things/sickbed", 124f, 190f, 1.12f);
        scene.Put("things/barrel", 20f, 194f, 0.9f);
        scene.Put("things/candle", 20f, 154f, 0.6f, hasShadow: false);
        scene.Put("people/dame", 244f, 196f, 1.08f, flip: true);
        scene.Put("motifs/jug", 282f, 198f, 0.26f);
        scene.Put("motifs/bowl", 196f, 199f, 0.2f);
        scene.Shade(Rgb(0xBDB0C4));
        scene.Glow(20, 134, 90, Rgb(0xFFC070, 160));
        scene.Beam(236, 44, 34, 190, 184, 80, Rgb(0xC8D8F0, 50));
    }

    private static void Expecting(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xD2BC98), Rgb(0xAC8A62), 130);
        scene.Put("things/casement", 150f, 90f, 1f, hasShadow: false);
        scene.Put("things/chest", 34f, 150f, 0.7f);
        scene.Put("motifs/silk", 34f, 116f, 0.24f, hasShadow: false);
        scene.Put("motifs/lemon-tree", 276f, 160f, 0.6f);
        scene.Carpet(150, 160, 130, Rgb(0x6F7F58));
        scene.Put("people/lady", 122f, 194f, 1.26f);
        scene.Fill("M124 133C140 132 146 149 135 159L124 162Z", Rgb(0x54795A));
        scene.Line("M128 133C141 134 145 150 135 159", Rgb(0x3A2516), 1);
        scene.Put("people/lord", 186f, 194f, 1.26f, flip: true);
        scene.Person(Cast.Goodwife, Pose.Hold.Glad, 64f, 192f, 1.14f, holds: "things/basket");
        scene.Put("motifs/heart", 154f, 112f, 0.12f, hasShadow: false);
        scene.Beam(150, 40, 36, 140, 186, 120, Rgb(0xFFEBC4, 80));
    }

    private static void ChildrenInTheYard(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Put("things/castle", 232f, 126f, 0.56f, haze: Rgb(0xEBD9B0, 80), hasShadow: false);
        scene.Ground(124, Rgb(0x98A866));
        scene.Put("things/apple", 44f, 166f, 1.2f);
        scene.Put("things/house-straw", 138f, 134f, 0.5f, haze: Rgb(0xEBD9B0, 60));
        scene.Put("people/mother", 258f, 182f, 0.9f, flip: true);
        scene.Put("people/boy", 120f, 192f, 0.8f);
        scene.Line("M132 158l22 -26M134 149l9 7", Rgb(0x8A6238), 2.4f);
        scene.Put("people/hound", 186f, 194f, 0.5f, flip: true);
        scene.Put("pets/goose", 78f, 196f, 0.26f);
        scene.Put("things/bush", 288f, 204f, 0.7f);
    }

    private static void Bedchamber(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0x9C8478), Rgb(0x82644E), 132);
        scene.Put("things/casement", 246f, 92f, 0.9f, hasShadow: false);
        scene.Fill("M16 62H150V150H16Z", Rgb(0x5E2D42), 0.8f);
        scene.Fill("M22 140Q84 126 146 140V172H22Z", Rgb(0x9B4A44), 0.8f);
        scene.Fill("M26 138Q28 122 52 126Q60 132 54 138Z", Rgb(0xF3EBDB), 0.8f);
        scene.Fill("M14 60H44Q42 110 24 128L28 178H14ZM152 60H124Q126 110 142 128L138 178H152Z", Rgb(0x8E3138), 0.8f);
        scene.Fill("M10 52H156V68H10Z", Rgb(0xB98A3E), 0.8f);
        scene.Put("people/lord", 184f, 194f, 1.14f);
        scene.Put("people/lady", 232f, 194f, 1.12f, flip: true);
        scene.Put("things/candles", 280f, 196f, 0.9f);
        scene.Shade(Rgb(0xD2B4B4));
        scene.Glow(280, 116, 100, Rgb(0xFFC070, 150));
    }

    private static void Wedding(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Put("things/castle", 150f, 122f, 0.5f, haze: Rgb(0xEBD9B0, 110), hasShadow: false);
        scene.Ground(122, Rgb(0x98AC68));
        scene.Row(["people/dame", "people/duke", "people/woman"], 14, 70, 3, 166, 0.76f, Rgb(0xEBD9B0, 40));
        scene.Row(["people/merchant", "people/mother", "people/bard"], 230, 286, 3, 166, 0.76f, Rgb(0xEBD9B0, 40), flip: true);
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

    private static void Ball(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xA88C78), Rgb(0xA07C58), 124);
        scene.Put("things/window-hall", 70f, 108f, 0.72f, hasShadow: false);
        scene.Put("things/window-hall", 230f, 108f, 0.72f, hasShadow: false);
        scene.Steps(150, 70, 132, 2, Rgb(0xB9A584));
        scene.Put("people/bard", 150f, 134f, 0.68f, haze: Rgb(0x6A5040, 40));
        scene.Put("things/candles", 112f, 138f, 0.7f);
        scene.Put("things/candles", 188f, 138f, 0.7f);
        scene.Row(["people/dame", "people/duke"], 18, 48, 2, 158, 0.74f, Rgb(0x6A5040, 50));
        scene.Put("people/merchant", 250f, 158f, 0.74f, haze: Rgb(0x6A5040, 50));
        scene.Put("people/lady", 282f, 158f, 0.74f, flip: true, haze: Rgb(0x6A5040, 50));
        scene.Put("people/lord", 84f, 194f, 1.04f);
        scene.Put("people/lady", 124f, 194f, 1.04f, flip: true);
        scene.Put("people/dame", 186f, 190f, 1f);
        scene.Put("people/duke", 224f, 190f, 1f, flip: true);
        scene.Shade(Rgb(0xECCCAC));
        scene.Glow(112, 62, 70, Rgb(0xFFC878, 130));
        scene.Glow(188, 62, 70, Rgb(0xFFC878, 130));
    }

    private static void Drinking(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x9C7C5C), Rgb(0x8C6844), 130);
        scene.Put("things/banner-boar", 150f, 136f, 0.8f, hasShadow: false);
        scene.Put("things/barrel", 26f, 146f, 1f);
        scene.Put("things/barrel", 66f, 144f, 0.9f);
        scene.Put("things/barrel", 46f, 104f, 0.84f, hasShadow: false);
        scene.Put("things/fireplace", 250f, 138f, 0.86f, hasShadow: false);
        scene.Put("people/duke", 92f, 184f, 1.06f);
        scene.Put("people/lord", 138f, 180f, 1.04f);
        scene.Put("people/duke", 204f, 182f, 1.02f, flip: true, haze: Rgb(0x2E3A30, 60));
        scene.Put("motifs/goblet", 112f, 132f, 0.2f, hasShadow: false);
        scene.Put("motifs/goblet", 160f, 130f, 0.2f, hasShadow: false);
        scene.Put("things/table", 148f, 202f, 1.06f);
        scene.Put("motifs/jug", 182f, 150f, 0.26f, hasShadow: false);
        scene.Put("motifs/roast", 128f, 150f, 0.28f, hasShadow: false);
        scene.Blot(232, 196, 24, 3, Rgb(0x7A1F2B, 200), 1);
        scene.Put("people/bard", 266f, 198f, 1.04f, flip: true);
        scene.Put("people/hound", 40f, 198f, 0.46f);
        scene.Shade(Rgb(0xE6BC90));
        scene.Glow(250, 120, 90, Rgb(0xFF9C48, 130));
        scene.Glow(140, 120, 100, Rgb(0xFFC878, 80));
    }

    private static void Stable(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(120, Rgb(0xB5A470), false);
        scene.Put("things/house-straw", 56f, 150f, 1.4f);
        scene.Put("things/cart-hay", 252f, 146f, 0.6f, haze: Rgb(0xEBD9B0, 50));
        scene.Put("things/straw", 150f, 196f, 1f, hasShadow: false);
        scene.Put("people/horse", 146f, 192f, 0.8f);
        scene.Put("people/peasant", 226f, 194f, 0.96f, flip: true);
        scene.Put("people/lord", 268f, 196f, 0.98f, flip: true);
        scene.Put("things/barrel", 30f, 194f, 0.7f);
    }
}
