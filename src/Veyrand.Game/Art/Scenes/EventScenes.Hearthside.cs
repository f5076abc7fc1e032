/*
 * Paints courtship, family life and visits at home, one method to a picture. Each draws on the
 * given SceneCanvas from back to front, so a later call covers an earlier one: a sitter follows
 * the chair, but a table, boat or blanket follows the person it partly hides. Parlour is the
 * shared room for the scenes with callers, and the yard scenes borrow PracticeYard. Tints come
 * before glows, which keeps lamps and windows bright.
 */
namespace Veyrand.Game.Art;

/// <content>Couples, children and callers.</content>
public static partial class EventScenes
{
    /// <summary>
    /// The boat follows the two people so that its side hides their lower halves and they sit in
    /// it. Stars and moon come before the hills, which can then cover whatever falls below their
    /// ridge.
    /// </summary>
    private static void OneOar(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x1E2648), Rgb(0x46507A), Rgb(0x9A88A0));
        scene.Stars(70, 90);
        scene.Orb(226, 70, 13, Rgb(0xF2EBD0));
        scene.Hills(116, 8, Rgb(0x3E4660));
        scene.Water(124, Rgb(0x4A6488), 0.5f);
        // The moon's reflection: it starts at the water line, y 124, right under the moon at x 226
        // and in the same colour. If the moon moves, this x has to follow.
        scene.Beam(226, 124, 16, 210, 200, 70, Rgb(0xF2EBD0, 90));
        scene.Person(Cast.Beloved, Pose.Think.OnGround.Glad, 178, 174, 1.04f, flip: true);
        scene.Person(Cast.Player, Pose.Offer.OnGround, 102, 174, 1.04f);
        scene.Put("things/rowing-boat", 142, 184, 1.5f, hasShadow: false);
        scene.Pole("M124 142L88 190", Rgb(0x9B7148), 2);
        // The second oar lies from (236,182) to (276,177), well away from the boat's x of 142, and
        // so drifts out of reach while the first, from (124,142), is still in hand.
        scene.Pole("M236 182l40-5", Rgb(0x9B7148), 2);
        scene.Put("things/reeds", 20, 196, 1.2f);
        scene.Shade(Rgb(0xC8C8E4));
        scene.Glow(142, 130, 70, Rgb(0xFFE0B0, 70));
    }

    private static void HandOverStream(SceneCanvas scene)
    {
        ShrineGlade(scene);
        scene.Put("things/brook", 50, 204, 1, hasShadow: false);
        scene.Person(Cast.Player, Pose.Offer, 136, 190, 1.1f);
        scene.Person(Cast.Sweetheart, Pose.Offer.Glad, 182, 190, 1.1f, flip: true);
        scene.Put("things/rosebush", 256, 190, 0.7f);
        // The raven's base is 26 units above that of the rosebush and close to its x, so it
        // perches on the bush; without a shadow it does not seem to stand on the ground.
        scene.Put("things/raven", 262, 164, 0.18f, flip: true, hasShadow: false);
        WoodLight(scene);
    }

    private static void ArcheryLesson(SceneCanvas scene)
    {
        ShrineGlade(scene);
        scene.Put("motifs/target", 258, 172, 0.56f);
        scene.Person(Cast.Player, Pose.Lift.Glad, 96, 190, 1.1f);
        scene.Person(Cast.Sweetheart, Pose.Point.Glad, 120, 190, 1.06f);
        // The bow bends from (134,92) to (134,148) and reaches x 148 halfway, 14 units toward the
        // target on the right. The string on the next line joins the same two ends, so both must
        // change together.
        scene.Pole("M134 92Q162 120 134 148", Rgb(0x6B4B34), 1.8f);
        scene.Line("M134 92V148", Rgb(0xF1E8D4), 0.5f);
        scene.Put("things/rosebush", 34, 190, 0.7f);
        WoodLight(scene);
    }

    private static void OneHorse(SceneCanvas scene)
    {
        Greenwood(scene);
        scene.Put("things/standing-horse", 70, 186, 0.9f);
        scene.Put("people/horse-grey", 254, 176, 0.76f, flip: true);
        scene.Person(Cast.Player, Pose.Offer, 144, 190, 1.06f);
        scene.Person(Cast.Sweetheart, Pose.Think.Glad, 192, 190, 1.04f, flip: true);
        WoodLight(scene);
    }

    /// <summary>
    /// The house is a plain wall from x -4 to 80 that ends at y 166, the same height as the foot of
    /// the doorway. It starts outside the left edge so that no night sky shows beside it.
    /// </summary>
    private static void HolesInTheSky(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x141A38), Rgb(0x2A3460), Rgb(0x56608A));
        scene.Stars(160, 130);
        scene.Hills(132, 6, Rgb(0x2E3650));
        scene.Floor(Rgb(0x948870), 150);
        scene.Row(["things/field-wall"], 130, 250, 2, 152, 1);
        scene.Shape("M-4 20h84v146h-84Z", Rgb(0xCDBFA2));
        scene.Put("things/doorway", 38, 166, 1, hasShadow: false);
        scene.Person(Cast.Player, Pose.Think.Up, 146, 190, 1.08f);
        scene.Person(Cast.Dame.AsOther, Pose.Raise.Up, 196, 190, 1.06f);
        scene.Shade(Rgb(0xB0B4D8));
        // Warm light around the doorway, added after the blue tint so that the open door stands
        // out against the night.
        scene.Glow(34, 126, 110, Rgb(0xFFB860, 170));
    }

    /// <summary>
    /// The sweetheart and the upper flames come before the keep, whose walls hide their lower
    /// parts, so she looks out from the top and the fire rises behind the battlements. The two
    /// blazes after the keep burn in front of its walls. Swapping these lines would put her in
    /// mid-air before the tower.
    /// </summary>
    private static void BurningTower(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x6A5C78), Rgb(0xC88C70), Rgb(0xF0B070));
        scene.Hills(118, 8, Rgb(0x8A7C78));
        scene.Ground(130, Rgb(0x8C8C58));
        scene.Smoke(214, 80, 50, Rgb(0x3A3438, 170));
        scene.Person(Cast.Sweetheart, Pose.Cheer.Shouting, 186, 104, 0.5f, flip: true);
        scene.Put("things/blaze", 214, 84, 0.8f, hasShadow: false);
        scene.Put("things/keep", 196, 190, 0.84f, hasShadow: false);
        scene.Put("things/blaze", 196, 191, 0.7f, hasShadow: false);
        scene.Put("things/blaze", 214, 150, 0.4f, hasShadow: false);
        scene.PutAslant("things/ladder", 152, 190, 0.7f, 18);
        scene.Person(Cast.Peasant, Pose.Work, 122, 190, 0.9f);
        scene.Person(Cast.Player, Pose.Point.Running.Up, 56, 190, 0.98f);
        scene.Person(Cast.Goodwife, Pose.Weep, 264, 190, 0.92f, flip: true);
        scene.Glow(210, 66, 50, Rgb(0xFFB860, 170));
        scene.Glow(196, 176, 50, Rgb(0xFFB860, 170));
    }

    private static void CatWithNote(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 190, 132, 1.36f, hasShadow: false);
        // The cat's base is 6 units above that of the window and near the same x, which sets it on
        // the sill. The beam of light also starts at the window's x of 190.
        scene.Put("things/cat-with-note", 182, 126, 1.3f, flip: true, hasShadow: false);
        scene.Person(Cast.Player, Pose.Offer.Glad, 104, 190, 1.14f);
        scene.Put("motifs/lemon-tree", 272, 186, 0.6f);
        scene.Beam(190, 60, 70, 140, 196, 130, Rgb(0xFFEBC4, 70));
    }

    private static void HiccupsOnStairs(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB09C84), Rgb(0x94785C), 150);
        scene.Put("things/window-hall", 60, 130, 0.6f, hasShadow: false);
        scene.Put("things/stone-stairs", 222, 190, 1, hasShadow: false);
        // Standing on the stairs means a smaller y, not a smaller scale: her base is 45 units
        // above the foot of the stairs at 190. Moving the stairs requires a new height for her.
        scene.Person(Cast.Beloved, Pose.Point.Shouting, 200, 145, 1, flip: true);
        scene.Person(Cast.Player, Pose.Shrug.Angry, 94, 190, 1.06f);
        scene.Person(Cast.Maid, Pose.Whisper, 24, 176, 0.88f);
        scene.Shade(Rgb(0xF0DCC8));
    }

    private static void CutOffLodge(SceneCanvas scene)
    {
        Snug(scene);
        scene.Put("motifs/boot", 30, 158, 0.18f);
        scene.Put("motifs/boot", 52, 158, 0.18f);
        scene.Put("things/bench", 150, 188, 1.1f);
        scene.Person(Cast.Player, Pose.Talk.Seated.Glad, 118, 190, 1.08f);
        scene.Person(Cast.Beloved, Pose.Offer.Seated.Glad, 186, 190, 1.08f, flip: true, holds: "motifs/ham");
        scene.Put("things/door", 270, 142, 0.7f, hasShadow: false);
        // A brown heap from x 236 to 304 with its middle at 270, the x of the door. It follows the
        // door to block its lower part, and shows why the two cannot leave.
        scene.Shape("M236 150q14-22 34-16q20-6 34 16Z", Rgb(0x6A5236));
        SnugLight(scene);
    }

    /// <summary>
    /// Chair and stool precede their sitters, while the table follows them and stands between.
    /// Roast and candle come after the table at y 164, the height of its top.
    /// </summary>
    private static void EveningForTwo(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xA88878), Rgb(0x82644E), 138);
        scene.Put("things/four-poster", 44, 166, 0.9f);
        scene.Put("things/fireplace", 252, 140, 0.8f, hasShadow: false);
        scene.Put("things/chair", 88, 190, 1.08f);
        scene.Person(Cast.Player, Pose.Hold.Seated, 94, 190, 1.08f, holds: "things/silver-cup");
        scene.Put("things/stool", 212, 190, 1);
        scene.Person(Cast.Beloved, Pose.Think.Seated.Glad, 208, 190, 1.08f, flip: true);
        scene.Put("things/short-table", 152, 194, 0.76f);
        scene.Put("motifs/roast", 140, 164, 0.2f, hasShadow: false);
        scene.Put("things/candle", 166, 164, 0.5f, hasShadow: false);
        scene.Shade(Rgb(0xDCBCB4));
        // Two lights after the tint: one 20 units above the base of the candle, the other at the x
        // of the fireplace. Moving either object means moving its glow.
        scene.Glow(166, 144, 90, Rgb(0xFFB860, 170));
        scene.Glow(252, 122, 60, Rgb(0xFFB860, 170));
    }

    private static void WrongBedchamber(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0x9C8478), Rgb(0x82644E), 138);
        scene.Put("things/four-poster", 210, 186, 1.16f, flip: true);
        scene.Person(Cast.Sweetheart, Pose.Hold.OnGround.Glad, 232, 152, 0.94f, flip: true, holds: "things/open-book");
        // The blanket must follow the woman in the bed, as it covers her up to the waist; before
        // her, it would lie underneath.
        scene.Put("things/blanket", 198, 162, 0.9f, flip: true, hasShadow: false);
        scene.Put("things/dark-doorway", 46, 144, 0.94f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Raise, 80, 190, 1.08f, holds: "motifs/lantern");
        scene.Shade(Rgb(0xB8A4BC));
        // The lantern is held by the player at x 80, so its light is set 26 units to the right, on
        // the side where he holds it out. The second glow belongs to the bed.
        scene.Glow(106, 104, 80, Rgb(0xFFB860, 170));
        scene.Glow(214, 120, 70, Rgb(0xFFC878, 130));
    }

    /// <summary>
    /// The player sits behind the board, which follows him with its base at y 194. Papers, books
    /// and candle share y 158, the height of its top, and the glow sits over the candle at x 184.
    /// </summary>
    private static void ChildAtDoor(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xC0A888), Rgb(0x98744E), 138);
        scene.Put("things/doorway", 250, 146, 0.94f, hasShadow: false);
        scene.Put("things/shelf", 36, 146, 0.7f);
        scene.Put("things/stool", 86, 190, 1);
        scene.Person(Cast.Player, Pose.Work.Seated, 90, 190, 1.1f);
        scene.Put("things/board", 148, 194, 0.9f);
        scene.Put("things/papers", 134, 158, 1.2f, hasShadow: false);
        scene.Put("things/book-pile", 164, 158, 0.9f, hasShadow: false);
        scene.Put("things/candle", 184, 158, 0.45f, hasShadow: false);
        scene.Person(Cast.Boy.AsOther, Pose.Offer, 244, 178, 1.25f, flip: true, holds: "motifs/cheese");
        scene.Shade(Rgb(0xE0C8B8));
        scene.Glow(184, 140, 100, Rgb(0xFFC878, 130));
    }

    private static void ChildrensCouncil(SceneCanvas scene)
    {
        PracticeYard(scene);
        scene.Put("things/barn", 50, 156, 0.8f);
        scene.Put("things/crate", 150, 188, 1.1f);
        // The boy's base is 33 units above that of the crate, so he stands on top of it as the
        // speaker.
        scene.Person(Cast.Boy.AsOther, Pose.Point, 150, 155, 1.15f);
        scene.Person(Cast.Girl, Pose.Folded, 100, 190, 1.15f);
        scene.Person(Cast.Urchin, Pose.Rest.OnGround.Sad, 208, 190, 1.2f, flip: true);
        // Two short cords across the urchin, from x 202 to 216 and 4 units apart, in the colour
        // used for the ropes of the outdoor games. They must follow the figure to lie over it.
        scene.Pole("M202 170h14M202 174h14", Rgb(0xC9AC7C), 1);
        scene.Person(Cast.Maid, Pose.Cheer.Shouting, 266, 190, 1.02f, flip: true);
    }

    /// <summary>
    /// The same hall colours as in HiccupsOnStairs, with the stairs mirrored to the left. The girl
    /// sits 56 units above their foot, out of sight of the two who whisper below.
    /// </summary>
    private static void QuietChild(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB09C84), Rgb(0x94785C), 150);
        scene.Put("things/window-hall", 220, 116, 0.5f, hasShadow: false);
        scene.Put("things/stone-stairs", 84, 190, 1, flip: true, hasShadow: false);
        scene.Person(Cast.Girl.AsOther, Pose.Think.OnGround, 78, 134, 1.25f);
        scene.Person(Cast.Clerk, Pose.Whisper, 222, 190, 1.04f);
        scene.Person(Cast.Dame, Pose.Think, 268, 190, 1.04f, flip: true);
        scene.Beam(220, 60, 24, 100, 160, 70, Rgb(0xFFF0BE, 70));
    }

    private static void PackedBox(SceneCanvas scene)
    {
        Yard(scene);
        scene.Put("things/covered-wagon", 250, 176, 0.96f);
        // The dog comes before the crate and has its base at y 170, lower than the crate's upper
        // edge, so the front of the box hides its feet and it seems to sit inside. Placed after
        // the crate, it would sit in front.
        scene.Put("things/sitting-dog", 158, 170, 0.7f, flip: true, hasShadow: false);
        scene.Put("things/crate", 158, 190, 1);
        scene.Person(Cast.Boy.AsOther, Pose.Rest.Sad, 118, 190, 1.3f);
        scene.Person(Cast.Dame, Pose.Weep, 34, 190, 1.02f);
        scene.Person(Cast.Player, Pose.Talk, 76, 190, 1.04f);
    }

    private static void ChildJudge(SceneCanvas scene)
    {
        PracticeYard(scene);
        scene.Put("things/armchair", 56, 188, 1.05f);
        // The boy's base is 12 units above that of the armchair, which lifts the small figure to
        // the height of the seat.
        scene.Person(Cast.Boy.AsOther, Pose.Talk.Seated, 60, 176, 1.25f);
        scene.Person(Cast.Goodwife, Pose.Talk, 140, 190, 1.02f, flip: true);
        scene.Put("people/cow", 216, 184, 0.8f, flip: true);
        scene.Person(Cast.Maid, Pose.Proud, 274, 190, 1.02f, flip: true);
    }

    /// <summary>
    /// Shared room for the scenes with callers. The player is already seated at x 62, so a scene
    /// that calls this must not add him again, and places its visitors from about x 130 to the
    /// right. Carpet precedes the chair so that the chair stands on it.
    /// </summary>
    private static void Parlour(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 150, 92, 0.66f, hasShadow: false);
        scene.Put("things/tapestry", 242, 96, 0.66f, hasShadow: false);
        scene.Carpet(150, 156, 150, Rgb(0x7A3A3E));
        scene.Put("things/chair", 56, 188, 1.1f);
        scene.Person(Cast.Player, Pose.Think.Seated, 62, 188, 1.1f);
    }

    private static void BeggingRoof(SceneCanvas scene)
    {
        Parlour(scene);
        scene.Person(Cast.Baron.AsOther, Pose.Offer.Bent.Sad, 168, 190, 1.08f, flip: true);
        // A tilted grey piece with corners at (134,134), (152,130), (155,144) and (137,148),
        // placed where the bent baron at x 168 holds out his hands.
        scene.Shape("M134 134l18-4l3 14l-18 4Z", Rgb(0x6A7684));
        scene.Person(Cast.Damsel, Pose.Weep, 226, 188, 1.02f, flip: true);
        scene.Put("things/bucket", 266, 188, 1.1f);
    }

    private static void BeggingDice(SceneCanvas scene)
    {
        Parlour(scene);
        scene.Person(Cast.Baron.AsOther, Pose.Shrug.Sad, 196, 190, 1.1f, flip: true);
        scene.Put("motifs/dice", 146, 190, 0.2f);
        scene.Put("things/chest", 130, 172, 0.5f);
        scene.Person(Cast.Guard, Pose.Folded.Angry, 266, 184, 1, flip: true);
    }

    private static void GreyCreditor(SceneCanvas scene)
    {
        Parlour(scene);
        // The door goes on after Parlour has hung its tapestry at x 242, so it lies over whatever
        // part of it is in the way, and the grey gentleman follows to stand before it.
        scene.Put("things/door", 262, 142, 0.88f, hasShadow: false);
        scene.Person(Cast.Baron.AsOther, Pose.Whisper.Sad, 138, 190, 1.08f, flip: true);
        scene.Put("people/grey-gentleman", 240, 188, 1.1f, flip: true);
    }

    private static void HolyNephew(SceneCanvas scene)
    {
        Parlour(scene);
        scene.Person(Cast.Youth, Pose.Offer.Glad, 160, 190, 1.08f, flip: true, holds: "motifs/letter");
        scene.PutAslant("motifs/lute", 196, 190, 0.4f, -20);
        scene.Person(Cast.Priest, Pose.Folded.Angry, 232, 186, 1.02f, flip: true);
        scene.Person(Cast.Brother, Pose.Weep, 272, 186, 1, flip: true);
    }

    private static void TwoBallads(SceneCanvas scene)
    {
        Parlour(scene);
        scene.Put("people/bard", 164, 190, 1.1f, flip: true);
        // Play gives ScenePart.Other to a fixed image, the counterpart of the AsOther figures that
        // fill this place in scenes such as BeggingRoof.
        scene.Play(ScenePart.Other, "people/knight-bare", 246, 188, 1.06f, flip: true);
    }

    private static void MothersLetter(SceneCanvas scene)
    {
        Parlour(scene);
        scene.Person(Cast.Clerk, Pose.Offer, 136, 188, 1.06f, holds: "motifs/letter");
        scene.Person(Cast.Guard.AsOther, Pose.Weep, 216, 190, 1.1f, flip: true);
        scene.Put("things/helm-blue", 260, 190, 1);
    }

    private static void CushionOfDukes(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB8A48C), Rgb(0xA08462), 138);
        scene.Put("things/window-hall", 150, 122, 0.56f, hasShadow: false);
        scene.Put("things/banner-lion", 30, 140, 0.56f, hasShadow: false);
        scene.Play(ScenePart.Player, "people/sit-shirt", 72, 190, 1.14f);
        scene.Put("things/helm-gold", 28, 190, 1);
        scene.Person(Cast.OldLord, Pose.Offer, 166, 190, 1.06f, flip: true);
        // The cushion is 28 units wide and gently rounded above and below. Its place between the
        // seated player at x 72 and the old lord at 166 fits the lord's outstretched hands, so it
        // depends on both.
        scene.Shape("M124 132q14-5 28 0v8q-14 4-28 0Z", Rgb(0x9C3B3E));
        scene.Person(Cast.Duke, Pose.Talk, 220, 188, 1.04f, flip: true, holds: "things/parchment");
        scene.Person(Cast.Physician, Pose.Think, 270, 188, 1.02f, flip: true);
    }

    private static void FalseServant(SceneCanvas scene)
    {
        WineVault(scene);
        scene.Put("things/stool", 150, 190, 1);
        // The stool precedes the youth so that he sits on it, and guard and steward flank him at x
        // 92 and 224.
        scene.Person(Cast.Youth, Pose.Weep.Seated, 152, 190, 1.08f);
        scene.Person(Cast.Guard, Pose.Hold, 92, 190, 1.06f, holds: "things/pike-staff");
        scene.Person(Cast.Steward, Pose.Offer.Angry, 224, 190, 1.06f, flip: true, holds: "motifs/key");
        scene.Put("motifs/lantern", 268, 190, 0.26f);
        scene.Shade(Rgb(0xB8A8B4));
        scene.Glow(230, 150, 130, Rgb(0xFFB860, 170));
    }

    /// <summary>
    /// KeepSeason comes first, before anything is painted, as MeltSnow does in the scenes that use
    /// it.
    /// </summary>
    private static void SoftShoedGardener(SceneCanvas scene)
    {
        scene.KeepSeason();
        Daylight(scene);
        scene.Put("things/castle", 70, 130, 0.56f, haze: Distance, hasShadow: false);
        scene.Ground(126, Rgb(0x98AC68));
        scene.Row(["things/cypress"], 150, 290, 4, 136, 0.6f);
        scene.Put("things/rosebush", 214, 180, 1);
        scene.Put("things/rosebush", 262, 192, 0.8f);
        scene.Put("people/gardener", 150, 190, 1.1f);
        scene.Person(Cast.Steward.AsOther, Pose.Weep, 40, 184, 0.98f);
    }

    private static void NoteOnPillow(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0x9C8478), Rgb(0x82644E), 138);
        // The dark blue haze turns an ordinary window into one that looks out on night.
        scene.Put("things/casement", 250, 108, 0.8f, haze: Rgb(0x2A3450, 120), hasShadow: false);
        scene.Put("things/four-poster", 80, 184, 1.1f);
        scene.PutAslant("motifs/letter", 48, 136, 0.18f, -10);
        // AsPlayer gives the player's part to the sleeper figure, so this scene has no Cast.Player
        // beside it.
        scene.Person(Cast.Sleeper.AsPlayer, Pose.Think, 196, 190, 1.12f, flip: true);
        scene.Put("things/candles", 244, 188, 0.8f);
        scene.Shade(Rgb(0xACA0C0));
        scene.Glow(244, 100, 100, Rgb(0xFFC878, 130));
        // A small light of its own over the letter, 6 units above its base at x 48, so that the
        // eye finds it on the dark bed. It comes after the tint like the candle glow.
        scene.Glow(48, 130, 34, Rgb(0xFFF0C0, 130));
    }

    /// <summary>
    /// The two stand 38 units apart, closer than the 46 of HandOverStream, which is set in the same
    /// glade, so that the lifted hand reaches the face.
    /// </summary>
    private static void GnatInEye(SceneCanvas scene)
    {
        scene.KeepSeason();
        ShrineGlade(scene);
        scene.Put("things/rosebush", 50, 186, 0.9f);
        scene.Put("things/rosebush", 256, 190, 0.8f);
        scene.Person(Cast.Player, Pose.Lift, 130, 190, 1.12f);
        scene.Person(Cast.Sweetheart, Pose.Rest.Up.Glad, 168, 190, 1.06f, flip: true);
        WoodLight(scene);
    }

    private static void SecondWindow(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/four-poster", 70, 186, 1);
        scene.Put("things/casement", 168, 96, 0.4f, hasShadow: false);
        // A curtain drawn aside: 36 units wide at the top, y 68, it narrows to 10 at y 97. It
        // follows the small window at x 168 and so uncovers only part of it.
        scene.Shape("M150 68h36v5q-22 0-26 24h-10Z", Rgb(0x9C3B3E));
        scene.Put("things/casement", 256, 100, 0.7f, hasShadow: false);
        scene.Person(Cast.Sleeper.AsPlayer, Pose.Raise.Up, 206, 190, 1.06f, flip: true);
        scene.Person(Cast.Beloved, Pose.Proud.Glad, 262, 190, 1.06f, flip: true);
        scene.Shade(Rgb(0xECDCD8));
        scene.Glow(170, 84, 34, Rgb(0xFFC878, 130));
    }

    /// <summary>
    /// The bunting has the same places as in Common, but the ground is that of PracticeYard, whose
    /// castle and fence remain visible behind.
    /// </summary>
    private static void PromisedHorse(SceneCanvas scene)
    {
        PracticeYard(scene);
        scene.Put("things/bunting", 70, 66, 1, hasShadow: false);
        scene.Put("things/bunting", 230, 66, 1, hasShadow: false);
        scene.Put("things/standing-horse", 236, 186, 0.92f, flip: true);
        scene.Person(Cast.Girl, Pose.Pray.Glad, 26, 186, 1.1f);
        scene.Person(Cast.Player, Pose.Think, 74, 190, 1.06f);
        scene.Person(Cast.Boy.AsOther, Pose.Point.Glad, 140, 190, 1.25f);
    }

    private static void RiderAtSupper(SceneCanvas scene)
    {
        TimberHall(scene);
        scene.Put("things/doorway", 264, 142, 0.84f, hasShadow: false);
        scene.Person(Cast.Boy.AsOther, Pose.Offer.Sad, 62, 170, 1.2f, holds: "motifs/goblet");
        scene.Put("things/armchair", 124, 176, 1.1f);
        // The table follows the boy and the armchair and stands in front of both, its base at y
        // 196. The chair stays empty because the player is already on his feet at x 194.
        scene.Put("things/high-table", 50, 196, 1.1f);
        scene.Put("things/pie", 96, 153, 1, hasShadow: false);
        scene.Person(Cast.Player, Pose.Think, 194, 190, 1.06f);
        scene.Person(Cast.Envoy, Pose.Offer, 250, 188, 1.04f, flip: true, holds: "motifs/letter");
        scene.Shade(Rgb(0xF6E2C8));
    }

    private static void WeddingList(SceneCanvas scene)
    {
        Parlour(scene);
        scene.Person(Cast.Beloved, Pose.Offer.Glad, 140, 190, 1.08f, flip: true, holds: "things/parchment");
        scene.Put("motifs/dove", 70, 70, 0.2f, hasShadow: false);
        scene.Put("motifs/dove", 108, 60, 0.17f, hasShadow: false);
        scene.Put("people/steward", 206, 190, 1.04f, flip: true);
        scene.Put("people/fiddler", 266, 188, 1.02f, flip: true);
    }

    /// <summary>
    /// The picture is balanced around x 150, where bunting and table stand. Nobles gather on the
    /// left below the castle and villagers on the right below the barn, while the couple at 128 and
    /// 172 keep the same distance from the middle. An added guest on one side upsets that.
    /// </summary>
    private static void HallAndBarn(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(124, Rgb(0x9CAC68));
        scene.Put("things/castle", 40, 132, 0.4f, haze: Distance, hasShadow: false);
        scene.Put("things/barn", 266, 138, 0.62f, haze: Distance);
        scene.Put("things/bunting", 150, 78, 1.3f, hasShadow: false);
        scene.Person(Cast.Duke, Pose.Folded, 20, 172, 0.8f);
        scene.Person(Cast.Dame, Pose.Folded, 50, 174, 0.8f);
        scene.Crowd(Cast.Villagers, Pose.Folded, 250, 282, 2, 172, 0.8f, flip: true);
        scene.Put("things/high-table", 150, 168, 0.8f);
        scene.Put("motifs/roast", 100, 136, 0.2f, hasShadow: false);
        scene.Put("things/pie", 204, 136, 0.6f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Offer.Glad, 128, 191, 1.02f);
        scene.Person(Cast.Beloved, Pose.Offer.Glad, 172, 191, 1.02f, flip: true);
    }

    /// <summary>
    /// The gift is in the hands of the one who receives it, and the glow at (184,114) is placed for
    /// those hands, to the left of her x of 210.
    /// </summary>
    private static void GiftThatPleases(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 150, 96, 0.7f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Talk.Glad, 60, 190, 1.08f);
        scene.Person(Cast.Boy, Pose.Shrug, 108, 190, 1.15f);
        scene.Person(Cast.Dame.AsOther, Pose.Lift.Glad, 210, 190, 1.1f, flip: true, holds: "motifs/gift");
        scene.Put("motifs/lemon-tree", 272, 186, 0.6f);
        scene.Glow(184, 114, 40, Rgb(0xFFF0C0, 130));
    }

    private static void GiftThatPuzzles(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 150, 96, 0.7f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Talk.Glad, 54, 190, 1.08f);
        scene.Put("things/stool", 134, 190, 1.2f);
        // Here the gift stands apart on the stool, 28 units above its base, for all to look at.
        // GiftGivenTwice uses the same height for its own.
        scene.Put("motifs/gift", 134, 162, 0.36f, hasShadow: false);
        scene.Person(Cast.Dame.AsOther, Pose.Think.Bent, 196, 190, 1.1f, flip: true);
        scene.Person(Cast.Maid, Pose.Weep, 262, 188, 1.02f, flip: true);
    }

    private static void GiftGivenTwice(SceneCanvas scene)
    {
        Solar(scene);
        scene.Pole("M218 108h56", Rgb(0x9B7148), 3);
        // The earlier gift stands in the middle of the shelf, which runs from x 218 to 274. The
        // new one on the stool uses the same image and scale, 0.32, so that the two are seen to be
        // alike; change both or neither.
        scene.Put("motifs/gift", 246, 106, 0.32f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Weep, 44, 190, 1.08f);
        scene.Person(Cast.Boy, Pose.Shrug.Glad, 92, 190, 1.15f);
        scene.Put("things/stool", 140, 190, 1.2f);
        scene.Put("motifs/gift", 140, 162, 0.32f, hasShadow: false);
        scene.Person(Cast.Dame.AsOther, Pose.Talk.Glad, 204, 190, 1.1f, flip: true);
    }
}
