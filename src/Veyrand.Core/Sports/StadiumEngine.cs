namespace Veyrand.Core.Sports;

/// <summary>Runs the stadium (dormant).</summary>
public class StadiumEngine : SportsEngine<StadiumEngine>;
