namespace Veyrand.Core.Sports;

/// <summary>Runs the club's ownership (dormant).</summary>
public class OwnerEngine : SportsEngine<OwnerEngine>;
