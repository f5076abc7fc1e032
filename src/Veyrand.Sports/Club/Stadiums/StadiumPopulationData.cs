/*
 * Tracks one group's food trends and its EventNeed, which an event lifts to 100 and which falls to
 * 0 at the lowest as games go by without one. Limits and speed come from the group's metadata, so
 * a group with no metadata stays unchanged by games and events.
 */
namespace Veyrand.Sports.Club;

/// <summary>The tastes of one group of visitors at one stadium, and how well it is entertained.</summary>
public class StadiumPopulationData
{
    public int PopulationMetaId;
    public StadiumFood.FoodCategory TrendyFood = StadiumFood.FoodCategory.Fancy;
    public StadiumFood.FoodCategory UntrendyFood = StadiumFood.FoodCategory.Burger;
    public int EventNeed = 50;
    public int DaysBeforeEventNeedDecay;

    public StadiumPopulationData()
    {
    }

    public StadiumPopulationData(int populationMetaId) => PopulationMetaId = populationMetaId;

    public void OnGamePlayed()
    {
        if (GetMetadata() is not { } metadata)
        {
            return;
        }

        // Grace days are used up first: with 2 left and a decrease of 10, two games leave 100
        // untouched and the third makes it 90.
        if (DaysBeforeEventNeedDecay >= 1)
        {
            DaysBeforeEventNeedDecay--;
        }
        else
        {
            EventNeed = Math.Max(0, EventNeed - metadata.EventNeedDecreasePerDay);
        }
    }

    public void OnEventEnded()
    {
        if (GetMetadata() is { } metadata)
        {
            EventNeed = 100;
            DaysBeforeEventNeedDecay = metadata.DaysBeforeEventNeedLapses;
        }
    }

    public void OnSeasonEnded()
    {
        // The new season starts halfway, and its first seven games leave the need at 50.
        EventNeed = 50;
        DaysBeforeEventNeedDecay = 7;
        TrendyFood = StadiumFood.DrawCategory();
        UntrendyFood = StadiumFood.DrawCategory();
    }

    private StadiumPopulationMetadata GetMetadata() => StadiumEngine.GetInstance().StadiumData.GetPopulationMetaById(PopulationMetaId);
}
