namespace Veyrand.Game.Art;

/// <content>Smiths, masons and gaolers, and what storms and sickness leave behind.</content>
public static partial class EventScenes
{
    private static void ForgeYard(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(124, Rgb(0xB0A070), hasGrass: false);
        scene.Row(["things/oak", "things/house-straw"], 170, 290, 3, 128, 0.4f, haze: Distance);
        scene.Put("things/open-forge", 62, 160, 0.86f);
        scene.Glow(36, 130, 44, Rgb(0xFFB860, 170));
    }

    private static void ForgeDelivery(SceneCanvas scene)
    {
        ForgeYard(scene);
        scene.Put("people/ox", 286, 150, 0.5f, haze: Distance);
        scene.Put("things/cart", 220, 150, 0.66f, haze: Distance);
        scene.Put("things/woodpile", 212, 134, 0.6f, haze: Distance, hasShadow: false);
        scene.Put("things/anvil-block", 44, 190, 0.9f);
        scene.Put("people/smith", 122, 190, 1.06f);
        scene.Put("things/woodpile", 186, 190, 1);
        scene.Put("things/ore-heap", 256, 190, 1);
        scene.Put("things/hen", 256, 164, 0.6f, flip: true, hasShadow: false);
    }

    private static void MissingAnvil(SceneCanvas scene)
    {
        ForgeYard(scene);
        scene.Put("people/smith", 122, 190, 1.1f);
        scene.Put("things/stump", 166, 190, 1.3f);
        scene.Put("things/footprints", 226, 182, 1.2f, hasShadow: false);
        scene.Person(Cast.Boy, Pose.Point, 66, 190, 1.15f);
    }

    private static void HummingSword(SceneCanvas scene)
    {
        ForgeYard(scene);
        scene.Person(Cast.Baron.AsOther, Pose.Raise, 160, 190, 1.08f, holds: "things/drawn-sword");
        scene.Line("M192 66q5 12 0 24M199 62q7 16 0 32M174 66q-5 12 0 24M167 62q-7 14-2 24", Rgb(0xFFF6D0), 1);
        scene.Person(Cast.Craftsman, Pose.Shrug.Glad, 96, 190, 1.04f);
        scene.Person(Cast.Farmhand, Pose.Weep, 244, 190, 1.02f, flip: true);
    }

    private static void BellCasting(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0xA08C70), Rgb(0x7A6448), 138);
        scene.Put("things/casting-bell", 236, 168, 1.1f);
        scene.Shape("M92 178a48 11 0 1 0 96 0a48 11 0 1 0 -96 0Z", Rgb(0x4A3428));
        scene.Fill("M100 179a40 7 0 1 0 80 0a40 7 0 1 0 -80 0Z", Rgb(0xFFB040));
        scene.Crowd(Cast.Villagers, Pose.Pray, 14, 60, 3, 170, 0.84f);
        scene.Person(Cast.Craftsman, Pose.Point, 84, 190, 1.04f);
        scene.Person(Cast.Player, Pose.Offer, 208, 191, 1.06f, flip: true, holds: "things/silver-cup");
        scene.Shade(Rgb(0xD8B8A0));
        scene.Glow(140, 174, 100, Rgb(0xFF9C48, 200));
    }

    private static void PerfectLock(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB09C84), Rgb(0x94785C), 144);
        scene.Vault(Rgb(0xB09C84));
        scene.Put("things/door", 150, 166, 1.14f, hasShadow: false);
        scene.Put("things/great-lock", 150, 134, 1, hasShadow: false);
        scene.Person(Cast.Craftsman, Pose.Shrug, 84, 190, 1.06f);
        scene.Person(Cast.Steward, Pose.Weep, 214, 190, 1.06f, flip: true);
        scene.Person(Cast.Player, Pose.Folded.Angry, 262, 190, 1.06f, flip: true);
        scene.Glow(150, 114, 50, Rgb(0xFFC878, 130));
    }

    private static void ShortEll(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Row(["things/house-tall", "things/house"], 10, 290, 7, 138, 0.66f, haze: Distance);
        scene.Ground(134, Rgb(0xC4B088), hasGrass: false);
        scene.Put("things/stall-cloth", 50, 172, 0.9f);
        scene.Put("things/field-wall", 166, 180, 0.7f);
        scene.Put("things/field-wall", 166, 160, 0.7f, hasShadow: false);
        scene.Put("things/field-wall", 166, 140, 0.7f, hasShadow: false);
        scene.Pole("M136 132h60", Rgb(0x5C5A62), 2.4f);
        scene.Pole("M136 146h46", Rgb(0xDDAE50), 2.4f);
        scene.Person(Cast.Boy, Pose.Point.Up, 116, 190, 1.25f);
        scene.Person(Cast.Trader, Pose.Weep, 228, 190, 1.04f, flip: true);
        scene.Person(Cast.Goodwife, Pose.Proud.Angry, 272, 190, 1, flip: true);
    }

    private static void NewWing(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Put("things/castle", 150, 146, 0.6f, hasShadow: false);
        scene.Ground(142, Rgb(0xB8AC7C), hasGrass: false);
        scene.Put("things/garland", 150, 112, 0.6f, hasShadow: false);
    }

    private static void KeyOnCushion(SceneCanvas scene)
    {
        NewWing(scene);
        scene.Put("people/stonemason", 50, 188, 1.02f);
        scene.Put("people/page-key", 106, 190, 1.04f);
        scene.Person(Cast.Player, Pose.Think, 196, 190, 1.06f, flip: true);
        scene.Person(Cast.Maid, Pose.Raise.Glad, 254, 188, 1.02f, flip: true, holds: "motifs/key");
    }

    private static void CoinInWall(SceneCanvas scene)
    {
        NewWing(scene);
        scene.Put("things/field-wall", 96, 188, 1.1f);
        scene.Fill("M104 162h16v11h-16Z", Rgb(0x35241E));
        scene.Put("people/stonemason", 40, 191, 1.04f);
        scene.Person(Cast.Craftsman, Pose.Offer, 168, 190, 1.04f);
        scene.Person(Cast.Player, Pose.Think, 228, 190, 1.06f, flip: true, holds: "motifs/purse");
        scene.Shape("M122 178h20v13h-20Z", Rgb(0xCDBFA2));
    }

    private static void MovingBeds(SceneCanvas scene)
    {
        NewWing(scene);
        scene.Put("people/porter-bed", 30, 184, 0.92f);
        scene.Put("people/porter-sack", 274, 184, 0.92f, flip: true);
        scene.Put("people/dowager", 90, 190, 1.06f);
        scene.Put("things/plank-bed", 152, 190, 0.9f);
        scene.Person(Cast.Dame, Pose.Proud.Angry, 216, 190, 1.06f, flip: true);
    }

    private static void BrokenRope(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(126, Rgb(0xB8AC7C), hasGrass: false);
        scene.Put("things/keep-unfinished", 236, 164, 1);
        scene.PutAslant("things/boulder", 266, 176, 0.6f, 20);
        scene.Person(Cast.Player, Pose.Rest.Sad, 50, 190, 1.06f);
        scene.Put("things/board", 110, 194, 0.8f);
        scene.Pole("M92 158q10-9 20-2t-12 3t26-3", Rgb(0xC9AC7C), 2);
        scene.Person(Cast.Widow, Pose.Point, 176, 190, 1.06f, flip: true);
        scene.Shade(Rgb(0xDCD8DC));
    }

    private static void MonumentUnveiled(SceneCanvas scene)
    {
        Common(scene);
        scene.Put("things/monument", 150, 176, 0.9f);
        scene.Shape("M160 176q10-20 26-8q16-2 24 12h-56Z", Rgb(0x9C3B3E));
        scene.Person(Cast.Trader, Pose.Talk.Shouting, 94, 190, 1.04f, holds: "things/parchment");
        scene.Crowd(Cast.Villagers, Pose.Cheer.Up, 218, 286, 3, 188, 0.92f, flip: true);
        scene.Crowd(Cast.Villagers, Pose.Think, 14, 48, 2, 184, 0.9f);
    }

    private static void ScratchedHeart(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Row(["things/house-tall", "things/house"], 10, 290, 7, 134, 0.6f, haze: Distance);
        scene.Ground(130, Rgb(0xC4B088), hasGrass: false);
        scene.Put("things/monument", 150, 184, 1.3f);
        scene.Line("M150 160c-18-12-8-22 0-13c8-9 18 1 0 13", Rgb(0x9C3B3E), 1.4f);
        scene.Person(Cast.Farmhand, Pose.Rest.Sad, 84, 190, 1.02f);
        scene.Person(Cast.Guard, Pose.Hold, 42, 190, 1.04f, holds: "things/pike-staff");
        scene.Person(Cast.Maid, Pose.Think.Glad, 230, 190, 1.02f, flip: true);
    }

    private static void TowerUnfinished(SceneCanvas scene)
    {
        Highway(scene);
        scene.Put("things/keep-unfinished", 214, 176, 1.05f);
        scene.Person(Cast.Craftsman, Pose.Cheer, 196, 84, 0.4f, flip: true);
        scene.Person(Cast.Player, Pose.Think.Up, 54, 190, 1.04f);
        scene.Person(Cast.Baron.AsOther, Pose.Point.Glad.Up, 116, 190, 1.04f);
        scene.Put("things/bucket", 270, 190, 1);
    }

    private static void Lockup(SceneCanvas scene)
    {
        scene.Hall(Rgb(0x8A8884), Rgb(0x706A60), 140);
        scene.Put("things/cell-door", 50, 142, 0.84f, hasShadow: false);
        scene.Put("things/bars", 220, 108, 0.56f, hasShadow: false);
    }

    private static void LockupLight(SceneCanvas scene)
    {
        scene.Shade(Rgb(0xD4D4DC));
        scene.Beam(220, 70, 24, 160, 192, 80, Rgb(0xE0E8FF, 90));
    }

    private static void EmptyCell(SceneCanvas scene)
    {
        Lockup(scene);
        scene.Put("things/plank-bed", 190, 186, 1.1f);
        scene.Put("things/straw", 190, 166, 0.5f, hasShadow: false);
        scene.Put("things/bucket", 272, 188, 1.1f);
        scene.Put("motifs/key", 126, 190, 0.16f);
        scene.Person(Cast.Guard, Pose.Shrug, 84, 190, 1.08f);
        scene.Put("things/rat", 250, 191, 0.3f);
        LockupLight(scene);
    }

    private static void QuietCell(SceneCanvas scene)
    {
        Lockup(scene);
        scene.Line("M112 70h40v40h-40ZM122 70v40M132 70v40M142 70v40M112 80h40M112 90h40M112 100h40", Rgb(0xE8E4D8), 0.7f);
        scene.Put("things/bench", 200, 188, 1.2f);
        scene.Shape("M146 164q2-12 14-10q12-4 30-2q36 2 50 4q8-8 12 0l4 18H144Z", Rgb(0xF1E8D4));
        scene.Person(Cast.Guard, Pose.Think.Up, 92, 190, 1.08f);
        scene.Put("things/candle", 278, 190, 0.5f);
        LockupLight(scene);
    }

    private static void PrisonersOffer(SceneCanvas scene)
    {
        Lockup(scene);
        scene.Person(Cast.Player, Pose.Folded, 100, 190, 1.08f);
        scene.Put("things/stool", 204, 190, 1);
        scene.Person(Cast.Youth.AsOther, Pose.Talk.Seated, 200, 190, 1.08f, flip: true);
        scene.Put("motifs/shackles", 236, 191, 0.2f);
        scene.Put("things/wooden-bowl", 152, 191, 1.1f);
        LockupLight(scene);
    }

    private static void FamilyRansom(SceneCanvas scene)
    {
        Yard(scene);
        scene.Person(Cast.Guard, Pose.Hold, 50, 190, 1.02f, holds: "things/pike-staff");
        scene.Put("things/chest", 160, 190, 0.7f);
        scene.Put("people/sit-granny", 156, 178, 1.02f, flip: true, hasShadow: false);
        scene.Put("people/mourner", 212, 188, 1, flip: true);
        scene.Person(Cast.Widow, Pose.Weep, 246, 186, 0.98f, flip: true);
        scene.Person(Cast.Girl, Pose.Rest.Sad, 280, 190, 1.05f, flip: true, haze: Rgb(0x3A3440, 130));
        scene.Shade(Rgb(0xE0DCE0));
    }

    private static void EggSeller(SceneCanvas scene)
    {
        BeforeTheGate(scene);
        scene.Person(Cast.Spy.AsOther, Pose.Hold.Walking.Glad, 90, 190, 1.04f, flip: true, holds: "things/basket");
        scene.Person(Cast.Guard, Pose.Raise.Glad, 170, 190, 1.02f, flip: true, holds: "motifs/eggs");
        scene.Person(Cast.Guard, Pose.Hold, 250, 188, 1, flip: true, holds: "things/pike-staff");
        scene.Put("things/hen", 36, 190, 0.7f, flip: true);
    }

    private static void CaptainsChest(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x7C86A8), Rgb(0xD8B8A4), Rgb(0xF0D09A));
        scene.Water(116, Rgb(0x5E8A98), 0.6f);
        scene.Put("map/ships/cog", 266, 134, 0.66f, hasShadow: false);
        scene.Shape("M-4 150h310v60h-310Z", Rgb(0xA89878));
        scene.Put("things/chest", 150, 188, 0.9f);
        scene.Put("motifs/astrolabe", 140, 144, 0.2f, hasShadow: false);
        scene.Put("motifs/letter", 166, 144, 0.16f, hasShadow: false);
        scene.Put("people/carter", 84, 190, 1.06f);
        scene.Person(Cast.Player, Pose.Rest.Sad, 222, 190, 1.06f, flip: true);
        scene.Put("things/barrel", 26, 180, 0.8f);
        scene.Shade(Rgb(0xE4D8D8));
    }

    private static void Stowaway(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Water(116, Rgb(0x5E8A98), 0.6f);
        scene.Put("map/ships/cog", 166, 132, 0.76f, hasShadow: false);
        scene.Shape("M-4 150h310v60h-310Z", Rgb(0xB8A07C));
        scene.Put("things/barrel", 112, 184, 1);
        scene.Put("things/crate", 156, 190, 1.4f);
        scene.Fill("M136 156h40v12h-40Z", Rgb(0x2A2020));
        scene.Glow(150, 162, 4, Rgb(0xF0E080));
        scene.Glow(161, 162, 4, Rgb(0xF0E080));
        scene.Put("motifs/bread", 184, 191, 0.13f);
        scene.Put("people/sailor", 60, 190, 1.04f);
        scene.Person(Cast.Player, Pose.Offer.Bent.Glad, 232, 190, 1.04f, flip: true);
    }

    private static void PlagueTown(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x4A5048), Rgb(0x7C8068), Rgb(0xA8A078));
        scene.Ground(140, Rgb(0x7A7458), hasGrass: false);
        scene.Row(["things/house", "things/house-tall"], 30, 274, 5, 150, 0.9f, haze: Rgb(0x5A6048, 80));
    }

    private static void Scapegoats(SceneCanvas scene)
    {
        PlagueTown(scene);
        scene.Person(Cast.Craftsman, Pose.Shrug.Sad, 232, 188, 1.02f, flip: true);
        scene.Put("people/mother", 272, 188, 0.98f, flip: true);
        scene.Person(Cast.Guard, Pose.Hold, 180, 190, 1.04f, flip: true, holds: "things/pike-staff");
        scene.Person(Cast.Peasant, Pose.Raise.Angry, 26, 186, 0.98f, holds: "things/pitchfork");
        scene.Put("people/torch-bearer", 70, 190, 1.02f);
        scene.Person(Cast.Goodwife, Pose.Point.Shouting, 116, 190, 1);
        scene.Shade(Rgb(0xA8A0B8));
        scene.Glow(90, 92, 110, Rgb(0xFFB860, 170));
    }

    private static void DancingCure(SceneCanvas scene)
    {
        PlagueTown(scene);
        scene.Person(Cast.Physician, Pose.Cheer.Running, 34, 188, 1);
        scene.Put("people/dancer-maid", 92, 190, 1);
        scene.Put("people/dancer-groom", 142, 190, 1);
        scene.Person(Cast.Gaffer, Pose.Shrug.Running.Sad, 196, 190, 1);
        scene.Put("people/fiddler", 264, 190, 1.02f, flip: true);
        scene.Mist(140, 60, Rgb(0xB8C078, 70));
    }

    private static void Refugees(SceneCanvas scene)
    {
        scene.MeltSnow();
        BeforeTheGate(scene);
        scene.Put("things/door", 190, 146, 0.84f, hasShadow: false);
        scene.Put("people/porter-bed", 30, 186, 0.96f);
        scene.Put("people/porter-sack", 86, 190, 1);
        scene.Put("people/woman-sitting", 150, 190, 1);
        scene.Person(Cast.Urchin, Pose.Raise.Up, 234, 188, 1.1f);
        scene.Put("motifs/bread", 256, 112, 0.12f, hasShadow: false);
        scene.Shade(Rgb(0xB8C0D0));
        scene.Rain(170, 0.2f, Rgb(0xE0E8F0, 130));
    }

    private static void Whitewash(SceneCanvas scene)
    {
        scene.MeltSnow();
        Daylight(scene);
        scene.Ground(140, Rgb(0xC4B890), hasGrass: false);
        scene.Row(["things/house", "things/house-tall"], 30, 274, 5, 150, 0.9f, haze: Rgb(0xFFFAEE, 50));
        scene.Person(Cast.Farmhand, Pose.Raise, 40, 186, 0.98f, flip: true, holds: "things/broom");
        scene.Put("things/bucket", 68, 188, 1);
        scene.Person(Cast.Goodwife, Pose.Offer.Glad, 130, 190, 1.02f, holds: "motifs/eggs");
        scene.Person(Cast.Gaffer, Pose.Shrug.Glad, 190, 190, 1.02f, flip: true);
        scene.Put("pets/cat", 250, 190, 0.3f, flip: true);
        scene.Beam(120, 10, 60, 170, 196, 140, Rgb(0xFFF0BE, 70));
    }

    private static void Whirlwind(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x3E4A48), Rgb(0x7A8068), Rgb(0xC8A868));
        scene.Hills(120, 6, Rgb(0x7A8064));
        scene.Ground(132, Rgb(0x8A9058));
        scene.Row(["things/house-straw", "things/house"], 230, 290, 2, 140, 0.5f);
        scene.Put("things/whirlwind", 170, 160, 0.9f);
        scene.Clouds(5, 44, 56, Rgb(0x4A4E50, 240), 1.8f);
        scene.Blot(168, 158, 26, 6, Rgb(0x8A7A5C, 200), 3);
        scene.PutAslant("things/fence", 214, 104, 0.36f, -40);
        scene.PutAslant("motifs/sheaf", 128, 106, 0.16f, 50);
        scene.PutAslant("things/bare-tree", 118, 156, 0.5f, 24);
        scene.Person(Cast.Peasant, Pose.Cheer.Running.Shouting, 84, 190, 0.9f, flip: true);
        scene.Person(Cast.Goodwife, Pose.Weep.Running, 36, 190, 0.88f, flip: true);
        scene.Put("people/cow", 256, 188, 0.6f);
    }

    private static void CowOnRoof(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Ground(126, Rgb(0xA0A468));
        scene.Put("things/barn", 200, 176, 1.05f);
        scene.Put("people/cow", 200, 86, 0.5f, flip: true, hasShadow: false);
        scene.PutAslant("things/house-straw", 20, 140, 0.5f, -14);
        scene.PutAslant("things/fence", 270, 190, 0.7f, 16);
        scene.Person(Cast.Peasant, Pose.Point.Up, 104, 190, 1);
        scene.Person(Cast.Goodwife, Pose.Hold.Up, 56, 190, 0.98f, holds: "things/basket");
    }

    private static void Thaw(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x8FA8C0), Rgb(0xD4DCD8), Rgb(0xF0E4C4));
        scene.Orb(70, 66, 11, Rgb(0xFFF6D4));
        scene.Hills(112, 9, Rgb(0xDCE2E4));
        scene.Ground(124, Rgb(0x6E6048), hasGrass: false);
        scene.Row(["things/house-straw"], 150, 270, 3, 136, 0.6f);
        scene.Smoke(210, 94, 20, Rgb(0xFFFFFF, 130));
        scene.Put("things/snowdrift", 40, 146, 1, hasShadow: false);
        scene.Put("things/snowdrift", 256, 160, 1.1f, flip: true, hasShadow: false);
        scene.Put("things/snowdrift", 30, 188, 0.8f, hasShadow: false);
        scene.Put("things/fence", 44, 148, 0.7f);
        scene.Put("things/mire", 236, 190, 0.7f, haze: Rgb(0xA8C4D0, 170), hasShadow: false);
        scene.Person(Cast.Peasant, Pose.Shrug.Sad, 100, 188, 1.02f);
        scene.Put("people/goodwife", 160, 186, 1, flip: true);
        scene.Mist(120, 40, Rgb(0xFFFFFF, 90));
    }

    private static void AfterTheWar(SceneCanvas scene)
    {
        scene.KeepSeason();
        Daylight(scene);
        scene.Ground(124, Rgb(0x98AC68));
        scene.Row(["things/tent", "things/tent-blue"], 20, 130, 3, 130, 0.4f, haze: Distance);
        scene.Put("things/cairn", 250, 134, 0.5f, haze: Distance);
        scene.Put("things/banner-lion", 268, 180, 0.72f);
        scene.Person(Cast.Guard, Pose.Cheer.OnGround.Glad, 214, 188, 1, flip: true);
        scene.Person(Cast.Captain.AsPlayer, Pose.Think.OnGround.Up, 126, 190, 1.02f);
        scene.Person(Cast.Guard, Pose.Rest.OnGround.Glad, 46, 186, 1);
        scene.Put("things/helm-blue", 90, 191, 0.7f);
        scene.Line("M170 62q4-5 7 0q4-5 8-1M200 76q3-4 6 0q3-4 6-1", Rgb(0x3A2516), 1);
    }

    private static void BlindMaster(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB09C84), Rgb(0x94785C), 138);
        scene.Put("things/window-hall", 150, 122, 0.56f, hasShadow: false);
        scene.Put("motifs/armoury", 44, 146, 0.66f);
        scene.Play(ScenePart.Other, "people/swordsman", 104, 190, 1.1f);
        scene.Person(Cast.Hermit, Pose.Hold.Asleep, 214, 190, 1.1f, flip: true, holds: "things/drawn-sword");
        scene.Beam(150, 60, 30, 170, 192, 100, Rgb(0xFFF0BE, 70));
    }

    private static void SevenDayLoaf(SceneCanvas scene)
    {
        Tourney(scene);
        scene.Person(Cast.Brother, Pose.Offer, 60, 190, 1.04f, holds: "motifs/bread");
        scene.Put("things/basket", 24, 190, 1.1f);
        scene.Person(Cast.Guard.AsPlayer, Pose.Hold, 132, 190, 1.02f, flip: true, holds: "motifs/bread");
        scene.Person(Cast.Captain, Pose.Weep, 196, 191, 1.26f, flip: true);
        scene.Person(Cast.Guard, Pose.Hold, 262, 188, 1, flip: true, holds: "things/pike-staff");
    }

    private static void NibbledScripture(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xB09C84), Rgb(0x94785C), 138);
        scene.Put("things/shelf", 36, 146, 0.76f);
        scene.Person(Cast.Brother, Pose.Shrug, 78, 188, 1.06f);
        scene.Person(Cast.Priest, Pose.Think, 224, 188, 1.06f, flip: true);
        scene.Put("things/board", 150, 194, 1);
        scene.Put("things/open-book", 146, 154, 1.7f, hasShadow: false);
        scene.Put("things/rat", 146, 129, 0.4f, hasShadow: false);
        scene.Put("things/rat", 186, 154, 0.36f, flip: true, hasShadow: false);
        scene.Put("things/candle", 110, 154, 0.45f, hasShadow: false);
        scene.Shade(Rgb(0xE8D4BC));
        scene.Glow(130, 136, 90, Rgb(0xFFC878, 130));
    }

    private static void HelmetWithBell(SceneCanvas scene)
    {
        ForgeYard(scene);
        scene.Put("people/smith", 130, 190, 1.1f);
        scene.Put("people/knight-stuck", 196, 190, 1.16f, flip: true);
        scene.Put("motifs/bell", 200, 96, 0.16f, hasShadow: false);
        scene.Line("M186 84q-4 6 0 12M214 84q4 6 0 12", Rgb(0x3A2516), 0.8f);
        scene.Person(Cast.Player, Pose.Think, 260, 190, 1.04f, flip: true);
    }
}
