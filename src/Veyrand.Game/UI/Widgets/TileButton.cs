using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>A button with its picture above its name, and a word about how things stand below it.</summary>
public sealed class TileButton : Button
{
    private const float LockedOpacity = 0.45f;

    private readonly Picture picture = new() { Width = 76, Height = 76, HorizontalAlignment = HorizontalAlignment.Center };
    private readonly RichLabel name = new()
    {
        Look = "action",
        TextAlign = HorizontalAlignment.Center,
        Height = 40,
        MaxFontSize = 30,
        MinFontSize = 20,
        Wrap = false,
        Margin = new Thickness(8, 0),
    };
    private readonly RichLabel note = new() { Look = "tiny", TextAlign = HorizontalAlignment.Center, Visible = false };

    public TileButton()
    {
        Look = "tile";

        // From the top, so that the pictures of a row stand level however many lines each note takes.
        var column = new VerticalStackPanel { Spacing = 4, VerticalAlignment = VerticalAlignment.Top };
        column.Widgets.Add(picture);
        column.Widgets.Add(name);
        column.Widgets.Add(note);
        Widgets.Add(column);
    }

    public new string Sprite
    {
        get => picture.Sprite;
        set => picture.Sprite = value;
    }

    /// <summary>What the picture is tinted with.</summary>
    [System.Xml.Serialization.XmlIgnore]
    public Rgba Color
    {
        set => picture.Color = value;
    }

    public new string Text
    {
        get => name.Text;
        set => name.Text = value;
    }

    public new string TextKey
    {
        set => name.TextKey = value;
    }

    /// <summary>The small line at the bottom; empty for none.</summary>
    public string Note
    {
        get => note.Text;
        set
        {
            note.Text = value;
            note.Visible = !string.IsNullOrEmpty(value);
        }
    }

    /// <summary>Greys the tile and says what it needs, in a word on it and in full beside the pointer.</summary>
    public void SetLock(bool isLocked, string need, string hint)
    {
        Enabled = !isLocked;
        picture.Opacity = isLocked ? LockedOpacity : 1f;
        name.TextColor = isLocked ? "ink-soft" : null;
        Note = isLocked ? $"<sprite name=\"lock\"> {need}" : "";
        Tooltip = isLocked ? hint : null;
    }

    public string NoteKey
    {
        set => Note = TranslationService.Instance.GetString(value);
    }
}
