namespace Veyrand.Game;

/// <summary>What the operating system does for the interface.</summary>
public static class OsTaskHelper
{
    public static void OpenLink(string url) => GamePlatform.Host.OpenLink(url);
}
