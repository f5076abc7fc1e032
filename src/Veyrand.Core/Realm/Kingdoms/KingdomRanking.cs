using Veyrand.Core.Characters;
using Veyrand.Core.War;

namespace Veyrand.Core.Realm;

/// <summary>
/// In which third of all kingdoms one stands, 0 for the first. Those with the same score, as all have in the first months, are told
/// apart by the men and the gold that they can raise.
/// </summary>
public static class KingdomRanking
{
    private const int Thirds = 3;

    public static int GetArmyThird(VeyrandWorld world, VeyrandKingdom kingdom) =>
        GetThird(world, kingdom, other => other.MilitaryScore, other => CountMen(world, other));

    /// <summary>By the men alone who would march today: a score also remembers wars long over.</summary>
    public static int GetStrengthThird(VeyrandWorld world, VeyrandKingdom kingdom) => GetThird(world, kingdom, other => CountMen(world, other), _ => 0);

    public static int GetWealthThird(VeyrandWorld world, VeyrandKingdom kingdom) =>
        GetThird(world, kingdom, other => other.EconomicScore, other => SumCounties(world, other, county => county.GetWeeklyIncome()));

    private static int CountMen(VeyrandWorld world, VeyrandKingdom kingdom)
    {
        var king = VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id);
        return SumCounties(world, kingdom, county => county.GetPotentialArmySize() + 1)
            + (king == null ? 0 : VeyrandZizedEngine.Instance.GetKingdomArmySize(king, kingdom.Id));
    }

    private static int SumCounties(VeyrandWorld world, VeyrandKingdom kingdom, Func<VeyrandCounty, int> getPossession) =>
        world.ReadProvinces(kingdom.Id).Sum(province => province.ListCounties.Sum(getPossession));

    private static int GetThird(VeyrandWorld world, VeyrandKingdom kingdom, Func<VeyrandKingdom, double> getScore, Func<VeyrandKingdom, int> getPossession)
    {
        var kingdoms = world.GetListCurrentKingdoms();
        var rank = kingdoms
            .OrderByDescending(getScore)
            .ThenByDescending(getPossession)
            .ToList()
            .IndexOf(kingdom);
        return rank < 0 ? Thirds - 1 : Math.Min(Thirds - 1, rank / Math.Max(1, kingdoms.Count / Thirds));
    }
}
