namespace Veyrand.Core.Sports;

/// <summary>Runs the school years (dormant).</summary>
public class HighSchoolEngine : SportsEngine<HighSchoolEngine>;
