/*
 * Paints scenes of village, road and building life, each one a method that draws on the canvas it
 * is given. Helpers such as Hamlet, Street or Meadow give a whole place, while Overcast, Dusk and
 * Daylight are followed by a Ground call, and two scenes build even the sky by hand. Depth comes
 * from three numbers that move together: a smaller y, a smaller scale and a haze of Gloom or
 * Distance set a thing further off. Far things are therefore painted first and the near row at
 * about y 190 last.
 */
namespace Veyrand.Game.Art;

/// <content>Scenes of visits, trade and great works.</content>
public static partial class EventScenes
{
    private static void SullenVillage(SceneCanvas scene)
    {
        Overcast(scene);
        scene.Ground(126, Rgb(0x86905E));
        scene.Put("things/barn", 226, 144, 0.8f, haze: Gloom);
        scene.Put("things/house-straw", 40, 138, 0.66f, haze: Gloom);
        scene.Person(Cast.Steward, Pose.Rest.Back, 50, 188, 1.02f);
        // Crowd takes a first x, a last x, a count, a y and a scale, so five villagers stand 35
        // units apart from 150 to 290. They come before the three large figures at y 190, who
        // would otherwise be covered by them.
        scene.Crowd(Cast.Villagers, Pose.Folded.Angry, 150, 290, 5, 168, 0.8f, flip: true, haze: Gloom);
        scene.Person(Cast.Peasant, Pose.Hold.Angry, 164, 190, 1.05f, flip: true, holds: "things/pitchfork");
        scene.Person(Cast.Goodwife, Pose.Proud.Angry, 216, 190, 1.02f, flip: true);
        scene.Person(Cast.Craftsman, Pose.Folded.Angry, 266, 190, 1.05f, flip: true);
        scene.Shade(Rgb(0xDCD4D8));
    }

    private static void Mischief(SceneCanvas scene)
    {
        Hamlet(scene);
        scene.Smoke(232, 104, 40, Rgb(0x5A5054, 130));
        scene.PutAslant("things/signpost", 150, 164, 1, -12);
        scene.Person(Cast.Peasant, Pose.Point.Shouting, 100, 188, 1.02f);
        scene.Person(Cast.Craftsman, Pose.Raise.Angry, 164, 190, 1.04f, flip: true);
        scene.Person(Cast.Goodwife, Pose.Proud.Shouting, 210, 188, 1, flip: true);
        scene.Person(Cast.Spy, Pose.Whisper.Glad, 276, 192, 1.04f, flip: true);
        // The bush is painted after the spy at the same x, with its foot 8 units lower, so it
        // stands in front and hides the spy's legs.
        scene.Put("things/bush", 276, 200, 0.8f);
        scene.Put("pets/goose", 50, 190, 0.3f);
    }

    private static void Mud(SceneCanvas scene)
    {
        scene.MeltSnow();
        Overcast(scene);
        scene.Ground(126, Rgb(0x8E7A58), hasGrass: false);
        // The puddle is centred on 150,176 and reaches 54 units to each side and 10 up and down.
        // The peasant's feet at 140,180 are inside it, which is why the boot has come off.
        scene.Blot(150, 176, 54, 10, Rgb(0x4A3828), 1);
        scene.Blot(50, 146, 28, 4, Rgb(0x5E7480), 1);
        // The heap is a curve whose control point is at y 128, but its crest reaches only halfway
        // there, to about 243,149. The spade at 246,152 is therefore stuck in the top.
        scene.Shape("M210 170Q240 128 284 170Z", Rgb(0x7A6244));
        scene.Put("things/spade", 246, 152, 0.8f, hasShadow: false);
        scene.Person(Cast.Peasant, Pose.Raise.Sad, 140, 180, 0.98f, holds: "motifs/boot");
        scene.Person(Cast.Steward, Pose.Weep, 60, 190, 1.04f);
        scene.Person(Cast.Farmhand, Pose.Think.OnGround.Sad, 240, 192, 1, flip: true);
        scene.Put("pets/toad", 186, 190, 0.16f, flip: true);
    }

    private static void Welcome(SceneCanvas scene)
    {
        BeforeTheGate(scene);
        Bunting(scene);
        scene.Put("things/standing-horse", 36, 186, 0.86f);
        scene.Person(Cast.Player, Pose.Raise.Glad, 110, 190, 1.06f);
        // The crowd is painted before the trader, who stands lower at y 190 and so in front, with
        // the villagers cheering behind.
        scene.Crowd(Cast.Villagers, Pose.Cheer.Glad, 214, 292, 4, 176, 0.84f, flip: true);
        scene.Person(Cast.Trader, Pose.Hold, 176, 190, 1.04f, flip: true, holds: "things/parchment");
    }

    private static void GuestBed(SceneCanvas scene)
    {
        Bedroom(scene);
        scene.Put("motifs/web", 50, 104, 0.26f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Proud.Bent.Sad, 178, 188, 1.05f);
        scene.Person(Cast.Trader.AsOther, Pose.Offer.Glad, 238, 188, 1.04f, flip: true, holds: "motifs/supper");
        scene.Person(Cast.Maid, Pose.Rest, 278, 186, 0.98f, flip: true);
        Sunbeam(scene, 220);
    }

    private static void Choir(SceneCanvas scene)
    {
        Street(scene);
        Bunting(scene);
        scene.Put("things/bench", 196, 178, 1.2f);
        // The back row stands on the bench: their y of 152 is 26 above the bench's foot at 178,
        // and they are 30 units apart around its centre at x 196. The front row at y 192 comes
        // later and overlaps them. Shouting serves here as the open mouth of singing.
        scene.Person(Cast.Boy, Pose.Rest.Shouting, 166, 152, 1, flip: true);
        scene.Person(Cast.Girl, Pose.Rest.Shouting, 196, 152, 1, flip: true);
        scene.Person(Cast.Urchin, Pose.Rest.Shouting, 226, 152, 1, flip: true);
        scene.Person(Cast.Girl, Pose.Cheer.Shouting, 160, 192, 0.9f, flip: true);
        scene.Person(Cast.Urchin, Pose.Rest.Shouting, 206, 192, 1, flip: true);
        scene.Person(Cast.Player, Pose.Think.Glad, 84, 188, 1.06f);
        scene.Person(Cast.Duke.AsOther, Pose.Weep, 38, 188, 1.02f);
        scene.Person(Cast.Priest, Pose.Raise, 272, 188, 1, flip: true);
    }

    private static void MillQuarrel(SceneCanvas scene)
    {
        Riverbank(scene);
        scene.Put("motifs/watermill", 246, 130, 0.66f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Think, 60, 190, 1.05f);
        scene.Person(Cast.Craftsman, Pose.Offer.Kneeling.Angry, 132, 192, 1.02f, flip: true, holds: "things/parchment");
        // The peasant is not flipped, so the pointing arm goes right towards the mill at x 246,
        // away from the player.
        scene.Person(Cast.Peasant, Pose.Point.Shouting, 176, 192, 1.02f);
    }

    private static void RibbonedFox(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Player, Pose.Shrug.Back, 66, 188, 1.05f);
        scene.Put("hunt/fox", 150, 190, 0.5f, flip: true);
        // The bow is two mirrored triangles that meet in a knot at 146,160, each 9 units wide. The
        // path is absolute, so it has to be moved by hand if the fox moves or changes scale.
        scene.Shape("M146 160l-9 -8v12ZM146 160l9 -8v12Z", Rgb(0xC8443A));
        scene.Person(Cast.Farmhand, Pose.Pull, 206, 188, 1, flip: true);
        scene.Person(Cast.Duke.AsOther, Pose.Talk.Glad, 260, 188, 1.04f, flip: true);
        Sunbeam(scene, 150);
    }

    private static void WarStone(SceneCanvas scene)
    {
        Overcast(scene);
        scene.Ground(126, Rgb(0x94A068));
        scene.Put("things/slab", 150, 180, 1.3f);
        scene.Put("motifs/laurel", 150, 190, 0.24f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Rest.Sad, 88, 188, 1.05f);
        scene.Person(Cast.Duke.AsOther, Pose.Pray, 212, 188, 1.05f, flip: true);
        scene.Put("things/banner-lion", 30, 176, 0.7f);
        scene.Put("things/banner-eagle", 272, 176, 0.7f);
    }

    private static void Homecoming(SceneCanvas scene)
    {
        BeforeTheGate(scene);
        scene.Put("things/cart", 70, 186, 0.9f);
        // Three cheeses at 22, 53 and 84 carry two more at 38 and 68, which rest over the gaps 16
        // units higher. They come after the cart so that they show on top of its load bed.
        scene.Row(["motifs/cheese"], 22, 84, 3, 148, 0.26f);
        scene.Row(["motifs/cheese"], 38, 68, 2, 132, 0.24f);
        scene.Person(Cast.Player, Pose.Talk.Walking.Glad, 156, 190, 1.05f);
        scene.Person(Cast.Dame, Pose.Weep, 226, 188, 1.02f, flip: true);
        scene.Put("things/sitting-dog", 268, 190, 0.9f, flip: true);
    }

    private static void ToppingOut(SceneCanvas scene)
    {
        Daylight(scene);
        // The castle's foot is at y 140 and the ground starts at 138, so the ground painted next
        // covers the last 2 units and leaves no gap at the horizon. Other scenes sink their
        // distant buildings by 1 or 2 units in the same way.
        scene.Put("things/castle", 60, 140, 0.5f, haze: Distance, hasShadow: false);
        scene.Ground(138, Rgb(0xA8AC74));
        scene.Put("things/house", 206, 164, 1.1f);
        // The small pine shares the house's x of 206 and sits 86 units above its foot, on the
        // ridge. It must follow the house in order and in place.
        scene.Put("things/pine", 206, 78, 0.2f, hasShadow: false);
        scene.Put("things/ladder", 262, 166, 0.9f);
        scene.Person(Cast.Craftsman, Pose.Point.Glad.Up, 116, 190, 1.04f);
        scene.Person(Cast.Player, Pose.Proud.Glad, 66, 188, 1.05f);
        scene.Person(Cast.Farmhand, Pose.Raise.Glad, 236, 192, 1, flip: true, holds: "motifs/goblet");
        scene.Put("things/barrel", 278, 192, 0.7f);
    }

    private static void Wonder(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x8CA8CC), Rgb(0xF0D4B4), Rgb(0xFBE4A4));
        scene.Orb(150, 96, 30, Rgb(0xFFF4CC));
        scene.Hills(124, 6, Rgb(0xB0B48C));
        scene.Ground(140, Rgb(0xB8B07C), hasGrass: false);
        scene.Put("things/temple", 150, 152, 0.9f);
        // A row of two puts one cypress at each end, x 40 and 260, both 110 units from the temple
        // at the centre.
        scene.Row(["things/cypress"], 40, 260, 2, 152, 0.7f);
        // The glow is painted after the temple and trees but before the onlookers, so it lights
        // the monument and leaves the people in front in their own colours.
        scene.Glow(150, 90, 110, Rgb(0xFFEDB0, 90));
        scene.Crowd(Cast.Villagers, Pose.Cheer.Glad.Up, 14, 86, 3, 190, 0.74f);
        scene.Crowd(Cast.Courtiers, Pose.Rest.Up, 216, 288, 3, 190, 0.74f, flip: true);
        scene.Person(Cast.Craftsman, Pose.Weep, 124, 192, 0.76f);
    }

    private static void CaravanHome(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x8FB4C4), Rgb(0xE8DCBC), Rgb(0xF8DCA0));
        scene.Hills(104, 16, Rgb(0xA8A0A8), isRugged: true);
        scene.Put("things/town-gate", 290, 140, 0.8f, haze: Distance, hasShadow: false);
        scene.Ground(138, Rgb(0xCCB480), hasGrass: false);
        // The camel, the mule and the merchant form one line that comes nearer: y goes from 168 to
        // 188 to 190 and the scale from 0.6 to 0.9 to 1.05.
        scene.Put("motifs/camel", 30, 168, 0.6f, haze: Distance);
        scene.Put("things/pack-mule", 100, 188, 0.9f);
        scene.Person(Cast.Merchant.AsOther, Pose.Raise.Walking.Glad, 178, 190, 1.05f, holds: "motifs/purse");
        scene.Person(Cast.Boy, Pose.Cheer.Running.Glad, 236, 190, 1.05f, flip: true);
        scene.Person(Cast.Girl, Pose.Cheer.Glad, 272, 188, 1, flip: true);
    }

    private static void CaravanLost(SceneCanvas scene)
    {
        Overcast(scene);
        scene.Ground(126, Rgb(0x94906C), hasGrass: false);
        // The road's second number repeats the ground's top edge of 126, so that the road begins
        // at the horizon. Change both or neither.
        scene.Road(60, 126, Rgb(0xB4A484));
        scene.Put("hunt/onager", 40, 176, 0.56f);
        scene.Put("hunt/onager", 100, 186, 0.66f);
        scene.Person(Cast.Merchant.AsOther, Pose.Shrug.Sad, 172, 190, 1.05f);
        scene.Person(Cast.Steward, Pose.Folded.Angry, 246, 190, 1.05f, flip: true);
        scene.Shade(Rgb(0xDCD8E0));
    }

    private static void CaravanBells(SceneCanvas scene)
    {
        Dusk(scene);
        scene.Put("things/town-gate", 250, 144, 1, haze: Gloom, hasShadow: false);
        scene.Ground(143, Rgb(0x9A8868), hasGrass: false);
        scene.Put("things/pack-mule", 78, 186, 0.95f);
        // The bell hangs on the mule by position alone, 28 units right of its centre and 34 above
        // its feet, and it is painted after the animal to show against it.
        scene.Put("motifs/bell", 106, 152, 0.1f, hasShadow: false);
        scene.Person(Cast.Farmhand, Pose.Offer.Sad, 160, 190, 1.02f, holds: "motifs/cloak");
        scene.Person(Cast.Steward, Pose.Weep, 226, 190, 1.04f, flip: true);
        scene.Person(Cast.Peasant, Pose.Think.OnGround.Sad, 276, 192, 0.96f, flip: true);
        scene.Shade(Rgb(0xD8C8DC));
    }

    private static void FarHarbour(SceneCanvas scene)
    {
        scene.KeepSeason();
        Quay(scene);
        scene.Put("map/ships/junk", 220, 164, 1.3f, hasShadow: false);
        scene.Put("map/ships/dhow", 40, 128, 0.4f, hasShadow: false);
        scene.Person(Cast.Envoy, Pose.Think, 70, 190, 1.04f);
        scene.Person(Cast.Merchant, Pose.Point.Glad, 128, 190, 1.05f);
        scene.Put("things/crate", 266, 192, 0.9f);
        // The parrot perches on the crate, 24 units above the crate's foot, and has no shadow
        // because it does not stand on the ground.
        scene.Put("pets/parrot", 266, 168, 0.3f, flip: true, hasShadow: false);
    }

    private static void StonesUphill(SceneCanvas scene)
    {
        Meadow(scene);
        // The wall is left unfinished by its uneven top, which runs in four steps at y 112, 124,
        // 102 and 128 above a level foot at 160. The next call draws the stone joints within these
        // steps, so a new outline needs new joints.
        scene.Shape("M190 160V112h22v12h22v-22h24v26h26v32Z", Rgb(0xCDBFA2));
        scene.Line("M190 124h22M190 136h94M190 148h94M234 114h24M222 136v12M250 124v12M262 148v12", Rgb(0x8A7C62), 0.6f);
        scene.Put("things/barrel", 150, 184, 0.6f);
        scene.Person(Cast.Scholar.AsOther, Pose.Point.Seated, 148, 180, 1);
        scene.Person(Cast.Farmhand, Pose.Offer.Walking, 80, 190, 1, holds: "motifs/rock");
        scene.Person(Cast.Goodwife, Pose.Offer.Walking, 30, 190, 0.98f, holds: "motifs/rock");
        scene.Person(Cast.Craftsman, Pose.Work, 226, 192, 1);
        scene.Put("things/boulder", 268, 192, 0.8f);
    }

    private static void BreadForAll(SceneCanvas scene)
    {
        Street(scene);
        scene.Put("things/desk", 110, 190, 1.1f);
        // The three loaves lie at x 86, 110 and 134 on the desk's top, which is near y 144 for a
        // desk of scale 1.1 at y 190.
        scene.Row(["motifs/bread"], 86, 134, 3, 144, 0.24f);
        scene.Person(Cast.Scholar.AsOther, Pose.Talk.Glad, 46, 188, 1.05f);
        scene.Person(Cast.Goodwife, Pose.Offer.Glad, 178, 190, 1, flip: true, holds: "motifs/bread");
        scene.Person(Cast.Urchin, Pose.Cheer.Glad, 214, 192, 1, flip: true);
        scene.Crowd(Cast.Villagers, Pose.Rest.Glad, 244, 288, 2, 186, 0.96f, flip: true);
    }

    private static void ClerksFind(SceneCanvas scene)
    {
        Cellar(scene);
        scene.Put("things/shelf", 150, 146, 0.76f);
        scene.Put("motifs/web", 70, 90, 0.36f, hasShadow: false);
        scene.Put("things/book-pile", 52, 190, 1.5f);
        scene.Person(Cast.Clerk, Pose.Raise.Glad, 106, 188, 1.05f, holds: "things/parchment");
        scene.Person(Cast.Scholar, Pose.Hold.Glad, 190, 188, 1.04f, flip: true, holds: "motifs/lantern");
        scene.Put("things/chest", 248, 190, 0.8f);
        Candlelight(scene, 150, 126);
    }

    private static void Proclamation(SceneCanvas scene)
    {
        Street(scene);
        // The steps go in before the envoy, whose feet at y 180 are 8 units above those of the
        // guard and crowd, so that the crier stands over his listeners.
        scene.Steps(80, 70, 178, 2, Rgb(0xB9A584));
        scene.Put("things/banner-lion", 40, 180, 0.76f);
        scene.Person(Cast.Envoy, Pose.Lift.Shouting, 84, 180, 1.02f, holds: "motifs/scroll");
        scene.Person(Cast.Guard, Pose.Hold, 140, 188, 1, holds: "things/pike-staff");
        scene.Crowd(Cast.Villagers, Pose.Rest, 196, 288, 4, 188, 0.94f, flip: true);
    }
}
