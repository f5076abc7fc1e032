using System.Text;
using System.Text.RegularExpressions;

namespace Veyrand.Server.Accounts;

/// <summary>The forms of the names that other players get to see.</summary>
internal static partial class Names
{
    /// <summary>Cyrillic, Greek and Turkish letters and digits that look like a Latin letter, and below each its twin.</summary>
    private const string LookAlikes = "АВЕЅІЈКМНОРСТУХΑΒΕΖΗΙΚΜΝΟΡΤΥΧİı01";
    private const string LatinTwins = "ABESIJKMHOPCTYXABEZHIKMNOPTYXIIOL";

    [GeneratedRegex(@"\A(?!none\z)[A-Za-z0-9]{3,25}\z", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    public static partial Regex GamerTag { get; }

    /// <summary>Letters of any script, and nothing that a label or a formatter would read as an order.</summary>
    [GeneratedRegex(@"\A[\p{L}\p{Nd}][\p{L}\p{Nd} '._-]{2,19}\z")]
    public static partial Regex DisplayName { get; }

    [GeneratedRegex(@"\A[A-Za-z0-9._-]{3,20}\z")]
    public static partial Regex Account { get; }

    /// <summary>Equal for two names that a reader would take for the same.</summary>
    public static string? Fold(string? name) => name == null
        ? null
        : string.Concat(name.Normalize(NormalizationForm.FormKC).Where(char.IsLetterOrDigit).Select(char.ToUpperInvariant).Select(ToLatin));

    private static char ToLatin(char capital) => LookAlikes.IndexOf(capital) is var index and >= 0 ? LatinTwins[index] : capital;
}
