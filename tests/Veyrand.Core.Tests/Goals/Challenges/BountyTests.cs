using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Goals;

public sealed class BountyTests
{
    [Fact]
    public void A_bounty_that_is_picked_costs_a_point_leaves_the_board_and_becomes_a_challenge()
    {
        using var game = TestGame.Start();
        var (board, hunter) = (BountyEngine.GetInstance(), new Hunter());
        board.InitData(game.Driver.RegularChallenges);
        board.GenerateNewBounties(2, isPlayerMode: false, isStadiumAllowed: false);
        var offered = board.GetAvailableBounties(isMpDisabled: false);
        Assert.Equal(4, offered.Distinct().Count());
        var before = new RemoteGameSave(true).ListCrossSavesChallenges?.Count ?? 0;

        board.OnBountySelected(hunter, offered[1]);

        Assert.Equal(1, hunter.Spent);
        Assert.Equal(offered.Where(bounty => bounty != offered[1]), board.GetAvailableBounties(isMpDisabled: false));
        Assert.Equal(before + 1, new RemoteGameSave(true).ListCrossSavesChallenges.Count);
    }

    private sealed class Hunter : IBountyHunter
    {
        public int Spent { get; private set; }

        public void SpendBountyPoints() => Spent++;
    }
}
