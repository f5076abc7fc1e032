/*
 * Moves a plot forward one pass at a time: it recounts the power of those still involved, sets the
 * difficulty of the target and, once the power is enough, advances the state. Several steps may
 * cancel the plot, which sets TargetNpcId to null, so later steps test that id before they go on.
 * Power is summed anew in a pass, while the state and the stall counter carry over. Once a ready
 * plot has counted down to zero, a pass changes neither its power nor its state.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Intrigue;

/// <content>How a plot gathers power, gets ready or falls apart.</content>
public partial class VeyrandPlot
{
    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    /// <summary>One pass; there is one every second day.</summary>
    public void ComputeProgress(SaveSettings saveSettings)
    {
        // Stands before the return below, so a plot awaiting its execution can still give a name
        // away.
        if (HasBeenFoundByPlayer
            && NumberOfConspiratorsRevealed < listInvolvedNpcIds.Count
            && RandomExtension.RollD100() < PROBABILITY_TO_REVEAL_UNKNOWN_CONSPIRATOR)
        {
            NumberOfConspiratorsRevealed++;
        }

        if (IsReadyToExecute)
        {
            return;
        }

        var initiator = Characters.GetNpcById(InitiatorNpcId);
        var target = Characters.GetNpcById(TargetNpcId);
        // A dead initiator gets past this test; GatherPower strikes him off and cancels the plot.
        if (target is not { IsDead: false }
            || initiator == null
            || VeyrandPrisonEngine.Instance.IsNpcImprisoned(initiator, true)
            || VeyrandPrisonEngine.Instance.IsNpcImprisoned(target, true))
        {
            CancelPlot();
            return;
        }

        GatherPower(initiator, target);
        if (TargetNpcId != null)
        {
            MeasureDifficulty(initiator, target, saveSettings);
        }

        if (TargetNpcId != null && PowerLevel >= 100)
        {
            AdvanceState(initiator, target);
        }

        // The counter runs in the later states too, so a prepared plot whose power no longer grows
        // can still be given up.
        if (TargetNpcId != null && HasStalled)
        {
            GiveUp(initiator);
        }

        if (!string.IsNullOrEmpty(AssassinNpcId))
        {
            CheckForAssassin();
        }
    }

    private void GatherPower(VeyrandNpc initiator, VeyrandNpc target)
    {
        var power = PlotBonus;
        // Walks through a copy, because those who die or lose heart are removed from the list
        // itself.
        foreach (var npcId in listInvolvedNpcIds.ToList())
        {
            var npc = npcId == InitiatorNpcId ? initiator : Characters.GetNpcById(npcId);
            if (npc is { IsDead: false } && !IsLosingHeart(npc, target))
            {
                power += GetContribution(npc, target);
                continue;
            }

            listInvolvedNpcIds.Remove(npcId);
            // The initiator can lose heart like the others. The sum then stops where it stands,
            // and that part becomes the power of the cancelled plot.
            if (npcId == InitiatorNpcId)
            {
                Logger.Log("The initiator has left the plot!");
                CancelPlot();
                break;
            }
        }

        // A gain over the last pass resets the counter; going from 40 to 40 or to 35 adds one to
        // it.
        loopsWithoutProgress = power > currentPowerLevel ? 0 : loopsWithoutProgress + 1;
        currentPowerLevel = power;
        IsBonusCounted = true;
    }

    /// <summary>
    /// A duke with Intrigue 4 and no skill bonus gives 10 + 8 = 18. As initiator he gives 20 + 8 =
    /// 28, or 80 + 5 + 8 = 93 against a target with way too many titles. In another kingdom than
    /// the target's, these are halved.
    /// </summary>
    private int GetContribution(VeyrandNpc npc, VeyrandNpc target)
    {
        var isAgainstOwnRuler = TargetNpcId == npc.RulerId;
        var contribution = npc.GetHighestJob()?.Type switch
        {
            VeyrandNpcJob.JobType.King => 15,
            VeyrandNpcJob.JobType.Duke => 10,
            VeyrandNpcJob.JobType.Count => isAgainstOwnRuler && Type == PlotType.ClaimTitle ? 10 : 5,
            _ => 1,
        };
        contribution = npc.IsReligiousNpc ? Math.Max(10, contribution) : contribution;
        // Added before the initiator's multiplier, so his skill bonus is multiplied as well, while
        // his Intrigue is not.
        contribution += VeyrandDynastySkillsEngine.Instance.GetBonusFromSkill(npc, VeyrandDynastySkill.DynastySkillSubtype.IntriguePlotPower);
        if (npc.Id == InitiatorNpcId)
        {
            contribution = target.HasWayTooManyTitles() ? (contribution * 8) + 5 : contribution * 2;
        }

        contribution += 2 * npc.AttributeIntrigue;
        return npc.CurrentKingdomId == target.CurrentKingdomId ? contribution : contribution / 2;
    }

    /// <summary>Whoever does not really hate the target may walk away.</summary>
    private static bool IsLosingHeart(VeyrandNpc npc, VeyrandNpc target)
    {
        // The player stays, and so does anyone who rolls 50 or more or whose opinion of the target
        // is 0 or lower. Without a recorded relationship he can leave.
        if (npc.IsPlayer || RandomExtension.RollD100() > 49 || Characters.GetRelationshipBetweenNpcs(npc, target, false) is { RelationshipLevel: < 1 })
        {
            return false;
        }

        Logger.Log($"{npc.GetCompleteName()} has left the plot against {target.GetCompleteName()}!");
        return true;
    }

    private void MeasureDifficulty(VeyrandNpc initiator, VeyrandNpc target, SaveSettings saveSettings)
    {
        var title = target.GetHighestJob()?.Type ?? VeyrandNpcJob.JobType.None;
        // A title can be claimed only inside the initiator's kingdom and from someone who ranks
        // above a courtier. If the target moves or loses his rank, the plot ends.
        if (Type == PlotType.ClaimTitle && (initiator.CurrentKingdomId != target.CurrentKingdomId || title <= VeyrandNpcJob.JobType.Courtisan))
        {
            CancelPlot();
            return;
        }

        var difficulty = title switch
        {
            VeyrandNpcJob.JobType.King => 80,
            VeyrandNpcJob.JobType.Duke => 50,
            VeyrandNpcJob.JobType.Count => 40,
            _ => target.IsHeroNpc ? 50 : target.IsReligiousNpc ? 40 : 30,
        };
        if (target.HasWayTooManyTitles())
        {
            difficulty /= 3;
        }

        // Both cuts can apply: a king's 80 falls to 26 and then to 8.
        if (initiator.IsPlayer && title == VeyrandNpcJob.JobType.King && saveSettings.IsEasyIndependenceEnabled)
        {
            difficulty /= 3;
        }

        difficultyLevel = difficulty;
    }

    /// <summary>
    /// Takes one step at most per call, and is called with a PowerLevel of 100 or more.
    /// </summary>
    private void AdvanceState(VeyrandNpc initiator, VeyrandNpc target)
    {
        switch (State)
        {
            case PlotState.GatheringPower:
                State = PlotState.PreparingPlan;
                break;
            // Each member adds 5 to the chance, so four of them need a roll of 20 or less. A
            // failed roll or a weak army leaves the state as it is for another try in the next
            // pass.
            case PlotState.PreparingPlan when RandomExtension.RollD100() <= 5 * listInvolvedNpcIds.Count
                && (Type == PlotType.Assassinate || initiator.IsPlayer || IsArmyStrongEnough(target)):
                State = PlotState.ReadyToExecute;
                LoopsBeforeExecution = RandomExtension.NextInt(5, 15);
                if (initiator.IsPlayer)
                {
                    TellPlayerItIsReady(target);
                }

                break;
            case PlotState.ReadyToExecute:
                // The countdown stands still in passes where the plot's power has dropped below
                // the difficulty.
                LoopsBeforeExecution--;
                break;
        }
    }

    private bool IsArmyStrongEnough(VeyrandNpc target)
    {
        var plottersArmy = listInvolvedNpcIds.Sum(id => Characters.GetNpcById(id)?.GetApproximateArmySize() ?? 0);
        var targetArmy = target.GetApproximateArmySize();
        if (target.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            // The levies of his vassals are counted as the king's.
            var provinces = VeyrandGameEngine.Instance.World.GetKingdomById(target.CurrentKingdomId)?.ComputedProvincesCount ?? 0;
            // The plotters' own men are taken off the king's side. With a king's army of 40, 6
            // provinces and 25 plotters, the target counts 40 + 12 - 25 = 27, and 25 * 1.15 =
            // 28.75 is enough.
            targetArmy += (provinces > 4 ? 2 * provinces : 0) - plottersArmy;
        }

        Logger.Log($"Plotters army size is {plottersArmy} while target army is {targetArmy} with target {target.GetCompleteName()}");
        // The fixed margin of 3 helps small armies: 5 against 8 passes, though 5 * 1.15 is just
        // 5.75.
        return plottersArmy * 1.15f >= targetArmy || plottersArmy + 3 >= targetArmy;
    }

    private void TellPlayerItIsReady(VeyrandNpc target)
    {
        var parameters = new Dictionary<string, object> { ["target"] = target };
        var assassin = Type == PlotType.Assassinate ? Characters.GetNpcById(AssassinNpcId) : null;
        var profile = assassin is { IsDead: false } ? VeyrandAssassinEngine.Instance.GetAssassinProfileByNpcId(assassin.Id) : null;
        // The same test fills in the nickname and picks the event that uses it, so an assassin who
        // is dead or no longer in the guild leads to the plain event.
        if (profile != null)
        {
            parameters["{TARGET2}"] = assassin;
            parameters["{NICKNAME}"] = profile.Nickname;
        }

        VeyrandGameEngine.Instance.TriggerEvent(
            profile == null ? VeyrandTriggerEvent.TriggerEvent.PlotReadyToExecute : VeyrandTriggerEvent.TriggerEvent.PlotReadyToExecuteWithAssassin,
            parameters,
            0);
    }

    private void GiveUp(VeyrandNpc initiator)
    {
        CancelPlot();
        initiator.GenerateAmbition();
        if (initiator.IsPlayer)
        {
            VeyrandGameEngine.Instance.TriggerEvent(VeyrandTriggerEvent.TriggerEvent.PlotCancelStalled, new Dictionary<string, object>(), 0);
        }
    }
}
