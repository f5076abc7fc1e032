namespace Veyrand.Server.Writers;

/// <summary>The couplets that poems are made of and the words that they are judged in, in one language. In a frame "{0}" is the keyword.</summary>
internal sealed record PoemBook(
    List<string> FineFrames,
    List<string> LameFrames,
    List<string> BrokenFrames,
    string Opening,
    string Ending,
    PoemBook.Findings Judgement,
    List<PoemBook.Topic> Topics)
{
    private HashSet<(string, string)>? rhymes;

    /// <summary>The last words of the lines that it pairs: spelling doesn't tell that "rose" and "clothes" rhyme.</summary>
    public HashSet<(string, string)> GetRhymes() => rhymes ??=
    [
        .. new[] { Opening, Ending }.Concat(FineFrames).Concat(LameFrames)
            .Concat(Topics.SelectMany(topic => topic.Verses.SelectMany(verse => new[] { verse.Fine, verse.Lame }).Append(topic.Opening).Append(topic.Ending)))
            .Select(couplet => (couplet ?? "").Split('\n'))
            .Where(lines => lines.Length == 2)
            .Select(lines => (new Words(lines[0]).All[^1], new Words(lines[1]).All[^1])),
    ];

    public sealed record Topic(string Name, string Opening, string Ending, List<Verse> Verses);

    public sealed record Verse(string Keyword, string Fine, string? Lame = null);

    /// <summary>"Verdicts" are those on a bad, a middling and a good poem.</summary>
    public sealed record Findings(string Rhymes, string EvenLines, string DistinctWords, string OnTopic, string OffTopic, List<string> Verdicts);
}
