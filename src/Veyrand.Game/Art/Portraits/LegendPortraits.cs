/*
 * Holds a hand-set table of portraits, keyed by name, that replaces much of what chance would give
 * a face. PortraitLook calls Find with the bare name; a hit overrides its colours, jaw, hair,
 * beard, age and mood, and PortraitPainter then takes its own route, calling the entry's ground,
 * attire and signs in that order. A face can serve several entries, which differ in clothing,
 * scene and temper. Rgb, PaintPair and PaintScales are helpers for turning the table's colours and
 * shapes into paint.
 */
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>The portraits of the legends, which are designed and not left to chance. They age and are crowned like any other.</summary>
public static partial class LegendPortraits
{
    /// <summary>
    /// The first argument seeds the dice in PortraitLook, so both Beowulf portraits share the nose,
    /// chin and eyes that are still thrown. Changing that string changes those features in each
    /// portrait using the face. These fields must stay above Portraits: static initialisers run in
    /// textual order, and the table would otherwise read them before they are set.
    /// </summary>
    private static readonly LegendFace Beowulf = new("beowulf", 0xEEC4A0, 0xC88A3E, 0x4E86A8, JawWidth: 31, HairStyle: 3, Beard: 6);
    private static readonly LegendFace Siegfried = new("siegfried", 0xF4D0AC, 0xE8C060, 0x4E8AC0, JawWidth: 27, HairStyle: 7);
    private static readonly LegendFace Brunhild = new("brunhild", 0xF6D8BC, 0xE8CC84, 0x5A8CA8, JawWidth: 23, HairStyle: 1);
    private static readonly LegendFace Myrddin = new("myrddin", 0xE8C8A8, 0xE4E0D8, 0x58A898, JawWidth: 22, HairStyle: 3, Beard: 5);
    private static readonly LegendFace Artur = new("artur", 0xEAC09C, 0x5A3822, 0x5E7A58, JawWidth: 27, HairStyle: 4, Beard: 3);
    private static readonly LegendFace Medb = new("medb", 0xF8DCC4, 0xC04A22, 0x3E8A4E, JawWidth: 19, HairStyle: 4);
    private static readonly LegendFace Rostam = new("rostam", 0xCC9868, 0x2A1E1C, 0x4A2E1C, JawWidth: 30, HairStyle: 0, Beard: 5);
    private static readonly LegendFace Shirin = new("shirin", 0xE4B88C, 0x221820, 0x5A3420, JawWidth: 17, HairStyle: 0);
    private static readonly LegendFace Genovefa = new("genovefa", 0xF2D0B4, 0x7A5434, 0x6A7C94, JawWidth: 20, HairStyle: 4);
    private static readonly LegendFace Wayland = new("wayland", 0xDCA880, 0x3A2A26, 0xA87828, JawWidth: 26, HairStyle: 5, Beard: 4);

    /// <summary>
    /// Keys must be lower case, because PortraitLook lowers the name before it looks here and the
    /// comparison is ordinal. Each key also carries "male" or "female", from which the sex is read;
    /// without either word it would be thrown. LeastAge raises the age and never lowers it: the
    /// king of 70 stays 70 at "#50" and becomes 75 at "#75".
    /// </summary>
    private static readonly Dictionary<string, LegendPortrait> Portraits = new(StringComparer.Ordinal)
    {
        ["portrait_male_beowulf"] = new(Beowulf, 0x2E5460, MoonlitMere, MonstersClaw, BoarHelmet) { Temper = 0.3f, IsHeadTaken = true },
        ["portrait_male_beowulf_king"] = new(Beowulf, 0x6A3430, DragonFire, RoyalMantle, CrownAndSword) { Cloth = 0x2E4C6A, LeastAge = 70, IsHeadTaken = true },
        ["portrait_male_siegfried"] = new(Siegfried, 0x5E8460, DragonsWood, DragonScales, SwordAndBird) { Temper = 1f },
        ["portrait_male_siegfried_cloaked"] = new(Siegfried, 0x4E6470, DeepWood, PlainCloak, CloakOfMist) { Cloth = 0x7C90A0, Temper = 0.5f },
        ["portrait_female_brunhild"] = new(Brunhild, 0x3A2C4E, WallOfFlames, ShieldMaidensMail, SwanHelmet) { Temper = -0.4f, IsHeadTaken = true },
        ["portrait_female_brunhild_queen"] =
            new(Brunhild, 0x2E3850, WallOfFlames, RoyalMantle, ShieldAndCrown) { Cloth = 0x4A2E5E, Temper = -1f, IsHeadTaken = true },
        ["portrait_male_myrddin"] = new(Myrddin, 0x2A2C58, StarsAndStones, StarryRobe, HoodAndStaff) { Cloth = 0x4A3E86, Temper = 0.2f },
        ["portrait_male_myrddin_wild"] = new(Myrddin, 0x4E6A3E, DeepWood, PlainCloak, AntlersAndLeaves) { Cloth = 0x6A5838, Temper = 0.8f, IsHeadTaken = true },
        ["portrait_male_artur"] = new(Artur, 0x6A8CB0, DragonStandard, WarlordsCloak, CircletAndSword) { Temper = 0.2f },
        ["portrait_male_artur_gilded"] = new(Artur, 0xD0A040, GoldLeaf, RoyalMantle, CrownAndSword) { Cloth = 0x2E4C8A, Temper = 0.7f, IsHeadTaken = true },
        ["portrait_male_artur_grim"] = new(Artur, 0x4A2426, BurningHall, PeltAndMail, WarHelmet) { Temper = -1f, IsHeadTaken = true },
        ["portrait_female_medb"] = new(Medb, 0x8A3E52, BullsPasture, GoldCollar, HornedDiadem) { Cloth = 0x2E6A44, Temper = 0.4f, IsHeadTaken = true },
        ["portrait_female_medb_raiding"] = new(Medb, 0x4E5470, BullsPasture, PeltAndMail, WoadAndSpear) { Temper = -0.8f },
        ["portrait_male_rostam"] = new(Rostam, 0x4E90A0, Mountains, TigerSkin, LeopardHelmet) { Temper = -0.7f, IsHeadTaken = true },
        ["portrait_female_shirin"] = new(Shirin, 0xE0A890, PalaceArch, Silks, PearlsAndRose) { Cloth = 0xA82E5A, Temper = 0.6f, IsHeadTaken = true },
        ["portrait_female_genovefa"] = new(Genovefa, 0xB89C84, RiverAtDawn, PlainCloak, VeilAndCandle) { Cloth = 0xD8CCB4, Temper = 0.5f },
        ["portrait_male_wayland"] = new(Wayland, 0x42302E, IronWings, LeatherApron, HammerAndSoot) { Cloth = 0x8A4430, Temper = -0.6f },
    };

    /// <summary>The portraits as the catalogue of legends names them.</summary>
    public static IEnumerable<string> Names => Portraits.Keys.Select(name => "Legends/" + name);

    /// <summary>Null for the name of anybody else's portrait.</summary>
    internal static LegendPortrait Find(string name) => Portraits.GetValueOrDefault(name);

    /// <summary>
    /// The table writes colours as 0xRRGGBB, which SKColor reads as having alpha 0, so without
    /// WithAlpha they would be wholly transparent.
    /// </summary>
    internal static SKColor Rgb(uint color, byte alpha = 255) => new SKColor(color).WithAlpha(alpha);

    /// <summary>A shape on the left and its mirror image on the right.</summary>
    private static void PaintPair(PortraitBrush brush, string left, SKColor color)
    {
        brush.Volume(left, color);
        brush.Canvas.Save();
        // Flips about the line x = 100, so a point at 40 lands on 160. The flip turns the light of
        // Volume round as well.
        brush.Canvas.Scale(-1f, 1f, 100f, 0f);
        // Darker gives back an opaque colour, so the alpha of the given one is put on again.
        brush.Volume(left, PortraitPalette.Darker(color, 0.1f).WithAlpha(color.Alpha));
        brush.Canvas.Restore();
    }

    /// <summary>Rows of little bows all over the shoulders: the rings of mail, or scales.</summary>
    private static void PaintScales(PortraitBrush brush, int radius, SKColor color)
    {
        using var body = PortraitBrush.Shape(ClothesPainter.Body);
        // Each bow is an arc hanging down, 2 * radius wide. Radius 5 gives 20 bows and a row 200
        // wide; radius 6 gives 16 and 192, since the division drops the rest. The radius must not
        // be 0.
        var bows = string.Concat(Enumerable.Repeat(FormattableString.Invariant($"a{radius} {radius} 0 0 0 {radius * 2} 0"), 100 / radius));
        brush.Within(body, () =>
        {
            for (var row = 0; row * radius < 50; row++)
            {
                // Odd rows begin one radius further right, so their bows hang between those of the
                // row above. With radius 5 there are ten rows, from y = 156 to 201.
                brush.Line(FormattableString.Invariant($"M{row % 2 * radius} {156 + (row * radius)}{bows}"), color, 0.8f);
            }
        });
    }
}
