/*
 * Paints the council, its officers and their errands, using rooms and open places from shared
 * helpers such as GreatHall, CouncilRoom, Cellar and Yard. Seated figures come before the table
 * that hides their legs, and objects on the table come after it, about 42 times the table's scale
 * above its baseline. Scenes that differ only in who appears share an overload that takes
 * costumes, with one-argument forms that fill them in. Shade, where used, comes before the closing
 * glow or beam so that the light is not tinted.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes of the council, its offices and its missions.</content>
public static partial class EventScenes
{
    private static void Vote(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Crowd(Cast.Dukes, Pose.Rest, 190, 280, 4, 176, 0.92f, flip: true);
        scene.Person(Cast.Clerk, Pose.Hold, 62, 184, 1, holds: "things/parchment");
        scene.Put("things/desk", 122, 190, 1.1f);
        // The bowl spans x 108 to 140 and reaches down to y 145. The desk at 190 with scale 1.1
        // has its top near 144 (190 less 42 × 1.1), so the bowl rests on it.
        scene.Shape("M108 122H140Q138 142 124 145Q110 142 108 122Z", Rgb(0xB9BEC2));
        scene.Person(Cast.Player, Pose.Offer, 168, 188, 1.05f, flip: true);
        // A ball is written as two half circles starting from its left edge: M109.6 121 with
        // radius 2.4 has its centre at 112, 121. This ball and the next sit just above the bowl's
        // rim at 122, so they look heaped in it.
        scene.Shape("M109.6 121a2.4 2.4 0 1 0 4.8 0a2.4 2.4 0 1 0 -4.8 0ZM117.6 120a2.4 2.4 0 1 0 4.8 0a2.4 2.4 0 1 0 -4.8 0Z", Rgb(0xF1E8D4));
        // The second ball here, centred at 146, 132, hangs between the bowl and the player at 168,
        // as if just dropped from the hand.
        scene.Shape("M130.6 121a2.4 2.4 0 1 0 4.8 0a2.4 2.4 0 1 0 -4.8 0ZM143.8 132a2.2 2.2 0 1 0 4.4 0a2.2 2.2 0 1 0 -4.4 0Z", Rgb(0xF1E8D4));
        scene.Shape("M93.8 142a2.2 2.2 0 1 0 4.4 0a2.2 2.2 0 1 0 -4.4 0Z", Rgb(0xF1E8D4));
        // The two dark balls bring the count to five pale and two dark. One lies in the bowl at
        // 126, 121; the other is on the desk at 102, 142, beside the pale one at 96.
        scene.Shape("M123.6 121a2.4 2.4 0 1 0 4.8 0a2.4 2.4 0 1 0 -4.8 0ZM99.8 142a2.2 2.2 0 1 0 4.4 0a2.2 2.2 0 1 0 -4.4 0Z", Rgb(0x2E2226));
        Sunbeam(scene, 130);
    }

    private static void EmptyCouncil(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/chair", 104, 176, 1);
        scene.Put("things/chair", 146, 176, 1);
        scene.Put("things/chair", 196, 176, 1, flip: true);
        // Set in front of three empty chairs, whose baselines at 176 lie above its own at 186. The
        // parchment and goblet then go at 144, which is 186 less 42.
        scene.Put("things/long-table", 150, 186, 1);
        scene.Put("things/parchment", 146, 144, 1, hasShadow: false);
        scene.Put("motifs/goblet", 170, 144, 0.16f, hasShadow: false);
        scene.Put("things/chair", 46, 188, 1);
        scene.Person(Cast.Clerk, Pose.Folded.Seated.Sad.Asleep, 44, 188, 1);
        scene.Put("pets/cat", 212, 145, 0.3f, flip: true, hasShadow: false);
        scene.Shade(Rgb(0xE0D4D4));
        Sunbeam(scene, 150);
    }

    private static void IdleCouncil(SceneCanvas scene)
    {
        CouncilRoom(scene);
        // In CouncilRoom the loose objects of these scenes stand at 144, the level of the table
        // that the helper draws. A change to that table moves the surface under the dice here and
        // the books in BeforeTheCouncil.
        scene.Put("motifs/dice", 150, 144, 0.14f, hasShadow: false);
        scene.Put("motifs/jug", 108, 144, 0.18f, hasShadow: false);
        scene.Person(Cast.Baron, Pose.Cheer.Asleep.Back, 262, 188, 1.02f, flip: true);
        scene.Person(Cast.Captain, Pose.Folded.Up, 36, 188, 1.02f, flip: true);
        Sunbeam(scene, 150);
    }

    /// <summary>
    /// Calls the two-argument overload, chosen by the number of arguments, so it does not call
    /// itself. It keeps the plain scene signature while fixing the speaker.
    /// </summary>
    private static void BeforeTheCouncil(SceneCanvas scene) => BeforeTheCouncil(scene, Cast.Youth.AsOther);

    private static void NewCouncillor(SceneCanvas scene) => BeforeTheCouncil(scene, Cast.Player);

    /// <summary>
    /// The speaker is the only thing that varies. The chair at 258 stays empty on the far side of
    /// the room, which suits both a newcomer and someone pleading a case.
    /// </summary>
    private static void BeforeTheCouncil(SceneCanvas scene, Costume speaker)
    {
        CouncilRoom(scene);
        scene.Put("things/book-pile", 150, 144, 0.9f, hasShadow: false);
        scene.Put("things/candle", 190, 144, 0.5f, hasShadow: false);
        scene.Person(speaker, Pose.Talk, 42, 190, 1.08f, holds: "things/parchment");
        scene.Put("things/chair", 258, 188, 1.05f, flip: true);
        Sunbeam(scene, 150);
    }

    /// <summary>
    /// Supplies the costumes in the order seated, leaving. Both have the same type, so swapping
    /// them would compile and send the wrong person out.
    /// </summary>
    private static void ShownTheDoor(SceneCanvas scene) => ShownTheDoor(scene, Cast.Duke.AsSecond, Cast.Steward.AsOther);

    private static void SentAway(SceneCanvas scene) => ShownTheDoor(scene, Cast.Duke.AsOther, Cast.Player);

    /// <summary>
    /// The leaving figure goes last and is not flipped, so it walks away from the desk towards the
    /// doorway at 260, with the guard at 140 behind it.
    /// </summary>
    private static void ShownTheDoor(SceneCanvas scene, Costume seated, Costume leaving)
    {
        StoneRoom(scene);
        scene.Put("things/doorway", 260, 144, 0.9f, hasShadow: false);
        scene.Put("things/tapestry", 60, 106, 0.86f, hasShadow: false);
        scene.Put("things/chair", 36, 186, 1);
        scene.Person(seated, Pose.Folded.Seated, 34, 186, 1);
        scene.Put("things/desk", 92, 188, 0.95f);
        scene.Put("motifs/key", 86, 148, 0.16f, hasShadow: false);
        scene.Put("motifs/quill", 108, 148, 0.2f, hasShadow: false);
        scene.Person(Cast.Guard, Pose.Point, 140, 180, 0.96f);
        scene.Person(leaving, Pose.Offer.Walking.Sad, 204, 190, 1.06f, holds: "things/book-pile");
        scene.Shade(Rgb(0xE4DCE4));
        // Placed beside the doorway and after Shade, so the way out is the brightest spot in a
        // dulled room.
        scene.Glow(256, 110, 60, Rgb(0xFFD898, 100));
    }

    private static void Grievances(SceneCanvas scene)
    {
        CouncilRoom(scene);
        scene.Put("things/throne", 272, 186, 0.8f);
        // The king sits 2 units left of the throne and 2 above its base, and follows it in the
        // order so that the seat does not cover him.
        scene.Person(Cast.King.AsOther, Pose.Folded.Seated.Angry, 270, 184, 1.05f, flip: true);
        scene.Person(Cast.Player, Pose.Hold.Sad, 44, 190, 1.08f, holds: "things/parchment");
        Sunbeam(scene, 150);
    }

    private static void DukesLaw(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/chair", 48, 188, 1.1f);
        scene.Person(Cast.CrownedPlayer, Pose.Think.Seated, 46, 188, 1.08f);
        scene.Put("things/desk", 106, 190, 0.9f);
        scene.Put("motifs/quill", 108, 152, 0.22f, hasShadow: false);
        scene.Crowd(Cast.Dukes, Pose.Folded, 214, 282, 3, 184, 0.98f, flip: true);
        scene.Person(Cast.Duke.AsOther, Pose.Lift.Glad, 176, 190, 1.06f, flip: true);
        // The law hangs from y 112 to below 184, more than 70 units, so it trails to the duke's
        // feet at 190. It follows the crowd and the duke, so it lies over them.
        scene.Shape("M140 112H154Q150 150 156 184Q146 192 132 188Q142 160 140 112Z", Rgb(0xF1E8D4));
        // Eight lines of writing from y 120 to 168. The lowest two start at 142 and 141 instead of
        // 143 because the left edge of the sheet swings outwards there. If the sheet is reshaped,
        // these have to follow.
        scene.Line("M143 120h8M143 126h8M143 132h7M143 138h8M143 144h8M143 152h8M142 160h9M141 168h10", Rgb(0x7A6650), 0.6f);
        Sunbeam(scene, 130);
    }

    private static void Buttons(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/chair", 48, 188, 1.1f);
        scene.Person(Cast.CrownedPlayer, Pose.Shrug.Seated, 46, 188, 1.08f);
        scene.Put("things/desk", 120, 190, 1);
        scene.Crowd(Cast.Dukes, Pose.Proud.Angry, 220, 284, 3, 186, 1);
        scene.Person(Cast.Baron.AsOther, Pose.Point.Angry, 178, 190, 1.06f, flip: true, holds: "motifs/purse");
        // Circles of radius 3, drawn from their left edges: M101 145 has its centre at 104, 145,
        // and its lowest point, 148, is the top of this desk (190 less 42).
        scene.Shape("M101 145a3 3 0 1 0 6 0a3 3 0 1 0 -6 0ZM111 144a3 3 0 1 0 6 0a3 3 0 1 0 -6 0Z", Rgb(0x8A7050));
        scene.Shape("M123 145a3 3 0 1 0 6 0a3 3 0 1 0 -6 0ZM133 144a3 3 0 1 0 6 0a3 3 0 1 0 -6 0Z", Rgb(0x8A7050));
        // The first button, centred at 120, 140, rests on top of the pile; the second, slightly
        // smaller, is still falling at 146, 134 from the purse at the right.
        scene.Shape("M117 140a3 3 0 1 0 6 0a3 3 0 1 0 -6 0ZM143.4 134a2.6 2.6 0 1 0 5.2 0a2.6 2.6 0 1 0 -5.2 0Z", Rgb(0x8A7050));
        // The seventh button has missed the desk. Its centre at 150, 186 puts its lower edge at
        // 189, almost at the floor line of 190.
        scene.Shape("M147 186a3 3 0 1 0 6 0a3 3 0 1 0 -6 0Z", Rgb(0x8A7050));
        scene.Shade(Rgb(0xD8D0E0));
        Sunbeam(scene, 120);
    }

    private static void DukesInArms(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x5A5068), Rgb(0xB07C68), Rgb(0xEEAC68));
        scene.Hills(112, 9, Rgb(0x6E6068));
        // Placed before Ground, whose horizon at 128 cuts off the castle's foot at 130, so it
        // appears to stand behind the rise.
        scene.Put("things/castle", 46, 130, 0.42f, haze: Gloom, hasShadow: false);
        scene.Ground(128, Rgb(0x8A8458));
        scene.Crowd(Cast.Foes, Pose.Rest, 110, 296, 10, 146, 0.56f, flip: true, haze: Gloom);
        scene.Put("things/banner-boar", 130, 176, 0.76f);
        scene.Put("things/banner-eagle", 262, 176, 0.76f);
        scene.Person(Cast.Duke.AsOther, Pose.Raise.Angry, 112, 190, 1.04f, flip: true, holds: "things/drawn-sword");
        scene.Person(Cast.Baron, Pose.Raise.Shouting, 176, 188, 1.02f, flip: true, holds: "things/drawn-sword");
        scene.Person(Cast.OldLord, Pose.Raise.Angry, 236, 190, 1.04f, flip: true, holds: "things/drawn-sword");
        scene.Put("motifs/glove", 60, 188, 0.2f);
    }

    private static void StablePlot(SceneCanvas scene)
    {
        Stalls(scene);
        scene.Put("things/standing-horse", 236, 170, 0.9f, flip: true, haze: Gloom);
        scene.Person(Cast.Player, Pose.Think, 58, 188, 1.06f);
        scene.Put("motifs/lantern", 112, 188, 0.24f);
        scene.Person(Cast.Duke, Pose.Whisper, 158, 188, 1.05f, flip: true);
        scene.Person(Cast.Baron, Pose.Folded, 204, 190, 1.04f, flip: true);
        scene.Person(Cast.OldLord, Pose.Point, 258, 190, 1.04f, flip: true);
        // Shares the lantern's x of 112 and sits 28 units above its base, so the light seems to
        // come from it. Move both together.
        Candlelight(scene, 112, 160);
    }

    private static void Hoard(SceneCanvas scene)
    {
        Cellar(scene);
        scene.Put("things/doorway", 236, 144, 0.9f, hasShadow: false);
        // The main heap, at scale 1.9, is the largest thing in the cellar. The chest and the small
        // heap come later and overlap its foot, which makes the pile look deeper.
        scene.Put("things/gold-heap", 84, 170, 1.9f);
        scene.Put("things/open-chest", 40, 190, 0.9f);
        scene.Put("things/gold-heap", 124, 192, 0.8f);
        scene.Person(Cast.Duke.AsOther, Pose.Point.Shouting, 196, 188, 1.04f, flip: true);
        scene.Person(Cast.Baron, Pose.Folded.Angry, 240, 186, 1.02f, flip: true);
        scene.Person(Cast.OldLord, Pose.Think, 276, 190, 1.02f, flip: true);
        Candlelight(scene, 90, 130);
    }

    private static void TooManyHats(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/chair", 152, 188, 1.05f);
        scene.Person(Cast.Player, Pose.Shrug.Seated.Sad, 150, 188, 1.05f);
        // The hats are stacked by hand on the player's head, each 16 units above the last at 108,
        // 92 and 76, and each a little smaller, drifting right to 156. The last is tilted by 12.
        // They do not follow the player if the figure is moved or rescaled.
        scene.Put("motifs/coronet", 153, 108, 0.24f, hasShadow: false);
        scene.Put("motifs/crown", 155, 92, 0.22f, hasShadow: false);
        scene.PutAslant("motifs/coronet", 156, 76, 0.2f, 12);
        scene.Person(Cast.Steward, Pose.Offer, 90, 188, 1.02f, holds: "things/book-pile");
        scene.Person(Cast.Clerk, Pose.Offer, 214, 188, 1.02f, flip: true, holds: "things/parchment");
        scene.Person(Cast.Trader, Pose.Hold.Walking.Glad, 44, 186, 1, flip: true, holds: "motifs/purse");
        scene.Put("things/book-pile", 258, 190, 1.4f);
        Sunbeam(scene, 150);
    }

    private static void DukeWithRiders(SceneCanvas scene)
    {
        Yard(scene);
        // Riders at scale 0.44 under a haze stand far behind the duke, who at 1.14 is larger than
        // the player at 1. The sizes alone show who holds the power here.
        scene.Row(["people/rider-spear", "people/rider"], 150, 290, 4, 156, 0.44f, haze: Distance);
        scene.Put("things/banner-eagle", 280, 186, 0.8f);
        scene.Put("things/standing-horse", 226, 186, 0.9f, flip: true);
        scene.Person(Cast.Duke.AsOther, Pose.Proud, 146, 190, 1.14f, flip: true);
        scene.Person(Cast.Player, Pose.Talk, 84, 188, 1);
        scene.Person(Cast.Steward, Pose.Weep, 40, 186, 0.98f);
    }

    /// <summary>
    /// Passes the baron as the caller; FreeGift reuses the same room and pose with the trader, so
    /// the two pictures differ in a single figure.
    /// </summary>
    private static void AskingForMoney(SceneCanvas scene) => AskingForMoney(scene, Cast.Baron.AsOther);

    private static void FreeGift(SceneCanvas scene) => AskingForMoney(scene, Cast.Trader);

    /// <summary>
    /// The caller stands at 190, across the desk from the seated player at 56. Purse and coins lie
    /// at 148, the top of a desk at 190 with scale 1.
    /// </summary>
    private static void AskingForMoney(SceneCanvas scene, Costume caller)
    {
        Solar(scene);
        scene.Put("things/casement", 150, 100, 0.8f, hasShadow: false);
        scene.Put("things/tapestry", 250, 100, 0.74f, hasShadow: false);
        scene.Put("things/chair", 58, 188, 1.05f);
        scene.Person(Cast.Player, Pose.Think.Seated, 56, 188, 1.05f);
        scene.Put("things/desk", 122, 190, 1);
        scene.Put("motifs/purse", 112, 148, 0.2f, hasShadow: false);
        scene.Put("motifs/coins", 136, 148, 0.16f, hasShadow: false);
        scene.Person(caller, Pose.Talk.Bent, 190, 188, 1.05f, flip: true, holds: "things/parchment");
        scene.Put("things/chest", 262, 176, 0.7f);
        Sunbeam(scene, 150);
    }

    private static void Petition(SceneCanvas scene)
    {
        GreatHall(scene);
        // The steps must come before the throne and king, who rest on them at 178 and 176, higher
        // than the petitioner's 190.
        scene.Steps(50, 80, 176, 2, Rgb(0xB9A584));
        scene.Put("things/throne", 48, 178, 0.8f);
        scene.Person(Cast.King.AsOther, Pose.Think.Seated, 50, 176, 1.02f);
        scene.Person(Cast.Steward, Pose.Hold, 104, 178, 0.94f, holds: "things/open-book");
        scene.Crowd(Cast.Villagers, Pose.Rest, 216, 292, 4, 180, 0.9f, flip: true);
        scene.Person(Cast.Player, Pose.Offer.Kneeling, 168, 190, 1.05f, flip: true, holds: "things/parchment");
        Sunbeam(scene, 150);
    }

    private static void Collector(SceneCanvas scene)
    {
        Hamlet(scene);
        scene.Put("things/house-straw", 240, 174, 1.5f);
        scene.Put("things/pack-mule", 40, 186, 0.8f);
        scene.Person(Cast.Steward.AsOther, Pose.Hold, 122, 188, 1.05f, holds: "things/open-book");
        scene.Person(Cast.Peasant, Pose.Shrug.Sad, 190, 188, 1.02f, flip: true);
        scene.Person(Cast.Crone, Pose.Folded.Angry, 236, 188, 0.96f, flip: true);
        scene.Put("things/hen", 156, 192, 0.8f);
    }

    private static void MarketScales(SceneCanvas scene)
    {
        Street(scene);
        scene.Put("things/stall-fruit", 250, 170, 0.8f);
        scene.Put("things/desk", 150, 190, 1);
        // The scales stand at 148, the top of the desk, and share its x of 150, so they keep the
        // middle between the steward at 84 and the craftsman at 214.
        scene.Put("motifs/scales", 150, 148, 0.5f, hasShadow: false);
        scene.Person(Cast.Steward.AsOther, Pose.Point, 84, 188, 1.05f);
        scene.Person(Cast.Craftsman, Pose.Shrug.Sad, 214, 188, 1.04f, flip: true);
        scene.Person(Cast.Goodwife, Pose.Hold, 36, 186, 0.98f, holds: "things/basket");
        scene.Put("motifs/coins", 178, 148, 0.12f, hasShadow: false);
    }

    private static void Soup(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Duke, Pose.Talk.Seated, 94, 178, 1);
        scene.Person(Cast.Envoy.AsOther, Pose.Hold.Seated.Glad, 144, 178, 1);
        scene.Person(Cast.OldLord, Pose.Talk.Seated, 204, 178, 1, flip: true);
        // Comes after the three diners at 178 to hide their legs and before the bowls, which sit
        // on its top at 146.
        scene.Put("things/long-table", 150, 188, 1);
        // Five bowls over 120 units stand 30 apart, at 92, 122, 152, 182 and 212. The two wisps of
        // steam below use 122 and 182, the second and fourth bowls, and must be reset if the count
        // or span changes.
        scene.Row(["motifs/bowl"], 92, 212, 5, 146, 0.17f);
        scene.Smoke(122, 134, 18, Rgb(0xFFFFFF, 120));
        scene.Smoke(182, 134, 18, Rgb(0xFFFFFF, 120));
        scene.Person(Cast.Maid, Pose.Offer, 268, 188, 1, flip: true, holds: "motifs/bowl");
        Sunbeam(scene, 150);
    }

    private static void LoafWithPlans(SceneCanvas scene)
    {
        Scullery(scene);
        scene.Person(Cast.Spy.AsOther, Pose.Raise, 84, 188, 1.06f, holds: "things/parchment");
        scene.Put("things/desk", 146, 190, 1.1f);
        scene.Put("motifs/bread", 134, 144, 0.36f, hasShadow: false);
        // Drawn after the large loaf and 12 units above its base, at a tilt of 40, so the scroll
        // seems to stick out of the bread.
        scene.PutAslant("motifs/scroll", 150, 132, 0.2f, 40);
        scene.Put("motifs/bread", 168, 144, 0.22f, hasShadow: false);
        scene.Person(Cast.Cook, Pose.Whisper, 208, 188, 1.04f, flip: true);
        Candlelight(scene, 170, 120);
    }

    private static void KitchenTalk(SceneCanvas scene)
    {
        Scullery(scene);
        scene.Put("things/tub", 180, 190, 0.9f);
        scene.Person(Cast.Maid, Pose.Whisper.Glad, 138, 188, 1.02f);
        scene.Person(Cast.Cook, Pose.Proud.Glad, 224, 188, 1.06f, flip: true);
        scene.Person(Cast.Goodwife, Pose.Talk.Glad, 268, 190, 1, flip: true);
        scene.Put("things/barrel", 60, 192, 1.1f);
        scene.Person(Cast.Spy, Pose.Whisper.Kneeling, 22, 190, 1);
        // Centred near the gossiping cook at 224, some 200 units from the spy at 22, who is left
        // to the dim side of the room.
        Candlelight(scene, 220, 124);
    }

    private static void VillageElders(SceneCanvas scene)
    {
        Hamlet(scene);
        scene.Put("motifs/shrine", 156, 150, 0.56f);
        scene.Person(Cast.Priest.AsOther, Pose.Talk, 76, 188, 1.05f, holds: "things/open-book");
        // The bench comes before the two elders at 190 and 226 so that they sit on it; drawn
        // later, it would cover them.
        scene.Put("things/bench", 222, 188, 1.1f);
        scene.Person(Cast.Gaffer, Pose.Folded.Seated, 190, 186, 1, flip: true);
        scene.Person(Cast.Crone, Pose.Think.Seated, 226, 186, 1, flip: true);
        scene.Person(Cast.Peasant, Pose.Hold, 274, 188, 1.02f, flip: true, holds: "motifs/candle");
    }

    private static void Ferry(SceneCanvas scene)
    {
        Riverbank(scene);
        scene.Person(Cast.Peasant, Pose.Raise.Shouting, 108, 158, 0.8f, holds: "things/walking-staff");
        scene.Person(Cast.Goodwife, Pose.Folded.Seated, 168, 166, 0.76f, flip: true);
        scene.Person(Cast.Trader, Pose.Weep.Seated, 200, 166, 0.76f, flip: true);
        // The hull follows the three people aboard, whose baselines at 158 and 166 are above its
        // own at 168, so it hides their feet. The priest comes afterwards, because he stands on
        // the near bank.
        scene.Put("things/rowing-boat", 156, 168, 1.4f, hasShadow: false);
        scene.Person(Cast.Priest.AsOther, Pose.Pray.Glad, 34, 190, 1);
    }

    private static void FallingDrill(SceneCanvas scene)
    {
        Yard(scene);
        scene.Put("things/barn", 70, 170, 1.15f);
        // The same costume appears twice to show two moments of one drill: here in the air at y
        // 140, beside the barn, and then sitting in the straw at 188.
        scene.Person(Cast.Guard, Pose.Cheer.Running.Shouting, 154, 140, 0.74f);
        scene.Put("things/straw", 170, 190, 0.9f, hasShadow: false);
        scene.Person(Cast.Guard, Pose.Rest.OnGround.Sad, 168, 188, 0.9f);
        scene.Person(Cast.Captain.AsOther, Pose.Point.Shouting, 254, 190, 1.08f, flip: true);
    }

    private static void Broomsticks(SceneCanvas scene)
    {
        Hamlet(scene);
        scene.Person(Cast.Farmhand, Pose.Hold, 40, 186, 0.96f, holds: "things/broom");
        scene.Person(Cast.Peasant, Pose.Hold, 78, 188, 0.98f, holds: "things/broom");
        // The flip turns the third of four recruits against the others, who face the captain at
        // 248; without it the joke of the ragged line is lost.
        scene.Person(Cast.Youth, Pose.Hold, 130, 186, 0.94f, flip: true, holds: "things/broom");
        scene.Person(Cast.Farmhand, Pose.Hold, 160, 188, 1, holds: "things/broom");
        scene.Person(Cast.Captain.AsOther, Pose.Point.Shouting, 248, 190, 1.08f, flip: true);
        scene.Put("things/hen", 204, 192, 0.8f);
    }

    private static void Discovery(SceneCanvas scene)
    {
        Study(scene);
        scene.Person(Cast.Scholar.AsOther, Pose.Cheer.Glad, 84, 188, 1.05f);
        scene.Person(Cast.Clerk, Pose.Raise.Glad, 216, 188, 1.04f, flip: true, holds: "things/parchment");
        // The desk follows both scholars and hides their lower halves. The instruments stand at
        // 144 because 42 × 1.1 is about 46 and the desk is at 190.
        scene.Put("things/desk", 150, 190, 1.1f);
        scene.Put("motifs/astrolabe", 150, 144, 0.36f, hasShadow: false);
        scene.Put("motifs/flask", 122, 144, 0.2f, hasShadow: false);
        scene.Put("things/book-pile", 176, 144, 0.8f, hasShadow: false);
        scene.Person(Cast.Boy, Pose.Hold.Up, 256, 190, 1.1f, flip: true, holds: "motifs/candle");
        Candlelight(scene, 150, 124);
    }

    private static void FamilyTree(SceneCanvas scene)
    {
        // Draws its own room instead of calling GreatHall, which leaves the wall free for the
        // large tapestry and the portraits.
        scene.Hall(Rgb(0xB4A088), Rgb(0xA68A68), 140);
        scene.Put("things/tapestry", 150, 126, 1.3f, hasShadow: false);
        // The portraits mirror each other about x 150, the tapestry's centre: 40 and 260 are 110
        // away, 80 and 220 are 70 away. The right-hand pair is flipped, so both sides look
        // inwards.
        scene.Put("motifs/portrait", 40, 104, 0.44f, hasShadow: false);
        scene.Put("motifs/portrait", 80, 96, 0.34f, hasShadow: false);
        scene.Put("motifs/portrait", 220, 96, 0.34f, flip: true, hasShadow: false);
        scene.Put("motifs/portrait", 260, 104, 0.44f, flip: true, hasShadow: false);
        scene.Person(Cast.OldLord, Pose.Point.Up, 76, 188, 1.05f);
        scene.Person(Cast.Youth, Pose.Proud, 186, 188, 1.04f, flip: true);
        scene.Person(Cast.Dame.AsOther, Pose.Think, 236, 188, 1.02f, flip: true);
        Sunbeam(scene, 150);
    }

    private static void Handshake(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/banner-lion", 36, 186, 0.8f);
        scene.Put("things/banner-eagle", 272, 186, 0.8f);
        scene.Person(Cast.Steward, Pose.Hold.Glad, 76, 182, 0.96f, holds: "motifs/bread");
        scene.Person(Cast.Clerk, Pose.Hold.Glad, 228, 182, 0.96f, flip: true, holds: "things/parchment");
        scene.Person(Cast.Player, Pose.Hold.Glad, 130, 190, 1.1f);
        // The two men have the same scale and pose and stand 20 units either side of x 150, so
        // their outstretched hands meet in the middle. Moving or resizing one of them breaks the
        // grip.
        scene.Person(Cast.Baron.AsOther, Pose.Hold.Glad, 170, 190, 1.1f, flip: true);
        scene.Glow(150, 120, 80, Rgb(0xFFE8B0, 100));
    }

    private static void TurnedAway(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/window-hall", 150, 124, 0.6f, hasShadow: false);
        scene.Put("things/desk", 60, 190, 1);
        scene.Put("motifs/hourglass", 60, 148, 0.3f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Offer.Sad, 122, 188, 1.05f);
        // Not flipped, unlike the right-hand figures in the other council talks, so the baron
        // walks off with his back to the player at 122.
        scene.Person(Cast.Baron.AsOther, Pose.Folded.Walking.Angry, 230, 188, 1.05f);
        scene.Shade(Rgb(0xC4C0D8));
        Sunbeam(scene, 170);
    }

    private static void EnvoyHome(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Player, Pose.Folded, 84, 188, 1.06f);
        scene.Person(Cast.Envoy, Pose.Shrug.Sad, 168, 188, 1.05f, flip: true);
        scene.Put("things/crate", 238, 188, 1);
        // The silk lies 30 units above the crate's base at 188, which is the crate's height at
        // scale 1; Broadsheet stands its crier on a crate by the same measure.
        scene.Put("motifs/silk", 238, 158, 0.26f, hasShadow: false);
        scene.Put("things/sack", 272, 190, 1);
        scene.Put("motifs/honey", 206, 190, 0.2f);
        scene.Shade(Rgb(0xE4DCE4));
        Sunbeam(scene, 130);
    }

    private static void CutSeal(SceneCanvas scene)
    {
        Study(scene);
        scene.Put("things/desk", 150, 190, 1.2f);
        // The desk's scale of 1.2 lifts its top to about 140 (190 less 50), so the scroll goes
        // higher here than the 144 used with a desk of 1.1.
        scene.Put("motifs/scroll", 140, 140, 0.46f, hasShadow: false);
        scene.PutAslant("motifs/dagger", 172, 138, 0.22f, 50);
        // The broken seal is an ellipse 8 wide and about 5 high, centred at 184, 186. Being flat
        // and close to the floor line of 190, it looks dropped beside the desk.
        scene.Shape("M180 186a4 2.4 0 1 0 8 0a4 2.4 0 1 0 -8 0Z", Rgb(0xB8322D));
        scene.Person(Cast.Player, Pose.Think.Angry, 76, 188, 1.06f);
        scene.Person(Cast.Envoy, Pose.Rest.Walking, 240, 188, 1.04f);
        Candlelight(scene, 146, 116);
    }

    private static void TreatyTable(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/banner-eagle", 262, 184, 0.8f);
        scene.Person(Cast.Envoy, Pose.Offer, 90, 188, 1.05f, holds: "motifs/quill");
        scene.Put("things/desk", 150, 190, 1.1f);
        scene.Put("motifs/treaty", 150, 144, 0.32f, hasShadow: false);
        scene.Person(Cast.Duke, Pose.Think, 210, 188, 1.05f, flip: true);
        // Gloom, the smaller scale and the higher baseline of 176 set the listener back in the
        // shadows, apart from the two at the desk.
        scene.Person(Cast.Spy, Pose.Whisper, 36, 176, 0.9f, haze: Gloom);
        Sunbeam(scene, 150);
    }

    private static void ShelvedTreaty(SceneCanvas scene)
    {
        Study(scene);
        scene.Put("things/ladder", 232, 180, 1);
        scene.Person(Cast.Clerk, Pose.Lift, 196, 188, 1.05f, holds: "motifs/scroll");
        scene.Put("things/desk", 106, 190, 1.1f);
        scene.Put("motifs/hourglass", 90, 144, 0.3f, hasShadow: false);
        scene.Put("motifs/treaty", 124, 144, 0.26f, hasShadow: false);
        // A pale tan puff near the clerk's raised scroll reads as dust from the shelf, where the
        // white puffs in Soup read as steam.
        scene.Smoke(216, 104, 22, Rgb(0xE8DCC0, 130));
        Sunbeam(scene, 150);
    }

    private static void TributeOut(SceneCanvas scene)
    {
        BeforeTheGate(scene);
        scene.Put("things/pack-mule", 104, 188, 0.95f, flip: true);
        // Rides on the mule: it comes after the animal, with its base 60 units higher, and casts
        // no shadow on the road.
        scene.Put("things/chest", 114, 128, 0.5f, hasShadow: false);
        scene.Person(Cast.Guard, Pose.Hold.Walking, 42, 186, 0.98f, flip: true, holds: "things/pike-staff");
        scene.Person(Cast.Steward, Pose.Weep, 184, 188, 1.04f, flip: true);
        scene.Person(Cast.Clerk, Pose.Hold, 242, 188, 1.02f, flip: true, holds: "things/open-book");
    }

    private static void TributeIn(SceneCanvas scene)
    {
        Cellar(scene);
        scene.Put("things/open-chest", 150, 190, 1.1f);
        scene.Put("things/gold-heap", 204, 192, 0.5f);
        scene.Person(Cast.Steward.AsOther, Pose.Raise.Glad, 88, 188, 1.05f, holds: "motifs/coin");
        scene.Person(Cast.Clerk, Pose.Hold, 236, 186, 1.02f, flip: true, holds: "things/open-book");
        scene.Put("things/sack", 44, 190, 1);
        Candlelight(scene, 150, 146);
    }

    /// <summary>
    /// Hands the dame to the two-argument overload as the reader; SpousesAccounts passes the
    /// beloved instead.
    /// </summary>
    private static void YearBook(SceneCanvas scene) => YearBook(scene, Cast.Dame);

    private static void SpousesAccounts(SceneCanvas scene) => YearBook(scene, Cast.Beloved);

    /// <summary>
    /// The reader stands at 44 in front of the table's end and is drawn after it, while clerk and
    /// steward sit behind it at 178. At scale 0.9 the table top is at 150, 188 less 38, where the
    /// book and coins lie.
    /// </summary>
    private static void YearBook(SceneCanvas scene, Costume reader)
    {
        Study(scene);
        scene.Person(Cast.Clerk, Pose.Work.Seated, 112, 178, 1, holds: "motifs/quill");
        scene.Person(Cast.Steward, Pose.Think.Seated, 194, 178, 1, flip: true);
        scene.Put("things/long-table", 150, 188, 0.9f);
        scene.Put("things/open-book", 156, 150, 1.3f, hasShadow: false);
        scene.Put("motifs/coins", 98, 150, 0.16f, hasShadow: false);
        scene.Put("things/book-pile", 204, 150, 0.9f, hasShadow: false);
        scene.Person(reader, Pose.Point, 44, 190, 1.04f);
        scene.Put("things/sack", 258, 190, 1);
        Sunbeam(scene, 150);
    }

    private static void Broadsheet(SceneCanvas scene)
    {
        Street(scene);
        scene.Put("things/crate", 96, 188, 1);
        // The trader's feet are at 158, on top of the crate based at 188, and both share x 96, so
        // he shouts from above the crowd.
        scene.Person(Cast.Trader, Pose.Raise.Shouting, 96, 158, 0.94f, holds: "things/parchment");
        scene.Put("things/basket", 56, 190, 1.2f);
        // Drawn after the basket and 12 units above its base, so the sheets seem to stick out of
        // it.
        scene.Put("things/parchment", 52, 178, 0.8f, hasShadow: false);
        scene.Crowd(Cast.Villagers, Pose.Rest.Up, 170, 286, 4, 186, 0.96f, flip: true);
        scene.Person(Cast.Boy, Pose.Point.Glad, 140, 192, 1, flip: true);
    }
}
