using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Common;

public class SoccerTests
{
    [Theory]
    [InlineData(10, 1, null, 60, 1)]
    [InlineData(30, 1, null, 80, 10)]
    [InlineData(30, 1, "", 80, 12)]
    [InlineData(50, 1, null, 100, 41)]
    [InlineData(50, 0, null, 100, 20)]
    public void The_price_grows_with_the_square_of_the_rating_and_is_capped_for_rookies(int shooting, int level, string uniqueId, int rating, int price)
    {
        var player = new SoccerPlayer { ShootingRating = shooting, PassingRating = 20, TechnicityRating = 25, playerLevel = level, uniqueId = uniqueId };

        Assert.Equal((rating, price), (player.GetPlayerRating(), player.GetPlayerPrice()));
    }

    [Fact]
    public void Only_a_goalkeeper_guards_a_goal_and_he_is_no_striker()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        var striker = SoccerPlayer.GeneratePlayer("Striker", SoccerPlayer.PositionType.Attack, 3, 1.2);
        var keeper = SoccerPlayer.GeneratePlayer("Keeper", SoccerPlayer.PositionType.Goalkeeper, 3, 1.2);
        var tries = Enumerable.Range(0, 500).ToList();

        var intoOpenGoal = tries.Count(_ => SoccerGameHelper.TryToKickToGoal(striker, striker));
        var pastTheKeeper = tries.Count(_ => SoccerGameHelper.TryToKickToGoal(striker, keeper));

        Assert.Equal(0, striker.GoalkeeperRating);
        Assert.InRange(keeper.ShootingRating, 0, 39);
        Assert.True(pastTheKeeper < intoOpenGoal, $"{pastTheKeeper} goals past the keeper, {intoOpenGoal} without him");
    }
}
