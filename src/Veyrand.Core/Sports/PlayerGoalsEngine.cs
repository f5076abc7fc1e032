namespace Veyrand.Core.Sports;

/// <summary>Sets a player's goals (dormant).</summary>
public class PlayerGoalsEngine : SportsEngine<PlayerGoalsEngine>;
