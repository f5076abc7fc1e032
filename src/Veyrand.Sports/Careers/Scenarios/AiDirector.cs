/*
 * Adjusts a season's difficulty after a day has ended and rolls for a payroll bonus. With
 * IsUsingDdaV2 the difficulty moves by one step on the team's streak; otherwise it follows the
 * share of games won.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>The dynamic difficulty of a basketball season, which follows the coach's results.</summary>
public static class AiDirector
{
    private const int FirstDay = 6;

    public static void OnSeasonDayEnded(BasketballSeason season, string coachTeamId)
    {
        if (season.isPreseason || season.currentDay < FirstDay)
        {
            return;
        }

        var stats = season.getTeamStatsById(coachTeamId);
        if (season.GetSeasonConfig().IsUsingDdaV2)
        {
            // A streak text with a W in it raises the level by one; any other lowers it by one.
            season.ChangeDdaLevel(stats.streak.Contains('W') ? 1 : -1);
            return;
        }

        var share = stats.GetTotalSeasonWinPercentage();
        // A share from 0.45 to 0.55 changes nothing, so an even record keeps the difficulty it
        // has.
        if (share < 0.45)
        {
            season.ChangeToRegularDifficulty();
        }

        if (share > 0.55)
        {
            season.ChangeToHardDifficulty();
        }

        // The checks build on one another: at 0.95 the hard, champion and extreme calls all run,
        // in that order.
        if (share > 0.6)
        {
            season.ChangeToChampionDifficulty();
        }

        if (share > 0.9)
        {
            season.ChangeToExtremeDifficulty();
        }
    }

    /// <summary>A roll: the better the season went, the less likely the bonus.</summary>
    public static bool CanReceivePayrollBonus(Season season, string coachTeamId)
    {
        // A share of 0.6 leaves a chance of 40, and the champion's is halved to 20.
        var chance = 100 - season.getTeamStatsById(coachTeamId).GetTotalSeasonWinPercentage() * 100;
        return (season.playoffsChampionTeamId == coachTeamId ? chance / 2 : chance) > RandomExtension.RollD100();
    }
}
