using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <summary>The server that keeps pictures and pages outside the game.</summary>
public static class ContentServer
{
    /// <summary>False when the game is played offline.</summary>
    public static bool IsConfigured => GetAddress("") != null;

    /// <summary>True for the server inside the game: its files lie on this computer, and nobody else plays there.</summary>
    public static bool IsOwn => GamePlatform.Web.Address == ServerConnection.OwnAddress;

    /// <summary>What the addresses of painted portraits begin with; empty without a server.</summary>
    public static string PortraitsAddress => GetAddress(IlvaneApi.ImagesPath)?.TrimEnd('/') ?? "";

    /// <summary>The full address of a path on the server; null without a server.</summary>
    public static string GetAddress(string path) => GamePlatform.Web.Address is { Length: > 0 } address ? address + path : null;

    /// <summary>True for https and for the server's own addresses. Those of the game's own server always count: a saved game may hold them.</summary>
    public static bool IsTrusted(string url) => url?.StartsWith("https://", StringComparison.Ordinal) == true
        || ServerConnection.IsBelow(url, GamePlatform.Web.Address)
        || ServerConnection.IsBelow(url, ServerConnection.OwnAddress);
}
