namespace Veyrand.Core.Sports;

/// <summary>The coach of a minor-league team (dormant).</summary>
public class MinorCoach : GenericNpc;
