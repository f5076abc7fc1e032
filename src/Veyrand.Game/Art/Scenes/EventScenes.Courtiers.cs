/*
 * Composes small court incidents on the SceneCanvas passed in, mostly by laying a shared backdrop
 * such as StoneRoom, Study or GreatHall and then adding people and props from the back forwards.
 * People are built from a Cast entry and a Pose whose base gesture takes chained modifiers, while
 * props are placed by asset name. Order matters wherever one thing hides another, such as a desk
 * in front of a sitter's legs. Small details are inline path strings in the same coordinates as
 * the figures, so moving a figure often means editing its paths as well.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes of the small affairs of a court.</content>
public static partial class EventScenes
{
    private static void StairQuarrel(SceneCanvas scene)
    {
        StoneRoom(scene);
        Stairs(scene);
        scene.Put("things/window-hall", 230, 124, 0.6f, hasShadow: false);
        scene.Person(Cast.Baron.AsOther, Pose.Proud.Angry, 78, 158, 0.98f);
        // AsSecond appears only in scenes where another figure already uses AsOther, as the Baron
        // does here; keep that pairing when recasting a quarrel.
        scene.Person(Cast.Duke.AsSecond, Pose.Folded.Angry.Up, 134, 188, 1.04f, flip: true);
        scene.Person(Cast.Boy, Pose.Offer, 186, 190, 1.15f, flip: true, holds: "motifs/bread");
        scene.Crowd(Cast.Courtiers, Pose.Whisper, 236, 280, 2, 186, 0.96f, flip: true);
        Sunbeam(scene, 190);
    }

    private static void LostRing(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/tub", 40, 176, 0.9f);
        scene.Put("things/casement", 150, 100, 0.8f, hasShadow: false);
        scene.Person(Cast.Dame.AsOther, Pose.Point.Angry, 104, 188, 1.06f);
        scene.Person(Cast.Maid, Pose.Weep, 200, 188, 0.98f, flip: true);
        scene.Person(Cast.Guard, Pose.Hold, 256, 188, 1.02f, flip: true, holds: "things/pike-staff");
        // Two half arcs close into an ellipse centred on 152, 186, 24 wide and 8 high. It gives
        // the ring, at a scale of only 0.1, a dark ground to show against, so it has to come first
        // and share the ring's x.
        scene.Shape("M140 186a12 4 0 1 0 24 0a12 4 0 1 0 -24 0Z", Rgb(0x3A3034));
        scene.Put("motifs/ring", 152, 189, 0.1f, hasShadow: false);
        Sunbeam(scene, 140);
    }

    private static void BorrowedHorse(SceneCanvas scene)
    {
        Yard(scene);
        scene.Put("things/standing-horse", 130, 188, 1);
        scene.Put("motifs/laurel", 154, 128, 0.3f, hasShadow: false);
        scene.Person(Cast.Youth.AsOther, Pose.Shrug.Glad, 46, 190, 1.04f);
        scene.Person(Cast.Farmhand, Pose.Lift, 212, 190, 1.02f, flip: true);
        scene.Person(Cast.Player, Pose.Folded.Angry, 262, 190, 1.05f, flip: true);
    }

    private static void MockingSong(SceneCanvas scene)
    {
        Taproom(scene);
        scene.Put("things/desk", 110, 190, 0.9f);
        // He stands on the desk. Its top is about 42 above its foot at scale 1, so at 0.9 the top
        // lies near 190 - 38 = 152, which is his foot line. The same sum places objects on the
        // desks in the other scenes.
        scene.Person(Cast.Minstrel, Pose.Raise.Shouting, 110, 152, 0.96f, holds: "motifs/boot");
        scene.Put("motifs/lute", 60, 190, 0.4f);
        scene.Crowd(Cast.Villagers, Pose.Cheer.Glad, 180, 270, 3, 190, 0.98f, flip: true);
        Candlelight(scene, 120, 110);
    }

    /// <summary>
    /// The order builds the depth: chairs, then sitters, then the desk that covers their legs, then
    /// the board and candle at y 148, the top of a full-size desk. Chairs and players mirror each
    /// other about x 150, so shifting one side alone unbalances the table.
    /// </summary>
    private static void Chess(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 150, 100, 0.8f, hasShadow: false);
        scene.Put("things/chair", 88, 188, 1.05f);
        scene.Put("things/chair", 212, 188, 1.05f, flip: true);
        scene.Person(Cast.Player, Pose.Offer.Seated, 86, 188, 1.05f);
        scene.Person(Cast.Duke.AsOther, Pose.Think.Seated, 214, 188, 1.05f, flip: true);
        scene.Put("things/desk", 150, 190, 1);
        scene.Put("things/chessboard", 146, 148, 1.15f, hasShadow: false);
        scene.Put("things/candle", 180, 148, 0.36f, hasShadow: false);
        Candlelight(scene, 166, 132);
    }

    private static void WidowsWill(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("motifs/portrait", 150, 100, 0.44f, hasShadow: false);
        scene.Person(Cast.Dame.AsOther, Pose.Point.Shouting, 92, 188, 1.04f);
        scene.Person(Cast.Baron.AsSecond, Pose.Point.Angry, 208, 188, 1.05f, flip: true);
        scene.Person(Cast.Player, Pose.Hold, 36, 188, 1.05f, holds: "things/parchment");
        scene.Put("things/desk", 150, 190, 1);
        scene.PutAslant("motifs/key", 150, 142, 0.26f, -40);
        Sunbeam(scene, 150);
    }

    private static void Foundling(SceneCanvas scene)
    {
        // The only scene with a call ahead of its backdrop: the snow setting has to be made before
        // BeforeTheGate draws. OldNurse uses the same gate without it.
        scene.MeltSnow();
        BeforeTheGate(scene);
        // The baby goes in before the basket so that the basket covers its lower part and it seems
        // to lie inside. The glow further down shares x 134 and must move with them.
        scene.Put("things/baby", 134, 174, 1.2f, hasShadow: false);
        scene.Put("things/basket", 134, 190, 1.7f);
        scene.Put("motifs/cheese", 96, 192, 0.2f);
        scene.Person(Cast.Guard, Pose.Offer.Kneeling.Glad, 186, 190, 1.06f, flip: true);
        scene.Person(Cast.Priest, Pose.Think, 246, 188, 1.02f, flip: true);
        scene.Glow(134, 168, 44, Rgb(0xFFE8B0, 100));
    }

    private static void Hawk(SceneCanvas scene)
    {
        Meadow(scene);
        scene.Person(Cast.Player, Pose.Raise.Angry, 70, 190, 1.05f);
        scene.Person(Cast.Baron.AsOther, Pose.Point.Glad, 216, 190, 1.05f, flip: true);
        // Set 26 to the left of the Baron and 71 above his feet, out where his flipped, pointing
        // arm reaches. It follows him in the order so that the bird sits over the arm, and its
        // position depends on his pose and scale.
        scene.Put("things/falcon-perched", 190, 119, 1.2f, hasShadow: false);
        scene.Person(Cast.Farmhand, Pose.Shrug, 270, 186, 0.96f, flip: true);
        scene.Put("things/sitting-dog", 124, 192, 0.8f);
    }

    private static void DeadFalcon(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/door", 250, 142, 0.9f, hasShadow: false);
        scene.Put("things/tapestry", 70, 108, 0.86f, hasShadow: false);
        scene.Put("things/desk", 150, 190, 0.9f);
        // A cushion whose flat base at y 152 meets the top of the 0.9 desk. The falcon is then
        // turned by -90 to lie on it, so the cushion has to be drawn first.
        scene.Shape("M126 152Q122 142 150 143Q178 142 174 152Z", Rgb(0x9C3B3E));
        scene.PutAslant("things/falcon-perched", 164, 140, 1.1f, -90);
        scene.Person(Cast.Player, Pose.Think, 208, 188, 1.05f, flip: true);
        scene.Person(Cast.Farmhand, Pose.Pray.Kneeling.Sad, 90, 190, 1.04f);
        scene.Shade(Rgb(0xDCD4E0));
    }

    private static void RoofWalk(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Put("things/round-tower", 30, 204, 1, haze: Distance, hasShadow: false);
        // The roof widens from 60 to 260 at the ridge, y 140, to 20 to 304 at y 204. The ridge
        // height is also the walker's foot line.
        scene.Shape("M60 140H260L304 204H20Z", Rgb(0xA8604A));
        // The three courses follow the sloping edges: at y 156, a quarter of the way down, the
        // left edge has moved from 60 to 50, then 40 and 30. The four slanted seams each drop 64,
        // from ridge to eaves, so a new roof shape needs all of these recalculated.
        scene.Line("M50 156H270M40 172H282M30 188H292M100 140l-12 64M140 140l-4 64M180 140l6 64M220 140l16 64", Rgb(0x74402E), 0.7f);
        // The chimney reaches y 146, 6 below the ridge, so no gap shows at its foot. Its middle is
        // x 241, where the raven perches.
        scene.Shape("M232 112h18v34h-18Z", Rgb(0xCDBFA2));
        scene.Person(Cast.Player, Pose.Shrug.Walking, 150, 140, 0.9f);
        scene.Put("motifs/goblet", 172, 86, 0.14f, hasShadow: false);
        scene.Put("things/raven", 241, 114, 0.2f, flip: true, hasShadow: false);
    }

    private static void SaddleReturned(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Player, Pose.Hold.Sad, 78, 188, 1.06f, holds: "motifs/glove");
        scene.Put("things/desk", 150, 190, 0.9f);
        scene.Put("things/saddle", 150, 152, 1.2f, hasShadow: false);
        scene.Person(Cast.Boy, Pose.Talk, 214, 190, 1.25f, flip: true);
        Sunbeam(scene, 150);
    }

    private static void Dream(SceneCanvas scene)
    {
        SomebodyInBed(scene);
        // Night comes before the dream is drawn, so the darkness falls on the bedroom and the
        // dream keeps its own bright colours.
        Night(scene);
        scene.Blot(226, 104, 62, 52, Rgb(0xC8D8F0), 5);
        scene.Person(Cast.Player, Pose.Cheer, 226, 158, 0.8f);
        // Each T reflects the previous control point, so the surface alternates between crest and
        // trough from x 172 to 282 without spelling out the curves. Drawn after the figure, whose
        // feet are at y 158, the water hides the lower body down to y 160.
        scene.Fill("M172 118Q186 110 200 118T228 118T256 118T282 118Q270 160 226 160Q182 160 172 118Z", Rgb(0x6C9CC0));
        // Two blots shrinking from 7 by 6 to 4 by 3 lead left from the dream towards the sleeper.
        scene.Blot(140, 112, 7, 6, Rgb(0xC8D8F0), 1);
        scene.Blot(120, 118, 4, 3, Rgb(0xC8D8F0), 1);
        scene.Glow(226, 84, 30, Rgb(0xFFF0C0, 160));
    }

    private static void Forger(SceneCanvas scene)
    {
        Study(scene);
        scene.Put("things/stool", 104, 188, 1);
        scene.Person(Cast.Brother, Pose.Work.Seated.Glad, 104, 188, 1.05f, holds: "motifs/quill");
        scene.Put("things/desk", 160, 190, 1);
        scene.Put("things/parchment", 148, 148, 1, hasShadow: false);
        scene.Put("motifs/treaty", 168, 148, 0.2f, hasShadow: false);
        scene.Put("things/candle", 186, 148, 0.5f, hasShadow: false);
        scene.Person(Cast.Guard, Pose.Point.Angry, 238, 188, 1.05f, flip: true);
        Candlelight(scene, 176, 130);
    }

    private static void BoyInATree(SceneCanvas scene)
    {
        Yard(scene);
        scene.Put("things/oak", 150, 190, 1.05f);
        // A branch for the boy to sit on: it runs from the trunk at x 150 to x 190 and passes his
        // x, 176, at about y 111. It must lie between the oak and the boy in the order.
        scene.Pole("M150 116L190 108", Rgb(0x6B4B34), 3);
        scene.Person(Cast.Boy, Pose.Folded.Seated, 176, 120, 0.9f);
        scene.Person(Cast.Guard, Pose.Raise.Up, 76, 190, 1);
        scene.Person(Cast.Dame, Pose.Pray.Up, 240, 190, 1, flip: true);
        scene.Put("things/sitting-dog", 196, 192, 0.8f, flip: true);
    }

    private static void Snoring(SceneCanvas scene)
    {
        SomebodyInBed(scene);
        // Three relative curves rise by 12, 24 and 34, each starting further right, so the snores
        // swell as they leave the bed.
        scene.Line("M66 112q8 -4 6 -12M74 118q16 -8 12 -24M84 122q22 -12 16 -34", Rgb(0xF1E8D4), 1.2f);
        scene.Person(Cast.Maid, Pose.Weep, 196, 188, 1, flip: true);
        scene.Person(Cast.Priest, Pose.Raise.Shouting, 246, 188, 1.04f, flip: true, holds: "motifs/candle");
        Candlelight(scene, 200, 110);
    }

    private static void HauntedTower(SceneCanvas scene)
    {
        Moonlit(scene);
        scene.Orb(60, 66, 11, Rgb(0xF2EBD0));
        scene.Ground(150, Rgb(0x5A6850));
        scene.Put("things/round-tower", 214, 176, 1.15f);
        scene.Put("things/bare-tree", 274, 174, 0.8f);
        scene.Put("motifs/bat", 168, 70, 0.14f, hasShadow: false);
        scene.Person(Cast.Guard, Pose.Hold.Back, 60, 190, 1, holds: "things/pike-staff");
        scene.Person(Cast.Baron.AsOther, Pose.Hold.Up, 116, 190, 1.02f, holds: "motifs/lantern");
        // Called after the landscape and figures but before the lit window and the glows, which
        // would otherwise be darkened with everything else.
        Night(scene);
        // An arched window 8 wide, from x 210 to 218, centred on the tower's x of 214; its glow
        // uses the same x. The second glow belongs to the lantern, 18 to the right of the Baron
        // who holds it.
        scene.Fill("M210 85V71a4 4 0 0 1 8 0V85Z", Rgb(0xFFD878));
        scene.Glow(214, 78, 40, Rgb(0xFFD878, 190));
        scene.Glow(134, 146, 40, Rgb(0xFFC070, 140));
    }

    private static void OldNurse(SceneCanvas scene)
    {
        BeforeTheGate(scene);
        scene.Person(Cast.Crone, Pose.Point.Bent, 96, 190, 0.98f);
        scene.Put("things/basket", 56, 192, 1.2f);
        scene.Put("things/walking-staff", 76, 190, 0.8f);
        scene.Person(Cast.Guard, Pose.Rest.Sad, 176, 188, 1.05f, flip: true);
        scene.Person(Cast.Captain, Pose.Hold.Sad, 226, 188, 1.05f, flip: true, holds: "things/pike-staff");
    }

    private static void CookAccused(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Player, Pose.Point.Seated, 60, 178, 1);
        // Follows the seated player so that it hides the legs; the supper comes next, at y 154, to
        // rest on its top.
        scene.Put("things/long-table", 76, 188, 0.8f);
        scene.Put("motifs/supper", 104, 154, 0.22f, hasShadow: false);
        scene.Person(Cast.Cook, Pose.Weep, 190, 188, 1.06f, flip: true);
        scene.Person(Cast.Guard, Pose.Offer, 232, 188, 1.05f, flip: true);
        scene.Person(Cast.Youth, Pose.Rest.OnGround.Up.Asleep, 276, 190, 0.96f, flip: true);
        Sunbeam(scene, 150);
    }

    private static void CookAtTheDoor(SceneCanvas scene)
    {
        Scullery(scene);
        scene.Put("things/doorway", 150, 142, 0.86f, hasShadow: false);
        scene.Person(Cast.Goodwife, Pose.Hold, 158, 188, 1.06f, flip: true, holds: "things/basket");
        // Drawn over the woman in the doorway, 20 to the left of her centre, which is the side she
        // faces once flipped.
        scene.Put("things/parchment", 138, 150, 0.7f, hasShadow: false);
        scene.Person(Cast.Steward, Pose.Think, 84, 188, 1.05f);
        scene.Put("pets/cat", 226, 190, 0.3f, flip: true);
        scene.Glow(240, 124, 80, Rgb(0xFF9C48, 110));
    }

    private static void Sleeves(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Youth.AsOther, Pose.Shrug.Glad, 150, 188, 1.1f);
        // Two near-mirrored strips hang from y 128 on either side of the youth's centre, x 150,
        // and end at y 184 to 186, just above his foot line of 188. They lie over his figure, and
        // the bells below them at x 128 and 174 mark the trailing ends.
        scene.Shape("M128 128L140 132L136 184L122 186ZM172 128L162 132L166 184L180 186Z", Rgb(0xA8483C));
        scene.Put("motifs/bell", 128, 192, 0.08f, hasShadow: false);
        scene.Put("motifs/bell", 174, 192, 0.08f, hasShadow: false);
        scene.Person(Cast.Damsel, Pose.Pray.Glad, 222, 188, 1.02f, flip: true);
        scene.Person(Cast.Gaffer, Pose.Weep, 76, 188, 1.02f);
        scene.PutAslant("things/candles", 262, 188, 0.7f, 20);
    }

    private static void LearningLetters(SceneCanvas scene)
    {
        Study(scene);
        scene.Put("things/chair", 88, 188, 1.05f);
        scene.Person(Cast.Baron.AsOther, Pose.Work.Seated, 86, 188, 1.08f, holds: "motifs/quill");
        scene.Put("things/desk", 150, 190, 1);
        scene.Put("things/open-book", 146, 148, 1.3f, hasShadow: false);
        scene.Put("things/candle", 178, 148, 0.5f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Talk.Glad, 216, 188, 1.04f, flip: true);
        Candlelight(scene, 170, 130);
    }

    private static void Toothache(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 150, 100, 0.8f, hasShadow: false);
        scene.Put("things/chair", 104, 188, 1.05f);
        scene.Person(Cast.Player, Pose.Weep.Seated, 102, 188, 1.06f);
        scene.Person(Cast.Craftsman, Pose.Hold.Glad, 180, 188, 1.06f, flip: true);
        // Pincers made of two bent strokes that cross near 157, 129. The handles start at x 164,
        // by the craftsman's hands, and the jaws end near x 146, pointing at the patient, so the
        // shape only reads while both men keep their places.
        scene.Pole("M164 134l-14 -10l-4 3M164 128l-14 2l-3 -4", Rgb(0x77747A), 1.2f);
        scene.Person(Cast.Farmhand, Pose.Folded, 232, 188, 1.1f, flip: true);
        scene.Person(Cast.Crone, Pose.Offer, 46, 188, 0.98f, holds: "motifs/herbs");
        Sunbeam(scene, 150);
    }

    private static void Tally(SceneCanvas scene)
    {
        Study(scene);
        scene.Person(Cast.Gaffer, Pose.Offer, 190, 188, 1.04f, flip: true);
        scene.Person(Cast.Steward.AsOther, Pose.Offer, 110, 188, 1.05f);
        // Two halves of a stick at y 132 with a gap of 3 between them, held out by men standing 40
        // to either side of x 150.
        scene.Pole("M128 132H149M152 132H172", Rgb(0xD8B884), 3);
        // The notches are cut from y 130 to 134, across the stick: three on the left half and two
        // on the right, so the halves do not agree.
        scene.Line("M134 130v4M139 130v4M144 130v4M157 130v4M162 130v4", Rgb(0x3A2516), 0.6f);
        scene.Person(Cast.Player, Pose.Think, 50, 188, 1.05f);
        Sunbeam(scene, 150);
    }

    private static void LearnedQuarrel(SceneCanvas scene)
    {
        Study(scene);
        scene.Person(Cast.Scholar.AsOther, Pose.Raise.Shouting, 84, 188, 1.06f, holds: "things/open-book");
        scene.Person(Cast.Clerk.AsSecond, Pose.Point.Angry, 216, 188, 1.05f, flip: true);
        scene.Put("things/desk", 150, 190, 0.9f);
        scene.Put("things/book-pile", 150, 152, 1.1f, hasShadow: false);
        scene.PutAslant("motifs/quill", 152, 104, 0.24f, -50);
        // Each drop is two half arcs, because a single arc that ends where it starts draws
        // nothing. Centres at 120, 100 and 128, 96, with the one below at 136, 92, rise in a
        // straight line towards the flying quill.
        scene.Fill("M125 96a3 3 0 1 0 6 0a3 3 0 1 0 -6 0ZM118.4 100a1.6 1.6 0 1 0 3.2 0a1.6 1.6 0 1 0 -3.2 0Z", Rgb(0x2E3C7A));
        scene.Fill("M134.6 92a1.4 1.4 0 1 0 2.8 0a1.4 1.4 0 1 0 -2.8 0Z", Rgb(0x2E3C7A));
    }

    private static void WetDog(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/chair", 86, 188, 1.1f);
        scene.Person(Cast.Player, Pose.Hold.Seated.Glad, 84, 188, 1.08f);
        // The puddle comes before the dog so that the animal sits on it.
        scene.Blot(140, 190, 26, 3, Rgb(0x8CA8B4), 1);
        scene.Put("things/sitting-dog", 136, 190, 1.1f, flip: true);
        // Five drops of radius 1.4 or 1.2, spread over three calls, lie between x 152 and 180, in
        // the space between the dog at 136 and the priest at 212, so they read as shaken off
        // towards him.
        scene.Fill("M158.6 146a1.4 1.4 0 1 0 2.8 0a1.4 1.4 0 1 0 -2.8 0ZM166.6 156a1.4 1.4 0 1 0 2.8 0a1.4 1.4 0 1 0 -2.8 0Z", Rgb(0xA8CCE0));
        scene.Fill("M170.8 140a1.2 1.2 0 1 0 2.4 0a1.2 1.2 0 1 0 -2.4 0ZM178.8 152a1.2 1.2 0 1 0 2.4 0a1.2 1.2 0 1 0 -2.4 0Z", Rgb(0xA8CCE0));
        scene.Fill("M150.8 136a1.2 1.2 0 1 0 2.4 0a1.2 1.2 0 1 0 -2.4 0Z", Rgb(0xA8CCE0));
        scene.Person(Cast.HighPriest, Pose.Shrug.Back.Angry, 212, 188, 1.04f, flip: true);
        scene.Person(Cast.Priest, Pose.Weep, 262, 188, 1.02f, flip: true);
        Sunbeam(scene, 130);
    }

    /// <summary>
    /// The king on the left is unflipped and the player on the right is flipped, so both face the
    /// dog at x 160; a figure moved across it needs its flip changed.
    /// </summary>
    private static void AdmiredHound(SceneCanvas scene)
    {
        Yard(scene);
        scene.Person(Cast.King.AsOther, Pose.Work.Glad, 112, 190, 1.06f);
        scene.Put("things/sitting-dog", 160, 190, 1.1f, flip: true);
        scene.Person(Cast.Player, Pose.Rest.Sad, 204, 190, 1.04f, flip: true);
        scene.Person(Cast.Boy, Pose.Offer.Running, 56, 192, 1.1f);
    }

    private static void Brawl(SceneCanvas scene)
    {
        Taproom(scene);
        scene.PutAslant("things/desk", 100, 190, 0.8f, -28);
        // At y 120, well above the floor line near 190, and turned by 130, the stool is in
        // mid-air; the desk and the jug are tilted too but stay at y 190.
        scene.PutAslant("things/stool", 214, 120, 0.9f, 130);
        scene.Person(Cast.Youth.AsOther, Pose.Cheer.Shouting, 156, 188, 1.12f);
        scene.Person(Cast.Craftsman, Pose.Weep.OnGround, 236, 190, 1, flip: true);
        scene.Person(Cast.Peasant, Pose.Talk.Running.Shouting, 46, 188, 1, flip: true);
        scene.PutAslant("motifs/jug", 190, 190, 0.2f, 80);
        Candlelight(scene, 150, 110);
    }
}
