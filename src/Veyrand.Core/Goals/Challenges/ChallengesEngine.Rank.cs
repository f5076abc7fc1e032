using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using ChallengeType = Veyrand.Core.Goals.ChallengeModel.ChallengeType;

namespace Veyrand.Core.Goals;

/// <content>Tasks that fit the player's rank: nobody is sent to war who has no land to raise men from.</content>
public partial class ChallengesEngine
{
    /// <summary>Whether the player's character has any way to do it. All games share the tasks, and another game's hero may have drawn them.</summary>
    public bool CanPlayerDo(ChallengeType type)
    {
        if (GetPlayerNpc() is not { } player)
        {
            return true;
        }

        return type switch
        {
            ChallengeType.BATTLES => player.IsRuling() || player.IsInWar,
            ChallengeType.ARMY_TRAINING or ChallengeType.ARMY_PERKS => player.GetPlayerArmy() != null,
            ChallengeType.BANQUET => CanGiveBanquet(player),
            ChallengeType.BUY_GIFT => player.IsRuling() || GetWorld().GetAverageBuildingLevelInKingdom(player.CurrentKingdomId) > 0,
            _ => true,
        };
    }

    private static bool CanGiveBanquet(VeyrandNpc player) => VeyrandEventDirectorEngine.Instance
        .GetListAvailableActivities(player, VeyrandActivityMetadata.ActivityUiScreen.Activities)
        .Exists(activity => activity.StartTriggerEvent == VeyrandTriggerEvent.TriggerEvent.BanquetStart
            && new ActivityLaunch(player, activity).FindRefusal() is not (ActivityRefusal.NobodyToMeet or ActivityRefusal.Technology));

    private bool IsDailyTask(ChallengeModel model) => model.IsDaily && model.Type > ChallengeType.VICTORIA && CanPlayerDo(model.Type);

    /// <summary>Another task takes the place of one that is out of reach, until the same hour. One that was begun stays for the game that began it.</summary>
    private bool ReplaceTasksOutOfReach()
    {
        var outOfReach = GetDailyChallenges().FindAll(task => IsInProgress(task) && task.Progress == 0 && !CanPlayerDo(task.Type));
        var hasChanged = false;
        foreach (var task in outOfReach)
        {
            var model = ChallengeModels.ListChallengeModels
                .FindAll(candidate => IsDailyTask(candidate) && !ListCrossSavesChallenges.Exists(other => other.ModelTemplateId == candidate.Id))
                .Sample();
            if (model != null)
            {
                ListCrossSavesChallenges.Remove(task);
                GenerateChallengeFromModel(model, isDaily: true, 0).EndChallengeTs = task.EndChallengeTs;
                hasChanged = true;
            }
        }

        return hasChanged;
    }
}
