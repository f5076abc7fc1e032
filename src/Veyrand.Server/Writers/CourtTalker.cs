using System.Text.RegularExpressions;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Server.Content;

namespace Veyrand.Server.Writers;

/// <summary>Composes what a character answers on a walk, and what he writes about a piece of news.</summary>
internal sealed partial class CourtTalker(TalkBook book)
{
    private const int ColdLevel = -10;
    private const int LevelsOfOneKindWord = 25;
    private const int LongestQuotation = 90;

    public MpNpcConversationResponse Reply(TalkRequest talk)
    {
        var words = new Words(talk.Message);
        if (words.Count(book.UnsafeWords) > 0)
        {
            return new MpNpcConversationResponse { success = true, IsNsfw = true, Response = book.ToRudeness };
        }

        var topic = FindTopic(words, talk.Relationship);
        var subject = topic?.Subject ?? words.Classify(book.SubjectWords);
        var tone = GetTone(words);
        var earlierTone = talk.EarlierMessages.Sum(message => GetTone(new Words(message)));
        var isPleased = tone >= 0 && tone + earlierTone + GetFondness(talk, subject) + (talk.Level / (double)LevelsOfOneKindWord) >= 0;
        string?[] answers =
        [
            tone < 0 ? book.ToRudeness : null,
            topic?.Replies.Get(isPleased),
            book.Subjects.GetValueOrDefault(subject ?? "")?.Get(isPleased),
            tone > 0 && isPleased ? book.ToKindness : null,
            .. book.Otherwise.Select(replies => replies.Get(isPleased)).Shuffle(),
        ];
        string?[] afterthoughts =
        [
            talk.Chronicle.Length > 0 ? Wording.Fill(book.OfChronicle, Quote(talk.Chronicle)) : null,
            book.ByAttribute.GetValueOrDefault(GetStrongest(talk.Attributes)),
            .. talk.EarlierMessages.Select(message => Wording.Fill(book.OfEarlierLine, Quote(message))),
        ];
        var greeting = book.Greetings.GetValueOrDefault(talk.Level <= ColdLevel ? "cold" : talk.Relationship) ?? book.Greetings["friend"];
        string?[] sentences = [FindUnsaid(talk, [Wording.Fill(greeting, Quote(talk.PlayerName))]), FindUnsaid(talk, answers), FindUnsaid(talk, afterthoughts)];
        var reply = string.Join(' ', sentences.OfType<string>());
        while (reply.Length == 0 || talk.EarlierReplies.Contains(reply))
        {
            // All has been said once: he can only say it in another order.
            reply = $"{reply} {Wording.Pick(book.Otherwise).Get(isPleased)}".TrimStart();
        }

        return new MpNpcConversationResponse { success = true, IsReactionPositive = isPleased, Response = reply };
    }

    /// <summary>Kin rejoice with the player. A rival does so only over a family's good news, and only when he is no man of war or plots.</summary>
    public MpNpcConversationResponse React(string playerName, ApiNpc sender, bool isKin, string news)
    {
        var kind = new Words(Plain(news)).Classify(book.NewsWords) ?? "other";
        var strongest = GetStrongest(new()
        {
            ["War"] = sender.AttributeWar,
            ["Economy"] = sender.AttributeEconomy,
            ["Diplomacy"] = sender.AttributeDiplomacy,
            ["Intrigue"] = sender.AttributeIntrigue,
            ["Learning"] = sender.AttributeLearning,
        });
        var isPleased = isKin || (kind is "birth" or "marriage" && strongest is not ("War" or "Intrigue"));
        var greeting = Wording.Fill(book.Greetings[isKin ? "child" : isPleased ? "friend" : "cold"], Quote(playerName));
        return new MpNpcConversationResponse
        {
            success = true,
            IsReactionPositive = isPleased,
            Response = $"{greeting} {Wording.Fill(book.OfChronicle, Quote(news))} {book.News[kind].Get(isPleased)} {book.Advice[strongest]}",
        };
    }

    private static string GetStrongest(Dictionary<string, int> attributes) => attributes.Count == 0 ? "" : attributes.MaxBy(attribute => attribute.Value).Key;

    /// <summary>People like to talk of what they are good at.</summary>
    private static int GetFondness(TalkRequest talk, string? subject) =>
        !talk.Attributes.TryGetValue(subject ?? "", out var value) ? 0 : value >= talk.Attributes.Values.Average() ? 1 : -1;

    private static string? FindUnsaid(TalkRequest talk, string?[] sentences) =>
        sentences.FirstOrDefault(sentence => sentence != null && !talk.EarlierReplies.Exists(reply => reply.Contains(sentence, StringComparison.Ordinal)));

    private static string Plain(string text) => Markup().Replace(text, "");

    /// <summary>The first sentence, without markup, cut between two words when it is long.</summary>
    private static string Quote(string text)
    {
        var sentence = Plain(text).Split(". ")[0].Trim().TrimEnd('.', '!', '?');
        if (sentence.Length <= LongestQuotation)
        {
            return sentence;
        }

        var space = sentence.LastIndexOf(' ', LongestQuotation);
        return sentence.CutTo(space > 0 ? space : LongestQuotation) + "…";
    }

    [GeneratedRegex(@"<[^<>]*>|[<>{}\[\]|]")]
    private static partial Regex Markup();

    private int GetTone(Words words) => Math.Min(2, words.Count(book.KindWords)) - (3 * words.Count(book.RudeWords));

    /// <summary>The known line of which the message has most words, when these are at least two and half of the line.</summary>
    private TalkBook.Topic? FindTopic(Words words, string relationship)
    {
        var said = words.Stems;
        return (from topic in book.Topics
                where topic.Companion == null || topic.Companion == relationship
                let stems = new Words(topic.Line).Stems
                let shared = stems.Count(said.Contains)
                where shared >= 2 && shared * 2 >= stems.Count
                orderby shared descending
                select topic).FirstOrDefault();
    }
}
