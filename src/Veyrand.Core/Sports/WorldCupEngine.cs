namespace Veyrand.Core.Sports;

/// <summary>Runs the world cup (dormant).</summary>
public class WorldCupEngine : SportsEngine<WorldCupEngine>;
