/*
 * Turns a portrait name into the full set of features that the painters read. The constructor
 * strips folder, crown mark and age from the name, seeds the dice with what is left, and then
 * works in layers: palette colours by number, measurements by dice, then the overrides for
 * monsters, legends and the young, and last the grey of age. Each throw advances the one shared
 * dice, so adding, removing or moving a throw changes the features thrown after it. Later layers
 * overwrite earlier ones, which makes their order matter too.
 */
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>Everything that makes a face distinct, read from the portrait's name.</summary>
public sealed class PortraitLook
{
    /// <summary>Ends the name of the portrait of somebody who wears a crown.</summary>
    public const string CrownMark = "+crown";

    /// <summary>
    /// The first word found in the name wins. Words with an underscore at both ends need something
    /// after them: "portrait_male_roman_7" is Roman, but "portrait_male_roman" finds nothing and
    /// becomes Frankish.
    /// </summary>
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
        // Without a slash LastIndexOf gives -1, so the cut begins at 0 and keeps the whole name.
        var plain = name[(name.LastIndexOf('/') + 1)..].ToLowerInvariant();
        // The crown has to come off before the age is read. "portrait_male_artur#52+crown" leaves
        // "#52" at the end; with the crown still on, the number would not parse and the age would
        // be 30.
        IsCrowned = plain.EndsWith(CrownMark, StringComparison.Ordinal);
        plain = IsCrowned ? plain[..^CrownMark.Length] : plain;
        var mark = plain.IndexOf('#', StringComparison.Ordinal);
        // An age that does not parse counts as 30, yet the text from "#" on is still cut from the
        // name below.
        Age = mark > 0 && int.TryParse(plain[(mark + 1)..], out var age) ? age : 30;
        plain = mark > 0 ? plain[..mark] : plain;
        Legend = LegendPortraits.Find(plain);
        // Seeded only after age and crown are gone, so growing older or being crowned does not
        // change the throws. A legend is seeded by its face, which gives its several portraits the
        // same features.
        Dice = new PortraitDice(Legend?.Face.Name ?? plain);
        Stage = plain.Contains("baby", StringComparison.Ordinal) ? PortraitStage.Baby
            : plain.Contains("child", StringComparison.Ordinal) ? PortraitStage.Child
            : PortraitStage.Adult;
        // "female" contains "male" and must be tested first. The dice are thrown only when neither
        // word is there, so such a name is one throw ahead from here on.
        IsFemale = plain.Contains("female", StringComparison.Ordinal) || (!plain.Contains("male", StringComparison.Ordinal) && Dice.Chance(0.5f));
        // Takes the last word but one: "Clergy/portrait_male_catholic_3" gives "catholic". The
        // folder is matched in the name as given, with its capital. A name without underscores
        // gives an empty faith, which still makes a priest.
        Faith = name.Contains("Clergy/", StringComparison.Ordinal) ? plain.Split('_').SkipLast(1).LastOrDefault() ?? "" : null;
        var found = Array.Find(Words, word => plain.Contains(word.Word, StringComparison.Ordinal));
        // Find gives an empty pair when nothing matches, hence the test for a null word.
        Style = Faith != null ? PortraitStyle.Clergy : found.Word == null ? PortraitStyle.Frankish : found.Style;
        var digits = plain[(plain.LastIndexOf('_') + 1)..];
        // A negative number is refused because the number picks from arrays below. A name without
        // a number throws one from 0 to 39.
        Number = int.TryParse(digits, out var number) && number >= 0 ? number : Dice.Index(40);

        // Backdrop, cloth, hair, beard and headgear come round in cycles of different lengths, so that no two numbers agree in most of them.
        var colours = PortraitPalette.For(Style, Faith);
        // Skin changes only with every second number: 4 and 5 both take the third of six skins.
        Skin = colours.Skins[Number / 2 % colours.Skins.Length];
        Hair = colours.Hairs[Number % colours.Hairs.Length];
        Iris = colours.Irises[Number % colours.Irises.Length];
        Cloth = colours.Cloths[Number % colours.Cloths.Length];
        Trim = Dice.Pick(colours.Trims);
        Backdrop = colours.Backdrops[(Number + (IsFemale ? 5 : 0) + (int)Style) % colours.Backdrops.Length];
        // Only skin, hair, iris and backdrop are replaced; cloth and trim stay those of the style.
        if (Array.Find(Monsters, monster => plain.Contains(monster.Word, StringComparison.Ordinal)) is { Word: not null } monster)
        {
            (Skin, Hair, Iris, Backdrop) = (monster.Skin, monster.Hair, monster.Iris, monster.Backdrop);
        }

        var softness = IsFemale ? 1f : 0f;
        HeadWidth = Dice.Between(30.5f, 36.5f) - softness * 1.5f;
        JawWidth = Dice.Between(IsFemale ? 15f : 19f, IsFemale ? 24.5f : 31f);
        ChinY = Dice.Between(IsFemale ? 129f : 134f, IsFemale ? 140f : 147f);
        Turn = Dice.Between(-4.2f, 4.2f);
        EyeSize = Dice.Between(5.1f, 7f) + softness * 0.8f;
        EyeTilt = Dice.Between(-1.6f, 1.6f) + (IsEastAsian ? 1.3f : 0f);
        EyeGap = Dice.Between(13.2f, 16.6f);
        BrowWidth = Dice.Between(IsFemale ? 1.4f : 2.6f, IsFemale ? 3.2f : 6.4f);
        BrowArch = Dice.Between(IsFemale ? 1.2f : 0.4f, IsFemale ? 4.6f : 3.6f);
        NoseWidth = Dice.Between(IsFemale ? 4.2f : 5.2f, IsFemale ? 7f : 10f);
        NoseLength = Dice.Between(14.5f, IsFemale ? 20.5f : 23f);
        MouthWidth = Dice.Between(7.5f, IsFemale ? 12f : 13.5f);
        Lips = Dice.Between(IsFemale ? 2.1f : 1.4f, IsFemale ? 4f : 2.9f);
        Smile = Dice.Between(-0.6f, 3.6f);
        BrowSlant = Dice.Between(-2.2f, 1.9f);
        EyeOpening = Dice.Between(0.46f, 0.62f) * (IsEastAsian ? 0.78f : 1f);
        Build = Dice.Between(0.92f, 1.12f);
        Lean = Dice.Between(-4.5f, 4.5f);
        // Seven equal lots: a man has four chances in seven of no mark, a woman five, since the
        // scar falls away for her.
        Mark = Dice.Pick(
            PortraitMark.None,
            PortraitMark.None,
            PortraitMark.None,
            PortraitMark.None,
            PortraitMark.Freckles,
            PortraitMark.Mole,
            IsFemale ? PortraitMark.None : PortraitMark.Scar);
        // Skips three styles after every seven numbers: 6 gives 6 and 7 gives 10. The value is not
        // wrapped here, so the tests below take remainders.
        HairStyle = Number + Number / 7 * 3;
        // Needs style, faith, number, stage and age, so it comes after them, and before the hair
        // of men, which depends on the beard.
        Beard = IsFemale || Stage != PortraitStage.Adult ? 0 : GrowBeard(PickBeard());
        if (!IsFemale && Beard <= 1)
        {
            // Without a beard, long, tied or curled hair makes a man his sister.
            HairStyle = HairStyle % 8 is 2 or 3 or 4 or 6 or 7 ? new[] { 0, 1, 5 }[Number / 3 % 3] : HairStyle;
        }

        if (IsFemale && IsOfRipeAge && HairStyle % 6 == 1)
        {
            // Hanging braids are worn around the head in later years.
            HairStyle++;
        }

        // Comes after the throws and replaces only part of them; chin, eyes, nose and mouth width
        // stay as thrown. A temper of 1 gives a smile of 3.6 and brows of -1.2, a temper of -1
        // gives -1.2 and 2.8. The age is raised here, ahead of the greying below.
        if (Legend is { Face: var face })
        {
            (Skin, Hair, Iris) = (LegendPortraits.Rgb(face.Skin), LegendPortraits.Rgb(face.Hair), LegendPortraits.Rgb(face.Iris));
            (Cloth, Backdrop) = (LegendPortraits.Rgb(Legend.Cloth), LegendPortraits.Rgb(Legend.Backdrop));
            (JawWidth, HairStyle, Beard, Age) = (face.JawWidth, face.HairStyle, face.Beard, Math.Max(Age, Legend.LeastAge));
            (Smile, BrowSlant) = (1.2f + (Legend.Temper * 2.4f), 0.8f - (Legend.Temper * 2f));
            (HeadWidth, Build, Lean, Turn, Mark) = (IsFemale ? 31.5f : 34f, 1f, 0f, 0f, PortraitMark.None);
        }

        if (Stage != PortraitStage.Adult)
        {
            MakeYoung();
        }
        else if (Age > 42)
        {
            // Grey grows evenly from 42 to 68: at 55 the share is 13 / 26, half grey. A legend's
            // own hair colour greys too.
            Hair = PortraitPalette.Mix(Hair, new SKColor(214, 210, 203), Math.Clamp((Age - 42) / 26f, 0f, 1f));
        }
    }

    /// <summary>
    /// Whoever throws it later goes on from where the constructor stopped, so those results depend
    /// on the throws made there.
    /// </summary>
    public PortraitDice Dice { get; }

    public PortraitStyle Style { get; }

    /// <summary>The faith of a priest; null for everybody else.</summary>
    public string Faith { get; }

    public PortraitStage Stage { get; }

    public bool IsFemale { get; }

    public bool IsCrowned { get; }

    public int Number { get; }

    public int Age { get; }

    public bool IsOfRipeAge => Stage == PortraitStage.Adult && Age >= 35;

    public SKColor Skin { get; }

    public SKColor Hair { get; }

    public SKColor Iris { get; }

    public SKColor Cloth { get; }

    public SKColor Trim { get; }

    public SKColor Backdrop { get; }

    /// <summary>
    /// The private setter is for MakeYoung, since a get-only property can be assigned only in the
    /// constructor itself.
    /// </summary>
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

    /// <summary>Above 0 the brows frown, below they worry.</summary>
    public float BrowSlant { get; private set; }

    /// <summary>The height of an eye as a share of its width.</summary>
    public float EyeOpening { get; }

    /// <summary>Below 1 lean, above 1 stout.</summary>
    public float Build { get; }

    /// <summary>Degrees by which the head is bent to a side.</summary>
    public float Lean { get; }

    public PortraitMark Mark { get; }

    public int HairStyle { get; private set; }

    /// <summary>0 none, 1 stubble, 2 moustache, 3 short, 4 full, 5 long, 6 braided, 7 on the chin only, 8 drooping moustache.</summary>
    public int Beard { get; }

    public bool IsEastAsian => Style is PortraitStyle.Chinese or PortraitStyle.Japanese or PortraitStyle.Steppe;

    /// <summary>Null for everybody who is no legend.</summary>
    internal LegendPortrait Legend { get; }

    /// <summary>
    /// In the lists of eight the index moves on by three after each round, so number 8 takes entry
    /// 3 and not entry 0 again. For the Norse that is a short beard where number 0 has a full one.
    /// </summary>
    private int PickBeard() => Style switch
    {
        PortraitStyle.Clergy => Faith == "catholic" ? 0 : 5,
        PortraitStyle.Roman => new[] { 0, 3, 1, 0, 4, 0, 7, 3 }[(Number + (Number / 8 * 3)) % 8],
        PortraitStyle.Norse => new[] { 4, 6, 8, 3, 5, 1, 6, 7 }[(Number + (Number / 8 * 3)) % 8],
        PortraitStyle.Persian => new[] { 4, 2, 5, 3, 7, 6, 8, 1 }[(Number + (Number / 8 * 3)) % 8],
        PortraitStyle.Celtic => new[] { 8, 4, 0, 2, 5, 8, 1, 3 }[(Number + (Number / 8 * 3)) % 8],
        PortraitStyle.Steppe or PortraitStyle.Chinese or PortraitStyle.Japanese => new[] { 8, 0, 7, 2, 3 }[Number % 5],
        PortraitStyle.Indian => new[] { 2, 3, 0, 8, 4 }[Number % 5],
        _ => new[] { 3, 0, 4, 2, 1, 7, 5, 8 }[(Number + (Number / 8 * 3)) % 8],
    };

    /// <summary>A great beard takes its years.</summary>
    private int GrowBeard(int beard) => Age < 20 ? Math.Min(beard, 1) : Age < 30 && beard is 5 or 6 ? 3 : beard;

    /// <summary>
    /// Overwrites the grown measurements with fixed ones, so the young differ only in what is left
    /// alone, such as colours, turn, eye gap and lips. It must run last, or thrown and legendary
    /// values would replace these.
    /// </summary>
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
        Smile = Math.Max(Smile, 0.8f);
        BrowSlant = 0f;

        // With long hair a boy would be taken for his sister.
        HairStyle = IsFemale ? HairStyle : new[] { 0, 1, 2, 1, 7 }[Number % 5];
    }
}
