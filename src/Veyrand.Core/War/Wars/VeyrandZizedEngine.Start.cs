/*
 * Starts wars and decides who fights on each side. StartWarBetweenNpcs settles whether the war is
 * internal, gathers the attackers, then the defenders, and passes both lists to GenerateWar.
 * Attackers come by one of two routes, for internal or foreign wars, while defenders are allies,
 * subjects and sometimes the overlord. Both lists end in KeepThoseWhoCanFight, which drops nulls,
 * duplicates and those who aren't free, though the leader of a side stays in any case. A revolt
 * takes the same path, with a short-lived plot to carry its members.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;

namespace Veyrand.Core.War;

/// <content>How a war begins and who joins it.</content>
public partial class VeyrandZizedEngine
{
    public VeyrandWar StartWarBetweenNpcs(
        VeyrandNpc originAttackerNpc, VeyrandNpc targetNpc, VeyrandNpcJob targetJob, CasusBelli casusBelli, VeyrandPlot plot, VeyrandWar.WarType warType)
    {
        // During the tutorial nobody can start a war against the player, so callers must be ready
        // for null.
        if (targetNpc.IsPlayer && IsTutorialInProgress())
        {
            return null;
        }

        if (GetWarBetweenTwoNpcs(originAttackerNpc.Id, targetNpc.Id) != null)
        {
            Logger.Log($"{originAttackerNpc.GetCompleteName()} and {targetNpc.GetCompleteName()} are already at war");
        }

        // The kingdom of the claimed title decides, not the one where the target lives. The title
        // must not be null.
        var isInternalWar = originAttackerNpc.CurrentKingdomId == targetJob.KingdomId;
        // Attackers have to be gathered first, because the defenders' list leaves out whoever is
        // already among them. The last argument marks a real call to arms, which can change
        // relationships.
        var attackers = GetPotentialAttackersInConflict(originAttackerNpc, targetNpc, plot, isInternalWar, true);
        var defenders = GetPotentialDefendersInConflict(originAttackerNpc, targetNpc, attackers, isInternalWar);
        return GenerateWar(originAttackerNpc, targetNpc, attackers, defenders, isInternalWar, targetJob, casusBelli, warType);
    }

    /// <summary>False when the claim is gone, one of the two is dead, the title has changed hands, or it is less than a duchy and lies abroad.</summary>
    public bool CanPressClaim(VeyrandNpc attacker, VeyrandNpc target, VeyrandNpcJob title) =>
        !attacker.IsDead
        && !target.IsDead
        && attacker.GetCasusBelliByJob(title) != null
        && HoldsTitle(target, title)
        && (title.Type == VeyrandNpcJob.JobType.Duke || title.KingdomId == attacker.CurrentKingdomId);

    /// <summary>A span around what the leader's land could send: that of his kingdom, or his own. Whether anybody comes is another matter.</summary>
    public (int Low, int High) EstimateArmySize(VeyrandNpc leader, bool isForeignWar, int scramblingRange)
    {
        // A foreign war or a ruling king counts the whole kingdom, without mercenaries; otherwise
        // only the leader's own land counts.
        var size = isForeignWar || leader.GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.King }
            ? GetKingdomApproximateArmySize(leader, leader.CurrentKingdomId, withMercenaries: false)
            : GetDukeOrCountApproximateArmySize(leader);
        // Integer division rounds down to tens. With a range of 10, a size of 47 becomes 40 and
        // gives 30 to 50, while a size of 3 becomes 0 and gives 1 to 10.
        var rounded = size / 10 * 10;
        return (Math.Max(1, rounded - scramblingRange), rounded + scramblingRange);
    }

    /// <summary>A revolt: the plotters go to war together at once.</summary>
    public VeyrandWar EasyCreateWarWithPlotters(
        VeyrandWorld world, VeyrandNpc targetNpc, VeyrandNpc initiator, List<VeyrandNpc> listPlotters, VeyrandWar.WarType warType)
    {
        // The plot only serves to bring the plotters into the war, since GetInternalAttackers
        // reads its members.
        var plot = VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(world, initiator, targetNpc, VeyrandPlot.PlotType.ClaimTitle, false, false);
        foreach (var plotter in listPlotters.Where(npc => npc.Id != initiator.Id))
        {
            plot.AddConspirator(plotter);
        }

        // The claim is on the target's highest title, whose kingdom is read at once, so the target
        // must hold one.
        var war = StartWarBetweenNpcs(initiator, targetNpc, targetNpc.GetHighestJob(), null, plot, warType);
        // Cancelled only now, because the attackers are read from the plot while the war is being
        // started. This also happens when no war came of it.
        plot.CancelPlot();
        return war;
    }

    public List<VeyrandNpc> GetPotentialAttackersInConflict(
        VeyrandNpc originAttackerNpc, VeyrandNpc targetNpc, VeyrandPlot optionalPlot, bool isInternalWar, bool isCallForWar)
    {
        // An ally of both sides is called by neither alliance: here the target's allies are
        // dropped, and GetPotentialDefendersInConflict drops the attacker's.
        var targetAllies = ToIds(VeyrandDiplomazuRevoru.Instance.GetListAlliesForNpc(targetNpc, true, true));
        var allies = VeyrandDiplomazuRevoru.Instance.GetListAlliesForNpc(originAttackerNpc, false, true)
            .FindAll(npc => npc.Id != targetNpc.Id && !targetAllies.Contains(npc.Id));
        return isInternalWar
            ? GetInternalAttackers(originAttackerNpc, targetNpc, optionalPlot, isCallForWar, allies, targetAllies)
            : GetForeignAttackers(originAttackerNpc, targetNpc, allies);
    }

    public List<VeyrandNpc> GetPotentialDefendersInConflict(
        VeyrandNpc originAttackerNpc, VeyrandNpc targetNpc, List<VeyrandNpc> listAttackers, bool isInternalWar)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var attackerAllies = ToIds(VeyrandDiplomazuRevoru.Instance.GetListAlliesForNpc(originAttackerNpc, false, true));
        List<VeyrandNpc> defenders = [targetNpc];
        // In a foreign war, allies who live in the attacker's kingdom stay out, as they would
        // fight their own realm.
        defenders.AddRange(VeyrandDiplomazuRevoru.Instance.GetListAlliesForNpc(targetNpc, true, true)
            .Where(npc => npc.Id != originAttackerNpc.Id
                && !attackerAllies.Contains(npc.Id)
                && (isInternalWar || npc.CurrentKingdomId != originAttackerNpc.CurrentKingdomId)));

        // A target whose ruler is the attacker gets no overlord, since the overlord is the very
        // one attacking him.
        var hasOtherOverlord = !string.IsNullOrEmpty(targetNpc.RulerId) && targetNpc.RulerId != originAttackerNpc.Id;
        var overlord = hasOtherOverlord ? characters.GetNpcOverlord(targetNpc) : null;
        if (overlord != null && !isInternalWar)
        {
            Logger.Log("War - This is a foreign war, so the king's subject come too!");
            // An overlord up to duke gives way to the king, if there is one. The comparison
            // follows the declared order of JobType, so reordering that enum changes who leads. An
            // overlord without a title stays, because comparing null gives false.
            var leader = overlord.GetHighestJob()?.Type <= VeyrandNpcJob.JobType.Duke
                ? characters.GetKingdomKing(targetNpc.CurrentKingdomId) ?? overlord
                : overlord;
            defenders.Add(leader);
            defenders.AddRange(characters.GetListDirectSubjectsForWar(leader));
        }
        else if (overlord != null && DoesOverlordDefend(originAttackerNpc, targetNpc, overlord))
        {
            // In an internal war the overlord comes alone, without his other subjects.
            defenders.Add(overlord);
        }

        // Subjects follow the target into a foreign war whatever they think of him. In an internal
        // one, those at -90 or lower stay away, and a missing relationship counts as 0.
        defenders.AddRange(characters.GetListDirectSubjectsForWar(targetNpc)
            .Where(npc => !isInternalWar || (GetRelationshipLevel(npc, targetNpc) ?? 0) >= -89));

        var attackerIds = ToIds(listAttackers);
        // Whoever already attacks can't defend as well, so a subject who joined the plot fights
        // only against his lord. The target is exempt, as his side needs its leader.
        return KeepThoseWhoCanFight(defenders, targetNpc).FindAll(npc => npc.Id == targetNpc.Id || !attackerIds.Contains(npc.Id));
    }

    private List<VeyrandNpc> GetInternalAttackers(
        VeyrandNpc attacker, VeyrandNpc target, VeyrandPlot plot, bool isCallForWar, List<VeyrandNpc> allies, HashSet<string> targetAllies)
    {
        var characters = VeyrandCharacterEngine.Instance;
        List<VeyrandNpc> attackers = [attacker, .. allies];
        if (plot != null)
        {
            // Plotters without a ruling title don't take the field, and neither do allies of the
            // target.
            attackers.AddRange(plot.GetInvolvedNpcIds()
                .Select(GetNpcById)
                .Where(npc => npc != null && npc.HasAnyRulingTitle() && !targetAllies.Contains(npc.Id)));
            attackers.AddRange(GetHatingSubjects(attacker, target, plot, targetAllies));
        }
        else if (attacker.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King, IsRuling: true })
        {
            var subjects = characters.GetListDirectSubjectsForWar(attacker);
            attackers.AddRange(subjects);
            // Without a real call to arms the list can be asked for and no relationship changes.
            // With one, each subject is affected, even those the filter below sends home, and that
            // filter reads the levels after this loop.
            if (isCallForWar)
            {
                foreach (var subject in subjects)
                {
                    characters.ChangeRelationshipBetweenNpcs(
                        subject,
                        attacker,
                        true,
                        RULER_ATTACK_INTERNAL_WAR_PENALTY,
                        true,
                        "generic",
                        VeyrandNpcRelationship.RelationshipChangeReason.InternalWar);
                }
            }
        }

        // Without a plot, only those at 10 or more towards the attacker follow him; a missing
        // relationship counts as 10 and passes, while 9 does not. Members of a plot come
        // regardless.
        return KeepThoseWhoCanFight(attackers, attacker)
            .FindAll(npc => npc.Id != target.Id && (plot != null || npc.Id == attacker.Id || (GetRelationshipLevel(npc, attacker) ?? 10) >= 10));
    }

    /// <summary>In a great revolt every lord joins who hates the king more than the size of his realm forgives.</summary>
    private List<VeyrandNpc> GetHatingSubjects(VeyrandNpc attacker, VeyrandNpc target, VeyrandPlot plot, HashSet<string> targetAllies)
    {
        // Only a king in the attacker's own kingdom faces this, and only if he is the player or
        // the plot is for independence.
        if ((!target.IsPlayer && !plot.IsPlotForIndependence)
            || target.CurrentKingdomId != attacker.CurrentKingdomId
            || target.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King)
        {
            return [];
        }

        // More provinces raise the threshold and so make joining easier. With 30 provinces it is
        // -20: a lord at -21 joins, one at -20 doesn't. Strangers count as 0 and join only above
        // 50 provinces.
        var threshold = GetWorld().GetKingdomById(target.CurrentKingdomId).ComputedProvincesCount - 50;
        var subjects = VeyrandCharacterEngine.Instance.GetListAllRulingLordsInKingdom(target.CurrentKingdomId)
            .Where(npc => (GetRelationshipLevel(npc, target) ?? 0) < threshold && !targetAllies.Contains(npc.Id))
            .ToList();
        Logger.Log($"Adding {subjects.Count} hating subjects to plot war");
        return subjects;
    }

    private List<VeyrandNpc> GetForeignAttackers(VeyrandNpc attacker, VeyrandNpc target, List<VeyrandNpc> allies)
    {
        var characters = VeyrandCharacterEngine.Instance;
        // Subjects of the player refuse below 0, while those of other attackers come whatever
        // their opinion. Allies living in the target's kingdom are left out.
        List<VeyrandNpc> attackers =
        [
            .. characters.GetListDirectSubjectsForWar(attacker)
                .Where(npc => !attacker.IsPlayer || characters.GetRelationshipBetweenNpcs(npc, attacker, true).RelationshipLevel >= 0),
            attacker,
            .. allies.Where(npc => npc.CurrentKingdomId != target.CurrentKingdomId),
        ];
        return KeepThoseWhoCanFight(attackers, attacker).FindAll(npc => npc.Id != target.Id);
    }

    private bool DoesOverlordDefend(VeyrandNpc attacker, VeyrandNpc target, VeyrandNpc overlord)
    {
        if (overlord.IsPlayer)
        {
            return true;
        }

        // A level of -24 is still enough to help, and a missing relationship counts as 0.
        if ((GetRelationshipLevel(overlord, target) ?? 0) < -24)
        {
            return false;
        }

        // Applies only when both sides are counts and neither is the player; in other quarrels the
        // overlord comes whatever his gold.
        var isQuarrelOfCounts = !attacker.IsPlayer
            && !target.IsPlayer
            && attacker.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Count
            && target.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Count;
        // The gold needed rises by 2 with each 365 days: on day 3650 he must own more than 20.
        return !isQuarrelOfCounts || overlord.Gold > 2 * (GetWorld().CurrenDayIndex / 365);
    }

    /// <summary>Nobody fights twice, from a prison or from the grave.</summary>
    private static List<VeyrandNpc> KeepThoseWhoCanFight(List<VeyrandNpc> participants, VeyrandNpc leader) => participants
        .Where(npc => npc != null && (npc.Id == leader.Id || npc.IsFree))
        .DistinctBy(npc => npc.Id)
        .ToList();

    /// <summary>
    /// Sides are compared by id. The list must hold no null entries.
    /// </summary>
    private static HashSet<string> ToIds(List<VeyrandNpc> npcs) => npcs.Select(npc => npc.Id).ToHashSet();

    /// <summary>Null when the two don't know each other.</summary>
    private static int? GetRelationshipLevel(VeyrandNpc npc, VeyrandNpc otherNpc) =>
        VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(npc, otherNpc, false)?.RelationshipLevel;
}
