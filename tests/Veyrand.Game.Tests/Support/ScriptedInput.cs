using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Veyrand.Game.Host;

namespace Veyrand.Game.Tests.Support;

/// <summary>The mouse and keyboard of a test.</summary>
public sealed class ScriptedInput : IInputSource
{
    private readonly InputState state = new();

    public Point Pointer
    {
        get => state.Pointer;
        set => state.Pointer = value;
    }

    /// <summary>The window is put away, or comes back.</summary>
    public bool IsWindowMinimized
    {
        set => state.IsWindowMinimized = value;
    }

    /// <summary>Another program comes to the front, or goes; as the devices do, nothing counts as held meanwhile.</summary>
    public bool IsWindowActive
    {
        set
        {
            state.IsWindowActive = value;
            Array.Clear(state.Buttons);
            Array.Clear(state.Keys);
        }
    }

    public void Hold(PointerButton button, bool isDown) => state.Buttons[(int)button] = isDown;

    public void Hold(Keys key, bool isDown) => state.Keys[(int)key] = isDown;

    public void Turn(float notches) => state.Wheel += notches;

    public void Read(InputState target) => state.CopyTo(target);
}
