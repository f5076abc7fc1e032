using System.Globalization;
using System.Text;

namespace Veyrand.Core.Foundation;

/// <summary>Texts as the labels show them: line breaks, currency pictures, colours and filled-in values.</summary>
public static class StringExtensions
{
    private static readonly (string Token, string Sprite)[] SpriteTokens =
    [
        ("COINS", "gold"), ("ATP", "ATP"), ("PREMIUM", "PREMIUM"), ("HEART", "HEART"),
        ("{SACREDCUR}", "SACRED"), ("{MAGICCUR}", "MAGIC"), ("SKILLS", "skills"),
    ];

    public static string UcFirst(this string text) => ChangeFirst(text, letter => letter.ToUpper(CultureInfo.CurrentCulture));

    public static string LcFirst(this string text) => ChangeFirst(text, letter => letter.ToLower(CultureInfo.CurrentCulture));

    /// <summary>Puts a common noun in the place of a token: with a capital where a sentence begins, small elsewhere.</summary>
    public static string ReplaceWord(this string text, string token, string word)
    {
        for (var at = text.IndexOf(token, StringComparison.Ordinal); at >= 0; at = text.IndexOf(token, StringComparison.Ordinal))
        {
            text = text[..at] + word.FitCaseBehind(text[..at]) + text[(at + token.Length)..];
        }

        return text;
    }

    /// <summary>The common noun with a capital if it begins a sentence behind this text, else small.</summary>
    public static string FitCaseBehind(this string word, string before)
    {
        before = before.TrimEnd();
        return before.Length == 0 || before[^1] is '.' or '!' or '?' ? word.UcFirst() : word.LcFirst();
    }

    public static bool isNotEmpty(this string text) => !string.IsNullOrEmpty(text);

    public static string FromHtml(this string text) => text.Replace("<br/>", "\n").Replace("\\n", "\n");

    /// <summary>Turns line-break marks into line breaks and currency words into their pictures.</summary>
    public static string FromHtmlComplete(this string text)
    {
        text = text.FromHtml();
        foreach (var (token, sprite) in SpriteTokens)
        {
            text = text.Replace(token, $"<sprite name=\"{sprite}\">");
        }

        return text;
    }

    public static string ColorForGreenBonus(this string source) => $"<color=#52B90E>{source}</color>";

    public static string ColorForRedBonus(this string source) => $"<color=#E33424>{source}</color>";

    public static string Bold(this string text) => $"<b>{text}</b>";

    public static int toInt(this string text) => string.IsNullOrEmpty(text) ? 0 : int.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>
    /// Fills "{0}" to "{4}" and leaves everything else in braces alone, such as "{GOLD}". "{0:week|weeks}" is a word that follows the number:
    /// the first for one, the second for any other.
    /// </summary>
    public static string Format(this string text, params object[] args)
    {
        if (text == null || text.IndexOf('{') < 0)
        {
            return text ?? "";
        }

        var result = new StringBuilder(text.Length + 16);
        var position = 0;
        while (position < text.Length)
        {
            var open = text.IndexOf('{', position);
            var close = open < 0 ? -1 : text.IndexOf('}', open);
            if (close < 0)
            {
                break;
            }

            result.Append(text, position, open - position);
            var placeholder = text.AsSpan(open + 1, close - open - 1);
            var colon = placeholder.IndexOf(':');
            var number = colon < 0 ? placeholder : placeholder[..colon];
            if (int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out var index) && index < args.Length)
            {
                var format = colon < 0 ? null : placeholder[(colon + 1)..].ToString();
                if (format?.Split('|') is [var one, var many])
                {
                    result.Append(args[index]?.ToString() == "1" ? one : many);
                }
                else
                {
                    var filling = args[index] is IFormattable value ? value.ToString(format, CultureInfo.CurrentCulture) : args[index]?.ToString();
                    NameSpelling.AppendName(result, filling, text.AsSpan(close + 1));
                }

                position = close + 1;
            }
            else
            {
                result.Append('{');
                position = open + 1;
            }
        }

        return TurkishEndings.Fit(result.Append(text, position, text.Length - position).ToString());
    }

    public static string ReplaceRange(this string str, int index, int length, string replace) =>
        str.Remove(index, Math.Min(length, str.Length - index)).Insert(index, replace);

    public static string ReplaceFirst(this string text, string search, string replace)
    {
        var index = text.IndexOf(search, StringComparison.Ordinal);
        return index < 0 ? text : text.Remove(index, search.Length).Insert(index, replace);
    }

    private static string ChangeFirst(string text, Func<string, string> change)
    {
        var first = string.IsNullOrEmpty(text) ? 0 : WholeLetters.GetLengthAt(text, 0);
        return first == 0 ? "" : change(text[..first]) + text[first..];
    }
}
