using Veyrand.Core;
using Xunit;

namespace Veyrand.Tests;

/// <summary>Counts what the realm's rules and catalogues do to a world that nobody plays, and holds it to its bounds.</summary>
internal sealed class RealmFigures(VeyrandWorld world)
{
    private readonly HashSet<string> revolted = [];
    private double buildings;

    public void CountRevolts() =>
        revolted.UnionWith(world.GetAllProvinces().SelectMany(province => province.ListCounties).Where(county => county.IsRevolt).Select(county => county.Id));

    public void CloseDecade(int year)
    {
        var counties = world.GetAllProvinces().SelectMany(province => province.ListCounties).ToList();
        Assert.InRange(100.0 * revolted.Count / counties.Count, 1, 15);
        revolted.Clear();

        var built = counties.Average(county => county.LevelEconomy + county.LevelDefense + county.LevelArmy + county.LevelCulture + county.LevelGuildHall);
        Assert.True(built > buildings, $"lords built nothing in the decade before year {year}");
        buildings = built;

        var gold = VeyrandCharacterEngine.Instance.GetNpcs()
            .Where(npc => !npc.IsDead && !npc.IsPlayer && npc.HasAnyRulingTitle())
            .Select(npc => npc.Gold)
            .Order()
            .ToList();
        Assert.InRange(gold[gold.Count / 2], 1, 2000);

        var kingdoms = world.GetListCurrentKingdoms();
        Assert.InRange(kingdoms.Count, 18, 45);
        Assert.All(kingdoms, kingdom => Assert.InRange(world.GetKingdomSize(kingdom.Id), 1, 30));
        Assert.All(kingdoms, kingdom => Assert.Equal(0, kingdom.CurrentEra));
    }
}
