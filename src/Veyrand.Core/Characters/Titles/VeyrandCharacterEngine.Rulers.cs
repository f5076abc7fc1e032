using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    public VeyrandNpc GetKingdomKing(string kingdomId)
    {
        RefreshTitleIndex();
        foreach (var npc in ListOf(mapKingdomIdAndKings, kingdomId))
        {
            if (!npc.IsDead)
            {
                return npc;
            }
        }

        return null;
    }

    public VeyrandNpc GetProvinceRuler(int provinceId)
    {
        RefreshTitleIndex();
        foreach (var npc in ListOf(mapProvinceIdAndDukes, provinceId))
        {
            if (!npc.IsDead)
            {
                return npc;
            }
        }

        return null;
    }

    public IEnumerable<VeyrandNpc> GetProvinceRulers(int provinceId)
    {
        RefreshTitleIndex();
        return ListOf(mapProvinceIdAndDukes, provinceId).FindAll(npc => !npc.IsDead);
    }

    public bool IsNpcRulerOfCounty(VeyrandNpc npc, string kingdomId, string countyId)
    {
        if (npc.IsDead || npc.CurrentKingdomId != kingdomId || !(npc.GetHighestJob()?.Type >= VeyrandNpcJob.JobType.Count))
        {
            return false;
        }

        foreach (var job in npc.ListJobs)
        {
            if (job.IsRuling && job.Type == VeyrandNpcJob.JobType.Count && job.CountyId == countyId)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>The flags are of no account: the answer always comes from the index of titles.</summary>
    public VeyrandNpc GetCountyRuler(string kingdomId, VeyrandCounty county, bool canUseCache, bool canUseSecondaryCache)
    {
        RefreshTitleIndex();
        foreach (var npc in ListOf(mapCountyIdAndCounts, county.Id))
        {
            if (IsNpcRulerOfCounty(npc, kingdomId, county.Id))
            {
                return npc;
            }
        }

        return null;
    }

    /// <summary>All who call themselves counts of the county, wherever they live.</summary>
    public IEnumerable<VeyrandNpc> GetCountyRulers(VeyrandCounty county)
    {
        RefreshTitleIndex();
        return ListOf(mapCountyIdAndCounts, county.Id).FindAll(npc => !npc.IsDead);
    }

    /// <summary>The lord this character serves; a king without one is his own.</summary>
    public VeyrandNpc GetNpcOverlord(VeyrandNpc npc) =>
        string.IsNullOrEmpty(npc.RulerId) ? GetKingdomKing(npc.CurrentKingdomId) : GetNpcById(npc.RulerId);

    public List<VeyrandNpc> GetNpcsInKingdom(string kingdomId) => FilterKingdom(kingdomId, static _ => true);

    public List<VeyrandNpc> GetRulingNpcsInKingdom(string kingdomId) => FilterKingdom(kingdomId, static npc => npc.GetHighestJob() is { IsRuling: true });

    public List<VeyrandNpc> GetNpcsOfAgeInKingdom(string kingdomId) => FilterKingdom(kingdomId, static npc => npc.IsOfAge);

    public List<VeyrandNpc> GetListAllRulingLordsInKingdom(string kingdomId) =>
        FilterKingdom(kingdomId, static npc => npc.GetHighestJob() is { IsRuling: true } job && job.Type != VeyrandNpcJob.JobType.Courtisan);

    public List<VeyrandNpc> GetListDukesInKingdom(string kingdomId, bool canIncludeKing) => canIncludeKing
        ? FilterKingdom(kingdomId, static npc => npc.GetHighestJob()?.Type is VeyrandNpcJob.JobType.Duke or VeyrandNpcJob.JobType.King && npc.IsRuling())
        : FilterKingdom(kingdomId, static npc => npc.GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.Duke });

    public List<VeyrandNpc> GetListHeroesInKingdom(string kingdomId) => FilterKingdom(kingdomId, static npc => npc.IsHeroNpc);

    public List<VeyrandNpc> GetListNpcsAtWar() => listNpcs.FindAll(static npc => !npc.IsDead && npc.IsInWar);

    public List<VeyrandNpc> GetListDirectSubjects(VeyrandNpc ruler) => FilterSubjects(ruler, static _ => true);

    public List<VeyrandNpc> GetListDirectSubjectsOfAge(VeyrandNpc ruler) => FilterSubjects(ruler, static npc => npc.IsOfAge);

    public List<VeyrandNpc> GetListDirectSubjectsOfAge(VeyrandKingdom kingdom, VeyrandNpc ruler)
    {
        var subjects = GetListDirectSubjectsOfAge(ruler);
        subjects.RemoveAll(npc => npc.CurrentKingdomId != kingdom.Id);
        return subjects;
    }

    public List<VeyrandNpc> GetListDirectSubjectsForWar(VeyrandNpc ruler) => FilterSubjects(
        ruler,
        static npc => npc.GetHighestJob() is { } job && job.Type != VeyrandNpcJob.JobType.Courtisan && (job.IsRuling || npc.HasAnyRulingTitle()));

    public List<VeyrandNpc> GetListNpcSubjectsForDisplay(VeyrandNpc npc) => GetListDirectSubjects(npc)
        .OrderByDescending(subject => subject.GetHighestJob() is { IsRuling: true })
        .ThenByDescending(subject => subject.GetHighestJob()?.Type)
        .ThenBy(subject => subject.FirstName, StringComparer.InvariantCulture)
        .ToList();

    public List<VeyrandNpc> GetListCourtisansForNpc(VeyrandNpc rulerNpc) =>
        FilterSubjects(rulerNpc, static npc => npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Courtisan);

    /// <summary>Any grown character of the kingdom, drawn without listing them all; null when luck finds none.</summary>
    internal VeyrandNpc DrawNpcOfAgeInKingdom(string kingdomId)
    {
        const int MaxDraws = 20;
        var npcs = GetKingdomIndex(kingdomId);
        for (var i = 0; i < MaxDraws && npcs.Count > 0; i++)
        {
            var npc = npcs[RandomExtension.NextInt(npcs.Count - 1)];
            if (!npc.IsDead && npc.IsOfAge && npc.CurrentKingdomId == kingdomId)
            {
                return npc;
            }
        }

        return null;
    }

    private List<VeyrandNpc> FilterKingdom(string kingdomId, Func<VeyrandNpc, bool> test)
    {
        var npcs = GetKingdomIndex(kingdomId);
        var result = new List<VeyrandNpc>(npcs.Count);
        foreach (var npc in npcs)
        {
            if (!npc.IsDead && npc.CurrentKingdomId == kingdomId && test(npc))
            {
                result.Add(npc);
            }
        }

        return result;
    }

    private List<VeyrandNpc> FilterSubjects(VeyrandNpc ruler, Func<VeyrandNpc, bool> test)
    {
        var result = new List<VeyrandNpc>();
        foreach (var npc in GetSubjectIndex(ruler.Id))
        {
            if (!npc.IsDead && test(npc))
            {
                result.Add(npc);
            }
        }

        return result;
    }
}
