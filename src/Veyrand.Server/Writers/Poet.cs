using Veyrand.Core.Online;
using Veyrand.Server.Content;
using Veyrand.Server.Hosting;

namespace Veyrand.Server.Writers;

/// <summary>Writes the poems of the tavern's contest, a couplet for each keyword, and grades a poem by what can be counted in it.</summary>
internal sealed class Poet(PoemBook book)
{
    private const int BestGrade = 10;
    private const int FineRating = 7;
    private const int LameRating = 4;
    private const double EvenShare = 0.2;

    /// <summary>A good poet's couplets are fine; a middling one's rhyme but are foolish; a bad one's neither rhyme nor scan.</summary>
    public string Compose(string topicName, List<string> keywords, int rating)
    {
        var topic = FindTopic(topicName);
        var firstFrame = Random.Shared.Next(1, 100);
        List<string> couplets =
        [
            rating < LameRating ? WriteCouplet(null, topicName, rating, firstFrame - 1) : topic?.Opening ?? Wording.Fill(book.Opening, topicName),
            .. keywords.Select((keyword, index) => WriteCouplet(topic, keyword, rating + (index % 3) - 1, firstFrame + index)),
            rating < LameRating || topic == null ? book.Ending : topic.Ending,
        ];
        var stanzas = couplets.Chunk(Math.Max(2, (couplets.Count + 3) / 4));
        return string.Join("\n\n", stanzas.Select(stanza => string.Join('\n', stanza.Select(Capitalise))));
    }

    public MpApiResponse Evaluate(string topicName, string poem)
    {
        var lines = poem.Split('\n').Select(line => new Words(line).All).Where(words => words.Count > 0).ToList();
        Refusal.Unless(lines.Count > 0, "empty_text");
        var words = new Words(poem);
        var pairs = Math.Max(2, (lines.Count + 1) / 2);
        var rhymes = lines.Chunk(2).Count(pair => pair.Length == 2 && DoRhyme(pair[0][^1], pair[1][^1]));
        var lengths = lines.ConvertAll(line => line.Sum(word => word.Length));
        var usual = lengths.Order().ElementAt(lengths.Count / 2);
        var even = lengths.Count(length => Math.Abs(length - usual) <= usual * EvenShare);
        var distinct = words.All.Distinct().Count();
        var topicWords = new Words(string.Join(' ', [topicName, .. FindTopic(topicName)?.Verses.Select(verse => verse.Keyword) ?? []])).Stems;
        var onTopic = words.Stems.Count(topicWords.Contains);

        // Below half, a text only repeats itself; a few words are too few to be various.
        var variety = Math.Clamp(((double)distinct / Math.Max(20, words.All.Count) - 0.4) / 0.3, 0, 1);
        var points = (int)Math.Round((4.0 * rhymes / pairs) + (2.0 * even / Math.Max(4, lines.Count)) + (2 * variety) + Math.Min(2, onTopic));
        var findings = book.Judgement;
        string[] report =
        [
            Wording.Fill(findings.Rhymes, rhymes, pairs),
            Wording.Fill(findings.EvenLines, even, lines.Count),
            Wording.Fill(findings.DistinctWords, distinct, words.All.Count),
            onTopic > 0 ? Wording.Fill(findings.OnTopic, onTopic) : findings.OffTopic,
            findings.Verdicts[points >= 8 ? 2 : points >= 6 ? 1 : 0],
        ];
        return new MpApiResponse { success = true, Points = Math.Min(points, BestGrade), message = string.Join(@"\n", report) };
    }

    private bool DoRhyme(string one, string other) => one != other
        && (book.GetRhymes().Contains((one, other))
            || GetSound(one) == GetSound(other)
            || (one.Length > 1 && other.EndsWith(one[^2..], StringComparison.Ordinal)));

    /// <summary>A verse that only hints at its keyword would look as if the poet had forgotten it. Short words count only where there are no others.</summary>
    private static bool DoesName(string verse, string keyword)
    {
        var words = new Words(keyword).All;
        var longWords = words.FindAll(word => word.Length > 2);
        return longWords.Count > 0
            ? longWords.Exists(word => Words.Fold(verse).Contains(word[..Math.Min(4, word.Length)]))
            : new Words(verse).All.Exists(words.Contains);
    }

    /// <summary>The word from its last vowel on, which a final "e" or "s" is not: spelling is all that there is to go by.</summary>
    private static string GetSound(string word)
    {
        var spoken = word.Length > 3 ? word.TrimEnd('s').TrimEnd('e') : word;
        return spoken[Math.Max(0, spoken.AsSpan().LastIndexOfAny("aeiouyı"))..];
    }

    private static string Capitalise(string couplet) => char.ToUpperInvariant(couplet[0]) + couplet[1..];

    private PoemBook.Topic? FindTopic(string name)
    {
        var folded = Words.Fold(name);
        return book.Topics.Find(topic => Words.Fold(topic.Name) == folded);
    }

    private string WriteCouplet(PoemBook.Topic? topic, string keyword, int rating, int turn)
    {
        var verse = topic?.Verses.Find(verse => Words.Fold(verse.Keyword) == Words.Fold(keyword));
        var (written, frames) = rating switch
        {
            >= FineRating => (verse?.Fine, book.FineFrames),
            >= LameRating => (verse?.Lame, book.LameFrames),
            _ => (null, book.BrokenFrames),
        };

        return written != null && DoesName(written, keyword) ? written : Wording.Fill(frames[turn % frames.Count], keyword);
    }
}
