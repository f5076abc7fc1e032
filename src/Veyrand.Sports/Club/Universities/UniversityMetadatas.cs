/*
 * Holds the configured universities, policies and buildings and finds each by a linear search on
 * its id, giving null when none matches.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>The catalogue of universities, with the policies and buildings of the one that the coach runs.</summary>
[Catalogue("universities")]
public class UniversityMetadatas
{
    /// <summary>
    /// The order matters: UniversityEngine founds its leagues from the first twenty entries, the
    /// first ten of them in the first league.
    /// </summary>
    [MustBeSet]
    public List<UniversityMetadata> ListMetadatas = [];
    [MustBeSet, Percent]
    public int ProbabilityToBeFired;
    [MustBeSet]
    public int AvailablePolicies;
    [MustBeSet]
    public List<MyUniversityPolicy> ListPolicies = [];
    [MustBeSet]
    public int AvailableBuildings;
    [MustBeSet]
    public List<MyUniversityBuilding> ListBuildings = [];

    public UniversityMetadata GetMetadataById(int id) => ListMetadatas.Find(university => university.Id == id);

    public MyUniversityPolicy GetPolicyById(string id) => ListPolicies.Find(policy => policy.Id == id);

    public MyUniversityBuilding GetBuildingById(string id) => ListBuildings.Find(building => building.Id == id);
}
