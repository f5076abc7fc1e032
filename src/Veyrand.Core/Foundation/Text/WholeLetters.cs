using System.Globalization;
using System.Text;

namespace Veyrand.Core.Foundation;

/// <summary>
/// Texts by what a reader takes for one letter: a sign with its marks, a flag, an emoji made of several. Whoever cuts a text cuts it
/// between two of them; half a sign is no text any more and can't be drawn.
/// </summary>
public static class WholeLetters
{
    private const char FirstMark = '\u0300';

    public static IEnumerable<string> GetLetters(this string text)
    {
        for (var (at, length) = (0, 0); at < text.Length; at += length)
        {
            length = GetLengthAt(text, at);
            yield return text.Substring(at, length);
        }
    }

    /// <summary>How long the letter is that begins here.</summary>
    public static int GetLengthAt(string text, int start) =>
        text[start] < FirstMark && text[start] != '\r' && (start + 1 == text.Length || text[start + 1] < FirstMark)
            ? 1
            : StringInfo.GetNextTextElementLength(text, start);

    /// <summary>Where the letter begins that this place lies in; the place itself when it lies between two.</summary>
    public static int FindStart(string text, int place)
    {
        var start = 0;
        while (start < place && start + GetLengthAt(text, start) is var next && next <= place)
        {
            start = next;
        }

        return start;
    }

    /// <summary>As much of the text's beginning as fits into so many characters.</summary>
    public static string CutTo(this string text, int maxLength) =>
        text.Length <= maxLength ? text : text[..FindStart(text, Math.Max(0, maxLength))];

    /// <summary>Puts a question mark in the place of half a sign, as an earlier cut has left it.</summary>
    public static string MendHalves(this string text)
    {
        if (text.AsSpan().IndexOfAnyInRange('\uD800', '\uDFFF') < 0)
        {
            return text;
        }

        var mended = new StringBuilder(text.Length);
        foreach (var sign in text.EnumerateRunes())
        {
            mended.Append(sign);
        }

        return mended.ToString();
    }

    /// <summary>True when there is something to see in it: neither spaces alone nor signs that take no room.</summary>
    public static bool IsVisible(string text) => text.EnumerateRunes().Any(sign => !Rune.IsWhiteSpace(sign) && !IsInvisible(sign.Value));

    /// <summary>Signs that say how their neighbours are written and are never seen themselves.</summary>
    public static bool IsInvisible(int sign) =>
        sign is < 0x20 or (>= 0x7F and < 0xA0) or 0xAD or 0x34F or 0x61C or 0x115F or 0x1160 or 0x3164 or 0xFEFF or 0xFFA0
            or (>= 0x180B and <= 0x180F) or (>= 0x200B and <= 0x200F) or (>= 0x2028 and <= 0x202E) or (>= 0x2060 and <= 0x206F)
            or (>= 0xFE00 and <= 0xFE0F) or (>= 0x1F3FB and <= 0x1F3FF) or (>= 0xE0000 and <= 0xE0FFF);
}
