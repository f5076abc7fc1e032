using Veyrand.Core.Characters;

namespace Veyrand.Core.Pastimes;

/// <summary>Somebody from out of town who takes part in a contest and is never seen again.</summary>
public static class TavernStranger
{
    public static VeyrandNpc Create()
    {
        var npc = new VeyrandNpc();
        npc.Init(VeyrandNpc.Culture.Germanic, true, false);
        return npc;
    }
}
