using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;

namespace Veyrand.Sports.Careers;

/// <summary>One effect of a choice.</summary>
public class RandomEventReward
{
    public RewardType RewardValueType;
    public int RewardValue;
    public string RewardStringValue;
    public string RewardFriendValue;
    public string RewardFriendInitialMessage;

    /// <summary>How a catalogue names the trait that is given or taken away.</summary>
    [RefersTo(typeof(WillTraitMetadata))]
    public string TraitId;

    public WillTraitMetadata TraitToRemove;

    [RefersTo(typeof(RandomEvent))]
    public string RandomEventId;

    public Npc.NpcTag NpcTagToAdd;
    public Npc.NpcTag NpcTagToRemove;

    public enum RewardType
    {
        TRAINING_POINTS = 0,
        STADIUM_MONEY = 1,
        MORALE = 2,
        ENERGY = 3,
        POPULARITY = 4,
        FANS = 5,
        NICKNAME = 6,
        TRAIT = 7,
        TRAIT_REMOVE = 8,
        MY_PLAYER_TP = 9,
        MY_PLAYER_FRIEND = 10,
        OTHER_EVENT = 11,
        NPC_TAG = 12,
        NPC_TAG_REMOVE = 13,
        PERSEPHONE_CHALLENGE = 14,
        SKILL_POINTS = 15,
        FOLLOWERS = 16,
        FP_CUSTOM_SHOE_TOKEN = 17,
    }

    public WillTraitMetadata Trait => TraitId == null ? null : WillEngine.GetInstance().WillData.listWillTraitMetadatas.Find(trait => trait.Id == TraitId);

    internal WillTraitMetadata LostTrait => TraitToRemove ?? Trait;

    public static string FormatReward(int value) => value.ToString("+0;-0", CultureInfo.InvariantCulture);

    /// <summary>The line under a choice. A nickname is settled here, so that the one shown is the one given.</summary>
    public string GetRewardLabel(IStringProvider stringProvider) => RewardValueType switch
    {
        RewardType.TRAINING_POINTS => stringProvider.GetString("event_reward_training", FormatReward(RewardValue)),
        RewardType.STADIUM_MONEY => stringProvider.GetString("event_reward_stadium", Strings.FormatKNumber(RewardValue)),
        RewardType.MORALE => stringProvider.GetString("event_reward_morale", FormatReward(RewardValue)),
        RewardType.ENERGY => stringProvider.GetString("event_reward_energy", FormatReward(RewardValue)),
        RewardType.POPULARITY => stringProvider.GetString("event_reward_popularity", FormatReward(RewardValue)),
        RewardType.FANS => stringProvider.GetString("event_reward_fans", FormatReward(RewardValue)),
        RewardType.NICKNAME => stringProvider.GetString("event_reward_nickname", SettleNickname()),
        RewardType.TRAIT => stringProvider.GetString("event_reward_trait", Trait?.RewardLabel),
        RewardType.TRAIT_REMOVE => stringProvider.GetString("event_reward_trait_removed", LostTrait?.RewardLabel),
        RewardType.MY_PLAYER_TP => stringProvider.GetString("event_reward_my_player_tp", FormatReward(RewardValue)),
        RewardType.MY_PLAYER_FRIEND => MyPlayerEngine.GetInstance().MyPlayerMetadata?.GetFriendById(RewardFriendValue) is { } friend
            ? stringProvider.GetString("event_reward_my_player_friend", friend.Name)
            : stringProvider.GetString("event_reward_my_player_friend_empty"),
        RewardType.SKILL_POINTS => stringProvider.GetString("event_reward_my_player_skills", FormatReward(RewardValue)),
        RewardType.FP_CUSTOM_SHOE_TOKEN => stringProvider.GetString("event_reward_my_player_custom_shoe_token"),
        _ => "",
    };

    internal string SettleNickname() => RewardStringValue = DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(RewardStringValue, '|');

    internal RandomEventReward Copy() => (RandomEventReward)MemberwiseClone();
}
