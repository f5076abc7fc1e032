/*
 * Paints five hunting landscapes, a night camp and a homecoming with a covered cart, each on the
 * canvas it is given. Depth comes from order and haze: sky, sun or moon and far trees go down
 * first, then the ground, then animals and people, with larger objects near the lower edge. Rows
 * farther off carry a more opaque haze than nearer ones. Light and mist go on after the things
 * they fall across. Positions are literal numbers on a picture about 300 wide and 200 high, with y
 * growing downwards, so objects that belong together must be moved together.
 */
namespace Veyrand.Game.Art;

/// <content>The five hunting grounds, and a night in one of them.</content>
public static partial class EventScenes
{
    private static void WesternWoods(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x9DB7B4), Rgb(0xE6DDB6), Rgb(0xF7DDA0));
        scene.Orb(196f, 62f, 12f, Rgb(0xFFF2CC));
        // The row stands at y 112 while the ground painted next starts at 108, so the ground hides
        // the feet of the trees. Drawn after the ground, they would seem to stand on top of its
        // edge.
        scene.Row(["things/oak", "things/oak-autumn", "things/oak"], 0f, 300f, 9, 112f, 0.56f, Rgb(0xDCD7A8, 150));
        scene.Ground(108f, Rgb(0x96A560));
        scene.Row(["things/oak-autumn", "things/pine", "things/oak"], 4f, 296f, 6, 130f, 0.8f, Rgb(0xD6CF98, 80));
        scene.Put("hunt/red-stag", 186f, 166f, 0.7f, true);
        scene.Put("hunt/roe", 236f, 162f, 0.6f, true);
        scene.Put("hunt/wild-boar", 92f, 180f, 0.66f);
        scene.Put("hunt/hare", 142f, 192f, 0.36f);
        // At scale 1.6 and x 14 this oak runs off the left side and frames the view; it comes
        // after the animals so that it stands nearest.
        scene.Put("things/oak", 14f, 194f, 1.6f, hasShadow: false);
        scene.Put("things/bush", 268f, 200f, 0.8f);
        scene.Beam(170f, -6f, 60f, 120f, 196f, 120f, Rgb(0xFFF0BE, 80));
    }

    private static void EasternWinter(SceneCanvas scene)
    {
        // Called before any painting, as in the dry mountains and the southern plains. The same
        // three scenes also pass false to Ground, so treat the two settings as a pair when
        // changing one.
        scene.KeepSeason();
        scene.Sky(Rgb(0x7F93B2), Rgb(0xC9D2DC), Rgb(0xF0DDCB));
        scene.Orb(84f, 78f, 12f, Rgb(0xFFF0DA));
        scene.Hills(104f, 14f, Rgb(0xB2BECC), true);
        scene.Row(["things/pine"], 0f, 300f, 12, 122f, 0.5f, Rgb(0xBCC8D4, 150));
        scene.Ground(118f, Rgb(0xDFE4E6), false);
        scene.Row(["things/pine", "things/bare-tree", "things/pine"], 6f, 120f, 4, 140f, 0.84f, Rgb(0xC4CED8, 70));
        scene.Put("hunt/elk", 206f, 166f, 0.8f, true);
        scene.Put("hunt/wisent", 118f, 182f, 0.8f);
        scene.Put("hunt/sable", 236f, 194f, 0.42f, true);
        scene.Put("things/pine", 286f, 196f, 1.5f, hasShadow: false);
        // The mist comes last so that it also veils the animals and trees already standing behind
        // it, not just the bare snow.
        scene.Mist(112f, 44f, Rgb(0xF4F6FA, 130));
    }

    private static void GreatMarsh(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x6F9DB0), Rgb(0xDCD9BE), Rgb(0xF8D7A0));
        scene.Orb(216f, 84f, 14f, Rgb(0xFFF0C6));
        scene.Clouds(5, 18f, 66f, Rgb(0xFFF0DA, 190));
        scene.Hills(106f, 7f, Rgb(0xA6B09A));
        scene.Water(114f, Rgb(0x6E9AA0), 0.5f);
        // Five birds form a wedge: y falls from 40 to 30 at the middle bird, x 88, then rises to
        // 42. Each pair is the starting point of one bird's left wing.
        foreach (var (x, y) in new[] { (60f, 40f), (74f, 34f), (88f, 30f), (102f, 35f), (116f, 42f) })
        {
            // Invariant formatting keeps a point as the decimal sign, since a culture that writes
            // 60,5 would break the path if a fraction were used. The pair (60, 40) gives "M60 40q4
            // -5 7 0q4 -5 8 -1", two wing arcs ending at x 75, y 39.
            scene.Line(FormattableString.Invariant($"M{x} {y}q4 -5 7 0q4 -5 8 -1"), Rgb(0x4A3A34), 1.1f);
        }

        scene.Put("hunt/mallard", 168f, 142f, 0.26f, hasShadow: false);
        scene.Put("hunt/mallard", 196f, 148f, 0.3f, hasShadow: false);
        // The near bank is a hand-drawn shape sloping down to the right, from y 158 at the left
        // edge to 186 at the right. It overshoots the picture by 4 on both sides so that no gap
        // shows. The mallards above it lie on open water; the crane, heron and willow are drawn
        // later and stand on it.
        scene.Fill("M-4 204V158C40 150 96 156 150 172C210 186 262 190 304 186V204Z", scene.Land(Rgb(0x9AA062)), 0.8f);
        scene.Corn(150f, 158f, Rgb(0x9C9A58));
        scene.Put("hunt/crane", 62f, 186f, 0.74f);
        scene.Put("hunt/heron", 116f, 190f, 0.62f);
        scene.Put("things/willow", 290f, 186f, 1f, hasShadow: false);
        scene.Put("hunt/capercaillie", 206f, 196f, 0.46f, true);
    }

    private static void DryMountains(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0x9FC0C6), Rgb(0xF0DCB0), Rgb(0xF9D795));
        scene.Orb(70f, 48f, 13f, Rgb(0xFFF6D4));
        scene.Hills(92f, 24f, Rgb(0xC7A58C), true);
        scene.Hills(110f, 12f, Rgb(0xCDAA7C), true);
        scene.Ground(122f, Rgb(0xDBBC84), false);
        scene.Row(["things/bush", "things/cypress", "things/bush"], 12f, 290f, 7, 136f, 0.3f, Rgb(0xD8BC8C, 90));
        scene.Put("hunt/wild-goat", 228f, 148f, 0.5f, true);
        scene.Put("hunt/oryx", 174f, 170f, 0.56f, true);
        scene.Put("hunt/lion", 78f, 186f, 0.66f);
        scene.Put("pieces/motifs/palm", 268f, 194f, 1.2f, hasShadow: false);
        scene.Put("things/bush", 20f, 200f, 0.5f);
    }

    private static void SouthernPlains(SceneCanvas scene)
    {
        scene.KeepSeason();
        scene.Sky(Rgb(0xC98F6E), Rgb(0xF2C988), Rgb(0xFBE0A2));
        scene.Orb(150f, 92f, 22f, Rgb(0xFFF0C0));
        scene.Hills(112f, 8f, Rgb(0xC59A66));
        scene.Ground(120f, Rgb(0xD3AC62), false);
        scene.Corn(121f, 136f, Rgb(0xCFA24E));
        scene.Put("pieces/motifs/palm", 40f, 158f, 0.8f, hasShadow: false);
        scene.Put("pieces/motifs/palm", 20f, 168f, 1.1f, hasShadow: false);
        scene.Put("hunt/elephant", 204f, 166f, 0.72f, true);
        scene.Put("hunt/ostrich", 98f, 172f, 0.58f);
        scene.Put("hunt/ostrich", 124f, 164f, 0.48f);
        scene.Put("hunt/crocodile", 86f, 198f, 0.5f);
        scene.Put("hunt/fennec", 262f, 194f, 0.36f, true);
        // Shares its centre with the sun at (150, 92) and is laid over the finished scene, so the
        // glare also spills onto the hills and whatever else lies within its radius.
        scene.Glow(150f, 92f, 60f, Rgb(0xFFE0A0, 120));
    }

    private static void HuntersCamp(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x18203C), Rgb(0x2F4160), Rgb(0x5A6A74));
        scene.Stars(90, 90f);
        scene.Orb(232f, 36f, 12f, Rgb(0xF2EBD0));
        scene.Row(["things/pine", "things/oak", "things/pine"], 0f, 300f, 9, 122f, 0.72f, Rgb(0x22304A, 150));
        scene.Ground(118f, Rgb(0x4C5E44));
        // Both wolves take the same haze colour as the tree row behind them, which sinks them into
        // the dark; the nearer, larger one gets a little less of it.
        scene.Put("hunt/wolf", 226f, 138f, 0.42f, true, Rgb(0x22304A, 150));
        scene.Put("hunt/wolf", 262f, 144f, 0.46f, true, Rgb(0x22304A, 130));
        scene.Put("things/tent", 60f, 172f, 0.9f);
        scene.Put("things/campfire", 150f, 188f, 0.8f);
        scene.Put("people/hound", 206f, 194f, 0.46f);
        scene.Put("people/archer", 112f, 190f, 0.92f);
        // Night falls over everything painted so far. The glows must stay below this call, or the
        // firelight would be darkened with the rest.
        scene.Shade(Rgb(0xA4B0D4));
        scene.Glow(150f, 172f, 80f, Rgb(0xFFB860, 200));
        scene.Glow(150f, 176f, 26f, Rgb(0xFFE8A8, 220));
        // One bright spot for each wolf's head, placed by hand. Both offsets follow the wolf's
        // scale, about 41 left and 45 up per unit: at 0.42 that is 17 and 19, taking (226, 138) to
        // (209, 119). Moving or resizing a wolf means working its spot out again.
        foreach (var (x, y) in new[] { (209f, 119f), (243f, 123f) })
        {
            scene.Glow(x, y, 3.4f, Rgb(0xE8FFA0, 255));
        }
    }

    private static void BeneathTheCloth(SceneCanvas scene)
    {
        scene.Sky(Rgb(0x7C86A8), Rgb(0xE0B49A), Rgb(0xF9D08A));
        scene.Orb(90f, 92f, 14f, Rgb(0xFFE9B8));
        scene.Hills(108f, 10f, Rgb(0x9A9488));
        scene.Put("things/castle", 214f, 132f, 0.74f, haze: Rgb(0xD8B494, 110), hasShadow: false);
        scene.Ground(126f, Rgb(0x8E9258));
        scene.Road(206f, 130f, Rgb(0xD6BA88));
        scene.Row(["things/pine", "things/oak"], 4f, 70f, 3, 146f, 0.8f, Rgb(0xC9A98C, 60));
        scene.Put("people/ox", 196f, 186f, 0.72f);
        scene.Put("things/cart", 108f, 188f, 0.98f);
        // The cloth spans x 62 to 152, roughly centred on the cart at 108, and is drawn after it
        // to cover the load. Its uneven upper edge suggests shapes beneath, and the next stroke
        // adds the folds.
        scene.Fill(
            "M62 150C64 132 76 122 92 120C104 108 122 114 128 124C142 128 150 138 152 152C140 158 128 153 118 158C104 153 92 159 80 154C74 158 66 156 62 150Z",
            Rgb(0xE6DAC0),
            0.9f);
        scene.Line("M80 150C82 138 88 130 95 125M112 153C112 140 116 130 124 126M132 150C134 142 132 136 130 130", Rgb(0x8A7860), 0.8f);
        // Play ties this figure to the player's part, while Put merely places a picture by name.
        scene.Play(ScenePart.Player, "people/lord", 252f, 192f, 0.94f, true);
        scene.Put("people/hound", 44f, 196f, 0.44f);
        scene.Put("people/hound", 20f, 190f, 0.4f);
        scene.Glow(90f, 92f, 60f, Rgb(0xFFDCA0, 110));
    }
}
