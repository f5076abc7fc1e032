using System.Text.RegularExpressions;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Choice = Veyrand.Core.Simulation.VeyrandTriggerEvent.EventChoice;
using ChoiceTestType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceTestType;
using ConditionType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ConditionType;
using Querier = Veyrand.Core.Simulation.VeyrandRandomEvent.RandomEventTargetQuerier;
using Reward = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceReward;
using RewardType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceReward.RewardType;

namespace Veyrand.Core.Tests.Simulation;

/// <summary>Holds the stories to the writers' rules: short, each its own, about somebody who can be found, and a choice that costs something.</summary>
public sealed partial class StoryLint(VeyrandEventMetadatas events, VeyrandActivityMetadatas activities)
{
    private static readonly RewardType[] Harms =
        [RewardType.REDUCE_HEALTH_PLAYER, RewardType.REDUCE_HEALTH_TARGET, RewardType.REDUCE_HEALTH_TARGET2, RewardType.GIVE_GOLD_TO_TARGET];

    private static readonly int[] Talents = [1, 2, 5, 8];

    private readonly List<string> findings = [];

    public IReadOnlyList<string> Check()
    {
        var records = events.ListTriggerEvents.Concat(events.ListRandomEvents).ToList();
        foreach (var twice in records.SelectMany(record => record.ListPossibleTexts.Append(record.Title)).GroupBy(text => text).Where(same => same.Count() > 1))
        {
            findings.Add($"told twice: {twice.Key}");
        }

        records.ForEach(CheckWords);
        events.ListRandomEvents.ForEach(CheckRandomEvent);
        events.ListRandomEvents.ForEach(CheckPrice);
        events.ListTriggerEvents.FindAll(record => record.Trigger.ToString().StartsWith("Disaster", StringComparison.Ordinal)).ForEach(CheckPrice);
        activities.ListActivities
            .Where(activity => activity.EndTriggerEvent != VeyrandTriggerEvent.TriggerEvent.Generic)
            .SelectMany(activity => activity.ListTriggerEvents.Append(activity.StartTriggerEvent).Append(activity.EndTriggerEvent))
            .Distinct().SelectMany(events.GetListEventsOfType).ToList().ForEach(CheckPrice);
        records.ForEach(CheckDecision);
        return findings;
    }

    private void Require(bool holds, VeyrandTriggerEvent record, string complaint)
    {
        if (!holds)
        {
            findings.Add($"{record.Id}: {complaint}");
        }
    }

    private void CheckWords(VeyrandTriggerEvent record)
    {
        Require(!string.IsNullOrWhiteSpace(record.Title), record, "without a title no token is filled");
        var isReport = IsReport(record);
        foreach (var text in record.ListPossibleTexts)
        {
            var words = GenderForms.Choose(text, null, isFemale: false).Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries).Length;
            Require(words <= 90 && (words >= 40 || isReport), record, $"{words} words, not 40 to 90");
        }

        var answers = record.ListChoices.SelectMany(choice => new[] { choice.Label, choice.SuccessText, choice.FailureText });
        foreach (var text in record.ListPossibleTexts.Concat(answers).Append(record.Title).Where(text => text != null))
        {
            Require(!CapitalWithinSentence().IsMatch(text), record, "a pronoun gets a capital letter in the middle of a sentence");
            Require(!SmallLetterAtStart().IsMatch(text), record, "a sentence begins with a pronoun in small letters");
        }
    }

    /// <summary>News that asks nothing: whatever the answer, at most a page opens.</summary>
    private static bool IsReport(VeyrandTriggerEvent record) => record.ListChoices.Count < 2 ||
        record.ListChoices.TrueForAll(choice => !choice.HasTest && choice.ListSuccessRewards.TrueForAll(reward => reward.Type == RewardType.UI_LINK));

    private void CheckRandomEvent(VeyrandRandomEvent record)
    {
        Require(record.ListPossibleTexts.Count is 2 or 3, record, "needs two or three wordings");
        Require(record.CooldownDays >= 700, record, "may come back within 700 days");
        if (record.RequiresATarget)
        {
            var querier = record.IsUsingTargetQuerier ? record.TargetQuerier : Querier.CreateQuerierFromEvent(record, false);
            Require(
                querier.RequiresTargetToBeSubject || querier.RequiresTargetToBeForeignLord || querier.RequiresTargetToBeRuler,
                record,
                "looks for its target nowhere, so it never appears");
            Require(
                !querier.RequiresTargetToBeChildOfAge || !record.ListConditions.Exists(condition => condition.Type == ConditionType.HasYoungChild),
                record,
                "is about a young child but picks a grown one");
        }
    }

    private void CheckPrice(VeyrandTriggerEvent record)
    {
        if (record.ListChoices is not [var first, var second])
        {
            Require(false, record, "needs two choices");
            return;
        }

        Require(
            record.ListChoices.SelectMany(choice => choice.ListSuccessRewards.Concat(choice.HasTest ? choice.ListFailureRewards : []))
                .Any(reward => GetGain(reward) < 0),
            record,
            "costs nothing either way");
    }

    /// <summary>Neither a beginner nor a master finds one answer that brings, on average, at least as much as the other one of everything.</summary>
    private void CheckDecision(VeyrandTriggerEvent record)
    {
        if (record.ListChoices is not [var first, var second] ||
            record.ListChoices.SelectMany(choice => choice.ListSuccessRewards).Any(HasWorthOfItsOwn))
        {
            return;
        }

        foreach (var talent in Talents)
        {
            var (one, other) = (GetExpectedGains(first, talent), GetExpectedGains(second, talent));
            if (IsNeverWorse(one, other) || IsNeverWorse(other, one))
            {
                var better = IsNeverWorse(one, other) ? first : second;
                findings.Add($"{record.Id}: at a talent of {talent}, \"{better.Label}\" is never worse than the other choice");
                return;
            }
        }
    }

    private static bool IsNeverWorse(Dictionary<string, float> mine, Dictionary<string, float> theirs) =>
        mine.Keys.Union(theirs.Keys).All(kind => mine.GetValueOrDefault(kind) >= theirs.GetValueOrDefault(kind));

    /// <summary>What the choice brings on average, by kind.</summary>
    private static Dictionary<string, float> GetExpectedGains(Choice choice, int talent)
    {
        var chance = GetChance(choice, talent);
        return choice.ListSuccessRewards.Select(reward => (Reward: reward, Chance: chance))
            .Concat(choice.ListFailureRewards.Select(reward => (Reward: reward, Chance: 1 - chance)))
            .GroupBy(part => $"{part.Reward.Type} {part.Reward.AttributeType}")
            .ToDictionary(kind => kind.Key, kind => kind.Sum(part => part.Chance * GetGain(part.Reward)));
    }

    private static float GetChance(Choice choice, int talent) => choice switch
    {
        { HasTest: false } => 1,
        { TestType: ChoiceTestType.Duel or ChoiceTestType.Hunting } => 0.5f,
        _ => Enumerable.Range(1, 6).Count(roll => !(roll == 1 && choice.IsRollOf1AlwaysFailure) &&
            roll + (choice.TestType == ChoiceTestType.Random ? 0 : talent) >= choice.ScoreToReach) / 6f,
    };

    /// <summary>No number weighs a screen that opens, a promise, what follows later, a war, a marriage or an order that is joined.</summary>
    private static bool HasWorthOfItsOwn(Reward reward) => reward.Type is RewardType.UI_LINK or RewardType.AI_PROMENADE_CONVERSATION or RewardType.PLEDGE
        or RewardType.TRIGGER_EVENT or RewardType.JOIN_WAR_DEFENDER or RewardType.BATTLE_V2 or RewardType.WAR_DUEL_V2 or RewardType.HERO_TRAINING
        or RewardType.MARRIAGE_BETWEEN_TARGETS or RewardType.JOIN_ORDER or RewardType.RELIGION_DECISION or RewardType.RENAME_CHILD or RewardType.SEE_TARGET;

    private static float GetGain(Reward reward)
    {
        var amount = reward.DoesScaleWithPlayerGold
            ? (reward.GoldShouldBeNegative ? -reward.MinGoldAmount : reward.MinGoldAmount)
            : (reward.RewardNumberValue == 0 ? 1 : reward.RewardNumberValue);
        return Harms.Contains(reward.Type) ? -Math.Abs(amount) : amount;
    }

    [GeneratedRegex("""([a-z,;}]|,") (\{\{)?U(HEA|OWN)|[!?]" (\{\{)?UHEA(2}})? (says|asks|calls|cries|whispers)""")]
    private static partial Regex CapitalWithinSentence();

    [GeneratedRegex("""(^|[.!?] |\." )"?(\{\{)?(HEA|OWN|HER)2?\b""")]
    private static partial Regex SmallLetterAtStart();
}
