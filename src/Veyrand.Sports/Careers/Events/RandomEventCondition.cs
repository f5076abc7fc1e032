using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>One thing that must be true for an event to be drawn.</summary>
public class RandomEventCondition
{
    public ConditionType Type;
    public int Value;
    public string StringValue;
    public TraitTriggerType TraitTrigger;
    public int TraitTriggerValue;
    public OverUnderStatTypes OverUnderStat;

    public enum ConditionType
    {
        MIN_DAY = 0,
        MAX_DAY = 1,
        SPRING_TRAINING = 2,
        INJURY = 3,
        WINNING_STREAK = 4,
        PREVIOUS_EVENT = 5,
        PREVIOUS_CHOICE = 6,
        PERSONALITY = 7,
        TRAIT = 8,
        TRAIT_TRIGGER = 9,
        LEVEL = 10,
        LOSING_STREAK = 11,
        MORVEK_IS_HERE = 12,
        MIN_CUPS = 13,
        WINNING_RECORD = 14,
        LOSING_RECORD = 15,
        SEASONS_COUNT = 16,
        TRAINING_POINTS = 17,
        FRANCHISE_POINTS = 18,
        MY_PLAYER_STAT = 19,
        MIN_NUMER_SEASONS = 20,
        PERSEPHONE_MIN_WINS = 21,
        PERSEPHONE_MIN_LOSES = 22,
        LAST_GAME_WIN = 23,
        LAST_GAME_LOSS = 24,
        SUPERSTAR = 25,
        PLAYOFFS = 26,
        OVER_STAT_PLAYER = 27,
        UNDER_STAT_PLAYER = 28,
        OVER_STAT_TEAM = 29,
        UNDER_STAT_TEAM = 30,
        FP_HAS_CAR = 31,
        NO_CUP = 32,
        EXACT_STADIUM_LEVEL = 33,
        PANTHEON = 34,
    }

    public enum TraitTriggerType
    {
        NONE = 0,
    }

    public enum OverUnderStatTypes
    {
        Points = 0,
        Rebounds = 1,
        Assists = 2,
        PointsAllowed = 3,
        FGP = 4,
        FGP3 = 5,
        FGP2 = 6,
        FGAP = 7,
        Blocks = 8,
        Steals = 9,
        Gamescore = 10,
        Turnovers = 11,
        OffRebounds = 12,
        DefRebounds = 13,
        Wins = 14,
        Popularity = 15,
    }

    public bool CanHaveOverUnderStatAttribute() => Type is >= ConditionType.OVER_STAT_PLAYER and <= ConditionType.UNDER_STAT_TEAM;

    /// <summary>The length of a streak such as "W3" when it is of the given kind, else 0.</summary>
    internal static int ReadStreak(string streak, char kind) => streak?.Contains(kind) == true ? streak.Replace(kind.ToString(), "").toInt() : 0;

    /// <summary>Judges the types that mean the same to a coach and to an athlete; every other type holds.</summary>
    internal bool HoldsForTeam(PlayerProfile profile, Season season, SportsTeam team, SportsTeamStats stats, int winningStreak, int losingStreak) =>
        Type switch
        {
            ConditionType.MIN_DAY => season.currentDay >= Value,
            ConditionType.MAX_DAY => season.currentDay <= Value,
            ConditionType.SPRING_TRAINING => season.isPreseason,
            ConditionType.WINNING_STREAK => winningStreak >= Value,
            ConditionType.LOSING_STREAK => losingStreak >= Value,
            ConditionType.PREVIOUS_EVENT => profile.ListUniqueEvents?.Contains(StringValue) == true,
            ConditionType.PREVIOUS_CHOICE => profile.ListSavedEventsData?.Exists(saved => saved.ChoiceId == StringValue) == true,
            ConditionType.MIN_CUPS => team.GetAwardsCount(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION) >= Value,
            ConditionType.WINNING_RECORD => stats.wins > stats.loses,
            ConditionType.LOSING_RECORD => stats.loses > stats.wins,
            ConditionType.SEASONS_COUNT or ConditionType.MIN_NUMER_SEASONS => profile.SeasonsCount >= Value,
            ConditionType.TRAINING_POINTS => team.TrainingPoints >= Value,
            ConditionType.PERSEPHONE_MIN_WINS => profile.PersephoneWins >= Value,
            ConditionType.PERSEPHONE_MIN_LOSES => profile.PersephoneLoses >= Value,
            _ => true,
        };
}
