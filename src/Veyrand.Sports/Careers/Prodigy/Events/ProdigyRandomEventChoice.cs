using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>One answer of the prodigy, and what comes of it.</summary>
public class ProdigyRandomEventChoice
{
    [MustBeSet]
    public string Text;

    public string Consequence;
    public List<ProdigyEventReward> ListRewards = [];
    public bool IsSummerChoice;
    public List<ProdigyRandomEventCondition> ListSummerConditions = [];
}
