namespace Veyrand.Server.Writers;

/// <summary>The words that a character knows and the sentences that he answers with, in one language. Subjects and attributes share their names.</summary>
internal sealed record TalkBook(
    Dictionary<string, string> SubjectWords,
    string KindWords,
    string RudeWords,
    string UnsafeWords,
    List<string> RudePhrases,
    List<string> UnsafePhrases,
    string FillWords,
    string DenialWords,
    List<string> Doubts,
    List<string> ProposalPhrases,
    Dictionary<string, string> ProposalWords,
    Dictionary<string, TalkBook.Replies> Proposals,
    Dictionary<string, List<string>> Openings,
    List<string> OfNews,
    Dictionary<string, string> Greetings,
    Dictionary<string, TalkBook.Replies> Subjects,
    List<TalkBook.Replies> Otherwise,
    string ToKindness,
    string ToRudeness,
    string OfChronicle,
    string OfEarlierLine,
    Dictionary<string, string> ByAttribute,
    Dictionary<string, string> NewsWords,
    Dictionary<string, TalkBook.Replies> News,
    Dictionary<string, string> Advice,
    List<TalkBook.Topic> Topics)
{
    public sealed record Replies(string Pleased, string Cold)
    {
        public string Get(bool isPleased) => isPleased ? Pleased : Cold;
    }

    /// <summary>Something that has an answer of its own; "Companion" is the only relationship in which it fits.</summary>
    public sealed record Topic(string Subject, string Line, Replies Replies, string? Companion = null);
}
