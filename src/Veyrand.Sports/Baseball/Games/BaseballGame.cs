using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

/// <summary>One game between two teams, played one plate appearance at a time.</summary>
[Stored]
public partial class BaseballGame
{
    private const int OutsPerHalfInning = 3;
    private const int EasyModeBattingBonus = 15;

    public BaseballTeam HomeTeam;
    public BaseballTeam VisitorTeam;
    public int HomeTeamScore;
    public int VisitorTeamScore;
    public Dictionary<int, List<GameHit>> homeHitResults = [];
    public Dictionary<int, List<GameHit>> visitorHitResults = [];
    public bool IsFinished;
    public int shouldBalancePitching;
    public int currentTurn;
    public int startTurn = BaseballGameScore.GAME_TURN_AWAY;
    public BaseballPitcher currentPitcher;
    public BaseballBatter currentBatter;
    public int currentInning = 1;
    public int numberOfOuts;
    public string playerIdOnFirstBase;
    public string playerIdOnSecondBase;
    public string playerIdOnThirdBase;
    public BaseballGameConfig gameConfig;
    private int homeCurrentBatterIndex = -1;
    private int visitorCurrentBatterIndex;
    private bool isHomeClosing;
    private bool isVisitorClosing;
    public BullpenManager homeBullpenManager = new();
    public BullpenManager visitorBullpenManager = new();
    private bool isEasyMode;
    public string CoachTeamId;
    private int runnersFromErrors;
    public BaseballBatter lastBatter;
    public BaseballPitcher lastPitcher;
    public bool IsUsingAutoBalanceV3;

    public BaseballGame()
    {
    }

    public BaseballGame(BaseballTeam homeTeam, BaseballTeam visitorTeam)
    {
        // The offseason or the coach may have left a position empty or taken twice.
        homeTeam.organizePositions();
        visitorTeam.organizePositions();
        HomeTeam = homeTeam;
        VisitorTeam = visitorTeam;
        currentTurn = startTurn;
        currentPitcher = homeTeam.StarterOfTheDay;
        currentBatter = visitorTeam.listBatters[0];
        currentBatter.increaseAtBat();
        addPitchResult(currentPitcher);
    }

    public BaseballTeam CurrentTeamAtBat => IsHomeAtBat ? HomeTeam : VisitorTeam;

    public BaseballTeam CurrentTeamPitch => IsHomeAtBat ? VisitorTeam : HomeTeam;

    public BullpenManager CurrentBullpen => IsHomeAtBat ? visitorBullpenManager : homeBullpenManager;

    public BaseballTeam WinnerTeam => IsHomeLeading ? HomeTeam : VisitorTeam;

    public BaseballTeam LoserTeam => IsHomeLeading ? VisitorTeam : HomeTeam;

    public int WinnerScore => Math.Max(HomeTeamScore, VisitorTeamScore);

    public int LoserScore => Math.Min(HomeTeamScore, VisitorTeamScore);

    private bool IsHomeAtBat => currentTurn == BaseballGameScore.GAME_TURN_HOME;

    private bool IsHomeLeading => HomeTeamScore > VisitorTeamScore;

    private bool IsSideRetired => numberOfOuts >= OutsPerHalfInning;

    private int Margin => WinnerScore - LoserScore;

    private Dictionary<int, List<GameHit>> BattingLog => IsHomeAtBat ? homeHitResults : visitorHitResults;

    public BaseballTeam getPlayerTeam(string teamId) => teamId == HomeTeam.id ? HomeTeam : VisitorTeam;

    public BullpenManager GetBullpenManager(BaseballTeam team) => team.id == HomeTeam.id ? homeBullpenManager : visitorBullpenManager;

    public void setEasyMode(bool isEasy) => isEasyMode = isEasy;

    /// <summary>Plays one plate appearance and answers its <see cref="GameHit"/> code.</summary>
    public int playNextPitch(BaseballGameScore gameScore, IPersonaEngine personaEngine)
    {
        if (!manageSteals())
        {
            startNextTurn();
            return GameHit.OUT;
        }

        lastBatter = currentBatter;
        lastPitcher = currentPitcher;
        var result = DrawResult();
        GeneratePitchesCount(result);
        if (result == GameHit.OUT && BaseballGameHelper.isItAnError(CurrentTeamPitch.GetFielders(), gameConfig) is { Item1: true } error)
        {
            runnersFromErrors++;
            error.Item2.SeasonErrors++;
            manageRuns(gameScore, GameHit.ERROR, error.Item2, personaEngine);
            return GameHit.ERROR;
        }

        if (result is GameHit.OUT or GameHit.STRIKEOUT or GameHit.SACRIFICE)
        {
            return RetireBatter(result);
        }

        manageRuns(gameScore, result, errorFielder: null, personaEngine);
        return result;
    }

    public bool IsLastHitHomerun() => IsLastHitOfType(GameHit.HOMERUN);

    /// <summary>Whether the half-inning's last play was a strikeout, or a play of this kind that ended in a run.</summary>
    public bool IsLastHitOfType(int hitType) => BattingLog.GetValueOrDefault(currentInning) switch
    {
        [.., { result: GameHit.STRIKEOUT }] => hitType == GameHit.STRIKEOUT,
        [.., { result: GameHit.RUN }] events => events.FindLast(hit => hit.result != GameHit.RUN)?.result == hitType,
        _ => false,
    };

    private int DrawResult()
    {
        var isCoachAtBat = CoachTeamId != null && CurrentTeamAtBat.id == CoachTeamId;
        return BaseballGameHelper.getHitResult(
            currentBatter,
            currentPitcher,
            batterBonus: isEasyMode && isCoachAtBat ? EasyModeBattingBonus : 0,
            pitcherBonus: 0,
            currentInning,
            CurrentTeamPitch.TeamDefenseRating,
            shouldBalancePitching,
            numberOfOuts,
            isCoachAtBat,
            CurrentTeamAtBat.coachingStyle,
            CurrentTeamPitch.coachingStyle,
            gameConfig,
            IsUsingAutoBalanceV3);
    }

    private void GeneratePitchesCount(int result) => CurrentBullpen.AddPitchesToCount(RandomExtension.NextInt(1, result switch
    {
        GameHit.WALK => 6,
        GameHit.STRIKEOUT => 7,
        _ => 4,
    }));

    private int RetireBatter(int result)
    {
        if (result == GameHit.SACRIFICE && (playerIdOnThirdBase == null || numberOfOuts > 1))
        {
            result = GameHit.OUT;
        }

        addHitResult(result, currentBatter);
        if (result == GameHit.SACRIFICE)
        {
            manageSacrifice();
        }
        else if (result == GameHit.STRIKEOUT)
        {
            currentPitcher.increaseStrikeouts();
            currentBatter.increaseStrikeouts();
        }

        CountOut();
        if (result == GameHit.OUT && !IsSideRetired)
        {
            TryDoublePlay();
        }

        if (IsSideRetired)
        {
            startNextTurn();
        }
        else
        {
            prepareNextBatter();
        }

        return result;
    }

    private void CountOut()
    {
        numberOfOuts++;
        currentPitcher.increaseInningsPlayed();
    }

    private void prepareNextBatter()
    {
        ref var index = ref IsHomeAtBat ? ref homeCurrentBatterIndex : ref visitorCurrentBatterIndex;
        index = (index + 1) % BaseballGameConsts.BATTING_LINEUP_COUNT;
        currentBatter = CurrentTeamAtBat.listBatters[index];
        currentBatter.increaseAtBat();
    }

    private void startNextTurn()
    {
        numberOfOuts = 0;
        runnersFromErrors = 0;
        playerIdOnFirstBase = playerIdOnSecondBase = playerIdOnThirdBase = null;
        currentTurn = IsHomeAtBat ? BaseballGameScore.GAME_TURN_AWAY : BaseballGameScore.GAME_TURN_HOME;
        var isNewInning = currentTurn == startTurn;
        currentInning += isNewInning ? 1 : 0;
        var isDecided = isNewInning && currentInning > BaseballGameConsts.INNINGS_PER_MATCH && Margin > 0;
        var isLastHalfNeedless = IsHomeAtBat && currentInning == BaseballGameConsts.INNINGS_PER_MATCH && IsHomeLeading;
        if (isDecided || isLastHalfNeedless)
        {
            closingGame();
            return;
        }

        prepareNextPitcher();
        prepareNextBatter();
        addPitchResult(currentPitcher);
    }

    private void closingGame()
    {
        IsFinished = true;
        CloseSide(HomeTeam, homeHitResults, visitorHitResults, VisitorTeamScore, isHomeClosing);
        CloseSide(VisitorTeam, visitorHitResults, homeHitResults, HomeTeamScore, isVisitorClosing);
    }

    private void CloseSide(BaseballTeam team, Dictionary<int, List<GameHit>> log, Dictionary<int, List<GameHit>> opponentLog, int runsAllowed, bool isClosing)
    {
        var resultsByPlayer = BaseballGameHelper.getMapPlayerAndHitResults(log);
        foreach (var (index, batter) in team.listBatters.Index())
        {
            batter.FinishGame(team == WinnerTeam, index < BaseballGameConsts.BATTING_LINEUP_COUNT, 0);
            batter.LastGameScore = BaseballGameHelper.getGameScoreForBatter(resultsByPlayer.GetValueOrDefault(batter.id));
        }

        foreach (var pitcher in team.listPitchers)
        {
            closeGameForPitcher(team, pitcher, opponentLog, runsAllowed, isClosing);
        }
    }

    private void addPitchResult(BaseballPitcher pitcher) => addHitResult(GameHit.PITCHING, pitcher);

    private void addHitResult(int result, BaseballPlayer player, BaseballBatter errorFielder = null)
    {
        if (!BattingLog.TryGetValue(currentInning, out var events))
        {
            BattingLog[currentInning] = events = new List<GameHit>(8);
        }

        events.Add(new GameHit(player.id, result) { errorName = errorFielder?.name });
    }
}
