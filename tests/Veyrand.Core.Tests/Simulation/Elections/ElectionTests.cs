using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Simulation;

public sealed class ElectionTests
{
    [Theory]
    [InlineData(ElectionEffect.EffectIntensity.Weak, true, 50, 52)]
    [InlineData(ElectionEffect.EffectIntensity.Medium, false, 50, 45)]
    [InlineData(ElectionEffect.EffectIntensity.Strong, true, 95, 100)]
    [InlineData(ElectionEffect.EffectIntensity.Strong, false, 5, 0)]
    public void A_decision_moves_once_whom_it_concerns_and_nobody_else(ElectionEffect.EffectIntensity intensity, bool isIncrease, int before, int after)
    {
        using var game = TestGame.WithoutWorld();
        var people = ElectionEngine.GeneratePopulation();
        people.ForEach(sample => sample.LikeLevel = before);
        var effect = new ElectionEffect
        {
            Intensity = intensity,
            IsIncrease = isIncrease,
            ImpactedAgeCategory = PopulationSample.AgeCategory.Teen,
            ListQueryTags = [PopulationSample.PopulationTags.IsStudying],
        };

        ElectionEngine.ApplyDecision(new ElectionDecision { ListEffects = [effect] });

        var byConcern = people.ToLookup(
            sample => sample.Age == PopulationSample.AgeCategory.Teen || sample.ListTags.Contains(PopulationSample.PopulationTags.IsStudying),
            sample => sample.LikeLevel);
        Assert.Equal([after], byConcern[true].Distinct());
        Assert.Equal([before], byConcern[false].Distinct());
    }
}
