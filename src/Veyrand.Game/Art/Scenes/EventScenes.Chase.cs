/*
 * Paints what a hunting party meets, mostly on one of two woodland backdrops, Greenwood by day and
 * NightWood by night, while a few scenes build their own sky and land. A scene adds its setting,
 * then animals and people, and then tint and light. In many of them the party's companion is
 * placed through Play with ScenePart.Second instead of Put, and WoodLight closes many of the
 * daylight scenes. Calls to MeltSnow and KeepSeason come before the backdrop. The drawing order is
 * the sole link between the steps, so moving a call changes what it covers.
 */
namespace Veyrand.Game.Art;

/// <content>What befalls a hunting party.</content>
public static partial class EventScenes
{
    /// <summary>
    /// The backdrop for the daylight woods. It leaves out the sunbeam because figures are added
    /// afterwards and the light has to fall over them; Fog and WetCamp also use the wood without
    /// it.
    /// </summary>
    private static void Greenwood(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x9DB7B4), Rgb(0xE6DDB6), Rgb(0xF7DDA0));
        // The far trees stand at 124, 4 units below the horizon at 120, so the ground drawn next
        // covers their feet. NightWood and HuntDawn keep the same gap with 128 and 124.
        scene.Row(["things/oak", "things/pine", "things/oak"], 0, 300, 9, 124, 0.56f, haze: Rgb(0xDCD7A8, 150));
        scene.Ground(120, Rgb(0x8FA05E));
        // A nearer row stands on the ground itself, larger and with weaker haze (70 against 150),
        // which gives the wood its middle distance.
        scene.Row(["things/pine", "things/oak"], 4, 296, 5, 138, 0.7f, haze: Rgb(0xD6CF98, 70));
        scene.Put("things/oak", -6, 186, 1.2f, hasShadow: false);
        scene.Put("things/bush", 294, 194, 0.7f);
    }

    /// <summary>
    /// Called last by its users so that the beam crosses the figures. It slants from x 190 at the
    /// top to x 140 near the ground, widening from 50 to 110.
    /// </summary>
    private static void WoodLight(SceneCanvas scene)
    {
        scene.Beam(190, 10, 50, 140, 196, 110, Rgb(0xFFF0BE, 70));
    }

    /// <summary>
    /// Adds no Shade, because the scenes built on it tint the whole picture once their figures are
    /// in and then light the fire.
    /// </summary>
    private static void NightWood(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x18203C), Rgb(0x2F4160), Rgb(0x5A6A74));
        scene.Stars(90, 90);
        scene.Row(["things/pine", "things/oak", "things/pine"], 0, 300, 9, 128, 0.56f, haze: Rgb(0x22304A, 150));
        scene.Ground(124, Rgb(0x4C5E44));
    }

    private static void BearCave(SceneCanvas scene)
    {
        Greenwood(scene);
        scene.Put("things/cavern", 210, 172, 1.05f);
        // Two small glows 12 units apart make a pair of eyes in the cave. They must follow the
        // cavern, or its dark mouth would cover them.
        scene.Glow(202, 136, 4, Rgb(0xF0E080));
        scene.Glow(214, 136, 4, Rgb(0xF0E080));
        scene.Put("things/bones", 190, 184, 1, hasShadow: false);
        scene.Put("motifs/boot", 232, 186, 0.17f);
        scene.Play(ScenePart.Second, "people/huntsman", 104, 190, 1.02f);
        scene.Person(Cast.Player, Pose.Offer, 54, 190, 1.02f, holds: "motifs/ham");
    }

    private static void WidowsCottage(SceneCanvas scene)
    {
        Greenwood(scene);
        scene.Put("things/cottage-front", 236, 166, 0.96f);
        scene.Put("things/tracks", 120, 186, 1, hasShadow: false);
        scene.Put("things/wooden-bowl", 168, 186, 1.2f);
        scene.Put("people/cook", 212, 190, 1.02f, flip: true);
        scene.Play(ScenePart.Second, "people/huntsman", 50, 190, 1.02f);
        scene.Put("things/sitting-dog", 92, 190, 0.6f);
        WoodLight(scene);
    }

    private static void MapSeller(SceneCanvas scene)
    {
        scene.MeltSnow();
        Greenwood(scene);
        scene.Put("things/oak", 244, 180, 1.1f);
        scene.Put("people/hawker", 204, 190, 1.06f, flip: true);
        scene.Person(Cast.Player, Pose.Think, 118, 190, 1.04f);
        scene.Play(ScenePart.Second, "people/huntsman", 66, 190, 1.02f);
        WoodLight(scene);
    }

    private static void StagInCabbages(SceneCanvas scene)
    {
        // Comes before Daylight and Ground so that it is in force when the land is drawn.
        scene.KeepSeason();
        Daylight(scene);
        scene.Put("things/temple", 240, 128, 0.6f, haze: Distance);
        scene.Ground(124, Rgb(0x8E8A58));
        scene.Play(ScenePart.Second, "people/huntsman", 40, 172, 0.94f);
        scene.Person(Cast.Player, Pose.Point, 84, 172, 0.94f);
        // Drawn after the two watchers at y 172, with its own base at 178, so the wall hides their
        // legs and they look over it.
        scene.Put("things/field-wall", 56, 178, 1.1f);
        scene.Row(["motifs/cabbage"], 150, 286, 6, 166, 0.16f);
        scene.Put("hunt/red-stag", 206, 182, 0.86f, flip: true);
        // The front cabbages, at 190 and scale 0.2, come after the stag at 182, while the smaller
        // row at 166 came before it. The stag therefore stands between the rows.
        scene.Row(["motifs/cabbage"], 140, 290, 6, 190, 0.2f);
        scene.Shade(Rgb(0xF8DCBC));
    }

    private static void Fog(SceneCanvas scene)
    {
        Greenwood(scene);
        // Three mists are interleaved with the animal and the rider. This one nearly blots out the
        // wood, the next thins the aurochs further, and the last hides the ground under the rider.
        // Drawn together at the end, they would veil both figures equally.
        scene.Mist(0, 260, Rgb(0xE4E6DC, 235));
        scene.Put("hunt/aurochs", 64, 166, 0.8f, haze: Rgb(0xB8BEB8, 205));
        scene.Mist(110, 110, Rgb(0xE4E6DC, 170));
        scene.Put("people/rider", 206, 190, 0.8f, flip: true, haze: Rgb(0xD4D8D0, 70));
        scene.Mist(150, 70, Rgb(0xE4E6DC, 220));
    }

    private static void CampCook(SceneCanvas scene)
    {
        NightWood(scene);
        scene.Put("things/plain-tent", 46, 166, 0.9f);
        // The haze has the same colour as that of NightWood's trees, so the boar sinks into the
        // wood behind the camp.
        scene.Put("hunt/wild-boar", 256, 150, 0.5f, flip: true, haze: Rgb(0x22304A, 130));
        scene.Put("things/campfire", 150, 188, 0.5f);
        scene.Put("things/pot", 150, 168, 1.1f, hasShadow: false);
        // The tripod meets at 150, 128 with feet 24 units to either side, at 126 and 174. Fire and
        // pot share that x of 150, so the three must move together.
        scene.Pole("M126 188L150 128L174 188", Rgb(0x6B4B34), 1.6f);
        scene.Person(Cast.Cook, Pose.Cheer.Angry, 96, 190, 1.04f);
        scene.Play(ScenePart.Second, "people/huntsman", 212, 190, 1.02f, flip: true);
        scene.Shade(Rgb(0xB0B8D8));
        // The firelight follows Shade, which would otherwise turn it blue like the rest of the
        // night; FiresidePair uses the same order.
        scene.Glow(150, 172, 90, Rgb(0xFFB860, 170));
    }

    private static void OldStag(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x6C6A98), Rgb(0xE0A488), Rgb(0xF9D08A));
        scene.Orb(206, 92, 20, Rgb(0xFFE9B8));
        scene.Hills(122, 8, Rgb(0x8E8488));
        // The ridge passes through 210, 134, and the stag's feet at 208, 136 are set just below
        // that point so that it stands on the slope.
        scene.Shape("M-4 176Q90 172 140 150T210 134T304 146V204H-4Z", scene.Land(Rgb(0x6E7050)));
        scene.Put("hunt/red-stag", 208, 136, 0.68f, flip: true, haze: Rgb(0x6A6068, 70));
        // The stroke runs from 198, 104 to 208, 92. Both ends lie within 20 units of the sun's
        // centre at 206, 92, so it shows dark against the disc.
        scene.Line("M198 104l10-12", Rgb(0x3A2516), 1);
        scene.Put("things/pine", 14, 186, 1.1f);
        scene.Play(ScenePart.Second, "people/huntsman", 66, 190, 0.98f);
        scene.Person(Cast.Player, Pose.Point.Kneeling, 112, 190, 0.98f);
    }

    private static void KnightOnBridge(SceneCanvas scene)
    {
        Greenwood(scene);
        scene.Put("hunt/elk", 268, 138, 0.4f, flip: true, haze: Distance);
        scene.Water(156, Rgb(0x6E9AA0), 0.5f);
        scene.Put("things/stone-bridge", 190, 196, 0.9f, hasShadow: false);
        // The near bank covers the left end of the bridge. Its colour repeats Greenwood's ground
        // and must change along with it.
        scene.Shape("M-4 150Q50 146 84 158L96 204H-4Z", scene.Land(Rgb(0x8FA05E)));
        scene.Put("people/knight-eating", 204, 148, 0.84f, flip: true);
        scene.Put("things/stool", 166, 148, 1);
        // The cheese lies 23 units above the stool's base at 148, which is the height of the seat,
        // so it has no ground shadow.
        scene.Put("motifs/cheese", 166, 125, 0.16f, hasShadow: false);
        scene.Play(ScenePart.Second, "people/huntsman", 46, 188, 1);
    }

    private static void FiresidePair(SceneCanvas scene)
    {
        NightWood(scene);
        scene.Put("things/plain-tent", 258, 160, 0.8f);
        scene.Put("things/log", 90, 188, 1);
        scene.Person(Cast.Player, Pose.Point.Seated.Up, 66, 190, 1);
        scene.Person(Cast.Beloved, Pose.Think.Seated.Glad, 108, 190, 1);
        scene.Put("things/campfire", 176, 188, 0.6f);
        scene.Put("people/dog-lying", 236, 188, 0.8f, flip: true);
        scene.Put("things/sitting-dog", 280, 190, 0.6f, flip: true);
        scene.Put("things/sitting-dog", 214, 160, 0.46f, flip: true);
        scene.Shade(Rgb(0xB0B8D8));
        scene.Glow(176, 170, 110, Rgb(0xFFB860, 170));
    }

    private static void ShoeInBog(SceneCanvas scene)
    {
        scene.MeltSnow();
        Greenwood(scene);
        scene.Put("things/mire", 186, 191, 1.1f, hasShadow: false);
        scene.Put("things/reeds", 250, 176, 0.9f);
        scene.Put("things/reeds", 126, 172, 0.7f);
        scene.Person(Cast.Sweetheart, Pose.Cheer.Shouting, 176, 182, 1.04f, flip: true);
        // The lost shoe lies tilted by 30 in the bog, 42 units from its owner at 176, and comes
        // after the mire so that the mud does not cover it.
        scene.PutAslant("motifs/boot", 218, 184, 0.14f, 30);
        scene.Put("people/huntsman", 44, 190, 1);
        scene.Person(Cast.Player, Pose.Offer.Bent, 96, 190, 1.02f);
        WoodLight(scene);
    }

    private static void BetterShot(SceneCanvas scene)
    {
        Greenwood(scene);
        scene.Person(Cast.Beloved, Pose.Point.Glad, 150, 190, 1.08f);
        scene.Pole("M164 92Q192 119 164 148", Rgb(0x6B4B34), 1.8f);
        // The string uses the end points of the bow above it, 164, 92 and 164, 148, so the tips
        // meet. The bow itself bulges to x 178. Change the two paths together.
        scene.Line("M164 92V148", Rgb(0xF1E8D4), 0.5f);
        scene.PutAslant("hunt/partridge", 246, 100, 0.24f, 150);
        scene.Person(Cast.Player, Pose.Shrug, 92, 190, 1.04f);
        scene.Put("people/huntsman", 44, 188, 1);
        WoodLight(scene);
    }

    private static void HuntDawn(SceneCanvas scene)
    {
        // Builds the wood afresh with dawn colours, since NightWood's sky and trees are fixed. The
        // tree row and horizon repeat its heights.
        scene.Sky(Rgb(0x2E3A60), Rgb(0x8A86A0), Rgb(0xF0C498));
        scene.Stars(30, 60);
        scene.Row(["things/pine", "things/oak", "things/pine"], 0, 300, 9, 128, 0.56f, haze: Rgb(0x6A6C90, 150));
        scene.Ground(124, Rgb(0x6E7E56));
        scene.Mist(104, 50, Rgb(0xE0DCE8, 150));
        scene.Put("people/rider", 64, 186, 0.78f);
        scene.Play(ScenePart.Second, "people/horn-blower", 150, 190, 1.04f);
        scene.Put("people/hound", 206, 190, 0.5f);
        scene.Put("people/hound", 232, 176, 0.44f);
        scene.Put("people/lantern-bearer", 268, 164, 0.7f);
        scene.Shade(Rgb(0xD0CCE4));
        // Centred near the lantern held by the bearer at 268 and added after Shade, so the flame
        // stays warm in the cold dawn.
        scene.Glow(282, 126, 36, Rgb(0xFFB860, 170));
    }

    private static void LostTrack(SceneCanvas scene)
    {
        scene.MeltSnow();
        Greenwood(scene);
        scene.Put("things/log", 236, 164, 1);
        scene.Put("things/tracks", 186, 184, 1.1f, hasShadow: false);
        scene.Play(ScenePart.Second, "people/tracker", 128, 190, 1.1f);
        scene.Put("things/sitting-dog", 250, 190, 0.66f, flip: true);
        scene.Person(Cast.Player, Pose.Think, 64, 190, 1.04f);
        WoodLight(scene);
    }

    private static void SnaredPoacher(SceneCanvas scene)
    {
        Greenwood(scene);
        scene.Put("things/oak", 236, 184, 1.2f);
        // The lad is placed at 172, above the 190 of the two men, and has no shadow, so he does
        // not seem to stand on the ground.
        scene.Put("people/lad-snared", 192, 172, 1.1f, hasShadow: false);
        scene.Play(ScenePart.Second, "people/huntsman", 70, 190, 1.02f);
        scene.Person(Cast.Player, Pose.Folded, 122, 190, 1.04f);
        WoodLight(scene);
    }

    private static void WhiteHind(SceneCanvas scene)
    {
        Greenwood(scene);
        // Shade comes straight after the wood here, before the glow and the hind, so the
        // surroundings are dulled while the hind keeps its full brightness.
        scene.Shade(Rgb(0xC8D0D0));
        scene.Glow(206, 140, 70, Rgb(0xFFFFF0, 150));
        scene.Put("people/white-hind", 206, 178, 0.9f, flip: true);
        scene.Put("things/bush", 236, 190, 0.7f);
        scene.Person(Cast.Player, Pose.Rest, 56, 190, 1.02f);
        scene.Play(ScenePart.Second, "people/tracker", 104, 190, 1);
        // Takes the place of WoodLight, whose beam lands at x 140; this one ends at 204, on the
        // hind at 206.
        scene.Beam(220, 10, 40, 204, 186, 90, Rgb(0xFFFFF0, 90));
    }

    private static void RopeBridge(SceneCanvas scene)
    {
        Daylight(scene);
        scene.Hills(130, 18, Rgb(0x8E9C98), isRugged: true);
        scene.Row(["things/pine"], 100, 220, 6, 214, 0.4f, haze: Rgb(0x8E9C98, 150));
        // Hides the feet of the pines, which are set at 214, below the picture's edge, so that
        // they seem to rise out of a deep gorge.
        scene.Mist(140, 80, Rgb(0xE4E6DC, 220));
        scene.Shape("M-4 150H96L84 176L92 204H-4Z", scene.Land(Rgb(0x9A9488)));
        scene.Shape("M304 146H226L238 172L230 204H304Z", scene.Land(Rgb(0x9A9488)));
        scene.Line("M20 166l22 8l-6 16M66 160l8 20M256 160l-8 22M284 170l-14 8l4 12", Rgb(0x6A6458), 0.8f);
        scene.Pole("M-4 150H94M228 146H304", Rgb(0x7F9A58), 3);
        scene.Put("things/pine", 262, 148, 0.7f);
        scene.Put("things/pine", 290, 150, 0.86f);
        // The planks sag in four pieces. The breaks run from x 122 to 130, 144 to 160 and 172 to
        // 180, so the middle hole is twice as wide as the others. The last piece ends at 228, 147,
        // beside the right cliff top at 146.
        scene.Pole("M94 151q14 9 28 12m8 2l14 2m16 0l12-1m8-1q26-5 48-18", Rgb(0x9B7148), 3.4f);
        // The handrail hangs from 92, 122 to 230, 118 and passes about y 141 midway, where the
        // hanger at x 160 starts. That hanger drops 25 units to 167, the height of the planks on
        // both sides of the gap.
        scene.Pole("M92 122Q160 162 230 118M122 135v28M160 142v25M198 134v27", Rgb(0xC9AC7C), 1);
        scene.Pole("M92 152V118M230 148V114", Rgb(0x6B4B34), 3);
        scene.Play(ScenePart.Second, "people/huntsman", 66, 151, 0.86f);
        scene.Person(Cast.Player, Pose.Think, 26, 151, 0.86f);
    }

    private static void WetCamp(SceneCanvas scene)
    {
        scene.MeltSnow();
        Greenwood(scene);
        scene.Put("things/plain-tent", 214, 176, 1.2f);
        scene.Person(Cast.Youth, Pose.Folded.OnGround.Sad, 214, 180, 0.8f, flip: true);
        scene.Blot(140, 186, 36, 4, Rgb(0xA8C0CC, 200), 1);
        scene.Play(ScenePart.Second, "people/huntsman", 86, 190, 1.02f);
        scene.Put("things/sitting-dog", 132, 184, 0.6f);
        scene.Shade(Rgb(0xA4B0C4));
        // Follows Shade so the rain stays pale against the darkened camp.
        scene.Rain(260, 0.2f, Rgb(0xE0E8F0, 150));
    }

    private static void BoarsWallow(SceneCanvas scene)
    {
        scene.MeltSnow();
        Greenwood(scene);
        // Drawn before the reeds, which then screen the boar from the hunters.
        scene.Put("hunt/wild-boar", 254, 150, 0.56f, flip: true, haze: Distance);
        scene.Row(["things/reeds"], 200, 290, 5, 160, 0.9f);
        scene.Put("things/mire", 200, 188, 1, hasShadow: false);
        scene.Smoke(190, 174, 22, Rgb(0xFFFFFF, 90));
        scene.Play(ScenePart.Second, "people/tracker", 116, 190, 1.1f);
        scene.Person(Cast.Player, Pose.Hold, 56, 190, 1.02f, holds: "things/pike-staff");
        WoodLight(scene);
    }

    private static void RivalHunt(SceneCanvas scene)
    {
        Daylight(scene);
        // The far slope runs down to y 170, past the horizon of 152, so the ground drawn later
        // covers its lower edge and leaves no gap. The rival party is placed between the two, at a
        // third of normal size or less.
        scene.Shape("M-4 146Q100 142 170 118T304 96V170H-4Z", scene.Land(Rgb(0x8FA468)));
        scene.Put("people/rider", 272, 108, 0.3f, flip: true, haze: Distance);
        scene.Put("people/horn-blower", 236, 114, 0.36f, flip: true, haze: Distance);
        scene.Put("people/hound", 206, 124, 0.2f, flip: true, haze: Distance);
        scene.Put("hunt/red-stag", 176, 140, 0.34f, flip: true, haze: Distance);
        scene.Ground(152, Rgb(0x8FA05E));
        scene.Put("things/oak", 16, 180, 1.1f);
        scene.Person(Cast.Player, Pose.Hold.OnGround.Glad, 76, 190, 1.04f, holds: "motifs/cheese");
        scene.Play(ScenePart.Second, "people/huntsman", 124, 190, 0.98f);
        scene.Put("people/dog-lying", 206, 190, 0.8f);
    }

    private static void AntlerHut(SceneCanvas scene)
    {
        Greenwood(scene);
        scene.Put("things/antler-hut", 226, 178, 1.3f);
        scene.Person(Cast.Hermit, Pose.Point, 178, 190, 1.04f, flip: true);
        scene.Put("things/hive", 282, 190, 0.8f);
        scene.Play(ScenePart.Second, "people/huntsman", 66, 190, 1.02f);
        scene.Put("things/sitting-dog", 112, 190, 0.64f);
        WoodLight(scene);
    }

    private static void ArrowInOak(SceneCanvas scene)
    {
        Greenwood(scene);
        scene.Put("things/oak", 204, 178, 1.1f);
        // The shaft runs from x 176 to 202, just short of the oak's centre at 204. The wider pale
        // stroke that follows, from 175 to 180, marks the feathers at the end nearer the archer at
        // 96.
        scene.Pole("M176 140h26", Rgb(0x9B7148), 1);
        scene.Line("M175 140h5", Rgb(0xF1E8D4), 2.4f);
        scene.Put("hunt/red-stag", 256, 184, 0.8f, flip: true);
        scene.Put("people/archer", 96, 190, 1.06f);
        scene.Play(ScenePart.Second, "people/huntsman", 44, 190, 1);
        WoodLight(scene);
    }

    private static void RestlessHounds(SceneCanvas scene)
    {
        Greenwood(scene);
        scene.Put("things/cottage-front", 44, 164, 0.94f);
        scene.Play(ScenePart.Second, "people/horn-blower", 124, 190, 1.06f);
        scene.Put("things/sitting-dog", 176, 190, 0.7f);
        scene.Put("people/hound", 232, 186, 0.56f);
        scene.Put("people/dog-lying", 62, 190, 0.8f);
        scene.Put("motifs/boot", 98, 191, 0.17f);
        WoodLight(scene);
    }
}
