namespace Veyrand.Game;

/// <summary>What the operating system does for the interface.</summary>
public static class OsTaskHelper
{
    private const string CommunityUrl = "https://community.ostelric.example";

    /// <summary>Opens the page where players meet and say what they think of the game.</summary>
    public static void OpenCommunity() => OpenLink(CommunityUrl);

    public static void OpenLink(string url) => GamePlatform.Host.OpenLink(url);
}
