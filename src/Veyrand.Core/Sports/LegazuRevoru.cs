namespace Veyrand.Core.Sports;

/// <summary>Runs the legends of the league (dormant).</summary>
public class LegazuRevoru : SportsEngine<LegazuRevoru>;
