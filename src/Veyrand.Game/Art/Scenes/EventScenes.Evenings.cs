/*
 * Paints eight evening scenes for the same couple, each method filling the canvas it is given and
 * keeping no state. A scene opens with its surroundings, often through a room helper such as Snug
 * or GreatHall, then places furniture and figures, and ends with light. The player is always on
 * the left and the beloved on the right, turned round by flip except on the roof, where both look
 * the same way. Light helpers belong at the end, because they act on the finished picture.
 */
namespace Veyrand.Game.Art;

/// <content>What two people who are married do with an evening.</content>
public static partial class EventScenes
{
    private static void StandingSpoon(SceneCanvas scene)
    {
        CastleKitchen(scene);
        scene.Person(Cast.Cook, Pose.Hold.Bent, 272, 172, 0.92f, flip: true, holds: "things/pie");
        scene.Put("things/board", 150, 192, 1);
        // Things that rest on furniture go without a ground shadow and are lifted to its top: the
        // board stands on 192, while the pot and the bowl sit about 30 higher.
        scene.Put("things/pot", 140, 162, 0.6f, hasShadow: false);
        scene.Put("things/wooden-bowl", 172, 161, 0.5f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Think.Bent, 84, 190, 1.08f);
        scene.Person(Cast.Beloved, Pose.Offer.Glad, 216, 190, 1.08f, flip: true, holds: "things/wooden-bowl");
        KitchenLight(scene);
    }

    private static void HummedDance(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/stone-stairs", 262, 150, 0.8f, hasShadow: false);
        scene.Crowd([Cast.Maid, Cast.Steward, Cast.Youth], Pose.Rest.Seated.Glad, 226, 286, 4, 146, 0.62f, flip: true);
        scene.Person(Cast.Player, Pose.Lift.Walking.Glad, 96, 190, 1.12f);
        scene.Person(Cast.Beloved, Pose.Lift.Glad, 154, 190, 1.12f, flip: true);
        scene.Put("things/candles", 40, 170, 0.8f);
        scene.Shade(Rgb(0xDCC8C8));
        scene.Glow(120, 130, 110, Rgb(0xFFB860, 110));
    }

    private static void UnsentLetter(SceneCanvas scene)
    {
        Bedroom(scene);
        scene.Put("things/crate", 172, 190, 0.8f);
        scene.Put("things/blanket", 200, 192, 0.6f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Hold, 118, 190, 1.08f, holds: "things/parchment");
        scene.Person(Cast.Beloved, Pose.Weep.Glad, 240, 190, 1.08f, flip: true);
        // Candlelight tints the whole picture around its point, so both figures have to be in
        // place before it is called.
        Candlelight(scene, 190, 130);
    }

    private static void OwnStar(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x1E2A4C), Rgb(0x2E3E66), Rgb(0x4A5680), 170);
        scene.Stars(70, 150);
        scene.Put("things/round-tower", 20, 204, 1, haze: Rgb(0x2A3450, 150), hasShadow: false);
        scene.Shape("M70 150H270L310 204H20Z", Rgb(0x7C4A40));
        scene.Line("M58 166H282M46 180H296M110 150l-14 54M160 150l2 54M212 150l14 54", Rgb(0x4E2E28), 0.7f);
        // The chimney reaches down to 156, 6 units below the ridge at 150, so no gap opens between
        // it and the roof.
        scene.Shape("M226 112h24v44h-24Z", Rgb(0x9A8C7C));
        scene.Person(Cast.Player, Pose.Rest.Seated.Up, 122, 172, 1.02f);
        scene.Person(Cast.Beloved, Pose.Raise.Seated.Up, 166, 172, 1.02f);
        scene.Shade(Rgb(0xA8B4DC));
        // The glow is centred on the chimney, 226 + 12 = 238, and 4 above its top at 112; it has
        // to move with it.
        scene.Glow(238, 108, 50, Rgb(0xFFB860, 120));
    }

    private static void LastHoneyCake(SceneCanvas scene)
    {
        Snug(scene);
        scene.Put("things/chair", 92, 190, 1.05f);
        scene.Put("things/chair", 208, 190, 1.05f, flip: true);
        scene.Person(Cast.Player, Pose.Think.Seated, 90, 190, 1.08f);
        scene.Person(Cast.Beloved, Pose.Point.Seated.Glad, 210, 190, 1.08f, flip: true);
        // The table follows the chairs and the sitters so that it stands in front of their legs,
        // and the chessboard and the pie follow the table because they lie on it.
        scene.Put("things/short-table", 150, 194, 0.8f);
        scene.Put("things/chessboard", 136, 162, 0.8f, hasShadow: false);
        scene.Put("things/pie", 172, 162, 0.5f, hasShadow: false);
        SnugLight(scene);
    }

    private static void NextTable(SceneCanvas scene)
    {
        Snug(scene);
        scene.Person(Cast.Minstrel, Pose.Hold.Glad, 40, 176, 0.94f);
        // The stool is drawn before the player, who then covers its seat and appears to sit on it.
        scene.Put("things/stool", 92, 190, 1);
        scene.Person(Cast.Player, Pose.Rest.Seated, 96, 190, 1.08f);
        scene.Person(Cast.Beloved, Pose.Offer.Glad, 148, 190, 1.08f, flip: true);
        scene.Put("things/table", 238, 194, 0.8f);
        scene.Put("people/sit-friend", 208, 188, 1);
        scene.Put("people/sit-gossip", 276, 190, 1.02f, flip: true);
        SnugLight(scene);
    }

    private static void OneTub(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xA8B0A4), Rgb(0x88806C), 140);
        scene.Put("things/casement", 60, 98, 0.7f, hasShadow: false);
        scene.Put("things/bucket", 246, 176, 0.8f);
        scene.Put("things/wash-tub", 150, 190, 1.2f);
        // Both damp patches are put down before the figures who stand on them, at nearly the same
        // x values, 78 and 222 against 76 and 222.
        scene.Blot(78, 190, 26, 4, Rgb(0x5E7048, 190), 1);
        scene.Blot(222, 190, 26, 4, Rgb(0x5E7048, 190), 1);
        scene.Person(Cast.Player, Pose.Offer.Bent, 76, 190, 1.08f);
        scene.Person(Cast.Beloved, Pose.Folded, 222, 190, 1.08f, flip: true);
        scene.Glow(150, 150, 70, Rgb(0xFFFFFF, 90));
    }

    private static void TwoDrawings(SceneCanvas scene)
    {
        Snug(scene);
        scene.Person(Cast.Player, Pose.Hold.Glad, 94, 190, 1.1f, holds: "things/parchment");
        scene.Person(Cast.Beloved, Pose.Hold.Glad, 206, 190, 1.1f, flip: true, holds: "things/parchment");
        scene.Put("things/short-table", 150, 194, 0.7f);
        scene.Put("things/candle", 150, 166, 0.5f, hasShadow: false);
        SnugLight(scene);
        // A second light on top of the room's own: it is centred 20 above the candle's foot at
        // 166, about where the flame is, and uses the same x of 150.
        Candlelight(scene, 150, 146);
    }
}
