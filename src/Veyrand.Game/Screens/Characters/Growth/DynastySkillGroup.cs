using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>The gifts of a house that belong to one talent.</summary>
public sealed class DynastySkillGroup : OrvantaComponent
{
    public Picture Icon;
    public RichLabel Title;
    public EvenGrid Cells;
}
