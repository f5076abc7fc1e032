namespace Veyrand.Core.Sports;

/// <summary>Runs the fantasy league (dormant).</summary>
public class FantasyEngine : SportsEngine<FantasyEngine>;
