/*
 * Keeps the council's seats valid and plays out what follows when they change. OnDayPassed drives
 * the regular work: the weekly check, the economy advisor's turn, a subject's request for a seat
 * and the wait between missions. CheckAdvisorIntegrity is the one test of who may stay, shared by
 * the weekly check and the check after a wedding. SetNewAdvisor asks GetReplacementRefusal before
 * it changes anything, then fills the seat and spreads the reactions. Seats are addressed by the
 * number of their AdvisorType, which is also their index in the list of ids.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandAdvisorsCouncil
{
    /// <summary>
    /// Negative because it is passed on as a change of relationship.
    /// </summary>
    private const int HereticAdvisorPenalty = -15;
    private const int MaxCandidatesForSeat = 30;

    /// <summary>Below this a spymaster knows too much to be sent home.</summary>
    private const int SpymasterHate = -59;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    public void OnDayPassed(VeyrandNpc playerNpc, int currentDay)
    {
        if (currentDay % 7 == 0)
        {
            // Lost advisors leave before the economy advisor is looked up, so one who has died or
            // gone abroad does no more work.
            CheckIntegrity(playerNpc);
            var economyAdvisor = GetAdvisorForType(AdvisorType.Economy);
            // 28 is a multiple of 7, so this test inside the weekly one misses no turn: the
            // advisor works on every fourth check.
            if (currentDay % 28 == 0 && economyAdvisor != null)
            {
                VeyrandEconomicEngine.Instance.HandleEconomicAdvisor(playerNpc, economyAdvisor, currentDay);
            }
        }

        if (currentDay % 359 == 0)
        {
            SubjectAsksForAdvisorJob(playerNpc);
        }

        // The event comes on the day the counter goes from 1 to 0, and once only, since a counter
        // at 0 is left alone. A cooldown of 3 raises it on the third day.
        if (CooldownDayBeforeNextMissionAvailable > 0)
        {
            CooldownDayBeforeNextMissionAvailable--;
            if (CooldownDayBeforeNextMissionAvailable == 0)
            {
                Raise(VeyrandTriggerEvent.TriggerEvent.AdvisorMissionAvailable, [], 0);
            }
        }
    }

    /// <summary>Empties the seats of advisors who died, left the kingdom, sit in a cell or, as royal captain, rose too high.</summary>
    public void CheckIntegrity(VeyrandNpc king) => TellOfLost([.. VacateLostSeats(king)]);

    /// <summary>A wedding may make a lord of the captain, or take a councillor abroad. True when a seat is empty now.</summary>
    public bool VacateAfterWedding(VeyrandNpc npc, VeyrandNpc king)
    {
        // The index is the seat itself, and -1 means that the npc has none. That is how the
        // captain's stricter rule is chosen.
        var seat = GetListAdvisorsId().IndexOf(npc.Id);
        if (seat < 0 || CheckAdvisorIntegrity(npc.Id, king, seat == (int)AdvisorType.RoyalCaptain))
        {
            return false;
        }

        RemoveAdvisorWithId(npc.Id);
        return true;
    }

    /// <summary>The king knows whom he has locked up himself.</summary>
    public void OnNpcImprisoned(VeyrandNpc npc, bool isKnown)
    {
        // The weekly check would find the prisoner too, but here the seat is empty at once, and
        // the king is told only if he doesn't know yet.
        if (GetListAdvisorsId().Contains(npc.Id))
        {
            RemoveAdvisorWithId(npc.Id);
            TellOfLost(isKnown ? [] : [npc]);
        }
    }

    /// <summary>Whoever has died was told of on that day.</summary>
    private static void TellOfLost(List<VeyrandNpc> advisors)
    {
        // The pattern also drops null, so an advisor who can't be found any more is passed over in
        // silence.
        var names = advisors.Where(advisor => advisor is { IsDead: false }).Select(advisor => advisor.GetDisplayName()).ToList();
        if (names.Count > 0)
        {
            ToastService.Instance.Toast(TranslationService.Instance.GetString("advisors_left", string.Join(", ", names)));
        }
    }

    /// <summary>
    /// Runs lazily: a seat is emptied only when the caller asks for the next advisor.
    /// CheckIntegrity therefore spreads the result into a list, which goes through all seats before
    /// the message is shown.
    /// </summary>
    private IEnumerable<VeyrandNpc> VacateLostSeats(VeyrandNpc king)
    {
        var ids = GetListAdvisorsId();
        for (var seat = 0; seat < ids.Count; seat++)
        {
            // Empty seats are skipped first; otherwise the check would find nobody and count them
            // as lost.
            if (!string.IsNullOrEmpty(ids[seat]) && !CheckAdvisorIntegrity(ids[seat], king, seat == (int)AdvisorType.RoyalCaptain))
            {
                RemoveAdvisor((AdvisorType)seat);
                yield return Characters.GetNpcById(ids[seat]);
            }
        }
    }

    public bool CheckAdvisorIntegrity(string id, VeyrandNpc ruler, bool mustBeCourtier)
    {
        var advisor = Characters.GetNpcById(id);
        // An unknown id fails here, since null doesn't match the pattern. An advisor without a job
        // passes the captain's rule, because comparing null with > gives false.
        return advisor is { IsFree: true }
            && advisor.CurrentKingdomId == ruler.CurrentKingdomId
            && !(mustBeCourtier && advisor.GetHighestJob()?.Type > VeyrandNpcJob.JobType.Courtisan);
    }

    /// <summary>Whether the one who has the seat can be replaced. An empty seat is free.</summary>
    public AdvisorRefusal GetReplacementRefusal(VeyrandKingdom kingdom, VeyrandNpc king, AdvisorType type) => GetAdvisorForType(type) is not { } advisor
        ? AdvisorRefusal.None
        : type == AdvisorType.Intrigue && Characters.GetRelationshipBetweenNpcs(king, advisor, false)?.RelationshipLevel < SpymasterHate
        ? AdvisorRefusal.KnowsTooMuch
        : kingdom.KingdomLawReplacementAdvisor == VeyrandKingdom.LawGenericChoices.Forbidden ? AdvisorRefusal.Law
        : AdvisorRefusal.None;

    /// <summary>
    /// Puts the character in the seat, with the joy, envy and scandal that follow; without one the seat is emptied.
    /// False when the one who sits there can't be replaced.
    /// </summary>
    public bool SetNewAdvisor(VeyrandKingdom kingdom, VeyrandNpc playerNpc, VeyrandNpc newAdvisor, AdvisorType type)
    {
        // Must be read before the seat is filled, or the one who is replaced would be lost.
        var oldAdvisor = GetAdvisorForType(type);
        // Emptying a seat, filling an empty one or naming the same advisor again replaces nobody,
        // so no refusal is asked for and nobody is hurt.
        if (newAdvisor != null && oldAdvisor != null && oldAdvisor.Id != newAdvisor.Id)
        {
            // Comes before the first change, so a refusal leaves seat and relationships as they
            // were.
            if (GetReplacementRefusal(kingdom, playerNpc, type) != AdvisorRefusal.None)
            {
                return false;
            }

            ChangeRelationship(oldAdvisor, playerNpc, ADVISOR_FIRED_REL_PENALTY, false, "generic");
            // The dismissed advisor makes trouble when the roll is 19 or less; he is the {TARGET},
            // his successor the {TARGET2}.
            if (RandomExtension.RollD100() <= 19)
            {
                Raise(VeyrandTriggerEvent.TriggerEvent.AdvisorReplacedAndNotHappy, new() { ["{TARGET2}"] = newAdvisor, ["{TARGET}"] = oldAdvisor }, 10);
            }
        }

        SetNewAdvisor(newAdvisor?.Id, type);
        if (newAdvisor == null)
        {
            return true;
        }

        ChangeRelationship(newAdvisor, playerNpc, ADVISOR_PICKED_REL_BONUS, true, "generic");
        // Faith is no matter for the captain, and the religious advisor is the one who would
        // object, so both skip this part.
        if (type is not (AdvisorType.Religious or AdvisorType.RoyalCaptain))
        {
            if (IsHeretic(kingdom, playerNpc, newAdvisor))
            {
                OnHereticAdvisorChosen(kingdom, newAdvisor);
            }

            if (type == AdvisorType.Military && newAdvisor.AttributeWar > 4)
            {
                VeyrandGameEngine.Instance.UnlockAchievement("3C73DCD");
            }
        }

        if (newAdvisor.IsFamousCharacter)
        {
            VeyrandGameEngine.Instance.UnlockAchievement("38F6B60");
        }

        // The new advisor already sits in her seat and is counted, so this takes five women on the
        // council.
        if (newAdvisor.IsFemale() && GetListAdvisorsNpcs().Count(advisor => advisor.IsFemale()) > 4)
        {
            VeyrandGameEngine.Instance.UnlockAchievement("BEBEAB7");
        }

        ChallengesEngine.GetInstance().OnPledgeTaskFinished(playerNpc, newAdvisor.Id, ChallengeModel.PledgeSubType.AdvisorNamed);
        return true;
    }

    /// <summary>The lords of the kingdom's faith resent an advisor who does not share it.</summary>
    public void OnHereticAdvisorChosen(VeyrandKingdom kingdom, VeyrandNpc newAdvisor)
    {
        // The new advisor may be a duke himself and must not resent his own choice.
        var faithfulDukes = Characters.GetListDukesInKingdom(kingdom.Id, false)
            .FindAll(duke => duke.Id != newAdvisor.Id && duke.CurrentReligionId == kingdom.MainReligionId);
        foreach (var duke in faithfulDukes)
        {
            ChangeRelationship(duke, newAdvisor, HereticAdvisorPenalty, true, "advisor_heretic");
        }

        // The religious advisor speaks against the choice and takes it worse than the others. If
        // that seat is empty or held by the new advisor, a free duke of the kingdom's faith speaks
        // instead; he has had his penalty above and gets no second one.
        var opponent = GetAdvisorForType(AdvisorType.Religious);
        if (opponent != null && opponent.Id != newAdvisor.Id)
        {
            ChangeRelationship(opponent, newAdvisor, ADVISOR_FIRED_REL_PENALTY, true, "advisor_heretic");
        }
        else
        {
            opponent = faithfulDukes.FindAll(duke => duke.IsFree).Sample();
        }

        // With neither a religious advisor nor a free faithful duke there is nobody to object, and
        // the event is left out.
        if (opponent != null)
        {
            Raise(VeyrandTriggerEvent.TriggerEvent.AdvisorNamedWithDifferentReligion, new() { ["{TARGET2}"] = opponent, ["{TARGET}"] = newAdvisor }, 5);
        }
    }

    /// <summary>Now and then someone more able than the seated advisor asks for the seat.</summary>
    public void SubjectAsksForAdvisorJob(VeyrandNpc playerNpc)
    {
        var type = (AdvisorType)RandomExtension.NextInt((int)AdvisorType.Economy, (int)AdvisorType.RoyalCaptain);
        // The religious seat is treated like an empty one, so nobody asks for it this way.
        var seated = type == AdvisorType.Religious ? null : GetAdvisorForType(type);
        if (seated == null)
        {
            return;
        }

        // The limit comes before the filter, so the first 30 in list order are looked at and fewer
        // may remain. This bounds the work, but a more able npc further down is not seen.
        var candidate = Characters.GetNpcsOfAgeInKingdom(playerNpc.CurrentKingdomId)
            .Take(MaxCandidatesForSeat)
            .Where(npc => npc.Id != playerNpc.Id && npc.IsFree)
            .OrderByDescending(npc => GetNpcAdvisorBonus(npc, type))
            .FirstOrDefault();
        // A candidate just as able as the seated advisor may ask, since only a lower bonus is
        // turned away. If the best one already has a seat the request is dropped, and the second
        // best is not tried.
        if (candidate == null
            || candidate.Id == seated.Id
            || GetNpcAdvisorBonus(candidate, type) < GetNpcAdvisorBonus(seated, type)
            || GetListAdvisorsId().Contains(candidate.Id))
        {
            return;
        }

        Raise(VeyrandTriggerEvent.TriggerEvent.AdvisorCandidateWantsToBeAdvisor, new() { ["{TARGET2}"] = seated, ["{TARGET}"] = candidate }, 0);
    }

    /// <summary>
    /// All four must hold: sharing the faith of either the player or the kingdom is enough to be
    /// accepted, and without a religion on either side there is no heresy.
    /// </summary>
    private static bool IsHeretic(VeyrandKingdom kingdom, VeyrandNpc playerNpc, VeyrandNpc advisor) =>
        kingdom.HasReligion()
        && advisor.HasReligion
        && advisor.CurrentReligionId != playerNpc.CurrentReligionId
        && advisor.CurrentReligionId != kingdom.MainReligionId;

    private static void ChangeRelationship(VeyrandNpc npc, VeyrandNpc other, int change, bool shouldResetCooldown, string source) =>
        Characters.ChangeRelationshipBetweenNpcs(
            npc, other, true, change, shouldResetCooldown, source, VeyrandNpcRelationship.RelationshipChangeReason.Advisors);

    private static void Raise(VeyrandTriggerEvent.TriggerEvent type, Dictionary<string, object> parameters, int delay) =>
        VeyrandGameEngine.Instance.TriggerEvent(type, parameters, delay);
}
