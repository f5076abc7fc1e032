namespace Veyrand.Server.Writers;

/// <summary>
/// The words that a character knows and the sentences that he answers with, in one language. Subjects and attributes share their names. Where
/// several texts say the same, one of them is enough. Phrases are such as <see cref="Writers.Phrases"/> reads.
/// </summary>
/// <param name="KindToYou">Words that are kind only in a clause that speaks to the other: "I love you" is, "I love hunting" isn't.</param>
/// <param name="ToYou">Phrases by which a clause does that.</param>
/// <param name="NotKind">Phrases such as "what kind of", in which a kind word is none.</param>
/// <param name="KindDenials">Words that turn a kind word behind them into its opposite.</param>
/// <param name="CloseDenials">The same of the word behind the kind one, or of the kind word itself.</param>
/// <param name="KindInSpite">Phrases such as "could not love you more", in which a denial is none.</param>
/// <param name="HalfProposals">Phrases such as "will you", which propose something only beside a word of "ProposalWords".</param>
/// <param name="Courtship">Phrases such as "marry me", which are an insult among close kin.</param>
/// <param name="Questions">Phrases such as "how", behind which nothing is proposed.</param>
internal sealed record TalkBook(
    Dictionary<string, string> SubjectWords,
    string KindWords,
    string KindToYou,
    List<string> ToYou,
    List<string> NotKind,
    string KindDenials,
    string CloseDenials,
    List<string> KindInSpite,
    string FillWords,
    List<string> ProposalPhrases,
    List<string> HalfProposals,
    List<string> Questions,
    Dictionary<string, string> ProposalWords,
    Dictionary<string, TalkBook.Replies> Proposals,
    Dictionary<string, List<string>> Openings,
    List<string> OfNews,
    Dictionary<string, List<string>> Greetings,
    Dictionary<string, TalkBook.Replies> Subjects,
    List<TalkBook.Replies> Otherwise,
    List<string> ToKindness,
    List<string> ToRudeness,
    List<string> Courtship,
    List<TalkBook.Tiding> Tidings,
    List<string> OfChronicle,
    List<string> OfEarlierLine,
    Dictionary<string, List<string>> ByAttribute,
    Dictionary<string, string> NewsWords,
    Dictionary<string, TalkBook.Replies> News,
    Dictionary<string, string> Advice,
    List<TalkBook.Topic> Topics)
{
    private CourtTalker? talker;

    /// <summary>Made once, as the judge is.</summary>
    public CourtTalker GetTalker(InsultJudge judge) => talker ??= new CourtTalker(this, judge);

    public sealed record Replies(List<string> Pleased, List<string> Cold)
    {
        public List<string> Get(bool isPleased) => isPleased ? Pleased : Cold;
    }

    /// <summary>News that get no small talk: a death, a birth.</summary>
    /// <param name="Unless">Phrases such as "dead tired", in which it is none.</param>
    /// <param name="Twins">Words that only look like one without their accents: Turkish "oldu" is no "öldü".</param>
    public sealed record Tiding(List<string> Phrases, List<string> Unless, Replies Replies, List<string>? Twins = null);

    /// <summary>Something that has an answer of its own; "Companion" is the only relationship in which it fits.</summary>
    public sealed record Topic(string Subject, string Line, Replies Replies, string? Companion = null);
}
