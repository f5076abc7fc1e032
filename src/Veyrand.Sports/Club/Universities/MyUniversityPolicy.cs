/*
 * Holds the catalogue values of a policy; MyUniversityData tests its conditions, rolls against
 * ProbabilityToWork and adds RewardValue to the budget line or reputation that Type selects.
 * FireCoach skips the roll and the reward.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>A decision that the coach may take for one year at his university.</summary>
public class MyUniversityPolicy
{
    public string Id = RandomExtension.GenerateShortId();
    [MustBeSet]
    public string Name;
    public PolicyType Type;
    [MustBeSet]
    public string Description;
    public int Price;
    [MustBeSet, Percent]
    public int ProbabilityToWork = 50;
    public int RewardValue;
    public bool HasConditions;
    /// <summary>
    /// This and the three limits below start at values that mean no limit.
    /// </summary>
    public int MinRanking = 20;
    public int MaxRanking = -1;
    public int MinReputation = 10;
    public int MaxReputation = -1;

    public enum PolicyType
    {
        BetMarketing = 0,
        BetHiring = 1,
        BetTraining = 2,
        BetFacilities = 3,
        FireCoach = 4,
        CoachReputation = 5,
    }
}
