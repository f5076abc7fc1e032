/*
 * Paints pictures of village troubles, one method to a scene, by issuing a run of calls on the
 * SceneCanvas it is given; the methods return nothing and keep no state between them. A typical
 * scene starts with a backdrop, from a shared helper such as Meadow or from sky and ground calls,
 * then adds props and people, and ends with any shade, mist or glow. Where shapes overlap, the
 * order of the calls is part of the picture, so moving a line can hide something or uncover it.
 * Where a scene calls MeltSnow or KeepSeason, that call comes before all its drawing. Picture keys
 * are plain strings that the compiler does not check.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes of what troubles the villages.</content>
public static partial class EventScenes
{
    private static void BoundaryStone(SceneCanvas scene)
    {
        scene.MeltSnow();
        Riverbank(scene);
        scene.Put("motifs/milestone", 150, 190, 0.4f);
        scene.Person(Cast.Gaffer, Pose.Folded.OnGround.Angry, 92, 190, 1.04f);
        scene.Person(Cast.Baron, Pose.Point, 216, 190, 1.05f, flip: true);
        scene.Person(Cast.Peasant, Pose.Hold.Angry, 40, 188, 1, holds: "things/spade");
    }

    /// <summary>
    /// Depth comes from matching size to height: the wolf at y 148 has scale 0.3, the one at 160
    /// has 0.42 and the one at 190 has 0.6. Move a wolf up or down and its scale should change with
    /// it; the farthest also takes the Distance haze.
    /// </summary>
    private static void Wolves(SceneCanvas scene)
    {
        scene.MeltSnow();
        Meadow(scene);
        scene.Put("hunt/wolf", 256, 160, 0.42f, flip: true);
        scene.Put("hunt/wolf", 206, 148, 0.3f, flip: true, haze: Distance);
        scene.Put("hunt/wolf", 240, 190, 0.6f, flip: true);
        scene.Put("things/sheep", 30, 174, 0.8f);
        scene.Put("things/sheep", 70, 178, 0.9f);
        // Comes after both sheep and stands lower than they do, at y 186 against 174 and 178, so
        // it reads as a fence in front of them.
        scene.Put("things/fence", 52, 186, 1.1f);
        scene.Person(Cast.Peasant, Pose.Hold.Shouting, 136, 190, 1.04f, holds: "motifs/torch");
        scene.Shade(Rgb(0xE4D8D8));
    }

    /// <summary>
    /// The three people share y 142, the level of the bridge deck, split between x 80 on one side
    /// and 220 and 264 on the other. The barrel at y 190 lies well below them, in the water.
    /// </summary>
    private static void BrokenBridge(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Water(124, Rgb(0x6C9CAC), 0.6f);
        Footbridge(scene);
        scene.Person(Cast.Physician, Pose.Whisper.Shouting, 80, 142, 0.8f);
        scene.Person(Cast.Goodwife, Pose.Shrug, 220, 142, 0.78f, flip: true);
        scene.Person(Cast.Peasant, Pose.Think, 264, 142, 0.8f, flip: true);
        scene.PutAslant("things/barrel", 156, 190, 0.5f, 60);
    }

    private static void Charcoal(SceneCanvas scene)
    {
        Forest(scene);
        // The mound runs from x 110 to 202 at y 176 and peaks at (156, 124). The fire mouth and
        // the smoke are both placed from that centre line, so the three must move together.
        scene.Shape("M110 176Q116 126 156 124Q196 126 202 176Z", Rgb(0x5A4C44));
        // A 16-wide arch centred on x 156: from (148, 176) it climbs 10 to y 166, rounds over with
        // a radius of 8 to reach y 158, and drops back at x 164.
        scene.Shape("M148 176v-10a8 8 0 0 1 16 0v10Z", Rgb(0xF08A3A));
        // Starts at y 122, two units above the mound's peak, so the smoke appears to leave the
        // crown.
        scene.Smoke(156, 122, 50, Rgb(0xA8B4C8, 170));
        scene.Put("things/stump", 30, 190, 1);
        scene.Put("things/stump", 116, 192, 0.8f);
        scene.Put("things/log", 250, 192, 0.8f);
        scene.Person(Cast.Goodwife, Pose.Hold, 222, 184, 1, flip: true, holds: "things/spade", haze: Rgb(0x3A3034, 90));
        scene.Person(Cast.Baron.AsOther, Pose.Point, 70, 188, 1.04f);
    }

    private static void Dyke(SceneCanvas scene)
    {
        scene.MeltSnow();
        Overcast(scene);
        scene.Water(104, Rgb(0x5E7C84));
        // Covers the lower part of the water, which was laid from y 104, so only a strip down to
        // 124 still shows behind the bank. The next shape paints nearer ground over this one from
        // y 164, leaving a bank 40 units high.
        scene.Shape("M-4 124H304V204H-4Z", scene.Land(Rgb(0x7C8C58)));
        scene.Shape("M-4 164H304V204H-4Z", scene.Land(Rgb(0x8E8458)));
        scene.Blot(160, 152, 16, 12, Rgb(0x4A4434, 200), 3);
        // The leak is three pieces that have to line up: the dark hole around (160, 152), this
        // stream from (160, 150) to (176, 182), and the puddle at (180, 186) where it lands.
        scene.Pole("M160 150Q172 150 176 182", Rgb(0xA8CCE0), 1.6f);
        scene.Blot(180, 186, 24, 3, Rgb(0x8CB0C4), 1);
        scene.Person(Cast.Steward.AsOther, Pose.Whisper.Kneeling, 122, 190, 1.04f);
        scene.Person(Cast.Peasant, Pose.Hold.Sad, 236, 190, 1.04f, flip: true, holds: "things/spade");
        scene.Row(["things/sack"], 20, 66, 3, 190, 0.9f);
        scene.Rain(90, 0.2f, Rgb(0xD4DCE8, 80));
    }

    private static void Mice(SceneCanvas scene)
    {
        Hamlet(scene);
        scene.Put("things/barn", 80, 168, 1.1f);
        // The three rows go from back to front, with y rising through 174, 184 and 192 while the
        // scale grows through 0.3, 0.38 and 0.44. Keeping that order lets nearer rats overlap
        // farther ones.
        scene.Row(["things/rat"], 70, 190, 6, 174, 0.3f);
        scene.Row(["things/rat"], 40, 200, 6, 184, 0.38f);
        scene.Row(["things/rat"], 70, 210, 4, 192, 0.44f);
        // Shares x 80 with the barn but sits 94 units higher, so the cat is up on the building; a
        // ground shadow would be wrong there.
        scene.Put("pets/cat", 80, 74, 0.22f, hasShadow: false);
        scene.Person(Cast.Minstrel, Pose.Whisper.Walking, 250, 190, 1.05f);
        scene.Pole("M262 106l20 8", Rgb(0x9B7148), 1.6f);
    }

    private static void CoffinInTheField(SceneCanvas scene)
    {
        scene.MeltSnow();
        Meadow(scene);
        // The ploughed field replaces the meadow from y 156 down. It runs from x -4 to 304, four
        // units past the furrow lines at either end, so no strip of meadow shows at the sides.
        scene.Shape("M-4 156H304V204H-4Z", scene.Land(Rgb(0x8E7450)));
        scene.Line("M0 164H300M0 174H300M0 186H300", Rgb(0x6A5436), 0.8f);
        scene.Put("people/ox", 46, 176, 0.7f);
        // The coffin is built from two shapes that share the edge from x 112 to 196 at y 168: this
        // top, narrowing to 120 to 190 at y 160, and the front face below it. Change that edge in
        // one and a gap opens in the other.
        scene.Shape("M112 168L120 160H190L196 168Z", Rgb(0x4A3C34));
        scene.Shape("M112 188V168H196V188Z", Rgb(0xCDBFA2));
        // The panel starts at x 118 and is 72 wide, ending at 190, which leaves a margin of 6 on
        // both sides of the front face.
        scene.Line("M118 172h72v11h-72Z", Rgb(0x8A7C62), 0.8f);
        scene.PutAslant("things/slab", 200, 188, 0.7f, 24);
        // Centred on x 154, the middle of the coffin's 112 to 196, and the ring uses the same x so
        // that it sits in the light.
        scene.Glow(154, 164, 40, Rgb(0xFFE8B0, 140));
        scene.Put("motifs/ring", 154, 168, 0.14f, hasShadow: false);
        scene.Person(Cast.Peasant, Pose.Think, 96, 190, 1.02f);
        scene.Person(Cast.HighPriest, Pose.Pray.Glad, 262, 190, 1.04f, flip: true);
    }

    private static void SmokingVines(SceneCanvas scene)
    {
        scene.KeepSeason();
        Moonlit(scene);
        scene.Ground(128, Rgb(0x6E7450));
        scene.Row(["things/vine"], 10, 290, 8, 146, 0.7f, haze: Gloom);
        scene.Row(["things/vine"], 20, 280, 5, 176, 1.1f);
        scene.Put("things/campfire", 150, 190, 0.5f);
        scene.Person(Cast.Peasant, Pose.Hold, 90, 190, 1.02f, holds: "motifs/torch");
        scene.Person(Cast.Goodwife, Pose.Hold, 222, 190, 1, flip: true, holds: "motifs/torch");
        // Falls between the people and the fire's effects on purpose: the vines, figures and
        // campfire are already in place when night is applied, while the smoke and glow that
        // follow are added on top of it and keep their strength.
        Night(scene);
        scene.Smoke(150, 160, 60, Rgb(0xD8D4D0, 130));
        scene.Glow(150, 166, 100, Rgb(0xFF9C48, 150));
    }

    private static void Bandits(SceneCanvas scene)
    {
        Street(scene);
        scene.Person(Cast.Steward.AsOther, Pose.Think, 46, 190, 1.04f);
        scene.PutAslant("things/drawn-sword", 110, 190, 0.9f, 70);
        scene.PutAslant("things/pike-staff", 160, 190, 0.6f, -80);
        scene.Put("motifs/crossbow", 130, 192, 0.26f);
        scene.Person(Cast.Rogue, Pose.Hold.Glad, 192, 190, 1.05f, flip: true, holds: "things/walking-staff");
        // A sheet of paper with a step in its left edge: 24 wide from y 94 to 102, then 18 wide
        // down to 120. It comes after the rogue at x 192, so it lies over him, and has to follow
        // if he is moved.
        scene.Shape("M176 94H152V102H158V120H176Z", Rgb(0xF1E8D4));
        scene.Person(Cast.Rogue, Pose.Rest.Sad, 236, 188, 1, flip: true);
        scene.Person(Cast.Pauper, Pose.Folded, 274, 190, 1.02f, flip: true);
    }

    private static void Runaway(SceneCanvas scene)
    {
        Street(scene);
        // The wall has to come before the door, which is set into it at y 177, one unit below the
        // 176 passed here.
        HouseWall(scene, 160, 176);
        scene.Put("things/door", 226, 177, 1, hasShadow: false);
        scene.Person(Cast.Craftsman, Pose.Folded.Angry, 186, 190, 1.05f, flip: true);
        scene.Person(Cast.Goodwife, Pose.Proud.Angry, 228, 190, 1, flip: true);
        scene.Person(Cast.Farmhand, Pose.Folded, 268, 190, 1.02f, flip: true);
        scene.Person(Cast.Baron, Pose.Point.Shouting, 96, 190, 1.06f, holds: "things/parchment");
        scene.Put("things/tub", 36, 190, 0.7f);
        // The dye in the tub: it shares the tub's x of 36 and lies 21 units above the tub's y.
        // That offset suits the tub's scale of 0.7, so resizing the tub means moving this too.
        scene.Blot(36, 169, 21, 2.4f, Rgb(0x2E4C9A), 0.5f);
    }

    private static void VillageBell(SceneCanvas scene)
    {
        Hamlet(scene);
        // The frame's posts stand at x 116 and 184, which puts the middle of the crossbeam at 150.
        // The rope drops from the beam at that x, from y 84 to 112, and the bell hangs there too.
        scene.Pole("M116 180V84H184V180", Rgb(0x9B7148), 3.4f);
        scene.Line("M150 84V112", Rgb(0xC9AC7C), 1);
        scene.Put("motifs/bell", 150, 122, 0.13f, hasShadow: false);
        scene.Put("things/candles", 140, 192, 0.3f);
        scene.Put("blazons/symbols/helmet", 162, 192, 0.2f);
        scene.Person(Cast.Gaffer, Pose.Point.Up, 84, 190, 1.02f);
        scene.Person(Cast.Goodwife, Pose.Pray.Up, 38, 190, 1);
        scene.Person(Cast.Craftsman, Pose.Think, 222, 190, 1.05f, flip: true);
    }

    private static void GreatPike(SceneCanvas scene)
    {
        scene.MeltSnow();
        Riverbank(scene);
        scene.Put("motifs/watermill", 256, 128, 0.5f, hasShadow: false);
        scene.PutAslant("tavern/pike", 180, 158, 0.56f, -18);
        scene.Person(Cast.Player, Pose.Pull, 70, 188, 1.02f);
        // The rod's tip at (140, 84) is also the starting point of the line below, which curves
        // down to the water at (226, 126). Both points need the same change if the angler moves.
        scene.Pole("M78 138L140 84", Rgb(0x9B7148), 1.4f);
        scene.Line("M140 84Q200 90 226 126", Rgb(0xF1E8D4), 0.5f);
        scene.Person(Cast.Boy, Pose.Cheer.Shouting, 28, 190, 1.05f);
        scene.Put("hunt/mallard", 256, 166, 0.2f, hasShadow: false);
    }

    private static void Rockfall(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Shape("M80 170L104 70L150 50L210 58L250 40L304 52V170Z", Rgb(0xB4AC9C));
        scene.Line("M120 90h40v30M180 70v40h50M250 70v50", Rgb(0x847C70), 0.8f);
        // The ground begins at y 164 and the cliff's foot is at 170, so the last six units of rock
        // are covered and no gap shows between them.
        scene.Ground(164, Rgb(0xC0B494), hasGrass: false);
        scene.Row(["things/boulder"], 170, 280, 4, 172, 1.4f);
        // Two boulders at y 146, within the span of the four at y 172, make the upper layer of a
        // heap.
        scene.Row(["things/boulder"], 200, 256, 2, 146, 1.2f);
        scene.Person(Cast.Goodwife, Pose.Work, 110, 190, 1, holds: "things/spade");
        scene.Person(Cast.Boy, Pose.Whisper.Kneeling, 170, 192, 1.2f);
        scene.Person(Cast.Craftsman, Pose.Weep, 46, 190, 1.04f);
        scene.Mist(120, 60, Rgb(0xE8E0D0, 90));
    }

    private static void DryArches(SceneCanvas scene)
    {
        Meadow(scene);
        Aqueduct(scene);
        // The bush and the goat at y 66 and 65 are small and shadowless because they are on top of
        // the aqueduct. They depend on the height at which Aqueduct draws and must come after it.
        scene.Put("things/bush", 110, 66, 0.2f, hasShadow: false);
        scene.Put("hunt/wild-goat", 226, 65, 0.24f, flip: true, hasShadow: false);
        scene.Person(Cast.Scholar.AsOther, Pose.Point.Up, 70, 190, 1);
        scene.Person(Cast.Goodwife, Pose.Hold.Walking, 196, 190, 0.96f, holds: "things/bucket");
        scene.Person(Cast.Maid, Pose.Hold.Walking, 250, 190, 0.96f, holds: "things/bucket");
    }

    private static void Barrow(SceneCanvas scene)
    {
        scene.MeltSnow();
        Moonlit(scene);
        scene.Orb(50, 64, 11, Rgb(0xF2EBD0));
        scene.Shape("M90 160Q130 84 200 84Q270 84 310 160Z", scene.Land(Rgb(0x66805A)));
        // Starts two units above the mound's base at y 160, hiding its lower edge. The doorway is
        // drawn afterwards and so keeps its full height.
        scene.Ground(158, Rgb(0x5E7050));
        scene.Shape("M176 112h48v48h-48Z", Rgb(0xA8A296));
        // The lit opening is inset by 10 in the stone frame at the top and both sides: the frame
        // spans x 176 to 224 from y 112, the opening 186 to 214 from y 122. Both are centred on x
        // 200, as are the goblet and the glow.
        scene.Shape("M186 122h28v38h-28Z", Rgb(0xF2C060));
        scene.Put("motifs/goblet", 200, 160, 0.2f, hasShadow: false);
        scene.Person(Cast.Baron.AsOther, Pose.Hold, 104, 190, 1.02f, holds: "things/spade");
        scene.Put("people/hound", 44, 190, 0.44f, flip: true);
        Night(scene);
        // Added after Night so that the gold light from the opening is not dimmed along with the
        // rest.
        scene.Glow(200, 140, 70, Rgb(0xFFD070, 180));
    }

    private static void Murrain(SceneCanvas scene)
    {
        Overcast(scene);
        scene.Ground(126, Rgb(0x8E9868));
        scene.Smoke(250, 134, 50, Rgb(0x4A4448, 150));
        scene.Put("things/blaze", 250, 140, 0.4f, hasShadow: false);
        // A turn of 180 puts this sheep on its back, and 172 does nearly the same for the next;
        // the third is placed upright with Put to show the difference.
        scene.PutAslant("things/sheep", 170, 156, 0.8f, 180);
        scene.PutAslant("things/sheep", 230, 158, 1, 172);
        scene.Put("things/sheep", 120, 156, 0.6f);
        scene.Person(Cast.Gaffer, Pose.Hold.Sad, 60, 190, 1.05f, holds: "things/walking-staff");
        scene.Put("things/sitting-dog", 116, 192, 0.9f);
    }

    private static void Wreck(SceneCanvas scene)
    {
        Shore(scene);
        scene.PutAslant("map/ships/cog", 196, 176, 1.3f, 24);
        scene.PutAslant("things/barrel", 130, 186, 0.6f, 80);
        scene.Person(Cast.Urchin, Pose.Rest.OnGround.Sad, 244, 192, 1.15f, flip: true);
        scene.Put("pets/cat", 276, 192, 0.26f, flip: true);
        scene.Person(Cast.Peasant, Pose.Hold.Walking.Glad, 84, 190, 1, flip: true, holds: "things/sack");
        scene.Person(Cast.Goodwife, Pose.Think, 34, 188, 0.98f);
    }

    private static void LastWell(SceneCanvas scene)
    {
        Parched(scene);
        scene.Put("motifs/well", 236, 180, 0.8f);
        scene.Row(["motifs/jug"], 20, 186, 9, 186, 0.22f);
        scene.Person(Cast.Guard, Pose.Hold, 282, 190, 1, flip: true, holds: "things/pike-staff");
        scene.Crowd(Cast.Poor, Pose.Rest.Sad, 50, 120, 3, 150, 0.56f, haze: Distance);
    }

    private static void BadWater(SceneCanvas scene)
    {
        Overcast(scene);
        scene.Ground(126, Rgb(0x847C5C), hasGrass: false);
        scene.Put("things/house-straw", 40, 140, 0.7f, haze: Gloom);
        scene.Blot(150, 160, 150, 10, Rgb(0x7C949C, 200), 2);
        scene.Put("motifs/well", 150, 178, 0.7f);
        scene.Person(Cast.Goodwife, Pose.Work.Sad, 60, 190, 1.02f);
        scene.Person(Cast.Urchin, Pose.Weep.OnGround, 96, 192, 1.15f);
        scene.Person(Cast.Craftsman, Pose.Hold.Glad, 222, 190, 1.04f, flip: true, holds: "motifs/goblet");
        scene.Put("things/barrel", 270, 190, 0.9f);
    }

    private static void Toll(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x8FB4C4), Rgb(0xDCDEC6), Rgb(0xF5E3B8));
        scene.Hills(96, 20, Rgb(0xA0A4B4), isRugged: true);
        scene.Ground(134, Rgb(0xA4A484), hasGrass: false);
        scene.Put("things/house-straw", 256, 166, 1);
        scene.Put("things/pack-mule", 40, 188, 0.8f);
        scene.Person(Cast.Trader, Pose.Offer.Angry, 112, 190, 1.02f, holds: "motifs/coin");
        // One path draws both parts of the barrier: a post at x 150 and a bar at y 154 from x 130
        // to 220. The trader is placed before it and the guard after, so the guard stands in front
        // of the bar.
        scene.Pole("M150 188V150M130 154H220", Rgb(0xF1E8D4), 3);
        // The red stripes are three 10-unit dashes at the bar's own height and thickness, 154 and
        // 3, so they cover it exactly. Any change to the bar must be repeated here.
        scene.Line("M160 154h10M184 154h10M206 154h10", Rgb(0x9C3B3E), 3);
        scene.Person(Cast.Guard, Pose.Hold.Glad, 196, 186, 1.02f, flip: true);
        scene.Put("things/sitting-dog", 246, 192, 0.9f, flip: true);
    }

    private static void StrangeReapers(SceneCanvas scene)
    {
        scene.KeepSeason();
        Meadow(scene);
        scene.Corn(124, 150, Rgb(0xDDB45C));
        scene.Row(["people/reaper"], 40, 140, 2, 186, 0.96f);
        scene.Person(Cast.Craftsman, Pose.Folded.Angry, 236, 190, 1.04f, flip: true);
        scene.Person(Cast.Peasant, Pose.Hold.Angry, 278, 190, 1.02f, flip: true, holds: "things/pitchfork");
    }

    private static void Eclipse(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x2E3458), Rgb(0x6A6484), Rgb(0xC8A488));
        scene.Stars(30, 90);
        scene.Orb(150, 76, 20, Rgb(0xFFF0C0));
        // The dark disc has a radius of 19 and its centre at (154, 75), since the path starts at x
        // 135. Against the sun's radius of 20 at (150, 76) it leaves a crescent about 5 wide at
        // the left, while the right edge is covered.
        scene.Fill("M135 75a19 19 0 1 0 38 0a19 19 0 1 0 -38 0Z", Rgb(0x262844));
        scene.Hills(124, 7, Rgb(0x5E6470));
        scene.Ground(136, Rgb(0x74784E));
        scene.Put("things/haystack", 270, 156, 0.7f, haze: Gloom);
        scene.Crowd(Cast.Villagers, Pose.Pray.Kneeling.Up, 20, 100, 3, 190, 0.94f);
        scene.Person(Cast.Scholar, Pose.Cheer.Running.Glad, 206, 190, 1, flip: true);
        scene.Shade(Rgb(0xC8C4DC));
    }

    private static void OldMap(SceneCanvas scene)
    {
        Study(scene);
        // The sheet widens from 160 units at y 156 to 224 at y 194, which makes it look laid flat
        // and seen from in front.
        scene.Shape("M70 156H230L262 194H38Z", Rgb(0xE8D8AC));
        // A T in the path mirrors the previous control point, so the curve stays smooth: with
        // (140, 160) before the point (170, 168), the next control is (200, 176). Moving one point
        // therefore bends the following stretch as well.
        scene.Fill("M110 168Q140 160 170 168T210 178Q170 190 140 182T90 182Z", Rgb(0x8CB4BC));
        scene.Line("M70 186q30 -26 60 -24M180 162q30 4 50 26", Rgb(0x9C3B3E), 0.8f);
        scene.Person(Cast.Crone, Pose.Work.Kneeling, 74, 180, 1, holds: "motifs/quill");
        scene.Person(Cast.HighPriest, Pose.Hold.Angry, 250, 186, 1.02f, flip: true, holds: "motifs/candle");
        Sunbeam(scene, 150);
    }

    private static void CattleRaid(SceneCanvas scene)
    {
        Dusk(scene);
        scene.Ground(128, Rgb(0x7E8A58));
        scene.Row(["people/ox"], 200, 280, 2, 150, 0.44f, haze: Gloom);
        scene.Put("people/ox", 244, 186, 0.74f);
        scene.Put("motifs/milestone", 168, 188, 0.36f);
        scene.Person(Cast.Peasant, Pose.Raise.Angry, 112, 190, 1.02f, holds: "motifs/torch");
        scene.Person(Cast.Farmhand, Pose.Hold.Angry, 56, 190, 1, holds: "things/pitchfork");
        scene.Shade(Rgb(0xD8CCDC));
        // Follows the Shade call so the torchlight stays bright. Its centre is 22 to the right of
        // the peasant and 90 above his y, so it must move with him.
        scene.Glow(134, 100, 50, Rgb(0xFFB050, 150));
    }

    private static void Amber(SceneCanvas scene)
    {
        Shore(scene);
        // Every lump of amber on the sand is an ellipse made of two half arcs, starting at its
        // left end. The first starts at x 136 with a radius of 4, so its centre is (140, 188).
        scene.Shape("M136 188a4 3 0 1 0 8 0a4 3 0 1 0 -8 0ZM153 182a3 2.4 0 1 0 6 0a3 2.4 0 1 0 -6 0Z", Rgb(0xF0A830));
        scene.Shape("M167.6 190a4.4 3 0 1 0 8.8 0a4.4 3 0 1 0 -8.8 0ZM246.6 186a3.4 2.6 0 1 0 6.8 0a3.4 2.6 0 1 0 -6.8 0Z", Rgb(0xF0A830));
        scene.Shape("M117 178a3 2 0 1 0 6 0a3 2 0 1 0 -6 0Z", Rgb(0xF0A830));
        scene.Person(Cast.Trader.AsOther, Pose.Offer.Bent.Glad, 78, 190, 1.05f, holds: "motifs/coin");
        scene.Person(Cast.Girl, Pose.Hold, 200, 190, 1.2f, flip: true);
        // The piece the girl holds comes after her so that it shows over her hand. Its centre is
        // 182 + 4 = 186 at y 147, the same point the glow at the end uses.
        scene.Shape("M182 147a4 4 0 1 0 8 0a4 4 0 1 0 -8 0Z", Rgb(0xF0A830));
        scene.Person(Cast.Urchin, Pose.Work.Kneeling, 270, 190, 1.1f, flip: true);
        scene.Glow(186, 147, 20, Rgb(0xFFC860, 150));
    }

    private static void CaptivesOnTheQuay(SceneCanvas scene)
    {
        Quay(scene);
        scene.Put("map/ships/galley", 210, 162, 1.4f, hasShadow: false);
        scene.Crowd(Cast.Poor, Pose.Rest.Sad, 176, 280, 4, 188, 0.94f, flip: true);
        // The chain comes after the crowd so it passes in front of them, and its span of x 170 to
        // 284 covers their 176 to 280. Each T mirrors the last control point, so it dips, rises
        // and dips again about y 146.
        scene.Pole("M170 146Q186 156 206 146T244 146T284 146", Rgb(0x77747A), 1);
        scene.Person(Cast.Trader, Pose.Talk, 112, 190, 1.05f, flip: true);
        scene.Person(Cast.Player, Pose.Folded.Angry, 46, 190, 1.05f);
        scene.Shade(Rgb(0xB8B4D0));
    }

    private static void HayBeforeTheStorm(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x34384E), Rgb(0x6E7080), Rgb(0xD8C490));
        scene.Clouds(6, 50, 78, Rgb(0x444860, 230), 1.5f);
        scene.Lightning(250, 56, 50);
        // Hills and ground come after the clouds and lightning, so the land covers whatever of the
        // sky reaches below its edge.
        scene.Hills(116, 8, Rgb(0x7C8864));
        scene.Ground(128, Rgb(0xB4AC64));
        scene.Put("things/haystack", 40, 170, 1);
        scene.Put("things/cart-hay", 240, 170, 0.7f);
        scene.Person(Cast.Peasant, Pose.Work.Walking, 96, 190, 1, holds: "things/pitchfork");
        scene.Person(Cast.Goodwife, Pose.Offer.Running, 170, 190, 0.98f, holds: "motifs/sheaf");
    }

    private static void Bathing(SceneCanvas scene)
    {
        scene.KeepSeason();
        Riverbank(scene);
        scene.Orb(60, 64, 12, Rgb(0xFFF8DC));
        scene.Person(Cast.Judge, Pose.Cheer.Glad, 150, 196, 0.8f);
        scene.Person(Cast.Duke, Pose.Rest.Glad, 204, 200, 0.8f, flip: true);
        scene.Person(Cast.Baron.AsOther, Pose.Raise.Glad, 254, 198, 0.8f, flip: true);
        // Hides the bathers' lower bodies: they are placed whole, and this water is then filled
        // over them from y 146, or 136 beyond x 270. Putting the people after this line would
        // stand them on top of the river.
        scene.Fill("M110 146H270V136H304V204H110Z", Rgb(0x6C9CAC));
        scene.Waves(146, 200, Rgb(0x6C9CAC), 0.6f);
        // The near bank closes the scene's water at the left and bottom, over the fill and waves.
        // The player and the discarded clothes come later so that they rest on it.
        scene.Shape("M-4 140Q110 136 128 170Q200 186 304 182V204H-4Z", scene.Land(Rgb(0x8CA05E)));
        scene.Person(Cast.Player, Pose.Think, 50, 186, 1);
        scene.Put("motifs/cloak", 96, 188, 0.2f);
        scene.Put("motifs/boot", 122, 192, 0.14f);
    }

    private static void ThroughTheBarley(SceneCanvas scene)
    {
        scene.KeepSeason();
        Meadow(scene);
        scene.Put("people/stag", 260, 150, 0.5f);
        // The corn goes between the stag and the rider: it can cover the stag's legs, while the
        // rider, hound and peasant that follow stand clear in front.
        scene.Corn(132, 160, Rgb(0xDDB45C));
        scene.Play(ScenePart.Other, "people/rider-king", 70, 188, 0.76f);
        scene.Put("people/hound", 150, 190, 0.44f);
        scene.Person(Cast.Peasant, Pose.Cheer.Shouting, 214, 190, 1.02f, flip: true);
    }

    private static void PreachingInARuin(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Shape("M110 30L122 58L146 50L160 66L184 52L196 30Z", Rgb(0xA8C4D4));
        scene.Pole("M120 40L190 58M150 36L140 60", Rgb(0x6B4B34), 3);
        scene.Steps(56, 60, 176, 2, Rgb(0xB4A48C));
        scene.Person(Cast.Priest.AsOther, Pose.Raise.Shouting, 56, 178, 1.02f);
        // The drips fall in two columns, at x 140 and 168, and the two buckets stand at the same x
        // values to catch them.
        scene.Line("M140 80v6M140 110v6M140 140v6M168 92v6M168 126v6", Rgb(0xB8D4E8), 1.2f);
        scene.Put("things/bucket", 140, 190, 1.1f);
        scene.Put("things/bucket", 168, 186, 1);
        scene.Crowd(Cast.Villagers, Pose.Rest.Up, 210, 286, 4, 188, 0.96f, flip: true);
        scene.Put("pets/goose", 112, 192, 0.26f, flip: true);
        scene.Beam(152, 56, 50, 150, 192, 110, Rgb(0xFFF4DC, 80));
    }

    private static void ForeignSmith(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x8A7868), Rgb(0x75665A), 140);
        scene.Put("things/fireplace", 236, 146, 1);
        scene.Put("things/doorway", 44, 144, 0.86f, hasShadow: false);
        scene.Person(Cast.Craftsman, Pose.Whisper, 46, 160, 0.84f, haze: Gloom);
        scene.Put("things/stump", 132, 190, 1.2f);
        // Uses the stump's x of 132 and a y 18 units higher, so the anvil rests on top of the
        // stump; it needs no shadow of its own.
        scene.Put("blazons/symbols/anvil", 132, 172, 0.44f, hasShadow: false);
        scene.Person(Cast.Merchant, Pose.Raise.Up, 186, 188, 1.06f, flip: true, holds: "things/drawn-sword");
        scene.Put("things/bucket", 250, 190, 1.1f);
        Candlelight(scene, 190, 120);
    }

    private static void SiftingAshes(SceneCanvas scene)
    {
        Moonlit(scene);
        scene.Ground(130, Rgb(0x6A6460), hasGrass: false);
        // Two burnt walls in one path, both with a tall narrow stack and a low remnant beside it.
        // The left one is 14 wide up to y 96, then steps down 30 to y 126 for another 18.
        scene.Shape("M20 150V96h14v30h18V150ZM230 146V86h14v36h20V146Z", Rgb(0x4A4240));
        scene.Pole("M110 146l20 -40l26 34M170 146V112", Rgb(0x2E2828), 3);
        scene.Smoke(140, 140, 30, Rgb(0xB8B4B4, 100));
        scene.Person(Cast.Crone, Pose.Work.Kneeling, 76, 190, 1, holds: "things/basket");
        scene.Person(Cast.Peasant, Pose.Work.Kneeling, 140, 190, 1);
        scene.Person(Cast.Guard, Pose.Hold, 226, 190, 1.05f, flip: true, holds: "motifs/lantern");
        scene.Put("motifs/goblet", 176, 192, 0.12f);
        Night(scene);
        scene.Glow(206, 148, 80, Rgb(0xFFC070, 150));
    }

    private static void NailedUp(SceneCanvas scene)
    {
        Street(scene);
        HouseWall(scene, 190, 176);
        scene.Put("things/door", 246, 177, 1, hasShadow: false);
        // The boards cross the door from x 218 to 274, centred on its x of 246. They slant towards
        // each other, 40 apart at the left and 12 at the right, and must follow the door to lie
        // over it.
        scene.Pole("M218 112L274 126M218 152L274 138", Rgb(0x9B7148), 5);
        scene.Person(Cast.Brother.AsOther, Pose.Hold.Walking, 160, 190, 1.04f, holds: "things/bucket");
        scene.Person(Cast.Player, Pose.Offer.Sad, 80, 190, 1.04f);
        scene.Put("pets/cat", 118, 192, 0.28f);
        scene.Shade(Rgb(0xB8C0B0));
        scene.Mist(130, 60, Rgb(0xB8C890, 80));
    }
}
