using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;
using Xunit;

namespace Veyrand.Sports.Tests.Baseball;

public class PlayerTests
{
    [Theory]
    [InlineData(4.5, 64)]
    [InlineData(2.0, 98)]
    [InlineData(1.97, 99)]
    [InlineData(0.5, 99)]
    public void A_pitchers_rating_follows_his_era(double era, int rating) => Assert.Equal(rating, Ballplayers.Pitcher(era).GetPlayerRating());

    [Theory]
    [InlineData(3001, 74)]
    [InlineData(4001, 99)]
    [InlineData(6000, 99)]
    public void A_batters_rating_follows_his_woba(int singles, int rating) =>
        Assert.Equal(rating, new BaseballBatter { initialAtBat = 9000, initialHits = singles }.GetPlayerRating());

    [Theory]
    [InlineData(true, 3, 1.0, 88)]
    [InlineData(true, 7, 2.3, 72)]
    [InlineData(true, 20, 6.6, 20)]
    [InlineData(false, 7, 2.3, 44)]
    public void Outs_count_as_steps_of_an_inning_and_tire_a_reliever_twice_as_fast(bool isStarter, int outs, double innings, int energy)
    {
        var pitcher = Ballplayers.Pitcher(isStarter: isStarter);
        Enumerable.Range(0, outs).ToList().ForEach(_ => pitcher.increaseInningsPlayed());
        Assert.Equal((innings, energy), (Math.Round(pitcher.seasonInningsPlayed, 6), pitcher.energy));
    }

    [Fact]
    public void A_batters_measures_match_a_hand_computation()
    {
        var batter = Ballplayers.Batter();
        (batter.initialSteals, batter.initialStealsAttempts) = (10, 14);

        Assert.Equal(170 / 540.0, batter.Obp, 9);
        Assert.Equal(206 / 500.0, batter.SluggingAverage, 9);
        Assert.Equal(35927.6 / 540, batter.CareerRunsCreated, 9);
        Assert.Equal(172.53 / 540, batter.CareerWoba, 9);
        Assert.Equal((78, 7), (batter.GetPlayerRating(), batter.GetPlayerPrice()));
    }

    [Theory]
    [InlineData(1.9, true, SportsPlayer.PLAYER_LEVEL_ROOKIE, 1, 20)]
    [InlineData(3.6, true, SportsPlayer.PLAYER_LEVEL_NORMAL, 1, 23)]
    [InlineData(3.6, false, SportsPlayer.PLAYER_LEVEL_ALL_STAR, 1, 16)]
    [InlineData(3.4, true, SportsPlayer.PLAYER_LEVEL_NORMAL, 12, 10)]
    [InlineData(7.0, true, SportsPlayer.PLAYER_LEVEL_NORMAL, 1, 1)]
    public void A_pitchers_price_respects_its_cap_and_floors(double era, bool isStarter, int level, int seasons, int price)
    {
        var pitcher = Ballplayers.Pitcher(era, isStarter);
        (pitcher.playerLevel, pitcher.seasonsCount) = (level, seasons);
        Assert.Equal(price, pitcher.GetPlayerPrice());
    }

    [Theory]
    [InlineData("SS", "SS", 81)]
    [InlineData("SS", "2B", 56)]
    [InlineData("SS", "C", 0)]
    [InlineData("C", "C", 81)]
    [InlineData("DH", "DH", 5)]
    public void Fielding_depends_on_where_he_stands(string own, string filled, int rating) =>
        Assert.Equal(rating, new BaseballBatter { preferedPosition = own, currentPosition = filled, DefenseRating = 81 }.getRealDefenseRating());

    [Theory]
    [InlineData(6, 5, true)]
    [InlineData(5, 5, false)]
    public void A_closer_is_judged_on_the_season_from_its_sixth_chance(int chances, int saves, bool isCloser) => Assert.Equal(
        isCloser,
        new BaseballPitcher { isStarter = false, initialSavesAttempts = 20, seasonSavesAttempts = chances, seasonSaves = saves }.IsCloser);

    [Theory]
    [InlineData(25, 2, 1, 60)]
    [InlineData(25, 0, 0, 60)]
    [InlineData(31, 0, -1, 60)]
    [InlineData(33, 0, -1, 55)]
    [InlineData(34, 0, -3, 55)]
    public void A_year_grows_the_young_and_wears_down_the_old(int age, int potential, int bonus, int defense)
    {
        var batter = Ballplayers.Batter();
        (batter.age, batter.potential, batter.DefenseRating, batter.uniqueId, batter.seasonHits) = (age, potential, 60, "legend", 9);
        batter.UpdatePlayerAfterSeason(fromPreSeason: false);
        Assert.Equal((bonus, defense, 139, 0), (batter.PotentialBonus, batter.DefenseRating, batter.initialHits, batter.seasonHits));
    }

    [Fact]
    public void A_player_without_a_career_has_numbers_for_figures()
    {
        foreach (var player in new BaseballPlayer[] { new BaseballBatter(), new BaseballPitcher() })
        {
            Assert.Equal(0, player.GetPlayerRating());
            LeagueBooks.AssertFinite(player);
        }
    }

    [Fact]
    public void Scouting_grades_round_as_the_scouts_do()
    {
        var batter = new BaseballBatter { initialAtBat = 100, initialHits = 35 };
        Assert.Equal(63, BaseballRatingHelper.GetHittingRating(batter));
        Assert.Equal([80, 0], [BaseballRatingHelper.GetEraRating(Ballplayers.Pitcher(2)), BaseballRatingHelper.GetEraRating(Ballplayers.Pitcher(6))]);

        // OPS 0.70 gives 20; defence 10 takes 10 and speed 0 takes 10; the second round adds 40.
        batter.DefenseRating = 10;
        Assert.Equal(40, BaseballDraftClass.GetDraftPickQuality(batter, 2));
    }
}
