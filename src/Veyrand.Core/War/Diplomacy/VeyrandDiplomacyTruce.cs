namespace Veyrand.Core.War;

/// <summary>A truce of so many days between two kingdoms.</summary>
public class VeyrandDiplomacyTruce
{
    public string FirstKingdomId { get; set; }

    public string SecondKingdomId { get; set; }

    public int GlobalDaySignature { get; set; }

    public int TruceDuration { get; set; }

    public VeyrandDiplomacyTruce()
    {
    }

    public VeyrandDiplomacyTruce(string firstKingdomId, string secondKingdomId, int globalDaySignature, int truceDuration)
    {
        FirstKingdomId = firstKingdomId;
        SecondKingdomId = secondKingdomId;
        GlobalDaySignature = globalDaySignature;
        TruceDuration = truceDuration;
    }

    public int DayOfExpiration => GlobalDaySignature + TruceDuration;

    public bool IsExpired(int currentDay) => Math.Abs(currentDay - GlobalDaySignature) > TruceDuration;

    public bool InvolvesKingdom(string kingdomId) => FirstKingdomId == kingdomId || SecondKingdomId == kingdomId;

    public bool InvolvesKingdoms(string kingdomId, string secondKingdom) =>
        (FirstKingdomId == kingdomId && SecondKingdomId == secondKingdom) || (FirstKingdomId == secondKingdom && SecondKingdomId == kingdomId);
}
