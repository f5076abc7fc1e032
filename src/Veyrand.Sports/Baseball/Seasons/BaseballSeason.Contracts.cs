/*
 * Settles the contract offers that players hold. ManageContractOffers passes each such player to
 * considerContract, which ends in one of four ways: the player waits, turns everything down, asks
 * for more, or accepts. Only acceptance goes on to playerAcceptsContract, which signs the contract
 * and moves the player between teams. The state between days is the player's own offer list, which
 * these methods trim as they go.
 */
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

public partial class BaseballSeason
{
    /// <summary>Every player who holds offers, in the clubs and in the pool, considers them.</summary>
    public void ManageContractOffers(string playerTeamId, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        foreach (var team in ListTeams.Append(getFreeAgentsTeam()))
        {
            // The copy is needed because an accepted offer can remove the player from this team
            // while the loop runs.
            foreach (var player in team.AllPlayers.Where(player => player.listOfferedContract.Count > 0).ToList())
            {
                considerContract(player, team, team.id == playerTeamId, playerTeamId, postmanEngine, analyticsSender);
            }
        }
    }

    public void considerContract(
        SportsPlayer player, BaseballTeam team, bool isPlayerTeam, string playerTeamId, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        var offers = player.listOfferedContract;
        // The threshold is 95 for one offer and 90 for two or more. A failed roll leaves the
        // offers for another day, but only from the free agency day on; before it the roll has no
        // effect.
        if (!SportsDice.RollsBelow(Math.Max(100 - 5 * offers.Count, 90)) && offseasonDay >= GameConsts.OFFSEASON_FREE_AGENCY_DAY)
        {
            return;
        }

        var best = FindBestAffordableOffer(player, team.name == SportsTeam.FREE_AGENTS_NAME);
        var isNegotiating = best != null && IsWorthNegotiating(player, best);
        foreach (var refused in offers.Where(offer => offer != best && offer.teamId == playerTeamId))
        {
            postmanEngine.sendContractOfferRefusal(
                player, team.id, GetBaseballTeamById(playerTeamId), refused, best, GetBaseballTeamById(best?.teamId), isNegotiating);
        }

        if (best == null)
        {
            // Only a player whose first remaining offer is an extension takes the morale change;
            // for others it is zero.
            player.AddOrRemoveMorale(offers is [{ isExtension: true }, ..] ? BaseballGameConsts.CONTRACT_MORALE_MALUS : 0);
            offers.Clear();
        }
        else if (isNegotiating)
        {
            offers.RemoveAll(offer => offer != best);
            // The next offer has to beat the best one: after 12 the player asks for 13, or 15 in
            // hard mode. With a single offer left, IsWorthNegotiating fails next time unless
            // another one arrives.
            player.minAskedPriceForContract = best.money + (IsHardMode() ? 3 : 1);
        }
        else
        {
            playerAcceptsContract(player, team, isPlayerTeam, playerTeamId, postmanEngine, best, analyticsSender);
        }
    }

    public void playerAcceptsContract(
        SportsPlayer player,
        BaseballTeam team,
        bool isPlayerTeam,
        string playerTeamId,
        IPostmanEngine postmanEngine,
        SportsContract offer,
        IAnalyticsSender analyticsSender)
    {
        var offeringTeam = GetBaseballTeamById(offer.teamId);
        var lastTeamId = offer.isExtension ? team.id : player.lastTeamId;
        player.AcceptContract(offer, isFreeAgent: !offer.isExtension);
        // An extension leaves the player where he is; any other offer takes him out of his team,
        // or out of the pool, and into the offering one.
        if (!offer.isExtension)
        {
            team.RemovePlayerById(player.id);
            offeringTeam.AddNewPlayer(player, reorganizePitchingStaff: true);
        }

        if (isPlayerTeam || offer.teamId == playerTeamId)
        {
            postmanEngine.sendContractOfferAcceptation(player, lastTeamId, offeringTeam, offer);
        }

        analyticsSender?.SendEvent("EVENT_CONTRACT_ACCEPTED");
    }

    private SportsContract FindBestAffordableOffer(SportsPlayer player, bool isFreeAgent)
    {
        // Each turn without a return removes an offer, so the search goes on to the next best one.
        // If the offering team isn't found, the comparison with null is false and the offer is
        // dropped as well.
        while (player.EvaluateListOffers(isFreeAgent, isOffseason, GetSeasonConfig()) is { } best)
        {
            var offeringTeam = GetBaseballTeamById(best.teamId);
            if (best.money <= (best.isExtension ? offeringTeam?.moneyForExtension : offeringTeam?.moneyForFreeAgents))
            {
                return best;
            }

            player.listOfferedContract.Remove(best);
        }

        return null;
    }

    /// <summary>
    /// The offers are counted after the unaffordable ones are gone. For a player priced at 20, a
    /// best offer above 10 and below 40 qualifies, or above 2 and below 40 in hard mode.
    /// </summary>
    private bool IsWorthNegotiating(SportsPlayer player, SportsContract best) => player.currentContract == null
        && player.listOfferedContract.Count >= 2
        && best.money > (IsHardMode() ? 2 : 10)
        && best.money < 2 * player.GetPlayerPriceForTrade()
        && offseasonDay < GameConsts.OFFSEASON_MIN_DAYS - 1;
}
