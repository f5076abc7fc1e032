using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Simulation;

public sealed class ActivityEndTests
{
    private const Trigger Success = Trigger.PledgeSuccess;
    private const Trigger Failure = Trigger.PledgeFailed;

    [Theory]
    [InlineData(true, 0, true, Failure)]
    [InlineData(true, 0, false, Success)]
    [InlineData(true, 0, null, Success)]
    [InlineData(true, 100, null, Failure)]
    [InlineData(true, 100, false, Failure)]
    [InlineData(false, 100, true, Success)]
    public void A_chain_that_can_fail_does_so_by_force_or_by_the_dice(bool canFail, int chance, bool? isForced, Trigger end)
    {
        using var realm = new SmallRealm();
        var activity = new VeyrandActivityMetadata
        {
            Id = "errand",
            Type = VeyrandActivityMetadata.ActivityType.ChainOfEvents,
            EndTriggerEvent = Success,
            FailureTriggerEvent = Failure,
            CanHaveFailure = canFail,
            ProbabilityOfFailure = chance,
            DelayBeforeEnd = 12,
        };

        VeyrandEventDirectorEngine.Instance.StartActivityEventsChain(realm.PlayKing(), activity, realm.World, isForcedFailure: isForced);

        var waiting = Assert.Single(VeyrandGameEngine.Instance.GetListSavedEvents(), waiting => waiting.EventType is Success or Failure);
        Assert.Equal((end, realm.World.CurrenDayIndex + 12), (waiting.EventType, waiting.MinimumDayForEvent));
    }
}
