namespace Veyrand.Core.Simulation;

/// <summary>What a running game keeps of its scenario.</summary>
public class ScenarioConfig
{
    public const int DEFAULT_STARTING_YEAR = 481;
    public const int DEFAULT_ENDING_YEAR = 800;

    public string ScenarioId;
    public int StartingYear = DEFAULT_STARTING_YEAR;
    public int EndingYear = DEFAULT_ENDING_YEAR;
    public bool IsTutorialEnabled;

    /// <summary>
    /// The goals that were reached already by a stranger on the day on which the player went on as him. None of them wins the game until an heir
    /// has to begin without it.
    /// </summary>
    public List<string> GoalsMetByChance = [];

    public ScenarioConfig()
    {
    }

    public ScenarioConfig(ScenarioMetadata scenario)
    {
        ScenarioId = scenario.Id;
        StartingYear = scenario.StartingYear;
        EndingYear = scenario.EndYear;
        IsTutorialEnabled = scenario.IsTutorialScenario;
    }

    public void SetStartingYear(int year)
    {
        StartingYear = year;
    }
}
