using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;

namespace Veyrand.Sports.Press;

/// <summary>The lines of the basketball commentary, how often they come, and the moments in which the coach may step in.</summary>
[Catalogue("court-samples")]
public class PersonaCourtSamples
{
    public List<PersonaCourtSample> ListSamples = [];
    public List<string> ListSummarySteals = [];
    public List<BasketTimeShiftSituation> ListTimeShiftSituations = [];

    [Percent]
    public int PostProbabilityDunk = 10;

    [Percent]
    public int PostProbabilityBlocks = 90;

    [Percent]
    public int PostProbabilitySteals = 75;

    [Percent]
    public int PostProbabilityThrees = 15;
}
