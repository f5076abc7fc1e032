using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Football;

/// <summary>A computer team's pick: the first prospect on the list at the position it needs most.</summary>
public class FootballDraftEngine : CommonDraftEngine
{
    public override TPlayer ChoosePlayerToDraft<TPlayer, TTeam>(DraftClass draftClass, IPersonaEngine personaEngine, TTeam team, int round)
    {
        var prospects = ((FootballDraftClass)draftClass).ListPlayers;
        var needed = team.listTeamNeeds
            .OrderByDescending(need => need.Item2)
            .Select(need => prospects.Find(prospect => prospect.isPlayingAtPosition(need.Item1)))
            .FirstOrDefault(prospect => prospect != null);
        return (needed ?? prospects.Sample()) as TPlayer;
    }
}
