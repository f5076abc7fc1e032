using Veyrand.Sports.Common;
using Xunit;

namespace Veyrand.Sports.Tests.Common;

public class ProfileTests
{
    [Theory]
    [InlineData(true, true, 0.45, -4, 3)]
    [InlineData(false, true, 0.6, -4, 3)]
    [InlineData(false, false, 0.35, -7, -2)]
    [InlineData(false, false, 0.25, -10, -2)]
    public void A_season_moves_the_reputations(bool isChampion, bool hasReachedPlayoffs, double share, int coach, int owner)
    {
        var profile = new PlayerProfile { CoachReputation = -5 };

        profile.UpdateCareerModeReputation(isChampion, hasReachedPlayoffs, share);

        Assert.Equal((coach, owner), (profile.CoachReputation, profile.OwnerReputation));
    }

    [Theory]
    [InlineData("WWW", false, false, 1, 0, new[] { 3 })]
    [InlineData("WLWLWWWLW", false, false, 2, 0, new[] { 1, 2 })]
    [InlineData("WWWLW", true, true, -1, 3, new[] { 3 })]
    [InlineData("WWWLWLL", false, false, -1, 0, new[] { 3 })]
    public void A_saga_is_played_series_by_series(string games, bool isBestOfSeven, bool isLastLevel, int level, int progression, int[] stars)
    {
        var saga = new SagaProgression();
        saga.StartMap(2);

        games.ToList().ForEach(game => saga.OnGamePlayed(game == 'W', isBestOfSeven, isLastLevel));

        Assert.Equal((level, progression), (saga.CurrentSagaMapLevelId, saga.CurrentSagaMapProgression));
        Assert.Equal(stars, saga.MapSagaIdAndStars[2]);
    }
}
