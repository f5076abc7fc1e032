using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using RewardType = Veyrand.Sports.Careers.RandomEventReward.RewardType;

namespace Veyrand.Sports.Driver;

/// <summary>What the choices of random events bring.</summary>
public partial class DravikEngine
{
    private const int MaxSkillPointsFromAnEvent = 1000;

    /// <summary>Applies a choice, remembers it and saves; answers the id of the event that follows, or null.</summary>
    public static async Task<string> ApplyRandomEventRewards(Season season, SportsTeam coachTeam, RandomEvent randomEvent, int choiceIndex)
    {
        var rewards = randomEvent.ListChoices[choiceIndex].ListRewards;
        foreach (var reward in rewards)
        {
            await ApplyEventReward(season, coachTeam, randomEvent, reward);
        }

        var profile = DataContainer.Instance.GetPlayer();
        if (randomEvent.OnChoicePicked(choiceIndex) is { } saved)
        {
            profile.ListSavedEventsData?.Add(saved);
        }

        if (randomEvent.IsUnique)
        {
            profile.ListUniqueEvents?.Add(randomEvent.Id);
        }

        SaveSeasonAndPlayer(season, saveGameDays: false);
        EventStaff.Save(randomEvent.SelectedNpc);
        return rewards.FindLast(reward => reward.RewardValueType == RewardType.OTHER_EVENT)?.RandomEventId;
    }

    /// <summary>A reward outside any event: only those that concern the whole club have an effect.</summary>
    public static void ApplyRandomReward(SportsTeam coachTeam, RandomEventReward reward)
    {
        switch (reward.RewardValueType)
        {
            case RewardType.TRAINING_POINTS:
                coachTeam.AddTrainingPoints(reward.RewardValue);
                break;
            case RewardType.STADIUM_MONEY:
                var stadiums = StadiumEngine.GetInstance().StadiumContainer;
                stadiums.GetStadiumByTeamId(coachTeam.id)?.AddMoney(reward.RewardValue, isGameEarning: false);
                stadiums.SaveListStadiumsSync();
                break;
            case RewardType.ENERGY:
                coachTeam.ApplyEnergyBonus(reward.RewardValue);
                break;
            case RewardType.FANS:
                coachTeam.AddPopularity(reward.RewardValue);
                break;
        }
    }

    private static async Task ApplyEventReward(Season season, SportsTeam coachTeam, RandomEvent randomEvent, RandomEventReward reward)
    {
        var player = randomEvent.SelectedPlayer;
        var value = reward.RewardValue;
        switch (reward.RewardValueType)
        {
            case RewardType.ENERGY when player != null:
                player.addOrRemoveEnergy(value);
                break;
            case RewardType.MORALE or RewardType.FOLLOWERS when player != null:
                player.AddOrRemoveMorale(value);
                break;
            case RewardType.MORALE or RewardType.FOLLOWERS:
                coachTeam.ApplyMoraleBonus(value);
                break;
            case RewardType.POPULARITY:
                player?.AddPopularity(value);
                break;
            case RewardType.NICKNAME when reward.RewardStringValue.isNotEmpty():
                GiveNickname(season, player, reward.SettleNickname());
                break;
            case RewardType.TRAIT when player != null && reward.Trait != null:
                await WillEngine.GetInstance().AddTraitToPlayer(player, coachTeam, reward.Trait);
                break;
            case RewardType.TRAIT_REMOVE when player != null && reward.LostTrait != null:
                await WillEngine.GetInstance().RemoveTraitFromPlayer(player, reward.LostTrait);
                break;
            case RewardType.NPC_TAG:
                randomEvent.SelectedNpc?.AddTag(reward.NpcTagToAdd);
                break;
            case RewardType.NPC_TAG_REMOVE:
                randomEvent.SelectedNpc?.RemoveTag(reward.NpcTagToRemove);
                break;
            case RewardType.PERSEPHONE_CHALLENGE:
                DataContainer.Instance.GetPlayer().PreparePersephoneChallenge();
                break;
            case RewardType.SKILL_POINTS:
                (coachTeam as BasketballTeam)?.AddSkillPoints(Math.Clamp(value, 0, MaxSkillPointsFromAnEvent), postAnalytics: true);
                break;
            case RewardType.MY_PLAYER_TP or RewardType.MY_PLAYER_FRIEND or RewardType.FP_CUSTOM_SHOE_TOKEN:
                MyPlayerEngine.GetInstance().ApplyEventReward(season, reward);
                break;
            default:
                ApplyRandomReward(coachTeam, reward);
                break;
        }
    }

    private static void GiveNickname(Season season, SportsPlayer player, string nickname)
    {
        if (season.GetSeasonConfig().IsMyFranchisePlayerMode && season is BasketballSeason basketballSeason)
        {
            MyPlayerEngine.GetInstance().GetPlayerFromSeason(basketballSeason)?.nickname = nickname;
        }
        else if (player != null && string.IsNullOrEmpty(player.nickname))
        {
            player.nickname = nickname;
        }
    }
}
