/*
 * Holds the catalogue values that MyUniversityData reads to offer a building, charge for it and
 * roll for its bonus.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>A facility of the coach's university, which pays a small bonus every year.</summary>
public class MyUniversityBuilding
{
    public string Id = RandomExtension.GenerateShortId();
    [MustBeSet]
    public string Name;
    /// <summary>
    /// Reputation pays at most once, when built; None pays nothing. The other types are rolled
    /// again at each yearly budget.
    /// </summary>
    public BonusType Type;
    [MustBeSet]
    public string Description;
    [MustBeSet]
    public int Price;
    [MustBeSet, Percent]
    public int ProbabilityToGenerateBonus = 100;
    public int Bonus;
    public bool HasConditions;
    [RefersTo(typeof(MyUniversityBuilding))]
    public string RequiredBuildingId;
    /// <summary>
    /// Zero or less means no limit.
    /// </summary>
    public int MaxRanking = -1;

    public enum BonusType
    {
        None = 0,
        Marketing = 1,
        Hiring = 2,
        Training = 3,
        Facilities = 4,
        Reputation = 5,
    }
}
