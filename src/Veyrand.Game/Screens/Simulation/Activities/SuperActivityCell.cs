using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>An answer to a question about a great undertaking.</summary>
public sealed class SuperActivityCell : OrvantaComponent
{
    public Button CellButton;
    public RichLabel Label;
}
