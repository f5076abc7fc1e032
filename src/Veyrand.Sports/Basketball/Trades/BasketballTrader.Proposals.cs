/*
 * Helps the coach to find a trade that the other side would take. MakeItWork hands the roster, the
 * two ways of valuing a player and an acceptance test to TradeRules.CompleteOffer.
 * TradeAroundGivenPlayer goes through the other teams and keeps each player who could come back
 * one for one. Both judge consent through WouldAccept, and neither moves a player.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>Help with the coach's own proposals.</summary>
public static partial class BasketballTrader
{
    public const int MAX_RATING_FOR_MAKE_IT_WORK_TRADE = 90;

    /// <summary>The offered players with one or two more, so that the other team accepts; null when none will do.</summary>
    public static List<BasketballPlayer> MakeItWork(
        SeasonConfig seasonConfig,
        BasketballTeam coachTeam,
        List<BasketballPlayer> listOfferedPlayers,
        List<BasketballPlayer> listWantedPlayers,
        List<string> secondTeamTradeBlock) => TradeRules.CompleteOffer(coachTeam.ListPlayers, listOfferedPlayers, listWantedPlayers, new(
            MAX_RATING_FOR_MAKE_IT_WORK_TRADE,
            player => Trader.GetPlayerTradeRating(player, secondTeamTradeBlock?.Contains(player.id) == true, seasonConfig),
            player => Trader.GetCoachPlayerTradeRating(player, seasonConfig),
            offer => WouldAccept(seasonConfig, offer, listWantedPlayers, secondTeamTradeBlock)));

    /// <summary>The players whom other teams would give for this one.</summary>
    public static Task<List<BasketballPlayer>> TradeAroundGivenPlayer(
        SeasonConfig seasonConfig, BasketballTeam coachTeam, BasketballPlayer playerForSearch, BasketballSeason season, int maxResults)
    {
        var worth = Trader.GetCoachPlayerTradeRating(playerForSearch, seasonConfig);
        // The conditions run in order and stop at the first failure, so the acceptance and money
        // checks are made just for players who are within reach and free to move.
        var matches = season.ListTeams.Where(team => team.id != coachTeam.id).SelectMany(team => team.ListPlayers.Where(player =>
            IsWithinReach(player)
            && player.currentContract is { IsScrubContract: false, IsRestrictedByFa: false }
            && WouldAccept(seasonConfig, [playerForSearch], [player], tradeBlock: null)
            && IsTradeAcceptableWithMoneyAndRoster(coachTeam, team, [player], [playerForSearch]))).ToList();
        // Sorted by rating only when the list has to be cut. A shorter one stays in team and
        // roster order.
        return Task.FromResult(matches.Count > maxResults ? [.. matches.OrderByDescending(player => player.GetPlayerRating()).Take(maxResults)] : matches);

        // For a searched player rated 88, a candidate worth at least as much in trade must be
        // rated below 87, the smaller of 88 and MAX_RATING_FOR_TRADE. One worth less may be rated
        // up to 89.
        bool IsWithinReach(
            BasketballPlayer player) => player.GetPlayerRating() < (Trader.GetPlayerTradeRating(player, isOnTradeBlock: false, seasonConfig) >= worth
            ? Math.Min(playerForSearch.GetPlayerRating(), MAX_RATING_FOR_TRADE)
            : MAX_RATING_FOR_MAKE_IT_WORK_TRADE);
    }

    /// <summary>
    /// The verdict is a number, and zero or less counts as consent.
    /// </summary>
    private static bool WouldAccept(SeasonConfig seasonConfig, List<BasketballPlayer> offered, List<BasketballPlayer> wanted, List<string> tradeBlock) =>
        Trader.IsTradeAcceptableForSecondTeam(seasonConfig, offered, wanted, tradeBlock, [], [], -1, -1) <= 0;
}
