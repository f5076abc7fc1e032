using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The wall of one hunting ground.</summary>
public sealed class HuntTrophyShelf : OrvantaComponent
{
    public RichLabel Title;
    public RichLabel CountLabel;
    public EvenGrid Cells;
}
