using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>The answers that the player can give to an event.</summary>
public partial class VeyrandTriggerEvent
{
    public enum ChoiceTestType
    {
        Random = 0,
        Economy = 1,
        Diplomacy = 2,
        Intrigue = 3,
        War = 4,
        Learning = 5,
        Duel = 6,
        Hunting = 7,
    }

    public class EventChoice : IVeyrandTranslatable
    {
        [MustBeSet]
        public string Label;
        public bool HasTest;
        public int ScoreToReach = 3;
        public ChoiceTestType TestType;
        public bool TestDuelIsDeathMatch;
        public bool IsRollOf1AlwaysFailure;
        public bool ShouldShowReward = true;
        public string SuccessText;
        public List<ChoiceReward> ListSuccessRewards = [];
        public string FailureText;
        public List<ChoiceReward> ListFailureRewards = [];
        public bool IsConditionalChoice;
        public VeyrandNpcTraitMetadata.TraitType RequiredPlayerTrait;
        public VeyrandNpcTraitMetadata.TraitType RequiredTargetTrait;
        public List<Translation> ListLabelTranslations = [];
        public List<Translation> ListSuccessTextTranslations = [];
        public List<Translation> ListFailureTextTranslations = [];

        public string GetLabel() => Translation.GetTranslationFromListOrDefault(Label, ListLabelTranslations);

        public string GetSuccessText() => Translation.GetTranslationFromListOrDefault(SuccessText, ListSuccessTextTranslations);

        public string GetFailureText() => Translation.GetTranslationFromListOrDefault(FailureText, ListFailureTextTranslations);

        public bool IsConditionFilled(VeyrandNpc playerNpc, VeyrandNpc targetNpc) =>
            !IsConditionalChoice
            || (VeyrandNpcTraitEngine.Instance.HasNpcTrait(playerNpc, RequiredPlayerTrait)
                && (targetNpc == null || VeyrandNpcTraitEngine.Instance.HasNpcTrait(targetNpc, RequiredTargetTrait)));

        public string GetSuccessRewardsLabel(VeyrandNpc playerNpc, VeyrandTriggerEvent triggerEvent, IStringProvider stringProvider) =>
            JoinLabels(ListSuccessRewards, playerNpc, triggerEvent, stringProvider);

        public string GetFailureRewardsLabel(VeyrandNpc playerNpc, VeyrandTriggerEvent triggerEvent, IStringProvider stringProvider) =>
            JoinLabels(ListFailureRewards, playerNpc, triggerEvent, stringProvider);

        /// <summary>What a choice with a test costs however the dice fall; 0 when one can come off without paying.</summary>
        public int GetCertainPrice(VeyrandNpc playerNpc, VeyrandTriggerEvent triggerEvent) =>
            Math.Min(GetPrice(ListSuccessRewards, playerNpc, triggerEvent), GetPriceOfFailure(playerNpc, triggerEvent));

        public int GetPriceOfFailure(VeyrandNpc playerNpc, VeyrandTriggerEvent triggerEvent) => GetPrice(ListFailureRewards, playerNpc, triggerEvent);

        public string GetTranslatableKey() => Label;

        public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
        [
            new("Label", Label, ListLabelTranslations),
            new("SuccessText", SuccessText, ListSuccessTextTranslations),
            new("FailureText", FailureText, ListFailureTextTranslations),
        ];

        private static int GetPrice(List<ChoiceReward> rewards, VeyrandNpc playerNpc, VeyrandTriggerEvent triggerEvent) => Math.Max(
            0,
            -rewards.Where(reward => reward.Type == ChoiceReward.RewardType.GIVE_GOLD_PLAYER).Sum(reward => reward.GetGoldReward(playerNpc, triggerEvent)));

        private static string JoinLabels(List<ChoiceReward> rewards, VeyrandNpc playerNpc, VeyrandTriggerEvent triggerEvent, IStringProvider stringProvider) =>
            ChoiceReward.JoinLabels(rewards, playerNpc, triggerEvent, stringProvider).UcFirst();
    }
}
