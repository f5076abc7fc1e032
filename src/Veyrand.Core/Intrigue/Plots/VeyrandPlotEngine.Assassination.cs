/*
 * Resolves an assassination plot in one pass. ExecuteAssassinationPlot rolls separately for
 * exposure and for success, then applies exposure, the death or survival of the target, and the
 * closing bookkeeping on the plot, in that order. The two outcome methods write the chronicle,
 * raise events for the player and update statistics, while the helpers below them supply the odds,
 * the texts and the event parameters. State lives on the plot and the characters passed in, so the
 * order of calls decides which counters and relationships later steps see.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Intrigue;

/// <content>A plot strikes for a life.</content>
public partial class VeyrandPlotEngine
{
    /// <summary>
    /// These bounds apply before the difficulty bonus and the hired assassin are added, so the
    /// final chance can lie outside 5 to 60.
    /// </summary>
    private const int MinChanceToKill = 5;
    private const int MaxChanceToKill = 60;

    /// <summary>
    /// One key is drawn at random, and only for a revealed murder. Each wording gets the same three
    /// arguments in the same order: victim, kingdom, murderer. A new key must fit them.
    /// </summary>
    private static readonly string[] WaysToTellOfMurder = ["plot_chronicle_assassinated_revealed", "plot_chronicle_assassinated_traced"];
    private static readonly string[] WaysToTellOfPaidMurder = ["plot_chronicle_assassinated_paid", "plot_chronicle_assassinated_hired"];

    /// <summary>
    /// Exposure and success are independent rolls, so four combinations are possible, and a rescue
    /// by the captain adds a fifth result in which neither OnTargetKilled nor OnTargetSurvived
    /// runs. Ids that no longer resolve to a character are dropped from the involved list here, but
    /// they still count in the odds, which use the number of ids.
    /// </summary>
    public void ExecuteAssassinationPlot(int currentDay, VeyrandPlot plot, VeyrandNpc initiator, VeyrandNpc targetNpc, VeyrandWorld world)
    {
        var involved = plot.GetInvolvedNpcIds().Select(GetNpcById).Where(npc => npc != null).ToList();
        var isRevealed = RandomExtension.RollD100() <= GetRevealThreshold(plot, initiator, targetNpc);
        var chance = GetChanceToKill(plot, initiator, targetNpc);
        // Counted before the outcome is applied, because OnTargetKilled reads this total for the
        // nickname and must see the current plot in it.
        initiator.StatsPlotsMade++;
        Logger.Log("Chance of success to kill " + chance);
        var isSuccess = RandomExtension.RollD100() <= chance;
        // The order of the conditions matters: DoesCaptainSavePlayer rolls and raises an event, so
        // it may only be asked once the blow would succeed and the plot is revealed.
        var isSaved = isSuccess && isRevealed && DoesCaptainSavePlayer(initiator, targetNpc);
        // Exposure is handled before the death, so the dependants are looked up while the target
        // still lives. It also applies when the attempt fails or the captain steps in.
        if (isRevealed)
        {
            OnAssassinationPlotRevealed(initiator, targetNpc, involved);
        }

        if (isSuccess && !isSaved)
        {
            OnTargetKilled(plot, initiator, targetNpc, isRevealed, involved);
        }
        else if (!isSuccess)
        {
            OnTargetSurvived(initiator, targetNpc, isRevealed, involved);
        }

        if (initiator.IsPlayer)
        {
            ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.PLOT_SUCCESS, 1, true, null);
        }

        plot.OnPlotExecuted(isSuccess, isRevealed);
        // Revenge needs a target who survived a failed attempt and knows of it, and it follows
        // OnPlotExecuted, so it meets a plot that is already marked as carried out.
        if (!isSuccess && isRevealed)
        {
            AiLordTakesRevengeAgainstPlotter(targetNpc, plot);
        }
    }

    /// <summary>The plotters of a known murder are traitors, and the victim's family hates their leader.</summary>
    public void OnAssassinationPlotRevealed(VeyrandNpc initiator, VeyrandNpc target, List<VeyrandNpc> listInvolvedCharacters)
    {
        // Exposure has these consequences only inside one kingdom; a killer from another realm
        // gains neither the trait nor the hatred of the family here.
        if (initiator.CurrentKingdomId != target.CurrentKingdomId)
        {
            return;
        }

        var characters = VeyrandCharacterEngine.Instance;
        listInvolvedCharacters.ForEach(npc => npc.HasTraitTraitor = true);
        foreach (var relative in characters.GetAliveListDependants(target, false).Where(npc => npc.Id != initiator.Id))
        {
            characters.ChangeRelationshipBetweenNpcs(
                initiator, relative, true, KILL_FAMILY_RELATIONSHIP_CHANGE, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        }

        // A king who plots against someone of his own realm also loses standing with his direct
        // subjects of age, 20 points each. A plotter without a job yields null here and returns.
        if (initiator.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King)
        {
            return;
        }

        foreach (var subject in characters.GetListDirectSubjectsOfAge(initiator))
        {
            characters.ChangeRelationshipBetweenNpcs(
                initiator, subject, false, -20, true, "assassination_reveal", VeyrandNpcRelationship.RelationshipChangeReason.PlotAction);
        }
    }

    /// <summary>
    /// One involved id adds nothing and each further one adds 5, up to 40 at nine ids; each point
    /// of intrigue over the target adds 10. With four ids and intrigue 6 against 5 that is 15 + 10
    /// = 25. Difficulty touches only plots led by the player, and a living assassin adds his own
    /// intrigue on top, so a clamped 60 becomes 70 in RelaxMode before the assassin counts.
    /// </summary>
    private int GetChanceToKill(VeyrandPlot plot, VeyrandNpc initiator, VeyrandNpc target)
    {
        var chance = Math.Min(40, (5 * plot.GetInvolvedNpcIds().Count) - 5) +
            (10 * (initiator.GetTotalIntrigueAttribute() - target.GetTotalIntrigueAttribute()));
        chance = Math.Clamp(chance, MinChanceToKill, MaxChanceToKill);
        if (initiator.IsPlayer)
        {
            chance += GetDifficulty() switch
            {
                SaveSettings.SaveDifficulty.RelaxMode => 10,
                SaveSettings.SaveDifficulty.Easy => 5,
                SaveSettings.SaveDifficulty.Hard => -5,
                SaveSettings.SaveDifficulty.VeryHard => -10,
                SaveSettings.SaveDifficulty.Insane => -25,
                _ => 0,
            };
        }

        return chance + (GetNpcById(plot.AssassinNpcId) is { IsDead: false } assassin ? assassin.AttributeIntrigue : 0);
    }

    /// <summary>
    /// More conspirators raise the chance to kill but also the risk of exposure. With target
    /// intrigue 4, three ids, initiator intrigue 6 and no skill bonus: 50 + 20 + 15 - 60 = 25. The
    /// sum isn't clamped, so a very skilled plotter can push it below zero, where no positive roll
    /// reveals him.
    /// </summary>
    private static int GetRevealThreshold(VeyrandPlot plot, VeyrandNpc initiator, VeyrandNpc target) =>
        50
        + (5 * target.GetTotalIntrigueAttribute())
        + (5 * plot.GetInvolvedNpcIds().Count)
        - (10 * initiator.GetTotalIntrigueAttribute())
        - VeyrandDynastySkillsEngine.Instance.GetBonusFromSkill(initiator, VeyrandDynastySkill.DynastySkillSubtype.IntrigueReveal);

    /// <summary>
    /// Only a player whose highest job is king can be saved, and not by a captain who leads the
    /// plot himself. The captain succeeds on a roll of at most five times his war attribute, so 6
    /// gives 30. The event names the captain, not the king, as its target.
    /// </summary>
    private bool DoesCaptainSavePlayer(VeyrandNpc initiator, VeyrandNpc target)
    {
        var captain = target.IsPlayer && target.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King
            ? target.GetAdvisorsCouncil()?.GetAdvisorForType(VeyrandAdvisorsCouncil.AdvisorType.RoyalCaptain)
            : null;
        if (captain == null || captain.Id == initiator.Id || RandomExtension.RollD100() > 5 * captain.AttributeWar)
        {
            return false;
        }

        TriggerEvent(
            VeyrandTriggerEvent.TriggerEvent.RoyalCaptainAssassinated, new Dictionary<string, object> { ["{TARGET2}"] = initiator, ["target"] = captain });
        return true;
    }

    /// <summary>
    /// The death comes first, so the chronicle, the events and the search for an heir work on a
    /// target who is already dead.
    /// </summary>
    private void OnTargetKilled(VeyrandPlot plot, VeyrandNpc initiator, VeyrandNpc target, bool isRevealed, List<VeyrandNpc> involved)
    {
        target.CauseDeath(VeyrandNpc.HealthDecreaseCause.Assassination);
        var waysToTell = string.IsNullOrEmpty(plot.AssassinNpcId) ? WaysToTellOfMurder : WaysToTellOfPaidMurder;
        // The unrevealed text receives no initiator, which keeps the murderer's name out of the
        // chronicle.
        AddAssassinationChronicle(
            Chronicle.ChronicleType.AssassinationSuccess,
            target,
            isRevealed
                ? GetString(RandomExtension.SampleWording(waysToTell), GetName(target), GetKingdomName(target), GetName(initiator))
                : GetString("plot_chronicle_assassinated_unknown", GetName(target), GetKingdomName(target)));
        TellPlayerOfAssassination(
            isRevealed ? VeyrandTriggerEvent.TriggerEvent.AssassinationSuccessWithReveal : VeyrandTriggerEvent.TriggerEvent.AssassinationSuccessWithoutReveal,
            initiator,
            target,
            involved);
        // The count includes this plot, so the nickname is possible from the third plot on, and
        // only for a murder that became known.
        if (isRevealed && initiator.StatsPlotsMade > 2 && initiator.CanUnlockDukeNickname())
        {
            VeyrandCharacterEngine.Instance.AddNicknameToNpc(
                initiator, DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata.ListNicknamePlotters);
        }

        initiator.OnAssassinationSuccess(target);
        if (target.IsPlayer)
        {
            // Without an expected heir the overlord takes that place, so an overlord who kills
            // such a player also gets the MurderedByHeir case. If neither exists, the comparison
            // with the initiator fails and the case is None.
            var heir = VeyrandCharacterEngine.Instance.GetExpectedHeir(target) ?? VeyrandCharacterEngine.Instance.GetNpcOverlord(target);
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.AssassinationAgainstPlayerSuccess,
                new Dictionary<string, object>(GetParameters(initiator, target))
                {
                    [VeyrandTriggerEvent.CONST_KEY_CASE] =
                        heir == initiator ? VeyrandTriggerEvent.EventCase.MurderedByHeir : VeyrandTriggerEvent.EventCase.None,
                });
        }

        if (initiator.IsPlayer)
        {
            RewardPlayerForMurder(plot, initiator, target);
        }
    }

    /// <summary>
    /// Called after OnAssassinationSuccess, so the success total read here includes whatever that
    /// call recorded; the first achievement needs at least ten.
    /// </summary>
    private void RewardPlayerForMurder(VeyrandPlot plot, VeyrandNpc player, VeyrandNpc target)
    {
        if (player.StatsPlotsAssassinationSuccess > 9)
        {
            UnlockAchievement("F179BDD");
        }

        if (!string.IsNullOrEmpty(plot.AssassinNpcId))
        {
            UnlockAchievement("AE58CC8");
        }

        if (VeyrandRivalryEngine.Instance.GetRivalId(player) == target.Id)
        {
            player.AddNpcHistory("NPC has killed his rival through intrigue!", VeyrandHistoryFeat.HistoryFeatType.RivalKilledByPlayer, target);
        }
    }

    private void OnTargetSurvived(VeyrandNpc initiator, VeyrandNpc target, bool isRevealed, List<VeyrandNpc> involved)
    {
        AddAssassinationChronicle(
            Chronicle.ChronicleType.AssassinationFailure,
            target,
            isRevealed
                ? GetString("plot_chronicle_assassinated_failed_revealed", GetName(target), GetKingdomName(target), GetName(initiator))
                : GetString("plot_chronicle_assassinated_failed_unknown", GetName(target), GetKingdomName(target)));
        TellPlayerOfAssassination(
            isRevealed ? VeyrandTriggerEvent.TriggerEvent.AssassinationFailureWithReveal : VeyrandTriggerEvent.TriggerEvent.AssassinationFailureWithoutReveal,
            initiator,
            target,
            involved);
        // Only a target who learns the names can hold a grudge: he thinks 40 points worse of each
        // involved character, and if he is a king he may also seize the leader's title.
        if (isRevealed)
        {
            foreach (var conspirator in involved)
            {
                VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                    target, conspirator, true, -40, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.PlotAction);
            }

            KingTakesTitleOfMurderer(initiator, target);
        }

        initiator.StatsPlotsAssassinationFailures++;
        if (target.IsPlayer)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.AssassinationAgainstPlayerFailure, GetParameters(initiator, target));
            UnlockAchievement("EEBBD8C");
        }
    }

    /// <summary>
    /// Applies to a computer-led king attacked by a ruling count or duke of his own kingdom. The
    /// pattern also rejects a missing title, so the code below can rely on a non-null job. It is
    /// taken from the old family before the king's family receives it, so the two don't hold it at
    /// once.
    /// </summary>
    private void KingTakesTitleOfMurderer(VeyrandNpc initiator, VeyrandNpc target)
    {
        var title = initiator.GetHighestJob();
        if (target.IsPlayer
            || target.GetHighestRulingJob()?.Type != VeyrandNpcJob.JobType.King
            || target.CurrentKingdomId != initiator.CurrentKingdomId
            || title is not { IsRuling: true, Type: VeyrandNpcJob.JobType.Count or VeyrandNpcJob.JobType.Duke }
            || !initiator.CanRule())
        {
            return;
        }

        VeyrandCharacterEngine.Instance.RemoveJobFromFamily(initiator, title);
        VeyrandCharacterEngine.Instance.AddJobToFamily(target, title, false, false, false);
        ChroniclerEngine.GetInstance().AddChronicle(
            Chronicle.ChronicleType.Generic,
            initiator,
            initiator.CurrentKingdomId,
            GetString("plot_chronicle_assassinated_failed_title", GetName(initiator), GetName(target)));
    }

    /// <summary>
    /// Informs the player as leader or conspirator only. A player who is the target is told through
    /// the separate AgainstPlayer events.
    /// </summary>
    private void TellPlayerOfAssassination(VeyrandTriggerEvent.TriggerEvent type, VeyrandNpc initiator, VeyrandNpc target, List<VeyrandNpc> involved)
    {
        if (initiator.IsPlayer || involved.Exists(npc => npc.IsPlayer))
        {
            TriggerEvent(type, GetParameters(initiator, target));
        }
    }

    private static void AddAssassinationChronicle(Chronicle.ChronicleType type, VeyrandNpc target, string text) =>
        ChroniclerEngine.GetInstance().AddChronicle(type, target, target.CurrentKingdomId, text);

    private string GetKingdomName(VeyrandNpc npc) => GetWorld().GetKingdomById(npc.CurrentKingdomId)?.Name ?? "";

    /// <summary>
    /// Builds a new dictionary on each call, so a caller can add keys without affecting another
    /// event. The initiator goes under {TARGET2} and the victim under target.
    /// </summary>
    private static Dictionary<string, object> GetParameters(VeyrandNpc initiator, VeyrandNpc target) =>
        new() { ["{TARGET2}"] = initiator, ["target"] = target };
}
