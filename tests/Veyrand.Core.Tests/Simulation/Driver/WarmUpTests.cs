using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Simulation;

public sealed class WarmUpTests
{
    [Fact]
    [Trait("Speed", "Slow")]
    public void Warming_up_beside_a_game_changes_nothing_in_it()
    {
        Assert.Equal(Play(false), Play(true));

        static string Play(bool isWarmingUp)
        {
            using var game = TestGame.Start();

            // A store that has read nothing yet: its records draw their ids as they are made.
            GamePlatform.Assets = new AssetStore();
            if (isWarmingUp)
            {
                WarmUp.Begin();
            }

            game.RunDays(100);
            WarmUp.Work.Wait();
            game.RunDays(100);
            Assert.Equal("", game.Failures);
            return game.Describe();
        }
    }
}
