namespace Veyrand.Core.War;

/// <summary>One exchange of blows: both dice, who won it, and how much of the loser's hundred it took.</summary>
public sealed record DuelExchange(int PlayerDie, int OpponentDie, bool HasPlayerWon, int Damages);
