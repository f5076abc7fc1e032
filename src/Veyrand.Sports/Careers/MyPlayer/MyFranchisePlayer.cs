using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>The career of the user's own basketball player: all that it adds to the player of the season.</summary>
[Stored]
public partial class MyFranchisePlayer
{
    private const int MaxFranchisePoints = 10_000_000;
    private const int MaxSponsorLevel = 10;
    private const int MaxCustomFriends = 20;

    public string PlayerId;
    public int ShootingRating = 1;
    public int Shooting3Rating = 1;
    public int ReboundsRating = 1;
    public int PassingRating = 1;
    public int DefenseRating = 1;
    public int SuperStarStat1;
    public int SuperStarStat2;
    public int SuperStarStat3;
    public int SuperStarStat4;
    public int SuperStarStat5;
    public int FranchisePoints;
    public int LastGamePoints;
    public int LastGameRebounds;
    public int LastGameAssists;
    public List<string> ListUnlockedBadges = [];
    public string LastUnlockedBadge;
    public string SponsorId;
    public int SponsorLevel = -1;
    public int SponsorReward0Count;
    public int SponsorReward1Count;
    public int SponsorReward2Count;
    public bool HasAskedForTrade;
    public bool IsAskingForATrade;
    public int DaysUntilNextTalk;
    public bool HasDoneActivityToday;
    public List<string> ListFriendsId = [];
    public List<MyPlayerFriend> ListCustomFriends = [];
    public int FriendGameWins;
    public int FriendGameLoses;
    public bool HasNewMessages;
    public int ShoeCurrency;
    public string CurrentItemId;
    public List<string> ListOwnedItems = [];
    public string DesiredItemId;
    public bool IsChallengeMode;
    public bool DoesNotWantToManageStadium;
    public bool HasSelectedCollegeIntro;
    public bool HasSelectedLongCollegeIntro;
    public bool HasPlayedCollegeIntro;
    public bool HasToNegotiateContract;
    public int LastNegotiatedContractPrice;
    public bool HasWonCollegeCup;
    public int CurrentContractPrice = 1;
    public string RivalPlayerId;
    public List<string> ListOwnedCars = [];
    public string CurrentCarId;
    public double FollowersCount;
    public bool HasForcedRetirement;
    public bool ShouldPlayChildIntro;
    public string CurrentConditionRune;
    public string CurrentEffectRune;
    public int CustomShoeTokens;
    public int LastGameFranchisePointsEarrned;
    public int LastGameSkillPointsEarrned;
    private List<string> listFamousFans = [];
    private List<string> listUnlockedRunes = [];
    private List<string> listUnlockedMoves = [];

    public MyFranchisePlayer()
    {
    }

    public MyFranchisePlayer(string id) => PlayerId = id;

    public static bool CanForceRetirement(Season season, SportsPlayer seasonPlayer) => season.isSeasonComplete() && seasonPlayer.age > 34;

    /// <summary>Earns or, when negative, spends franchise points.</summary>
    public void AddTrainingPoints(int bonus, string origin)
    {
        FranchisePoints = (int)Math.Clamp((long)FranchisePoints + bonus, 0, MaxFranchisePoints);
        if (bonus > 0)
        {
            DataContainer.Instance.DeprecatedAnalyticsSender?.OnFpPointsEarned(bonus, origin);
        }
        else if (bonus < 0)
        {
            DataContainer.Instance.DeprecatedAnalyticsSender?.OnFpPointsSpent(bonus, origin);
        }
    }

    public void OnGameEnd(BasketGameStats gameStats)
    {
        LastGamePoints = gameStats.PointsMade;
        LastGameRebounds = gameStats.ReboundsMade;
        LastGameAssists = gameStats.assists;
        HasDoneActivityToday = false;
        FollowersCount += Math.Max(0, 10 * gameStats.GetGamescore());
        DaysUntilNextTalk = Math.Max(0, DaysUntilNextTalk - 1);
    }

    public void OnSeasonEnd()
    {
        if (SponsorId.isNotEmpty() && SponsorLevel < MaxSponsorLevel)
        {
            SponsorLevel++;
        }

        HasAskedForTrade = false;
        HasToNegotiateContract = true;
        DaysUntilNextTalk = 0;
        LastGameFranchisePointsEarrned = 0;
        LastGameSkillPointsEarrned = 0;
        FollowersCount += 1500 * GetAverageRating();
    }

    /// <summary>Pays the new contract and answers how much it brought.</summary>
    public int OnContractNegotiated(bool isRaise, bool isRaiseSuccess)
    {
        var engine = MyPlayerEngine.GetInstance();
        var amount = engine.GetProposedContractAmount();
        var grant = !isRaise ? amount : isRaiseSuccess ? (int)((1 + engine.GetRaiseRequestFactor()) * amount) : LastNegotiatedContractPrice;
        AddTrainingPoints(grant, "contract");
        LastNegotiatedContractPrice = grant;
        HasToNegotiateContract = false;
        CurrentContractPrice = (int)CareerMath.Remap(GetAverageRating(), 1, 120, 1, 60);
        return grant;
    }

    public void AskForTrade() => HasAskedForTrade = true;

    public void ForceRetirement() => HasForcedRetirement = true;

    public void StartRivalry(SportsPlayer rivalPlayer) => RivalPlayerId = rivalPlayer.id;

    public bool IsBadgeUnlocked(string badgeId) => ListUnlockedBadges.Contains(badgeId);

    public void UnlockBadge(string badgeId)
    {
        if (!IsBadgeUnlocked(badgeId))
        {
            ListUnlockedBadges.Add(badgeId);
            LastUnlockedBadge = badgeId;
        }
    }

    public bool CanSignWithNewSponsor() => string.IsNullOrEmpty(SponsorId) || SponsorLevel > 1;

    public void SignWithSponsor(MyPlayerSponsor sponsor)
    {
        SponsorId = sponsor.Id;
        SponsorLevel = 1;
        SponsorReward0Count = 0;
        SponsorReward1Count = 0;
        SponsorReward2Count = 0;
    }

    /// <summary>Counts a paid reward; they are numbered from 1.</summary>
    public void OnSponsorRewardUnlocked(int id)
    {
        SponsorReward0Count += id == 1 ? 1 : 0;
        SponsorReward1Count += id == 2 ? 1 : 0;
        SponsorReward2Count += id == 3 ? 1 : 0;
    }

    public bool AddFriend(string friendId)
    {
        if (ListFriendsId.Contains(friendId))
        {
            return false;
        }

        ListFriendsId.Add(friendId);
        return true;
    }

    /// <summary>False when the circle is full.</summary>
    public bool AddCustomFriend(MyPlayerFriend customFriend)
    {
        if (ListCustomFriends.Count >= MaxCustomFriends)
        {
            return false;
        }

        ListCustomFriends.Add(customFriend);
        return true;
    }

    public int GetFriendsCount() => ListFriendsId.Count + ListCustomFriends.Count;

    public bool HasFriends() => GetFriendsCount() > 0;

    public bool IsSeasonPlayerAFriend(string playerId) => GetFriendByPlayerId(playerId) != null;

    public MyPlayerFriend GetFriendByPlayerId(string playerId) => ListCustomFriends.Find(friend => friend.PlayerId == playerId);

    public void OnActivityDone(bool isWin) => (isWin ? ref FriendGameWins : ref FriendGameLoses)++;

    public void DoActivity() => HasDoneActivityToday = true;

    public void OnMessageReceived() => HasNewMessages = true;

    public void OnMessagesRead() => HasNewMessages = false;

    /// <summary>A stored record may lack lists.</summary>
    internal MyFranchisePlayer WithAllLists()
    {
        ListUnlockedBadges ??= [];
        ListFriendsId ??= [];
        ListCustomFriends ??= [];
        ListOwnedItems ??= [];
        ListOwnedCars ??= [];
        listFamousFans ??= [];
        listUnlockedRunes ??= [];
        listUnlockedMoves ??= [];
        return this;
    }
}
