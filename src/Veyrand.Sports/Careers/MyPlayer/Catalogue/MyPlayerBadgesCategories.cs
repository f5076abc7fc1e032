using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>All badges, in their groups.</summary>
public class MyPlayerBadgesCategories
{
    [MustBeSet]
    public List<MyPlayerBadgesCategory> ListCategories = [];

    public MyPlayerBadge GetBadgeById(string badgeId) =>
        ListCategories.SelectMany(category => category.ListBadges).FirstOrDefault(badge => badge.Id == badgeId);
}
