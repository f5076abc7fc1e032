/*
 * Draws small domestic, courtly and military episodes from a shared stock of places, props and
 * people. A typical method first calls a helper for the place, such as Study or GreatHall, then
 * sets furniture and figures from back to front, and often finishes with a light such as Sunbeam
 * or Candlelight. People are a Cast member plus a Pose, with an optional thing to hold. Props
 * resting on other props are tied to them only by matching coordinates, and no method keeps state
 * for the next.
 */
namespace Veyrand.Game.Art;

/// <content>What comes back year after year, and looks different each time.</content>
public static partial class EventScenes
{
    private static void FirstVisit(SceneCanvas scene)
    {
        Bedroom(scene);
        scene.Person(Cast.Damsel, Pose.Rest.OnGround.Glad, 70, 152, 0.95f);
        // Goes over the lying woman, so it has to follow her; placed earlier it would end up
        // beneath her.
        scene.Put("things/blanket", 106, 160, 0.95f);
        scene.Person(Cast.Girl, Pose.Offer.Glad, 158, 190, 1.2f, holds: "motifs/heart");
        scene.Put("things/cradle", 206, 190, 0.9f);
        scene.Person(Cast.Boy, Pose.Point.Bent, 254, 192, 1.2f, flip: true);
        // Takes the cradle's x of 206, which puts the light over the child.
        Candlelight(scene, 206, 126);
    }

    private static void BreadBasket(SceneCanvas scene)
    {
        CastleKitchen(scene);
        scene.Person(Cast.Crone, Pose.Shrug.Up, 62, 188, 1.04f, holds: "things/basket");
        scene.Put("things/board", 150, 192, 0.9f);
        // Basket and baby are stacked on the board by a shared x of 150 and a falling y: 192, 160,
        // 146. Each must follow what it rests in or on, and neither casts a shadow since it does
        // not touch the floor.
        scene.Put("things/basket", 150, 160, 1.1f, hasShadow: false);
        scene.Put("things/baby", 150, 146, 0.8f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Think.Glad, 222, 190, 1.08f, flip: true);
        KitchenLight(scene);
    }

    private static void CradleFromTheLoft(SceneCanvas scene)
    {
        Snug(scene);
        scene.Put("things/ladder", 60, 156, 1, hasShadow: false);
        scene.Person(Cast.Lady, Pose.Rest.Glad, 104, 190, 1.06f);
        scene.Put("things/empty-cradle", 158, 192, 1);
        // The same picture serves as a full horse in Trumpets at scale 0.8; at 0.16 and 28 above
        // the cradle's y it becomes a toy in it.
        scene.Put("things/standing-horse", 158, 164, 0.16f, hasShadow: false);
        scene.Person(Cast.Lord, Pose.Work.Glad, 216, 190, 1.08f, flip: true);
        SnugLight(scene);
    }

    private static void CradleInOak(SceneCanvas scene)
    {
        Study(scene);
        scene.Put("things/board", 140, 192, 1);
        // Raised 32 above the board's y to stand on top of it. WashingUp uses the same difference
        // for its bowl and cup.
        scene.Put("things/empty-cradle", 140, 160, 0.7f, hasShadow: false);
        scene.Person(Cast.Craftsman, Pose.Work, 80, 190, 1.06f, holds: "things/silver-hammer");
        scene.Person(Cast.Player, Pose.Offer.Glad, 216, 190, 1.08f, flip: true);
        scene.Put("things/woodpile", 270, 192, 0.8f);
        Sunbeam(scene, 150);
    }

    private static void TooFewChairs(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Row(["things/chair"], 40, 132, 4, 164, 0.7f);
        // The nearer chairs are fewer, larger and 26 lower than the row of four behind them. The
        // player and the crowd keep to the right of x 132, where the chairs end.
        scene.Row(["things/chair"], 24, 116, 3, 190, 0.86f);
        scene.Person(Cast.Player, Pose.Think, 176, 190, 1.08f, flip: true);
        scene.Crowd(Cast.Courtiers, Pose.Shrug, 222, 286, 4, 178, 0.86f, flip: true);
        Sunbeam(scene, 130);
    }

    private static void HeirsInARow(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Player, Pose.Proud, 50, 190, 1.1f);
        // The four children take x 104, 138, 172 and 204 and each stands one unit lower than the
        // last, from 188 to 191. They are flipped towards the player, who waits at x 50.
        scene.Person(Cast.Youth, Pose.Rest, 104, 188, 1, flip: true);
        scene.Person(Cast.Girl, Pose.Folded, 138, 189, 1.2f, flip: true);
        scene.Person(Cast.Boy, Pose.Offer.Glad, 172, 190, 1.1f, flip: true, holds: "motifs/drop");
        scene.Person(Cast.Urchin, Pose.Think.Up, 204, 191, 1, flip: true);
        scene.Person(Cast.Duke.AsOther, Pose.Point.Glad, 258, 190, 1.08f, flip: true);
        Sunbeam(scene, 120);
    }

    private static void ForeignHats(SceneCanvas scene)
    {
        Yard(scene);
        scene.Person(Cast.HighPriest.AsOther, Pose.Shrug, 60, 190, 1.06f);
        // The with expression makes a changed copy, so one Brother yields three visitors and the
        // shared cast member keeps his own hat. The third copy sets no HatColor and therefore
        // inherits the colour from Brother.
        scene.Person(Cast.Brother with { Hat = FigureHat.Turban, HatColor = 0xC8963E }, Pose.Cheer.Glad, 136, 190, 1.04f, flip: true);
        scene.Person(
            Cast.Brother with { Hat = FigureHat.Feather, HatColor = 0x8E3138 }, Pose.Offer.Glad, 186, 190, 1.02f, flip: true, holds: "things/open-book");
        scene.Person(Cast.Brother with { Hat = FigureHat.Straw }, Pose.Talk.Glad, 236, 190, 1.04f, flip: true, holds: "things/walking-staff");
    }

    private static void WellBetweenTheLines(SceneCanvas scene)
    {
        BetweenTheArmies(scene);
        // The well is in the middle of the meeting, with the opponent at x 252 on one side and the
        // captain and boy on the other.
        scene.Put("motifs/well", 176, 182, 0.9f);
        scene.Put("things/bucket", 218, 192, 1);
        scene.Person(Cast.Foe.AsOther, Pose.Hold, 252, 190, 1.06f, flip: true, holds: "things/drawn-sword");
        // AsPlayer gives the captain the player's role, so Cast.Player does not appear as well.
        // Trumpets and BannerForTwo do the same.
        scene.Person(Cast.Captain.AsPlayer, Pose.Think, 78, 190, 1.08f);
        scene.Person(Cast.Boy, Pose.Offer, 34, 192, 1.1f, holds: "things/bucket");
    }

    private static void Trumpets(SceneCanvas scene)
    {
        BetweenTheArmies(scene);
        scene.Row(["people/horn-blower"], 176, 290, 5, 160, 0.6f, flip: true);
        scene.Put("things/standing-horse", 246, 190, 0.8f, flip: true);
        scene.Person(Cast.Foe.AsOther, Pose.Raise.Shouting, 184, 192, 1.06f, flip: true);
        scene.Person(Cast.Captain.AsPlayer, Pose.Folded, 84, 190, 1.08f);
        scene.Person(Cast.Guard, Pose.Think, 40, 190, 1);
    }

    private static void AskingAgain(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xB8A890), Rgb(0x967452), 140);
        scene.Put("things/doorway", 262, 144, 0.9f, hasShadow: false);
        // Two figures at scale 0.76, hazed with Gloom and kept within x 252 to 276, so that they
        // read as standing back in the doorway at x 262.
        scene.Crowd(Cast.Courtiers, Pose.Whisper, 252, 276, 2, 162, 0.76f, flip: true, haze: Gloom);
        scene.Put("things/chair", 66, 190, 1);
        // Follows the chair, because the sitter covers its seat. The offset of 6 to the right and
        // 2 up from the furniture recurs in PurseOfAGuard and AuntWithAList.
        scene.Person(Cast.Player, Pose.Think.Seated, 72, 188, 1.1f);
        scene.Put("things/stool", 144, 190, 1);
        // AsOther is applied before with, so the copy without the usual Cloak value still carries
        // the role.
        scene.Person(Cast.Baron.AsOther with { Cloak = 0 }, Pose.Rest.Sad, 178, 190, 1.06f, flip: true);
        Sunbeam(scene, 130);
    }

    private static void PurseOfAGuard(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/chair", 62, 190, 1);
        scene.Person(Cast.Player, Pose.Think.Seated, 68, 188, 1.1f);
        scene.Put("things/desk", 134, 190, 1);
        // Lies on the desk, 42 above its y. The candlelight uses the same x of 134.
        scene.Put("motifs/purse", 134, 148, 0.22f, hasShadow: false);
        scene.Person(Cast.Guard, Pose.Rest.Sad, 206, 190, 1.1f, flip: true);
        Candlelight(scene, 134, 120);
    }

    private static void CoffinMaker(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/board", 134, 192, 1);
        // The coffin's side. Its upper edge, from 74, 142 by way of 92, 152 and 184, 152 to 194,
        // 142, is also the front edge of the lid drawn next, so the two paths must agree on those
        // points.
        scene.Shape("M74 142L92 152H184L194 142V156L184 168H92L74 156Z", Rgb(0x7A4E2E));
        scene.Shape("M74 142L92 130H184L194 142L184 152H92Z", Rgb(0x9A6A42));
        // An inner outline set in from the edge of the lid. The coffin runs from x 74 to 194,
        // centred on 134 like the board beneath it and the coronet on top.
        scene.Line("M84 142L96 134H180L187 142L180 148H96Z", Rgb(0x5C3A22), 0.9f);
        scene.Put("motifs/coronet", 134, 147, 0.12f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Folded, 50, 190, 1.1f);
        scene.Person(Cast.Craftsman, Pose.Shrug, 214, 190, 1.06f, flip: true);
        Sunbeam(scene, 140);
    }

    private static void StrawDouble(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/stone-stairs", 70, 170, 1.1f, hasShadow: false);
        scene.Put("things/scarecrow", 126, 186, 0.9f);
        // The dagger is raised at x 190 towards the scarecrow at 126, and the Glow below uses the
        // same x to light the attempt.
        scene.Person(Cast.Plotter, Pose.Lift, 190, 190, 1.05f, flip: true, holds: "motifs/dagger");
        scene.Person(Cast.Spy, Pose.Point, 244, 190, 1.02f, flip: true);
        scene.Shade(Rgb(0x98A0C4));
        scene.Glow(190, 130, 90, Rgb(0xFFC878, 130));
    }

    private static void PuppetShow(SceneCanvas scene)
    {
        Hamlet(scene);
        scene.Put("things/playing-stage", 96, 172, 1);
        // A king at 0.46 is the puppet: he stands at y 146 within a stage whose base is at 172.
        // The small well beside him is scaled to match, while the children keep their full size.
        scene.Person(Cast.King, Pose.Cheer, 84, 146, 0.46f);
        scene.Put("motifs/well", 120, 148, 0.3f, hasShadow: false);
        scene.Person(Cast.Boy, Pose.Cheer.Glad, 150, 192, 1.1f, flip: true);
        scene.Person(Cast.Girl, Pose.Cheer.Glad, 184, 192, 1.1f, flip: true);
        scene.Person(Cast.Player, Pose.Folded, 252, 190, 1.08f, flip: true);
    }

    private static void BurntTable(SceneCanvas scene)
    {
        Study(scene);
        scene.Put("things/board", 150, 190, 1);
        // Rises from 40 above the board's y at the same x, so it appears to come off the table
        // top.
        scene.Smoke(150, 150, 30, Rgb(0x5A5048, 170));
        scene.Person(Cast.Scholar, Pose.Cheer.Glad, 76, 190, 1.05f);
        scene.Person(Cast.Clerk, Pose.Cheer.Glad, 224, 190, 1.04f, flip: true);
        scene.Put("things/bucket", 264, 192, 1);
        Sunbeam(scene, 150);
    }

    private static void BannerForTwo(SceneCanvas scene)
    {
        Encampment(scene);
        scene.Put("things/banner-boar", 150, 186, 1.1f);
        scene.Person(Cast.Baron.AsOther, Pose.Hold, 108, 190, 1.08f);
        scene.Person(Cast.Captain.AsPlayer, Pose.Folded, 200, 190, 1.08f, flip: true);
        scene.Person(Cast.Guard, Pose.Hold, 256, 190, 1.02f, flip: true);
    }

    private static void DogOnYourFeet(SceneCanvas scene)
    {
        Snug(scene);
        scene.Put("things/bench", 150, 190, 1.2f);
        scene.Person(Cast.Player, Pose.Rest.Seated, 124, 186, 1.1f);
        scene.Person(Cast.Beloved, Pose.Whisper.Seated.Glad, 190, 186, 1.08f, flip: true);
        // Drawn after both sitters and lower than they are, at y 195 against 186, so the dog lies
        // across the feet in front of the bench.
        scene.Put("people/dog-lying", 146, 195, 0.7f);
        SnugLight(scene);
    }

    private static void MiceInTheArchive(SceneCanvas scene)
    {
        Study(scene);
        scene.Put("things/desk", 140, 190, 1.1f);
        scene.Put("things/papers", 140, 146, 0.8f, hasShadow: false);
        scene.Put("things/rat", 196, 192, 0.7f);
        scene.Put("things/rat", 232, 194, 0.6f);
        scene.Person(Cast.Clerk, Pose.Shrug, 72, 190, 1.06f);
        Sunbeam(scene, 150);
    }

    private static void AuntWithAList(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xC4A894), Rgb(0x967452), 140);
        scene.Put("things/tapestry", 70, 96, 0.7f, hasShadow: false);
        scene.Put("things/casement", 210, 98, 0.8f, hasShadow: false);
        scene.Person(Cast.Beloved, Pose.Raise, 44, 186, 1.02f);
        scene.Put("things/armchair", 98, 190, 1.1f);
        // Must follow the armchair to be seen sitting in it. The parchment goes along as the held
        // item, so it needs no position of its own.
        scene.Person(Cast.Crone, Pose.Hold.Seated, 104, 188, 1.08f, holds: "things/parchment");
        scene.Person(Cast.Player, Pose.Rest, 216, 190, 1.1f, flip: true);
        Sunbeam(scene, 190);
    }

    private static void LetterReadAloud(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Crowd(Cast.Courtiers, Pose.Think, 20, 96, 4, 166, 0.8f);
        scene.Put("things/stool", 150, 192, 1.1f);
        // Stands on the stool: same x of 150, but 26 above its y. Moving one without the other
        // leaves the boy in the air.
        scene.Person(Cast.Boy, Pose.Lift, 150, 166, 1.1f, holds: "things/parchment");
        scene.Person(Cast.Player, Pose.Weep, 214, 190, 1.08f, flip: true);
        scene.Person(Cast.Beloved, Pose.Folded.Glad, 264, 190, 1.04f, flip: true);
    }

    private static void WeddingInFlight(SceneCanvas scene)
    {
        Yard(scene);
        scene.Person(Cast.Player, Pose.Rest, 46, 190, 1.1f);
        scene.Person(Cast.Guard, Pose.Think, 92, 188, 1.02f);
        scene.Person(Cast.Farmhand, Pose.Offer, 158, 190, 1.04f, flip: true);
        scene.Person(Cast.Damsel, Pose.Hold, 198, 190, 1.04f, flip: true, holds: "things/pie");
        scene.Put("people/fiddler", 244, 190, 1, flip: true);
        scene.Person(Cast.Goodwife, Pose.Weep, 280, 188, 1, flip: true);
    }

    private static void MapAndBroom(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/map-table", 134, 190, 1);
        scene.Person(Cast.Captain, Pose.Work, 62, 190, 1.06f);
        scene.Person(Cast.Player, Pose.Think, 204, 190, 1.1f, flip: true);
        scene.Person(Cast.Maid, Pose.Point, 262, 190, 1.02f, flip: true);
        // The maid points and holds nothing, so the broom is a prop of its own, 24 to her right.
        scene.Put("things/broom", 286, 192, 1);
    }

    private static void Mapmaker(SceneCanvas scene)
    {
        Study(scene);
        scene.Put("things/map-table", 146, 190, 1);
        scene.Person(Cast.Scholar, Pose.Work, 76, 190, 1.06f, holds: "motifs/dagger");
        scene.Person(Cast.Player, Pose.Folded.Sad, 222, 190, 1.1f, flip: true);
        Sunbeam(scene, 150);
    }

    private static void LastSentry(SceneCanvas scene)
    {
        Dusk(scene);
        scene.Put("things/campfire", 210, 188, 0.7f);
        scene.Put("things/boulder", 270, 186, 0.9f);
        scene.Person(Cast.Guard, Pose.Hold, 168, 190, 1.1f, flip: true, holds: "things/pike-staff");
        scene.Put("things/chest", 128, 192, 0.5f);
        scene.Person(Cast.Player, Pose.Think, 66, 190, 1.1f);
        // Lit by the campfire alone: the Glow shares its x of 210 and lies 18 above it, with no
        // Sunbeam in this dusk scene.
        scene.Glow(210, 170, 70, Rgb(0xFFB860, 130));
    }

    private static void WashingUp(SceneCanvas scene)
    {
        Snug(scene);
        scene.Put("things/board", 232, 190, 0.9f);
        scene.Put("things/wooden-bowl", 214, 158, 1, hasShadow: false);
        scene.Put("things/silver-cup", 244, 158, 1, hasShadow: false);
        scene.Person(Cast.Player, Pose.Work, 78, 190, 1.08f);
        // Comes after the player and before the guest, so the tub stands in front of the one
        // washing and the guest is drawn over anything he overlaps.
        scene.Put("things/wash-tub", 128, 192, 0.9f);
        scene.Person(Cast.Baron.AsOther, Pose.Work.Glad, 178, 190, 1.06f, flip: true, holds: "motifs/bowl");
        SnugLight(scene);
    }
}
