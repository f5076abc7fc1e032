namespace Veyrand.Core.Characters;

/// <summary>An opinion that stands in the way of a marriage: whose, of whom, how high it is and how high it must be.</summary>
public sealed record MatchObstacle(VeyrandNpc Judge, VeyrandNpc Judged, int Level, int Wanted);
