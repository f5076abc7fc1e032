/*
 * Finds the characters an event needs, as described by a querier. GetTargetFromRandomEvents picks
 * the querier for the first or second target and passes it to GetTargetFromQuerier, where
 * ListCandidates gathers the possible characters, one is drawn, and PassesLastTests accepts or
 * refuses that one. HasTargets uses the same listing and tests on all candidates without a draw,
 * to learn whether an event can be told. The isFromPool flag ties listing and testing together:
 * ListPool has already filtered by relationship through IsWanted, so the last tests check only age
 * and attributes for its members. The first target must be known before the second is sought.
 */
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
    /// <summary>
    /// Both relationship limits are inclusive: -10 is already bad and 10 already good, while
    /// anything from -9 to 9 is neither.
    /// </summary>
    private const int BAD_RELATIONSHIP = -10;
    private const int GOOD_RELATIONSHIP = 10;
    private const int MISTRESS_MAX_AGE = 44;
    /// <summary>
    /// The cut comes before relationships are looked up, which bounds the number of lookups. The
    /// result is therefore the best liked among the first 15 who fit, not among the whole realm,
    /// and nobody at level 0 or below is taken.
    /// </summary>
    private const int MISTRESS_CANDIDATES = 15;
    /// <summary>
    /// Low means 1 or less and high means 3 or more, so a character with 2 meets neither demand.
    /// </summary>
    private const int LOW_ATTRIBUTE = 1;
    private const int HIGH_ATTRIBUTE = 3;

    public VeyrandNpc GetTargetFromRandomEvents(
        VeyrandRandomEvent randomEvent,
        VeyrandWorld world,
        VeyrandNpc playerNpc,
        Dictionary<string, object> parameters,
        VeyrandNpc existingNpc)
    {
        // An existing character means that the first target is settled, so the second querier of
        // the event applies.
        var isSecondNpc = existingNpc != null;
        return GetTargetFromQuerier(randomEvent.GetQuerier(isSecondNpc), randomEvent, world, playerNpc, parameters, existingNpc, isSecondNpc);
    }

    /// <summary>
    /// Returns null when nobody fits, and may write the target kingdom into parameters as a side
    /// effect. Without a random event, no event conditions narrow the search and the querier alone
    /// decides.
    /// </summary>
    public VeyrandNpc GetTargetFromQuerier(
        Querier querier,
        VeyrandRandomEvent optionalRandomEvent,
        VeyrandWorld world,
        VeyrandNpc playerNpc,
        Dictionary<string, object> parameters,
        VeyrandNpc existingNpc,
        bool isSecondNpc)
    {
        var candidates = ListCandidates(querier, optionalRandomEvent, world, playerNpc, existingNpc, isSecondNpc, out var isFromPool);
        if (querier.RequiresTargetToBeForeignLord && candidates.Count > 0)
        {
            // First the realm, then one of its dukes: a large one doesn't send more of them.
            candidates = [.. candidates.GroupBy(duke => duke.CurrentKingdomId).Sample()];
            // The candidates left all share one kingdom, so the first can stand for them. It is
            // stored before the duke is drawn and tested, and so remains in parameters even if the
            // result is null.
            parameters[VeyrandTriggerEvent.CONST_KEY_TARGET_KINGDOM] = world.GetKingdomById(candidates[0].CurrentKingdomId);
        }

        // There is one draw and no second try: when the drawn candidate fails the last tests the
        // result is null, even if another would have passed.
        return candidates.Sample() is { } candidate && PassesLastTests(querier, playerNpc, candidate, isFromPool) ? candidate : null;
    }

    /// <summary>The lord of whom stories tell: neither the player's spouse nor anybody against whom he fights. A consort's is the next one up.</summary>
    internal static VeyrandNpc FindLiege(VeyrandNpc npc, bool mustBeKing = false)
    {
        var spouse = npc.GetWeddedSpouse();
        var lord = mustBeKing ? Characters.GetKingdomKing(npc.CurrentKingdomId) : Characters.GetNpcOverlord(npc);
        // If a countess has her husband as overlord, this step takes the overlord of her husband
        // instead.
        lord = lord != null && lord == spouse ? Characters.GetNpcOverlord(spouse) : lord;
        // Null covers a king who is found as his own lord, a lord who is still the spouse after
        // the step up, and an enemy in war. Callers must be ready for it.
        return lord == npc || lord == spouse || IsEnemy(npc, lord) ? null : lord;
    }

    /// <summary>Whom the player dines with and asks for money. With nobody else above him that is still his spouse, or the lord whom he fights.</summary>
    private static VeyrandNpc FindLord(VeyrandNpc npc) => FindLiege(npc) ?? Characters.GetNpcOverlord(npc);

    /// <summary>Whether there is anybody of whom the story could tell. One that is drawn in vain costs the player the whole evening.</summary>
    private bool HasTargets(VeyrandRandomEvent record, VeyrandWorld world, VeyrandNpc playerNpc)
    {
        // With null this lists the first targets; with a character it lists the second targets
        // that go with him. Every candidate is tested here, since no draw follows.
        List<VeyrandNpc> ListTargets(VeyrandNpc first)
        {
            var querier = record.GetQuerier(first != null);
            return ListCandidates(querier, record, world, playerNpc, first, first != null, out var isFromPool)
                .FindAll(candidate => PassesLastTests(querier, playerNpc, candidate, isFromPool));
        }

        // One first target is enough, provided that a second can be found for him when the event
        // needs two. An event without a target passes before anything is listed.
        return !record.RequiresATarget || ListTargets(null).Exists(first => !record.RequiresASecondTarget || ListTargets(first).Count > 0);
    }

    /// <summary>Everybody among whom a character is drawn. Not all of them pass the last tests.</summary>
    private List<VeyrandNpc> ListCandidates(
        Querier querier,
        VeyrandRandomEvent optionalRandomEvent,
        VeyrandWorld world,
        VeyrandNpc playerNpc,
        VeyrandNpc existingNpc,
        bool isSecondNpc,
        out bool isFromPool)
    {
        // The branches below are a ranking: the first demand that is set decides, and later ones
        // are not combined with it. Only the subject branch can turn this flag to true.
        isFromPool = false;
        if (!string.IsNullOrEmpty(querier.RequestedSpecificNpdId))
        {
            return ListOf(GetNpcById(querier.RequestedSpecificNpdId));
        }

        if (querier.RequiresTargetToBeSubject)
        {
            // The conditions of an event describe its first target. A second one is sought without
            // them, or the same child or rival would be listed again.
            return ListCloseCharacters(querier, isSecondNpc ? null : optionalRandomEvent, playerNpc, existingNpc, out isFromPool);
        }

        if (querier.RequiresTargetToBeForeignLord)
        {
            return ListForeignLords(querier, world, playerNpc);
        }

        // A player without a RulerId skips this branch and reaches the last line, which gives an
        // empty list unless the spouse of the first target is wanted.
        if (querier.RequiresTargetToBeRuler && !string.IsNullOrEmpty(playerNpc.RulerId))
        {
            return ListOf(FindLiege(playerNpc, querier.RequiresTargetToBeOurKing));
        }

        return ListOf(querier.RequiresSpouseOfFirstTargetNpc ? existingNpc?.GetWeddedSpouse() : null);
    }

    /// <summary>
    /// Turns a lookup that found nobody into an empty list, so that callers need no null check
    /// before counting or drawing.
    /// </summary>
    private static List<VeyrandNpc> ListOf(VeyrandNpc npc) => npc == null ? [] : [npc];

    /// <summary>
    /// Age and attributes are checked for everybody. Freedom and relationship are checked only for
    /// those who were not taken from the pool.
    /// </summary>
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

        // IsWanted has already compared the relationship of pool members. Whether prisoners belong
        // in the pool is left to ShouldFilterOutPrisoners, so testing IsFree here would overrule
        // that choice.
        if (isFromPool)
        {
            return true;
        }

        // A wife, a brother or a rival is met at home, on the road or at a feast.
        if (!candidate.IsFree)
        {
            return false;
        }

        // No known relationship counts as 0, which is neither bad nor good. If the querier asks
        // for both, bad takes precedence.
        var level = GetRelationshipLevel(playerNpc, candidate) ?? 0;
        return querier.RequiresBadRelationshipWithTarget
            ? level <= BAD_RELATIONSHIP
            : !querier.RequiresGoodRelationshipWithTarget || level >= GOOD_RELATIONSHIP;
    }

    /// <summary>
    /// Null means that no relationship is on record, which is not the same as a level of 0; each
    /// caller decides how to treat it.
    /// </summary>
    private static int? GetRelationshipLevel(VeyrandNpc playerNpc, VeyrandNpc npc) =>
        VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(playerNpc, npc, false)?.RelationshipLevel;

    /// <summary>
    /// Accepts null, which is nobody's enemy. The war engine is asked only about a character who is
    /// in some war at all.
    /// </summary>
    private static bool IsEnemy(VeyrandNpc playerNpc, VeyrandNpc npc) =>
        npc is { IsInWar: true } && VeyrandZizedEngine.Instance.AreNpcsAtWarAgainstEachOther(playerNpc, npc);

    /// <summary>Whether somebody lives in the player's realm, and not on land that is his own or his spouse's.</summary>
    private static bool IsLandlessHere(VeyrandNpc playerNpc, VeyrandNpc npc) => npc.IsLandless() && npc.CurrentKingdomId == playerNpc.CurrentKingdomId;

    private static List<VeyrandNpc> ListForeignLords(Querier querier, VeyrandWorld world, VeyrandNpc playerNpc)
    {
        var kingdoms = querier.RequiresTargetToBeNeighbour
            ? VeyrandGameEngine.Instance.GetListNeighborCountries(playerNpc.CurrentKingdomId) ?? []
            : world.GetListCurrentKingdoms();
        // The player's own kingdom is taken out in both cases, since the list of current kingdoms
        // is not limited to foreign ones.
        return [.. kingdoms.Where(kingdom => kingdom.Id != playerNpc.CurrentKingdomId)
            .SelectMany(kingdom => Characters.GetListDukesInKingdom(kingdom.Id, false))];
    }

    /// <summary>Somebody of the player's family, court or realm.</summary>
    private List<VeyrandNpc> ListCloseCharacters(
        Querier querier, VeyrandRandomEvent randomEvent, VeyrandNpc playerNpc, VeyrandNpc existingNpc, out bool isFromPool)
    {
        // As in ListCandidates, the first demand that is set decides. Each early return leaves the
        // flag false, so these characters still face the tests of freedom and relationship.
        isFromPool = false;
        if (querier.RequiresAdvisor)
        {
            return ListOf(playerNpc.GetAdvisorsCouncil()?.GetAdvisorForType(querier.RequiredAdvisorType));
        }

        if (querier.RequiresLover)
        {
            return ListOf(playerNpc.GetWeddedSpouse());
        }

        if (querier.RequiresPotentialMistress)
        {
            return ListOf(FindPotentialMistress(playerNpc));
        }

        if (querier.RequiresActualMistress)
        {
            return ListOf(VeyrandLoveEngine.Instance.GetMistressNpc(playerNpc));
        }

        if (querier.RequiresTargetToBeChildOfAge)
        {
            // Being of age is required here whatever else the querier says. A potential ruler must
            // also live in the player's kingdom, so a child married abroad drops out.
            return Characters.GetListNpcChildren(playerNpc).FindAll(child => child.IsOfAge
                && (!querier.RequiresTargetChildToBePotentialRuler || (child.CanRule() && child.CurrentKingdomId == playerNpc.CurrentKingdomId))
                && (!querier.RequiresTargetWithoutLand || IsLandlessHere(playerNpc, child)));
        }

        if (querier.RequiresTargetToBeParent)
        {
            return ListOf(FindParent(playerNpc));
        }

        if (querier.RequiresTargetToBeSibling)
        {
            return Characters.GetSiblingsOfNpc(playerNpc).FindAll(sibling =>
                !sibling.IsDead && sibling.IsOfAge && (!querier.RequiresTargetWithoutLand || IsLandlessHere(playerNpc, sibling)));
        }

        // An empty list differs from null here. Empty means that the event is about, say, a rival
        // and there is none, so the search ends; null means that the event names no such
        // character, and the pool is used.
        if (randomEvent != null && ListByConditions(randomEvent, playerNpc) is { } fromConditions)
        {
            return fromConditions;
        }

        isFromPool = true;
        return ListPool(querier, playerNpc, existingNpc);
    }

    private VeyrandNpc FindParent(VeyrandNpc playerNpc)
    {
        if (string.IsNullOrEmpty(playerNpc.MotherId))
        {
            return null;
        }

        // A living mother comes first, and the father is looked up only when she is dead or not
        // found.
        return GetNpcById(playerNpc.MotherId) is { IsDead: false } mother
            ? mother
            : GetNpcById(playerNpc.FatherId) is { IsDead: false } father ? father : null;
    }

    /// <summary>Nobody seats the player's own lord at the far end of the table, between two uncles.</summary>
    private static VeyrandNpc FindPotentialMistress(VeyrandNpc playerNpc) => VeyrandCharacterEngine.Instance
        .GetNpcsOfAgeInKingdom(playerNpc.CurrentKingdomId)
        .Where(npc => playerNpc.CanLove(npc)
            && npc.IsFemale() != playerNpc.IsFemale()
            && npc.Age <= MISTRESS_MAX_AGE
            && npc.Id != playerNpc.SpouseId
            && npc.Id != playerNpc.RulerId
            && npc.Name != playerNpc.Name)
        .Take(MISTRESS_CANDIDATES)
        .Select(npc => (Npc: npc, Level: GetRelationshipLevel(playerNpc, npc) ?? 0))
        .Where(pair => pair.Level > 0)
        .OrderByDescending(pair => pair.Level)
        .FirstOrDefault().Npc;

    /// <summary>An event about a child, a knight, a rival or a hunt is about that character. Null when the event is about none of them.</summary>
    private List<VeyrandNpc> ListByConditions(VeyrandRandomEvent randomEvent, VeyrandNpc playerNpc)
    {
        // The order of the checks matters when an event has several conditions: HasYoungChild must
        // come before HasChild, or its age limits would be lost.
        var types = randomEvent.ListConditions.ConvertAll(condition => condition.Type);
        if (types.Contains(VeyrandTriggerEvent.ConditionType.HasYoungChild))
        {
            // Both ends count: children of 3 and of 10 are included, those of 2 and 11 are not.
            return Characters.GetListNpcChildren(playerNpc).FindAll(child => child.Age is >= 3 and <= 10);
        }

        if (types.Contains(VeyrandTriggerEvent.ConditionType.HasChild))
        {
            return Characters.GetListNpcChildren(playerNpc);
        }

        if (types.Contains(VeyrandTriggerEvent.ConditionType.HasTournamentKnight))
        {
            return ListOf(VeyrandTournamentEngine.Instance.GetPlayerKnight());
        }

        if (types.Contains(VeyrandTriggerEvent.ConditionType.HasRival))
        {
            return ListOf(GetNpcById(VeyrandRivalryEngine.Instance.GetRivalId(playerNpc)));
        }

        // A hunt without company gives an empty list, not null, so no stranger from the pool takes
        // the companion's place.
        return types.Contains(VeyrandTriggerEvent.ConditionType.IsHunting)
            ? ListOf(GetNpcById(VeyrandHuntEngine.Instance.GetCurrentHunt(playerNpc)?.LovelyCompanyNpcId))
            : null;
    }

    /// <summary>
    /// Hard demands remove characters for good; the two preferences at the end apply only while
    /// they leave somebody.
    /// </summary>
    private static List<VeyrandNpc> ListPool(Querier querier, VeyrandNpc playerNpc, VeyrandNpc existingNpc)
    {
        var pool = querier.RequiresAnybodyInKingdom
            ? Characters.GetNpcsOfAgeInKingdom(playerNpc.CurrentKingdomId)
            : Characters.GetListDirectSubjectsOfAge(playerNpc);
        // A player without a council has no advisors to leave out, so the list is empty and the
        // filter below still works.
        var advisors = querier.RequiresNonAdvisor ? playerNpc.GetAdvisorsCouncil()?.GetListAdvisorsId() ?? [] : [];

        // A spouse is asked for by name, and no guest, debtor or neighbour. Nor are close kin, as long as there is somebody else.
        var spouse = playerNpc.GetWeddedSpouse();
        // Leaving out existingNpc keeps one character from filling both roles. For a first target
        // it is null and excludes nobody.
        pool = pool.FindAll(npc => npc != playerNpc && npc != spouse && npc != existingNpc && !advisors.Contains(npc.Id) && IsWanted(querier, playerNpc, npc));

        // Nobody calls on the one against whom he is leading an army.
        pool = pool.FindAll(npc => !IsEnemy(playerNpc, npc));
        // Kinship is weighed before titles, so a landless stranger is preferred to a ruling
        // cousin; swapping the two steps would reverse that.
        var strangers = pool.FindAll(npc => !npc.IsCloseKinOf(playerNpc));
        pool = strangers.Count > 0 ? strangers : pool;
        var ruling = pool.FindAll(npc => npc.HasAnyRulingTitle());
        // Somebody without a title is drawn only when nobody left in the pool rules anything.
        return ruling.Count > 0 ? ruling : pool;
    }

    private static bool IsWanted(Querier querier, VeyrandNpc playerNpc, VeyrandNpc npc)
    {
        // The count's title must be the highest one and a ruling one, so a duke who also holds a
        // county is refused. RequiresNoParent demands that both parent ids are empty.
        if ((querier.RequiresCanRule && !npc.CanRule())
            || (querier.RequiresTargetWithoutLand && !IsLandlessHere(playerNpc, npc))
            || (querier.RequiresCountTitle && npc.GetHighestJob() is not { Type: JobType.Count, IsRuling: true })
            || (querier.RequiresCulture && npc.CharacterCulture != querier.RequiredCulture)
            || (querier.RequiresNoParent && !(string.IsNullOrEmpty(npc.FatherId) && string.IsNullOrEmpty(npc.MotherId)))
            || (querier.ShouldFilterOutPrisoners && VeyrandPrisonEngine.Instance.IsNpcImprisoned(npc, true)))
        {
            return false;
        }

        if (querier.RequiresSameReligion || querier.RequiresDifferentReligion)
        {
            // The first comparison yields whether the faiths match, and the second compares that
            // with the wish. If a different faith is wanted, a match gives true != false and the
            // character is refused. Somebody without a religion fails either wish.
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
        // The level may be null, and a comparison with null is false, so somebody without a
        // recorded relationship is neither a friend nor a foe.
        return querier.RequiresBadRelationshipWithTarget ? level <= BAD_RELATIONSHIP : level >= GOOD_RELATIONSHIP;
    }
}
