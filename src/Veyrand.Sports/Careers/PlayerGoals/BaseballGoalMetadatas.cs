using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;

namespace Veyrand.Sports.Careers;

/// <summary>The goals of favourite batters and pitchers.</summary>
[Catalogue("baseball-goals")]
public class BaseballGoalMetadatas
{
    [MustBeSet]
    public List<BaseballPlayerGoalMetadata> ListGoalMetadatas = [];
}
