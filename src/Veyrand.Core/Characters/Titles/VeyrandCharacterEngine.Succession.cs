using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    /// <summary>
    /// The one order of heirs, for the family tree and for the death itself: who takes this character's place, as far as blood and marriage decide it.
    /// Null when nobody does.
    /// </summary>
    /// <param name="without">A child who would be gone.</param>
    public VeyrandNpc GetExpectedHeir(VeyrandNpc npc, VeyrandNpc without = null)
    {
        var children = GetListNpcChildren(npc).FindAll(child => child != without);
        return FindHeirAmongChildren(npc, children)
            ?? (npc.GetListRulingJobs().Count > 0 ? FindHusbandOfDaughter(npc, children) ?? GetClosestFamilyMemberForInheritance(npc) : null);
    }

    /// <summary>The first brother who can inherit, else the eldest nephew of the first brother who left one.</summary>
    public VeyrandNpc GetClosestFamilyMemberForInheritance(VeyrandNpc npc)
    {
        var siblings = GetSiblingsOfNpc(npc);
        var sibling = siblings.Find(candidate => IsEligibleHeir(candidate, npc));
        if (sibling != null)
        {
            return sibling;
        }

        foreach (var parent in siblings)
        {
            var nephew = GetEldest(listNpcs.FindAll(candidate =>
                !string.IsNullOrEmpty(candidate.FatherId) && candidate.IsChildrenOf(parent) && IsEligibleHeir(candidate, npc)));
            if (nephew != null)
            {
                return nephew;
            }
        }

        return null;
    }

    /// <summary>Deals the inherited lands out among the dead ruler's children in turn, duchies first.</summary>
    public void ApplySalicLawAfterDeath(VeyrandKingdom kingdom, VeyrandNpc deadRuler, VeyrandNpc newRuler, List<VeyrandNpcJob> listInheritedRulingJobs)
    {
        var isCrownInherited = listInheritedRulingJobs.Exists(job => job.Type == VeyrandNpcJob.JobType.King);
        var isEverythingShared = isCrownInherited && kingdom.KingdomInheritanceRule == VeyrandKingdom.InheritanceRule.SalicLaw;
        var shared = listInheritedRulingJobs
            .Where(job => job.Type is not (VeyrandNpcJob.JobType.King or VeyrandNpcJob.JobType.Courtisan))
            .OrderByDescending(job => job.Type)
            .Skip(isEverythingShared ? 0 : 1)
            .ToList();
        var claimants = GetListNpcChildren(deadRuler)
            .Where(child => child.CurrentKingdomId == newRuler.CurrentKingdomId && child.CheckForCompleteCanRule())
            .OrderByDescending(child => child.Age)
            .ToList();
        if (claimants.Count == 0)
        {
            return;
        }

        for (var i = 0; i < shared.Count; i++)
        {
            var claimant = claimants[i % claimants.Count];
            if (claimant == newRuler)
            {
                continue;
            }

            SwapJobBetweenNpcs(newRuler, claimant, GetWorld().GetProvinceById(shared[i].ProvinceId), shared[i], false);
            Logger.Log(StringExtensions.Format(
                "{0} is applying salic law, giving {1} title to {2}", newRuler.GetDisplayName(), shared[i].Type, claimant.GetDisplayName()));
        }
    }

    /// <summary>The electors may take the crown from the heir and give it to their own choice.</summary>
    public void ApplyElectionVotingLaw(
        VeyrandNpc deadRuler, VeyrandNpc newRuler, VeyrandKingdom kingdom, bool shouldTriggerEvent, bool shouldAddChronicle)
    {
        var electedKing = VeyrandDiplomazuRevoru.Instance.GetKingdomNextKingInElection(kingdom, deadRuler);
        if (electedKing != null && electedKing != newRuler)
        {
            SwapJobBetweenNpcs(newRuler, electedKing, null, newRuler.GetHighestJob(), false);
            if (string.IsNullOrEmpty(newRuler.RulerId))
            {
                newRuler.SetNewRuler(electedKing.Id);
            }

            VeyrandDiplomazuRevoru.Instance.FixKingdomHierarchy(GetWorld(), kingdom);
        }
        else
        {
            electedKing = newRuler;
        }

        if (shouldAddChronicle)
        {
            AddChronicle(Chronicle.ChronicleType.NewKingVoted, electedKing, null, text => ReplaceGenderTexts(
                text.ReplaceName("{TARGET}", electedKing.GetDisplayName()).ReplaceName("TKINGDOM", kingdom.Name), electedKing));
        }

        if (shouldTriggerEvent && GetPlayerNpc(false) is { } player)
        {
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.VotingLawApplied,
                new Dictionary<string, object>
                {
                    ["{TARGET2}"] = electedKing,
                    ["{TARGET}"] = deadRuler,
                    ["TKINGDOM"] = kingdom,
                    ["{DEATH}"] = deadRuler.DescribeDeathTo(player, deadRuler.GetDisplayName(true)),
                },
                0);
        }
    }

    private static VeyrandNpc GetEldest(IEnumerable<VeyrandNpc> npcs)
    {
        VeyrandNpc eldest = null;
        foreach (var npc in npcs)
        {
            if (eldest == null || npc.Age > eldest.Age)
            {
                eldest = npc;
            }
        }

        return eldest;
    }

    private static bool IsEligibleHeir(VeyrandNpc candidate, VeyrandNpc deceased) =>
        !candidate.IsDead && candidate.CurrentKingdomId == deceased.CurrentKingdomId && candidate.CheckForCompleteCanRule();

    private VeyrandNpc FindHeirAmongChildren(VeyrandNpc npc, List<VeyrandNpc> children)
    {
        var heirs = children.FindAll(child => IsEligibleHeir(child, npc));
        var kingdom = npc.GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.King } ? GetWorld().GetKingdomById(npc.CurrentKingdomId) : null;
        var designatedHeirId = kingdom?.KingdomInheritanceRule == VeyrandKingdom.InheritanceRule.DesignatedHeir ? kingdom.DesignatedHeirId : null;
        return heirs.Find(heir => heir.Id == designatedHeirId) ?? GetEldest(heirs);
    }

    /// <summary>Whoever takes the titles when the family has nobody: the overlord, and at last anybody.</summary>
    private VeyrandNpc FindHeirBeyondFamily(VeyrandNpc deceased, VeyrandKingdom kingdom, VeyrandNpc overlord)
    {
        if (overlord is { IsDead: false } && overlord != deceased)
        {
            Logger.Log(deceased.GetCompleteName() + " had no family member, the ruler is taking his place");
            return overlord;
        }

        var usurper = FindUsurper(kingdom);
        Logger.Log("The crown was lost, but " + usurper.GetCompleteName() + " has taken the throne!");
        return usurper;
    }

    private VeyrandNpc FindHusbandOfDaughter(VeyrandNpc deceased, List<VeyrandNpc> children) => GetEldest(children
        .Where(child => child.IsFemale())
        .Select(child => child.GetWeddedSpouse())
        .Where(spouse => spouse != null && IsEligibleHeir(spouse, deceased)));

    private VeyrandNpc FindUsurper(VeyrandKingdom kingdom)
    {
        var adults = GetNpcsOfAgeInKingdom(kingdom.Id).FindAll(npc => npc.CanRule());
        var usurper = adults.FindAll(npc => npc.GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.Duke }).Sample()
            ?? adults.FindAll(npc => npc.GetHighestJob() is { IsRuling: true }).Sample()
            ?? adults.Sample();
        if (usurper != null)
        {
            return usurper;
        }

        Logger.Log("NO ONE REMAINS IN KINGDOM - We generate a new potential ruler!");
        usurper = VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, null, Npc.GENDER_MALE);
        VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, null, Npc.GENDER_FEMALE);
        return usurper;
    }
}
