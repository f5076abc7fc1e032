/*
 * Ties one scout to one prospect by their ids; a new report stands at LOW accuracy, rating 0 and a
 * variation factor of 1 until filled in.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>What a scout believes a prospect is worth.</summary>
[Stored]
public class ScoutingReport(string scoutId, string playerId)
{
    public string ScoutId = scoutId;
    public string PlayerId = playerId;
    public ScoutingReportAccuracy AccuracyLevel;
    public int Rating;
    public float VariationFactor = 1;
    public string ReportText;

    public enum ScoutingReportAccuracy
    {
        LOW = 0,
        MEDIUM = 1,
        HIGH = 2,
    }
}
