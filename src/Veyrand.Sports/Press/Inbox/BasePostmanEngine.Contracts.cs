/*
 * Writes the letters that follow contract talks and free agency. Answers from players are built in
 * WriteAcceptance and WriteRefusal, which choose the template and tag by the kind of contract, and
 * FromEmployee then adds the sender and the common tokens. Public methods send what the helpers
 * return, so a derived postman can override one and reuse its helper. Lists of free agents are
 * appended below the drawn template rather than put into a token.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>Letters about contracts and free agency.</summary>
public abstract partial class BasePostmanEngine
{
    public void sendContractExpiringMessage(SportsTeam playerTeam, SportsPlayer player) =>
        FromEmployee(Write(postmanData.listContractExpiringMessages), player, playerTeam).Send();

    /// <summary>
    /// The teamId is that of the player's last club. An extension gets the extension text and tag.
    /// A free agent returning to that club gets the extension text but the free agency tag, and one
    /// joining a new club gets the free agent text and tag.
    /// </summary>
    public virtual void sendContractOfferAcceptation(SportsPlayer player, string teamId, SportsTeam playerTeam, SportsContract contract) =>
        WriteAcceptance(player, teamId, playerTeam, contract).Send();

    /// <summary>
    /// The city of the better offer is filled in every case, with a neutral phrase when no team is
    /// given, so a template that names it does not depend on bestOfferTeam.
    /// </summary>
    public virtual void sendContractOfferRefusal(
        SportsPlayer player,
        string teamId,
        SportsTeam playerTeam,
        SportsContract offer,
        SportsContract bestOffer,
        SportsTeam bestOfferTeam,
        bool isNegociating) =>
        FromEmployee(WriteRefusal(offer, bestOffer, isNegociating).Put(BEST_OFFER_CITY_TOKEN, GetBestOfferCity(bestOfferTeam)), player, playerTeam)
            .PutGender(player)
            .Send();

    public void SendPlayerOptionAcceptedMessage(SportsPlayer player) => Write(postmanData.ListPlayerOptionAcceptedMessages).From(player.name).Send();

    public void SendPlayerOptionRefusedMessage(SportsPlayer player) => Write(postmanData.ListPlayerOptionRefusedMessages).From(player.name).Send();

    public void SendFaContractReleaseMessage(SportsTeam coachTeam) => Write(postmanData.ListFaContractReleaseMessages).PutCoach(coachTeam).Send();

    /// <summary>
    /// Left to each sport's postman, which can build the letter with WriteFreeAgencyOpening from
    /// the players it wants to show.
    /// </summary>
    public abstract void sendFreeAgencyOpeningMessage(IReadOnlyList<SportsPlayer> listGreatFreeAgents);

    /// <summary>
    /// An empty list sends nothing. The watchlist version has no such check, so its caller decides
    /// whether there is news; it also links the players, where this one gives plain names.
    /// </summary>
    public void sendNewFreeAgentsMessage(SportsTeam team, IReadOnlyList<SportsPlayer> listNewFreeAgents)
    {
        if (listNewFreeAgents.Count > 0)
        {
            SendFreeAgents(Write(postmanData.listFreeAgencyTeam), team, listNewFreeAgents.Select(player => player.name));
        }
    }

    public void SendFreeAgentsFromWatchlistMessage(SportsTeam team, IReadOnlyList<SportsPlayer> listNewFreeAgents) =>
        SendFreeAgents(Write(postmanData.ListFreeAgencyFromWatchlistMessages), team, listNewFreeAgents.Select(PlayerTexts.Link));

    /// <summary>
    /// Amounts show at most two decimals and no trailing zeros, so 12.50 becomes 12.5, followed by
    /// K in college mode and M otherwise. Signings appear in the order given, so the caller sorts
    /// and limits them.
    /// </summary>
    public void SendBiggestFaSignedMessage<TTeam, TPlayer>(List<Pair<TTeam, TPlayer>> listTeamAndPlayers, bool isCollegeMode)
        where TTeam : SportsTeam
        where TPlayer : SportsPlayer => Write(postmanData.ListBiggestFaSignedMessages)
        .Append(listTeamAndPlayers.Lines((signing, _) =>
            $"{signing.Item2.Link()} - {signing.Item1.city} ({signing.Item2.currentContract.money:0.##}{(isCollegeMode ? "K" : "M")}){LINEBREAK}"))
        .Tagged(FREE_AGENCY_TAG)
        .Send();

    /// <summary>
    /// The player signs as a member of the team, and city, coach and short team name come from that
    /// same team. It must therefore not be null.
    /// </summary>
    private protected static Letter FromEmployee(Letter letter, SportsPlayer player, SportsTeam team) =>
        letter.From(player, team).PutCity(team).PutCoach(team).PutTeam(team.name).PutPlayer(player.name);

    /// <summary>
    /// Gives a phrase that still reads well in the sentence when the rival team is unknown.
    /// </summary>
    private protected static string GetBestOfferCity(SportsTeam bestOfferTeam) => bestOfferTeam?.city ?? "another city";

    /// <summary>A free agent who comes back to his last club writes like one who never left.</summary>
    private protected Letter WriteAcceptance(SportsPlayer player, string lastTeamId, SportsTeam playerTeam, SportsContract contract) => FromEmployee(
        Write(contract.isExtension || lastTeamId == playerTeam.id
            ? postmanData.listAcceptanceMessagesForContractExtension
            : postmanData.listAcceptanceMessagesForFreeAgent).Tagged(contract.isExtension ? CONTRACT_EXTENSION_TAG : FREE_AGENCY_TAG),
        player,
        playerTeam);

    /// <summary>
    /// A refused extension ignores bestOffer and isNegociating. For a free agent both must match
    /// the template: with a better offer and talks over, only those with isPreferringAnotherOffer
    /// true and isNegociating false remain. The catalogue thus needs a text for each combination
    /// that can occur.
    /// </summary>
    private protected Letter WriteRefusal(SportsContract offer, SportsContract bestOffer, bool isNegociating) => offer.isExtension
        ? Write(postmanData.listRefusalMessagesForContractExtension).Tagged(CONTRACT_EXTENSION_TAG)
        : Write(postmanData.listRefusalMessagesForFreeAgent
            .Where(refusal => refusal.isPreferringAnotherOffer == (bestOffer != null) && refusal.isNegociating == isNegociating)).Tagged(FREE_AGENCY_TAG);

    /// <summary>
    /// Adds one line per player in the order received, and returns the letter unsent so that the
    /// sport's own version can complete it.
    /// </summary>
    private protected Letter WriteFreeAgencyOpening(IEnumerable<SportsPlayer> freeAgents) => Write(postmanData.listFreeAgencyOpening)
        .Append(freeAgents.Lines((player, _) => $"{player.name}{player.QuotedNickname()} - {player.age} years old{LINEBREAK}"))
        .Tagged(FREE_AGENCY_TAG);

    /// <summary>
    /// The city is filled separately in sender, subject and body, since each is a text of its own.
    /// Names arrive as finished strings, so the caller chooses between plain names and links.
    /// </summary>
    private static void SendFreeAgents(Letter letter, SportsTeam team, IEnumerable<string> names) => letter
        .PutInSender(CITY_TOKEN, team.city).PutInSubject(CITY_TOKEN, team.city).PutCity(team).PutCoach(team)
        .Append(names.Lines((name, _) => name + LINEBREAK))
        .Tagged(FREE_AGENCY_TAG)
        .Send();
}
