namespace Veyrand.Game;

/// <summary>An answer to a question about a great undertaking.</summary>
public sealed class SuperActivityCell : OrvantaComponent
{
    public Button CellButton;
    public RichLabel Label;
}
