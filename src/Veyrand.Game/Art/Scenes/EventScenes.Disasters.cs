/*
 * Paints six disaster pictures, one per method, on the SceneCanvas it is handed; nothing is stored
 * between calls, so the order of calls inside a method is what shapes the picture. Each method
 * works from the back forward: sky, distant land or buildings, the ground or water over their
 * feet, then nearer things and people. A season call, KeepSeason or MeltSnow, comes before the
 * first drawing where there is one. Shade follows the people, and Glow or Rain follows Shade, so
 * that light and weather lie over the tinted picture.
 */
namespace Veyrand.Game.Art;

/// <content>Water, drought, fire and frost, and what they leave behind.</content>
public static partial class EventScenes
{
    private static void FloodedVillage(SceneCanvas scene)
    {
        scene.MeltSnow();
        scene.Sky(Rgb(0x48546A), Rgb(0x7C8894), Rgb(0xB4B8AC));
        scene.Clouds(6, 8f, 40f, Rgb(0x566078, 230), 1.6f);
        scene.Hills(100f, 10f, Rgb(0x687870));
        scene.Put("things/temple", 226f, 136f, 0.6f, haze: Rgb(0x7C8894, 90), hasShadow: false);
        scene.Row(["things/house", "things/oak", "things/house-straw"], 110f, 180f, 3, 128f, 0.52f, Rgb(0x7C8894, 90));
        // The row behind stands on 128 while the water begins at 116, so painting the water
        // afterwards hides the lowest 12 units of those houses.
        scene.Water(116f, Rgb(0x76806C));
        scene.Put("things/bare-tree", 274f, 176f, 0.9f, hasShadow: false);
        scene.Put("things/house-straw", 62f, 186f, 1.3f, hasShadow: false);
        // The boy shares x 62 with the straw house and stands at 95, which is 91 above its foot at
        // 186; move or resize the house and he must follow.
        scene.Put("people/boy", 62f, 95f, 0.4f, hasShadow: false);
        scene.Put("people/woman", 196f, 178f, 0.62f, true, hasShadow: false);
        scene.Put("people/peasant", 164f, 178f, 0.68f, true, hasShadow: false);
        // Nearer water, painted over the feet of the house and the two adults: its surface lies
        // near 154 on the left and at 168 between x 128 and 236. The hull is filled later, so the
        // boat floats on top of this patch.
        scene.Fill("M-4 154Q40 148 80 154T128 160V204H-4ZM128 168H236V162Q270 154 304 160V204H128Z", Rgb(0x6C7663));
        scene.Line("M150 128L134 186", Rgb(0x5A4028), 1.8f);
        scene.Fill("M128 154Q180 166 232 152Q224 178 206 180H152Q134 176 128 154Z", Rgb(0x7A5434), 0.9f);
        scene.Line("M134 165Q180 175 226 164", Rgb(0x4E341E), 0.7f);
        // Waves come after the boat because they start at 178, just above the hull's bottom at 180
        // and the pole's end at 186, and so wet both.
        scene.Waves(178f, 200f, Rgb(0x76806C));
        scene.Shade(Rgb(0xC8D0DC));
        scene.Rain(200, 0.2f, Rgb(0xD4DCE8, 100));
    }

    private static void AfterTheFlood(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x8CA8BC), Rgb(0xD0D8CC), Rgb(0xF0E2B8));
        scene.Clouds(4, 14f, 50f, Rgb(0xFFFFFF, 170));
        scene.Hills(104f, 9f, Rgb(0x8C9C84));
        scene.Ground(124f, Rgb(0x86704E), false);
        scene.Row(["things/house", "things/house-tall", "things/house-straw"], 44f, 190f, 3, 146f, 0.95f, unrest: 0f);
        // The brown mist is laid on after the houses, to stain their walls, but before the cart,
        // which would otherwise be stained too.
        scene.Mist(116f, 44f, Rgb(0x5E4828, 190));
        scene.Put("things/cart", 258f, 150f, 0.6f);
        // Both puddles close on themselves through their relative steps: the first goes 70 + 34
        // right and 84 + 20 left, back to x 110. Change one step and another has to make up for
        // it.
        scene.Fill("M110 176q30-9 70-3t34 9q-44 9-84 3t-20-9ZM10 160q20-5 44-1t10 6q-30 4-54-5Z", Rgb(0xA8BCC0));
        scene.Put("things/barrel", 232f, 190f, 0.6f);
        scene.Put("people/peasant", 84f, 194f, 0.92f);
        scene.Put("people/mother", 268f, 196f, 0.88f, true);
    }

    private static void ParchedField(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0xD8A864), Rgb(0xF0CC88), Rgb(0xF8E4B0));
        scene.Orb(168f, 44f, 20f, Rgb(0xFFF8DC));
        scene.Hills(108f, 7f, Rgb(0xC8A470));
        scene.Row(["things/house-straw", "things/bare-tree", "things/house-straw"], 30f, 110f, 3, 124f, 0.4f, Rgb(0xF0CC88, 110));
        scene.Ground(120f, Rgb(0xC49C62), false);
        scene.Line("M0 150l34 4 20-8 38 6 30-7 44 8 36-6 48 7 50-5M0 180l28-6 36 9 42-10 40 11 46-9 44 10 64-8", Rgb(0x6E4C2A, 190), 1.1f);
        // Each of these ten side cracks starts on a corner of the two long cracks above. The upper
        // one runs from 0,150 by 34,4 to 34,154, where the first branch begins, so shifting a long
        // crack means recomputing the branches.
        scene.Line(
            "M34 154l-6 20M92 152l14 21M166 153l-20 31M202 147l-10 28M250 154l-14 31M64 183l-10 17M146 184l12 16M54 146l10-14M122 145l-6-13M202 147l12-14",
            Rgb(0x6E4C2A, 190),
            0.9f);
        scene.Put("things/bare-tree", 250f, 170f, 1.1f);
        scene.Put("things/raven", 212f, 184f, 0.26f, true);
        scene.Put("people/mother", 70f, 192f, 0.92f);
        scene.Put("people/boy", 104f, 194f, 0.6f);
        scene.Put("people/worshipper", 156f, 186f, 0.8f);
        scene.Mist(104f, 34f, Rgb(0xF8E4B0, 130));
    }

    private static void BurningTown(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x241C2C), Rgb(0x7A3428), Rgb(0xE8843C));
        scene.Put("things/temple", 150f, 136f, 0.66f, haze: Rgb(0x40201C, 170), hasShadow: false);
        scene.Ground(130f, Rgb(0x5E4838), false);
        // Every fire is drawn over its own smoke and before the houses, which then hide its lower
        // part. The first entry puts smoke at 46 and the fire's foot at 84. The x values 26, 84,
        // 208 and 268 are also the ends of the two house rows below, so change them together.
        foreach (var (x, y, size) in new[] { (26f, 76f, 0.76f), (84f, 94f, 0.8f), (208f, 92f, 0.86f), (268f, 72f, 0.76f) })
        {
            scene.Smoke(x, y - 30f, 56f, Rgb(0x201820, 190));
            scene.Put("things/campfire", x, y + 8f, size, hasShadow: false);
        }

        scene.Row(["things/house-tall", "things/house-lit"], 26f, 84f, 2, 152f, 0.86f, Rgb(0x40201C, 110), 0f);
        scene.Row(["things/house-lit", "things/house-tall"], 208f, 268f, 2, 152f, 0.86f, Rgb(0x40201C, 110), 0f);
        scene.Put("people/mother", 44f, 196f, 0.84f, true);
        scene.Put("people/peasant", 136f, 192f, 0.82f);
        scene.Put("things/barrel", 168f, 194f, 0.56f);
        scene.Put("people/guard", 204f, 196f, 0.86f);
        scene.Shade(Rgb(0xF0C0A4));
        scene.Glow(240f, 80f, 110f, Rgb(0xFF9C48, 170));
        scene.Glow(56f, 84f, 90f, Rgb(0xFF9C48, 150));
    }

    private static void BurntTown(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x6C7078), Rgb(0xA8A098), Rgb(0xDCC4A0));
        scene.Hills(108f, 8f, Rgb(0x84847C));
        scene.Put("things/temple", 226f, 132f, 0.56f, haze: Rgb(0x38322E, 190), hasShadow: false);
        scene.Ground(126f, Rgb(0x6A645C), false);
        // Three broken walls, each returning to the height it started from so that its foot is
        // flat: the first begins at 152, climbs to 94, and comes down through 128 and 134 to 152
        // again.
        scene.Fill("M18 152V112l8 4 6-22h12v34l14 6v18ZM108 144v-22l10-4V88h11v40l16 4v12ZM252 160v-26l12-6V96h13v30l15 12v22Z", Rgb(0x4A423C), 0.8f);
        scene.Line("M66 152V108l26-20 8 8M66 122h26M92 150v-34M160 146v-34l18-12M156 124l34 22M10 172l52-10M214 176l44 8", Rgb(0x241E1A), 3f);
        // The first smoke and the ember glow share x 80, so the smoke appears to rise from the
        // embers.
        scene.Smoke(80f, 150f, 54f, Rgb(0xC8C4BC, 130));
        scene.Smoke(176f, 146f, 44f, Rgb(0xC8C4BC, 120));
        scene.Glow(80f, 152f, 20f, Rgb(0xFF7C38, 150));
        scene.Put("people/mourner", 124f, 194f, 0.9f);
        scene.Put("people/boy", 156f, 195f, 0.58f, true);
        scene.Put("things/chest", 196f, 194f, 0.5f);
    }

    private static void SnowedInVillage(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x58647C), Rgb(0x9CA8BC), Rgb(0xD4DAE0));
        scene.Hills(96f, 16f, Rgb(0xB4C0CC), true);
        scene.Row(["things/pine"], 10f, 290f, 12, 128f, 0.4f, Rgb(0xC4CED8, 150));
        scene.Ground(124f, Rgb(0xDDE2E8), false);
        scene.Put("things/house-straw", 70f, 160f, 0.9f, haze: Rgb(0xE4EAF0, 110), hasShadow: false);
        scene.Put("things/house-lit", 206f, 170f, 1.1f, haze: Rgb(0xE4EAF0, 70), hasShadow: false);
        // The drift is painted after both houses to bury their feet. Near x 70 its edge is at
        // about 140 against a house foot of 160, which hides some 20 units; the tree and the monk
        // come later and stand in front of it.
        scene.Fill("M-4 150Q40 128 84 144T160 158Q220 146 304 156V204H-4Z", Rgb(0xE8EDF2));
        scene.Put("things/bare-tree", 276f, 186f, 0.9f, haze: Rgb(0xE4EAF0, 70));
        scene.Put("people/monk-lantern", 126f, 192f, 0.84f);
        scene.Shade(Rgb(0xD4DCF0));
        scene.Glow(226f, 140f, 34f, Rgb(0xFFC060, 170));
        // Falling snow is Rain in white with a larger second argument than the flood's shower, 1.4
        // instead of 0.2, and it comes last to fall in front of everything.
        scene.Rain(320, 1.4f, Rgb(0xFFFFFF, 170));
    }
}
