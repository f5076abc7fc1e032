using Veyrand.Core.Characters;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Intrigue;

/// <summary>A prisoner behind bars, and how long already.</summary>
public sealed class PrisonCell : OrvantaComponent
{
    private const int DaysInYear = 365;

    public Button CellButton;
    public AvatarView AvatarView;
    public RichLabel NameLabel;
    public RichLabel ImprisonedByLabel;

    public void SetPrisoner(VeyrandNpc npc, int daysInPrison)
    {
        AvatarView.SetNpc(npc);
        NameLabel.Text = npc.GetDisplayName();
        ImprisonedByLabel.Text = daysInPrison == 0 ? GetString("prison_duration_today")
            : daysInPrison < 2 * DaysInYear ? GetString("prison_duration_formatter", daysInPrison)
            : GetString("prison_duration_formatter_years", daysInPrison / DaysInYear);
    }
}
