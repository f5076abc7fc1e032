/*
 * Works out how well the stadium meets the tourists' needs, and uses this both for the season's
 * tourist points and for the chance of a special guest. ManageSpecialGuests books at most one
 * guest, whose id stays in StadiumGuestId until the season ends. The bonus getters then all go
 * through GetGuestBonus, which gives 0 unless the guest's bonus is of the type asked for.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using GuestBonus = Veyrand.Sports.Club.StadiumGuest.StadiumGuestBonusType;

namespace Veyrand.Sports.Club;

/// <summary>Tourists and the season's special guest.</summary>
public partial class Stadium
{
    public StadiumPopulationData GetPopulationDataById(int id)
    {
        var population = listPopulations.Find(known => known.PopulationMetaId == id);
        if (population == null)
        {
            // A population is added on first request, so even a plain read can make
            // listPopulations grow.
            population = new StadiumPopulationData(id);
            listPopulations.Add(population);
        }

        return population;
    }

    /// <summary>
    /// The mean of four needs in whole numbers: 10, 20, 30 and 41 give 101 / 4 = 25.
    /// </summary>
    public int GetTouristAverageNeed(StadiumPopulationMetadata touristMeta) =>
        (touristMeta.GetFoodNeedLevel(this) + touristMeta.GetShopNeedLevel(this) + touristMeta.GetMonumentsNeedLevel(this) + GetTourists().EventNeed) / 4;

    public void AddTouristDailyValue(StadiumPopulationMetadata touristMeta) => TouristsValuePoints += GetTouristAverageNeed(touristMeta);

    /// <summary>
    /// At Size 3 with an average need of 45, this is 3 + 4 = 7; a second-chance day halves it to 3.
    /// </summary>
    public int GetProbabilityToHaveGuest(StadiumPopulationMetadata touristMeta) => Size == 0 ? 0 : Size + GetTouristAverageNeed(touristMeta) / 10;

    public void ManageSpecialGuests(
        List<StadiumGuest> listPotentialGuests, bool isSecondChanceDay, bool isAiTeam, StadiumPopulationMetadata populationMeta, IPostmanEngine postmanEngine)
    {
        // The tests run in this order, so no roll is made once a guest is booked, and an empty
        // list leaves the place open.
        if (StadiumGuestId == null
            && SportsDice.RollsBelow(GetProbabilityToHaveGuest(populationMeta) / (isSecondChanceDay ? 2 : 1))
            && listPotentialGuests.Sample() is { } guest)
        {
            StadiumGuestId = guest.Id;
            if (!isAiTeam)
            {
                postmanEngine.SendSpecialGuestMessage(this, guest);
            }
        }
    }

    public int GetGuestAttendanceBonus(StadiumData stadiumData, int baseAttendance)
    {
        if (StadiumGuestId != null && stadiumData.GetGuestById(StadiumGuestId) == null)
        {
            Logger.Log("No guest found with id " + StadiumGuestId);
        }

        // A guest has a single bonus type, so at most one term isn't 0. The percentage is a
        // fraction: 0.25 on 30,000 gives 7,500.
        return (int)(GetGuestBonus(stadiumData, GuestBonus.ATTENDANCE_PERCENTAGE) * baseAttendance + GetGuestBonus(stadiumData, GuestBonus.ATTENDANCE));
    }

    public float GetGuestFoodBonus(StadiumData stadiumData, int populationId) => GetGuestBonus(stadiumData, GuestBonus.FOOD_OVERALL_BONUS)
        + (populationId == StadiumPopulationMetadata.POPULATION_TOURIST_ID ? GetGuestBonus(stadiumData, GuestBonus.FOOD_TOURISTS_BONUS) : 0);

    public float GetGuestShoppingMoneyPercentageBonus(StadiumData stadiumData) => GetGuestBonus(stadiumData, GuestBonus.SHOPPING_OVERALL_BONUS);

    public float GetGuestEventPercentageBonus(StadiumData stadiumData) => GetGuestBonus(stadiumData, GuestBonus.EVENT_BONUS);

    private float GetGuestBonus(StadiumData stadiumData, GuestBonus type) =>
        StadiumGuestId != null && stadiumData.GetGuestById(StadiumGuestId) is { } guest && guest.BonusType == type ? guest.BonusValue : 0;

    private StadiumPopulationData GetTourists() => GetPopulationDataById(StadiumPopulationMetadata.POPULATION_TOURIST_ID);
}
