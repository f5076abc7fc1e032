using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>One team of a custom basketball roster.</summary>
public class BasketCustomRosterDataTeam
{
    private const int MaxTeams = 40;
    private const int MaxPlayers = 20;

    public BasketCustomRosterDataTeamMetadata TeamMetadata;
    public List<BasketCustomRosterDataPlayer> ListPlayers;
    public SeasonConfig SeasonConfig;

    /// <summary>Turns a custom roster into players by city, as the league generator takes them.</summary>
    public static Dictionary<string, List<BasketballPlayer>> TransformModDataIntoListExistingPlayers(Dictionary<string, BasketCustomRosterDataTeam> modData)
    {
        Dictionary<string, List<BasketballPlayer>> rosters = [];
        var hasNewAvatars = false;
        foreach (var (city, team) in modData.Take(MaxTeams))
        {
            rosters[city] = [];
            foreach (var record in (team?.ListPlayers ?? []).Where(record => record != null).Take(MaxPlayers))
            {
                var player = record.CreatePlayer();
                rosters[city].Add(player);
                if (CustomRosterText.IsPictureAddress(record.Avatar))
                {
                    DataContainer.Instance.AddNewAvatar(player.id, record.Avatar, save: false, clearCache: false);
                    hasNewAvatars = true;
                }
            }
        }

        if (hasNewAvatars)
        {
            DataContainer.Instance.SavePlayerAvatars();
        }

        return rosters;
    }
}
