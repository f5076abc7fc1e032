/*
 * Pins down the ages and factors at which VeyrandNpcTraitEngine names a trait, and the order in
 * which it lists several.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Characters;

public sealed class TraitTests
{
    /// <summary>
    /// Two pairs of rows stand around a limit: age 7 shows nothing where 8 does, and a temper of 25
    /// is Romantic where 26 is not.
    /// </summary>
    [Theory]
    [InlineData(7, 90, 90, true, "")]
    [InlineData(8, 90, 90, true, "Aggressive")]
    [InlineData(16, 40, 90, true, "Greedy Traitor")]
    [InlineData(30, 25, 50, false, "Romantic")]
    [InlineData(30, 26, 50, false, "")]
    public void Traits_come_with_age_and_the_first_of_a_kind_hides_the_others(int age, int temper, int greed, bool isTraitor, string traits)
    {
        using var realm = new SmallRealm();
        var npc = realm.DukeOf(realm.North);
        (npc.Age, npc.AggressivenessFactor, npc.GreedynessFactor, npc.HasTraitTraitor) = (age, temper, greed, isTraitor);
        // Held at 2 in each row, so that only the row's own values differ between cases.
        npc.AttributeDiplomacy = npc.AttributeLearning = 2;

        Assert.Equal(traits, string.Join(' ', VeyrandNpcTraitEngine.Instance.GetListNpcTraits(npc).Select(trait => trait.Type)));
    }
}
