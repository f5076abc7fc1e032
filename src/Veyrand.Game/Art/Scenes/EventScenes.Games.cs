/*
 * Paints the pictures for tournaments, village jousts and country games, one method to a picture,
 * each drawing onto the SceneCanvas it is handed and returning nothing. Calls run from back to
 * front: sky and ground, far rows, figures, then tints and light, so a later call covers an
 * earlier one and line order is part of the picture. The backdrop methods Tourney, PracticeYard,
 * Paddock and Common are called first by the scenes set there, and TiltYard adds a stand to
 * Tourney. Near figures mostly have their base around y 190, while distant ones get a smaller y
 * and scale.
 */
namespace Veyrand.Game.Art;

/// <content>Tournaments, jousts among neighbours and the games of the villages.</content>
public static partial class EventScenes
{
    /// <summary>
    /// Backdrop for the tournament scenes, which must call it before placing anything, since its
    /// sky and ground would cover what is already there. It reaches further scenes through
    /// TiltYard, so moving the tents here shifts them all. RainedOff and FallenKnight repeat the
    /// tent row with their own sky and haze and have to be changed by hand.
    /// </summary>
    private static void Tourney(SceneCanvas scene)
    {
        scene.MeltSnow();
        Daylight(scene);
        scene.Ground(122, Rgb(0x9CAC68));
        // The tents have their base at y 128, 6 units below the ground line at 122, so they stand
        // on the grass and not on the horizon. The row has to follow Ground for the same reason.
        scene.Row(["things/tent", "things/tent-blue"], 8, 292, 8, 128, 0.44f, haze: Distance);
    }

    /// <summary>
    /// Tourney plus a distant grandstand in the middle, at x 150. Scenes that bring a stand of
    /// their own, such as CreakingStand and GreenRibbon, start from Tourney instead, or they would
    /// show two.
    /// </summary>
    private static void TiltYard(SceneCanvas scene)
    {
        Tourney(scene);
        scene.Put("things/grandstand", 150, 136, 0.74f, haze: Distance);
    }

    /// <summary>
    /// The two large tents repeat the images of the far row at about twice the scale, 0.9 against
    /// 0.44, and with bases near y 165, which makes a middle distance between the row at 128 and
    /// the people at 190.
    /// </summary>
    private static void TentTown(SceneCanvas scene)
    {
        Tourney(scene);
        scene.Put("things/tent", 36, 166, 0.9f);
        scene.Put("things/tent-blue", 270, 164, 0.9f);
        scene.Put("things/bunting", 152, 84, 1.4f, hasShadow: false);
        scene.Put("things/standing-horse", 206, 172, 0.7f, flip: true);
        scene.Put("people/herald", 92, 190, 1.02f);
        scene.Put("people/knight", 150, 190, 0.96f, flip: true);
        scene.Put("people/knight-red", 236, 191, 0.96f, flip: true);
    }

    /// <summary>
    /// Builds its own backdrop because the fight has spread among houses, so the tents of Tourney
    /// would be out of place. Depth comes from base and scale together: houses at y 132, jousters
    /// at 172 and 166 with scales near 0.64, and the fighters on foot at 191 with scales near 0.9.
    /// </summary>
    private static void Mellay(SceneCanvas scene)
    {
        scene.MeltSnow();
        Daylight(scene);
        scene.Ground(124, Rgb(0xB0A672));
        scene.Row(["things/house", "things/house-straw", "things/house-tall"], 20, 280, 5, 132, 0.7f, haze: Distance);
        scene.Put("things/stall-fruit", 256, 160, 0.7f);
        scene.Put("people/jouster-red", 64, 172, 0.66f);
        scene.Put("people/jouster-blue", 178, 166, 0.62f, flip: true);
        scene.Put("people/warrior", 112, 191, 0.86f);
        scene.Put("people/knight-fallen", 170, 191, 0.9f);
        scene.PutAslant("things/barrel", 230, 182, 0.6f, 70);
        scene.Put("motifs/cabbage", 210, 191, 0.14f);
        scene.Person(Cast.Goodwife, Pose.Raise.Shouting, 272, 191, 0.96f, flip: true, holds: "things/broom");
        // Mist comes last so that it drifts over the fighters and the houses; placed earlier, it
        // would lie behind them.
        scene.Mist(150, 44, Rgb(0xE8D8B0, 80));
    }

    private static void StrangeChampion(SceneCanvas scene)
    {
        TiltYard(scene);
        scene.Put("people/knight-fallen", 50, 184, 0.9f);
        scene.Put("things/helm-blue", 96, 190, 0.8f);
        // Haze serves here to darken, not to push away: the horse stands near the front at y 180,
        // and the dark colour turns the ordinary standing-horse image into a fit mount for the
        // black knight.
        scene.Put("things/standing-horse", 250, 180, 0.82f, flip: true, haze: Rgb(0x2A2430, 150));
        scene.Put("people/knight-black", 166, 190, 1.12f, flip: true);
    }

    /// <summary>
    /// The big tent is placed before the captive, whose x of 104 is close to the tent's 96, so he
    /// appears in front of its opening and is not hidden by it.
    /// </summary>
    private static void CaptiveNephew(SceneCanvas scene)
    {
        Tourney(scene);
        scene.Put("things/tent", 96, 174, 1.1f);
        scene.Put("people/captive", 104, 190, 1.08f);
        scene.Put("motifs/armour", 40, 190, 0.34f);
        scene.Put("things/helm-blue", 66, 191, 0.8f);
        scene.Put("people/knight-red", 172, 190, 1.04f, flip: true);
        scene.Person(Cast.Dame, Pose.Weep, 236, 186, 1, flip: true);
        scene.Person(Cast.Baron.AsOther, Pose.Rest.Sad, 272, 186, 1, flip: true);
    }

    /// <summary>
    /// Starts from Tourney and not TiltYard because the leaning grandstand, at scale 1.08, takes
    /// the place of the small upright one.
    /// </summary>
    private static void CreakingStand(SceneCanvas scene)
    {
        Tourney(scene);
        scene.Put("things/grandstand-leaning", 104, 180, 1.08f);
        scene.Person(Cast.Craftsman, Pose.Shrug, 226, 190, 1.04f);
        scene.Person(Cast.Player, Pose.Think, 272, 190, 1.04f, flip: true);
    }

    private static void SharpLances(SceneCanvas scene)
    {
        TiltYard(scene);
        scene.Put("people/knight", 84, 190, 1.04f);
        scene.Put("people/knight-red", 216, 190, 1.04f, flip: true);
        // The shaft runs from (104,188) to (176,182), and the steel head has its corners at
        // (174,178), (192,181) and (175,186). The head therefore overlaps the shaft by about 2
        // units and hides the join. Both paths use absolute starting points, so they must be moved
        // together.
        scene.Pole("M104 188L176 182", Rgb(0xF1E8D4), 2);
        scene.Shape("M174 178l18 3l-17 5Z", Rgb(0xB9BEC4));
        scene.Shade(Rgb(0xF0DCCC));
    }

    /// <summary>
    /// An indoor scene with its own hall. The helmets share the base y 151, which is the height of
    /// the top of the table whose own base is at 190; moving or scaling the table means working out
    /// that height again. They cast no shadow, as they do not stand on the floor.
    /// </summary>
    private static void HelmetShow(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB8A48C), Rgb(0xA08462), 136);
        scene.Put("things/window-hall", 70, 120, 0.56f, hasShadow: false);
        scene.Put("things/window-hall", 230, 120, 0.56f, hasShadow: false);
        scene.Put("things/high-table", 112, 190, 0.96f);
        scene.Put("things/helm-red", 40, 151, 1.1f, hasShadow: false);
        scene.Put("things/helm-blue", 88, 151, 1.1f, hasShadow: false);
        scene.Put("things/helm-gold", 166, 151, 1.3f, hasShadow: false);
        scene.Person(Cast.Goodwife, Pose.Point, 208, 190, 1.08f, flip: true);
        scene.Person(Cast.Envoy, Pose.Shrug, 262, 188, 1.04f, flip: true);
        scene.Shade(Rgb(0xF2DABC));
        // The light is centred on the gold helmet at x 166, 17 units above its base. It follows
        // Shade so that the tint does not dull it, an order kept in each of these scenes that uses
        // both.
        scene.Glow(166, 134, 70, Rgb(0xFFC878, 130));
    }

    /// <summary>
    /// The judge has his base at y 176 and the board at 194, so the board, placed later, stands in
    /// front of him and hides his lower part.
    /// </summary>
    private static void JudgesTally(SceneCanvas scene)
    {
        Tourney(scene);
        scene.Put("things/tent-blue", 266, 166, 0.9f);
        scene.Put("people/scribe", 84, 190, 1.06f);
        scene.Person(Cast.Judge, Pose.Think, 150, 176, 0.98f);
        scene.Put("things/board", 138, 194, 0.9f);
        // A sheet too long for its board. It lies flat from x 118 to 178, bends down at (186,160),
        // falls to y 182 and curls outward to (196,190), then returns along its inner edge. It
        // must follow the board to lie on top of it, and its numbers depend on the board's place
        // and scale.
        scene.Shape("M118 152h60l8 8v22q0 8 10 8h-22q-4-2-4-8v-22h-54Z", Rgb(0xF6EEDC));
        scene.Put("people/knight-bare", 230, 190, 1.04f, flip: true);
    }

    private static void PrizeGiving(SceneCanvas scene)
    {
        TiltYard(scene);
        scene.Crowd(Cast.Villagers, Pose.Cheer.Glad, 16, 60, 3, 176, 0.8f);
        scene.Person(Cast.Player, Pose.Offer.Glad, 116, 190, 1.08f, holds: "motifs/goblet");
        scene.Put("people/knight-bare", 180, 190, 1.08f, flip: true);
        scene.Put("things/standing-horse", 252, 184, 0.8f, flip: true);
        // The light sits at x 148, midway between the giver at 116 and the knight at 180, where
        // the goblet changes hands. Moving either figure calls for a new midpoint.
        scene.Glow(148, 134, 40, Rgb(0xFFF0C0, 110));
    }

    /// <summary>
    /// The slate is drawn from paths and not from an image, so its frame, panel, chalk marks and
    /// legs are tied only by their coordinates and have to be shifted by the same amount.
    /// </summary>
    private static void WagerSlate(SceneCanvas scene)
    {
        Tourney(scene);
        scene.Put("things/tent", 250, 170, 1);
        scene.Shape("M84 104h46v50h-46Z", Rgb(0x6B4B34));
        // The panel spans x 87 to 127 and y 107 to 151 inside a frame of 84 to 130 and 104 to 154,
        // which leaves a border 3 units wide on each side.
        scene.Fill("M87 107h40v44h-40Z", Rgb(0x3B3640));
        // The first part makes five upright tally strokes: each runs 9 down, then the pen jumps 4
        // right and 9 up, giving x 93, 97, 101, 105 and 109. Two level strokes follow below,
        // ending at x 119 and 109, still inside the panel.
        scene.Line("M93 114v9m4-9v9m4-9v9m4-9v9m4-9v9M93 132h26M93 140h16", Rgb(0xF1E8D4), 1);
        // The legs start at the lower edge of the frame, y 154, and spread 5 units outward to
        // reach the ground at y 186.
        scene.Pole("M90 154l-5 32M124 154l5 32", Rgb(0x6B4B34), 2.4f);
        scene.Put("people/dealer", 48, 190, 1.06f);
        scene.Person(Cast.Player, Pose.Think, 160, 190, 1.06f, flip: true);
        scene.Person(Cast.Farmhand, Pose.Hold, 224, 184, 0.98f, flip: true, holds: "things/pike-staff");
    }

    /// <summary>
    /// Keeps the tent row of Tourney but cannot call it, since Daylight would paint the wrong sky.
    /// The haze on the tents uses the same grey as the middle sky colour, so they sink into the
    /// rain.
    /// </summary>
    private static void RainedOff(SceneCanvas scene)
    {
        scene.MeltSnow();
        scene.Sky(Rgb(0x6A7684), Rgb(0x9AA2A4), Rgb(0xB8B8A8));
        scene.Ground(122, Rgb(0x7C8A60));
        scene.Row(["things/tent", "things/tent-blue"], 8, 292, 8, 128, 0.44f, haze: Rgb(0x9AA2A4, 130));
        scene.Put("things/covered-wagon", 60, 180, 1);
        // The puddle is laid down before the knights, whose bases are at the same y of 186, so
        // they stand in it and are not covered by it.
        scene.Blot(180, 186, 50, 5, Rgb(0xA8C0CC, 200), 1);
        scene.Put("people/knight", 160, 186, 1);
        scene.Put("people/knight-red", 226, 186, 1, flip: true);
        scene.Shade(Rgb(0xC4CCD8));
        // Rain follows Shade, so the drops keep their pale colour and fall in front of the people
        // and the wagon.
        scene.Rain(260, 0.25f, Rgb(0xE0E8F0, 150));
    }

    private static void EatenList(SceneCanvas scene)
    {
        Tourney(scene);
        scene.Put("things/board", 130, 190, 1);
        // The goat's base is 40 units above that of the board and nearly at the same x, which puts
        // it on top; it has no shadow because it does not touch the ground.
        scene.Put("people/goat-with-list", 132, 150, 1.05f, hasShadow: false);
        scene.Person(Cast.Envoy, Pose.Weep, 204, 190, 1.06f, flip: true);
        scene.Put("people/knight", 30, 186, 0.96f);
        scene.Put("people/knight-red", 262, 186, 0.96f, flip: true);
    }

    /// <summary>
    /// Uses Tourney because the stand is wanted larger and nearer than the one TiltYard gives, at
    /// scale 1.1 instead of 0.74.
    /// </summary>
    private static void GreenRibbon(SceneCanvas scene)
    {
        Tourney(scene);
        scene.Put("things/grandstand", 150, 152, 1.1f);
        // The ribbon hangs from the stand in two bends, from (146,122) through (152,140) to
        // (162,162). The t command mirrors the previous control point, so the second bend swings
        // the other way without a point of its own.
        scene.Pole("M146 122q16 6 6 18t10 22", Rgb(0x58B068), 3);
        scene.Put("people/knight", 52, 190, 1);
        scene.Put("people/knight-red", 226, 190, 1, flip: true);
        scene.Put("people/knight-old", 270, 190, 0.98f, flip: true);
    }

    private static void OldKnight(SceneCanvas scene)
    {
        TiltYard(scene);
        scene.Put("people/horse-grey", 84, 186, 0.9f);
        scene.Put("things/stool", 140, 190, 1);
        scene.Put("people/knight-old", 170, 190, 1.06f);
        scene.Put("people/squire", 240, 190, 1.02f, flip: true);
    }

    /// <summary>
    /// Shares its barrier, herald, squire and horse, place for place, with OwnName; only the figure
    /// in the middle differs, being a knight image here and Cast.Player there. Keep the two in step
    /// when moving the staging.
    /// </summary>
    private static void OwnTurn(SceneCanvas scene)
    {
        TiltYard(scene);
        scene.Put("things/barrier", 150, 160, 0.5f);
        scene.Put("people/herald", 44, 188, 1);
        scene.Put("people/knight-bare", 128, 190, 1.08f);
        scene.Put("people/squire", 184, 190, 1.02f, flip: true);
        scene.Put("things/standing-horse", 256, 186, 0.82f, flip: true);
    }

    private static void OwnName(SceneCanvas scene)
    {
        TiltYard(scene);
        scene.Put("things/barrier", 150, 160, 0.5f);
        scene.Put("people/herald", 44, 188, 1);
        scene.Person(Cast.Player, Pose.Shrug, 122, 190, 1.08f, flip: true);
        scene.Put("people/squire", 184, 190, 1.02f, flip: true);
        scene.Put("things/standing-horse", 256, 186, 0.82f, flip: true);
    }

    /// <summary>
    /// Order makes the depth: the rival jouster at y 166, then the barrier at 172, then the loose
    /// horse at 190, so the barrier lies between the two.
    /// </summary>
    private static void RiderlessHorse(SceneCanvas scene)
    {
        Tourney(scene);
        scene.Put("people/jouster-blue", 246, 166, 0.62f, flip: true);
        scene.Put("things/barrier", 150, 172, 0.9f);
        scene.Put("people/horse", 136, 190, 0.76f);
        scene.Put("people/knight-fallen", 44, 190, 1);
    }

    private static void Splinter(SceneCanvas scene)
    {
        TiltYard(scene);
        scene.Put("things/standing-horse", 46, 176, 0.74f);
        scene.Put("people/knight-fallen", 130, 190, 1.14f);
        // Two lance fragments lie on either side of the fallen knight at x 130: one from (100,186)
        // to (80,188), the other from (176,190) to (192,185).
        scene.Line("M100 186l-20 2M176 190l16-5", Rgb(0xF1E8D4), 1.6f);
        scene.Person(Cast.Physician, Pose.Work, 200, 190, 1.04f, flip: true);
        // Play takes a ScenePart with a fixed image, so the player's part is filled by a knight in
        // armour where other scenes use Cast.Player.
        scene.Play(ScenePart.Player, "people/knight-bare", 256, 190, 1.04f, flip: true);
    }

    /// <summary>
    /// Repeats the tent row with an evening sky and a matching haze, as Tourney would bring in
    /// daylight.
    /// </summary>
    private static void FallenKnight(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x6C6A8C), Rgb(0xC8A098), Rgb(0xE8C090));
        scene.Ground(122, Rgb(0x84885C));
        scene.Row(["things/tent", "things/tent-blue"], 8, 292, 8, 128, 0.44f, haze: Rgb(0xA8908C, 130));
        scene.Put("things/bench", 140, 186, 1.3f);
        // The cloth spans x 78 to 200 and ends at y 173, above the base of the bench at 186, so
        // the feet of the bench stay visible below it. The helmet follows, with its base at y 146,
        // to rest on the upper edge.
        scene.Shape("M80 158q4-14 18-11q8-6 24-4q40 2 62 4q8-10 12 0l4 26H78Z", Rgb(0x9C3B3E));
        scene.Put("things/helm-blue", 132, 146, 0.9f, hasShadow: false);
        scene.PutAslant("things/pike-staff", 60, 186, 0.9f, -8);
        scene.Person(Cast.Farmhand, Pose.Weep, 228, 190, 1.04f, flip: true);
        scene.Person(Cast.Player, Pose.Rest.Sad, 270, 188, 1.04f, flip: true);
        scene.Shade(Rgb(0xD8C8D0));
    }

    /// <summary>
    /// Backdrop for the practice scenes, and also for the children's scenes ChildrensCouncil,
    /// ChildJudge and PromisedHorse, so a change made for a joust alters those too. The castle
    /// comes before Ground, which hides its foot at y 124 below the ground line of 122.
    /// </summary>
    private static void PracticeYard(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Put("things/castle", 236, 124, 0.44f, haze: Distance, hasShadow: false);
        scene.Ground(122, Rgb(0xA8AC6C));
        scene.Row(["things/fence"], 30, 270, 4, 136, 0.9f, haze: Distance);
    }

    private static void Quintain(SceneCanvas scene)
    {
        PracticeYard(scene);
        scene.Put("things/washing", 66, 166, 1);
        scene.Put("people/laundress", 26, 190, 0.96f);
        scene.Put("people/knight", 156, 190, 1.04f);
        scene.Put("things/quintain", 238, 188, 1.1f);
    }

    private static void RuinedGreen(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(122, Rgb(0xA0A060));
        scene.Row(["things/house-straw", "things/house"], 24, 130, 3, 130, 0.6f, haze: Distance);
        scene.Blot(150, 168, 70, 9, Rgb(0x6A4E30, 200), 3);
        scene.PutAslant("things/cart", 128, 178, 0.66f, 14);
        scene.Put("things/quintain", 206, 156, 0.7f);
        // Three hollows in the turf, centred on (104,186), (182,184) and (150,150), the farthest
        // being the smallest. A single arc that ends where it starts draws nothing, so each
        // ellipse is made of two half arcs, out and back.
        scene.Fill(
            "M90 186a14 3 0 1 0 28 0a14 3 0 1 0 -28 0ZM170 184a12 3 0 1 0 24 0a12 3 0 1 0 -24 0ZM140 150a10 2 0 1 0 20 0a10 2 0 1 0 -20 0Z",
            Rgb(0x4A3826));
        scene.Put("people/carter", 34, 190, 1.02f);
        scene.Put("people/greybeard", 70, 188, 1);
        scene.Put("people/knight", 262, 190, 1.02f, flip: true);
    }

    /// <summary>
    /// The player is placed before the fence, base 160 against 166, and so watches from behind it.
    /// The two lads are larger and nearer at y 188, which keeps them the heart of the picture.
    /// </summary>
    private static void BroomJoust(SceneCanvas scene)
    {
        PracticeYard(scene);
        scene.Person(Cast.Player, Pose.Folded.Glad, 264, 160, 0.84f, flip: true);
        scene.Put("things/fence", 256, 166, 1);
        scene.Put("people/lad-broom", 74, 188, 1.4f);
        scene.Put("people/lad-pot", 186, 188, 1.4f, flip: true);
        scene.Person(Cast.Girl, Pose.Cheer.Glad, 130, 162, 1);
        scene.Put("things/hen", 22, 190, 0.7f);
    }

    /// <summary>
    /// Backdrop for the scenes at the farm paddock. House and oaks come before Ground, which covers
    /// their feet at y 126 and 128; the sheep at 138 come before the hurdles at 148, so the hurdles
    /// fence them in.
    /// </summary>
    private static void Paddock(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Put("things/house", 44, 126, 0.62f, haze: Distance);
        scene.Row(["things/oak"], 130, 290, 4, 128, 0.44f, haze: Distance);
        scene.Ground(124, Rgb(0x9CAC68));
        scene.Row(["things/sheep"], 110, 270, 4, 138, 0.4f, flip: true, haze: Distance);
        scene.Row(["things/hurdle"], 22, 278, 6, 148, 0.7f, haze: Distance);
    }

    private static void PaddockJoust(SceneCanvas scene)
    {
        Paddock(scene);
        scene.Put("people/horse-grey", 40, 184, 0.8f);
        scene.Put("things/standing-horse", 266, 184, 0.8f, flip: true);
        // The aunt's base at y 170 puts her behind the two fighters at 191, and her x of 150 lies
        // in the gap between them.
        scene.Put("people/aunt", 150, 170, 0.86f);
        scene.Play(ScenePart.Player, "people/knight-bare", 98, 191, 1.02f);
        scene.Put("people/knight-old", 208, 191, 1.02f, flip: true);
    }

    private static void PlaitAndHelmet(SceneCanvas scene)
    {
        Paddock(scene);
        scene.Put("people/knight-fallen", 250, 190, 0.96f, flip: true);
        scene.Put("people/horse-grey", 206, 172, 0.7f, flip: true);
        scene.Play(ScenePart.Player, "people/knight-bare", 60, 190, 1.04f);
        scene.Put("people/knight-plait", 148, 190, 1.1f);
    }

    private static void StuckHelmet(SceneCanvas scene)
    {
        Paddock(scene);
        scene.Put("things/anvil-block", 60, 190, 1);
        scene.Put("people/smith", 114, 190, 1.1f);
        scene.Put("people/knight-stuck", 172, 190, 1.16f, flip: true);
        scene.Person(Cast.Player, Pose.Think, 244, 190, 1.04f, flip: true);
    }

    private static void LameHorse(SceneCanvas scene)
    {
        Paddock(scene);
        scene.Put("people/horse-grey", 124, 188, 1.05f);
        // The pale patch covers x 140 to 148 and y 168 to 178, placed to fit the horse at
        // (124,188) with scale 1.05. It follows the horse to show on it and must move with it.
        scene.Shape("M140 168h8v10h-8Z", Rgb(0xF1E8D4));
        scene.Person(Cast.Gaffer, Pose.Work.Kneeling.Sad, 184, 190, 1.04f, flip: true);
        scene.Play(ScenePart.Player, "people/knight-bare", 252, 190, 1.04f, flip: true);
    }

    private static void HorseDealer(SceneCanvas scene)
    {
        PracticeYard(scene);
        scene.Put("things/standing-horse", 86, 188, 0.96f);
        scene.Put("people/horse-grey", 254, 160, 0.66f, flip: true, haze: Distance);
        scene.Put("people/dealer", 182, 190, 1.06f, flip: true);
        scene.Play(ScenePart.Player, "people/knight-bare", 24, 190, 1);
    }

    /// <summary>
    /// The banner is drawn from paths, as its torn shape has to match the scrap near the horse.
    /// Both use the same green, which is what ties the loss to the culprit.
    /// </summary>
    private static void EatenBanner(SceneCanvas scene)
    {
        PracticeYard(scene);
        scene.Put("things/barn", 44, 156, 0.8f);
        scene.Pole("M196 188V66M196 72h-34", Rgb(0x9B7148), 2.4f);
        // From a straight top at y 73 the lower edge jumps between y 79 and 92, which gives the
        // bitten outline. It hangs just under the crossbar, which runs from x 196 back to 162 at y
        // 72.
        scene.Shape("M164 73h30v16l-6-5l-5 8l-6-10l-6 6l-7-9Z", Rgb(0x54795A));
        scene.Put("things/standing-horse", 116, 188, 0.96f);
        scene.Line("M170 106q4 10-1 18", Rgb(0xDDAE50), 1.4f);
        scene.Shape("M166 102l9 2l-2 9l-6-3Z", Rgb(0x54795A));
        scene.Person(Cast.Dame, Pose.Weep, 232, 190, 1.04f, flip: true);
        scene.Person(Cast.Player, Pose.Shrug, 274, 190, 1.04f, flip: true);
    }

    private static void HorseAtBridge(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(120, Rgb(0x9CAC68));
        scene.Water(150, Rgb(0x6E9AA0), 0.5f);
        scene.Put("things/stone-bridge", 250, 190, 0.9f, hasShadow: false);
        // The near bank covers the water on the left so that wagon and horse have ground to stand
        // on. It starts at x -4 and runs down to y 204 so that no strip of water shows at the
        // picture's edge. Its colour passes through scene.Land, unlike the plain colours of the
        // other shapes.
        scene.Shape("M-4 146Q80 142 140 152L150 204H-4Z", scene.Land(Rgb(0xA8A468)));
        scene.Put("things/covered-wagon", 30, 156, 0.6f);
        scene.Put("people/horse-sitting", 92, 186, 0.86f);
        // The rope sags: halfway along, the curve is at y 109, where a straight line from (122,98)
        // to (170,110) would be at 104. Its ends are set for the horse and the guard.
        scene.Pole("M122 98Q146 114 170 110", Rgb(0xC9AC7C), 0.9f);
        scene.Person(Cast.Guard, Pose.Pull, 186, 150, 0.8f, flip: true);
    }

    private static void DeadHorse(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xA08C70), Rgb(0x8A7450), 138);
        scene.Put("things/haystack", 40, 150, 0.9f);
        scene.Put("things/fence", 250, 150, 1);
        scene.Put("things/straw", 130, 190, 1.3f, hasShadow: false);
        scene.Put("people/horse-lying", 126, 186, 1.15f);
        scene.Person(Cast.Farmhand, Pose.Weep.Kneeling, 226, 190, 1.06f, flip: true);
        scene.Put("motifs/lantern", 272, 190, 0.24f);
        scene.Shade(Rgb(0xB8B0C8));
        // The light stands over the lantern at x 272, 14 units above its base, and comes after the
        // cool tint so that it stays warm.
        scene.Glow(270, 176, 110, Rgb(0xFFC878, 130));
    }

    private static void WeatherShoulder(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 180, 108, 0.8f, hasShadow: false);
        scene.Put("things/four-poster", 60, 176, 0.94f);
        scene.Play(ScenePart.Player, "people/sit-shirt", 116, 190, 1.1f);
        scene.Put("people/carter", 198, 190, 1.04f, flip: true);
        scene.Put("people/greybeard", 240, 188, 1.02f, flip: true);
        scene.Person(Cast.Peasant, Pose.Think, 278, 190, 1.02f, flip: true);
    }

    /// <summary>
    /// Gate and door have their base at y 160 and are followed by Ground at 158, which covers their
    /// lowest 2 units. Glove and parchment come later still, both at x 150, and lie on the door
    /// without shadows.
    /// </summary>
    private static void NailedGlove(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x4A5480), Rgb(0xB890A0), Rgb(0xF4C890));
        scene.Put("things/town-gate", 150, 160, 1.1f, hasShadow: false);
        scene.Put("things/door", 150, 160, 0.8f, hasShadow: false);
        scene.Ground(158, Rgb(0x8A8460), hasGrass: false);
        scene.Put("motifs/glove", 150, 118, 0.2f, hasShadow: false);
        scene.Put("things/parchment", 150, 136, 0.8f, hasShadow: false);
        scene.Person(Cast.Guard, Pose.Hold, 90, 190, 1, holds: "things/pike-staff");
        scene.Person(Cast.Player, Pose.Think, 214, 190, 1.02f, flip: true);
        scene.Shade(Rgb(0xD0C4D8));
        scene.Glow(150, 128, 44, Rgb(0xFFE0A0, 110));
    }

    /// <summary>
    /// Backdrop for the village games. As in Paddock, the far row precedes Ground so that its feet
    /// at y 128 vanish below the line at 124.
    /// </summary>
    private static void Common(SceneCanvas scene)
    {
        scene.MeltSnow();
        Daylight(scene);
        scene.Row(["things/house-straw", "things/oak", "things/house"], 14, 290, 6, 128, 0.5f, haze: Distance);
        scene.Ground(124, Rgb(0xA0B068));
        scene.Put("things/bunting", 70, 66, 1, hasShadow: false);
        scene.Put("things/bunting", 230, 66, 1, hasShadow: false);
    }

    private static void HamOnPole(SceneCanvas scene)
    {
        Common(scene);
        scene.Put("things/ham-pole", 150, 180, 1.1f);
        // The crowds cover x 22 to 104 and 212 to 284, leaving the middle free for the pole at
        // 150; the right one is mirrored to face it.
        scene.Crowd(Cast.Villagers, Pose.Point.Up, 22, 104, 4, 186, 0.92f);
        scene.Crowd(Cast.Villagers, Pose.Cheer.Up, 212, 284, 3, 186, 0.92f, flip: true);
        scene.Put("things/sitting-dog", 176, 190, 0.56f, flip: true);
    }

    private static void WrestlingRing(SceneCanvas scene)
    {
        Common(scene);
        scene.Crowd(Cast.Villagers, Pose.Cheer.Glad, 14, 286, 9, 152, 0.62f, haze: Distance);
        // The sand is an ellipse from x 40 to 260 and y 166 to 194, made of two half arcs. It
        // comes after the spectators at y 152 and before the wrestlers, who must stand on it.
        scene.Fill("M40 180a110 14 0 1 0 220 0a110 14 0 1 0 -220 0Z", Rgb(0xD6BE8A));
        scene.Person(Cast.Farmhand, Pose.Rest.Lying, 66, 184, 0.84f);
        scene.Put("people/wrestler", 150, 188, 1.2f);
        scene.Person(Cast.Player, Pose.Shrug.Back, 232, 188, 1.06f, flip: true);
    }

    private static void GreasedGoose(SceneCanvas scene)
    {
        Common(scene);
        scene.Put("people/chaser", 38, 184, 0.96f);
        scene.Person(Cast.Peasant, Pose.Point.Running.Angry, 96, 188, 1);
        scene.Put("pets/goose", 176, 188, 0.4f);
        scene.Put("people/lass", 232, 188, 1.3f, flip: true);
        // A red disc of radius 3.2 centred on (214,138), set by hand to suit the lass at (232,188)
        // with scale 1.3. Moving or resizing her leaves it behind.
        scene.Shape("M210.8 138a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0 -6.4 0Z", Rgb(0xB8322D));
    }

    private static void ArcheryPrize(SceneCanvas scene)
    {
        Common(scene);
        scene.Put("motifs/target", 266, 170, 0.56f);
        scene.Put("people/archer", 112, 190, 1.12f);
        scene.Put("people/huntsman", 42, 188, 1.02f);
        scene.Crowd(Cast.Villagers, Pose.Cheer.Glad, 176, 222, 3, 150, 0.58f, haze: Distance);
    }

    private static void TugOfWar(SceneCanvas scene)
    {
        Common(scene);
        scene.Put("things/brook", 146, 204, 0.98f, hasShadow: false);
        scene.Put("people/ox", 266, 166, 0.6f);
        scene.Put("things/bush", 272, 180, 0.7f);
        // The rope precedes the pullers so that their hands close over it. It dips slightly at
        // (150,144), above the brook, and the teams stand mirrored on both sides. The bush
        // likewise follows the ox to hide part of it.
        scene.Pole("M50 141L150 144L244 138", Rgb(0xC9AC7C), 1.4f);
        scene.Put("people/puller", 44, 188, 0.98f);
        scene.Put("people/puller-green", 100, 190, 0.98f);
        scene.Put("people/puller-green", 196, 188, 0.98f, flip: true);
        scene.Put("people/puller", 236, 188, 0.98f, flip: true);
    }
}
