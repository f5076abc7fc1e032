namespace Veyrand.Game.UI;

/// <summary>The surfaces of a button in its four states, and how it is lettered.</summary>
public sealed class ButtonLook
{
    public string Normal;
    public string Over;
    public string Pressed;
    public string Disabled;
    public string Text = "button";

    /// <summary>How much of the content is seen while the button is disabled; 1 for content that tells something by itself.</summary>
    public float DisabledOpacity = 0.8f;

    public int PaddingX = 32;
    public int PaddingY = 16;
}
