namespace Veyrand.Core.Foundation;

/// <summary>Real time: time stamps in Unix milliseconds and the durations shown to the player.</summary>
public static class TimeUtils
{
    public const int DAY_MS = 86400000;
    private const double LongestDurationMs = 99_999d * 24 * 3600 * 1000;
    public const string HOURS_FORMATTER = @"{0:hh\:mm\:ss}";
    public const string DAY_FORMATTER = @"{0:hh\:mm\:ss}";

    public static readonly DateTime Epoch = DateTime.UnixEpoch;

    /// <summary>Replaces the clock, so that a test can let days of real time pass.</summary>
    internal static Func<DateTimeOffset> Clock { get; set; } = () => DateTimeOffset.UtcNow;

    /// <summary>Measures how long something takes or is ago: unlike the clock, it is never set back.</summary>
    internal static TimeProvider Stopwatch { get; set; } = TimeProvider.System;

    public static double GetCurrentTimestamp() => Clock().ToUnixTimeMilliseconds();

    /// <summary>
    /// Whether something that comes once in a period may come again. When it seems further away than that, the clock was ahead and has been put right.
    /// </summary>
    public static bool IsDue(double next, double period) => next <= GetCurrentTimestamp() || next > GetCurrentTimestamp() + period;

    /// <summary>The time left until then, or null when it has passed.</summary>
    public static string GetRemainingDuration(double target, string format = null)
    {
        var remaining = target - GetCurrentTimestamp();
        return remaining <= 0 ? null : FormatDuration(remaining, format);
    }

    public static string GetFormattedDuration(double durationInMs) => FormatDuration(durationInMs, null);

    public static long ConvertDateTimeToTimestampInSeconds(DateTime value) => (long)(value - Epoch).TotalSeconds;

    public static DateTime TimestampToDateTime(double time) => Epoch.AddMilliseconds(time).ToLocalTime();

    public static int GetIso8601WeekNumber(DateTime date)
    {
        var thursday = date.AddDays(3 - ((int)date.DayOfWeek + 6) % 7);
        return (thursday.DayOfYear - 1) / 7 + 1;
    }

    private static string FormatDuration(double durationInMs, string format)
    {
        // A server may name any moment as the end of something.
        var duration = TimeSpan.FromMilliseconds(Math.Clamp(durationInMs, -LongestDurationMs, LongestDurationMs));
        var clock = string.Format(format ?? HOURS_FORMATTER, duration);
        return format == null && duration.Days > 0 ? TranslationService.Instance.GetString("common_days_and_hours", duration.Days, clock) : clock;
    }
}
