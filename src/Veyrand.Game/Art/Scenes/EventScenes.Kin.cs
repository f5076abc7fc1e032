/*
 * Paints family scenes, from betrothal and birth to old age, onto the SceneCanvas passed in, with
 * no return value and no fields of its own. A method starts from a room or outdoor backdrop, then
 * puts furniture, people and small things from back to front, since later calls cover earlier
 * ones. Seated people therefore go between chair and table, and things on a table follow the
 * table. Where Sunbeam or Candlelight is used it is the last call, so that its light falls over
 * the finished picture. Positions are plain numbers tied to each other, so furniture cannot be
 * moved without what sits or lies on it.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes of marriage, children and old age.</content>
public static partial class EventScenes
{
    private static void Betrothal(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.OldLord, Pose.Hold.Glad, 130, 178, 1);
        scene.Person(Cast.Duke, Pose.Hold.Glad, 166, 178, 1, flip: true);
        // The children stand at 192, in front of the two men at 178, and at a scale of 1.15.
        scene.Person(Cast.Boy, Pose.Folded, 78, 192, 1.15f, flip: true);
        scene.Person(Cast.Girl, Pose.Rest.Sad, 222, 192, 1.15f);
        scene.Person(Cast.Dame, Pose.Pray.Glad, 34, 186, 1);
        scene.Person(Cast.Clerk, Pose.Hold, 268, 186, 1, flip: true, holds: "things/parchment");
        Sunbeam(scene, 150);
    }

    private static void TwoLists(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/tapestry", 150, 100, 0.76f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Think, 56, 188, 1.05f);
        scene.Person(Cast.Beloved, Pose.Pray.Glad, 96, 188, 1.02f);
        scene.Person(Cast.Steward, Pose.Shrug, 196, 188, 1.06f, flip: true);
        // The short list is a picture beside the steward. The long one is drawn by hand in the
        // next two calls, since it must hang from his height nearly to the floor.
        scene.Put("things/parchment", 222, 138, 0.8f, hasShadow: false);
        // The scroll is 15 wide at the top (y 124) and spreads to 30 at its curled foot near 188.
        // It comes after the steward and covers part of him.
        scene.Shape("M162 124H177Q173 156 180 186Q166 194 150 188Q164 170 162 124Z", Rgb(0xF1E8D4));
        // Seven strokes for writing, growing from 9 units at the top to 13 at the foot as the
        // scroll widens. They are placed by hand inside its edges and do not follow it if it
        // changes.
        scene.Line("M165 132h9M165 138h9M165 144h8M165 152h9M164 160h9M163 168h11M161 176h13", Rgb(0x7A6650), 0.6f);
        scene.Put("pets/goose", 262, 190, 0.36f, flip: true);
        Sunbeam(scene, 130);
    }

    private static void SecretMarriage(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/doorway", 236, 144, 0.9f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Proud.Angry, 60, 188, 1.08f);
        scene.Person(Cast.Priest, Pose.Pray.Sad, 118, 184, 0.98f, flip: true);
        scene.Person(Cast.Damsel, Pose.Folded, 196, 190, 1.02f, flip: true);
        scene.Person(Cast.Youth, Pose.Rest.Sad, 232, 190, 1.02f, flip: true);
        scene.Put("motifs/heart", 206, 80, 0.1f, hasShadow: false);
        Sunbeam(scene, 190);
    }

    /// <summary>
    /// The table is laid out as a mirror about x 150: chairs at 48 and 252, sitters at 46 and 254,
    /// bowls at 92 and 208, each pair adding up to 300. The gap between the two sitters is the
    /// point of the scene, so keep both sides in step.
    /// </summary>
    private static void ColdSupper(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/window-hall", 150, 124, 0.6f, hasShadow: false);
        scene.Put("things/chair", 48, 188, 1.05f);
        scene.Put("things/chair", 252, 188, 1.05f, flip: true);
        scene.Person(Cast.Damsel.AsOther, Pose.Think.Seated.Sad, 46, 188, 1.04f);
        scene.Person(Cast.OldLord.AsSecond, Pose.Rest.Seated.Sad, 254, 188, 1.05f, flip: true);
        // Comes after both sitters to hide their laps, and before bowls and candle, which rest on
        // its top. That top is about 42 units times the scale above the foot: 190 - 42*0.95 = 150.
        scene.Put("things/long-table", 150, 190, 0.95f);
        scene.Put("motifs/bowl", 92, 150, 0.18f, hasShadow: false);
        scene.Put("motifs/bowl", 208, 150, 0.18f, hasShadow: false);
        scene.Put("things/candle", 150, 150, 0.6f, hasShadow: false);
        scene.Shade(Rgb(0xB4B8D8));
        // Centred on the candle and 20 units above its foot, as in EmptyChair. It follows the
        // shade so that the flame stays warm in the blue room.
        scene.Glow(150, 130, 60, Rgb(0xFFC878, 110));
    }

    private static void HappyMatch(SceneCanvas scene)
    {
        Yard(scene);
        scene.Put("things/apple", 40, 178, 1.05f);
        scene.Person(Cast.Youth, Pose.Offer.Glad, 128, 190, 1.05f);
        scene.Person(Cast.Damsel, Pose.Offer.Glad, 172, 190, 1.03f, flip: true);
        // Midway between the couple at 128 and 172; it floats, so it has no shadow.
        scene.Put("motifs/heart", 150, 98, 0.13f, hasShadow: false);
        scene.Person(Cast.Cook, Pose.Whisper.Glad, 240, 180, 0.9f, flip: true);
        scene.Person(Cast.Maid, Pose.Pray.Glad, 274, 182, 0.88f, flip: true);
        scene.Put("things/basket", 84, 192, 1.1f);
    }

    private static void Newborn(SceneCanvas scene)
    {
        Bedroom(scene);
        // The figure lies at y 152, far above the floor line of about 188, although no bed is put
        // here: the height depends on the bed in Bedroom. The blanket comes next to cover the
        // body.
        scene.Person(Cast.Damsel, Pose.Rest.OnGround.Glad, 70, 152, 0.95f);
        scene.Put("things/blanket", 106, 160, 0.95f);
        scene.Person(Cast.Goodwife, Pose.Offer.Glad, 204, 188, 1.06f, flip: true, holds: "things/baby");
        scene.Put("things/cradle", 264, 190, 0.7f);
        Candlelight(scene, 184, 126);
    }

    private static void TwoTeachers(SceneCanvas scene)
    {
        Yard(scene);
        scene.Person(Cast.Captain, Pose.Offer, 84, 190, 1.06f, holds: "things/drawn-sword");
        scene.Person(Cast.Boy.AsOther, Pose.Think.Up, 150, 192, 1.2f, flip: true);
        scene.Person(Cast.Scholar, Pose.Offer, 222, 190, 1.05f, flip: true, holds: "things/open-book");
        scene.Put("things/sitting-dog", 272, 192, 0.8f, flip: true);
    }

    private static void YoungTrader(SceneCanvas scene)
    {
        Scullery(scene);
        scene.Person(Cast.Girl.AsOther, Pose.Offer.Glad, 112, 190, 1.3f, holds: "pets/hedgehog");
        scene.Person(Cast.Urchin, Pose.Offer.Glad, 186, 190, 1.3f, flip: true, holds: "motifs/coin");
        scene.Person(Cast.Cook, Pose.Think, 40, 186, 1.02f);
        scene.Put("things/hen", 240, 192, 0.9f, flip: true);
        Sunbeam(scene, 150);
    }

    /// <summary>
    /// Shares its layout with ShutDoor: the same passage, a door of the same size and the same
    /// tapestry, with only the door 10 units further left here.
    /// </summary>
    private static void Keyhole(SceneCanvas scene)
    {
        Passage(scene);
        scene.Put("things/door", 190, 177, 1.2f, hasShadow: false);
        scene.Put("things/tapestry", 60, 108, 0.86f, hasShadow: false);
        // The boy is drawn at 1.4, bent over, with the candlelight beyond him on the door's side
        // at x 204.
        scene.Person(Cast.Boy.AsOther, Pose.Whisper.Bent, 146, 188, 1.4f);
        scene.Put("pets/cat", 80, 190, 0.32f);
        Candlelight(scene, 204, 124);
    }

    private static void EmptyChair(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 150, 100, 0.8f, hasShadow: false);
        scene.Person(Cast.Steward, Pose.Offer.Sad, 40, 188, 1.02f, holds: "things/book-pile");
        scene.Put("things/chair", 96, 188, 1.05f);
        scene.Person(Cast.Player, Pose.Weep.Seated, 94, 188, 1.04f);
        // Drawn after the weeping player so that the desk covers his lap. The second chair at 214
        // gets no sitter, and the glove on the desk lies towards that side.
        scene.Put("things/desk", 150, 190, 0.95f);
        scene.Put("things/chair", 214, 188, 1.05f, flip: true);
        scene.Put("motifs/glove", 166, 150, 0.15f, hasShadow: false);
        scene.Put("things/candle", 140, 150, 0.6f, hasShadow: false);
        scene.Put("things/sitting-dog", 256, 190, 0.9f, flip: true);
        scene.Shade(Rgb(0xA8A4C4));
        scene.Glow(140, 130, 80, Rgb(0xFFC070, 130));
    }

    private static void MarriageOffer(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Player, Pose.Think, 92, 188, 1.06f);
        scene.Person(Cast.Dame, Pose.Rest.Glad, 48, 188, 1.02f);
        scene.Person(Cast.Envoy, Pose.Offer.Bent, 176, 188, 1.05f, flip: true, holds: "motifs/letter");
        scene.Put("things/desk", 248, 190, 0.8f);
        // Portrait and rings lie on the desk, so they follow it. Its top is about 42 units times
        // the scale above its foot, 190 - 42*0.8 = 156; Haircut sets its bowl at the same height
        // on an equal desk.
        scene.Put("motifs/portrait", 238, 156, 0.34f, hasShadow: false);
        scene.Put("motifs/rings", 264, 156, 0.14f, hasShadow: false);
        Sunbeam(scene, 150);
    }

    private static void BathPlans(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/casement", 90, 100, 0.7f, hasShadow: false);
        scene.Put("things/tub", 92, 188, 1.4f);
        // Two white plumes at x 76 and 106, one on either side of the tub's middle, serve as
        // steam. They start at 142, 46 units above the foot of the tub, and need new values if its
        // scale of 1.4 changes.
        scene.Smoke(76, 142, 30, Rgb(0xFFFFFF, 150));
        scene.Smoke(106, 142, 26, Rgb(0xFFFFFF, 150));
        scene.Person(Cast.Beloved, Pose.Point.Glad, 180, 188, 1.04f, flip: true, holds: "things/parchment");
        scene.Person(Cast.Player, Pose.Think, 222, 188, 1.05f, flip: true);
        scene.Person(Cast.Steward, Pose.Weep, 270, 188, 1, flip: true);
        Sunbeam(scene, 110);
    }

    private static void InLaws(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Crone, Pose.Point.Seated, 96, 178, 1);
        scene.Person(Cast.Baron, Pose.Raise.Seated.Glad, 138, 178, 1, holds: "motifs/ham");
        scene.Person(Cast.Dame, Pose.Talk.Seated, 196, 178, 1, flip: true);
        scene.Person(Cast.OldLord, Pose.Hold.Seated.Glad, 236, 178, 1, flip: true, holds: "motifs/goblet");
        // No chairs are put for the four diners. The table follows them and covers their lower
        // halves, so it has to stay in front and reach from the first to the last of them.
        scene.Put("things/long-table", 168, 188, 1.05f);
        scene.Put("motifs/roast", 166, 144, 0.28f, hasShadow: false);
        scene.Person(Cast.Boy, Pose.Cheer.Running.Glad, 270, 192, 1, flip: true);
        scene.Person(Cast.Player, Pose.Weep, 34, 190, 1.05f);
        Sunbeam(scene, 150);
    }

    private static void NightAlarm(SceneCanvas scene)
    {
        Bedroom(scene);
        // AsBeloved gives the sleeper the part of the beloved, where EarlyWaking uses AsPlayer on
        // the same cast member. The player is a separate figure here.
        scene.Person(Cast.Sleeper.AsBeloved, Pose.Hold.Shouting, 178, 188, 1.05f, holds: "things/drawn-sword");
        scene.Person(Cast.Player, Pose.Cheer.Back.Shouting, 254, 188, 1.05f, flip: true);
        scene.Put("motifs/cheese", 220, 192, 0.2f);
        Candlelight(scene, 214, 130);
    }

    private static void OldLetter(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 150, 100, 0.8f, hasShadow: false);
        scene.Put("things/chest", 250, 188, 0.8f);
        // Laid over the chest by sharing its x of 250, with its foot 38 units higher and no shadow
        // of its own.
        scene.Put("motifs/cloak", 250, 150, 0.3f, hasShadow: false);
        scene.Person(Cast.Beloved, Pose.Raise.Glad, 186, 188, 1.05f, flip: true, holds: "things/parchment");
        // A stool takes its sitter at the same x, here 96 and in Haircut 166, while the chairs in
        // ColdSupper and EmptyChair need an offset of 2.
        scene.Put("things/stool", 96, 188, 1);
        scene.Person(Cast.Player, Pose.Weep.Seated, 96, 188, 1.05f);
        Sunbeam(scene, 150);
    }

    private static void HenKingdom(SceneCanvas scene)
    {
        Hamlet(scene);
        scene.Put("things/barn", 196, 176, 1.05f);
        scene.Person(Cast.Boy.AsOther, Pose.Proud, 196, 186, 1.15f, flip: true);
        scene.Put("things/hen", 150, 190, 1);
        scene.Put("things/hen", 236, 192, 1, flip: true);
        scene.Put("things/hen", 266, 186, 0.9f, flip: true);
        scene.Put("things/sitting-dog", 124, 190, 0.6f, flip: true);
        scene.Person(Cast.Player, Pose.Talk.Bent, 60, 190, 1.05f);
    }

    private static void WhyTheyBow(SceneCanvas scene)
    {
        Street(scene);
        scene.Put("things/standing-horse", 40, 184, 0.86f);
        scene.Person(Cast.Player, Pose.Think, 108, 190, 1.05f);
        scene.Person(Cast.Boy.AsOther, Pose.Point, 146, 192, 1.15f);
        // The puddle is a flat patch at (214,190), put before the old man at 212 so that he kneels
        // in it and not behind it.
        scene.Blot(214, 190, 30, 4, Rgb(0x8CA8B4), 1);
        scene.Person(Cast.Gaffer, Pose.Pray.Kneeling.Bent, 212, 190, 1.02f, flip: true);
        scene.Person(Cast.Goodwife, Pose.Rest.Bent, 266, 186, 0.98f, flip: true);
    }

    private static void Frog(SceneCanvas scene)
    {
        Sanctuary(scene);
        // The stem of the font, 20 wide at the floor and 12 at the top. It reaches up to 160,
        // while the basin drawn next goes down to 164; the overlap and the equal colour hide the
        // joint.
        scene.Shape("M140 188L144 160H156L160 188Z", Rgb(0xCDBFA2));
        scene.Shape("M122 148H178Q172 164 150 164Q128 164 122 148Z", Rgb(0xCDBFA2));
        // Sits on the basin's rim, one unit below its edge at 148, and so must be drawn after it.
        scene.Put("pets/toad", 150, 149, 0.26f, hasShadow: false);
        scene.Person(Cast.HighPriest, Pose.Cheer.Back.Shouting, 216, 188, 1.05f, flip: true);
        scene.Person(Cast.Boy.AsOther, Pose.Pray.Kneeling.Asleep, 84, 190, 1.3f);
    }

    private static void Playmates(SceneCanvas scene)
    {
        Yard(scene);
        scene.Put("things/crate", 150, 190, 1.1f);
        // The shields lean by 10 and -10 at x 126 and 174, each 24 from the crate's middle at 150,
        // so that they mirror each other against it.
        scene.PutAslant("blazons/symbols/shield", 126, 190, 0.36f, 10);
        scene.PutAslant("blazons/symbols/shield", 174, 190, 0.36f, -10);
        scene.Put("motifs/flag-lion", 160, 158, 0.4f, hasShadow: false);
        scene.Person(Cast.Boy.AsOther, Pose.Talk.Glad, 86, 192, 1.2f);
        scene.Person(Cast.Urchin, Pose.Proud.Glad, 212, 192, 1.25f, flip: true);
        scene.Person(Cast.Scholar, Pose.Folded.Angry, 270, 184, 0.96f, flip: true);
    }

    private static void ShutDoor(SceneCanvas scene)
    {
        Passage(scene);
        scene.Put("things/door", 200, 177, 1.2f, hasShadow: false);
        scene.Put("things/tapestry", 60, 108, 0.86f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Offer.Kneeling.Sad, 118, 190, 1.05f, holds: "things/parchment");
        // Tilts of 70 and -80 lay these sheets nearly flat, so they read as dropped on the floor,
        // unlike the one still in the player's hands. The quill is tipped by 50 for the same
        // reason.
        scene.PutAslant("things/parchment", 164, 190, 0.6f, 70);
        scene.PutAslant("things/parchment", 214, 192, 0.5f, -80);
        scene.PutAslant("motifs/quill", 60, 190, 0.2f, 50);
        Candlelight(scene, 140, 130);
    }

    private static void Fisherman(SceneCanvas scene)
    {
        Shore(scene);
        scene.Put("things/house-straw", 46, 168, 1);
        scene.Put("things/rowing-boat", 240, 170, 0.9f);
        scene.Person(Cast.Farmhand.AsOther, Pose.Raise.Glad, 150, 188, 1.06f, holds: "tavern/perch");
        scene.Person(Cast.Goodwife, Pose.Hold.Glad, 96, 188, 1, holds: "things/basket");
        scene.Put("motifs/cloak", 214, 192, 0.2f);
        scene.Put("motifs/coronet", 240, 192, 0.14f);
    }

    private static void Rearranging(SceneCanvas scene)
    {
        Solar(scene);
        // The tilt of 14 makes the portrait hang crooked on the wall; it must come before the
        // figure below it at the same x of 150.
        scene.PutAslant("motifs/portrait", 150, 98, 0.4f, 14);
        scene.Person(Cast.Crone.AsOther, Pose.Point, 150, 188, 1.05f);
        scene.Person(Cast.Farmhand, Pose.Offer.Walking, 222, 188, 1.02f, holds: "things/stool");
        scene.Put("things/chair", 272, 188, 1, flip: true);
        scene.Person(Cast.Player, Pose.Rest.Sad, 90, 188, 1.02f);
        scene.Person(Cast.Steward, Pose.Whisper, 50, 188, 1.02f);
        Sunbeam(scene, 120);
    }

    private static void FlowersOnAGrave(SceneCanvas scene)
    {
        // Precedes the backdrop, before anything else is drawn. The scene then lays its own ground
        // over Dusk, and the cypresses after that ground, with their feet at 138 in view.
        scene.MeltSnow();
        Dusk(scene);
        scene.Ground(130, Rgb(0x7A8860));
        scene.Row(["things/cypress"], 20, 280, 5, 138, 0.6f, haze: Gloom);
        scene.Put("things/slab", 170, 184, 1);
        // Eight units nearer than the slab and at the same x, so it grows in front of the stone
        // and covers its lower part.
        scene.Put("things/rosebush", 170, 192, 0.5f);
        scene.Person(Cast.Gaffer, Pose.Offer.Kneeling.Sad, 116, 190, 1.05f, holds: "motifs/herbs");
        scene.Put("things/spade", 66, 190, 0.9f);
        scene.Person(Cast.Player, Pose.Think, 264, 182, 0.92f, flip: true);
        scene.Shade(Rgb(0xE8D8DC));
    }

    private static void OldAge(SceneCanvas scene)
    {
        StoneRoom(scene);
        Stairs(scene);
        scene.Put("things/window-hall", 230, 124, 0.6f, hasShadow: false);
        // His feet are at 178 while the other two stand at 190 and 188; the 10 to 12 units put him
        // up on the stairs. Changing Stairs would leave him in the air or sunk into a step.
        scene.Person(Cast.AgedPlayer, Pose.Hold.Bent, 110, 178, 1.02f, flip: true, holds: "things/walking-staff");
        scene.Person(Cast.Youth, Pose.Offer.Up, 166, 190, 1.02f, flip: true);
        scene.Person(Cast.Priest, Pose.Hold, 236, 188, 1.02f, flip: true, holds: "things/parchment");
        Sunbeam(scene, 200);
    }

    private static void OldHorse(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x8CA8CC), Rgb(0xF0D4B4), Rgb(0xFBE4A4));
        scene.Orb(240, 86, 12, Rgb(0xFFF4CC));
        scene.Hills(108, 16, Rgb(0xA8B48C));
        scene.Ground(134, Rgb(0x98A468));
        scene.Put("things/fence", 230, 170, 1);
        // The haze is not for distance here, as the horse stands in front. A pale colour at 70 out
        // of 255, about a quarter, greys its coat and lets the picture show through.
        scene.Put("things/standing-horse", 96, 188, 0.98f, haze: Rgb(0xD8D4CC, 70));
        scene.Person(Cast.AgedPlayer, Pose.Hold.Up, 184, 190, 1.04f, holds: "things/walking-staff");
    }

    private static void Haircut(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 230, 100, 0.8f, hasShadow: false);
        scene.Put("things/tapestry", 60, 100, 0.76f, hasShadow: false);
        scene.Put("things/stool", 166, 188, 1);
        scene.Person(Cast.Player, Pose.Rest.Seated, 166, 188, 1.06f);
        scene.Person(Cast.Beloved, Pose.Hold, 132, 188, 1.08f);
        // Two short strokes that cross near (155,121) make the open scissors. They lie between the
        // beloved at 132 and the sitter at 166 and come after both, so neither covers them.
        scene.Pole("M150 126l10 -10M150 118l11 6", Rgb(0xB9BEC2), 1);
        scene.Put("things/desk", 240, 190, 0.8f);
        scene.Put("motifs/bowl", 240, 156, 0.2f, hasShadow: false);
        Sunbeam(scene, 200);
    }

    private static void EatenTreaty(SceneCanvas scene)
    {
        Study(scene);
        // Treaty and parchments are tipped by 70, -70 and 100 so that they lie on the floor.
        scene.PutAslant("motifs/treaty", 150, 190, 0.3f, 70);
        scene.PutAslant("things/parchment", 112, 192, 0.6f, -70);
        scene.PutAslant("things/parchment", 190, 190, 0.5f, 100);
        scene.Person(Cast.Clerk, Pose.Cheer.Shouting, 70, 188, 1.05f);
        scene.Person(Cast.Steward, Pose.Work.Kneeling, 226, 190, 1.04f, flip: true);
        // These three calls paint one trail of five dark spots, at (128,176), (140,168),
        // (134,160), (148,154) and (144,147). The half-widths shrink from 2.4 to 1.6 in steps of
        // 0.2, so the trail runs away into the room. Each spot is two half arcs, because a single
        // arc that ends where it starts draws nothing: 2.4 goes across by 4.8 and back.
        scene.Fill("M125.6 176a2.4 1.4 0 1 0 4.8 0a2.4 1.4 0 1 0 -4.8 0ZM137.8 168a2.2 1.3 0 1 0 4.4 0a2.2 1.3 0 1 0 -4.4 0Z", Rgb(0x4A3426));
        scene.Fill("M132 160a2 1.2 0 1 0 4 0a2 1.2 0 1 0 -4 0ZM146.2 154a1.8 1.1 0 1 0 3.6 0a1.8 1.1 0 1 0 -3.6 0Z", Rgb(0x4A3426));
        scene.Fill("M142.4 147a1.6 1 0 1 0 3.2 0a1.6 1 0 1 0 -3.2 0Z", Rgb(0x4A3426));
        Sunbeam(scene, 150);
    }

    private static void KeyReturned(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/doorway", 150, 142, 0.84f, hasShadow: false);
        // Shares the doorway's foot line of 142 and comes right after it, so the bush appears in
        // the opening.
        scene.Put("things/rosebush", 148, 142, 0.44f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Think, 86, 188, 1.05f);
        scene.Put("things/desk", 150, 192, 0.9f);
        // Lies on the desk and so follows it: 192 - 42*0.9 gives a top at about 154. The
        // candlelight at (150,124) is centred just above it.
        scene.PutAslant("motifs/key", 146, 154, 0.24f, 40);
        scene.Person(Cast.Beloved, Pose.Offer, 208, 188, 1.04f, flip: true);
        Candlelight(scene, 150, 124);
    }
}
