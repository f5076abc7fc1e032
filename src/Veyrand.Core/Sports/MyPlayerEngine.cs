namespace Veyrand.Core.Sports;

/// <summary>Runs the player's own career (dormant).</summary>
public class MyPlayerEngine : SportsEngine<MyPlayerEngine>;
