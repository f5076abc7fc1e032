using Xunit;

namespace Veyrand.Tests;

public sealed class EventContentTests
{
    [Fact]
    public void Every_event_reads_well_and_can_do_what_it_promises()
    {
        using var game = TestGame.Start();
        var findings = new EventLint(game.Driver, game.Player).Check();

        Assert.True(findings.Count == 0, string.Join('\n', findings));
    }
}
