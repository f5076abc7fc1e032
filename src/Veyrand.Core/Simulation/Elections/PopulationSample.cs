/*
 * Holds the traits that ElectionEffect compares with its criteria, and the opinion that
 * ChangeLikeLevel moves when one of them fits.
 */
namespace Veyrand.Core.Simulation;

/// <summary>One voice of the people: who it is and how much it likes the government.</summary>
public class PopulationSample
{
    public Party CurrentParty;
    public AgeCategory Age;
    public EducationLevel Education;
    public PlaceOfWork Work;
    public EconomicLevel IncomeLevel;
    public List<PopulationTags> ListTags = [];
    /// <summary>
    /// A direct write isn't clamped; the range of 0 to 100 is kept by ChangeLikeLevel alone.
    /// </summary>
    public int LikeLevel = 50;

    public enum Party
    {
        /// <summary>
        /// Zero, so a field that was not set has this value, and ElectionEffect doesn't match on
        /// it. The other enums with a None follow the same rule.
        /// </summary>
        None = 0,
        Republican = 1,
        Democrat = 2,
        Other = 3,
    }

    public enum AgeCategory
    {
        None = 0,
        Teen = 1,
        YoungAdult = 2,
        Adult = 3,
        Senior = 4,
        Elder = 5,
    }

    public enum EducationLevel
    {
        None = 0,
        NotEducated = 1,
        MiddleSchool = 2,
        HighSchool = 3,
        College = 4,
        Graduate = 5,
        Doctorate = 6,
    }

    public enum PlaceOfWork
    {
        None = 0,
        SmallBusiness = 1,
        MediumBusiness = 2,
        LargeCorporation = 3,
        Entrepreneur = 4,
    }

    public enum EconomicLevel
    {
        None = 0,
        Poor = 1,
        LowIncome = 2,
        MiddleClass = 3,
        HighIncome = 4,
        Rich = 5,
        VeryRich = 6,
    }

    public enum PopulationTags
    {
        /// <summary>
        /// Tags have no None: they are kept in lists, where absence says it, so zero is a real tag
        /// here.
        /// </summary>
        IsStudying = 0,
        IsUsingCar = 1,
        IsUsingPublicTransports = 2,
        IsEnvironmentalist = 3,
    }

    public enum PlaceOfLiving
    {
        None = 0,
        Countryside = 1,
        Suburb = 2,
        City = 3,
    }

    public enum Demographic
    {
        None = 0,
        White = 1,
        Black = 2,
        Hispanic = 3,
        Asian = 4,
        Other = 5,
    }

    /// <summary>
    /// What goes over the edge is lost: 97 + 5 gives 100, and a following -5 leads to 95, not back
    /// to 92 + 5.
    /// </summary>
    public void ChangeLikeLevel(int bonus) => LikeLevel = Math.Clamp(LikeLevel + bonus, 0, 100);
}
