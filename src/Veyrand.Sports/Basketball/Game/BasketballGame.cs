/*
 * Holds the state of one game and drives it one action at a time. The constructor puts both teams'
 * starters on the floor, InitGameConfig then applies the settings, and PlayNextAction or
 * PlayToTheEnd moves the game on until IsFinished is set. An action advances the clock first and
 * then becomes a steal or a shot between the ball owner and the defender in the same slot. Who
 * attacks follows from currentTurn alone, and box-score lines are made on demand in one dictionary
 * per team, keyed by player id.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

/// <summary>One basketball game, played an action at a time: floor, score, clock and box-score lines.</summary>
[Stored]
public partial class BasketballGame
{
    public const double NEXT_TURN_DURATION = 6.75;
    public const double ACTION_DURATION = 3.0;
    public const int BLACKTOP_PTS = 21;
    public const int MIN_TIME_FOR_TIMEOUT_PLAYERS = 180;
    private const int PeriodSeconds = 540;
    private const int HalfPeriodSeconds = 270;
    private const int LastQuarter = 4;

    public BasketballTeam HomeTeam;
    public BasketballTeam VisitorTeam;
    public List<BasketballPlayer> HomePlayersOnFloor;
    public List<BasketballPlayer> VisitorPlayersOnFloor;
    public int HomeTeamScore;
    public int VisitorTeamScore;
    public BasketGameConfig GameConfig = new();
    public bool IsFinished;

    /// <summary>1 to 4, and 5 in every overtime; a finished game reads one more than its last period.</summary>
    public int CurrentQuarter = 1;
    public bool IsEasyMode;
    public bool IsSuperEasyMode;
    public bool isHardMode;
    public bool IsChampionDifficulty;
    public bool isExtremeMode;
    public bool HasManualSubsEnabled;
    public GameTurn currentTurn;
    public int remainingHomeTimeouts = 7;
    /// <summary>
    /// Slot in the attacking floor list, used to find the defender too. It may be out of range
    /// after a change, so readers pass it through SlotWithin.
    /// </summary>
    public int currentBallOwnerIndex;
    public BasketballPlayer assistingPlayer;
    public double secondsPlayed;
    public bool isInTimeout;
    public double secondsSinceLastManualTimeout;
    public Dictionary<string, BasketGameStats> homeTeamStats = [];
    public Dictionary<string, BasketGameStats> visitorTeamStats = [];
    [NonSerialized]
    public string CoachTeamId;
    [NonSerialized]
    public ChallengesEngine ChallengesEngine;
    public bool IsBlacktopGame;
    public bool IsMpgame;
    public List<int> ListQuarterHomeScores = [];
    public List<int> ListQuarterVisitorScores = [];
    public List<GameAction> ListGameActions = [];
    public List<PlayerCurrentCareerHighs> ListPlayerCareerHighs = [];
    /// <summary>
    /// PlayNextAction clears it at its end, so a choice doesn't outlast the action it was made for.
    /// </summary>
    [NonSerialized]
    private BasketTimeShiftSituation.BasketTimeShiftChoice lastTimeshiftChoice;
    /// <summary>
    /// Identity token that ties a player's LatestLine to this game. It carries no data, is left out
    /// of serialization and is made by FindLine when first needed.
    /// </summary>
    [NonSerialized]
    private object mark;

    public BasketballGame(BasketballTeam homeTeam, BasketballTeam visitorTeam, bool isBlacktopMode, bool isMpMode)
    {
        HomeTeam = homeTeam;
        VisitorTeam = visitorTeam;
        IsBlacktopGame = isBlacktopMode;
        IsMpgame = isMpMode;
        // The teams and flags must be set by now: making a starter's line asks HomeTeam whether he
        // belongs to it and copies IsBlacktopGame.
        HomePlayersOnFloor = TakeTheFloor(homeTeam, isHome: true);
        VisitorPlayersOnFloor = TakeTheFloor(visitorTeam, isHome: false);
    }

    private BasketballGame()
    {
    }

    public enum GameTurn
    {
        HomeTeam,
        VisitorTeam,
    }

    public enum TimeShiftChoice
    {
        None,
        ShotPaint,
        ShotMidrange,
        ShotLong,
        Assist,
        ForceChoice,
    }

    public BasketballTeam OffenseTeam => IsHomeAttacking ? HomeTeam : VisitorTeam;

    public BasketballTeam DefenseTeam => IsHomeAttacking ? VisitorTeam : HomeTeam;

    public List<BasketballPlayer> OffensePlayers => IsHomeAttacking ? HomePlayersOnFloor : VisitorPlayersOnFloor;

    public List<BasketballPlayer> DefensePlayers => IsHomeAttacking ? VisitorPlayersOnFloor : HomePlayersOnFloor;

    public BasketballPlayer BallOwner => OffensePlayers[SlotWithin(OffensePlayers)];

    /// <summary>
    /// Falls back to slot 0 on its own when the defending floor is shorter than the attacking one.
    /// </summary>
    public BasketballPlayer BallDefender => DefensePlayers[SlotWithin(DefensePlayers)];

    /// <summary>
    /// A tie reads as a visitors' win here and in loserTeam, so the answer means something only
    /// once the scores differ.
    /// </summary>
    public BasketballTeam winnerTeam => HomeTeamScore > VisitorTeamScore ? HomeTeam : VisitorTeam;

    public BasketballTeam loserTeam => HomeTeamScore > VisitorTeamScore ? VisitorTeam : HomeTeam;

    public int winnerScore => Math.Max(HomeTeamScore, VisitorTeamScore);

    public int loserScore => Math.Min(HomeTeamScore, VisitorTeamScore);

    /// <summary>
    /// The cast drops the fraction before the integer division: 270.9 seconds give 27000 / 540 =
    /// 50.
    /// </summary>
    public int QuarterProgress => (int)secondsPlayed * 100 / PeriodSeconds;

    private bool IsHomeAttacking => currentTurn == GameTurn.HomeTeam;

    private int OffenseScore => IsHomeAttacking ? HomeTeamScore : VisitorTeamScore;

    private int DefenseScore => IsHomeAttacking ? VisitorTeamScore : HomeTeamScore;

    /// <summary>
    /// An id other than the home team's is taken for the visitors', here and in the other lookups
    /// by team id.
    /// </summary>
    public int GetTeamScore(string teamId) => teamId == HomeTeam.id ? HomeTeamScore : VisitorTeamScore;

    public Dictionary<string, BasketGameStats> GetTeamStatsById(string id) => id == HomeTeam.id ? homeTeamStats : visitorTeamStats;

    public int GetTeamPossessions(string teamId) => GetTeamStatsById(teamId).Values.Sum(line => line.GetPossessions());

    public void InitGameConfig(BasketGameConfig config, bool isOnlineGame)
    {
        // Stored before the loop, because GetBadgeBonus reads GameConfig.
        GameConfig = config;
        isHardMode = config.IsHardMode;
        isExtremeMode = config.IsExtremeMode;
        IsBlacktopGame = config.IsStreetGame;
        foreach (var player in HomePlayersOnFloor.Concat(VisitorPlayersOnFloor))
        {
            // The starters' lines are older than the configuration and must count points its way.
            GetGameStats(player).IsBlacktopMode = IsBlacktopGame;
            if (GetBadgeBonus(player, BasketballSkill.BadgeType.Energy) is > 0 and var bonus)
            {
                player.RegenGameEnergy(bonus);
            }
        }
    }

    /// <summary>Plays the rest of the game without commentary.</summary>
    public void PlayToTheEnd()
    {
        while (!IsFinished)
        {
            PlayNextAction(onCourtPersonaEngine: null);
        }
    }

    public void PlayNextAction(OnCourtPersonaEngine onCourtPersonaEngine)
    {
        if (IsFinished)
        {
            return;
        }

        // Writes the corrected slot back, so that the index, the ball owner and the shooter's slot
        // in the duel agree.
        currentBallOwnerIndex = SlotWithin(OffensePlayers);
        var duel = new Duel(BallOwner, BallDefender, currentBallOwnerIndex, SlotWithin(DefensePlayers), onCourtPersonaEngine);
        // A false result skips the play, and only the time-shift choice is still cleared.
        if (AddSecondsPlayed(ACTION_DURATION))
        {
            // The threshold is 20 plus the defense's STEAL_MORE bonus cut to a whole number, so a
            // bonus of 7.8 makes it 27.
            if (RandomExtension.RollD100() < 20 + (int)GetDefenseBonus(BasketballGameStrategy.StrategyType.STEAL_MORE))
            {
                PlayStealAction(duel);
            }
            else
            {
                DoShoot(duel);
            }
        }

        lastTimeshiftChoice = null;
    }

    /// <summary>The player's box-score line, made on first request.</summary>
    public BasketGameStats GetGameStats(BasketballPlayer player) =>
        mark != null && player.LatestLine.GameMark == mark ? player.LatestLine.Line : FindLine(player);

    public void IncreaseGameSuccess(BasketballPlayer player, int bonus) => GetGameStats(player).GameSuccess += bonus;

    /// <summary>
    /// Null when there is no list or no entry for the player.
    /// </summary>
    public PlayerCurrentCareerHighs GetCareerHighByPlayer(BasketballPlayer player) => ListPlayerCareerHighs?.Find(highs => highs.PlayerId == player.id);

    /// <summary>
    /// Slow path of GetGameStats: finds or creates the line, then remembers it on the player so
    /// that the next request skips the dictionary. The null check on mark in GetGameStats matters,
    /// since a default LatestLine has a null mark too and would match a game without one, giving a
    /// null line.
    /// </summary>
    private BasketGameStats FindLine(BasketballPlayer player)
    {
        // A player whom the home team doesn't have is booked with the visitors.
        var lines = HomeTeam.HasPlayer(player) ? homeTeamStats : visitorTeamStats;
        if (!lines.TryGetValue(player.id, out var line))
        {
            lines[player.id] = line = new BasketGameStats { IsBlacktopMode = IsBlacktopGame };
        }

        // A mark and not the game itself, which a retired player would keep alive.
        player.LatestLine = (mark ??= new(), line);
        return line;
    }

    /// <summary>
    /// Resets energy and opens a career-highs entry for the whole squad, but makes box-score lines
    /// for the starters only; a substitute gets his when it is first asked for. The returned list
    /// becomes the floor.
    /// </summary>
    private List<BasketballPlayer> TakeTheFloor(BasketballTeam team, bool isHome)
    {
        foreach (var player in team.ListPlayers)
        {
            player.ResetGameEnergy();
            ListPlayerCareerHighs.Add(new PlayerCurrentCareerHighs(player, isHome));
        }

        var starters = team.GetStarters();
        starters.ForEach(player => GetGameStats(player).IsStarter = true);
        return starters;
    }

    /// <summary>
    /// The cast to uint turns a negative index into a huge one, so a single comparison rejects both
    /// ends: -1 gives 0, and so does 5 on a floor of five. The floor needs at least one player,
    /// because callers index it with the result.
    /// </summary>
    private int SlotWithin(List<BasketballPlayer> floor) => (uint)currentBallOwnerIndex < floor.Count ? currentBallOwnerIndex : 0;

    private List<BasketballPlayer> GetFloor(string teamId) => teamId == HomeTeam.id ? HomePlayersOnFloor : VisitorPlayersOnFloor;

    /// <summary>
    /// Without a coach id neither team counts as coached.
    /// </summary>
    private bool IsCoached(BasketballTeam team) => CoachTeamId != null && team.id == CoachTeamId;

    private int GetBadgeBonus(BasketballPlayer player, BasketballSkill.BadgeType type) => BasketballGameHelper.GetBadgeBonus(player, type, GameConfig);

    /// <summary>The two players of an action and their slots when it began: a period can end, and the floor change, in its middle.</summary>
    private readonly record struct Duel(
        BasketballPlayer Shooter, BasketballPlayer Defender, int ShooterSlot, int DefenderSlot, OnCourtPersonaEngine Commentary);
}
