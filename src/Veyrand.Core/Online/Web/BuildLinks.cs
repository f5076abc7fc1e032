using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Online;

/// <summary>Where the makers and other players are found. A path is a page of the server; what has no address is not offered.</summary>
[Catalogue("links")]
public class BuildLinks
{
    /// <summary>The players' chat.</summary>
    public string Community;
    public string Forum;
    public string Photos;

    /// <summary>Where news by mail can be had; the game's own server sends none.</summary>
    public string Newsletter;

    /// <summary>A "mailto:" address, or a page that takes the same "subject" and "body".</summary>
    public string Support;

    /// <summary>Where the newest version is to be had.</summary>
    public string Store;

    /// <summary>Where players rate the game; the game's own server has no such place.</summary>
    public string Reviews;
    public string Privacy;

    public static BuildLinks Current => CatalogueShelf.Get<BuildLinks>("links").WithFullAddresses();

    private static string Complete(string link) => link is ['/', ..] ? ContentServer.GetAddress(link) : link;

    private BuildLinks WithFullAddresses() => new()
    {
        Community = Complete(Community),
        Forum = Complete(Forum),
        Photos = Complete(Photos),
        Newsletter = Complete(Newsletter),
        Support = Complete(Support),
        Store = Complete(Store),
        Reviews = Complete(Reviews),
        Privacy = Complete(Privacy),
    };
}
