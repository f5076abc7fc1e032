using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Platform;

/// <summary>Where the makers and other players are found. What has no address is not offered.</summary>
[Catalogue("links")]
public class BuildLinks
{
    /// <summary>The players' chat.</summary>
    public string Community;
    public string Forum;
    public string Photos;
    public string Newsletter;

    /// <summary>A "mailto:" address.</summary>
    public string Support;

    public static BuildLinks Current => CatalogueShelf.Get<BuildLinks>("links");
}
