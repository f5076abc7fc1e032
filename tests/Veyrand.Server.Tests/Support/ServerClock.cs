using Microsoft.Extensions.Time.Testing;

namespace Veyrand.Server.Tests.Support;

/// <summary>A clock that can be set like a real one: its time stamps, by which durations are measured, go on as if nothing had happened.</summary>
public sealed class ServerClock(DateTimeOffset start) : FakeTimeProvider(start)
{
    private TimeSpan setBy;

    public void Set(TimeSpan by)
    {
        setBy += by;
        AdjustTime(GetUtcNow() + by);
    }

    public override long GetTimestamp() => base.GetTimestamp() - setBy.Ticks;
}
