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
    public Picture Mood;

    public void SetAuthor(VeyrandNpc npc)
    {
        AvatarView.Widget.Visible = !npc.IsPlayer;
        PlayerAvatarView.Widget.Visible = npc.IsPlayer;
        (npc.IsPlayer ? PlayerAvatarView : AvatarView).SetNpc(npc);
    }

    /// <summary>Shows by a face how the speaker took what was said before.</summary>
    public void SetMood(bool isPleased, string hint)
    {
        Mood.Sprite = isPleased ? "opinion-like" : "opinion-dislike";
        Mood.Tooltip = hint;
        Mood.Visible = true;
    }
}
