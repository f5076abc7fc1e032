/*
 * Paints uncanny event pictures onto a SceneCanvas, one method to a picture, by placing named
 * pieces, cast figures and path shapes at fixed coordinates. EerieRoom, EerieGreen, EerieShore and
 * YellowLand are shared backdrops, and a scene built on one calls it first, because later calls
 * paint over earlier ones. A scene then works roughly from far to near, tints the result with
 * Shade and, where it needs a light, usually adds Glow or Beam after that. The methods keep no
 * state of their own; only the canvas passes between them. Moving a backdrop's floor or horizon
 * therefore shifts the ground under its callers while their figures stay put.
 */
namespace Veyrand.Game.Art;

/// <content>The signs that the five mysteries give.</content>
public static partial class EventScenes
{
    /// <summary>
    /// Draws walls, floor and vault but no Shade, so each caller chooses its own tint once its
    /// figures are in place. Hall and Vault share 0x6E6880 to keep ceiling and walls alike; change
    /// both together.
    /// </summary>
    private static void EerieRoom(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x6E6880), Rgb(0x5E5460), 140);
        scene.Vault(Rgb(0x6E6880));
    }

    private static void EerieGreen(SceneCanvas scene)
    {
        // The season call comes before any drawing, an order the other open-air backdrops here
        // keep too.
        scene.KeepSeason();
        scene.Sky(Rgb(0x241C40), Rgb(0x54406C), Rgb(0xA87880));
        scene.Stars(60, 80);
        // The houses have their feet at 132 but the ground starts at 128, so the Ground call below
        // hides their lowest four units and sets them behind the horizon.
        scene.Row(["things/house-straw", "things/bare-tree", "things/house"], 14, 290, 6, 132, 0.54f, haze: Rgb(0x3A2C54, 150));
        scene.Ground(128, Rgb(0x5C6450));
    }

    /// <summary>
    /// Leaves water from 118 downwards and draws no beach. IdolInNet and Sleepwalkers paint their
    /// own land over it, while TitheToTheDeep stays afloat.
    /// </summary>
    private static void EerieShore(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x0E2024), Rgb(0x1E4440), Rgb(0x5A8468));
        scene.Stars(70, 90);
        scene.Orb(60, 64, 11, Rgb(0xDCECC0));
        scene.Water(118, Rgb(0x2A5450), 0.7f);
    }

    private static void BlackMirror(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0x786C70), Rgb(0x62564C), 140);
        scene.Put("things/haystack", 34, 156, 0.9f);
        scene.Put("things/black-mirror", 200, 184, 1.3f);
        scene.Put("things/footprints", 60, 188, 1.1f, hasShadow: false);
        scene.Person(Cast.Lord.AsOther, Pose.Hold.Glad, 120, 190, 1.08f, holds: "motifs/lantern");
        // Shade tints what is already painted, so the glow on the mirror at x 200 has to follow it
        // or it would be dulled with the rest.
        scene.Shade(Rgb(0xACA4C8));
        scene.Glow(200, 116, 80, Rgb(0xD0F0A0, 140));
    }

    private static void MaskedSermon(SceneCanvas scene)
    {
        EerieGreen(scene);
        // The two crowds keep to 16-90 and 212-286, which leaves the middle free for the preacher
        // at 150; the right-hand one is flipped so that both sides mirror each other.
        scene.Crowd(Cast.Villagers, Pose.Rest.Up, 16, 90, 3, 184, 0.92f);
        scene.Crowd(Cast.Villagers, Pose.Rest.Up, 212, 286, 3, 184, 0.92f, flip: true);
        scene.Put("things/stump", 150, 180, 1.3f);
        scene.Put("people/yellow-mask", 150, 156, 1.02f, hasShadow: false);
        scene.Put("people/dog-lying", 112, 191, 0.66f, flip: true);
        scene.Put("people/dog-lying", 190, 191, 0.66f);
        scene.Shade(Rgb(0xC4B8D8));
        scene.Glow(150, 90, 80, Rgb(0xF0D860, 130));
    }

    private static void TwoStewards(SceneCanvas scene)
    {
        EerieRoom(scene);
        scene.Put("people/steward", 70, 190, 1.08f);
        scene.Person(Cast.Player, Pose.Shrug, 150, 190, 1.08f);
        // Same piece, height and scale as the steward at 70, and as far from the player at 150: 80
        // units either way. Only the flip, the haze and the colour of the glow tell the two apart,
        // so keep the rest equal.
        scene.Put("people/steward", 230, 190, 1.08f, flip: true, haze: Rgb(0x3A2C54, 80));
        scene.Shade(Rgb(0xC8C0DC));
        scene.Glow(226, 96, 50, Rgb(0xC080F0, 120));
        scene.Glow(70, 110, 70, Rgb(0xFFC878, 130));
    }

    private static void LampOfNextYear(SceneCanvas scene)
    {
        EerieRoom(scene);
        scene.Put("things/casement", 240, 108, 0.8f, haze: Rgb(0x2A3450, 150), hasShadow: false);
        scene.Put("things/armchair", 236, 184, 1.1f);
        // A bow above the empty armchair: a bar from 217 to 255 with two triangles meeting at its
        // middle, x 236. The Pole call hangs the two ribbon ends from that same point, so all
        // three move with the chair.
        scene.Shape("M217 122h38v6h-38ZM236 125l-12-9v18ZM236 125l12-9v18Z", Rgb(0x1C1620));
        scene.Pole("M236 126l-5 20M236 126l6 20", Rgb(0x1C1620), 2);
        scene.Person(Cast.Player, Pose.Think, 70, 190, 1.08f);
        scene.Put("things/board", 140, 194, 0.7f);
        // The top of a board lies about 40 units times its scale above its foot: 194 - 40 * 0.7 =
        // 166, the lantern's y. Rescaling a board means moving what rests on it, here and in the
        // scenes below.
        scene.Put("motifs/lantern", 140, 166, 0.36f, hasShadow: false);
        scene.Shade(Rgb(0xACA4C8));
        scene.Glow(140, 150, 70, Rgb(0xC8F0E0, 170));
        // Runs from beside the lantern at 150,140 to the armchair at 240,186, widening from 10 to
        // 110, so the lamp seems to light the empty seat.
        scene.Beam(150, 140, 10, 240, 186, 110, Rgb(0xC8F0E0, 70));
    }

    private static void LastMask(SceneCanvas scene)
    {
        EerieRoom(scene);
        scene.Put("people/yellow-mask", 200, 182, 1.12f, flip: true);
        scene.Put("things/board", 160, 194, 1);
        // Both masks sit at 154, the top of a board of scale 1 with its foot at 194, and cast no
        // shadow because they do not touch the floor.
        scene.Put("motifs/mask", 140, 154, 0.2f, hasShadow: false);
        scene.Put("motifs/two-masks", 176, 154, 0.24f, hasShadow: false);
        scene.Put("things/chair", 100, 190, 1.1f);
        scene.Person(Cast.Player, Pose.Think, 50, 190, 1.08f);
        scene.Shade(Rgb(0xB0A4C8));
        scene.Glow(190, 110, 90, Rgb(0xF0D860, 130));
    }

    private static void KeyInFish(SceneCanvas scene)
    {
        EerieRoom(scene);
        scene.Put("things/dark-doorway", 236, 144, 0.94f, hasShadow: false);
        // Painted after the doorway and at its x of 236, so the stairs show inside the dark
        // opening. Their haze has the same 0x70D0C0 as the second glow below, which ties the two
        // together.
        scene.Put("motifs/stairs", 236, 142, 0.44f, haze: Rgb(0x70D0C0, 110), hasShadow: false);
        scene.Person(Cast.Cook, Pose.Shrug, 64, 188, 1.06f);
        scene.Put("things/board", 136, 194, 0.9f);
        scene.Put("things/fish-dish", 130, 158, 1.2f, hasShadow: false);
        scene.Put("motifs/key", 160, 148, 0.26f, haze: Rgb(0xE0F0F8, 170), hasShadow: false);
        scene.Shade(Rgb(0xBCBCD8));
        scene.Glow(160, 136, 60, Rgb(0xA0F0E0, 150));
        scene.Glow(236, 110, 50, Rgb(0x70D0C0, 110));
    }

    private static void KnockingWall(SceneCanvas scene)
    {
        EerieRoom(scene);
        scene.Put("things/walled-door", 170, 160, 1.08f, hasShadow: false);
        // The same cast member stands on both sides of the wall. This one is flipped, smaller and
        // heavily hazed, and is drawn after the walled door so that it shows through the stones.
        scene.Person(Cast.Lord.AsOther, Pose.Rest, 176, 158, 0.9f, flip: true, haze: Rgb(0xA0F0E0, 190));
        scene.Person(Cast.Lord.AsOther, Pose.Whisper, 122, 190, 1.1f);
        scene.Put("motifs/lantern", 60, 190, 0.28f);
        scene.Shade(Rgb(0xB0B0D4));
        scene.Glow(170, 110, 70, Rgb(0x70D0C0, 110));
        scene.Glow(60, 176, 60, Rgb(0xFFB860, 170));
    }

    private static void StarClusters(SceneCanvas scene)
    {
        EerieGreen(scene);
        // Six circles, each made of two half arcs. The first starts at 143,56 with radius 7, so
        // its centre is 150,56; the fourth is centred on 154,72 with radius 6.
        scene.Shape(
            "M143 56a7 7 0 1 0 14 0a7 7 0 1 0 -14 0ZM161 60a5 5 0 1 0 10 0a5 5 0 1 0 -10 0ZM133 66a5 5 0 1 0 10 0a5 5 0 1 0 -10 0ZM148 72a6 " +
            "6 0 1 0 12 0a6 6 0 1 0 -12 0ZM164 76a4 4 0 1 0 8 0a4 4 0 1 0 -8 0ZM142 84a4 4 0 1 0 8 0a4 4 0 1 0 -8 0Z",
            Rgb(0xA0F0E0));
        // The first thread leaves the lowest point of the fourth circle, 72 + 6 = 78, and ends at
        // 176,182. The others run there from 100,116 and 250,120, two units below the tops of the
        // poles drawn next. The last glow marks the meeting point.
        scene.Line("M154 78L176 182M100 116L176 182L250 120", Rgb(0xA0F0E0, 170), 0.6f);
        scene.Pole("M100 184V114M250 180V118", Rgb(0x9B7148), 1.6f);
        scene.Person(Cast.Scholar.AsOther, Pose.Point.Up, 60, 190, 1.04f);
        scene.Put("things/hen", 148, 186, 0.7f);
        scene.Put("motifs/eggs", 204, 187, 0.12f);
        scene.Shade(Rgb(0xC4C4E0));
        scene.Glow(154, 68, 60, Rgb(0x70D0C0, 150));
        scene.Glow(176, 182, 26, Rgb(0xA0F0E0, 170));
    }

    private static void LivingMap(SceneCanvas scene)
    {
        EerieRoom(scene);
        scene.Put("things/shelf", 40, 146, 0.72f);
        scene.Person(Cast.Hermit, Pose.Think, 232, 186, 1.06f, flip: true);
        scene.Person(Cast.Lord.AsOther, Pose.Work, 112, 186, 1.12f);
        scene.Put("things/board", 160, 194, 1);
        scene.Put("motifs/map", 152, 156, 0.34f, hasShadow: false);
        scene.Shade(Rgb(0xB8B4D4));
        scene.Glow(146, 144, 60, Rgb(0xA0F0E0, 170));
    }

    private static void FourAges(SceneCanvas scene)
    {
        EerieRoom(scene);
        scene.Person(Cast.Lord.AsOther, Pose.Shrug, 40, 190, 1.06f);
        scene.Put("things/basket", 104, 190, 1.3f);
        // Sits 14 units above the basket's foot and is painted after it, so the baby lies in the
        // basket; the ages then run on from left to right.
        scene.Put("things/baby", 104, 176, 0.9f, hasShadow: false);
        scene.Person(Cast.Youth, Pose.Rest, 148, 188, 1.02f, flip: true);
        scene.Put("people/greybeard", 200, 188, 1.02f, flip: true);
        // The last age is a coffin: 26 units wide at the foot, 42 at the shoulders and 22 at the
        // head, standing upright from y 190 to 98.
        scene.Shape("M244 190l-8-66l10-26h22l10 26l-8 66Z", Rgb(0x6B4B34));
        scene.Shade(Rgb(0xC0BCD8));
        scene.Glow(180, 130, 110, Rgb(0x70D0C0, 80));
    }

    private static void OpenDoors(SceneCanvas scene)
    {
        EerieRoom(scene);
        // Three pieces spread evenly from 50 to 250 fall at 50, 150 and 250. The figures in the
        // doorways and the three glows repeat those x values, so a change to the row must be
        // carried through to them.
        scene.Row(["things/dark-doorway"], 50, 250, 3, 142, 0.86f);
        scene.Person(Cast.Boy, Pose.Offer, 50, 140, 1, haze: Rgb(0xA0F0E0, 120));
        scene.Person(Cast.Gaffer, Pose.Offer, 250, 140, 0.72f, flip: true, haze: Rgb(0xA0F0E0, 120));
        scene.Person(Cast.Player, Pose.Offer, 150, 140, 0.74f, holds: "motifs/key", haze: Rgb(0xA0F0E0, 120));
        // The player appears a second time, larger and without haze, as the one who looks at the
        // doors; the figure at 150 is the player seen within.
        scene.Person(Cast.Player, Pose.Think, 104, 191, 1.04f);
        scene.Shade(Rgb(0xB8B8DC));
        scene.Glow(50, 110, 50, Rgb(0x70D0C0, 130));
        scene.Glow(150, 110, 60, Rgb(0x70D0C0, 150));
        scene.Glow(250, 110, 50, Rgb(0x70D0C0, 130));
    }

    /// <summary>
    /// Gives a yellow sky with two suns. Its callers all finish with the same Shade, 0xF4E4B0, and
    /// add no glow, so the three pictures share one flat light.
    /// </summary>
    private static void YellowLand(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0xA8842C), Rgb(0xD8B850), Rgb(0xF0DC90));
        scene.Orb(60, 66, 11, Rgb(0xFFF6C8));
        scene.Orb(90, 78, 6, Rgb(0xFFF6C8));
        scene.Hills(114, 8, Rgb(0xB89C48));
        scene.Ground(126, Rgb(0xC0A440));
    }

    private static void ShepherdAtWell(SceneCanvas scene)
    {
        YellowLand(scene);
        scene.Row(["things/house-straw"], 200, 280, 2, 134, 0.54f, haze: Rgb(0xD8B850, 120));
        scene.Put("motifs/well", 150, 176, 0.76f);
        scene.Person(Cast.Pauper, Pose.Hold, 104, 190, 1.12f, holds: "things/walking-staff", haze: Rgb(0xF0D040, 100));
        scene.Person(Cast.Lord.AsOther, Pose.Offer, 204, 190, 1.04f, flip: true, holds: "motifs/bread");
        scene.Put("things/sheep", 40, 188, 0.8f);
        scene.Shade(Rgb(0xF4E4B0));
    }

    private static void EndlessSong(SceneCanvas scene)
    {
        YellowLand(scene);
        scene.Put("things/windmill", 236, 160, 0.86f);
        // Has to come before the house at the same x, whose roof then covers the lower part of the
        // mask and makes it rise from behind.
        scene.Put("people/yellow-mask", 150, 128, 0.4f, hasShadow: false);
        scene.Put("things/house-straw", 150, 160, 0.6f);
        scene.Crowd(Cast.Villagers, Pose.Cheer.Shouting, 110, 270, 5, 188, 0.86f, flip: true);
        scene.Person(Cast.Lord.AsOther, Pose.Cheer.Shouting, 46, 190, 1.04f);
        scene.Shade(Rgb(0xF4E4B0));
    }

    private static void YellowPlay(SceneCanvas scene)
    {
        EerieGreen(scene);
        scene.Put("things/playing-stage", 170, 178, 1.2f);
        // The actors' feet are at 150, well above the stage's foot at 178, and their scale of 0.74
        // is below the audience's 0.88, which puts them up on the boards and further off.
        scene.Put("people/yellow-mask", 196, 150, 0.74f, flip: true, hasShadow: false);
        scene.Person(Cast.Lord.AsOther, Pose.Talk, 140, 150, 0.74f);
        scene.Crowd(Cast.Villagers, Pose.Rest, 16, 66, 3, 190, 0.88f);
        scene.Shade(Rgb(0xD8C8D0));
        scene.Glow(170, 100, 90, Rgb(0xF0D860, 120));
    }

    private static void SignOfSheep(SceneCanvas scene)
    {
        YellowLand(scene);
        scene.Shape("M-4 150Q80 146 130 104T304 84V204H-4Z", Rgb(0xB89C38));
        // The small sheep draw a question mark on the slope. Four form the top from 190 to 246,
        // the next row bends back from 252 to 226, one stands at 216,118, and the last, after a
        // gap of 20, is the dot. Moving one spoils the sign.
        scene.Row(["things/sheep"], 190, 246, 4, 92, 0.26f);
        scene.Row(["things/sheep"], 252, 226, 2, 106, 0.26f);
        scene.Put("things/sheep", 216, 118, 0.26f);
        scene.Put("things/sheep", 212, 138, 0.26f);
        scene.Person(Cast.Lord.AsOther, Pose.Work, 60, 190, 1.06f);
        scene.Put("things/board", 122, 194, 0.9f);
        scene.Put("things/wooden-bowl", 122, 158, 1.5f, hasShadow: false);
        scene.Shade(Rgb(0xF4E4B0));
    }

    private static void DrippingEnvoys(SceneCanvas scene)
    {
        EerieRoom(scene);
        scene.Person(Cast.Lord.AsOther, Pose.Shrug, 60, 190, 1.1f, haze: Rgb(0xD9B43C, 80));
        // The puddle is an ellipse centred on 200,186 and reaches from 110 to 290. It goes in
        // before the chest and the envoys so that they kneel on it, while the figure at 60 stays
        // dry.
        scene.Fill("M110 186a90 7 0 1 0 180 0a90 7 0 1 0 -180 0Z", Rgb(0x4A7078, 200));
        scene.Put("things/open-chest", 134, 188, 0.9f);
        scene.Person(Cast.Envoy, Pose.Offer.Kneeling, 196, 188, 1.04f, flip: true, haze: Rgb(0x4A8078, 130));
        scene.Person(Cast.Spy, Pose.Pray.Kneeling, 250, 188, 1.04f, flip: true, haze: Rgb(0x4A8078, 130));
        scene.Line("M186 150v5M204 164v6M244 148v6M262 160v5", Rgb(0xA0D0D8), 1);
        scene.Shade(Rgb(0xC4C0D0));
        scene.Glow(134, 156, 80, Rgb(0xF0D860, 150));
    }

    private static void RingOfMoles(SceneCanvas scene)
    {
        EerieGreen(scene);
        // The hole is centred on x 170. The moles left of it are unflipped and those on the right
        // flipped, so each half of the ring mirrors the other; the front rows are larger at 1.5 to
        // look nearer.
        scene.Fill("M148 172a22 5 0 1 0 44 0a22 5 0 1 0 -44 0Z", Rgb(0x2A1C30));
        scene.Row(["things/mole"], 110, 160, 3, 162, 1);
        scene.Row(["things/mole"], 184, 232, 3, 162, 1, flip: true);
        scene.Row(["things/mole"], 96, 156, 3, 188, 1.5f);
        scene.Row(["things/mole"], 190, 250, 3, 188, 1.5f, flip: true);
        scene.Person(Cast.Lord.AsOther, Pose.Think, 44, 190, 1.04f);
        scene.Shade(Rgb(0xD0C0DC));
        scene.Glow(170, 170, 70, Rgb(0xE070C0, 130));
    }

    private static void ShiftingSums(SceneCanvas scene)
    {
        EerieRoom(scene);
        scene.Put("things/shelf", 264, 146, 0.72f);
        scene.Put("things/stool", 84, 190, 1);
        scene.Person(Cast.Clerk, Pose.Weep.Seated, 88, 190, 1.1f);
        scene.Put("things/board", 150, 194, 1);
        scene.Put("things/open-book", 150, 154, 1.8f, hasShadow: false);
        // Floats 38 units above the book at the same x, and the glow is centred on it, so eye,
        // book and light have to move together.
        scene.Put("motifs/eye", 150, 116, 0.26f, hasShadow: false);
        scene.Person(Cast.Lord.AsOther, Pose.Talk, 226, 190, 1.06f, flip: true);
        scene.Shade(Rgb(0xC0B0D0));
        scene.Glow(150, 116, 70, Rgb(0xE070C0, 140));
    }

    private static void HoleInDance(SceneCanvas scene)
    {
        EerieGreen(scene);
        scene.Crowd(Cast.Villagers, Pose.Shrug, 100, 200, 3, 156, 0.7f);
        // This glow precedes the pit on purpose of order: the pit, spanning 104 to 196 and 160 to
        // 184, then covers its middle and stays black with light round the rim. The dancers at 156
        // stand just behind that rim.
        scene.Glow(150, 170, 70, Rgb(0xE070C0, 170));
        scene.Fill("M104 172a46 12 0 1 0 92 0a46 12 0 1 0 -92 0Z", Rgb(0x0C0810));
        scene.Put("people/dancer-maid", 40, 184, 0.94f);
        scene.Person(Cast.Farmhand, Pose.Work, 84, 190, 0.98f);
        scene.Person(Cast.Lord.AsOther, Pose.Point.Bent, 220, 190, 0.98f, flip: true);
        scene.Put("people/dancer-groom", 268, 184, 0.94f, flip: true);
        scene.Shade(Rgb(0xD0C0DC));
    }

    private static void IdolInNet(SceneCanvas scene)
    {
        EerieShore(scene);
        scene.Shape("M-4 152Q150 140 304 156V204H-4Z", Rgb(0x7A7C5C));
        scene.Put("things/rowing-boat", 262, 158, 0.8f);
        scene.Put("things/idol", 150, 184, 1.2f);
        // The net is seven crossing strokes between x 112 and 178. They are drawn after the idol
        // at 150, so they lie over it.
        scene.Line("M112 188l20-18M126 190l20-18M142 190l20-18M160 190l18-16M118 172l18 18M136 172l18 18M156 172l20 18", Rgb(0xC9AC7C), 0.7f);
        scene.Person(Cast.Peasant, Pose.Weep, 56, 190, 1.02f);
        scene.Person(Cast.Lord.AsOther, Pose.Work, 206, 190, 1.06f, flip: true);
        scene.Shade(Rgb(0xB4D0C4));
        scene.Glow(150, 144, 70, Rgb(0x80F0A0, 120));
    }

    private static void Sleepwalkers(SceneCanvas scene)
    {
        EerieShore(scene);
        scene.Shape("M-4 132H60L76 204H-4Z", Rgb(0x6A6858));
        scene.Put("things/house-lit", 24, 136, 0.7f);
        scene.Put("people/sleepwalker-woman", 40, 184, 0.94f);
        scene.Put("people/sleepwalker", 112, 192, 1);
        scene.Put("people/sleepwalker-woman", 170, 190, 0.96f);
        scene.Put("people/sleepwalker", 230, 188, 0.94f);
        // Drawn over the walkers to sink their legs below 172. It starts at x 72, just right of
        // the sloping bank, so the woman at 40 is still on land.
        scene.Fill("M72 172H304V204H78Z", Rgb(0x2A5450, 235));
        scene.Waves(172, 200, Rgb(0x2A5450));
        // Repaints the foot of the bank over the waves. It begins at 186, two units under the feet
        // of the woman at 184, so it does not cut into her.
        scene.Shape("M-4 186H74L78 204H-4Z", Rgb(0x6A6858));
        scene.Shade(Rgb(0xA8C8C4));
        scene.Glow(290, 120, 80, Rgb(0x80F0A0, 110));
    }

    private static void SeaGoneOut(SceneCanvas scene)
    {
        // Repeats the sky and stars of EerieShore but cannot call it, since that would also paint
        // the water; Ground lays a bare sea bed instead. Keep the three sky colours in step with
        // it.
        scene.KeepSeason();
        scene.Sky(Rgb(0x0E2024), Rgb(0x1E4440), Rgb(0x5A8468));
        scene.Stars(70, 90);
        // The leaning ruins stand at 132 to 134, so the mist veils them and the ground from 128
        // buries their feet. Both calls must stay after them.
        scene.PutAslant("motifs/obelisk", 190, 132, 0.8f, -16);
        scene.PutAslant("things/round-tower", 236, 134, 0.6f, 14);
        scene.PutAslant("motifs/mausoleum", 276, 134, 0.6f, -10);
        scene.Mist(70, 90, Rgb(0x3A7860, 170));
        scene.Ground(128, Rgb(0x5A6850), hasGrass: false);
        scene.Row(["things/bush"], 20, 290, 5, 148, 0.4f, haze: Rgb(0x1E4440, 110));
        scene.PutAslant("things/rowing-boat", 50, 180, 0.8f, 12);
        scene.Put("motifs/crab", 236, 188, 0.16f);
        scene.Person(Cast.Lord.AsOther, Pose.Hold.Walking, 146, 188, 1, holds: "things/bucket");
        scene.Shade(Rgb(0xA8C8BC));
        scene.Glow(236, 110, 80, Rgb(0x80F0A0, 110));
    }

    private static void ClaySculptor(SceneCanvas scene)
    {
        EerieRoom(scene);
        scene.Pole("M20 104H120", Rgb(0x9B7148), 3);
        // The shelf above is 3 thick at y 104, so its upper edge is at 102.5 and the idols stand
        // on it at 102.
        scene.Row(["things/idol"], 34, 106, 3, 102, 0.44f);
        scene.Person(Cast.Craftsman, Pose.Work.Sad, 110, 190, 1.08f);
        scene.Put("things/stump", 166, 190, 1.5f);
        scene.Put("things/idol", 166, 162, 1, hasShadow: false);
        scene.Person(Cast.Lord.AsOther, Pose.Offer.Kneeling, 232, 190, 1.06f, flip: true, holds: "motifs/rock");
        scene.Shade(Rgb(0xB4C8C8));
        scene.Glow(166, 124, 70, Rgb(0x80F0A0, 120));
    }

    private static void TitheToTheDeep(SceneCanvas scene)
    {
        EerieShore(scene);
        scene.Person(Cast.Peasant, Pose.Work, 104, 166, 0.9f);
        scene.Person(Cast.Lord.AsOther, Pose.Raise, 190, 166, 0.92f, flip: true);
        scene.Put("things/chest", 148, 152, 0.5f, hasShadow: false);
        // Comes after the two figures and the chest, so the hull hides their lower parts and they
        // appear to be aboard.
        scene.Put("things/rowing-boat", 148, 172, 1.4f, hasShadow: false);
        scene.Shade(Rgb(0xB4D0C8));
        // Three pairs of eyes in the water, near x 65, 231 and 265. They follow Shade so that
        // their pale yellow is not tinted down with the sea.
        scene.Shape(
            "M57 182a3 1.6 0 1 0 6 0a3 1.6 0 1 0 -6 0ZM67 182a3 1.6 0 1 0 6 0a3 1.6 0 1 0 -6 0ZM223 186a3 1.6 0 1 0 6 0a3 1.6 0 1 0 -6 " +
            "0ZM233 186a3 1.6 0 1 0 6 0a3 1.6 0 1 0 -6 0ZM260 160a2 1 0 1 0 4 0a2 1 0 1 0 -4 0ZM267 160a2 1 0 1 0 4 0a2 1 0 1 0 -4 0Z",
            Rgb(0xE8F080));
        scene.Glow(150, 192, 80, Rgb(0x80F0A0, 110));
    }

    private static void FiveGuests(SceneCanvas scene)
    {
        EerieRoom(scene);
        scene.Person(Cast.Plotter, Pose.Rest, 64, 176, 1.16f, haze: Rgb(0x100C18, 150));
        scene.Put("people/yellow-mask", 112, 178, 1.02f);
        scene.Put("people/piper", 196, 178, 1, flip: true, haze: Rgb(0x6E2F5E, 110));
        scene.Put("things/idol", 244, 160, 1.3f, hasShadow: false);
        // The empty fifth seat, at 154. The guests sit evenly round it, 42 and 90 units to each
        // side, and the last glow falls on it.
        scene.Put("things/armchair", 154, 176, 1.2f);
        // Painted after all the guests so that it covers their laps; the lantern, dish and key
        // must follow it to lie on top.
        scene.Put("things/high-table", 150, 196, 1.1f);
        scene.Put("motifs/lantern", 56, 152, 0.2f, hasShadow: false);
        scene.Put("things/fish-dish", 146, 153, 0.8f, hasShadow: false);
        scene.Put("motifs/key", 172, 150, 0.16f, hasShadow: false);
        scene.Shade(Rgb(0xB8ACD0));
        scene.Glow(56, 142, 50, Rgb(0xFFB860, 170));
        scene.Glow(244, 116, 60, Rgb(0x80F0A0, 110));
        scene.Glow(154, 120, 60, Rgb(0xC080F0, 100));
    }

    private static void OnePiperShort(SceneCanvas scene)
    {
        EerieRoom(scene);
        scene.Person(Cast.Player, Pose.Think, 70, 190, 1.08f);
        scene.Put("things/stool", 144, 190, 1.1f);
        scene.Put("things/wooden-bowl", 144, 163, 1.4f, hasShadow: false);
        // A wisp climbing from the bowl in two opposite bends, from y 152 to 72. The two dots in
        // the next shape, centred at 142,62 and 147,52, carry it further up.
        scene.Pole("M144 152q-6-20 0-40t0-40", Rgb(0xF6EEDC), 3);
        scene.Shape("M139.6 62a2.4 2.4 0 1 0 4.8 0a2.4 2.4 0 1 0 -4.8 0ZM145.2 52a1.8 1.8 0 1 0 3.6 0a1.8 1.8 0 1 0 -3.6 0Z", Rgb(0xF6EEDC));
        scene.Put("people/piper", 220, 190, 1.1f, flip: true);
        scene.Shade(Rgb(0xC8B8D8));
        scene.Glow(150, 196, 110, Rgb(0xE070C0, 130));
    }
}
