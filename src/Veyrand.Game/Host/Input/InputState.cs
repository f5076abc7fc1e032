using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;

namespace Veyrand.Game.Host;

/// <summary>Mouse and keyboard in one frame.</summary>
public sealed class InputState
{
    /// <summary>Pixels from the window's upper left corner.</summary>
    public Point Pointer;

    /// <summary>False while the pointer or the keyboard belongs to another program.</summary>
    public bool IsWindowActive = true;

    /// <summary>True while the player has put the window away.</summary>
    public bool IsWindowMinimized;

    /// <summary>Notches turned since the window opened, up being positive.</summary>
    public float Wheel;

    public readonly bool[] Buttons = new bool[4];

    public readonly bool[] Keys = new bool[256];

    public bool IsDown(PointerButton button) => Buttons[(int)button];

    public bool IsDown(Keys key) => Keys[(int)key];

    public void CopyTo(InputState other)
    {
        other.Pointer = Pointer;
        other.IsWindowActive = IsWindowActive;
        other.IsWindowMinimized = IsWindowMinimized;
        other.Wheel = Wheel;
        Buttons.CopyTo(other.Buttons, 0);
        Keys.CopyTo(other.Keys, 0);
    }
}
