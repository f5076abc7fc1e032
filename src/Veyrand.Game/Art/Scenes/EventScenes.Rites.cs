/*
 * Paints ceremonies, trials and acts of devotion, each as a method that draws on a given canvas
 * and hands nothing back. Many scenes are built round the middle of the picture at x 150, with
 * groups mirrored to left and right or a glow on the object that matters. The court scenes share
 * one frame, Bench first and a sunbeam at 210 last, and two of them differ only in the costume
 * they pass to a common method. Where a scene is darkened by Night or Shade, a glow or sunbeam
 * that follows is meant to stay bright.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes of priests, orders and judges, drawn so that they serve every faith.</content>
public static partial class EventScenes
{
    private static void Homage(SceneCanvas scene)
    {
        GreatHall(scene);
        // The steps come first, then the throne and the player on top of them. The y of 174 given
        // to the steps is also the y of the seated player, 12 to 16 units above the lords, so
        // raise or lower both together.
        scene.Steps(66, 90, 174, 2, Rgb(0xB9A584));
        scene.Put("things/throne", 64, 176, 0.86f);
        scene.Person(Cast.Player, Pose.Hold.Seated, 66, 174, 1.05f);
        scene.Person(Cast.Steward, Pose.Offer.Kneeling, 136, 190, 1.04f, flip: true, holds: "motifs/ring");
        scene.Person(Cast.Duke, Pose.Pray.Kneeling, 190, 188, 1.02f, flip: true);
        scene.Person(Cast.Baron, Pose.Whisper.Kneeling, 232, 190, 1.02f, flip: true);
        scene.Person(Cast.OldLord, Pose.Folded, 276, 186, 1, flip: true);
        Sunbeam(scene, 100);
    }

    private static void PriestArrives(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Player, Pose.Think, 76, 188, 1.06f);
        scene.Person(Cast.Priest.AsSecond, Pose.Talk, 160, 188, 1.06f, flip: true, holds: "things/parchment");
        scene.Put("things/chest", 214, 190, 0.7f);
        scene.Person(Cast.Brother, Pose.Pray.Kneeling, 262, 190, 1, flip: true);
        Sunbeam(scene, 150);
    }

    private static void MapOfSermons(SceneCanvas scene)
    {
        Sanctuary(scene);
        scene.Person(Cast.HighPriest.AsOther, Pose.Point, 84, 188, 1.05f);
        scene.Put("things/desk", 150, 190, 1.1f);
        scene.Put("motifs/map", 150, 144, 0.4f, hasShadow: false);
        scene.Person(Cast.Priest, Pose.Hold, 222, 188, 1.02f, flip: true, holds: "things/walking-staff");
        scene.Person(Cast.Brother, Pose.Hold, 266, 188, 1, flip: true, holds: "things/walking-staff");
    }

    private static void RaisedUp(SceneCanvas scene)
    {
        Sanctuary(scene);
        scene.Person(Cast.HighPriest.AsOther, Pose.Raise.Glad, 150, 150, 0.95f);
        scene.Put("motifs/dove", 190, 72, 0.2f, flip: true, hasShadow: false);
        // The two groups mirror each other round x 150: 30, 65 and 100 on the left and 200, 235
        // and 270 on the right. The high priest at y 150 stands 40 units above them.
        scene.Crowd(Cast.Brothers, Pose.Pray.Kneeling, 30, 100, 3, 190, 0.96f);
        scene.Crowd(Cast.Brothers, Pose.Pray.Kneeling, 200, 270, 3, 190, 0.96f, flip: true);
        scene.Glow(150, 84, 70, Rgb(0xFFE8B0, 130));
    }

    private static void NewShrine(SceneCanvas scene)
    {
        Hamlet(scene);
        scene.Put("things/temple", 190, 152, 0.86f);
        scene.Person(Cast.Duke.AsOther, Pose.Offer.Glad, 170, 188, 1.02f, flip: true, holds: "motifs/bowl");
        scene.Put("things/tub", 214, 190, 0.6f);
        // White smoke serves as steam. It starts at y 168, just above the rim of the small tub,
        // which stands at y 190.
        scene.Smoke(214, 168, 22, Rgb(0xFFFFFF, 130));
        scene.Crowd(Cast.Villagers, Pose.Offer.Glad, 76, 120, 2, 188, 0.96f);
        scene.Person(Cast.Priest, Pose.Folded.Angry, 26, 190, 1.04f);
    }

    private static void TwoProcessions(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Water(126, Rgb(0x6C9CAC), 0.6f);
        // One outline makes the bridge: the upper curve is the roadway and the lower one cuts the
        // arch out of it. At the middle the roadway is at y 150 and the arch at 172, which leaves
        // 22 units of stone. The figures near the middle stand at y 153 and the crowds at the
        // lower ends at 158, to follow the slope.
        scene.Shape("M-4 160Q150 140 304 160V204H226Q150 140 74 204H-4Z", Rgb(0xCDBFA2));
        scene.Put("things/banner-lion", 60, 156, 0.62f, hasShadow: false);
        scene.Put("things/banner-eagle", 246, 156, 0.62f, hasShadow: false);
        scene.Crowd(Cast.Villagers, Pose.Proud.Angry, 14, 84, 3, 158, 0.72f);
        scene.Crowd(Cast.Courtiers, Pose.Folded.Angry, 216, 286, 3, 158, 0.72f, flip: true);
        scene.Person(Cast.HighPriest, Pose.Point.Shouting, 124, 153, 0.78f);
        scene.Person(Cast.Brother, Pose.Point.Shouting, 178, 153, 0.78f, flip: true);
        // The cabbage is in flight, high above the quarrel at y 70, so it casts no shadow.
        scene.Put("motifs/cabbage", 160, 70, 0.12f, hasShadow: false);
    }

    private static void SideBySide(SceneCanvas scene)
    {
        Sanctuary(scene);
        scene.Put("things/brazier", 150, 142, 0.7f);
        // The two sleepers kneel 42 units to either side of x 150, with the same y, scale and
        // pose, so that the rivals look alike. Keep any change equal on both.
        scene.Person(Cast.Priest.AsOther, Pose.Pray.Kneeling.Asleep, 108, 190, 1.06f);
        scene.Person(Cast.Player, Pose.Pray.Kneeling.Asleep, 192, 190, 1.06f, flip: true);
        scene.Put("things/rat", 150, 190, 0.3f);
        Candlelight(scene, 150, 112);
    }

    private static void Beekeeper(SceneCanvas scene)
    {
        scene.KeepSeason();
        Meadow(scene);
        scene.Put("things/apple", 40, 170, 1.05f);
        scene.Row(["things/hive"], 190, 274, 3, 182, 1.1f);
        // Bees takes no position, so the hives here and the swarm in Swarm have to be placed to
        // suit it. It is called after them so that the bees show in front.
        Bees(scene);
        scene.Person(Cast.HighPriest.AsOther, Pose.Talk.Glad, 140, 190, 1.04f);
        scene.Person(Cast.Player, Pose.Rest.Back, 88, 190, 1.04f);
    }

    private static void Swarm(SceneCanvas scene)
    {
        scene.KeepSeason();
        Hamlet(scene);
        scene.Put("things/oak", 220, 170, 0.9f);
        // The swarm is a drop that hangs from y 96 to 128, narrow at the top and widest below the
        // middle. It is painted after the oak, so it hangs in front of the leaves.
        scene.Shape("M196 96Q184 118 198 128Q212 118 202 96Z", Rgb(0xB8862E));
        Bees(scene);
        scene.Put("things/hive", 266, 190, 1);
        scene.Person(Cast.Peasant, Pose.Point.Angry, 60, 190, 1.02f);
        scene.Person(Cast.Duke.AsOther, Pose.Cheer.Shouting, 126, 190, 1.04f, flip: true);
        scene.Person(Cast.Priest, Pose.Hold, 178, 190, 1, flip: true, holds: "motifs/honey");
    }

    private static void Cure(SceneCanvas scene)
    {
        Sanctuary(scene);
        scene.Put("motifs/well", 150, 150, 0.6f);
        scene.Put("things/stool", 120, 190, 1);
        scene.Person(Cast.Sleeper.AsPlayer, Pose.Hold.Seated, 120, 190, 1.04f, holds: "motifs/goblet");
        scene.Person(Cast.HighPriest.AsOther, Pose.Offer, 196, 188, 1.05f, flip: true, holds: "motifs/jug");
        scene.Person(Cast.Brother, Pose.Raise, 72, 188, 1.04f, holds: "motifs/herbs");
    }

    private static void LockedShelf(SceneCanvas scene)
    {
        Study(scene);
        scene.Put("things/shelf", 150, 150, 0.8f);
        // Five upright bars 14 units apart, from x 122 to 178, and two rails at y 70 and 126 lock
        // the shelf. They are set by absolute numbers over a shelf centred on x 150, so they do
        // not follow it.
        scene.Pole("M122 50V148M136 50V148M150 50V148M164 50V148M178 50V148M118 70H182M118 126H182", Rgb(0x9A98A0), 1.4f);
        scene.Person(Cast.HighPriest.AsOther, Pose.Raise, 100, 188, 1.05f, holds: "motifs/key");
        scene.Person(Cast.Player, Pose.Hold, 208, 188, 1.05f, flip: true, holds: "motifs/candle");
        // The light is 20 units left of the player at x 208, where a flipped figure holds the
        // candle.
        Candlelight(scene, 188, 108);
    }

    private static void BlessingAChild(SceneCanvas scene)
    {
        Sanctuary(scene);
        scene.Person(Cast.Goodwife, Pose.Offer.Glad, 116, 188, 1.05f, holds: "things/baby");
        scene.Person(Cast.Priest.AsSecond, Pose.Lift.Glad, 178, 188, 1.06f, flip: true);
        scene.Person(Cast.Craftsman, Pose.Rest.Glad, 66, 188, 1.02f);
        scene.Person(Cast.Player, Pose.Rest.Glad, 236, 188, 1.04f, flip: true);
        // The glow lies about halfway between the mother at x 116 and the priest at 178, so that
        // it falls on the child being handed over.
        scene.Glow(146, 124, 60, Rgb(0xFFE8B0, 120));
    }

    /// <summary>
    /// Passes the costume of the usual defendant to the overload with two parameters. The number of
    /// arguments picks that overload, so the method does not call itself.
    /// </summary>
    private static void Accused(SceneCanvas scene) => Accused(scene, Cast.Baron.AsOther);

    /// <summary>
    /// The same trial with a second costume, so that the scene shows another defendant without
    /// repeating the drawing.
    /// </summary>
    private static void AccusedFriend(SceneCanvas scene) => Accused(scene, Cast.Baron.AsSecond);

    /// <summary>
    /// Draws the trial for both scenes above, so a change to the clerk, the pose or the light
    /// reaches the two at once. The accused stands right of centre, as the other court figures do,
    /// which keeps the left side for what Bench draws.
    /// </summary>
    private static void Accused(SceneCanvas scene, Costume accused)
    {
        Bench(scene);
        scene.Person(accused, Pose.Shrug.Sad, 178, 190, 1.05f, flip: true);
        scene.Person(Cast.Clerk, Pose.Hold, 246, 190, 1.02f, flip: true, holds: "things/open-book");
        Sunbeam(scene, 210);
    }

    private static void GooseWitness(SceneCanvas scene)
    {
        Bench(scene);
        scene.Person(Cast.Goodwife, Pose.Point.Shouting, 222, 190, 1.04f, flip: true);
        scene.Put("pets/goose", 170, 192, 0.46f);
        Sunbeam(scene, 210);
    }

    private static void BookInEvidence(SceneCanvas scene)
    {
        Bench(scene);
        scene.Put("things/desk", 176, 192, 0.8f);
        // The book lies on the desk's top: a desk of scale 0.8 at y 192 is about 34 units high,
        // which gives 158. Its scale of 1.6 makes the evidence large enough to read as the
        // subject.
        scene.Put("things/open-book", 176, 158, 1.6f, hasShadow: false);
        scene.Person(Cast.Scholar, Pose.Point, 232, 190, 1.04f, flip: true);
        Sunbeam(scene, 210);
    }

    private static void Acquitted(SceneCanvas scene)
    {
        Bench(scene);
        // The costume is the one that the scene Accused uses, so the same defendant appears to go
        // free. Change it in both places.
        scene.Person(Cast.Baron.AsOther, Pose.Cheer.Glad, 186, 190, 1.06f);
        scene.Put("pets/goose", 236, 192, 0.36f, flip: true);
        Sunbeam(scene, 210);
    }

    private static void SowOnTrial(SceneCanvas scene)
    {
        Bench(scene);
        scene.Put("things/pig", 184, 190, 1.1f, flip: true);
        scene.Person(Cast.Clerk, Pose.Talk, 250, 190, 1.04f, flip: true, holds: "things/parchment");
        Sunbeam(scene, 210);
    }

    private static void Penance(SceneCanvas scene)
    {
        scene.MeltSnow();
        Overcast(scene);
        scene.Put("things/temple", 150, 146, 0.9f, hasShadow: false);
        scene.Ground(144, Rgb(0x948A70), hasGrass: false);
        scene.Crowd(Cast.Villagers, Pose.Point.Angry, 16, 76, 3, 180, 0.86f);
        scene.Person(Cast.Pauper.AsOther, Pose.Hold.Walking.Sad, 146, 190, 1.05f, holds: "motifs/candle");
        scene.Person(Cast.Girl, Pose.Offer, 206, 192, 1.05f, flip: true, holds: "motifs/boot");
        scene.Person(Cast.Priest, Pose.Folded, 262, 188, 1, flip: true);
        // The order matters from here on: the shade greys the whole scene, the rain falls over it,
        // and the glow comes last so that the candle stays warm. The glow is 20 units right of the
        // penitent at x 146, who is not flipped and so holds the candle to the right.
        scene.Shade(Rgb(0xD0D0DC));
        scene.Rain(160, 0.2f, Rgb(0xD4DCE8, 100));
        scene.Glow(166, 104, 30, Rgb(0xFFC878, 150));
    }

    private static void Ordeal(SceneCanvas scene)
    {
        Street(scene);
        scene.Put("things/brazier", 150, 190, 1);
        // The hot iron is a short bar from x 132 to 170 across the top of the brazier. The glow at
        // the end of the method is centred 2 units above it and has to move with it.
        scene.Pole("M132 148H170", Rgb(0xFF7A30), 2.4f);
        scene.Person(Cast.Priest, Pose.Point, 212, 188, 1.05f, flip: true);
        scene.Person(Cast.Maid, Pose.Pray.Sad, 92, 190, 0.96f);
        scene.Crowd(Cast.Villagers, Pose.Rest, 12, 46, 2, 182, 0.9f);
        scene.Person(Cast.Guard, Pose.Hold, 268, 188, 1, flip: true, holds: "things/pike-staff");
        scene.Glow(150, 146, 44, Rgb(0xFF9C48, 120));
    }

    private static void Questioners(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Player, Pose.Shrug, 56, 188, 1.05f);
        scene.Put("things/chair", 118, 188, 1);
        // White smoke hangs over an empty chair, since no figure is seated there. It is painted
        // before the high priest, so the raised herbs stay clear of it.
        scene.Smoke(120, 160, 26, Rgb(0xFFFFFF, 150));
        scene.Person(Cast.HighPriest, Pose.Raise.Angry, 176, 188, 1.05f, flip: true, holds: "motifs/herbs");
        scene.Person(Cast.Priest, Pose.Hold.Angry, 224, 186, 1.02f, flip: true, holds: "things/parchment");
        scene.Person(Cast.Brother, Pose.Folded, 266, 188, 1.02f, flip: true);
        scene.Shade(Rgb(0xD8D0E0));
    }

    private static void GlowingPage(SceneCanvas scene)
    {
        Bedroom(scene);
        scene.Person(Cast.Sleeper.AsPlayer, Pose.Hold.Back, 188, 188, 1.06f, flip: true, holds: "things/parchment");
        // Night comes after the figure and before the glow, so the page is the one bright thing in
        // the room. The wisps are drawn last of all, or the dark would dull them too.
        Night(scene);
        scene.Glow(168, 124, 70, Rgb(0x8CF0D0, 170));
        scene.Line("M156 108q-6 -8 0 -14t-2 -14M168 104q6 -8 0 -14t4 -12", Rgb(0xC8FFF0, 200), 0.7f);
    }

    private static void TokenInTheCrowd(SceneCanvas scene)
    {
        Street(scene);
        scene.Put("things/stall-cloth", 250, 164, 0.72f);
        scene.Crowd(Cast.Villagers, Pose.Rest, 20, 70, 2, 170, 0.8f, haze: Distance);
        scene.Person(Cast.Player, Pose.Hold, 116, 190, 1.06f, holds: "motifs/coin");
        scene.Person(Cast.Spy, Pose.Whisper, 178, 190, 1.05f, flip: true);
        // The small glow of radius 22 marks the coin, 20 units right of the player's centre, and
        // draws the eye to it in the crowd.
        scene.Glow(136, 126, 22, Rgb(0xFFE8B0, 150));
    }

    private static void Initiation(SceneCanvas scene)
    {
        Cellar(scene);
        scene.Put("things/doorway", 150, 142, 0.84f, hasShadow: false);
        // Two mirrored groups of three stand 36 units apart, at 24 to 96 and 204 to 276. They
        // leave the middle free for the player, who is painted after them and kneels nearer the
        // front.
        scene.Crowd(Cast.Hoods, Pose.Folded, 24, 96, 3, 184, 0.98f);
        scene.Crowd(Cast.Hoods, Pose.Folded, 204, 276, 3, 184, 0.98f, flip: true);
        scene.Person(Cast.Player, Pose.Pray.Kneeling, 150, 192, 1.04f);
        Candlelight(scene, 150, 110);
    }

    private static void NightStudy(SceneCanvas scene)
    {
        Study(scene);
        scene.Put("things/chair", 76, 188, 1.05f);
        scene.Person(Cast.Player, Pose.Think.Seated, 74, 188, 1.05f);
        scene.Put("things/desk", 140, 190, 1.1f);
        scene.Put("things/open-book", 130, 144, 1.4f, hasShadow: false);
        scene.Put("things/candle", 166, 144, 0.6f, hasShadow: false);
        scene.Put("things/chair", 228, 188, 1, flip: true);
        // The second chair is flipped, so its sleeper sits 2 units to the right of it, at 230
        // against 228, where the player sits 2 units to the left.
        scene.Person(Cast.Hermit, Pose.Folded.Seated.Up.Asleep, 230, 188, 1, flip: true);
        Candlelight(scene, 160, 124);
    }

    private static void StubbornGoat(SceneCanvas scene)
    {
        Sanctuary(scene);
        scene.Crowd(Cast.Brothers, Pose.Pray.Shouting, 220, 286, 3, 184, 0.96f, flip: true);
        scene.Put("hunt/wild-goat", 62, 190, 0.6f);
        // The rope runs from the goat's side of the picture to the player's hands at x 126. It is
        // painted before the player, who is flipped to face the goat and covers the rope's end.
        scene.Pole("M84 152L126 140", Rgb(0xC9AC7C), 1);
        scene.Person(Cast.Player, Pose.Pull.Angry, 140, 190, 1.05f, flip: true);
        scene.Put("things/brazier", 186, 170, 0.7f);
        scene.Smoke(186, 124, 30, Rgb(0xF0E8E0, 120));
    }

    private static void BloodRite(SceneCanvas scene)
    {
        Moonlit(scene);
        // Five stones stand 65 units apart across the picture. Their feet at y 140 are covered by
        // the ground that starts at 138, so they must be painted before it.
        scene.Row(["things/stone"], 20, 280, 5, 140, 0.56f, haze: Gloom);
        scene.Ground(138, Rgb(0x5E6A50));
        scene.Crowd(Cast.Hoods, Pose.Folded, 206, 284, 3, 182, 0.94f, flip: true);
        scene.Put("things/campfire", 168, 190, 0.6f);
        scene.Put("things/stump", 130, 190, 1.1f);
        scene.Put("motifs/bowl", 130, 172, 0.2f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Offer.Kneeling, 86, 190, 1.05f, holds: "motifs/dagger");
        Night(scene);
        // The firelight follows Night, or the dark would swallow it. It is centred near the
        // campfire and reaches 100 units, far enough to touch the kneeling player and the hoods.
        scene.Glow(164, 166, 100, Rgb(0xFF9C48, 170));
    }

    private static void RiverVigil(SceneCanvas scene)
    {
        Moonlit(scene);
        scene.Orb(200, 66, 13, Rgb(0xF2EBD0));
        scene.Water(122, Rgb(0x46608C), 0.6f);
        scene.Crowd(Cast.Foes, Pose.Cheer.Shouting, 150, 260, 3, 196, 0.9f, flip: true);
        // The crowd is painted whole and then sunk: this band of water covers everything from y
        // 164 down, and its alpha of 235 leaves hardly a trace of the legs. Painted before the
        // crowd, it would leave them standing on the river.
        scene.Fill("M0 164h300v40h-300Z", Rgb(0x3E567E, 235));
        scene.Waves(164, 200, Rgb(0x46608C));
        // The near bank goes over the water in the left corner. At x 46 its edge is near y 163, so
        // the captain with feet at 186 stands well inside it.
        scene.Shape("M-4 160Q110 160 130 204H-4Z", scene.Land(Rgb(0x5E6A50)));
        scene.Person(Cast.Captain.AsPlayer, Pose.Think, 46, 186, 1);
        Night(scene);
    }

    private static void Relic(SceneCanvas scene)
    {
        Sanctuary(scene);
        scene.Put("things/casket", 150, 140, 1.2f);
        // The glow comes before the people, so it lights the casket and does not wash over the
        // worshippers.
        scene.Glow(150, 112, 56, Rgb(0xFFE8B0, 150));
        scene.Person(Cast.Priest, Pose.Talk, 212, 188, 1.04f, flip: true);
        scene.Person(Cast.Player, Pose.Pray.Kneeling, 116, 190, 1.04f);
        scene.Crowd(Cast.Poor, Pose.Pray, 14, 72, 3, 186, 0.96f);
    }

    private static void RelicPedlar(SceneCanvas scene)
    {
        Street(scene);
        scene.Put("things/desk", 170, 190, 1);
        scene.Put("motifs/skull", 150, 148, 0.16f, hasShadow: false);
        scene.Put("things/casket", 172, 148, 0.5f, hasShadow: false);
        scene.Put("motifs/flask", 194, 148, 0.16f, hasShadow: false);
        scene.Person(Cast.Pauper, Pose.Raise.Glad, 232, 188, 1.05f, flip: true, holds: "motifs/tooth");
        scene.Person(Cast.Dame.AsOther, Pose.Pray.Glad, 106, 188, 1.02f);
        scene.Person(Cast.Player, Pose.Folded, 56, 188, 1.05f);
    }

    private static void PillarHermit(SceneCanvas scene)
    {
        Meadow(scene);
        // The pillar is a shaft that narrows from 22 units to 16, then a cap and a base that
        // overlap it by 1 and 2 units to leave no gaps. The hermit's y of 102 is the top edge of
        // the cap.
        scene.Shape("M140 176L143 108H159L162 176Z", Rgb(0xCDBFA2));
        scene.Shape("M134 102h34v7h-34Z", Rgb(0xCDBFA2));
        scene.Shape("M132 174h38v8h-38Z", Rgb(0xCDBFA2));
        scene.Person(Cast.Hermit, Pose.Point.Shouting, 150, 102, 0.56f, flip: true);
        // The pole starts beside the peasant and ends at 172,84, and the bread at 170,86 hangs on
        // its tip. The peasant is painted later and so stands in front of the lower end.
        scene.Pole("M214 150L172 84", Rgb(0x9B7148), 1.4f);
        scene.Put("motifs/bread", 170, 86, 0.14f, hasShadow: false);
        scene.Person(Cast.Peasant, Pose.Offer.Up, 228, 190, 0.92f, flip: true);
        scene.Person(Cast.Duke.AsOther, Pose.Raise.Angry.Up, 76, 190, 0.96f);
        scene.Person(Cast.Goodwife, Pose.Pray.Kneeling.Up, 32, 190, 0.9f);
    }

    private static void Brewing(SceneCanvas scene)
    {
        Cellar(scene);
        scene.Put("things/barrel", 150, 158, 1.3f);
        scene.Put("things/tub", 150, 192, 1);
        // The flat, pale oval is the foam on the tub. It lies at y 161 because a tub of scale 1 is
        // about 30 units high and stands here at 192.
        scene.Blot(150, 161, 30, 4, Rgb(0xFFF4DC), 1);
        scene.Person(Cast.Priest, Pose.Raise.Glad, 88, 188, 1.05f, holds: "motifs/goblet");
        scene.Person(Cast.Brother, Pose.Hold.Glad, 44, 186, 1, holds: "motifs/jug");
        scene.Person(Cast.Craftsman, Pose.Folded.Angry, 226, 188, 1.05f, flip: true);
        Candlelight(scene, 130, 120);
    }

    private static void TubPreacher(SceneCanvas scene)
    {
        Street(scene);
        scene.Put("things/tub", 84, 190, 0.9f);
        // The preacher stands on the upturned tub: 30 units times the tub's scale of 0.9 is 27,
        // and 190 less 27 gives a y of 163. The speaker must come after the tub.
        scene.Person(Cast.Craftsman, Pose.Raise.Shouting, 84, 163, 0.98f, holds: "things/open-book");
        scene.Crowd(Cast.Villagers, Pose.Rest.Up, 146, 232, 4, 188, 0.92f, flip: true);
        scene.Person(Cast.Duke.AsOther, Pose.Folded.Angry, 276, 190, 1.04f, flip: true);
    }

    private static void Asylum(SceneCanvas scene)
    {
        Sanctuary(scene);
        // The altar is a plain block with a cloth that hangs 4 units over each side. The cloth's
        // top edge at y 140 is where the candle stands.
        scene.Shape("M70 146h56v42h-56Z", Rgb(0xCDBFA2));
        scene.Shape("M66 140h64v10h-64Z", Rgb(0xF1E8D4));
        scene.Put("things/candle", 84, 140, 0.6f, hasShadow: false);
        scene.Person(Cast.Youth, Pose.Lift.Kneeling.Sad, 146, 190, 1.04f, flip: true);
        scene.Person(Cast.Priest, Pose.Shrug, 198, 188, 1.04f);
        scene.Person(Cast.Baron.AsOther, Pose.Hold.Angry, 266, 188, 1.05f, flip: true, holds: "things/drawn-sword");
    }

    private static void RoyalTouch(SceneCanvas scene)
    {
        Sanctuary(scene);
        scene.Person(Cast.CrownedPlayer, Pose.Hold, 112, 188, 1.08f);
        scene.Person(Cast.Girl, Pose.Pray, 140, 190, 1.12f, flip: true);
        scene.Crowd(Cast.Poor, Pose.Pray.Kneeling, 186, 282, 4, 190, 0.96f, flip: true);
        scene.Person(Cast.Physician, Pose.Offer, 56, 186, 1, holds: "motifs/bowl");
        scene.Glow(134, 130, 50, Rgb(0xFFE8B0, 110));
    }

    private static void LeakingRoof(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/stool", 150, 190, 1);
        scene.Person(Cast.Hermit, Pose.Pray.Seated.Asleep, 150, 190, 1.05f);
        // The drips fall in two columns. The one at x 84 ends at y 156 over the bucket, while the
        // one at x 152 stops at y 100 above the sleeping hermit, who has no bucket.
        scene.Line("M152 44v6M152 60v6M152 78v6M152 94v6M84 50v6M84 84v6M84 120v6M84 150v6", Rgb(0xB8D4E8), 1.2f);
        scene.Put("things/bucket", 84, 190, 1.2f);
        scene.Person(Cast.Brother, Pose.Hold.Up, 222, 188, 1, flip: true, holds: "things/bucket");
        scene.Shade(Rgb(0xD0D0DC));
        Sunbeam(scene, 150);
    }

    private static void ThreeLocks(SceneCanvas scene)
    {
        Cellar(scene);
        scene.Put("things/chest", 150, 190, 1.1f);
        // Three keyholes 22 units apart are laid on the front of one chest, with the middle one on
        // its centre at x 150. They are absolute, so a moved chest leaves them behind.
        scene.Put("motifs/keyhole", 128, 172, 0.12f, hasShadow: false);
        scene.Put("motifs/keyhole", 150, 172, 0.12f, hasShadow: false);
        scene.Put("motifs/keyhole", 172, 172, 0.12f, hasShadow: false);
        scene.Person(Cast.Priest, Pose.Offer, 84, 188, 1.04f, holds: "motifs/key");
        scene.Person(Cast.Brother, Pose.Hold, 216, 188, 1.04f, flip: true, holds: "things/spade");
        scene.Person(Cast.Brother, Pose.Hold, 260, 186, 1, flip: true, holds: "motifs/lantern");
        Candlelight(scene, 180, 140);
    }

    private static void OathStone(SceneCanvas scene)
    {
        Meadow(scene);
        scene.Put("things/oak", 40, 160, 0.8f);
        scene.Crowd(Cast.Courtiers, Pose.Pray, 190, 290, 5, 178, 0.84f, flip: true);
        // The stone is painted after the courtiers and before the player, who therefore reaches
        // over it while the witnesses stay behind.
        scene.Put("things/boulder", 146, 190, 1.6f);
        scene.Person(Cast.Player, Pose.Work, 104, 190, 1.06f);
        scene.Person(Cast.Judge, Pose.Hold, 48, 190, 1.02f, holds: "things/walking-staff");
    }
}
