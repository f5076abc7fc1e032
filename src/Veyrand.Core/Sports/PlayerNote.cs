namespace Veyrand.Core.Sports;

/// <summary>A note that the player wrote about a league (dormant).</summary>
public class PlayerNote;
