using System.Text;
using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <summary>
/// Letters are drawn from left to right. Words of a script that is read from right to left are set in that order here, where
/// they stand alone and where they stand inside a sentence that is not.
/// </summary>
public static class ReadingOrder
{
    private const string Brackets = "()[]{}<>«»‹›";

    private enum Kind
    {
        /// <summary>Spaces and marks: they go with what stands around them.</summary>
        Neutral,
        Left,
        Right,
        Number,
    }

    /// <summary>True when a text has letters that are read from right to left.</summary>
    public static bool IsNeeded(string text) => text.AsSpan().IndexOfAnyInRange('\u0590', '\uFEFF') >= 0 && text.EnumerateRunes().Any(IsRight);

    /// <summary>True when it has no other letters, so that its marks stand at their left too.</summary>
    public static bool IsAllRight(string text) => IsNeeded(text) && !text.EnumerateRunes().Any(sign => Rune.IsLetter(sign) && !IsRight(sign));

    /// <summary>The text in stretches that are each read in one direction.</summary>
    public static IEnumerable<string> Split(string text)
    {
        var (start, kind) = (0, default(Kind));
        for (var (at, length) = (0, 0); at < text.Length; at += length)
        {
            length = WholeLetters.GetLengthAt(text, at);
            var next = GetKind(text.Substring(at, length));

            // The point in "3.5" and the comma in "1,000" belong to the number.
            if (next == Kind.Neutral && kind == Kind.Number && ".,:/".Contains(text[at]) && at + 1 < text.Length && char.IsDigit(text[at + 1]))
            {
                next = Kind.Number;
            }

            if (next != kind && at > start)
            {
                yield return text[start..at];
                start = at;
            }

            kind = next;
        }

        if (start < text.Length)
        {
            yield return text[start..];
        }
    }

    /// <summary>How the stretches of a line follow each other from left to right, and which of them are to be turned round.</summary>
    public static List<(int Part, bool IsTurned)> Arrange(IReadOnlyList<string> parts, bool isAllRight)
    {
        var kinds = parts.Select(GetKind).ToArray();
        var around = isAllRight ? Kind.Right : Kind.Left;
        var before = around;
        for (var i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] is Kind.Left or Kind.Right)
            {
                before = kinds[i];
                continue;
            }

            // Between two words that are read from the right, a number stands in their order and keeps its own. Behind the last it
            // belongs to the sentence: "(name), 20 years old".
            var next = Array.FindIndex(kinds, i, kind => kind is Kind.Left or Kind.Right);
            var isInside = before == Kind.Right && (next < 0 ? around : kinds[next]) == Kind.Right;
            kinds[i] = !isInside ? Kind.Left : kinds[i] == Kind.Neutral ? Kind.Right : Kind.Number;
        }

        var order = new List<(int Part, bool IsTurned)>();
        for (var i = 0; i < kinds.Length; i++)
        {
            // A stretch from the right grows towards the left: each next part goes before its first.
            var isFromLeft = kinds[i] == Kind.Left;
            var first = order.Count;
            while (!isFromLeft && first > 0 && kinds[order[first - 1].Part] != Kind.Left)
            {
                first--;
            }

            order.Insert(first, (i, kinds[i] == Kind.Right));
        }

        return order;
    }

    /// <summary>The letters of a stretch in the opposite order, each bracket open to the other side.</summary>
    public static string Turn(string part) => string.Concat(part.GetLetters().Reverse().Select(Mirror));

    /// <summary>The letters of a line from left to right.</summary>
    public static List<Place> Order(string line)
    {
        var parts = Split(line).ToList();
        var starts = parts.Select((_, i) => parts.Take(i).Sum(part => part.Length)).ToList();
        var order = new List<Place>();
        foreach (var (part, isTurned) in Arrange(parts, IsAllRight(line)))
        {
            var letters = new List<Place>();
            for (var at = starts[part]; at < starts[part] + parts[part].Length; at += letters[^1].Length)
            {
                letters.Add(new Place(at, WholeLetters.GetLengthAt(line, at), isTurned));
            }

            order.AddRange(isTurned ? letters.AsEnumerable().Reverse() : letters);
        }

        return order;
    }

    public static string Write(string line, IEnumerable<Place> order) => string.Concat(order.Select(
        place => line.Substring(place.Start, place.Length) is var letter && place.IsTurned ? Mirror(letter) : letter));

    /// <summary>A line as it is to be drawn.</summary>
    public static string Set(string line) => IsNeeded(line) ? Write(line, Order(line)) : line;

    private static string Mirror(string letter) =>
        Brackets.IndexOf(letter, StringComparison.Ordinal) is >= 0 and var bracket ? Brackets[bracket ^ 1].ToString() : letter;

    private static Kind GetKind(string part)
    {
        var kind = Kind.Neutral;
        foreach (var sign in part.EnumerateRunes())
        {
            if (IsRight(sign))
            {
                return Kind.Right;
            }

            kind = Rune.IsLetter(sign) ? Kind.Left : kind == Kind.Neutral && Rune.IsDigit(sign) ? Kind.Number : kind;
        }

        return kind;
    }

    private static bool IsRight(Rune sign) => !Rune.IsDigit(sign)
        && sign.Value is (>= 0x590 and <= 0x8FF) or (>= 0xFB1D and <= 0xFDFF) or (>= 0xFE70 and < 0xFEFF) or (>= 0x10800 and <= 0x10FFF)
            or (>= 0x1E800 and <= 0x1EFFF);

    /// <summary>Where a letter stands in the text, and whether its word is read from the right.</summary>
    public readonly record struct Place(int Start, int Length, bool IsTurned);
}
