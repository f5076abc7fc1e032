using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;

namespace Veyrand.Sports.Careers;

/// <summary>The goals of favourite basketball players.</summary>
[Catalogue("basket-goals")]
public class BasketGoalMetadatas
{
    [MustBeSet]
    public List<BasketPlayerGoalMetadata> ListGoalMetadatas = [];
}
