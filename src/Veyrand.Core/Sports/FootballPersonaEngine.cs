namespace Veyrand.Core.Sports;

/// <summary>Writes the Football league's social feed (dormant).</summary>
public class FootballPersonaEngine : BasePersonaEngine;
