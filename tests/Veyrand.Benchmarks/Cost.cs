/*
 * Measures an action by taking a snapshot of running totals before and after it and subtracting
 * the two. Rank picks a median or a percentile from many such costs, and Report prints one, with a
 * limit if wanted.
 */
using System.Diagnostics;
using System.Runtime;
using System.Runtime.InteropServices;

namespace Veyrand.Benchmarks;

/// <summary>What something cost the thread that did it, in milliseconds and bytes. On a busy machine the processor time says more than the clock.</summary>
internal readonly record struct Cost(double Clock, double Processor, double Compiling, double Collecting, long Allocated)
{
    private const int ThreadClock = 3;

    /// <summary>
    /// An arbitrary zero for the clock; it cancels out when two snapshots are subtracted.
    /// </summary>
    private static readonly long Start = Stopwatch.GetTimestamp();

    /// <summary>
    /// Processor time is read only on Linux. Elsewhere it is NaN, which survives subtraction and
    /// makes every comparison with a limit false.
    /// </summary>
    public static Cost Now => new(
        Stopwatch.GetElapsedTime(Start).TotalMilliseconds,
        OperatingSystem.IsLinux() && GetTime(ThreadClock, out var time) == 0 ? (time.Seconds * 1e3) + (time.Nanoseconds / 1e6) : double.NaN,
        JitInfo.GetCompilationTime(true).TotalMilliseconds,
        GC.GetTotalPauseDuration().TotalMilliseconds,
        GC.GetAllocatedBytesForCurrentThread());

    public static Cost operator -(Cost end, Cost start) => new(
        end.Clock - start.Clock, end.Processor - start.Processor, end.Compiling - start.Compiling, end.Collecting - start.Collecting, end.Allocated -
            start.Allocated);

    public static Cost Of(Action action)
    {
        var start = Now;
        action();
        return Now - start;
    }

    /// <summary>The one that this share of them doesn't exceed.</summary>
    public static Cost Rank(IEnumerable<Cost> costs, double share)
    {
        var sorted = costs.OrderBy(cost => cost.Clock).ToList();
        // Needs at least one cost. The index is cut to a whole number: of 10 costs, a share of 0.5
        // gives 4, the fifth fastest, and 1 gives the slowest.
        return sorted[(int)((sorted.Count - 1) * share)];
    }

    public override string ToString() =>
        $"{Clock,9:0.00} ms (processor {Processor:0.0}, compiling {Compiling:0.0}, collecting {Collecting:0.0}, {Allocated / 1024} KB)";

    public void Report(string what, double limit = 0) =>
        Console.WriteLine($"{what,-30}{this}{(limit > 0 ? $"   limit {limit} ms{(Clock > limit ? "   EXCEEDED" : "")}" : "")}");

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int GetTime(int clock, out TimeSpec time);

    /// <summary>
    /// Passed to native code, so the order and size of the two fields must match the C struct.
    /// </summary>
    private readonly record struct TimeSpec(long Seconds, long Nanoseconds);
}
