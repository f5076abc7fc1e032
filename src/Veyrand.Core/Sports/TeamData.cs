namespace Veyrand.Core.Sports;

/// <summary>The names and towns from which teams are made (dormant).</summary>
public class TeamData;
