/*
 * Holds the dynasties in a list and finds them by family id.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>The dynasties of a game.</summary>
[Stored]
public class VeyrandDynastyData
{
    public List<VeyrandDynasty> ListDynasties { get; set; } = [];

    /// <summary>
    /// The early null keeps characters without a family from matching a house that lacks an id.
    /// </summary>
    public VeyrandDynasty GetDynastyById(string id) =>
        string.IsNullOrEmpty(id) ? null : ListDynasties.Find(dynasty => dynasty.FamilyId == id);

    public void AddNewDynasty(VeyrandNpc founderNpc, VeyrandDynasty dynasty) => ListDynasties.Add(dynasty);
}
