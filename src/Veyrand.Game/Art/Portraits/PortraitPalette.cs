using SkiaSharp;

namespace Veyrand.Game;

/// <summary>The colours that the people of one style wear and are born with.</summary>
public sealed record PortraitPalette(SKColor[] Skins, SKColor[] Hairs, SKColor[] Irises, SKColor[] Cloths, SKColor[] Trims, SKColor[] Backdrops)
{
    public static readonly SKColor Ink = new(58, 38, 28);
    public static readonly SKColor Gold = new(212, 168, 72);

    private static readonly SKColor[] Pale = Read("F2D3B8 EFC9A8 F5DCC6 E8BE9C");
    private static readonly SKColor[] Olive = Read("E2B48C D9A77C E8C09C CF9A70");
    private static readonly SKColor[] Tawny = Read("C98F62 B97E54 D6A075 A96F48");
    private static readonly SKColor[] Golden = Read("F0CFA2 E9C294 F3D8B2");
    private static readonly SKColor[] Fair = Read("D9B36A 8A5A34 B8803E 5C3B25 E3C88C A4562C 3E2A20 C49A55");
    private static readonly SKColor[] Dark = Read("2E2019 41291C 1F1714 553523 6B4630");
    private static readonly SKColor[] Black = Read("1B1513 241B18 15110F");
    private static readonly SKColor[] Red = Read("A4502A 8A3F22 C26B34 B7793B 6B3A22");
    private static readonly SKColor[] LightEyes = Read("5C7F94 6B8F71 7A93A8 6A5638 8A7A48");
    private static readonly SKColor[] DarkEyes = Read("4A3222 5E4026 3A281E 6B4A2C");
    private static readonly SKColor[] Muted = Read("7E2B32 2F4B66 3F5E45 6B4A7A 8A5B2C 4A4A52 2E5F63 8C3F2B 5B2B3F 566B3A");
    private static readonly SKColor[] Earth = Read("6E4B33 56603C 7B5A36 4B4038 7D3B2C 3E5560");
    private static readonly SKColor[] Silk = Read("9B2F35 2E5B74 3E6B52 6C3B70 B0803A 27405E");
    private static readonly SKColor[] Toga = Read("EDE3D0 D9C7AE E6DACB 8A2F3C 5F3757 C9B79A");
    private static readonly SKColor[] Metals = Read("D4A848 C99A3C B8B4A8 E0BC62");
    private static readonly SKColor[] Walls = Read("B9A888 9FAE9C A9A7B4 B79A86 94A3A8 B5AE8E A8938F");

    public static PortraitPalette For(PortraitStyle style, string faith) => style switch
    {
        PortraitStyle.Roman => new(Olive, Dark, DarkEyes, Toga, Metals, Walls),
        PortraitStyle.Celtic => new(Pale, Red, LightEyes, Read("3F5E45 566B3A 2F4B66 7B5A36 6B3A32"), Metals, Walls),
        PortraitStyle.Steppe => new(Read("DDB083 D2A274 E5BC92"), Black, DarkEyes, Earth, Metals, Walls),
        PortraitStyle.Norse => new(Pale, Read("E3C88C C49A55 B8803E 8A5A34 A4562C"), LightEyes, Earth, Read("B8B4A8 C99A3C"), Walls),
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

    public static SKColor Mix(SKColor from, SKColor to, float share) => new(
        (byte)(from.Red + (to.Red - from.Red) * share),
        (byte)(from.Green + (to.Green - from.Green) * share),
        (byte)(from.Blue + (to.Blue - from.Blue) * share));

    public static SKColor Darker(SKColor color, float share) => Mix(color, new SKColor(40, 20, 24), share);

    public static SKColor Lighter(SKColor color, float share) => Mix(color, new SKColor(255, 246, 226), share);

    private static SKColor[] Read(string colors) => Array.ConvertAll(colors.Split(' '), color => SKColor.Parse(color));
}
