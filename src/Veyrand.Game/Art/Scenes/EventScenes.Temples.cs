/*
 * Paints scenes around a temple onto the SceneCanvas passed in, where the picture is the only
 * result. Many build on a shared backdrop: TempleSquare for the open square, TempleWall for the
 * walled door, LampHall for the interior. Scenes in LampHall then finish with LampLight or with a
 * tint and glow of their own, after the figures. The battlefield and the night scene outside the
 * wall set up their own sky and ground instead.
 */
namespace Veyrand.Game.Art;

/// <content>Before the great temple and within it.</content>
public static partial class EventScenes
{
    /// <summary>
    /// The ground starts at 130 and is drawn after the houses, whose feet are at 134, so it covers
    /// their lowest edge and they seem to stand behind the square. The temple comes last, with its
    /// foot at 140 on the paving.
    /// </summary>
    private static void TempleSquare(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Row(["things/house-tall", "things/house"], 10, 290, 7, 134, 0.6f, haze: Distance);
        scene.Ground(130, Rgb(0xC4B088), hasGrass: false);
        scene.Put("things/great-temple", 150, 140, 0.8f);
    }

    /// <summary>
    /// Pillars at 30 and 270 are equally far from the centre line at 150, where the door stands. No
    /// light is set here; WalledDoor adds its own beam.
    /// </summary>
    private static void TempleWall(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xCDBB9C), Rgb(0xB8A480), 150);
        scene.Pillar(30, 18, 156, Rgb(0xD8C8A8));
        scene.Pillar(270, 18, 156, Rgb(0xD8C8A8));
        scene.Put("things/walled-door", 150, 152, 1.04f, hasShadow: false);
    }

    private static void WalledDoor(SceneCanvas scene)
    {
        TempleWall(scene);
        scene.Person(Cast.CrownedPlayer, Pose.Raise, 108, 190, 1.04f, holds: "things/silver-hammer");
        scene.Put("people/temple-priest", 204, 188, 1.02f, flip: true);
        scene.Put("people/pilgrim", 24, 190, 0.96f);
        scene.Put("people/pilgrim-woman", 60, 188, 0.94f);
        scene.Put("people/herald", 264, 190, 0.98f, flip: true);
        // Last call, so that the beam falls over the figures too. It runs from (110, 20) down to
        // (150, 190), ending at the door's x.
        scene.Beam(110, 20, 50, 150, 190, 110, Rgb(0xFFF0BE, 70));
    }

    private static void DoorRebuilt(SceneCanvas scene)
    {
        TempleWall(scene);
        scene.Put("people/stonemason", 116, 180, 0.96f);
        scene.Put("things/bucket", 86, 182, 1);
        scene.Put("things/gold-heap", 206, 190, 0.9f);
        scene.Put("people/temple-priest", 262, 188, 1.02f, flip: true);
        scene.Person(Cast.Steward, Pose.Offer, 44, 190, 1.02f, holds: "things/sack");
    }

    private static void HungryPilgrims(SceneCanvas scene)
    {
        TempleSquare(scene);
        scene.Row(["people/pilgrim", "people/pilgrim-woman"], 10, 150, 7, 158, 0.62f, haze: Distance);
        scene.Put("people/pilgrim-sitting", 34, 190, 1);
        scene.Put("people/pilgrim-woman", 98, 190, 0.98f);
        scene.Put("people/pauper", 146, 190, 1);
        scene.Person(Cast.Cook, Pose.Proud, 250, 182, 1, flip: true);
        scene.Put("things/board", 232, 194, 0.8f);
        // Bread and coins use the top of the 0.8 board: 194 - 40 × 0.8 = 162.
        scene.Put("motifs/bread", 216, 162, 0.12f, hasShadow: false);
        scene.Put("motifs/coins", 250, 162, 0.18f, hasShadow: false);
    }

    private static void TwoSkulls(SceneCanvas scene)
    {
        TempleSquare(scene);
        scene.Put("things/canopy", 150, 184, 1.1f);
        scene.Person(Cast.Priest, Pose.Offer.Angry, 100, 190, 1.06f, holds: "motifs/skull");
        scene.Person(Cast.Brother, Pose.Offer.Angry, 200, 190, 1.06f, flip: true, holds: "motifs/skull");
        // The two groups of onlookers mirror each other about x 150: 14 to 48 becomes 252 to 286
        // through 300 - x, framing the quarrelling pair at 100 and 200.
        scene.Crowd(Cast.Villagers, Pose.Think, 14, 48, 2, 176, 0.84f);
        scene.Crowd(Cast.Villagers, Pose.Think, 252, 286, 2, 176, 0.84f, flip: true);
    }

    private static void PardonSeller(SceneCanvas scene)
    {
        TempleSquare(scene);
        scene.Person(Cast.Rogue, Pose.Offer.Glad, 104, 184, 1.04f, holds: "things/parchment");
        scene.Put("things/board", 118, 194, 0.8f);
        scene.Put("motifs/treaty", 96, 162, 0.2f, hasShadow: false);
        scene.Put("motifs/coins", 140, 162, 0.18f, hasShadow: false);
        scene.Person(Cast.Guard, Pose.Hold, 44, 190, 1.02f, holds: "things/pike-staff");
        scene.Put("people/pilgrim", 204, 190, 1, flip: true);
        scene.Put("people/pilgrim-woman", 250, 188, 0.98f, flip: true);
    }

    private static void PardonedPrisoner(SceneCanvas scene)
    {
        TempleSquare(scene);
        scene.Put("people/temple-priest", 76, 188, 1.04f);
        scene.Person(Cast.Rogue, Pose.Weep.Kneeling, 140, 190, 1.06f, flip: true);
        scene.Put("motifs/shackles", 172, 191, 0.18f);
        scene.Person(Cast.Baron.AsOther, Pose.Point.Angry, 240, 190, 1.06f, flip: true);
    }

    private static void BarefootPreacher(SceneCanvas scene)
    {
        TempleSquare(scene);
        // Drawn before the cart and 34 units higher, so that the cart covers his legs and he seems
        // to stand in it. Swapping the two calls would put him in front.
        scene.Put("people/ranter", 72, 152, 0.94f);
        scene.Put("things/cart", 76, 186, 0.9f);
        scene.Crowd(Cast.Villagers, Pose.Rest.Up, 150, 206, 3, 188, 0.88f, flip: true);
        scene.Person(Cast.CrownedPlayer, Pose.Think, 244, 190, 1.02f, flip: true);
    }

    private static void GuildProcession(SceneCanvas scene)
    {
        TempleSquare(scene);
        scene.Put("things/bunting", 66, 76, 1, hasShadow: false);
        scene.Put("things/bunting", 234, 76, 1, hasShadow: false);
        scene.Put("things/banner-boar", 186, 186, 0.76f);
        scene.Person(Cast.Craftsman, Pose.Proud.Walking, 222, 190, 1.02f);
        scene.Person(Cast.Farmhand, Pose.Hold.Walking, 166, 190, 1);
        // Placed between the farmhand at x 166 and the trader at 108, and drawn before the trader
        // so that he stays in front of it.
        scene.Smoke(150, 150, 30, Rgb(0xA8B070, 110));
        scene.Person(Cast.Trader, Pose.Weep, 108, 190, 1);
        scene.Put("people/temple-priest", 62, 188, 1);
        scene.Put("people/candle-bearer", 22, 190, 0.96f);
    }

    private static void CrackedDome(SceneCanvas scene)
    {
        TempleSquare(scene);
        // A crack drawn over the temple from TempleSquare, in relative steps from (156, 46) down
        // to (153, 71). It is not tied to the temple, so moving or scaling that means redrawing
        // this path.
        scene.Line("M156 46l-5 8l6 5l-7 7l3 5", Rgb(0x3A2516), 1.2f);
        scene.Put("motifs/dove", 184, 60, 0.16f, hasShadow: false);
        scene.Person(Cast.HighPriest, Pose.Raise.Up, 70, 190, 1.04f);
        scene.Person(Cast.Priest, Pose.Offer, 226, 190, 1.02f, flip: true, holds: "things/wooden-bowl");
        scene.Put("things/open-chest", 270, 190, 0.7f);
    }

    /// <summary>
    /// Gives Vault the same colour as the wall so that the two join without a seam. The lamps at 96
    /// and 204 are each 54 units from the centre, where the lamp stand is.
    /// </summary>
    private static void LampHall(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xA49480), Rgb(0x8C7860), 138);
        scene.Vault(Rgb(0xA49480));
        scene.Pillar(50, 14, 144, Rgb(0xBCAC90));
        scene.Pillar(250, 14, 144, Rgb(0xBCAC90));
        scene.Put("things/hanging-lamp", 96, 88, 0.8f, hasShadow: false);
        scene.Put("things/hanging-lamp", 204, 88, 0.8f, hasShadow: false);
        scene.Put("things/lamp-stand", 150, 150, 0.95f);
    }

    /// <summary>
    /// Glow centred at (150, 104), between the hanging lamps. Scenes needing a darker or cooler
    /// hall skip this helper but keep the centre in their own Glow call, as RollOfTheDead does.
    /// </summary>
    private static void LampLight(SceneCanvas scene)
    {
        scene.Shade(Rgb(0xCCB8BC));
        scene.Glow(150, 104, 110, Rgb(0xFFB860, 170));
    }

    private static void WashingOfFeet(SceneCanvas scene)
    {
        LampHall(scene);
        scene.Put("things/stool", 222, 188, 1);
        scene.Put("people/sit-pauper", 264, 188, 1.02f, flip: true);
        scene.Person(Cast.Pauper, Pose.Rest.Seated, 220, 188, 1, flip: true);
        // Same asset as the pauper at 264; the light haze keeps the two from looking identical.
        // The tub at 138 lies between this figure and the kneeling player at 96.
        scene.Put("people/sit-pauper", 170, 190, 1.06f, flip: true, haze: Rgb(0x6A5236, 50));
        scene.Put("things/wash-tub", 138, 192, 0.8f);
        scene.Person(Cast.CrownedPlayer, Pose.Work.Kneeling, 96, 190, 1.06f);
        scene.Person(Cast.Steward, Pose.Weep, 36, 188, 1.02f);
        LampLight(scene);
    }

    private static void TwoAtPrayer(SceneCanvas scene)
    {
        LampHall(scene);
        scene.Person(Cast.Player, Pose.Hold.Kneeling, 102, 190, 1.12f, holds: "motifs/candle");
        scene.Person(Cast.Dame.AsOther, Pose.Pray.Kneeling, 200, 190, 1.12f, flip: true);
        LampLight(scene);
        // Small extra glow for the candle the player holds, 22 units to the right of the player's
        // x of 102. It follows LampLight so that the tint does not dull it, and has to move with
        // the player.
        scene.Glow(124, 134, 30, Rgb(0xFFC878, 130));
    }

    private static void AsleepAtPrayer(SceneCanvas scene)
    {
        LampHall(scene);
        scene.Put("things/stool", 112, 190, 1);
        scene.Play(ScenePart.Other, "people/sit-dozer", 76, 190, 1.06f);
        scene.Person(Cast.Player, Pose.Pray.Seated, 116, 190, 1.06f);
        scene.Person(Cast.Priest, Pose.Hold.Walking.Angry, 224, 190, 1.06f, flip: true, holds: "things/walking-staff");
        LampLight(scene);
    }

    private static void RollOfTheDead(SceneCanvas scene)
    {
        LampHall(scene);
        scene.Person(Cast.Widow.AsOther, Pose.Weep, 36, 186, 1);
        scene.Person(Cast.Player, Pose.Rest.Sad, 84, 190, 1.06f);
        scene.Person(Cast.Priest, Pose.Offer, 216, 190, 1.06f, flip: true, holds: "things/parchment");
        scene.Put("things/candles", 270, 188, 0.86f);
        scene.Shade(Rgb(0xA8A0C0));
        scene.Glow(150, 104, 90, Rgb(0xFFB860, 170));
        // Second light for the candles at x 270, on top of the lamp glow in the middle.
        scene.Glow(270, 94, 60, Rgb(0xFFC878, 130));
    }

    private static void SleepingElder(SceneCanvas scene)
    {
        LampHall(scene);
        scene.Put("people/sit-dozer", 150, 188, 1.12f);
        scene.Crowd(Cast.Brothers, Pose.Pray.Kneeling, 22, 92, 3, 188, 0.96f);
        scene.Crowd(Cast.Brothers, Pose.Think.Kneeling, 208, 280, 3, 188, 0.96f, flip: true);
        LampLight(scene);
    }

    private static void CrackedBowl(SceneCanvas scene)
    {
        LampHall(scene);
        scene.Put("things/dark-doorway", 284, 142, 0.8f, hasShadow: false);
        scene.Put("motifs/bowl", 150, 176, 0.36f);
        // A trail from the bowl to the dark doorway: it starts at (152, 175) and its relative
        // curves pass (196, 179) and (246, 167) to end at (280, 143), beside the doorway at (284,
        // 142). Drawn before the figures, it runs beneath them.
        scene.Line("M152 175q14 10 44 4t50-12t34-24", Rgb(0x8A2238), 2);
        scene.Crowd(Cast.Hoods, Pose.Folded, 30, 98, 3, 188, 1.02f);
        scene.Person(Cast.Spy, Pose.Point, 226, 190, 1.04f);
        scene.Shade(Rgb(0x9890B4));
        scene.Glow(150, 104, 100, Rgb(0xFFB860, 170));
    }

    private static void OldBattlefield(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x7C86A8), Rgb(0xD8B8A4), Rgb(0xF0D09A));
        scene.Hills(112, 8, Rgb(0x9A9488));
        scene.Ground(124, Rgb(0x8E8458), hasGrass: false);
        scene.Put("things/bare-tree", 264, 150, 0.8f);
        scene.Put("things/raven", 268, 92, 0.16f, flip: true, hasShadow: false);
        scene.Put("things/bones", 60, 180, 1.3f, hasShadow: false);
        scene.Put("things/bones", 84, 188, 1.1f, hasShadow: false);
        scene.Put("motifs/skull", 46, 190, 0.15f);
        scene.Put("motifs/fallen-helmet", 22, 184, 0.26f);
        scene.Person(Cast.Priest, Pose.Shrug, 140, 190, 1.06f);
        // These two skulls flank the shrugging priest at x 140, 25 units to the left and 26 to the
        // right, and have no shadow because they are off the ground. They are placed by hand, so
        // they must move with him.
        scene.Put("motifs/skull", 115, 130, 0.14f, hasShadow: false);
        scene.Put("motifs/skull", 166, 129, 0.14f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Think, 214, 190, 1.06f, flip: true);
        scene.PutAslant("things/spade", 250, 190, 0.9f, 14);
    }

    private static void OutsideTheWall(SceneCanvas scene)
    {
        scene.MeltSnow();
        scene.Sky(Rgb(0x1E2648), Rgb(0x46507A), Rgb(0x8A7C90));
        scene.Stars(70, 90);
        scene.Put("things/temple", 220, 122, 0.56f, haze: Rgb(0x46507A, 130));
        // The haze on temple and trees repeats the middle colour of the sky, so they sink into the
        // night. The ground from 124 is drawn after them and hides their feet.
        scene.Row(["things/cypress"], 20, 150, 4, 124, 0.56f, haze: Rgb(0x46507A, 130));
        scene.Ground(124, Rgb(0x5C6C50));
        scene.Row(["things/field-wall"], 50, 270, 3, 146, 1);
        scene.Person(Cast.Widow, Pose.Weep.Kneeling, 90, 188, 1.04f);
        scene.Put("people/candle-bearer", 224, 188, 1, flip: true);
        scene.Row(["things/candle"], 132, 184, 4, 186, 0.3f);
        scene.Shade(Rgb(0xA8ACD0));
        // Centred on the row of candles: x 158 is the middle of 132 to 184. It follows the blue
        // tint so that it stays warm.
        scene.Glow(158, 176, 70, Rgb(0xFFB860, 170));
    }

    private static void FamilyVault(SceneCanvas scene)
    {
        LampHall(scene);
        scene.Put("things/slab", 26, 160, 0.8f);
        scene.Put("things/slab", 274, 160, 0.8f);
        scene.Person(Cast.Player, Pose.Offer.Kneeling, 104, 190, 1.1f, holds: "things/parchment");
        // The smaller scale, the higher position and the haze set the gaffer back in the shadows
        // behind the kneeling player.
        scene.Person(Cast.Gaffer, Pose.Hold, 232, 178, 0.92f, flip: true, holds: "things/spade", haze: Gloom);
        scene.Shade(Rgb(0x9894BC));
        scene.Glow(150, 104, 100, Rgb(0xFFB860, 170));
    }
}
