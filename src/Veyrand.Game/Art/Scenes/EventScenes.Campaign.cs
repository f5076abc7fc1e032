/*
 * Paints the event pictures of camp, duel, parade and home, with one private method for a picture.
 * A method takes the canvas, has a backdrop laid down by a shared helper such as StoneRoom, Yard
 * or Encampment or by its own sky and ground calls, and then adds props and people from back to
 * front. Tint, light and weather come near the end, so the order of calls decides what covers or
 * colours what. The methods keep no state of their own; whatever they do goes into the
 * SceneCanvas. Coordinates suit a picture about 300 wide and 200 high, y grows downwards, and
 * front figures stand near y 190.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes from the camp and the edge of the battle.</content>
public static partial class EventScenes
{
    private static void CallForHelp(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/tapestry", 140, 100, 0.8f, hasShadow: false);
        scene.Put("things/chair", 62, 188, 1.1f);
        scene.Person(Cast.Player, Pose.Think.Seated, 60, 188, 1.08f);
        scene.Person(Cast.Captain, Pose.Hold, 24, 184, 1, holds: "things/pike-staff");
        scene.Person(Cast.Guard, Pose.Offer.Kneeling.Shouting, 150, 190, 1.06f, flip: true, holds: "motifs/letter");
        scene.Put("things/doorway", 248, 144, 0.9f, hasShadow: false);
        // Fills the door opening from x 226 to 262 and down to y 143. The curved top rises to y
        // 124, halfway between its ends at 128 and its control point at 120. It has to follow the
        // doorway, which would otherwise cover it, and come before the fire and smoke that are
        // seen against it.
        scene.Shape("M226 143V128Q244 120 262 128V143Z", Rgb(0x6E5450));
        scene.Put("things/blaze", 240, 126, 0.2f, hasShadow: false);
        scene.Smoke(240, 116, 22, Rgb(0x4A3A3A, 170));
        scene.Shade(Rgb(0xE0CCCC));
        // Added after Shade so that the tint does not dull it. The centre at 246, 116 lies over
        // the fire in the doorway, so the two should move together.
        scene.Glow(246, 116, 70, Rgb(0xFF8A3C, 150));
    }

    private static void Spoils(SceneCanvas scene)
    {
        Yard(scene);
        scene.Put("things/pack-mule", 250, 184, 0.86f, flip: true);
        scene.Put("things/open-chest", 150, 190, 1);
        scene.Put("motifs/silk", 104, 192, 0.26f);
        scene.Put("things/candles", 190, 188, 0.56f);
        // Shares x 150 with the chest but stands 48 units higher, so the parrot perches on it. It
        // casts no shadow because a ground shadow would place it on the floor.
        scene.Put("pets/parrot", 150, 142, 0.34f, flip: true, hasShadow: false);
        scene.Person(Cast.Steward, Pose.Hold.Glad, 56, 188, 1.05f, holds: "things/open-book");
    }

    private static void DuelWon(SceneCanvas scene)
    {
        BetweenTheArmies(scene);
        scene.Person(Cast.Captain.AsChampion, Pose.Raise.Glad, 116, 190, 1.1f, holds: "things/drawn-sword");
        scene.Person(Cast.Foe.AsOther, Pose.Shrug.OnGround.Sad, 196, 190, 1.05f, flip: true);
        // The tilt of 84 is just short of a quarter turn and lays the sword beside the beaten man,
        // 30 units from his own x of 196.
        scene.PutAslant("things/drawn-sword", 226, 190, 0.9f, 84);
        scene.Glow(130, 90, 80, Rgb(0xFFEDB0, 110));
    }

    private static void DuelLost(SceneCanvas scene)
    {
        BetweenTheArmies(scene);
        // The fallen captain uses the same lying pose that Wounded gives its patients, so a change
        // to that pose alters both pictures.
        scene.Person(Cast.Captain.AsChampion, Pose.Rest.Lying.Asleep, 130, 190, 1);
        scene.Person(Cast.Foe.AsOther, Pose.Hold, 214, 188, 1.1f, flip: true, holds: "things/drawn-sword");
        scene.Person(Cast.Youth, Pose.Work.Kneeling.Sad, 48, 190, 1);
        scene.Shade(Rgb(0xD0C8D8));
    }

    private static void Challenge(SceneCanvas scene)
    {
        BetweenTheArmies(scene);
        scene.Put("things/standing-horse", 246, 184, 0.86f, flip: true);
        scene.Person(Cast.Foe.AsOther, Pose.Point.Shouting, 186, 190, 1.08f, flip: true);
        scene.Person(Cast.Captain.AsPlayer, Pose.Think, 84, 190, 1.08f);
        scene.Person(Cast.Boy, Pose.Offer, 40, 192, 1.2f, holds: "blazons/symbols/helmet");
        // The captain stands at 84 and the foe at 186, which puts the midpoint at 135; at 136 the
        // glove lies between them and belongs to neither side.
        scene.Put("motifs/glove", 136, 190, 0.16f);
        scene.Mist(126, 36, Rgb(0xF0E8D8, 90));
    }

    private static void TwoLines(SceneCanvas scene)
    {
        BetweenTheArmies(scene);
        scene.Crowd(Cast.Foes, Pose.Rest, 120, 210, 8, 134, 0.34f, flip: true, haze: Distance);
        // Laid between the far line and the three near figures, so it veils the enemy and leaves
        // the commanders sharp. Placed any later, it would fog them too.
        scene.Mist(116, 40, Rgb(0xF4ECDC, 130));
        scene.Person(Cast.Guard, Pose.Point, 40, 190, 1, flip: true);
        scene.Person(Cast.Captain.AsPlayer, Pose.Think, 92, 190, 1.08f);
        scene.Person(Cast.Baron, Pose.Point, 140, 192, 1.02f);
    }

    private static void Captive(SceneCanvas scene)
    {
        Encampment(scene);
        scene.Put("things/tent", 150, 172, 1.05f);
        scene.Put("things/stool", 150, 190, 1);
        scene.Person(Cast.Duke.AsOther, Pose.Folded.Seated.Angry, 150, 190, 1.04f, flip: true);
        // Two short bands from x 141 to 159, centred on the prisoner's x of 150. They must follow
        // his figure to lie across his folded arms, and they do not move with him if he is
        // shifted.
        scene.Pole("M141 146h18M141 150h18", Rgb(0xC9AC7C), 1.2f);
        scene.Person(Cast.Guard, Pose.Hold, 216, 190, 1.04f, flip: true, holds: "things/pike-staff");
        scene.Person(Cast.Captain.AsPlayer, Pose.Talk, 70, 190, 1.06f, holds: "motifs/purse");
    }

    private static void GildedCell(SceneCanvas scene)
    {
        StoneRoom(scene);
        scene.Put("things/bars", 110, 112, 0.6f, hasShadow: false);
        scene.Put("things/cell-door", 256, 142, 0.86f, hasShadow: false);
        scene.Carpet(130, 164, 110, Rgb(0x7A3A40));
        scene.Put("things/chair", 84, 188, 1.05f);
        scene.Person(Cast.Player, Pose.Think.Seated.Sad, 82, 188, 1.05f);
        scene.Put("things/desk", 146, 190, 0.95f);
        scene.Put("motifs/quill", 146, 150, 0.22f, hasShadow: false);
        // Scratches a tally on the wall: four upright strokes 4 units apart, from x 160 to 172,
        // then a fifth running from 158, 92 to 175, 86 across them.
        scene.Line("M160 84v10M164 84v10M168 84v10M172 84v10M158 92l17 -6", Rgb(0x3A2516, 150), 0.7f);
        scene.Person(Cast.Foe.AsOther, Pose.Hold, 224, 188, 1.04f, flip: true, holds: "motifs/key");
        scene.Shade(Rgb(0xC4C0D4));
        // Uses the x of the barred window, 110, so the light seems to enter there, and follows
        // Shade so that it stays bright in the darkened room.
        Sunbeam(scene, 110);
    }

    private static void Boasting(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Player, Pose.Folded.Seated.Angry, 90, 178, 1);
        scene.Person(Cast.Dame, Pose.Rest.Seated.Glad, 210, 178, 1, flip: true);
        scene.Person(Cast.Baron.AsOther, Pose.Raise.Shouting, 156, 176, 1.08f, flip: true, holds: "motifs/goblet");
        // Comes after the three figures behind it so that it hides their legs; their baselines at
        // 176 and 178 lie above its own at 188. The roast and jug then stand at 146, the level of
        // the table top, and cast no ground shadow.
        scene.Put("things/long-table", 150, 188, 1);
        scene.Put("motifs/roast", 124, 146, 0.28f, hasShadow: false);
        scene.Put("motifs/jug", 190, 146, 0.2f, hasShadow: false);
        scene.Put("people/bard", 268, 190, 1.02f, flip: true);
        Candlelight(scene, 150, 110);
    }

    private static void Reproach(SceneCanvas scene)
    {
        Encampment(scene);
        scene.Crowd(Cast.Troops, Pose.Rest, 226, 292, 3, 172, 0.8f, flip: true, haze: Distance);
        scene.Person(Cast.Player, Pose.Folded, 72, 190, 1.06f);
        // Things on a desk stand about 42 times its scale above its baseline. Here 42 × 0.95 is
        // about 40, so with the desk at 192 the map and helmet go at 152. Changing the desk's
        // height or scale means moving both.
        scene.Put("things/desk", 136, 192, 0.95f);
        scene.Put("motifs/map", 122, 152, 0.24f, hasShadow: false);
        scene.Put("blazons/symbols/helmet", 154, 152, 0.22f, hasShadow: false);
        scene.Person(Cast.Captain.AsOther, Pose.Point.Angry, 204, 190, 1.08f, flip: true);
    }

    private static void Wounded(SceneCanvas scene)
    {
        // Comes before the sky and ground, as in the other scenes that call it, so that it is in
        // force before any land is drawn.
        scene.MeltSnow();
        Overcast(scene);
        scene.Ground(126, Rgb(0x7E8460));
        scene.Row(["things/tent", "things/tent-blue"], 30, 270, 4, 142, 0.62f, haze: Gloom);
        scene.Person(Cast.Guard, Pose.Rest.Lying.Asleep, 206, 166, 0.7f);
        scene.Person(Cast.Farmhand, Pose.Rest.Lying.Asleep, 216, 190, 0.9f);
        // Drawn after the farmhand at 216 so that it lies over him rather than beneath him.
        scene.Put("things/blanket", 230, 191, 0.8f);
        scene.Person(Cast.Captain.AsOther, Pose.Point.Angry, 112, 190, 1.05f);
        scene.Person(Cast.Physician, Pose.Think.Sad, 52, 190, 1.04f);
        scene.Shade(Rgb(0xC8CCD8));
        // Rain comes last, so it falls in front of the figures and is not darkened by the Shade
        // before it.
        scene.Rain(200, 0.2f, Rgb(0xD4DCE8, 100));
    }

    private static void EmptySaddle(SceneCanvas scene)
    {
        Encampment(scene);
        // No figure is placed at the horse's x of 222; the bare saddle is the point of the
        // picture. The captain is flipped to face the player at 66, away from the horse.
        scene.Put("things/standing-horse", 222, 186, 1, flip: true);
        scene.Person(Cast.Captain.AsOther, Pose.Hold.Angry, 130, 190, 1.06f, flip: true);
        scene.Person(Cast.Player, Pose.Rest.Sad, 66, 190, 1.06f);
    }

    private static void StaffOfCommand(SceneCanvas scene)
    {
        Encampment(scene);
        scene.Crowd(Cast.Troops, Pose.Cheer.Glad, 210, 290, 3, 180, 0.88f, flip: true);
        scene.Put("things/banner-lion", 28, 188, 0.84f);
        scene.Person(Cast.Player, Pose.Hold, 92, 190, 1.08f, holds: "things/walking-staff");
        scene.Person(Cast.Captain.AsOther, Pose.Offer.Kneeling, 146, 190, 1.06f, flip: true);
    }

    private static void OnParade(SceneCanvas scene)
    {
        Yard(scene);
        scene.Crowd(Cast.Troops, Pose.Rest, 120, 290, 7, 164, 0.72f, flip: true, haze: Distance);
        // The near rank of five at y 190 and scale 0.96 overlaps the hazed seven at 164 and 0.72.
        // Size, height and haze change together to give depth, so adjust them together.
        scene.Row(["people/soldier"], 140, 280, 5, 190, 0.96f, flip: true);
        scene.Person(Cast.Captain, Pose.Proud.Glad, 56, 190, 1.08f);
    }

    private static void BootsBroughtHome(SceneCanvas scene)
    {
        Overcast(scene);
        scene.Ground(126, Rgb(0x8A9066));
        scene.Row(["things/tent", "things/tent-blue"], 20, 130, 3, 136, 0.44f, haze: Gloom);
        scene.Put("things/cart", 60, 174, 0.7f);
        scene.Person(Cast.Captain, Pose.Offer.Sad, 140, 190, 1.06f, holds: "motifs/boot");
        scene.Person(Cast.Widow, Pose.Weep, 200, 190, 1.02f, flip: true);
        scene.Person(Cast.Urchin, Pose.Rest.Sad, 236, 192, 1, flip: true);
        scene.Shade(Rgb(0xD8D4DC));
    }

    private static void Patrol(SceneCanvas scene)
    {
        Street(scene);
        scene.Person(Cast.Guard, Pose.Hold.Walking, 36, 188, 1, holds: "things/pike-staff");
        scene.Person(Cast.Guard, Pose.Hold.Walking, 84, 188, 1, holds: "things/pike-staff");
        scene.Person(Cast.Captain, Pose.Rest.Walking, 134, 190, 1.04f);
        // Stands in the gap between the walkers, who are about 50 units apart at 36, 84 and 134,
        // and the goodwife at 252, who is flipped to face them.
        scene.Put("things/pig", 190, 190, 0.7f);
        scene.Person(Cast.Goodwife, Pose.Hold.Glad, 252, 188, 1, flip: true, holds: "things/basket");
    }

    /// <summary>
    /// The one-argument form gives the picture the same signature as the other scenes; the costumes
    /// choose who teaches and who learns.
    /// </summary>
    private static void SwordLesson(SceneCanvas scene) => SwordLesson(scene, Cast.OldLord, Cast.Youth.AsOther);

    private static void ParentsLesson(SceneCanvas scene) => SwordLesson(scene, Cast.OldLord.AsOther, Cast.Player);

    /// <summary>
    /// Both lessons share this body, so a change to the layout shows in each. The costumes are the
    /// sole difference between them.
    /// </summary>
    private static void SwordLesson(SceneCanvas scene, Costume master, Costume pupil)
    {
        Yard(scene);
        scene.Put("motifs/armoury", 30, 164, 0.5f);
        scene.Person(master, Pose.Point.Walking, 96, 190, 1.05f);
        scene.Person(pupil, Pose.Raise.Walking, 200, 190, 1.04f, flip: true);
        // Two practice swords with cross-guards. The first runs from 122, 121 to 162, 97, and the
        // second from 178, 112 up to 152, 86, passing 162, 96, so the blades touch there. The
        // points are fixed to fencers at 96 and 200 and have to be redrawn if either moves.
        scene.Pole("M122 121l40 -24M124 114l6 10M178 112l-26 -26M171 112l8 -8", Rgb(0x9B7148), 2.2f);
        scene.Crowd(Cast.Troops, Pose.Rest, 254, 288, 2, 168, 0.74f, flip: true, haze: Distance);
    }

    private static void GrownUp(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Player, Pose.Raise.Seated.Glad, 60, 178, 1, holds: "motifs/goblet");
        scene.Person(Cast.Dame, Pose.Offer.Seated.Glad, 112, 178, 1, holds: "motifs/bread");
        scene.Person(Cast.Baron, Pose.Rest.Seated.Glad, 158, 178, 1);
        // Hides the legs of the three seated diners. The young man is added afterwards because he
        // stands in front, at the table's end.
        scene.Put("things/long-table", 110, 188, 1);
        scene.Put("motifs/roast", 84, 146, 0.26f, hasShadow: false);
        scene.Person(Cast.Youth.AsOther, Pose.Hold.Glad, 240, 190, 1.1f, flip: true, holds: "things/drawn-sword");
        Sunbeam(scene, 190);
    }

    private static void LeftBehind(SceneCanvas scene)
    {
        Bedroom(scene);
        // The coins and letter have baselines at 136 and 146, far above the player's 188, so they
        // rest on furniture and take no ground shadow.
        scene.Put("motifs/coins", 62, 136, 0.2f, hasShadow: false);
        scene.Put("motifs/letter", 96, 146, 0.2f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Shrug.Sad, 204, 188, 1.06f, flip: true);
        scene.Shade(Rgb(0xDCD4E0));
        Sunbeam(scene, 240);
    }

    private static void Deserters(SceneCanvas scene)
    {
        Encampment(scene);
        scene.Put("things/bare-tree", 270, 180, 1.1f);
        scene.Crowd(Cast.Troops, Pose.Rest, 110, 230, 5, 160, 0.66f, flip: true, haze: Distance);
        scene.Person(Cast.Captain.AsOther, Pose.Point, 60, 190, 1.06f);
        scene.Person(Cast.Farmhand, Pose.Rest.Kneeling.Sad, 140, 190, 1, flip: true, haze: Rgb(0xFFFFFF, 70));
        scene.Person(Cast.Youth, Pose.Pray.Kneeling, 180, 190, 0.88f, flip: true, haze: Rgb(0xFFFFFF, 70));
        scene.Person(Cast.Gaffer, Pose.Rest.Kneeling.Sad, 222, 190, 1, flip: true, haze: Rgb(0xFFFFFF, 70));
        // One rope joins the three kneeling men at 140, 180 and 222. It passes through 180, 166
        // and ends at 230, 162; T mirrors the first control point to 200, 162, which keeps the
        // join smooth.
        scene.Pole("M132 162Q160 170 180 166T230 162", Rgb(0xC9AC7C), 1);
    }

    private static void WashingTruce(SceneCanvas scene)
    {
        scene.KeepSeason();
        Riverbank(scene);
        scene.Put("things/tent", 30, 124, 0.34f, haze: Distance);
        scene.Put("things/tent-blue", 270, 124, 0.34f, haze: Distance);
        scene.Person(Cast.Guard, Pose.Pull.Glad, 116, 170, 0.8f);
        scene.Person(Cast.Foe, Pose.Pull.Glad, 196, 170, 0.8f, flip: true);
        // The washing is stretched between the two men, from x 128 to 184, and sags 6 units: the
        // control point is 12 below the ends, and the curve reaches half of that.
        scene.Pole("M128 126Q156 138 184 126", Rgb(0xF1E8D4), 4);
        // Covers the men's legs, whose feet are at 170, with water from y 156 to 172, so they seem
        // to wade. The waves that follow repeat this colour; if the two differ, the patch shows as
        // a box.
        scene.Fill("M96 156H220V172H96Z", Rgb(0x6C9CAC));
        scene.Waves(156, 166, Rgb(0x6C9CAC), 0.6f);
        // The near bank hides the lower edge of the water patch, and the duke and tub come later
        // to stand on it. The colour goes through scene.Land, as it does for the other hand-drawn
        // slopes in this class.
        scene.Shape("M-4 166Q70 160 130 170Q220 172 304 172V204H-4Z", scene.Land(Rgb(0x8CA05E)));
        scene.Person(Cast.Duke.AsOther, Pose.Raise.OnGround.Glad, 44, 190, 1, holds: "motifs/goblet");
        scene.Put("things/tub", 240, 194, 0.7f);
    }

    private static void Sawdust(SceneCanvas scene)
    {
        Cellar(scene);
        scene.Row(["things/sack"], 110, 190, 4, 160, 1.1f);
        scene.Put("things/sack", 150, 190, 1.3f);
        // Spilled heap from x 156 to 196. Its control point is 24 units up, so the curve peaks 12
        // units above the floor at 190. It follows the large sack so that it spills in front.
        scene.Shape("M156 190Q174 166 196 190Z", Rgb(0xEFE4CC));
        scene.Person(Cast.Steward.AsOther, Pose.Point.Angry, 84, 188, 1.05f);
        scene.Person(Cast.Cook, Pose.Shrug, 228, 188, 1.05f, flip: true);
        scene.Person(Cast.Guard, Pose.Hold, 34, 186, 1, holds: "things/pike-staff");
        Sunbeam(scene, 150);
    }
}
