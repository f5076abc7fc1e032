using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>What a trade between the coach and another football team is worth, whether it is allowed, and its execution.</summary>
public static class FootballTrader
{
    private const string NoOffers = "We generate no trade offer for now";

    /// <summary>Computer teams propose no trades in football.</summary>
    public static List<TradeOffer> generateTradeOffersBetweenTeams(List<FootballTeam> listTeams, string playerTeamId, IAnalyticsSender analyticsSender)
    {
        Logger.Log(NoOffers);
        return [];
    }

    public static void acceptTrade(TradeOffer tradeOffer, FootballTeam firstTeam, FootballTeam secondTeam) => Logger.Log(NoOffers);

    public static void ValidateTrade<T>(
        FootballTeam coachTeam, FootballTeam secondTeam, List<T> listCoachTeamSelectedPlayers, List<T> listSecondTeamSelectedPlayers)
        where T : SportsPlayer
    {
        SeasonRules.SendTradedPlayers(listCoachTeamSelectedPlayers, coachTeam, secondTeam);
        SeasonRules.SendTradedPlayers(listSecondTeamSelectedPlayers, secondTeam, coachTeam);
        listCoachTeamSelectedPlayers.Clear();
        listSecondTeamSelectedPlayers.Clear();
    }

    public static bool isTradeAcceptableWithMoneyAndRoster(
        FootballTeam firstTeam, FootballTeam secondTeam, List<SportsPlayer> playersSentToFirst, List<SportsPlayer> playersSentToSecond) =>
        IsTradeAcceptableRegardingTeamMoney(firstTeam, playersSentToSecond, playersSentToFirst)
        && IsTradeAcceptableRegardingTeamMoney(secondTeam, playersSentToFirst, playersSentToSecond)
        && isTradeAcceptableRegardingRosterSize(firstTeam, playersSentToSecond, playersSentToFirst)
        && isTradeAcceptableRegardingRosterSize(secondTeam, playersSentToFirst, playersSentToSecond);

    public static bool IsTradeAcceptableRegardingTeamMoney(FootballTeam team, List<SportsPlayer> listSentPlayers, List<SportsPlayer> listReceivedPlayers) =>
        Trader.IsTradeAcceptableRegardingTeamMoney(team, listSentPlayers, listReceivedPlayers);

    public static Pair<double, double> getTeamPayrollWithTrade(FootballTeam team, List<SportsPlayer> listReceivedPlayers, List<SportsPlayer> listSentPlayers) =>
        Trader.getTeamPayrollWithTrade(team, listReceivedPlayers, listSentPlayers);

    public static bool isTradeAcceptableRegardingRosterSize(FootballTeam team, List<SportsPlayer> listSentPlayers, List<SportsPlayer> listReceivedPlayers)
    {
        return CountAfterTrade(player => player.isOffensive()) >= FootballGameConsts.MIN_SQUAD_PLAYERS_COUNT
            && CountAfterTrade(player => player.isDefensive()) >= FootballGameConsts.MIN_SQUAD_PLAYERS_COUNT
            && CountAfterTrade(player => player.isInSpecialTeam()) >= FootballGameConsts.MIN_SPECIAL_SQUAD_PLAYERS_COUNT;

        int CountAfterTrade(Func<FootballPlayer, bool> isOfSquad) =>
            team.listPlayers.Where(player => player.currentContract?.isInternational != true).Count(isOfSquad)
            + listReceivedPlayers.Cast<FootballPlayer>().Count(isOfSquad)
            - listSentPlayers.Cast<FootballPlayer>().Count(isOfSquad);
    }

    /// <summary>The value that the second team gives up, less the value that it receives.</summary>
    public static int isTradeAcceptableForSecondTeam(
        List<SportsPlayer> listFirstTeamPlayers, List<SportsPlayer> listSecondTeamPlayers, List<string> secondTeamTradeBlock)
    {
        if (listFirstTeamPlayers.Count == 0 || listSecondTeamPlayers.Count == 0)
        {
            return Trader.Impossible;
        }

        var bestGivenUp = listSecondTeamPlayers.Max(player => player.GetPlayerRating());
        if (bestGivenUp <= 86
            && listFirstTeamPlayers.Max(player => player.GetPlayerRating()) > bestGivenUp
            && listSecondTeamPlayers.Sum(player => player.GetPlayerRating()) < listFirstTeamPlayers.Sum(GetPromise))
        {
            return 0;
        }

        var received = listFirstTeamPlayers.Where(player => GetPromise(player) > 70).Sum(getCoachPlayerTradeRating);
        var givenUp = listSecondTeamPlayers.Sum(player => getPlayerTradeRating(player, secondTeamTradeBlock?.Contains(player.id) == true));
        Logger.Log(string.Format("first team rating: {0}. Second team rating: {1}", received, givenUp));
        return givenUp - received;
    }

    public static int getPlayerTradeRating(SportsPlayer player, bool isOnTradeBlock)
    {
        double rating = player.GetPlayerRating();
        return (int)((0.0424 * rating * rating - 0.6182 * rating - 64.827) * (isOnTradeBlock ? 0.8 : 1));
    }

    public static int getCoachPlayerTradeRating(SportsPlayer player) =>
        player.GetPlayerRating() > 84 ? Trader.GetCoachPlayerTradeRating(player, seasonConfig: null) : GetPromise(player);

    private static int GetPromise(SportsPlayer player) => player.GetPlayerRating() + player.potential;
}
