/*
 * Keeps a character's titles, ruled or only borne, and answers what they allow him to do.
 * StartJob, RemoveJob and AddCourtisanJob change ListJobs and then call ComputeHighestJob, which
 * refreshes the cached highest title and the best one ever held. The order of JobType serves as
 * the order of rank throughout. When the number of ruling titles may have changed, the character
 * engine is told through OnTitlesChanged. The remaining methods mostly search or count the list
 * afresh, so only GetHighestJob depends on the cache.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

public partial class VeyrandNpc
{
    /// <summary>
    /// Charged for each title over the limit: 7 held with 5 allowed costs 2 * 2 = 4.
    /// </summary>
    private const int OpinionLostForEachTitle = 2;

    /// <summary>Takes a title; a courtier's place ends with the first real one.</summary>
    public void StartJob(VeyrandNpcJob job)
    {
        // Read before the list changes, because the end of the method compares the new rank with
        // it.
        var formerType = GetHighestJob()?.Type;
        // Ruling a place that is so far only borne is not a duplicate, so a borne title can still
        // be raised to a ruling one.
        if (ListJobs.Exists(held => IsSamePlace(held, job) && held.IsRuling == job.IsRuling))
        {
            Logger.Log(StringExtensions.Format("{0} is trying to start a job {1} in {2} but already has this job", GetCompleteName(), job.Type, job.CountyId));
            return;
        }

        if (formerType == VeyrandNpcJob.JobType.Courtisan && job.Type != VeyrandNpcJob.JobType.Courtisan)
        {
            ListJobs.RemoveAll(held => held.Type == VeyrandNpcJob.JobType.Courtisan);
        }

        if (job.IsRuling)
        {
            // The ruling title replaces the borne one for the same place, so that land is not
            // listed twice.
            ListJobs.RemoveAll(held => !held.IsRuling && IsSamePlace(held, job));
            if (job.Type == VeyrandNpcJob.JobType.Count)
            {
                VeyrandCharacterEngine.Instance.OnNewCountyRuler(this, job);
            }

            CurrentCareerType = CareerType.None;
            VeyrandCharacterEngine.Instance.OnTitlesChanged();
        }

        // Must run before ComputeHighestJob, which raises BestJobTitleHeld. A courtier whose first
        // title is borne gets true here; a ruling title sets false, and later borne titles cannot
        // bring true back because the best title is by then above courtier.
        HasOnlyBorneTitles = !job.IsRuling && (HasOnlyBorneTitles || BestJobTitleHeld <= VeyrandNpcJob.JobType.Courtisan);
        ListJobs.Add(job);
        ComputeHighestJob();
        // Only a rise in rank enters the history. A second county for a count adds nothing.
        if (formerType == null || highestJobCache.Type > formerType)
        {
            AddNpcHistory("gain_title", VeyrandHistoryFeat.HistoryFeatType.GainTitle, null);
        }
    }

    /// <summary>Loses a title, ruling or only borne; whoever has none left is a courtier.</summary>
    public void RemoveJob(VeyrandNpcJob job)
    {
        var formerType = GetHighestJob()?.Type;
        var formerRulingJobs = CountRulingJobs();
        // Both the ruling and the borne title for the place go. If nothing matched, the method
        // stops, except when the list is empty, so that the courtier's place is still added below.
        if (ListJobs.RemoveAll(held => IsSamePlace(held, job)) == 0 && ListJobs.Count > 0)
        {
            return;
        }

        // Losing a title that was only borne leaves the count unchanged and sends no notice.
        if (CountRulingJobs() < formerRulingJobs)
        {
            VeyrandCharacterEngine.Instance.OnTitlesChanged();
        }

        if (ListJobs.Count == 0)
        {
            AddCourtisanJob();
        }

        ComputeHighestJob();
        // The cache cannot be null here, since an empty list has just received a courtier's place.
        // Without a former title the comparison is false and no loss is recorded.
        if (highestJobCache.Type < formerType)
        {
            AddNpcHistory("lose_title", VeyrandHistoryFeat.HistoryFeatType.LoseTitle, null);
        }
    }

    public void AddCourtisanJob()
    {
        if (ListJobs.Exists(held => held.Type == VeyrandNpcJob.JobType.Courtisan))
        {
            return;
        }

        ListJobs.Add(new VeyrandNpcJob { Type = VeyrandNpcJob.JobType.Courtisan, KingdomId = CurrentKingdomId, ProvinceId = -1 });
        ComputeHighestJob();
        Logger.Log(GetCompleteName() + " has no job anymore, " + GetGenderArticle() + "'s now a courtisan");
    }

    /// <summary>Without the courtier's place the last highest title is remembered: the dead keep theirs.</summary>
    public void ClearJobs(bool shouldAddCourtisan)
    {
        ListJobs.Clear();
        VeyrandCharacterEngine.Instance.OnTitlesChanged();
        if (shouldAddCourtisan)
        {
            AddCourtisanJob();
        }
    }

    public void StartNewCareer(CareerType careerType) => CurrentCareerType = careerType;

    /// <summary>
    /// Hands out the list itself, not a copy. Changes made through it do not refresh
    /// highestJobCache.
    /// </summary>
    public List<VeyrandNpcJob> GetListJobs() => ListJobs;

    public VeyrandNpcJob GetHighestJob()
    {
        // Null only when nothing is cached and the list is empty. After ClearJobs without a
        // courtier's place it still returns the old title, unlike the searches below.
        if (highestJobCache == null)
        {
            ComputeHighestJob();
        }

        return highestJobCache;
    }

    public VeyrandNpcJob GetHighestRulingJob() => FindHighestJob(true, true);

    public VeyrandNpcJob GetHighestJobOutsideOfKing() => FindHighestJob(false, false);

    public VeyrandNpcJob GetHighestRulingJobOutsideOfKing() => FindHighestJob(true, false);

    public List<VeyrandNpcJob> GetListRulingJobs() => ListJobs.FindAll(job => job.IsRuling);

    public bool HasAnyRulingTitle()
    {
        foreach (var job in ListJobs)
        {
            if (job.IsRuling && job.Type != VeyrandNpcJob.JobType.Courtisan)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Whether he lives on land that is neither his own nor his spouse's. The children of lords only bear their parents' titles.</summary>
    public bool IsLandless() => !HasAnyRulingTitle() && GetWeddedSpouse()?.HasAnyRulingTitle() != true;

    /// <summary>
    /// Holding exactly the allowed number is not too many.
    /// </summary>
    public bool HasTooManyTitles(VeyrandKingdom kingdom) => CountRulingJobs() > GetMaxJobsNumber(kingdom);

    public int GetMaxJobsNumber(VeyrandKingdom kingdom) => kingdom.GetMaxTitlesAllowed(this);

    /// <summary>How much of every lord's opinion the titles beyond the limit cost each month.</summary>
    public int GetOpinionLostForTitles(VeyrandKingdom kingdom) => CountOpinionLost(CountRulingJobs(), GetMaxJobsNumber(kingdom));

    /// <summary>The same after a war won for a title: abroad all counties of the province come with it.</summary>
    public (int Held, int Allowed, int OpinionLost) ForeseeTitles(VeyrandNpcJob claimed, VeyrandWorld world)
    {
        var kingdom = world.GetKingdomById(CurrentKingdomId);
        var isForeign = claimed.KingdomId != CurrentKingdomId;
        // A claim at home adds one title. Abroad, a province of 4 counties turns 3 ruling titles
        // into 3 + 1 + 4 = 8, and the limit is worked out for one province more.
        var counties = isForeign ? world.GetProvinceById(claimed.ProvinceId)?.ListCounties.Count ?? 0 : 0;
        var held = CountRulingJobs() + 1 + counties;
        var allowed = kingdom.GetMaxTitlesAllowed(this, kingdom.ComputedProvincesCount + (isForeign ? 1 : 0));
        return (held, allowed, CountOpinionLost(held, allowed));
    }

    public bool HasWayTooManyTitles() => CountRulingJobs() >= 10;

    public bool HasWayyyyTooManyTitles() => CountRulingJobs() >= 15;

    /// <summary>
    /// Borne titles match too, so a caller that needs the ruler must test IsRuling on the result.
    /// </summary>
    public VeyrandNpcJob GetJobForCounty(VeyrandProvince province, VeyrandCounty county) => ListJobs.Find(job =>
        job.KingdomId == province.AttachedKingdomId && job.ProvinceId == province.MapProvinceId && job.CountyId == county.Id);

    public VeyrandNpcJob GetDukeJobForProvince(VeyrandProvince province) =>
        ListJobs.Find(job => job.Type == VeyrandNpcJob.JobType.Duke && job.ProvinceId == province.MapProvinceId);

    public VeyrandNpcJob GetJobFromCasusBelli(CasusBelli casusBelli) => ListJobs.Find(job =>
        job.IsRuling
        && job.Type != VeyrandNpcJob.JobType.King
        && job.KingdomId == casusBelli.KingdomId
        && job.ProvinceId == casusBelli.ProvinceId
        && job.CountyId == casusBelli.CountyId);

    public bool IsCountOfCounty(VeyrandCounty county) =>
        ListJobs.Exists(job => job.Type == VeyrandNpcJob.JobType.Count && job.CountyId == county.Id);

    public bool CanRule() => !IsReligiousNpc && (IsMale() || VeyrandGameEngine.Instance.GetSaveSettings().CanWomenRule);

    /// <summary>
    /// A ruling title is not enough: a priest, or a woman where women may not rule, gets false even
    /// while holding one.
    /// </summary>
    public bool IsRuling()
    {
        foreach (var job in ListJobs)
        {
            if (job.IsRuling)
            {
                return CanRule();
            }
        }

        return false;
    }

    /// <summary>Where women may rule, husband and wife never rule at the same time.</summary>
    public bool CheckForCompleteCanRule()
    {
        if (!CanRule())
        {
            return false;
        }

        // Whoever already rules is not barred by a ruling spouse. No spouse at all counts as one
        // who does not rule.
        return !VeyrandGameEngine.Instance.GetSaveSettings().CanWomenRule || IsRuling() || GetWeddedSpouse()?.IsRuling() != true;
    }

    private static int CountOpinionLost(int titles, int allowed) => Math.Max(0, titles - allowed) * OpinionLostForEachTitle;

    internal int CountRulingJobs()
    {
        var count = 0;
        foreach (var job in ListJobs)
        {
            count += job.IsRuling ? 1 : 0;
        }

        return count;
    }

    /// <summary>The same land, whether it is ruled or only borne.</summary>
    private static bool IsSamePlace(VeyrandNpcJob job, VeyrandNpcJob other) =>
        job.Type == other.Type && job.ProvinceId == other.ProvinceId && job.KingdomId == other.KingdomId && IsSameText(job.CountyId, other.CountyId);

    /// <summary>
    /// A missing county id may be null or empty, and both mean the same here.
    /// </summary>
    private static bool IsSameText(string text, string other) =>
        string.IsNullOrEmpty(text) ? string.IsNullOrEmpty(other) : text == other;

    private VeyrandNpcJob FindHighestJob(bool mustRule, bool canBeKing)
    {
        VeyrandNpcJob best = null;
        foreach (var job in ListJobs)
        {
            if (mustRule && !job.IsRuling || !canBeKing && job.Type == VeyrandNpcJob.JobType.King)
            {
                continue;
            }

            // Among equal ranks a ruling title beats a borne one; otherwise the earliest in the
            // list wins.
            if (best == null || job.Type > best.Type || job.Type == best.Type && job.IsRuling && !best.IsRuling)
            {
                best = job;
            }
        }

        return best;
    }

    private void ComputeHighestJob()
    {
        highestJobCache = FindHighestJob(false, true);
        // Only ever rises: a duke who falls back to courtier keeps duke as his best title.
        if (highestJobCache != null && highestJobCache.Type > BestJobTitleHeld)
        {
            BestJobTitleHeld = highestJobCache.Type;
        }
    }
}
