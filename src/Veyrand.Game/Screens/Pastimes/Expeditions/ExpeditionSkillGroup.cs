using Myra.Graphics2D.UI;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Lessons that build upon each other, from the left to the right.</summary>
public sealed class ExpeditionSkillGroup : OrvantaComponent
{
    public RichLabel Title;
    public HorizontalStackPanel Cells;
}
