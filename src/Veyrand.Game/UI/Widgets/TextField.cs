using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>A line, or several, that the player writes: with caret, selection, undo and the system's clipboard.</summary>
public sealed class TextField : TextBox
{
    private const int PaddingX = 24;
    private const int PaddingY = 18;

    private readonly Caret caret = new();
    private string look = "body";
    private int fontVersion = -1;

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
        set => base.Text = string.IsNullOrEmpty(value) ? null : value;
    }

    /// <summary>The key of the faint text that stands in it while it is empty.</summary>
    public string HintKey
    {
        set => HintText = TranslationService.Instance.GetString(value);
    }

    /// <summary>0 for no limit.</summary>
    public int MaxLength { get; set; }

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
        else
        {
            base.OnKeyDown(key);
        }
    }

    public override void OnChar(char letter)
    {
        if (Enabled && !Readonly && (MaxLength == 0 || Text.Length < MaxLength || SelectStart != SelectEnd))
        {
            base.OnChar(letter);
        }
    }

    public override void InternalRender(RenderContext context)
    {
        UpdateFont();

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

        if (isWritable && end > start && key is Keys.X or Keys.V)
        {
            base.OnKeyDown(Keys.Delete);
        }

        if (isWritable && key == Keys.V)
        {
            var text = Clipboard.GetText();
            text = Multiline ? text.Replace("\r", "") : text.ReplaceLineEndings(" ");
            Insert(CursorPosition, MaxLength > 0 ? text[..Math.Clamp(MaxLength - Text.Length, 0, text.Length)] : text);
        }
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
