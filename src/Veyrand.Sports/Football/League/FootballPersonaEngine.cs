using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Football;

/// <summary>The feed of a football league.</summary>
public class FootballPersonaEngine : BasePersonaEngine
{
    public void generateMessagesForGame(
        IStringProvider stringProvider, FootballGameScore gameScore, SportsTeam homeTeam, SportsTeam awayTeam, bool isPlayoffs, string playerTeamId) =>
        PostGame(
            stringProvider, gameScore, (homeTeam, awayTeam), isPlayoffs, playerTeamId, team => ((FootballTeam)team).getListPlayersOnOffense(onField: false));

    /// <summary>Football fans post about games only.</summary>
    public override void addArbitraryFanMessage(string message)
    {
    }
}
