using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>An answer to an event, with what the player knows about it.</summary>
public sealed class EventChoiceView : OrvantaComponent
{
    public Button ChoiceButton;
    public RichLabel ChoiceLabel;
    public RichLabel HintLabel;
}
