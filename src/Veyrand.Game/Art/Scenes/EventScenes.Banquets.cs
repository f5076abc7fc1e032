/*
 * Paints the pictures of a feast night on the SceneCanvas it is given. A scene opens with a room,
 * which is FeastHall, PaintedHall or TimberHall except where it builds its own. Seated guests come
 * next and then the table, so that the table hides their laps; dishes and standing figures in
 * front follow. Many scenes close with FeastLight, which tints what has been painted, while those
 * with a light of their own set the tint and glows themselves. The methods keep no state beyond
 * the canvas, so moving a call changes what covers what.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes in the hall on the night of a feast.</content>
public static partial class EventScenes
{
    private static void FeastHall(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xAE8E6C), Rgb(0xA07C58), 136);
        scene.Put("things/window-hall", 150, 122, 0.56f, hasShadow: false);
        scene.Put("things/banner-lion", 98, 138, 0.56f, hasShadow: false);
        scene.Put("things/banner-eagle", 202, 138, 0.56f, flip: true, hasShadow: false);
        scene.Pillar(8, 15, 142, Rgb(0xBFA884));
        scene.Pillar(292, 15, 142, Rgb(0xBFA884));
    }

    /// <summary>
    /// Has to be the last call of a scene, since figures added afterwards would miss the tint. The
    /// chandeliers are hung before the tint and their glows laid after it, 8 units above, at the
    /// same x of 50 and 250.
    /// </summary>
    private static void FeastLight(SceneCanvas scene)
    {
        scene.Put("things/chandelier", 50, 72, 0.72f, hasShadow: false);
        scene.Put("things/chandelier", 250, 72, 0.72f, hasShadow: false);
        scene.Shade(Rgb(0xF6E2C8));
        scene.Glow(50, 64, 60, Rgb(0xFFC878, 130));
        scene.Glow(250, 64, 60, Rgb(0xFFC878, 130));
    }

    /// <summary>
    /// Call this after the guests behind the table and before anyone who stands in front. The table
    /// top lies 40 units above the foot at scale 1, so here it is at 196 - 40 × 1.1 = 152, where
    /// the dishes rest. The same sum fits the short tables: one with its foot at 192 and scale 1
    /// also carries its goblet at 152.
    /// </summary>
    private static void LaidTable(SceneCanvas scene)
    {
        scene.Put("things/high-table", 150, 196, 1.1f);
        scene.Put("motifs/roast", 150, 153, 0.3f, hasShadow: false);
        scene.Put("motifs/bread", 64, 152, 0.17f, hasShadow: false);
        scene.Put("motifs/jug", 240, 152, 0.19f, hasShadow: false);
        scene.Put("things/pie", 100, 152, 0.7f, hasShadow: false);
        scene.Put("motifs/cheese", 204, 153, 0.15f, hasShadow: false);
    }

    private static void BanquetGuests(SceneCanvas scene)
    {
        FeastHall(scene);
        scene.Crowd(Cast.Courtiers, Pose.Talk, 24, 276, 10, 146, 0.6f, haze: Gloom);
        scene.Put("people/sit-dame", 62, 180, 1);
        scene.Put("people/sit-duke", 106, 180, 1);
        scene.Put("people/sit-lady", 194, 180, 1, flip: true);
        scene.Put("people/sit-elder", 238, 180, 1, flip: true);
        LaidTable(scene);
        // The steward and page are painted after the table, at its two ends, so they stand on the
        // near side of it while the four sitters stay behind.
        scene.Put("people/steward", 20, 190, 1.02f);
        scene.Put("people/page", 282, 190, 1.1f, flip: true);
        FeastLight(scene);
    }

    private static void PastryCastle(SceneCanvas scene)
    {
        FeastHall(scene);
        scene.Put("people/herald", 50, 178, 0.98f);
        scene.Put("people/sit-dame", 100, 180, 1);
        scene.Person(Cast.Player, Pose.Shrug.Glad, 200, 178, 1.02f, flip: true);
        scene.Person(Cast.Duke.AsOther, Pose.Think, 240, 178, 1, flip: true);
        // LaidTable isn't used because its roast would stand at x 150, where the pastry castle
        // goes. The roast moves to 84 instead, and the dishes keep the usual height of 152 to 153.
        scene.Put("things/high-table", 150, 196, 1.1f);
        scene.Put("things/pastry-castle", 150, 153, 1.1f, hasShadow: false);
        scene.Put("motifs/roast", 84, 153, 0.3f, hasShadow: false);
        scene.Put("things/boar-platter", 218, 153, 0.9f, flip: true, hasShadow: false);
        scene.Put("things/pie", 52, 152, 0.7f, hasShadow: false);
        FeastLight(scene);
    }

    private static void WineFountain(SceneCanvas scene)
    {
        FeastHall(scene);
        scene.Crowd(Cast.Villagers, Pose.Cheer.Glad, 34, 92, 3, 160, 0.8f, haze: Gloom);
        scene.Person(Cast.Priest.AsOther, Pose.Shrug.Shouting, 216, 180, 1.06f, flip: true);
        scene.Put("people/sit-dame", 256, 180, 1, flip: true);
        scene.Put("things/high-table", 160, 196, 1.1f);
        scene.Put("things/wine-fountain", 170, 153, 1, hasShadow: false);
        // The spill starts just above the table top at y 150 and ends in three drips of uneven
        // length, the middle one reaching about 171. It is painted after the table so that it runs
        // down the front of the cloth, with the puddle on the floor at 191.
        scene.Fill("M126 150h34v16q-3 6-5 0v-6q-4 22-9 0q-4 12-8 0q-8 2-12-10Z", Rgb(0x8A2238));
        scene.Blot(110, 191, 70, 3, Rgb(0x8A2238, 220), 1);
        scene.Person(Cast.Urchin, Pose.Work.Kneeling.Glad, 30, 190, 1.15f);
        FeastLight(scene);
    }

    private static void GreatHorn(SceneCanvas scene)
    {
        PaintedHall(scene);
        scene.Put("people/sit-sulker", 34, 176, 0.96f);
        scene.Put("people/dowager", 272, 184, 1.02f, flip: true);
        scene.Put("things/short-table", 56, 192, 1);
        scene.Put("motifs/goblet", 70, 152, 0.16f, hasShadow: false);
        scene.Put("people/horn-bearer", 138, 188, 1.12f);
        scene.Person(Cast.Baron.AsOther, Pose.Offer.Back, 220, 188, 1.1f, flip: true);
        // The baron's sheet is 14 wide, hangs from y 128 and curls left along the floor at 189, a
        // little below his feet. The marks drawn next are a stem at x 193 with four bars 9 units
        // apart, from 139 to 166. Sheet and marks are fixed to the picture, so they must be moved
        // along with him.
        scene.Shape("M186 128h14v52q0 9-10 9h-26q-5-6 2-7h20Z", Rgb(0xF6EEDC));
        scene.Line("M193 133v44M189 139h8M189 148h8M189 157h8M189 166h8", Rgb(0x6B4B34), 0.6f);
        FeastLight(scene);
    }

    private static void HallHarper(SceneCanvas scene)
    {
        PaintedHall(scene);
        // A chair and its sitter share foot line and scale, and the sitter is painted second, 6
        // units further forward: 28 and 34 here. For a flipped pair the offset is reversed, as in
        // TableTalk with 204 and 198.
        scene.Put("things/chair", 28, 180, 1.04f);
        scene.Person(Cast.Player, Pose.Hold.Seated, 34, 180, 1.04f, holds: "things/silver-cup");
        scene.Play(ScenePart.Other, "people/sit-sulker", 90, 180, 1.02f);
        scene.Put("people/sit-dame", 130, 180, 1);
        scene.Put("things/high-table", 50, 196, 1.1f);
        scene.Put("motifs/roast", 62, 153, 0.28f, hasShadow: false);
        scene.Put("motifs/goblet", 112, 152, 0.16f, hasShadow: false);
        scene.Crowd(Cast.Courtiers, Pose.Folded, 214, 280, 3, 150, 0.66f, flip: true, haze: Gloom);
        scene.Put("people/bard", 214, 190, 1.14f, flip: true);
        scene.Put("people/dog-lying", 266, 190, 0.8f, flip: true);
        FeastLight(scene);
    }

    private static void SilverCups(SceneCanvas scene)
    {
        FeastHall(scene);
        scene.Put("things/doorway", 262, 140, 0.86f, hasShadow: false);
        scene.Put("things/short-table", 50, 176, 0.9f);
        scene.Put("things/silver-cup", 40, 140, 1, hasShadow: false);
        scene.Put("people/steward", 96, 190, 1.08f);
        // The three guests head for the doorway at x 262, each a little lower and larger than the
        // one before, from 1 to 1.06. All carry the same cup that still stands on the short table
        // behind them.
        scene.Person(Cast.Dame, Pose.Raise.Walking.Glad, 160, 184, 1, holds: "things/silver-cup");
        scene.Person(Cast.Duke, Pose.Hold.Walking, 204, 188, 1.04f, holds: "things/silver-cup");
        scene.Person(Cast.Baron, Pose.Raise.Walking.Glad, 250, 190, 1.06f, holds: "things/silver-cup");
        scene.Put("things/basket", 44, 190, 1);
        // This glow at the door is the scene's whole lighting. With neither chandeliers nor tint,
        // the colours stay as painted.
        scene.Glow(262, 110, 70, Rgb(0xFFC878, 130));
    }

    private static void OneCushion(SceneCanvas scene)
    {
        TimberHall(scene);
        scene.Play(ScenePart.Other, "people/sit-host", 30, 170, 0.9f);
        scene.Carpet(150, 150, 50, Rgb(0x8E3138));
        // The armchair stays empty, with the two rivals 56 and 58 units either side of it. The
        // carpet must come first or it would cover the chair's feet.
        scene.Put("things/armchair", 150, 176, 1.05f);
        scene.Put("people/dowager", 94, 190, 1.12f);
        scene.Person(Cast.Dame, Pose.Folded.Walking.Angry, 208, 190, 1.12f, flip: true);
        scene.Person(Cast.Player, Pose.Weep, 264, 188, 1.02f, flip: true);
        FeastLight(scene);
    }

    private static void CalledToTable(SceneCanvas scene)
    {
        TimberHall(scene);
        scene.Put("people/sit-lady", 34, 180, 1);
        scene.Play(ScenePart.Other, "people/sit-host", 84, 180, 1.1f);
        scene.Put("people/sit-duke", 132, 180, 1);
        scene.Put("things/high-table", 56, 196, 1.1f);
        scene.Put("motifs/roast", 108, 153, 0.26f, hasShadow: false);
        scene.Crowd(Cast.Courtiers, Pose.Pray.Glad, 190, 276, 4, 150, 0.66f, flip: true, haze: Gloom);
        // The cook takes the player's part through AsPlayer, so no Cast.Player is placed here. He
        // stands to the right of the table at x 56, between the seated company and the crowd.
        scene.Person(Cast.Cook.AsPlayer, Pose.Rest.Bent, 216, 190, 1.12f, flip: true);
        FeastLight(scene);
    }

    private static void TableTalk(SceneCanvas scene)
    {
        TimberHall(scene);
        scene.Put("people/sit-dame", 52, 180, 1);
        scene.Play(ScenePart.Other, "people/sit-elder", 112, 180, 1.12f);
        scene.Put("things/chair", 204, 180, 1.08f, flip: true);
        scene.Person(Cast.Player, Pose.Hold.Seated, 198, 180, 1.08f, flip: true, holds: "things/silver-cup");
        scene.Put("people/sit-dozer", 246, 180, 1, flip: true);
        LaidTable(scene);
        FeastLight(scene);
    }

    private static void RamsEye(SceneCanvas scene)
    {
        TimberHall(scene);
        scene.Play(ScenePart.Other, "people/sit-host", 46, 180, 1.06f);
        scene.Put("people/sit-sulker", 104, 180, 1);
        scene.Person(Cast.Player, Pose.Shrug.Seated.Back, 214, 180, 1.1f, flip: true);
        scene.Person(Cast.Duke, Pose.Folded.Seated.Angry, 254, 180, 1, flip: true);
        scene.Put("things/high-table", 150, 196, 1.1f);
        scene.Put("things/ram-platter", 76, 153, 0.9f, hasShadow: false);
        scene.Put("things/eye-dish", 172, 152, 1.4f, hasShadow: false);
        // Laid before FeastLight, so unlike the chandeliers' glows it is tinted with the rest. It
        // shares x 172 with the eye dish and has to move with it.
        scene.Glow(172, 144, 26, Rgb(0xFFF0C0, 110));
        FeastLight(scene);
    }

    private static void GameAtTable(SceneCanvas scene)
    {
        TimberHall(scene);
        scene.Person(Cast.Priest, Pose.Think, 150, 160, 0.88f, haze: Gloom);
        scene.Play(ScenePart.Other, "people/sit-host", 84, 188, 1.16f);
        scene.Put("things/chair", 226, 188, 1.1f, flip: true);
        scene.Person(Cast.Player, Pose.Think.Seated, 220, 188, 1.16f, flip: true);
        scene.Put("things/short-table", 152, 194, 1);
        // The board and the purse rest on the short table: 194 - 40 = 154. The priest is painted
        // first, small and hazed, so that he looks on from behind the players.
        scene.Put("things/chessboard", 146, 154, 1, hasShadow: false);
        scene.Put("motifs/purse", 182, 154, 0.15f, hasShadow: false);
        scene.Put("people/dog-lying", 34, 190, 0.8f);
        FeastLight(scene);
    }

    private static void LowSeat(SceneCanvas scene)
    {
        FeastHall(scene);
        scene.Put("things/dark-doorway", 262, 140, 0.84f, hasShadow: false);
        scene.Put("things/chair", 14, 172, 0.94f);
        scene.Person(Cast.Player, Pose.Hold.Seated, 20, 172, 0.94f, holds: "things/silver-cup");
        scene.Put("people/sit-dame", 72, 172, 0.92f);
        scene.Put("people/sit-duke", 126, 172, 0.92f, flip: true);
        scene.Put("things/high-table", 52, 186, 1);
        scene.Put("motifs/roast", 98, 146, 0.26f, hasShadow: false);
        // The slighted guest is painted after the table and far to its right, larger than the
        // diners, with a bowl and a rat on his own floor line of 190.
        scene.Play(ScenePart.Other, "people/sit-sulker", 236, 190, 1.14f, flip: true);
        scene.Put("motifs/bowl", 196, 190, 0.16f);
        scene.Put("things/rat", 276, 190, 0.36f, flip: true);
        // The tint is the same colour as FeastLight's, but there are no chandeliers: one warm glow
        // lies over the table and a bluish one over the dark doorway at x 262. If FeastLight's
        // tint changes, this one has to be changed by hand.
        scene.Shade(Rgb(0xF6E2C8));
        scene.Glow(70, 110, 90, Rgb(0xFFC878, 130));
        scene.Glow(262, 110, 60, Rgb(0x8FA8D8, 70));
    }

    private static void HighSeat(SceneCanvas scene)
    {
        PaintedHall(scene);
        scene.Person(Cast.Duke, Pose.Folded.Seated.Angry, 52, 180, 1);
        scene.Person(Cast.Dame, Pose.Folded.Seated.Angry, 92, 180, 1);
        scene.Put("things/armchair", 150, 176, 1.36f);
        // The youth sits 4 units above the armchair's foot, and both are oversized, so he rises
        // above the four angry neighbours at scale 1. LaidTable then covers the lower part of them
        // all.
        scene.Person(Cast.Youth.AsOther, Pose.Proud.Seated.Glad, 150, 172, 1.08f);
        scene.Person(Cast.OldLord, Pose.Folded.Seated.Angry, 208, 180, 1, flip: true);
        scene.Person(Cast.Baron, Pose.Point.Seated.Angry, 252, 180, 1, flip: true);
        LaidTable(scene);
        FeastLight(scene);
    }

    private static void LongToast(SceneCanvas scene)
    {
        FeastHall(scene);
        scene.Put("people/sit-dozer", 56, 180, 1);
        scene.Play(ScenePart.Other, "people/toaster", 122, 176, 1.14f);
        scene.Person(Cast.Player, Pose.Think.Seated, 192, 180, 1.04f, flip: true);
        scene.Person(Cast.Dame, Pose.Folded.Seated.Asleep, 234, 180, 1, flip: true);
        LaidTable(scene);
        // Added after the table so that the sleeping boy stands in front of it at the right end,
        // still holding out the pie.
        scene.Person(Cast.Boy, Pose.Offer.Asleep, 282, 190, 1.15f, flip: true, holds: "things/pie");
        FeastLight(scene);
    }

    private static void GooseLeg(SceneCanvas scene)
    {
        TimberHall(scene);
        scene.Put("people/fiddler", 266, 156, 0.76f, flip: true, haze: Gloom);
        scene.Person(Cast.Dame, Pose.Weep, 36, 164, 0.88f);
        // Here the table comes before the quarrel and is smaller, so the fighters stand in front
        // of it. Its top is at about 178 - 40 × 0.92 = 141, which is where the toppled jug lies.
        scene.Put("things/high-table", 150, 178, 0.92f);
        scene.PutAslant("motifs/jug", 88, 140, 0.18f, 70);
        scene.Person(Cast.Youth, Pose.Pull.Shouting, 70, 190, 1.06f);
        scene.Person(Cast.Baron.AsOther, Pose.Pull.Angry, 122, 190, 1.1f);
        scene.Person(Cast.Duke, Pose.Pull.Shouting, 186, 190, 1.1f, flip: true);
        // The ham is painted over the men who pull at it, halfway between the baron at 122 and the
        // duke at 186: (122 + 186) / 2 = 154. Moving either man shifts that point.
        scene.Put("motifs/ham", 154, 139, 0.26f, hasShadow: false);
        scene.Blot(226, 189, 16, 2, Rgb(0x7A4A22, 200), 1);
        scene.Put("people/hound", 254, 190, 0.46f, flip: true);
        FeastLight(scene);
    }

    private static void JestersTurn(SceneCanvas scene)
    {
        PaintedHall(scene);
        scene.Put("people/sit-friend", 30, 176, 0.96f);
        scene.Person(Cast.Dame, Pose.Cheer.Seated.Glad, 76, 176, 0.96f);
        // Two short tables at x 54 and 248 take the place of the long one, which leaves the floor
        // between them free for the jester at 150.
        scene.Put("things/short-table", 54, 190, 1);
        scene.Person(Cast.Duke.AsOther, Pose.Folded.Seated.Angry, 232, 176, 1, flip: true);
        scene.Put("people/sit-lady", 272, 176, 0.96f, flip: true);
        scene.Put("things/short-table", 248, 190, 1);
        scene.Put("motifs/goblet", 220, 150, 0.15f, hasShadow: false);
        scene.Put("things/pie", 60, 150, 0.7f, hasShadow: false);
        scene.Put("people/jester", 150, 190, 1.16f);
        FeastLight(scene);
    }

    private static void PoliteEnemies(SceneCanvas scene)
    {
        PaintedHall(scene);
        // The two rivals are drawn at 1.16 against 1 for their neighbours, which makes them stand
        // out in a row that shares one table.
        scene.Person(Cast.Baron.AsOther, Pose.Offer.Seated.Angry, 106, 182, 1.16f);
        scene.Person(Cast.Trader, Pose.Offer.Seated.Glad, 196, 182, 1.16f, flip: true);
        scene.Put("people/sit-lady", 48, 180, 1);
        scene.Put("people/sit-elder", 252, 180, 1, flip: true);
        scene.Put("things/high-table", 150, 196, 1.1f);
        scene.Put("motifs/bread", 150, 152, 0.26f, hasShadow: false);
        scene.Put("motifs/goblet", 80, 152, 0.16f, hasShadow: false);
        scene.Put("things/parchment", 222, 152, 0.8f, hasShadow: false);
        FeastLight(scene);
    }

    private static void AppleAndKnife(SceneCanvas scene)
    {
        TimberHall(scene);
        scene.Put("things/fireplace", 244, 140, 0.84f, hasShadow: false);
        // A circle of radius 4.4 that starts at its left edge, so its centre is 239.6 + 4.4 = 244,
        // directly above the fireplace at the same x. It sits high on the wall at y 55, across the
        // room from the player with the dagger.
        scene.Shape("M239.6 55a4.4 4.4 0 1 0 8.8 0a4.4 4.4 0 1 0 -8.8 0Z", Rgb(0xB8322D));
        scene.Crowd(Cast.Courtiers, Pose.Weep.Seated, 132, 232, 4, 176, 0.94f, flip: true);
        scene.Put("things/high-table", 200, 192, 1);
        scene.Put("motifs/roast", 190, 152, 0.26f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Raise.Walking, 52, 190, 1.14f, holds: "motifs/dagger");
        scene.Shade(Rgb(0xF2DABC));
        scene.Glow(244, 116, 90, Rgb(0xFFB860, 170));
    }

    private static void BehindTheArras(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x8E7A68), Rgb(0x80664E), 140);
        scene.Put("things/doorway", 44, 142, 0.84f, hasShadow: false);
        // The dancer is painted after the doorway, at 0.6 and with a warm haze, so she seems to be
        // in the bright room beyond. The two whisperers stay right of the arras at x 132, out of
        // her line.
        scene.Put("people/dancer-lady", 40, 140, 0.6f, haze: Rgb(0xFFD490, 110));
        scene.Put("things/casement", 226, 112, 0.8f, hasShadow: false);
        scene.Put("things/arras", 132, 172, 1.36f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Think, 196, 188, 1.1f);
        scene.Person(Cast.Steward.AsSecond, Pose.Whisper, 240, 188, 1.08f, flip: true);
        scene.Put("things/candles", 284, 188, 0.8f);
        scene.Shade(Rgb(0xB8A8BC));
        scene.Glow(44, 110, 80, Rgb(0xFFB860, 170));
        scene.Glow(284, 100, 80, Rgb(0xFFC878, 130));
    }

    private static void WanderingCup(SceneCanvas scene)
    {
        PaintedHall(scene);
        scene.Put("people/tipsy", 34, 160, 0.8f, haze: Gloom);
        scene.Person(Cast.Spy, Pose.Whisper, 270, 158, 0.8f, flip: true, haze: Gloom);
        scene.Person(Cast.Player, Pose.Think.Seated, 96, 182, 1.12f);
        scene.Put("people/sit-dozer", 52, 182, 1);
        scene.Person(Cast.Duke.AsOther, Pose.Folded.Seated, 204, 182, 1.12f, flip: true);
        scene.Put("things/high-table", 150, 196, 1.1f);
        // The two goblets are alike in size and stand 24 units either side of x 150, so neither is
        // marked out. The glow below is centred between them, and a darker tint replaces
        // FeastLight's.
        scene.Put("motifs/goblet", 126, 152, 0.2f, hasShadow: false);
        scene.Put("motifs/goblet", 174, 152, 0.2f, hasShadow: false);
        scene.Put("motifs/jug", 236, 152, 0.19f, hasShadow: false);
        scene.Shade(Rgb(0xC8B4C0));
        scene.Glow(150, 136, 80, Rgb(0xFFC878, 130));
    }

    private static void SixtyPies(SceneCanvas scene)
    {
        FeastHall(scene);
        scene.Person(Cast.Player, Pose.Weep, 34, 186, 1.04f);
        scene.Play(ScenePart.Other, "people/sit-host", 248, 180, 1.08f, flip: true);
        scene.Put("things/high-table", 186, 196, 1.1f);
        scene.Row(["things/pie"], 150, 270, 5, 152, 0.8f);
        // The second row stands 10 units above the first and is painted after it, which makes a
        // heap of five pies below and three above. The letter lies another 10 higher, at 132, so
        // it tops the heap.
        scene.Row(["things/pie"], 164, 224, 3, 142, 0.8f);
        scene.Person(Cast.Cook, Pose.Offer.Walking, 96, 190, 1.08f, holds: "things/pie");
        scene.PutAslant("motifs/letter", 196, 132, 0.13f, -20);
        FeastLight(scene);
    }

    private static void NursesPudding(SceneCanvas scene)
    {
        TimberHall(scene);
        scene.Play(ScenePart.Other, "people/sit-lady", 60, 180, 1.06f);
        scene.Put("things/chair", 98, 180, 1.04f);
        scene.Person(Cast.Player, Pose.Hold.Seated, 104, 180, 1.04f, holds: "things/silver-cup");
        scene.Put("things/high-table", 40, 196, 1.1f);
        scene.Put("motifs/goblet", 82, 152, 0.16f, hasShadow: false);
        scene.Person(Cast.Crone, Pose.Offer.Bent.Glad, 192, 190, 1.08f, flip: true, holds: "things/pie");
        scene.Person(Cast.Cook, Pose.Folded.Angry, 252, 188, 1.06f, flip: true);
        // The steam rises from the pie in the nurse's hands, 26 units left of her because she is
        // flipped. It is painted after her, and has to move if she does.
        scene.Smoke(166, 132, 16, Rgb(0xFFFFFF, 130));
        FeastLight(scene);
    }

    private static void MorningAfter(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xA8988C), Rgb(0x94785C), 136);
        scene.Put("things/window-hall", 90, 122, 0.56f, hasShadow: false);
        scene.Put("things/window-hall", 210, 122, 0.56f, hasShadow: false);
        scene.Put("people/sit-dozer", 84, 170, 0.94f);
        scene.Put("things/high-table", 130, 184, 1);
        // The jug and goblet are tilted by 84 and -80, so they lie on their sides in opposite
        // directions near the table top at 184 - 40 = 144.
        scene.PutAslant("motifs/jug", 130, 140, 0.2f, 84);
        scene.PutAslant("motifs/goblet", 172, 142, 0.16f, -80);
        scene.Blot(150, 160, 12, 7, Rgb(0x7A1F2B, 150), 1);
        scene.Blot(70, 163, 8, 5, Rgb(0x7A4A22, 130), 1);
        scene.Put("people/sleeper", 120, 191, 0.92f);
        scene.Put("motifs/boot", 30, 190, 0.18f);
        scene.Put("people/steward", 258, 190, 1.08f, flip: true);
        scene.Put("things/bones", 200, 190, 0.8f, hasShadow: false);
        scene.Shade(Rgb(0xDAD4E0));
        // The beam starts at x 210, the place of the right-hand window, and falls to the lower
        // left. It comes after the tint so that the daylight stays bright, and there are no
        // chandeliers to compete with it.
        scene.Beam(210, 60, 30, 150, 190, 90, Rgb(0xF0F0FF, 90));
    }

    private static void SingingDukes(SceneCanvas scene)
    {
        PaintedHall(scene);
        scene.Put("people/toaster", 44, 186, 1.04f);
        scene.Person(Cast.Baron, Pose.Cheer.Shouting, 92, 188, 1.06f);
        scene.Put("people/singer", 136, 190, 1.1f);
        scene.Person(Cast.Duke.AsOther, Pose.Offer.Glad, 180, 188, 1.06f, holds: "motifs/purse");
        // The four singers stand 44 to 48 units apart, while the player is set off by a gap of 74
        // and flipped to face them.
        scene.Person(Cast.CrownedPlayer, Pose.Talk.Glad, 254, 190, 1.1f, flip: true);
        FeastLight(scene);
    }

    private static void NoComplaints(SceneCanvas scene)
    {
        TimberHall(scene);
        scene.Person(Cast.OldLord, Pose.Think.Seated, 58, 180, 1.04f);
        scene.Person(Cast.Duke.AsOther, Pose.Shrug, 106, 178, 1.04f);
        scene.Person(Cast.Baron, Pose.Think.Seated.Up, 196, 180, 1.04f, flip: true);
        scene.Person(Cast.Lord, Pose.Offer.Seated.Glad, 242, 180, 1.04f, flip: true, holds: "motifs/purse");
        scene.Put("things/high-table", 150, 196, 1.1f);
        // The sheet is 30 wide at the back and 38 at the front, so it looks as if it were lying
        // flat. It has to come after the table, whose top is at 152, or the table would hide it.
        scene.Shape("M134 146h30l5 8h-38Z", Rgb(0xFFFAEE));
        scene.Put("motifs/quill", 174, 152, 0.2f, hasShadow: false);
        scene.Put("motifs/coins", 84, 153, 0.16f, hasShadow: false);
        FeastLight(scene);
    }

    private static void NameDay(SceneCanvas scene)
    {
        TimberHall(scene);
        scene.Put("things/garland", 112, 62, 0.9f, hasShadow: false);
        scene.Put("things/garland", 188, 62, 0.9f, hasShadow: false);
        scene.Put("things/chair", 44, 180, 1.04f);
        scene.Person(Cast.Player, Pose.Hold.Seated, 50, 180, 1.04f, holds: "things/silver-cup");
        scene.Put("people/sit-dame", 98, 180, 1);
        // The boy is placed between the seated guests and before the table is painted, so that he
        // stands behind it. His scale of 1.15 lets him show above the top at 152.
        scene.Person(Cast.Boy.AsOther, Pose.Talk, 150, 158, 1.15f);
        scene.Person(Cast.Girl, Pose.Whisper.Glad, 196, 168, 1.1f, flip: true);
        scene.Person(Cast.Widow, Pose.Think.Seated, 240, 180, 1, flip: true);
        scene.Put("things/high-table", 150, 196, 1.1f);
        scene.Put("things/pie", 176, 153, 1, hasShadow: false);
        scene.Put("motifs/honey", 120, 153, 0.17f, hasShadow: false);
        scene.Put("motifs/gift", 216, 153, 0.18f, hasShadow: false);
        FeastLight(scene);
    }

    /// <summary>
    /// The room for closer scenes, built with Chamber and not Hall. The panelling goes on before
    /// the tapestry, which hangs in the middle at x 150, so nothing tall should be placed there if
    /// it is meant to be seen.
    /// </summary>
    private static void TimberHall(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xC8AC80), Rgb(0x9A7450), 140);
        Wainscot(scene, Rgb(0x74502E));
        scene.Put("things/tapestry", 150, 100, 0.8f, hasShadow: false);
    }

    private static void PaintedHall(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xA8A088), Rgb(0xA07C58), 136);
        // The painted band covers y 96 to 136 and so ends at the 136 passed to Hall; change the
        // two together. It overshoots the 300 wide picture by 4 units on each side to leave no
        // bare edge. The gilt line, the arras and the pillars come after it, and the pillars stand
        // 54 units either side of the middle.
        scene.Shape("M-4 96h308v40h-308Z", Rgb(0x5C6C7C));
        scene.Line("M0 101H300", Rgb(0xDDAE50), 1.4f);
        scene.Put("things/arras", 150, 112, 0.7f, hasShadow: false);
        scene.Pillar(96, 12, 142, Rgb(0xBFB494));
        scene.Pillar(204, 12, 142, Rgb(0xBFB494));
    }
}
