using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Lessons of one kind.</summary>
public sealed class HeroPerkGroup : OrvantaComponent
{
    public RichLabel Title;
    public EvenGrid Cells;
}
