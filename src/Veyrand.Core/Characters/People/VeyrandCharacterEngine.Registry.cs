/*
 * Keeps the lookups over listNpcs: by id, by kingdom, by overlord and by title. The id map is
 * filled as characters come, while the others are built on demand: a change only raises a stale
 * flag, and the next read empties and refills the lists in one walk over everybody. Code that
 * changes a kingdom, an overlord or a title must therefore report it through
 * InvalidateMapCacheKingdomAndNpc, OnOverlordChanged or OnTitlesChanged, or readers see the former
 * state until the flag is raised again. IndexNpcs starts everything over when another list of
 * characters is taken over.
 */
using Veyrand.Core.Realm;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    /// <summary>
    /// Has no stale flag, so code that adds to listNpcs must fill this map too, as AddNewNpc and
    /// IndexNpcs do.
    /// </summary>
    private readonly Dictionary<string, VeyrandNpc> mapCacheIdAndNpc = [];
    private readonly Dictionary<string, List<VeyrandNpc>> mapCacheKingdomIdAndListNpcs = [];
    /// <summary>
    /// Direct subjects only: who serves a duke under a king stands under the duke alone.
    /// </summary>
    private readonly Dictionary<string, List<VeyrandNpc>> mapRulerIdAndSubjects = [];
    private readonly Dictionary<string, List<VeyrandNpc>> mapKingdomIdAndKings = [];
    private readonly Dictionary<int, List<VeyrandNpc>> mapProvinceIdAndDukes = [];
    private readonly Dictionary<string, List<VeyrandNpc>> mapCountyIdAndCounts = [];
    private VeyrandNpc cachePlayerNpc;
    private bool isKingdomIndexStale;
    private bool isSubjectIndexStale;
    private bool isTitleIndexStale;

    /// <summary>
    /// Everybody, the recently dead included, in the order in which they came. New characters may join while it is walked: use an index or a copy.
    /// </summary>
    public IReadOnlyList<VeyrandNpc> GetNpcs() => listNpcs;

    public void AddNewNpc(VeyrandNpc npc)
    {
        listNpcs.Add(npc);
        // On a duplicate id the first character keeps the entry, here as in IndexNpcs; the second
        // is found only by walking the list.
        mapCacheIdAndNpc.TryAdd(npc.Id, npc);
        isKingdomIndexStale = true;
        isSubjectIndexStale = true;
        isTitleIndexStale = true;
        haveLordsChanged = true;
    }

    public VeyrandNpc GetPlayerNpc(bool canUseCache)
    {
        // With canUseCache the remembered character is returned unchecked; without it he must
        // still be the player, or the list is searched again. Finding nobody leaves null, so the
        // next call searches anew.
        if (cachePlayerNpc != null && (canUseCache || cachePlayerNpc.IsPlayer))
        {
            return cachePlayerNpc;
        }

        cachePlayerNpc = listNpcs.Find(npc => npc.IsPlayer);
        return cachePlayerNpc;
    }

    /// <summary>
    /// A null, empty or unknown id gives null, so a RulerId that may be unset can be passed as it
    /// is.
    /// </summary>
    public new VeyrandNpc GetNpcById(string npcId) =>
        !string.IsNullOrEmpty(npcId) && mapCacheIdAndNpc.TryGetValue(npcId, out var npc) ? npc : null;

    /// <summary>Once a day every index is made anew, so that a change nobody told of is seen the next day at the latest.</summary>
    public void ComputeCacheKingdomIdAndNpcs(VeyrandWorld world)
    {
        isKingdomIndexStale = true;
        isSubjectIndexStale = true;
        isTitleIndexStale = true;
    }

    public void InvalidateMapCacheKingdomAndNpc(VeyrandNpc npc, string oldKingdomId, string newKingdomId) => isKingdomIndexStale = haveLordsChanged = true;

    /// <summary>To be called after a title changed hands or was changed itself.</summary>
    public void OnTitlesChanged() => isTitleIndexStale = haveLordsChanged = true;

    internal void OnOverlordChanged() => isSubjectIndexStale = haveLordsChanged = true;

    internal void OnPlayerChanged() => cachePlayerNpc = null;

    public bool IsOverPopulated() => listNpcs.Count > OVERPOPULATION_THREHSOLD;

    public bool ShouldReducePopulation() => listNpcs.Count > OVERPOPULATION_REDUCE_THREHSOLD;

    private static void AddTo<TKey>(Dictionary<TKey, List<VeyrandNpc>> map, TKey key, VeyrandNpc npc)
    {
        if (!map.TryGetValue(key, out var list))
        {
            list = [];
            map.Add(key, list);
        }

        list.Add(npc);
    }

    /// <summary>
    /// Lists stay in the map under their keys and are reused. One handed out earlier is therefore
    /// emptied and refilled by a later refresh: copy it before moving people while walking it.
    /// </summary>
    private static void Empty<TKey>(Dictionary<TKey, List<VeyrandNpc>> map)
    {
        foreach (var list in map.Values)
        {
            list.Clear();
        }
    }

    /// <summary>
    /// For a null or unknown key the empty list is new and not stored in the map, so anything added
    /// to it is lost.
    /// </summary>
    private static List<VeyrandNpc> ListOf<TKey>(Dictionary<TKey, List<VeyrandNpc>> map, TKey key) =>
        key != null && map.TryGetValue(key, out var list) ? list : [];

    private void IndexNpcs()
    {
        mapCacheIdAndNpc.Clear();
        foreach (var npc in listNpcs)
        {
            mapCacheIdAndNpc.TryAdd(npc.Id, npc);
        }

        // The keys go as well, unlike in Empty, since those of the former game mean nothing in the
        // new one.
        mapCacheKingdomIdAndListNpcs.Clear();
        mapRulerIdAndSubjects.Clear();
        mapKingdomIdAndKings.Clear();
        mapProvinceIdAndDukes.Clear();
        mapCountyIdAndCounts.Clear();
        haveLordsChanged = true;
        ComputeCacheKingdomIdAndNpcs(null);
    }

    /// <summary>The living of a kingdom as of the last move; who died since is still in it.</summary>
    internal List<VeyrandNpc> GetKingdomIndex(string kingdomId)
    {
        if (isKingdomIndexStale)
        {
            // Lowered before the walk, so that a change reported during it would raise the flag
            // again.
            isKingdomIndexStale = false;
            Empty(mapCacheKingdomIdAndListNpcs);
            foreach (var npc in listNpcs)
            {
                if (!npc.IsDead && npc.CurrentKingdomId != null)
                {
                    AddTo(mapCacheKingdomIdAndListNpcs, npc.CurrentKingdomId, npc);
                }
            }
        }

        return ListOf(mapCacheKingdomIdAndListNpcs, kingdomId);
    }

    private List<VeyrandNpc> GetSubjectIndex(string rulerId)
    {
        if (isSubjectIndexStale)
        {
            isSubjectIndexStale = false;
            Empty(mapRulerIdAndSubjects);
            foreach (var npc in listNpcs)
            {
                if (!npc.IsDead && !string.IsNullOrEmpty(npc.RulerId))
                {
                    AddTo(mapRulerIdAndSubjects, npc.RulerId, npc);
                }
            }
        }

        return ListOf(mapRulerIdAndSubjects, rulerId);
    }

    private void RefreshTitleIndex()
    {
        if (!isTitleIndexStale)
        {
            return;
        }

        isTitleIndexStale = false;
        Empty(mapKingdomIdAndKings);
        Empty(mapProvinceIdAndDukes);
        Empty(mapCountyIdAndCounts);
        foreach (var npc in listNpcs)
        {
            if (npc.IsDead)
            {
                continue;
            }

            // Entered once for each ruling title: a king who also rules two counties stands under
            // his kingdom and under both counties.
            foreach (var job in npc.ListJobs)
            {
                if (!job.IsRuling)
                {
                    continue;
                }

                if (job.Type == VeyrandNpcJob.JobType.King && job.KingdomId != null)
                {
                    AddTo(mapKingdomIdAndKings, job.KingdomId, npc);
                }
                else if (job.Type == VeyrandNpcJob.JobType.Duke)
                {
                    AddTo(mapProvinceIdAndDukes, job.ProvinceId, npc);
                }
                else if (job.Type == VeyrandNpcJob.JobType.Count && job.CountyId != null)
                {
                    AddTo(mapCountyIdAndCounts, job.CountyId, npc);
                }
            }
        }
    }
}
