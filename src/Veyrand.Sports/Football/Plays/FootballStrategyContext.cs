namespace Veyrand.Sports.Football;

/// <summary>A called play with its situation and outcome; without an outcome, the situation that a learner is asked about.</summary>
public class FootballStrategyContext
{
    /// <summary>Added to the id of a defence, so that one list can hold the plays of both sides.</summary>
    public const int DefenseIdOffset = 100;

    public int StrategyId;
    public bool IsSuccess;
    public int DistanceToGoal;
    public int CurrentDriveNumber;
    public int DistanceToTenYards;

    public FootballStrategyContext()
    {
    }

    public FootballStrategyContext(int distanceToGoal, int currentDriveNumber, int distanceToTenYards)
    {
        DistanceToGoal = distanceToGoal;
        CurrentDriveNumber = currentDriveNumber;
        DistanceToTenYards = distanceToTenYards;
    }

    public FootballStrategyContext(int strategyId, bool isSuccess, int distanceToGoal, int currentDriveNumber, int distanceToTenYards)
        : this(distanceToGoal, currentDriveNumber, distanceToTenYards)
    {
        StrategyId = strategyId;
        IsSuccess = isSuccess;
    }
}
