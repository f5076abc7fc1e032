using Veyrand.Core.Characters;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A small face of somebody in a contest; those who were sent home have faded.</summary>
public sealed class TavernFaceCell : OrvantaComponent
{
    public AvatarView AvatarView;

    public void SetContestant(VeyrandNpc npc, bool isOut)
    {
        AvatarView.SetNpc(npc);
        Widget.Opacity = isOut ? 0.3f : 1f;
        Widget.Tooltip = RichText.Escape(npc.GetDisplayName());
    }
}
