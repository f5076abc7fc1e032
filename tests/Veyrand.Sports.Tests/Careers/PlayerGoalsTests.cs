using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using GoalType = Veyrand.Sports.Baseball.BaseballPlayerGoalMetadata.GoalType;

namespace Veyrand.Sports.Tests.Careers;

public class PlayerGoalsTests
{
    private static PlayerGoalsEngine Goals => PlayerGoalsEngine.GetInstance();

    [Fact]
    public void A_favourite_meets_his_goals_in_real_games_and_climbs_to_the_last_level()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        league.Driver.BasketGoalMetadatas.ListGoalMetadatas.RemoveAll(goal => goal.Type != BasketPlayerGoalMetadata.GoalType.POINTS);
        var id = league.Team.getBestPlayer().id;
        BasketballPlayer Favourite() => league.Basketball.GetPlayerById(id);
        Goals.DesignateAsFavoritePlayer(Favourite());
        var defense = 0;
        for (var level = 0; level < 3; level++)
        {
            Assert.False(Goals.LevelUpPlayer(league.Team, Favourite(), new CoachProfile()));
            while (!Goals.IsLevelUpAvailable(Favourite()))
            {
                var (points, progress) = (Favourite().GetSeasonPointsMade(), Goals.GetPlayerGoal(Favourite()).CurrentProgress);
                league.Step();
                var scored = Favourite().GetSeasonPointsMade() - points;
                Assert.Equal(Math.Min(Goals.GetPlayerGoal(Favourite()).Target, progress + scored), Goals.GetPlayerGoal(Favourite()).CurrentProgress);
            }

            league.Restart();
            (league.Team.TrainingPoints, defense) = (1000, Favourite().DefenseRating);
            Assert.True(Goals.LevelUpPlayer(league.Team, Favourite(), new CoachProfile { SuperstarSkill = 2 }));
            var rules = league.Driver.PlayerGoalGenericMetadatas;
            Assert.Equal(1000 - rules.TrainingPointsRequiredForLevelUp[level] + 2 * rules.DiscountCoachProfilePerPoint, league.Team.TrainingPoints);
        }

        Assert.Equal((true, false, defense + 10), (Goals.HasReachedMaxLevel(Favourite()), Goals.IsLevelUpAvailable(Favourite()), Favourite().DefenseRating));
    }

    [Theory]
    [InlineData(GoalType.HR, true)]
    [InlineData(GoalType.HITS, true)]
    [InlineData(GoalType.STEALS, true)]
    [InlineData(GoalType.K, false)]
    [InlineData(GoalType.INNINGS, false)]
    [InlineData(GoalType.WINS, false)]
    public void A_baseball_goal_counts_what_the_season_counts(GoalType type, bool isForBatters)
    {
        using var league = TestLeague.Start(DataContainer.GameType.Baseball);
        league.Driver.BaseballGoalMetadatas.ListGoalMetadatas = [new() { Type = type, IsForBatters = isForBatters, MinRange = 1000, MaxRange = 1000 }];
        var team = (BaseballTeam)league.CoachTeam;
        var id = isForBatters ? team.listBatters[0].id : team.StarterOfTheDay.id;
        BaseballPlayer Favourite() => (BaseballPlayer)league.CoachTeam.getPlayerById(id);
        Assert.True(Goals.DesignateAsFavoritePlayer(Favourite()));
        league.PlayDays(30);

        var counted = Favourite() switch
        {
            BaseballBatter batter => type switch { GoalType.HR => batter.seasonHomeruns, GoalType.HITS => batter.seasonHits, _ => batter.seasonSteals },
            BaseballPitcher pitcher => type switch
            {
                GoalType.K => pitcher.seasonStrikeouts,
                GoalType.WINS => pitcher.seasonWins,
                _ => (int)pitcher.seasonInningsPlayed,
            },
            _ => -1,
        };
        Assert.Equal(counted, Goals.GetPlayerGoal(Favourite()).CurrentProgress);
    }

    [Fact]
    public void Football_has_no_goals_and_so_no_favourite()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        Assert.False(Goals.DesignateAsFavoritePlayer(league.CoachTeam.GetListAllPlayers()[0]));
        Assert.Null(Goals.GetFavoritePlayerId());
    }

    [Fact]
    public void Batters_and_pitchers_draw_their_own_goals_and_no_price_pays_the_team()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Baseball);
        foreach (var player in league.CoachTeam.GetListAllPlayers())
        {
            Goals.DesignateAsFavoritePlayer(player);
            var template = (BaseballPlayerGoalMetadata)Goals.GetPlayerGoalMetadata(Goals.GetPlayerGoal(player));
            Assert.Equal(player is BaseballBatter, template.IsForBatters);
            Assert.InRange(Goals.GetPlayerGoal(player).Target, template.MinRange, template.MaxRange);
        }

        var favourite = league.CoachTeam.GetListAllPlayers()[^1];
        league.CoachTeam.TrainingPoints = Goals.GetResetGoalPrice() - 1;
        Assert.False(Goals.ResetCurrentGoal(league.CoachTeam, favourite));
        Assert.Equal(0, Goals.GetLevelUpPrice(favourite, new CoachProfile { SuperstarSkill = 1000 }));
    }
}
