namespace Veyrand.Core.Platform;

/// <summary>The platform that the game runs on: the window's services, or their headless doubles in a test.</summary>
public static class GamePlatform
{
    public static IGameHost Host { get; set; }

    public static IMainThread MainThread { get; set; }

    public static IAssetStore Assets { get; set; }

    public static IAudio Audio { get; set; }

    public static IGameUi Ui { get; set; }

    public static IWorldMap Map { get; set; }

    public static IGameBackend Backend { get; set; } = new OfflineServer();

    public static ICloudFileStore CloudFiles { get; set; } = new OfflineServer();
}
