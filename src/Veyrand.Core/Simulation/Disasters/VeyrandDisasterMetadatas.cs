using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>The catalogue of disasters and how often one strikes.</summary>
[Catalogue("disasters")]
public class VeyrandDisasterMetadatas
{
    [MustBeSet, Percent]
    public int MonthlyProbabilityOfDisaster;
    [MustBeSet]
    public List<VeyrandDisasterMetadata> ListDisastersMetadatas = [];

    public VeyrandDisasterMetadata GetDisasterMetadataById(string id) => ListDisastersMetadatas.Find(disaster => disaster.Id == id);

    /// <summary>Any disaster that fits the season, or null.</summary>
    public VeyrandDisasterMetadata GetRandomDisaster(VeyrandWorld world)
    {
        var season = world.GetCurrentSeason();
        return ListDisastersMetadatas.FindAll(disaster => !disaster.IsSeasonal || disaster.ListEligibleDisasterSeasons.Contains(season)).Sample();
    }
}
