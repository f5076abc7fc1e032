namespace Veyrand.Sports.Football;

/// <summary>The plays that both sides have called for one down, and the coaching values behind them.</summary>
public readonly record struct FootballPlayCall(FootballGameStrategy Offense, FootballGameStrategy Defense, int OffenseCoaching = 0, int DefenseCoaching = 0)
{
    public bool IsCountered => Offense.type == Defense.counter;

    public bool IsRun => Offense.type == FootballGameStrategy.TYPE_RUNNING_PLAY;
}
