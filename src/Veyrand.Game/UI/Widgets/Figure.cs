using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <summary>A picture with a number beside it; the hint says what the number counts.</summary>
public sealed class Figure : Panel
{
    private readonly Picture picture = new() { Width = 48, Height = 48, VerticalAlignment = VerticalAlignment.Center };
    private readonly RichLabel label = new() { Look = "heading", Wrap = false, VerticalAlignment = VerticalAlignment.Center };

    public Figure()
    {
        var row = new HorizontalStackPanel { Spacing = 12, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center };
        row.Widgets.Add(picture);
        row.Widgets.Add(label);
        Widgets.Add(row);
    }

    public string Sprite
    {
        get => picture.Sprite;
        set => picture.Sprite = value;
    }

    public int IconSize
    {
        set => picture.Width = picture.Height = value;
    }

    public string Text
    {
        get => label.Text;
        set => label.Text = value;
    }

    /// <summary>The kind of text, as the theme names it.</summary>
    public string Look
    {
        set => label.Look = value;
    }

    public string TooltipKey
    {
        set => Tooltip = TranslationService.Instance.GetString(value);
    }

    // Without this the pointer would not feel it, and its hint would never show.
    public override bool InputFallsThrough(Point localPosition) => false;
}
