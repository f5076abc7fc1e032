using System.Threading.RateLimiting;
using Microsoft.AspNetCore.StaticFiles;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Server.Content;
using Veyrand.Server.Hosting;
using Veyrand.Server.Storage;

namespace Veyrand.Server.Assets;

/// <summary>What needs no ticket: the optional files, the painted pictures, two of the configurations, telemetry and reports.</summary>
internal sealed class PublicEndpoints(ServerContent content, CdnFolder cdn, MatchmakingPictures pictures, DiagnosticsLog diagnostics)
{
    private static readonly FileExtensionContentTypeProvider Types = new();

    private readonly ConcurrencyLimiter reportTurns = new(new() { PermitLimit = 4, QueueLimit = 50 });

    public void Map(Routes open)
    {
        open.Get(CdnFolder.Route + "/cdn.json", call => cdn.List(call.Origin));
        open.Get(CdnFolder.Route + "/{**path}", call => Send(cdn.Find(call["path"])));
        open.Get(IlvaneApi.ImagesPath + "{name}", call => Send(pictures.Find(call["name"])));
        open.Get("/config/events", _ => content.Settings.EventConfiguration);
        open.Get("/config/app", _ => content.Settings.AppConfiguration);
        open.Accept<List<TelemetryEvent?>>("/telemetry/{run}", (call, events) => diagnostics.AddEvents(call["run"], events));

        var reports = open.Below("/api/userreporting/projects/{project}") with { MostBytes = 3 << 20 };
        reports.Post("/ping", _ => new { success = true });
        (reports with { Turns = reportTurns }).Accept<UserReport>("/reports", (_, report) => diagnostics.AddReport(report));
    }

    private static IResult Send(string? file) =>
        file == null ? Results.NotFound() : Results.File(file, Types.TryGetContentType(file, out var type) ? type : null);
}
