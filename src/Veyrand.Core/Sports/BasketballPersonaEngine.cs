namespace Veyrand.Core.Sports;

/// <summary>Writes the Basketball league's social feed (dormant).</summary>
public class BasketballPersonaEngine : BasePersonaEngine;
