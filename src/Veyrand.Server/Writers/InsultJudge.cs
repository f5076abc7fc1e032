using System.Text.RegularExpressions;

namespace Veyrand.Server.Writers;

/// <summary>Tells whether somebody insults or threatens whom he talks to, which single words can't tell.</summary>
internal sealed partial class InsultJudge(InsultBook book)
{
    private readonly Phrases phrases = new(book.FillWords, book.FollowWords, book.LeadWords, book.Lists);
    private readonly WordList othersWords = new(book.OthersWords);
    private readonly WordList insultDenials = new(book.InsultDenials);
    private readonly WordList threatDenials = new(book.ThreatDenials);
    private readonly WordList jests = new(book.Jests);
    private readonly WordList foulWords = new(book.FoulWords);

    /// <summary>What is quoted, denied or said of others doesn't count.</summary>
    public bool IsInsult(string text)
    {
        var own = Quotation().Replace(text, " ");
        return new Words(text).All.Exists(foulWords.Has) || SentenceEnd().Split(own).Any(IsInsultingSentence);
    }

    [GeneratedRegex("“[^”]*”|«[^»]*»|\"[^\"]*\"")]
    private static partial Regex Quotation();

    /// <summary>"You, my lord, are ...": whom the sentence is for may part its first word from the rest.</summary>
    [GeneratedRegex(@"\A(\W*\p{L}+),[^,;:]{1,30},")]
    private static partial Regex Address();

    [GeneratedRegex(@"(\p{L}+), (\p{L}+) (?=\p{L}+\W*\z)")]
    private static partial Regex Pair();

    [GeneratedRegex(@"[.!?…\n]+")]
    private static partial Regex SentenceEnd();

    [GeneratedRegex("[,;:]+")]
    private static partial Regex ClauseEnd();

    private bool IsInsultingSentence(string sentence)
    {
        var all = new Words(sentence).All;
        var (isOfOthers, isJest) = (all.Exists(othersWords.Has), all.Exists(jests.Has));
        var isFond = book.Endearments.Exists(phrase => phrases.Find(phrase, all) is { } place && !IsDenied(all, place));

        // "A weak, stupid king" is one thought in spite of its comma.
        string[] forms = [sentence, Address().Replace(sentence, "$1 "), Pair().Replace(sentence, "$1 $2 ")];
        return forms.SelectMany(form => ClauseEnd().Split(form)).Any(clause =>
        {
            var words = new Words(clause).All;
            return (!isFond && book.Insults.Exists(
                    phrase => phrases.Find(phrase, words) is { } place && !(phrase[0] == '^' ? isOfOthers : IsDenied(words, place))))
                || (!isJest && book.Threats.Exists(phrase => phrases.Find(phrase, words) is { } place && !words.Take(place.Start).Any(threatDenials.Has)));
        });
    }

    private bool IsDenied(List<string> words, (int Start, int End) place) =>
        words.Take(place.Start).Concat(words.Skip(place.End).Take(1)).Any(insultDenials.Has);
}
