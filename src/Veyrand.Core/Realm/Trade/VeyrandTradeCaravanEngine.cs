using Veyrand.Core.Characters;

namespace Veyrand.Core.Realm;

/// <summary>What it costs to hire a merchant for the caravan.</summary>
public static class VeyrandTradeCaravanEngine
{
    public static int GetMerchantHiringPrice(VeyrandNpc npc) => ((npc.AttributeWar + npc.AttributeEconomy) * 25) + (npc.AttributeLearning * 10);
}
