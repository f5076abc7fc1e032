using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Careers;

/// <summary>A firm that pays the athlete for good games.</summary>
public class MyPlayerSponsor
{
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string Name;

    public string Description;
    public Sprite HeaderImage;
    public bool IsSecret;

    [RefersTo(typeof(MyPlayerFriend))]
    public string SigningNewFriendId;

    public MyPlayerBadge.UnlockCondition UnlockCondition;
    public int UnlockConditionValue;

    [MustBeSet]
    public string UnlockConditionLabel;

    public string RewardsHint;

    [MustBeSet]
    public List<MyPlayerSponsorReward> ListRewards = [];

    public List<RandomEvent> ListRandomEvents = [];

    public string GetUnlockConditionCompleteLabel() => UnlockConditionLabel.Fill(("X", UnlockConditionValue));

    /// <summary>A bonus paid after every game that meets its condition; the n-th needs the sponsor level n.</summary>
    public class MyPlayerSponsorReward
    {
        public MyPlayerBadge.UnlockCondition UnlockCondition;
        public int UnlockConditionValue;
        public int FranchisePointsReward;
    }
}
