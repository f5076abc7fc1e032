using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    private const int MaxReceiversOfTitles = 10;

    /// <summary>Once a month a great lord with more titles than the kingdom allows hands out the surplus, counties first.</summary>
    public void CheckIfNpcShouldGiveAwayTitles(VeyrandNpc npc, int currentDay)
    {
        if (currentDay % 30 != 0 || npc.IsPlayer || npc.GetHighestJob()?.Type is not (VeyrandNpcJob.JobType.Duke or VeyrandNpcJob.JobType.King))
        {
            return;
        }

        var kingdom = GetWorld().GetKingdomById(npc.CurrentKingdomId);
        if (kingdom == null || !npc.HasTooManyTitles(kingdom))
        {
            return;
        }

        var rulingJobs = npc.GetListRulingJobs();
        var surplus = rulingJobs
            .Where(job => job.Type != VeyrandNpcJob.JobType.King)
            .OrderBy(job => job.Type)
            .Take(rulingJobs.Count - npc.GetMaxJobsNumber(kingdom))
            .ToList();
        var receivers = FindReceiversOfTitles(npc)
            .OrderByDescending(receiver => GetRelationshipBetweenNpcs(npc, receiver, true).RelationshipLevel)
            .ToList();
        for (var i = 0; i < surplus.Count && i < receivers.Count; i++)
        {
            var job = surplus[i];
            var province = GetWorld().GetProvinceById(job.ProvinceId);
            if (province == null || VeyrandZizedEngine.Instance.IsProvinceAtWar(province))
            {
                continue;
            }

            SwapJobBetweenNpcs(npc, receivers[i], province, job, true);
            Logger.Log(StringExtensions.Format(
                "{0} is giving away his {1} title to {2}",
                npc.GetDisplayName(false, false, false),
                job.Type,
                receivers[i].GetDisplayName(false, false, false)));
        }
    }

    /// <summary>A lord with many subjects thinks of only a few of them when he hands out land, however dear the others are.</summary>
    public bool MayReceiveTitlesFrom(VeyrandNpc lord, VeyrandNpc subject) => FindReceiversOfTitles(lord).Contains(subject);

    /// <summary>A province with all its counties passes to a new ruler and his kingdom.</summary>
    public void ChangeProvinceRulerAndSubjects(
        VeyrandNpc newRuler, VeyrandProvince province, string oldKingdomId, string newKingdomId, bool canCreateCountTitle)
    {
        foreach (var county in province.ListCounties)
        {
            PassCountyToNewRuler(newRuler, province, county, oldKingdomId, newKingdomId, canCreateCountTitle);
        }

        province.ChangeKingdom(newRuler.CurrentKingdomId);
        Logger.Log("Province " + province.Name + " is changing kingdom");
        GetWorld().CheckForKingdomIntegrity(oldKingdomId);
    }

    private IEnumerable<VeyrandNpc> FindReceiversOfTitles(VeyrandNpc npc) =>
        FindKinAndSubjectsForTitles(npc).Where(receiver => receiver != npc && receiver.CheckForCompleteCanRule());

    private List<VeyrandNpc> FindKinAndSubjectsForTitles(VeyrandNpc npc)
    {
        var receivers = GetListDirectSubjects(npc).FindAll(subject => subject.CanRule());
        if (receivers.Count == 0)
        {
            receivers = GetListNpcChildren(npc).FindAll(child => child.CanRule() && child.CurrentKingdomId == npc.CurrentKingdomId);
        }

        return receivers.Count > 0
            ? receivers.Take(MaxReceiversOfTitles).ToList()
            : GetSiblingsOfNpc(npc).FindAll(sibling => !sibling.IsDead && sibling.CanRule() && sibling.CurrentKingdomId == npc.CurrentKingdomId);
    }

    private void PassCountyToNewRuler(
        VeyrandNpc newRuler, VeyrandProvince province, VeyrandCounty county, string oldKingdomId, string newKingdomId, bool canCreateCountTitle)
    {
        var oldRuler = GetCountyRuler(oldKingdomId, county, true, true);
        if (oldRuler == null)
        {
            if (!canCreateCountTitle)
            {
                Logger.LogError("Trying to change province ruler and subjects, but the county has no ruler!");
                return;
            }

            newRuler.StartJob(new VeyrandNpcJob
            {
                Type = VeyrandNpcJob.JobType.Count,
                KingdomId = newKingdomId,
                ProvinceId = province.MapProvinceId,
                CountyId = county.Id,
                IsRuling = true,
            });
            return;
        }

        if (oldRuler == newRuler)
        {
            return;
        }

        var oldJob = oldRuler.ListJobs.Find(job => job.Type == VeyrandNpcJob.JobType.Count && job.CountyId == county.Id);
        Logger.Log("ChangeProvinceRulerAndSubjects: " + oldRuler.GetDisplayName(false, false, false) + ". Associated job " + oldJob);
        RemoveJobFromFamily(oldRuler, oldJob);
        if (newRuler.GetJobForCounty(province, county) == null)
        {
            var newJob = oldJob.CopyForChild(true);
            newJob.KingdomId = newRuler.CurrentKingdomId;
            newJob.IsRuling = true;
            AddJobToFamily(newRuler, newJob, false, false, false);
        }

        Logger.Log("Conquered county " + county.Name
            + " from " + oldRuler.GetDisplayName(false, false, false) + " and gave it to " + newRuler.GetDisplayName(false, false, false));
    }
}
