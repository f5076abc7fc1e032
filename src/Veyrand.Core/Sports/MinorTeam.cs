namespace Veyrand.Core.Sports;

/// <summary>The player's minor-league team (dormant).</summary>
public class MinorTeam;
