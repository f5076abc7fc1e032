namespace Veyrand.Core.Platform;

/// <summary>The platform that the game runs on: the window's services, or their headless doubles in a test.</summary>
public static class GamePlatform
{
    static GamePlatform() => Connect(ServerConnection.Offline());

    public static IGameHost Host { get; set; }

    public static IMainThread MainThread { get; set; }

    public static IAssetStore Assets { get; set; }

    public static IAudio Audio { get; set; }

    public static IGameUi Ui { get; set; }

    public static IWorldMap Map { get; set; }

    public static IGameBackend Backend { get; set; }

    public static IWebService Web { get; set; }

    public static IPlayerAuthentication Authentication { get; set; }

    public static ICloudFileStore CloudFiles { get; set; }

    public static IRemoteConfiguration Configuration { get; set; }

    public static ITelemetry Telemetry { get; set; }

    public static IUserReports Reports { get; set; }

    /// <summary>Has all online services go to this server, with nobody logged in yet.</summary>
    public static void Connect(ServerConnection server)
    {
        var user = new HttpPlayerAuthentication(server);
        Backend = new HttpGameBackend(server);
        Web = new HttpWebService(server);
        Authentication = user;
        CloudFiles = new HttpCloudFileStore(server, user);
        Configuration = new HttpRemoteConfiguration(server, user);
        Telemetry = new HttpTelemetry(server);
        Reports = new HttpUserReports(server);
    }
}
