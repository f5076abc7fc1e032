using Veyrand.Core.Platform;
using Veyrand.Server.Hosting;

namespace Veyrand.Server.Accounts;

/// <summary>Lets each address try a password only so often a minute.</summary>
internal sealed class AttemptLimit(TimeProvider time)
{
    private const int MostAttempts = 10;

    private static readonly TimeSpan Window = TimeSpan.FromMinutes(1);

    private readonly Dictionary<string, int> attempts = [];

    // Not the time of day: that can be set back, and would lock everybody out until it has caught up.
    private long windowStart = time.GetTimestamp();

    public void Count(Call call)
    {
        var address = call.Http.Connection.RemoteIpAddress?.ToString() ?? "";
        lock (attempts)
        {
            if (time.GetElapsedTime(windowStart) >= Window)
            {
                attempts.Clear();
                windowStart = time.GetTimestamp();
            }

            attempts[address] = attempts.GetValueOrDefault(address) + 1;
            Refusal.Unless(attempts[address] <= MostAttempts, nameof(SignInError.TooManyAttempts), StatusCodes.Status429TooManyRequests);
        }
    }
}
