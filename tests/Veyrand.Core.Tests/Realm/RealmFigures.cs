using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Realm;

/// <summary>Counts what the realm's rules and catalogues do to a world that nobody plays, and holds it to its bounds.</summary>
internal sealed class RealmFigures : IDisposable
{
    private readonly VeyrandWorld world;
    private readonly HashSet<string> revolted = [];
    private double buildings;
    private bool hasRaisedTaxes;
    private bool hasBorrowed;

    public RealmFigures(TestGame game)
    {
        world = game.World;
        VeyrandEconomicEngine.Instance.RevoltFaced += NoteRevolt;
    }

    public void Dispose() => VeyrandEconomicEngine.Instance.RevoltFaced -= NoteRevolt;

    public void CloseDay()
    {
        foreach (var county in world.GetAllProvinces().SelectMany(province => province.ListCounties))
        {
            hasRaisedTaxes |= county.TaxLevel > VeyrandCounty.TaxLevels.Low;
            if (county.IsRevolt)
            {
                NoteRevolt(county);
            }
        }

        hasBorrowed = hasBorrowed || world.ListKingdoms.Exists(kingdom => kingdom.HasLoans());
    }

    public void CloseDecade(int year)
    {
        var counties = world.GetAllProvinces().SelectMany(province => province.ListCounties).ToList();
        Assert.InRange(100.0 * revolted.Count / counties.Count, 2, 10);
        revolted.Clear();
        Assert.True(hasRaisedTaxes && hasBorrowed, $"no lord has raised a tax, or none has borrowed, by year {year}");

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

    private void NoteRevolt(VeyrandCounty county) => revolted.Add(county.Id);
}
