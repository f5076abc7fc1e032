using System.Net;
using System.Net.Sockets;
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
        var caller = GetNetwork(call.Http.Connection.RemoteIpAddress);
        lock (attempts)
        {
            if (time.GetElapsedTime(windowStart) >= Window)
            {
                attempts.Clear();
                windowStart = time.GetTimestamp();
            }

            attempts[caller] = attempts.GetValueOrDefault(caller) + 1;
            Refusal.Unless(attempts[caller] <= MostAttempts, nameof(SignInError.TooManyAttempts), StatusCodes.Status429TooManyRequests);
        }
    }

    /// <summary>Whoever has an IPv6 address has as many more as he likes, which all begin with the same eight bytes.</summary>
    private static string GetNetwork(IPAddress? address) => address is { AddressFamily: AddressFamily.InterNetworkV6, IsIPv4MappedToIPv6: false }
        ? Convert.ToHexString(address.GetAddressBytes(), 0, 8)
        : address?.ToString() ?? "";
}
