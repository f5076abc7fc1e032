/*
 * Carries the person to be matched into the matchmaking screen, which reads it when entered
 * forwards, not on return.
 */
using Veyrand.Core.Characters;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>For whom a partner is proposed.</summary>
public class NpcMatchmakingArgs : INavigationArgs
{
    public NpcMatchmakingArgs(VeyrandNpc playerProposedNpc) => PlayerProposedNpc = playerProposedNpc;

    public VeyrandNpc PlayerProposedNpc { get; set; }
}
