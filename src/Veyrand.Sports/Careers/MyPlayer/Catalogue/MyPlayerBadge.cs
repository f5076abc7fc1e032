using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Careers;

/// <summary>A feat of the athlete's career.</summary>
public class MyPlayerBadge
{
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string Name;

    [MustBeSet]
    public string Description;

    public Sprite Icon;
    public DifficultyRate Difficulty;
    public UnlockCondition Condition;
    public int UnlockConditionValue;

    public enum DifficultyRate
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
    }

    public enum UnlockCondition
    {
        PointsScoredInGame = 0,
        ReboundsInGame = 1,
        AssistsInGame = 2,
        StealsInGame = 3,
        BlocksInGame = 4,
        SeasonGames = 5,
        Train = 6,
        SeasonTotalPoints = 7,
        SeasonTotalRebounds = 8,
        SeasonTotalAssists = 9,
        CareerGames = 10,
        CareerTotalPoints = 11,
        CareerTotalRebounds = 12,
        CareerTotalAssists = 13,
        AverageRating = 14,
        LegendsContest = 15,
        Rings = 16,
        Mvp = 17,
        PlayerOfWeek = 18,
        PlayerOfMonth = 19,
        PlayerOfYear = 20,
        BestDefender = 21,
        ScoringTitle = 22,
        OwnedItemsCount = 23,
        BuyEpicItem = 24,
        BuyLumenorItem = 25,
        TotalFriendsCount = 26,
        SponsorFriendsCount = 27,
        CustomFriendsCount = 28,
    }

    public string GetCompleteDescription() => Description.Fill(("X", UnlockConditionValue));
}
