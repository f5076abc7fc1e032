/*
 * Paints scenes of disaster and its aftermath, mostly by calling a shared backdrop such as
 * TownOnFire, Windfall or Snowbound and then adding props and people to the same SceneCanvas.
 * Where a scene calls MeltSnow or KeepSeason, that comes before the backdrop. Things behind are
 * drawn before things in front, since later calls cover earlier ones. Whole-picture effects such
 * as Shade and Snowfall come towards the end, so that they fall on the figures too. The canvas is
 * the only state passed between the calls.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes from the course of floods, famines, fires and storms.</content>
public static partial class EventScenes
{
    private static void Flotsam(SceneCanvas scene)
    {
        // Comes before Riverbank so that the choice about snow is already made when the backdrop
        // is drawn.
        scene.MeltSnow();
        Riverbank(scene);
        scene.PutAslant("things/barrel", 130, 184, 0.7f, 70);
        scene.PutAslant("things/hive", 168, 186, 0.9f, -20);
        scene.PutAslant("things/chair", 200, 188, 0.8f, 50);
        // Half scale and y 150 put this crate far out, while the other three pieces lie near at y
        // 184 to 188. The last argument is the tilt, different for each so that nothing looks
        // neatly stacked.
        scene.PutAslant("things/crate", 190, 150, 0.5f, 20);
        scene.Person(Cast.Steward, Pose.Hold, 80, 190, 1.04f, holds: "things/parchment");
        scene.Person(Cast.Goodwife, Pose.Whisper.Angry, 46, 190, 1);
        scene.Person(Cast.Peasant, Pose.Point, 262, 190, 1.02f, flip: true);
        scene.Shade(Rgb(0xD8D8DC));
    }

    private static void SeedCorn(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xA89478), Rgb(0x86704E), 140);
        scene.Put("things/doorway", 250, 144, 0.86f, hasShadow: false);
        // Drawn before the woman and at the same x, 96, so that her seated figure rests on the
        // sack. Move one and the other must follow.
        scene.Put("things/sack", 96, 190, 1.1f);
        scene.Person(Cast.Goodwife, Pose.Folded.Seated.Angry, 96, 184, 1);
        scene.Person(Cast.Urchin, Pose.Rest.Sad, 48, 190, 1.1f);
        scene.Put("things/basket", 146, 192, 1);
        scene.Person(Cast.Steward, Pose.Point, 206, 188, 1.04f, flip: true);
        scene.Person(Cast.Guard, Pose.Hold, 256, 186, 1, flip: true, holds: "things/pike-staff");
        scene.Shade(Rgb(0xD4C8CC));
    }

    private static void Poachers(SceneCanvas scene)
    {
        scene.MeltSnow();
        Forest(scene);
        scene.Put("hunt/roe", 150, 146, 0.4f, haze: Distance);
        scene.Person(Cast.Baron, Pose.Hold.Angry, 70, 190, 1.05f, holds: "things/pike-staff");
        scene.Person(Cast.Pauper, Pose.Rest.Sad, 150, 190, 1, flip: true);
        scene.Person(Cast.Urchin, Pose.Rest.Sad, 192, 192, 1.1f, flip: true);
        scene.Person(Cast.Farmhand, Pose.Rest.Sad, 232, 190, 1, flip: true);
        // One rope joins the captives: it starts at x 88 beside the Baron and has its joints at
        // 150, 192 and 232, the x of each prisoner. It follows the figures so that it lies over
        // them.
        scene.Pole("M88 136Q120 156 150 142Q172 166 192 160Q214 160 232 142", Rgb(0xC9AC7C), 1);
    }

    private static void HungryAtTheGate(SceneCanvas scene)
    {
        BeforeTheGate(scene);
        // The far group goes first, smaller, higher and hazed with Gloom; the near group at y 190
        // and full scale can then overlap it.
        scene.Crowd(Cast.Poor, Pose.Rest.Sad, 14, 130, 6, 160, 0.66f, haze: Gloom);
        scene.Crowd(Cast.Poor, Pose.Think.OnGround.Sad, 24, 150, 4, 190, 1);
        scene.Person(Cast.Urchin, Pose.Offer, 190, 192, 1.1f);
        scene.Person(Cast.Guard, Pose.Hold.Sad, 250, 188, 1.04f, flip: true, holds: "things/pike-staff");
        scene.Shade(Rgb(0xD8CCD0));
    }

    private static void StoppedWagons(SceneCanvas scene)
    {
        Parched(scene);
        scene.Put("things/cart", 70, 184, 0.95f);
        // The sacks sit at y 146, well above the cart's own y of 184, so that they appear loaded
        // on it. Shifting the cart means shifting this row as well.
        scene.Row(["things/sack"], 20, 80, 3, 146, 0.9f);
        scene.Person(Cast.Captain, Pose.Shrug, 150, 188, 1.04f);
        scene.Person(Cast.Goodwife, Pose.Rest.Lying, 230, 192, 0.9f, flip: true);
        scene.Person(Cast.Crone, Pose.Folded.OnGround.Angry, 226, 168, 0.86f, flip: true);
        scene.Person(Cast.Maid, Pose.Folded.OnGround.Angry, 272, 166, 0.84f, flip: true);
    }

    private static void FirstGreen(SceneCanvas scene)
    {
        scene.KeepSeason();
        Meadow(scene);
        // The rainbow is three half ellipses around the same centre, x 160. The radius drops 100,
        // 97, 94 while the start moves 60, 63, 66, and the step of 3 equals the stroke width, so
        // the bands touch without a gap.
        scene.Line("M60 126a100 76 0 0 1 200 0", Rgb(0xF0A090, 110), 3);
        scene.Line("M63 126a97 73 0 0 1 194 0", Rgb(0xF8E898, 110), 3);
        scene.Line("M66 126a94 70 0 0 1 188 0", Rgb(0x98C8D8, 110), 3);
        scene.Row(["things/reeds"], 10, 290, 14, 156, 0.3f);
        scene.Person(Cast.Peasant, Pose.Offer.Glad, 110, 190, 1.04f, holds: "motifs/bread");
        scene.Person(Cast.Goodwife, Pose.Cheer.Glad.Up, 176, 190, 1, flip: true);
        scene.Person(Cast.Urchin, Pose.Cheer.Glad, 216, 192, 1.05f, flip: true);
        scene.Rain(50, 0.1f, Rgb(0xFFFFFF, 110));
    }

    private static void GaolOnFire(SceneCanvas scene)
    {
        // TownOnFire scenes end in the same warm Shade colour, here and in TempleOnFire,
        // MobAndPedlar and BucketChain. Change it in all four to keep the fire's light alike.
        TownOnFire(scene);
        scene.Put("things/blaze", 220, 70, 0.8f, hasShadow: false);
        // Battlements: tops 14 wide at y 60 alternate with gaps 12 wide at y 68, and the last top
        // is 24 wide to reach 304, past the edge. The blaze at 220 was drawn before this wall, so
        // its flames rise from behind.
        scene.Shape("M176 172V60h14v8h12v-8h14v8h12v-8h14v8h12v-8h14v8h12v-8h24V172Z", Rgb(0x9A8474));
        scene.Put("things/cell-door", 210, 172, 0.8f, hasShadow: false);
        scene.Put("things/bars", 268, 140, 0.56f, hasShadow: false);
        scene.Put("things/blaze", 280, 64, 0.7f, hasShadow: false);
        scene.Person(Cast.Guard, Pose.Hold.Sad, 130, 190, 1.06f, holds: "motifs/key");
        scene.Person(Cast.Goodwife, Pose.Pray.Shouting, 66, 190, 1);
        scene.Shade(Rgb(0xF4CCB0));
    }

    private static void TempleOnFire(SceneCanvas scene)
    {
        TownOnFire(scene);
        scene.Put("things/blaze", 130, 92, 1, hasShadow: false);
        scene.Put("things/blaze", 176, 92, 0.9f, hasShadow: false);
        // The temple covers the foot of both blazes above, which makes the fire seem to stand
        // behind its roof.
        scene.Put("things/temple", 150, 156, 0.95f, haze: Rgb(0x5A2418, 70), hasShadow: false);
        scene.Line("M170 104V150Q180 170 150 194", Rgb(0xFFE08A), 1.6f);
        scene.Person(Cast.Brother, Pose.Rest.Running, 90, 190, 1);
        scene.Person(Cast.Priest, Pose.Point.Shouting, 40, 190, 1);
        scene.Person(Cast.Clerk, Pose.Cheer.Shouting, 246, 190, 1);
        scene.Shade(Rgb(0xF4CCB0));
    }

    private static void MobAndPedlar(SceneCanvas scene)
    {
        TownOnFire(scene);
        scene.Person(Cast.Peasant, Pose.Point.Shouting, 90, 190, 1.04f);
        scene.Person(Cast.Craftsman, Pose.Raise.Angry, 40, 190, 1.04f);
        scene.Person(Cast.Merchant, Pose.Pray.Kneeling.Sad, 156, 190, 1.04f, flip: true);
        scene.Put("things/basket", 192, 192, 1.2f);
        scene.Person(Cast.Farmhand, Pose.Point.Angry, 238, 190, 1.04f, flip: true);
        scene.Put("things/bucket", 276, 192, 1.1f);
        scene.Shade(Rgb(0xF4CCB0));
    }

    private static void BucketChain(SceneCanvas scene)
    {
        TownOnFire(scene);
        scene.Person(Cast.Goodwife, Pose.Offer, 30, 190, 1, holds: "things/bucket");
        scene.Person(Cast.Peasant, Pose.Offer, 88, 190, 1.02f, holds: "things/bucket");
        scene.Person(Cast.Maid, Pose.Offer.Sad, 146, 190, 0.98f, holds: "things/bucket");
        // Last in the line, this figure lifts where the others hand on. The two strokes of water
        // start at x 240, to his right, only 4 apart, and spread to 12 apart at their ends.
        scene.Person(Cast.Craftsman, Pose.Lift.Walking, 210, 190, 1.04f, holds: "things/bucket");
        scene.Line("M240 122Q262 100 284 112M240 126Q262 110 278 124", Rgb(0xB8DCF0), 2);
        scene.Shade(Rgb(0xF4CCB0));
    }

    private static void FallenHouse(SceneCanvas scene)
    {
        Windfall(scene);
        scene.Shape("M130 184L160 136L250 150L270 184Z", Rgb(0xA8604A));
        // Beams go over the fallen roof and reach beyond its outline, as at 120, 186 against a
        // roof corner at 130, 184. The boulders then cover the lower edge.
        scene.Pole("M120 186L200 124M170 188L262 132M220 188L186 140", Rgb(0x6B4B34), 4);
        scene.Row(["things/boulder"], 140, 270, 4, 192, 0.7f);
        scene.Person(Cast.Peasant, Pose.Whisper.Kneeling, 96, 190, 1.04f);
        scene.Person(Cast.Goodwife, Pose.Pray.Sad, 40, 190, 1);
    }

    private static void FallenOaks(SceneCanvas scene)
    {
        Windfall(scene);
        scene.PutAslant("things/oak", 90, 160, 0.7f, 84);
        scene.Put("things/log", 170, 182, 1.2f);
        scene.Put("things/stump", 100, 190, 1.1f);
        scene.Person(Cast.Trader, Pose.Hold, 44, 190, 1.04f, holds: "motifs/purse");
        scene.Person(Cast.Goodwife, Pose.Pray.Sad, 246, 190, 1, flip: true);
        scene.Person(Cast.Urchin, Pose.Rest, 280, 192, 1, flip: true);
    }

    private static void OneHouseLeft(SceneCanvas scene)
    {
        Windfall(scene);
        scene.Put("things/house-straw", 70, 168, 1.2f);
        // The first two beams cross near 190, 139 as a broken frame. They come before the people
        // so that nobody is struck through by a line.
        scene.Pole("M170 150l30 -16M184 134l22 18M250 152l30 -8", Rgb(0x6B4B34), 3);
        scene.Person(Cast.Crone, Pose.Shrug, 116, 190, 1);
        scene.Person(Cast.Peasant, Pose.Point.Angry, 196, 190, 1.02f, flip: true);
        scene.Person(Cast.Goodwife, Pose.Whisper, 240, 190, 1, flip: true);
        scene.Person(Cast.Craftsman, Pose.Folded.Angry, 278, 190, 1.02f, flip: true);
    }

    private static void RainingSheaves(SceneCanvas scene)
    {
        scene.KeepSeason();
        Windfall(scene);
        scene.Put("things/temple", 60, 146, 0.7f);
        // At y 84 and 110 the sheaves hang in the air, tilted opposite ways as if tumbling, while
        // the haystack stands on the ground at y 186.
        scene.PutAslant("motifs/sheaf", 130, 84, 0.2f, 40);
        scene.PutAslant("motifs/sheaf", 160, 110, 0.22f, -50);
        scene.Put("things/haystack", 130, 186, 1);
        scene.Person(Cast.Brother, Pose.Cheer.Glad, 76, 190, 1);
        scene.Person(Cast.Priest, Pose.Pray.Glad, 32, 190, 1);
        scene.Person(Cast.Peasant, Pose.Hold.Angry, 216, 190, 1.02f, flip: true, holds: "things/pitchfork");
        scene.Person(Cast.Goodwife, Pose.Hold.Angry, 266, 190, 1, flip: true, holds: "things/sack");
    }

    private static void WolvesInTheSnow(SceneCanvas scene)
    {
        Snowbound(scene);
        scene.Put("things/house-lit", 60, 156, 1.05f);
        scene.Put("things/house-straw", 240, 144, 0.7f, haze: Gloom);
        scene.Put("hunt/wolf", 170, 188, 0.66f, flip: true);
        scene.Put("hunt/wolf", 250, 178, 0.5f, flip: true);
        scene.Put("hunt/wolf", 160, 150, 0.34f, flip: true, haze: Gloom);
        scene.Put("things/bucket", 90, 186, 1);
        scene.Shade(Rgb(0xC0C4E4));
        // The window light follows Shade so that the cold tint does not dull it, and Snowfall
        // stays last so that flakes pass in front of the light and the wolves.
        scene.Glow(82, 130, 40, Rgb(0xFFC070, 150));
        Snowfall(scene);
    }

    private static void FrozenMill(SceneCanvas scene)
    {
        Snowbound(scene);
        scene.Blot(200, 164, 110, 12, Rgb(0xB4D0E4), 1);
        scene.Put("motifs/watermill", 210, 166, 1, haze: Rgb(0xDCE8F8, 70));
        // Three icicles hang from y 140, with lengths 18, 24 and 14. The path returns to 140 after
        // each point, so the closing edge is a straight top.
        scene.Fill("M166 140l3 18l3 -18l3 24l3 -24l4 14l3 -14Z", Rgb(0xF4FAFF));
        scene.Row(["things/sack"], 110, 150, 2, 190, 1);
        scene.Person(Cast.Peasant, Pose.Shrug.Sad, 66, 190, 1.04f);
        scene.Person(Cast.Goodwife, Pose.Folded.Sad, 26, 190, 1);
        Snowfall(scene);
    }

    private static void FrozenGrove(SceneCanvas scene)
    {
        Snowbound(scene);
        scene.Put("things/bare-tree", 210, 188, 1.4f);
        scene.Person(Cast.Hermit, Pose.Shrug.Angry, 208, 190, 1, flip: true, haze: Rgb(0x90B0E0, 50));
        // Two cords run from x 196 to 220, centred on 208 where the Hermit stands before the tree.
        // They have to follow him, or he would hide what binds him.
        scene.Pole("M196 136h24M196 141h24", Rgb(0xC9AC7C), 1.2f);
        scene.Person(Cast.Peasant, Pose.Hold, 110, 190, 1.04f, holds: "things/woodaxe");
        scene.Person(Cast.Craftsman, Pose.Hold.Sad, 58, 190, 1.02f, holds: "things/woodaxe");
        Snowfall(scene);
    }

    private static void BuriedVillage(SceneCanvas scene)
    {
        Snowbound(scene);
        scene.Shape("M90 170Q170 110 304 124V204H90Z", Rgb(0xF4F6FA));
        // Three chimney tops, each 8 wide and 10 high, are all that shows above the drift. Their
        // centres are x 180, 230 and 270, and each Smoke call starts at that x, 2 units above the
        // top; move them in pairs.
        scene.Shape("M176 134h8v10h-8ZM226 126h8v10h-8ZM266 140h8v10h-8Z", Rgb(0x8A7468));
        scene.Smoke(180, 132, 26, Rgb(0x70748A, 150));
        scene.Smoke(230, 124, 26, Rgb(0x70748A, 150));
        scene.Smoke(270, 138, 24, Rgb(0x70748A, 150));
        // A nearer, greyer drift laid after the chimneys gives the man and the dog ground of their
        // own in front of the buried houses.
        scene.Shape("M-4 166Q80 160 170 204H-4Z", Rgb(0xE0E6F0));
        scene.Person(Cast.Peasant, Pose.Hold, 56, 186, 1, holds: "things/walking-staff");
        scene.Put("things/sitting-dog", 100, 190, 0.8f);
        Snowfall(scene);
    }
}
