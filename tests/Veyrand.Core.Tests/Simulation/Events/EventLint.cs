/*
 * Works out which keys each event is given when it is raised, then checks the event's texts and
 * rewards against them. Check first lets AddKeysOfChains fill raisedKeys, starting from the
 * RaisedEvents table and following activities and TRIGGER_EVENT rewards; only then can CheckRecord
 * judge a trigger event. Random events bring their own keys through GetKeys. Where several sources
 * raise the same event, Share keeps only what they have in common, so a story may rely on nothing
 * that one of them leaves out. Problems are gathered in findings as readable lines, and the caller
 * decides what to do with them.
 */
using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using ConditionType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ConditionType;
using EventType = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;
using RewardType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceReward.RewardType;

namespace Veyrand.Core.Tests.Simulation;

/// <summary>Reads every event as a player would: raised with exactly what the game gives it, no token may be left and no reward may run dry.</summary>
public sealed partial class EventLint(VeyrandGameEngine driver, VeyrandNpc player)
{
    /// <summary>
    /// Either spelling will do for a reward, as the inner arrays in Needs are alternatives, while
    /// the outer array lists what must all be there. Share compares the spellings literally, so an
    /// event given both by one source and only {TARGET} by another keeps {TARGET}.
    /// </summary>
    private static readonly string[] Target = ["target", "{TARGET}"];
    private static readonly string[] SecondTarget = ["target2", "{TARGET2}"];

    /// <summary>Rewards that can only work on what the event speaks of.</summary>
    private static readonly Dictionary<RewardType, string[][]> Needs = new()
    {
        [RewardType.GIVE_GOLD_TO_TARGET] = [Target],
        [RewardType.CHANGE_RELATIONSHIP_WITH_TARGET] = [Target],
        [RewardType.CHANGE_RELATIONSHIP_WITH_TARGET2] = [SecondTarget],
        [RewardType.CHANGE_RELATIONSHIP_BETWEEN_TARGETS] = [Target, SecondTarget],
        [RewardType.REDUCE_HEALTH_TARGET] = [Target],
        [RewardType.REDUCE_HEALTH_TARGET2] = [SecondTarget],
        [RewardType.EXECUTE_TARGET] = [Target],
        [RewardType.EXECUTE_PLAYER] = [Target],
        [RewardType.TARGET_LOSES_MINOR_TITLE] = [Target],
        [RewardType.CHANGE_ATTRIBUTE_TARGET] = [Target],
        [RewardType.MARRIAGE_BETWEEN_TARGETS] = [Target, SecondTarget],
        [RewardType.NICKNAME] = [Target],
        [RewardType.SEE_TARGET] = [Target],
        [RewardType.RENAME_NPC] = [Target],
        [RewardType.CONVERT_TO_RELIGION] = [Target, ["{RELIGION}"]],
        [RewardType.CHANGE_AGGRESSIVENESS] = [Target],
        [RewardType.CHANGE_GREEDYNESS] = [Target],
        [RewardType.NPC_FALLS_IN_LOVE] = [Target],
        [RewardType.NPC_BECOMES_MISTRESS] = [Target],
        [RewardType.FREE_TARGET_PRISON] = [Target],
        [RewardType.REMOVE_NPC_FROM_GAME] = [Target],
        [RewardType.TARGET_BECOMES_SAINT] = [Target],
        [RewardType.AI_PROMENADE_CONVERSATION] = [Target],
        [RewardType.PLEDGE] = [Target],
        [RewardType.JOIN_WAR_DEFENDER] = [["war"]],
        [RewardType.BATTLE_V2] = [["war"]],
        [RewardType.WAR_DUEL_V2] = [["war"], Target],
        [RewardType.COUNTY_OPINION] = [["county"]],
        [RewardType.SEE_COUNTY] = [["county"]],
        [RewardType.PROVINCE_OPINION] = [["province"]],
        [RewardType.REDUCE_POPULATION_PROVINCE] = [["province"]],
        [RewardType.RELIGION_PROVINCE_CONVERT] = [["province"]],
        [RewardType.BUILD_SOMETHING] = [Target, ["TKINGDOM"], ["province"], ["county"]],
        [RewardType.SEE_KINGDOM] = [["TKINGDOM"]],
        [RewardType.KINGDOM_TREATY] = [["TKINGDOM"]],
        [RewardType.RENAME_CHILD] = [["child"]],
        [RewardType.ORDER_XP] = [["{ORDER}"]],
        [RewardType.JOIN_ORDER] = [["{ORDER}"]],
        [RewardType.DUKE_GATHERING_DUKE_PLAYER_REVOLT] = [SecondTarget],
    };

    /// <summary>What only the event itself brings about: without the reward nothing happens in the world.</summary>
    private static readonly Dictionary<EventType, RewardType> MustOffer = new()
    {
        [EventType.NpcAsksForMoney] = RewardType.GIVE_GOLD_TO_TARGET,
        [EventType.AdvisorEconomy] = RewardType.GIVE_GOLD_PLAYER,
        [EventType.ChildBorn] = RewardType.RENAME_CHILD,
        [EventType.WarSubjectCallForHelp] = RewardType.JOIN_WAR_DEFENDER,
        [EventType.DukesGatheringHappy] = RewardType.GIVE_GOLD_PLAYER,
        [EventType.WayTooManyTitles] = RewardType.GIVE_GOLD_PLAYER,
        [EventType.ActivityDiplomaticVisit] = RewardType.CHANGE_RELATIONSHIP_WITH_TARGET,
        [EventType.LoveCourtingEvent] = RewardType.CHANGE_RELATIONSHIP_WITH_TARGET,
        [EventType.HeroTraining] = RewardType.HERO_TRAINING,
        [EventType.ChildReachesAgeEight] = RewardType.CHANGE_ATTRIBUTE_TARGET,
        [EventType.ChildReachesAgeTwelve] = RewardType.CHANGE_ATTRIBUTE_TARGET,
        [EventType.WarPrisonerMade] = RewardType.GIVE_GOLD_PLAYER,
        [EventType.WarPlayerMadePrisoner] = RewardType.GIVE_GOLD_TO_TARGET,
        [EventType.RoyalCaptainWarDuelWin] = RewardType.REDUCE_HEALTH_TARGET,
        [EventType.RoyalCaptainWarDuelLoss] = RewardType.REDUCE_HEALTH_TARGET2,
        [EventType.RoyalCaptainAssassinated] = RewardType.REDUCE_HEALTH_TARGET,
        [EventType.FamousCharacterBuildsTemple] = RewardType.BUILD_SOMETHING,
        [EventType.FamousCharacterSaveProvince] = RewardType.PROVINCE_OPINION,
        [EventType.FamousCharacterTechnology] = RewardType.RESEARCH,
        [EventType.TreatyAmbassadorArrived] = RewardType.KINGDOM_TREATY,
        [EventType.WarBattleTacticalEvent] = RewardType.BATTLE_V2,
        [EventType.WarBattleDuelWithPlayerV2] = RewardType.WAR_DUEL_V2,
        [EventType.DukesGatheringProposeNewLaw] = RewardType.ACCEPT_CURRENT_LAW,
        [EventType.PrinceAmbushBrotherSuccess] = RewardType.REDUCE_HEALTH_TARGET2,
        [EventType.HuntEvent] = RewardType.HUNT_PROGRESS,
        [EventType.HuntEnd] = RewardType.UI_LINK,
        [EventType.DukeGatheringPlayerParticipatingRevolt] = RewardType.DUKE_GATHERING_DUKE_PLAYER_REVOLT,
        [EventType.SecretOrderInvite] = RewardType.JOIN_ORDER,
        [EventType.MagicOrderInvitation] = RewardType.JOIN_ORDER,
        [EventType.PrisonPrisonerNegotiates] = RewardType.FREE_TARGET_PRISON,
        [EventType.MariageCeremonyPay] = RewardType.GIVE_GOLD_PLAYER,
        [EventType.PowerfulDukeConfrontation] = RewardType.GIVE_GOLD_TO_TARGET,
        [EventType.MarriageOfferFromAi] = RewardType.MARRIAGE_BETWEEN_TARGETS,
    };

    /// <summary>
    /// A gold reward of any amount is reported on these, even one of zero, unlike the check for
    /// events that have a "gold" key.
    /// </summary>
    private static readonly EventType[] AlreadyPaid =
    [
        EventType.HeroStolen, EventType.WarReward, EventType.TruceExpired, EventType.TreatyExpired, EventType.TreatyGoldPaid, EventType.TreatyGoldReceived,
        EventType.TradeExportResult, EventType.TradeCaravanFinished, EventType.TradeCaravanFinishedFailure, EventType.TradeCaravanFinishedDeath,
    ];

    /// <summary>
    /// Choices with a test may not carry these, neither for success nor for failure; CheckRecord
    /// reports them.
    /// </summary>
    private static readonly RewardType[] OpenScreens =
    [
        RewardType.UI_LINK, RewardType.SEE_KINGDOM, RewardType.SEE_TARGET, RewardType.SEE_COUNTY, RewardType.RENAME_NPC, RewardType.RENAME_CHILD,
        RewardType.KINGDOM_TREATY, RewardType.WAR_DUEL_V2, RewardType.BATTLE_V2, RewardType.AI_PROMENADE_CONVERSATION, RewardType.REVIEW_GAME_STORE,
    ];

    /// <summary>
    /// The table seeds the keys, and AddKeysOfChains then adds events and narrows what is here. A
    /// type name that is not in the enum, or one listed twice, throws while the lint is being
    /// constructed.
    /// </summary>
    private readonly Dictionary<EventType, string[]> raisedKeys = RaisedEvents.All.ToDictionary(
        raised => Enum.Parse<EventType>(raised.Type), raised => raised.Keys);
    /// <summary>
    /// Check hands out this very list and never empties it, so a second Check on the same instance
    /// would report everything twice; make a new EventLint for each run.
    /// </summary>
    private readonly List<string> findings = [];

    public IReadOnlyList<string> Check()
    {
        // This has to come first: without it, events raised only by activities or rewards would be
        // missing from raisedKeys and reported as never raised.
        AddKeysOfChains();
        foreach (var record in driver.EventMetadatas.ListTriggerEvents)
        {
            if (raisedKeys.TryGetValue(record.Trigger, out var keys))
            {
                // A record that asks for HasTarget may use a target even if its trigger does not
                // promise one, so the keys of its own conditions are added to those of the
                // trigger.
                CheckRecord(record, [.. keys, .. GetKeysOfConditions(record)]);
            }
            else
            {
                // An event that nothing raises gets this finding alone; its texts and rewards are
                // not looked at, since there are no keys to judge them by.
                findings.Add($"{record.Id}: nothing ever raises {record.Trigger}; if a rule does, the tests' RaisedEvents needs a line for it");
            }
        }

        foreach (var record in driver.EventMetadatas.ListRandomEvents)
        {
            // Random events need no entry in raisedKeys, because what they have follows from what
            // the record itself requires.
            CheckRecord(record, GetKeys(record));
        }

        return findings;
    }

    /// <summary>
    /// Conditions that promise no key become null and are filtered out. The same helper tells
    /// CheckRecord when a random event wrongly asks for a target by condition.
    /// </summary>
    private static IEnumerable<string> GetKeysOfConditions(VeyrandTriggerEvent record) => record.ListConditions.Select(condition => condition.Type switch
    {
        ConditionType.HasTarget => "target",
        ConditionType.HasTarget2 => "target2",
        _ => null,
    }).Where(key => key != null);

    private static string[] GetKeys(VeyrandRandomEvent record)
    {
        var keys = new List<string>();
        void Add(bool isGiven, params string[] given) => keys.AddRange(isGiven ? given : []);
        bool Has(ConditionType type) => record.ListConditions.Exists(condition => condition.Type == type);

        Add(record.RequiresASecondTarget, "target2");
        Add(record.RequiresATarget, "target");
        // Only one of the two flags counts: with a querier in use its own flag decides and the
        // record's is ignored. The querier is not touched when it is not in use.
        Add(record.IsUsingTargetQuerier ? record.TargetQuerier.RequiresTargetToBeForeignLord : record.RequiresTargetToBeForeignLord, "TKINGDOM");
        // Asking for a county gives its province too, so province rewards are allowed on such a
        // story.
        Add(record.RequiresACounty, "province", "county");
        Add(Has(ConditionType.HasReligiousAdvisor), "{RELIGION}");
        Add(Has(ConditionType.HasOrder) || Has(ConditionType.HasReligiousOrder), "{ORDER}");
        Add(Has(ConditionType.HasHero), "HERO");
        Add(Has(ConditionType.HasTournamentKnightHorse), "{HORSE}");
        return [.. keys];
    }

    /// <summary>Events that only activities and rewards raise have what all of those give them.</summary>
    private void AddKeysOfChains()
    {
        // Ordinary activities bring no keys from a screen; what they give comes only from the
        // flags that ShareChain reads.
        foreach (var activity in driver.ActivityMetadatas.ListActivities)
        {
            ShareChain(activity, []);
        }

        // Each of these screens adds what it is about.
        foreach (var activity in driver.OrdersActivityMetadatas.ListActivities)
        {
            ShareChain(activity, ["{ORDER}"]);
        }

        foreach (var activity in CatalogueShelf.Get<VeyrandActivityMetadatas>("leader-activities").ListActivities)
        {
            // Blessing a child speaks of two people besides the religion, and the other leader
            // activities of the religion alone. The start event tells them apart.
            ShareChain(activity, activity.StartTriggerEvent == EventType.ReligiousLeaderBlessChild ? ["{TARGET2}", "{TARGET}", "{RELIGION}"] : ["{RELIGION}"]);
        }

        foreach (var activity in driver.NpcActivityMetadatas.ListNpcActivities)
        {
            ShareChain(activity, activity.RequiresReligiousPlayerNpc ? ["{RELIGION}"] : []);
        }

        foreach (var activity in driver.PlotActivityMetadatas.ListNpcActivities)
        {
            // Only the religious trial adds keys of its own; a target that other plots need comes
            // from DoEventsNeedTargetNpc in ShareChain.
            ShareChain(activity, activity.StartTriggerEvent == EventType.ReligiousTrialStart ? ["{TARGET2}", "{RELIGION}"] : []);
        }

        // These two families are recognised by the start of their names, so a new event called
        // Mythos or Disaster something gets its keys without a line here. Disasters need this,
        // since their catalogue is not walked above and ShareChain passes on nothing but chains of
        // events.
        foreach (var type in Enum.GetValues<EventType>())
        {
            var name = type.ToString();
            if (name.StartsWith("Mythos", StringComparison.Ordinal))
            {
                Share(type, ["{TARGET2}", "{TARGET}"]);
            }
            else if (name.StartsWith("Disaster", StringComparison.Ordinal))
            {
                Share(type, ["TKINGDOM", "province"]);
            }
        }

        // A later step of a thread has a higher number, so what it is given is known before it passes that on.
        var steps = driver.EventMetadatas.ListTriggerEvents.OrderBy(record => record.Trigger);
        // Random events go first because their keys do not depend on raisedKeys. The steps follow
        // in the order of their triggers, each reading what earlier ones have shared by then; an
        // event that raises one with a lower number would pass its keys on too late for that one
        // to hand them further.
        foreach (var record in driver.EventMetadatas.ListRandomEvents.Concat(steps))
        {
            // A trigger that nothing has raised so far counts as having no keys, so by this path
            // it passes on only those from its conditions or from a newcomer.
            var keys = record is VeyrandRandomEvent randomEvent ? GetKeys(randomEvent) : raisedKeys.GetValueOrDefault(record.Trigger) ?? [];
            foreach (var rewards in record.ListChoices.SelectMany(choice => new[] { choice.ListSuccessRewards, choice.ListFailureRewards }))
            {
                // A courtier who has come by the same answer is whom the next step is about, unless the story was about somebody already.
                var newcomer = rewards.TakeWhile(reward => reward.Type != RewardType.TRIGGER_EVENT).Any(reward => reward.Type == RewardType.ADD_COURTIER_NPC);
                foreach (var reward in rewards.Where(reward => reward.Type == RewardType.TRIGGER_EVENT))
                {
                    // Success and failure are followed separately, so a courtier who joins on
                    // success is no {TARGET} for an event raised by failure.
                    Share(reward.TriggerEventType, [.. keys, .. GetKeysOfConditions(record), .. newcomer ? ["{TARGET}"] : Array.Empty<string>()]);
                }
            }
        }
    }

    private void ShareChain(VeyrandActivityMetadata activity, string[] keysOfScreen)
    {
        // Two flags of the activity add to the keys of the screen. A target comes in both
        // spellings, so either survives when another source gives only one.
        string[] keys =
        [
            .. keysOfScreen,
            .. activity.DoEventsNeedTargetNpc ? Target : [],
            .. activity.ShouldUseProvinceSelector ? new[] { "province" } : [],
        ];
        // A super activity keeps further events in its goals, found through SuperActivityId. Other
        // activities have no goals to look up and get an empty list.
        var goals = activity.IsSuperActivity
            ? VeyrandEventDirectorEngine.Instance.VeyrandSuperActivityMetadatas.GetActivityMetadataById(activity.SuperActivityId).ListGoals
            : [];
        EventType[] types =
        [
            .. activity.ListTriggerEvents, activity.StartTriggerEvent, activity.EndTriggerEvent, activity.AltEndTriggerEvent, activity.FailureTriggerEvent,
            .. goals.SelectMany(goal => goal.ListTriggerEvents.Append(goal.OverrideStartTriggerEvent).Append(goal.OverrideEndTriggerEvent)),
        ];
        // The filter looks at the activity and not at the type, so it is all or nothing: an
        // activity that is no chain of events shares nothing here, and its events must get their
        // keys from elsewhere.
        foreach (var type in types.Where(_ => activity.Type == VeyrandActivityMetadata.ActivityType.ChainOfEvents))
        {
            Share(type, keys);
        }
    }

    private void Share(EventType type, string[] keys)
    {
        // Many activities leave some of their events at Generic; without this check it would
        // gather keys as if it were an event of its own.
        if (type != EventType.Generic)
        {
            // The first source sets the keys and each later one can only take away. If one gives
            // target and county and the next only county, county is left, and no later source can
            // bring target back. A line in RaisedEvents counts as the first source.
            raisedKeys[type] = raisedKeys.TryGetValue(type, out var known) ? known.Where(keys.Contains).ToArray() : keys;
        }
    }

    private static IEnumerable<VeyrandTriggerEvent.ChoiceReward> GetRewards(VeyrandTriggerEvent record) =>
        record.ListChoices.SelectMany(choice => choice.ListSuccessRewards.Concat(choice.ListFailureRewards));

    /// <summary>
    /// Events outside the Mythos family are looked up in MustOffer, and null means that nothing is
    /// demanded. Within the family the name decides: one ending in "EndEvent", or MythosFinalEvent,
    /// needs MYTHOS_ENDING, while MythosCthulhuEvent falls through to MYTHOS_PROGRESS.
    /// </summary>
    private static RewardType? GetNeededReward(EventType type) => type.ToString() switch
    {
        var name when !name.StartsWith("Mythos", StringComparison.Ordinal) => MustOffer.TryGetValue(type, out var needed) ? needed : null,
        var name when name.EndsWith("EndEvent", StringComparison.Ordinal) || type == EventType.MythosFinalEvent => RewardType.MYTHOS_ENDING,
        _ => RewardType.MYTHOS_PROGRESS,
    };

    private void CheckRecord(VeyrandTriggerEvent record, string[] keys)
    {
        CheckTexts(record, keys);
        // Conditional choices are left out of the count: two plain ones and a conditional one
        // pass, three plain ones do not.
        if (record.ListChoices.Count(choice => !choice.IsConditionalChoice) > 2)
        {
            findings.Add($"{record.Id}: only two choices can show");
        }

        if (record is VeyrandRandomEvent && GetKeysOfConditions(record).Any())
        {
            findings.Add($"{record.Id}: a random event with HasTarget never appears; RequiresATarget finds one");
        }

        var rewards = GetRewards(record).ToList();
        // Stories for the NoIncome case are excused, as are events for which GetNeededReward gives
        // null.
        if (record.Case != VeyrandTriggerEvent.EventCase.NoIncome && GetNeededReward(record.Trigger) is { } needed)
        {
            // It is enough that one choice has the reward, on success or on failure. An event
            // without rewards is reported too, since TrueForAll holds for an empty list.
            if (rewards.TrueForAll(reward => reward.Type != needed))
            {
                findings.Add($"{record.Id}: without {needed} the event changes nothing");
            }

            if (record.IsQueuable)
            {
                findings.Add($"{record.Id}: {needed} must not wait among the news");
            }
        }

        // The amount is tested for both kinds of gold reward, because "or" belongs to the pattern.
        // A reward of zero that does not scale is allowed: it names no sum, and the event's own
        // gold is paid.
        if (keys.Contains("gold") && rewards.Exists(reward =>
            reward.Type is RewardType.GIVE_GOLD_PLAYER or RewardType.GIVE_GOLD_TO_TARGET && (reward.DoesScaleWithPlayerGold || reward.RewardNumberValue != 0)))
        {
            findings.Add($"{record.Id}: names a sum, but the event's own gold is paid instead");
        }

        if (AlreadyPaid.Contains(record.Trigger) && rewards.Exists(reward => reward.Type is RewardType.GIVE_GOLD_PLAYER or RewardType.GIVE_GOLD_TO_TARGET))
        {
            findings.Add($"{record.Id}: the gold was paid before the event, a reward would pay twice");
        }

        foreach (var reward in rewards)
        {
            // Each group in Needs must share at least one spelling with the keys. WAR_DUEL_V2 with
            // only "war" given meets its first group and fails the second, so "target" is named as
            // missing. A reward that is not in Needs asks for nothing.
            foreach (var missing in (Needs.GetValueOrDefault(reward.Type) ?? []).Where(choice => !choice.Intersect(keys).Any()))
            {
                findings.Add(
                    $"{record.Id}: {reward.Type} needs {missing[0]}, which " +
                    $"{(record is VeyrandRandomEvent ? "the event does not ask for" : record.Trigger + " does not have")}");
            }

            // A largest amount of 0 switches off the comparison of amounts: 50 and 0 pass, 50 and
            // 20 are reported. The percentages are compared regardless.
            if (reward.DoesScaleWithPlayerGold &&
                (reward.GoldScaledMinPercentage > reward.GoldScaledMaxPercentage || (reward.MaxGoldAmount > 0 && reward.MinGoldAmount > reward.MaxGoldAmount)))
            {
                findings.Add($"{record.Id}: the smallest gold is more than the largest");
            }
        }

        foreach (var choice in record.ListChoices.Where(choice => choice.HasTest))
        {
            if (choice.ListSuccessRewards.Concat(choice.ListFailureRewards).Any(reward => OpenScreens.Contains(reward.Type)))
            {
                findings.Add($"{record.Id}: \"{choice.Label}\" rolls dice, so its screens never open");
            }

            // A test can end either way, so both texts are required, and one of mere spaces counts
            // as missing.
            if (string.IsNullOrWhiteSpace(choice.SuccessText) || string.IsNullOrWhiteSpace(choice.FailureText))
            {
                findings.Add($"{record.Id}: \"{choice.Label}\" needs a text for success and one for failure");
            }
        }
    }

    private void CheckTexts(VeyrandTriggerEvent record, string[] keys)
    {
        var texts = DataContainer.Instance.ProceduralTextEngine;
        foreach (var text in record.ListPossibleTexts)
        {
            var copy = driver.EventMetadatas.CopyOf(record);
            // With a single text left GetText has no other to pick, so each text gets its turn.
            // The change is made on the copy to keep the catalogue's record as it was.
            copy.ListPossibleTexts = [text];
            // If "target" is given, {TARGET} is withheld, so the text has to be filled in from
            // "target" itself. Except also drops repeated keys, which occur when trigger and
            // condition both give the same one.
            copy.SetParameters(EventParameters.Create(keys.Except(keys.Contains("target") ? ["{TARGET}"] : [])), player);
            string[] readable =
            [
                copy.GetTitle(), copy.GetText(), .. copy.ListChoices.SelectMany(choice => new[] { choice.Label, choice.SuccessText, choice.FailureText }),
            ];
            // Texts that are null are skipped. Tags are taken out only after the tokens have been
            // replaced, so that names in capitals inside a tag are not mistaken for leftovers.
            foreach (var shown in readable.Where(shown => shown != null).Select(shown => Markup().Replace(texts.ReplaceAllProceduralText(shown, '|'), "")))
            {
                // Only the first leftover in each string is reported, so another may show up once
                // that one is gone.
                if (Leftover().Match(shown) is { Success: true } leftover)
                {
                    findings.Add($"{record.Id}: \"{leftover.Value}\" is left in: {shown}");
                }
            }
        }
    }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Markup();

    /// <summary>
    /// Finds a stray brace, bracket or bar, or a word of three or more characters in capitals,
    /// digits and underscores that starts with a capital. TKINGDOM is caught, while COINS, a Roman
    /// numeral such as XIV and a two-letter word pass. A text must therefore not shout in capitals,
    /// or it is reported as well.
    /// </summary>
    [GeneratedRegex(@"[{}\[\]|]|\b(?!COINS\b|[IVXLCDM]+\b)[A-Z][A-Z_0-9]{2,}\b")]
    private static partial Regex Leftover();
}
