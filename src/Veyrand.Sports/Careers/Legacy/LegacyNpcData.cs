using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>The athlete's partner and children.</summary>
[Stored]
public class LegacyNpcData
{
    public LegacyNpc CurrentPartnerNpc;
    public List<LegacyChildNpc> ListChildren = [];
}
