/*
 * Paints small tableaux of intrigue: each method takes a SceneCanvas, draws straight onto it and
 * returns nothing, and the scenes share no state. A backdrop helper such as Cellar or GreatHall
 * comes first, then props and figures from back to front, because a later call paints over an
 * earlier one. Shading and light come near the end, so that they fall on what is already there.
 * Positions are canvas units on a picture about 300 wide, with y growing downward and the floor
 * line near y 188. Figures face right unless flip is true.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes of plots, slander and a rival's tricks.</content>
public static partial class EventScenes
{
    private static void ChalkMarks(SceneCanvas scene)
    {
        Cellar(scene);
        // Four upright strokes from x 112 to 127 are crossed by a slash from 109,86 to 131,79,
        // which makes a tally of five. The box below runs from 108,100 to 138,122 and stays open
        // at the upper left, because its last stroke climbs 14 of the 22 units. The arrow starts
        // inside at x 118 and leaves through the right wall to x 152.
        scene.Line("M112 76v14M117 76v14M122 76v14M127 76v14M109 86l22 -7M108 100h30v22h-30v-14M118 112h34l-5 -4m5 4l-5 4", Rgb(0xF1E8D4), 1);
        scene.Person(Cast.Spy.AsPlayer, Pose.Raise, 84, 186, 1.05f);
        scene.Person(Cast.Plotter, Pose.Hold, 168, 188, 1.08f, flip: true, holds: "motifs/lantern");
        scene.Person(Cast.Baron, Pose.Whisper, 214, 186, 1.02f, flip: true);
        scene.Person(Cast.Rogue, Pose.Folded, 256, 190, 1.04f, flip: true);
        // The light sits 20 units left of the figure with the lantern at x 168, because a flipped
        // figure holds things out to its left. Move the two together.
        Candlelight(scene, 148, 142);
    }

    private static void StalePlot(SceneCanvas scene)
    {
        Cellar(scene);
        // This tally has three strokes and a slash, and its alpha of 90 makes it fainter than the
        // chalk in ChalkMarks, so it reads as old.
        scene.Line("M190 80v14M195 80v14M200 80v14M187 90l18 -7", Rgb(0xF1E8D4, 90), 1);
        scene.Put("motifs/web", 66, 96, 0.5f, hasShadow: false);
        // A desk's top lies about 42 units times its scale above its own y. Here 186 less 42 × 1.2
        // gives about 136, the y of the dagger and the flask. A new y or scale for the desk means
        // a new y for whatever lies on it.
        scene.Put("things/desk", 150, 186, 1.2f);
        scene.Put("things/stool", 92, 188, 1.1f);
        scene.PutAslant("things/stool", 214, 178, 1.1f, 95);
        scene.Put("motifs/dagger", 134, 136, 0.2f, hasShadow: false);
        scene.Put("motifs/flask", 166, 136, 0.22f, hasShadow: false);
        scene.Put("things/rat", 186, 192, 0.5f, flip: true);
        scene.Put("things/bars", 150, 92, 0.42f, hasShadow: false);
        // The shade dulls what has been painted so far, so the beam has to follow it to stay
        // bright. The beam then spreads from a width of 22 near the barred window to 110 at the
        // floor.
        scene.Shade(Rgb(0xB8B4CC));
        scene.Beam(150, 64, 22, 150, 184, 110, Rgb(0xE0E4F0, 100));
    }

    private static void SecretNote(SceneCanvas scene)
    {
        Study(scene);
        scene.Put("things/chair", 84, 188, 1.05f);
        // A seated figure shares its chair's y and scale and sits 2 units to the left, here 82
        // against 84. For a flipped chair the offset turns round, as with 212 against 210 in
        // TwoCups.
        scene.Person(Cast.Player, Pose.Think.Seated, 82, 188, 1.05f);
        scene.Person(Cast.Spy, Pose.Offer, 222, 188, 1.06f, flip: true, holds: "motifs/letter");
        // The desk is painted after the seated player so that it covers the lap, and the letters
        // and candle come later still so that they lie on top of it.
        scene.Put("things/desk", 148, 190, 1.1f);
        scene.Put("motifs/letter", 128, 144, 0.16f, hasShadow: false);
        scene.Put("motifs/letter", 146, 144, 0.16f, hasShadow: false);
        scene.Put("things/candle", 172, 144, 0.6f, hasShadow: false);
        // The light belongs at the flame and not at the candle's foot: a candle of scale 0.6 at y
        // 144 burns 18 units higher, at 126. At scale 0.5 the step is about 15, as in Watcher.
        Candlelight(scene, 172, 126);
    }

    private static void Watcher(SceneCanvas scene)
    {
        Solar(scene);
        // The night view is built in layers: a dark pane from x 160 to 250 and y 58 to 128, then
        // the temple with its foot on the lower edge, then the moon. The Pole call repeats the
        // same path to lay a frame over the pane's edge, so both paths must change together.
        scene.Shape("M160 58h90v70h-90Z", Rgb(0x2E3C64));
        scene.Put("things/temple", 208, 128, 0.54f, haze: Rgb(0x8890B8, 110), hasShadow: false);
        scene.Orb(176, 74, 6, Rgb(0xF2EBD0));
        scene.Pole("M160 58h90v70h-90Z", Rgb(0x6B4B34), 4);
        scene.Put("things/stool", 126, 188, 1.1f);
        scene.Person(Cast.Plotter.AsSecond, Pose.Think.Seated, 126, 188, 1.1f);
        scene.Put("things/desk", 52, 188, 0.9f);
        scene.Put("motifs/crossbow", 46, 151, 0.34f, hasShadow: false);
        scene.Put("things/candle", 74, 151, 0.5f, hasShadow: false);
        Candlelight(scene, 74, 136);
        // The moonlight starts at 204,100 with a width of 70, so it covers x 169 to 239 and stays
        // within the pane. It is painted last and falls across the seated figure.
        scene.Beam(204, 100, 70, 150, 190, 110, Rgb(0xC8D8F8, 60));
    }

    private static void BadTidings(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/chair", 86, 188, 1.05f);
        scene.Person(Cast.Player, Pose.Rest.Seated, 84, 188, 1.05f);
        scene.Person(Cast.Dame, Pose.Weep, 40, 186, 1);
        scene.Person(Cast.Envoy, Pose.Talk.Running.Shouting, 196, 188, 1.04f, flip: true);
        scene.Person(Cast.Crone, Pose.Folded, 256, 184, 0.98f, flip: true);
        scene.PutAslant("motifs/goblet", 124, 186, 0.18f, 84);
        scene.Blot(148, 188, 13, 2.4f, Rgb(0x7A1F2B, 220), 0.6f);
        scene.Shade(Rgb(0xD4CCDC));
        Sunbeam(scene, 150);
    }

    private static void ShadowOnTheWall(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/doorway", 56, 142, 0.86f, hasShadow: false);
        // This is the shadow and not a second person: the same costume, raised arm and dagger as
        // the figure at x 84, but larger, higher on the wall and flattened by a dark haze of alpha
        // 250. Change costume, arm or weapon on both calls, or the shadow no longer matches.
        scene.Person(Cast.Plotter.AsOther, Pose.Raise, 150, 150, 1.2f, holds: "motifs/dagger", haze: Rgb(0x3A3048, 250));
        scene.Put("things/tapestry", 250, 112, 0.9f, hasShadow: false);
        scene.Person(Cast.Plotter.AsOther, Pose.Raise.Walking, 84, 188, 1.04f, holds: "motifs/dagger");
        scene.Put("things/chair", 192, 188, 1.05f);
        scene.Person(Cast.Player, Pose.Hold.Seated, 190, 188, 1.05f, holds: "motifs/goblet");
        scene.Put("things/desk", 256, 190, 1);
        scene.Put("things/candle", 262, 148, 0.6f, hasShadow: false);
        Candlelight(scene, 262, 130);
        // The glow is centred on the doorway's x of 56, behind the intruder, which gives the cast
        // shadow its source of light.
        scene.Glow(56, 110, 60, Rgb(0xFFC878, 90));
    }

    private static void LooseBoard(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/tapestry", 150, 108, 0.9f, hasShadow: false);
        scene.Put("things/door", 262, 142, 0.8f, hasShadow: false);
        // The hole in the floor runs from y 174 to 190 and is wider at the front, 82 units against
        // 64, to suggest depth. The purse and letter at y 188 lie inside it. The raised board in
        // the next call starts from the hole's right edge, 180,174 to 188,190, so those corners
        // must stay equal.
        scene.Shape("M116 174H180L188 190H106Z", Rgb(0x2E2226));
        scene.Shape("M180 174L196 132L206 136L188 190Z", Rgb(0x9B7148));
        scene.Put("motifs/purse", 132, 188, 0.18f, hasShadow: false);
        scene.Put("motifs/letter", 160, 188, 0.2f, hasShadow: false);
        scene.Person(Cast.Craftsman, Pose.Offer.Kneeling, 78, 188, 1.05f, holds: "things/parchment");
        scene.Person(Cast.Steward, Pose.Hold.Bent, 226, 188, 1.04f, flip: true, holds: "motifs/lantern");
        scene.Person(Cast.Maid, Pose.Weep, 30, 186, 0.98f);
        Candlelight(scene, 196, 152);
    }

    private static void TwoCups(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/tapestry", 150, 102, 0.8f, hasShadow: false);
        scene.Put("things/chair", 90, 188, 1.05f);
        scene.Put("things/chair", 210, 188, 1.05f, flip: true);
        scene.Person(Cast.Player, Pose.Whisper.Seated, 88, 188, 1.05f);
        scene.Person(Cast.Duke.AsOther, Pose.Hold.Seated, 212, 188, 1.05f, flip: true, holds: "motifs/goblet");
        scene.Put("things/desk", 150, 190, 1);
        scene.Put("motifs/goblet", 128, 148, 0.16f, hasShadow: false);
        scene.Put("motifs/jug", 168, 148, 0.2f, hasShadow: false);
        scene.Put("things/candle", 148, 148, 0.6f, hasShadow: false);
        Candlelight(scene, 148, 130);
    }

    private static void ChairPushedBack(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/doorway", 252, 144, 0.9f, hasShadow: false);
        scene.Put("things/chair", 52, 188, 1.05f);
        scene.Person(Cast.Player, Pose.Shrug.Seated.Sad, 50, 188, 1.05f);
        scene.Put("things/desk", 116, 190, 1);
        scene.PutAslant("things/chair", 176, 188, 1, 14);
        // The figure is not flipped, so it walks right towards the doorway at x 252 with its back
        // to the seated player. The empty chair tilted by 14 degrees and the second goblet show
        // who has just left.
        scene.Person(Cast.Duke.AsOther, Pose.Rest.Walking, 236, 180, 1);
        scene.Put("motifs/goblet", 96, 148, 0.16f, hasShadow: false);
        scene.Put("motifs/goblet", 138, 148, 0.16f, hasShadow: false);
        scene.Put("things/candle", 117, 148, 0.6f, hasShadow: false);
        Candlelight(scene, 117, 130);
    }

    private static void BurningPaper(SceneCanvas scene)
    {
        Study(scene);
        scene.Person(Cast.Player, Pose.Folded, 84, 188, 1.06f);
        scene.Put("things/brazier", 160, 188, 0.9f);
        scene.Person(Cast.Duke.AsOther, Pose.Offer.Sad, 196, 188, 1.06f, flip: true, holds: "things/parchment");
        // The flame is painted after the figure holding the parchment, so that it licks over the
        // sheet, and the smoke starts 20 units above it.
        scene.Put("things/blaze", 170, 140, 0.34f, hasShadow: false);
        scene.Smoke(168, 120, 26, Rgb(0xD8D0C8, 110));
        Candlelight(scene, 162, 142);
    }

    private static void FootOfTheStairs(SceneCanvas scene)
    {
        StoneRoom(scene);
        Stairs(scene);
        scene.Person(Cast.Duke.AsOther, Pose.Rest.Lying.Asleep, 168, 188, 0.95f, flip: true);
        scene.Person(Cast.Physician, Pose.Think, 250, 188, 1.04f, flip: true);
        scene.Person(Cast.Maid, Pose.Weep, 282, 184, 0.96f, flip: true);
        // The listener stands at y 126, far above the floor line, so the place has to agree with
        // the steps that Stairs draws. The scale of 0.7 and the gloom push the figure into the
        // distance.
        scene.Person(Cast.Spy, Pose.Whisper, 24, 126, 0.7f, haze: Gloom);
        scene.Put("things/hanging-lamp", 170, 84, 0.9f, hasShadow: false);
        Candlelight(scene, 170, 100);
    }

    private static void WrongWindow(SceneCanvas scene)
    {
        Moonlit(scene);
        scene.Orb(50, 66, 11, Rgb(0xF2EBD0));
        scene.Put("things/house-straw", 50, 170, 0.9f);
        scene.Ground(168, Rgb(0x5E6A50));
        HouseWall(scene, 130, 180);
        scene.Put("things/casement", 262, 104, 0.7f, hasShadow: false);
        // The lit window covers x 160 to 202 and y 62 to 114. The sleeper's feet are at y 136,
        // below the sill, and the wall patch two calls later covers y 114 to 144 to hide them.
        // Painted in another order, the figure would seem to hang in front of the house.
        scene.Shape("M160 62h42v52h-42Z", Rgb(0xF2C878));
        scene.Person(Cast.Sleeper, Pose.Raise.Shouting, 186, 136, 0.7f, flip: true);
        scene.Shape("M152 114h58v30h-58Z", Rgb(0xA8A0A0));
        scene.Pole("M140 30V176", Rgb(0xC9AC7C), 1.4f);
        scene.Person(Cast.Rogue, Pose.Lift.Running, 122, 172, 0.84f);
        Night(scene);
        // The glow comes after Night so that the window still shines in the dark. Its centre of
        // 180,88 is about the middle of the pane.
        scene.Glow(180, 88, 60, Rgb(0xFFC878, 150));
    }

    private static void CaughtAssassin(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.PutAslant("things/chair", 96, 182, 1, -70);
        scene.Person(Cast.Duke.AsOther, Pose.Point.Shouting, 74, 188, 1.06f);
        scene.Person(Cast.Guard, Pose.Offer, 236, 188, 1.06f, flip: true);
        scene.Person(Cast.Rogue, Pose.Pray.Kneeling.Sad, 196, 188, 1.04f, flip: true);
        scene.Person(Cast.Captain, Pose.Hold, 272, 186, 1.02f, flip: true, holds: "things/pike-staff");
        scene.Put("motifs/cheese", 130, 190, 0.22f);
        scene.PutAslant("motifs/dagger", 150, 186, 0.2f, 60);
        Candlelight(scene, 150, 120);
    }

    private static void TastersDog(SceneCanvas scene)
    {
        GreatHall(scene);
        // The player sits at y 178 with no chair, since the long table painted next covers the
        // lower body.
        scene.Person(Cast.Player, Pose.Shrug.Seated.Shouting, 86, 178, 1);
        scene.Put("things/long-table", 96, 188, 0.9f);
        scene.Put("things/pie", 124, 150, 1, hasShadow: false);
        scene.Put("motifs/poison-cup", 50, 150, 0.2f, hasShadow: false);
        // A turn of 180 puts the hound on its back with its legs up. Its y of 166 lies well above
        // the floor line to suit that turn, so change the angle and the y together.
        scene.PutAslant("people/hound", 208, 166, 0.5f, 180);
        scene.Person(Cast.Cook, Pose.Weep, 262, 188, 1.04f, flip: true);
        scene.Smoke(124, 136, 20, Rgb(0x9CC87C, 130));
        Sunbeam(scene, 150);
    }

    private static void BorrowedCloak(SceneCanvas scene)
    {
        // This call stands ahead of the first paint, as it does in Mud and Penance. Keep it there,
        // because the calls that lay the ground come after it.
        scene.MeltSnow();
        Dusk(scene);
        scene.Put("things/temple", 232, 146, 0.86f, hasShadow: false);
        scene.Ground(144, Rgb(0x7E7860), hasGrass: false);
        scene.Person(Cast.Captain.AsOther, Pose.Rest.Lying.Asleep, 140, 188, 0.98f);
        scene.Person(Cast.Guard, Pose.Work.Kneeling.Sad, 60, 188, 1.02f);
        scene.Person(Cast.Guard, Pose.Hold, 216, 190, 1.02f, flip: true, holds: "motifs/lantern");
        scene.Person(Cast.Plotter, Pose.Rest.Running, 124, 150, 0.5f, flip: true, haze: Gloom);
        Night(scene);
        scene.Rain(160, 0.2f, Rgb(0xD4DCE8, 90));
        scene.Glow(198, 146, 60, Rgb(0xFFC070, 150));
    }

    private static void Listening(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Person(Cast.Priest, Pose.Whisper, 176, 180, 0.98f);
        scene.Person(Cast.Duke.AsSecond, Pose.Offer, 226, 180, 0.98f, flip: true, holds: "motifs/letter");
        scene.Put("things/candles", 272, 180, 0.9f);
        // The pillar's place in the order makes the scene: it is painted after the pair who talk
        // and before the steward, so the steward stands on the near side of it and listens.
        scene.Pillar(104, 26, 190, Rgb(0xB8AC98));
        scene.Person(Cast.Steward, Pose.Whisper, 66, 190, 1.08f);
        Candlelight(scene, 250, 112);
    }

    private static void Slander(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Player, Pose.Rest, 52, 186, 1.02f, flip: true);
        scene.Person(Cast.Duke.AsOther, Pose.Whisper.Glad, 148, 188, 1.06f);
        scene.Person(Cast.Dame, Pose.Think, 186, 188, 1.04f, flip: true);
        scene.Person(Cast.Baron, Pose.Point.Glad, 226, 184, 1, flip: true);
        scene.Person(Cast.Damsel, Pose.Whisper.Glad, 262, 188, 1.02f, flip: true);
        Sunbeam(scene, 110);
    }

    private static void CutGirth(SceneCanvas scene)
    {
        Stalls(scene);
        scene.Put("things/standing-horse", 78, 184, 1);
        scene.PutAslant("things/saddle", 152, 190, 0.9f, 20);
        scene.Put("things/straw", 204, 192, 0.9f, hasShadow: false);
        scene.Person(Cast.Baron.AsSecond, Pose.Shrug.OnGround.Sad, 216, 188, 1.04f, flip: true);
        scene.Person(Cast.Farmhand, Pose.Think, 266, 186, 1.02f, flip: true);
        Sunbeam(scene, 170);
    }

    private static void AngryHerald(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/desk", 60, 190, 1);
        scene.Put("things/parchment", 50, 148, 1, hasShadow: false);
        scene.Put("motifs/quill", 76, 148, 0.2f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Shrug, 124, 188, 1.05f);
        scene.Person(Cast.Envoy, Pose.Raise.Angry.Up, 196, 188, 1.06f, flip: true, holds: "motifs/letter");
        scene.Put("things/banner-eagle", 246, 188, 0.8f);
        Sunbeam(scene, 150);
    }

    private static void TavernFills(SceneCanvas scene)
    {
        Taproom(scene);
        scene.Crowd(Cast.Hoods, Pose.Folded.Angry, 60, 240, 6, 160, 0.8f, haze: Gloom);
        scene.Put("things/stool", 108, 190, 1);
        scene.Put("things/stool", 196, 190, 1);
        scene.Person(Cast.Player, Pose.Hold.Seated, 108, 190, 1, holds: "motifs/goblet");
        scene.Person(Cast.Baron.AsSecond, Pose.Think.Seated, 196, 190, 1, flip: true);
        scene.Put("things/desk", 152, 192, 0.9f);
        scene.Put("things/candle", 152, 154, 0.5f, hasShadow: false);
        scene.Person(Cast.Rogue, Pose.Proud.Angry, 40, 192, 1.08f);
        scene.Person(Cast.Foe, Pose.Folded.Angry, 262, 192, 1.08f, flip: true);
        Candlelight(scene, 152, 138);
    }

    private static void CornerInSacks(SceneCanvas scene)
    {
        Street(scene);
        scene.Put("things/barn", 70, 158, 1.1f);
        // Row spreads its copies evenly from the first x to the second, both ends included. Four
        // sacks from 30 to 110 stand about 27 apart, and the upper three, at 44, 70 and 96, rest
        // over the gaps, 24 units higher.
        scene.Row(["things/sack"], 30, 110, 4, 166, 1);
        scene.Row(["things/sack"], 44, 96, 3, 142, 0.9f);
        scene.Person(Cast.Trader.AsOther, Pose.Proud.Glad, 132, 188, 1.08f);
        scene.Person(Cast.Goodwife, Pose.Offer.Sad, 198, 188, 1, flip: true, holds: "things/basket");
        scene.Crowd(Cast.Poor, Pose.Rest.Sad, 234, 290, 3, 184, 0.94f, flip: true);
    }

    private static void Unveiling(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/easel", 150, 186, 1.2f);
        scene.Person(Cast.Craftsman, Pose.Talk.Glad, 88, 188, 1.04f);
        scene.Person(Cast.Player, Pose.Folded.Angry, 212, 188, 1.06f, flip: true);
        scene.Person(Cast.Dame, Pose.Weep.Glad, 256, 186, 1, flip: true);
        scene.Person(Cast.Baron.AsOther, Pose.Think, 40, 186, 1);
        Sunbeam(scene, 130);
    }

    private static void SawnBridge(SceneCanvas scene)
    {
        Dusk(scene);
        scene.Water(124, Rgb(0x50648C), 0.6f);
        Footbridge(scene);
        scene.Person(Cast.Player, Pose.Work.Shouting, 84, 142, 0.84f);
        scene.Person(Cast.Baron.AsSecond, Pose.Cheer.Shouting, 156, 216, 0.84f, flip: true);
        // The waves must follow the fallen figure, whose feet are at y 216, since they cover the
        // lower body and put the figure in the water. The lantern comes after them and so floats
        // on top.
        scene.Waves(176, 200, Rgb(0x50648C));
        scene.PutAslant("motifs/lantern", 184, 178, 0.14f, 40);
        scene.Put("things/standing-horse", 274, 142, 0.5f, haze: Gloom);
        scene.Person(Cast.Rogue, Pose.Rest, 240, 142, 0.56f, haze: Gloom);
        scene.Shade(Rgb(0xC8C0DC));
    }

    private static void Starling(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 150, 100, 0.8f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Whisper, 66, 188, 1.05f);
        scene.Person(Cast.Baron.AsSecond, Pose.Think, 108, 188, 1.05f, flip: true);
        scene.Put("things/birdcage", 214, 140, 1.5f, flip: true, hasShadow: false);
        scene.Put("pets/cat", 214, 190, 0.36f);
        Sunbeam(scene, 170);
    }

    private static void Riderless(SceneCanvas scene)
    {
        Dusk(scene);
        scene.Put("things/town-gate", 230, 144, 1, haze: Gloom, hasShadow: false);
        scene.Ground(143, Rgb(0x86806A), hasGrass: false);
        scene.Put("things/standing-horse", 96, 188, 1);
        // The dark red stain is placed by absolute numbers, 62 units above the horse's feet and 2
        // to the left. It does not follow the horse, so move both.
        scene.Blot(94, 126, 5, 7, Rgb(0x5A1018, 230), 1);
        scene.Person(Cast.Farmhand, Pose.Hold.Sad, 186, 188, 1, flip: true, holds: "motifs/lantern");
        scene.Person(Cast.Dame, Pose.Weep, 236, 188, 1, flip: true);
        scene.Shade(Rgb(0xD8CCDC));
        scene.Glow(168, 144, 50, Rgb(0xFFC070, 130));
    }

    private static void Poisoned(SceneCanvas scene)
    {
        Bedroom(scene);
        scene.Person(Cast.Player, Pose.Rest.Lying.Asleep, 90, 150, 0.95f);
        // The blanket goes over the sleeper, so it has to come second. Both are set to fit the bed
        // in Bedroom and not the floor line.
        scene.Put("things/blanket", 108, 158, 1);
        scene.Person(Cast.Physician, Pose.Work, 176, 188, 1.04f, flip: true, holds: "motifs/jug");
        scene.Put("things/desk", 246, 190, 0.8f);
        scene.Put("motifs/honey", 236, 156, 0.22f, hasShadow: false);
        scene.Put("things/candle", 262, 156, 0.5f, hasShadow: false);
        scene.Put("things/bucket", 140, 192, 1.1f);
        Candlelight(scene, 170, 130);
    }
}
