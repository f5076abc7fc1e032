using Veyrand.Core.Platform;
using Veyrand.Server.Hosting;
using Veyrand.Server.Storage;

namespace Veyrand.Server.Accounts;

/// <summary>
/// Whom the server doesn't know yet: only so many in an hour from one address, and none into a full database.
/// Whoever is known is never asked.
/// </summary>
internal sealed class Newcomers(Database database, ServerOptions options, ILogger log)
{
    private readonly AttemptLimit arrivals = new(options.Time, TimeSpan.FromHours(1));

    public void Admit(Call call)
    {
        database.RequireRoom();
        var number = arrivals.Count(call);
        if (number == options.MostNewcomers + 1)
        {
            log.LogWarning("Too many new players within the hour from {Address}", call.Http.Connection.RemoteIpAddress);
        }

        Refusal.Unless(number <= options.MostNewcomers, nameof(SignInError.TooManyAttempts), StatusCodes.Status429TooManyRequests);
    }
}
