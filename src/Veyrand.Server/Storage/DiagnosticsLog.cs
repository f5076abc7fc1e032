using System.Text.Json;
using Veyrand.Core.Platform;

namespace Veyrand.Server.Storage;

/// <summary>Telemetry and reports, for whoever runs the server to read. Anybody may write here, so only the newest rows are kept.</summary>
internal sealed class DiagnosticsLog(Database database)
{
    private const int MostEvents = 100_000;

    /// <summary>The most that a game sends at once.</summary>
    private const int MostEventsOfACall = 200;
    private const int MostReports = 100;
    private const int MostLetters = 1000;

    public void AddEvents(string? sender, IEnumerable<TelemetryEvent?> events) => database.Write(() =>
    {
        database.RequireRoom();
        foreach (var entry in events.OfType<TelemetryEvent>().Take(MostEventsOfACall))
        {
            var parameters = entry.Parameters == null ? null : JsonSerializer.Serialize(entry.Parameters);
            database.Run($"""
                INSERT INTO telemetry (date, sender, channel, name, parameters)
                VALUES ({database.NowMs}, substr({sender}, 1, 64), {entry.Channel.ToString()}, substr({entry.Name}, 1, 200),
                    substr({parameters}, 1, {MostLetters}))
                """);
        }

        database.Run($"DELETE FROM telemetry WHERE id <= (SELECT MAX(id) FROM telemetry) - {MostEvents}");
    });

    public void AddReport(UserReport report) => database.Write(() =>
    {
        database.RequireRoom();
        database.Run($"""
            INSERT INTO reports (date, metadata, dimensions, screenshot, thumbnail)
            VALUES ({database.NowMs}, {JsonSerializer.Serialize(report.DeviceMetadata)}, {JsonSerializer.Serialize(report.Dimensions)},
                {report.Screenshot}, {report.Thumbnail})
            """);
        database.Run($"DELETE FROM reports WHERE id <= (SELECT MAX(id) FROM reports) - {MostReports}");
    });
}
