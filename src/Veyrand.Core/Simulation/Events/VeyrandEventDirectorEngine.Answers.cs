using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>Carrying out the player's answer to an event.</summary>
public partial class VeyrandEventDirectorEngine
{
    /// <summary>Rolls the choice's dice when it has any, applies the rewards and tells what came of it.</summary>
    public EventOutcome ApplyChoice(VeyrandTriggerEvent triggerEvent, VeyrandTriggerEvent.EventChoice choice)
    {
        VeyrandGameEngine.Instance.OnEventAnswered(triggerEvent);
        var playerNpc = GetPlayerNpc();
        var target = triggerEvent.GetTargetNpc();
        var secondTarget = triggerEvent.GetSecondTargetNpc(null);
        int result = 0, score = 0, roll = 0;
        var isSuccess = true;
        if (choice.HasTest)
        {
            ExecuteChoiceTest(choice, playerNpc, target, out result, out score, out roll);
            isSuccess = IsTestPassed(choice, result, score, roll);
        }

        // The labels speak of the world before the rewards change it.
        var label = isSuccess
            ? choice.GetSuccessRewardsLabel(playerNpc, triggerEvent, TranslationService.Instance)
            : choice.GetFailureRewardsLabel(playerNpc, triggerEvent, TranslationService.Instance);
        var rewards = isSuccess ? choice.ListSuccessRewards : choice.ListFailureRewards;
        foreach (var reward in rewards)
        {
            try
            {
                ApplyEventReward(triggerEvent, choice, reward, playerNpc, target, secondTarget);
            }
            catch (Exception exception)
            {
                // The player has decided: one reward that fails takes neither the others nor the game with it.
                Logger.LogException(exception);
            }
        }

        var text = !choice.HasTest ? "" : isSuccess ? choice.SuccessText : choice.FailureText;
        return new EventOutcome
        {
            IsSuccess = isSuccess,
            Roll = roll,
            Result = result,
            ScoreToReach = score,
            Text = DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(text, '|'),
            RewardsLabel = label,
            Rewards = rewards,
        };
    }
}
