using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>One answer to a question about the new character.</summary>
public sealed class NpcCreatorAnswerCell : OrvantaComponent
{
    public Button CellButton;
    public RichLabel Label;
}
