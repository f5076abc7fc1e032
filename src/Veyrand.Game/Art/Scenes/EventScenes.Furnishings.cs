/*
 * Supplies the rooms, light and props that scene painters combine. GreatHall and Solar lay down a
 * whole room and so come first in a scene; structures and props follow, and Candlelight, Sunbeam,
 * Night and Snowfall go over the finished figures. GreatHall and Solar ask the canvas to pick
 * among variants, while the loops below use plain arithmetic and give the same layout each time.
 * Most shapes are SVG path text, formatted with the invariant culture so that decimals keep their
 * point.
 */
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <content>Light and furnishings that many stories share.</content>
public static partial class EventScenes
{
    private static readonly SKColor Distance = Rgb(0xEBD9B0, 70);
    private static readonly SKColor Gloom = Rgb(0x4A4050, 90);

    /// <summary>Many stories play in a hall, so no two halls are quite alike.</summary>
    private static void GreatHall(SceneCanvas scene)
    {
        var wall = Rgb(scene.Pick<uint>(0xBCA88C, 0xA8A4A8, 0xC0A08C, 0xA8AC98, 0xC8B894));
        scene.Hall(wall, Rgb(0xA68A68), 140);
        // Picks one of four decorations and runs it at once. A new one must take only the canvas
        // and stay between the pillars, which are drawn afterwards at 10 and 290.
        scene.Pick<Action<SceneCanvas>>(HangTapestries, HangBanners, OpenArcade, HangCurtain)(scene);
        scene.Pillar(10, 18, 146, PortraitPalette.Lighter(wall, 0.15f));
        scene.Pillar(290, 18, 146, PortraitPalette.Lighter(wall, 0.15f));
    }

    private static void HangTapestries(SceneCanvas scene)
    {
        scene.Put("things/tapestry", 66, 96, 0.74f, hasShadow: false);
        scene.Put("things/tapestry", 234, 96, 0.74f, hasShadow: false);
        scene.Put("things/hanging-lamp", 150, 66, 0.9f, hasShadow: false);
    }

    private static void HangBanners(SceneCanvas scene)
    {
        scene.Row(["things/window-hall"], 52, 248, 2, 120, 0.56f, unrest: 0);
        scene.Row(["things/banner-lion", "things/banner-eagle"], 108, 196, 2, 141, 0.62f, unrest: 0);
    }

    private static void OpenArcade(SceneCanvas scene)
    {
        // Gives three arches, at x 38, 120 and 202, each 60 wide.
        for (var x = 38; x < 260; x += 82)
        {
            var arch = FormattableString.Invariant($"M{x} 116V76a30 30 0 0 1 60 0V116Z");
            scene.Fill(arch, Rgb(0xC8DCDC));
            scene.Fill(FormattableString.Invariant($"M{x} 116V102q16 -12 32 -3t28 -3V116Z"), Rgb(0xA9BC94));
            // The remainder shifts each tree within its arch by 8, 0 and 22, so they do not line
            // up. The frame is drawn next and covers any overlap.
            scene.Put("things/cypress", x + 14 + (x % 30), 114, 0.26f, haze: Distance, hasShadow: false);
            scene.Pole(arch, Rgb(0xD2C4A6), 3);
        }
    }

    private static void HangCurtain(SceneCanvas scene)
    {
        var cloth = Rgb(scene.Pick<uint>(0xB8877A, 0x8498A8, 0x8C9C7C));
        scene.Shape("M20 62H280V138H20Z", cloth);
        // Ten folds of 26 fill the cloth exactly, from 20 to 280; a new width for either needs the
        // other to match.
        for (var x = 20; x < 280; x += 26)
        {
            scene.Line(FormattableString.Invariant($"M{x + 6} 70q-2 34 0 66M{x + 19} 70q2 34 0 66"), PortraitPalette.Darker(cloth, 0.2f), 0.8f);
            scene.Shape(FormattableString.Invariant($"M{x} 58h26v7q-13 12 -26 0Z"), Rgb(0xC8A056));
        }
    }

    private static void Solar(SceneCanvas scene)
    {
        scene.Chamber(Rgb(scene.Pick<uint>(0xD6C09A, 0xBCC0A0, 0xD4B09C, 0xB4BCBC)), Rgb(0xA8825A), 140);
        Wainscot(scene, Rgb(0x8A6240));
    }

    private static void Candlelight(SceneCanvas scene, float x, float y)
    {
        scene.ShadeAround(x, y, Rgb(0xFFE8C4), Rgb(0x6E6494));
        scene.Glow(x, y, 46, Rgb(0xFFC878, 95));
    }

    /// <summary>
    /// Both ends of the beam move with x, so its slant stays the same: 150 gives 80 at the top and
    /// 160 at the bottom.
    /// </summary>
    private static void Sunbeam(SceneCanvas scene, float x) => scene.Beam(x - 70f, -6, 30, x + 10f, 194, 110, Rgb(0xFFEBC4, 70));

    private static void Night(SceneCanvas scene) => scene.Shade(Rgb(0xA0A6CE));

    private static void Snowfall(SceneCanvas scene) => scene.Rain(150, 0.7f, Rgb(0xFFFFFF, 170));

    private static void Wainscot(SceneCanvas scene, SKColor wood)
    {
        scene.Shape("M-4 112H304V141H-4Z", wood);
        // Panels 19 wide every 25 units leave 6 of bare wood between them.
        for (var x = 3; x < SceneCanvas.Width; x += 25)
        {
            scene.Fill(FormattableString.Invariant($"M{x} 118h19v17h-19Z"), PortraitPalette.Lighter(wood, 0.1f), 0.4f);
        }
    }

    /// <summary>A flight of stairs that comes down from the left.</summary>
    private static void Stairs(SceneCanvas scene)
    {
        for (var step = 0; step < 7; step++)
        {
            // Each step is 10 lower and 16 longer than the last: the first ends at x 22, the
            // seventh at 118 with its foot on 186.
            scene.Shape(FormattableString.Invariant($"M-4 {116 + (step * 10)}H{22 + (step * 16)}v10H-4Z"), Rgb(0xC8BAA0));
        }
    }

    /// <summary>The outer wall of a house, from here to the right edge.</summary>
    private static void HouseWall(SceneCanvas scene, float left, float foot)
    {
        scene.Shape(FormattableString.Invariant($"M{left} -4H304V{foot}H{left}Z"), Rgb(0xBCB0A0));
        // Only courses that end above the foot are drawn; a foot of 150 gives twelve, the last
        // ending at 144.
        for (var row = 0; (row * 12) + 12 < foot; row++)
        {
            // Odd courses start 14 further right, half of the 28 between joints, which staggers
            // the bricks. The sixth joint falls at left + 150, or left + 164 on odd courses.
            var joints = FormattableString.Invariant($"M{left} {row * 12}H304M{left + 10 + (row % 2 * 14)} {row * 12}");
            scene.Line(joints + string.Concat(Enumerable.Repeat("v12m28 -12", 6)), Rgb(0x6A5E54, 90), 0.6f);
        }
    }

    private static void Aqueduct(SceneCanvas scene)
    {
        // Seven arches of 12 + 32 run back from 304 to -4, exactly the 308 of the top edge;
        // another count or width would not close the path.
        scene.Shape("M-4 150V70H304V150" + string.Concat(Enumerable.Repeat("h-12v-46a16 16 0 0 0 -32 0v46", 7)) + "Z", Rgb(0xD2BE9C));
        scene.Shape("M-4 64H150l6 7H-4ZM304 64H186l-8 7H304Z", Rgb(0xC0AA88));
    }

    /// <summary>A wooden bridge from bank to bank whose middle has given way.</summary>
    private static void Footbridge(SceneCanvas scene)
    {
        scene.Shape("M-4 142H40Q60 170 56 204H-4ZM304 142H250Q236 170 246 204H304Z", scene.Land(Rgb(0x7E8E58)));
        scene.Pole("M70 146V190M112 146V186M196 146V186M232 146V190", Rgb(0x6B4B34), 3);
        // The rails break off at 112 and resume at 196. The planks drawn next reach 120 and 188
        // before they hang down, so the gap is set in both paths.
        scene.Pole("M20 122H112M196 122H280M30 122V142M70 122V142M112 122V142M196 122V142M238 122V142", Rgb(0x6B4B34), 2.4f);
        scene.Pole("M10 144H120L136 166M290 144H188L180 158", Rgb(0x9B7148), 4);
    }

    private static void Bunting(SceneCanvas scene)
    {
        uint[] colours = [0xB8423E, 0xDDAE50, 0x3F6486];
        scene.Line("M0 50Q150 86 300 50", Rgb(0x3A2516), 0.6f);
        for (var i = 0; i < 15; i++)
        {
            // Takes the middle of one of fifteen equal slots. The height 50 + 72t(1 - t) is the
            // very curve of the string above, so the flags hang on it: the eighth has t = 0.5 and
            // hangs at x 150, y 68.
            var along = (i + 0.5f) / 15f;
            scene.Shape(FormattableString.Invariant($"M{(along * 300f) - 5f} {50f + (72f * along * (1f - along))}h10l-5 11Z"), Rgb(colours[i % 3]));
        }
    }

    private static void Bees(SceneCanvas scene)
    {
        for (var i = 0; i < 14; i++)
        {
            // Multiplying and taking remainders scatters the bees without chance: x stays within
            // 160 to 269 and y within 92 to 135. Bee 3 lands at 161, 117.
            scene.PutAslant("blazons/symbols/bee", 160 + (i * 37 % 110), 92 + (i * 23 % 44), 0.06f, i * 50);
        }
    }
}
