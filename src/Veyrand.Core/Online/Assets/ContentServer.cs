namespace Veyrand.Core.Online;

/// <summary>The server that keeps pictures outside the game, when one is set.</summary>
public static class ContentServer
{
    /// <summary>Scheme and host, such as "https://host"; empty while there is none.</summary>
    public static string BaseAddress { get; set; } = "";

    /// <summary>The full address of a path on the server; null without a server.</summary>
    public static string GetAddress(string path) => string.IsNullOrEmpty(BaseAddress) ? null : BaseAddress + path;
}
