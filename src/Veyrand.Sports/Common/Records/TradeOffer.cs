using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>A trade that a computer's team proposes.</summary>
[Stored]
public class TradeOffer(
    string proposingTeamId,
    string secondTeamId,
    List<string> listProposingTeamPlayersId,
    List<string> listWantedPlayersId,
    bool proposingTeamOffersPick,
    bool secondTeamOffersPick)
{
    public string id = RandomExtension.GenerateId();

    public string proposingTeamId { get; set; } = proposingTeamId;

    public string secondTeamId { get; set; } = secondTeamId;

    public List<string> listProposingTeamPlayersId { get; set; } = listProposingTeamPlayersId;

    public List<string> listWantedPlayersId { get; set; } = listWantedPlayersId;

    public bool proposingTeamOffersPick { get; set; } = proposingTeamOffersPick;

    public bool secondTeamOffersPick { get; set; } = secondTeamOffersPick;

    /// <summary>The same for the same players, so that no offer is made twice in a season.</summary>
    public string GetOfferHash() => string.Join("-", listProposingTeamPlayersId) + string.Join("-", listWantedPlayersId);
}
