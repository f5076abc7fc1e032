/*
 * Prices players and draft picks for a trade and decides whether the team that is asked accepts
 * it. IsTradeAcceptableForSecondTeam first sorts out refusals and plain upgrades, and only then
 * sums both sides: what the asked team gives goes through GetTradeValueFromRating, what it gets
 * through GetCoachTradeValueFromRating. The money checks stand apart and work on payrolls and
 * contracts, except that IsContractFair also feeds the refusals. The class holds no state, so each
 * result depends on the arguments and the objects they refer to.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>What players and picks are worth in a trade, and whether a side can take it.</summary>
/// <remarks>The side that is asked values what it gives on the league's curve and what it gets on the coach's. Rounds count from 0.</remarks>
public static class Trader
{
    /// <summary>The deficit of a trade that is out of the question.</summary>
    public const int Impossible = 1000;

    /// <summary>
    /// The cast drops the fraction: a rating of 80 gives 161.9, so 161, and 129 when the player is
    /// on the trade block. Ratings in the low forties already come out negative. The season config
    /// has no influence on this curve.
    /// </summary>
    public static int GetTradeValueFromRating(int rating, bool isOnTradeBlock, SeasonConfig seasonConfig) =>
        (int)((isOnTradeBlock ? 0.8 : 1.0) * (0.0424 * rating * rating - 0.6182 * rating - 60));

    public static int GetPlayerTradeRating(SportsPlayer player, bool isOnTradeBlock, SeasonConfig seasonConfig)
    {
        var rating = player.GetPlayerRating();
        // Rookies count five points higher, but at most 92: 80 becomes 85 and 91 becomes 92.
        // Ratings of 92 and more are left out because the cap would lower them.
        var hasRookieBonus = rating <= 91 && player.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE;
        return GetTradeValueFromRating(hasRookieBonus ? Math.Min(rating + 5, 92) : rating, isOnTradeBlock, seasonConfig);
    }

    /// <summary>
    /// A pick is priced like a player whose rating falls one point for every two positions, from 92
    /// in round 0 and from 84 in later rounds. The floor of 75 keeps a late pick at 132.
    /// </summary>
    public static int GetDraftPickValue(int position, int round, SeasonConfig seasonConfig) =>
        GetTradeValueFromRating(Math.Max((round == 0 ? 92 : 84) - position / 2, 75), isOnTradeBlock: false, seasonConfig);

    public static int GetCoachTradeValueFromRating(double rating, int potential, SeasonConfig seasonConfig)
    {
        // Below 85 the plain sum is the value and the curve is not used, so the cut for
        // Intermediate does not apply either.
        if (rating + potential < 85)
        {
            return (int)(rating + potential);
        }

        // The curve takes the rating alone; potential only helps to reach it. A rating of 90 gives
        // 172, or 154 on Intermediate. A null config counts as any other difficulty.
        var value = (int)(0.0794 * Math.Pow(rating, 3) - 21.429 * rating * rating + 1936.6 * rating - 58429);
        return seasonConfig?.Difficulty == SeasonDifficulty.Intermediate ? (int)(value * 0.9) : value;
    }

    public static int GetCoachPlayerTradeRating(SportsPlayer player, SeasonConfig seasonConfig) =>
        GetCoachTradeValueFromRating(player.GetPlayerRating(), player.potential, seasonConfig);

    /// <summary>
    /// Round 0 starts at 85 with a potential of 2, round 1 at 70 with 1. Position 3 of round 0
    /// gives 82 + 2 = 84 and stays on the plain sum, while position 2 reaches 85 and goes to the
    /// curve.
    /// </summary>
    public static int GetCoachDraftPickValue(int position, int round, SeasonConfig seasonConfig) =>
        GetCoachTradeValueFromRating((round == 1 ? 70 : 85) - position, 2 - round, seasonConfig);

    /// <summary>What the second team gives minus what it gets; it accepts at 0 or less.</summary>
    public static int IsTradeAcceptableForSecondTeam(
        SeasonConfig seasonConfig,
        IReadOnlyList<SportsPlayer> listFirstTeamPlayers,
        IReadOnlyList<SportsPlayer> listSecondTeamPlayers,
        List<string> secondTeamTradeBlock,
        List<int> listFirstTeamPicksGiven,
        List<int> listSecondTeamPicksGiven,
        int firstTeamDraftPosition,
        int secondTeamDraftPosition)
    {
        var (offered, wanted) = (listFirstTeamPlayers, listSecondTeamPlayers);
        var (offeredPicks, wantedPicks) = (listFirstTeamPicksGiven ?? [], listSecondTeamPicksGiven ?? []);
        // Runs before any pricing, so that a one-sided or refused trade never gets a deficit that
        // could pass as acceptable.
        if (wanted.Count + wantedPicks.Count == 0 || offered.Count + offeredPicks.Count == 0 || IsOutOfTheQuestion(offered, wanted))
        {
            return Impossible;
        }

        // A wanted pick rules this shortcut out, since IsPlainUpgrade compares players only.
        if (wantedPicks.Count == 0 && IsPlainUpgrade(offered, wanted))
        {
            return 0;
        }

        // Offered players whose rating and potential add up to 70 or less bring nothing, so filler
        // cannot make up a deficit. The wanted players are all counted.
        var gained = offered.Where(player => player.GetPlayerRating() + player.potential > 70).Sum(player => GetCoachPlayerTradeRating(player, seasonConfig));
        var lost = wanted.Sum(player => GetPlayerTradeRating(player, secondTeamTradeBlock?.Contains(player.id) == true, seasonConfig));
        // Three players for one lose 15% of their value, and one player with picks for one player
        // loses 5%: 210 becomes 178 in the first case. Picks are added later and are not reduced.
        gained = (offered.Count, offeredPicks.Count, wanted.Count, wantedPicks.Count) switch
        {
            (3, _, 1, _) => (int)(gained * 0.85),
            (1, > 0, 1, 0) => (int)(gained * 0.95),
            _ => gained,
        };
        Logger.Log("first team rating: {0}. Second team rating: {1}".Format(gained, lost));
        // Both positions must be known to price picks. If either is negative, the picks of both
        // sides count as nothing.
        if (firstTeamDraftPosition >= 0 && secondTeamDraftPosition >= 0)
        {
            gained += offeredPicks.Sum(round => GetCoachDraftPickValue(firstTeamDraftPosition, round, seasonConfig));
            lost += wantedPicks.Sum(round => GetDraftPickValue(secondTeamDraftPosition, round, seasonConfig));
            Logger.Log("After draft pick values: first team rating: {0}. Second team rating: {1}".Format(gained, lost));
        }

        return lost - gained;
    }

    /// <summary>This year's and next year's payroll after the trade.</summary>
    public static Pair<double, double> getTeamPayrollWithTrade(
        SportsTeam team, IReadOnlyList<SportsPlayer> listReceivedPlayers, IReadOnlyList<SportsPlayer> listSentPlayers)
    {
        // The same difference is taken for both years, with only the salary selector changing.
        double GetChange(Func<SportsPlayer, double> salary) => listReceivedPlayers.Sum(salary) - listSentPlayers.Sum(salary);
        return new Pair<double, double>(
            team.currentPayroll + GetChange(player => player.currentContract?.money ?? 0),
            team.nextYearPayroll + GetChange(player => player.getNextYearMoneyContract()));
    }

    public static bool IsTradeAcceptableRegardingTeamMoney(
        SportsTeam team, IReadOnlyList<SportsPlayer> listSentPlayers, IReadOnlyList<SportsPlayer> listReceivedPlayers)
    {
        // The two player lists come in the opposite order here and in getTeamPayrollWithTrade.
        // They have the same type, so the compiler will not notice a swap.
        var payrolls = getTeamPayrollWithTrade(team, listReceivedPlayers, listSentPlayers);
        return Math.Max(payrolls.Item1, payrolls.Item2) <= team.teamMoney;
    }

    /// <summary>
    /// The order of the cases matters: a contract above the maximum is refused first, then no
    /// contract or a small one with nothing to follow passes. Otherwise the next contract, or the
    /// current one if there is none, may be up to 1.3 times the trade price; at a price of 10 that
    /// is 13.
    /// </summary>
    public static bool IsContractFair(SportsPlayer player) => (player.currentContract, player.nextContract) switch
    {
        ({ money: > GameConsts.MAX_PRICE_FREE_AGENT }, _) or (_, { money: > GameConsts.MAX_PRICE_FREE_AGENT }) => false,
        (null or { money: <= 8 }, null) => true,
        var (current, next) => (next ?? current).money <= 1.3 * player.GetPlayerPriceForTrade(),
    };

    /// <summary>
    /// Extensions close five days before mid-season, with the half rounded down: in a season of 165
    /// days, day 77 is the last. Other contracts have no such limit.
    /// </summary>
    public static bool IsPlayerOkayToNegotiate(Season season, bool isExtensionContract) =>
        !isExtensionContract || season.isPreseason || season.currentDay <= season.daysInSeason / 2 - 5;

    /// <summary>
    /// A legend can only be had for another legend. An offer of picks alone passes the contract
    /// check, as there is no contract to fail it.
    /// </summary>
    private static bool IsOutOfTheQuestion(IReadOnlyList<SportsPlayer> offered, IReadOnlyList<SportsPlayer> wanted) =>
        wanted.Any(player => player.GetPlayerRating() > 94)
        || !offered.All(IsContractFair)
        || (wanted.Any(player => player.IsLegendary()) && !offered.Any(player => player.IsLegendary()));

    /// <summary>
    /// The offered potential counts, the wanted one does not. An 85 with potential 2 for an 84
    /// passes, as 85 &gt; 84 and 87 &gt; 84; against an 84 and a 60 it fails, as 87 is below 144.
    /// </summary>
    private static bool IsPlainUpgrade(IReadOnlyList<SportsPlayer> offered, IReadOnlyList<SportsPlayer> wanted)
    {
        var bestWanted = wanted.Max(player => (int?)player.GetPlayerRating());
        return bestWanted <= 86
            && offered.Any(player => player.GetPlayerRating() > bestWanted)
            && offered.Sum(player => player.GetPlayerRating() + player.potential) > wanted.Sum(player => player.GetPlayerRating());
    }
}
