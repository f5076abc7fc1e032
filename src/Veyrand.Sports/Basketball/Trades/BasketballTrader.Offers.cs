/*
 * Searches the league for trades between teams and does so in two ways. The regular search scores
 * each team's needs, then pairs every proposer with the others until one yields a one-for-one
 * offer, which is returned and not carried out. The big deal picks a seller, a buyer and a star,
 * and goes straight through ValidateTrade, so rosters change at once. Both rest on FindBest, which
 * passes over players already traded.
 */
using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>The trades that computer teams look for.</summary>
public static partial class BasketballTrader
{
    /// <summary>
    /// Exclusive: with whole ratings, 86 is the highest that the regular search will move.
    /// </summary>
    public const int MAX_RATING_FOR_TRADE = 87;
    /// <summary>
    /// Exclusive too: for an 80, a 66 is close enough and a 65 is not.
    /// </summary>
    public const int MAX_DIFF_RATING_FOR_TRADE = 15;

    /// <summary>At most one offer of each computer team, for a position that it wants to strengthen.</summary>
    public static List<TradeOffer> GenerateTradeOffersBetweenTeams(
        List<BasketballTeam> listTeams, List<SportsTeamStats> listTeamsStats, string coachTeamId, bool canSearchForBigDeal, IAnalyticsSender analyticsSender)
    {
        var offers = new List<TradeOffer>();
        // Worked out once for the whole league, least needed first, because each team is looked at
        // by many proposers. The position comes as text from listTeamNeeds and is parsed with the
        // same culture that wrote it.
        var needs = listTeams.ToDictionary(
            team => team.id,
            team => team.listTeamNeeds.OrderBy(need => need.Item2)
                .Select(need => (Position: int.Parse(need.Item1, CultureInfo.InvariantCulture), Need: need.Item2))
                .ToList());
        foreach (var proposer in listTeams.Where(team => team.id != coachTeamId))
        {
            // A need above 1 means that the ratings at the position add up to less than 100, or
            // that nobody plays there, which scores 2.
            var wanted = needs[proposer.id].Where(need => need.Need > 1).Select(need => need.Position).ToHashSet();
            // The chain is lazy, so Take(1) ends the search at the first team that yields an
            // offer. The coach's team does not propose, but it can be the other side.
            offers.AddRange(listTeams
                .Where(other => other != proposer && wanted.Count > 0)
                .Select(other => FindPotentialTradeWithTeam(proposer, wanted, other, needs[other.id].Select(need => need.Position)))
                .Where(offer => offer != null)
                .Take(1));
        }

        // Has to follow the search, whose needs were scored on the rosters as they stood before
        // this trade.
        if (canSearchForBigDeal)
        {
            TryToGenerateBigDeal(listTeams, listTeamsStats, coachTeamId);
        }

        return offers;
    }

    /// <summary>A rebuilding team that loses sells its star to a contender, for a reserve and a first-round pick.</summary>
    public static void TryToGenerateBigDeal(List<BasketballTeam> listTeams, List<SportsTeamStats> listTeamsStats, string coachTeamId)
    {
        var shares = listTeamsStats.ToDictionary(stats => stats.teamId, stats => stats.Percentage);
        var computerTeams = listTeams.FindAll(team => team.id != coachTeamId);
        // One rebuilding team is drawn. If it wins 35% or more, the deal is dropped and no second
        // team is tried. Each computer team needs an entry in the stats, or the lookup of its
        // share throws.
        if (computerTeams.FindAll(team => team.EconomyIsRebuilding).Sample() is not { } seller || shares[seller.id] >= 0.35)
        {
            return;
        }

        // The buyer pays with his first-round pick, so he must still own it, or ValidateTrade
        // would refuse.
        var buyer = computerTeams.FindAll(team => shares[team.id] > 0.55 && team.moneyForFreeAgents > 10 && team.FirstPickTeamGivenToId == null).Sample();
        var star = FindBest(seller.ListPlayers, player =>
            player.GetPlayerRating() > 85 && player.currentContract is { money: <= 30, remainingDuration: < 3, HasNoTradeClause: false });
        // The index is the star's position, which finds the buyer's starter there. An empty slot
        // compares as false and lets the deal go on.
        if (buyer == null || star == null || buyer.ListPlayers.ElementAtOrDefault(star.Position)?.GetPlayerRating() >= star.GetPlayerRating())
        {
            return;
        }

        if (FindBest(buyer.ListPlayers.Except(buyer.GetStarters()), player => player.currentContract is { HasNoTradeClause: false }) is { } reserve
            && ValidateTrade<BasketballPlayer>(buyer, seller, [reserve], [star], [FirstRound], []))
        {
            Logger.Log("We have a big trade involving " + buyer.city + " and " + seller.city);
        }
    }

    private static TradeOffer FindPotentialTradeWithTeam(
        BasketballTeam proposer, HashSet<int> wantedPositions, BasketballTeam otherTeam, IEnumerable<int> positionsLeastNeededFirst)
    {
        // A player without a contract passes these tests, since the pattern and the
        // null-conditional check both let null through.
        var target = FindBest(otherTeam.ListPlayers, player => wantedPositions.Contains(player.Position) && IsTradable(player)
            && player.currentContract is not ({ HasNoTradeClause: true } or { IsRestrictedByFa: true }));
        if (target == null)
        {
            return null;
        }

        // The proposer gives from a position that the other team needs, or at least lacks the
        // least need for him to keep, only as the passed order allows, and not from one he wants
        // to strengthen himself. The money check runs per candidate and stops at the first that
        // passes.
        var given = positionsLeastNeededFirst
            .Where(position => !wantedPositions.Contains(position))
            .Select(position => GetEligiblePlayerForTrade(target, proposer, position))
            .FirstOrDefault(player => player != null && IsTradeAcceptableWithMoneyAndRoster(proposer, otherTeam, [target], [player]));
        return given == null ? null : GenerateTradeOffer(given, target, proposer, otherTeam);
    }

    private static BasketballPlayer GetEligiblePlayerForTrade(BasketballPlayer playerInExchange, BasketballTeam team, int position) => team.ListPlayers.Find(
        player =>
        player.Position == position && !player.HasBeenTraded && IsTradable(player) &&
            Math.Abs(player.GetPlayerRating() - playerInExchange.GetPlayerRating()) < MAX_DIFF_RATING_FOR_TRADE);

    private static TradeOffer GenerateTradeOffer(BasketballPlayer given, BasketballPlayer wanted, BasketballTeam firstTeam, BasketballTeam secondTeam) =>
        TradeRules.CreateOffer(given, wanted, firstTeam, secondTeam);

    private static bool IsTradable(BasketballPlayer player) =>
        player.GetPlayerRating() < MAX_RATING_FOR_TRADE && player.currentContract?.IsScrubContract != true;

    /// <summary>
    /// Null when nobody qualifies, which callers must test for.
    /// </summary>
    private static BasketballPlayer FindBest(IEnumerable<BasketballPlayer> players, Func<BasketballPlayer, bool> qualifies) =>
        players.Where(player => !player.HasBeenTraded && qualifies(player)).MaxBy(player => player.GetPlayerRating());
}
