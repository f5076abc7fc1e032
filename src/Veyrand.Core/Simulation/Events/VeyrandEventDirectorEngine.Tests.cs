using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using ChoiceTestType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceTestType;

namespace Veyrand.Core.Simulation;

/// <summary>The dice of a choice.</summary>
public partial class VeyrandEventDirectorEngine
{
    /// <summary>Rolls for a choice; the player succeeds with a result that is not below the score.</summary>
    public void ExecuteChoiceTest(
        VeyrandTriggerEvent.EventChoice choice,
        VeyrandNpc playerNpc,
        VeyrandNpc target,
        out int result,
        out int scoreTarget,
        out int roll)
    {
        scoreTarget = choice.TestType == ChoiceTestType.Hunting ? VeyrandHuntEngine.Instance.GetEventScoreToReach(playerNpc) : choice.ScoreToReach;
        roll = RandomExtension.RollD6();
        result = GetTestValue(choice.TestType, playerNpc) + roll;
        if (choice.TestType != ChoiceTestType.Duel || target == null)
        {
            return;
        }

        var opponentRoll = RandomExtension.RollD6();
        scoreTarget = opponentRoll + target.GetWarAttributeForDuels();
        if (roll == 1 && opponentRoll >= 2 && result >= scoreTarget && choice.TestDuelIsDeathMatch)
        {
            result = scoreTarget - 1;
        }
    }

    /// <summary>What the player must roll with one die; a duel depends on the opponent's die too, and 3 is taken for it.</summary>
    public int GetRollNeeded(VeyrandTriggerEvent.EventChoice choice, VeyrandNpc playerNpc, VeyrandNpc target)
    {
        var score = choice.TestType switch
        {
            ChoiceTestType.Hunting => VeyrandHuntEngine.Instance.GetEventScoreToReach(playerNpc),
            ChoiceTestType.Duel when target != null => target.GetWarAttributeForDuels() + 3,
            _ => choice.ScoreToReach,
        };
        return Math.Max(choice.IsRollOf1AlwaysFailure ? 2 : 1, score - GetTestValue(choice.TestType, playerNpc));
    }

    /// <summary>How the dice are read: a rolled 1 may fail whatever the sum.</summary>
    public static bool IsTestPassed(VeyrandTriggerEvent.EventChoice choice, int result, int scoreTarget, int roll) =>
        !(roll == 1 && choice.IsRollOf1AlwaysFailure) && result >= scoreTarget;

    private static int GetTestValue(ChoiceTestType type, VeyrandNpc playerNpc) => type switch
    {
        ChoiceTestType.Economy => playerNpc.GetTotalEconomyAttribute(),
        ChoiceTestType.Diplomacy => playerNpc.GetTotalDiplomacyAttribute(),
        ChoiceTestType.Intrigue => playerNpc.GetTotalIntrigueAttribute(),
        ChoiceTestType.War => playerNpc.GetTotalWarAttribute(),
        ChoiceTestType.Learning => playerNpc.GetTotalLearningAttribute(),
        ChoiceTestType.Duel => playerNpc.GetWarAttributeForDuels(),
        ChoiceTestType.Hunting => VeyrandHuntEngine.Instance.GetHunterProfile().HuntingLodgeLevel,
        _ => 0,
    };
}
