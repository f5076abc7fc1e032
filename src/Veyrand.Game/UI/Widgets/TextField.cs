using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>A line, or several, that the player writes: with caret, selection, undo and the system's clipboard.</summary>
public sealed partial class TextField : TextBox
{
    private const int PaddingX = 24;
    private const int PaddingY = 18;

    private readonly Caret caret = new();
    private string look = "body";
    private int fontVersion = -1;
    private char firstHalf;

    public TextField()
    {
        Background = UiResources.Theme.GetSurface("field");
        FocusedBackground = UiResources.Theme.GetSurface("field-focused");
        DisabledBackground = UiResources.Theme.GetSurface("card-off");
        OverBackground = null;
        Border = null;
        BorderThickness = new Thickness(0);
        Selection = UiResources.Theme.GetSurface("selection");
        Cursor = caret;
        TextChanged += (_, _) => ShowText();
        CursorPositionChanged += (_, _) => KeepCaretBetweenLetters();
        TextChangedByUser += (_, change) => Changed?.Invoke(change.NewValue ?? "");
        UpdateFont();
    }

    /// <summary>The player changed the text.</summary>
    public event Action<string> Changed;

    /// <summary>The player pressed Enter.</summary>
    public event Action<string> Submitted;

    /// <summary>What stands in it; empty, never null.</summary>
    public new string Text
    {
        get => base.Text ?? "";
        set
        {
            base.Text = string.IsNullOrEmpty(value) ? null : value.MendHalves();
            ShowText();
        }
    }

    /// <summary>The key of the faint text that stands in it while it is empty.</summary>
    public string HintKey
    {
        set => HintText = TranslationService.Instance.GetString(value);
    }

    /// <summary>
    /// No letter is cut in two by it: one that doesn't fit as a whole is left out. Every field has a limit, since a whole book may be pasted into it,
    /// and measuring its letters would stop the game.
    /// </summary>
    public int MaxLength { get; set; } = 200;

    public string Look
    {
        get => look;
        set
        {
            look = value;
            fontVersion = -1;
            UpdateFont();
        }
    }

    public override void OnKeyDown(Keys key)
    {
        var hasControl = Desktop.IsKeyDown(Keys.LeftControl) || Desktop.IsKeyDown(Keys.RightControl);
        if (key == Keys.Enter && !Multiline)
        {
            Submitted?.Invoke(Text);
        }
        else if (hasControl && key is Keys.C or Keys.X or Keys.V or Keys.D)
        {
            UseClipboard(key);
        }
        else if (key is Keys.Back or Keys.Delete && Enabled && !Readonly && SelectStart == SelectEnd)
        {
            if (SelectLetter(key == Keys.Back ? CursorPosition - 1 : CursorPosition))
            {
                base.OnKeyDown(Keys.Delete);
            }
        }
        else
        {
            base.OnKeyDown(key);
        }
    }

    /// <summary>Takes a character; of a letter that has two, the first waits for the second.</summary>
    public override void OnChar(char letter)
    {
        var waiting = firstHalf;
        firstHalf = char.IsHighSurrogate(letter) ? letter : '\0';
        if (firstHalf == '\0' && char.IsLowSurrogate(letter) == char.IsHighSurrogate(waiting) && !char.IsControl(letter) && Enabled && !Readonly)
        {
            if (IsOverwriting(this) && SelectStart == SelectEnd)
            {
                SelectLetter(CursorPosition);
            }

            Write(waiting == '\0' ? letter.ToString() : $"{waiting}{letter}", isWhole: true);
        }
    }

    public override void OnGotKeyboardFocus()
    {
        base.OnGotKeyboardFocus();
        ShowText();
    }

    public override void InternalRender(RenderContext context)
    {
        UpdateFont();
        ShowText();
        caret.Shift = GetCaretShift();

        // Letters are sharp only where they begin on a whole pixel.
        var transform = context.Transform;
        var start = transform.Apply(ActualBounds.Location.ToVector2());
        context.Transform.Matrix.M41 += MathF.Round(start.X) - start.X;
        context.Transform.Matrix.M42 += MathF.Round(start.Y) - start.Y;
        base.InternalRender(context);
        context.Transform = transform;
    }

    private void UseClipboard(Keys key)
    {
        var (start, end) = (Math.Min(SelectStart, SelectEnd), Math.Max(SelectStart, SelectEnd));
        var isWritable = Enabled && !Readonly;
        if (key is Keys.C or Keys.X && end > start && !PasswordField)
        {
            Clipboard.SetText(Text[start..end]);
        }

        if (isWritable && key == Keys.X && end > start)
        {
            base.OnKeyDown(Keys.Delete);
        }

        if (isWritable && key == Keys.V)
        {
            var text = Clipboard.GetText();
            text = Multiline ? text.Replace("\r", "") : text.ReplaceLineEndings(" ").Replace('\t', ' ');
            Write(string.Concat(text.MendHalves().Where(sign => !char.IsControl(sign) || sign == '\n')), isWhole: false);
        }
    }

    /// <summary>Puts a text in the place of the selection; one that must stay whole only if it fits.</summary>
    private void Write(string text, bool isWhole)
    {
        var room = MaxLength - Text.Length + Math.Abs(SelectEnd - SelectStart);
        if (text.Length > room && isWhole)
        {
            return;
        }

        if (SelectStart != SelectEnd)
        {
            base.OnKeyDown(Keys.Delete);
        }

        Insert(CursorPosition, text.CutTo(room));
        Select(CursorPosition, CursorPosition);
    }

    private void UpdateFont()
    {
        if (fontVersion == UiResources.Fonts.Version)
        {
            return;
        }

        fontVersion = UiResources.Fonts.Version;
        var style = UiResources.Theme.GetText(look);
        Font = UiResources.Fonts.Get(style.Size, style.Bold, style.Italic);
        TextColor = UiResources.Theme.GetColor(style.Color).ToColor();

        // The letters stand in the middle, wherever the face keeps the space between its lines.
        var letters = Font.TextBounds("H", Vector2.Zero);
        var shift = Math.Clamp((int)MathF.Round((Font.LineHeight - letters.Y - letters.Y2) / 2f), 0, PaddingY);
        Padding = new Thickness(PaddingX, PaddingY + shift, PaddingX, PaddingY - shift);
        caret.Lift = shift;
    }
}
