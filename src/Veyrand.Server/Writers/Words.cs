using System.Text;
using System.Text.RegularExpressions;

namespace Veyrand.Server.Writers;

/// <summary>The words of a text, in small letters and without accents, so that they can be compared.</summary>
internal sealed partial class Words(string text)
{
    private const int StemLength = 4;

    public List<string> All { get; } = [.. Word().Matches(Fold(text)).Select(match => match.Value)];

    /// <summary>The beginnings of the words that are long enough to mean something.</summary>
    public HashSet<string> Stems => [.. All.Where(word => word.Length >= StemLength).Select(word => word[..StemLength])];

    public static string Fold(string text) => string.Concat(
        string.Concat(text.Where(letter => !char.IsSurrogate(letter) && letter < '\uFFFE')).Normalize(NormalizationForm.FormD)
            .Where(letter => char.GetUnicodeCategory(letter) != UnicodeCategory.NonSpacingMark)).ToLowerInvariant();

    /// <summary>Whether the word is that of a list's entry, which may end in "*" for any ending.</summary>
    public static bool Fits(string word, string entry) => entry.EndsWith('*') ? word.AsSpan().StartsWith(entry.AsSpan()[..^1]) : word == entry;

    /// <summary>How many words are on a list that is separated by spaces; an entry that ends in "*" stands for all that begin so.</summary>
    public int Count(string list)
    {
        var entries = Fold(list).Split(' ');
        return All.Count(word => Array.Exists(entries, entry => Fits(word, entry)));
    }

    /// <summary>The key whose list has most of the words; null when none has any.</summary>
    public string? Classify(Dictionary<string, string> lists) =>
        lists.Select(list => (list.Key, Hits: Count(list.Value))).Where(list => list.Hits > 0).OrderByDescending(list => list.Hits).FirstOrDefault().Key;

    [GeneratedRegex(@"\p{L}+")]
    private static partial Regex Word();
}
