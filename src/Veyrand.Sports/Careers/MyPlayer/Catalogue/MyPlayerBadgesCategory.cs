using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>A group of badges that pays once it is complete.</summary>
public class MyPlayerBadgesCategory
{
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string Name;

    [MustBeSet]
    public List<MyPlayerBadge> ListBadges = [];

    public int RewardFranchisePoints;

    public bool HasAllBadgesUnlocked(MyFranchisePlayer franchisePlayer) => ListBadges.TrueForAll(badge => franchisePlayer.IsBadgeUnlocked(badge.Id));
}
