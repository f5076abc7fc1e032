using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Football;

/// <summary>The holder of the running football league, its playbook, its prepared rosters and its commentator.</summary>
public class FootballDataContainer : LeagueDataContainer<FootballSeason, FootballGame>
{
    public const int LOGOS_LENGTH = 40;

    private FootballGameStrategies listGameStrategies;
    private Dictionary<string, List<FootballPlayer>> listExistingPlayers;
    private IFootballOnFieldPersonaEngine fieldPersonaEngine;

    public static FootballDataContainer Instance { get; } = new();

    public Dictionary<string, List<FootballPlayer>> getExistingPlayers() =>
        listExistingPlayers ??= JsonConverter.FromResFile<Dictionary<string, List<FootballPlayer>>>("Data/players");

    public void ResetExistingPlayers() => listExistingPlayers = null;

    public FootballGameStrategies getGameStrategies() => listGameStrategies ??= JsonConverter.FromResFile<FootballGameStrategies>("Data/strategies");

    public IFootballOnFieldPersonaEngine GetOnFieldPersonaEngine()
    {
        if (fieldPersonaEngine == null)
        {
            fieldPersonaEngine = new FootballFieldPersonaEngine();
            fieldPersonaEngine.Init();
        }

        return fieldPersonaEngine;
    }
}
