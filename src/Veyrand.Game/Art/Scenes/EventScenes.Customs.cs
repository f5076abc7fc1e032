namespace Veyrand.Game.Art;

/// <content>The harvest home and the customs of the twelve nights.</content>
public static partial class EventScenes
{
    private static void Stubble(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x8FB4C4), Rgb(0xF0DCB0), Rgb(0xF9D795));
        scene.Clouds(3, 44, 70, Rgb(0xFFFAEA, 190));
        scene.Hills(112, 8, Rgb(0xB4B488));
        scene.Ground(124, Rgb(0xD4B66C));
        scene.Row(["things/stook"], 14, 290, 9, 136, 0.4f, haze: Distance);
    }

    private static void LastSheaf(SceneCanvas scene)
    {
        Stubble(scene);
        scene.Put("things/stook", 252, 182, 1.2f);
        scene.Crowd(Cast.Villagers, Pose.Folded, 150, 200, 3, 156, 0.66f, flip: true, haze: Distance);
        scene.Put("people/sickler", 46, 190, 1.04f);
        scene.Person(Cast.Player, Pose.Think, 112, 190, 1.06f);
        scene.Put("things/barrel", 286, 191, 0.6f);
        scene.Glow(252, 150, 44, Rgb(0xFFF0C0, 110));
    }

    private static void Gleaners(SceneCanvas scene)
    {
        Stubble(scene);
        scene.Put("things/cart-hay", 226, 166, 0.8f);
        scene.Put("people/gleaner", 44, 176, 0.88f);
        scene.Put("people/gleaner", 112, 190, 1.04f);
        scene.Put("things/basket", 70, 191, 0.9f);
        scene.Person(Cast.Steward, Pose.Proud.Glad, 250, 190, 1.04f, flip: true);
    }

    private static void TitheSheaf(SceneCanvas scene)
    {
        Stubble(scene);
        scene.Put("people/sit-gossip", 60, 180, 1);
        scene.Person(Cast.Baron.AsOther, Pose.Think.Seated.Up, 112, 180, 1.04f);
        scene.Put("things/high-table", 60, 196, 1.1f);
        scene.Put("motifs/bread", 84, 152, 0.17f, hasShadow: false);
        scene.Put("things/stook", 146, 152, 0.9f, haze: Rgb(0x5F7444, 150), hasShadow: false);
        scene.Person(Cast.Clerk, Pose.Point.Angry, 214, 190, 1.06f, flip: true);
        scene.Put("things/stook", 268, 190, 1);
    }

    private static void TwoMeasures(SceneCanvas scene)
    {
        Stubble(scene);
        scene.Put("people/sit-friend", 34, 182, 1);
        scene.Put("people/sit-wife", 80, 180, 0.98f);
        scene.Put("things/chair", 276, 184, 1.04f, flip: true);
        scene.Person(Cast.Player, Pose.Hold.Seated, 270, 184, 1.04f, flip: true, holds: "things/silver-cup");
        scene.Person(Cast.Peasant, Pose.Talk, 150, 172, 1.1f);
        scene.Put("things/high-table", 150, 196, 1.1f);
        scene.Put("things/basket", 116, 153, 1.4f, hasShadow: false);
        scene.Put("things/basket", 196, 153, 0.9f, hasShadow: false);
        scene.Put("motifs/jug", 230, 152, 0.18f, hasShadow: false);
        scene.Shade(Rgb(0xFAE0C0));
    }

    private static void HarvestQueen(SceneCanvas scene)
    {
        Stubble(scene);
        scene.Put("things/cart-hay", 160, 178, 1.1f);
        scene.PutAslant("things/ladder", 150, 186, 0.8f, 6);
        scene.Put("people/harvest-queen", 104, 190, 1.06f);
        scene.Person(Cast.Damsel, Pose.Proud, 194, 190, 1.04f, flip: true);
        scene.Person(Cast.Baron.AsOther, Pose.Point, 244, 190, 1.04f, flip: true);
        scene.Put("people/yokel", 40, 188, 1);
    }

    private static void FullBarn(SceneCanvas scene)
    {
        Stubble(scene);
        scene.Put("things/full-barn", 150, 162, 1.14f);
        scene.Put("things/sack", 110, 168, 0.8f);
        scene.Put("things/sack", 194, 168, 0.8f);
        scene.Put("people/greybeard", 40, 190, 1.02f);
        scene.Person(Cast.Player, Pose.Think, 88, 190, 1.04f);
        scene.Put("people/dealer", 236, 190, 1.06f, flip: true);
        scene.Put("things/hen", 160, 190, 0.7f);
        scene.Shade(Rgb(0xFAE0C0));
    }

    private static void Mummers(SceneCanvas scene)
    {
        NightWood(scene);
        scene.Put("things/cottage-front-lit", 44, 176, 1.04f);
        scene.Person(Cast.Maid, Pose.Weep, 100, 188, 0.98f);
        scene.Put("people/mummer", 170, 190, 1.14f, flip: true);
        scene.Put("people/fiddler", 222, 188, 1, flip: true);
        scene.Put("people/torch-bearer", 270, 190, 1.02f, flip: true);
        scene.Shade(Rgb(0xA8B0D4));
        scene.Glow(252, 90, 90, Rgb(0xFFB860, 170));
        scene.Glow(66, 140, 80, Rgb(0xFFB860, 170));
    }

    private static void OrchardToast(SceneCanvas scene)
    {
        Moonlit(scene);
        scene.Ground(126, Rgb(0x4C5E44));
        scene.Row(["things/bare-orchard-tree"], 20, 280, 5, 140, 0.56f, haze: Rgb(0x22304A, 90));
        scene.Put("things/bare-orchard-tree", 232, 184, 1.2f);
        scene.Put("people/toaster", 168, 190, 1.06f);
        scene.Person(Cast.Maid, Pose.Raise.Glad, 112, 188, 1, holds: "motifs/jug");
        scene.Put("people/lantern-bearer", 54, 190, 1.02f);
        scene.Put("things/barrel", 282, 191, 0.7f);
        scene.Shade(Rgb(0xB8C0DC));
        scene.Glow(80, 140, 80, Rgb(0xFFB860, 170));
        scene.Glow(220, 120, 70, Rgb(0xFFC878, 130));
    }

    private static void GreenHall(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xC0A078), Rgb(0x98744E), 140);
        Wainscot(scene, Rgb(0x74502E));
        scene.Put("things/garland", 56, 64, 1.1f, hasShadow: false);
        scene.Put("things/garland", 244, 64, 1.1f, hasShadow: false);
        scene.Put("things/hearth", 150, 142, 0.9f, hasShadow: false);
        scene.Put("things/garland", 150, 94, 1.1f, hasShadow: false);
        scene.Glow(150, 124, 90, Rgb(0xFFB860, 170));
    }

    private static void FestivalLog(SceneCanvas scene)
    {
        GreenHall(scene);
        scene.Crowd(Cast.Villagers, Pose.Cheer.Glad, 20, 50, 2, 160, 0.78f);
        scene.Put("things/great-log", 90, 190, 1.05f);
        scene.Person(Cast.Girl, Pose.Cheer.Seated.Glad, 80, 166, 1.1f);
        scene.Pole("M112 166L196 148L250 146", Rgb(0xC9AC7C), 1.4f);
        scene.Put("people/puller", 194, 190, 1.02f, flip: true);
        scene.Put("people/puller-green", 244, 191, 1.02f, flip: true);
        scene.Shade(Rgb(0xF2DABC));
        scene.Glow(150, 124, 70, Rgb(0xFFB860, 70));
    }

    private static void BeanKing(SceneCanvas scene)
    {
        GreenHall(scene);
        scene.Put("things/armchair", 112, 178, 1.2f);
        scene.Put("people/lad-king", 116, 164, 1.4f, hasShadow: false);
        scene.Crowd(Cast.Villagers, Pose.Cheer.Glad, 24, 62, 2, 178, 0.96f);
        scene.Put("things/high-table", 60, 196, 1.1f);
        scene.Put("things/pie", 150, 153, 1, hasShadow: false);
        scene.Put("motifs/roast", 60, 153, 0.28f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Offer.Bent, 212, 190, 1.1f, flip: true, holds: "motifs/jug");
        scene.Put("people/cook", 266, 188, 1.02f, flip: true);
        scene.Shade(Rgb(0xF2DABC));
        scene.Glow(150, 124, 70, Rgb(0xFFB860, 70));
    }

    private static void LeadPouring(SceneCanvas scene)
    {
        GreenHall(scene);
        scene.Person(Cast.Maid, Pose.Pray.Glad, 44, 186, 1.02f);
        scene.Person(Cast.Crone, Pose.Work, 100, 188, 1.08f);
        scene.Put("things/stool", 146, 190, 1.1f);
        scene.Put("things/wash-tub", 146, 164, 0.9f, hasShadow: false);
        scene.Smoke(146, 144, 22, Rgb(0xFFFFFF, 150));
        scene.Person(Cast.Baron.AsOther, Pose.Weep, 200, 188, 1.08f, flip: true);
        scene.Person(Cast.Player, Pose.Think, 252, 188, 1.06f, flip: true);
        scene.Shade(Rgb(0xC8B0B8));
        scene.Glow(150, 130, 100, Rgb(0xFFB860, 170));
    }

    private static void GiftNight(SceneCanvas scene)
    {
        GreenHall(scene);
        scene.Crowd(Cast.Courtiers, Pose.Folded, 20, 52, 2, 166, 0.82f, haze: Gloom);
        scene.Person(Cast.Player, Pose.Hold.Sad, 90, 190, 1.1f, holds: "motifs/glove");
        scene.Person(Cast.Duke.AsOther, Pose.Raise.Glad, 222, 190, 1.1f, flip: true, holds: "things/falcon-perched");
        scene.Put("things/open-chest", 262, 190, 0.8f);
        scene.Shade(Rgb(0xF2DABC));
        scene.Glow(150, 124, 70, Rgb(0xFFB860, 70));
    }

    private static void GreeneryDown(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xC0A078), Rgb(0x98744E), 140);
        Wainscot(scene, Rgb(0x74502E));
        scene.Put("things/hearth", 150, 140, 0.9f, hasShadow: false);
        scene.Put("things/garland", 50, 64, 1, hasShadow: false);
        scene.PutAslant("things/ladder", 24, 160, 0.96f, 8);
        scene.Put("things/garland", 150, 146, 0.7f);
        scene.Person(Cast.Maid, Pose.Hold.Sad, 84, 188, 1.02f, holds: "things/broom");
        scene.Person(Cast.Farmhand, Pose.Rest.Sad, 124, 190, 1.02f);
        scene.Put("things/garland", 30, 191, 0.7f);
        scene.Put("people/steward", 204, 190, 1.08f, flip: true);
        scene.Person(Cast.Player, Pose.Think, 254, 190, 1.08f, flip: true);
        scene.Glow(150, 124, 50, Rgb(0xFFC878, 130));
    }
}
