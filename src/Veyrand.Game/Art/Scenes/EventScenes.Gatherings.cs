/*
 * Paints councils, feasts and public quarrels in which several people share one picture. Each
 * method takes the SceneCanvas, usually starts with a room or landscape helper, then adds people
 * and furniture from back to front and ends with light where it needs any. Since later calls cover
 * earlier ones, people seated at a table come before it and the dishes come after it.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes in which many come together, gladly or not.</content>
public static partial class EventScenes
{
    /// <summary>
    /// The three seated lords share the base y 178 and precede the long table at 188, which hides
    /// their legs. Candle and goblet follow at y 148, the height of the table top, without shadows.
    /// </summary>
    private static void DukesFallSilent(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/doorway", 48, 144, 0.9f, hasShadow: false);
        scene.Put("things/banner-boar", 150, 142, 0.62f, hasShadow: false);
        scene.Put("things/banner-eagle", 262, 142, 0.62f, hasShadow: false);
        scene.Person(Cast.CrownedPlayer, Pose.Rest.Walking, 56, 186, 1.06f);
        scene.Person(Cast.Duke, Pose.Folded.Seated.Angry, 170, 178, 1, flip: true);
        scene.Person(Cast.OldLord, Pose.Think.Seated, 212, 178, 1, flip: true);
        scene.Person(Cast.Baron, Pose.Whisper.Seated, 254, 178, 1, flip: true);
        scene.Put("things/long-table", 212, 188, 0.95f);
        scene.Put("things/candle", 190, 148, 0.5f, hasShadow: false);
        scene.Put("motifs/goblet", 234, 148, 0.16f, hasShadow: false);
        scene.Person(Cast.Lord.AsOther, Pose.Folded.Angry, 120, 190, 1.05f, flip: true);
        scene.Shade(Rgb(0xC4C4DC));
        // Centred on the doorway at x 48, so the light falls in behind the entering player; it
        // follows the cold tint to stay warm.
        scene.Glow(48, 110, 70, Rgb(0xFFD898, 110));
    }

    /// <summary>
    /// Bunting follows GreatHall, or the hall would cover it, and Sunbeam comes last to fall across
    /// the people as well as the room.
    /// </summary>
    private static void DukesContent(SceneCanvas scene)
    {
        GreatHall(scene);
        Bunting(scene);
        scene.Person(Cast.CrownedPlayer, Pose.Talk.Glad, 52, 188, 1.06f);
        scene.Put("things/open-chest", 112, 192, 0.7f);
        scene.Person(Cast.Duke.AsOther, Pose.Offer.Glad, 162, 188, 1.05f, flip: true, holds: "motifs/purse");
        scene.Person(Cast.Baron, Pose.Raise.Glad, 214, 188, 1.04f, flip: true, holds: "motifs/goblet");
        scene.Person(Cast.OldLord, Pose.Cheer.Glad, 262, 186, 1, flip: true);
        scene.Put("things/barrel", 288, 196, 0.7f);
        Sunbeam(scene, 130);
    }

    private static void OpenDoor(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/throne", 44, 186, 0.8f);
        scene.Person(Cast.CrownedPlayer, Pose.Think.Seated, 46, 184, 1.04f);
        // The waiting crowd is small, set back at y 162 and dimmed with Gloom, so that it reads as
        // a long queue behind the four petitioners at 190.
        scene.Crowd(Cast.Villagers, Pose.Rest, 150, 296, 8, 162, 0.7f, flip: true, haze: Gloom);
        scene.Person(Cast.Gaffer, Pose.Hold, 124, 190, 1.02f, flip: true, holds: "things/walking-staff");
        scene.Person(Cast.Goodwife, Pose.Talk, 172, 190, 1, flip: true);
        scene.Person(Cast.Peasant, Pose.Hold, 222, 190, 1.02f, flip: true, holds: "things/hen");
        scene.Person(Cast.Maid, Pose.Folded, 268, 190, 1, flip: true);
    }

    /// <summary>
    /// Crier and prisoner have their base at y 180, 8 units above the guard and the crowd at 188,
    /// so they appear raised on the steps, which are painted before them.
    /// </summary>
    private static void MurdererInIrons(SceneCanvas scene)
    {
        Street(scene);
        scene.Steps(90, 110, 180, 2, Rgb(0xB9A584));
        scene.Person(Cast.Envoy, Pose.Raise.Shouting, 56, 180, 1, holds: "things/parchment");
        scene.Person(Cast.Rogue, Pose.Offer.Kneeling.Sad, 112, 180, 1, holds: "motifs/shackles");
        scene.Person(Cast.Guard, Pose.Hold, 164, 188, 1.02f, flip: true, holds: "things/pike-staff");
        scene.Crowd(Cast.Villagers, Pose.Whisper, 214, 288, 3, 188, 0.96f, flip: true);
        scene.Shade(Rgb(0xDCD4DC));
    }

    /// <summary>
    /// The line is a drag mark from (96,186) to (186,184). It precedes the milestone at x 196,
    /// which covers its end, and shows which way the stone has travelled.
    /// </summary>
    private static void WanderingStone(SceneCanvas scene)
    {
        scene.MeltSnow();
        Meadow(scene);
        scene.Row(["things/vine"], 170, 290, 5, 154, 0.6f);
        scene.Line("M96 186Q140 176 186 184", Rgb(0x6A5436, 160), 5);
        scene.Put("motifs/milestone", 196, 188, 0.4f);
        scene.Person(Cast.Gaffer, Pose.Folded.OnGround.Angry, 62, 190, 1.04f);
        scene.Person(Cast.Baron.AsOther, Pose.Shrug.Glad, 250, 190, 1.05f, flip: true);
        scene.Put("things/spade", 286, 190, 0.9f);
    }

    private static void SaltPlan(SceneCanvas scene)
    {
        Solar(scene);
        scene.Person(Cast.Player, Pose.Think, 58, 188, 1.05f);
        // The easel legs run up to y 120, while the sheet that follows reaches down to 140, so
        // their upper 20 units are hidden behind it. Hill, white blocks and sheep are then laid on
        // the sheet, which spans x 112 to 192 and y 72 to 140, and must stay within it.
        scene.Pole("M128 188L138 120M176 188L166 120", Rgb(0x9B7148), 2.4f);
        scene.Shape("M112 72h80v68h-80Z", Rgb(0xF1E8D4));
        scene.Shape("M118 134Q150 86 186 134Z", Rgb(0x98AA64));
        scene.Shape("M138 124h9v8h-9ZM147 112h10v9h-10ZM158 123h9v9h-9Z", Rgb(0xFFFFFF));
        scene.Put("things/sheep", 152, 104, 0.3f, hasShadow: false);
        scene.Person(Cast.Youth.AsOther, Pose.Point.Glad, 226, 188, 1.05f, flip: true);
        scene.Put("things/barrel", 276, 190, 0.9f);
        Sunbeam(scene, 150);
    }

    /// <summary>
    /// The table comes after the three diners and before the roast and candles. Cook and player
    /// follow it, because they stand in front of the table and must not be cut off by it.
    /// </summary>
    private static void SovereignAtTable(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/tapestry", 150, 96, 0.66f, hasShadow: false);
        scene.Person(Cast.Dame, Pose.Rest.Seated, 108, 178, 1);
        scene.Person(Cast.King.AsOther, Pose.Raise.Seated.Glad, 150, 178, 1.04f, holds: "motifs/goblet");
        scene.Person(Cast.Duke, Pose.Offer.Seated, 204, 178, 1, flip: true);
        scene.Put("things/long-table", 154, 188, 0.9f);
        scene.Put("motifs/roast", 176, 150, 0.24f, hasShadow: false);
        scene.Put("things/candle", 96, 150, 0.5f, hasShadow: false);
        scene.Put("things/candle", 214, 150, 0.5f, hasShadow: false);
        scene.Person(Cast.Cook, Pose.Offer.Running.Shouting, 44, 190, 1, holds: "things/pie");
        scene.Person(Cast.Player, Pose.Pray, 264, 190, 1.04f, flip: true);
    }

    private static void FastAndGoose(SceneCanvas scene)
    {
        CouncilRoom(scene);
        // No table is placed here, so the y of 144 for roast and calendars has to agree with what
        // CouncilRoom paints.
        scene.Put("motifs/roast", 150, 144, 0.3f, hasShadow: false);
        scene.Put("motifs/calendar", 108, 144, 0.18f, hasShadow: false);
        scene.Put("motifs/calendar", 194, 144, 0.18f, flip: true, hasShadow: false);
        scene.Person(Cast.Brother.AsOther, Pose.Pray.Asleep, 44, 190, 1.04f, flip: true);
        scene.Person(Cast.HighPriest.AsSecond, Pose.Folded.Angry, 260, 190, 1.04f, flip: true);
        Sunbeam(scene, 150);
    }

    private static void RashOath(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Put("things/long-table", 140, 190, 0.9f);
        // The player stands on the table: his base is y 152, level with the roast, while that of
        // the table is 190. He is therefore placed after it, unlike a seated guest.
        scene.Person(Cast.Player, Pose.Raise.Shouting, 134, 152, 0.92f, holds: "motifs/goblet");
        scene.Put("motifs/roast", 180, 152, 0.28f, hasShadow: false);
        scene.PutAslant("motifs/jug", 90, 150, 0.2f, -80);
        scene.Person(Cast.Baron, Pose.Cheer.Glad, 40, 190, 1);
        scene.Person(Cast.Dame, Pose.Weep, 236, 190, 1, flip: true);
        scene.Person(Cast.Clerk, Pose.Hold, 276, 190, 1, flip: true, holds: "motifs/quill");
        Candlelight(scene, 140, 110);
    }
}
