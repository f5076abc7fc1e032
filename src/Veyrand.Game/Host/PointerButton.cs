namespace Veyrand.Game.Host;

/// <summary>A button of the mouse.</summary>
public enum PointerButton
{
    Left = 0,
    Middle = 1,
    Right = 2,
    Back = 3,
}
