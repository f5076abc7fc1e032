using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

public partial class VeyrandNpc
{
    /// <summary>Enough for all the men, or all the women, of a great kingdom.</summary>
    public const int PortraitsPerLook = 120;

    // Both are primes, so that the colours of two series do not come round in step.
    private const int PortraitSeriesCount = 9973;
    private const int PortraitSeriesLength = 127;

    private const string ChinesePortraits = "Chinese/";
    private const string JapanesePortraits = "Japanese/";
    private const string IndianPortraits = "Indian/";

    /// <summary>The portrait of a child that is no longer a baby, by its looks.</summary>
    public static string GetChildPortrait(Culture? race, bool isFemale)
    {
        var (folder, region) = race switch
        {
            Culture.Sassanid => ("Persian/", "persian"),
            Culture.Chinese or Culture.Japanese => (ChinesePortraits, "asia"),
            Culture.Indian => (IndianPortraits, "india"),
            _ => ("", "europe"),
        };
        return folder + "portrait_child_" + (isFemale ? "female" : "male") + "_" + region;
    }

    public override void GenerateAvatar() => Avatar = GetPortraitPrefix() + (GetPortraitSeries() + RandomExtension.NextInt(1, PortraitsPerLook));

    /// <summary>Every portrait that somebody of this culture, kingdom and gender may be given.</summary>
    public List<string> ListPossibleAvatars()
    {
        var prefix = GetPortraitPrefix();
        return [.. Enumerable.Range(GetPortraitSeries() + 1, PortraitsPerLook).Select(number => prefix + number)];
    }

    public override string GetAvatar()
    {
        if (Age > 15)
        {
            return Avatar;
        }

        if (Age > 5)
        {
            return GetChildPortrait(Race, IsFemale());
        }

        return Race switch
        {
            Culture.Sassanid => "Persian/portrait_baby_persian_1",
            Culture.Chinese or Culture.Japanese => ChinesePortraits + "portrait_baby_asia_1",
            Culture.Indian => IndianPortraits + "portrait_baby_india_1",
            _ => "portrait_baby_europe_1",
        };
    }

    /// <summary>Each kingdom counts its faces from a number of its own, so that nobody meets his twin abroad.</summary>
    private int GetPortraitSeries() =>
        PortraitSeriesLength * (CurrentKingdomId ?? "").Aggregate(0, (hash, letter) => ((hash * 31) + letter) % PortraitSeriesCount);

    private string GetPortraitPrefix()
    {
        var (folder, region) = CharacterCulture switch
        {
            Culture.Roman or Culture.RomanGreek => ("Roman/", "roman"),
            Culture.Celtic => ("Celt/", "celt"),
            Culture.Huns => ("Hunic/", "hunic"),
            Culture.Viking => ("Viking/", "viking"),
            Culture.Sassanid or Culture.Arabic => ("Persian/", "persian"),
            Culture.Chinese => (ChinesePortraits, "china"),
            Culture.Japanese => (JapanesePortraits, "japan"),
            Culture.Indian => (IndianPortraits, "india"),
            _ => ("", "europe"),
        };
        return $"{folder}portrait_{GetPortraitWord()}_{region}_";
    }
}
