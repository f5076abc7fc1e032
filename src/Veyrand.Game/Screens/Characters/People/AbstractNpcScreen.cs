using Veyrand.Core.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>A screen about one character, drawn anew each day.</summary>
public abstract class AbstractNpcScreen : AbstractPlayerScreen
{
    protected NpcDetailsArgs npcArgs;
    protected VeyrandNpc selectedNpc;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            npcArgs = args as NpcDetailsArgs;
            selectedNpc = GetNpcById(npcArgs?.NpcId);

            // Texts name people long after their death, when nobody keeps a page of them any more.
            Toast(selectedNpc == null ? GetString("npc_forgotten") : null);
        }

        ShowOrLeave(selectedNpc != null, UpdateUi, "NPC not found with id " + npcArgs?.NpcId);
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    /// <summary>Draws everything anew from the state of the world.</summary>
    public abstract void UpdateUi();
}
