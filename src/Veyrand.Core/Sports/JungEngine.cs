namespace Veyrand.Core.Sports;

/// <summary>Runs the players' personalities (dormant).</summary>
public class JungEngine : SportsEngine<JungEngine>;
