/*
 * Paints pictures of work and travel through a sequence of drawing calls on the SceneCanvas that
 * each method is given. Nothing is returned and no field is kept, so the result lives wholly in
 * that canvas. Calls run roughly from sky to foreground and later ones cover earlier ones, so
 * their order stands for depth. Daylight opens the two scenes of building and digging, while the
 * others set up their own backdrop.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes of a realm's daily work: accounts, building, trade and travel.</content>
public static partial class EventScenes
{
    /// <summary>
    /// Shared start of BuildingSite and Diggings. It lays only sky, clouds and far hills, so the
    /// caller must add the ground afterwards, and a colour changed here shows in both.
    /// </summary>
    private static void Daylight(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x8FB4C4), Rgb(0xDCDEC6), Rgb(0xF5E3B8));
        scene.Clouds(4, 18, 54, Rgb(0xFFFAEA, 190));
        scene.Hills(106, 10, Rgb(0xA9B994));
    }

    private static void CountingHouse(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x9A8A72), Rgb(0x8E7454), 132);
        scene.Vault(Rgb(0xA49478));
        scene.Put("things/shelf", 44f, 140f, 0.8f);
        scene.Put("things/cell-door", 256f, 136f, 0.8f, hasShadow: false);
        scene.Put("people/scholar", 118f, 178f, 1.02f);
        scene.Put("people/merchant", 202f, 180f, 1.02f, flip: true);
        // The table follows both figures so that it covers their lower bodies. Coins, purse and
        // candle then rest at y 148, its top, and have to move with it.
        scene.Put("things/table", 158f, 200f, 1.06f);
        scene.Put("motifs/coins", 160f, 148f, 0.24f, hasShadow: false);
        scene.Put("motifs/purse", 190f, 148f, 0.22f, hasShadow: false);
        scene.Put("things/candle", 100f, 148f, 0.5f, hasShadow: false);
        scene.Put("things/chest", 40f, 196f, 0.9f);
        scene.Put("things/chest", 268f, 194f, 0.8f);
        scene.Put("motifs/coins", 74f, 199f, 0.22f);
        scene.Shade(Rgb(0xE6CBA6));
        scene.Glow(100, 132, 80, Rgb(0xFFC878, 130));
        scene.Glow(162, 138, 36, Rgb(0xFFE080, 110));
    }

    private static void BuildingSite(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(128, Rgb(0xBBA878), false);
        scene.Put("motifs/town-wall", 92f, 162f, 0.9f);
        scene.Put("motifs/gatehouse", 176f, 162f, 1.04f);
        scene.Line("M116 166V44M176 166V36M236 166V44M108 70H244M108 116H244M116 116L176 70M176 116L236 70M176 40L268 26", Rgb(0x3A2516), 3.4f);
        // Repeats the path above in a lighter, thinner stroke: 2.2 over 3.4 leaves a dark rim of
        // 0.6 on each side. The two path strings must stay identical or the rim slips.
        scene.Line("M116 166V44M176 166V36M236 166V44M108 70H244M108 116H244M116 116L176 70M176 116L236 70M176 40L268 26", Rgb(0xA67C4A), 2.2f);
        scene.Line("M264 27V92", Rgb(0x3A2516), 0.9f);
        // The block spans x 253 to 275, so its centre, 264, hangs exactly under the rope.
        scene.Fill("M253 92h22v15h-22Z", Rgb(0xCFC2A6), 0.8f);
        scene.Put("people/peasant", 208f, 69f, 0.42f, hasShadow: false);
        scene.Fill("M226 194h26v-15h-26ZM252 194h26v-15h-26ZM238 179h26v-15h-26Z", Rgb(0xCFC2A6), 0.8f);
        scene.Put("people/scholar", 50f, 194f, 0.98f);
        scene.Play(ScenePart.Player, "people/duke", 104f, 196f, 0.98f, flip: true);
        scene.Put("people/peasant", 200f, 196f, 0.92f);
    }

    private static void Diggings(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Hills(98, 26, Rgb(0x9A9488), true);
        scene.Ground(146, Rgb(0xA8926A), false);
        scene.Fill("M170 152V108Q200 84 230 108V152Z", Rgb(0x2E2420), 0.8f);
        scene.Line("M168 154V102M232 154V102M160 102H240", Rgb(0x8A6238), 6);
        scene.Put("motifs/lantern", 200f, 128f, 0.2f, hasShadow: false);
        scene.Glow(200, 120, 30, Rgb(0xFFC060, 170));
        scene.Put("things/cart", 70f, 180f, 0.74f);
        scene.Put("motifs/rock", 52f, 158f, 0.3f, hasShadow: false);
        scene.Put("motifs/rock", 76f, 158f, 0.26f, hasShadow: false);
        scene.Put("people/peasant", 150f, 194f, 1f);
        scene.Line("M164 154l18 -36", Rgb(0x6B4A2E), 2);
        // The pick's head passes 182.5, 117 at the middle of its curve, which is where the handle
        // above ends (182, 118).
        scene.Line("M168 116q16 -4 26 12", Rgb(0x55545A), 2.6f);
        scene.Put("motifs/rock", 204f, 196f, 0.36f);
        scene.Put("people/merchant", 260f, 196f, 0.98f, flip: true);
    }

    private static void Harbour(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x86AEC2), Rgb(0xDCDAC2), Rgb(0xF7DFAC), 118);
        scene.Clouds(4, 18, 58, Rgb(0xFFFAEA, 190));
        scene.Water(112, Rgb(0x6496A0));
        scene.Put("motifs/lighthouse", 270f, 118f, 0.4f, haze: Rgb(0xD8D2BC, 90), hasShadow: false);
        scene.Put("things/boat", 206f, 166f, 0.96f, hasShadow: false);
        scene.Waves(158, 180, Rgb(0x6496A0));
        // The quay comes after the waves so that it covers the water's near edge, and it runs from
        // -4 to 304 to leave no gap at the sides.
        scene.Fill("M-4 140H110L150 172H304V204H-4Z", scene.Land(Rgb(0xB8A27A)), 0.8f);
        scene.Put("motifs/warehouse", 40f, 148f, 0.84f);
        scene.Put("things/barrel", 30f, 192f, 0.7f);
        scene.Put("things/barrel", 58f, 196f, 0.66f);
        scene.Put("people/merchant", 112f, 194f, 0.96f);
        scene.Put("people/peasant", 166f, 196f, 0.92f, flip: true);
        scene.Put("things/chest", 250f, 196f, 0.56f);
    }

    private static void Pilgrims(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x8FA8BC), Rgb(0xE6D2B0), Rgb(0xF9DC9C));
        scene.Orb(250, 60, 12, Rgb(0xFFF0C2));
        scene.Hills(96, 22, Rgb(0xA0A0A4), true);
        scene.Hills(116, 10, Rgb(0xA8AA80));
        scene.Put("motifs/shrine", 238f, 122f, 0.4f, haze: Rgb(0xE2C8A0, 70), hasShadow: false);
        scene.Ground(120, Rgb(0x9AA066));
        scene.Road(232, 120, Rgb(0xDCC394));
        // Distance is built from values that change together: for the three walkers up to x 128,
        // scale goes 0.44, 0.64, 0.94, y goes 150, 168, 190, and haze goes 50, 30, none.
        scene.Put("people/monk", 208f, 150f, 0.44f, haze: Rgb(0xE2C8A0, 50));
        scene.Put("people/mother", 178f, 168f, 0.64f, haze: Rgb(0xE2C8A0, 30));
        scene.Put("people/whisperer", 128f, 190f, 0.94f);
        scene.Line("M148 190V96", Rgb(0x6B4A2E), 2);
        scene.Put("people/peasant", 66f, 198f, 1.02f);
        scene.Line("M86 198V98", Rgb(0x6B4A2E), 2);
        scene.Put("motifs/milestone", 266f, 194f, 0.36f);
        scene.Put("things/bush", 14f, 204f, 0.7f);
    }
}
