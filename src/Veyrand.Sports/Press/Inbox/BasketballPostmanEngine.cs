/*
 * Adapts the shared inbox to basketball. Contract refusals can carry an asking price and leave a
 * message open to a new offer, while the MVP letter invents vote percentages through
 * DrawVoteShares. The world ranking and summer league letters are sent only when enough players
 * qualify. Random figures are drawn at the time of sending and live on only in the letter's text.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The inbox of a basketball league: it adds asking prices, the MVP vote, the world ranking and the summer league.</summary>
public class BasketballPostmanEngine : BasePostmanEngine, IBasketballPostmanEngine
{
    /// <summary>
    /// Inclusive: six eligible players are enough.
    /// </summary>
    private const int WORLD_RANKING_MIN_PLAYERS = 6;
    /// <summary>
    /// Inclusive, and above the three players featured, so the slice in SendSummerLeagueMessage
    /// cannot run short.
    /// </summary>
    private const int SUMMER_LEAGUE_MIN_PLAYERS = 5;

    public override void sendFreeAgencyOpeningMessage(IReadOnlyList<SportsPlayer> listGreatFreeAgents) =>
        WriteFreeAgencyOpening(listGreatFreeAgents.OfType<BasketballPlayer>()).AsNews().Send();

    public override void sendContractOfferAcceptation(SportsPlayer player, string teamId, SportsTeam playerTeam, SportsContract contract) =>
        WriteAcceptance(player, teamId, playerTeam, contract).WithReplies().Send();

    /// <summary>
    /// Tells the coach that an offer was turned down. bestOffer may be null: PRICE then becomes
    /// empty and the asking price falls back on the player's own figures.
    /// </summary>
    public override void sendContractOfferRefusal(
        SportsPlayer player, string teamId, SportsTeam playerTeam, SportsContract offer, SportsContract bestOffer, SportsTeam bestOfferTeam, bool isNegociating)
    {
        // A price is drawn only if the template asks for one. PRICE_BUMP goes first because PRICE
        // is also its beginning, and filling the shorter token earlier could spoil the longer. In
        // college mode the word "million" after it becomes "thousand" while the token is still
        // there to match.
        var letter = WriteRefusal(offer, bestOffer, isNegociating)
            .Rewrite(body => body.Contains("PRICE_BUMP", StringComparison.Ordinal) ? PutAskingPrice(body, DrawAskingPrice(player, bestOffer)) : body)
            .Put(BEST_OFFER_CITY_TOKEN, GetBestOfferCity(bestOfferTeam).Bold())
            .Put("PRICE", $"{bestOffer?.money:0.0}");
        // The player signs as a member of playerTeam only if he is on its roster; otherwise the
        // sender has no team.
        var sent = FromEmployee(letter, player, playerTeam).From(player, playerTeam.HasPlayer(player) ? playerTeam : null).Send();
        // Only a refused extension can be offered again, and its terms are kept on the message.
        // They are set after Send, so a second save is needed to get them into the slot.
        if (sent != null && offer.isExtension)
        {
            sent.CanReofferContract = true;
            sent.ContractMoney = offer.money;
            sent.ContractYears = offer.duration;
            SaveMessages();
        }
    }

    public override void sendLegendsContestMessage(string articleId, bool isCollegeMode) =>
        Write(isCollegeMode ? postmanData.ListCollegeLegendsContestMessage : postmanData.listLegendsContestMessage).Tagged(LEGENDS_CONTEST_TAG)
            .About(articleId)
            .Send();

    public void SendYearProjectionsMessage(BasketballSeason season, string coachTeamId) =>
        SendYearProjectionsMessage([.. season.ListTeams.OrderByDescending(team => team.GetProjectedWins())], coachTeamId);

    public void AddMvpRaceMessage(List<Pair<BasketballTeam, BasketballPlayer>> listCandidates) =>
        AddMvpRaceMessage(listCandidates, postmanData.listMvpBatterRaceMessages.Draw());

    /// <summary>
    /// Shares are matched to candidates by position and sorted from high to low, so listCandidates
    /// must be in voting order, without the winner. With no candidates the shares sum to 0 and the
    /// winner gets 100. WithoutLinesOf comes last, since before the filling each candidate's line
    /// still holds its token.
    /// </summary>
    public void AddMvpMessage(SportsPlayer awardedPlayer, SportsTeam team, IReadOnlyList<SportsPlayer> listCandidates)
    {
        var shares = DrawVoteShares(listCandidates.Count);
        Write(postmanData.ListMvpAwardMessages)
            .PutPlayer(awardedPlayer.Link())
            .PutTeam(team.InSentence())
            .Put("SHARE_WINNER", 100 - shares.Sum())
            .Rewrite(body => body
                .PutNumbered("CANDIDATE", 0, listCandidates.Select(PlayerTexts.Link))
                .PutNumbered("SHARE", 0, shares.OrderDescending().Select(share => $"{share}"))
                .WithoutLinesOf("CANDIDATE"))
            .Send();
    }

    /// <summary>
    /// The caller's order is the ranking. A player without a team keeps empty brackets, because the
    /// null-conditional city prints as nothing.
    /// </summary>
    public void SendBestPlayersWorldRankingMessage(BasketballSeason season, IReadOnlyList<SportsPlayer> listEligiblePlayers)
    {
        if (listEligiblePlayers.Count >= WORLD_RANKING_MIN_PLAYERS)
        {
            Write(postmanData.ListBestPlayersWorldRankingMessages)
                .Put(
                    "PLAYERS",
                    listEligiblePlayers.Lines((player, place) => $"<b>{place}. </b>{player.Link()} ({season.GetPlayerTeamById(player.id)?.city}){LINEBREAK}"))
                .Send();
        }
    }

    public void SendSummerLeagueMessage(BasketballSeason season)
    {
        // The ten best-rated rookies form the pool; a shorter list is kept as it is.
        var rookies = season.GetAllListPlayers()
            .Where(player => player.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE).OrderByDescending(player => player.GetPlayerRating()).Take(10).ToList();
        if (rookies.Count < SUMMER_LEAGUE_MIN_PLAYERS)
        {
            return;
        }

        // Shuffling before the slice features three of the pool at random, not the top three. Both
        // numbered rewrites read the same slice, so each player stays matched with his own team.
        rookies.Shuffle();
        var featured = rookies[..3];
        Write(postmanData.ListSummerLeagueMessages)
            .Rewrite(body => body
                .PutNumbered(PLAYER_TOKEN, 0, featured.Select(player => player.Link()))
                .PutNumbered(TEAM_TOKEN, 0, featured.Select(player => season.GetPlayerTeamById(player.id).InSentence())))
            .Put("POINTS", RandomExtension.NextInt(20, 35))
            .Put("REBOUNDS", RandomExtension.NextInt(8, 18))
            .Put("ASSISTS", RandomExtension.NextInt(6, 10))
            .Send();
    }

    /// <summary>Students are paid in thousands.</summary>
    private static string PutAskingPrice(string body, int price) =>
        (BasketballDataContainer.Instance.GetSeason()?.IsCollegeMode() == true ? body.Put("PRICE_BUMP million", "PRICE_BUMP thousand") : body)
        .Put("PRICE_BUMP", price);

    private static int DrawAskingPrice(SportsPlayer player, SportsContract bestOffer)
    {
        // The best rival offer comes first, then the player's minimum price; a minimum below 1
        // counts as unset and his trade price is used.
        var price = bestOffer?.money ?? (player.minAskedPriceForContract < 1 ? player.GetPlayerPriceForTrade() : player.minAskedPriceForContract);
        // The cast cuts off the fraction: 10 times 1.15 is 11.5 and becomes 11.
        return (int)(price * RandomExtension.NextDouble(1.05, 1.2));
    }

    /// <summary>The percentages of the runners-up; the winner has the rest.</summary>
    private static int[] DrawVoteShares(int count)
    {
        // What the winner leaves over. If 60 is drawn, 40 remain; three runners-up might draw 25,
        // 10 and 3, and the last 2 go to the third, giving 25, 10 and 5.
        var remaining = 100 - RandomExtension.NextInt(50, 90);
        var shares = new int[count];
        for (var i = 0; i < count; i++)
        {
            // With 1 or less remaining there is no range to draw from, so the candidate gets a
            // flat 1.
            shares[i] = remaining > 1 ? RandomExtension.NextInt(1, remaining) : 1;
            remaining -= shares[i];
        }

        // Without candidates there is no last element, and shares[^1] would throw.
        if (count > 0)
        {
            shares[^1] += Math.Abs(remaining);
        }

        return shares;
    }
}
