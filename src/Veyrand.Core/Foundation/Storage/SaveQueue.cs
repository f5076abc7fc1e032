namespace Veyrand.Core.Foundation;

/// <summary>Does the work on the disk behind the game, one save after the other.</summary>
internal static class SaveQueue
{
    private static readonly Lock Gate = new();

    private static Task last = Task.CompletedTask;

    static SaveQueue() => AppDomain.CurrentDomain.ProcessExit += (_, _) => Wait();

    public static Task Run(Action work)
    {
        lock (Gate)
        {
            return last = last.ContinueWith(_ => work(), CancellationToken.None, TaskContinuationOptions.None, TaskScheduler.Default);
        }
    }

    /// <summary>Waits until everything is done; whoever ordered the work hears of its failure.</summary>
    public static void Wait()
    {
        Task waitingFor;
        lock (Gate)
        {
            waitingFor = last;
        }

        if (!waitingFor.IsCompleted)
        {
            waitingFor.ContinueWith(_ => { }, TaskScheduler.Default).Wait();
        }
    }
}
