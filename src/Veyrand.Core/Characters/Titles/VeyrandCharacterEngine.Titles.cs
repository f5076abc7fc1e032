using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    /// <summary>Grants a title; the spouse bears it too and the children are its heirs.</summary>
    public void AddJobToFamily(
        VeyrandNpc npc, VeyrandNpcJob job, bool canAdjustNewRuler, bool shouldExcludeChildrenOfAge, bool shouldExcludeRulingCharacters)
    {
        var formerType = npc.GetHighestJob()?.Type ?? VeyrandNpcJob.JobType.None;
        npc.StartJob(job);
        foreach (var dependant in GetAliveListDependants(npc, shouldExcludeChildrenOfAge))
        {
            if (dependant.CurrentKingdomId == npc.CurrentKingdomId && !(shouldExcludeRulingCharacters && dependant.IsRuling()))
            {
                dependant.StartJob(job.CopyForChild(dependant.SpouseId == npc.Id));
            }
        }

        if (job.Type == VeyrandNpcJob.JobType.King)
        {
            npc.SetNewRuler(null);
        }

        if (!canAdjustNewRuler)
        {
            return;
        }

        if (formerType == VeyrandNpcJob.JobType.Courtisan && job.Type == VeyrandNpcJob.JobType.Count)
        {
            SetOverlordIfAny(npc, GetProvinceRuler(job.ProvinceId));
        }
        else if (formerType < VeyrandNpcJob.JobType.Duke && job.Type == VeyrandNpcJob.JobType.Duke)
        {
            SetOverlordIfAny(npc, GetKingdomKing(job.KingdomId));
        }
    }

    public void RemoveJobFromFamily(VeyrandNpc npc, VeyrandNpcJob job)
    {
        npc.RemoveJob(job);
        foreach (var dependant in GetAliveListDependants(npc, false))
        {
            dependant.RemoveJob(job);
        }
    }

    public void ChangeRulerForFamily(VeyrandNpc npc, VeyrandNpc newRuler, bool shouldReplaceForSpouseAndFamily)
    {
        SetOverlordIfAny(npc, newRuler);
        if (!shouldReplaceForSpouseAndFamily)
        {
            return;
        }

        foreach (var dependant in GetAliveListDependants(npc, false))
        {
            SetOverlordIfAny(dependant, newRuler);
        }
    }

    /// <summary>False when the county is not the giver's.</summary>
    public bool SwapCountyBetweenNpcs(VeyrandNpc currentOwner, VeyrandNpc newOwner, VeyrandProvince province, VeyrandCounty county, bool isGift)
    {
        var job = currentOwner.GetJobForCounty(province, county);
        if (job == null)
        {
            Logger.LogError("Trying to swap a job that doesn't exist between "
                + currentOwner.GetDisplayName(false, false, false) + " and " + newOwner.GetDisplayName(false, false, false));
            return false;
        }

        SwapJobBetweenNpcs(currentOwner, newOwner, province, job, isGift);
        return true;
    }

    /// <summary>A title passes from one family to another, as a gift or otherwise.</summary>
    public void SwapJobBetweenNpcs(VeyrandNpc currentOwner, VeyrandNpc newOwner, VeyrandProvince province, VeyrandNpcJob job, bool isGift)
    {
        var formerType = newOwner.GetHighestJob()?.Type;
        RemoveJobFromFamily(currentOwner, job);
        AddJobToFamily(newOwner, job, false, false, false);
        if (province != null && formerType == VeyrandNpcJob.JobType.Courtisan && job.Type == VeyrandNpcJob.JobType.Count)
        {
            SetOverlordIfAny(newOwner, GetProvinceRuler(province.MapProvinceId));
        }
        else if (province != null && formerType == VeyrandNpcJob.JobType.Count && job.Type == VeyrandNpcJob.JobType.Duke)
        {
            SetOverlordIfAny(newOwner, GetKingdomKing(province.AttachedKingdomId));
            PassCountsOfProvince(newOwner, province);
        }

        if (isGift)
        {
            OnTitleGiven(currentOwner, newOwner, job);
        }
    }

    /// <summary>Tells the world who rules the county now.</summary>
    public void OnNewCountyRuler(VeyrandNpc npc, VeyrandNpcJob job) => GetWorld()?.OnNewCountyRuler(npc, job);

    /// <summary>A count who becomes duke is followed by the counts of the province.</summary>
    private void PassCountsOfProvince(VeyrandNpc newDuke, VeyrandProvince province)
    {
        foreach (var count in GetNpcsInKingdom(province.AttachedKingdomId))
        {
            if (count.GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.Count } county && county.ProvinceId == province.MapProvinceId)
            {
                count.SetNewRuler(newDuke.Id);
            }
        }
    }

    private static void SetOverlordIfAny(VeyrandNpc npc, VeyrandNpc overlord)
    {
        if (overlord != null && overlord != npc)
        {
            npc.SetNewRuler(overlord.Id);
        }
    }

    private void OnTitleGiven(VeyrandNpc giver, VeyrandNpc receiver, VeyrandNpcJob job)
    {
        var bonus = job.Type < VeyrandNpcJob.JobType.Duke ? GIFT_COUNTY_RELATIONSHIP_BONUS : 2 * GIFT_COUNTY_RELATIONSHIP_BONUS;
        ChangeRelationshipBetweenNpcs(giver, receiver, true, bonus, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.TitleGiven);
        if (GetPlayerNpc(true)?.CurrentKingdomId == giver.CurrentKingdomId)
        {
            AddChronicle(Chronicle.ChronicleType.LordGivesAwayTitle, giver, giver.CurrentKingdomId, text => ReplaceGenderTexts(
                text
                    .Replace("ATTACKER", giver.GetDisplayName(true, false, false))
                    .Replace("TARGET", receiver.GetDisplayName(true, false, false)),
                giver));
        }

        if (receiver.IsPlayer)
        {
            TurnOfFortune.TellOfGift(receiver, giver, job);
        }

        if (giver.IsPlayer)
        {
            ChallengesEngine.GetInstance().OnPledgeTaskFinished(giver, receiver.Id, ChallengeModel.PledgeSubType.GiveTitle);
        }
    }
}
