using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

public partial class BasketballSeason
{
    /// <summary>Once a week the computer teams trade with each other and make the coach offers.</summary>
    public void GenerateTradeOffers(string playerTeamId, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        if (currentDay < 1 || currentDay % 7 != 0 || isOffseason || isPreseason)
        {
            return;
        }

        SeasonRules.LogFailure(() =>
        {
            Logger.Log("Creating new trade offers");
            var allowsBigTrades = currentDay == 35 && Config.AreBigTradesEnabled;
            List<TradeOffer> held = [];
            foreach (var offer in BasketballTrader.GenerateTradeOffersBetweenTeams(ListTeams, ListTeamsStats, playerTeamId, allowsBigTrades, analyticsSender))
            {
                if (offer.secondTeamId != playerTeamId)
                {
                    BasketballTrader.AcceptTrade(this, offer, getTeamById(offer.proposingTeamId), getTeamById(offer.secondTeamId));
                }
                else if (!IsFranchisePlayerMode)
                {
                    held.Add(offer);
                }
            }

            if (held.Count > 3)
            {
                held = held[..RandomExtension.NextInt(1, 3)];
            }

            if (IsAcceptingTradeNotifications)
            {
                held.RemoveAll(offer => listMadeTradeOffers.Contains(offer.GetOfferHash()));
                listMadeTradeOffers.AddRange(held.Select(offer => offer.GetOfferHash()));
                SeasonRules.HandOffersToCoach(held, getTeamById(playerTeamId), postmanEngine);
            }
            else
            {
                DataContainer.Instance.saveTradeOffers(held);
            }
        });
    }

    private void ManageTrades(string playerTeamId, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        if (areTradesOpen() && !isOffseason && !IsCollegeMode())
        {
            GenerateTradeOffers(playerTeamId, postmanEngine, analyticsSender);
        }
        else if (DataContainer.Instance.getListTradeOffers() is { Count: > 0 })
        {
            DataContainer.Instance.saveTradeOffers([]);
        }
    }
}
