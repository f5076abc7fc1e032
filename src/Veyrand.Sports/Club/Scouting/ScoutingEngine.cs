/*
 * Holds the scouts, reports and scouted prospects of the current save, and works out how far a
 * scout misjudges a player. Each list stays null until it is first needed, is then loaded from its
 * slot key, and is kept in memory until RestartGame drops it. The save methods write the lists
 * back under the same keys. GetProspectRating blurs the true value from GetDraftRating, and
 * GenerateGenericScout gives a scout his identity before asking GenerateScoutBio for his story.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;

namespace Veyrand.Sports.Club;

/// <summary>The scouting department: what it keeps, and how far its ratings stray from the truth.</summary>
public partial class ScoutingEngine : SportsEngine<ScoutingEngine>
{
    private const string PREFS_SCOUTS = "PREFS_SCOUTS";
    private const string PREFS_SCOUTING_REPORTS = "PREFS_SCOUTING_REPORTS";
    private const string PREFS_SCOUTING_BATTERS = "PREFS_SCOUTING_BATTERS";
    private const string PREFS_SCOUTING_PITCHERS = "PREFS_SCOUTING_PITCHERS";
    private const int MAX_REPORTED_RATING = 80;

    private List<Scout> listScouts;
    private List<ScoutingReport> listScoutingReports;
    private List<BaseballBatter> listScoutedBatters;
    private List<BaseballPitcher> listScoutedPitchers;

    public ScoutingMetadata ScoutingMetadata { get; private set; }

    public List<BaseballBatter> ListScoutedBatters
    {
        get
        {
            LoadProspects();
            return listScoutedBatters;
        }
    }

    public List<BaseballPitcher> ListScoutedPitchers
    {
        get
        {
            LoadProspects();
            return listScoutedPitchers;
        }
    }

    private static BaseProceduralTextEngine proceduralTextEngine => DataContainer.Instance.ProceduralTextEngine;

    /// <summary>What a prospect is truly worth, on the scale of the reports.</summary>
    public static double GetDraftRating(SportsPlayer prospect) => prospect switch
    {
        BaseballPlayer player => BaseballRatingHelper.GetDraftRating(player),
        BasketballPlayer player => BasketballRatingHelper.GetDraftRating(player),
        FootballPlayer player => FootballRatingHelper.GetDraftRating(player),
        _ => 0,
    };

    /// <summary>
    /// Must come before any rating or text is made, since the property starts out null.
    /// </summary>
    public void InitMetadata(ScoutingMetadata metadata) => ScoutingMetadata = metadata;

    /// <summary>
    /// Clears memory only and leaves the slot untouched, so the next access loads again.
    /// </summary>
    public override void RestartGame()
    {
        listScouts = null;
        listScoutingReports = null;
        listScoutedBatters = null;
        listScoutedPitchers = null;
        draftScouts = null;
    }

    /// <summary>
    /// Can return null when nothing is stored, whereas the reports become an empty list; callers
    /// must check, as SaveListScouts does.
    /// </summary>
    public List<Scout> GetListScouts() => listScouts ??= DataContainer.Instance.LoadFromSlot<List<Scout>>(PREFS_SCOUTS);

    public List<ScoutingReport> GetListScoutingReports() =>
        listScoutingReports ??= DataContainer.Instance.LoadFromSlot<List<ScoutingReport>>(PREFS_SCOUTING_REPORTS) ?? [];

    public void LoadProspects()
    {
        listScoutedBatters ??= DataContainer.Instance.LoadFromSlot<List<BaseballBatter>>(PREFS_SCOUTING_BATTERS) ?? [];
        listScoutedPitchers ??= DataContainer.Instance.LoadFromSlot<List<BaseballPitcher>>(PREFS_SCOUTING_PITCHERS) ?? [];
    }

    public Task SaveListScouts() => GetListScouts() == null ? Task.CompletedTask : DataContainer.Instance.SaveToSlotAsync(PREFS_SCOUTS, listScouts);

    /// <summary>
    /// Looks at the field without loading it: reports that were not loaded cannot have changed and
    /// need no writing.
    /// </summary>
    public Task SaveListScoutingReports() =>
        listScoutingReports == null ? Task.CompletedTask : DataContainer.Instance.SaveToSlotAsync(PREFS_SCOUTING_REPORTS, listScoutingReports);

    /// <summary>
    /// Going through the properties loads the lists first, so a save before any read does not write
    /// null over stored prospects.
    /// </summary>
    public Task SaveListProspects() =>
        Task.WhenAll(
            DataContainer.Instance.SaveToSlotAsync(PREFS_SCOUTING_BATTERS, ListScoutedBatters),
            DataContainer.Instance.SaveToSlotAsync(PREFS_SCOUTING_PITCHERS, ListScoutedPitchers));

    /// <summary>
    /// The fields are set first because the save methods read them. A null list is not written as
    /// null: scouts and prospects are loaded from the slot again, and reports are skipped.
    /// </summary>
    public Task ImportGameSave(List<Scout> scouts, List<ScoutingReport> reports, List<BaseballBatter> batters, List<BaseballPitcher> pitchers)
    {
        (listScouts, listScoutingReports, listScoutedBatters, listScoutedPitchers) = (scouts, reports, batters, pitchers);
        return Task.WhenAll(SaveListScouts(), SaveListScoutingReports(), SaveListProspects());
    }

    /// <summary>The rating as the scout sees it, and the factor by which he is off.</summary>
    public Pair<int, double> GetProspectRating(Scout scout, SportsPlayer prospect, ScoutingReport.ScoutingReportAccuracy accuracy)
    {
        var spread = accuracy switch
        {
            ScoutingReport.ScoutingReportAccuracy.LOW => ScoutingMetadata.ScoutRatingLowAccuracy,
            ScoutingReport.ScoutingReportAccuracy.MEDIUM => ScoutingMetadata.ScoutRatingMediumAccuracy,
            ScoutingReport.ScoutingReportAccuracy.HIGH => ScoutingMetadata.ScoutRatingHighAccuracy,
            _ => 0,
        };
        // Each level above 1 takes five points off: LOW at level 3 gives 50 - 15 + 5 = 40, hence a
        // factor from 0.6 to about 1.4. The floor of 1 matters for HIGH at level 4, where 10 - 20
        // + 5 = -5 would reverse the bounds of the draw.
        spread = Math.Max(1, spread - 5 * scout.Level + 5);
        var multiplier = RandomExtension.NextInt(100 - spread, 100 + spread) / 100.0;
        // At LOW accuracy a base rating of 1 or more on the scout is returned unchanged, though
        // the multiplier is still drawn anew. Otherwise the true rating is scaled and cut to a
        // whole number, such as 60 * 0.75 = 45.
        var keepsFirstImpression = accuracy == ScoutingReport.ScoutingReportAccuracy.LOW && scout.ScoutedPlayerBaseRating >= 1;
        return new(keepsFirstImpression ? scout.ScoutedPlayerBaseRating : (int)(GetDraftRating(prospect) * multiplier), multiplier);
    }

    private T GenerateGenericScout<T>(T scout)
        where T : Scout
    {
        // Nickname and first name come before the biography because it is filled from them. Age,
        // OriginCity and Name must already be set for the same reason.
        scout.Nickname = ScoutingMetadata.ListNicknames.Sample();
        scout.GenerateFirstNameFromGender(proceduralTextEngine.ProceduralTextMetadata);
        scout.Bio = GenerateScoutBio(scout, ScoutingMetadata.ListScoutBios.Sample(), scout.Nickname);
        return scout;
    }
}
