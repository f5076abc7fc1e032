using Veyrand.Core.Characters;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Characters;

public sealed class IdlePupilTests
{
    /// <summary>Who learns the game must not lose it while reading.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(11)]
    public void A_pupil_who_does_nothing_keeps_the_throne_for_eight_years(int seed)
    {
        using var game = TestGame.StartRealWorld("the-boy-king", seed);
        game.Driver.GetSaveSettings().IsAutoSaveEnabled = false;
        game.Platform.Ui.Answer = (_, _) => Task.FromResult(true);

        game.RunDays(8 * 365);

        Assert.True(game.Player.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King, IsRuling: true });
    }
}
