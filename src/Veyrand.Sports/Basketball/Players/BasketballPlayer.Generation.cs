using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

public partial class BasketballPlayer
{
    public const float LEAGUE_TWO_POINTS = 0.47f;
    public const float LEAGUE_THREE_POINTS = 0.355f;
    private const float GENERATE_MAX_AMPLITUDE = 1.1f;
    private const float GENERATE_MIN_AMPLITUDE = 0.85f;
    private const float LEAGUE_ASSISTS_PER_GAME = 1.7142857f;
    private const float LEAGUE_REBOUNDS_PER_GAME = 3.125f;
    private const float LEAGUE_STEALS_PER_GAME = 0.6f;
    private const float LEAGUE_BLOCKS_PER_GAME = 0.3f;
    private const float LEAGUE_TURNOVERS_PER_GAME = 1.1f;
    private const float LEAGUE_FOULS_PER_GAME = 3f;
    private const float LEAGUE_FREE_THROW_PERCENTAGE = 0.755f;

    public static double GetGenVariation() => RandomExtension.NextDouble(GENERATE_MIN_AMPLITUDE, GENERATE_MAX_AMPLITUDE);

    /// <summary>Makes a player with base ratings and a career to match; a coefficient of 0 is drawn from the level.</summary>
    public static BasketballPlayer GeneratePlayer(string name, int position, int level, double initialCoeff)
    {
        var player = new BasketballPlayer { name = name, playerLevel = level, Position = position };
        var coeff = initialCoeff < 0.1 ? player.GetCoeffByLevel() : initialCoeff;
        player.initialGames = (int)((level + 1) * 60 * coeff * GetGenVariation());
        var shotsPerGame = 13 * coeff * GetGenVariation();
        player.GenerateBaseRatings(coeff);
        player.GenerateCareer(shotsPerGame);
        player.InitDefenseRating();
        player.BasePointsPerGame = player.GetCareerPtsPerGame();
        player.GeneratePlayerHeight();
        return player;
    }

    public override double GetCoeffByLevel() => playerLevel switch
    {
        PLAYER_LEVEL_ROOKIE => RandomExtension.NextInt(0, 100) switch
        {
            < 20 => ROOKIE_LEVEL_COEFF,
            < 40 => GetGenVariation(),
            < 70 => 1.0,
            < 90 => 1.1,
            _ => 1.14,
        },
        PLAYER_LEVEL_ELITE => ELITE_LEVEL_COEFF,
        PLAYER_LEVEL_ALL_STAR => 1.14,
        _ => 1.0,
    };

    public void InitDefenseRating()
    {
        static int Bonus(double perGame) => perGame switch { >= 2 => 20, > 1 => 10, _ => 0 };

        DefenseRating = Math.Min(99, DefenseRating + Bonus(BaseStealsPerGame) + Bonus(BaseBlocksPerGame));
    }

    public void GeneratePlayerHeight()
    {
        if (Height != 0)
        {
            return;
        }

        Height = RandomExtension.NextFloat(0, 0.1f) + (0.1f * Position + 1.8f) - RandomExtension.NextFloat(0, 0.05f);
        if (IsCenter())
        {
            Height -= RandomExtension.NextFloat(0, 0.05f);
        }
    }

    /// <summary>Derives the base ratings from the career totals.</summary>
    public void CalculateBaseStats()
    {
        BasePointsPerGame = GetCareerPtsPerGame();
        BaseFieldGoalPercentage = Ratio.Of(CareerFieldGoalsMade, CareerFieldGoalsAttempts);
        Base3FieldGoalPercentage = Career3FieldGoalsAttempts > 5 ? Math.Min(0.6, Ratio.Of(Career3FieldGoalsMade, Career3FieldGoalsAttempts)) : 0;
        BaseFreeThrowsPercentage = Ratio.Of(careerFreeThrowsMade, careerFreeThrowsAttempts);
        BaseOffenseReboundsPerGame = Ratio.Of(careerOffensiveRebounds, initialGames);
        BaseDefenseReboundsPerGame = Ratio.Of(careerDefensiveRebounds, initialGames);
        BaseAssistsPerGame = Ratio.Of(careerAssists, initialGames);
        BaseStealsPerGame = Ratio.Of(careerSteals, initialGames);
        BaseBlocksPerGame = Ratio.Of(careerBlocks, initialGames);
        BaseTurnoversPerGame = Ratio.Of(careerTurnovers, initialGames);
        GeneratePlayerHeight();
        InitDefenseRating();
    }

    public void ResetAllCareerStatsForMyPlayer()
    {
        initialGames = 0;
        CareerFieldGoalsAttempts = CareerFieldGoalsMade = Career3FieldGoalsAttempts = Career3FieldGoalsMade = 0;
        careerOffensiveRebounds = careerDefensiveRebounds = careerSteals = careerTurnovers = 0;
        careerFreeThrowsAttempts = careerFreeThrowsMade = careerAssists = careerBlocks = 0;
    }

    private void GenerateBaseRatings(double coeff)
    {
        double Talent() => coeff * GetGenVariation();

        BaseFieldGoalPercentage = Talent() * LEAGUE_TWO_POINTS + (IsCenter() ? 0.05 : 0);
        Base3FieldGoalPercentage = Talent() * LEAGUE_THREE_POINTS - (IsCenter() ? 0.02 : 0);
        BaseAssistsPerGame = Math.Max(0.1, (Talent() * 3.8 - Position) * LEAGUE_ASSISTS_PER_GAME + (Position == POSITION_PG ? 0.5 : 0));
        var rebounds = Talent() * Math.Max(0.3, Position) * LEAGUE_REBOUNDS_PER_GAME;
        var defensiveShare = RandomExtension.NextDouble(0.6, 0.9);
        BaseOffenseReboundsPerGame = rebounds * (1 - defensiveShare);
        BaseDefenseReboundsPerGame = rebounds * defensiveShare;
        BaseStealsPerGame = (Position == POSITION_PG ? 2 : 1) * Talent() * LEAGUE_STEALS_PER_GAME;
        BaseBlocksPerGame = Talent() * LEAGUE_BLOCKS_PER_GAME * Position switch { POSITION_PF => 5, POSITION_CENTER => 7, _ => 1 };
        BaseTurnoversPerGame = Talent() * LEAGUE_TURNOVERS_PER_GAME;
        BaseFoulsPerGame = Talent() * LEAGUE_FOULS_PER_GAME;
        var touch = Position switch { POSITION_SG => 1.05, POSITION_CENTER => 0.9, _ => 1 };
        BaseFreeThrowsPercentage = Math.Min(0.95, touch * Talent() * LEAGUE_FREE_THROW_PERCENTAGE);
    }

    private void GenerateCareer(double shotsPerGame)
    {
        int Total(double perGame) => (int)(perGame * initialGames);

        CareerFieldGoalsAttempts = Total(shotsPerGame);
        CareerFieldGoalsMade = (int)(BaseFieldGoalPercentage * CareerFieldGoalsAttempts);
        Career3FieldGoalsAttempts = Total((5 - Position) * 0.7 * GetGenVariation() * (Position == POSITION_SG ? RandomExtension.NextDouble(1.0, 2.0) : 1));
        Career3FieldGoalsMade = (int)(Base3FieldGoalPercentage * Career3FieldGoalsAttempts);
        careerTurnovers = Total(BaseTurnoversPerGame);
        careerOffensiveRebounds = Total(BaseOffenseReboundsPerGame);
        careerDefensiveRebounds = Total(BaseDefenseReboundsPerGame);
        careerSteals = Total(BaseStealsPerGame);
        careerAssists = Total(BaseAssistsPerGame);
        careerBlocks = Total(BaseBlocksPerGame);
        careerFreeThrowsAttempts = (int)(RandomExtension.NextDouble(0.15, 0.25) * CareerFieldGoalsAttempts);
        careerFreeThrowsMade = (int)(BaseFreeThrowsPercentage * careerFreeThrowsAttempts);
    }
}
