namespace Veyrand.Core.Sports;

/// <summary>Finds young players (dormant).</summary>
public class ScoutingEngine : SportsEngine<ScoutingEngine>;
