/*
 * Writes and measures text with a list of fonts, the given one first and the spares of the
 * interface after it. A letter is drawn in the first font that has all its glyphs. Prepare cleans
 * a name beforehand; Measure and Write both go through Split, so the width that is measured
 * matches the pen's way when drawing. The fonts stay open until Dispose.
 */
using System.Globalization;
using System.Text;
using SkiaSharp;
using Veyrand.Core.Foundation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Map;

/// <summary>The map's lettering in one size, with the fonts of the interface for letters that its own lacks.</summary>
public sealed class MapFont : IDisposable
{
    private const string Box = "\u25A1";

    private readonly List<SKFont> fonts;

    public MapFont(string fontFile, float size, SKFontHinting hinting = SKFontHinting.Normal)
    {
        fonts = [.. FontFiles.FindSpares().Prepend(fontFile).Select(
            file => new SKFont(SKTypeface.FromFile(file), size) { Subpixel = true, Hinting = hinting })];
    }

    public float Size => fonts[0].Size;

    /// <summary>A name as it can be written: without signs that are never seen, and with a box for each letter that no font has.</summary>
    public string Prepare(string name)
    {
        // Names with nothing outside this range skip the cleaning and come back as they are, with
        // no look at the fonts.
        if (name.AsSpan().IndexOfAnyExceptInRange(' ', '\u02FF') < 0)
        {
            return name;
        }

        var written = new StringBuilder(name.Length);
        // The replacements must come first, because Normalize throws on text that it holds to be
        // invalid.
        foreach (var letter in name.MendHalves().Replace('\uFFFE', '\uFFFD').Replace('\uFFFF', '\uFFFD').Normalize().GetLetters())
        {
            var seen = string.Concat(letter.EnumerateRunes().Where(sign => !WholeLetters.IsInvisible(sign.Value)));
            var bare = string.Concat(seen.EnumerateRunes().Where(sign => Rune.GetUnicodeCategory(sign) != UnicodeCategory.NonSpacingMark));
            // Tried in order: the whole letter, the letter without its combining marks, the box. A
            // letter with nothing visible left adds nothing, not a box.
            written.Append(seen.Length == 0 || Find(seen) != null ? seen : bare.Length > 0 && Find(bare) != null ? bare : Box);
        }

        return written.ToString();
    }

    public float Measure(string line) => Split(line).Sum(stretch => stretch.Font.MeasureText(stretch.Text));

    /// <summary>What a letter covers around the place where it begins.</summary>
    public SKRect GetBounds(string letter)
    {
        (Find(letter) ?? fonts[0]).MeasureText(letter, out var bounds);
        return bounds;
    }

    public void Write(SKCanvas canvas, string line, float left, float foot, SKPaint paint)
    {
        foreach (var (text, font) in Split(line))
        {
            canvas.DrawText(text, left, foot, SKTextAlign.Left, font, paint);
            left += font.MeasureText(text);
        }
    }

    public void Dispose() => fonts.ForEach(font => font.Dispose());

    /// <summary>
    /// Null when no font has the whole letter; Split then falls back to the first font.
    /// </summary>
    private SKFont Find(string letter) => fonts.Find(font => font.ContainsGlyphs(letter));

    private List<(string Text, SKFont Font)> Split(string line)
    {
        if (fonts[0].ContainsGlyphs(line))
        {
            return [(line, fonts[0])];
        }

        var stretches = new List<(string Text, SKFont Font)>();
        foreach (var letter in line.GetLetters())
        {
            var font = Find(letter) ?? fonts[0];
            // Neighbours in the same font join: A and B in the first font and C in a spare give
            // two stretches, AB and C.
            if (stretches is [.., var last] && last.Font == font)
            {
                stretches[^1] = (last.Text + letter, font);
            }
            else
            {
                stretches.Add((letter, font));
            }
        }

        return stretches;
    }
}
