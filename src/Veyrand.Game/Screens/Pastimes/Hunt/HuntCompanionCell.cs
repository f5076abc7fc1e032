using Veyrand.Core.Characters;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A place in the hunting party, and who has it.</summary>
public sealed class HuntCompanionCell : OrvantaComponent
{
    public Button CellButton;
    public AvatarView Avatar;
    public RichLabel RoleLabel;
    public RichLabel NameLabel;

    public void SetNpc(VeyrandNpc npc, string role, string hint)
    {
        RoleLabel.Text = role;
        CellButton.Tooltip = hint;
        if (npc == null)
        {
            Avatar.SetGenericAvatar();
            NameLabel.Text = GetString("hunt_entourage_nobody");
        }
        else
        {
            Avatar.SetNpc(npc);
            NameLabel.Text = npc.GetDisplayName();
        }
    }
}
