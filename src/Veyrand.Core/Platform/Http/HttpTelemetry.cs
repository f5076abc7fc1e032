namespace Veyrand.Core.Platform;

/// <summary>Telemetry over HTTP: one request at a time, away from the game thread, with all that has gathered since the last.</summary>
public sealed class HttpTelemetry(ServerConnection server) : ITelemetry
{
    private const int MostWaiting = 200;

    private readonly string path = $"/telemetry/{Guid.NewGuid():N}";
    private readonly List<TelemetryEvent> waiting = [];
    private bool isSending;

    public void Record(TelemetryEvent entry)
    {
        lock (waiting)
        {
            if (!server.IsAvailable || waiting.Count >= MostWaiting)
            {
                return;
            }

            waiting.Add(entry);
            if (!isSending)
            {
                isSending = true;
                _ = Task.Run(SendAll);
            }
        }
    }

    private async Task SendAll()
    {
        while (TakeWaiting() is [_, ..] batch)
        {
            // A failure is not even logged: the log feeds the telemetry.
            await server.Post(path, batch).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        }
    }

    private List<TelemetryEvent> TakeWaiting()
    {
        lock (waiting)
        {
            List<TelemetryEvent> batch = [.. waiting];
            waiting.Clear();
            isSending = batch.Count > 0;
            return batch;
        }
    }
}
