/*
 * Draws journeys and places of prayer on a SceneCanvas, each scene method composing one picture
 * from the horizon forwards at fixed coordinates. PilgrimRoad, ShrineGlade and RetreatWalk are
 * backdrops that a group of scenes calls first; the other scenes begin with Daylight or build a
 * sky or room of their own. KeepSeason or MeltSnow, where used, comes before the backdrop, and
 * Shade, Glow, Beam and Rain come at the end so that they lie over the figures. The player is
 * placed through Play with ScenePart.Player, through Cast.Player or through a cast member's
 * AsPlayer, whereas Put simply draws the named piece.
 */
namespace Veyrand.Game.Art;

/// <content>Pilgrims' roads, the wayside shrine and the house of retreat.</content>
public static partial class EventScenes
{
    private static void PilgrimRoad(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Hills(114, 12, Rgb(0x9CA890), isRugged: true);
        // Set on the hills before the ground is painted, as the far goal of the road. The road
        // starts on the horizon at 240,122, close under the temple's x of 246, so move them
        // together.
        scene.Put("things/temple", 246, 112, 0.26f, haze: Distance, hasShadow: false);
        scene.Ground(122, Rgb(0xA4AC6C));
        scene.Road(240, 122, Rgb(0xD9C08E));
    }

    private static void PilgrimAndMule(SceneCanvas scene)
    {
        PilgrimRoad(scene);
        scene.Put("people/laden-mule", 56, 188, 1);
        scene.Put("people/greybeard", 124, 190, 1);
        scene.Play(ScenePart.Player, "people/pilgrim", 200, 190, 1.06f);
        scene.Put("motifs/milestone", 268, 188, 0.3f);
    }

    private static void WearyPilgrims(SceneCanvas scene)
    {
        PilgrimRoad(scene);
        scene.Put("things/field-wall", 62, 176, 0.9f);
        // Two parts are filled here, Other and Player, so the seated and the standing pilgrim must
        // keep their separate roles if the pieces are changed.
        scene.Play(ScenePart.Other, "people/pilgrim-sitting", 104, 190, 1.12f);
        scene.Put("motifs/boot", 152, 191, 0.16f);
        scene.Play(ScenePart.Player, "people/pilgrim-woman", 194, 190, 1.06f, flip: true);
    }

    private static void ForkedRoad(SceneCanvas scene)
    {
        PilgrimRoad(scene);
        scene.Put("things/signpost", 150, 172, 0.9f);
        scene.Put("things/reeds", 22, 150, 0.7f);
        scene.Put("things/reeds", 44, 144, 0.56f);
        // Smaller and higher up than the player, 0.76 at 164 against 1.06 at 190, which sets this
        // pilgrim further along the other way, with the signpost at 150 between them.
        scene.Play(ScenePart.Other, "people/pilgrim-woman", 70, 164, 0.76f, flip: true);
        scene.Play(ScenePart.Player, "people/pilgrim", 204, 190, 1.06f, flip: true);
    }

    private static void PilgrimsHospice(SceneCanvas scene)
    {
        // Does without Daylight because the picture needs a dusky sky; the season call still comes
        // first.
        scene.MeltSnow();
        scene.Sky(Rgb(0x3A4460), Rgb(0x68748C), Rgb(0x8A8C90));
        scene.Ground(126, Rgb(0x66705A));
        scene.Put("things/barn", 46, 150, 0.7f, haze: Rgb(0x68748C, 80));
        scene.Put("things/cottage-front-lit", 240, 170, 1, flip: true);
        scene.Play(ScenePart.Player, "people/pilgrim", 76, 190, 1.02f);
        scene.Play(ScenePart.Other, "people/pilgrim-woman", 124, 190, 1);
        scene.Put("people/lantern-bearer", 186, 190, 1.02f, flip: true);
        scene.Shade(Rgb(0xB0B8D0));
        scene.Glow(164, 140, 70, Rgb(0xFFB860, 170));
        // Rain is last, after Shade and Glow, so the drops keep their own colour and fall in front
        // of the lit cottage and the travellers alike.
        scene.Rain(220, 0.2f, Rgb(0xE0E8F0, 130));
    }

    private static void PilgrimsBarn(SceneCanvas scene)
    {
        scene.Chamber(Rgb(0x8C7C68), Rgb(0x7A6848), 138);
        scene.Put("things/casement", 150, 100, 0.66f, hasShadow: false);
        scene.Put("things/haystack", 30, 156, 1.1f);
        scene.Put("things/haystack", 274, 156, 1);
        scene.Put("things/straw", 80, 190, 1.2f, hasShadow: false);
        scene.Put("things/straw", 220, 190, 1.2f, hasShadow: false);
        scene.Person(Cast.Pauper, Pose.Rest.Lying.Asleep, 150, 160, 0.8f);
        scene.Play(ScenePart.Player, "people/pilgrim-sitting", 50, 186, 1.06f);
        scene.Put("people/woman-sitting", 108, 190, 1.06f);
        scene.Person(Cast.Gaffer, Pose.Talk.OnGround, 196, 190, 1.06f, flip: true);
        scene.Put("people/pilgrim-sitting", 254, 186, 1.06f, flip: true);
        scene.Shade(Rgb(0x8C94C0));
        // Moonlight from the casement: it starts at the window's x of 150, 40 wide, and spreads to
        // 190 at the floor. It follows Shade, which would otherwise dim it.
        scene.Beam(150, 64, 40, 150, 196, 190, Rgb(0xC8D8F0, 110));
    }

    private static void WadingChain(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Row(["things/oak", "things/willow"], 150, 300, 4, 124, 0.44f, haze: Distance);
        scene.Water(124, Rgb(0x6E9AA0), 0.6f);
        scene.Person(Cast.Pauper, Pose.Shrug, 132, 200, 1);
        scene.Person(Cast.Goodwife, Pose.Shrug, 180, 200, 0.98f);
        scene.Person(Cast.Gaffer, Pose.Shrug, 228, 198, 0.96f);
        scene.Person(Cast.Farmhand, Pose.Shrug, 274, 196, 0.94f);
        // Covers the four waders from 162 down, so only their upper bodies show. They must be
        // drawn before it, with their feet well below that line, here 196 to 200.
        scene.Fill("M96 162H304V204H96Z", Rgb(0x6E9AA0, 235));
        scene.Waves(162, 200, Rgb(0x6E9AA0));
        // The near bank goes over the left edge of the water, which starts at x 96, and gives the
        // weeping man and the pilgrim dry ground. Its colour passes through Land, unlike the plain
        // wall colour in WallOfNiches.
        scene.Shape("M-4 140Q70 146 104 176L110 204H-4Z", scene.Land(Rgb(0x9CAC68)));
        scene.Person(Cast.Peasant, Pose.Weep.OnGround, 24, 168, 0.84f);
        scene.Play(ScenePart.Player, "people/pilgrim", 72, 190, 1.02f);
    }

    private static void DryMile(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x9FC0C6), Rgb(0xF0DCB0), Rgb(0xF9D795));
        scene.Orb(60, 62, 12, Rgb(0xFFF6D4));
        scene.Hills(112, 12, Rgb(0xCDAA7C), isRugged: true);
        // Grass is switched off and the season kept, so the parched road looks the same whenever
        // the scene is shown.
        scene.Ground(124, Rgb(0xDBBC84), hasGrass: false);
        scene.Put("things/cottage-front", 190, 158, 0.86f);
        scene.Put("motifs/well", 282, 150, 0.36f, haze: Distance);
        scene.Person(Cast.Craftsman, Pose.Folded, 270, 184, 1.1f, flip: true);
        scene.Put("things/barrel", 156, 190, 0.9f);
        scene.Put("people/butler", 194, 190, 1.02f, flip: true);
        scene.Play(ScenePart.Player, "people/pilgrim", 100, 190, 1.02f);
        scene.Put("people/pilgrim-sitting", 42, 190, 1);
    }

    private static void HolyStairs(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Hills(130, 20, Rgb(0x9CA8A0), isRugged: true);
        scene.Ground(170, Rgb(0x98A468));
        scene.Put("things/cypress", 250, 100, 0.44f);
        scene.Put("things/temple", 284, 94, 0.44f, hasShadow: false);
        scene.Put("things/stone-stairs", 190, 194, 1.15f, hasShadow: false);
        scene.Put("people/pilgrim", 36, 190, 0.96f);
        // The climbers follow the stairs: from 36,190 to 108,168, 164,142 and 212,117, while their
        // scale drops from 0.96 to 0.64. Anyone added between them needs x, y and scale to match
        // that line.
        scene.Play(ScenePart.Player, "people/pilgrim-kneeling", 108, 168, 0.84f, hasShadow: false);
        scene.Person(Cast.Crone, Pose.Pray.Kneeling.Glad, 164, 142, 0.76f);
        scene.Put("people/pilgrim-kneeling", 212, 117, 0.64f, hasShadow: false);
    }

    /// <summary>
    /// The trees have their feet at 128 and the ground starts at 124, so painting the ground second
    /// tucks them behind the horizon.
    /// </summary>
    private static void ShrineGlade(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Row(["things/oak", "things/pine"], 0, 300, 7, 128, 0.52f, haze: Distance);
        scene.Ground(124, Rgb(0x98AC68));
    }

    private static void ShrineErrands(SceneCanvas scene)
    {
        ShrineGlade(scene);
        scene.Put("motifs/watermill", 40, 136, 0.6f, haze: Distance);
        scene.Put("things/spring-house", 268, 136, 0.44f, haze: Distance);
        // Starts at y 136, level with the foot of the spring house and close to its x of 268, so
        // the path leads to its door.
        scene.Road(262, 136, Rgb(0xD9C08E));
        scene.Put("people/candle-bearer", 40, 188, 1);
        scene.Person(Cast.Gaffer, Pose.Offer, 88, 190, 1, holds: "motifs/cheese");
        scene.Put("people/lass", 128, 190, 1.1f);
        scene.Person(Cast.Player, Pose.Offer.Walking, 192, 190, 1.06f, flip: true, holds: "things/basket");
        // Spread from 166 to 176, the three candles stand at 166, 171 and 176, a tight cluster
        // rather than a line across the picture.
        scene.Row(["things/candle"], 166, 176, 3, 140, 0.36f);
        scene.Put("things/hen", 236, 190, 0.7f);
    }

    private static void BullOnPath(SceneCanvas scene)
    {
        // Must precede ShrineGlade, which already starts painting the landscape.
        scene.MeltSnow();
        ShrineGlade(scene);
        scene.Put("things/spring-house", 270, 134, 0.4f, haze: Distance);
        scene.Put("hunt/aurochs", 226, 172, 0.84f, flip: true);
        // Drawn after the aurochs, whose feet are at 172, so the fence at 190 stands between the
        // beast and the people on the left.
        scene.Put("things/fence", 196, 190, 1.1f);
        scene.Put("things/fence", 292, 190, 1.1f);
        scene.Put("people/crone", 26, 188, 0.98f);
        scene.Put("people/candle-bearer", 66, 190, 0.98f);
        scene.Person(Cast.Peasant, Pose.Offer.Glad, 124, 190, 1.02f, flip: true, holds: "motifs/purse");
    }

    private static void RagThorn(SceneCanvas scene)
    {
        ShrineGlade(scene);
        scene.Put("things/rag-thorn", 108, 176, 1.4f);
        scene.Put("things/spring-house", 20, 140, 0.4f, haze: Distance);
        scene.Person(Cast.Goodwife, Pose.Proud.Angry, 176, 190, 1.02f);
        scene.Put("people/greybeard", 44, 190, 1);
        scene.Person(Cast.Priest, Pose.Hold.Angry, 256, 190, 1.06f, flip: true, holds: "things/hatchet");
    }

    private static void PennyFisher(SceneCanvas scene)
    {
        scene.MeltSnow();
        ShrineGlade(scene);
        scene.Put("things/spring-house", 176, 184, 1.36f);
        scene.Put("people/lad-fishing", 138, 184, 1.3f);
        scene.Person(Cast.Player, Pose.Folded, 44, 190, 1.04f);
        scene.Person(Cast.Girl, Pose.Hold, 256, 188, 1.1f, flip: true, holds: "things/wooden-bowl");
    }

    private static void LeakingShrine(SceneCanvas scene)
    {
        scene.MeltSnow();
        ShrineGlade(scene);
        scene.Put("things/spring-house", 140, 184, 1.36f);
        // A dark hole torn in the roof, from 122 to 154 across and 72 to 94 down. It is fixed to
        // the spring house at 140,184 and scale 1.36, and the bucket hangs below at the same x;
        // moving the house alone would leave both in the air.
        scene.Fill("M126 72h24l4 14h-14v8h-18Z", Rgb(0x35241E));
        scene.Put("things/bucket", 140, 124, 0.8f, hasShadow: false);
        scene.PutAslant("things/ladder", 206, 186, 1, -12);
        scene.Put("people/greybeard", 54, 190, 1.02f);
        scene.Person(Cast.Player, Pose.Think.Up, 252, 190, 1.04f, flip: true);
        scene.Shade(Rgb(0xC0C8D8));
        scene.Rain(200, 0.2f, Rgb(0xE0E8F0, 150));
    }

    private static void FlaskAtFence(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x7C86A8), Rgb(0xE0B49A), Rgb(0xF9D08A));
        scene.Orb(50, 100, 13, Rgb(0xFFE9B8));
        scene.Hills(112, 8, Rgb(0x9A9C84));
        scene.Ground(124, Rgb(0x98A060));
        scene.Put("people/cow", 40, 146, 0.4f, flip: true, haze: Distance);
        scene.Put("things/cottage-front", 248, 164, 0.94f);
        scene.Put("people/goodwife", 196, 182, 1, flip: true);
        // Comes after the goodwife, so she stands behind it, while the player at 112 is on the
        // near side with the flask.
        scene.Put("things/fence", 220, 190, 1.15f);
        scene.Person(Cast.Player, Pose.Hold, 112, 190, 1.06f, holds: "motifs/flask");
        scene.Shade(Rgb(0xFAE4CC));
    }

    private static void FieldPrayer(SceneCanvas scene)
    {
        scene.KeepSeason();
        Daylight(scene);
        scene.Ground(122, Rgb(0x9C8C5C), hasGrass: false);
        scene.Put("things/scarecrow", 36, 164, 0.9f);
        scene.Put("things/scarecrow", 272, 146, 0.6f, haze: Distance);
        scene.Row(["motifs/cabbage"], 10, 290, 11, 150, 0.1f);
        scene.Person(Cast.Player, Pose.Pray.Kneeling, 100, 188, 1.06f);
        scene.Person(Cast.Dame.AsOther, Pose.Pray.Kneeling.Up, 152, 188, 1.06f);
        scene.Put("people/carter", 228, 188, 1.02f, flip: true);
        // The front row follows the kneeling figures and overlaps them. Its seven heads are 46
        // apart at scale 0.15, against 28 apart at 0.1 in the row at 150, which gives the field
        // its depth.
        scene.Row(["motifs/cabbage"], 14, 290, 7, 194, 0.15f);
        scene.Line("M140 60q4-5 7 0q4-5 8-1", Rgb(0x3A2516), 1);
    }

    /// <summary>
    /// The pillars at 100 and 200 split the walk into three bays and belong to the backdrop, so
    /// whatever a scene places is painted in front of them.
    /// </summary>
    private static void RetreatWalk(SceneCanvas scene)
    {
        scene.Hall(Rgb(0xBCAE94), Rgb(0x9C8C70), 140);
        scene.Vault(Rgb(0xBCAE94));
        scene.Pillar(100, 12, 146, Rgb(0xCDBFA2));
        scene.Pillar(200, 12, 146, Rgb(0xCDBFA2));
    }

    private static void RetreatPorter(SceneCanvas scene)
    {
        RetreatWalk(scene);
        scene.Put("things/doorway", 44, 144, 0.8f, hasShadow: false);
        // Two shelves, 3 thick, at 96 and 124. Their upper edges are at 94.5 and 122.5, so the
        // things left by guests stand at 94 and 122.
        scene.Pole("M222 96h68M222 124h68", Rgb(0x9B7148), 3);
        scene.Put("motifs/purse", 236, 94, 0.16f, hasShadow: false);
        scene.Put("motifs/coronet", 268, 94, 0.18f, hasShadow: false);
        scene.Put("motifs/letter", 240, 122, 0.16f, hasShadow: false);
        scene.Put("motifs/letter", 270, 122, 0.16f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Offer, 116, 190, 1.08f, holds: "motifs/letter");
        scene.Put("people/brother", 186, 190, 1.08f, flip: true);
        scene.Beam(44, 90, 30, 110, 196, 90, Rgb(0xFFF0BE, 80));
    }

    private static void NightBell(SceneCanvas scene)
    {
        RetreatWalk(scene);
        scene.Line("M150 30V58", Rgb(0x3A2516), 1);
        scene.Put("motifs/bell", 150, 78, 0.26f, hasShadow: false);
        scene.Put("things/plank-bed", 56, 188, 1);
        scene.Person(Cast.Sleeper.AsPlayer, Pose.Think.OnGround, 44, 168, 0.94f);
        scene.Put("people/brother-candle", 164, 186, 1);
        scene.Put("people/brother-candle", 214, 182, 0.96f);
        scene.Put("people/brother-candle", 262, 178, 0.92f);
        scene.Shade(Rgb(0x848CB8));
        // Each glow sits 16 to 18 units right of its brother, where the candle is: 164 gives 182,
        // 214 gives 230 and 262 gives 278. In DyingBrother the piece is flipped, so the light
        // falls on the left, at 250 for 270.
        scene.Glow(182, 130, 60, Rgb(0xFFB860, 170));
        scene.Glow(230, 128, 50, Rgb(0xFFB860, 170));
        scene.Glow(278, 126, 50, Rgb(0xFFB860, 170));
    }

    private static void SilentWitness(SceneCanvas scene)
    {
        RetreatWalk(scene);
        scene.Person(Cast.Hermit.AsPlayer, Pose.Weep, 46, 190, 1.06f);
        scene.Put("people/brother", 132, 186, 1.02f);
        scene.Put("things/sack", 178, 188, 1);
        scene.Put("things/sack", 196, 190, 0.9f);
        scene.Person(Cast.Trader, Pose.Raise.Glad, 232, 188, 1.04f, flip: true, holds: "motifs/scales");
        scene.Put("things/pack-mule", 282, 172, 0.8f, flip: true);
    }

    private static void HumblePlanting(SceneCanvas scene)
    {
        scene.KeepSeason();
        Daylight(scene);
        // The courtiers stand at 164 but the soil starts at 150 and is painted over their legs;
        // the wall then closes the gap, so they look on from behind it. Moving this below Ground
        // would put them in the field.
        scene.Crowd(Cast.Courtiers, Pose.Point.Glad, 170, 270, 3, 164, 0.82f, flip: true);
        scene.Ground(150, Rgb(0x8E7A52), hasGrass: false);
        scene.Row(["things/field-wall"], 50, 270, 3, 156, 1);
        scene.Put("people/brother", 44, 190, 1.04f);
        scene.Play(ScenePart.Player, "people/digger", 130, 188, 1.12f);
        // Five seedlings, 20 units apart from 176 to 256, in a line at the digger's own foot level
        // of 188.
        scene.Pole("M176 188v-12M196 188l1-12M216 188l-1-12M236 188v-12M256 188l1-12", Rgb(0x6F9355), 2);
        scene.Put("things/bucket", 84, 190, 1);
    }

    private static void DyingBrother(SceneCanvas scene)
    {
        RetreatWalk(scene);
        scene.Put("things/casement", 150, 100, 0.6f, hasShadow: false);
        scene.Put("things/plank-bed", 130, 188, 1.4f);
        scene.Person(Cast.Hermit, Pose.Raise.OnGround.Sad, 98, 166, 1);
        // Bed, brother and blanket have to stay in this order, since the blanket covers the man
        // who lies on the bed.
        scene.Put("things/blanket", 148, 176, 0.9f, hasShadow: false);
        scene.Person(Cast.Player, Pose.Offer.Kneeling.Sad, 216, 190, 1.08f, flip: true);
        scene.Put("people/brother-candle", 270, 184, 1, flip: true);
        scene.Shade(Rgb(0xB0A8C4));
        scene.Glow(250, 128, 110, Rgb(0xFFB860, 170));
    }

    private static void WallOfNiches(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Hills(128, 16, Rgb(0x9CA8B0), isRugged: true);
        scene.Mist(110, 50, Rgb(0xFFFFFF, 170));
        scene.Ground(150, Rgb(0xB4AC8C), hasGrass: false);
        scene.Shape("M150 66h160v104h-160Z", Rgb(0xCDBFA2));
        // Each niche is 24 wide with an arched top, three above with sills at 110 and two below at
        // 156. Their centres are 178, 218 and 258, the x values of the gifts placed on the sills
        // below.
        scene.Shape("M166 110V88q12-16 24 0v22ZM206 110V88q12-16 24 0v22ZM246 110V88q12-16 24 0v22Z", Rgb(0x5A4A40));
        scene.Shape("M166 156v-22q12-16 24 0v22ZM206 156v-22q12-16 24 0v22Z", Rgb(0x5A4A40));
        scene.Put("motifs/boot", 178, 110, 0.16f, hasShadow: false);
        scene.Put("motifs/letter", 218, 110, 0.18f, hasShadow: false);
        scene.Put("things/candle", 258, 110, 0.45f, hasShadow: false);
        scene.Put("motifs/key", 178, 156, 0.18f, hasShadow: false);
        scene.Put("things/candle", 218, 156, 0.45f, hasShadow: false);
        scene.Put("people/pilgrim-woman", 40, 186, 0.98f);
        scene.Person(Cast.Pauper.AsPlayer, Pose.Offer, 114, 190, 1.06f, holds: "things/parchment");
        // Stands in front of the wall where a third lower niche would come, so no gift is hidden
        // behind him.
        scene.Put("people/brother", 266, 190, 1.04f, flip: true);
    }
}
