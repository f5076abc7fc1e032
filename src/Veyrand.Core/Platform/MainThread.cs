using System.Collections.Concurrent;
using System.Diagnostics;

namespace Veyrand.Core.Platform;

/// <summary>The game thread's queue: install it once on the game thread, pump it once a frame.</summary>
public class MainThread : SynchronizationContext, IMainThread
{
    private readonly ConcurrentQueue<Action> posted = new();
    private readonly PriorityQueue<Action, (long Due, long Order)> delays = new();
    private readonly Stopwatch stopwatch = Stopwatch.StartNew();
    private int threadId;
    private long delayCount;

    /// <summary>Milliseconds that delays are measured by.</summary>
    protected virtual long Now => stopwatch.ElapsedMilliseconds;

    /// <summary>When the next delay runs out; null when none is pending.</summary>
    protected long? NextDue => delays.TryPeek(out _, out var priority) ? priority.Due : null;

    protected bool HasPosted => !posted.IsEmpty;

    public bool IsCurrent => Environment.CurrentManagedThreadId == threadId;

    /// <summary>Makes the calling thread the game thread: what it awaits continues in <see cref="Pump"/>.</summary>
    public void Install()
    {
        threadId = Environment.CurrentManagedThreadId;
        SetSynchronizationContext(this);
    }

    public void Post(Action action) => posted.Enqueue(action);

    public override void Post(SendOrPostCallback callback, object state) => posted.Enqueue(() => callback(state));

    public override void Send(SendOrPostCallback callback, object state)
    {
        if (IsCurrent)
        {
            callback(state);
            return;
        }

        var done = new TaskCompletionSource();
        posted.Enqueue(() =>
        {
            try
            {
                callback(state);
                done.SetResult();
            }
            catch (Exception exception)
            {
                done.SetException(exception);
            }
        });
        done.Task.GetAwaiter().GetResult();
    }

    public override SynchronizationContext CreateCopy() => this;

    public void Pump()
    {
        // Only what is waiting now: an action that posts itself again must not hold up the frame.
        for (var left = posted.Count; left > 0 && posted.TryDequeue(out var action); left--)
        {
            Run(action);
        }

        var now = Now;
        while (delays.TryPeek(out _, out var priority) && priority.Due <= now)
        {
            Run(delays.Dequeue());
        }
    }

    public Task Delay(int milliseconds, CancellationToken token = default)
    {
        if (token.IsCancellationRequested)
        {
            return Task.FromCanceled(token);
        }

        var completion = new TaskCompletionSource();
        var registration = token.CanBeCanceled
            ? token.Register(() => Post(() => completion.TrySetCanceled(token)))
            : default;
        void Start() => delays.Enqueue(
            () =>
            {
                registration.Dispose();
                completion.TrySetResult();
            },
            (Now + Math.Max(0, milliseconds), delayCount++));

        if (IsCurrent)
        {
            Start();
        }
        else
        {
            Post(Start);
        }

        return completion.Task;
    }

    private static void Run(Action action)
    {
        try
        {
            action();
        }
        catch (OperationCanceledException)
        {
            // A flow whose owner has gone.
        }
        catch (Exception exception)
        {
            GamePlatform.Host?.WriteLog(LogKind.Exception, exception.Message, exception.ToString());
        }
    }
}
