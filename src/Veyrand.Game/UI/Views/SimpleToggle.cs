/*
 * Keeps an on or off state and fades the background and text to the colours that match it. A click
 * flips the state through SetOn and then raises Toggled, while code that calls SetOn directly
 * changes the look without the event.
 */
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>A button that is on or off and shows it by its colours.</summary>
public sealed class SimpleToggle : OrvantaComponent
{
    private const float Seconds = 0.25f;

    public Button ToggleButton;
    public Picture BackgroundGraphic;
    public RichLabel TextLabel;
    public bool IsOn;
    public Rgba OnBackgroundColor = UiResources.Theme.GetColor("accent");
    public Rgba OffBackgroundColor = UiResources.Theme.GetColor("ink-soft");
    public Rgba OnTextColor = UiResources.Theme.GetColor("white");
    public Rgba OffTextColor = UiResources.Theme.GetColor("parchment");

    /// <summary>The player flipped it.</summary>
    public event Action<bool> Toggled;

    public string Text
    {
        set => TextLabel.Text = value;
    }

    public void OnToggleClick()
    {
        SetOn(!IsOn);
        // Raised after the state is stored, so a handler that reads IsOn sees the new value.
        Toggled?.Invoke(IsOn);
    }

    public void SetOn(bool isOn)
    {
        IsOn = isOn;
        Draw();
    }

    protected override void OnCreated()
    {
        // Shows a value of IsOn that was set before creation; writing the field later does not
        // redraw, so use SetOn.
        Draw();
        ToggleButton.Clicked += OnToggleClick;
    }

    private void Draw()
    {
        BackgroundGraphic.ColorTo(IsOn ? OnBackgroundColor : OffBackgroundColor, Seconds);
        TextLabel.ColorTo(IsOn ? OnTextColor : OffTextColor, Seconds);
    }
}
