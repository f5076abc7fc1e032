using System.Runtime.CompilerServices;
using FontStashSharp.RichText;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <content>
/// The field's base counts characters and draws one letter for each. Here caret, selection and deletion go by whole letters, and what is
/// drawn is made to fit its count.
/// </content>
public sealed partial class TextField
{
    private (string Text, bool IsHidden) known;
    private string shownText;
    private List<ReadingOrder.Place> order;
    private int caretBefore;

    /// <summary>Sets what is drawn after the base has set the text as it stands.</summary>
    private void ShowText()
    {
        if (Text.Length == 0)
        {
            return;
        }

        if (known != (Text, PasswordField))
        {
            known = (Text, PasswordField);
            shownText = PasswordField ? new string('*', Text.Length) : DrawnText.MakeForField(Text);
            order = ReadingOrder.IsNeeded(shownText) ? ReadingOrder.Order(shownText) : null;
            shownText = order == null ? shownText : ReadingOrder.Write(shownText, order);
        }

        var layout = GetLayout(this);
        if (layout.Text != shownText)
        {
            layout.Text = shownText;
        }
    }

    /// <summary>The next letter of a word that is read from the right goes to the left of the one before it.</summary>
    private int GetCaretShift()
    {
        if (order == null || Text.Length == 0)
        {
            return 0;
        }

        var before = Math.Max(0, CursorPosition - 1);
        var at = 0;
        foreach (var place in order)
        {
            if (before >= place.Start && before < place.Start + place.Length && GetLayout(this).GetGlyphInfoByIndex(at) is { } letter)
            {
                var isAtRight = place.IsTurned == (CursorPosition == 0);
                return ActualBounds.X + letter.Bounds.X + (isAtRight ? letter.XAdvance : 0) - CursorCoords.X;
            }

            at += place.Length;
        }

        return 0;
    }

    private void KeepCaretBetweenLetters()
    {
        var (place, text) = (CursorPosition, Text);
        if (place > 0 && place < text.Length && WholeLetters.FindStart(text, place) is var start && start != place)
        {
            CursorPosition = place > caretBefore ? start + WholeLetters.GetLengthAt(text, start) : start;
        }

        caretBefore = CursorPosition;
    }

    /// <summary>Selects the letter that has a character at this place; false when there is none.</summary>
    private bool SelectLetter(int place)
    {
        if (place < 0 || place >= Text.Length)
        {
            return false;
        }

        var start = WholeLetters.FindStart(Text, place);
        Select(start, start + WholeLetters.GetLengthAt(Text, start));
        return true;
    }

    private void Select(int start, int end)
    {
        SetSelectStart(this, start);
        SetSelectEnd(this, end);
    }

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "_richTextLayout")]
    private static extern ref RichTextLayout GetLayout(TextBox box);

    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "get_InsertMode")]
    private static extern bool IsOverwriting(TextBox box);

    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "set_SelectStart")]
    private static extern void SetSelectStart(TextBox box, int place);

    [UnsafeAccessor(UnsafeAccessorKind.Method, Name = "set_SelectEnd")]
    private static extern void SetSelectEnd(TextBox box, int place);
}
