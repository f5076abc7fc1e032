using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Common;

/// <summary>A ring that a champion can win.</summary>
public class CollectableRing
{
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string Name;
    public Sprite Sprite;
}
