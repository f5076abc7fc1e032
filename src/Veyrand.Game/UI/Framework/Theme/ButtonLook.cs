namespace Veyrand.Game;

/// <summary>The surfaces of a button in its four states, and how it is lettered.</summary>
public sealed class ButtonLook
{
    public string Normal;
    public string Over;
    public string Pressed;
    public string Disabled;
    public string Text = "button";
    public int PaddingX = 32;
    public int PaddingY = 16;
}
