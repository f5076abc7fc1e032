using Veyrand.Core.Foundation;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Football;

/// <summary>The snap: kicks, the fight at the line, sacks, and the books that every play writes.</summary>
public partial class FootballGame
{
    private const int ActionTrainingPoints = FootballGameConsts.GAME_ACTION_TRAINING_POINTS;

    /// <summary>The places of the two guards in the offence, each with the place of the defensive tackle across from him.</summary>
    private static readonly (int Guard, int Tackle)[] LineDuels = [(4, 2), (5, 3)];

    private bool IsCoachOnOffense => currentOffenseTeam.id == CoachTeamId;

    /// <summary>Plays one down, punt or field-goal try for the team in possession.</summary>
    public GameDriveResult playNextAction(
        IFootballOnFieldPersonaEngine personaEngine, FootballGameStrategy offenseStrategy, FootballGameStrategy defenseStrategy)
    {
        var down = new Down(
            personaEngine,
            new FootballPlayCall(offenseStrategy, defenseStrategy, currentOffenseTeam.coachingStyle, currentDefenseTeam.coachingStyle),
            currentOffenseTeam.getListPlayersOnOffense(onField: true),
            currentDefenseTeam.getListPlayersOnDefense(onField: true),
            HasHomeTheBall);
        return offenseStrategy.type switch
        {
            FootballGameStrategy.TYPE_FG => new GameDriveResult(GameDriveResult.TYPE_FG, "FG", "FG", isFieldGoal: playFieldGoal(down)),
            FootballGameStrategy.TYPE_PUNT => PlayPunt(personaEngine),
            _ => PlayFromScrimmage(down),
        };
    }

    private static FootballPlayer getDefenderAtIndex(List<FootballPlayer> listDefenders, int positionIndex) =>
        listDefenders[Math.Min(positionIndex, listDefenders.Count - 1)];

    private static List<FootballPlayer> getTacklingPlayers(Down down)
    {
        var tacklers = new List<FootballPlayer>();
        foreach (var (guard, tackle) in LineDuels)
        {
            if (FootballGameHelper.tryToPassGuard(down.Offense[guard], down.Defense[tackle], down.Call.IsCountered, down.Call.IsRun))
            {
                tacklers.Add(down.Defense[tackle]);
            }
        }

        return tacklers;
    }

    private static void Add<TKey>(Dictionary<TKey, int> totals, TKey key, int amount) => totals[key] = totals.GetValueOrDefault(key) + amount;

    private GameDriveResult PlayFromScrimmage(Down down)
    {
        var isCountered = down.Call.IsCountered;
        if (isCountered)
        {
            down.Commentary.OnPlayCountered();
        }

        var malus = isCountered ? 5 : -5;
        var tacklers = getTacklingPlayers(down);
        if (tacklers.Count > 0)
        {
            tacklers.ForEach(tackler => tackler.OnDefenseTackle());
            var sackers = tryToSackQuaterback(down, tacklers);
            if (sackers.Count > 0)
            {
                return PlaySack(down, sackers);
            }

            malus = FootballGameHelper.getSackMalusForQuaterback(sackers, isCountered);
        }

        return down.Call.IsRun ? doRunningPlay(down) : passBallAndContinueOffense(down, malus);
    }

    private static List<FootballPlayer> tryToSackQuaterback(Down down, List<FootballPlayer> tacklers) =>
        tacklers.FindAll(tackler => FootballGameHelper.tryToSackQb(down.Quarterback, tackler, down.Call.IsCountered));

    private GameDriveResult PlaySack(Down down, List<FootballPlayer> sackers)
    {
        AddStrategyResult(down.Call, hasOffenseSucceeded: false);
        increaseTeamStats(GAME_STAT_OTHER_PLAYS, 1);
        down.Quarterback.onSack();
        sackers.ForEach(sacker => sacker.onSackMade());
        down.Commentary.onSack(down.Quarterback, sackers);
        increaseDriveCounter(down.Commentary, -RandomExtension.NextInt(4, 10));
        if (FootballGameHelper.tryToFumble(down.Quarterback))
        {
            down.Commentary.onFumble(down.Quarterback, sackers[0]);
            turnover(down.Commentary);
        }

        addTrainingPointsForDefense(down, sackers[0], ActionTrainingPoints);
        return new GameDriveResult(GameDriveResult.TYPE_SACK, "Sack", "Sack");
    }

    private bool playFieldGoal(Down down)
    {
        var kicker = FootballGameHelper.getPlayerAtPosition(currentOffenseTeam.listPlayers, FootballPlayer.POSITION_KICKER) ?? down.Quarterback;
        var isMade = FootballGameHelper.tryToKickForFieldGoal(kicker, distanceToGoal);
        kicker.seasonFgAttempts++;
        if (isMade)
        {
            increaseCurrentTeamScore(3);
            kicker.seasonFgMade++;
            kicker.seasonFgYards += distanceToGoal;
        }

        increaseTeamStats(GAME_STAT_OTHER_PLAYS, 1);
        down.Commentary.onFieldGoal(kicker, isMade, distanceToGoal);
        startNextTurn(down.Commentary, DrawKickOffDistance());
        return isMade;
    }

    private GameDriveResult PlayPunt(IFootballOnFieldPersonaEngine personaEngine)
    {
        var punter = FootballGameHelper.getPlayerAtPosition(currentOffenseTeam.listPlayers, FootballPlayer.POSITION_KICKOFF_RETURNER);
        var length = punter == null ? 40 : (int)punter.getPuntYardsAverage();
        var bounce = RandomExtension.NextInt(-10, 10);
        if (punter != null)
        {
            punter.seasonPuntsMade++;
            punter.seasonPuntsYards += length + bounce;
        }

        var receiversDistance = Math.Max(Math.Min(distanceToGoal + length, 75) + bounce, 70);
        personaEngine.onPunt(receiversDistance);
        startNextTurn(personaEngine, receiversDistance);
        increaseTeamStats(GAME_STAT_OTHER_PLAYS, 1);
        return new GameDriveResult(GameDriveResult.TYPE_PUNT, "Punt", "Punt");
    }

    private void increaseTeamStats(int statIndex, int bonus) => Add(getTeamStats(currentOffenseTeam), statIndex, bonus);

    private void addYardsStatsForPlayer(FootballPlayer player, int yards) =>
        Add(HasHomeTheBall ? HomeMapPlayerIdAndYards : VisitorMapPlayerIdAndYards, player.id, yards);

    /// <summary>Both sides' outcomes go to the team in possession, which also learns what stops it.</summary>
    private void AddStrategyResult(FootballPlayCall call, bool hasOffenseSucceeded)
    {
        var results = HasHomeTheBall ? HomeStrategiesResults : VisitorStrategiesResults;
        results.Add(new(call.Offense.id, hasOffenseSucceeded, distanceToGoal, driveNumber, driveDistance));
        results.Add(new(call.Defense.id + FootballStrategyContext.DefenseIdOffset, !hasOffenseSucceeded, distanceToGoal, driveNumber, driveDistance));
    }

    private void addTrainingPointsForOffense(Down down, FootballPlayer player, int bonus) => AddTrainingPoints(down, down.HadHomeTheBall, player, bonus);

    private void addTrainingPointsForDefense(Down down, FootballPlayer player, int bonus) => AddTrainingPoints(down, !down.HadHomeTheBall, player, bonus);

    private void AddTrainingPoints(Down down, bool isForHomeTeam, FootballPlayer player, int bonus)
    {
        (isForHomeTeam ? ref HomeTrainingPointsBonus : ref VisitorTrainingPointsBonus) += bonus;
        down.Commentary.OnTrainingBonusEarned(player, bonus);
    }

    /// <summary>Who stood where when the play began; possession may change before it is over.</summary>
    private sealed record Down(
        IFootballOnFieldPersonaEngine Commentary, FootballPlayCall Call, List<FootballPlayer> Offense, List<FootballPlayer> Defense, bool HadHomeTheBall)
    {
        public FootballPlayer Quarterback => Offense[0];
    }
}
