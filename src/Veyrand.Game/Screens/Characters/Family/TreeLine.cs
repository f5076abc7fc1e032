namespace Veyrand.Game.Screens.Characters;

/// <summary>A line of descent: from one place to all the places that branch from it in the generation below or above.</summary>
/// <param name="Origin">Whose children, or whose parents, the line leads to.</param>
/// <param name="Level">Lines from different marriages run at different heights.</param>
public sealed record TreeLine(TreePlace Origin, float FromX, List<float> ToX, int ToRow, int Level)
{
    public int FromRow => Origin.Row;
}
