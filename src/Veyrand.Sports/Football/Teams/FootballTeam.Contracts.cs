/*
 * Adds up the payroll, rates how badly each position needs players and deals with contracts about
 * to expire. Both payroll sums include the farm team only for the player's club, which
 * GetOwnMinorTeam decides. Extensions are only offered here: offersExtensionToBestPlayers leaves
 * an offer with the player and signs nothing.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Football;

/// <summary>Payroll, needs and extensions.</summary>
public partial class FootballTeam
{
    /// <summary>
    /// Elsewhere need is the gap to a rating total of 200, or 140 on the special team, divided by
    /// 100 and capped at 2.5: two players rated 80 and 70 leave 0.5. This value equals an ordinary
    /// position with a total of zero.
    /// </summary>
    private const double NeedOfAnEmptyPosition = 2;

    public override double currentPayroll => listPlayers.Sum(player => player.contractFormatted) + (GetOwnMinorTeam()?.GetCurrentPayroll() ?? 0);

    public override double nextYearPayroll =>
        listPlayers.Sum(player => player.getNextYearMoneyContract()) + (GetOwnMinorTeam()?.GetNextYearPayroll() ?? 0);

    /// <summary>The positions in the roster's order, then those where nobody is left.</summary>
    public override List<Pair<string, double>> listTeamNeeds =>
    [
        .. listPlayers.GroupBy(player => player.playerPosition).Select(group => new Pair<string, double>(
            FootballPlayer.GetPositionKey(group.Key),
            Math.Min(2.5, ((group.First().isInSpecialTeam() ? 140 : 200) - group.Sum(player => player.GetPlayerRating())) / 100.0))),
        .. FootballPlayer.Positions.Except(listPlayers.Select(player => player.playerPosition))
            .Select(position => new Pair<string, double>(FootballPlayer.GetPositionKey(position), NeedOfAnEmptyPosition)),
    ];

    public double getMoneyForFreeAgents() => moneyForFreeAgents;

    public double getMoneyForExtension() => moneyForExtension;

    public bool isPlayerWorthyOfExtension(SportsPlayer player) => player.GetPlayerRating() > 84;

    public void offersExtensionToBestPlayers()
    {
        var budget = moneyForExtension;
        // Taken from the full budget and not lowered by later offers: with 40 to spend the limit
        // is 6, and six such offers leave 4, too little for a seventh.
        var highestWage = budget * 0.15;
        // Players are served in roster order, so the earlier ones have first call on the budget.
        foreach (var player in listPlayers.Where(player => player.isContractSoonExpiring() && isPlayerWorthyOfExtension(player)))
        {
            var money = Math.Min(player.GetPlayerPriceForTrade(), highestWage);
            // An offer must leave something over; a player too dear is skipped, and a cheaper one
            // after him may still get his.
            if (budget > 0 && budget > money)
            {
                player.listOfferedContract.Add(
                    new SportsContract(player.GetYearsWantedForContract(), money, isExtension: true, isMinorTeam: false, id, popularity));
                // Only the local budget shrinks; moneyForExtension keeps its value.
                budget -= money;
            }
        }
    }

    public void sendMessagesForExpiringContract(IPostmanEngine postmanEngine)
    {
        // Drawn for each player on each call, so about one in ten hears of it, and only he loses
        // morale.
        foreach (var player in listPlayers.Where(player => player.isContractSoonExpiring() && RandomExtension.NextDouble() < 0.1))
        {
            postmanEngine.sendContractExpiringMessage(this, player);
            player.AddOrRemoveMorale(BaseballGameConsts.CONTRACT_MORALE_MALUS);
        }
    }

    private MinorTeam GetOwnMinorTeam() => id == DataContainer.Instance.getPlayerTeamId() ? DataContainer.Instance.GetMinorTeam<FootballMinorTeam>() : null;
}
