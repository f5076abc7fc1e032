using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Driver;

/// <summary>What the sports driver does for basketball alone.</summary>
public static partial class BasketDravikEngine
{
    /// <summary>The farm team follows the coach; its players stay with the old club.</summary>
    public static void ChangeTeamInCareerMode(Season season, SportsTeam coachTeam, SportsTeam newTeam)
    {
        var minorTeam = DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>();
        foreach (var player in minorTeam.ListPlayers.ToList())
        {
            minorTeam.RecallPlayerFromMinorTeam(coachTeam, player);
        }

        minorTeam.ChangeTeamInCareerMode(newTeam);
    }
}
