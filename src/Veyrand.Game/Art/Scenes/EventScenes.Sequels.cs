/*
 * Paints finished story pictures onto the canvas the caller passes in; the methods return nothing,
 * so the canvas is their only result. A method starts with a backdrop, either borrowed whole, as
 * with GreatHall, or built up from sky, ground and water. Props and figures follow, and light or
 * shade comes last where a picture has it. Calls paint in order and later ones cover earlier ones,
 * so moving a line changes what stands in front. Coordinates run about 300 across, with y growing
 * downward, and flip mirrors a figure, mostly so that those on the right face inward.
 */
namespace Veyrand.Game.Art;

/// <summary>What comes of the court's stories, months or years later.</summary>
public static partial class EventScenes
{
    private static void DoublePortrait(SceneCanvas scene)
    {
        GreatHall(scene);
        // The easel legs reach up to 130 while the frame's lower edge is at 140, so the frame,
        // painted next, hides their top ends.
        scene.Pole("M126 188L136 130M174 188L164 130", Rgb(0x9B7148), 2.4f);
        scene.Shape("M108 62h84v78h-84Z", Rgb(0xC8963E));
        // The canvas is inset 6 units on all four sides: the frame spans 108 to 192 by 62 to 140,
        // the canvas 114 to 186 by 68 to 134. Change both paths together to keep the border even.
        scene.Shape("M114 68h72v66h-72Z", Rgb(0x8FA89C));
        // The painted pair stand at 133, just inside the canvas edge at 134. Their scales differ,
        // 0.46 against 0.62, so the player comes out clearly smaller in the portrait than the
        // baron, though the living two are nearly equal at 1.05 and 1.04.
        scene.Person(Cast.Player, Pose.Proud, 134, 133, 0.46f);
        scene.Person(Cast.Baron.AsOther, Pose.Proud, 164, 133, 0.62f, flip: true);
        scene.Person(Cast.Craftsman, Pose.Talk.Glad, 82, 188, 1.04f);
        scene.Person(Cast.Baron.AsOther, Pose.Cheer.Glad, 36, 188, 1.04f);
        scene.Person(Cast.Player, Pose.Think, 224, 188, 1.05f, flip: true);
        scene.Person(Cast.Dame, Pose.Whisper, 266, 186, 1, flip: true);
        Sunbeam(scene, 130);
    }

    private static void FoundlingsMother(SceneCanvas scene)
    {
        BeforeTheGate(scene);
        scene.Person(Cast.Maid, Pose.Offer.Kneeling.Glad, 110, 190, 1.06f);
        scene.Person(Cast.Urchin, Pose.Think, 176, 190, 0.9f, flip: true);
        scene.Person(Cast.Guard, Pose.Rest.Sad, 204, 190, 1.06f, flip: true);
        scene.Person(Cast.Player, Pose.Think, 262, 188, 1.04f, flip: true);
    }

    private static void FoundlingsFather(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Player, Pose.Folded, 54, 188, 1.06f);
        scene.Person(Cast.Trader, Pose.Offer.Glad, 120, 188, 1.05f, flip: true, holds: "motifs/purse");
        scene.Person(Cast.Urchin, Pose.Rest.Sad, 206, 190, 1.04f, flip: true);
        scene.Person(Cast.Damsel.AsOther, Pose.Hold.Sad, 240, 188, 1.05f, flip: true);
        Sunbeam(scene, 150);
    }

    private static void SickPedlar(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/haystack", 60, 160, 0.9f);
        scene.Put("things/straw", 130, 186, 1.2f);
        // The sick man goes between straw and blanket in paint order: straw under him, blanket
        // over him. Swapping these calls would lay him on top of his cover.
        scene.Person(Cast.Youth, Pose.Rest.Lying.Sad, 106, 176, 0.98f);
        scene.Put("things/blanket", 128, 184, 0.96f);
        scene.Person(Cast.Baron.AsOther, Pose.Hold.Sad, 230, 188, 1.05f, flip: true, holds: "motifs/lantern");
        // Shading is centred at 206, to the left of the lantern bearer at 230, because the flipped
        // figure holds the light out on that side. Move the two together.
        scene.ShadeAround(206, 128, Rgb(0xFFE8C4), Rgb(0x8A80A4));
    }

    private static void WoundedAtTheGate(SceneCanvas scene)
    {
        // Comes before Moonlit because that call already paints the sky; Moonlit does not make
        // this call itself.
        scene.MeltSnow();
        Moonlit(scene);
        // Moonlit stops at sky and hills, so the ground has to be added here, before the wall and
        // doorway that stand on it.
        scene.Ground(144, Rgb(0x74706A), hasGrass: false);
        HouseWall(scene, 176, 173);
        scene.Put("things/doorway", 232, 174, 1.1f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Hold, 232, 180, 1, flip: true, holds: "motifs/lantern");
        scene.Person(Cast.Baron.AsOther, Pose.Weep, 140, 190, 1.05f);
        scene.Put("motifs/torch", 30, 146, 0.16f, hasShadow: false);
        scene.Put("motifs/torch", 48, 142, 0.13f, hasShadow: false);
        Night(scene);
        // Both glows follow Night so that its darkening does not dull them. The first, at 38,
        // serves the two torches at 30 and 48 together; the second belongs to the lantern of the
        // player in the doorway.
        scene.Glow(38, 130, 30, Rgb(0xFFB050, 150));
        scene.Glow(218, 132, 70, Rgb(0xFFC070, 150));
    }

    private static void DiggersInTheHall(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Player, Pose.Think, 40, 188, 1.05f);
        scene.Person(Cast.Baron.AsOther, Pose.Shrug.Sad, 92, 188, 1.05f, flip: true);
        scene.Person(Cast.Peasant, Pose.Folded.OnGround.Angry, 152, 190, 1.02f, flip: true);
        scene.Person(Cast.Farmhand, Pose.Rest.OnGround, 204, 192, 1.02f, flip: true);
        scene.Person(Cast.Gaffer, Pose.Folded.OnGround, 254, 190, 1.02f, flip: true);
        scene.PutAslant("things/spade", 284, 188, 0.9f, 12);
    }

    private static void HostageInTheRiver(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(126, Rgb(0x98AA64));
        scene.Water(146, Rgb(0x6E9CB8));
        // Boulder and boy share x 150, midway between the parties on either side, and are painted
        // after the water so that it does not cover them. The boy sits at 170, above the boulder's
        // foot at 180.
        scene.Put("things/boulder", 150, 180, 0.8f);
        scene.Person(Cast.Boy, Pose.Pray.Seated.Sad, 150, 170, 1.1f);
        scene.Person(Cast.Guard, Pose.Point, 50, 152, 0.86f);
        scene.Person(Cast.Player, Pose.Think, 22, 156, 0.9f);
        scene.Person(Cast.Foe, Pose.Offer, 246, 152, 0.86f, flip: true);
        scene.Person(Cast.Foe, Pose.Raise.Shouting, 278, 156, 0.86f, flip: true);
    }

    private static void NurseInBed(SceneCanvas scene)
    {
        Bedroom(scene);
        // Figure and blanket use the same positions and scales as SomebodyInBed, since both must
        // fit the bed that Bedroom places. If that bed moves, adjust both methods.
        scene.Person(Cast.Crone, Pose.Rest.Lying, 90, 150, 0.95f);
        scene.Put("things/blanket", 108, 158, 1);
        scene.Person(Cast.Player, Pose.Offer.Kneeling.Sad, 190, 190, 1.08f, flip: true);
        scene.Person(Cast.Physician, Pose.Rest.Sad, 258, 186, 1.02f, flip: true);
        Candlelight(scene, 136, 130);
    }

    private static void GlovesAtTheDoor(SceneCanvas scene)
    {
        Passage(scene);
        scene.Put("things/tapestry", 60, 108, 0.86f, hasShadow: false);
        // The floor of Passage begins at 176, lower than in the other rooms, so the door's foot is
        // set at 177 to meet it.
        scene.Put("things/door", 214, 177, 1.2f, hasShadow: false);
        scene.Person(Cast.Baron.AsSecond, Pose.Offer.Sad, 150, 188, 1.06f, holds: "motifs/glove");
        scene.Person(Cast.Player, Pose.Think, 52, 188, 1.05f);
        Candlelight(scene, 170, 116);
    }

    private static void BlindShepherd(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/throne", 50, 188, 1);
        scene.Person(Cast.CrownedPlayer, Pose.Offer.Seated, 50, 186, 1.06f);
        scene.Put("things/sitting-dog", 136, 190, 1.1f);
        scene.Put("things/walking-staff", 190, 190, 1);
        scene.Person(Cast.Hermit, Pose.Offer.Glad, 212, 188, 1.05f, flip: true);
        scene.Person(Cast.Baron.AsOther, Pose.Rest, 258, 186, 1.02f, flip: true);
        Sunbeam(scene, 150);
    }

    private static void BasketOnARope(SceneCanvas scene)
    {
        Meadow(scene);
        scene.Put("things/round-tower", 84, 176, 1.3f, hasShadow: false);
        // The rope is painted over the tower and ends at 152, just above the basket's foot at 166
        // and almost in line with it, 114 against 112. Shift rope and basket together.
        scene.Line("M114 12V152", Rgb(0x6B5138), 1.2f);
        scene.Put("things/basket", 112, 166, 1.2f, hasShadow: false);
        scene.Person(Cast.Baron.AsOther, Pose.Hold.Glad, 170, 190, 1.05f, holds: "things/open-book");
        scene.Person(Cast.Player, Pose.Think, 240, 190, 1.05f, flip: true);
    }
}
