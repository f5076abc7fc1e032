namespace Veyrand.Core.Platform;

/// <summary>Takes usage statistics and crash breadcrumbs. Nobody waits for them, and what can't be delivered is dropped.</summary>
public interface ITelemetry
{
    void Record(TelemetryEvent entry);
}
