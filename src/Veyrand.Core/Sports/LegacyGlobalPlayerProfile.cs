namespace Veyrand.Core.Sports;

/// <summary>The account's profile for the sports leagues (dormant).</summary>
public class LegacyGlobalPlayerProfile;
