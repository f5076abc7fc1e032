using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>What there is to learn about one hunting ground.</summary>
public sealed class HuntSkillGroup : OrvantaComponent
{
    public RichLabel Title;
    public EvenGrid Cells;
}
