/*
 * Paints scenes of visitors, bargains and quarrels, each by laying a backdrop such as GreatHall,
 * StoneRoom or Taproom on the SceneCanvas and then placing furniture, people and small props.
 * Later calls cover earlier ones, so a chair comes before its sitter, and a table before the
 * things on it. Many scenes close with Candlelight, Sunbeam or Night, which fall over everything
 * already drawn. Recital is the one layout reused with different figures, and the canvas is the
 * only thing carried from call to call.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes of guests, dealers and masters, and of the way to stay in their favour.</content>
public static partial class EventScenes
{
    private static void Veterans(SceneCanvas scene)
    {
        Taproom(scene);
        scene.Put("things/door", 76, 186, 1);
        // Sixteen chalk strokes, each 9 high, in rows of 7, 6 and 3. A step of 4 widens to 6 in
        // the first two rows, splitting them into 4 and 3, then 3 and 3, so that they read as a
        // tally. They follow the door because they are marked on it.
        scene.Line(
            "M62 112v9M66 112v9M70 112v9M74 112v9M80 112v9M84 112v9M88 112v9M62 128v9M66 128v9M70 128v9M76 128v9M80 128v9M84 128v9M62 146v9M66 146v9M70 146v9",
            Rgb(0xF1E8D4),
            0.9f);
        scene.Person(Cast.Craftsman, Pose.Point.Sad, 28, 190, 1.04f);
        scene.Person(Cast.Gaffer, Pose.Raise.Glad, 150, 190, 1.02f, flip: true, holds: "motifs/goblet");
        scene.Person(Cast.Guard, Pose.Hold.Bent, 204, 190, 1, flip: true, holds: "things/walking-staff");
        scene.Person(Cast.Gaffer, Pose.Proud.Glad, 256, 190, 1, flip: true);
        Candlelight(scene, 150, 110);
    }

    private static void NewName(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Player, Pose.Think, 72, 188, 1.06f);
        scene.Person(Cast.Baron.AsOther, Pose.Pray.Kneeling.Sad, 140, 190, 1.05f, flip: true);
        scene.Person(Cast.Clerk, Pose.Hold, 204, 188, 1.02f, flip: true, holds: "motifs/quill");
        scene.Crowd(Cast.Courtiers, Pose.Whisper.Glad, 250, 284, 2, 182, 0.92f, flip: true);
        Sunbeam(scene, 130);
    }

    private static void NightSummons(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/bars", 150, 108, 0.5f, hasShadow: false);
        scene.Put("things/chair", 50, 188, 1.1f);
        // Placed between chair and desk in the order of calls: he covers the chair, and the desk
        // covers his knees. The letter and candle come later still, at the desk top's y of 152.
        scene.Person(Cast.Duke.AsOther, Pose.Point.Seated.Angry, 48, 188, 1.08f);
        scene.Put("things/desk", 112, 190, 0.9f);
        scene.Put("motifs/letter", 104, 152, 0.18f, hasShadow: false);
        scene.Put("things/candle", 130, 152, 0.5f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Shrug, 190, 188, 1.04f, flip: true);
        scene.Person(Cast.Foe, Pose.Hold, 244, 188, 1.06f, flip: true, holds: "things/pike-staff");
        // Aimed at x 130, 18 units above the candle placed at 130, 152. If the candle moves, the
        // light must move with it.
        Candlelight(scene, 130, 134);
    }

    private static void SettingOut(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x8CA8CC), Rgb(0xF0D4B4), Rgb(0xFBE4A4));
        scene.Orb(246, 96, 14, Rgb(0xFFF4CC));
        scene.Hills(112, 12, Rgb(0xB4A8B0), isRugged: true);
        scene.Ground(128, Rgb(0xB0B074));
        // The road starts at y 128, the same height as the ground's upper edge, so that it runs
        // out at the horizon instead of stopping in the field or the sky.
        scene.Road(230, 128, Rgb(0xE0CC9C));
        scene.Person(Cast.Player, Pose.Think, 40, 190, 1.04f);
        scene.Put("things/pack-mule", 124, 188, 0.9f);
        scene.Person(Cast.Youth.AsOther, Pose.Point.Glad, 200, 190, 1.04f);
        scene.Put("things/signpost", 272, 180, 0.9f);
    }

    private static void Shard(SceneCanvas scene)
    {
        Hamlet(scene);
        scene.Put("things/fence", 220, 168, 1.1f);
        scene.Put("things/pig", 250, 186, 0.8f, flip: true);
        scene.PutAslant("motifs/astrolabe", 168, 188, 0.34f, 14);
        scene.Person(Cast.Scholar.AsOther, Pose.Work.Kneeling.Glad, 116, 190, 1.05f, holds: "motifs/quill");
        scene.Person(Cast.Peasant, Pose.Think.Glad, 50, 190, 1.04f);
    }

    private static void MapInBeer(SceneCanvas scene)
    {
        Taproom(scene);
        scene.Person(Cast.Trader, Pose.Point.Seated, 96, 180, 1);
        scene.Person(Cast.Player, Pose.Think.Seated, 200, 180, 1, flip: true);
        // No chairs are drawn: the table comes after both seated figures and covers where seats
        // would show. Map, goblet and purse follow at y 150, on its top.
        scene.Put("things/table", 148, 196, 0.9f);
        scene.Put("motifs/map", 150, 150, 0.28f, hasShadow: false);
        scene.Put("motifs/goblet", 110, 150, 0.16f, hasShadow: false);
        scene.Put("motifs/purse", 184, 150, 0.16f, hasShadow: false);
        Candlelight(scene, 150, 124);
    }

    private static void HiddenSilver(SceneCanvas scene)
    {
        Study(scene);
        // The dark hole in the floor has to come before the gold, which would otherwise be buried
        // under it.
        scene.Shape("M130 174H200L210 190H120Z", Rgb(0x2E2226));
        scene.Put("things/gold-heap", 164, 190, 0.7f, hasShadow: false);
        // The raised board shares two corners with the hole, 200, 174 and 210, 190, so it seems
        // hinged on the right side. Change those points in both shapes together.
        scene.Shape("M200 174L216 130L226 134L210 190Z", Rgb(0x9B7148));
        scene.Person(Cast.Steward.AsPlayer, Pose.Hold.Kneeling, 84, 190, 1.06f, holds: "motifs/candle");
        Candlelight(scene, 140, 156);
    }

    private static void Moneylender(SceneCanvas scene)
    {
        Quay(scene);
        scene.Put("map/ships/dhow", 250, 150, 0.9f, hasShadow: false);
        scene.Person(Cast.Merchant, Pose.Talk.Glad, 196, 190, 1.05f, flip: true);
        scene.Put("things/desk", 136, 192, 0.9f);
        scene.Put("motifs/purse", 124, 154, 0.24f, hasShadow: false);
        scene.Put("things/parchment", 152, 154, 0.7f, hasShadow: false);
        scene.Person(Cast.Steward.AsOther, Pose.Think, 76, 190, 1.04f);
    }

    private static void Silkworms(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 150, 100, 0.8f, hasShadow: false);
        scene.Person(Cast.Pauper, Pose.Hold.Glad, 214, 188, 1.05f, flip: true, holds: "things/walking-staff");
        scene.Put("things/desk", 146, 190, 1);
        scene.Put("motifs/silk", 128, 148, 0.26f, hasShadow: false);
        // Three small curls start 10 units apart, at x 148, 158 and 168, on the desk top to the
        // right of the silk. Each bends differently so that they look alive, and they must come
        // after the desk.
        scene.Pole("M148 146q2 -6 5 -2M158 146q1 -7 5 -6M168 146q3 -5 6 -1", Rgb(0xF6F0DC), 1.6f);
        scene.Person(Cast.Player, Pose.Think.Bent, 76, 188, 1.05f);
        Sunbeam(scene, 150);
    }

    private static void GlassWindow(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/casement", 170, 130, 1.3f, hasShadow: false);
        scene.Person(Cast.Craftsman, Pose.Proud.Glad, 252, 190, 1.05f, flip: true);
        scene.Put("motifs/flask", 284, 192, 0.26f);
        scene.Person(Cast.Dame.AsOther, Pose.Point.Glad, 110, 188, 1.02f);
        scene.Person(Cast.Boy, Pose.Cheer.Glad, 158, 192, 1.1f);
        scene.Person(Cast.Steward, Pose.Think, 56, 188, 1.02f);
        // The window, Sunbeam and Glow share x 170, so the light seems to come through the glass.
        // Move all three together.
        Sunbeam(scene, 170);
        scene.Glow(170, 90, 70, Rgb(0xFFF8E0, 110));
    }

    private static void Exile(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.King, Pose.Talk.Seated, 180, 178, 1.02f, flip: true, haze: Rgb(0x9A8C72, 90));
        scene.Person(Cast.Player, Pose.Think.Seated, 100, 178, 1);
        // The long table follows King and Player so that it hides their laps, and the roast and
        // the parrot then stand on it at y 150. The Craftsman comes afterwards and stays in front.
        scene.Put("things/long-table", 146, 188, 0.9f);
        scene.Put("motifs/roast", 144, 150, 0.26f, hasShadow: false);
        scene.Put("pets/parrot", 204, 150, 0.4f, flip: true, hasShadow: false);
        scene.Person(Cast.Craftsman, Pose.Hold.Angry, 264, 190, 1.02f, flip: true, holds: "things/parchment");
        Sunbeam(scene, 150);
    }

    private static void Ape(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/crate", 150, 190, 1.2f);
        scene.Put("pets/ape", 150, 155, 0.5f, hasShadow: false);
        // A pale shape, 16 wide at the top and 13 at the bottom, laid over the top of the ape. It
        // is set in fixed coordinates, so it will not follow if the ape is moved or scaled.
        scene.Shape("M141 114L139 100H155L154 113Z", Rgb(0xF1E8D4));
        scene.Person(Cast.HighPriest, Pose.Proud.Angry, 220, 188, 0.94f, flip: true);
        scene.Person(Cast.Envoy, Pose.Talk.Glad, 80, 188, 1.05f);
        scene.Person(Cast.Dame, Pose.Weep.Glad, 270, 186, 1, flip: true);
        Sunbeam(scene, 150);
    }

    private static void OneChair(SceneCanvas scene)
    {
        GreatHall(scene);
        // The chair stays empty at the centre, with the two rivals 58 units to either side, at x
        // 92 and 208. That even spacing carries the point of the scene.
        scene.Put("things/chair", 150, 188, 1.2f);
        scene.Person(Cast.Envoy, Pose.Point.Angry, 92, 188, 1.05f);
        scene.Person(Cast.Merchant, Pose.Proud.Angry, 208, 188, 1.1f, flip: true);
        scene.Person(Cast.Steward, Pose.Weep, 266, 184, 0.96f);
        Sunbeam(scene, 150);
    }

    private static void StuckInTheDoor(SceneCanvas scene)
    {
        Passage(scene);
        scene.Put("things/doorway", 150, 177, 1.3f, hasShadow: false);
        scene.Person(Cast.Duke, Pose.Proud.Angry, 134, 184, 1.04f);
        // Only 30 units from the Duke and turned to face him, so the two overlap inside the
        // doorway centred on x 150. Wider spacing would let them pass.
        scene.Person(Cast.OldLord, Pose.Proud.Angry, 164, 184, 1.04f, flip: true);
        scene.Person(Cast.Envoy, Pose.Hold, 62, 190, 1.02f, holds: "motifs/scroll");
        scene.Person(Cast.Dame, Pose.Folded, 240, 190, 1.02f, flip: true);
        scene.Put("things/tapestry", 50, 96, 0.66f, hasShadow: false);
        scene.Put("things/tapestry", 254, 96, 0.66f, hasShadow: false);
    }

    private static void Mint(SceneCanvas scene)
    {
        Cellar(scene);
        scene.Put("things/brazier", 250, 186, 0.9f);
        scene.Put("things/stump", 150, 190, 1.5f);
        // Rests on the stump, which is why it comes after it and at y 168 against the stump's 190.
        scene.Put("motifs/mint", 150, 168, 0.44f, hasShadow: false);
        scene.Person(Cast.Craftsman, Pose.Raise.Glad, 204, 188, 1.05f, flip: true, holds: "motifs/coin");
        scene.Person(Cast.CrownedPlayer, Pose.Think, 84, 188, 1.06f);
        scene.Put("things/gold-heap", 40, 194, 0.6f);
        Candlelight(scene, 190, 124);
    }

    /// <summary>
    /// Gives the shared layout the same one-argument form as the other scenes. The call passes
    /// three arguments, so it binds to the longer overload and does not call itself.
    /// </summary>
    private static void Recital(SceneCanvas scene) => Recital(scene, Cast.Duke, Cast.Baron.AsOther);

    /// <summary>
    /// Same picture with the parts changed: here Cast.Player reads aloud to the Duke, while in the
    /// plain Recital the Baron does.
    /// </summary>
    private static void BirthdayVerse(SceneCanvas scene) => Recital(scene, Cast.Duke.AsOther, Cast.Player);

    /// <summary>
    /// Shared layout for both recitals. The listener goes on the chair at the left and the reader
    /// is flipped to face him; the Dame and the sleeping OldLord are fixed. Poses are set here as
    /// well, so a costume passed in must suit sitting with folded arms or reading aloud.
    /// </summary>
    private static void Recital(SceneCanvas scene, Costume listener, Costume reader)
    {
        GreatHall(scene);
        scene.Put("things/chair", 60, 188, 1.1f);
        scene.Person(listener, Pose.Folded.Seated, 58, 188, 1.08f);
        scene.Person(reader, Pose.Raise.Shouting, 150, 188, 1.05f, flip: true, holds: "things/parchment");
        scene.Put("things/bench", 246, 188, 0.9f);
        scene.Person(Cast.Dame, Pose.Think.Seated, 226, 188, 1, flip: true);
        scene.Person(Cast.OldLord, Pose.Rest.Seated.Sad.Asleep, 264, 188, 1, flip: true);
        Sunbeam(scene, 150);
    }

    private static void ByTheStove(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/fireplace", 44, 150, 1.05f);
        scene.Put("things/casement", 262, 100, 0.8f, hasShadow: false);
        scene.Person(Cast.Duke.AsOther, Pose.Offer.Glad, 106, 188, 1.04f, flip: true);
        scene.Person(Cast.Dame, Pose.Rest, 146, 186, 1, flip: true);
        scene.Person(Cast.OldLord, Pose.Weep, 188, 188, 1, flip: true);
        // Stands under the window at x 262, apart from the three who crowd between x 106 and 188
        // near the fire.
        scene.Person(Cast.Youth.AsPlayer, Pose.Folded.Sad, 262, 190, 1.02f, flip: true);
        scene.Shade(Rgb(0xC0C4E0));
        // Firelight comes after the cold Shade so that it stays warm, and it is centred beside the
        // fireplace at x 44. The far side of the room keeps the blue tint.
        scene.Glow(50, 130, 140, Rgb(0xFF9C48, 150));
    }

    private static void OldCoat(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 60, 100, 0.8f, hasShadow: false);
        // The stand goes first, a post at x 150 on a foot from 134 to 166. The cloak then hangs
        // over it, and the square patch is sewn on last; in another order the cloak would hide the
        // patch.
        scene.Pole("M150 188V104M134 188H166", Rgb(0x9B7148), 2.4f);
        scene.Put("motifs/cloak", 150, 166, 0.7f, hasShadow: false);
        scene.Shape("M156 142h10v10h-10Z", Rgb(0xC8A868));
        scene.Person(Cast.Player, Pose.Think.Sad, 84, 188, 1.05f);
        scene.Person(Cast.Craftsman, Pose.Talk, 216, 188, 1.04f, flip: true);
        scene.Put("motifs/silk", 268, 190, 0.3f);
        Sunbeam(scene, 100);
    }

    private static void ChalkedDoors(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/door", 60, 144, 0.9f, hasShadow: false);
        scene.Put("things/door", 160, 144, 0.9f, hasShadow: false);
        scene.Put("things/door", 256, 144, 0.56f, hasShadow: false);
        scene.Put("motifs/ham", 284, 100, 0.24f, hasShadow: false);
        // Two chalk waves: one from x 48 to 72, centred on the first door at 60, the other from
        // 248 to 260 on the small door at 256. Each t step mirrors the curve before it, so humps
        // and dips alternate. The middle door gets none.
        scene.Line("M48 86q4 -6 8 0t8 0t8 0M248 108q3 -4 6 0t6 0", Rgb(0xF1E8D4), 1);
        scene.Person(Cast.Steward, Pose.Raise, 130, 188, 1.05f);
        scene.Person(Cast.Player, Pose.Hold.Sad, 214, 190, 1.04f, flip: true, holds: "things/sack");
        Sunbeam(scene, 150);
    }

    private static void Scapegoat(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.King.AsOther, Pose.Folded.Up, 40, 186, 1.04f, flip: true);
        scene.Person(Cast.Duke, Pose.Point, 92, 188, 1.02f);
        scene.Person(Cast.Player, Pose.Shrug, 156, 190, 1.04f);
        scene.Person(Cast.Envoy, Pose.Raise.Angry, 236, 188, 1.06f, flip: true, holds: "things/parchment");
        Sunbeam(scene, 140);
    }

    private static void KnockAtNight(SceneCanvas scene)
    {
        scene.MeltSnow();
        Moonlit(scene);
        scene.Row(["things/house-tall", "things/house-lit"], 20, 120, 3, 146, 0.8f, haze: Gloom);
        // Starts at y 144, two units above the houses' foot at 146, so the ground covers their
        // lower edge. BeardedStar does the same with 148 and 150.
        scene.Ground(144, Rgb(0x74706A), hasGrass: false);
        HouseWall(scene, 176, 173);
        scene.Put("things/doorway", 232, 174, 1.1f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Hold, 232, 180, 1, flip: true, holds: "motifs/lantern");
        scene.Person(Cast.OldLord, Pose.Pray.Sad, 146, 190, 1.04f);
        scene.Person(Cast.Farmhand, Pose.Hold.Sad, 90, 190, 1, holds: "things/sack");
        Night(scene);
        scene.Rain(200, 0.2f, Rgb(0xD4DCE8, 100));
        // The lantern light comes after Night so that it is not darkened. It sits 14 units left of
        // the Player because he is flipped and holds the lantern on that side.
        scene.Glow(218, 132, 70, Rgb(0xFFC070, 150));
    }

    private static void BloodMoney(SceneCanvas scene)
    {
        Yard(scene);
        scene.Person(Cast.Farmhand, Pose.Folded.Sad, 40, 190, 1);
        scene.Person(Cast.Player, Pose.Hold, 96, 190, 1.05f, holds: "motifs/purse");
        scene.Person(Cast.Peasant, Pose.Raise.Shouting, 176, 190, 1.04f, flip: true);
        // A closed oval, 8.8 wide and 10 high, centred on 154, 110. It takes two half arcs because
        // a single arc whose start and end are the same point draws nothing. It sits 22 units left
        // of the shouting man, by his raised hand.
        scene.Shape("M149.6 110a4.4 5 0 1 0 8.8 0a4.4 5 0 1 0 -8.8 0Z", Rgb(0xF1E8D4));
        scene.Person(Cast.Rogue, Pose.Folded.Angry, 226, 190, 1.06f, flip: true);
        scene.Person(Cast.Craftsman, Pose.Proud.Angry, 270, 188, 1.04f, flip: true);
    }

    private static void BookForSale(SceneCanvas scene)
    {
        Street(scene);
        scene.Put("things/desk", 150, 190, 1);
        // Lies at y 148, the desk's top, and has to follow the desk or be covered by it.
        scene.Put("things/open-book", 150, 148, 1.7f, hasShadow: false);
        scene.Person(Cast.Widow, Pose.Talk, 214, 188, 1.02f, flip: true);
        scene.Person(Cast.Player, Pose.Think.Bent, 82, 188, 1.05f);
        scene.Person(Cast.Trader, Pose.Hold, 266, 188, 1.02f, flip: true, holds: "motifs/purse");
    }

    private static void Leper(SceneCanvas scene)
    {
        BeforeTheGate(scene);
        scene.Person(Cast.Pauper, Pose.Hold.OnGround.Sad, 232, 188, 1.06f, flip: true, holds: "motifs/bell");
        scene.Put("motifs/bowl", 184, 192, 0.16f);
        scene.Person(Cast.Player, Pose.Offer.Sad, 132, 190, 1.05f);
        // This figure and the Baron are flipped, so they turn their backs on the beggar at x 232,
        // while the Player between them faces him.
        scene.Person(Cast.Dame, Pose.Weep, 66, 188, 1, flip: true);
        scene.Person(Cast.Baron, Pose.Weep, 30, 188, 1, flip: true);
        scene.Shade(Rgb(0xE0DCE4));
    }

    private static void BeardedStar(SceneCanvas scene)
    {
        Moonlit(scene);
        // The comet goes in before the houses so that roofs may overlap it but it never covers
        // them.
        scene.Put("blazons/symbols/comet", 190, 92, 0.5f, hasShadow: false);
        scene.Row(["things/house-tall", "things/house-lit", "things/house"], 10, 290, 6, 150, 0.56f, haze: Gloom);
        scene.Ground(148, Rgb(0x6E6C60), hasGrass: false);
        scene.Person(Cast.Duke.AsOther, Pose.Cheer.Up.Shouting, 90, 190, 1);
        scene.Person(Cast.Player, Pose.Point.Up, 40, 190, 1);
        scene.Row(["things/hen"], 210, 256, 3, 190, 0.8f);
        Night(scene);
        // Comes after Night so that the comet still shines in the darkened sky. Its centre, 180,
        // 76, is set 10 units left of the comet and 16 above its y, and does not follow if the
        // comet moves.
        scene.Glow(180, 76, 60, Rgb(0xFFF0C0, 160));
    }
}
