namespace Veyrand.Core.Platform;

/// <summary>Which service a telemetry event is meant for.</summary>
public enum TelemetryChannel
{
    DesignEvent = 0,
    AppEvent = 1,
    Breadcrumb = 2,
    CrashMetadata = 3,
    PlayerEvent = 4,
    Crash = 5,
}
