using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.War;

/// <summary>Every treaty in force and the whereabouts of the player's ambassador.</summary>
[Stored]
public class VeyrandDiplomacyData
{
    private readonly List<VeyrandTreaty> listTreaties = [];

    public string AmbassadorKingdomId { get; set; }

    public int AmbassadorTravelRemainingDays { get; set; }

    /// <summary>By the kingdoms of the payer and the receiver: the last day of a treaty that the receiver has ended early.</summary>
    public Dictionary<string, int> ClosedPurses = [];

    public void AddNewTreaty(VeyrandTreaty treaty) => listTreaties.Add(treaty);

    public void RemoveTreaty(VeyrandTreaty treaty) => listTreaties.Remove(treaty);

    public void ClosePurse(string payerKingdomId, string receiverKingdomId, int untilDay) =>
        ClosedPurses[payerKingdomId + receiverKingdomId] = Math.Max(untilDay, GetClosedPurse(payerKingdomId, receiverKingdomId));

    public int GetClosedPurse(string payerKingdomId, string receiverKingdomId) => ClosedPurses.GetValueOrDefault(payerKingdomId + receiverKingdomId);

    public List<VeyrandTreaty> GetListTreaties() => [.. listTreaties];

    public List<VeyrandTreaty> GetListTreatiesForKingdom(string kingdomId) => listTreaties.FindAll(treaty => treaty.InvolvesKingdom(kingdomId));

    public List<VeyrandTreaty> GetListExpiredTreaties(VeyrandWorld world) => listTreaties.FindAll(treaty =>
        treaty.IsExpired(world.CurrenDayIndex) || IsKingdomDead(world, treaty.FirstKingdomId) || IsKingdomDead(world, treaty.SecondKingdomId));

    public List<VeyrandTreaty> GetListTreatiesForKingdoms(VeyrandWorld world, string kingdomId1, string kingdomId2) => listTreaties.FindAll(treaty =>
        !treaty.IsExpired(world.CurrenDayIndex)
        && ((treaty.FirstKingdomId == kingdomId1 && treaty.SecondKingdomId == kingdomId2)
            || (treaty.FirstKingdomId == kingdomId2 && treaty.SecondKingdomId == kingdomId1)));

    public void AmbassadorSentToKingdom(string kingdomId, int travelTime)
    {
        AmbassadorKingdomId = kingdomId;
        AmbassadorTravelRemainingDays = travelTime;
    }

    public void EndEmbassy() => AmbassadorSentToKingdom(null, 0);

    /// <summary>True when the ambassador has arrived.</summary>
    public bool MoveAmbassador(int days)
    {
        AmbassadorTravelRemainingDays = Math.Max(AmbassadorTravelRemainingDays - days, 0);
        return AmbassadorTravelRemainingDays == 0;
    }

    private static bool IsKingdomDead(VeyrandWorld world, string kingdomId) => world.GetKingdomById(kingdomId)?.IsKingdomDead ?? true;
}
