using System.Collections.Concurrent;
using System.Text.RegularExpressions;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Server.Content;

namespace Veyrand.Server.Writers;

/// <summary>Composes what a character answers on a walk, and what he writes about a piece of news.</summary>
internal sealed partial class CourtTalker(TalkBook book, InsultJudge judge)
{
    private const int ColdLevel = -10;
    private const int LevelsOfOneKindWord = 25;
    private const int LongestQuotation = 130;

    /// <summary>How far the end of the first sentence is looked for. The search takes the square of that.</summary>
    private const int LongestSentence = 1000;
    private const int FewestWordsToRecall = 3;
    private const int YearsOfAGeneration = 20;
    private const int YearsBetweenPeers = 4;
    private const int LinesOfACommonWord = 4;

    /// <summary>When each text was last said, in whatever talk, so that the next talk begins with others.</summary>
    private static readonly ConcurrentDictionary<string, long> LastUses = [];

    private static long uses;

    private readonly Phrases phrases = new(book.FillWords);
    private readonly WordList kindWords = new(book.KindWords);
    private readonly WordList kindToYou = new(book.KindToYou);
    private readonly WordList kindDenials = new(book.KindDenials);
    private readonly WordList closeDenials = new(book.CloseDenials);

    /// <summary>Words such as "you", which say nothing about what is talked of.</summary>
    private readonly HashSet<string> commonStems =
    [
        .. book.Topics.SelectMany(topic => new Words(topic.Line).Stems).CountBy(stem => stem)
            .Where(stem => stem.Value >= LinesOfACommonWord).Select(stem => stem.Key),
    ];

    public MpNpcConversationResponse Reply(TalkRequest talk)
    {
        var words = new Words(talk.Message);
        var isAmongKin = talk.Relationship is "child" or "sibling" or "parent";
        if (judge.IsInsult(talk.Message) || (isAmongKin && ListClauses(talk.Message).Any(clause => Has(book.Courtship, clause.Words))))
        {
            return new MpNpcConversationResponse { success = true, IsNsfw = true, Response = Say(talk, book.ToRudeness) ?? book.ToRudeness[0] };
        }

        var topic = FindTopic(words, talk.Relationship);
        var subject = topic?.Subject ?? words.Classify(book.SubjectWords);
        var tone = GetTone(talk.Message);
        var earlierTone = talk.EarlierMessages.Sum(GetTone);
        var isPleased = tone >= 0 && tone + earlierTone + GetFondness(talk, subject) + (talk.Level / (double)LevelsOfOneKindWord) >= 0;
        if (Say(talk, book.Tidings.Find(tiding => IsTold(tiding, talk.Message))?.Replies.Get(isPleased)) is { } sympathy)
        {
            return new MpNpcConversationResponse { success = true, IsReactionPositive = isPleased, Response = sympathy };
        }

        var isProposal = topic == null && ListClauses(talk.Message).Any(clause => IsProposal(clause.Words));
        var proposal = isProposal ? words.Classify(book.ProposalWords) ?? "other" : null;
        var greeting = book.Greetings.GetValueOrDefault(talk.Level <= ColdLevel ? "cold" : talk.Relationship) ?? book.Greetings["friend"];
        string?[] sentences =
        [
            SayOnce(talk, greeting, Quote(talk.PlayerName)),
            proposal == null ? null : Say(talk, book.Proposals[proposal].Get(isPleased)) ?? Say(talk, book.Proposals["other"].Get(isPleased)),
            Say(talk, topic?.Replies.Get(isPleased))
                ?? Say(talk, book.Subjects.GetValueOrDefault(subject ?? "")?.Get(isPleased))
                ?? (tone > 0 && isPleased ? Say(talk, book.ToKindness) : null)
                ?? (proposal == null ? Say(talk, [.. book.Otherwise.SelectMany(replies => replies.Get(isPleased))]) : null),
            proposal != null ? null
                : (talk.Chronicle.Length > 0 ? SayOnce(talk, book.OfChronicle, Quote(talk.Chronicle)) : null)
                    ?? SayOnce(talk, book.ByAttribute.GetValueOrDefault(GetStrongest(talk.Attributes)))
                    ?? RecallEarlierLine(talk),
        ];
        var reply = string.Join(' ', sentences.OfType<string>());
        while (reply.Length == 0 || talk.EarlierReplies.Contains(reply))
        {
            // All has been said once: he can only say it in another order.
            reply = $"{reply} {Wording.Pick(Wording.Pick(book.Otherwise).Get(isPleased))}".TrimStart();
        }

        return new MpNpcConversationResponse { success = true, IsReactionPositive = isPleased, Response = reply };
    }

    /// <summary>Kin rejoice with the player. A rival does so only over a family's good news, and only when he is no man of war or plots.</summary>
    public MpNpcConversationResponse React(ApiNpc player, ApiNpc sender, bool isKin, string news)
    {
        var kind = new Words(Plain(news)).Classify(book.NewsWords) ?? "other";
        var strongest = GetStrongest(sender);
        var isPleased = isKin || (kind is "birth" or "marriage" && strongest is not ("War" or "Intrigue"));
        var opening = Wording.Pick([.. FindBonds(player, sender, isKin).SelectMany(bond => book.Openings[bond])]);
        var report = Wording.Pick([.. book.OfChronicle, .. book.OfNews]);
        return new MpNpcConversationResponse
        {
            success = true,
            IsReactionPositive = isPleased,
            Response = $"{Wording.Fill(opening, Quote(player.Name ?? ""))} {Wording.Fill(report, Quote(news))} "
                + $"{Wording.Pick(book.News[kind].Get(isPleased))} {book.Advice[strongest]}",
        };
    }

    /// <summary>What two people have in common, or what stands between them.</summary>
    private static IEnumerable<string> FindBonds(ApiNpc player, ApiNpc sender, bool isKin)
    {
        if (isKin)
        {
            return ["child"];
        }

        var years = sender.Age - player.Age;
        string?[] bonds =
        [
            "rival",
            GetStrongest(sender) == GetStrongest(player) ? GetStrongest(sender) : null,
            years >= YearsOfAGeneration ? "elder" : years <= -YearsOfAGeneration ? "younger" : Math.Abs(years) <= YearsBetweenPeers ? "peer" : null,
        ];
        return bonds.OfType<string>();
    }

    private static string GetStrongest(ApiNpc npc) => GetStrongest(new Dictionary<string, int>
    {
        ["War"] = npc.AttributeWar,
        ["Economy"] = npc.AttributeEconomy,
        ["Diplomacy"] = npc.AttributeDiplomacy,
        ["Intrigue"] = npc.AttributeIntrigue,
        ["Learning"] = npc.AttributeLearning,
    });

    private static string GetStrongest(Dictionary<string, int> attributes) => attributes.Count == 0 ? "" : attributes.MaxBy(attribute => attribute.Value).Key;

    /// <summary>People like to talk of what they are good at.</summary>
    private static int GetFondness(TalkRequest talk, string? subject) =>
        !talk.Attributes.TryGetValue(subject ?? "", out var value) ? 0 : value >= talk.Attributes.Values.Average() ? 1 : -1;

    private static bool IsSaid(TalkRequest talk, string sentence) =>
        talk.EarlierReplies.Exists(reply => reply.Contains(sentence, StringComparison.Ordinal));

    /// <summary>Of the texts that are new in this talk, the one that hasn't been used for longest; null when all have been said.</summary>
    private static string? Say(TalkRequest talk, List<string>? texts, string detail = "")
    {
        var text = texts?.Where(text => !IsSaid(talk, Wording.Fill(text, detail))).Shuffle().MinBy(text => LastUses.GetValueOrDefault(text));
        if (text == null)
        {
            return null;
        }

        LastUses[text] = Interlocked.Increment(ref uses);
        return Wording.Fill(text, detail);
    }

    /// <summary>For what is not to be said again in other words.</summary>
    private static string? SayOnce(TalkRequest talk, List<string>? texts, string detail = "") =>
        texts?.Exists(text => IsSaid(talk, Wording.Fill(text, detail))) == true ? null : Say(talk, texts, detail);

    private static string Plain(string text) => Markup().Replace(text, "");

    /// <summary>The first sentence, without markup and full stop, cut between two words when it is long.</summary>
    private static string Quote(string text)
    {
        var sentence = FirstSentence().Match(Plain(text.CutTo(LongestSentence))).Value.Trim().TrimEnd('.');
        if (sentence.Length <= LongestQuotation)
        {
            return sentence;
        }

        var space = sentence.LastIndexOf(' ', LongestQuotation);
        return sentence.CutTo(space > 0 ? space : LongestQuotation) + "…";
    }

    [GeneratedRegex(@"<[^<>]*>|[<>{}\[\]|]")]
    private static partial Regex Markup();

    [GeneratedRegex(@"([^.!?…\n,;:]+)([.!?…\n,;:]*)")]
    private static partial Regex Clause();

    [GeneratedRegex(@"\A.*?(?:[.!?…]+(?=\s|\z)|\z)", RegexOptions.Singleline)]
    private static partial Regex FirstSentence();

    private static IEnumerable<(List<string> Words, bool IsQuestion)> ListClauses(string text) =>
        Clause().Matches(text).Select(clause => (new Words(clause.Groups[1].Value).All, clause.Groups[2].Value.Contains('?')));

    /// <summary>
    /// How many kind words there are, at most two. One such as "love" that is denied to the other's face counts against the speaker,
    /// other denials and questions say nothing.
    /// </summary>
    private int GetTone(string message) =>
        Math.Min(2, ListClauses(message).Where(clause => !clause.IsQuestion).Sum(clause => GetToneOfClause(clause.Words)));

    private int GetToneOfClause(List<string> clause)
    {
        var isToYou = Has(book.ToYou, clause);
        var places = Enumerable.Range(0, clause.Count).Where(place => kindWords.Has(clause[place]) || (isToYou && kindToYou.Has(clause[place]))).ToList();
        if (places.Count == 0 || Has(book.NotKind, clause))
        {
            return 0;
        }

        var denied = places.FindAll(place => clause.Take(place).Any(kindDenials.Has) || clause.Skip(place).Take(2).Any(closeDenials.Has));
        return denied.Count == 0 || Has(book.KindInSpite, clause)
            ? places.Count
            : places.Count - denied.Count - denied.Count(place => kindToYou.Has(clause[place]));
    }

    private bool IsTold(TalkBook.Tiding tiding, string message)
    {
        var text = (tiding.Twins ?? []).Aggregate(message, (text, twin) => text.Replace(twin, "", StringComparison.OrdinalIgnoreCase));
        return ListClauses(text).Any(clause => !clause.IsQuestion && FindBeforeQuestion(tiding.Phrases, clause.Words) && !Has(tiding.Unless, clause.Words));
    }

    private bool IsProposal(List<string> clause) => FindBeforeQuestion(book.ProposalPhrases, clause)
        || (FindBeforeQuestion(book.HalfProposals, clause) && new Words(string.Join(' ', clause)).Classify(book.ProposalWords) != null);

    private bool Has(List<string> wanted, List<string> clause) => wanted.Exists(phrase => phrases.Find(phrase, clause) != null);

    /// <summary>Whether the clause has one of the phrases, and asks for no "how", "what" or "when" before it.</summary>
    private bool FindBeforeQuestion(List<string> wanted, List<string> clause)
    {
        var question = book.Questions.Min(phrase => phrases.Find(phrase, clause)?.Start) ?? clause.Count;
        return wanted.Exists(phrase => phrases.Find(phrase, clause) is { } place && place.Start <= question);
    }

    /// <summary>Nobody likes to hear his own words again and again: they come back once, towards the end, and a mere greeting doesn't.</summary>
    private string? RecallEarlierLine(TalkRequest talk)
    {
        var hasRecalled = book.OfEarlierLine.Exists(text => IsSaid(talk, text.Split("{0}")[0]));
        var line = hasRecalled ? null : talk.EarlierMessages.SkipLast(1).Select(Quote).FirstOrDefault(line => new Words(line).All.Count >= FewestWordsToRecall);
        return line == null ? null : Say(talk, book.OfEarlierLine, line);
    }

    /// <summary>The known line of which the message has most words: all of them, or half of them with two that mean something.</summary>
    private TalkBook.Topic? FindTopic(Words words, string relationship)
    {
        var said = words.Stems;
        return (from topic in book.Topics
                where topic.Companion == null || topic.Companion == relationship
                let stems = new Words(topic.Line).Stems
                let shared = stems.Where(said.Contains).ToList()
                where shared.Count >= 2
                    && (shared.Count == stems.Count || (shared.Count * 2 >= stems.Count && shared.Count(stem => !commonStems.Contains(stem)) >= 2))
                orderby shared.Count descending
                select topic).FirstOrDefault();
    }
}
