using System.Text;
using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <summary>Turns a text, whatever stands in it, into one that the fonts can draw.</summary>
internal static class DrawnText
{
    /// <summary>For labels. An emoji of several signs that no font has is one box, not one for each of them.</summary>
    public static string Make(string text) => IsPlain(text) ? text : Join(text, static letter => letter);

    /// <summary>For text fields: as many characters as before, and each of them a letter for itself.</summary>
    public static string MakeForField(string text) => IsPlain(text)
        ? text
        : Join(text, static letter => string.Concat(letter.EnumerateRunes().Select(sign => sign.IsBmp ? sign.ToString() : StandIns.Get(sign))));

    private static bool IsPlain(string text) => text.AsSpan().IndexOfAnyInRange('\uD800', '\uFFFF') < 0 && !text.Contains('\t');

    private static string Join(string text, Func<string, string> write)
    {
        var drawn = new StringBuilder(text.Length);
        foreach (var letter in text.GetLetters())
        {
            if (letter == "\t")
            {
                drawn.Append(' ');
            }
            else if (IsMissing(letter))
            {
                drawn.Append(MissingLetters.Sign).Append('\u200B', letter.Length - 1);
            }
            else
            {
                drawn.Append(write(letter));
            }
        }

        return drawn.ToString();
    }

    private static bool IsMissing(string letter) => letter[0] is >= '\uD800' and <= '\uF8FF'
        && (letter.Length == 1 || letter.EnumerateRunes().Any(sign => !UiResources.Fonts.Has(sign.Value)));
}
