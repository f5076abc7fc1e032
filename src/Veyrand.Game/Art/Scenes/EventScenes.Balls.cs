/*
 * Paints pictures of dances on the SceneCanvas it is given, with two helpers shared among them.
 * Ballroom lays the wall, windows and musicians' gallery and has to run first, since later calls
 * paint over it. BallLight hangs the chandeliers, tints what is there and adds glows, so it
 * follows the figures. Between the two come the smaller dancers at the back and then the larger
 * ones with their feet near y 190. SilentFiddlers, YardDance and LastCandle do without one or both
 * helpers, so a change to a helper doesn't reach them all.
 */
namespace Veyrand.Game.Art;

/// <content>Dances, with and without masks.</content>
public static partial class EventScenes
{
    private static void Ballroom(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xA48880), Rgb(0xA88460), 134);
        scene.Put("things/window-hall", 28, 122, 0.56f, hasShadow: false);
        scene.Put("things/window-hall", 272, 122, 0.56f, hasShadow: false);
        scene.Shape("M112 40h76v40h-76Z", Rgb(0x4A3038));
        scene.Put("people/fiddler", 132, 94, 0.48f, hasShadow: false);
        scene.Put("people/piper", 168, 94, 0.48f, flip: true, hasShadow: false);
        // The gallery front spans y 76 to 96 and is painted after the musicians, whose feet are at
        // 94, so they seem to stand behind it. The dark recess has to come before them for the
        // same reason. Garlands go on last, 22 units either side of the middle at x 150.
        scene.Shape("M106 76h88v14l-8 6h-72l-8-6Z", Rgb(0x9B7148));
        scene.Put("things/garland", 128, 90, 0.52f, hasShadow: false);
        scene.Put("things/garland", 172, 90, 0.52f, hasShadow: false);
    }

    /// <summary>
    /// Call this after the figures: anything painted later misses the tint. The glows follow the
    /// tint so that it doesn't dull them, and share their x with the chandeliers, 78 and 222, which
    /// mirror each other about x 150.
    /// </summary>
    private static void BallLight(SceneCanvas scene)
    {
        scene.Put("things/chandelier", 78, 76, 0.7f, hasShadow: false);
        scene.Put("things/chandelier", 222, 76, 0.7f, hasShadow: false);
        scene.Shade(Rgb(0xF0D4BC));
        scene.Glow(78, 68, 70, Rgb(0xFFC878, 130));
        scene.Glow(222, 68, 70, Rgb(0xFFC878, 130));
    }

    private static void BallOpening(SceneCanvas scene)
    {
        Ballroom(scene);
        // The two crowds keep to x 14 to 84 and 216 to 288, leaving the middle clear for the pair
        // at 116 and 186. The right-hand crowd is flipped to face the left one.
        scene.Crowd(Cast.Courtiers, Pose.Rest, 14, 84, 4, 160, 0.74f, haze: Gloom);
        scene.Crowd(Cast.Courtiers, Pose.Rest, 216, 288, 4, 160, 0.74f, flip: true, haze: Gloom);
        scene.Person(Cast.Player, Pose.Offer.Bent, 116, 190, 1.06f);
        scene.Put("people/dowager", 186, 190, 1.04f, flip: true);
        BallLight(scene);
    }

    private static void BallDance(SceneCanvas scene)
    {
        Ballroom(scene);
        scene.Put("people/dancer-dame", 28, 160, 0.74f, haze: Gloom);
        scene.Put("people/dancer-groom", 66, 160, 0.74f, flip: true, haze: Gloom);
        scene.Put("people/dancer-lord", 232, 160, 0.74f, haze: Gloom);
        scene.Put("people/dancer-dame", 272, 160, 0.74f, flip: true, haze: Gloom);
        scene.Put("people/dancer-lord", 126, 190, 1.08f);
        scene.Put("people/dancer-lady", 172, 190, 1.08f, flip: true);
        BallLight(scene);
    }

    private static void PromisedDance(SceneCanvas scene)
    {
        Ballroom(scene);
        scene.Crowd(Cast.Courtiers, Pose.Talk, 18, 52, 2, 156, 0.7f, haze: Gloom);
        scene.Put("people/dancer-lord", 84, 190, 1.06f);
        scene.Put("people/dancer-lady", 130, 190, 1.06f, flip: true);
        scene.Person(Cast.OldLord, Pose.Hold.Bent.Walking, 246, 186, 1.02f, flip: true, holds: "things/walking-staff");
        BallLight(scene);
    }

    private static void SpiltPearls(SceneCanvas scene)
    {
        Ballroom(scene);
        scene.Put("people/dancer-dame", 36, 162, 0.76f, haze: Gloom);
        scene.Put("people/dancer-lord", 264, 162, 0.76f, flip: true, haze: Gloom);
        scene.Person(Cast.Player, Pose.Shrug.Sad, 116, 186, 1.06f);
        scene.Person(Cast.Sweetheart, Pose.Weep, 178, 186, 1.06f, flip: true);
        // Each pearl is two half circles of radius 2 that start at its left edge, so M146 180
        // gives a pearl centred on 148 by 180. There are five here and five in the next shape. The
        // strings are cut in the middle of an arc, and the space at the end of the first piece
        // keeps two numbers from running together and spoiling the path.
        scene.Shape(
            "M146 180a2 2 0 1 0 4 0a2 2 0 1 0 -4 0ZM154 187a2 2 0 1 0 4 0a2 2 0 1 0 -4 0ZM137 188a2 2 0 1 0 4 0a2 2 0 1 0 -4 0ZM204 186a2 2 " +
            "0 1 0 4 0a2 2 0 1 0 -4 0ZM220 178a2 2 0 1 0 4 0a2 2 0 1 0 -4 0Z",
            Rgb(0xFFFAEE));
        scene.Shape(
            "M82 184a2 2 0 1 0 4 0a2 2 0 1 0 -4 0ZM64 178a2 2 0 1 0 4 0a2 2 0 1 0 -4 0ZM158 150a2 2 0 1 0 4 0a2 2 0 1 0 -4 0ZM152 166a2 2 0 " +
            "1 0 4 0a2 2 0 1 0 -4 0ZM238 188a2 2 0 1 0 4 0a2 2 0 1 0 -4 0Z",
            Rgb(0xFFFAEE));
        BallLight(scene);
    }

    private static void LongTrain(SceneCanvas scene)
    {
        Ballroom(scene);
        scene.Person(Cast.Dame, Pose.Whisper, 26, 164, 0.8f);
        scene.Person(Cast.Damsel, Pose.Point.Angry, 62, 164, 0.8f);
        scene.Put("people/lady-train", 160, 190, 1.12f);
        // The dog and the tipped stool are painted after the lady so that they lie on top of her
        // train. The dog casts no shadow because it rests on cloth and not on the floor.
        scene.Put("things/sitting-dog", 110, 184, 0.5f, hasShadow: false);
        scene.PutAslant("things/stool", 140, 178, 0.8f, 40);
        scene.Put("people/dancer-lord", 268, 190, 1.06f, flip: true);
        scene.Person(Cast.Boy, Pose.Cheer.OnGround.Shouting, 44, 190, 1.1f);
        BallLight(scene);
    }

    private static void Wallflowers(SceneCanvas scene)
    {
        Ballroom(scene);
        // The bench goes first so that the three sitters, whose feet are two units lower at 186,
        // cover it.
        scene.Put("things/bench", 76, 184, 1.3f);
        scene.Person(Cast.Damsel, Pose.Folded.Seated, 32, 186, 1);
        scene.Person(Cast.Dame, Pose.Rest.Seated.Sad, 72, 186, 1);
        scene.Person(Cast.Widow, Pose.Think.Seated, 112, 186, 1);
        scene.Person(Cast.Player, Pose.Think, 186, 190, 1.06f, flip: true);
        scene.Person(Cast.Youth, Pose.Talk, 244, 176, 0.9f);
        scene.Person(Cast.Baron, Pose.Talk, 280, 176, 0.9f, flip: true);
        BallLight(scene);
    }

    private static void SilentFiddlers(SceneCanvas scene)
    {
        // The room is laid out here and not by Ballroom because this gallery is larger and has no
        // garlands. Its recess is 88 wide and 60 high against 76 by 40. The wall colours and
        // windows repeat Ballroom's, so a change there needs the same change here.
        scene.Hall(Rgb(0xA48880), Rgb(0xA88460), 134);
        scene.Put("things/window-hall", 28, 122, 0.56f, hasShadow: false);
        scene.Put("things/window-hall", 272, 122, 0.56f, hasShadow: false);
        scene.Fill("M106 40h88v60h-88Z", Rgb(0x4A3038));
        scene.Person(Cast.Minstrel, Pose.Folded.Angry, 124, 110, 0.62f);
        scene.Person(Cast.Minstrel, Pose.Offer, 172, 110, 0.62f, flip: true);
        // The rail reaches y 114 and hides the minstrels' feet at 110. The cord and the vessel
        // come after it, so they hang in front: the cord drops at x 154 to y 128, where the
        // vessel, 16 wide from x 146, is centred on it.
        scene.Shape("M100 90h100v24h-100Z", Rgb(0x9B7148));
        scene.Line("M154 78V128", Rgb(0x3A2516), 0.6f);
        scene.Shape("M146 128h16q-1 9-8 9t-8-9Z", Rgb(0x9C3B3E));
        scene.Person(Cast.Lord, Pose.Lift.Up, 44, 190, 1.02f);
        scene.Person(Cast.Lady, Pose.Cheer.Up, 90, 190, 1.02f);
        scene.Person(Cast.Dame, Pose.Lift.Up, 212, 190, 1.02f, flip: true);
        scene.Person(Cast.Baron, Pose.Shrug.Up, 258, 190, 1.02f, flip: true);
        BallLight(scene);
    }

    private static void OldDancer(SceneCanvas scene)
    {
        Ballroom(scene);
        scene.Crowd(Cast.Courtiers, Pose.Pray.Glad, 14, 70, 3, 168, 0.82f);
        scene.Person(Cast.Physician, Pose.Offer, 250, 182, 0.98f, flip: true);
        scene.Put("people/dancer-old", 132, 190, 1.1f);
        scene.Person(Cast.Girl, Pose.Cheer.Running.Glad, 184, 190, 1.15f, flip: true);
        // The same staff that the old lord leans on in PromisedDance, here tilted by 84 so that it
        // lies almost flat on the floor.
        scene.PutAslant("things/walking-staff", 30, 188, 0.6f, 84);
        BallLight(scene);
    }

    private static void YardDance(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x8E8490), Rgb(0x7A7468), 150);
        scene.Fill("M48 60h52v44h-52ZM200 60h52v44h-52Z", Rgb(0xFFD98A));
        scene.Put("people/dancer-lord", 74, 104, 0.42f, haze: Rgb(0x7A4A2A, 200), hasShadow: false);
        scene.Put("people/dancer-lady", 226, 104, 0.42f, flip: true, haze: Rgb(0x7A4A2A, 200), hasShadow: false);
        // The frames trace the same path as the lit panes and are painted after the dancers, who
        // then appear to be inside. Keep the two paths identical. Each pane is 52 wide, so the
        // dancers and the later glows sit at its middle, 48 + 26 = 74 and 200 + 26 = 226.
        scene.Pole("M48 60h52v44h-52ZM200 60h52v44h-52Z", Rgb(0x6B4B34), 2.4f);
        scene.Put("things/door", 150, 152, 0.86f, hasShadow: false);
        scene.Put("people/dancer-groom", 54, 190, 0.88f);
        scene.Put("people/dancer-maid", 102, 190, 0.88f, flip: true);
        scene.Person(Cast.Urchin, Pose.Whisper, 166, 168, 1, flip: true);
        scene.Put("people/dancer-maid", 204, 190, 0.88f);
        scene.Person(Cast.Cook, Pose.Cheer.Running.Glad, 254, 190, 0.88f, flip: true);
        scene.Shade(Rgb(0x9CA4CC));
        scene.Glow(74, 92, 100, Rgb(0xFFB860, 170));
        scene.Glow(226, 92, 100, Rgb(0xFFB860, 170));
    }

    private static void LastCandle(SceneCanvas scene)
    {
        Ballroom(scene);
        scene.Put("people/sit-dozer", 262, 170, 0.86f, flip: true);
        scene.Person(Cast.Dame, Pose.Rest.OnGround.Asleep, 34, 184, 1);
        scene.Person(Cast.Lord, Pose.Talk.OnGround, 86, 190, 1.08f);
        scene.Person(Cast.Lady, Pose.Think.OnGround, 212, 190, 1.08f, flip: true);
        scene.Put("things/stool", 150, 188, 1);
        scene.Put("things/candle", 150, 164, 0.5f, hasShadow: false);
        scene.Put("motifs/boot", 268, 190, 0.16f);
        // BallLight is left out because its two chandeliers would light the room. A darker tint
        // and a single glow above the candle at x 150 take its place, so candle, stool and glow
        // must share that x.
        scene.Shade(Rgb(0x8C84A8));
        scene.Glow(150, 146, 110, Rgb(0xFFB860, 210));
    }

    private static void Masquerade(SceneCanvas scene)
    {
        Ballroom(scene);
        scene.Put("people/mask-owl", 24, 166, 0.8f, haze: Gloom);
        scene.Put("people/mask-heron", 278, 166, 0.8f, flip: true, haze: Gloom);
        scene.Put("people/mask-lady", 70, 188, 1.02f);
        scene.Put("people/mask-sun", 128, 190, 1.08f);
        scene.Put("people/mask-wolf", 192, 190, 1.04f, flip: true);
        scene.Put("people/mask-wolf", 236, 188, 1.04f, flip: true);
        BallLight(scene);
    }

    private static void HeronAndOwl(SceneCanvas scene)
    {
        Ballroom(scene);
        scene.Put("people/mask-wolf", 24, 160, 0.72f, haze: Gloom);
        scene.Put("people/mask-lady", 58, 160, 0.72f, flip: true, haze: Gloom);
        scene.Put("people/mask-sun", 276, 160, 0.72f, flip: true, haze: Gloom);
        // This pair stands at the back in Masquerade. Here they come forward at 1.12 while the
        // other masks shrink to 0.72 behind them.
        scene.Put("people/mask-heron", 110, 190, 1.12f);
        scene.Put("people/mask-owl", 198, 190, 1.12f, flip: true);
        BallLight(scene);
    }

    private static void TheDouble(SceneCanvas scene)
    {
        Ballroom(scene);
        scene.Put("people/mask-heron", 20, 164, 0.78f, haze: Gloom);
        scene.Person(Cast.Player, Pose.Point.Shouting, 66, 190, 1.08f);
        // The player is drawn twice with the same height and foot line, so pose, place and the
        // parchment are what tell the two apart.
        scene.Person(Cast.Player, Pose.Offer.Glad, 172, 190, 1.08f, holds: "things/parchment");
        scene.Put("people/mask-lady", 228, 188, 1.02f, flip: true);
        scene.Put("people/mask-wolf", 268, 188, 1.02f, flip: true);
        BallLight(scene);
    }

    private static void WildMen(SceneCanvas scene)
    {
        Ballroom(scene);
        scene.Put("people/wild-man", 110, 188, 1);
        scene.Put("people/wild-man", 152, 190, 1.04f, flip: true);
        scene.Put("people/wild-man", 194, 188, 1);
        // The chain hangs in two loops, from x 116 to 148 and on to 188, each sagging 6 units,
        // half the 12 given to its control point. It is painted over the three men at 110, 152 and
        // 194, so moving one of them means redrawing it.
        scene.Line("M116 140q16 12 32 0q20 12 40 0", Rgb(0x5C5A62), 1.4f);
        scene.Put("people/torch-bearer", 254, 190, 1.06f, flip: true);
        scene.Person(Cast.Player, Pose.Point.Running.Shouting, 42, 190, 1.04f);
        BallLight(scene);
        // Added after BallLight so that the tint doesn't dim the torch. It lies 18 units left of
        // its bearer at 254, who is flipped.
        scene.Glow(236, 90, 50, Rgb(0xFFB860, 170));
    }
}
