using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

/// <summary>Holds and stores the basketball league's season, its game in progress and its prepared rosters.</summary>
public class BasketballDataContainer : LeagueDataContainer<BasketballSeason, BasketballGame>
{
    public const string PREFS_SEASON_STATS_HISTORY = "PREFS_SEASON_STATS_HISTORY_{0}";

    private static readonly Lazy<BasketballDataContainer> lazy = new(() => new BasketballDataContainer());

    public BasketballGameStrategies GameStrategies;

    private Dictionary<string, List<BasketballPlayer>> listExistingPlayers;
    private OnCourtPersonaEngine fieldPersonaEngine;

    private BasketballDataContainer()
    {
    }

    public static BasketballDataContainer Instance => lazy.Value;

    /// <summary>Today's rosters, read once.</summary>
    public Dictionary<string, List<BasketballPlayer>> getExistingPlayers() => listExistingPlayers ??= ReadRosters("Data/players");

    /// <summary>The rosters of a scenario's year, read anew at each call.</summary>
    public Dictionary<string, List<BasketballPlayer>> GetExistingPlayers(string year) => ReadRosters("Data/Scenarios/players_" + year);

    public void ResetExistingPlayers() => listExistingPlayers = null;

    public void InitFieldPersonaEngine(PersonaCourtSamples samples)
    {
        if (samples != null && fieldPersonaEngine == null)
        {
            fieldPersonaEngine = new OnCourtPersonaEngine();
            fieldPersonaEngine.Init(samples);
        }
    }

    public OnCourtPersonaEngine getOnFieldPersonaEngine() => fieldPersonaEngine;

    public void SaveSeasonStatsHistory(BasketballSeason season, int currentYear, string coachTeamId) =>
        DataSaver.Save(PREFS_SEASON_STATS_HISTORY.Format(currentYear), new BasketSeasonStatsHistory(season, currentYear, coachTeamId), useGameId: true);

    public BasketSeasonStatsHistory GetSeasonStatsHistory(int year) =>
        DataSaver.Load<BasketSeasonStatsHistory>(PREFS_SEASON_STATS_HISTORY.Format(year), useGameId: true);

    private static Dictionary<string, List<BasketballPlayer>> ReadRosters(string path) =>
        JsonConverter.FromResFile<Dictionary<string, List<BasketballPlayer>>>(path);
}
