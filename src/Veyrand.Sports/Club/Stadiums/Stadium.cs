/*
 * Holds a team's stadium and the rules for spending its money. Shops, extensions and events are
 * all bought through Pay, which either takes the full price or leaves everything unchanged.
 * AddGamePlayed, onEventEnded and OnSeasonEnded are the points where time moves on: they end
 * building work, turn an event into points and clear the season's figures. The tourists' own data
 * is told of each of them.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>One team's stadium: its size, money, shops and this season's figures.</summary>
[Stored]
public partial class Stadium
{
    public const int MAX_SIZE = 4;
    public const string PARK_NAME_TOKEN = "PARK";
    public const string EVENT_NAME_TOKEN = "EVENT";
    public const int AWARD_BEST_FOOD = 0;
    public const int AWARD_BEST_SHOPPING = 1;
    public const int AWARD_BEST_FAMILY_VALUE = 2;
    public const int AWARD_BEST_BALLPARK = 3;
    public const int AWARD_BEST_TOURIST_ATTRACTION = 4;
    public const int AWARD_MOST_JERSEYS = 5;
    public const int AWARD_BEST_MUSEUM = 6;

    public string TeamId;
    public string Name;
    public int Size;
    public double Money = 7;
    public string DirectorName = "";
    public int SeasonTicketHolders = (int)(RandomExtension.NextDouble(0.9, 1.1) * 1000);
    public int LumenorPoints;
    public int UnlockedShopsSpots;
    /// <summary>
    /// Raised by buildShop, and lowered by the next game, an extension or the end of the season.
    /// </summary>
    public bool IsBuilding;
    public StadiumStrategy Strategy;
    public string LastGameGameDayId;
    public string LastGameGamescoreId;
    public List<int> ListShops = [];
    public List<int> ListSeasonAttendances = [];
    public List<double> ListSeasonEarnings = [];
    public List<int> ListAwards = [];
    public List<int> ListFoodItems = [];
    /// <summary>
    /// Holds -1 while no specialty is chosen; BuildExtension puts that value back.
    /// </summary>
    public int SpecialtyFoodItem = -1;
    public int FoodFansPoints;
    public int FoodFamilyPoints;
    public int TouristsValuePoints;
    public List<int> ListLassitudeFoodItems = [];
    public StadiumFood.FoodCategory TrendyFood = StadiumFood.FoodCategory.Burger;
    public StadiumFood.FoodCategory UntrendyFood = StadiumFood.FoodCategory.Sandwiches;
    public StadiumEvent UpcomingEvent;
    public StadiumEvent LastEvent;
    public StadiumChef Chef;
    /// <summary>
    /// Null while no guest is booked, which is what lets ManageSpecialGuests look for one.
    /// </summary>
    public string StadiumGuestId;
    public bool IsCuisineShowAvailable;
    public bool IsCuisineShowFinished;
    public StadiumPrice FoodPrice = StadiumPrice.MEDIUM;
    public StadiumPrice ShoppingPrice = StadiumPrice.MEDIUM;
    public StadiumPrice TicketsPrice = StadiumPrice.MEDIUM;
    public int JerseySalesGeneric;
    public Dictionary<string, int> mapPlayerIdAndJerseySales = [];
    public List<StadiumPopulationData> listPopulations = [];

    public Stadium(string teamId, string name)
    {
        TeamId = teamId;
        Name = name;
        InitStrategies();
    }

    public enum StadiumStrategy
    {
        BUILD_SHOPS = 0,
        BUILD_DECORATIONS = 1,
        MAKE_EVENTS = 2,
        BUILD_BIGGER = 3,
    }

    public enum StadiumPrice
    {
        LOW = 0,
        MEDIUM = 1,
        HIGH = 2,
    }

    public void InitStrategies() => Strategy = (StadiumStrategy)RandomExtension.NextInt((int)StadiumStrategy.BUILD_BIGGER);

    public void ResetTeamId(string teamId) => TeamId = teamId;

    public override string ToString() => TeamId + " - " + Name;

    public void AddMoney(double bonus, bool isGameEarning)
    {
        // Money stops at 0, but the season's earnings keep the full amount: with 5 in hand, a game
        // result of -8 leaves 0 and records -8.
        Money = Math.Max(0, Money + bonus);
        if (isGameEarning)
        {
            ListSeasonEarnings.Add(bonus);
        }
    }

    public void AddGamePlayed(string gameDayId, string gamescoreId)
    {
        LastGameGameDayId = gameDayId;
        LastGameGamescoreId = gamescoreId;
        IsBuilding = false;
        GetTourists().OnGamePlayed();
    }

    public StadiumPrice GetAveragePrice() => ((int)TicketsPrice + (int)FoodPrice + (int)ShoppingPrice) switch
    {
        < 3 => StadiumPrice.LOW,
        < 12 => StadiumPrice.MEDIUM,
        _ => StadiumPrice.HIGH,
    };

    /// <summary>
    /// Does nothing, and gives no sign of it, when the price is more than the money in hand.
    /// </summary>
    public void buildShop(StadiumShop shop, double price)
    {
        if (Pay(price))
        {
            ListShops.Add(shop.Id);
            IsBuilding = true;
        }
    }

    /// <summary>
    /// Size 2 with 3 unlocked spots allows 3 + 20 + 10 = 33.
    /// </summary>
    public int GetMaxShopsCount() => UnlockedShopsSpots + 10 * Size + 10;

    public void UnlockExtraSpot() => UnlockedShopsSpots++;

    public int GetMaxUnlockableSpots() => 5;

    /// <summary>
    /// Goes by the present size, so growing from Size 1 to 2 costs 10,000.
    /// </summary>
    public int GetExtensionPrice() => Size switch
    {
        0 => 700,
        1 => 10_000,
        2 => 300_000,
        3 => 1_000_000,
        _ => 3_000_000,
    };

    public bool CanBuildExtension() => Size < MAX_SIZE;

    /// <summary>Grows the stadium by one size. Every stand and shop is torn down for it; the decorations stay.</summary>
    public void BuildExtension()
    {
        // The price must be paid before Size goes up, as it is read from Size.
        if (!Pay(GetExtensionPrice()))
        {
            return;
        }

        var shops = StadiumEngine.GetInstance().GetListStadiumShops(this);
        // Only ids that match a known shop which isn't a decoration are removed; an id missing
        // from the engine's list stays.
        ListShops.RemoveAll(id => shops.Exists(shop => shop.Id == id && !shop.IsDecoration));
        UnlockedShopsSpots = 0;
        Size++;
        IsBuilding = false;
        SpecialtyFoodItem = -1;
        ListFoodItems = [];
    }

    /// <summary>
    /// Replaces the whole menu with the first entries given, so the caller's order decides which
    /// foods are kept when there are too many.
    /// </summary>
    public void ReorganizeMenu(IEnumerable<int> listAvailableFoodIds) => ListFoodItems = [.. listAvailableFoodIds.Take(StadiumFood.MAX_FOOD_ON_MENU)];

    public void SetNewSpecialty(int foodIndex) => SpecialtyFoodItem = foodIndex;

    /// <summary>
    /// Turns a null list into an empty one that is then kept, so callers can add to the result.
    /// </summary>
    public List<int> GetListFoodItems() => ListFoodItems ??= [];

    public void RecruitChef(StadiumChef chef) => Chef = chef;

    public void RetireChef() => Chef = null;

    public void OrganizeEvent(StadiumEvent stadiumEvent)
    {
        // An event that can't be paid for leaves the upcoming one in place; a paid one replaces
        // it.
        if (Pay(stadiumEvent.Price))
        {
            UpcomingEvent = stadiumEvent;
        }
    }

    /// <summary>
    /// Call this only when an event is upcoming, because its points are read from LastEvent right
    /// after the swap.
    /// </summary>
    public void onEventEnded()
    {
        (LastEvent, UpcomingEvent) = (UpcomingEvent, null);
        AddFoodFanPoints(LastEvent.FansPoints);
        AddFoodFamilyPoints(LastEvent.FamilyPoints);
        GetTourists().OnEventEnded();
    }

    /// <summary>
    /// Money, shops, awards and season ticket holders carry over to the next season.
    /// </summary>
    public void OnSeasonEnded()
    {
        LastEvent = null;
        IsBuilding = false;
        ListSeasonEarnings.Clear();
        ListSeasonAttendances.Clear();
        StadiumGuestId = null;
        FoodFamilyPoints = TouristsValuePoints = FoodFansPoints = JerseySalesGeneric = 0;
        mapPlayerIdAndJerseySales = [];
        // A copy of the menu as it stands now, so later changes to ListFoodItems don't alter it.
        ListLassitudeFoodItems = [.. GetListFoodItems()];
        GetTourists().OnSeasonEnded();
    }

    /// <summary>Whether the money is strictly more than the next extension costs, and there is one.</summary>
    internal bool IsRipeForExtension() => Money > GetExtensionPrice() && CanBuildExtension();

    private bool Pay(double price)
    {
        // A price equal to the money is accepted and leaves 0, whereas IsRipeForExtension asks for
        // more than the price.
        if (price > Money)
        {
            return false;
        }

        Money -= price;
        return true;
    }
}
