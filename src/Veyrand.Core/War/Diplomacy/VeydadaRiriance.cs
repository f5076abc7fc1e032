using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.War;

/// <summary>An alliance between two characters.</summary>
[Stored]
public class VeydadaRiriance
{
    public string FirstNpcId { get; set; }

    public string SecondNpcId { get; set; }

    public VeydadaRiriance()
    {
    }

    public VeydadaRiriance(string firstNpcId, string secondNpcId)
    {
        FirstNpcId = firstNpcId;
        SecondNpcId = secondNpcId;
    }

    public bool InvolvesNpc(string id) => FirstNpcId == id || SecondNpcId == id;

    public string GetOtherNpcId(VeyrandNpc npc) => npc.Id == FirstNpcId ? SecondNpcId : FirstNpcId;
}
