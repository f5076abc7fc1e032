using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

public partial class BasketballPlayer
{
    public int TotalTripleDoubles => SeasonTripleDoubles + CareerTripleDoubles;

    public int TotalFreeThrowsMade => SeasonFreeThrowsMade + careerFreeThrowsMade;

    private int SeasonShots => SeasonFieldGoalsAttempts + Season3FieldGoalsAttempts;

    private int CareerShots => CareerFieldGoalsAttempts + Career3FieldGoalsAttempts;

    private int SeasonShotsAgainst => SeasonFg2AgainstAttempts + SeasonFg3AgainstAttempts;

    private int SeasonPointsAgainst => 3 * SeasonFg3AgainstMade + 2 * SeasonFg2AgainstMade;

    private int TotalTwos => SeasonFieldGoalsMade + CareerFieldGoalsMade;

    public int GetTotalPointsMade() => GetSeasonPointsMade() + GetCareerPointsMade();

    public int GetCareerPointsMade() => careerFreeThrowsMade + 2 * CareerFieldGoalsMade + 3 * Career3FieldGoalsMade;

    public int GetSeasonPointsMade() => SeasonFreeThrowsMade + 2 * SeasonFieldGoalsMade + 3 * Season3FieldGoalsMade;

    public double GetSeasonPtsPerGame() => PerSeasonGame(GetSeasonPointsMade());

    /// <summary>As the street counts: one point for a basket, two for one from afar.</summary>
    public double GetSeasonStreetPtsPerGame() => PerSeasonGame(SeasonFieldGoalsMade + 2 * Season3FieldGoalsMade);

    public double GetCareerPtsPerGame() => PerGame(GetTotalPointsMade());

    public double GetCareerFieldGoalPercentage() => Ratio.Of(TotalTwos, SeasonFieldGoalsAttempts + CareerFieldGoalsAttempts);

    public double GetCareer3FieldGoalPercentage() => Ratio.Of(GetTotalThrees(), Season3FieldGoalsAttempts + Career3FieldGoalsAttempts);

    public double GetSeasonFreeThrowPercentage() => Ratio.Of(SeasonFreeThrowsMade, SeasonFreeThrowsAttempts);

    public double GetFreeThrowPercentage() => Ratio.Of(TotalFreeThrowsMade, SeasonFreeThrowsAttempts + careerFreeThrowsAttempts);

    public double GetSeasonFieldGoalPercentage() => Ratio.Of(SeasonFieldGoalsMade, SeasonFieldGoalsAttempts);

    public double GetTotalSeasonFieldGoalPercentage() => Ratio.Of(SeasonFieldGoalsMade + Season3FieldGoalsMade, SeasonShots);

    public double Get3SeasonFieldGoalPercentage() => Ratio.Of(Season3FieldGoalsMade, Season3FieldGoalsAttempts);

    public double GetSeasonPointsAgainstPerGame() => PerSeasonGame(SeasonPointsAgainst);

    public double GetOpponentPpg() => SeasonShotsAgainst == 0 ? 0 : GetSeasonPointsAgainstPerGame();

    public double GetSeasonFgpAgainst() => Ratio.Of(SeasonFg3AgainstMade + SeasonFg2AgainstMade, SeasonShotsAgainst);

    public int GetTotalRebounds() => GetSeasonRebounds() + GetCareerRebounds();

    public int GetCareerRebounds() => careerOffensiveRebounds + careerDefensiveRebounds;

    public int GetSeasonRebounds() => SeasonOffensiveRebounds + SeasonDefensiveRebounds;

    public double GetSeasonReboundsPerGame() => PerSeasonGame(GetSeasonRebounds());

    public double GetCareerReboundsPerGame() => PerGame(GetTotalRebounds());

    public double GetCareerOffensiveReboundsPerGame() => PerGame(SeasonOffensiveRebounds + careerOffensiveRebounds);

    public double GetCareerDefensiveReboundsPerGame() => PerGame(SeasonDefensiveRebounds + careerDefensiveRebounds);

    public double GetSeasonOffensiveReboundsPerGame() => PerSeasonGame(SeasonOffensiveRebounds);

    public double GetSeasonDefensiveReboundsPerGame() => PerSeasonGame(SeasonDefensiveRebounds);

    public int GetTotalAssists() => SeasonAssists + careerAssists;

    public double GetSeasonAssistsPerGame() => PerSeasonGame(SeasonAssists);

    public double GetAssistsPerGame() => PerGame(GetTotalAssists());

    public int GetTotalSteals() => SeasonSteals + careerSteals;

    public double GetStealsPerGame() => PerGame(GetTotalSteals());

    public int GetTotalBlocks() => SeasonBlocks + careerBlocks;

    public double GetBlocksPerGame() => PerGame(GetTotalBlocks());

    public double GetSeasonStealsPerGame() => PerSeasonGame(SeasonSteals);

    public double GetSeasonBlocksPerGame() => PerSeasonGame(SeasonBlocks);

    public double GetSeasonTurnoversPerGame() => PerSeasonGame(SeasonTurnovers);

    public int GetTotalThrees() => Season3FieldGoalsMade + Career3FieldGoalsMade;

    public double GetSeasonEffectiveFieldGoalPercentage() => Ratio.Of(SeasonFieldGoalsMade + 1.5 * Season3FieldGoalsMade, SeasonShots);

    public double GetCareerEffectiveFieldGoalPercentage() => Ratio.Of(TotalTwos + 1.5 * GetTotalThrees(), SeasonShots + CareerShots);

    public double GetSeasonXPpg() => PerSeasonGame(SeasonXpoints);

    private double PerSeasonGame(double total) => Ratio.Of(total, seasonGames);

    private double PerGame(double total) => Ratio.Of(total, playedGames);
}
