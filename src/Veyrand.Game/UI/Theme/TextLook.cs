namespace Veyrand.Game.UI;

/// <summary>How a kind of text is lettered.</summary>
public sealed class TextLook
{
    public int Size = 34;
    public string Color = "ink";
    public bool Bold;
    public bool Italic;
}
