namespace Veyrand.Core.Realm;

/// <summary>What a generated province brings along, because no file of the content knows it.</summary>
/// <param name="Pieces">Its outline: for each piece the outer ring and then the holes, as x and y by turns, in steps of the sheet.</param>
/// <param name="Landmass">0 for the largest land, 1 for the next and so on.</param>
/// <param name="IsCoastal">Touches the water.</param>
/// <param name="Cities">Their names.</param>
public sealed record GeneratedLand(int[][][] Pieces, int Landmass, bool IsCoastal, string[] Cities)
{
    /// <summary>The sheet of a generated map covers the whole plane with so many pixels.</summary>
    public const int SheetWidth = 4096;
    public const int SheetHeight = 2048;

    public const int StepsPerPixel = 4;
}
