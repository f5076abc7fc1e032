using System.Text;
using System.Text.RegularExpressions;

namespace Veyrand.Server.Accounts;

/// <summary>The forms of the names that other players get to see.</summary>
internal static partial class Names
{
    /// <summary>Letters and digits that look like a Latin letter, and below each its twin: capitals first, then small ones whose capital is no twin.</summary>
    private const string LookAlikes = "АВЕЅІЈКМНОРСТУХԚԜӀΑΒΕΖΗΙΚΜΝΟΡΤΥΧİ01" + "һӏԁνօոսıɑɡ";
    private const string LatinTwins = "ABESIJKMHOPCTYXQWIABEZHIKMNOPTYXIOL" + "HLDVONUIAG";

    [GeneratedRegex(@"\A(?!none\z)[A-Za-z0-9]{3,25}\z", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    public static partial Regex GamerTag { get; }

    /// <summary>Letters of any script but the four that nobody sees, and nothing that a label or a formatter would read as an order.</summary>
    [GeneratedRegex(@"\A(?!.*[\u115F\u1160\u3164\uFFA0])[\p{L}\p{Nd}][\p{L}\p{Nd} '._-]{2,19}\z")]
    public static partial Regex DisplayName { get; }

    [GeneratedRegex(@"\A[A-Za-z0-9._-]{3,20}\z")]
    public static partial Regex Account { get; }

    /// <summary>Equal for two names that a reader would take for the same.</summary>
    public static string? Fold(string? name) => name == null
        ? null
        : string.Concat(name.Normalize(NormalizationForm.FormKC).Where(IsSeen).Select(ToLatin).Select(char.ToUpperInvariant).Select(ToLatin));

    // A modifier letter is read as an apostrophe, and a Hangul filler not at all.
    private static bool IsSeen(char letter) =>
        char.IsLetterOrDigit(letter) && char.GetUnicodeCategory(letter) != UnicodeCategory.ModifierLetter && letter is not ('\u115F' or '\u1160');

    private static char ToLatin(char letter) => LookAlikes.IndexOf(letter) is var index and >= 0 ? LatinTwins[index] : letter;
}
