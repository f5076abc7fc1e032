/*
 * Prices players and judges trades. Two scales meet in isTradeAcceptableForSecondTeam: players the
 * club would give up are valued by GetPlayerTradeRating, those offered to it by
 * getCoachPlayerTradeRating, and the difference decides. Separately,
 * isTradeAcceptableWithMoneyAndRoster asks whether both clubs can pay for the trade and keep
 * enough players. TradeAroundGivenPlayer searches with both tests, makeItWork with the first, and
 * ValidateTrade moves players without asking either.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>Baseball trades: what players are worth, which trades are allowed, and the coach's own proposals.</summary>
public static partial class BaseballTrader
{
    /// <summary>
    /// Exclusive in the searches for a trade, where 84 is the highest rating that passes. In
    /// getCoachPlayerTradeRating it is the rating from which the cubic formula applies.
    /// </summary>
    public const int MAX_RATING_FOR_TRADE = 85;
    public const int MAX_DIFF_RATING_FOR_TRADE = 15;
    public const int MAX_RATING_FOR_MAKE_IT_WORK_TRADE = 90;

    private const int StarRating = BaseballGameConsts.TRADE_MAX_RATING_FOR_AUTO_TRADE;
    private const int MostSuggestions = 5;

    /// <summary>What a player is worth to the computer club that owns him.</summary>
    public static int GetPlayerTradeRating(SportsPlayer player, bool isOnTradeBlock)
    {
        var rating = player.GetPlayerRating();
        // The value climbs faster the better the player is: a rating of 40 gives -21 and 80 gives
        // 157, or 125 on the trade block. A legendary 80 off the block is worth 172.
        var value = (int)((isOnTradeBlock ? 0.8 : 1) * (0.0424 * rating * rating - 0.6182 * rating - 64.827));
        return player.IsLegendary() ? (int)(value * 1.1) : value;
    }

    /// <summary>What a computer club gives for one of the coach's players.</summary>
    public static int getCoachPlayerTradeRating(SportsPlayer player) => player.GetPlayerRating() switch
    {
        >= MAX_RATING_FOR_TRADE and var rating => (int)(0.0794 * Math.Pow(rating, 3) - 21.429 * rating * rating + 1936.6 * rating - 58429),
        var rating => rating + player.potential,
    };

    /// <summary>What the second team would lose by the trade: it accepts at 0 or less.</summary>
    public static int isTradeAcceptableForSecondTeam<T>(List<T> listFirstTeamPlayers, List<T> listSecondTeamPlayers, List<string> secondTeamTradeBlock)
        where T : SportsPlayer
    {
        if (listFirstTeamPlayers.Count == 0 || listSecondTeamPlayers.Count == 0)
        {
            return Trader.Impossible;
        }

        var bestWanted = listSecondTeamPlayers.Max(Rating);
        // A shortcut when no star is wanted: the club agrees at once if it gets the best single
        // player of the trade and the offered ratings plus potentials exceed the wanted ratings.
        if (bestWanted < StarRating && listFirstTeamPlayers.Max(Rating) > bestWanted && listFirstTeamPlayers.Sum(Promise) > listSecondTeamPlayers.Sum(Rating))
        {
            return 0;
        }

        // Players whose rating and potential total 70 or less add nothing, so a pile of fillers
        // cannot pay for a good player. From 85 up the price no longer depends on potential: a 90
        // is worth 172.
        var offered = listFirstTeamPlayers.Where(player => Promise(player) > 70).Sum(getCoachPlayerTradeRating);
        var wanted = GetLeagueValue(listSecondTeamPlayers, secondTeamTradeBlock);
        Logger.Log("first team rating: " + offered + ". Second team rating: " + wanted);
        // Say an ordinary 80 off the block is wanted, worth 157. An offered 80 with a potential of
        // 60 is worth 140, so the result is 17 and the club refuses; with a potential of 78 he is
        // worth 158, and at -1 it accepts.
        return wanted - offered;

        static int Promise(SportsPlayer player) => player.GetPlayerRating() + player.potential;
    }

    public static bool isTradeAcceptableRegardingRosterSize(BaseballTeam team, List<SportsPlayer> listSentPlayers, List<SportsPlayer> listReceivedPlayers)
    {
        // A starter who was moved to the bullpen leaves the bullpen, but arrives as a starter.
        return Keeps(team.listBatters, BaseballGameConsts.MIN_BATTERS_COUNT, player => player is BaseballBatter)
            && Keeps(team.ListStarters, BaseballGameConsts.MIN_STARTERS_COUNT, player => player is BaseballPitcher { isStarter: true })
            && Keeps(team.ListRelievers, BaseballGameConsts.MIN_RELIEVERS_COUNT, player => player is BaseballPitcher { isStarter: false });

        // Counts the group as it would stand after the trade. A club with exactly the minimum of
        // starters can send one away only if another arrives.
        bool Keeps(IReadOnlyList<BaseballPlayer> group, int minimum, Func<SportsPlayer, bool> joins) =>
            group.Count(player => !player.IsOnInternationalContract) - listSentPlayers.Count(group.Contains) + listReceivedPlayers.Count(joins) >= minimum;
    }

    /// <summary>
    /// The parameters are named by who receives, but each check takes a club's outgoing players
    /// before its incoming ones, hence the swapped lists. All four checks must pass.
    /// </summary>
    public static bool isTradeAcceptableWithMoneyAndRoster(
        BaseballTeam firstTeam, BaseballTeam secondTeam, List<SportsPlayer> playersSentToFirst, List<SportsPlayer> playersSentToSecond) =>
        Trader.IsTradeAcceptableRegardingTeamMoney(firstTeam, playersSentToSecond, playersSentToFirst)
        && Trader.IsTradeAcceptableRegardingTeamMoney(secondTeam, playersSentToFirst, playersSentToSecond)
        && isTradeAcceptableRegardingRosterSize(firstTeam, playersSentToSecond, playersSentToFirst)
        && isTradeAcceptableRegardingRosterSize(secondTeam, playersSentToFirst, playersSentToSecond);

    /// <summary>Carries out a trade of the coach's and empties both lists.</summary>
    public static void ValidateTrade<T>(
        BaseballTeam coachTeam, BaseballTeam secondTeam, List<T> listCoachTeamSelectedPlayers, List<T> listSecondTeamSelectedPlayers)
        where T : SportsPlayer
    {
        // Nothing is checked here, so the trade has to be agreed beforehand. The lists emptied at
        // the end are the caller's own, and both sends must have read them by then.
        SeasonRules.SendTradedPlayers(listCoachTeamSelectedPlayers, coachTeam, secondTeam);
        SeasonRules.SendTradedPlayers(listSecondTeamSelectedPlayers, secondTeam, coachTeam);
        coachTeam.organizePositions();
        secondTeam.organizePositions();
        listCoachTeamSelectedPlayers.Clear();
        listSecondTeamSelectedPlayers.Clear();
    }

    /// <summary>The coach's offer with the players added that it takes; null when nothing will do.</summary>
    public static List<SportsPlayer> makeItWork(
        BaseballTeam coachTeam, List<SportsPlayer> listOfferedPlayers, List<SportsPlayer> listWantedPlayers, List<string> secondTeamTradeBlock) =>
        TradeRules.CompleteOffer(coachTeam.GetListAllPlayers(), listOfferedPlayers, listWantedPlayers, new(
            MAX_RATING_FOR_MAKE_IT_WORK_TRADE,
            player => GetLeagueValue([player], secondTeamTradeBlock),
            getCoachPlayerTradeRating,
            offer => isTradeAcceptableForSecondTeam(offer, listWantedPlayers, secondTeamTradeBlock) <= 0));

    /// <summary>Up to five players whom other clubs would give for one of the coach's.</summary>
    public static Task<List<SportsPlayer>> TradeAroundGivenPlayer(BaseballTeam coachTeam, SportsPlayer playerForSearch, BaseballSeason season)
    {
        var value = getCoachPlayerTradeRating(playerForSearch);
        // With a null block everyone is priced without the discount. If the coach's player is
        // worth 140, an ordinary player rated 77 is worth 138 and can match, while one rated 78 is
        // worth 144 and cannot.
        var matches = season.ListTeams.Where(team => team.id != coachTeam.id).SelectMany(team => team.GetListAllPlayers().Where(player =>
            GetPlayerTradeRating(player, isOnTradeBlock: false) < value
            && Rating(player) < MAX_RATING_FOR_MAKE_IT_WORK_TRADE
            && isTradeAcceptableForSecondTeam([playerForSearch], [player], secondTeamTradeBlock: null) <= 0
            && isTradeAcceptableWithMoneyAndRoster(coachTeam, team, [player], [playerForSearch]))).ToList();
        // Matches are sorted by rating only when there are more than five; otherwise they stay in
        // club order. The search is finished before the task is returned, so the caller waits for
        // it.
        return Task.FromResult(matches.Count > MostSuggestions ? [.. matches.OrderByDescending(Rating).Take(MostSuggestions)] : matches);
    }

    private static int Rating(SportsPlayer player) => player.GetPlayerRating();

    /// <summary>
    /// A null block counts as an empty one.
    /// </summary>
    private static int GetLeagueValue(IEnumerable<SportsPlayer> players, List<string> tradeBlock) =>
        players.Sum(player => GetPlayerTradeRating(player, tradeBlock?.Contains(player.id) == true));
}
