using System.Globalization;
using System.Text;

namespace Veyrand.Core.Foundation;

/// <summary>Small rules of wording: ordinals, plurals, large numbers, typed names and rulers' numerals.</summary>
public static class Strings
{
    public const string S = "s";

    public static readonly string[] numNames =
    [
        "", " one", " two", " three", " four", " five", " six", " seven", " eight", " nine", " ten", " eleven", " twelve",
        " thirteen", " fourteen", " fifteen", " sixteen", " seventeen", " eighteen", " nineteen",
    ];

    public static readonly string[] tensNames =
    [
        "", " ten", " twenty", " thirty", " forty", " fifty", " sixty", " seventy", " eighty", " ninety",
    ];

    private static readonly string[] RomanNumerals =
    [
        "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "XI", "XII", "XIII", "XIV", "XV", "XVI", "XVII", "XVIII", "XIX", "XX",
    ];

    public static string Pluralize(string text, int count) => count < 2 ? text : text + S;

    public static string numberToWords(int number) => number is >= 0 and <= 9 ? numNames[number] : number.ToString();

    public static string getOrdinalFor(int value) => TranslationService.Instance.GetLanguageCode(false) switch
    {
        TranslationService.FRENCH_CODE => value == 1 ? "1er" : value + "e",
        TranslationService.SPANISH_CODE => value + ".º",
        TranslationService.PT_CODE => value + "º",
        TranslationService.ID_CODE => "ke-" + value,
        TranslationService.TR_CODE => value + ".",
        _ => GetEnglishOrdinal(value),
    };

    /// <summary>The same before a word that is feminine where languages tell them apart: "1re manche", "1.ª ronda", "1ª rodada".</summary>
    public static string GetFeminineOrdinalFor(int value) => TranslationService.Instance.GetLanguageCode(false) switch
    {
        TranslationService.FRENCH_CODE when value == 1 => "1re",
        TranslationService.SPANISH_CODE => value + ".ª",
        TranslationService.PT_CODE => value + "ª",
        _ => getOrdinalFor(value),
    };

    /// <summary>What somebody says, in the marks of the player's language. Spanish puts the full stop behind the closing one.</summary>
    public static string QuoteSentences(string text) => TranslationService.Instance.GetLanguageCode(false) == TranslationService.SPANISH_CODE
        ? TranslationService.Instance.GetString("common_quoted", text.TrimEnd('.')) + "."
        : TranslationService.Instance.GetString("common_quoted", text);

    private static string GetEnglishOrdinal(int value)
    {
        var suffix = (Math.Abs(value) % 100) switch
        {
            11 or 12 or 13 => "th",
            _ => (Math.Abs(value) % 10) switch
            {
                1 => "st",
                2 => "nd",
                3 => "rd",
                _ => "th",
            },
        };
        return value + suffix;
    }

    public static string formatLargeNumber(long value) => value switch
    {
        >= 10_000_000 => $"{value / 1_000_000}M",
        >= 1_000_000 => $"{value / 1_000_000.0:0.0}M",
        > 10_000 => $"{value / 1_000.0:0.0}K",
        _ => value.ToString(),
    };

    /// <summary>Formats a value that is given in thousands.</summary>
    public static string FormatKNumber(double value) => value switch
    {
        >= 10_000_000 => $"{value / 1_000:0}M",
        >= 1_000_000 => $"{value / 1_000:0.0}M",
        > 1_000 => $"{value / 1_000:0.00}M",
        _ => $"{value:0.00}K",
    };

    public static string formatInningsPitcher(double innings)
    {
        var text = innings.ToSimplePercentageString();
        return text[^1] switch
        {
            '3' => text[..^1] + "1",
            '6' or '7' => text[..^1] + "2",
            _ => ((int)innings).ToString(),
        };
    }

    public static string getAdjectiveForScore(IStringProvider provider, int winnerScore, int loserScore)
    {
        var item = Math.Abs(winnerScore - loserScore) switch
        {
            <= 1 => 1,
            <= 5 => 0,
            <= 10 => 3,
            <= 15 => 4,
            <= 20 => 2,
            _ => 5,
        };
        return provider.GetStringArray("game_adjectives").ElementAtOrDefault(item) ?? "";
    }

    public static bool IsNullOrEmpty(string text) => string.IsNullOrEmpty(text);

    /// <summary>A name typed by the player without the signs that mean something to labels, texts and files.</summary>
    public static string CleanInput(string text)
    {
        if (text == null)
        {
            return null;
        }

        var signs = text.EnumerateRunes().Where(sign => !"!|$?~\"\\/<>{}[]\uFFFD".Contains(sign.ToString(), StringComparison.Ordinal) && !Rune.IsControl(sign));
        var clean = string.Concat(signs).Trim();
        return WholeLetters.IsVisible(clean) ? clean : "";
    }

    /// <summary>Makes a text from outside the game harmless for labels and token replacement; it reads as before.</summary>
    public static string EscapeRemoteText(string text) =>
        text?.Replace('<', '‹').Replace('>', '›').Replace('{', '(').Replace('}', ')').Replace('[', '(').Replace(']', ')') ?? "";

    public static string RemoveSpecialCharacters(string str) =>
        string.Concat(str.Where(sign => char.IsAsciiLetterOrDigit(sign) || sign is '.' or '_'));

    public static string ReplaceLast(string source, string find, string replace)
    {
        var index = source.LastIndexOf(find, StringComparison.Ordinal);
        return index < 0 ? source : source.Remove(index, find.Length).Insert(index, replace);
    }

    public static string Base64Encode(string plainText) => Convert.ToBase64String(Encoding.UTF8.GetBytes(plainText));

    public static string Base64Decode(string data) => Encoding.UTF8.GetString(Convert.FromBase64String(data));

    public static string FormatNumberForBonus(int number) => number < 0 ? number.ToString() : "+" + number;

    public static string FormatNumberForBonus(float number) => number < 0 ? number.ToString(CultureInfo.CurrentCulture) : "+" + number;

    /// <summary>The name for a descendant: "Louis" gives "Louis II", "Louis II" gives "Louis III".</summary>
    public static string IncrementRomanNumeral(string text)
    {
        var last = text[(text.LastIndexOf(' ') + 1)..];
        var numeral = Array.IndexOf(RomanNumerals, last);
        if (numeral >= 0 && numeral < RomanNumerals.Length - 1)
        {
            return text[..^last.Length] + RomanNumerals[numeral + 1];
        }

        return text.EndsWith('I') ? text : text + " II";
    }
}
