using Veyrand.Core.Foundation;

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

    /// <summary>What each bore for the other's sake goes; what a child bears for a parent's stays.</summary>
    private static void AnnulMarriage(VeyrandNpc npc, VeyrandNpc spouse)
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
    }
}
