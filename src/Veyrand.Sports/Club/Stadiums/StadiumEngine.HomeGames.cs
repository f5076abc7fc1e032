/*
 * Turns one home game into attendance, money and food points. OnGameEnded is the entry: it works
 * out the crowd and the revenue, records them, settles special guests, adds the food points,
 * closes the booked event and last lets the computer build or tells the expeditions. Food points
 * go through GetMenuPoints, which weighs each dish's value by GetFoodFactor for one group of
 * visitors. The event and guests are read from the stadium, so the order of these steps affects
 * the result.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Club;

/// <summary>What a home game brings: a crowd, money and food points.</summary>
public partial class StadiumEngine
{
    private const int LOCAL_CROWD = -1;

    public bool AreTouristsEnabled() => true;

    /// <summary>Answers the money that the game earned. A stadium that should build is run by the computer.</summary>
    public double OnGameEnded(
        SportsTeam team,
        Stadium stadium,
        int seasonDay,
        int homeTeamFans,
        int visitorTeamFans,
        int streak,
        bool shouldBuild,
        string gameDayId,
        string gamescoreId,
        bool isRivalry,
        int visitorConference,
        IPersonaEngine personaEngine,
        IPostmanEngine postmanEngine)
    {
        // The cap keeps a run of results within 5,000 spectators and 5 percent of revenue either
        // way.
        streak = Math.Clamp(streak, -5, 5);
        var shops = GetListStadiumShops(stadium);
        // Turns thousands into spectators and adds the guest's share: Bonus 4 with a guest bonus
        // of 0.5 gives 1.5 * 4 * 1000 = 6000. No event, or one without a positive bonus, gives 0.
        var eventBonus = stadium.UpcomingEvent is { Bonus: > 0 } booked
            ? (int)((1 + stadium.GetGuestEventPercentageBonus(StadiumData)) * booked.Bonus * 1000)
            : 0;
        var capacity = stadium.GetMaxAttendance();
        // With 100 home fans, 50 visiting fans, a streak of 3 and 5000 ticket holders this is
        // 14000 + 2000 + 3000 + 4000 = 23000, before ticket prices. Prices sway only these
        // regulars, not the bonuses for shops, event or rivalry.
        var regulars = (140 * homeTeamFans + 40 * visitorTeamFans + 1000 * streak + 0.8 * stadium.SeasonTicketHolders) * DrawPriceReaction(stadium);
        var crowd = regulars + GetShopsAttendanceBonus(shops) + eventBonus + (isRivalry ? (int)(0.2 * capacity) : 0);
        // However poor the team, at least 35 percent of the seats are filled, and the crowd stops
        // at capacity.
        var attendance = (int)Math.Clamp(crowd, 0.35 * capacity, capacity);
        // Revenue comes from the shops and not from the attendance. A streak of 3, an event bonus
        // of 6000, a rivalry and size 2 multiply it by 1 + 0.03 + 0.06 + 0.02 + 0.2 = 1.31. A
        // stadium without shops still earns 1.
        var money = Math.Max(1, GetMoneyMadeForGame(shops) * (1 + streak / 100.0 + eventBonus / 100_000.0 + (isRivalry ? 0.02 : 0) + 0.1 * stadium.Size));
        stadium.AddMoney(money, isGameEarning: true);
        stadium.AddAttendance(attendance);
        stadium.AddGamePlayed(gameDayId, gamescoreId);

        var tourists = StadiumData.GetPopulationMetaById(StadiumPopulationMetadata.POPULATION_TOURIST_ID);
        var isSecondChanceDay = seasonDay == StadiumData.seasonDay2ForSpecialGuest;
        if (isSecondChanceDay || seasonDay == StadiumData.seasonDayForSpecialGuest)
        {
            stadium.ManageSpecialGuests(StadiumData.ListPotentialGuests, isSecondChanceDay, isAiTeam: shouldBuild, tourists, postmanEngine);
        }

        AddFoodPoints(stadium, tourists);
        // The post and the message need the event, so they come before onEventEnded, which runs
        // for computer teams too.
        if (stadium.UpcomingEvent is { } stadiumEvent)
        {
            if (!shouldBuild)
            {
                var post = stadiumEvent.personaTexts.Sample().Replace(Stadium.EVENT_NAME_TOKEN, stadiumEvent.EventAttractionName);
                personaEngine.addArbitraryFanMessage(post.Replace(Stadium.PARK_NAME_TOKEN, stadium.Name));
                postmanEngine.sendStadiumAfterEventMessage(stadium, stadiumEvent, attendance);
            }

            stadium.onEventEnded();
        }

        if (shouldBuild)
        {
            BuildSomethingIfNeeded(stadium);
        }
        else
        {
            ExpeditionEngine.GetInstance().OnGameEnd();
        }

        return money;
    }

    public int GetFanPoints(Stadium stadium) => GetMenuPoints(stadium, LOCAL_CROWD, food => food.FansValue);

    public int GetFamilyPoints(Stadium stadium) => GetMenuPoints(stadium, LOCAL_CROWD, food => food.FamilyValue);

    public int GetTouristFoodPoints(Stadium stadium) => GetMenuPoints(stadium, StadiumPopulationMetadata.POPULATION_TOURIST_ID, food => food.TouristValue);

    private static double DrawPriceReaction(Stadium stadium) => stadium.GetAveragePrice() switch
    {
        Stadium.StadiumPrice.LOW => RandomExtension.NextDouble(1.01, 1.1),
        Stadium.StadiumPrice.HIGH => RandomExtension.NextDouble(0.9, 0.99),
        _ => 1,
    };

    /// <summary>
    /// A level 0 shop draws 100 spectators and a level 3 shop 700; decorations draw none.
    /// </summary>
    private static int GetShopsAttendanceBonus(List<StadiumShop> shops) => 100 * shops.Sum(shop => shop.IsDecoration ? 0 : 2 * shop.Level + 1);

    private static float GetTrendFactor(Stadium stadium, StadiumFood food, StadiumPopulationMetadata visitors)
    {
        var (trendy, untrendy, liked, disliked) = (stadium.TrendyFood, stadium.UntrendyFood, 1.25f, 0.75f);
        if (visitors is { CanHaveTheirOwnFoodTrend: true })
        {
            var tastes = stadium.GetPopulationDataById(visitors.Id);
            (trendy, untrendy, liked, disliked) = (tastes.TrendyFood, tastes.UntrendyFood, visitors.FoodTrendTrendyFactor, visitors.FoodTrendUntrendyFactor);
        }

        // Trendy is tested first, so a category drawn as both trendy and untrendy counts as liked.
        // The trend factor replaces the group's default factor and does not multiply it.
        return food.Category == trendy ? liked : food.Category == untrendy ? disliked : visitors?.DefaultFoodFactor ?? 1;
    }

    private double GetMoneyMadeForGame(List<StadiumShop> shops) =>
        shops.Sum(shop => (shop.IsDecoration ? StadiumData.MonumentGenerator : StadiumData.ListGenerators[shop.Level]).initialRevenue);

    private void AddFoodPoints(Stadium stadium, StadiumPopulationMetadata tourists)
    {
        stadium.AddFoodFanPoints(GetFanPoints(stadium));
        stadium.AddFoodFamilyPoints(GetFamilyPoints(stadium));
        if (tourists != null)
        {
            stadium.AddTouristDailyValue(tourists);
        }
    }

    /// <summary>
    /// A dish listed twice counts once, and an id missing from the catalogue counts 0. Each dish is
    /// cut to a whole number before the sum: 1.25 * 3 = 3.75 adds 3.
    /// </summary>
    private int GetMenuPoints(Stadium stadium, int populationId, Func<StadiumFood, int> value) => stadium.GetListFoodItems()
        .Distinct()
        .Select(StadiumData.GetFoodById)
        .Sum(food => food == null ? 0 : (int)(GetFoodFactor(stadium, food, populationId) * value(food)));

    private float GetFoodFactor(Stadium stadium, StadiumFood food, int populationId)
    {
        var visitors = StadiumData.GetPopulationMetaById(populationId);
        if (visitors is { RequireAChef: true } && stadium.Chef == null)
        {
            return 0;
        }

        var factor = GetTrendFactor(stadium, food, visitors);
        // A dish the visitors are weary of loses its specialty bonus as well, because the two
        // cases exclude each other.
        if (stadium.ListLassitudeFoodItems.Contains(food.Id))
        {
            factor -= visitors?.FoodLassitudeFactor ?? 0.1f;
        }
        else if (food.Id == stadium.SpecialtyFoodItem)
        {
            factor += 0.1f;
        }

        if (stadium.Chef is { } chef)
        {
            factor += chef.HasSpecialty(food.Category) ? 0.05f : 0;
            factor += chef.GetFoodBonus(food) / 1000;
            factor += chef.LumenorChefTitles >= 1 ? 0.05f : 0;
        }

        return Math.Max(0, factor + stadium.GetGuestFoodBonus(StadiumData, populationId));
    }
}
