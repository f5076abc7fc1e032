using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>A reward that is no more than a kind and an amount.</summary>
public class RandomEventSimpleReward
{
    public RandomEventReward.RewardType RewardValueType;
    public int RewardValue;

    public string GetRewardLabel(IStringProvider stringProvider) => RewardValueType == RandomEventReward.RewardType.TRAINING_POINTS
        ? stringProvider.GetString("event_reward_training", RandomEventReward.FormatReward(RewardValue))
        : "";
}
