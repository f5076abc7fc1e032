using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <content>Bonds that should never have been made, as older games may hold them.</content>
public partial class VeyrandCharacterEngine
{
    /// <summary>Parts close kin, and adults from children. Nobody is blamed, and everybody stays who he is.</summary>
    public void AnnulForbiddenBonds()
    {
        foreach (var npc in listNpcs)
        {
            if (npc.IsExpectingChild && GetNpcById(npc.FutureChildFatherId) is { } father && npc.IsCloseKinOf(father))
            {
                // The child is born as its mother's alone.
                npc.FutureChildFatherId = null;
            }

            if (!npc.IsDead && GetNpcById(npc.SpouseId) is { IsDead: false } spouse && !npc.CanStayPairedWith(spouse))
            {
                AnnulMarriage(npc, spouse);
            }
        }

        BringPromisedHome();
        foreach (var relationship in listRelationships)
        {
            if (relationship.Type == VeyrandNpcRelationship.RelationshipType.Courting
                && GetNpcById(relationship.Npc1Id) is { } suitor
                && GetNpcById(relationship.Npc2Id) is { } beloved
                && !suitor.CanLove(beloved))
            {
                relationship.EndCourtship();
            }
        }

        var player = GetPlayerNpc(true);
        if (player != null && VeyrandLoveEngine.Instance.GetMistressNpc(player) is { } lover && !player.CanLove(lover))
        {
            VeyrandLoveEngine.Instance.ClearLoveData();
        }
    }

    private static bool IsOfHouse(VeyrandNpc npc, VeyrandNpc head) =>
        npc == head || npc.IsChildrenOf(head) || (!string.IsNullOrEmpty(head.FamilyId) && npc.FamilyId == head.FamilyId);

    /// <summary>What each bore for the other's sake goes; what a child bears for a parent's stays. The player hears of it when it is about his house.</summary>
    private void AnnulMarriage(VeyrandNpc npc, VeyrandNpc spouse)
    {
        Logger.LogWarning($"The marriage of {npc.GetCompleteName()} and {spouse.GetCompleteName()} is annulled");
        npc.ClearMarriage();
        spouse.ClearMarriage();
        foreach (var (one, other) in new[] { (npc, spouse), (spouse, npc) })
        {
            TakeBorrowedTitles(one, other);
            if (one.IsChildrenOf(other) && one.CurrentKingdomId == other.CurrentKingdomId)
            {
                BearTitlesOfParent(one, other);
            }
        }

        var (husband, wife) = npc.IsFemale() ? (spouse, npc) : (npc, spouse);
        if (GetPlayerNpc(true) is { } player && (IsOfHouse(husband, player) || IsOfHouse(wife, player)))
        {
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.BondUndone,
                new Dictionary<string, object>
                {
                    ["HUSBAND"] = husband.GetDisplayName(true),
                    ["WIFE"] = wife.GetDisplayName(true),
                    ["target"] = IsOfHouse(husband, player) ? wife : husband,
                },
                0);
        }
    }
}
