namespace Veyrand.Core.Platform;

/// <summary>The service that takes reports of what went wrong.</summary>
public interface IUserReports
{
    Task Ping();

    Task Submit(UserReport report);
}
