namespace Veyrand.Sports.Football;

/// <summary>Passes: the throw, the catch or the interception, and the run after the catch.</summary>
public partial class FootballGame
{
    private static GameDriveResult CaughtPass(bool isTouchDown) => new(GameDriveResult.TYPE_PASS_SUCCESSFUL, "Pass", "Pass received. No rush", isTouchDown);

    private GameDriveResult passBallAndContinueOffense(Down down, int malus)
    {
        var (call, quarterback) = (down.Call, down.Quarterback);
        quarterback.seasonPassingAttempts++;
        var receiver = FootballGameHelper.getBestReceiver(down.Offense, call.Offense);
        var yards = FootballGameHelper.tryToMakePass(quarterback, malus + GetDifficultyMalus() - (currentQuarter == LastQuarter ? 5 : 0), call);
        increaseTeamStats(GAME_STAT_PASSING_PLAYS, 1);
        if (yards == 0)
        {
            AddStrategyResult(call, hasOffenseSucceeded: false);
            down.Commentary.onPassFailed(quarterback, call.Offense, call.Defense);
            increaseDriveCounter(down.Commentary, 0);
            return new GameDriveResult(GameDriveResult.TYPE_PASS_FAILED, "Fail", "Pass failed");
        }

        var defender = getDefenderAtIndex(down.Defense, down.Offense.IndexOf(receiver));
        var isCaught = FootballGameHelper.tryToReceivePass(receiver, defender, yards, call.IsCountered);
        AddStrategyResult(call, hasOffenseSucceeded: isCaught);
        return isCaught ? PlayCatch(down, receiver, defender, yards) : PlayLooseBall(down, receiver, defender);
    }

    private int GetDifficultyMalus() => (IsHardMode, IsExtremeMode) switch
    {
        (false, false) => IsCoachOnOffense ? 5 : -5,
        _ when !IsCoachOnOffense => -15,
        _ => (IsHardMode ? 20 : 0) + (IsExtremeMode ? 40 : 0),
    };

    private GameDriveResult PlayLooseBall(Down down, FootballPlayer receiver, FootballPlayer defender)
    {
        receiver.onReception(success: false, 0);
        if (!FootballGameHelper.tryToIntercept(defender, down.Call.IsCountered))
        {
            down.Commentary.onReceptionFailed(down.Quarterback, receiver, down.Call.Offense, down.Call.Defense);
            increaseDriveCounter(down.Commentary, 0);
            return new GameDriveResult(GameDriveResult.TYPE_RECEPTION_FAILED, "Reception failed", "Reception failed");
        }

        addTrainingPointsForDefense(down, defender, 3 * ActionTrainingPoints);
        addYardsStatsForPlayer(defender, -25);
        down.Quarterback.onPassInterception();
        defender.onPassInterception();
        turnover(down.Commentary);
        down.Commentary.onInterception(down.Quarterback, defender);
        return new GameDriveResult(GameDriveResult.TYPE_INTERCEPTION, "Interception!", "Interception!");
    }

    private GameDriveResult PlayCatch(Down down, FootballPlayer receiver, FootballPlayer defender, int yards)
    {
        var (call, quarterback) = (down.Call, down.Quarterback);
        increaseTeamStats(GAME_STAT_PASSING_YARDS, yards);
        addYardsStatsForPlayer(quarterback, yards);
        addYardsStatsForPlayer(receiver, yards);
        quarterback.onPassSuccessful(yards);
        receiver.onReception(success: true, yards);

        var yardsAfterCatch = 0;
        if (yards < distanceToGoal)
        {
            yardsAfterCatch = FootballGameHelper.tryToRush(receiver, defender, isRunningPlay: false, call);
            receiver.OnRush(yardsAfterCatch);
        }

        if (yardsAfterCatch != 0)
        {
            addYardsStatsForPlayer(receiver, yardsAfterCatch);
            down.Commentary.onPassAndRush(quarterback, receiver, yards, yardsAfterCatch, call.Offense, call.Defense);
            return FinishRun(down, receiver, yards + yardsAfterCatch, "Rush", 2 * ActionTrainingPoints);
        }

        down.Commentary.onPassSuccessful(quarterback, receiver, yards, call.Offense, call.Defense);
        var isTouchdown = increaseDriveCounter(down.Commentary, yards);
        if (isTouchdown)
        {
            quarterback.onPassForTouchdown();
            receiver.onPassReceivedForTouchdown();
            addTrainingPointsForOffense(down, quarterback, ActionTrainingPoints);
        }

        return CaughtPass(isTouchdown);
    }
}
