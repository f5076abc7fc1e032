/*
 * Keeps one population in a static list shared by all callers. The first call of
 * GeneratePopulation fills it through GenerateSample; ApplyDecision then runs each effect of a
 * decision over every sample and changes opinions in place.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>Dormant, no game starts it: a sampled people whose opinion of the government moves with its decisions.</summary>
public static class ElectionEngine
{
    private const int SampleCount = 100;

    private static List<PopulationSample> population;

    public static List<PopulationSample> GeneratePopulation() =>
        population ??= Enumerable.Range(0, SampleCount).Select(_ => GenerateSample()).ToList();

    public static void ApplyDecision(ElectionDecision decision)
    {
        // Effects run in list order, and the clamping of opinions makes that order matter: from
        // 98, +5 then -5 ends at 95, but -5 then +5 ends at 98.
        foreach (var effect in decision.ListEffects)
        {
            GeneratePopulation().ForEach(effect.Apply);
        }
    }

    private static PopulationSample GenerateSample()
    {
        var sample = new PopulationSample
        {
            Age = (PopulationSample.AgeCategory)RandomExtension.NextInt(0, 4),
            Education = (PopulationSample.EducationLevel)RandomExtension.NextInt(0, 5),
            CurrentParty = (PopulationSample.Party)RandomExtension.NextInt(1, 2),
            IncomeLevel = (PopulationSample.EconomicLevel)RandomExtension.NextInt(1, 5),
            LikeLevel = RandomExtension.RollGaussianD100(),
        };
        // A sample gets exactly one of the two travel tags; a roll below 90 means the car.
        sample.ListTags.Add(RandomExtension.RollD100() < 90
            ? PopulationSample.PopulationTags.IsUsingCar
            : PopulationSample.PopulationTags.IsUsingPublicTransports);
        if (RandomExtension.GetRandomBool())
        {
            sample.ListTags.Add(PopulationSample.PopulationTags.IsStudying);
        }

        return sample;
    }
}
