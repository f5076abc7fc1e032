/*
 * Checks trades and carries them out, for the coach and for computer teams alike. ValidateTrade
 * serves trades with picks: it tests ownership on both sides, moves players and picks, then
 * records the trade. AcceptTrade serves stored offers: it looks the players up again, tests money
 * and roster size, and moves them through Send. Both end in AddTradeHistory and TellOwner, which
 * need the player lists still filled.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

/// <summary>Vets, carries out and records the trades of a basketball league. A pick is its round: 0 the first, any other the second.</summary>
public static partial class BasketballTrader
{
    private const int FirstRound = 0;
    private const int FewestPlayers = 10;
    /// <summary>
    /// The most picks a team may hold after a trade, its own included.
    /// </summary>
    private const int MostPicks = 6;

    /// <summary>
    /// Sets a lower bound alone: a team of 11 may send two for one and keep 10, while a team of 10
    /// may not, as it would keep 9.
    /// </summary>
    public static bool IsTradeAcceptableRegardingRosterSize(
        BasketballTeam team, IReadOnlyList<SportsPlayer> listSentPlayers, IReadOnlyList<SportsPlayer> listReceivedPlayers) =>
        team.ListPlayers.Count + listReceivedPlayers.Count - listSentPlayers.Count >= FewestPlayers;

    /// <summary>
    /// What one team receives the other sends, so the two lists change places between the calls.
    /// Both teams must pass.
    /// </summary>
    public static bool IsTradeAcceptableWithMoneyAndRoster(
        BasketballTeam firstTeam, BasketballTeam secondTeam, IReadOnlyList<SportsPlayer> playersSentToFirst, IReadOnlyList<SportsPlayer> playersSentToSecond) =>
        CanAfford(firstTeam, playersSentToSecond, playersSentToFirst) && CanAfford(secondTeam, playersSentToFirst, playersSentToSecond);

    public static bool IsTradeAcceptableWithPicks(BasketballSeason season, BasketballTeam coachTeam, int picksGivenByCoach, int pickReceivedByCoach)
    {
        // A pick is stored on the team it came from, so the count has to go through the whole
        // league. A null recipient means that the team still holds its own. Owning 5, receiving 2
        // and giving 1 makes 6, which is just allowed.
        var owned = season.ListTeams.Sum(team =>
            ((team.FirstPickTeamGivenToId ?? team.id) == coachTeam.id ? 1 : 0) + ((team.SecondPickTeamGivenToId ?? team.id) == coachTeam.id ? 1 : 0));
        return owned + pickReceivedByCoach - picksGivenByCoach <= MostPicks;
    }

    /// <summary>Hands over those of the listed picks that the team still owns.</summary>
    public static void GivePicksFromTrade(BasketballTeam givingTeam, BasketballTeam receivingTeam, List<int> listPicks)
    {
        foreach (var round in listPicks)
        {
            if (round == FirstRound)
            {
                // The first recipient stays: a pick that has already gone to one team is not
                // redirected to another.
                givingTeam.FirstPickTeamGivenToId ??= receivingTeam.id;
            }
            else
            {
                givingTeam.SecondPickTeamGivenToId ??= receivingTeam.id;
            }
        }
    }

    /// <summary>Carries a trade out and empties the four lists; refuses when a side gives a player or a pick that is not its own.</summary>
    public static bool ValidateTrade<T>(
        BasketballTeam coachTeam,
        BasketballTeam secondTeam,
        List<T> listCoachTeamSelectedPlayers,
        List<T> listSecondTeamSelectedPlayers,
        List<int> listCoachTeamPicksGiven,
        List<int> listSecondTeamPicksGiven)
        where T : SportsPlayer
    {
        // Both sides are checked before anything moves, so a refusal leaves rosters, picks and the
        // caller's lists as they were.
        if (!Owns(coachTeam, listCoachTeamSelectedPlayers, listCoachTeamPicksGiven) ||
            !Owns(secondTeam, listSecondTeamSelectedPlayers, listSecondTeamPicksGiven))
        {
            return false;
        }

        SeasonRules.SendTradedPlayers(listCoachTeamSelectedPlayers, coachTeam, secondTeam);
        SeasonRules.SendTradedPlayers(listSecondTeamSelectedPlayers, secondTeam, coachTeam);
        GivePicksFromTrade(coachTeam, secondTeam, listCoachTeamPicksGiven);
        GivePicksFromTrade(secondTeam, coachTeam, listSecondTeamPicksGiven);
        AddTradeHistory(coachTeam, secondTeam, listCoachTeamSelectedPlayers, listSecondTeamSelectedPlayers, listCoachTeamPicksGiven, listSecondTeamPicksGiven);
        TellOwner(coachTeam, secondTeam, listCoachTeamSelectedPlayers, listSecondTeamSelectedPlayers);
        // Cleared last, because the history and the owner read these lists. They are the caller's
        // own, so anything needed from them afterwards has to be copied beforehand.
        listCoachTeamSelectedPlayers.Clear();
        listSecondTeamSelectedPlayers.Clear();
        listCoachTeamPicksGiven.Clear();
        listSecondTeamPicksGiven.Clear();
        return true;
    }

    public static void AddTradeHistory(
        BasketballTeam coachTeam,
        BasketballTeam secondTeam,
        IEnumerable<SportsPlayer> coachTeamPlayers,
        IEnumerable<SportsPlayer> secondTeamPlayers,
        List<int> coachTeamPicks,
        List<int> secondTeamPicks)
    {
        // Any missing link in the chain counts as no templates. With none or one the index is 0,
        // and from two on it is drawn with 1 and the last index as bounds.
        var templates = DataContainer.Instance.GetPersonaEngine<BasketballPersonaEngine>().PersonaFlavorData?.ListTransactionTwoPlayersMessages?.Count ?? 0;
        DataContainer.Instance.AddTradeToHistory(
            new TransactionHistory(coachTeam, secondTeam, coachTeamPlayers, secondTeamPlayers, coachTeamPicks, secondTeamPicks)
            {
                MessageIndex = templates > 1 ? RandomExtension.NextInt(1, templates - 1) : 0,
            });
    }

    /// <summary>Carries out a computer team's offer, unless it no longer holds.</summary>
    public static void AcceptTrade(BasketballSeason season, TradeOffer tradeOffer, BasketballTeam firstTeam, BasketballTeam secondTeam)
    {
        // The offer holds ids, so they are matched against today's rosters, and a player who has
        // left since is not found. FindAll also builds separate lists, which lets Send change the
        // rosters while these are walked.
        var outgoing = firstTeam.ListPlayers.FindAll(player => tradeOffer.listProposingTeamPlayersId.Contains(player.id));
        var incoming = secondTeam.ListPlayers.FindAll(player => tradeOffer.listWantedPlayersId.Contains(player.id));
        // Null outside the franchise player mode, so that the comparison below then matches no
        // player with an id.
        var franchisePlayerId = season.GetSeasonConfig().IsMyFranchisePlayerMode ? MyPlayerEngine.GetInstance().GetPlayer()?.PlayerId : null;
        // The first reason that applies wins. Empty sides are tested first, so the money check
        // works on a real exchange.
        var cancellation =
            outgoing.Count == 0 || incoming.Count == 0 ? "Cancelling the trade!"
            : !IsTradeAcceptableWithMoneyAndRoster(firstTeam, secondTeam, incoming, outgoing) ? "Cancelling the trade! A team has not enough money!"
            : outgoing.Concat(incoming).Any(player => player.id == franchisePlayerId) ? "Cancelling the trade! It involves our franchise player :o"
            : null;
        if (cancellation != null)
        {
            Logger.Log(cancellation);
            return;
        }

        outgoing.ForEach(player => Send(player, firstTeam, secondTeam));
        incoming.ForEach(player => Send(player, secondTeam, firstTeam));
        // Offers of this kind carry no picks, hence the two empty lists.
        AddTradeHistory(firstTeam, secondTeam, outgoing, incoming, [], []);
        TellOwner(firstTeam, secondTeam, outgoing, incoming);
    }

    /// <summary>Removes the offers that name a player who has left his team; true when there was one.</summary>
    public static bool CleanTradeOffers(BasketballSeason season, List<TradeOffer> listOffers) => TradeRules.RemoveStaleOffers(season, listOffers);

    /// <summary>
    /// Takes the players sent before those received, and both rules must hold for the team.
    /// </summary>
    private static bool CanAfford(BasketballTeam team, IReadOnlyList<SportsPlayer> sent, IReadOnlyList<SportsPlayer> received) =>
        Trader.IsTradeAcceptableRegardingTeamMoney(team, sent, received) && IsTradeAcceptableRegardingRosterSize(team, sent, received);

    /// <summary>
    /// A pick counts as owned while its recipient is null, so this covers a team's own picks and
    /// not those received from others. Empty lists pass.
    /// </summary>
    private static bool Owns(BasketballTeam team, IEnumerable<SportsPlayer> players, List<int> picks) =>
        players.All(team.HasPlayer) && picks.TrueForAll(round => (round == FirstRound ? team.FirstPickTeamGivenToId : team.SecondPickTeamGivenToId) == null);

    /// <summary>The owner has his opinion of the coach's trades.</summary>
    private static void TellOwner(
        BasketballTeam firstTeam, BasketballTeam secondTeam, IReadOnlyList<SportsPlayer> sentByFirst, IReadOnlyList<SportsPlayer> sentBySecond)
    {
        var (data, owner) = (DataContainer.Instance, OwnerEngine.GetInstance());
        // Also leaves when there is no season or no configuration, since the pattern does not
        // match null.
        if (BasketballDataContainer.Instance.GetSeason()?.GetSeasonConfig() is not { IsOwnerEngineEnabled: true, IsMyFranchisePlayerMode: false })
        {
            return;
        }

        // The coach's team may stand on either side, so each is tried with its own view of who was
        // sent and who came.
        foreach (var (team, sent, received) in new[] { (firstTeam, sentByFirst, sentBySecond), (secondTeam, sentBySecond, sentByFirst) })
        {
            if (team.id == data.getPlayerTeamId())
            {
                sent.ToList().ForEach(player => owner.OnCoachTeamPlayerTradedAway(team, player, data.GetPostmanEngine()));
                received.ToList().ForEach(player => owner.OnPlayerTradedFor(team, player, data.GetPostmanEngine()));
            }
        }
    }

    private static void Send(BasketballPlayer player, BasketballTeam from, BasketballTeam to)
    {
        Logger.Log(from.city + " sending " + player.name);
        player.listOfferedContract.Clear();
        // The mark keeps him out of later searches for trades, as FindBest and
        // GetEligiblePlayerForTrade skip marked players.
        player.HasBeenTraded = true;
        // Joining the new team also sets his last team to it. The old team then drops him by id,
        // which leaves the new roster untouched.
        to.AddNewPlayer(player, reorganizePitchingStaff: true);
        from.RemovePlayerById(player.id);
    }
}
