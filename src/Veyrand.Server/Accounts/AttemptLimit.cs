using System.Net;
using System.Net.Sockets;
using Veyrand.Server.Hosting;

namespace Veyrand.Server.Accounts;

/// <summary>Counts how often each address has tried something within a minute, an hour or whatever the window is.</summary>
internal sealed class AttemptLimit(TimeProvider time, TimeSpan window)
{
    private readonly Dictionary<string, int> attempts = [];

    // Not the time of day: that can be set back, and would lock everybody out until it has caught up.
    private long windowStart = time.GetTimestamp();

    /// <summary>Answers how many that makes for the address of this caller.</summary>
    public int Count(Call call)
    {
        var caller = GetNetwork(call.Http.Connection.RemoteIpAddress);
        lock (attempts)
        {
            if (time.GetElapsedTime(windowStart) >= window)
            {
                attempts.Clear();
                windowStart = time.GetTimestamp();
            }

            return attempts[caller] = attempts.GetValueOrDefault(caller) + 1;
        }
    }

    /// <summary>Whoever has an IPv6 address has as many more as he likes, which all begin with the same eight bytes.</summary>
    private static string GetNetwork(IPAddress? address) => address is { AddressFamily: AddressFamily.InterNetworkV6, IsIPv4MappedToIPv6: false }
        ? Convert.ToHexString(address.GetAddressBytes(), 0, 8)
        : address?.ToString() ?? "";
}
