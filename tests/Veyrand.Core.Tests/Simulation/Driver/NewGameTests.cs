using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Simulation;

public sealed class NewGameTests
{
    [Fact]
    public void A_new_game_runs_for_a_year_without_an_error()
    {
        using var game = TestGame.Start();

        game.RunDays(365);

        Assert.Equal(365, game.World.CurrenDayIndex);
        Assert.Equal("", game.Failures);
    }
}
