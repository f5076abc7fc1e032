namespace Veyrand.Game;

/// <summary>Something the player can say, with a sign of what it is about.</summary>
public sealed class DialogChoiceCell : OrvantaComponent
{
    public Button ChoiceButton;
    public Picture Icon;
    public RichLabel ChoiceLabel;
}
