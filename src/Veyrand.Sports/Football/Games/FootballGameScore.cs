using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>The box score of a football game; empty until the game is played.</summary>
public class FootballGameScore : PointsGameScore
{
    private FootballTeam homeTeam;
    private Dictionary<int, int> homeHitResults = [];
    private Dictionary<int, int> visitorHitResults = [];
    public List<FootballStrategyContext> HomeStrategiesResults = [];
    public List<FootballStrategyContext> VisitorStrategiesResults = [];
    public Dictionary<string, int> HomeMapPlayerIdAndYards = [];
    public Dictionary<string, int> VisitorMapPlayerIdAndYards = [];

    public void initFromGame(FootballGame currentGame)
    {
        if (currentGame == null)
        {
            return;
        }

        Complete(currentGame.homeTeam, currentGame.homeTeamScore, currentGame.visitorTeam, currentGame.visitorTeamScore);
        homeHitResults = new(currentGame.homeTeamStats);
        visitorHitResults = new(currentGame.visitorTeamStats);
        HomeStrategiesResults = currentGame.HomeStrategiesResults;
        VisitorStrategiesResults = currentGame.VisitorStrategiesResults;
        HomeMapPlayerIdAndYards = currentGame.HomeMapPlayerIdAndYards;
        VisitorMapPlayerIdAndYards = currentGame.VisitorMapPlayerIdAndYards;
    }

    public void copy(FootballGameScore gameScore)
    {
        CopyResult(gameScore);
        homeHitResults = gameScore.homeHitResults;
        visitorHitResults = gameScore.visitorHitResults;
        HomeStrategiesResults = gameScore.HomeStrategiesResults;
        VisitorStrategiesResults = gameScore.VisitorStrategiesResults;
        HomeMapPlayerIdAndYards = gameScore.HomeMapPlayerIdAndYards;
        VisitorMapPlayerIdAndYards = gameScore.VisitorMapPlayerIdAndYards;
    }

    public string GetBestHomePlayer() => GetBestPlayer(HomeMapPlayerIdAndYards);

    public string GetBestVisitorPlayer() => GetBestPlayer(VisitorMapPlayerIdAndYards);

    public int GetYardsByPlayerId(string playerId, bool isHomeTeam) =>
        (isHomeTeam ? HomeMapPlayerIdAndYards : VisitorMapPlayerIdAndYards).GetValueOrDefault(playerId);

    public Dictionary<int, int> getTeamHitResults(string teamId) => teamId == homeTeamId ? homeHitResults : visitorHitResults;

    public Dictionary<int, int> getOtherTeamHitResults(string teamId) => teamId == homeTeamId ? visitorHitResults : homeHitResults;

    public Dictionary<int, int> GetHomeTeamHitResults() => homeHitResults;

    public Dictionary<int, int> GetVisitorTeamHitResults() => visitorHitResults;

    public FootballTeam getHomeTeam() => homeTeam;

    public void prepareForSave()
    {
        homeHitResults = visitorHitResults = null;
        homeTeam = null;
    }

    private static string GetBestPlayer(Dictionary<string, int> yards) => yards.Count == 0 ? null : yards.MaxBy(entry => entry.Value).Key;
}
