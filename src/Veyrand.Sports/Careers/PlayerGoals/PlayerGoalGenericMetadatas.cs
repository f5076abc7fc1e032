using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>What the levels of a favourite player cost, in any sport.</summary>
[Catalogue("player-goals")]
public class PlayerGoalGenericMetadatas
{
    [MustBeSet]
    public int[] TrainingPointsRequiredForLevelUp = [];

    [MustBeSet]
    public int MaxLevel;

    public int ResetGoalPrice;
    public int DiscountCoachProfilePerPoint;
}
