namespace Veyrand.Core.Sports;

/// <summary>Runs the college years (dormant).</summary>
public class UniversityEngine : SportsEngine<UniversityEngine>;
