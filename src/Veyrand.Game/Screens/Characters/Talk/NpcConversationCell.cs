using Veyrand.Core.Characters;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>What somebody says, beside his portrait: the player's at the right, everybody else's at the left.</summary>
public sealed class NpcConversationCell : OrvantaComponent
{
    public AvatarView AvatarView;
    public AvatarView PlayerAvatarView;
    public RichLabel MessageAuthor;
    public RichLabel MessageText;

    public void SetAuthor(VeyrandNpc npc)
    {
        AvatarView.Widget.Visible = !npc.IsPlayer;
        PlayerAvatarView.Widget.Visible = npc.IsPlayer;
        (npc.IsPlayer ? PlayerAvatarView : AvatarView).SetNpc(npc);
    }
}
