/*
 * Paints scenes of travel onto the SceneCanvas passed in; the methods return nothing and share no
 * fields, so the canvas carries the whole result. A scene starts from a backdrop, adds scenery and
 * figures, and mostly leaves tint, glow and rain to the end. Call order is depth: what is put
 * later covers what is already there, so swapping two calls can hide a figure or bring a foot out
 * of the ground. Highway and Sands are themselves backdrops for other scenes here, and a change to
 * either moves the footing under those scenes. Coordinates run about 300 across and 200 down, y
 * grows downward, and a larger y with a larger scale reads as nearer.
 */
namespace Veyrand.Game.Art;

/// <content>The court on the road, envoys, caravans and visits.</content>
public static partial class EventScenes
{
    /// <summary>
    /// Backdrop for RoyalProgress, BaggageTrain, TreeJudgement, NewTower, BirthInWagon and
    /// OxenRansom. Their near figures stand at about y 182 to 191, which is on the road drawn here,
    /// so moving the road leaves them beside it.
    /// </summary>
    private static void Highway(SceneCanvas scene)
    {
        Daylight(scene);
        // Seven places are filled from three names, so pictures repeat along the row. The trees
        // stand at 126 and the ground starts at 124 afterwards, which buries the lowest two units
        // of the trunks; drawn the other way round they would stand on top of the grass.
        scene.Row(["things/oak", "things/pine", "things/oak"], 10, 290, 7, 126, 0.4f, haze: Distance);
        scene.Ground(124, Rgb(0x9CAC68));
        // The road is a closed band between two shallow curves. At x 150 its upper edge is
        // 0.25*164 + 0.5*152 + 0.25*160 = 157 and its lower edge 192.5. It runs from -4 to 304 so
        // that no gap shows at either side.
        scene.Fill("M-4 164Q150 152 304 160V196Q150 188 -4 198Z", scene.Trodden(Rgb(0xD9C08E)));
    }

    private static void RoyalProgress(SceneCanvas scene)
    {
        Highway(scene);
        scene.Put("things/castle", 36, 126, 0.36f, haze: Distance, hasShadow: false);
        scene.Put("things/covered-wagon", 44, 174, 0.8f);
        scene.Person(Cast.Guard, Pose.Hold.Walking, 84, 182, 0.86f);
        scene.Put("things/banner-lion", 114, 182, 0.78f);
        // The king is a ready-made picture, not a Cast figure, so Play is used to say which part
        // he takes. Put has no argument for a part, and would make him mere scenery like the
        // herald.
        scene.Play(ScenePart.Player, "people/rider-king", 166, 188, 0.82f);
        scene.Put("people/herald", 262, 188, 0.96f);
    }

    private static void BaggageTrain(SceneCanvas scene)
    {
        Highway(scene);
        scene.Put("things/castle", 250, 126, 0.4f, haze: Distance, hasShadow: false);
        scene.Put("things/covered-wagon", 224, 164, 0.66f);
        scene.Put("people/ox", 284, 164, 0.44f);
        // Tub and chest have to come before the cart at 188: it then covers their lower edges and
        // they look loaded on it. They cast no shadow because they do not touch the ground.
        scene.Put("things/tub", 74, 150, 0.8f, hasShadow: false);
        scene.Put("things/chest", 118, 152, 0.5f, hasShadow: false);
        scene.Put("things/cart", 108, 188, 1);
        scene.Put("people/ox", 214, 188, 0.76f);
        scene.Put("people/porter-sack", 22, 190, 0.96f);
        scene.Put("people/hound", 272, 191, 0.42f);
    }

    private static void KeysAtGate(SceneCanvas scene)
    {
        // Called ahead of the backdrop, as in the other scenes here that use it. Keep it first,
        // before anything is drawn.
        scene.MeltSnow();
        BeforeTheGate(scene);
        scene.Play(ScenePart.Player, "people/rider-king", 62, 190, 0.8f);
        scene.Put("people/page-key", 156, 190, 0.96f, flip: true);
        scene.Person(Cast.Scholar, Pose.Talk.Shouting, 208, 188, 1, flip: true, holds: "things/parchment");
        scene.Person(Cast.Girl, Pose.Folded.Sad, 250, 190, 1, flip: true);
        scene.Person(Cast.Boy, Pose.Folded.Sad, 278, 190, 1, flip: true);
        // The grey tint follows the figures so that it reaches them too, and the rain follows the
        // tint so that its streaks keep their own pale colour.
        scene.Shade(Rgb(0xBCC4D4));
        scene.Rain(170, 0.2f, Rgb(0xE0E8F0, 140));
    }

    private static void ShutGate(SceneCanvas scene)
    {
        scene.MeltSnow();
        BeforeTheGate(scene);
        scene.Put("things/door", 190, 146, 0.84f, hasShadow: false);
        // A rope of 64 units, from y 60 down to 124, for the basket put next at the same x of 262.
        // The basket's foot is at 140, so its top meets the rope end; move both together.
        scene.Line("M262 60V124", Rgb(0x3A2516), 0.8f);
        scene.Put("things/basket", 262, 140, 0.9f, hasShadow: false);
        scene.Crowd(Cast.Troops, Pose.Hold, 8, 50, 3, 176, 0.76f);
        scene.Play(ScenePart.Player, "people/rider-king", 100, 190, 0.78f);
        scene.Put("things/log", 224, 191, 0.8f);
        scene.Person(Cast.Captain, Pose.Think, 180, 188, 1);
        scene.Shade(Rgb(0xBCC4D4));
        // A thinner fall than in KeysAtGate: 60 against 170 as the first argument, and an opacity
        // of 110 against 140.
        scene.Rain(60, 0.2f, Rgb(0xE0E8F0, 110));
    }

    private static void TreeJudgement(SceneCanvas scene)
    {
        Highway(scene);
        scene.Put("things/oak", 66, 176, 1.1f);
        scene.Put("things/chair", 66, 188, 1.05f);
        // The sitter comes after the chair and 6 units to its right, so that he covers the seat.
        // PulseDoctor uses the same offset, 62 for the chair and 68 for the player; shift the pair
        // as one.
        scene.Person(Cast.CrownedPlayer, Pose.Think.Seated, 72, 188, 1.05f);
        scene.Person(Cast.Goodwife, Pose.Offer.Kneeling, 146, 190, 1.02f, flip: true);
        scene.Put("people/carter", 196, 188, 1, flip: true);
        scene.Put("people/cow", 258, 160, 0.56f, flip: true, haze: Distance);
    }

    private static void PaintedVillage(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(124, Rgb(0x9CAC68));
        scene.Row(["things/house", "things/house-straw"], 130, 280, 3, 142, 0.86f);
        // Hung across the house fronts, so it follows the row of houses and has no shadow on the
        // ground.
        scene.Put("things/garland", 204, 106, 0.6f, hasShadow: false);
        scene.Play(ScenePart.Player, "people/rider-king", 56, 190, 0.8f);
        scene.Put("people/cow", 176, 186, 0.76f, flip: true);
        scene.Person(Cast.Peasant, Pose.Cheer, 238, 190, 1, flip: true);
        scene.Person(Cast.Goodwife, Pose.Cheer, 278, 190, 0.98f, flip: true);
    }

    private static void LastValley(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Hills(100, 26, Rgb(0x98A4AC), isRugged: true);
        scene.Ground(128, Rgb(0x9CA870));
        scene.Put("things/cavern", 236, 164, 0.8f);
        // Three cheeses stacked in the mouth of the cavern: two below at x 226 and 246, and a
        // smaller one at 236, midway between them and about 14 units higher. They need to follow
        // the cavern, or it would cover them.
        scene.Put("motifs/cheese", 226, 162, 0.2f, hasShadow: false);
        scene.Put("motifs/cheese", 246, 164, 0.2f, hasShadow: false);
        scene.Put("motifs/cheese", 236, 149, 0.18f, hasShadow: false);
        scene.Put("things/house-straw", 130, 136, 0.5f, haze: Distance);
        scene.Person(Cast.CrownedPlayer, Pose.Think, 70, 190, 1.04f);
        scene.Put("people/greybeard", 150, 190, 1.02f, flip: true);
        scene.Person(Cast.Goodwife, Pose.Offer.Glad, 196, 190, 1, flip: true, holds: "motifs/cheese");
    }

    private static void NewTower(SceneCanvas scene)
    {
        Highway(scene);
        scene.Put("things/keep", 216, 174, 1.02f);
        // Both garlands share x 216 with the keep and are drawn over its wall at two heights. If
        // the keep moves, they must move with it.
        scene.Put("things/garland", 216, 96, 0.66f, hasShadow: false);
        scene.Put("things/garland", 216, 130, 0.62f, hasShadow: false);
        scene.Put("motifs/dove", 258, 70, 0.15f, hasShadow: false);
        scene.Person(Cast.CrownedPlayer, Pose.Point.Up, 72, 190, 1.04f);
        scene.Person(Cast.Baron.AsOther, Pose.Shrug.Glad, 150, 190, 1.04f, flip: true);
        scene.Person(Cast.Duke, Pose.Think, 26, 186, 0.98f);
    }

    private static void SacksOfPetitions(SceneCanvas scene)
    {
        Yard(scene);
        scene.Put("things/covered-wagon", 50, 176, 0.9f);
        scene.Row(["things/letter-sack"], 108, 176, 3, 188, 1.1f);
        scene.Put("things/papers", 84, 191, 1, hasShadow: false);
        scene.Put("people/steward", 222, 190, 1.02f, flip: true);
        scene.Person(Cast.CrownedPlayer, Pose.Think, 268, 190, 1.04f, flip: true);
    }

    private static void FelledWood(SceneCanvas scene)
    {
        Daylight(scene);
        // Put before the ground, unlike the castles in the Highway scenes: its foot at 128 lies
        // below the ground line at 124, so the last four units are covered.
        scene.Put("things/castle", 70, 128, 0.5f, haze: Distance, hasShadow: false);
        scene.Ground(124, Rgb(0xA0A468));
        scene.Row(["things/stump"], 150, 290, 5, 146, 0.6f);
        scene.Put("things/covered-wagon", 30, 150, 0.5f);
        // The last argument tilts the picture, here by 30, which turns the ordinary standing oak
        // into one that is falling.
        scene.PutAslant("things/oak", 262, 176, 0.7f, 30);
        scene.Person(Cast.Peasant, Pose.Raise, 206, 178, 0.86f, holds: "things/hatchet");
        scene.Person(Cast.CrownedPlayer, Pose.Talk.Glad, 76, 190, 1.04f);
        scene.Person(Cast.Baron.AsOther, Pose.Shrug.Sad, 136, 190, 1.04f, flip: true);
        scene.Put("things/woodpile", 196, 192, 0.7f);
    }

    /// <summary>
    /// The ford is painted in two layers so that wagon and clerk can stand in it. The far water
    /// goes down first, then the two of them, then a second sheet of water over their lower parts,
    /// and last the papers that float on top.
    /// </summary>
    private static void WagonInFord(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(120, Rgb(0x9CAC68));
        // The dukes stand at 136, just above the water line at 140, so the water drawn after them
        // leaves them dry on the far bank.
        scene.Crowd(Cast.Dukes, Pose.Folded.Glad, 190, 284, 4, 136, 0.62f, flip: true);
        scene.Water(140, Rgb(0x6E9AA0), 0.6f);
        scene.PutAslant("things/covered-wagon", 76, 186, 1.1f, 22);
        scene.Person(Cast.Clerk, Pose.Cheer.Shouting, 180, 206, 1);
        // This sheet covers y 168 to 208. The clerk's feet at 206 are thus 38 units under and the
        // wagon's foot at 186 is 18 under. An opacity of 235 out of 255 lets the sunken parts show
        // faintly; drawn any earlier, it would leave both standing on the surface.
        scene.Fill("M-4 168h310v40h-310Z", Rgb(0x6E9AA0, 235));
        scene.Waves(168, 200, Rgb(0x6E9AA0));
        scene.Put("things/papers", 134, 180, 1.1f, hasShadow: false);
        scene.Put("things/papers", 226, 176, 1, hasShadow: false);
        scene.Put("things/papers", 262, 188, 1.2f, hasShadow: false);
        // A wavering dark blue thread from (146,181) by (176,183) to (206,187), drifting between
        // the floating papers. It comes after the waves so that they do not cover it.
        scene.Line("M146 181q14 4 30 2t30 4", Rgb(0x34487A), 1);
    }

    private static void HarbingersChalk(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(140, Rgb(0xB8A880), hasGrass: false);
        scene.Row(["things/house", "things/house-tall"], 36, 270, 4, 156, 1.05f);
        // Two crosses, 8 wide and 10 high, centred on x 26 and 182. Four houses spread evenly from
        // 36 to 270 stand at 36, 114, 192 and 270, so the marks sit 10 left of the first and the
        // third. Changing the row means changing this path.
        scene.Line("M22 134l8 10m0-10l-8 10M178 134l8 10m0-10l-8 10", Rgb(0xF1E8D4), 1.2f);
        scene.Person(Cast.Envoy, Pose.Point, 72, 190, 1, flip: true);
        scene.Person(Cast.Baron.AsOther, Pose.Proud.Angry, 122, 190, 1.02f, flip: true);
        scene.Put("things/sitting-dog", 186, 172, 0.56f);
        scene.Person(Cast.Physician, Pose.Think.OnGround, 244, 190, 1, flip: true);
        scene.Put("things/sack", 284, 190, 0.9f);
    }

    private static void NightOnMoor(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x1E2648), Rgb(0x46507A), Rgb(0x8A7C90));
        scene.Stars(70, 90);
        scene.Hills(118, 8, Rgb(0x4E5468));
        scene.Ground(128, Rgb(0x6A6650));
        scene.Put("things/covered-wagon", 44, 158, 0.7f);
        scene.Person(Cast.Dame, Pose.Folded.Sad, 40, 190, 0.98f);
        scene.Person(Cast.CrownedPlayer, Pose.Think, 88, 190, 1.02f);
        scene.Put("motifs/lantern", 128, 190, 0.24f);
        scene.Person(Cast.Peasant, Pose.Hold.Glad, 180, 190, 1.02f, flip: true, holds: "things/walking-staff");
        scene.Row(["things/sheep"], 224, 290, 3, 166, 0.6f, flip: true);
        scene.Put("things/sheep", 246, 190, 0.8f, flip: true);
        scene.Shade(Rgb(0xA8ACD0));
        // Centred on the lantern's x of 128 and 16 units above its foot. It comes after the shade
        // so that the warm light is not dulled by the blue tint.
        scene.Glow(128, 174, 100, Rgb(0xFFB860, 170));
    }

    private static void BirthInWagon(SceneCanvas scene)
    {
        Highway(scene);
        scene.Put("things/covered-wagon", 14, 168, 0.8f);
        // The near wagon is half as large again as the first (1.2 against 0.8) and stands 14 units
        // lower, which sets the other one back along the road. The mother follows it so that she
        // sits in front of its wheels.
        scene.Put("things/covered-wagon", 130, 182, 1.2f);
        scene.Put("people/mother", 190, 190, 1.02f);
        scene.Person(Cast.Baron.AsOther, Pose.Point.Angry, 262, 190, 1.04f, flip: true);
        scene.Put("things/wash-tub", 96, 192, 0.8f);
    }

    private static void TallySticks(SceneCanvas scene)
    {
        BeforeTheGate(scene);
        scene.Crowd(Cast.Villagers, Pose.Hold, 16, 84, 3, 186, 0.96f);
        scene.Person(Cast.Peasant, Pose.Offer, 130, 190, 1.02f);
        // Three sticks fanned out from one hand: their lower ends lie at x 146 to 150 on y 142,
        // and their tips at 140, 148 and 156. The numbers are fixed to the peasant standing at
        // 130, so he cannot be moved or scaled without them.
        scene.Pole("M150 142l6-24M148 142V118M146 142l-6-23", Rgb(0x6B4B34), 1.2f);
        scene.Put("people/steward", 204, 190, 1.04f, flip: true);
        scene.Put("things/sack", 100, 191, 0.7f);
    }

    private static void EnvoyReturns(SceneCanvas scene)
    {
        BeforeTheGate(scene);
        scene.Put("motifs/camel", 66, 188, 0.96f);
        scene.Put("people/traveller", 156, 190, 1.06f);
        scene.Put("things/sack", 192, 190, 0.6f);
        scene.Person(Cast.Guard, Pose.Hold, 244, 190, 1.04f, flip: true, holds: "things/pike-staff");
    }

    /// <summary>
    /// Desert backdrop for SilentMarket, KhansCarpet and PaperMaker. KeepSeason comes before any
    /// drawing, and the sun goes between sky and hills so that the hills stay in front of it.
    /// </summary>
    private static void Sands(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x9FC0C6), Rgb(0xF0DCB0), Rgb(0xF9D795));
        scene.Orb(240, 66, 12, Rgb(0xFFF6D4));
        scene.Hills(114, 10, Rgb(0xD4B080));
        scene.Ground(126, Rgb(0xDBBC84), hasGrass: false);
    }

    private static void SilentMarket(SceneCanvas scene)
    {
        Sands(scene);
        scene.Put("motifs/camel", 250, 132, 0.36f, flip: true, haze: Distance);
        scene.Put("people/traveller", 214, 132, 0.36f, flip: true, haze: Distance);
        // A cloth lying flat: 110 wide at the back edge (y 170) and 140 at the front (y 190), the
        // widening giving the perspective. Silk and chest stand at 184, inside it, and have to be
        // drawn after it.
        scene.Shape("M130 170h110l16 20H116Z", Rgb(0x8E3138));
        scene.Put("motifs/silk", 156, 184, 0.24f, hasShadow: false);
        scene.Put("things/chest", 210, 184, 0.5f, hasShadow: false);
        // Lies over the chest, 14 units above its foot. Here the glow precedes the envoy, so its
        // light does not wash over him.
        scene.Glow(210, 170, 34, Rgb(0xFFF0A0, 130));
        scene.Person(Cast.Envoy, Pose.Offer.Kneeling, 78, 190, 1.06f, holds: "motifs/purse");
    }

    private static void KhansCarpet(SceneCanvas scene)
    {
        Sands(scene);
        scene.Put("things/tent", 240, 168, 1.05f);
        scene.Put("things/tent-blue", 40, 140, 0.5f, haze: Distance);
        scene.Put("motifs/camel", 104, 138, 0.36f, haze: Distance);
        // The carpet is 200 wide at the back and 236 at the front. Khan and kneeling figure, at
        // 184 and 186, fall inside its depth of 168 to 192, while the guard at x 282 stands just
        // beyond its right edge.
        scene.Shape("M60 168h200l16 24H40Z", Rgb(0x8E3138));
        // A border set 4 units inside the back and front edges. It repeats the carpet's shape in
        // its own numbers, so a resized carpet needs a new border.
        scene.Line("M64 172h192l10 16H52Z", Rgb(0xDDAE50), 1.2f);
        scene.Put("people/khan", 214, 184, 1.2f, flip: true);
        scene.Put("people/kowtow", 110, 186, 1.1f);
        scene.Person(Cast.Foe, Pose.Hold, 282, 188, 1, flip: true, holds: "things/pike-staff");
    }

    private static void PaperMaker(SceneCanvas scene)
    {
        Sands(scene);
        scene.Put("things/stall-cloth", 262, 160, 0.76f);
        // The drying line sags from 86 at the posts to 91 in the middle. The posts, drawn next at
        // x 70 and 190, cover its ends.
        scene.Pole("M70 86Q130 96 190 86", Rgb(0xC9AC7C), 0.8f);
        scene.Pole("M70 160V84M190 160V84", Rgb(0x9B7148), 2);
        // Three sheets of 20 by 26 whose tops follow the sag of the line: at their middles, x 94,
        // 130 and 166, it hangs at about 89, 91 and 89. A change to the curve would leave them
        // floating off it.
        scene.Shape("M84 89h20v26h-20ZM120 91h20v26h-20ZM156 89h20v26h-20Z", Rgb(0xFFFAEE));
        scene.Put("things/tub", 140, 190, 0.8f);
        scene.Person(Cast.Hermit, Pose.Work.Kneeling, 100, 188, 1.02f);
        scene.Person(Cast.Envoy, Pose.Think, 36, 190, 1.04f);
        scene.Put("people/merchant", 220, 190, 1.04f, flip: true);
    }

    private static void CricketLetter(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/silk-letter", 150, 104, 1.3f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Think, 64, 190, 1.08f);
        scene.Person(Cast.Cook, Pose.Point.Up, 232, 190, 1.06f, flip: true);
        // The board goes down before the cage, whose foot at 158 rests on the board's top, about
        // 40 units times the scale of 0.9 above 194.
        scene.Put("things/board", 150, 194, 0.9f);
        scene.Put("things/cricket-cage", 150, 158, 1.3f, hasShadow: false);
    }

    private static void PulseDoctor(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 150, 96, 0.7f, hasShadow: false);
        scene.Put("things/chair", 62, 190, 1.1f);
        scene.Person(Cast.Player, Pose.Offer.Seated, 68, 190, 1.1f);
        scene.Put("people/doctor-east", 114, 190, 1.08f, flip: true);
        scene.Put("motifs/herbs", 166, 190, 0.24f);
        scene.Person(Cast.Physician, Pose.Folded.Angry, 214, 188, 1.04f, flip: true);
        scene.Person(Cast.Physician, Pose.Point.Angry, 266, 190, 1.04f, flip: true);
    }

    private static void CaravanGrave(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x7C86A8), Rgb(0xE0B49A), Rgb(0xF9D08A));
        scene.Hills(114, 10, Rgb(0xA89488));
        scene.Ground(126, Rgb(0xB09C70), hasGrass: false);
        scene.Put("things/covered-wagon", 50, 150, 0.6f, haze: Distance);
        scene.Put("people/ox", 104, 150, 0.4f, haze: Distance);
        scene.Put("things/cairn", 150, 186, 1.2f);
        scene.Put("motifs/jug", 186, 190, 0.18f);
        scene.Put("people/carter", 86, 190, 1.04f);
        scene.Person(Cast.Peasant, Pose.Weep, 230, 190, 1.02f, flip: true);
        scene.Shade(Rgb(0xE8D4CC));
    }

    private static void CaravanStargazer(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x1E2648), Rgb(0x56608A), Rgb(0xD8A888));
        scene.Stars(70, 80);
        scene.Hills(116, 8, Rgb(0x6A6880));
        scene.Ground(126, Rgb(0x8C8460), hasGrass: false);
        // Scholar and barrel have raised feet, at 166 and 154, and come before the cart at 190.
        // Its side then hides their lower parts and they ride in it; put after the cart, they
        // would hover in front.
        scene.Person(Cast.Scholar, Pose.Point.Seated.Up, 60, 166, 0.94f);
        scene.Put("things/barrel", 116, 154, 0.7f, hasShadow: false);
        scene.Put("things/cart", 98, 190, 1.05f);
        scene.Put("people/ox", 208, 188, 0.72f);
        scene.Person(Cast.Trader.AsOther, Pose.Shrug, 266, 190, 1.02f, flip: true);
        scene.Shade(Rgb(0xD0C8DC));
        scene.Glow(80, 120, 70, Rgb(0xFFE0A0, 70));
    }

    private static void LeadenCoins(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB09878), Rgb(0x8E7458), 138);
        scene.Put("things/shelf", 40, 146, 0.7f);
        scene.Put("things/brazier", 276, 176, 0.9f);
        scene.Person(Cast.Trader.AsOther, Pose.Weep, 90, 188, 1.08f);
        scene.Person(Cast.Steward, Pose.Raise.Angry, 214, 188, 1.08f, flip: true, holds: "motifs/coin");
        scene.Put("things/board", 152, 194, 0.96f);
        // Haze is used here as a coat of colour, not for distance: grey at 200 out of 255 turns
        // both piles dull. The coin in the steward's hand has none and keeps its own colour, which
        // is the contrast the scene rests on.
        scene.Put("motifs/coins", 136, 156, 0.22f, haze: Rgb(0x8E9098, 200), hasShadow: false);
        scene.Put("motifs/coins", 168, 156, 0.18f, haze: Rgb(0x8E9098, 200), hasShadow: false);
        scene.Put("things/sack", 44, 190, 1);
        scene.Put("things/sack", 20, 191, 0.9f);
    }

    private static void OxenRansom(SceneCanvas scene)
    {
        Highway(scene);
        // Both oxen and the man behind them are small and hazed, so they read as already far off.
        // The large tilted cart and crate in front carry no haze.
        scene.Put("people/ox", 236, 144, 0.44f, haze: Distance);
        scene.Put("people/ox", 280, 142, 0.42f, haze: Distance);
        scene.Person(Cast.Rogue, Pose.Hold.Walking, 196, 144, 0.5f, haze: Distance);
        scene.PutAslant("things/cart", 196, 190, 0.86f, 10);
        scene.Person(Cast.Trader.AsOther, Pose.Offer.Sad, 84, 190, 1.06f, holds: "motifs/letter");
        scene.PutAslant("things/crate", 134, 190, 0.7f, -14);
        scene.Shade(Rgb(0xE4D8D4));
    }

    private static void RansomedBrothers(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x7A8CA0), Rgb(0xC8C8B8), Rgb(0xF0D8A8));
        scene.Water(116, Rgb(0x5E8A98), 0.7f);
        scene.Put("map/ships/galley", 256, 134, 0.8f, hasShadow: false);
        // The near shore comes after water and galley and covers the water's lower part. Its edge
        // passes y 148 at the middle, and it runs down to 204, past the lower rim.
        scene.Shape("M-4 150Q150 140 304 162V204H-4Z", scene.Land(Rgb(0xC4B088)));
        scene.Crowd(Cast.Brothers, Pose.Rest.Sad, 36, 140, 4, 186, 0.98f);
        // Three loops of chain, from x 36 to 71, 106 and 141, each sagging 6 units. They match
        // four men spread evenly from 36 to 140, about 35 apart; another count or spacing in the
        // crowd would unhook the chain.
        scene.Line("M36 146q17 12 35 0q17 12 35 0q17 12 35 0", Rgb(0x5C5A62), 1.4f);
        scene.Person(Cast.Rogue, Pose.Raise, 200, 190, 1.06f, flip: true, holds: "things/drawn-sword");
        scene.Put("things/open-chest", 270, 190, 0.7f);
    }

    private static void RainyDoorstep(SceneCanvas scene)
    {
        scene.MeltSnow();
        scene.Sky(Rgb(0x161C34), Rgb(0x2A3450), Rgb(0x44506A));
        scene.Ground(128, Rgb(0x4E5A48));
        scene.Put("things/cottage-front-lit", 44, 176, 1.04f);
        scene.Put("things/bare-tree", 274, 150, 0.7f);
        scene.Person(Cast.Player, Pose.Raise, 100, 188, 1);
        scene.Put("people/lantern-bearer", 170, 190, 1.02f);
        scene.Play(ScenePart.Other, "people/tipsy", 230, 190, 1.04f);
        scene.Shade(Rgb(0xA0A8CC));
        // The light lies 24 units to the right of the lantern-bearer at 170. EarlyWaking flips the
        // same picture at 196 and puts the light at 172, 24 to the left. Flipping a figure thus
        // means moving its glow to the other side.
        scene.Glow(194, 140, 70, Rgb(0xFFB860, 170));
        scene.Glow(70, 140, 70, Rgb(0xFFB860, 170));
        scene.Rain(200, 0.2f, Rgb(0xC8D4E8, 120));
    }

    private static void LadderAtNight(SceneCanvas scene)
    {
        NightWood(scene);
        scene.Put("things/barn", 190, 176, 1.25f);
        scene.PutAslant("things/ladder", 150, 184, 1, 16);
        // His feet at 138 are well above the ground, so he must follow the ladder to be seen
        // standing on its rungs. The glow at x 186 is 18 to his right, which is the usual 24 times
        // his scale of 0.76.
        scene.Person(Cast.Rogue, Pose.Raise, 168, 138, 0.76f, holds: "motifs/lantern");
        scene.Put("people/gardener", 104, 190, 1.02f);
        scene.Person(Cast.Player, Pose.Folded.Glad, 48, 190, 1.02f);
        scene.Shade(Rgb(0xA8B0D4));
        scene.Glow(186, 78, 60, Rgb(0xFFB860, 170));
    }

    private static void GatehouseRoof(SceneCanvas scene)
    {
        Dusk(scene);
        // The gate comes before the ground, whose line at 154 covers the last two units of its
        // foot at 156.
        scene.Put("things/town-gate", 170, 156, 1.16f, hasShadow: false);
        scene.Ground(154, Rgb(0x948868), hasGrass: false);
        scene.Put("things/standing-horse", 60, 190, 0.9f);
        scene.Person(Cast.Player, Pose.Rest.Up, 122, 190, 1.02f);
        scene.Person(Cast.Duke.AsOther, Pose.Raise.Up, 232, 190, 1.06f, flip: true, holds: "motifs/lantern");
        scene.PutAslant("things/log", 272, 186, 0.5f, -12);
        // Two small slanted slabs lying on the ground, the left one about 18 units across and the
        // right one 12.
        scene.Shape("M160 184l14-3l4 6l-14 3ZM184 176l10 1l-2 5l-10-1Z", Rgb(0x6A7684));
        scene.Shade(Rgb(0xCCC4DC));
        scene.Glow(208, 110, 70, Rgb(0xFFB860, 170));
    }

    private static void EarlyWaking(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xA8957C), Rgb(0x8A7056), 138);
        // The dark blue haze turns the ordinary window into one with night behind it, before the
        // shade dims the whole room.
        scene.Put("things/casement", 250, 108, 0.8f, haze: Rgb(0x2A3450, 150), hasShadow: false);
        scene.Put("things/four-poster", 76, 186, 1.1f);
        scene.Person(Cast.Sleeper.AsPlayer, Pose.Think.OnGround.Asleep, 66, 154, 0.9f);
        // Drawn over the sleeper, who lies on the bed at 154; without this order the figure would
        // lie on top of the bedding.
        scene.Put("things/blanket", 98, 162, 0.9f, hasShadow: false);
        scene.Play(ScenePart.Other, "people/lantern-bearer", 196, 190, 1.1f, flip: true);
        scene.Put("motifs/boot", 234, 190, 0.2f);
        scene.Put("motifs/boot", 252, 190, 0.2f);
        scene.Shade(Rgb(0x9C9CC0));
        scene.Glow(172, 136, 100, Rgb(0xFFB860, 170));
    }

    private static void NewDitch(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Put("things/house", 244, 130, 0.6f, haze: Distance);
        scene.Ground(124, Rgb(0x98A460));
        // The earth cut narrows with distance: 80 wide at y 204 and only 14 at y 130. The water
        // painted over it goes from 44 to about 5, which leaves banks of 20 and 16 at the front.
        // Both paths bend alike and need to be edited together.
        scene.Shape("M226 130h14Q200 160 190 204H110Q160 152 226 130Z", scene.Land(Rgb(0x7A6240)));
        scene.Fill("M230 131h5Q186 160 174 204H130Q170 154 230 131Z", Rgb(0x7FAAB4));
        scene.Put("things/reeds", 272, 186, 1);
        scene.Put("things/spade", 216, 182, 0.8f);
        scene.Person(Cast.Player, Pose.Think, 40, 190, 1.04f);
        scene.Person(Cast.Baron.AsOther, Pose.Point.Glad, 92, 190, 1.06f);
    }

    private static void EnvoySetsSail(SceneCanvas scene)
    {
        Quay(scene);
        scene.Put("map/ships/cog", 244, 146, 1, hasShadow: false);
        scene.Person(Cast.Scholar, Pose.Hold, 150, 190, 1.04f, flip: true, holds: "things/open-book");
        scene.Put("things/book-pile", 124, 191, 1);
        scene.Person(Cast.Youth, Pose.Proud.Glad, 206, 190, 1.04f, flip: true);
        scene.Person(Cast.CrownedPlayer, Pose.Think, 64, 190, 1.06f);
        scene.Put("things/crate", 270, 190, 0.9f);
    }

    private static void FortyPreachers(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Put("things/great-temple", 60, 136, 0.6f, haze: Distance);
        scene.Ground(132, Rgb(0xC4B088), hasGrass: false);
        scene.Put("things/signpost", 264, 168, 0.9f);
        // Five hazed brothers stand for the crowd behind, and only the two walkers in front are
        // drawn large, each with a staff.
        scene.Crowd(Cast.Brothers, Pose.Hold, 130, 236, 5, 160, 0.66f, haze: Distance);
        scene.Put("people/temple-priest", 50, 190, 1.04f);
        scene.Person(Cast.Brother, Pose.Hold.Walking, 136, 190, 1.02f, holds: "things/walking-staff");
        scene.Person(Cast.Priest, Pose.Hold.Walking, 200, 190, 1.02f, holds: "things/walking-staff");
    }
}
