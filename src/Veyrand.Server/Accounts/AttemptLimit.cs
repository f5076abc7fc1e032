using Veyrand.Core.Platform;
using Veyrand.Server.Hosting;

namespace Veyrand.Server.Accounts;

/// <summary>Lets each address try a password only so often a minute.</summary>
internal sealed class AttemptLimit(TimeProvider time)
{
    private const int MostAttempts = 10;

    private readonly Dictionary<string, int> attempts = [];
    private DateTimeOffset windowEnd;

    public void Count(Call call)
    {
        var address = call.Http.Connection.RemoteIpAddress?.ToString() ?? "";
        lock (attempts)
        {
            if (time.GetUtcNow() >= windowEnd)
            {
                attempts.Clear();
                windowEnd = time.GetUtcNow().AddMinutes(1);
            }

            attempts[address] = attempts.GetValueOrDefault(address) + 1;
            Refusal.Unless(attempts[address] <= MostAttempts, nameof(SignInError.TooManyAttempts), StatusCodes.Status429TooManyRequests);
        }
    }
}
