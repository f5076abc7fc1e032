namespace Veyrand.Game.Map;

/// <summary>A mountain, tree or dune at its place on the sheet.</summary>
public readonly record struct InkSymbol(InkSymbol.Shape Kind, int X, int Y, float Size)
{
    public enum Shape
    {
        Peak,
        Tree,
        Dune,
    }
}
