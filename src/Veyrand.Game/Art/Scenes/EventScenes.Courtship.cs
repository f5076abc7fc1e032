namespace Veyrand.Game.Art;

/// <content>Scenes of a courtship.</content>
public static partial class EventScenes
{
    private static void GloveOnTheSill(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xC4B094), Rgb(0xA68A68), 176);
        scene.Shape("M96 146V92a54 48 0 0 1 108 0V146Z", Rgb(0xBCD8DC));
        scene.Put("things/apple", 176, 160, 0.7f, haze: Distance, hasShadow: false);
        scene.Put("things/rosebush", 122, 150, 0.56f, hasShadow: false);
        scene.Pole("M96 146V92a54 48 0 0 1 108 0V146", Rgb(0xCDBFA2), 6);
        scene.Shape("M80 144h140v34h-140Z", Rgb(0xCDBFA2));
        scene.Shape("M84 146Q82 134 100 135H200Q218 134 216 146Z", Rgb(0x9C3B3E));
        scene.PutAslant("motifs/glove", 146, 136, 0.3f, 62);
        scene.Put("motifs/lute", 248, 184, 0.66f);
        scene.Put("things/tapestry", 38, 124, 0.8f, hasShadow: false);
        Sunbeam(scene, 140);
    }

    private static void Proposal(SceneCanvas scene)
    {
        Dusk(scene);
        scene.Orb(150, 84, 16, Rgb(0xFFE8C0));
        scene.Put("things/castle", 256, 134, 0.4f, haze: Gloom, hasShadow: false);
        scene.Ground(132, Rgb(0x7E9060));
        scene.Put("things/apple", 30, 176, 1.1f);
        scene.Person(Cast.Player, Pose.Offer.Kneeling.Glad, 122, 190, 1.08f, holds: "motifs/ring");
        scene.Person(Cast.Beloved, Pose.Pray.Glad, 182, 190, 1.06f, flip: true);
        scene.Put("things/rosebush", 254, 194, 0.9f);
        scene.Glow(150, 120, 90, Rgb(0xFFD8A8, 90));
    }

    private static void BoxReturned(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/casement", 150, 100, 0.8f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Hold.Sad, 78, 188, 1.06f, holds: "things/parchment");
        scene.Put("things/desk", 146, 190, 1);
        scene.Put("things/chest", 140, 148, 0.34f, hasShadow: false);
        scene.Put("motifs/ring", 168, 148, 0.12f, hasShadow: false);
        scene.Person(Cast.Envoy, Pose.Rest.Walking, 244, 188, 1.04f);
        scene.Shade(Rgb(0xC0C0D8));
        Sunbeam(scene, 150);
    }

    private static void MillWalk(SceneCanvas scene)
    {
        scene.MeltSnow();
        Riverbank(scene);
        scene.Put("motifs/watermill", 244, 128, 0.56f, hasShadow: false);
        scene.Put("things/willow", 40, 170, 0.9f);
        scene.Person(Cast.Player, Pose.Rest.Walking.Glad, 112, 190, 1.02f);
        scene.Person(Cast.Beloved, Pose.Point.Walking.Glad, 146, 192, 1);
        scene.PutAslant("motifs/dove", 204, 100, 0.14f, -10);
    }

    private static void Serenade(SceneCanvas scene)
    {
        scene.MeltSnow();
        Moonlit(scene);
        scene.Orb(50, 66, 12, Rgb(0xF2EBD0));
        scene.Ground(150, Rgb(0x5E7454));
        HouseWall(scene, 160, 166);
        scene.Shape("M180 108V72a16 16 0 0 1 32 0V108Z", Rgb(0xF2C878));
        scene.Person(Cast.Beloved, Pose.Think.Glad, 198, 130, 0.66f, flip: true);
        scene.Shape("M172 106h48v30h-48Z", Rgb(0xA8A0A0));
        scene.Put("things/casement", 266, 104, 0.6f, hasShadow: false);
        scene.Put("things/rosebush", 214, 176, 0.9f);
        scene.Person(Cast.Player, Pose.Talk.Up.Shouting, 104, 190, 1.04f);
        scene.PutAslant("motifs/lute", 112, 150, 0.36f, 20);
        Night(scene);
        scene.Glow(196, 84, 56, Rgb(0xFFC878, 140));
    }

    private static void CarvedHeart(SceneCanvas scene)
    {
        Passage(scene);
        scene.Put("things/door", 150, 177, 1.25f, hasShadow: false);
        scene.Line("M150 120Q130 106 139 98Q146 94 150 102Q154 94 161 98Q170 106 150 120M134 128h10M156 128h10", Rgb(0xF1E8D4), 1.2f);
        scene.Person(Cast.Beloved, Pose.Weep, 84, 190, 1.04f);
        scene.Person(Cast.Maid, Pose.Whisper.Glad, 222, 190, 1, flip: true);
        scene.Person(Cast.Goodwife, Pose.Hold.Glad, 264, 190, 1, flip: true, holds: "things/basket");
    }

    private static void HorseFair(SceneCanvas scene)
    {
        Meadow(scene);
        Bunting(scene);
        scene.Put("things/fence", 60, 156, 0.9f);
        scene.Put("things/standing-horse", 140, 184, 0.95f, haze: Rgb(0xC8B080, 70));
        scene.Person(Cast.Beloved, Pose.Lift.Glad, 226, 190, 1.02f, flip: true);
        scene.Person(Cast.Player, Pose.Think, 268, 190, 1.04f, flip: true);
        scene.Person(Cast.Trader, Pose.Proud.Glad, 46, 190, 1.04f);
    }

    private static void ApplePeel(SceneCanvas scene)
    {
        Solar(scene);
        scene.Put("things/fireplace", 150, 146, 1);
        scene.Put("things/chair", 80, 188, 1.05f);
        scene.Put("things/chair", 220, 188, 1.05f, flip: true);
        scene.Person(Cast.Player, Pose.Think.Seated, 78, 188, 1.05f);
        scene.Person(Cast.Beloved, Pose.Hold.Seated, 222, 188, 1.04f, flip: true);
        scene.Shape("M199 149a4 4 0 1 0 8 0a4 4 0 1 0 -8 0Z", Rgb(0xC8443A));
        scene.Line("M201 152q-5 4 0 7t-1 7t0 7", Rgb(0xC8443A), 1.2f);
        Candlelight(scene, 150, 128);
    }

    private static void DrinkingHorns(SceneCanvas scene)
    {
        Taproom(scene);
        scene.Person(Cast.Baron, Pose.Raise.Glad, 66, 184, 1.18f, holds: "blazons/symbols/horn");
        scene.Person(Cast.Baron, Pose.Folded.Glad, 244, 184, 1.2f, flip: true);
        scene.Person(Cast.Baron, Pose.Offer.Glad, 196, 182, 1.16f, flip: true, holds: "motifs/jug");
        scene.Person(Cast.Player, Pose.Hold.Seated.Sad, 130, 180, 0.98f, holds: "blazons/symbols/horn");
        scene.Put("things/table", 150, 198, 0.9f);
        Candlelight(scene, 150, 120);
    }

    private static void ColdShoulder(SceneCanvas scene)
    {
        Yard(scene);
        scene.Put("motifs/well", 170, 178, 0.7f);
        scene.Person(Cast.Beloved, Pose.Folded.Up, 236, 190, 1.04f);
        scene.Person(Cast.Player, Pose.Weep, 104, 190, 1.05f);
        scene.Person(Cast.Boy, Pose.Whisper, 68, 192, 1.25f);
    }

    private static void RivalDancer(SceneCanvas scene)
    {
        GreatHall(scene);
        scene.Person(Cast.Minstrel, Pose.Hold, 276, 172, 0.8f, flip: true, holds: "motifs/lute");
        scene.Person(Cast.Player, Pose.Folded.Angry, 50, 190, 1.06f);
        scene.Person(Cast.Beloved, Pose.Lift.Walking, 156, 190, 1.04f);
        scene.Person(Cast.Youth, Pose.Lift.Walking.Glad, 206, 190, 1.04f, flip: true);
        scene.Put("things/candles", 108, 170, 0.8f);
        Candlelight(scene, 160, 110);
    }

    private static void CausewayDare(SceneCanvas scene)
    {
        scene.KeepSeason();
        Riverbank(scene);
        scene.Person(Cast.Beloved, Pose.Shrug.Walking.Glad, 206, 150, 0.7f, flip: true);
        scene.Waves(149, 156, Rgb(0x6C9CAC), 0.6f);
        scene.Person(Cast.Player, Pose.Offer.Shouting, 104, 190, 1.04f);
        scene.Person(Cast.Priest, Pose.Pray.Asleep, 46, 188, 1);
        scene.Pole("M122 136Q130 170 150 182t20 6", Rgb(0xC9AC7C), 1.2f);
        scene.Put("hunt/heron", 262, 146, 0.3f, flip: true, hasShadow: false);
    }

    private static void Fever(SceneCanvas scene) => SickBed(scene, Cast.Physician);

    private static void DoctorFromAbroad(SceneCanvas scene) => SickBed(scene, Cast.WomanDoctor);

    private static void SickBed(SceneCanvas scene, Costume doctor)
    {
        Bedroom(scene);
        scene.Person(Cast.Beloved, Pose.Rest.Lying.Asleep, 90, 150, 0.95f);
        scene.Put("things/blanket", 108, 158, 1);
        scene.Person(doctor, Pose.Offer, 192, 188, 1.04f, holds: "motifs/flask");
        scene.Person(Cast.Player, Pose.Pray.Sad, 252, 188, 1.05f, flip: true);
        Candlelight(scene, 130, 130);
    }
}
