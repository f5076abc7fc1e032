using Veyrand.Core.Platform;

namespace Veyrand.Core.Simulation;

/// <summary>A kind of money in the shop.</summary>
public class Currency
{
    public string Id;
    public string Name;
    public Sprite Icon;
    public string Description;
}
