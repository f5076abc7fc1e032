/*
 * Places a computer team's daily bids on the free-agent market. SearchForPotentialFreeAgents works
 * out the money still free and walks the team's needs from the strongest down. For each it asks
 * GetPlayerForOffer for one player and a contract. Only the search changes state: it adds the
 * contract to the player's listOfferedContract, where the player later weighs it against other
 * offers.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>Lets a team of the computer bid for the free agents that it needs and can pay.</summary>
public static class FreeAgentFinder
{
    private const int MaxOffersPerDay = 3;
    private const double MaxOffer = 40;
    private const int CollegeLeavingAge = 22;

    public static void SearchForPotentialFreeAgents<T>(SportsTeam team, List<T> listPlayers, int offseasonDay, SeasonConfig seasonConfig)
        where T : SportsPlayer
    {
        // What is offered to players who have not answered yet can't be spent again.
        var money = team.moneyForFreeAgents - listPlayers.Sum(player => player.getContractOfferedByTeam(team.id)?.money ?? 0);
        if (money <= 0 || listPlayers.Count == 0)
        {
            return;
        }

        var offers = 0;
        var canGoWithMaxBudget = offseasonDay > GameConsts.OFFSEASON_DAY_BEFORE_MAX_BUDGET;
        // TakeWhile is evaluated lazily, before each need is handed out, so it sees the offers
        // counter grow and ends the loop after the third offer.
        foreach (var need in team.listTeamNeeds.Where(need => need.Item2 > 0).OrderByDescending(need => need.Item2).TakeWhile(_ => offers < MaxOffersPerDay))
        {
            var candidates = listPlayers.FindAll(player => player.isPlayingAtPosition(need.Item1));
            if (GetPlayerForOffer(team, candidates, need, money, canGoWithMaxBudget, seasonConfig) is { Item1: var chosen, Item2: var contract })
            {
                chosen.listOfferedContract.Add(contract);
                // Later needs must see the smaller sum, or the day's offers together could exceed
                // what the team has.
                money -= contract.money;
                offers++;
            }
        }
    }

    /// <summary>The best player within the budget for this need, with the contract to offer him; null when there is none.</summary>
    public static Pair<T, SportsContract> GetPlayerForOffer<T>(
        SportsTeam team, List<T> listPlayers, Pair<string, double> need, double money, bool canGoWithMaxBudget, SeasonConfig seasonConfig)
        where T : SportsPlayer
    {
        double? ceiling = team.EconomyStrategy switch
        {
            SportsTeam.ECONOMY_STRATEGY_RESTRICTIVE => 32,
            SportsTeam.ECONOMY_STRATEGY_VERY_RESTRICTIVE => 24,
            _ => null,
        };
        // A need of 1.5 opens half the money, so 50 gives 25; a need of 1.1 is held at the 0.2
        // floor and gives 10. A strategy ceiling replaces this sum even when the team has less
        // money.
        var budget = ceiling ?? (canGoWithMaxBudget ? money : Math.Floor(money * Math.Clamp(need.Item2 - 1, 0.2, 1)));
        var player = listPlayers
            .Where(candidate => candidate.minAskedPriceForContract < budget && candidate.GetPlayerPriceForTrade() < Math.Min(budget, money * 1.2))
            .MaxBy(candidate => candidate.GetPlayerRating());
        // Only the best-rated candidate counts: if he already holds this team's offer, no second
        // choice is tried.
        if (budget <= 0 || player == null || player.hasAlreadyReceivedOfferFromTeam(team.id))
        {
            return null;
        }

        var value = Math.Min(player.GetPlayerPriceForTrade(), GetEagerness(need.Item2, player) * budget);
        // The offer must beat the asked price. With 18 asked and a value of 20 it is 18 + 1 + 4 =
        // 23.
        var offer = Math.Min(Math.Max(player.minAskedPriceForContract + 1 + Math.Abs((int)value / 5), value), ceiling ?? MaxOffer);
        var contract = new SportsContract(GetYears(team, player, seasonConfig), offer, isExtension: false, isMinorTeam: false, team.id, team.popularity);
        // The ceiling and the raise above can both pass the real money, hence this last check.
        return offer > money ? null : new Pair<T, SportsContract>(player, contract);
    }

    private static double GetEagerness(double need, SportsPlayer player)
    {
        var factor = need switch
        {
            > 1.5 and < 2 => 0.9,
            < 2.1 => 1.0,
            _ => 1.2,
        };
        // Once a player asks for a minimum, a need of 1.8 gives 1.0 instead of 0.9, and every need
        // outside that band gives 1.1.
        return player.minAskedPriceForContract <= 0 ? factor : factor < 1 ? 1.0 : 1.1;
    }

    private static int GetYears(SportsTeam team, SportsPlayer player, SeasonConfig seasonConfig)
    {
        if (seasonConfig?.SpecialSelectedGameMode == SpecialGameMode.College)
        {
            return CollegeLeavingAge - player.age;
        }

        var isCautious = team.EconomyStrategy == SportsTeam.ECONOMY_STRATEGY_VERY_RESTRICTIVE || team.EconomyIsRebuilding;
        return Math.Min(player.GetYearsWantedForContract(), isCautious ? 3 : int.MaxValue);
    }
}
