/*
 * Wraps a single centred, unwrapped label in a themed plate that is at least 56 by 56, so one
 * digit still gets a full plate. Text and TextKey both write to that label, so the later one wins,
 * and a key is looked up just once, when it is set. Without a Tooltip the pointer passes through
 * to what lies beneath.
 */
using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;

namespace Veyrand.Game.UI;

/// <summary>A small mark with a number or a word.</summary>
public sealed class Chip : Panel
{
    private readonly RichLabel label = new()
    {
        Look = "chip",
        Wrap = false,
        HorizontalAlignment = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
    };

    public Chip()
    {
        Background = UiResources.Theme.GetSurface("chip");
        Padding = new Thickness(18, 8);
        MinWidth = 56;
        MinHeight = 56;
        HorizontalAlignment = HorizontalAlignment.Left;
        VerticalAlignment = VerticalAlignment.Center;
        Widgets.Add(label);
    }

    public string Text
    {
        get => label.Text;
        set => label.Text = value;
    }

    /// <summary>It sits on the corner of something that wants to be clicked.</summary>
    public override Widget HitTest(Point point) => string.IsNullOrEmpty(Tooltip) ? null : base.HitTest(point);

    public string TextKey
    {
        set => Text = TranslationService.Instance.GetString(value);
    }
}
