using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Something the player can say, with a sign of what it is about.</summary>
public sealed class DialogChoiceCell : OrvantaComponent
{
    public Button ChoiceButton;
    public Picture Icon;
    public RichLabel ChoiceLabel;
}
