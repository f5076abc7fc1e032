/*
 * Checks that awaited work goes on in the game's thread, and only when that thread is pumped. Each
 * test installs a headless platform and moves its time by hand, so delays need no real waiting.
 */
using Veyrand.Core.Platform;
using Xunit;

namespace Veyrand.Core.Tests.Platform;

public sealed class MainThreadTests
{
    [Fact]
    public void What_is_awaited_continues_on_the_game_thread_when_it_is_pumped()
    {
        using var platform = HeadlessPlatform.Install();
        var thread = Environment.CurrentManagedThreadId;
        var steps = new List<string>();

        async Task Flow()
        {
            await platform.MainThread.Delay(500);
            steps.Add("delay");
            await Task.Run(() => Thread.Sleep(5), TestContext.Current.CancellationToken);
            Assert.Equal(thread, Environment.CurrentManagedThreadId);
            steps.Add("work");
        }

        // Runs at once up to the first await, so the delay is already counting when time is
        // advanced.
        var flow = Flow();
        platform.MainThread.Advance(499);
        Assert.Empty(steps);
        platform.MainThread.Advance(1);
        Assert.Equal(["delay"], steps);
        // The work ends on another thread at an unknown moment, so the queue is served until the
        // flow is done.
        platform.MainThread.Complete(flow);
        Assert.Equal(["delay", "work"], steps);
    }

    [Fact]
    public void A_cancelled_delay_ends_its_flow_and_a_failing_action_is_logged()
    {
        using var platform = HeadlessPlatform.Install();
        using var owner = new CancellationTokenSource();
        var delay = platform.MainThread.Delay(100, owner.Token);
        platform.MainThread.Post(() => throw new InvalidOperationException("the bridge fell"));

        owner.Cancel();
        // The exception must not escape from here, but end up in the log.
        platform.MainThread.Pump();
        platform.MainThread.Advance(200);

        Assert.True(delay.IsCanceled);
        Assert.Contains(platform.Host.Log, line => line.Kind == LogKind.Exception && line.Message == "the bridge fell");
    }
}
