/*
 * Runs actions one after another on a single background thread: the static constructor starts a
 * loop over a blocking queue, and Run enqueues its action, blocks until that has ended and
 * rethrows what it threw.
 */
using System.Collections.Concurrent;
using System.Runtime.ExceptionServices;

namespace Veyrand.Game.Tests.Support;

/// <summary>The one thread that owns the graphics device; every test that opens the game runs on it.</summary>
internal static class GameThread
{
    private static readonly BlockingCollection<Action> Work = [];

    static GameThread()
    {
        var thread = new Thread(() =>
        {
            foreach (var action in Work.GetConsumingEnumerable())
            {
                action();
            }
        })
        { IsBackground = true, Name = "game" };
        thread.Start();
    }

    public static void Run(Action action)
    {
        ExceptionDispatchInfo failure = null;
        using var done = new ManualResetEventSlim();
        Work.Add(() =>
        {
            try
            {
                action();
            }
            catch (Exception exception)
            {
                // Left uncaught, the exception would end the loop and the process; captured, it
                // reaches the waiting caller with its stack trace.
                failure = ExceptionDispatchInfo.Capture(exception);
            }
            finally
            {
                done.Set();
            }
        });
        done.Wait();
        failure?.Throw();
    }
}
