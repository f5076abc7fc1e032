/*
 * Runs the season's trade market. ManageTrades either passes on to generateTradeOffers while
 * trades are open or clears the stored offers. On a trade day the deals among computer clubs are
 * carried out first; the offers meant for the coach are then thinned out and handed on by
 * OfferTradesToCoach.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

public partial class BaseballSeason
{
    private const int LastTradeDay = 41;
    private const int MostOffersForCoach = 3;

    /// <summary>On trade days the computer clubs trade with each other and make offers to the coach.</summary>
    public void generateTradeOffers(string playerTeamId, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender, IStringProvider context)
    {
        // Trade days are the multiples of 5 from 5 to 40, and day 41 as well. The block is filled
        // up on days 10, 20, 30 and 40.
        if (currentDay != LastTradeDay && (currentDay is < 1 or > LastTradeDay || currentDay % 5 != 0))
        {
            return;
        }

        try
        {
            Logger.Log("Sending players to the block");
            if (currentDay % 10 == 0)
            {
                BaseballTrader.addBadPlayersToTeamBlock(this, ListTeams, playerTeamId);
            }

            Logger.Log("Creating new trade offers");
            var offers = BaseballTrader.generateTradeOffersBetweenTeams(ListTeams, tradeBlock, playerTeamId, analyticsSender);
            foreach (var offer in offers.Where(offer => offer.secondTeamId != playerTeamId))
            {
                // The offers were all drawn up before the first was carried out, so an earlier
                // trade may have moved a player. acceptTrade checks again, and an offer it refuses
                // is simply passed over.
                BaseballTrader.acceptTrade(offer, GetBaseballTeamById(offer.proposingTeamId), GetBaseballTeamById(offer.secondTeamId), fromAi: true);
            }

            OfferTradesToCoach(offers.FindAll(offer => offer.secondTeamId == playerTeamId), GetBaseballTeamById(playerTeamId), postmanEngine);
        }
        catch (Exception e)
        {
            // An error ends the day's trading, but trades already carried out stand.
            Logger.LogException(e);
            analyticsSender.OnCrash(e);
        }
    }

    private void ManageTrades(string playerTeamId, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender, IStringProvider context)
    {
        if (areTradesOpen() && !isOffseason && !isPreseason)
        {
            generateTradeOffers(playerTeamId, postmanEngine, analyticsSender, context);
        }
        else if (Data.getListTradeOffers().Count > 0)
        {
            Data.saveTradeOffers([]);
        }
    }

    private void OfferTradesToCoach(List<TradeOffer> offers, BaseballTeam coachTeam, IPostmanEngine postmanEngine)
    {
        if (offers.Count > MostOffersForCoach)
        {
            offers.Shuffle();
            offers = offers[..RandomExtension.NextInt(1, MostOffersForCoach)];
        }

        // Filtering must come before recording, or each offer would match its own hash and be
        // dropped. Offers cut by the draw above are not recorded, so they can come up again.
        offers.RemoveAll(offer => listMadeTradeOffers.Contains(offer.GetOfferHash()));
        listMadeTradeOffers.AddRange(offers.Select(offer => offer.GetOfferHash()));
        if (offers.Count > 0)
        {
            Logger.Log("We have trade offers for the player!");
        }

        SeasonRules.HandOffersToCoach(offers, coachTeam, postmanEngine);
    }
}
