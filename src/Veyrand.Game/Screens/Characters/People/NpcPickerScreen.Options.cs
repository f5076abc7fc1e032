namespace Veyrand.Game.Screens.Characters;

/// <content>What the rows tell and how they are sorted.</content>
public partial class NpcPickerScreen
{
    public enum NpcPickerConfig
    {
        Age = 0,
        AttributeEconomy = 1,
        AttributeDiplomacy = 2,
        AttributeIntrigue = 3,
        AttributeWar = 4,
        AttributeLearning = 5,
        Matchmaking = 6,
        Stats = 7,
        StatsWithPrice = 8,
        NumberOfTitles = 9,
        RelationshipWith = 10,
        TradeCaravanMasterStats = 11,
    }

    public enum SortOptions
    {
        Default = 0,
        ByName = 1,
        Relationship = 2,
        Age = 3,
        Titles = 4,
    }
}
