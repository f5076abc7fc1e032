using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>The catalogue of player traits.</summary>
[Catalogue("will")]
public class WillData
{
    [MustBeSet]
    public List<WillTraitMetadata> listWillTraitMetadatas = [];
}
