using Veyrand.Core.Online;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Foundation;

/// <summary>Tells whether a text from outside has the form that it should have.</summary>
public static class RegexUtilities
{
    private static readonly string[] OwnFolders = ["default/", "npc/"];
    private static readonly string[] PictureEndings = [".jpg", ".jpeg", ".png"];

    /// <summary>True for one of the game's own portraits, for whatever the server of portraits has, and for a picture on the web.</summary>
    public static bool ValidateImageUrl(string url) => url != null
        && !url.Contains("..", StringComparison.Ordinal)
        && (OwnFolders.Any(folder => url.StartsWith(folder, StringComparison.Ordinal))
            || ServerConnection.IsBelow(url, ContentServer.PortraitsAddress)
            || (ContentServer.IsTrusted(url) && PictureEndings.Any(ending => url.EndsWith(ending, StringComparison.Ordinal))));
}
