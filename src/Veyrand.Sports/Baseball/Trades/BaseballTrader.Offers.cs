/*
 * Finds, proposes and carries out trades between clubs. For each pair of clubs,
 * findPotentialTradeWithTeam picks a target with FindTarget, then a player to pay with through
 * getEligiblePlayerForTrade, and adds an offer if money and rosters allow. Nobody moves until
 * acceptTrade, which looks the players up again and repeats those checks. It marks the players it
 * moves as HasBeenTraded, which keeps them out of later searches. The trade block maps a club's id
 * to player ids and may be null.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

public static partial class BaseballTrader
{
    public static void addPlayerToTradeBlock(Season season, SportsTeam team, SportsPlayer player)
    {
        // The club's list must exist before the indexer below reads it. Repeats are not filtered
        // here, so addBadPlayersToTeamBlock asks isPlayerInTradeBlock first.
        season.tradeBlock?.TryAdd(team.id, []);
        season.tradeBlock?[team.id].Add(player.id);
    }

    public static bool isPlayerInTradeBlock(Season season, SportsTeam team, SportsPlayer player) =>
        season.tradeBlock?.GetValueOrDefault(team.id)?.Contains(player.id) == true;

    public static void removePlayerToTradeBlock(Season season, SportsTeam team, SportsPlayer player) =>
        season.tradeBlock?.GetValueOrDefault(team.id)?.Remove(player.id);

    /// <summary>The computer clubs offer their unhappy players, but not their stars.</summary>
    public static void addBadPlayersToTeamBlock(Season season, List<BaseballTeam> listTeams, string playerTeamId)
    {
        foreach (var team in listTeams.Where(team => team.id != playerTeamId))
        {
            // Batters count as unhappy at a morale of 9 or less, pitchers only at 0 or less.
            foreach (var player in team.AllPlayers.Where(player => player.morale <= (player is BaseballBatter ? 9 : 0) && Rating(player) < 90))
            {
                if (!isPlayerInTradeBlock(season, team, player))
                {
                    addPlayerToTradeBlock(season, team, player);
                }
            }
        }
    }

    /// <summary>Each computer club with a need makes at most one offer, to the first club that can fill it.</summary>
    public static List<TradeOffer> generateTradeOffersBetweenTeams(
        List<BaseballTeam> listTeams, Dictionary<string, List<string>> tradeBlock, string playerTeamId, IAnalyticsSender analyticsSender)
    {
        var offers = new List<TradeOffer>();
        foreach (var team in listTeams.Where(team => team.id != playerTeamId))
        {
            // A need of 1 or less is ignored. A club left without needs finds no target and so
            // makes no offer.
            var needs = team.listTeamNeeds.Where(need => need.Item2 > 1).ToDictionary(need => need.Item1, need => need.Item2);
            foreach (var otherTeam in listTeams)
            {
                if (findPotentialTradeWithTeam(tradeBlock, otherTeam, team, needs, offers, otherTeam.id == playerTeamId))
                {
                    break;
                }
            }
        }

        return offers;
    }

    public static bool findPotentialTradeWithTeam(
        Dictionary<string, List<string>> tradeBlock,
        BaseballTeam otherTeam,
        BaseballTeam team,
        Dictionary<string, double> mapTeamNeeds,
        List<TradeOffer> listOffers,
        bool isPlayerTeam)
    {
        // The block is looked up for the coach's club only; for the others FindTarget gets null
        // and goes by rating.
        if (otherTeam.id == team.id || FindTarget(otherTeam, mapTeamNeeds, isPlayerTeam ? tradeBlock?.GetValueOrDefault(otherTeam.id) : null) is not { } target)
        {
            return false;
        }

        // Evaluated lazily: each position yields one candidate at most, and the search stops at
        // the first who also passes the money and roster checks.
        var payment = otherTeam.listTeamNeeds
            .OrderBy(need => need.Item2)
            .Select(need => getEligiblePlayerForTrade(target, team, need, mapTeamNeeds))
            .FirstOrDefault(player => player != null && isTradeAcceptableWithMoneyAndRoster(team, otherTeam, [target], [player]));
        if (payment != null)
        {
            listOffers.Add(generateTradeOffer(payment, target, team, otherTeam));
        }

        return payment != null;
    }

    /// <summary>
    /// Null when the first team needs that position itself or when nobody fits. For a target rated
    /// 80, a player from 66 to 84 will do; for one rated 98 only an 84 will, and from 99 up nobody.
    /// </summary>
    public static BaseballPlayer getEligiblePlayerForTrade(
        SportsPlayer playerInExchange, BaseballTeam team, Pair<string, double> secondTeamNeed, Dictionary<string, double> firstTeamMapTeamNeeds) =>
        firstTeamMapTeamNeeds.ContainsKey(secondTeamNeed.Item1)
            ? null
            : team.AllPlayers.FirstOrDefault(player => player.isPlayingAtPosition(secondTeamNeed.Item1)
            && !player.HasBeenTraded
            && Rating(player) < MAX_RATING_FOR_TRADE
            && Math.Abs(Rating(player) - Rating(playerInExchange)) < MAX_DIFF_RATING_FOR_TRADE);

    public static TradeOffer generateTradeOffer(
        SportsPlayer playerTradedFromFirstTeam, SportsPlayer playerToSendToFirstTeam, SportsTeam firstTeam, SportsTeam secondTeam) =>
        TradeRules.CreateOffer(playerTradedFromFirstTeam, playerToSendToFirstTeam, firstTeam, secondTeam);

    /// <summary>Carries out an offer; false when it no longer holds.</summary>
    public static bool acceptTrade(TradeOffer tradeOffer, BaseballTeam firstTeam, BaseballTeam secondTeam, bool fromAi)
    {
        // Both groups are settled before anybody moves, so a player who arrives cannot be sent
        // straight back.
        var outgoing = firstTeam.GetListAllPlayers().FindAll(player => tradeOffer.listProposingTeamPlayersId.Contains(player.id));
        var incoming = secondTeam.GetListAllPlayers().FindAll(player => tradeOffer.listWantedPlayersId.Contains(player.id));
        if (outgoing.Count == 0 || incoming.Count == 0)
        {
            Logger.Log("Cancelling the trade!");
            return false;
        }

        if (!isTradeAcceptableWithMoneyAndRoster(firstTeam, secondTeam, incoming, outgoing))
        {
            Logger.Log("Cancelling the trade! A team has not enough money!");
            return false;
        }

        outgoing.ForEach(player => Send(player, firstTeam, secondTeam));
        incoming.ForEach(player => Send(player, secondTeam, firstTeam));
        firstTeam.organizePositions();
        secondTeam.organizePositions();
        return true;

        static void Send(SportsPlayer player, BaseballTeam from, BaseballTeam to)
        {
            Logger.Log(from.city + " sending " + player.name);
            player.listOfferedContract.Clear();
            player.HasBeenTraded = true;
            // The staff is not reordered for each arrival, as organizePositions runs for both
            // clubs once everyone has moved.
            to.AddNewPlayer(player, reorganizePitchingStaff: false);
            from.RemovePlayerById(player.id);
        }
    }

    /// <summary>Drops the offers whose players have moved; true when there was one.</summary>
    public static bool CleanTradeOffers(Season season, List<TradeOffer> listOffers) => TradeRules.RemoveStaleOffers(season, listOffers);

    private static BaseballPlayer FindTarget(BaseballTeam team, Dictionary<string, double> needs, List<string> coachBlock)
    {
        // A block with entries is binding: only its players count, whatever their rating, and
        // there is no fallback. With a null or empty block the best batter rated under 85 is
        // taken, and pitchers are tried only if no batter fits.
        return coachBlock is [_, ..]
            ? Best(team.AllPlayers, player => coachBlock.Contains(player.id))
            : Best(team.listBatters, IsTradable) ?? Best(team.listPitchers, IsTradable);

        static bool IsTradable(BaseballPlayer player) => Rating(player) < MAX_RATING_FOR_TRADE;

        // Null when no untraded player at a needed position is available, which is what lets the
        // search above go on to the pitchers.
        BaseballPlayer Best(IEnumerable<BaseballPlayer> players, Func<BaseballPlayer, bool> isAvailable) =>
            players.Where(player => !player.HasBeenTraded && needs.ContainsKey(player.GetPositionLetter()) && isAvailable(player)).MaxBy(Rating);
    }
}
