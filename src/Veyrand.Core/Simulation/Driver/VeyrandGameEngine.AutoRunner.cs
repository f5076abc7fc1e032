using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>Many days at a stretch, for development.</summary>
public partial class VeyrandGameEngine
{
    private const int DAYS_BETWEEN_CHECKS = 15;

    /// <summary>Runs so many days at once, without waiting for frames, and checks the realm on the way.</summary>
    public void StartSimulation(int daysToSimulate)
    {
        using var hold = HoldPause();
        isInAutoRunnerMode = true;
        Logger.Log("Simulation - Starting simulation");
        try
        {
            for (var i = 0; i < daysToSimulate; i++)
            {
                AdvancedToNextDay();
                if (i % DAYS_BETWEEN_CHECKS == 0)
                {
                    EditorCheckGameIntegrity(false);
                    Logger.Log($"Simulation - day {CurrentDayIndex}");
                }
            }
        }
        finally
        {
            isInAutoRunnerMode = false;
        }

        Logger.Log($"Simulation - Simulation ended for {daysToSimulate} days");
    }
}
