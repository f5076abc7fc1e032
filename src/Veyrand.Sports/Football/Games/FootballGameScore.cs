using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>The box score of a football game; empty until the game is played.</summary>
public class FootballGameScore : GameScore
{
    public const int GAME_TURN_HOME = 0;
    public const int GAME_TURN_AWAY = 1;

    public int finalHomeTeamScore;
    public int finalVisitorTeamScore;
    public string summary;
    private FootballTeam homeTeam;
    private Dictionary<int, int> homeHitResults = [];
    private Dictionary<int, int> visitorHitResults = [];
    public List<FootballStrategyContext> HomeStrategiesResults = [];
    public List<FootballStrategyContext> VisitorStrategiesResults = [];
    public Dictionary<string, int> HomeMapPlayerIdAndYards = [];
    public Dictionary<string, int> VisitorMapPlayerIdAndYards = [];

    public FootballGameScore() => id = RandomExtension.GenerateId();

    public void initFromGame(FootballGame currentGame)
    {
        if (currentGame == null)
        {
            return;
        }

        homeTeamId = currentGame.homeTeam.id;
        visitorTeamId = currentGame.visitorTeam.id;
        finalHomeTeamScore = currentGame.homeTeamScore;
        finalVisitorTeamScore = currentGame.visitorTeamScore;
        homeHitResults = new(currentGame.homeTeamStats);
        visitorHitResults = new(currentGame.visitorTeamStats);
        HomeStrategiesResults = currentGame.HomeStrategiesResults;
        VisitorStrategiesResults = currentGame.VisitorStrategiesResults;
        HomeMapPlayerIdAndYards = currentGame.HomeMapPlayerIdAndYards;
        VisitorMapPlayerIdAndYards = currentGame.VisitorMapPlayerIdAndYards;
        summary = "Completed";
    }

    public void copy(FootballGameScore gameScore)
    {
        id = gameScore.id;
        finalHomeTeamScore = gameScore.finalHomeTeamScore;
        finalVisitorTeamScore = gameScore.finalVisitorTeamScore;
        summary = gameScore.summary;
        homeHitResults = gameScore.homeHitResults;
        visitorHitResults = gameScore.visitorHitResults;
        HomeStrategiesResults = gameScore.HomeStrategiesResults;
        VisitorStrategiesResults = gameScore.VisitorStrategiesResults;
        HomeMapPlayerIdAndYards = gameScore.HomeMapPlayerIdAndYards;
        VisitorMapPlayerIdAndYards = gameScore.VisitorMapPlayerIdAndYards;
    }

    public override int getGameScoreForPitcher(SportsTeam pitcherTeam) => 0;

    public override string getWinnerTeamId() => finalHomeTeamScore > finalVisitorTeamScore ? homeTeamId : visitorTeamId;

    public override string getLoserTeamId() => finalHomeTeamScore > finalVisitorTeamScore ? visitorTeamId : homeTeamId;

    public override int getHomeTeamScore() => finalHomeTeamScore;

    public override int getVisitorTeamScore() => finalVisitorTeamScore;

    public int getWinnerScore() => Math.Max(finalHomeTeamScore, finalVisitorTeamScore);

    public int getLoserScore() => Math.Min(finalHomeTeamScore, finalVisitorTeamScore);

    public bool hasBeenPlayed() => getWinnerScore() >= 1;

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
