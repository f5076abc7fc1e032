/*
 * Gives SportsContent.LoadCatalogue a type for the catalogue that the attribute names.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>All championship rings.</summary>
[Catalogue("rings")]
public class CollectableRings
{
    [MustBeSet]
    public List<CollectableRing> ListRings = [];
}
