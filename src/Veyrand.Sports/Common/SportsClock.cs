namespace Veyrand.Sports.Common;

/// <summary>The wall clock of the leagues, which a host or a test can replace.</summary>
public static class SportsClock
{
    public static TimeProvider Time { get; set; } = TimeProvider.System;

    /// <summary>Milliseconds since 1970.</summary>
    public static double Timestamp => Time.GetUtcNow().ToUnixTimeMilliseconds();

    public static DateTime Now => Time.GetLocalNow().DateTime;
}
