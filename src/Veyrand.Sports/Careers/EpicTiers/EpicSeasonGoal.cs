/*
 * Describes one goal and judges it against the season and the team as they stand when IsMet is
 * called, so awards must be settled and wins complete by then.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;

namespace Veyrand.Sports.Careers;

/// <summary>Something to reach in a season of the epic tiers.</summary>
public class EpicSeasonGoal
{
    /// <summary>
    /// The progression stores goals by this id alone, so a goal in the metadata needs a fixed one
    /// to be found again after a reload.
    /// </summary>
    public string Id = RandomExtension.GenerateShortId();
    public GoalType Type;

    [MustBeSet]
    public string Name;

    [MustBeSet]
    public string Description;

    public int RewardSkillPoints = 1000;

    public enum GoalType
    {
        Mvp = 0,
        Roy = 1,
        Coty = 2,
        FiveAllStars = 3,
        FiftyWins = 4,
        SixtyWins = 5,
    }

    /// <summary>
    /// The player awards look for the winner in the team's present roster. The thresholds are
    /// inclusive, so 60 wins meet both the fifty and the sixty win goals.
    /// </summary>
    public bool IsMet(BasketballSeason season, BasketballTeam team) => Type switch
    {
        GoalType.Mvp => team.ListPlayers.Exists(player => player.id == season.MvpPlayerId),
        GoalType.Roy => team.ListPlayers.Exists(player => player.id == season.RoyPlayerId),
        GoalType.Coty => season.CoachYearTeamId == team.id,
        GoalType.FiveAllStars => VictoryCondition.GetAllStarsCount(team) >= 5,
        GoalType.FiftyWins => season.getTeamStatsById(team.id).wins >= 50,
        GoalType.SixtyWins => season.getTeamStatsById(team.id).wins >= 60,
        _ => false,
    };
}
