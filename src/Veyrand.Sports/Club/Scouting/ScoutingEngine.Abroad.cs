/*
 * Plays the scouts' work abroad one day at a time. GenerateScoutingDay lets idle scouts search;
 * one who finds a prospect waits until SetScoutingDecision chooses an accuracy. A LOW choice
 * produces the report at once, while the others are finished by later scouting days. Prospects and
 * reports are saved only when new ones appear, the scouts after each day. CloseScoutingSeason ends
 * all studies and starts again with the same scouts.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using Accuracy = Veyrand.Sports.Club.ScoutingReport.ScoutingReportAccuracy;

namespace Veyrand.Sports.Club;

/// <summary>Baseball's scouts abroad: one on each continent, finding and studying prospects day by day.</summary>
public partial class ScoutingEngine
{
    /// <summary>
    /// The empty fallback spares callers a null check, but it is a temporary list: a scout added to
    /// it would be lost.
    /// </summary>
    private List<Scout> Scouts => GetListScouts() ?? [];

    public bool IsAnyScoutBusy() => Scouts.Exists(scout => scout.IsBusy);

    public bool IsAnyScoutWaiting() => Scouts.Exists(scout => scout.IsWaitingADecision);

    public List<BaseballPlayer> GetListAllProspects() => [.. ListScoutedBatters, .. ListScoutedPitchers];

    /// <summary>
    /// A prospect is taken only while some scout's study names him, so he is available again once
    /// his report is finished.
    /// </summary>
    public List<BaseballPlayer> GetListAvailableProspects() =>
        GetListAllProspects().FindAll(prospect => !Scouts.Exists(scout => scout.ScoutedPlayerId == prospect.id));

    public BaseballPlayer GetScoutProspect(Scout scout) => GetListAllProspects().Find(prospect => prospect.id == scout.ScoutedPlayerId);

    public ScoutingReport GetReportForProspect(SportsPlayer prospect) => GetListScoutingReports().Find(report => report.PlayerId == prospect.id);

    public Task GenerateListScouts()
    {
        listScouts = ScoutingMetadata.ListContinents.ConvertAll(GenerateNewScout);
        return SaveListScouts();
    }

    public BaseballPlayer GenerateNewProspect(Continent continent)
    {
        BaseballPlayer prospect = SportsDice.RollsBelow(66)
            ? BaseballBatter.generateBatter(continent.ListNames.Sample(), BaseballBatter.POSITIONS.Sample(), 0, 0)
            : BaseballPitcher.generatePitcher(continent.ListNames.Sample(), 0, isStarter: SportsDice.RollsBelow(66), 0);
        prospect.Gender = BaseballDataContainer.Instance.GetSeason().PlayersGender;
        prospect.age = RandomExtension.NextInt(20, 26);
        prospect.ContinentId = continent.Id;
        prospect.OriginCity = continent.ListCities.Sample();
        return prospect;
    }

    public async Task GenerateScoutingDay(SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        // The loop below goes through listScouts itself, so the scouts must exist before it
        // starts.
        if (Scouts.Count == 0)
        {
            await GenerateListScouts();
        }

        var hasNewProspects = false;
        var hasNewReports = false;
        foreach (var scout in listScouts)
        {
            // A scout who finds somebody today starts waiting, and his countdown does not move
            // until a decision is made, because ContinueScouting is only called when he is not
            // waiting.
            if (!scout.IsBusy)
            {
                // Search must stay on the right of |=, which evaluates it for each idle scout; a
                // short-circuiting form could skip the rest after the first find.
                hasNewProspects |= Search(scout);
            }
            else if (!scout.IsWaitingADecision && scout.ContinueScouting(GetScoutProspect(scout)))
            {
                FinishStudy(scout);
                hasNewReports = true;
            }
        }

        if (hasNewProspects)
        {
            await SaveListProspects();
            Logger.Log("We have saved our prospect!");
        }

        if (hasNewReports)
        {
            await SaveListScoutingReports();
        }

        // Saved even on a day without finds or reports, since the studies' day counts may have
        // moved.
        await SaveListScouts();
    }

    public async Task SetScoutingDecision(Scout scout, Accuracy accuracy)
    {
        if (scout.GetsDecisionOnProspect(accuracy))
        {
            FinishStudy(scout);
            await SaveListScoutingReports();
        }

        await SaveListScouts();
    }

    /// <summary>
    /// Affects later searches only; a prospect already under study is kept.
    /// </summary>
    public Task SetMinSkillLevel(Scout.MinPlayerLevel minPlayerLevel)
    {
        Scouts.ForEach(scout => scout.MinPlayerSkillLevel = minPlayerLevel);
        return SaveListScouts();
    }

    public void GenerateScoutingReport(Continent continent, Scout scout, BaseballPlayer prospect)
    {
        // Days spent start at 1, so an immediate report is LOW and one more day makes 2, MEDIUM. A
        // HIGH study ends with 4 days. This only works before the scout's study is cleared.
        var accuracy = scout.ScoutedPlayerDaysSpent switch
        {
            2 => Accuracy.MEDIUM,
            >= 3 => Accuracy.HIGH,
            _ => Accuracy.LOW,
        };
        var rating = GetProspectRating(scout, prospect, accuracy);
        var report = new ScoutingReport(scout.Id, prospect.id) { AccuracyLevel = accuracy, Rating = Math.Min(MAX_REPORTED_RATING, rating.Item1) };
        report.ReportText = GenerateReportText(scout, prospect, report, rating.Item2);
        GetListScoutingReports().Add(report);
        Logger.Log(report.ReportText);
    }

    /// <summary>
    /// Without a pick the scout is null and nobody is credited with a drafted player.
    /// </summary>
    public Task CloseScoutingSeason(Scout scoutWithPick = null)
    {
        scoutWithPick?.OnProspectDrafted();
        Scouts.ForEach(scout => scout.CloseScoutingSeason());
        return ImportGameSave(listScouts, [], [], []);
    }

    private Scout GenerateNewScout(Continent continent) =>
        GenerateGenericScout(new Scout(continent.ListNames.Sample(), continent.Id, continent.ListCities.Sample()));

    /// <summary>A day's search of an idle scout; true when he found somebody worth a look.</summary>
    private bool Search(Scout scout)
    {
        if (!SportsDice.RollsBelow(ScoutingMetadata.ProspectProbability))
        {
            return false;
        }

        // The impression left by the last prospect must not stand in for this one's.
        scout.ScoutedPlayerBaseRating = 0;
        // The id serves as an index here, so ListContinents has to stay in the order of its ids.
        var prospect = GenerateNewProspect(ScoutingMetadata.ListContinents[scout.CurrentContinentId]);
        var rating = GetProspectRating(scout, prospect, Accuracy.LOW).Item1;
        // A LOW minimum lets anyone through. A prospect under the threshold is dropped before
        // joining any list, and the scout stays idle until another day.
        if ((scout.MinPlayerSkillLevel == Scout.MinPlayerLevel.MEDIUM && rating < ScoutingMetadata.ScoutSkillMediumThreshold)
            || (scout.MinPlayerSkillLevel == Scout.MinPlayerLevel.HIGH && rating < ScoutingMetadata.ScoutSkillHighThreshold))
        {
            return false;
        }

        if (prospect is BaseballBatter batter)
        {
            ListScoutedBatters.Add(batter);
        }
        else
        {
            ListScoutedPitchers.Add((BaseballPitcher)prospect);
        }

        scout.StartScouting(prospect);
        scout.ScoutedPlayerBaseRating = rating;
        Logger.Log("{0} has found a prospect {1} with a rating of {2}".Format(scout.Name, prospect.name, rating));
        return true;
    }

    private void FinishStudy(Scout scout)
    {
        // Writes the report before the study is cleared, as it needs the prospect and the days
        // spent. If the prospect is no longer listed there is no report, yet the scout is still
        // freed and the study counted.
        if (GetScoutProspect(scout) is { } prospect)
        {
            GenerateScoutingReport(ScoutingMetadata.ListContinents[scout.CurrentContinentId], scout, prospect);
        }

        scout.HasFinishedScoutingReport();
    }
}
