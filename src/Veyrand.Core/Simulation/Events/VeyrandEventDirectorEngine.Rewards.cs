namespace Veyrand.Core;

/// <summary>The dice of a choice, and what each reward changes.</summary>
public partial class VeyrandEventDirectorEngine
{
    /// <summary>Rolls for a choice; the player succeeds with a result that is not below the score.</summary>
    [OpenBody]
    public void ExecuteChoiceTest(
        VeyrandTriggerEvent.EventChoice choice,
        VeyrandNpc playerNpc,
        VeyrandNpc target,
        out int result,
        out int scoreTarget,
        out int roll) => throw new NotImplementedException();

    [OpenBody]
    public void ApplyEventReward(
        VeyrandTriggerEvent triggerEvent,
        VeyrandTriggerEvent.EventChoice choice,
        VeyrandTriggerEvent.ChoiceReward reward,
        VeyrandNpc playerNpc,
        VeyrandNpc targetNpc,
        VeyrandNpc secondTargetNpc) => throw new NotImplementedException();
}
