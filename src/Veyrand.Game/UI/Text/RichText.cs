using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Veyrand.Game.UI;

/// <summary>
/// The markup of rich labels: b, i, u, size=200%, color=#RRGGBB, link=id, sprite name="x" and br, nested as you like.
/// What is no such tag is plain text.
/// </summary>
public static class RichText
{
    private static readonly string[] Tags = ["b", "strong", "i", "em", "u", "color", "link", "size"];

    /// <summary>Makes text from outside harmless: it is shown letter by letter, whatever it looks like.</summary>
    public static string Escape(string text) =>
        text?.Replace("&", "&amp;").Replace("<", "&lt;").Replace(">", "&gt;");

    public static List<TextRun> Parse(string text)
    {
        var runs = new List<TextRun>();
        var open = new Stack<(string Tag, TextRun Style)>();
        var style = new TextRun();
        var plain = new StringBuilder();

        void Flush()
        {
            if (plain.Length > 0)
            {
                runs.Add(style with { Text = plain.ToString() });
                plain.Clear();
            }
        }

        for (var i = 0; i < (text?.Length ?? 0); i++)
        {
            if (text[i] == '&' && TryReadEntity(text, i, out var letter, out var length))
            {
                plain.Append(letter);
                i += length - 1;
                continue;
            }

            var end = text[i] == '<' ? text.IndexOf('>', i) : -1;
            var tag = end > i ? text[(i + 1)..end].Trim() : null;
            if (tag == null || !TryApply(tag, open, ref style, Flush, runs, plain))
            {
                plain.Append(text[i]);
                continue;
            }

            i = end;
        }

        Flush();
        return runs;
    }

    /// <summary>The text without its markup.</summary>
    public static string ToPlain(string text) => string.Concat(Parse(text).Select(run => run.Text));

    /// <summary>The text with its links as plain words, for places that are links themselves.</summary>
    public static string WithoutLinks(string text) => Regex.Replace(text ?? "", "</?link[^>]*>", "");

    private static bool TryApply(
        string tag, Stack<(string Tag, TextRun Style)> open, ref TextRun style, Action flush, List<TextRun> runs, StringBuilder plain)
    {
        var isClosing = tag.StartsWith('/');
        var body = tag.Trim('/').Trim();
        var split = body.IndexOfAny(['=', ' ']);
        var name = (split < 0 ? body : body[..split]).ToLowerInvariant();
        var value = split < 0 ? "" : ReadValue(body[(split + 1)..]);
        if (name == "br")
        {
            plain.Append('\n');
            return true;
        }

        if (isClosing)
        {
            if (!open.Any(entry => entry.Tag == name))
            {
                // Tags that were closed in the wrong order: their end has come already.
                return Tags.Contains(name);
            }

            flush();
            (string Tag, TextRun Style) closed;
            do
            {
                closed = open.Pop();
                style = closed.Style;
            }
            while (closed.Tag != name);
            return true;
        }

        if (name == "sprite" && value.Length > 0)
        {
            flush();
            runs.Add(style with { Sprite = value });
            return true;
        }

        var next = name switch
        {
            "b" or "strong" => style with { IsBold = true },
            "i" or "em" => style with { IsItalic = true },
            "u" => style with { IsUnderlined = true },
            "color" when value.Length > 0 => style with { Color = value },
            "link" when value.Length > 0 => style with { Link = value },
            "size" when TryReadScale(value, out var scale) => style with { Scale = style.Scale * scale },
            _ => null,
        };
        if (next == null)
        {
            return false;
        }

        flush();
        open.Push((name, style));
        style = next;
        return true;
    }

    // Both <link=npc/12> and <sprite name="gold"> are in use.
    private static string ReadValue(string text)
    {
        text = text.Trim();
        if (text.StartsWith("name", StringComparison.OrdinalIgnoreCase))
        {
            text = text[4..].Trim().TrimStart('=');
        }

        return text.Trim(' ', '"', '\'');
    }

    private static bool TryReadScale(string value, out float scale)
    {
        var isRelative = value.EndsWith('%');
        if (!float.TryParse(value.TrimEnd('%'), NumberStyles.Float, CultureInfo.InvariantCulture, out scale) || scale <= 0f)
        {
            return false;
        }

        // A bare number is a size in units, written for the usual body text.
        scale /= isRelative ? 100f : UiResources.Theme?.GetText("body").Size ?? 34f;
        return true;
    }

    private static bool TryReadEntity(string text, int at, out char letter, out int length)
    {
        foreach (var (entity, meaning) in new[] { ("&lt;", '<'), ("&gt;", '>'), ("&amp;", '&') })
        {
            if (string.CompareOrdinal(text, at, entity, 0, entity.Length) == 0)
            {
                (letter, length) = (meaning, entity.Length);
                return true;
            }
        }

        (letter, length) = ('\0', 0);
        return false;
    }
}
