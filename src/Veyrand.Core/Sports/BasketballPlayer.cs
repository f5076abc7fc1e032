namespace Veyrand.Core.Sports;

/// <summary>A basketball player (dormant).</summary>
public class BasketballPlayer : SportsPlayer;
