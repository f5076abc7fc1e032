/*
 * Adds the basketball-only operations to the general inbox; BasketballPostmanEngine implements
 * them, and callers that hold only an IPostmanEngine cannot reach them.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The letters that only a basketball inbox knows.</summary>
public interface IBasketballPostmanEngine : IPostmanEngine
{
    /// <summary>
    /// Unlike the inherited overload, this one needs no sorted list: the implementation orders the
    /// season's teams itself.
    /// </summary>
    void SendYearProjectionsMessage(BasketballSeason season, string coachTeamId);

    void SendSummerLeagueMessage(BasketballSeason season);

    void AddMvpRaceMessage(List<Pair<BasketballTeam, BasketballPlayer>> listCandidates);

    void AddMvpMessage(SportsPlayer awardedPlayer, SportsTeam team, IReadOnlyList<SportsPlayer> listCandidates);

    void SendBestPlayersWorldRankingMessage(BasketballSeason season, IReadOnlyList<SportsPlayer> listEligiblePlayers);
}
