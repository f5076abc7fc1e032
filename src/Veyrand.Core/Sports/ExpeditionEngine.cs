namespace Veyrand.Core.Sports;

/// <summary>Runs the stadium museum's expeditions (dormant).</summary>
public class ExpeditionEngine : SportsEngine<ExpeditionEngine>;
