/*
 * Settles contract offers and moves signed free agents to their new teams. ManageContractOffers
 * sends each player with offers to ConsiderContract, which refuses them, keeps the best one open
 * for negotiation or passes it to PlayerAcceptsContract. An extension is accepted in place, while
 * other signings go through SignFreeAgent, which updates the contract and both rosters.
 * SignRemainingBigFreeAgents uses that same path without any offers being made.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

public partial class BasketballSeason
{
    /// <summary>Every player who holds offers decides.</summary>
    public void ManageContractOffers(string playerTeamId, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        // The walk is over a copy, since a player who signs leaves the list.
        void LetDecide(List<BasketballPlayer> players, BasketballTeam team) => players.FindAll(player => player.listOfferedContract.Count > 0)
            .ForEach(player => ConsiderContract(player, team, team.id == playerTeamId, playerTeamId, postmanEngine, analyticsSender));

        foreach (var team in ListTeams.Append(GetFreeAgentsTeam()))
        {
            LetDecide(team.ListPlayers, team);
        }

        // Farm players decide as members of the player's own team, so their answers are reported
        // to him. The farm team is saved separately once they are done.
        if (FarmTeam?.ListPlayers is { Count: > 0 } farmPlayers)
        {
            LetDecide(farmPlayers, getTeamById(playerTeamId));
            DataContainer.Instance.SaveMinorTeam();
        }
    }

    public void ConsiderContract(
        BasketballPlayer player, BasketballTeam team, bool isPlayerTeam, string playerTeamId, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        var offers = player.listOfferedContract;
        var best = player.EvaluateListOffers(team.city == SportsTeam.FREE_AGENTS_NAME, isOffseason, Config);
        // Bargaining needs at least two offers, no current contract, an offseason day below 31 and
        // a best offer above 10 but under twice the trade price. With a trade price of 8, an offer
        // of 15 is negotiated and one of 16 is accepted at once.
        var negotiates = best is { money: > 10 } && player.currentContract == null && offers.Count >= 2 && offseasonDay < 31
            && best.money < 2 * player.GetPlayerPriceForTrade();
        // Goes out before the branches below, which may clear or replace the list. Only offers
        // from the player's own team are answered, and with no best offer that means each of them.
        foreach (var refused in offers.FindAll(offer => offer != best && offer.teamId == playerTeamId && !IsFranchisePlayerMode))
        {
            postmanEngine.sendContractOfferRefusal(player, team.id, getTeamById(playerTeamId), refused, best, getTeamById(best?.teamId), negotiates);
            JungEngine.GetInstance().OnContractFailure(player);
        }

        if (best == null)
        {
            Logger.Log($"{player.name} has refused {offers.Count} offers");
            // The morale loss applies when the first offer is an extension, so it has to be
            // checked before the list is cleared.
            if (offers is [{ isExtension: true }, ..])
            {
                player.AddOrRemoveMorale(-16);
            }

            offers.Clear();
        }
        else if (negotiates)
        {
            // With one offer left the count test fails next time, so unless a rival bid arrives
            // the player settles instead of bargaining again. A best offer of 15 sets the asking
            // price to 16.
            player.listOfferedContract = [best];
            player.minAskedPriceForContract = best.money + 1;
        }
        else
        {
            PlayerAcceptsContract(player, team, isPlayerTeam, playerTeamId, postmanEngine, best);
        }
    }

    public void PlayerAcceptsContract(
        BasketballPlayer player, BasketballTeam team, bool isPlayerTeam, string playerTeamId, IPostmanEngine postmanEngine, SportsContract offer)
    {
        var signingTeam = getTeamById(offer.teamId);
        var isExtension = offer.isExtension;
        // Budgets limit free agent signings but not extensions, and an offer equal to the budget
        // passes. Only the unaffordable offer is dropped, so the player can weigh the others on a
        // later day.
        if (!isExtension && offer.money > signingTeam.moneyForFreeAgents)
        {
            player.listOfferedContract.Remove(offer);
            Logger.Log(
                $"{player.name} had a contract from {signingTeam.city} for {offer.money} but it was more than their budget of " +
                $"{signingTeam.moneyForFreeAgents}");
            return;
        }

        // Read before the contract is accepted, so the message can still name the team he came
        // from.
        var lastTeamId = isExtension ? team.id : player.lastTeamId;
        if (isExtension)
        {
            player.AcceptContract(offer, isFreeAgent: false);
        }
        else
        {
            SignFreeAgent(player, signingTeam, offer);
        }

        // Deals that neither start from nor end at the player's team finish silently, as do those
        // in franchise player mode.
        if ((!isPlayerTeam && offer.teamId != playerTeamId) || IsFranchisePlayerMode)
        {
            return;
        }

        postmanEngine.sendContractOfferAcceptation(player, lastTeamId, signingTeam, offer);
        JungEngine.GetInstance().OnContractSuccess(player);
        var owner = Config.IsOwnerEngineEnabled ? OwnerEngine.GetInstance() : null;
        if (isExtension)
        {
            owner?.OnExtensionSigned(signingTeam, player, postmanEngine);
        }
        else
        {
            var container = DataContainer.Instance;
            // Only free agent signings enter the history; an extension moves nobody.
            container.AddTradeToHistory(
                new TransactionHistory(signingTeam, player, container.GetPersonaEngine(), TransactionHistory.TransactionType.FreeAgency));
            owner?.OnFreeAgentSigned(signingTeam, player, postmanEngine);
        }
    }

    /// <summary>The expensive players whom nobody signed go to the richest computer teams for a year.</summary>
    public void SignRemainingBigFreeAgents(string playerTeamId)
    {
        var freeAgents = GetFreeAgentsTeam().ListPlayers;
        // TakeWhile relies on the teams coming richest first and stops at the first one with less
        // than 8. The list is fixed here, before the signings can change budgets.
        var buyers = GetRichestTeams(playerTeamId).TakeWhile(team => team.moneyForFreeAgents >= 8).ToList();
        // FindAll copies the stars, because each signing takes one off the free agents. Zip stops
        // at the shorter side, so three buyers sign at most three stars. A star priced at 25 signs
        // for 10 if that is all his buyer has.
        foreach (var (buyer, star) in buyers.Zip(freeAgents.FindAll(player => player.GetPlayerPrice() >= 18)))
        {
            SignForOneYear(star, buyer, Math.Min(buyer.moneyForFreeAgents, star.GetPlayerPrice()));
        }

        if (IsFranchisePlayerMode && freeAgents.Find(player => player.name == MyPlayerEngine.GetInstance().MyPlayerMetadata.RivalName) is { } rival)
        {
            // The rival goes to the richest buyer, even one that just signed a star, or else to
            // the first team that is not the player's. The pay of 5 is not checked against a
            // budget.
            SignForOneYear(rival, buyers.FirstOrDefault() ?? ListTeams.Find(team => team.id != playerTeamId), 5);
        }

        if (freeAgents.Find(IsAthlete) is { } athlete)
        {
            SignFreeAgent(athlete, getTeamById(DataContainer.Instance.getPlayerTeamId()), CareerContract.ForTwoSeasons());
        }
    }

    private void SignForOneYear(BasketballPlayer player, BasketballTeam team, double money)
    {
        SignFreeAgent(player, team, new SportsContract(1, money, isExtension: false, isMinorTeam: false));
        Logger.Log($"{player.name} had no team, so he signed for {team.city} for {money}");
    }

    private void SignFreeAgent(BasketballPlayer player, BasketballTeam team, SportsContract contract)
    {
        player.AcceptContract(contract, isFreeAgent: true);
        GetFreeAgentsTeam().RemovePlayerById(player.id);
        team.AddNewPlayer(player, reorganizePitchingStaff: false);
        // The career moves only when the athlete joins a team other than the one the player
        // currently runs.
        if (IsAthlete(player) && getTeamById(DataContainer.Instance.getPlayerTeamId()) is { } formerTeam && formerTeam != team)
        {
            DravikEngine.MoveCareer(formerTeam, team);
        }
    }
}
