using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Goals;

/// <summary>Promises given to other characters, kept or broken in time.</summary>
public partial class ChallengesEngine
{
    private const int PledgeCheckInterval = 7;

    public List<Challenge> GetListPledgeChallenges() => listPledges;

    public void CreatePledge(
        VeyrandWorld world, VeyrandNpc targetNpc, ChallengeModel.PledgeSubType pledgeType, int pledgeDuration, VeyrandNpc secondTarget = null)
    {
        var model = PledgeChallengeModels.GetTemplateModelByPledgeSubtype(pledgeType);
        if (model == null || targetNpc == null)
        {
            return;
        }

        var pledge = GenerateChallengeFromModel(model, false, 0);
        pledge.SetPledgeTarget(world, targetNpc, pledgeDuration);
        pledge.PledgeMakerNpcId = GetPlayerNpc()?.Id;
        if (pledgeType == ChallengeModel.PledgeSubType.CharacterDies)
        {
            pledge.PledgeSecondTargetId = secondTarget?.Id;
        }
    }

    public void OnPledgeTaskFinished(VeyrandNpc playerNpc, string targetNpcId, ChallengeModel.PledgeSubType pledgeType) =>
        KeepPledges(playerNpc, pledge => pledge.PledgeSubtype == pledgeType && pledge.PledgeTargetId == targetNpcId);

    public void OnPledgeTaskFinished(VeyrandNpc playerNpc, string targetNpcId, ChallengeModel.PledgeSubType pledgeType, string secondTargetNpcId) =>
        KeepPledges(playerNpc, pledge =>
            pledge.PledgeSubtype == pledgeType && pledge.PledgeTargetId == targetNpcId && pledge.PledgeSecondTargetId == secondTargetNpcId);

    /// <summary>One of the five buildings, or a work of its town, keeps the promise to build in a county. Monuments are no county's own.</summary>
    public void OnPlayerBuilds(VeyrandNpc playerNpc, VeyrandCounty county)
    {
        var ruler = VeyrandCharacterEngine.Instance.GetCountyRuler(playerNpc.CurrentKingdomId, county, true, true);
        if (ruler != null)
        {
            OnPledgeTaskFinished(playerNpc, ruler.Id, ChallengeModel.PledgeSubType.CountyBuild);
        }
    }

    /// <summary>Settles a promise: its rewards or its price, and the news of it.</summary>
    public void FinishPledge(Challenge pledge, VeyrandNpc playerNpc, bool isSuccess)
    {
        listPledges.Remove(pledge);
        var model = PledgeChallengeModels.GetTemplateModelByPledgeSubtype(pledge.PledgeSubtype);
        if (model == null)
        {
            return;
        }

        var parameters = new Dictionary<string, object>();
        var target = string.IsNullOrEmpty(pledge.PledgeTargetId) ? null : GetNpcById(pledge.PledgeTargetId);
        if (target != null)
        {
            parameters[VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD] = target;
        }

        var context = new VeyrandTriggerEvent();
        context.SetParameters(parameters, playerNpc);
        var rewards = isSuccess ? model.ListSuccessRewards : model.ListFailureRewards;

        // The labels speak of the world before the rewards change it.
        parameters["{REWARD}"] = VeyrandTriggerEvent.ChoiceReward.JoinLabels(rewards, playerNpc, context, TranslationService.Instance);
        foreach (var reward in rewards)
        {
            VeyrandEventDirectorEngine.Instance.ApplyEventReward(context, null, reward, playerNpc, target, null);
        }

        parameters["{PROMISE}"] = pledge.GetPledgeLabel();
        parameters[VeyrandTriggerEvent.CONST_KEY_CASE] = GetCase(pledge, target, isSuccess);
        TriggerEvent(isSuccess ? VeyrandTriggerEvent.TriggerEvent.PledgeSuccess : VeyrandTriggerEvent.TriggerEvent.PledgeFailed, parameters);
    }

    private static VeyrandTriggerEvent.EventCase GetCase(Challenge pledge, VeyrandNpc target, bool isSuccess)
    {
        var hasLostLand = pledge.PledgeSubtype == ChallengeModel.PledgeSubType.CountyBuild
            && target?.GetListRulingJobs().Exists(title => title.Type == VeyrandNpcJob.JobType.Count) == false;
        return hasLostLand && !isSuccess ? VeyrandTriggerEvent.EventCase.NowhereToBuild
            : pledge.IsInheritedPledge() ? VeyrandTriggerEvent.EventCase.InheritedPromise
            : VeyrandTriggerEvent.EventCase.None;
    }

    /// <summary>Nobody keeps what a stranger has promised.</summary>
    internal void ForgetPledges() => listPledges.Clear();

    /// <summary>
    /// Once a week: a promise whose time is up is broken. One to a dead character is void, and so is what an heir's father promised him.
    /// </summary>
    public void OnDayPassed(VeyrandWorld world, int currentDay, int dayOfYear)
    {
        if (currentDay % PledgeCheckInterval != 0)
        {
            return;
        }

        foreach (var pledge in listPledges.ToList())
        {
            if (IsGoneOrPlayer(pledge.PledgeTargetId) || GetNpcById(pledge.PledgeSecondTargetId) is { IsPlayer: true })
            {
                listPledges.Remove(pledge);
            }
            else if (pledge.PledgeSubtype == ChallengeModel.PledgeSubType.CharacterDies && IsGoneOrPlayer(pledge.PledgeSecondTargetId))
            {
                // He died abroad, or the player has another lord by now: dead is dead.
                FinishPledge(pledge, GetPlayerNpc(), true);
            }
            else if (currentDay >= pledge.PledgeExpirationWorldDay)
            {
                FinishPledge(pledge, GetPlayerNpc(), false);
            }
        }
    }

    private bool IsGoneOrPlayer(string npcId) => !string.IsNullOrEmpty(npcId) && GetNpcById(npcId) is null or { IsDead: true } or { IsPlayer: true };

    private void KeepPledges(VeyrandNpc playerNpc, Predicate<Challenge> isKept) =>
        listPledges.FindAll(isKept).ForEach(pledge => FinishPledge(pledge, playerNpc, true));
}
