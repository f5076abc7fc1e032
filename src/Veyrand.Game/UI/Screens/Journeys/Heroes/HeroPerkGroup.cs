using Myra.Graphics2D.UI;

namespace Veyrand.Game;

/// <summary>Lessons of one kind.</summary>
public sealed class HeroPerkGroup : OrvantaComponent
{
    public RichLabel Title;
    public EvenGrid Cells;
}
