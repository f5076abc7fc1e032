using SkiaSharp;

namespace Veyrand.Game;

/// <summary>Everything that makes a face distinct, read from the portrait's name.</summary>
public sealed class PortraitLook
{
    private static readonly (string Word, PortraitStyle Style)[] Words =
    [
        ("_roman_", PortraitStyle.Roman), ("_celt_", PortraitStyle.Celtic), ("_hunic_", PortraitStyle.Steppe), ("_viking_", PortraitStyle.Norse),
        ("_persian", PortraitStyle.Persian), ("_china_", PortraitStyle.Chinese), ("_asia", PortraitStyle.Chinese), ("_japan_", PortraitStyle.Japanese),
        ("_india", PortraitStyle.Indian),
    ];

    /// <summary>What gives away those who are no longer quite human.</summary>
    private static readonly (string Word, SKColor Skin, SKColor Hair, SKColor Iris, SKColor Backdrop)[] Monsters =
    [
        ("_vampire_", new(226, 224, 232), new(38, 30, 42), new(190, 28, 36), new(62, 46, 74)),
        ("_werewolf_", new(176, 138, 108), new(92, 78, 68), new(232, 176, 40), new(54, 66, 82)),
        ("_mummy_", new(206, 190, 150), new(122, 108, 84), new(84, 200, 180), new(128, 100, 62)),
    ];

    public PortraitLook(string name)
    {
        var plain = name[(name.LastIndexOf('/') + 1)..].ToLowerInvariant();
        var mark = plain.IndexOf('#', StringComparison.Ordinal);
        Age = mark > 0 && int.TryParse(plain[(mark + 1)..], out var age) ? age : 30;
        plain = mark > 0 ? plain[..mark] : plain;
        Dice = new PortraitDice(plain);
        Stage = plain.Contains("baby", StringComparison.Ordinal) ? PortraitStage.Baby
            : plain.Contains("child", StringComparison.Ordinal) ? PortraitStage.Child
            : PortraitStage.Adult;
        IsFemale = plain.Contains("female", StringComparison.Ordinal) || (!plain.Contains("male", StringComparison.Ordinal) && Dice.Chance(0.5f));
        Faith = name.Contains("Clergy/", StringComparison.Ordinal) ? plain.Split('_').SkipLast(1).LastOrDefault() ?? "" : null;
        var found = Array.Find(Words, word => plain.Contains(word.Word, StringComparison.Ordinal));
        Style = Faith != null ? PortraitStyle.Clergy : found.Word == null ? PortraitStyle.Frankish : found.Style;
        var digits = plain[(plain.LastIndexOf('_') + 1)..];
        Number = int.TryParse(digits, out var number) ? number : Dice.Index(40);

        var colours = PortraitPalette.For(Style, Faith);
        Skin = Dice.Pick(colours.Skins);
        Hair = colours.Hairs[(Number + Dice.Index(2)) % colours.Hairs.Length];
        Iris = Dice.Pick(colours.Irises);
        Cloth = colours.Cloths[Number % colours.Cloths.Length];
        Trim = Dice.Pick(colours.Trims);
        Backdrop = colours.Backdrops[(Number / 2) % colours.Backdrops.Length];
        if (Array.Find(Monsters, monster => plain.Contains(monster.Word, StringComparison.Ordinal)) is { Word: not null } monster)
        {
            (Skin, Hair, Iris, Backdrop) = (monster.Skin, monster.Hair, monster.Iris, monster.Backdrop);
        }

        var softness = IsFemale ? 1f : 0f;
        HeadWidth = Dice.Between(30.5f, 36.5f) - softness * 1.5f;
        JawWidth = Dice.Between(IsFemale ? 16.5f : 23f, IsFemale ? 21.5f : 30f);
        ChinY = Dice.Between(IsFemale ? 132f : 137f, IsFemale ? 138f : 145f);
        Turn = Dice.Between(-3.2f, 3.2f);
        EyeSize = Dice.Between(5.5f, 6.7f) + softness * 1.1f;
        EyeTilt = Dice.Between(-0.9f, 1.1f) + (IsEastAsian ? 1.3f : 0f);
        EyeGap = Dice.Between(14.2f, 16.2f);
        BrowWidth = Dice.Between(IsFemale ? 1.5f : 3.2f, IsFemale ? 2.2f : 5.2f);
        BrowArch = Dice.Between(IsFemale ? 2.4f : 0.8f, IsFemale ? 4.2f : 2.6f);
        NoseWidth = Dice.Between(IsFemale ? 4.5f : 6f, IsFemale ? 6f : 8.8f);
        NoseLength = Dice.Between(16f, 20.5f);
        MouthWidth = Dice.Between(9f, 12f);
        Lips = Dice.Between(IsFemale ? 2.6f : 1.6f, IsFemale ? 3.8f : 2.5f);
        Smile = Dice.Between(0.4f, 2.6f);
        HairStyle = Number + Dice.Index(2);
        Beard = IsFemale || Stage != PortraitStage.Adult ? 0 : PickBeard();
        if (Stage != PortraitStage.Adult)
        {
            MakeYoung();
        }
        else if (Age > 42)
        {
            Hair = PortraitPalette.Mix(Hair, new SKColor(214, 210, 203), Math.Clamp((Age - 42) / 26f, 0f, 1f));
        }
    }

    public PortraitDice Dice { get; }

    public PortraitStyle Style { get; }

    /// <summary>The faith of a priest; null for everybody else.</summary>
    public string Faith { get; }

    public PortraitStage Stage { get; }

    public bool IsFemale { get; }

    public int Number { get; }

    public int Age { get; }

    public SKColor Skin { get; }

    public SKColor Hair { get; }

    public SKColor Iris { get; }

    public SKColor Cloth { get; }

    public SKColor Trim { get; }

    public SKColor Backdrop { get; }

    public float HeadWidth { get; private set; }

    public float JawWidth { get; private set; }

    public float ChinY { get; private set; }

    /// <summary>How far the face is turned to a side.</summary>
    public float Turn { get; }

    public float EyeSize { get; private set; }

    public float EyeTilt { get; }

    public float EyeGap { get; }

    public float BrowWidth { get; private set; }

    public float BrowArch { get; }

    public float NoseWidth { get; private set; }

    public float NoseLength { get; private set; }

    public float MouthWidth { get; private set; }

    public float Lips { get; }

    public float Smile { get; private set; }

    public int HairStyle { get; }

    /// <summary>0 none, 1 stubble, 2 moustache, 3 short, 4 full, 5 long, 6 braided.</summary>
    public int Beard { get; }

    public bool IsEastAsian => Style is PortraitStyle.Chinese or PortraitStyle.Japanese or PortraitStyle.Steppe;

    private int PickBeard() => Style switch
    {
        PortraitStyle.Roman => new[] { 0, 0, 1, 0, 3, 0 }[Number % 6],
        PortraitStyle.Norse => new[] { 4, 6, 5, 3 }[Number % 4],
        PortraitStyle.Persian => new[] { 4, 5, 3, 4 }[Number % 4],
        PortraitStyle.Celtic => new[] { 2, 4, 2, 5 }[Number % 4],
        PortraitStyle.Steppe => new[] { 2, 3, 2, 0 }[Number % 4],
        PortraitStyle.Chinese => new[] { 0, 2, 0, 3 }[Number % 4],
        PortraitStyle.Japanese => new[] { 0, 2, 1 }[Number % 3],
        PortraitStyle.Indian => new[] { 2, 3, 4 }[Number % 3],
        PortraitStyle.Clergy => Faith == "catholic" ? 0 : 5,
        _ => new[] { 3, 0, 4, 2, 1, 0, 5, 3, 1 }[Number % 9],
    };

    private void MakeYoung()
    {
        var isBaby = Stage == PortraitStage.Baby;
        HeadWidth = isBaby ? 40f : 34f;
        JawWidth = isBaby ? 36f : 24f;
        ChinY = isBaby ? 124f : 130f;
        EyeSize = isBaby ? 7.6f : 7.8f;
        BrowWidth = isBaby ? 0.9f : 1.5f;
        NoseWidth = isBaby ? 4.2f : 4.6f;
        NoseLength = isBaby ? 8.5f : 13f;
        MouthWidth = isBaby ? 5.6f : 8f;
        Smile = 1.6f;
    }
}
