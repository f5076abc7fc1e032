/*
 * Gathers the pledge operations of the challenges engine, from creation through finished tasks to
 * the end of a pledge, around the list in listPledges.
 */
namespace Veyrand.Core;

/// <summary>Promises given to other characters, kept or broken in time.</summary>
public partial class ChallengesEngine
{
    /// <summary>
    /// Hands out the engine's own list, not a copy, so adding or removing entries changes the
    /// engine's state.
    /// </summary>
    public List<Challenge> GetListPledgeChallenges() => listPledges;

    [OpenBody]
    public void CreatePledge(
        VeyrandWorld world, VeyrandNpc targetNpc, ChallengeModel.PledgeSubType pledgeType, int pledgeDuration, VeyrandNpc secondTarget = null)
    {
    }

    [OpenBody]
    public void OnPledgeTaskFinished(VeyrandNpc playerNpc, string targetNpcId, ChallengeModel.PledgeSubType pledgeType)
    {
    }

    [OpenBody]
    public void OnPledgeTaskFinished(VeyrandNpc playerNpc, string targetNpcId, ChallengeModel.PledgeSubType pledgeType, string secondTargetNpcId)
    {
    }

    [OpenBody]
    public void FinishPledge(Challenge pledge, VeyrandNpc playerNpc, bool isSuccess)
    {
    }

    [OpenBody]
    public void OnDayPassed(VeyrandWorld world, int currentDay, int dayOfYear)
    {
    }
}
