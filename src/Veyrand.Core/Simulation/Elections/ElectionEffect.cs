/*
 * Turns one effect of a decision into a change of a sample's opinion: Apply asks Concerns whether
 * a criterion fits, then hands a signed bonus to ChangeLikeLevel.
 */
namespace Veyrand.Core.Simulation;

/// <summary>How a decision moves the opinion of one part of the people.</summary>
public class ElectionEffect
{
    public bool IsIncrease;
    public EffectIntensity Intensity = EffectIntensity.Medium;
    /// <summary>
    /// None, the default, switches this criterion off, as it does for the four below.
    /// </summary>
    public PopulationSample.Party ImpactedParty;
    public PopulationSample.AgeCategory ImpactedAgeCategory;
    public PopulationSample.EducationLevel ImpactedEducationLevel;
    public PopulationSample.EconomicLevel ImpactedEconomicLevel;
    public PopulationSample.PlaceOfWork ImpactedPlaceOfWork;
    public List<PopulationSample.PopulationTags> ListQueryTags = [];

    public enum EffectIntensity
    {
        Weak = 0,
        Medium = 1,
        Strong = 2,
    }

    /// <summary>Moves the opinion of the sample when the decision concerns it.</summary>
    public void Apply(PopulationSample sample)
    {
        if (!Concerns(sample))
        {
            return;
        }

        // A decrease takes the same amount with its sign turned: Strong with IsIncrease false
        // gives -10, so an opinion of 50 falls to 40.
        var bonus = Intensity switch
        {
            EffectIntensity.Weak => 2,
            EffectIntensity.Medium => 5,
            _ => 10,
        };
        sample.ChangeLikeLevel(IsIncrease ? bonus : -bonus);
    }

    /// <summary>
    /// One match is enough, and several don't add up. An effect without criteria or tags concerns
    /// nobody, since the None checks keep two unset values from counting as equal.
    /// </summary>
    private bool Concerns(PopulationSample sample) =>
        (ImpactedParty != PopulationSample.Party.None && ImpactedParty == sample.CurrentParty) ||
        (ImpactedAgeCategory != PopulationSample.AgeCategory.None && ImpactedAgeCategory == sample.Age) ||
        (ImpactedEducationLevel != PopulationSample.EducationLevel.None && ImpactedEducationLevel == sample.Education) ||
        (ImpactedEconomicLevel != PopulationSample.EconomicLevel.None && ImpactedEconomicLevel == sample.IncomeLevel) ||
        (ImpactedPlaceOfWork != PopulationSample.PlaceOfWork.None && ImpactedPlaceOfWork == sample.Work) ||
        ListQueryTags.Exists(sample.ListTags.Contains);
}
