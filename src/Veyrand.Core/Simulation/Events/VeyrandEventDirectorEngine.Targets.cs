using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Querier = Veyrand.Core.Simulation.VeyrandRandomEvent.RandomEventTargetQuerier;

namespace Veyrand.Core.Simulation;

/// <summary>Finding the characters that an event speaks of.</summary>
public partial class VeyrandEventDirectorEngine
{
    private const int BAD_RELATIONSHIP = -10;
    private const int GOOD_RELATIONSHIP = 10;
    private const int MISTRESS_MAX_AGE = 44;
    private const int MISTRESS_CANDIDATES = 15;
    private const int LOW_ATTRIBUTE = 1;
    private const int HIGH_ATTRIBUTE = 3;

    public VeyrandNpc GetTargetFromRandomEvents(
        VeyrandRandomEvent randomEvent,
        VeyrandWorld world,
        VeyrandNpc playerNpc,
        Dictionary<string, object> parameters,
        VeyrandNpc existingNpc)
    {
        var isSecondNpc = existingNpc != null;
        return GetTargetFromQuerier(randomEvent.GetQuerier(isSecondNpc), randomEvent, world, playerNpc, parameters, existingNpc, isSecondNpc);
    }

    public VeyrandNpc GetTargetFromQuerier(
        Querier querier,
        VeyrandRandomEvent optionalRandomEvent,
        VeyrandWorld world,
        VeyrandNpc playerNpc,
        Dictionary<string, object> parameters,
        VeyrandNpc existingNpc,
        bool isSecondNpc)
    {
        var isFromPool = false;
        VeyrandNpc candidate = null;
        if (!string.IsNullOrEmpty(querier.RequestedSpecificNpdId))
        {
            candidate = GetNpcById(querier.RequestedSpecificNpdId);
        }
        else if (querier.RequiresTargetToBeSubject)
        {
            candidate = FindCloseCharacter(querier, isSecondNpc ? null : optionalRandomEvent, playerNpc, existingNpc, out isFromPool);
        }
        else if (querier.RequiresTargetToBeForeignLord)
        {
            candidate = FindForeignLord(querier, world, playerNpc, parameters);
        }
        else if (querier.RequiresTargetToBeRuler && !string.IsNullOrEmpty(playerNpc.RulerId))
        {
            candidate = querier.RequiresTargetToBeOurKing
                ? VeyrandCharacterEngine.Instance.GetKingdomKing(playerNpc.CurrentKingdomId)
                : GetNpcById(playerNpc.RulerId);
        }
        else if (querier.RequiresSpouseOfFirstTargetNpc && existingNpc != null)
        {
            candidate = existingNpc.GetWeddedSpouse();
        }

        return candidate != null && PassesLastTests(querier, playerNpc, candidate, isFromPool) ? candidate : null;
    }

    private static bool PassesLastTests(Querier querier, VeyrandNpc playerNpc, VeyrandNpc candidate, bool isFromPool)
    {
        if ((querier.RequiresTargetOfAge && !candidate.IsOfAge)
            || (querier.RequiresLowLearning && candidate.AttributeLearning > LOW_ATTRIBUTE)
            || (querier.RequiresHighLearning && candidate.AttributeLearning < HIGH_ATTRIBUTE)
            || (querier.RequiresLowIntrigue && candidate.AttributeIntrigue > LOW_ATTRIBUTE)
            || (querier.RequiresHighIntrigue && candidate.AttributeIntrigue < HIGH_ATTRIBUTE))
        {
            return false;
        }

        if (isFromPool)
        {
            return true;
        }

        // A wife, a brother or a rival is met at home, on the road or at a feast.
        if (!candidate.IsFree)
        {
            return false;
        }

        var level = GetRelationshipLevel(playerNpc, candidate) ?? 0;
        return querier.RequiresBadRelationshipWithTarget
            ? level <= BAD_RELATIONSHIP
            : !querier.RequiresGoodRelationshipWithTarget || level >= GOOD_RELATIONSHIP;
    }

    private static int? GetRelationshipLevel(VeyrandNpc playerNpc, VeyrandNpc npc) =>
        VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(playerNpc, npc, false)?.RelationshipLevel;

    private static VeyrandNpc FindForeignLord(Querier querier, VeyrandWorld world, VeyrandNpc playerNpc, Dictionary<string, object> parameters)
    {
        var kingdoms = querier.RequiresTargetToBeNeighbour
            ? VeyrandGameEngine.Instance.GetListNeighborCountries(playerNpc.CurrentKingdomId) ?? []
            : world.GetListCurrentKingdoms();
        var kingdom = kingdoms.FindAll(candidate => candidate.Id != playerNpc.CurrentKingdomId).Sample();
        if (kingdom == null)
        {
            return null;
        }

        parameters[VeyrandTriggerEvent.CONST_KEY_TARGET_KINGDOM] = kingdom;
        return VeyrandCharacterEngine.Instance.GetListDukesInKingdom(kingdom.Id, false).Sample();
    }

    /// <summary>Somebody of the player's family, court or realm.</summary>
    private VeyrandNpc FindCloseCharacter(Querier querier, VeyrandRandomEvent randomEvent, VeyrandNpc playerNpc, VeyrandNpc existingNpc, out bool isFromPool)
    {
        var characters = VeyrandCharacterEngine.Instance;
        isFromPool = false;
        if (querier.RequiresAdvisor)
        {
            return playerNpc.GetAdvisorsCouncil()?.GetAdvisorForType(querier.RequiredAdvisorType);
        }

        if (querier.RequiresLover)
        {
            return playerNpc.GetWeddedSpouse();
        }

        if (querier.RequiresPotentialMistress)
        {
            return FindPotentialMistress(playerNpc);
        }

        if (querier.RequiresActualMistress)
        {
            return VeyrandLoveEngine.Instance.GetMistressNpc(playerNpc);
        }

        if (querier.RequiresTargetToBeChildOfAge)
        {
            return characters.GetListNpcChildren(playerNpc)
                .FindAll(child => child.IsOfAge
                    && (!querier.RequiresTargetChildToBePotentialRuler || (child.CanRule() && child.CurrentKingdomId == playerNpc.CurrentKingdomId)))
                .Sample();
        }

        if (querier.RequiresTargetToBeParent)
        {
            return FindParent(playerNpc);
        }

        if (querier.RequiresTargetToBeSibling)
        {
            return characters.GetSiblingsOfNpc(playerNpc).FindAll(sibling => !sibling.IsDead && sibling.IsOfAge).Sample();
        }

        if (randomEvent != null && FindByConditions(randomEvent, playerNpc, out var fromConditions))
        {
            return fromConditions;
        }

        isFromPool = true;
        return FindInPool(querier, playerNpc, existingNpc);
    }

    private VeyrandNpc FindParent(VeyrandNpc playerNpc)
    {
        if (string.IsNullOrEmpty(playerNpc.MotherId))
        {
            return null;
        }

        return GetNpcById(playerNpc.MotherId) is { IsDead: false } mother
            ? mother
            : GetNpcById(playerNpc.FatherId) is { IsDead: false } father ? father : null;
    }

    private static VeyrandNpc FindPotentialMistress(VeyrandNpc playerNpc) => VeyrandCharacterEngine.Instance
        .GetNpcsOfAgeInKingdom(playerNpc.CurrentKingdomId)
        .Where(npc => playerNpc.CanLove(npc)
            && npc.IsFemale() != playerNpc.IsFemale()
            && npc.Age <= MISTRESS_MAX_AGE
            && npc.Id != playerNpc.SpouseId
            && npc.Name != playerNpc.Name)
        .Take(MISTRESS_CANDIDATES)
        .Select(npc => (Npc: npc, Level: GetRelationshipLevel(playerNpc, npc) ?? 0))
        .Where(pair => pair.Level > 0)
        .OrderByDescending(pair => pair.Level)
        .FirstOrDefault().Npc;

    /// <summary>An event about a child, a knight, a rival or a hunt is about that character. False when the event is about none of them.</summary>
    private bool FindByConditions(VeyrandRandomEvent randomEvent, VeyrandNpc playerNpc, out VeyrandNpc found)
    {
        var types = randomEvent.ListConditions.ConvertAll(condition => condition.Type);
        var characters = VeyrandCharacterEngine.Instance;
        found = null;
        if (types.Contains(VeyrandTriggerEvent.ConditionType.HasYoungChild))
        {
            found = characters.GetListNpcChildren(playerNpc).FindAll(child => child.Age is >= 3 and <= 10).Sample();
        }
        else if (types.Contains(VeyrandTriggerEvent.ConditionType.HasChild))
        {
            found = characters.GetListNpcChildren(playerNpc).Sample();
        }
        else if (types.Contains(VeyrandTriggerEvent.ConditionType.HasTournamentKnight))
        {
            found = VeyrandTournamentEngine.Instance.GetPlayerKnight();
        }
        else if (types.Contains(VeyrandTriggerEvent.ConditionType.HasRival))
        {
            found = GetNpcById(VeyrandRivalryEngine.Instance.GetRivalId(playerNpc));
        }
        else if (types.Contains(VeyrandTriggerEvent.ConditionType.IsHunting))
        {
            found = GetNpcById(VeyrandHuntEngine.Instance.GetCurrentHunt(playerNpc)?.LovelyCompanyNpcId);
        }
        else
        {
            return false;
        }

        return true;
    }

    private static VeyrandNpc FindInPool(Querier querier, VeyrandNpc playerNpc, VeyrandNpc existingNpc)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var pool = querier.RequiresAnybodyInKingdom
            ? characters.GetNpcsOfAgeInKingdom(playerNpc.CurrentKingdomId)
            : characters.GetListDirectSubjectsOfAge(playerNpc);
        var advisors = querier.RequiresNonAdvisor ? playerNpc.GetAdvisorsCouncil()?.GetListAdvisorsId() ?? [] : [];

        // A spouse is asked for by name, and no guest, debtor or neighbour. Nor are close kin, as long as there is somebody else.
        var spouse = playerNpc.GetWeddedSpouse();
        pool = pool.FindAll(npc => npc != playerNpc && npc != spouse && npc != existingNpc && !advisors.Contains(npc.Id) && IsWanted(querier, playerNpc, npc));

        // Nobody calls on the one against whom he is leading an army.
        pool = pool.FindAll(npc => !npc.IsInWar || !VeyrandZizedEngine.Instance.AreNpcsAtWarAgainstEachOther(playerNpc, npc));
        var strangers = pool.FindAll(npc => !npc.IsCloseKinOf(playerNpc));
        pool = strangers.Count > 0 ? strangers : pool;
        var ruling = pool.FindAll(npc => npc.HasAnyRulingTitle());
        return (ruling.Count > 0 ? ruling : pool).Sample();
    }

    private static bool IsWanted(Querier querier, VeyrandNpc playerNpc, VeyrandNpc npc)
    {
        if ((querier.RequiresCanRule && !npc.CanRule())
            || (querier.RequiresCountTitle && npc.GetHighestJob() is not { Type: JobType.Count, IsRuling: true })
            || (querier.RequiresCulture && npc.CharacterCulture != querier.RequiredCulture)
            || (querier.RequiresNoParent && !(string.IsNullOrEmpty(npc.FatherId) && string.IsNullOrEmpty(npc.MotherId)))
            || (querier.ShouldFilterOutPrisoners && VeyrandPrisonEngine.Instance.IsNpcImprisoned(npc, true)))
        {
            return false;
        }

        if (querier.RequiresSameReligion || querier.RequiresDifferentReligion)
        {
            if (!npc.HasReligion || npc.CurrentReligionId == playerNpc.CurrentReligionId != querier.RequiresSameReligion)
            {
                return false;
            }
        }

        if (!querier.RequiresBadRelationshipWithTarget && !querier.RequiresGoodRelationshipWithTarget)
        {
            return true;
        }

        var level = GetRelationshipLevel(playerNpc, npc);
        return querier.RequiresBadRelationshipWithTarget ? level <= BAD_RELATIONSHIP : level >= GOOD_RELATIONSHIP;
    }
}
