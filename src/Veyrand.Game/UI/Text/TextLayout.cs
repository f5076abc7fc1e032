using FontStashSharp;
using Microsoft.Xna.Framework;
using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <summary>Breaks rich text into lines of a given width and sets all its words on their baselines.</summary>
public sealed class TextLayout
{
    private const float LineSpacing = 1.12f;
    private const char FirstIdeograph = '\u2E80';

    /// <summary>A column of fewer letters than this is no place for text, but one that has not got its width yet.</summary>
    private const float NarrowestColumn = 4f;

    private readonly TextLook look;
    private readonly float size;
    private readonly int maxWidth;
    private readonly bool hasOtherOrder;
    private readonly bool isAllRight;
    private readonly List<Word> line = [];
    private float lineWidth;
    private float top;

    private TextLayout(List<TextRun> runs, TextLook look, float size, int maxWidth)
    {
        this.look = look;
        this.size = size;
        this.maxWidth = maxWidth;
        hasOtherOrder = runs.Exists(run => ReadingOrder.IsNeeded(run.Text));
        isAllRight = hasOtherOrder && ReadingOrder.IsAllRight(string.Concat(runs.Select(run => run.Text)));
    }

    public List<TextPiece> Pieces { get; } = [];

    public int LineCount { get; private set; }

    public Point Size { get; private set; }

    /// <summary>A word did not fit into the width and sticks out.</summary>
    public bool IsTooWide { get; private set; }

    public static TextLayout Create(List<TextRun> runs, TextLook look, float size, int maxWidth)
    {
        var layout = new TextLayout(runs, look, size, maxWidth);
        foreach (var run in runs)
        {
            layout.Add(run);
        }

        layout.EndLine(true);
        var width = layout.Pieces.Count == 0 ? 0f : layout.Pieces.Max(piece => piece.LineWidth);
        layout.Size = new Point((int)MathF.Ceiling(width), (int)MathF.Ceiling(layout.top));
        return layout;
    }

    private void Add(TextRun run)
    {
        var font = UiResources.Fonts.Get(MathF.Round(size * run.Scale), look.Bold || run.IsBold, look.Italic || run.IsItalic);
        if (run.Sprite != null)
        {
            var (width, height) = UiResources.Art.GetSize(run.Sprite);
            var high = size * run.Scale;

            // An amount and the picture of its currency stay on one line.
            if (line is [.., { Text: [.., >= '0' and <= '9'] }, { IsSpace: true } gap])
            {
                line[^1] = gap with { IsSpace = false };
            }

            Place(new Word(run, "", font, height > 0f ? high * width / height : high, false, false));
            return;
        }

        foreach (var part in Split(DrawnText.Make(run.Text)))
        {
            if (part == "\n")
            {
                EndLine(true, font);
                continue;
            }

            foreach (var stretch in hasOtherOrder && ReadingOrder.IsNeeded(part) ? ReadingOrder.Split(part) : [part])
            {
                PlaceWord(run, stretch, font);
            }
        }
    }

    private void PlaceWord(TextRun run, string text, SpriteFontBase font)
    {
        var width = font.MeasureString(text).X;
        var isEndless = width > maxWidth && maxWidth > size * NarrowestColumn;
        if (!isEndless)
        {
            Place(new Word(run, text, font, width, string.IsNullOrWhiteSpace(text), IsIdeographic(text)));
            return;
        }

        // A word that is wider than all lines is broken where they end.
        IsTooWide = true;
        var piece = "";
        foreach (var letter in text.GetLetters())
        {
            if (piece.Length > 0 && font.MeasureString(piece + letter).X > maxWidth)
            {
                Place(new Word(run, piece, font, font.MeasureString(piece).X, false, true));
                piece = "";
            }

            piece += letter;
        }

        Place(new Word(run, piece, font, font.MeasureString(piece).X, false, false));
    }

    private void Place(Word word)
    {
        // Words of different runs may touch ("<b>T</b>he"); they are broken only where there is a space between them.
        if (!word.IsSpace && lineWidth + word.Width > maxWidth)
        {
            var lastSpace = line.FindLastIndex(previous => previous.IsSpace || previous.MayEndLine);
            if (lastSpace >= 0)
            {
                var carried = line.Skip(lastSpace + 1).ToList();
                line.RemoveRange(lastSpace + 1, carried.Count);
                lineWidth -= carried.Sum(earlier => earlier.Width);
                EndLine(false);
                foreach (var earlier in carried)
                {
                    line.Add(earlier);
                    lineWidth += earlier.Width;
                }
            }
        }

        if (word.IsSpace && line.Count == 0 && LineCount > 0)
        {
            return;
        }

        line.Add(word);
        lineWidth += word.Width;
        IsTooWide |= !word.IsSpace && lineWidth > maxWidth;
    }

    private void EndLine(bool isForced, SpriteFontBase emptyFont = null)
    {
        while (!isForced && line.Count > 0 && line[^1].IsSpace)
        {
            lineWidth -= line[^1].Width;
            line.RemoveAt(line.Count - 1);
        }

        if (line.Count == 0)
        {
            top += emptyFont != null ? GetLineHeight(emptyFont) : 0f;
            return;
        }

        var (ascent, height) = Measure(line);
        var x = 0f;
        foreach (var word in hasOtherOrder ? SetInOrder() : line)
        {
            Pieces.Add(new TextPiece
            {
                Run = word.Run,
                Text = word.Text,
                Font = word.Font,
                LineWidth = lineWidth,
                Position = new Vector2(x, top + ascent - (word.Run.Sprite == null ? GetAscent(word.Font) : GetRise(word))),
                Bounds = new Rectangle((int)x, (int)top, (int)MathF.Ceiling(word.Width), (int)MathF.Ceiling(height)),
            });
            x += word.Width;
        }

        LineCount++;
        top += height;
        line.Clear();
        lineWidth = 0f;
    }

    /// <summary>How far below the line's top its letters stand, and how high the line is.</summary>
    private (float Ascent, float Height) Measure(List<Word> words)
    {
        var ascent = words.Max(word => GetAscent(word.Font)) + ((LineSpacing - 1f) * size);
        var height = ascent + words.Max(GetDescent);

        // Some faces keep all the space between their lines below the letters; half of it belongs above.
        return (Math.Max(ascent, (height + words.Max(GetCapHeight)) / 2f), height);
    }

    // A picture stands to its neighbours as in a line of its own size, however tall another letter of the line is.
    private float GetRise(Word picture)
    {
        var (ascent, height) = Measure([picture]);
        return ascent - ((height - picture.Font.FontSize) / 2f);
    }

    private List<Word> SetInOrder() => ReadingOrder.Arrange(line.ConvertAll(word => word.Text), isAllRight)
        .ConvertAll(place => place.IsTurned ? line[place.Part] with { Text = ReadingOrder.Turn(line[place.Part].Text) } : line[place.Part]);

    private static IEnumerable<string> Split(string text)
    {
        var start = 0;
        for (var (i, length) = (0, 0); i < text.Length; i += length)
        {
            length = WholeLetters.GetLengthAt(text, i);
            var isIdeographic = text[i] >= FirstIdeograph && IsIdeographic(text.Substring(i, length));
            var isBreak = isIdeographic || text[i] == '\n' || (text[i] == ' ' && !IsBeforeMark(text, i));
            if (!isBreak)
            {
                continue;
            }

            if (i > start)
            {
                yield return text[start..i];
            }

            yield return text.Substring(i, length);
            start = i + length;
        }

        if (start < text.Length)
        {
            yield return text[start..];
        }
    }

    /// <summary>French has a space before its high marks and inside its quotation marks; no line ends there.</summary>
    private static bool IsBeforeMark(string text, int space) =>
        (space + 1 < text.Length && ":;!?»%".Contains(text[space + 1])) || (space > 0 && text[space - 1] == '«');

    /// <summary>A single letter of a script without spaces, or an emoji: a line may end after it.</summary>
    private static bool IsIdeographic(string text) => text.Length > 0 && text[0] >= FirstIdeograph && WholeLetters.GetLengthAt(text, 0) == text.Length
        && char.ConvertToUtf32(text, 0) is < 0xD800 or (>= 0xF900 and < 0xFB00) or (>= 0x1F000 and < 0x40000);

    // The lower edge of a letter that stands on the baseline.
    private static float GetAscent(SpriteFontBase font) => font.TextBounds("H", Vector2.Zero).Y2;

    private static float GetCapHeight(Word word)
    {
        var bounds = word.Font.TextBounds("H", Vector2.Zero);
        return bounds.Y2 - bounds.Y;
    }

    private static float GetLineHeight(SpriteFontBase font) => font.LineHeight * LineSpacing;

    // An enlarged initial keeps the text below it as close as any other line.
    private static float GetDescent(Word word) => (word.Font.LineHeight - GetAscent(word.Font)) / Math.Max(1f, word.Run.Scale);

    private sealed record Word(TextRun Run, string Text, SpriteFontBase Font, float Width, bool IsSpace, bool MayEndLine);
}
