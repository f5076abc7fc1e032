namespace Veyrand.Core.War;

/// <summary>Two kingdoms that trade with each other.</summary>
public class VeyrandTradeAgreement
{
    public string FirstKingdomId { get; set; }

    public string SecondKingdomId { get; set; }

    public VeyrandTradeAgreement()
    {
    }

    public VeyrandTradeAgreement(string firstKingdomId, string secondKingdomId)
    {
        FirstKingdomId = firstKingdomId;
        SecondKingdomId = secondKingdomId;
    }

    public bool InvolvesKingdom(string kingdomId) => FirstKingdomId == kingdomId || SecondKingdomId == kingdomId;

    public bool InvolvesKingdoms(string kingdomId, string secondKingdom) =>
        (FirstKingdomId == kingdomId && SecondKingdomId == secondKingdom) || (FirstKingdomId == secondKingdom && SecondKingdomId == kingdomId);

    public string GetTradePartnerId(string targetKingdomId) => targetKingdomId == FirstKingdomId ? SecondKingdomId : FirstKingdomId;
}
