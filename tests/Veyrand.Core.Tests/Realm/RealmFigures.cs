using Veyrand.Core.Realm;
using Xunit;

namespace Veyrand.Core.Tests.Realm;

/// <summary>Watches that a world which nobody plays goes on living: people revolt, lords tax and build, kingdoms last.</summary>
internal sealed class RealmFigures(VeyrandWorld world)
{
    private double buildings;
    private bool hasRevolted;
    private bool hasRaisedTaxes;

    public void CloseDay()
    {
        foreach (var county in world.GetAllProvinces().SelectMany(province => province.ListCounties))
        {
            hasRaisedTaxes |= county.TaxLevel > VeyrandCounty.TaxLevels.Low;
            hasRevolted |= county.IsRevolt;
        }
    }

    public void CloseDecade(int year)
    {
        var counties = world.GetAllProvinces().SelectMany(province => province.ListCounties).ToList();
        Assert.True(hasRevolted && hasRaisedTaxes, $"no county has revolted, or no lord has raised a tax, by year {year}");
        var built = counties.Average(county => county.LevelEconomy + county.LevelDefense + county.LevelArmy + county.LevelCulture + county.LevelGuildHall);
        Assert.True(built > buildings, $"lords built nothing in the decade before year {year}");
        buildings = built;

        var kingdoms = world.GetListCurrentKingdoms();
        Assert.True(kingdoms.Count > 1);
        Assert.All(kingdoms, kingdom => Assert.True(world.GetKingdomSize(kingdom.Id) > 0));
        Assert.All(kingdoms, kingdom => Assert.Equal(0, kingdom.CurrentEra));
    }
}
