using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>The steps of a trade that are the same whatever a sport takes its players to be worth.</summary>
public static class TradeRules
{
    private const int StarRating = 88;

    public static TradeOffer CreateOffer(SportsPlayer given, SportsPlayer wanted, SportsTeam firstTeam, SportsTeam secondTeam)
    {
        Logger.Log("Trade offer generated between " + firstTeam.city + " and " + secondTeam.city + " sending " + given.name + " against " + wanted.name);
        return new TradeOffer(firstTeam.id, secondTeam.id, [given.id], [wanted.id], proposingTeamOffersPick: false, secondTeamOffersPick: false);
    }

    /// <summary>Removes the offers that name a player who has left his team; true when there was one.</summary>
    public static bool RemoveStaleOffers(Season season, List<TradeOffer> offers)
    {
        return offers?.RemoveAll(offer =>
            !Holds(offer.proposingTeamId, offer.listProposingTeamPlayersId) || !Holds(offer.secondTeamId, offer.listWantedPlayersId)) > 0;

        bool Holds(string teamId, List<string> playerIds) => playerIds.TrueForAll(id => season.getTeamById(teamId)?.getPlayerById(id) != null);
    }

    /// <summary>The offered players with one or two more of the roster, so that the other team accepts; null when none will do.</summary>
    public static List<T> CompleteOffer<T>(List<T> roster, List<T> offered, List<T> wanted, TradeAppraisal<T> appraisal)
        where T : SportsPlayer
    {
        var bestWanted = wanted.Count == 0 ? int.MaxValue : wanted.Max(Rating);
        if (bestWanted >= appraisal.UntouchableRating)
        {
            return null;
        }

        var candidates = roster.Except(offered).OrderBy(Rating).ToList();
        var offer = offered.ToList();
        if (bestWanted >= StarRating)
        {
            var missing = wanted.Sum(appraisal.ValueOfWanted) - offer.Sum(appraisal.ValueOfOffered);
            var best = candidates.MaxBy(Rating);
            return Add(best) && Add(candidates.Find(player => appraisal.ValueOfOffered(player) > missing - Rating(best))) ? offer : null;
        }

        var isEnough = AddRatedAbove(bestWanted)
            && (appraisal.IsAccepted(offer) || (AddRatedAbove(wanted.Sum(Rating) - offer.Sum(Rating)) && appraisal.IsAccepted(offer)));
        return isEnough ? offer : null;

        static int Rating(T player) => player.GetPlayerRating();

        bool AddRatedAbove(int rating) => Add(candidates.Find(player => Rating(player) > rating));

        bool Add(T player)
        {
            offer.Add(player);
            return candidates.Remove(player);
        }
    }
}
