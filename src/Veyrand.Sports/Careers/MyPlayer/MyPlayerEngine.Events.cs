/*
 * Picks a random event for the day, fits it to the athlete and a team-mate, and pays the rewards
 * that belong to his career. GetRandomEvent applies the daily limits and asks DrawEvent for a
 * candidate, which PrepareRandomEvent then copies and fills with players. ApplyEventReward is a
 * separate step, given the reward to pay out. Conditions on the career are tested here, and all
 * others are passed to the condition itself.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using ConditionType = Veyrand.Sports.Careers.RandomEventCondition.ConditionType;

namespace Veyrand.Sports.Careers;

/// <summary>The random events of the athlete's life.</summary>
public partial class MyPlayerEngine
{
    private const int LastDayWithoutEvents = 3;
    private const int SponsorEventProbability = 20;

    /// <summary>
    /// The first four types read only the career. The rest need teamStats, whose streak is read
    /// once for wins and once for losses, so it must not be null for them.
    /// </summary>
    public static bool CheckRandomEventCondition(
        PlayerProfile profile, Season season, SportsTeam coachTeam, MyFranchisePlayer career, RandomEventCondition condition, SportsTeamStats teamStats) =>
        condition.Type switch
        {
            ConditionType.LEVEL => career.SponsorLevel >= condition.Value,
            ConditionType.FRANCHISE_POINTS => career.FranchisePoints >= condition.Value,
            ConditionType.MY_PLAYER_STAT => career.GetBestRating() >= condition.Value,
            ConditionType.FP_HAS_CAR => career.CurrentCarId.isNotEmpty(),
            _ => condition.HoldsForTeam(
                profile,
                season,
                coachTeam,
                teamStats,
                RandomEventCondition.ReadStreak(teamStats.streak, 'W'),
                RandomEventCondition.ReadStreak(teamStats.streak, 'L')),
        };

    /// <summary>Today's event, or null.</summary>
    public RandomEvent GetRandomEvent(PlayerProfile profile, Season season, SportsTeam coachTeam)
    {
        // Days up to and including 3 stay quiet, so day 4 is the first that can bring an event.
        // This guard also stands before the fixed first-season event, which therefore has to be
        // set on a later day.
        if (GetPlayer() is not { } career || season.isInPlayoffs || season.currentDay <= LastDayWithoutEvents)
        {
            return null;
        }

        var catalogue = MyPlayerMetadata.GenericRandomEvents;
        // On the fixed day of the first season the chosen event replaces the dice roll; on other
        // days the general probability decides whether anything is drawn at all.
        var drawn = profile.SeasonsCount == 1 && season.currentDay == catalogue.FirstSeasonEventDay ? catalogue.GetEventById(catalogue.FirstSeasonEventId)
            : SportsDice.RollsBelow(MyPlayerMetadata.ProbabilityOfRandomEvent) ? DrawEvent(profile, season, coachTeam, career)
            : null;
        return drawn == null ? null : PrepareRandomEvent(season, coachTeam, drawn);
    }

    /// <summary>A copy of the event that is about the athlete and one of his team-mates; null for a love story about a child.</summary>
    public RandomEvent PrepareRandomEvent(Season season, SportsTeam coachTeam, RandomEvent randomEvent)
    {
        // The players are written into a copy, because the drawn event belongs to the catalogue
        // and may be drawn again with other people.
        var prepared = randomEvent.Copy();
        prepared.SelectedPlayer = season is BasketballSeason basketballSeason ? GetPlayerFromSeason(basketballSeason) : null;
        // In a season of another type there is no selected athlete and this check is skipped.
        if (prepared.SelectedPlayer is { } athlete && !prepared.CanBeAbout(athlete))
        {
            return null;
        }

        // The athlete himself is excluded, so an event does not cast him in both roles. If nobody
        // qualifies, the event goes ahead without a secondary player.
        prepared.SecondaryPlayer = coachTeam.GetListAllPlayers()
            .FindAll(player => player.id != GetPlayer().PlayerId && !player.IsWomenLeagueEventPlayer() && prepared.CanBeAbout(player))
            .Sample();
        return prepared;
    }

    /// <summary>The rewards that go to the career record; nothing happens without one.</summary>
    internal void ApplyEventReward(Season season, RandomEventReward reward)
    {
        if (season is not BasketballSeason || GetPlayer() is not { } career)
        {
            return;
        }

        // Reward types without a case, and the shoe token outside the athlete's mode, change
        // nothing here, but the career is still saved below.
        switch (reward.RewardValueType)
        {
            case RandomEventReward.RewardType.MY_PLAYER_TP:
                career.AddTrainingPoints(reward.RewardValue, "random_event");
                break;
            case RandomEventReward.RewardType.MY_PLAYER_FRIEND:
                AddFriend(reward.RewardFriendValue, reward.RewardFriendInitialMessage);
                break;
            case RandomEventReward.RewardType.FP_CUSTOM_SHOE_TOKEN when season.GetSeasonConfig().IsMyFranchisePlayerMode:
                career.AddCustomShoeToken();
                break;
        }

        SaveFranchisePlayer();
    }

    private RandomEvent DrawEvent(PlayerProfile profile, Season season, SportsTeam coachTeam, MyFranchisePlayer career)
    {
        // The sponsor roll is made only when the career has a known sponsor. One pool replaces the
        // other, so if no sponsor event qualifies, the generic events are not tried instead.
        var pool = MyPlayerMetadata.GetSponsorById(career.SponsorId) is { } sponsor && SportsDice.RollsBelow(SponsorEventProbability)
            ? sponsor.ListRandomEvents
            : MyPlayerMetadata.GenericRandomEvents.ListEvents;
        var stats = season.getTeamStatsById(coachTeam.id);
        // All conditions must hold, and an event without conditions passes, since TrueForAll is
        // true for an empty list.
        return pool
            .FindAll(candidate => candidate.IsStillNewTo(profile)
                && candidate.ListConditions.TrueForAll(condition => CheckRandomEventCondition(profile, season, coachTeam, career, condition, stats)))
            .Sample();
    }
}
