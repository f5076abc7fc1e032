/*
 * Paints five backdrops that squeeze a whole landscape into the top of the picture: the ground
 * already starts at 36, and what lies below stays free for what is drawn in front. All five follow
 * one order of sky, far hills, near hills, ground, a row of tiny trees and a closing mist. They
 * differ in colours, plants and extras such as clouds, a sun or a road, and share no state.
 */
namespace Veyrand.Game.Art;

/// <content>Empty land on which armies meet: it lies behind them, seen from a hill.</content>
public static partial class EventScenes
{
    private static void GreenField(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x8FB2C8), Rgb(0xD6DEC8), Rgb(0xF3E6BC), 30f);
        scene.Clouds(4, 2f, 16f, Rgb(0xFFFFFF, 150), 0.5f);
        scene.Hills(26f, 6f, Rgb(0x94A89C), true);
        scene.Hills(32f, 4f, Rgb(0x8CA474));
        scene.Ground(36f, Rgb(0x98A85E));
        // The trees stand at 39, just below the ground's edge at 36, and at 0.13 of their size
        // they look far away.
        scene.Row(["things/oak", "things/bush", "things/oak"], 40f, 262f, 15, 39f, 0.13f, Rgb(0x9CAC88, 110));
        scene.Road(150f, 37f, Rgb(0xC8AE7A));
        // Mist comes last, starting at 34, to soften the seam where the hills meet the ground.
        scene.Mist(34f, 18f, Rgb(0xF3E6BC, 110));
    }

    private static void StubbleField(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x9AA8B4), Rgb(0xDCD6BE), Rgb(0xF2DCA6), 30f);
        scene.Clouds(6, 2f, 18f, Rgb(0xF6F0E0, 150), 0.6f);
        scene.Hills(27f, 5f, Rgb(0xA89C84), true);
        scene.Hills(33f, 3f, Rgb(0xB0905A));
        scene.Ground(36f, Rgb(0xC4A45C));
        scene.Row(["things/bare-tree", "things/oak", "things/bush"], 40f, 262f, 13, 39f, 0.13f, Rgb(0xC08848, 140));
        scene.Road(110f, 37f, Rgb(0x9C7C50));
        scene.Mist(34f, 18f, Rgb(0xF2DCA6, 110));
    }

    private static void HeathField(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x6C6C9C), Rgb(0xD09C8C), Rgb(0xF6C484), 30f);
        scene.Orb(118f, 24f, 6f, Rgb(0xFFE0A4));
        scene.Hills(28f, 6f, Rgb(0x8C7890), true);
        scene.Hills(33f, 4f, Rgb(0x746C70));
        scene.Ground(36f, Rgb(0x848458));
        scene.Row(["things/pine", "things/stone", "things/bush"], 40f, 262f, 14, 39f, 0.13f, Rgb(0x846C80, 140));
        scene.Mist(35f, 20f, Rgb(0xF6C484, 90));
    }

    private static void SnowField(SceneCanvas scene)
    {
        // KeepSeason has to run before anything is drawn; this field and the sand field call it,
        // and both also pass false to Ground.
        scene.KeepSeason();
        scene.Sky(Rgb(0x8C9CB4), Rgb(0xC8D2DC), Rgb(0xE8E6E2), 30f);
        scene.Clouds(5, 2f, 16f, Rgb(0xF4F6FA, 160), 0.5f);
        scene.Hills(26f, 7f, Rgb(0xB4C0CC), true);
        scene.Hills(32f, 4f, Rgb(0xCCD4DA));
        scene.Ground(36f, Rgb(0xDDE2E4), false);
        // Pine is listed twice to outnumber the bare trees.
        scene.Row(["things/pine", "things/pine", "things/bare-tree"], 40f, 262f, 19, 40f, 0.13f, Rgb(0xC4CED8, 120));
        scene.Mist(36f, 20f, Rgb(0xF4F6FA, 140));
    }

    private static void SandField(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x9CBCC4), Rgb(0xEBD9B0), Rgb(0xF8DFA2), 30f);
        scene.Orb(186f, 14f, 6f, Rgb(0xFFF4CC));
        // The far hills start higher than the near ones, 27 against 33, and are drawn first so
        // that the near ones overlap them.
        scene.Hills(27f, 6f, Rgb(0xCDB088), true);
        scene.Hills(33f, 3f, Rgb(0xD8BC86));
        scene.Ground(36f, Rgb(0xDCC08A), false);
        scene.Row(["things/cypress", "things/bush", "things/stone"], 44f, 258f, 11, 39f, 0.12f, Rgb(0xD8BC8C, 120));
        scene.Mist(34f, 16f, Rgb(0xF8DFA2, 120));
    }
}
