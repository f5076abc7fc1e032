/*
 * Decides what the athlete has earned and hands it out. Badges, sponsor rewards and sponsor
 * interest share one test, CheckIfConditionIsUnlocked, which turns a condition into a number and
 * compares it with a threshold; badges for purchases are matched by item rarity instead. Both
 * badge checks pass their own test to UnlockBadges, which records new badges and pays for a
 * completed category. The approval scores are computed afresh from season statistics, titles and
 * equipment, and famous fans are drawn at random from those whose condition holds.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Condition = Veyrand.Sports.Careers.MyPlayerBadge.UnlockCondition;

namespace Veyrand.Sports.Careers;

/// <summary>Badges, sponsors, approval and famous fans.</summary>
public partial class MyPlayerEngine
{
    /// <summary>
    /// Reads one number for the condition and asks whether it reaches the value; equality is
    /// enough, so 20 points satisfy a threshold of 20. The game conditions read gameStats, the
    /// others the career or the player, so gameStats may be null when no single game is being
    /// judged.
    /// </summary>
    public static bool CheckIfConditionIsUnlocked(MyFranchisePlayer career, BasketballPlayer player, Condition condition, int value, BasketGameStats gameStats)
    {
        double? measured = condition switch
        {
            Condition.PointsScoredInGame => gameStats?.PointsMade,
            Condition.ReboundsInGame => gameStats?.ReboundsMade,
            Condition.AssistsInGame => gameStats?.assists,
            Condition.StealsInGame => gameStats?.steals,
            Condition.BlocksInGame => gameStats?.blocks,
            Condition.SeasonGames => player.seasonGames,
            Condition.Train => career.GetBestRating(),
            Condition.SeasonTotalPoints => player.GetSeasonPointsMade(),
            Condition.SeasonTotalRebounds => player.GetSeasonRebounds(),
            Condition.SeasonTotalAssists => player.SeasonAssists,
            Condition.CareerGames => player.playedGames,
            Condition.CareerTotalPoints => player.GetCareerPointsMade(),
            Condition.CareerTotalRebounds => player.GetCareerRebounds(),
            Condition.CareerTotalAssists => player.careerAssists,
            Condition.AverageRating => career.GetAverageRating(),
            Condition.LegendsContest => CountTitles(player, BasketballPlayer.TITLE_ALL_STAR),
            Condition.Rings => player.CupTitles,
            Condition.Mvp => CountTitles(player, BasketballPlayer.TITLE_MVP),
            Condition.PlayerOfWeek => CountTitles(player, BasketballPlayer.TITLE_PLAYER_WEEK),
            Condition.PlayerOfMonth => CountTitles(player, BasketballPlayer.TITLE_PLAYER_MONTH),
            Condition.PlayerOfYear => CountTitles(player, BasketballPlayer.TITLE_POSITION_YEAR),
            Condition.BestDefender => CountTitles(player, BasketballPlayer.TITLE_DEFENDER_YEAR),
            Condition.ScoringTitle => CountTitles(player, BasketballPlayer.TITLE_SCORING_TITLE),
            Condition.OwnedItemsCount => career.GetOwnedItemsCount(),
            Condition.TotalFriendsCount => career.GetFriendsCount(),
            Condition.SponsorFriendsCount => career.ListFriendsId.Count,
            Condition.CustomFriendsCount => career.ListCustomFriends.Count,
            _ => null,
        };
        // Comparing a null number gives false. A game condition without gameStats, or a condition
        // that the switch does not list, therefore counts as not met.
        return measured >= value;
    }

    public static bool CheckIfBadgeIsUnlocked(MyFranchisePlayer career, BasketballPlayer player, MyPlayerBadge badge, BasketGameStats gameStats) =>
        CheckIfConditionIsUnlocked(career, player, badge.Condition, badge.UnlockConditionValue, gameStats);

    /// <summary>
    /// The two purchase conditions have no arm in the numeric switch, so this overload is the way
    /// to earn their badges. Condition and rarity must match as a pair: an epic item does not earn
    /// the Lumenor badge.
    /// </summary>
    public static bool CheckIfBadgeIsUnlocked(MyPlayerBadge badge, MyPlayerItem boughtItem) =>
        (badge.Condition, boughtItem.Rarity) is (Condition.BuyEpicItem, MyPlayerItem.ItemRarity.Epic) or
            (Condition.BuyLumenorItem, MyPlayerItem.ItemRarity.Lumenor);

    /// <summary>
    /// Zero is kept for a season without games. After the first game the score is at least 1, even
    /// when the points per possession fall below 70.
    /// </summary>
    public static int GetApprovalCoachScore(BasketballPlayer player) =>
        player.seasonGames == 0 ? 0 : AsApproval((int)CareerMath.Remap((float)player.GetPointsPerPossession(), 70, 130, 1, 100));

    /// <summary>
    /// Assists and rebounds supply up to half of the score each within their ranges: 6 assists and
    /// 15 rebounds per game give 50 + 50 = 100. Each half is cut to a whole number before the sum,
    /// and the final clamp bounds only the total.
    /// </summary>
    public static int GetApprovalTeammatesScore(BasketballPlayer player) => player.seasonGames == 0 ? 0 : AsApproval(
        (int)CareerMath.Remap((float)player.GetSeasonAssistsPerGame(), 0, 6, 1, 50) +
            (int)CareerMath.Remap((float)player.GetSeasonReboundsPerGame(), 0, 15, 1, 50));

    public int GetApprovalFansScore(BasketballPlayer player)
    {
        // Each title entry adds its own weight, and titles not listed add nothing. With
        // playerLevel 3, one weekly title and one MVP title, fame is 15 + 1 + 10 = 26.
        var fame = 5 * player.playerLevel + player.listTitles.Sum(title => title switch
        {
            BasketballPlayer.TITLE_PLAYER_WEEK => 1,
            BasketballPlayer.TITLE_PLAYER_MONTH => 2,
            BasketballPlayer.TITLE_ALL_STAR or BasketballPlayer.TITLE_DEFENDER_YEAR or BasketballPlayer.TITLE_SCORING_TITLE => 5,
            BasketballPlayer.TITLE_MVP => 10,
            _ => 0,
        });
        // The floor of 30 applies before the item bonus, so the bonus still counts for an all-star
        // with little fame: 26 is raised to 30, and a bonus of 5 then makes 35.
        if (player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR)
        {
            fame = Math.Max(30, fame);
        }

        return AsApproval(fame + (GetCurrentItemWithMeta()?.FansBonus ?? 0));
    }

    public void CheckForBadges(MyFranchisePlayer career, BasketballPlayer player, BasketGameStats gameStats) =>
        UnlockBadges(career, player, badge => CheckIfBadgeIsUnlocked(career, player, badge, gameStats));

    public void CheckForItemBadges(MyFranchisePlayer career, BasketballPlayer player, MyPlayerItem boughtItem) =>
        UnlockBadges(career, player, badge => CheckIfBadgeIsUnlocked(badge, boughtItem));

    public void CheckForSponsorRewards(MyFranchisePlayer career, BasketballPlayer player, BasketGameStats gameStats)
    {
        // A career without a known sponsor gets an empty list, so the loop does nothing. Otherwise
        // the sponsor level limits how many rewards are open: at level 2 only the first two in the
        // list are tested.
        var rewards = MyPlayerMetadata.GetSponsorById(career.SponsorId)?.ListRewards ?? [];
        foreach (var (index, reward) in rewards.Take(career.SponsorLevel).Index())
        {
            if (CheckIfConditionIsUnlocked(career, player, reward.UnlockCondition, reward.UnlockConditionValue, gameStats))
            {
                career.AddTrainingPoints(reward.FranchisePointsReward, "sponsor");
                // The career is given the reward's number counted from 1, while Index counts from
                // 0.
                career.OnSponsorRewardUnlocked(index + 1);
            }
        }
    }

    /// <summary>
    /// No game is passed in, so a sponsor whose condition is about a single game cannot show up
    /// here; season, career and title conditions can.
    /// </summary>
    public List<MyPlayerSponsor> GetInterestedSponsors(MyFranchisePlayer career, BasketballPlayer player) => MyPlayerMetadata.ListSponsors.FindAll(sponsor =>
        CheckIfConditionIsUnlocked(career, player, sponsor.UnlockCondition, sponsor.UnlockConditionValue, gameStats: null));

    public void SignWithSponsor(MyPlayerSponsor sponsor)
    {
        GetPlayer().SignWithSponsor(sponsor);
        // A sponsor may bring a friend along. The null message matters only for an id outside the
        // friends catalogue, since a known friend writes the text stored with him. The save comes
        // last so that it covers both the contract and the friend.
        if (sponsor.SigningNewFriendId.isNotEmpty())
        {
            AddFriend(sponsor.SigningNewFriendId, message: null);
        }

        SaveFranchisePlayer();
    }

    public void UnlockFamousFan(BasketballPlayer player)
    {
        var known = GetPlayer().GetListUnlockedFamousFans();
        // Fans already unlocked are filtered out before the draw, so nobody is announced twice.
        // When none is left, the null result ends the method without a post.
        if (MyPlayerMetadata.ListFamousFans.FindAll(fan => fan.IsConditionUnlocked() && !known.Contains(fan.Id)).Sample() is not { } newFan)
        {
            return;
        }

        Logger.Log("Famous fan unlocked");
        GetPlayer().UnlockFamousFan(newFan.Id);
        var post = MyPlayerMetadata.ListFamousFanUnlockMessages.Sample().Fill(("PLAYER", player.name));
        Container.GetPersonaEngine().AddGenericMessage(newFan.GetCompleteName(), post, shouldSave: false);
    }

    /// <summary>
    /// The list has one entry for each time a title was won, so three equal entries count as 3.
    /// </summary>
    private static int CountTitles(BasketballPlayer player, int title) => player.listTitles.Count(won => won == title);

    private static int AsApproval(int score) => Math.Clamp(score, 1, 100);

    /// <summary>Pays for a category that the new badge has completed.</summary>
    private static void OnBadgeUnlocked(MyFranchisePlayer career, BasketballPlayer player, MyPlayerBadgesCategory category)
    {
        if (category.HasAllBadgesUnlocked(career))
        {
            career.AddTrainingPoints(category.RewardFranchisePoints, "badges");
            Container.GetPostmanEngine().SendMyPlayerAllBadgesUnlockedMessage(player, category.Name, category.RewardFranchisePoints);
        }
    }

    /// <summary>
    /// Runs one test over all badges that the career does not have yet. Skipping the owned ones
    /// keeps a badge, and the category reward that may follow it, from being granted again on the
    /// next check.
    /// </summary>
    private void UnlockBadges(MyFranchisePlayer career, BasketballPlayer player, Func<MyPlayerBadge, bool> isEarned)
    {
        foreach (var category in MyPlayerMetadata.BadgesCategories.ListCategories)
        {
            // Where is evaluated lazily, so a badge is tested only after the ones before it have
            // been recorded and any category reward paid.
            foreach (var badge in category.ListBadges.Where(badge => !career.IsBadgeUnlocked(badge.Id) && isEarned(badge)))
            {
                // The badge must be recorded before OnBadgeUnlocked asks whether the category is
                // complete; in the other order the last badge would still be missing and the
                // reward would not be paid.
                career.UnlockBadge(badge.Id);
                OnBadgeUnlocked(career, player, category);
            }
        }
    }
}
