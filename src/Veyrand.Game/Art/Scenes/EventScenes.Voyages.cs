/*
 * Draws seas, coasts and a river with a boat on them, and supplies two weather layers that can be
 * laid over any such picture. InAllWeathers combines a picture with those layers into three ready
 * drawing actions, which run on whatever canvas they are later given. The five water scenes all
 * begin with KeepSeason and then build up from sky to far shore, Water, boats and Waves. That
 * order matters, since the waves have to come over the nearest boat's hull.
 */
namespace Veyrand.Game.Art;

/// <content>Where the captains sail to.</content>
public static partial class EventScenes
{
    /// <summary>
    /// Adding delegates chains them: the second action draws the waters and then runs ByNight on
    /// the same canvas, the third does so with InTheRain. Nothing is drawn here. The order of the
    /// array is plain, night, rain, and a scene that already shades and rains, such as StormAtSea,
    /// would get both twice in the third.
    /// </summary>
    private static Action<SceneCanvas>[] InAllWeathers(Action<SceneCanvas> waters) => [waters, waters + ByNight, waters + InTheRain];

    private static void ByNight(SceneCanvas scene)
    {
        // Shade goes first so that the stars are added on top of the darkened picture and keep
        // their brightness.
        scene.Shade(Rgb(0x7C84BC));
        scene.Stars(40, 84f);
    }

    private static void InTheRain(SceneCanvas scene)
    {
        scene.Shade(Rgb(0x98A4AC));
        scene.Rain(220, 0.3f, Rgb(0xDCE6EE, 150));
    }

    private static void MiddleSea(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x6F9AB4), Rgb(0xD8D2BC), Rgb(0xF9D69A), 108f);
        scene.Orb(222f, 88f, 12f, Rgb(0xFFF1C8));
        scene.Clouds(5, 24f, 78f, Rgb(0xFFF2DA, 190));
        scene.Hills(103f, 4f, Rgb(0xB4B6A6));
        scene.Water(106f, Rgb(0x5A8C98), 0.8f);
        scene.Put("motifs/lighthouse", 276f, 112f, 0.36f, haze: Rgb(0xF0DEB4, 60), hasShadow: false);
        scene.Put("things/boat", 176f, 119f, 0.2f, haze: Rgb(0xC8C6B4, 120), hasShadow: false);
        // The near boat stands at y 143, 6 below the line where Waves begins, so the water closes
        // over its keel. The far boat at y 119 lies above that line and is left alone.
        scene.Put("things/boat", 84f, 143f, 0.62f, hasShadow: false);
        scene.Waves(137f, 204f, Rgb(0x5A8C98), 0.9f);
        // Takes its x of 222 from the Orb but sits at y 108, just under the waterline of 106, as
        // light on the sea.
        scene.Glow(222f, 108f, 56f, Rgb(0xFFE0A0, 120));
    }

    private static void GreekCoast(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x6FA6C4), Rgb(0xDDE2CC), Rgb(0xFBE0A8), 112f);
        scene.Orb(58f, 62f, 13f, Rgb(0xFFF4CE));
        scene.Clouds(3, 18f, 44f, Rgb(0xFFFAEC, 200));
        scene.Hills(96f, 14f, Rgb(0xA9AE9A), true);
        scene.Water(110f, Rgb(0x4F93A4), 0.8f);
        // A headland from x 170 to past 300. It comes after Water, which it overlaps, and before
        // the library and cypresses that stand on it.
        scene.Fill("M170 124C196 104 226 92 262 90C284 88 304 92 304 92V150C262 150 206 142 170 124Z", Rgb(0xC9B284), 0.8f);
        scene.Put("motifs/library", 250f, 98f, 0.62f, haze: Rgb(0xF6E6C0, 60), hasShadow: false);
        scene.Row(["things/cypress"], 204f, 300f, 4, 120f, 0.4f, Rgb(0xE8DCB0, 40));
        scene.Put("things/boat", 158f, 122f, 0.2f, haze: Rgb(0xD8D8C0, 90), hasShadow: false);
        scene.Put("things/boat", 102f, 143f, 0.6f, hasShadow: false);
        scene.Waves(137f, 204f, Rgb(0x4F93A4), 0.8f);
        scene.Glow(58f, 112f, 56f, Rgb(0xFFE6B0, 110));
    }

    private static void NorthernFjord(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x5E7C98), Rgb(0xB8C4C6), Rgb(0xEAD8BC), 108f);
        scene.Clouds(5, 14f, 50f, Rgb(0xEEF2F0, 170));
        scene.Hills(74f, 34f, Rgb(0x8FA0AC), true);
        scene.Mist(78f, 30f, Rgb(0xE6ECEA, 120));
        scene.Water(112f, Rgb(0x4A7280), 0.6f);
        // This slope and the next close in from left and right and leave the middle open, where
        // the boat lies at x 152. The two pine rows keep to the slopes' own ranges.
        scene.Fill("M-4 70C30 74 52 92 74 116C84 128 60 140 -4 142Z", Rgb(0x66766C), 0.9f);
        scene.Fill("M304 60C276 70 250 92 236 118C232 130 262 140 304 140Z", Rgb(0x5E6E68), 0.9f);
        scene.Row(["things/pine"], 8f, 60f, 4, 118f, 0.46f, Rgb(0x8C9CA0, 60));
        scene.Row(["things/pine"], 250f, 298f, 4, 116f, 0.5f, Rgb(0x8C9CA0, 50));
        scene.Put("things/house-straw", 34f, 134f, 0.4f, haze: Rgb(0x8C9CA0, 40), hasShadow: false);
        scene.Put("things/boat", 152f, 143f, 0.62f, hasShadow: false);
        scene.Waves(137f, 204f, Rgb(0x4A7280), 0.7f);
        scene.Mist(104f, 24f, Rgb(0xE6ECEA, 90));
    }

    private static void GreatRiver(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x86A4B4), Rgb(0xF2D8A4), Rgb(0xFBC67E), 112f);
        scene.Orb(214f, 66f, 17f, Rgb(0xFFF2CA));
        scene.Hills(104f, 7f, Rgb(0xD8B07C));
        scene.Fill("M38 108L84 52L130 108Z", Rgb(0xDDB47C), 0.8f);
        // The shaded side of the first pyramid: it reuses the peak at 84, 52 and the corner at
        // 130, 108. The smaller pyramid repeats the trick, so moving a peak means editing two
        // paths.
        scene.Fill("M84 52L130 108H96Z", Rgb(0xB98C5C), 0.4f);
        scene.Fill("M112 108L142 72L172 108Z", Rgb(0xD8AC74), 0.7f);
        scene.Fill("M142 72L172 108H150Z", Rgb(0xB48656), 0.4f);
        scene.Water(116f, Rgb(0x6C9C94), 0.5f);
        // The near bank has to follow Water, because its wavy lower edge, around y 116 to 122,
        // hides the straight waterline at 116.
        scene.Fill("M-4 108H304V118C240 122 180 116 120 120S40 122 -4 118Z", Rgb(0xB9A25E), 0.6f);
        scene.Row(["motifs/palm"], 14f, 290f, 7, 120f, 0.44f, Rgb(0xF0CE94, 40));
        scene.Put("motifs/obelisk", 254f, 118f, 0.5f, haze: Rgb(0xF0CE94, 70), hasShadow: false);
        scene.Put("things/boat", 196f, 144f, 0.58f, true, hasShadow: false);
        scene.Waves(138f, 204f, Rgb(0x6C9C94), 0.6f);
        scene.Glow(214f, 118f, 60f, Rgb(0xFFDC98, 120));
    }

    private static void StormAtSea(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x262C40), Rgb(0x48526A), Rgb(0x7C8A86), 110f);
        scene.Clouds(6, 8f, 34f, Rgb(0x30364A, 255), 1.9f);
        scene.Clouds(6, 26f, 52f, Rgb(0x485068, 230), 1.5f);
        scene.Water(104f, Rgb(0x3E5C66), 1.8f);
        scene.Put("things/boat", 124f, 142f, 0.7f, hasShadow: false);
        // Starts 12 above the boat's y, twice the overlap in MiddleSea, and with a strength of 2.2
        // against 0.9, so the boat sits deeper in the water.
        scene.Waves(130f, 204f, Rgb(0x3E5C66), 2.2f);
        scene.Shade(Rgb(0xA9B2CC));
        // Lightning and rain follow Shade, so that the darkening does not dull them.
        scene.Lightning(228f, 4f, 100f);
        scene.Rain(280, 0.4f, Rgb(0xD4DCE8, 120));
    }
}
