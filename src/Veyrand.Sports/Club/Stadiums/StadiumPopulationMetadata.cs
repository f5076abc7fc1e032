/*
 * Describes one group of stadium visitors through catalogue values and measures how far a stadium
 * meets its needs for food, souvenir shops and decorations. StadiumEngine supplies the food points
 * and the list of shops. Shops are counted by type, and the three figures go through one shared
 * percentage formula in which the need grows with the stadium's size.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>A group of visitors and what it wants of a stadium.</summary>
public class StadiumPopulationMetadata
{
    public const int POPULATION_TOURIST_ID = 0;

    public int Id;
    public string Name;
    public string Description;
    [MustBeSet]
    public int ShopNeedsPerLevel;
    [MustBeSet]
    public int MonumentsNeedsPerLevel;
    public int DaysBeforeEventNeedLapses;
    public int EventNeedDecreasePerDay;
    [MustBeSet]
    public int FoodNeedPerLevel = 5;
    public bool CanHaveTheirOwnFoodTrend;
    public float DefaultFoodFactor = 1;
    public float FoodTrendTrendyFactor = 1.5f;
    public float FoodTrendUntrendyFactor = 0.5f;
    public float FoodLassitudeFactor = 0.2f;
    public bool RequireAChef;
    [MustBeSet]
    public List<string> ListMessagesMissingChef = [];
    [MustBeSet]
    public List<string> ListMessagesFoodMissing = [];
    [MustBeSet]
    public List<string> ListMessagesMemorabiliaMissing = [];
    [MustBeSet]
    public List<string> ListMessagesMonumentsMissing = [];
    [MustBeSet]
    public List<string> ListMessagesEventsMissing = [];
    [MustBeSet]
    public List<string> ListMessagesAllNeedsFilled = [];

    public int GetFoodNeedLevel(Stadium stadium) => GetLevel(stadium, StadiumEngine.GetInstance().GetTouristFoodPoints(stadium), FoodNeedPerLevel);

    public int GetShopNeedLevel(Stadium stadium) => GetLevel(stadium, Count(stadium, StadiumShop.ShopType.TYPE_MEMORABILIA), ShopNeedsPerLevel);

    public int GetMonumentsNeedLevel(Stadium stadium) => GetLevel(stadium, Count(stadium, StadiumShop.ShopType.TYPE_DECORATIONS), MonumentsNeedsPerLevel);

    private static int Count(Stadium stadium, StadiumShop.ShopType type) =>
        StadiumEngine.GetInstance().GetListStadiumShops(stadium).Count(shop => shop.Type == type);

    /// <summary>
    /// The result is a percentage with its fraction cut off, and it can exceed 100. The need is
    /// multiplied by Size + 1, so size 0 still asks for one full share. With 3 shops, 2 wanted per
    /// level and size 1, it is 3 / (2 * 2) * 100 = 75.
    /// </summary>
    private static int GetLevel(Stadium stadium, int count, int wantedPerSize) => (int)((float)count / (wantedPerSize * (stadium.Size + 1)) * 100f);
}
