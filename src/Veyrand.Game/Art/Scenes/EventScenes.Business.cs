namespace Veyrand.Game.Art;

/// <content>Scenes of a realm's daily work: accounts, learning, law, building and trade.</content>
public static partial class EventScenes
{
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

    private static void ScholarsTower(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x7E7C8C), Rgb(0x7C6C5C), 132);
        scene.Put("things/window-hall", 150f, 112f, 0.76f, hasShadow: false);
        scene.Put("things/shelf", 42f, 140f, 0.9f);
        scene.Put("things/shelf", 262f, 140f, 0.9f);
        scene.Put("motifs/astrolabe", 204f, 84f, 0.34f, hasShadow: false);
        scene.Put("people/scholar", 94f, 186f, 1.08f);
        scene.Put("people/monk", 212f, 184f, 1.04f, flip: true);
        scene.Put("things/table", 152f, 202f, 1.02f);
        scene.Put("motifs/flask", 154f, 152f, 0.32f, hasShadow: false);
        scene.Put("motifs/scroll", 118f, 152f, 0.2f, hasShadow: false);
        scene.Put("motifs/hourglass", 188f, 152f, 0.22f, hasShadow: false);
        scene.Put("people/boy", 262f, 198f, 0.74f, flip: true);
        scene.Shade(Rgb(0xCCC0D0));
        scene.Glow(154, 138, 80, Rgb(0xD8F4B8, 140));
        scene.Smoke(154, 118, 20, Rgb(0xD8F0D0, 80));
    }

    private static void Judgement(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xA09480), Rgb(0x9A8264), 126);
        scene.Put("things/window-hall", 200f, 108f, 0.72f, hasShadow: false);
        scene.Put("motifs/scales", 78f, 62f, 0.4f, hasShadow: false);
        scene.Steps(78, 130, 156, 2, Rgb(0xB0A084));
        scene.Put("people/duke", 42f, 154f, 0.86f);
        scene.Put("people/scholar", 84f, 152f, 0.88f);
        scene.Put("people/monk", 118f, 154f, 0.84f);
        scene.Put("things/table", 80f, 162f, 0.86f);
        scene.Put("motifs/gavel", 126f, 120f, 0.14f, hasShadow: false);
        scene.Row(["people/woman", "people/merchant", "people/dame"], 226, 288, 3, 156, 0.7f, Rgb(0x59483A, 70), flip: true);
        scene.Put("people/petitioner", 190f, 192f, 1.06f, flip: true);
        scene.Put("people/guard", 250f, 196f, 1.02f, flip: true);
        scene.Beam(200, 40, 30, 186, 188, 80, Rgb(0xFFEBC4, 80));
    }

    private static void BuildingSite(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(128, Rgb(0xBBA878), false);
        scene.Put("motifs/town-wall", 92f, 162f, 0.9f);
        scene.Put("motifs/gatehouse", 176f, 162f, 1.04f);
        scene.Line("M116 166V44M176 166V36M236 166V44M108 70H244M108 116H244M116 116L176 70M176 116L236 70M176 40L268 26", Rgb(0x3A2516), 3.4f);
        scene.Line("M116 166V44M176 166V36M236 166V44M108 70H244M108 116H244M116 116L176 70M176 116L236 70M176 40L268 26", Rgb(0xA67C4A), 2.2f);
        scene.Line("M264 27V92", Rgb(0x3A2516), 0.9f);
        scene.Fill("M253 92h22v15h-22Z", Rgb(0xCFC2A6), 0.8f);
        scene.Put("people/peasant", 208f, 69f, 0.42f, hasShadow: false);
        scene.Fill("M226 194h26v-15h-26ZM252 194h26v-15h-26ZM238 179h26v-15h-26Z", Rgb(0xCFC2A6), 0.8f);
        scene.Put("people/scholar", 50f, 194f, 0.98f);
        scene.Put("people/duke", 104f, 196f, 0.98f, flip: true);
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
        scene.Line("M168 116q16 -4 26 12", Rgb(0x55545A), 2.6f);
        scene.Put("motifs/rock", 204f, 196f, 0.36f);
        scene.Put("people/merchant", 260f, 196f, 0.98f, flip: true);
    }

    private static void VillageGreen(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Row(["things/house-straw", "things/oak", "things/house", "things/house-straw"], 24, 280, 6, 130, 0.62f, Rgb(0xEBD9B0, 50));
        scene.Ground(128, Rgb(0x98A866));
        scene.Road(160, 128, Rgb(0xD9C498));
        scene.Put("motifs/well", 60f, 174f, 0.6f);
        scene.Put("people/woman", 104f, 190f, 0.9f, flip: true);
        scene.Put("people/ox", 258f, 170f, 0.56f, flip: true);
        scene.Put("people/peasant", 160f, 194f, 0.98f);
        scene.Put("people/lord", 210f, 196f, 1f, flip: true);
        scene.Put("pets/goose", 30f, 198f, 0.24f);
    }

    private static void RiverBridge(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(116, Rgb(0x98A866));
        scene.Put("motifs/watermill", 252f, 130f, 0.56f, haze: Rgb(0xEBD9B0, 40));
        scene.Put("things/willow", 40f, 132f, 0.66f, haze: Rgb(0xEBD9B0, 40));
        scene.Water(132, Rgb(0x7FA8AE), 0.6f);
        scene.Fill("M-4 204V150Q150 116 304 150V204H252Q246 160 204 160T160 204H140Q136 160 96 160T48 204Z", Rgb(0xB8AA8E), 0.9f);
        scene.Put("people/peasant", 112f, 130f, 0.72f, hasShadow: false);
        scene.Put("people/lord", 186f, 130f, 0.74f, flip: true, hasShadow: false);
        scene.Fill("M-4 142Q150 108 304 142V152Q150 118 -4 152Z", Rgb(0xCFC2A6), 0.8f);
        scene.Put("hunt/mallard", 204f, 196f, 0.18f, hasShadow: false);
    }

    private static void Harbour(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x86AEC2), Rgb(0xDCDAC2), Rgb(0xF7DFAC), 118);
        scene.Clouds(4, 18, 58, Rgb(0xFFFAEA, 190));
        scene.Water(112, Rgb(0x6496A0));
        scene.Put("motifs/lighthouse", 270f, 118f, 0.4f, haze: Rgb(0xD8D2BC, 90), hasShadow: false);
        scene.Put("things/boat", 206f, 166f, 0.96f, hasShadow: false);
        scene.Waves(158, 180, Rgb(0x6496A0));
        scene.Fill("M-4 140H110L150 172H304V204H-4Z", Rgb(0xB8A27A), 0.8f);
        scene.Put("motifs/warehouse", 40f, 148f, 0.84f);
        scene.Put("things/barrel", 30f, 192f, 0.7f);
        scene.Put("things/barrel", 58f, 196f, 0.66f);
        scene.Put("people/merchant", 112f, 194f, 0.96f);
        scene.Put("people/peasant", 166f, 196f, 0.92f, flip: true);
        scene.Put("things/chest", 250f, 196f, 0.56f);
    }

    private static void TownGate(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(140, Rgb(0xA8A46C));
        scene.Put("motifs/town-wall", 96f, 150f, 0.8f, hasShadow: false);
        scene.Put("motifs/town-wall", 284f, 150f, 0.8f, hasShadow: false);
        scene.Put("motifs/town-wall", 14f, 150f, 0.8f, hasShadow: false);
        scene.Put("motifs/gatehouse", 192f, 154f, 1.2f);
        scene.Road(192, 152, Rgb(0xD9C498));
        scene.Put("people/rider", 66f, 198f, 0.7f);
        scene.Put("people/merchant", 176f, 194f, 0.9f, flip: true);
        scene.Put("people/guard", 236f, 190f, 0.84f, flip: true);
        scene.Put("people/woman", 274f, 196f, 0.86f, flip: true);
    }

    private static void GiftGiving(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB4A088), Rgb(0xB09470), 128);
        scene.Put("things/window-hall", 150f, 110f, 0.76f, hasShadow: false);
        scene.Pillar(22, 18, 146, Rgb(0xC6B393));
        scene.Pillar(278, 18, 146, Rgb(0xC6B393));
        scene.Carpet(150, 152, 110, Rgb(0x35536F));
        scene.Put("people/lord", 64f, 190f, 1.06f);
        scene.Put("people/boy", 112f, 194f, 0.8f);
        scene.Put("motifs/gift", 154f, 194f, 0.44f);
        scene.Put("people/duke", 208f, 192f, 1.08f, flip: true);
        scene.Put("people/dame", 250f, 188f, 1f, flip: true);
        scene.Beam(150, 40, 32, 154, 190, 90, Rgb(0xFFE6B0, 90));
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
        scene.Put("people/monk", 208f, 150f, 0.44f, haze: Rgb(0xE2C8A0, 50));
        scene.Put("people/mother", 178f, 168f, 0.64f, haze: Rgb(0xE2C8A0, 30));
        scene.Put("people/whisperer", 128f, 190f, 0.94f);
        scene.Line("M148 190V96", Rgb(0x6B4A2E), 2);
        scene.Put("people/peasant", 66f, 198f, 1.02f);
        scene.Line("M86 198V98", Rgb(0x6B4A2E), 2);
        scene.Put("motifs/milestone", 266f, 194f, 0.36f);
        scene.Put("things/bush", 14f, 204f, 0.7f);
    }

    private static void WaysideSpring(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Row(["things/oak", "things/pine"], 10, 292, 7, 128, 0.56f, Rgb(0xDCD7A8, 110));
        scene.Ground(124, Rgb(0x8FA464));
        scene.Put("things/oak", 258f, 166f, 1.04f);
        scene.Put("motifs/shrine", 192f, 170f, 0.9f);
        scene.Fill("M150 184Q160 172 204 174T250 186Q236 198 196 197T150 184Z", Rgb(0x8FB8BC), 0.8f);
        scene.Put("things/candle", 166f, 172f, 0.36f, hasShadow: false);
        scene.Put("things/candle", 218f, 172f, 0.3f, hasShadow: false);
        scene.Put("people/lady-praying", 116f, 192f, 0.98f);
        scene.Put("people/peasant", 58f, 194f, 0.98f);
        scene.Glow(192, 124, 44, Rgb(0xFFE0A0, 120));
    }

    private static void HouseOfRetreat(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB8AC96), Rgb(0xA4947A), 134);
        scene.Vault(Rgb(0xC2B69E));
        scene.Put("things/casement", 150f, 88f, 0.76f, hasShadow: false);
        scene.Pillar(70, 14, 144, Rgb(0xC8BCA4));
        scene.Pillar(230, 14, 144, Rgb(0xC8BCA4));
        scene.Put("motifs/bell", 270f, 72f, 0.28f, hasShadow: false);
        scene.Put("things/straw", 264f, 170f, 0.5f, hasShadow: false);
        scene.Put("motifs/jug", 28f, 176f, 0.26f);
        scene.Put("people/monk-lantern", 108f, 192f, 1.08f);
        scene.Put("people/petitioner", 184f, 192f, 1.04f, flip: true);
        scene.Shade(Rgb(0xD8CCC8));
        scene.Beam(150, 46, 28, 176, 190, 80, Rgb(0xFFEBC4, 90));
        scene.Glow(126, 146, 44, Rgb(0xFFC878, 120));
    }

    private static void PreachersSetOut(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Row(["things/house", "things/house-straw", "things/house-tall"], 150, 290, 4, 132, 0.66f, Rgb(0xEBD9B0, 60));
        scene.Ground(130, Rgb(0xB7AA78), false);
        scene.Put("things/oak", 34f, 158f, 1.04f);
        scene.Put("things/barrel", 88f, 194f, 0.9f);
        scene.Put("people/monk", 88f, 155f, 0.96f, hasShadow: false);
        scene.Row(["people/peasant", "people/mother", "people/merchant", "people/woman"], 172, 286, 4, 170, 0.74f, Rgb(0xEBD9B0, 30), flip: true);
        scene.Put("people/petitioner", 164f, 196f, 0.92f, flip: true);
        scene.Put("people/boy", 214f, 196f, 0.64f, flip: true);
        scene.Put("people/dame", 258f, 198f, 0.94f, flip: true);
    }

    private static void Causeway(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x8CA6BC), Rgb(0xDCD6C8), Rgb(0xF4DCB8));
        scene.Clouds(4, 20, 56, Rgb(0xFFF6E6, 180));
        scene.Hills(104, 8, Rgb(0xA0B0A0));
        scene.Row(["things/willow", "things/pine"], 130, 296, 5, 114, 0.34f, Rgb(0xC8D0C0, 110));
        scene.Water(112, Rgb(0x8CB0B8), 0.4f);
        scene.Put("people/lady", 208f, 156f, 0.72f, flip: true, hasShadow: false);
        scene.Waves(152, 162, Rgb(0x8CB0B8), 0.4f);
        scene.Put("hunt/heron", 272f, 150f, 0.3f, flip: true, hasShadow: false);
        scene.Fill("M-4 204V150C40 150 90 166 130 184S170 200 180 204Z", Rgb(0x8FA662), 0.8f);
        scene.Put("people/monk", 30f, 178f, 0.82f);
        scene.Put("people/lord", 88f, 194f, 1.02f);
        scene.Mist(112, 30, Rgb(0xF0EEE0, 90));
    }
}
