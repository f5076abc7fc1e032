/*
 * Paints one cellar picture, building the vaulted room first, then a doorway with steps, then
 * barrels and people, and finally the tint and the lights that must lie over it.
 */
namespace Veyrand.Game.Art;

/// <content>What is found below the ground.</content>
public static partial class EventScenes
{
    private static void DoorInTheCellar(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x5E5866), Rgb(0x544A50), 134f);
        scene.Vault(Rgb(0x6C6674));
        scene.Fill("M112 140V78C112 40 188 40 188 78V140Z", Rgb(0x8A8490), 1.2f);
        // The dark opening sits 9 units inside the stone frame on both sides, 121 to 179 within
        // 112 to 188, and must follow it to leave the frame showing.
        scene.Fill("M121 140V80C121 50 179 50 179 80V140Z", Rgb(0x0E1A1C), 1f);
        scene.Fill("M127 140H173L180 150H120Z", Rgb(0x7A7480), 0.8f);
        scene.Fill("M120 150H180L188 161H112Z", Rgb(0x8A8490), 0.8f);
        foreach (var (x, ground, size) in new[] { (36f, 150f, 0.8f), (76f, 152f, 0.8f), (226f, 152f, 0.8f), (266f, 150f, 0.8f) })
        {
            scene.Put("things/barrel", x, ground, size);
        }

        scene.Put("things/rat", 200f, 180f, 0.5f, true);
        scene.Put("people/monk-lantern", 60f, 186f, 1.02f);
        scene.Play(ScenePart.Other, "people/swordsman", 104f, 188f, 1.02f);
        scene.Put("people/guard", 246f, 188f, 1.02f, true);
        scene.Shade(Rgb(0x9C9CB8));
        scene.Glow(150f, 100f, 60f, Rgb(0x70E0C0, 120));
        // Two tiny lights, 7 units either side of the door's middle at 150, come after Shade so
        // that it does not dull them.
        scene.Glow(143f, 92f, 4f, Rgb(0xD8FFD0, 255));
        scene.Glow(157f, 92f, 4f, Rgb(0xD8FFD0, 255));
        scene.Glow(72f, 150f, 70f, Rgb(0xFFB458, 130));
    }
}
