using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Common;

/// <summary>A collection of players that an event draws from.</summary>
public class MpEventPlayers
{
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string Name;
    public Sprite Icon;
    public bool IsCollectionHidden;
    public bool IncludesSuperLegends;
}
