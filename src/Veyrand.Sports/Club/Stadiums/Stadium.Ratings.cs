/*
 * Collects what the stadium earns in visitors, food, shopping, museum and jersey sales over a
 * season, and turns it into comparable values. The Add methods only raise running totals or lists,
 * which OnSeasonEnded clears for the most part, so ratings must be read before that call.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;

namespace Veyrand.Sports.Club;

/// <summary>The season's figures, by which the stadium awards are given.</summary>
public partial class Stadium
{
    public void AddAttendance(int totalAttendance) => ListSeasonAttendances.Add(totalAttendance);

    public void AddTicketHolders(int count) => SeasonTicketHolders += count;

    /// <summary>
    /// Average fails on an empty list, hence the test. The result is cut, not rounded: 20,000 and
    /// 20,001 give 20,000.
    /// </summary>
    public int GetAverageAttendance() => ListSeasonAttendances.Count == 0 ? 0 : (int)ListSeasonAttendances.Average();

    /// <summary>
    /// Runs from 20,000 at Size 0 to 60,000 at Size 4, and stays there for anything larger.
    /// </summary>
    public int GetMaxAttendance() => 20_000 + 10_000 * Math.Min(Size, MAX_SIZE);

    public void AddFoodFanPoints(int points) => FoodFansPoints += points;

    public void AddFoodFamilyPoints(int points) => FoodFamilyPoints += points;

    public int GetFoodRating(StadiumData stadiumData = null) => FoodFansPoints;

    public double GetFamilyValue() => FoodFamilyPoints;

    public int GetOverallTouristsValue() => TouristsValuePoints;

    /// <summary>
    /// A shop at level 0 still counts 1, so owned shops at levels 0 and 2 give 1 + 3 = 4.
    /// </summary>
    public int GetShoppingRating(StadiumData stadiumData) =>
        stadiumData.ListShops.Where(shop => shop.Type == StadiumShop.ShopType.TYPE_MEMORABILIA && ListShops.Contains(shop.Id)).Sum(shop => shop.Level + 1);

    /// <summary>The rival stadiums have no museum: theirs is drawn anew each time.</summary>
    public int GetMuseumValue(bool isCoachTeam) =>
        isCoachTeam ? ExpeditionEngine.GetInstance().GetMuseumAttractiveness() : RandomExtension.RollDie(5) * (Size + 1);

    public void AddAward(int award) => ListAwards.Add(award);

    public int GetAwardsCount(int award) => ListAwards.Count(won => won == award);

    public void AddGenericJerseySales(int count) => JerseySalesGeneric += count;

    /// <summary>
    /// A player without sales so far starts from 0.
    /// </summary>
    public void AddPlayerJerseySales(string playerId, int count) =>
        mapPlayerIdAndJerseySales[playerId] = mapPlayerIdAndJerseySales.GetValueOrDefault(playerId) + count;

    /// <summary>
    /// Counts every player's sales, even those whose id is no longer in the team; the map below
    /// leaves these out.
    /// </summary>
    public int GetTotalJerseySales() => JerseySalesGeneric + mapPlayerIdAndJerseySales.Values.Sum();

    /// <summary>The team's players with their jerseys sold, best seller first.</summary>
    public OrderedDictionary<BasketballPlayer, int> GetSpecialPlayerJerseySalesMap(BasketballTeam team) => new(mapPlayerIdAndJerseySales
        .OrderByDescending(sales => sales.Value)
        .Join(team.ListPlayers, sales => sales.Key, player => player.id, (sales, player) => KeyValuePair.Create(player, sales.Value)));
}
