/*
 * Decides whether a team has met one goal of a scenario. IsConditionSatisfied picks the measure by
 * Type and compares it with the goal's number or city. The static helpers count cups, all-stars
 * and stadium money from the season, the team and the saved history.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>One goal of a sports scenario.</summary>
public class VictoryCondition
{
    public VictoryConditionType Type;
    /// <summary>
    /// The least number of cups, all-stars or stadium money that meets the goal.
    /// </summary>
    public int ConditionIntValue;
    /// <summary>
    /// For OTHER_TEAM_PLAYOFFS, the city of the team that must be in the playoffs.
    /// </summary>
    public string ConditionStringValue;
    public string OtherCityThatMustReachedPlayoffs;

    public enum VictoryConditionType
    {
        CUPS_WON = 0,
        COACH_TEAM_PLAYOFFS = 1,
        OTHER_TEAM_PLAYOFFS = 2,
        KEEP_PLAYER = 3,
        MVP = 4,
        ALL_STAR = 5,
        STADIUM_MONEY = 6,
    }

    /// <summary>This season's cup counts once, whether or not it stands among the team's titles yet.</summary>
    public static int GetWonCups(Season season, SportsTeam coachTeam)
    {
        // With no saved history the list is empty, and only this season's champion is counted.
        var history = DataContainer.Instance.LoadFromSlot<IEnumerable<SportsSeasonHistory>>(SportsContainer.PREFS_SEASON_HISTORY) ?? [];
        var finalsWon = history.Select(year => year.ChampionId).Append(season.playoffsChampionTeamId).Count(id => id == coachTeam.id);
        // Takes the larger count and not the sum, since both may record the same cups: 3 finals
        // and 2 awards make 3.
        return Math.Max(finalsWon, coachTeam.GetAwardsCount(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION));
    }

    /// <summary>
    /// The "or" belongs to the type pattern, so the MVP check applies to baseball and basketball
    /// teams alike; other teams give false.
    /// </summary>
    public static bool HasTeamMvpPlayer(SportsTeam team) => team is BaseballTeam or BasketballTeam && team.GetListAllPlayers().Any(player => player.IsMvp());

    /// <summary>
    /// A team that is not a basketball team has 0 all-stars here.
    /// </summary>
    public static int GetAllStarsCount(SportsTeam team) =>
        (team as BasketballTeam)?.ListPlayers.Count(player => player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR) ?? 0;

    /// <summary>
    /// A team without a stadium has 0, and fractions of the money are dropped.
    /// </summary>
    public static long GetStadiumMoney(SportsTeam coachTeam) =>
        (long)(StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(coachTeam.id)?.Money ?? 0);

    public bool IsConditionSatisfied(Season season, string coachTeamId)
    {
        var team = season.getTeamById(coachTeamId);
        return Type switch
        {
            VictoryConditionType.CUPS_WON => GetWonCups(season, team) >= ConditionIntValue,
            VictoryConditionType.COACH_TEAM_PLAYOFFS => season.listPlayoffsTeamIds.Contains(coachTeamId),
            VictoryConditionType.OTHER_TEAM_PLAYOFFS => season.listPlayoffsTeamIds.Exists(id => season.getTeamById(id).city == ConditionStringValue),
            VictoryConditionType.MVP => HasTeamMvpPlayer(team),
            VictoryConditionType.ALL_STAR => GetAllStarsCount(team) >= ConditionIntValue,
            VictoryConditionType.STADIUM_MONEY => GetStadiumMoney(team) >= ConditionIntValue,
            _ => true,
        };
    }
}
