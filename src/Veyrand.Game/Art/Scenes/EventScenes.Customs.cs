namespace Veyrand.Game.Art;

/// <content>The harvest supper and the nights of misrule, which are kept on any day of the year.</content>
public static partial class EventScenes
{
    private static void SupperBarn(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xBC9462), Rgb(0xB89A62), 140);
        var boards = Enumerable.Range(0, 25).Where(board => board % 8 != 0).Select(board => FormattableString.Invariant($"M{12f + (board * 11.5f)} 48V140"));
        scene.Line(string.Concat(boards), Rgb(0x5E4028, 120), 0.7f);
        scene.Pole("M-4 46H304", Rgb(0x6A4A32), 4);
        scene.Put("things/haystack", 20, 150, 0.8f, haze: Rgb(0x7A5230, 90));
        scene.Put("things/haystack", 284, 150, 0.86f, haze: Rgb(0x7A5230, 90));
        scene.Pole("M58 48V62M242 48V62", Rgb(0x8A5E38), 0.6f);
        scene.Put("motifs/lantern", 58, 82, 0.21f, hasShadow: false);
        scene.Put("motifs/lantern", 242, 82, 0.21f, hasShadow: false);
    }

    private static void LanternLight(SceneCanvas scene)
    {
        scene.ShadeAround(150, 120, Rgb(0xFFEED6), Rgb(0xB08C80));
        scene.Glow(58, 74, 80, Rgb(0xFFB860, 200));
        scene.Glow(242, 74, 80, Rgb(0xFFB860, 200));
    }

    private static void LastSheaf(SceneCanvas scene)
    {
        SupperBarn(scene);
        scene.Crowd(Cast.Villagers, Pose.Folded, 146, 204, 4, 158, 0.74f, flip: true, haze: Gloom);
        scene.Put("things/long-table", 176, 164, 0.72f);
        scene.Put("motifs/roast", 162, 144, 0.16f, hasShadow: false);
        scene.Put("things/pie", 196, 144, 0.5f, hasShadow: false);
        scene.Put("things/stook", 252, 186, 1.24f);
        scene.Line("M136 172L120 195", Rgb(0xF8F0DC, 220), 1.8f);
        scene.Put("people/sickler", 40, 190, 1.04f);
        scene.Person(Cast.Player, Pose.Think, 102, 190, 1.06f);
        scene.Put("things/barrel", 288, 192, 0.7f);
        LanternLight(scene);
        scene.Glow(252, 156, 44, Rgb(0xFFF0C0, 110));
    }

    private static void Gleaners(SceneCanvas scene)
    {
        SupperBarn(scene);
        scene.Person(Cast.Crone, Pose.Rest.OnGround.Sad, 74, 156, 0.84f, haze: Gloom);
        scene.Person(Cast.Widow, Pose.Pray.OnGround, 106, 156, 0.84f, haze: Gloom);
        scene.Row(["things/sack"], 184, 234, 4, 136, 0.86f);
        scene.Row(["things/sack"], 196, 224, 3, 118, 0.86f);
        scene.Put("things/cart", 220, 168, 0.94f);
        scene.Pole("M181 122Q209 134 238 122M209 128q-8 -7 -9 0q2 5 9 0q8 -7 9 0q-2 5 -9 0l-4 9M209 128l5 8", Rgb(0xE0C48E), 1);
        scene.Put("people/gleaner", 42, 188, 1);
        scene.Person(Cast.Goodwife, Pose.Work.Kneeling, 142, 190, 1.06f);
        scene.Person(Cast.Steward, Pose.Hold.Glad, 268, 190, 1.06f, flip: true, holds: "things/broom");
        LanternLight(scene);
    }

    private static void TitheSheaf(SceneCanvas scene)
    {
        SupperBarn(scene);
        scene.Crowd(Cast.Villagers, Pose.Rest, 168, 196, 2, 154, 0.74f, haze: Gloom);
        scene.Put("people/sit-gossip", 34, 180, 1);
        scene.Person(Cast.Baron.AsOther, Pose.Think.Seated.Up, 92, 180, 1.04f);
        scene.Put("things/high-table", 60, 196, 1.1f);
        scene.Put("motifs/roast", 30, 153, 0.24f, hasShadow: false);
        scene.Put("motifs/bread", 66, 153, 0.17f, hasShadow: false);
        scene.Put("motifs/jug", 112, 153, 0.18f, hasShadow: false);
        scene.Put("things/stook", 146, 152, 0.9f, haze: Rgb(0x5F7444, 150), hasShadow: false);
        scene.Person(Cast.Clerk, Pose.Point.Angry, 216, 190, 1.06f, flip: true);
        scene.Put("things/stook", 268, 190, 1.1f);
        LanternLight(scene);
    }

    private static void TwoMeasures(SceneCanvas scene)
    {
        SupperBarn(scene);
        scene.Put("people/sit-friend", 34, 182, 1);
        scene.Put("people/sit-wife", 80, 180, 0.98f);
        scene.Put("things/chair", 276, 184, 1.04f, flip: true);
        scene.Person(Cast.Player, Pose.Hold.Seated, 270, 184, 1.04f, flip: true, holds: "things/silver-cup");
        scene.Person(Cast.Peasant with { Hat = FigureHat.None }, Pose.Point, 150, 172, 1.1f);
        scene.Shape("M142 76L138 63L143 67L145 58L149 66L152 57L154 66L159 59L158 67L163 64L160 74Q150 72 142 76Z", Rgb(0xD9B765));
        scene.Pole("M142 75Q150 71.5 160 73", Rgb(0x9C3B3E), 1.2f);
        scene.Put("things/high-table", 150, 196, 1.1f);
        scene.Put("things/basket", 116, 153, 1.4f, hasShadow: false);
        scene.Shape("M183 145Q189 134 197 134T211 145Z", Rgb(0xE6C468));
        scene.Put("things/basket", 197, 153, 0.9f, hasShadow: false);
        scene.Shape("M207 155Q211 148 217 150T226 155ZM172 155Q177 150 182 151T188 155Z", Rgb(0xE6C468));
        scene.Put("motifs/jug", 238, 152, 0.18f, hasShadow: false);
        LanternLight(scene);
    }

    private static void HarvestQueen(SceneCanvas scene)
    {
        SupperBarn(scene);
        Bunting(scene);
        scene.Put("things/cart-hay", 158, 172, 1.1f);
        scene.PutAslant("things/ladder", 150, 184, 0.8f, 6);
        scene.Person(Cast.Player, Pose.Hold, 44, 190, 1.06f, holds: "things/wreath");
        scene.Put("people/harvest-queen", 112, 190, 1.06f, flip: true);
        scene.Person(Cast.Damsel with { Cloth = 0x54795A }, Pose.Proud, 198, 190, 1.04f, flip: true);
        scene.Person(Cast.Baron.AsOther, Pose.Point, 250, 190, 1.04f, flip: true);
        LanternLight(scene);
    }

    private static void FullBarn(SceneCanvas scene)
    {
        Dusk(scene);
        scene.Ground(126, Rgb(0x9C9862));
        scene.Put("things/full-barn", 150, 162, 1.14f);
        scene.Put("things/sack", 184, 170, 0.8f);
        scene.Put("things/sack", 202, 172, 0.9f);
        scene.Put("people/greybeard", 34, 190, 1.02f);
        scene.Person(Cast.Player, Pose.Hold, 90, 190, 1.04f, holds: "motifs/lantern");
        scene.Put("people/dealer", 244, 190, 1.06f, flip: true);
        scene.Shade(Rgb(0xC0B8D0));
        scene.Glow(108, 150, 110, Rgb(0xFFB050, 170));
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
        scene.MeltSnow();
        Moonlit(scene);
        scene.Ground(126, Rgb(0x4C5E44));
        scene.Row(["things/apple"], 16, 284, 6, 140, 0.5f, haze: Rgb(0x22304A, 90));
        scene.Put("things/apple", 236, 184, 1.3f);
        foreach (var (x, y) in new[] { (192, 70), (239, 52), (269, 84) })
        {
            scene.Line(FormattableString.Invariant($"M{x} {y}v6"), Rgb(0x3A2516), 0.8f);
            scene.Shape(FormattableString.Invariant($"M{x - 4} {y + 6}h8v8h-8Z"), Rgb(0xE8B468));
        }

        scene.Play(ScenePart.Player, "people/toaster", 168, 190, 1.06f);
        scene.Person(Cast.Maid, Pose.Raise.Glad, 112, 188, 1, holds: "motifs/jug");
        scene.Put("people/torch-bearer", 54, 190, 1.02f);
        scene.Put("things/barrel", 282, 191, 0.7f);
        scene.Shade(Rgb(0xB8C0DC));
        scene.Glow(72, 88, 70, Rgb(0xFFB860, 160));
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
        scene.Crowd(Cast.Villagers, Pose.Cheer.Glad, 20, 50, 2, 154, 0.78f);
        scene.Person(Cast.Steward, Pose.Hold, 186, 172, 0.98f, flip: true, holds: "motifs/torch");
        scene.Pole("M100 147L200 150L256 146", Rgb(0xC9AC7C), 1.4f);
        scene.Put("things/great-candle", 88, 191, 1);
        scene.Person(Cast.Girl, Pose.Cheer.Seated.Glad, 74, 160, 1.1f);
        scene.Put("people/puller", 218, 190, 1.02f, flip: true);
        scene.Put("people/puller-green", 264, 191, 1.02f, flip: true);
        scene.Shade(Rgb(0xF2DABC));
        scene.Glow(150, 124, 70, Rgb(0xFFB860, 70));
        scene.Glow(168, 108, 30, Rgb(0xFFC878, 130));
    }

    private static void BeanKing(SceneCanvas scene)
    {
        GreenHall(scene);
        scene.Put("things/armchair", 112, 178, 1.2f);
        scene.Put("people/lad-king", 116, 164, 1.4f, hasShadow: false);
        scene.Crowd(Cast.Villagers, Pose.Cheer.Glad, 24, 62, 2, 178, 0.96f);
        scene.Put("things/high-table", 60, 196, 1.1f);
        scene.Put("motifs/roast", 40, 153, 0.28f, hasShadow: false);
        scene.Put("motifs/bread", 76, 154, 0.26f, hasShadow: false);
        scene.Put("things/button-slice", 114, 157, 1, hasShadow: false);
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
        scene.Put("things/garland", 154, 146, 0.7f);
        scene.Person(Cast.Maid, Pose.Hold.Sad, 64, 188, 1.02f, holds: "things/broom");
        scene.Person(Cast.Farmhand, Pose.Offer.Sad, 106, 190, 1.04f, holds: "things/wreath");
        scene.Put("things/garland", 30, 191, 0.7f);
        scene.Put("people/steward", 204, 190, 1.08f, flip: true);
        scene.Person(Cast.Player, Pose.Think, 254, 190, 1.08f, flip: true);
        scene.Glow(150, 124, 60, Rgb(0xFFC878, 150));
    }
}
