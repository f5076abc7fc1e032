/*
 * Settles the offers that players hold and moves players between clubs and the pool of free
 * agents. manageContractOffers visits each team and the pool and lets considerContract decide for
 * each player with offers: wait, refuse, negotiate or sign through playerAcceptsContract. In the
 * other direction, expired contracts send players into the pool, which is itself a FootballTeam
 * created on first use.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Football;

/// <summary>The players' answers to their offers, and the pool of free agents.</summary>
public partial class FootballSeason
{
    public FootballTeam getFreeAgentsTeam() => freeAgentsTeam ?? generateNewFreeAgentsTeam();

    public FootballTeam generateNewFreeAgentsTeam()
    {
        Logger.Log("Generating the free agent team!");
        freeAgentsTeam = new FootballTeam(SportsTeam.FREE_AGENTS_NAME, SportsTeam.FREE_AGENTS_NAME, "#b0120a");
        freeAgentsTeam.generateTeam(Data.GetListLastNames(), FootballDataContainer.Instance.getExistingPlayers(), useRandomRosters: true);
        // Generated players may come with contracts, but a free agent must have none:
        // considerContract negotiates only with players whose contract is null.
        freeAgentsTeam.listPlayers.ForEach(player => player.currentContract = null);
        return freeAgentsTeam;
    }

    public void manageContractOffers(string playerTeamId, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        foreach (var team in listTeams.Append(getFreeAgentsTeam()))
        {
            // A copy, since whoever signs leaves the list.
            team.listPlayers.FindAll(player => player.listOfferedContract.Count > 0)
                .ForEach(player => considerContract(player, team, team.id == playerTeamId, playerTeamId, postmanEngine, analyticsSender));
        }
    }

    public void considerContract(
        FootballPlayer player,
        FootballTeam owningPlayerTeam,
        bool isPlayerTeam,
        string playerTeamId,
        IPostmanEngine postmanEngine,
        IAnalyticsSender analyticsSender)
    {
        var offers = player.listOfferedContract;
        // From the day free agency opens, a player may put off his answer. The threshold falls by
        // 5 with each offer down to 80: one offer gives 95, three give 85, four or more give 80.
        // Before that day he answers whatever the roll.
        if (!SportsDice.RollsBelow(Math.Max(100 - 5 * offers.Count, 80)) && offseasonDay >= GameConsts.OFFSEASON_FREE_AGENCY_DAY)
        {
            return;
        }

        // The pool is recognised by its city, which generateNewFreeAgentsTeam sets to
        // FREE_AGENTS_NAME.
        var best = player.EvaluateListOffers(owningPlayerTeam.city == SportsTeam.FREE_AGENTS_NAME, isOffseason, GetSeasonConfig());
        // Only a player without a contract who holds two or more offers haggles, and only while
        // the best is under twice his trade price. The limit on the day makes him decide before
        // the offseason runs out.
        var isNegotiating = best is { money: > 10 } && player.currentContract == null && best.money < 2 * player.GetPlayerPriceForTrade()
            && offers.Count >= 2 && offseasonDay < GameConsts.OFFSEASON_MIN_DAYS - 1;
        // Tells the coach about his losing offers only. If best is null, all his offers count as
        // refused.
        foreach (var refused in offers.Where(offer => offer != best && offer.teamId == playerTeamId))
        {
            postmanEngine.sendContractOfferRefusal(
                player, owningPlayerTeam.id, getTeamById(playerTeamId), refused, best, getTeamById(best?.teamId), isNegotiating);
        }

        if (best == null)
        {
            Logger.Log(player.name + " has refused " + offers.Count + " offers");
            // Only the first offer is looked at: if it is an extension his morale changes,
            // otherwise by 0.
            player.AddOrRemoveMorale(offers is [{ isExtension: true }, ..] ? BaseballGameConsts.CONTRACT_MORALE_MALUS : 0);
            offers.Clear();
        }
        else if (isNegotiating)
        {
            // Keeps the best offer alive for a later day and asks for at least one more than it,
            // so an offer of 50 sets the minimum to 51.
            player.listOfferedContract = [best];
            player.minAskedPriceForContract = best.money + 1;
        }
        else
        {
            playerAcceptsContract(player, owningPlayerTeam, isPlayerTeam, playerTeamId, postmanEngine, best, analyticsSender);
        }
    }

    public void playerAcceptsContract(
        FootballPlayer player,
        FootballTeam owningPlayerTeam,
        bool isPlayerTeam,
        string playerTeamId,
        IPostmanEngine postmanEngine,
        SportsContract bestOffer,
        IAnalyticsSender analyticsSender)
    {
        var offeringTeam = getTeamById(bestOffer.teamId);
        Logger.Log(player.name + " has accepted a contract from " + offeringTeam.city + " for " + bestOffer.money);
        // Read before the contract is accepted, so that the letter names the club he had until
        // now.
        var lastTeamId = bestOffer.isExtension ? owningPlayerTeam.id : player.lastTeamId;
        player.AcceptContract(bestOffer, isFreeAgent: !bestOffer.isExtension);
        // An extension leaves him where he is; any other contract moves him from his present list,
        // often the pool, to the new club.
        if (!bestOffer.isExtension)
        {
            owningPlayerTeam.removePlayerById(player.id);
            offeringTeam.AddNewPlayer(player, reorganizePitchingStaff: false);
        }

        // The coach hears of it if he loses, keeps or gains the player.
        if (isPlayerTeam || offeringTeam.id == playerTeamId)
        {
            postmanEngine.sendContractOfferAcceptation(player, lastTeamId, offeringTeam, bestOffer);
        }
    }

    public List<FootballPlayer> expiredPlayersGoToFreeAgency(FootballTeam team)
    {
        var newFreeAgents = new List<FootballPlayer>();
        expiredPlayersInListGoToFreeAgency(team, team.listPlayers, newFreeAgents);
        return newFreeAgents;
    }

    /// <summary>
    /// Works for a club and for a minor team alike. A player counts as expired if he has no
    /// contract once the year is added, and newFreeAgents collects the leavers for the caller.
    /// </summary>
    public void expiredPlayersInListGoToFreeAgency(ITeam team, List<FootballPlayer> players, List<FootballPlayer> newFreeAgents)
    {
        players.ForEach(player => player.addOneYearToContract(postmanEngine: null));
        var expired = players.FindAll(player => player.currentContract == null);
        team.RemoveGivenPlayers(expired);
        addPlayersToFreeAgency(expired);
        newFreeAgents.AddRange(expired);
    }

    /// <summary>The pool is no club: a free agent keeps his number and his last team, whose hall of fame he may still enter.</summary>
    public void addPlayersToFreeAgency(List<FootballPlayer> players)
    {
        var pool = getFreeAgentsTeam();
        pool.setListPlayers([.. pool.listPlayers.Concat(players).OrderByDescending(player => player.GetPlayerPrice())]);
    }
}
