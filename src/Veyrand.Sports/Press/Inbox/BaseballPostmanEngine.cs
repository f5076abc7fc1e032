/*
 * Adapts the shared inbox to baseball: it filters free agents to baseball players, ranks the
 * projections by wins and lets only batters write the happy letter.
 */
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The inbox of a baseball league.</summary>
public class BaseballPostmanEngine : BasePostmanEngine
{
    public override void sendFreeAgencyOpeningMessage(IReadOnlyList<SportsPlayer> listGreatFreeAgents) =>
        WriteFreeAgencyOpening(listGreatFreeAgents.OfType<BaseballPlayer>()).Send();

    public override void sendCoachOfTheYearAwardMessage(SportsTeam team) =>
        Honor(Write(postmanData.listCoachOfTheYearMessages), team).PutGender(team.getBestPlayer()).Send();

    /// <summary>
    /// Sorts by projected wins, highest first, because the inherited overload numbers teams in the
    /// order given.
    /// </summary>
    public void SendYearProjectionsMessage(BaseballSeason season, string coachTeamId) =>
        SendYearProjectionsMessage([.. season.ListTeams.OrderByDescending(team => team.GetProjectedWins())], coachTeamId);

    public void SendMpMessage() => Write(postmanData.ListMpMessages).Tagged(MP_TAG).Send();

    /// <summary>
    /// Pitchers can still send the angry letter, which does not use this method.
    /// </summary>
    protected override IEnumerable<SportsPlayer> GetPlayersWhoThank(SportsTeam team) => team.GetListAllPlayers().OfType<BaseballBatter>();
}
