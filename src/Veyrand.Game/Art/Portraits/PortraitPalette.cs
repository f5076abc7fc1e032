/*
 * Gives each style, and each faith among priests, its lists of colours, and mixes colours for the
 * painters. PortraitLook calls For once and picks from the lists by number, taking the remainder
 * by their length. The lists are static and shared by the palettes, so they must not be written
 * to. Darker and Lighter are both Mix with a fixed goal, and shading elsewhere rests on them.
 */
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>The colours that the people of one style wear and are born with.</summary>
public sealed record PortraitPalette(SKColor[] Skins, SKColor[] Hairs, SKColor[] Irises, SKColor[] Cloths, SKColor[] Trims, SKColor[] Backdrops)
{
    public static readonly SKColor Ink = new(58, 38, 28);
    public static readonly SKColor Gold = new(212, 168, 72);

    /// <summary>
    /// The length of a list matters as much as its colours: adding or removing one changes the pick
    /// for many numbers. Thirteen cloths in Muted and nine hairs in Fair mean that number 13 wears
    /// the cloth of number 0 but has the fifth hair colour.
    /// </summary>
    private static readonly SKColor[] Pale = Read("F2D3B8 E2B592 F7E0CE E8BE9C EFC4AC DDAE8A");
    private static readonly SKColor[] Olive = Read("E2B48C D3A074 ECC8A6 C48F66");
    private static readonly SKColor[] Tawny = Read("C98F62 B97E54 D6A075 A96F48");
    private static readonly SKColor[] Golden = Read("F0CFA2 E9C294 F3D8B2");
    private static readonly SKColor[] Fair = Read("D9B36A 5C3B25 A4562C 231A17 E8D5A4 8A5A34 7A2E1C 96703E 3E2A20");
    private static readonly SKColor[] Dark = Read("2E2019 6B4630 1F1714 7A3A20 41291C 9A7440 553523 17151A 5A3E2A");
    private static readonly SKColor[] Black = Read("1B1513 3A2418 15110F 4C2A1C");
    private static readonly SKColor[] Red = Read("A4502A 2A1E1A C26B34 6B3A22 D2AE6A 8A3F22 4A3426 B7793B 7A2E1C");
    private static readonly SKColor[] LightEyes = Read("5C7F94 6B8F71 7A93A8 6A5638 8A7A48");
    private static readonly SKColor[] DarkEyes = Read("4A3222 5E4026 3A281E 6B4A2C");
    private static readonly SKColor[] Muted = Read("9A2B32 2F4B76 3F6E45 6B4A8A B0803A 4A4A52 2E6F73 A8502B D9CDB2 5B2B3F 76823A 27262E 5E84A8");
    private static readonly SKColor[] Earth = Read("6E4B33 56703C A87A36 33302E 8D3B2C 3E6580 C4B494 5B3B5F");
    private static readonly SKColor[] Silk = Read("9B2F35 2E5B74 3E6B52 6C3B70 C8963A 27305E DCD0B8 B85A2E");
    private static readonly SKColor[] Toga = Read("EDE3D0 8A2F3C 3A5C80 D9C7AE 5F3757 4C6E50 B8863A 3A3840");
    private static readonly SKColor[] Metals = Read("D4A848 C99A3C B8B4A8 E0BC62");
    private static readonly SKColor[] Walls = Read("C9B27A 5E8C6A 8C7FB0 C4805E 5C86A8 A9B0B0 9C4F52 A4B274 4A5878 D0A4A0 4F8F92");

    /// <summary>
    /// The faith is read for clergy only and may be null otherwise. Faiths not listed, the empty
    /// one and "catholic" among them, share the last clergy palette, and styles not listed take the
    /// last one of all.
    /// </summary>
    public static PortraitPalette For(PortraitStyle style, string faith) => style switch
    {
        PortraitStyle.Roman => new(Olive, Dark, DarkEyes, Toga, Metals, Walls),
        PortraitStyle.Celtic => new(Pale, Red, LightEyes, Muted, Metals, Walls),
        PortraitStyle.Steppe => new(Read("DDB083 D2A274 E5BC92"), Black, DarkEyes, Earth, Metals, Walls),
        PortraitStyle.Norse =>
            new(Pale, Read("E3C88C 8A5A34 A4562C EDE0BC 4A3426 C49A55 7A2E1C 96703E B8803E"), LightEyes, Earth, Read("B8B4A8 C99A3C"), Walls),
        PortraitStyle.Persian => new(Olive, Black, DarkEyes, Silk, Metals, Walls),
        PortraitStyle.Chinese or PortraitStyle.Japanese => new(Golden, Black, DarkEyes, Silk, Metals, Walls),
        PortraitStyle.Indian => new(Tawny, Black, DarkEyes, Read("C4572E D08A2E 9B2F55 2E6B63 8A2F3C"), Metals, Walls),
        PortraitStyle.Clergy => faith switch
        {
            "islam" => new(Tawny, Black, DarkEyes, Read("ECE4D4 3F5E45 D8CDB8"), Metals, Walls),
            "zoroastrian" => new(Olive, Black, DarkEyes, Read("F1EADB E7DDCB"), Metals, Walls),
            "norse" => new(Pale, Read("C9BEA8 8A5A34 A4562C"), LightEyes, Read("4B4038 56603C"), Metals, Walls),
            "orthodox" => new(Olive, Read("B8B0A4 2E2019 5C4A3C"), DarkEyes, Read("2B2A2E 35313A"), Metals, Walls),
            _ => new(Pale, Read("B8B0A4 8A5A34 5C3B25"), LightEyes, Read("8A2F3C E9DFCB 4A2F55"), Metals, Walls),
        },
        _ => new(Pale, Fair, LightEyes, Muted, Metals, Walls),
    };

    /// <summary>
    /// The share should lie between 0 and 1, since nothing clamps it here. From 100 to 200 with a
    /// share of 0.25 gives 125, with fractions cut off. The result is opaque whatever alpha came
    /// in, so callers set it afterwards.
    /// </summary>
    public static SKColor Mix(SKColor from, SKColor to, float share) => new(
        (byte)(from.Red + (to.Red - from.Red) * share),
        (byte)(from.Green + (to.Green - from.Green) * share),
        (byte)(from.Blue + (to.Blue - from.Blue) * share));

    /// <summary>
    /// Moves towards a warm dark brown and not black, so pure black comes out a little lighter.
    /// </summary>
    public static SKColor Darker(SKColor color, float share) => Mix(color, new SKColor(40, 20, 24), share);

    /// <summary>
    /// Moves towards a warm cream, which keeps lit edges from turning a cold white.
    /// </summary>
    public static SKColor Lighter(SKColor color, float share) => Mix(color, new SKColor(255, 246, 226), share);

    /// <summary>
    /// Colours must be parted by exactly one space: a second one would make an empty entry, on
    /// which Parse throws. Six digits give an opaque colour.
    /// </summary>
    private static SKColor[] Read(string colors) => Array.ConvertAll(colors.Split(' '), color => SKColor.Parse(color));
}
