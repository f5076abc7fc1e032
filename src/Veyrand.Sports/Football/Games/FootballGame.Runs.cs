using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Football;

/// <summary>Running plays.</summary>
public partial class FootballGame
{
    private GameDriveResult doRunningPlay(Down down)
    {
        var call = down.Call;
        var rusher = FootballGameHelper.getRandomPlayerAtPosition(down.Offense, call.Offense.listPlayerPositions) ?? down.Offense[1];
        List<int> tacklerPositions = [rusher.playerPosition, FootballPlayer.POSITION_LINEBACKER, FootballPlayer.POSITION_SAFETY];
        var tackler = FootballGameHelper.getRandomPlayerAtPosition(down.Defense, tacklerPositions) ?? down.Defense.Sample();
        var yards = FootballGameHelper.tryToRush(rusher, tackler, isRunningPlay: true, call) + DrawDifficultyYards() + (currentQuarter == LastQuarter ? 1 : 0);

        rusher.OnRush(yards);
        increaseTeamStats(GAME_STAT_RUSHING_PLAYS, 1);
        increaseTeamStats(GAME_STAT_RUSHING_YARDS, Math.Max(0, yards));
        AddStrategyResult(call, hasOffenseSucceeded: yards > 2);
        if (yards < 1)
        {
            tackler.OnDefenseTackle();
            addYardsStatsForPlayer(tackler, -yards);
            down.Commentary.onRushFailed(down.Quarterback, rusher, yards, call.Offense, call.Defense);
            increaseDriveCounter(down.Commentary, yards);
            return new GameDriveResult(GameDriveResult.TYPE_RUSH_FAILED, "Running play", "Rush tempted, but failed");
        }

        addYardsStatsForPlayer(rusher, yards);
        down.Commentary.onRunningPlay(down.Quarterback, rusher, yards, call.Offense, call.Defense);
        return FinishRun(down, rusher, yards, "Running play", ActionTrainingPoints);
    }

    private GameDriveResult FinishRun(Down down, FootballPlayer runner, int yards, string title, int touchdownTrainingPoints)
    {
        var isTouchdown = increaseDriveCounter(down.Commentary, yards);
        if (isTouchdown)
        {
            runner.onRushTouchdown();
            addTrainingPointsForOffense(down, runner, touchdownTrainingPoints);
        }

        return new GameDriveResult(GameDriveResult.TYPE_PASS_AND_RUSH, title, "Pass received and rush", isTouchdown);
    }

    private int DrawDifficultyYards()
    {
        if (!IsHardMode && !IsExtremeMode)
        {
            return IsCoachOnOffense ? -RandomExtension.RollDie(2) : 0;
        }

        return IsCoachOnOffense
            ? -(IsHardMode ? RandomExtension.RollDie(5) : 0) - (IsExtremeMode ? RandomExtension.RollDie(8) : 0)
            : RandomExtension.RollDie(3);
    }
}
