using System.Diagnostics;

namespace Veyrand.Core.Platform;

/// <summary>A game thread whose clock is moved by hand, so that delays take no real time.</summary>
public sealed class HeadlessMainThread : MainThread
{
    private long now;

    protected override long Now => now;

    /// <summary>Lets so many milliseconds pass and runs what falls due, one delay after another.</summary>
    public void Advance(int milliseconds)
    {
        var end = now + milliseconds;
        Pump();
        while (NextDue is { } due && due <= end)
        {
            now = Math.Max(now, due);
            Pump();
        }

        now = end;
        Pump();
    }

    /// <summary>Pumps until the task is done, jumping over delays; throws what the task throws, or after so many real seconds.</summary>
    public void Complete(Task task, double timeoutSeconds = 30)
    {
        var clock = Stopwatch.StartNew();
        while (!task.IsCompleted)
        {
            Pump();
            if (task.IsCompleted || HasPosted)
            {
                continue;
            }

            if (NextDue is { } due)
            {
                now = Math.Max(now, due);
            }
            else
            {
                Thread.Sleep(1);
            }

            if (clock.Elapsed.TotalSeconds > timeoutSeconds)
            {
                throw new TimeoutException("The task did not end: it waits for something that nobody does");
            }
        }

        task.GetAwaiter().GetResult();
    }

    public T Complete<T>(Task<T> task, double timeoutSeconds = 30)
    {
        Complete((Task)task, timeoutSeconds);
        return task.Result;
    }
}
