namespace Veyrand.Core.Realm;

/// <summary>
/// In which third of all kingdoms one stands, 0 for the first. Those with the same score, as all have in the first months, are told
/// apart by the men and the gold that they can raise.
/// </summary>
public static class KingdomRanking
{
    private const int Thirds = 3;

    public static int GetArmyThird(VeyrandWorld world, VeyrandKingdom kingdom) =>
        GetThird(world, kingdom, other => other.MilitaryScore, county => county.GetPotentialArmySize() + 1);

    public static int GetWealthThird(VeyrandWorld world, VeyrandKingdom kingdom) =>
        GetThird(world, kingdom, other => other.EconomicScore, county => county.GetWeeklyIncome());

    private static int GetThird(VeyrandWorld world, VeyrandKingdom kingdom, Func<VeyrandKingdom, double> getScore, Func<VeyrandCounty, int> getPossession)
    {
        var kingdoms = world.GetListCurrentKingdoms();
        var rank = kingdoms
            .OrderByDescending(getScore)
            .ThenByDescending(other => world.ReadProvinces(other.Id).Sum(province => province.ListCounties.Sum(getPossession)))
            .ToList()
            .IndexOf(kingdom);
        return rank < 0 ? Thirds - 1 : Math.Min(Thirds - 1, rank / Math.Max(1, kingdoms.Count / Thirds));
    }
}
