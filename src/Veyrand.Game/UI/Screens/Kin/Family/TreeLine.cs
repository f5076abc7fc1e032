namespace Veyrand.Game;

/// <summary>A line of descent: from one place to all the places that branch from it in the generation below or above.</summary>
/// <param name="Level">Lines from different marriages run at different heights.</param>
public sealed record TreeLine(float FromX, int FromRow, List<float> ToX, int ToRow, int Level);
