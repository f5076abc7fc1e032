using Veyrand.Core.Realm;
using Xunit;

namespace Veyrand.Core.Tests.Realm;

public sealed class ReligionSharesTests
{
    [Theory]
    [InlineData(60, 40, 10, 70, 30)]
    [InlineData(50, 20, 10, 60, 10)]
    [InlineData(50, 45, 10, 60, 40)]
    [InlineData(95, 5, 10, 100, 0)]
    [InlineData(20, 50, -30, 0, 50)]
    [InlineData(100, 0, 5, 100, 0)]
    public void Believers_are_won_from_the_other_faiths(int catholics, int arians, int change, int catholicsAfter, int ariansAfter)
    {
        var province = new VeyrandReligionProvince();
        province.listReligionShares.Add(new("Catholic", catholics));
        province.listReligionShares.Add(new("Arianism", arians));

        province.ChangeAdoptionPoints("Catholic", change);

        Assert.Equal(
            (catholicsAfter, ariansAfter),
            (province.GetShareByReligionId("Catholic").AdoptionPoints, province.GetShareByReligionId("Arianism").AdoptionPoints));
    }
}
