/*
 * Supplies the short interviews as random events, with one probability for all seasons.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>The catalogue of short interviews.</summary>
[Catalogue("mini-interviews")]
public class MiniInterviews : RandomEvents
{
    [Percent]
    public int MiniInterviewProbability = 20;

    [MustBeSet]
    public List<MiniInterview> ListInterviews = [];

    public override int GetOverridingEventProbability(Season season) => MiniInterviewProbability;

    /// <summary>
    /// Copies into a new list, since a list of interviews can't be passed as a list of events;
    /// changing the result leaves the catalogue alone.
    /// </summary>
    public override List<RandomEvent> GetEvents() => [.. ListInterviews];
}
