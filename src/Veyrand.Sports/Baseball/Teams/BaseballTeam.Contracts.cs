/*
 * Handles the team's contract offers: the money they tie up, players' complaints about contracts
 * running out, and extensions. Offers sit in each player's listOfferedContract and are only
 * proposals; this code signs nothing. Extensions go to players whose contract soon expires and who
 * pass isPlayerWorthyOfExtension.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

public partial class BaseballTeam
{
    /// <summary>The money that the coach's team has offered to the players of a team.</summary>
    public static double getMoneyEngagedInContractsForTeam(BaseballTeam team, BaseballTeam coachTeam) =>
        team.AllPlayers.Sum(player => player.getContractOfferedByTeam(coachTeam.id)?.money ?? 0);

    /// <summary>
    /// Offers to the team's own players and to free agents both count as spent: 100 less 20 and 15
    /// leaves 65.
    /// </summary>
    public double getRemainingMoney(BaseballSeason season, double baseMoney) =>
        baseMoney - getMoneyEngagedInContractsForTeam(this, this) - getMoneyEngagedInContractsForTeam(season.getFreeAgentsTeam(), this);

    /// <summary>At most one batter and one pitcher in the last year of his contract complain.</summary>
    public void sendMessagesForExpiringContract(IPostmanEngine postmanEngine)
    {
        LetOneComplain(listBatters);
        LetOneComplain(listPitchers);

        void LetOneComplain(IEnumerable<BaseballPlayer> players)
        {
            // The draw comes last, so it is made only for players under 40 whose contract is
            // running out. The search stops at the first hit, so players early in the list
            // complain more often; with three candidates someone does about 27% of the time.
            if (players.FirstOrDefault(player => player.isContractSoonExpiring() && player.age < 40 && RandomExtension.NextDouble() < 0.1) is { } worried)
            {
                postmanEngine.sendContractExpiringMessage(this, worried);
                worried.AddOrRemoveMorale(BaseballGameConsts.CONTRACT_MORALE_MALUS);
            }
        }
    }

    public void offersExtensionToBestPlayers()
    {
        offersExtensionToWorthyPlayers(listBatters);
        offersExtensionToWorthyPlayers(listPitchers);
    }

    /// <summary>
    /// A rating of 85 is enough for anyone. Below that, a pitcher still qualifies while his group,
    /// starters or relievers, is at or under its minimum, since losing him would leave it short; a
    /// batter does not.
    /// </summary>
    public bool isPlayerWorthyOfExtension(SportsPlayer player) => player.GetPlayerRating() > 84 || player switch
    {
        BaseballPitcher { isStarter: true } => ListStarters.Count <= BaseballGameConsts.MIN_STARTERS_COUNT,
        BaseballPitcher => ListRelievers.Count <= BaseballGameConsts.MIN_RELIEVERS_COUNT,
        _ => false,
    };

    private void offersExtensionToWorthyPlayers(IEnumerable<BaseballPlayer> players)
    {
        // Read once and not lowered as offers go out, so it limits each wage and not their sum.
        var budget = moneyForExtension;
        if (budget <= 0)
        {
            return;
        }

        // No wage exceeds a quarter of the budget. A budget of 160 allows 40, which the
        // restrictive strategy cuts to 32 and the very restrictive one to 24; a budget of 80
        // allows 20 under all of them.
        var highestWage = Math.Min(budget / 4, EconomyStrategy switch
        {
            ECONOMY_STRATEGY_RESTRICTIVE => 32,
            ECONOMY_STRATEGY_VERY_RESTRICTIVE => 24,
            _ => double.MaxValue,
        });
        foreach (var player in players.Where(player => player.isContractSoonExpiring() && isPlayerWorthyOfExtension(player)))
        {
            // A rebuilding team makes no offer to players of 30 or more, and below it offers at
            // most three years.
            if (EconomyIsRebuilding && player.age > 29)
            {
                continue;
            }

            var years = EconomyIsRebuilding ? Math.Min(3, player.GetYearsWantedForContract()) : player.GetYearsWantedForContract();
            var money = Math.Min(player.GetPlayerPriceForTrade(), highestWage);
            player.listOfferedContract.Add(new SportsContract(years, money, isExtension: true, isMinorTeam: false, id, popularity));
            Logger.Log(city + " is offering an extension contract to " + player.name);
        }
    }
}
