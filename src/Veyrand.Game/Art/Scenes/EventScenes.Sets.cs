/*
 * Lays the scenery that story pictures are built on, painting straight onto the canvas passed in
 * and leaving the foreground for the caller's figures. Work goes from back to front: sky or wall,
 * distant things, ground, then nearer props and light. Some backdrops extend another, as Quay does
 * Shore and Windfall does Overcast, so a change to the base shows in both. Dusk, Moonlit and
 * Overcast paint no ground, and a caller that wants one must add it afterwards. Where MeltSnow or
 * KeepSeason is used, it precedes the first drawing call.
 */
namespace Veyrand.Game.Art;

/// <content>Backdrops that many stories share: rooms whose floor begins at 140, and places under the open sky.</content>
public static partial class EventScenes
{
    private static void StoneRoom(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB0A490), Rgb(0xA08A6C), 140);
        scene.Vault(Rgb(0xBCB09C));
    }

    /// <summary>
    /// The floor starts at 176 instead of 140, leaving a tall wall and a narrow strip of floor.
    /// Doors and furniture placed for the other rooms would float up the wall here, so their feet
    /// need a y of about 176 or more.
    /// </summary>
    private static void Passage(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB0A490), Rgb(0xA08A6C), 176);
    }

    private static void Cellar(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x847A74), Rgb(0x75665A), 140);
        scene.Vault(Rgb(0x90867E));
        // Barrels stand 18 units in from either side, at 18 and 282 of 300, which keeps the middle
        // clear for figures.
        scene.Put("things/barrel", 18, 150, 0.9f);
        scene.Put("things/barrel", 282, 150, 0.9f);
        scene.Put("things/sack", 252, 150, 0.8f);
    }

    private static void Scullery(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xC0A884), Rgb(0xA0805C), 140);
        scene.Put("things/fireplace", 244, 144, 0.95f);
        // Pots, ham and garlic hang on the wall above the floor line at 140, hence no shadow; the
        // sack stands on the floor and keeps its own.
        scene.Put("things/pots", 70, 92, 1, hasShadow: false);
        scene.Put("motifs/ham", 142, 84, 0.24f, hasShadow: false);
        scene.Put("motifs/garlic", 168, 84, 0.22f, hasShadow: false);
        scene.Put("things/sack", 14, 152, 0.9f);
    }

    private static void Sanctuary(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x9C94A4), Rgb(0x968474), 140);
        // The niche is a round arch: sides at 116 and 184 give a width of 68, twice the radius of
        // 34, so its top lies at 82 - 34 = 48. The gold line repeats it 4 units further in, with
        // radius 30 and its top at 52. Changing a width means changing the matching radius.
        scene.Shape("M116 140V82a34 34 0 0 1 68 0V140Z", Rgb(0x4A5478));
        scene.Line("M120 140V82a30 30 0 0 1 60 0V140", Rgb(0xDDAE50), 1.4f);
        scene.Pillar(46, 16, 148, Rgb(0xB4AAB0));
        scene.Pillar(254, 16, 148, Rgb(0xB4AAB0));
        scene.Put("things/hanging-lamp", 86, 86, 0.9f, hasShadow: false);
        scene.Put("things/hanging-lamp", 214, 86, 0.9f, hasShadow: false);
        scene.Steps(150, 76, 138, 2, Rgb(0xB4A69A));
        // Light is added last, over lamps and pillars. Each glow shares its lamp's x and sits 12
        // units higher, 74 against 86, so lamp and glow must move as a pair.
        scene.Glow(86, 74, 34, Rgb(0xFFC878, 150));
        scene.Glow(214, 74, 34, Rgb(0xFFC878, 150));
    }

    private static void Study(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xBCAA90), Rgb(0x967452), 140);
        scene.Put("things/shelf", 36, 146, 0.76f);
        scene.Put("things/shelf", 264, 146, 0.76f);
        scene.Put("things/casement", 150, 104, 0.8f, hasShadow: false);
    }

    private static void Taproom(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xC09C6C), Rgb(0x94704A), 140);
        Wainscot(scene, Rgb(0x74502E));
        scene.Put("things/barrel", 20, 150, 0.9f);
        // The second barrel is stacked on the first, 39 units higher at the same x, and casts no
        // shadow because it does not touch the floor.
        scene.Put("things/barrel", 20, 111, 0.7f, hasShadow: false);
        scene.Put("things/fireplace", 250, 144, 0.85f);
        scene.Put("motifs/lantern", 110, 74, 0.2f, hasShadow: false);
        scene.Glow(250, 124, 80, Rgb(0xFF9C48, 110));
        scene.Glow(110, 66, 50, Rgb(0xFFC878, 130));
    }

    private static void Stalls(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0x9C7E5A), Rgb(0xA08A5C), 140);
        Wainscot(scene, Rgb(0x74563A));
        scene.Put("things/straw", 40, 152, 0.7f, hasShadow: false);
        scene.Put("things/straw", 250, 154, 0.8f, hasShadow: false);
        scene.Put("things/saddle", 150, 104, 0.7f, hasShadow: false);
        scene.Put("things/pitchfork", 286, 150, 0.8f);
    }

    private static void Bedroom(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 246, 100, 0.8f, hasShadow: false);
        scene.Put("things/four-poster", 92, 186, 1.1f);
    }

    /// <summary>
    /// Paint order puts the sleeper on the bed and the blanket over the sleeper. The positions are
    /// tuned to the four-poster at 92, 186: the body lies at 150, 36 units above the bed's foot.
    /// </summary>
    private static void SomebodyInBed(SceneCanvas scene)
    {
        Bedroom(scene);
        scene.Person(Cast.Sleeper.AsOther, Pose.Rest.Lying.Asleep, 90, 150, 0.95f);
        scene.Put("things/blanket", 108, 158, 1);
    }

    private static void CouncilRoom(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Duke, Pose.Think.Seated, 92, 176, 0.95f);
        scene.Person(Cast.Steward, Pose.Talk.Seated, 126, 176, 0.95f);
        scene.Person(Cast.Dame, Pose.Folded.Seated, 176, 176, 0.95f, flip: true);
        scene.Person(Cast.OldLord, Pose.Rest.Seated, 210, 176, 0.95f, flip: true);
        // The table comes after the four councillors so that it covers their laps and legs; they
        // sit at 176, behind its front at 186. The pairs on either side of x 150 face each other.
        scene.Put("things/long-table", 150, 186, 1);
    }

    private static void Yard(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Put("things/town-gate", 190, 140, 0.8f, haze: Distance, hasShadow: false);
        scene.Put("things/round-tower", 40, 140, 0.74f, haze: Distance, hasShadow: false);
        scene.Put("things/house-straw", 84, 141, 0.7f, haze: Distance, hasShadow: false);
        // The ground is painted after the buildings and starts at 139, a unit or two above their
        // feet at 140 and 141, so it hides their lower edge and they seem to rise from behind it.
        // Their shadows are off, as the ground would cover them.
        scene.Ground(139, Rgb(0xC2AE82), hasGrass: false);
    }

    private static void BeforeTheGate(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Put("things/town-gate", 190, 146, 0.9f, hasShadow: false);
        scene.Put("things/round-tower", 50, 146, 0.74f, hasShadow: false);
        scene.Put("things/oak", 8, 148, 0.56f, hasShadow: false);
        scene.Ground(145, Rgb(0xB8AA7A), hasGrass: false);
    }

    private static void Street(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Put("things/temple", 160, 128, 0.7f, haze: Distance, hasShadow: false);
        // The two rows stop at 110 and resume at 204, leaving a gap in which the temple at 160
        // shows between the houses.
        scene.Row(["things/house-tall", "things/house"], 10, 110, 3, 140, 0.8f, haze: Distance);
        scene.Row(["things/house", "things/house-tall"], 204, 296, 3, 140, 0.8f, haze: Distance);
        scene.Ground(139, Rgb(0xC4AE84), hasGrass: false);
    }

    private static void Hamlet(SceneCanvas scene)
    {
        Daylight(scene);
        // Here the ground comes first, unlike in Yard, so the trees, cottages and fence at 136 to
        // 138 stand visibly on it with their shadows.
        scene.Ground(126, Rgb(0x9AAA68));
        scene.Put("things/oak", 16, 136, 0.6f, haze: Distance);
        scene.Put("things/house-straw", 66, 138, 0.66f, haze: Distance);
        scene.Put("things/fence", 128, 138, 0.5f, haze: Distance);
        scene.Put("things/house-straw", 232, 136, 0.58f, haze: Distance);
        scene.Put("things/oak", 284, 138, 0.54f, haze: Distance);
    }

    private static void Meadow(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Hills(120, 6, Rgb(0x9CB07C));
        scene.Ground(130, Rgb(0x98AA64));
        scene.Put("things/oak", 272, 136, 0.42f, haze: Distance);
        scene.Put("things/bush", 240, 136, 0.3f, haze: Distance);
        scene.Put("things/house-straw", 26, 132, 0.3f, haze: Distance);
    }

    private static void Forest(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x9CB8A8), Rgb(0xD8DCB4), Rgb(0xF0E2B0));
        scene.Row(["things/pine", "things/oak"], 0, 300, 9, 130, 0.56f, haze: Rgb(0xB4C4A0, 140));
        scene.Ground(128, Rgb(0x7E9458));
        // This pair, near the edges at 4 and 296, follows the ground and stands lower and larger
        // than the row behind, which frames the clearing and gives depth.
        scene.Row(["things/oak", "things/pine"], 4, 296, 2, 152, 0.9f);
        scene.Beam(110, 30, 24, 160, 190, 70, Rgb(0xFFF4C0, 60));
    }

    private static void Riverbank(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(116, Rgb(0xA0B074));
        scene.Row(["things/bush", "things/oak", "things/bush"], 10, 290, 7, 122, 0.3f, haze: Distance);
        scene.Water(126, Rgb(0x6C9CAC), 0.6f);
        // The near bank is laid over the water. Its edge starts at 166 on the left and dips to
        // about 178.5 near x 215, so figures meant to stand on dry land need a y of about 179 or
        // more.
        scene.Shape("M-4 166Q70 160 130 174Q220 184 304 172V204H-4Z", scene.Land(Rgb(0x8CA05E)));
        scene.Put("things/reeds", 288, 178, 0.9f, hasShadow: false);
    }

    private static void Shore(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x8FB4C4), Rgb(0xDCDEC6), Rgb(0xF5E3B8));
        scene.Clouds(4, 48, 78, Rgb(0xFFFAEA, 190));
        scene.Water(112, Rgb(0x5C94A4));
        scene.Fill("M-4 146Q80 138 160 148T304 144V204H-4Z", Rgb(0xE8F0E4));
        // The sand repeats the curve of the pale surf above it, shifted down by 4 at each point,
        // for example 150 against 146 at the left edge. That offset is what leaves a thin line of
        // foam, so edit both paths alike.
        scene.Shape("M-4 150Q80 142 160 152T304 148V204H-4Z", scene.Trodden(Rgb(0xDCC590)));
    }

    private static void Quay(SceneCanvas scene)
    {
        Shore(scene);
        // Paving covers the beach from 156 down, while the sky, sea and surf of Shore stay visible
        // above.
        scene.Shape("M-4 156H304V204H-4Z", Rgb(0xB4A484));
        // Level joints run at 166 and 180. The short ones lean left on the left side, stand
        // upright at 160 and lean right on the right, so the paving seems to spread towards the
        // viewer.
        scene.Line("M0 166H300M0 180H300M40 156l-6 10M120 156l-2 10M200 156l3 10M80 166l-6 14M160 166v14M250 166l8 14", Rgb(0x8A7C62), 0.6f);
    }

    private static void Encampment(SceneCanvas scene)
    {
        scene.MeltSnow();
        Daylight(scene);
        scene.Ground(126, Rgb(0x9CA068));
        scene.Row(["things/tent", "things/tent-blue"], 14, 286, 6, 136, 0.46f, haze: Distance);
        scene.Put("things/banner-lion", 150, 138, 0.5f, haze: Distance);
    }

    private static void BetweenTheArmies(SceneCanvas scene)
    {
        scene.MeltSnow();
        scene.Sky(Rgb(0x8898B0), Rgb(0xDCCCB0), Rgb(0xF4D8A0));
        scene.Clouds(5, 48, 74, Rgb(0xFFF0DC, 170));
        scene.Hills(112, 8, Rgb(0x98A088));
        scene.Ground(126, Rgb(0x8E9A60));
        scene.Put("things/banner-lion", 40, 138, 0.5f, haze: Distance);
        scene.Put("things/banner-boar", 266, 138, 0.5f, haze: Distance);
        // The armies fill 4 to 84 and 216 to 298, the right one flipped to face the left, and the
        // ground between them stays free for the caller's figures.
        scene.Crowd(Cast.Troops, Pose.Rest, 4, 84, 7, 142, 0.44f, haze: Distance);
        scene.Crowd(Cast.Foes, Pose.Rest, 216, 298, 7, 142, 0.44f, flip: true, haze: Distance);
    }

    private static void Dusk(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x4E5684), Rgb(0xB88C94), Rgb(0xF2B880));
        scene.Stars(24, 70);
        // Hills follow the stars so that they cover any that fall behind them; Moonlit keeps the
        // same order.
        scene.Hills(112, 9, Rgb(0x78708A));
    }

    private static void Moonlit(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x1C2448), Rgb(0x38486E), Rgb(0x6A7A90));
        scene.Stars(90, 110);
        scene.Hills(114, 9, Rgb(0x4A5670));
    }

    private static void Overcast(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x5E6878), Rgb(0x8E949A), Rgb(0xB8B4A4));
        scene.Clouds(6, 44, 72, Rgb(0x6E7684, 210), 1.4f);
        scene.Hills(112, 8, Rgb(0x7C8878));
    }

    private static void Parched(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0xE8B868), Rgb(0xF6D898), Rgb(0xFBEAC0));
        scene.Orb(236, 64, 14, Rgb(0xFFF8DC));
        scene.Hills(116, 6, Rgb(0xD2B07C));
        scene.Ground(128, Rgb(0xD0AC70), hasGrass: false);
        scene.Put("things/bare-tree", 20, 138, 0.6f, haze: Distance);
        // Cracks in the soil: one long zigzag across the full width, 0 to 300, with four short
        // branches running down from it. They must follow the ground or it would hide them.
        scene.Line("M0 160l30 6l24 -8l30 10l40 -6l36 12l44 -10l40 8l56 -6M30 166l-8 26M84 168l6 26M160 174l-8 20M244 172l10 22", Rgb(0x8A6838, 150), 0.6f);
    }

    private static void Snowbound(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x5E6C94), Rgb(0xA4AEC8), Rgb(0xD8DCE4));
        scene.Row(["things/pine"], 0, 300, 12, 130, 0.4f, haze: Rgb(0xB4C0D8, 150));
        // Starting at 128, the snow covers the feet of the pines at 130, so the wood seems to
        // stand behind the drift.
        scene.Ground(128, Rgb(0xE8ECF4), hasGrass: false);
    }

    private static void TownOnFire(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x2E1C22), Rgb(0x8A3A28), Rgb(0xE88A3C));
        scene.Smoke(50, 84, 50, Rgb(0x2A2022, 170));
        scene.Smoke(230, 80, 50, Rgb(0x2A2022, 170));
        // The flames are painted before the houses and stand higher, at 100 against 140, so they
        // rise from behind the roofs. The glows come last to tint houses and ground as well.
        scene.Row(["things/blaze"], 20, 284, 6, 100, 0.95f);
        scene.Row(["things/house-tall", "things/house"], 6, 296, 6, 140, 0.72f, haze: Rgb(0x5A2418, 130));
        scene.Ground(139, Rgb(0x8A5E40), hasGrass: false);
        scene.Glow(80, 90, 110, Rgb(0xFF8A3C, 110));
        scene.Glow(240, 90, 90, Rgb(0xFF8A3C, 110));
    }

    private static void Windfall(SceneCanvas scene)
    {
        Overcast(scene);
        scene.Ground(126, Rgb(0x80905C));
        scene.PutAslant("things/pine", 20, 138, 0.5f, 76);
        scene.PutAslant("things/oak", 230, 136, 0.4f, 70);
        // The whirlwind narrows from 140 units wide at the top edge to a tip at 190, 122, just
        // above the ground at 126. The clouds painted next cover its upper end, so it seems to
        // hang from them.
        scene.Fill("M130 -4H270Q220 40 212 60Q206 70 204 90Q200 108 190 122Q192 100 184 84Q174 40 130 -4Z", Rgb(0x4E5260, 190));
        scene.Clouds(5, 26, 44, Rgb(0x565A68), 1.6f);
        // The streaks shorten as the funnel tapers, from 44 units at y 52 to 12 at y 100. If the
        // funnel's outline changes, refit them.
        scene.Line("M170 52q24 8 44 -2M178 66q16 6 31 -1M184 82q11 4 22 -1M190 100q6 2 12 -1", Rgb(0xC8CCD4, 150), 0.9f);
    }

    private static void Bench(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/window-hall", 250, 122, 0.56f, hasShadow: false);
        scene.Put("motifs/scales", 72, 80, 0.34f, hasShadow: false);
        scene.Steps(72, 130, 168, 2, Rgb(0xB4A48C));
        scene.Person(Cast.Priest, Pose.Think.Seated, 32, 164, 0.84f);
        scene.Person(Cast.Judge, Pose.Raise.Seated, 68, 164, 0.86f, holds: "motifs/gavel");
        scene.Person(Cast.Steward, Pose.Rest.Seated.Asleep, 106, 164, 0.84f);
        // The bench is painted over the three seated judges, at 170 against their 164, and shares
        // x 72 with the steps and the scales, so the whole group has to be moved together.
        scene.Put("things/long-table", 72, 170, 0.8f);
        scene.Crowd(Cast.Villagers, Pose.Rest, 216, 292, 4, 158, 0.7f, flip: true, haze: Gloom);
    }
}
