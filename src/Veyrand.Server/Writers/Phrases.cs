using System.Collections.Concurrent;

namespace Veyrand.Server.Writers;

/// <summary>
/// Finds phrases among words. A phrase names words in their order: "|" stands between two of which one is enough, a final "*" for any ending,
/// "@" before the name of a list, "~" for any word that isn't on the list "turns", "?" behind what may be missing, "!" before what must not
/// follow, and "$" for the end of a thought. A "^" in front asks for a whole clause, a "&lt;" for the beginning of one. Small words may stand
/// anywhere.
/// </summary>
internal sealed class Phrases(string fillWords, string followWords = "", string leadWords = "", Dictionary<string, string>? lists = null)
{
    /// <summary>After it only small words may come.</summary>
    private static readonly Token WholeClause = new(new WordList(""), IsBarred: false, IsOptional: false, IsEnd: false);

    private readonly WordList fill = new(fillWords);
    private readonly WordList follow = new(followWords);
    private readonly WordList lead = new(leadWords);
    private readonly ConcurrentDictionary<string, Token[]> tokens = [];

    /// <summary>Where the phrase stands; null when it doesn't.</summary>
    public (int Start, int End)? Find(string phrase, List<string> words)
    {
        var isFirst = phrase[0] is '^' or '<';
        var wanted = tokens.GetOrAdd(phrase, Parse);
        var vain = new bool[wanted.Length, words.Count + 1];
        for (var start = 0; start < words.Count; start++)
        {
            if (Match(wanted, 0, words, start, vain) is var end and >= 0)
            {
                return (start, end);
            }

            if (isFirst && !fill.Has(words[start]) && !lead.Has(words[start]))
            {
                break;
            }
        }

        return null;
    }

    private Token[] Parse(string phrase) => [.. ParseWords(phrase), .. phrase[0] == '^' ? [WholeClause] : Array.Empty<Token>()];

    private IEnumerable<Token> ParseWords(string phrase) => phrase.TrimStart('^', '<').Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(text =>
    {
        var entries = text.TrimStart('!').TrimEnd('?').Split('|');
        var words = entries.Select(entry => entry[0] == '@' ? lists![entry[1..]] : entry);
        return text[0] == '~'
            ? new Token(new WordList(lists!["turns"]), IsBarred: false, text[^1] == '?', IsEnd: false) { IsAnyOther = true }
            : new Token(new WordList(string.Join(' ', words)), text[0] == '!', text[^1] == '?', entries.Contains("$"));
    });

    /// <summary>Where the rest of the phrase ends when it goes on here, or -1. What was in vain once isn't tried again: small words may be many.</summary>
    private int Match(Token[] wanted, int next, List<string> words, int at, bool[,] vain)
    {
        if (next == wanted.Length || vain[next, at])
        {
            return next == wanted.Length ? at : -1;
        }

        var (token, isThere) = (wanted[next], at < words.Count && wanted[next].Words.Has(words[at]) != wanted[next].IsAnyOther);
        int end;
        if (token == WholeClause)
        {
            end = words.Skip(at).All(fill.Has) ? at : -1;
        }
        else if (token.IsBarred)
        {
            end = isThere ? -1 : Match(wanted, next + 1, words, at, vain);
        }
        else
        {
            end = isThere ? Match(wanted, next + 1, words, at + 1, vain) : -1;
            if (end < 0 && (token.IsOptional || (token.IsEnd && (at == words.Count || follow.Has(words[at])))))
            {
                end = Match(wanted, next + 1, words, at, vain);
            }

            if (end < 0 && next > 0 && at < words.Count && fill.Has(words[at]))
            {
                end = Match(wanted, next, words, at + 1, vain);
            }
        }

        vain[next, at] = end < 0;
        return end;
    }

    private sealed record Token(WordList Words, bool IsBarred, bool IsOptional, bool IsEnd)
    {
        public bool IsAnyOther { get; init; }
    }
}
