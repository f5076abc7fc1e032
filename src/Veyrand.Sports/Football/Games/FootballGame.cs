using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Football;

/// <summary>One football game, played an action at a time: the score, the clock, the down and the distance.</summary>
[Stored]
public partial class FootballGame
{
    public const int GAME_STAT_PASSING_YARDS = 0;
    public const int GAME_STAT_RUSHING_YARDS = 1;
    public const int GAME_STAT_PASSING_PLAYS = 2;
    public const int GAME_STAT_RUSHING_PLAYS = 3;
    public const int GAME_STAT_OTHER_PLAYS = 4;
    public const int TURN_HOME_TEAM = 0;
    public const int TURN_AWAY_TEAM = 1;
    public const int DRIVE_DURATION = 9;

    private const int FirstDownDistance = 10;
    private const int KickOffDistance = 65;
    private const int LastQuarter = 4;

    public FootballTeam homeTeam;
    public FootballTeam visitorTeam;
    public int currentTurn = TURN_HOME_TEAM;
    public int startTurn = TURN_HOME_TEAM;
    public int homeTeamScore;
    public int visitorTeamScore;
    public bool isFinished;
    public int currentQuarter = 1;
    public int secondsPlayed;
    public bool isOvertime;
    public int driveNumber;
    public int driveDistance = FirstDownDistance;
    public int distanceToGoal = KickOffDistance;
    public bool IsHardMode;
    public bool IsExtremeMode;
    public Dictionary<int, int> homeTeamStats = [];
    public Dictionary<int, int> visitorTeamStats = [];
    public List<FootballStrategyContext> HomeStrategiesResults = [];
    public List<FootballStrategyContext> VisitorStrategiesResults = [];
    public Dictionary<string, int> HomeMapPlayerIdAndYards = [];
    public Dictionary<string, int> VisitorMapPlayerIdAndYards = [];
    public int HomeTrainingPointsBonus;
    public int VisitorTrainingPointsBonus;

    [NonSerialized]
    public string CoachTeamId;

    [NonSerialized]
    public ChallengesEngine ChallengesEngine;

    public FootballGame()
    {
    }

    public FootballGame(FootballTeam homeTeam, FootballTeam visitorTeam)
    {
        this.homeTeam = homeTeam;
        this.visitorTeam = visitorTeam;
    }

    public int quarterProgress => secondsPlayed * 100 / FootballGameConsts.QUARTER_DURATION;

    public FootballTeam currentOffenseTeam => HasHomeTheBall ? homeTeam : visitorTeam;

    public FootballTeam currentDefenseTeam => HasHomeTheBall ? visitorTeam : homeTeam;

    public FootballTeam WinnerTeam => homeTeamScore > visitorTeamScore ? homeTeam : visitorTeam;

    public FootballTeam LoserTeam => homeTeamScore > visitorTeamScore ? visitorTeam : homeTeam;

    public int winnerScore => Math.Max(homeTeamScore, visitorTeamScore);

    public int loserScore => Math.Min(homeTeamScore, visitorTeamScore);

    private bool HasHomeTheBall => currentTurn == TURN_HOME_TEAM;

    public Dictionary<int, int> getTeamStats(FootballTeam team) => team.id == homeTeam.id ? homeTeamStats : visitorTeamStats;

    public FootballTeam getNonPlayerTeam(FootballTeam playerTeam) => playerTeam.id == homeTeam.id ? visitorTeam : homeTeam;

    public FootballTeam getPlayerTeam(FootballTeam playerTeam) => getPlayerTeam(playerTeam.id);

    public FootballTeam getPlayerTeam(string playerId) => playerId == homeTeam.id ? homeTeam : visitorTeam;

    /// <summary>Ends a game that will not end by itself, as a narrow win of the home team.</summary>
    public void onImpossibleGameSimulated()
    {
        (homeTeamScore, visitorTeamScore) = (3, 0);
        closingGame();
    }

    private static int DrawKickOffDistance() => (int)(KickOffDistance * RandomExtension.NextDouble(0.75, 1.25));

    private static void applyCoachingBonus(FootballTeam team)
    {
        if (team.coachingStyle == SportsTeam.COACHING_TEAM_BUILDING && RandomExtension.RollD100() == 1)
        {
            team.listPlayers.ForEach(player => player.ApplyCoachingBonus(3));
        }
    }

    /// <summary>Ends a timed down and answers whether it was a touchdown.</summary>
    private bool increaseDriveCounter(IFootballOnFieldPersonaEngine personaEngine, int yardsProgress)
    {
        driveNumber++;
        driveDistance -= yardsProgress;
        distanceToGoal -= yardsProgress;
        var isTouchdown = distanceToGoal < 1;
        if (isTouchdown)
        {
            personaEngine.onTouchdown(currentOffenseTeam);
            increaseCurrentTeamScore(7);
            startNextTurn(personaEngine, DrawKickOffDistance());
        }
        else if (driveDistance < 1)
        {
            StartFirstDown();
        }
        else if (driveNumber == 4)
        {
            turnover(personaEngine);
        }

        // The clock comes last, so that a touchdown on the final down counts.
        addSecondsPlayed(DRIVE_DURATION);
        return isTouchdown;
    }

    private void increaseCurrentTeamScore(int points)
    {
        if (isFinished)
        {
            return;
        }

        (HasHomeTheBall ? ref homeTeamScore : ref visitorTeamScore) += points;
        if (isOvertime && homeTeamScore != visitorTeamScore)
        {
            closingGame();
        }
    }

    /// <summary>The other team takes the ball where it lies, but never beyond the goal line.</summary>
    private void turnover(IFootballOnFieldPersonaEngine personaEngine) =>
        startNextTurn(personaEngine, Math.Max(1, FootballTeam.DEFAULT_FIELD_POSITION - distanceToGoal));

    private void startNextTurn(IFootballOnFieldPersonaEngine personaEngine, int newDistanceToGoal)
    {
        StartFirstDown();
        distanceToGoal = newDistanceToGoal;
        currentTurn = HasHomeTheBall ? TURN_AWAY_TEAM : TURN_HOME_TEAM;
        personaEngine.onTurnChange(currentOffenseTeam);
    }

    private void StartFirstDown() => (driveNumber, driveDistance) = (0, FirstDownDistance);

    private void addSecondsPlayed(int seconds)
    {
        if (isFinished)
        {
            return;
        }

        secondsPlayed += seconds;
        if (secondsPlayed < FootballGameConsts.QUARTER_DURATION)
        {
            return;
        }

        applyCoachingBonus(homeTeam);
        applyCoachingBonus(visitorTeam);
        secondsPlayed = 0;
        if (++currentQuarter <= LastQuarter)
        {
            return;
        }

        if (homeTeamScore != visitorTeamScore)
        {
            closingGame();
        }
        else
        {
            currentQuarter = -1;
            isOvertime = true;
        }
    }

    private void closingGame()
    {
        if (isFinished)
        {
            return;
        }

        isFinished = true;
        foreach (var team in (FootballTeam[])[homeTeam, visitorTeam])
        {
            HashSet<FootballPlayer> onField = [.. team.getListPlayersOnOffense(onField: true), .. team.getListPlayersOnDefense(onField: true)];
            foreach (var player in team.listPlayers)
            {
                player.FinishGame(hasTeamWon: team == WinnerTeam, wasPlaying: player.isInSpecialTeam() || onField.Contains(player), 0);
            }
        }
    }
}
