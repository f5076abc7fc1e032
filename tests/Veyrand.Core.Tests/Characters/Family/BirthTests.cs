/*
 * Lets one married couple in a small realm try for a child in a thousand successive weeks and
 * checks that the number of conceptions lies within the bounds of the case, which depend on the
 * children they have, the wife's age and whether the husband is the player.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Characters;

public sealed class BirthTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    /// <summary>In how many of a thousand weeks a couple with so many children expects another one.</summary>
    [Theory]
    [InlineData(true, 0, 40, 40, 80)]
    [InlineData(true, 5, 40, 10, 35)]
    [InlineData(true, 6, 40, 0, 0)]
    [InlineData(true, 0, 41, 0, 0)]
    [InlineData(false, 0, 40, 75, 125)]
    [InlineData(false, 4, 40, 15, 45)]
    [InlineData(false, 5, 40, 0, 0)]
    public void Hope_of_a_child_fades_with_each_one_and_ends_with_age_or_a_full_house(bool isPlayer, int children, int wifesAge, int least, int most)
    {
        var king = realm.KingOf(realm.North);
        var wife = realm.AddCourtier(king);
        (king.IsPlayer, king.ChildrenCount, king.SpouseId) = (isPlayer, children, wife.Id);
        (wife.Gender, wife.Age, wife.SpouseId) = (Npc.GENDER_FEMALE, wifesAge, king.Id);
        var conceptions = 0;
        for (var week = 1; week <= 1000; week++)
        {
            SmallRealm.Characters.NpcTriesToHaveChild(king, 7 * week, isActiveTry: false);
            conceptions += wife.IsExpectingChild ? 1 : 0;
            // Each week has to begin without a pregnancy, or one conception would be counted again
            // in the weeks after it.
            wife.EndPregancy();
        }

        Assert.InRange(conceptions, least, most);
    }
}
