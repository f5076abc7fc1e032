using System.Text.RegularExpressions;

namespace Veyrand.Server.Writers;

/// <summary>
/// Finds what somebody says to another, which single words can't tell. A phrase is written as words in their order: "|" stands between two
/// of which one is enough, a final "*" for any ending, "~" for every rude word; a "^" in front asks for a whole sentence, a "$" for the end of one.
/// </summary>
internal sealed partial class Phrases(TalkBook book)
{
    private readonly Dictionary<string, string[]> lists = [];

    public int CountRude(string text) => Count(text, book.RudePhrases);

    public bool IsUnsafe(string text) => new Words(text).Count(book.UnsafeWords) > 0 || Count(text, book.UnsafePhrases) > 0;

    public bool IsProposal(string text) => Split(SentenceEnd(), text).Exists(words => book.ProposalPhrases.Exists(phrase => Find(phrase, words) != null));

    /// <summary>What is quoted, denied or said of others doesn't count.</summary>
    private int Count(string text, List<string> phrases)
    {
        var own = Quotation().Replace(text, " ");
        return Split(SentenceEnd(), own).Count(words => phrases.Exists(phrase => phrase[0] == '^' && IsWhole(phrase[1..].Trim(), words)))
            + Math.Max(CountClauses(own, phrases), CountClauses(Address().Replace(own, "$1 "), phrases));
    }

    private int CountClauses(string text, List<string> phrases) => Split(ClauseEnd(), text)
        .Count(words => phrases.Exists(phrase => phrase[0] != '^' && Find(phrase, words) is { } place && !IsDenied(words, place)));

    private static List<List<string>> Split(Regex end, string text) => [.. end.Split(text).Select(part => new Words(part).All)];

    private bool IsWhole(string phrase, List<string> words) =>
        words.Count > 0 && Match(phrase, words, 0) is { } end && words.Skip(end).All(word => IsOn(book.FillWords, word));

    private bool IsDenied(List<string> words, (int Start, int End) place) =>
        words.Take(place.Start).Concat(words.Skip(place.End).Take(1)).Any(word => IsOn(book.DenialWords, word));

    private (int Start, int End)? Find(string phrase, List<string> words)
    {
        var first = GetList(phrase.Split(' ')[0]);
        for (var start = 0; start < words.Count; start++)
        {
            if (IsOn(first, words[start]) && Match(phrase, words, start) is { } end)
            {
                return (start, end);
            }
        }

        return null;
    }

    /// <summary>Where the phrase ends that begins here, whatever small words stand between its own.</summary>
    private int? Match(string phrase, List<string> words, int at)
    {
        foreach (var list in phrase.Split(' ').Select(GetList))
        {
            while (at < words.Count && !IsOn(list, words[at]) && IsOn(book.FillWords, words[at]))
            {
                at++;
            }

            if (list == "$" && at == words.Count)
            {
                return at;
            }

            if (at == words.Count || !IsOn(list, words[at]))
            {
                return null;
            }

            at++;
        }

        return at;
    }

    private string GetList(string entry) => entry == "~" ? book.RudeWords : entry;

    private bool IsOn(string list, string word)
    {
        if (!lists.TryGetValue(list, out var entries))
        {
            // Capitals and foreign keyboards know no dotless i.
            entries = Words.Fold(list).Split(' ', '|');
            lists[list] = entries = [.. entries, .. entries.Where(entry => entry.Contains('ı')).Select(entry => entry.Replace('ı', 'i'))];
        }

        return Array.Exists(entries, entry => Words.Fits(word, entry));
    }

    [GeneratedRegex("“[^”]*”|«[^»]*»|\"[^\"]*\"")]
    private static partial Regex Quotation();

    /// <summary>"You, my lord, are ...": whom the sentence is for may part its first word from the rest.</summary>
    [GeneratedRegex(@"(?<=(?:\A|[.!?…\n])\W*)(\p{L}+),[^,;:.!?…\n]{1,30},")]
    private static partial Regex Address();

    [GeneratedRegex(@"[.!?…\n]+")]
    private static partial Regex SentenceEnd();

    [GeneratedRegex(@"[.!?…\n,;:]+")]
    private static partial Regex ClauseEnd();
}
