using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    private const int OpinionForFamily = 10;
    private const int OpinionForForeignFamily = 70;
    private const int OpinionForHigherRank = 60;
    private const int OpinionForMatchmaker = 60;
    private const int LowestOpinionOfEachOther = -10;
    private const int LowestOpinionOfMatchmaker = -9;

    public enum MatchmakingType
    {
        Acceptable = 0,
        NotAcceptableDead = 1,
        NotAcceptableAlreadyMarried = 2,
        NotAcceptableParentDontLikePlayer = 3,
        NotAcceptableParentDontLikeProposedPlayer = 4,
        NotAcceptablePlayerProposedDontLikePlayer = 5,
        NotAcceptableDontLikeEachOther = 6,
        NotAcceptableAiProposeDoesntLikeYou = 7,
        NotAcceptableRankDifference = 8,
        NotAcceptableBothRuling = 9,
        NotAcceptableDifferentReligion = 10,
        NotAcceptableLawForbidsForeignMarriage = 11,
        NotAcceptableCourting = 12,
        NotAcceptablePrison = 13,
    }

    /// <summary>A parent of the computer looks for a match for one of its children.</summary>
    public void TryToDoMatchmakingForChildren(VeyrandWorld world, VeyrandNpc parentNpc)
    {
        if (parentNpc.ChildrenCount < 1 || GetNpcById(parentNpc.SpouseId) is { IsPlayer: true })
        {
            return;
        }

        var child = GetListNpcChildren(parentNpc)
            .FindAll(candidate => string.IsNullOrEmpty(candidate.SpouseId) && candidate.Age >= 2 && !candidate.IsPlayer)
            .Sample();
        if (child == null)
        {
            return;
        }

        var candidate = FindMatch(world, parentNpc, child);
        if (candidate == null)
        {
            return;
        }

        var otherParent = GetParentAiNpcForMatchmaking(candidate);
        if (otherParent is { IsPlayer: true })
        {
            VeyrandLoveEngine.Instance.AiTriesToOfferMarriageToPlayer(parentNpc, child);
        }
        else if (TryMatchmakingBetweenNpcs(world, child, candidate, parentNpc, otherParent) == MatchmakingType.Acceptable)
        {
            OrganizeMarriage(child, candidate, parentNpc, otherParent);
        }
    }

    /// <summary>The parent who decides for a minor; null for an adult.</summary>
    public VeyrandNpc GetParentAiNpcForMatchmaking(VeyrandNpc aiProposedNpc)
    {
        if (aiProposedNpc.IsGrownUp)
        {
            return null;
        }

        var father = GetNpcById(aiProposedNpc.FatherId);
        var mother = GetNpcById(aiProposedNpc.MotherId);
        if (!GetSaveSettings().CanWomenRule)
        {
            return father ?? mother;
        }

        return mother != null && mother.IsRuling() && (father == null || !father.IsRuling()) ? mother : father;
    }

    public MatchmakingType TryMatchmakingBetweenNpcs(
        VeyrandWorld world,
        VeyrandNpc playerProposedNpc,
        VeyrandNpc aiProposedNpc,
        VeyrandNpc playerProposedParentNpc,
        VeyrandNpc aiProposedParentNpc)
    {
        var verdict = TestWhetherTheyMayMarry(world, playerProposedNpc, aiProposedNpc, aiProposedParentNpc);
        if (verdict != MatchmakingType.Acceptable)
        {
            return verdict;
        }

        verdict = TestOpinionsOnMatch(playerProposedNpc, aiProposedNpc, playerProposedParentNpc, aiProposedParentNpc);
        var rankVerdict = TestRanks(world, playerProposedNpc, aiProposedNpc, playerProposedParentNpc, aiProposedParentNpc);
        if (rankVerdict != MatchmakingType.Acceptable)
        {
            verdict = rankVerdict;
        }

        var player = GetPlayerNpc(true);
        if (IsCourtedByPlayer(playerProposedNpc, player))
        {
            verdict = MatchmakingType.NotAcceptableCourting;
        }

        var hero = playerProposedNpc.IsHeroNpc ? playerProposedNpc : aiProposedNpc.IsHeroNpc ? aiProposedNpc : null;
        if (hero != null
            && player != null
            && hero.RulerId == player.Id
            && aiProposedParentNpc != null
            && player != playerProposedNpc
            && player != aiProposedNpc
            && player != playerProposedParentNpc
            && player != aiProposedParentNpc)
        {
            return MatchmakingType.NotAcceptableRankDifference;
        }

        if (IsCourtedByPlayer(aiProposedNpc, player))
        {
            return MatchmakingType.NotAcceptableCourting;
        }

        if (verdict != MatchmakingType.Acceptable)
        {
            return verdict;
        }

        var prison = VeyrandPrisonEngine.Instance;
        return prison.IsNpcImprisoned(playerProposedNpc, true) || prison.IsNpcImprisoned(aiProposedNpc, true)
            ? MatchmakingType.NotAcceptablePrison
            : MatchmakingType.Acceptable;
    }

    /// <summary>Nobody new woos whom the player courts; who began before him may still wed.</summary>
    public bool IsCourtedByPlayer(VeyrandNpc npc, VeyrandNpc player) => player != null
        && player != npc
        && GetRelationshipBetweenNpcs(player, npc, false) is { Type: VeyrandNpcRelationship.RelationshipType.Courting };

    private static MatchmakingType TestWhetherTheyMayMarry(
        VeyrandWorld world, VeyrandNpc playerProposedNpc, VeyrandNpc aiProposedNpc, VeyrandNpc aiProposedParentNpc)
    {
        if (playerProposedNpc.IsDead || aiProposedNpc.IsDead || aiProposedParentNpc is { IsDead: true })
        {
            return MatchmakingType.NotAcceptableDead;
        }

        if (!string.IsNullOrEmpty(playerProposedNpc.SpouseId) || !string.IsNullOrEmpty(aiProposedNpc.SpouseId))
        {
            return MatchmakingType.NotAcceptableAlreadyMarried;
        }

        if (playerProposedNpc.IsRuling() && aiProposedNpc.IsRuling())
        {
            return MatchmakingType.NotAcceptableBothRuling;
        }

        if (playerProposedNpc.IsReligiousNpc
            || aiProposedNpc.IsReligiousNpc
            || !playerProposedNpc.CanBePairedWith(aiProposedNpc)
            || playerProposedNpc.Gender == aiProposedNpc.Gender)
        {
            return MatchmakingType.NotAcceptableRankDifference;
        }

        if (aiProposedNpc.HasReligion && aiProposedNpc.CurrentReligionId != playerProposedNpc.CurrentReligionId)
        {
            return MatchmakingType.NotAcceptableDifferentReligion;
        }

        var isForeignMarriage = playerProposedNpc.CurrentKingdomId != aiProposedNpc.CurrentKingdomId;
        return isForeignMarriage && (IsForeignMarriageForbidden(world, playerProposedNpc) || IsForeignMarriageForbidden(world, aiProposedNpc))
            ? MatchmakingType.NotAcceptableLawForbidsForeignMarriage
            : MatchmakingType.Acceptable;
    }

    private static bool IsForeignMarriageForbidden(VeyrandWorld world, VeyrandNpc npc) =>
        world.GetKingdomById(npc.CurrentKingdomId)?.KingdomLawForeignMarriage == VeyrandKingdom.LawGenericChoices.Forbidden;

    /// <summary>The last objection counts.</summary>
    private MatchmakingType TestOpinionsOnMatch(
        VeyrandNpc playerProposedNpc, VeyrandNpc aiProposedNpc, VeyrandNpc playerProposedParentNpc, VeyrandNpc aiProposedParentNpc)
    {
        var verdict = MatchmakingType.Acceptable;
        if (playerProposedParentNpc != null && aiProposedParentNpc != null)
        {
            if (playerProposedParentNpc == aiProposedParentNpc)
            {
                Logger.LogError("Apparently NPC1 in matchmaking and the AI parent are the same person: " + aiProposedParentNpc.GetDisplayName());
                Logger.LogError("He's trying to matchmake " + playerProposedNpc.GetDisplayName() + " and " + aiProposedNpc.GetDisplayName());
            }

            if (GetOpinion(playerProposedParentNpc, aiProposedParentNpc) < GetOpinionWantedByFamily(
                playerProposedNpc, playerProposedParentNpc, aiProposedParentNpc))
            {
                verdict = MatchmakingType.NotAcceptableParentDontLikePlayer;
            }

            if (playerProposedNpc.IsOfAge && GetOpinion(aiProposedParentNpc, playerProposedNpc) < 0)
            {
                verdict = MatchmakingType.NotAcceptableParentDontLikeProposedPlayer;
            }
        }

        if (playerProposedParentNpc != null
            && playerProposedParentNpc != playerProposedNpc
            && !playerProposedNpc.IsChildrenOf(playerProposedParentNpc)
            && GetOpinion(playerProposedParentNpc, playerProposedNpc) < OpinionForMatchmaker)
        {
            verdict = MatchmakingType.NotAcceptablePlayerProposedDontLikePlayer;
        }

        if (GetOpinion(playerProposedNpc, aiProposedNpc) < LowestOpinionOfEachOther)
        {
            verdict = MatchmakingType.NotAcceptableDontLikeEachOther;
        }

        if (playerProposedParentNpc != null && aiProposedNpc.IsOfAge && GetOpinion(playerProposedParentNpc, aiProposedNpc) < LowestOpinionOfMatchmaker)
        {
            verdict = MatchmakingType.NotAcceptableAiProposeDoesntLikeYou;
        }

        return verdict;
    }

    private MatchmakingType TestRanks(
        VeyrandWorld world,
        VeyrandNpc playerProposedNpc,
        VeyrandNpc aiProposedNpc,
        VeyrandNpc playerProposedParentNpc,
        VeyrandNpc aiProposedParentNpc)
    {
        if (playerProposedParentNpc == null)
        {
            return MatchmakingType.Acceptable;
        }

        if (IsOfHigherRank(aiProposedNpc, playerProposedNpc))
        {
            return GetOpinion(playerProposedParentNpc, aiProposedParentNpc ?? aiProposedNpc) < OpinionForHigherRank
                ? MatchmakingType.NotAcceptableRankDifference
                : MatchmakingType.Acceptable;
        }

        if (playerProposedParentNpc.CurrentKingdomId == aiProposedNpc.CurrentKingdomId)
        {
            return MatchmakingType.Acceptable;
        }

        return world.GetKingdomSize(aiProposedNpc.CurrentKingdomId) >= world.GetKingdomSize(playerProposedParentNpc.CurrentKingdomId) + 5
            ? MatchmakingType.NotAcceptableRankDifference
            : MatchmakingType.Acceptable;
    }

    private static bool IsOfHigherRank(VeyrandNpc aiProposedNpc, VeyrandNpc playerProposedNpc) =>
        !aiProposedNpc.IsPlayer && aiProposedNpc.GetHighestJob()?.Type > playerProposedNpc.GetHighestJob()?.Type;

    private static int GetOpinionWantedByFamily(VeyrandNpc playerProposedNpc, VeyrandNpc playerProposedParentNpc, VeyrandNpc aiProposedParentNpc) =>
        playerProposedParentNpc.CurrentKingdomId == aiProposedParentNpc.CurrentKingdomId || playerProposedNpc.IsFemale()
            ? OpinionForFamily
            : OpinionForForeignFamily;

    /// <summary>What two characters think of each other; nothing when they are the same.</summary>
    private int GetOpinion(VeyrandNpc npc, VeyrandNpc other) => GetRelationshipBetweenNpcs(npc, other, true)?.RelationshipLevel ?? 0;

    private VeyrandNpc FindMatch(VeyrandWorld world, VeyrandNpc parentNpc, VeyrandNpc child)
    {
        var isKing = parentNpc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King;
        var candidates = RandomExtension.RollD100() < (isKing ? 30 : 80)
            ? GetSingleNpcsInKingdom(child)
            : GetSingleNpcsInKingdom(child, world.GetListCurrentKingdoms().Sample()?.Id);
        return candidates
            .Where(candidate => !candidate.IsPlayer
                && (candidate.IsMale() || candidate.CanConceiveChild())
                && Math.Abs(candidate.Age - parentNpc.Age) < 20
                && Math.Abs(candidate.Age - child.Age) < 20)
            .Take(10)
            .ToList()
            .Sample();
    }
}
