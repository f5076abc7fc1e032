using Veyrand.Core.Foundation;

namespace Veyrand.Core.Platform;

/// <summary>The report service over HTTP.</summary>
public sealed class HttpUserReports(ServerConnection server) : IUserReports
{
    private const string ProjectId = "veyrand";

    public Task Ping() => server.Post("/api/userreporting/projects/{0}/ping".Format(ProjectId), "Ping");

    public Task Submit(UserReport report) => server.Post($"/api/userreporting/projects/{ProjectId}/reports", report);
}
