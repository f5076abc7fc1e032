/*
 * Plays an activity out by raising its events ahead of time, each with a delay counted from today.
 * StartActivityEventsChain builds an EventsChain and calls its start, middle and end in that
 * order, because they share one running delay. Each event goes through TriggerActivityEvent, which
 * finds a target when the activity needs one and passes the event on to the game engine. As a
 * letter may be read long after it was raised, RecastGuest can later put another guest in place of
 * one who has become an enemy.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Budget = Veyrand.Core.Simulation.VeyrandSuperActivityMetadata.VeyrandSuperActivityBudgetOption;
using EventType = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;
using Goal = Veyrand.Core.Simulation.VeyrandSuperActivityMetadata.VeyrandSuperActivityGoal;

namespace Veyrand.Core.Simulation;

/// <summary>Playing an activity out as a chain of events.</summary>
public partial class VeyrandEventDirectorEngine
{
    /// <summary>Raises the start, the middle and the end of an activity, each with its delay from today.</summary>
    public void StartActivityEventsChain(
        VeyrandNpc playerNpc,
        VeyrandActivityMetadata activityMetadata,
        VeyrandWorld world,
        VeyrandNpc optionalTarget = null,
        Dictionary<string, object> parameters = null,
        bool forceUseAltEvent = false,
        Budget superActivityBudget = null,
        Goal superActivityGoal = null,
        bool? isForcedFailure = null)
    {
        // Other types raise no events here, but their day of play is still noted below, so their
        // cooldown starts as well.
        if (activityMetadata.Type is VeyrandActivityMetadata.ActivityType.ChainOfEvents or VeyrandActivityMetadata.ActivityType.Disaster)
        {
            // Budget and goal count only together and only for a known super activity; otherwise
            // both are passed as null. The chain relies on this: RaiseMiddle reads the budget
            // after checking the goal alone.
            var isSuperActivity = superActivityBudget != null
                && superActivityGoal != null
                && activityMetadata.IsSuperActivity
                && VeyrandSuperActivityMetadatas.GetActivityMetadataById(activityMetadata.SuperActivityId) != null;
            var chain = new EventsChain(
                playerNpc,
                activityMetadata,
                world,
                optionalTarget,
                parameters,
                isSuperActivity ? superActivityBudget : null,
                isSuperActivity ? superActivityGoal : null);
            // The order matters, since the delay only grows. With 2 days before the start, gaps of
            // 3 and 4 and 1 day before the end, the events come after 2, 5, 9 and 10 days.
            chain.RaiseStart();
            chain.RaiseMiddle();
            chain.RaiseEnd(forceUseAltEvent, isForcedFailure);
        }

        OnActivityPlayed(activityMetadata, world.CurrenDayIndex);
    }

    /// <summary>Raises one event of an activity, with a target when the activity needs one. Without a target there is no event.</summary>
    public static void TriggerActivityEvent(
        VeyrandNpc npc,
        VeyrandActivityMetadata activityMetadata,
        EventType triggerType,
        int delay,
        VeyrandNpc optionalTarget,
        Dictionary<string, object> parameters)
    {
        // The entries below are written into the caller's own dictionary when one is given, so one
        // dictionary shouldn't serve two events.
        parameters ??= [];
        // When the activity needs no target, optionalTarget is ignored and doesn't reach the
        // parameters.
        if (activityMetadata.DoEventsNeedTargetNpc)
        {
            var target = optionalTarget ?? FindActivityTarget(npc, activityMetadata);
            if (target == null)
            {
                return;
            }

            parameters[VeyrandTriggerEvent.CONST_KEY_TARGET] = target;
            // Marks a guest who was picked here, not one whom the caller chose. RecastGuest needs
            // this mark to replace somebody, so a chosen guest stays.
            if (activityMetadata.RequiresTargetToBeSubject && optionalTarget == null)
            {
                parameters[VeyrandTriggerEvent.CONST_KEY_GUEST_OF] = activityMetadata.Id;
            }

            if (activityMetadata.RequiresTargetToBeOverlord && target.Age < YOUNG_CHILD_AGE)
            {
                parameters[VeyrandTriggerEvent.CONST_KEY_CASE] = VeyrandTriggerEvent.EventCase.LordIsChild;
            }
        }

        VeyrandGameEngine.Instance.TriggerEvent(triggerType, parameters, delay);
    }

    /// <summary>Whom an activity's events would be about now; null when there is nobody.</summary>
    public static VeyrandNpc FindActivityTarget(VeyrandNpc npc, VeyrandActivityMetadata activityMetadata) =>
        ListActivityTargets(npc, activityMetadata).Sample();

    /// <summary>Everybody whom an activity's events could be about now.</summary>
    public static List<VeyrandNpc> ListActivityTargets(VeyrandNpc npc, VeyrandActivityMetadata activityMetadata)
    {
        // Subjects take precedence: the overlord is looked at only when no subject is required.
        // With neither flag set the list is empty, and an event that needs a target is then
        // dropped.
        if (!activityMetadata.RequiresTargetToBeSubject)
        {
            return activityMetadata.RequiresTargetToBeOverlord && FindLord(npc) is { } overlord ? [overlord] : [];
        }

        // A spouse is at home here, and nobody's guest. Whoever marches against his host comes only if there is nobody else.
        var spouse = npc.GetWeddedSpouse();
        // Without a spouse the comparison is with null and leaves nobody out.
        var subjects = VeyrandCharacterEngine.Instance.GetListDirectSubjectsOfAge(npc).FindAll(subject =>
            subject != spouse
            && (!activityMetadata.DoTargetNpcMustBeMale || subject.IsMale())
            && (!activityMetadata.ShouldFilterOutPrisoners || !VeyrandPrisonEngine.Instance.IsNpcImprisoned(subject, true)));
        // Enemies are dropped only if somebody remains.
        var friends = subjects.FindAll(subject => !IsEnemy(npc, subject));
        subjects = friends.Count > 0 ? friends : subjects;
        // Rank is a preference, applied after the choice between friends and enemies. With one
        // friendly commoner and one hostile noble, the commoner is invited; a list without nobles
        // is used as it is.
        var nobles = activityMetadata.RequiresTargetToBeNoble ? subjects.FindAll(subject => subject.HasAnyRulingTitle()) : [];
        return nobles.Count > 0 ? nobles : subjects;
    }

    /// <summary>What was to be told of a guest who has gone to war against the player in the meantime is told of another.</summary>
    internal VeyrandTriggerEvent RecastGuest(VeyrandTriggerEvent letter)
    {
        // The letter changes only if its target is now an enemy, it carries the guest mark and the
        // marked activity is still known. If nobody else can be found, it is recast with the same
        // guest.
        var player = Characters.GetPlayerNpc(false);
        return IsEnemy(player, letter.GetTargetNpc())
            && letter.GetParameters().GetValueOrDefault(VeyrandTriggerEvent.CONST_KEY_GUEST_OF) is string activityId
            && GetActivityMetadataById(activityId, false) is { } activity
                ? Recast(letter, VeyrandTriggerEvent.CONST_KEY_TARGET, FindActivityTarget(player, activity) ?? letter.GetTargetNpc())
                : letter;
    }

    /// <summary>The same letter, told of somebody else.</summary>
    internal VeyrandTriggerEvent Recast(VeyrandTriggerEvent letter, string role, VeyrandNpc npc)
    {
        // Without a record in the catalogue there is nothing to copy, so the letter comes back
        // unchanged.
        if (VeyrandEventMetadatas.GetEventById(letter.Id) is not { } record)
        {
            return letter;
        }

        // Works on a copy of the record and a new dictionary, so that neither the catalogue nor
        // the old letter takes on the new person.
        var recast = VeyrandEventMetadatas.CopyOf(record);
        recast.SetParameters(new Dictionary<string, object>(letter.GetParameters()) { [role] = npc }, Characters.GetPlayerNpc(false));
        // The day belongs to the letter, not to the record; without this line the recast one would
        // lose its place in time.
        recast.MinimumDayForEvent = letter.MinimumDayForEvent;
        return recast;
    }

    /// <summary>
    /// Holds what the events of one chain have in common. An instance serves a single run of start,
    /// middle and end, since the delay is never set back.
    /// </summary>
    private sealed class EventsChain(
        VeyrandNpc playerNpc,
        VeyrandActivityMetadata activity,
        VeyrandWorld world,
        VeyrandNpc target,
        Dictionary<string, object> parameters,
        Budget budget,
        Goal goal)
    {
        /// <summary>
        /// Filled only when the activity is for kings alone and the highest job is King;
        /// CopyParameters then adds it to each event.
        /// </summary>
        private readonly VeyrandKingdom realm = activity.IsOnlyForKings && playerNpc.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King } crown
            ? world.GetKingdomById(crown.KingdomId)
            : null;

        /// <summary>
        /// Days from today to the event being raised; the middle and the end add to it.
        /// </summary>
        private int delay = activity.DelayBeforeStart;

        public void RaiseStart()
        {
            // The activity's own start must be set for a goal's override to be used. With Generic
            // nothing is raised, but the initial delay still counts for what follows.
            if (activity.StartTriggerEvent != EventType.Generic)
            {
                Raise(goal is { HasOverrideStartTriggerEvent: true } ? goal.OverrideStartTriggerEvent : activity.StartTriggerEvent, target, CopyParameters());
            }
        }

        public void RaiseMiddle()
        {
            var count = RandomExtension.NextInt(activity.MinNumberOfEvents, activity.MaxNumberOfEvents);
            var pool = new List<EventType>(activity.ListTriggerEvents);
            // A copy, because types are removed from the pool below and the activity's list must
            // stay whole.
            if (goal != null)
            {
                // A goal replaces both the number and the choice of events: the budget sets how
                // many, and the activity's usual types join only if the goal allows them.
                count = budget.EventsCount;
                pool = [.. goal.ListTriggerEvents, .. goal.AllowsRegularActivityEvents ? activity.ListTriggerEvents : []];
            }

            // A minimum of 0 switches the middle off altogether, even when the maximum or the
            // budget asks for events.
            for (var i = 0; i < count && activity.MinNumberOfEvents > 0; i++)
            {
                var type = pool.Sample();
                // Drawing Generic uses up one of the turns without raising anything or adding to
                // the delay, so fewer events than count may come.
                if (type == EventType.Generic)
                {
                    continue;
                }

                delay += RandomExtension.NextInt(activity.DelayMinBetweenEvents, activity.DelayMaxBetweenEvents);
                RaiseMiddleEvent(type);
                // Takes out one entry, and only for the goal's own types. A type that stands in
                // the pool twice can therefore still be drawn once more.
                if (goal is { AreSuperActivityEventsUnique: true } && goal.ListTriggerEvents.Contains(type))
                {
                    pool.Remove(type);
                }
            }
        }

        public void RaiseEnd(bool forceUseAltEvent, bool? isForcedFailure)
        {
            // An activity without an end has none in any case: neither the alternative, the goal's
            // override nor a failure is considered.
            if (activity.EndTriggerEvent == EventType.Generic)
            {
                return;
            }

            // Later choices overrule earlier ones: the usual or alternative end gives way to the
            // goal's override, and a failure replaces them all.
            var type = forceUseAltEvent && activity.AltEndTriggerEvent != EventType.Generic ? activity.AltEndTriggerEvent : activity.EndTriggerEvent;
            if (goal is { HasOverrideEndTriggerEvent: true })
            {
                type = goal.OverrideEndTriggerEvent;
            }

            // The roll is made only when failure is possible and not forced. With a probability of
            // 30, rolls up to and including 30 fail.
            if (activity.CanHaveFailure && (isForcedFailure == true || RandomExtension.RollD100() <= activity.ProbabilityOfFailure))
            {
                type = activity.FailureTriggerEvent;
            }

            delay += activity.DelayBeforeEnd;
            Raise(type, target, CopyParameters());
        }

        private void RaiseMiddleEvent(EventType type)
        {
            var eventParameters = CopyParameters();

            // A guest of honour belongs to the goal's own events; the activity's usual ones find somebody themselves.
            var eventTarget = goal == null || goal.ListTriggerEvents.Contains(type) ? target : null;
            // The second person is optional: if nobody fits, the event is raised without one.
            if (goal is { HasSecondTargetNpc: true, SecondTargetNpcQuerier: not null })
            {
                // For a plot the second person is its victim, who must be free, of age, in the
                // player's kingdom and not the guest himself; the querier is not asked then.
                var second = goal.RequiresActivePlot
                    ? FindVictimAmongGuests(eventTarget)
                    : Instance.GetTargetFromQuerier(goal.SecondTargetNpcQuerier, null, world, playerNpc, eventParameters, eventTarget, true);
                if (second != null)
                {
                    eventParameters[VeyrandTriggerEvent.CONST_KEY_TARGET2_KEYWORD] = second;
                }
            }

            Raise(type, eventTarget, eventParameters);
        }

        /// <summary>Whoever looks for friends for a plot has to hide it from its victim, if he has come.</summary>
        private VeyrandNpc FindVictimAmongGuests(VeyrandNpc friend) =>
            VeyrandCharacterEngine.Instance.GetNpcById(VeyrandPlotEngine.Instance.GetPlotStartedByNpc(playerNpc)?.TargetNpcId)
                is { IsFree: true, IsOfAge: true } victim
            && victim != friend
            && victim.CurrentKingdomId == playerNpc.CurrentKingdomId
                ? victim
                : null;

        private void Raise(EventType type, VeyrandNpc eventTarget, Dictionary<string, object> eventParameters) =>
            TriggerActivityEvent(playerNpc, activity, type, delay, eventTarget, eventParameters);

        /// <summary>
        /// Gives each event its own dictionary, since the target, second target and guest mark are
        /// written into it and would otherwise carry over to the next. The copy is shallow: the
        /// people and the realm in it are shared.
        /// </summary>
        private Dictionary<string, object> CopyParameters()
        {
            var copy = new Dictionary<string, object>(parameters ?? []);
            if (realm != null)
            {
                copy[VeyrandTriggerEvent.CONST_KEY_REALM] = realm;
            }

            return copy;
        }
    }
}
