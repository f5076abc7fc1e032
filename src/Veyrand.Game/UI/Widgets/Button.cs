using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>Something to click: with a text, an icon, or any content of its own.</summary>
public class Button : Panel, IPointerTarget
{
    private const int PartSpacing = 12;
    private const int SmallestLetters = 24;
    private const float RefusedOpacity = 0.5f;

    private string look = "secondary";
    private RichLabel label;
    private Picture icon;
    private HorizontalStackPanel row;
    private bool isOver;
    private bool isDown;
    private bool isClickIgnored;
    private bool isWithoutScreen;
    private float contentOpacity = 1f;

    public event Action Clicked;

    /// <summary>The right mouse button was clicked on it.</summary>
    public event Action RightClicked;

    /// <summary>The left mouse button went down on it, or the press is over.</summary>
    public event Action<bool> PressedChanged;

    /// <summary>The kind of button, as the theme names it; empty for none of its own.</summary>
    public string Look
    {
        get => look;
        set
        {
            look = value;
            ApplyLook();
        }
    }

    public string Text
    {
        get => label?.Text ?? "";
        set
        {
            EnsureContent();
            label.Text = value;
            label.Visible = !string.IsNullOrEmpty(value);
            UpdateSpacing();
        }
    }

    /// <summary>The key of its text in the player's language.</summary>
    public string TextKey
    {
        set => Text = TranslationService.Instance.GetString(value);
    }

    /// <summary>The key of the hint that appears when the pointer rests on it.</summary>
    public string TooltipKey
    {
        set => Tooltip = TranslationService.Instance.GetString(value);
    }

    /// <summary>Writes the hint when it is wanted, for hints with figures that change.</summary>
    [System.Xml.Serialization.XmlIgnore]
    public Func<string> TooltipMaker { get; set; }

    /// <summary>Why a click will only be refused. The button looks faint and says it in place of its hint; null when nothing stands in the way.</summary>
    [System.Xml.Serialization.XmlIgnore]
    public string Refusal { get; set; }

    /// <summary>The link of the screen that it opens. While the game has no such screen, the button is disabled and its hint says so.</summary>
    public string LeadsTo
    {
        set
        {
            isWithoutScreen = Layouts.FindScreen(value) == null;
            Enabled &= !isWithoutScreen;
        }
    }

    /// <summary>A picture before the text.</summary>
    public string Sprite
    {
        get => icon?.Sprite;
        set
        {
            EnsureContent();
            icon.Sprite = value;
            icon.Visible = value != null;
            UpdateSpacing();
        }
    }

    /// <summary>How large the picture before the text is.</summary>
    public int IconSize
    {
        get => icon?.Width ?? 0;
        set
        {
            EnsureContent();
            icon.Width = icon.Height = value;
        }
    }

    /// <summary>Keeps the text on one line, in smaller letters where its own size does not fit.</summary>
    public bool IsOneLine
    {
        get => label?.Wrap == false;
        set
        {
            EnsureContent();
            label.Wrap = !value;
            label.MinFontSize = value ? SmallestLetters : 0;
            label.MaxFontSize = value ? UiResources.Theme.GetText(label.Look).Size : 0;
        }
    }

    /// <summary>Where picture and text stand.</summary>
    public HorizontalAlignment ContentAlignment
    {
        get => row?.HorizontalAlignment ?? HorizontalAlignment.Center;
        set
        {
            EnsureContent();
            row.HorizontalAlignment = value;
        }
    }

    public virtual bool HasHandCursor => true;

    public bool TakesRightClick => RightClicked != null;

    public virtual bool IsDragged => false;

    public bool IsStep { get; set; }

    /// <summary>The pointer is over it, or it is held down: for widgets that draw themselves by it.</summary>
    protected bool IsOver => isOver;

    protected bool IsDown => isDown;

    public override bool InputFallsThrough(Point localPosition) => false;

    public override IBrush GetCurrentBackground()
    {
        if (string.IsNullOrEmpty(look))
        {
            return base.GetCurrentBackground();
        }

        var style = UiResources.Theme.GetButton(look);
        var surface = !Enabled ? style.Disabled ?? style.Normal
            : isDown ? style.Pressed ?? style.Over ?? style.Normal
            : isOver ? style.Over ?? style.Normal
            : style.Normal;
        return surface == null ? null : UiResources.Theme.GetSurface(surface);
    }

    public virtual void OnPointerEntered() => isOver = true;

    public virtual void OnPointerLeft() => isOver = false;

    public virtual void OnPressed(Point windowPosition)
    {
        isDown = true;
        isClickIgnored = false;
        PressedChanged?.Invoke(true);
    }

    public virtual void OnDragged(Point windowPosition)
    {
    }

    public virtual void OnReleased()
    {
        isDown = false;
        PressedChanged?.Invoke(false);
    }

    public virtual void OnClicked(PointerButton button)
    {
        if (button == PointerButton.Left && !isClickIgnored)
        {
            Click();
        }
        else if (button == PointerButton.Right)
        {
            RightClicked?.Invoke();
        }
    }

    /// <summary>Does what a click does.</summary>
    public void Click() => Clicked?.Invoke();

    /// <summary>The press under way has done its work already and shall not count as a click.</summary>
    public void IgnoreClick() => isClickIgnored = true;

    public void RemoveAllListeners() => Clicked = null;

    /// <summary>What the card beside it says when the pointer rests on it; empty for none.</summary>
    public string GetHint()
    {
        var hint = Refusal ?? TooltipMaker?.Invoke() ?? Tooltip;
        if (!isWithoutScreen)
        {
            return hint;
        }

        var missing = TranslationService.Instance.GetString("screen_missing");
        return string.IsNullOrEmpty(hint) ? missing : $"{hint}<br><size=85%>{missing}</size>";
    }

    public override void InternalRender(RenderContext context)
    {
        var opacity = Refusal != null ? RefusedOpacity
            : Enabled || string.IsNullOrEmpty(look) ? 1f
            : UiResources.Theme.GetButton(look).DisabledOpacity;
        if (contentOpacity != opacity)
        {
            contentOpacity = opacity;
            foreach (var child in Widgets)
            {
                child.Opacity = opacity;
            }
        }

        base.InternalRender(context);
    }

    private void EnsureContent()
    {
        if (label != null)
        {
            return;
        }

        icon = new Picture { Width = 48, Height = 48, VerticalAlignment = VerticalAlignment.Center, Visible = false };
        label = new RichLabel
        {
            TextAlign = HorizontalAlignment.Center,
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            Visible = false,
        };
        row = new HorizontalStackPanel
        {
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
        };
        row.Widgets.Add(icon);
        row.Widgets.Add(label);
        Widgets.Add(row);
        ApplyLook();
    }

    // A hidden part would still push the other one out of the middle.
    private void UpdateSpacing() => row.Spacing = icon.Visible && label.Visible ? PartSpacing : 0;

    private void ApplyLook()
    {
        if (string.IsNullOrEmpty(look))
        {
            return;
        }

        var style = UiResources.Theme.GetButton(look);
        Padding = new Thickness(style.PaddingX, style.PaddingY);
        if (label != null)
        {
            label.Look = style.Text;
        }
    }
}
