/*
 * Checks the written events and activities of a started game by querying its catalogues, so most
 * rules here concern content and not the engine's behaviour. The wide rules on texts and rewards
 * are handed to EventLint and StoryLint, while the other tests hold minimum counts and coverage.
 * CountSureStories is the shared measure of how many stories can be relied on for an event type,
 * and Activities joins the catalogues that several tests walk through. Many assertions gather the
 * offenders and demand an empty list, so a failure names what has to be written or changed.
 */
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using ActivityType = Veyrand.Core.Simulation.VeyrandActivityMetadata.ActivityType;
using ConditionType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ConditionType;
using EventType = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Simulation;

public sealed class EventContentTests : IDisposable
{
    /// <summary>How many stories there must be of what a player meets again and again.</summary>
    private static readonly (int Least, EventType[] Types)[] Recurring =
    [
        (12, [EventType.HuntEvent]),
        (10, [EventType.LoveCourtingEvent]),
        (8, [EventType.RivalryAdventure]),
        (6, [EventType.ActivityDiplomaticVisit]),
        (4,
        [
            EventType.MythosNyarlathotepEvent, EventType.MythosYogsothothEvent, EventType.MythosHashurEvent, EventType.MythosAzathothEvent,
            EventType.MythosCthulhuEvent,
        ]),
        (3, [EventType.DukesGatheringHappy, EventType.ChildReachesAgeEight, EventType.ChildReachesAgeTwelve, EventType.MariageCeremonyPay]),
        (3, [EventType.LordContestingPlayerOnBattlefield, EventType.LordContestingPlayerMissingFromBattlefield, EventType.PrisonPrisonerNegotiates]),
        (1, [.. Enum.GetValues<EventType>().Except([EventType.Generic, EventType.CountyBuilding, EventType.WarBattleDuelWithPlayer])]),
    ];

    /// <summary>Only a king has a council.</summary>
    private static readonly ConditionType[] NeedCrown =
    [
        ConditionType.IsKing, ConditionType.HasAdvisor, ConditionType.HasEconomicAdvisor, ConditionType.HasMilitaryAdvisor, ConditionType.HasSpymaster,
        ConditionType.HasLearningAdvisor, ConditionType.HasDiplomacyAdvisor, ConditionType.HasReligiousAdvisor,
    ];

    /// <summary>
    /// xUnit makes a new instance of the class for each test case, each InlineData row included, so
    /// every case starts its own game here and ends it in Dispose.
    /// </summary>
    private readonly TestGame game = TestGame.Start();

    private VeyrandGameEngine Driver => game.Driver;

    /// <summary>
    /// The list is put together anew at each access. Disasters are in it too, which is why the
    /// chain test below has to filter by type.
    /// </summary>
    private IEnumerable<VeyrandActivityMetadata> Activities =>
    [
        .. Driver.ActivityMetadatas.ListActivities, .. Driver.OrdersActivityMetadatas.ListActivities, .. Driver.NpcActivityMetadatas.ListNpcActivities,
        .. Driver.PlotActivityMetadatas.ListNpcActivities, .. Driver.VeyrandDisasterMetadatas.ListDisastersMetadatas,
    ];

    [Fact]
    public void Every_event_reads_well_and_can_do_what_it_promises()
    {
        // Both lints collect findings instead of stopping at the first, and the join below prints
        // them one to a line, so a single run shows everything that is wrong.
        List<string> findings = [.. new EventLint(Driver, game.Player).Check(), .. new StoryLint(Driver.EventMetadatas, Driver.ActivityMetadatas).Check()];

        Assert.True(findings.Count == 0, string.Join('\n', findings));
    }

    /// <summary>These states come about by nothing but a story's reward.</summary>
    [Theory]
    [InlineData(ConditionType.HasPotentialMistressInLove, "NPC_FALLS_IN_LOVE")]
    [InlineData(ConditionType.HasMistress, "NPC_BECOMES_MISTRESS")]
    [InlineData(ConditionType.MythosMinProgress, "MYTHOS_PROGRESS")]
    [InlineData(ConditionType.None, "TARGET_BECOMES_SAINT")]
    [InlineData(ConditionType.None, "REMOVE_TRAITOR_TRAIT")]
    public void What_only_a_reward_can_bring_about_is_given_by_a_story_that_does_not_ask_for_it(ConditionType condition, string reward) => Assert.Contains(
        Driver.EventMetadatas.ListTriggerEvents.Concat(Driver.EventMetadatas.ListRandomEvents),
        record => !record.ListConditions.Exists(asked => asked.Type == condition) &&
            record.ListChoices.SelectMany(choice => choice.ListSuccessRewards).Any(given => $"{given.Type}" == reward));

    [Fact]
    public void There_are_stories_enough_for_a_long_life_in_any_rank()
    {
        // CountSureStories counts for the eight mixes of rank, plot and side of war and keeps the
        // smallest. With five stories free of conditions, three for kings and two for the others,
        // a king has eight and the rest seven, so the type counts seven. Cooldowns, special cases
        // and other conditions, age apart, make a story unsure. A type may stand in two rows:
        // HuntEvent must reach both 12 and 1.
        Assert.Empty(Recurring.SelectMany(kind => kind.Types.Where(type => CountSureStories(type) < kind.Least)));

        var random = Driver.EventMetadatas.ListRandomEvents;
        // One condition from NeedCrown is enough to take a story out of this count, whatever else
        // it asks for.
        var withoutCrown = random.FindAll(record => !record.ListConditions.Exists(condition => NeedCrown.Contains(condition.Type)));
        Assert.True(random.Count >= 150, $"only {random.Count} random events");
        Assert.True(withoutCrown.Count >= 100, $"only {withoutCrown.Count} random events for those who are not kings");

        // Some nine are told in a year, and a child that owns nothing should know none of them until it is grown.
        var forChildren = random.FindAll(record => record.ListConditions.TrueForAll(condition =>
            condition.Type is ConditionType.MaxAge or ConditionType.IsLandless or ConditionType.IsNotKing or ConditionType.HasLord
            || (condition.Type == ConditionType.MinAge && condition.ConditionValueNumber <= 10)));
        // A story without conditions counts as well, because TrueForAll holds for an empty list.
        // One with MinAge 10 is counted and one with MinAge 11 is not.
        Assert.True(forChildren.Count >= 60, $"only {forChildren.Count} random events for a child without land");
    }

    /// <summary>Its people are chosen when an undertaking begins, and weeks may pass until they are told of.</summary>
    [Fact]
    public void Nobody_who_has_died_since_sits_at_the_table()
    {
        var goals = VeyrandEventDirectorEngine.Instance.VeyrandSuperActivityMetadatas.ListSuperActivities.SelectMany(great => great.ListGoals);
        // A start event is late only if its activity has a delay; with DelayBeforeStart at 0 it is
        // told at once, while its people are still as they were chosen. The events along the way
        // and at the end are late in either case. The diplomatic visit is added by hand.
        var late = Activities
            .SelectMany(activity => activity.ListTriggerEvents.Concat(
                [activity.EndTriggerEvent, activity.AltEndTriggerEvent, activity.FailureTriggerEvent]))
            .Concat(Activities.Where(activity => activity.DelayBeforeStart > 0).Select(activity => activity.StartTriggerEvent))
            .Concat(goals.SelectMany(goal => goal.ListTriggerEvents))
            .Append(EventType.ActivityDiplomaticVisit)
            .ToHashSet();

        // The search text has no closing brace, so {TARGET2} is found as well as {TARGET}. Stories
        // of love are exempt, and only the possible texts are searched, not the titles or choices.
        var told = Driver.EventMetadatas.ListTriggerEvents
            .Where(record => late.Contains(record.Trigger) && record is { ShouldBeCanceledIfTargetIsDead: false, IsOfLove: false }
                && record.ListPossibleTexts.Exists(text => text.Contains("{TARGET", StringComparison.Ordinal)))
            .Select(record => record.Id)
            .ToList();
        Assert.True(told.Count == 0, "These need ShouldBeCanceledIfTargetIsDead: " + string.Join(", ", told));
    }

    [Fact]
    public void No_chain_has_to_repeat_itself()
    {
        // The "or" belongs to the type pattern, so the minimum number of events has to be above
        // zero for chains and disasters alike.
        var chains = Activities
            .Where(activity => activity.Type is ActivityType.ChainOfEvents or ActivityType.Disaster && activity.MinNumberOfEvents > 0).ToList();

        // Distinct keeps a type that is listed twice from counting its stories twice: two types
        // with two sure stories each reach four, but one such type listed twice has only two and
        // fails.
        Assert.Empty(chains.Where(chain => chain.ListTriggerEvents.Distinct().Sum(CountSureStories) < 4).Select(chain => chain.Id));
        Assert.All(VeyrandEventDirectorEngine.Instance.VeyrandSuperActivityMetadatas.ListSuperActivities, great =>
        {
            Assert.Equal(3, great.ListBudgetOptions.Count);
            Assert.InRange(great.ListGoals.Count, 4, 6);
        });
    }

    /// <summary>Of those whom a king can choose from, the second best has a talent of two.</summary>
    [Fact]
    public void A_middling_advisor_sometimes_comes_home_with_nothing()
    {
        const int Talent = 2;
        // That each kind of advisor has an enabled mission is held by
        // Whatever_the_screens_can_do_has_its_activity; here only the odds and the failure story
        // are looked at.
        var missions = Driver.ActivityMetadatas.ListActivities
            .FindAll(activity => activity.CorrespondingUi == VeyrandActivityMetadata.ActivityUiScreen.Advisors);
        Assert.All(missions, mission =>
        {
            Assert.True(mission is { CanHaveFailure: true, StartTriggerEvent: EventType.Generic });
            // The failure needs a story of its own, or there would be nothing to tell when the
            // roll goes wrong.
            Assert.NotEmpty(Driver.EventMetadatas.GetListEventsOfType(mission.FailureTriggerEvent));
            // A roll fails when talent and die stay below the difficulty. Difficulty 4 fails on a
            // 1, difficulty 5 on a 1 or 2; 3 would never fail and 6 would fail on three rolls, so
            // of whole numbers only 4 and 5 pass.
            Assert.InRange(Enumerable.Range(1, 6).Count(roll => Talent + roll < mission.AdvisorEventDifficulty), 1, 2);
        });
    }

    [Fact]
    public void Whatever_the_screens_can_do_has_its_activity()
    {
        var activities = Driver.ActivityMetadatas.ListActivities.Concat(Driver.OrdersActivityMetadatas.ListActivities)
            .Where(activity => activity.IsEnabled)
            .ToList();
        var starts = activities.Select(activity => activity.StartTriggerEvent).ToList();

        // The enum is the starting point here and in the checks below, so a newly added value
        // fails until an enabled activity uses it. Disaster is excused because disasters have
        // their own catalogue, which is not among these two.
        Assert.Empty(Enum.GetValues<ActivityType>().Except([ActivityType.Disaster, .. activities.Select(activity => activity.Type)]));
        Assert.Empty(Enum.GetValues<VeyrandActivityMetadata.OrderActivitySubtype>().Except(activities.Select(activity => activity.OrderSubtype)));
        // Mission events are found by their name: a new one containing "Mission" must become the
        // end or failure event of an enabled activity, or be excepted here.
        Assert.Empty(
            Enum.GetValues<EventType>()
                .Where(type => type.ToString().Contains("Mission", StringComparison.Ordinal))
                .Except([EventType.AdvisorMissionAvailable])
                .Except(activities.SelectMany(activity => new[] { activity.EndTriggerEvent, activity.FailureTriggerEvent })));
        Assert.Empty(Enum.GetValues<VeyrandAdvisorsCouncil.AdvisorType>().Except(
            activities.Where(activity => activity.CorrespondingUi == VeyrandActivityMetadata.ActivityUiScreen.Advisors)
                .Select(mission => mission.RequiredAdvisorType)));
        Assert.Contains(EventType.BanquetStart, starts);
        Assert.Contains(EventType.ActivityBall, starts);
        Assert.Contains(Driver.PlotActivityMetadatas.ListNpcActivities, action => action.StartTriggerEvent == EventType.ReligiousTrialStart);
        // These activities are read from the shelf by name, since they are in neither of the two
        // lists gathered above.
        Assert.Contains(
            CatalogueShelf.Get<VeyrandActivityMetadatas>("leader-activities").ListActivities,
            visit => visit.StartTriggerEvent == EventType.ReligiousLeaderBlessChild);
    }

    public void Dispose() => game.Dispose();

    /// <summary>Stories that are there whenever they are needed, for kings and for everybody else.</summary>
    private int CountSureStories(EventType type) => (
        from rank in new[] { ConditionType.IsKing, ConditionType.IsNotKing }
        from plot in new[] { ConditionType.IsOwnPlot, ConditionType.IsPlotOfOthers }
        from side in new[] { ConditionType.IsAttackerInWar, ConditionType.IsDefenderInWar }
        select Driver.EventMetadatas.GetListEventsOfType(type).Count(record =>
            record is { HasCooldown: false, Case: VeyrandTriggerEvent.EventCase.None } && record.ListConditions.TrueForAll(asked =>
                asked.Type == rank || asked.Type == plot || asked.Type == side
                || asked.Type is ConditionType.IsPlayerOfAge or ConditionType.MinAge))).Min();
}
