namespace Veyrand.Core.Sports;

/// <summary>Writes the Baseball league's social feed (dormant).</summary>
public class BaseballPersonaEngine : BasePersonaEngine;
