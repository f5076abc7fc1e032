using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>An option that is on or off; a click anywhere on it flips it. Inside a <see cref="ToggleGroup"/> exactly one is on.</summary>
public sealed class Toggle : Button
{
    private const int MarkSize = 48;

    private bool isOn;

    public Toggle()
    {
        Look = "toggle";
        IconSize = MarkSize;
        ContentAlignment = HorizontalAlignment.Left;

        // The mark needs its room from the start: a text that has taken all of it would wrap.
        Sprite = "check-off";
    }

    public event Action<bool> ValueChanged;

    public bool IsOn
    {
        get => isOn;
        set
        {
            if (value != isOn)
            {
                isOn = value;
                ValueChanged?.Invoke(value);
            }
        }
    }

    /// <summary>False keeps the mark away: the content shows the state itself.</summary>
    public bool HasMark { get; set; } = true;

    /// <summary>Sets the state without telling anybody.</summary>
    public void SetWithoutNotice(bool value) => isOn = value;

    public override void OnClicked(PointerButton button)
    {
        if (button == PointerButton.Left)
        {
            var group = ToggleGroup.FindAround(this);
            if (group == null)
            {
                IsOn = !IsOn;
            }
            else
            {
                group.Choose(this);
            }
        }

        base.OnClicked(button);
    }

    public override void InternalRender(RenderContext context)
    {
        var kind = ToggleGroup.FindAround(this) == null ? "check" : "choice";
        Sprite = HasMark ? kind + (isOn ? "-on" : "-off") : null;
        base.InternalRender(context);
    }
}
