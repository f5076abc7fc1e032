/*
 * Gathers what a character's titles bring: the player's council and army, diplomacy, a rough army
 * size and the title text shown for him. The results start from GetHighestJob or ListJobs, so they
 * follow each gain or loss of a title. The council and the army are checked again whenever they
 * are asked for, which is why callers should use the getters and not the fields behind them.
 */
using System.Text;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

public partial class VeyrandNpc
{
    /// <summary>Only the player has a council, and only as a ruling king.</summary>
    public VeyrandAdvisorsCouncil GetAdvisorsCouncil()
    {
        if (!IsPlayer)
        {
            return null;
        }

        var isRulingKing = GetHighestJob() is { IsRuling: true, Type: VeyrandNpcJob.JobType.King };
        // The council lasts only as long as the reign. Asking after the crown is lost drops it,
        // and a later reign starts with a new one.
        advisorsCouncil = isRulingKing ? advisorsCouncil ?? new VeyrandAdvisorsCouncil() : null;
        return advisorsCouncil;
    }

    public VeyrandArmy GetPlayerArmy()
    {
        // A king who only bears the title keeps his army here, since IsRuling is not tested. Any
        // other rank, or none, drops the stored army on the next call.
        if (GetHighestJob()?.Type != VeyrandNpcJob.JobType.King)
        {
            army = null;
        }
        else if (IsPlayer)
        {
            army ??= VeyrandArmy.CreateFirst();
        }

        return army;
    }

    public void SetPlayerArmy(VeyrandArmy newArmy)
    {
        if (newArmy != null && IsPlayer && GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            army = newArmy;
        }
    }

    public int GetTotalDiplomacy()
    {
        var council = GetAdvisorsCouncil();
        // A council is worth at least one point. With diplomacy 4, an advisor bonus of 7 gives 7,
        // while a bonus of 2 gives 5.
        return council == null
            ? AttributeDiplomacy
            : Math.Max(AttributeDiplomacy + 1, council.GetAdvisorBonus(VeyrandAdvisorsCouncil.AdvisorType.Diplomacy));
    }

    public int GetApproximateArmySize()
    {
        var world = VeyrandGameEngine.Instance.World;
        var size = 0;
        foreach (var job in ListJobs)
        {
            // Titles that are only borne raise no levies, so the lands of a spouse or parent are
            // not counted here.
            if (!job.IsRuling)
            {
                continue;
            }

            if (job.Type == VeyrandNpcJob.JobType.King)
            {
                size += VeyrandZizedEngine.Instance.GetKingdomArmySize(this, job.KingdomId);
            }
            else if (job.Type == VeyrandNpcJob.JobType.Duke)
            {
                var province = world.GetProvinceById(job.ProvinceId);
                if (province == null)
                {
                    Logger.LogWarning(StringExtensions.Format("Province {0} not found to raise levies", job.ProvinceId));
                }

                // A province that cannot be found is logged and counts as 0, so the other titles
                // still add up.
                size += province?.Size ?? 0;
            }
            else if (job.Type == VeyrandNpcJob.JobType.Count)
            {
                var county = world.GetCountyById(job.ProvinceId, job.CountyId);
                if (county == null)
                {
                    Logger.LogWarning(StringExtensions.Format("County {0} not found in province {1} to raise levies", job.CountyId, job.ProvinceId));
                }

                size += county?.GetPotentialArmySize() ?? 0;
            }
        }

        return size;
    }

    public string GetJobLabels(VeyrandWorld world, int maxNumbers, bool withLink)
    {
        var labels = new List<string>();
        var highestJob = GetHighestJob();
        if (IsHeroNpc && highestJob?.Type > VeyrandNpcJob.JobType.Courtisan)
        {
            labels.Add(GetHeroTitle());
        }

        if (IsDead && highestJob != null)
        {
            // ClearJobs can leave the list empty and the cached highest title in place, which is
            // where the former title of the dead comes from.
            labels.Add(TranslationService.Instance.GetString("npc_former_job", highestJob.GetLabel(this, world, withLink)));
        }

        labels.AddRange(ListJobs
            .OrderByDescending(job => job.Type)
            .ThenByDescending(job => job.IsRuling)
            .Take(maxNumbers)
            .Select(job => job.GetLabel(this, world, withLink)));
        var text = new StringBuilder();
        foreach (var label in labels)
        {
            text.Append(text.Length > 0 ? ", " : "");
            NameSpelling.AppendName(text, label, "");
        }

        // The limit covers only the titles from ListJobs, not the hero or former title. With 5
        // titles and a limit of 3, the text ends with a count of 2 more.
        return text.Append(ListJobs.Count > maxNumbers ? TranslationService.Instance.GetString("npc_more_jobs", ListJobs.Count - maxNumbers) : "").ToString();
    }
}
