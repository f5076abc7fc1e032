using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    private const int AdultsForOneMonthlyDeath = 500;

    /// <summary>
    /// About two adults in a hundred die of a fever each year. Without it nearly everybody would live past sixty, the
    /// children of the first day would rule for forty years, and the realm would fill up. The player only dies of what he can see coming.
    /// </summary>
    private void SpreadSickness()
    {
        for (var i = 0; i < listNpcs.Count; i++)
        {
            var npc = listNpcs[i];
            if (npc.IsOfAge && !npc.IsDead && !npc.IsPlayer && RandomExtension.RollDie(AdultsForOneMonthlyDeath) == 1)
            {
                npc.CauseDeath(VeyrandNpc.HealthDecreaseCause.Age);
            }
        }
    }
}
