using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Xunit;
using static Veyrand.Sports.Basketball.BasketballPlayer;

namespace Veyrand.Sports.Tests.Basketball;

public class PlayerTests
{
    [Theory]
    [InlineData(20, 0.45, POSITION_PG, 78)]
    [InlineData(20, 0.51, POSITION_PG, 85)]
    [InlineData(20, 0.51, POSITION_PF, 78)]
    [InlineData(20, 0.6, POSITION_CENTER, 88)]
    [InlineData(36, 0.45, POSITION_SG, 99)]
    public void The_shooting_rating_has_floors_for_accurate_players(double points, double percentage, int position, int rating) => Assert.Equal(
        rating,
        BasketballRatingHelper.GetShootingRating(
            new BasketballPlayer { BasePointsPerGame = points, BaseFieldGoalPercentage = percentage, Position = position }));

    [Fact]
    public void Skill_ratings_and_letters_follow_the_worked_examples()
    {
        Assert.Equal(42, BasketballRatingHelper.Get3PtsShootingRating(new BasketballPlayer { Position = POSITION_CENTER, Base3FieldGoalPercentage = 0.355 }));
        int[] ratings = [96, 95, 90, 85, 80, 70, 51, 50];
        Assert.Equal(["A+", "A", "B+", "B", "C+", "C", "D", "F"], ratings.Select(BasketballRatingHelper.GetRatingLetter));
    }

    // Skills of 78, 90, 60 and 50 with a defense of 70 make 85.
    [Theory]
    [InlineData(20, null, 0, 85)]
    [InlineData(20.5, null, 0, 87)]
    [InlineData(27, null, 0, 91)]
    [InlineData(31, null, 0, 93)]
    [InlineData(20, "legend", 0, 94)]
    [InlineData(20, "", 7, 85)]
    [InlineData(20, null, 24, 88)]
    [InlineData(31, "legend", 48, 99)]
    public void The_rating_adds_scoring_fame_and_training_to_the_three_best_skills(double points, string uniqueId, int training, int rating)
    {
        var player = Allrounder();
        (player.BasePointsPerGame, player.uniqueId, player.TrainingBonus) = (points, uniqueId, training);
        Assert.Equal(rating, player.GetPlayerRating());
    }

    [Fact]
    public void Price_draft_value_and_archetype_follow_the_rating()
    {
        var player = Allrounder();
        Assert.Equal((16, PlayerArchetype.Superstar), (player.GetPlayerPrice(), player.GetPlayerArchetype()));
        player.addTitle(TITLE_POSITION_YEAR);
        player.addTitle(TITLE_MVP);
        player.addTitle(TITLE_ALL_STAR);
        Assert.Equal((21, 2), (player.GetPlayerPrice(), player.popularity));
        player.currentContract = new SportsContract(1, 1, isExtension: false, isMinorTeam: true);
        player.DefenseRating = 49;
        Assert.Equal((20, PlayerArchetype.PaintShooter), (player.GetPlayerPrice(), player.GetPlayerArchetype()));
        player.TrainingBonus = 40;
        Assert.Equal(56, BasketballRatingHelper.GetDraftRating(player), 6);

        var allStar = new BasketballPlayer { playerLevel = SportsPlayer.PLAYER_LEVEL_ALL_STAR, DefenseRating = 55 };
        Assert.Equal((80, PlayerArchetype.Defender), (allStar.GetPlayerRating(), allStar.GetPlayerArchetype()));
    }

    [Fact]
    public void Value_over_the_years_needs_three_seasons_and_half_a_year_of_games()
    {
        var player = new BasketballPlayer { age = 25, ListSeasonWars = [2, 4], seasonGames = 40, SeasonAssists = 82 };
        Assert.Equal((0, 0, 0), (player.GetProjectedWar(), player.GetWarForAge(27), player.GetMvpEfficiency(forEndSeasonAward: true, 82)));
        Assert.Equal(1.8, player.GetBestPlayerWorldScore(), 6);

        player.ListSeasonWars.Add(6);
        player.seasonGames++;
        Assert.Equal(2, player.GetMvpEfficiency(forEndSeasonAward: true, 82));
        Assert.Equal([0, 2, 4, 6, 4.5, 4.32, 3.9336], Enumerable.Range(21, 7).Select(age => Math.Round(player.GetWarForAge(age), 6)));
    }

    [Theory]
    [InlineData(1, 3, 0, 45, 5, 510, 381)]
    [InlineData(3, 3, 0, 120, 0, 1181, 7000)]
    [InlineData(2, 0, 2, 5, 0, 320, 300)]
    public void Training_has_its_prices(int level, int shooting, int assists, int defense, int rebounds, int generalPrice, int defensePrice)
    {
        var player = new BasketballPlayer
        {
            playerLevel = level,
            TrainingBonus = shooting,
            TrainingAssistsLevel = assists,
            TrainingReboundsLevel = rebounds,
            DefenseRating = defense,
        };
        Assert.Equal((generalPrice, defensePrice), (player.GetNextTrainingLevelPrice(), player.GetDefenseTrainingPrice()));
        Assert.Equal(Math.Max(1024, defensePrice), player.GetChangePositionPrice());
        Assert.Equal(50 + 75 * level + 50 * assists, player.GetNextTrainingLevelPrice(TrainingType.Assists));
    }

    [Fact]
    public void Training_stops_at_its_caps_and_the_sixth_star_comes_once()
    {
        var player = new BasketballPlayer { playerLevel = SportsPlayer.PLAYER_LEVEL_ALL_STAR };
        void TrainAll(int times) => Enumerable.Repeat(Enum.GetValues<TrainingType>(), times).SelectMany(types => types).ToList().ForEach(player.TrainPlayer);

        TrainAll(5);
        Assert.True(player.CanReceiveSixthStarTraining() && !player.CanTrain(TrainingType.Shooting));
        TrainAll(7);
        Assert.Equal([10, 5, 5, 5], Enum.GetValues<TrainingType>().Select(player.GetTrainingLevel));
        Assert.False(player.CanReceiveSixthStarTraining());

        player.UpgradeSixthStarTraining();
        player.UpgradeLegendaryTiers();
        Assert.Equal(24, player.TrainingLevelsSum);
        player.uniqueId = "legend";
        player.UpgradeLegendaryTiers();
        player.UpgradeLegendaryTiers();
        Assert.Equal((0, 0.01f), (player.TrainingLevelsSum, player.BaseFieldGoalPercentage));
    }

    [Theory]
    [InlineData(30, 0, 40, 0.4, 35, 0.39)]
    [InlineData(29, 0, 40, 0.4, 40, 0.4)]
    [InlineData(33, 1, 40, 0.4, 40, 0.4)]
    [InlineData(35, 0, 3, 0.004, 0, 0)]
    public void A_veteran_declines_once_a_year_and_not_below_nothing(int age, int potential, int defense, double threes, int defenseAfter, double threesAfter)
    {
        var player = new BasketballPlayer { age = age, potential = potential, DefenseRating = defense, Base3FieldGoalPercentage = threes, SeasonAssists = 7 };
        player.UpdatePlayerAfterSeason(fromPreSeason: false);
        player.UpdatePlayerAfterSeason(fromPreSeason: true);
        Assert.Equal((age + 1, defenseAfter, potential), (player.age, player.DefenseRating, player.PotentialBonus));
        Assert.Equal(threesAfter, player.Base3FieldGoalPercentage, 6);
        Assert.Equal((0, 7), (player.SeasonAssists, player.careerAssists));
    }

    [Fact]
    public void A_career_without_games_or_attempts_gives_numbers()
    {
        var player = new BasketballPlayer { careerAssists = 3, DefenseRating = 10 };
        player.CalculateBaseStats();
        Court.AssertFinite(player);
        Assert.Equal(60, player.GetPlayerRating());
    }

    [Fact]
    public void A_box_score_line_counts_points_zones_and_game_score()
    {
        var line = new BasketGameStats();
        Assert.False(line.HasPlayed());
        for (var shot = 0; shot < 2; shot++)
        {
            line.IncreaseTwoPointsFGAttempts(isPaintShot: true);
            line.IncreaseTwoPointsFGMade(isPaintShot: true);
        }

        line.IncreaseThreePointsFGAttempts();
        line.IncreaseThreePointsFGMade();
        Assert.Equal((7, 2), (line.PointsMade, line.Dunks));
        Assert.Equal([0, 0, 2], line.ListShotPositions.Select(zone => (zone - 101) / 3));
        line.IsBlacktopMode = true;
        Assert.Equal(4, line.PointsMade);

        var example = new BasketGameStats
        {
            twoPointsFGMade = 8,
            twoPointsFGAttempts = 15,
            freeThrowsMade = 4,
            freeThrowsAttempts = 5,
            offensiveRebounds = 2,
            defensiveRebounds = 6,
            assists = 5,
            steals = 1,
            blocks = 1,
            fouls = 3,
            turnovers = 2,
        };
        Assert.Equal((17, 17), (example.GetGamescore(), example.GetPossessions()));
        (example.defensiveRebounds, example.assists) = (8, 9);
        Assert.True(example.IsTripleDouble(2) && !example.IsTripleDouble(3));
    }

    private static BasketballPlayer Allrounder() => new()
    {
        BasePointsPerGame = 20,
        Base3FieldGoalPercentage = 0.422,
        BaseAssistsPerGame = 4.6,
        BaseDefenseReboundsPerGame = 5.15,
        DefenseRating = 50,
    };
}
