/*
 * Prices a shop by how many of its level already stand, and spends a computer-run stadium's money
 * at those prices. After a home game BuildSomethingIfNeeded may add a shop, redo the menu, add a
 * decoration and extend the stadium. At the end of the season ReviewSeason either redraws the
 * strategies or tries an extension, then redoes the menu. New shops and decorations come from
 * DrawUnbuilt, whose callers take null to mean that nothing suits.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>The prices of shops and monuments, and how the computer spends a stadium's money.</summary>
public partial class StadiumEngine
{
    public List<StadiumShop> GetListStadiumShops(Stadium stadium) => StadiumData.ListShops.FindAll(shop => stadium.ListShops.Contains(shop.Id));

    public List<int> GetListAvailableFoodItems(Stadium stadium) => [.. GetListStadiumShops(stadium).SelectMany(shop => shop.ListUnlockedFoods)];

    public double GetShopPrice(Stadium stadium, StadiumShop shop) => GetPriceOfLevel(GetListStadiumShops(stadium), shop.Level);

    public double GetMonumentPrice(Stadium stadium) =>
        IdleGenerator.GetNextLevelPrice(StadiumData.MonumentGenerator, GetListStadiumShops(stadium).Count(shop => shop.IsDecoration));

    /// <summary>
    /// Half the price of the next shop at the level equal to the stadium's size, capped at the
    /// highest level in the catalogue so that a large stadium does not ask for a level that no shop
    /// has. A next shop at 1001 gives 500.5, cut to 500.
    /// </summary>
    public int GetShopExtraSpotPrice(Stadium stadium) =>
        (int)(0.5 * GetPriceOfLevel(GetListStadiumShops(stadium), Math.Min(stadium.Size, StadiumData.ListShops.Max(shop => shop.Level))));

    public bool BuyExtraSpot(Stadium stadium)
    {
        var price = GetShopExtraSpotPrice(stadium);
        // The stadium needs strictly more than the price: with exactly 500 it cannot buy a spot at
        // 500.
        if (stadium.Money <= price || stadium.UnlockedShopsSpots >= stadium.GetMaxUnlockableSpots())
        {
            return false;
        }

        stadium.UnlockExtraSpot();
        stadium.AddMoney(-price, isGameEarning: false);
        return true;
    }

    private static void ExtendIfRipe(Stadium stadium)
    {
        if (stadium.IsRipeForExtension())
        {
            stadium.BuildExtension();
        }
    }

    private int GetPriceOfLevel(List<StadiumShop> built, int level) =>
        IdleGenerator.GetNextLevelPrice(StadiumData.ListGenerators[level], built.Count(shop => !shop.IsDecoration && shop.Level == level));

    private void BuildSomethingIfNeeded(Stadium stadium)
    {
        if (SportsDice.RollsBelow(stadium.Strategy == Stadium.StadiumStrategy.BUILD_SHOPS ? 90 : 75))
        {
            AddNewShop(stadium, stadium.Money);
            ReorganizeStadiumMenu(stadium);
        }

        if (SportsDice.RollsBelow(stadium.Strategy == Stadium.StadiumStrategy.BUILD_DECORATIONS ? 30 : 10))
        {
            AddNewDecoration(stadium, stadium.Money);
        }

        ExtendIfRipe(stadium);
    }

    private void ReviewSeason(Stadium stadium)
    {
        if (stadium.GetAverageAttendance() < stadium.GetMaxAttendance() / 2)
        {
            stadium.InitStrategies();
        }
        else
        {
            ExtendIfRipe(stadium);
        }

        ReorganizeStadiumMenu(stadium);
    }

    private StadiumShop DrawUnbuilt(Stadium stadium, Predicate<StadiumShop> isWanted) =>
        StadiumData.ListShops.FindAll(shop => shop.SizeRequired <= stadium.Size && isWanted(shop) && !stadium.ListShops.Contains(shop.Id)).Sample();

    private void AddNewShop(Stadium stadium, double budget)
    {
        var built = GetListStadiumShops(stadium);
        var prices = StadiumData.ListGenerators.Select((_, level) => GetPriceOfLevel(built, level)).ToList();
        // An affordable candidate is needed before anything else is tried, so a stadium that can
        // pay for no unbuilt shop neither buys a spot nor extends here. With a candidate, a free
        // place is used first, then a new spot is bought, and an extension is tried only when no
        // more spots can be unlocked.
        if (DrawUnbuilt(stadium, shop => !shop.IsDecoration && prices[shop.Level] <= budget) is not { } candidate)
        {
            return;
        }

        if (built.Count(shop => !shop.IsDecoration) < stadium.GetMaxShopsCount())
        {
            stadium.buildShop(candidate, prices[candidate.Level]);
        }
        else if (stadium.UnlockedShopsSpots < stadium.GetMaxUnlockableSpots())
        {
            BuyExtraSpot(stadium);
        }
        else
        {
            ExtendIfRipe(stadium);
        }
    }

    private void AddNewDecoration(Stadium stadium, double budget)
    {
        var price = GetMonumentPrice(stadium);
        if (budget >= price && DrawUnbuilt(stadium, shop => shop.IsDecoration) is { } decoration)
        {
            stadium.buildShop(decoration, price);
        }
    }

    private void ReorganizeStadiumMenu(Stadium stadium)
    {
        // Ranks foods by id, highest first. A food sold by two shops stays in twice: lists 7, 9
        // and 9, 12 give 12, 9, 9, 7, which the shuffle then mixes.
        var finest = GetListAvailableFoodItems(stadium).OrderDescending().Take(10).ToList();
        finest.Shuffle();
        stadium.ReorganizeMenu(finest);
    }
}
