using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;

namespace Veyrand.Core.Simulation;

/// <summary>The events that the player opens when it suits, and events written by the web service.</summary>
public partial class VeyrandEventDirectorEngine
{
    public void AddEventToQueue(VeyrandTriggerEvent triggerEvent)
    {
        if (triggerEvent.CanClearOtherInstancesInQueue)
        {
            // This year's report replaces last year's, whichever of the type's records told it.
            listQueuedEvents.RemoveAll(queued => queued.Id == triggerEvent.Id || IsOfSameType(queued, triggerEvent));
        }

        listQueuedEvents.Add(triggerEvent);
    }

    private static bool IsOfSameType(VeyrandTriggerEvent one, VeyrandTriggerEvent other) =>
        one.Trigger == other.Trigger && other.Trigger != VeyrandTriggerEvent.TriggerEvent.Generic;

    internal void ForgetFormerCharacter(VeyrandNpc newPlayer) => listQueuedEvents.RemoveAll(queued => !queued.PassesTo(newPlayer));

    public bool HasEventInQueue() => listQueuedEvents.Count > 0;

    public List<VeyrandTriggerEvent> GetListEventsInQueue() => [.. listQueuedEvents];

    public void ReattachEventSprite(VeyrandTriggerEvent clonedEvent) => clonedEvent.Image = VeyrandEventMetadatas.GetEventById(clonedEvent.Id)?.Image;

    public void ReattachQueueIconSprite(VeyrandTriggerEvent clonedEvent) =>
        clonedEvent.QueuedIcon = VeyrandEventMetadatas.GetEventById(clonedEvent.Id)?.QueuedIcon;

    /// <summary>Asks the web service for an event of its own making. Nothing in the game asks yet.</summary>
    public async Task LoadAiRandomEvent()
    {
        if (isLoadingAiRandomEvent)
        {
            return;
        }

        isLoadingAiRandomEvent = true;
        Logger.Log("Loading AI random event");
        try
        {
            var response = await IlvaneApi.RequestAiRandomEvent();
            if (response?.RandomEvent is { } randomEvent && MakeHarmless(randomEvent))
            {
                aiRandomEvent = randomEvent;
                Logger.Log("AI random event loaded");
                Logger.Log(JsonConverter.ToJson(randomEvent));
            }
            else
            {
                Logger.LogError("Error loading AI random event with response " + response?.success);
            }
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }
        finally
        {
            isLoadingAiRandomEvent = false;
        }
    }

    /// <summary>Makes the next random event one with this title and text, about this character.</summary>
    public void CreateArbitraryEvent(string title, string text, VeyrandNpc targetNpc)
    {
        aiRandomEvent = new VeyrandRandomEvent
        {
            Title = Strings.EscapeRemoteText(title),
            ListPossibleTexts = [Strings.EscapeRemoteText(text)],
            ShouldDisplayTargetPortrait = true,
            RequiresATarget = true,
            IsUsingTargetQuerier = true,
            TargetQuerier = new VeyrandRandomEvent.RandomEventTargetQuerier { RequestedSpecificNpdId = targetNpc.Id },
        };
        eventDirectorData.ShouldShowEvent = true;
    }

    /// <summary>Takes the markup out of a foreign event; false when its rewards go beyond what an ordinary event gives.</summary>
    private static bool MakeHarmless(VeyrandRandomEvent randomEvent)
    {
        var rewards = randomEvent.ListChoices.SelectMany(choice => choice.ListSuccessRewards.Concat(choice.ListFailureRewards));
        if (string.IsNullOrWhiteSpace(randomEvent.Title) || randomEvent.ListPossibleTexts.Count == 0 || !rewards.All(IsModest))
        {
            return false;
        }

        randomEvent.Title = Strings.EscapeRemoteText(randomEvent.Title);
        randomEvent.ListPossibleTexts = randomEvent.ListPossibleTexts.ConvertAll(Strings.EscapeRemoteText);
        randomEvent.ListTitleTranslations = [];
        randomEvent.ListListPossibleTextsTranslations = [];
        randomEvent.RemoteImageUrl = null;
        foreach (var choice in randomEvent.ListChoices)
        {
            choice.Label = Strings.EscapeRemoteText(choice.Label);
            choice.SuccessText = Strings.EscapeRemoteText(choice.SuccessText);
            choice.FailureText = Strings.EscapeRemoteText(choice.FailureText);
            choice.ListLabelTranslations = [];
            choice.ListSuccessTextTranslations = [];
            choice.ListFailureTextTranslations = [];
        }

        return true;
    }

    private static bool IsModest(VeyrandTriggerEvent.ChoiceReward reward) => Math.Abs(reward.RewardNumberValue) <= 50
        && !reward.DoesScaleWithPlayerGold
        && reward.Type is VeyrandTriggerEvent.ChoiceReward.RewardType.NONE
            or VeyrandTriggerEvent.ChoiceReward.RewardType.GIVE_GOLD_PLAYER
            or VeyrandTriggerEvent.ChoiceReward.RewardType.GIVE_GOLD_TO_TARGET
            or VeyrandTriggerEvent.ChoiceReward.RewardType.CHANGE_RELATIONSHIP_WITH_TARGET
            or VeyrandTriggerEvent.ChoiceReward.RewardType.LEGACY_SCORE
            or VeyrandTriggerEvent.ChoiceReward.RewardType.SACRED_POINTS;
}
