namespace Veyrand.Game;

/// <summary>One answer to a question about the new character.</summary>
public sealed class NpcCreatorAnswerCell : OrvantaComponent
{
    public Button CellButton;
    public RichLabel Label;
}
