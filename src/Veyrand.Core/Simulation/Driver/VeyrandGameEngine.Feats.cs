using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;

namespace Veyrand.Core.Simulation;

/// <summary>What a passing day earns: achievements, and the season's place on the leaderboard.</summary>
public partial class VeyrandGameEngine
{
    private const int CENTURY_DAYS = 36500;

    /// <summary>Sends the kingdom's score to the leaderboard of a scenario that has one.</summary>
    public void PostSeasonalScoreIfRelevant(VeyrandNpc playerNpc)
    {
        if (playerNpc == null || scenarioMetadata is not { HasLeaderboardsEnabled: true } || string.IsNullOrEmpty(scenarioMetadata.LeaderboardId))
        {
            return;
        }

        var currentScenarioId = DataContainer.Instance.AnalyticsSender?.GetRemoteConfigString("unity_current_leaderboard_scenario_id", "");
        var kingdom = World.GetKingdomById(playerNpc.CurrentKingdomId);
        if ((!string.IsNullOrEmpty(currentScenarioId) && currentScenarioId != scenarioMetadata.Id) || kingdom is not { TotalScore: > 0 })
        {
            return;
        }

        BackendService.Instance.PostOnOnLeaderboard(scenarioMetadata.LeaderboardId, (int)kingdom.TotalScore);
        BackendService.Instance.UpdateAvatarUrl(playerNpc, kingdom, LiveOpsManager.Instance.GetUserProfile());
    }

    private void UnlockAchievementsAfterDayPassed(VeyrandNpc playerNpc, int dayOfYear)
    {
        var day = CurrentDayIndex;
        if (day == 365)
        {
            UnlockAchievement("5450D93");
        }

        if (dayOfYear is 363 or 1 && World.GetCurrentYear() == 799)
        {
            UnlockAchievement("2B80915");
        }

        if (day < CENTURY_DAYS || day % 365 != 0)
        {
            return;
        }

        UnlockAchievement("C233007");
        if (playerNpc?.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Courtisan)
        {
            UnlockAchievement("FBDFFC9");
        }
    }
}
