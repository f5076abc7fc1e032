using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>What the temples of the land give to research.</summary>
public sealed class TempleBonusCell : OrvantaComponent
{
    public RichLabel BonusLabel;
}
