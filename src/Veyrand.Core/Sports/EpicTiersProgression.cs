namespace Veyrand.Core.Sports;

/// <summary>How far the epic tiers have been climbed (dormant).</summary>
public class EpicTiersProgression;
