/*
 * Ties a prisoner to his jailor by their ids, not by the characters themselves.
 */
using Veyrand.Core.Characters;

namespace Veyrand.Core.Intrigue;

/// <summary>A prisoner, with the one who holds him and since when.</summary>
public class VeyrandPrisonNpcData
{
    public string ImprisonedNpcId { get; set; }

    public string JailorNpcId { get; set; }

    /// <summary>
    /// Counted in days of the world, not of the year, so that the time served can be had by
    /// subtraction.
    /// </summary>
    public int JailingStartDay { get; set; }

    public VeyrandPrisonNpcData()
    {
    }

    public VeyrandPrisonNpcData(string imprisonedNpcId, string jailorNpcId, int jailingStartDay)
    {
        ImprisonedNpcId = imprisonedNpcId;
        JailorNpcId = jailorNpcId;
        JailingStartDay = jailingStartDay;
    }

    public void ChangeJailor(VeyrandNpc heirNpc) => JailorNpcId = heirNpc.Id;
}
