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
