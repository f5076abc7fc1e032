using Veyrand.Core;

namespace Veyrand.Game;

/// <summary>For whom a partner is proposed.</summary>
public class NpcMatchmakingArgs : INavigationArgs
{
    public NpcMatchmakingArgs(VeyrandNpc playerProposedNpc) => PlayerProposedNpc = playerProposedNpc;

    public VeyrandNpc PlayerProposedNpc { get; set; }
}
