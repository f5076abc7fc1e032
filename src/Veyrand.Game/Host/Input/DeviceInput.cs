using Microsoft.Xna.Framework.Input;

namespace Veyrand.Game;

/// <summary>The real mouse and keyboard.</summary>
public sealed class DeviceInput(Microsoft.Xna.Framework.Game game) : IInputSource
{
    private const float UnitsPerNotch = 120f;

    public void Read(InputState state)
    {
        var mouse = Mouse.GetState(game.Window);
        state.IsWindowActive = game.IsActive;
        state.Pointer = mouse.Position;
        state.Wheel = mouse.ScrollWheelValue / UnitsPerNotch;
        state.Buttons[(int)PointerButton.Left] = game.IsActive && mouse.LeftButton == ButtonState.Pressed;
        state.Buttons[(int)PointerButton.Middle] = game.IsActive && mouse.MiddleButton == ButtonState.Pressed;
        state.Buttons[(int)PointerButton.Right] = game.IsActive && mouse.RightButton == ButtonState.Pressed;
        state.Buttons[(int)PointerButton.Back] = game.IsActive && mouse.XButton1 == ButtonState.Pressed;
        var keys = Keyboard.GetState();
        for (var key = 0; key < state.Keys.Length; key++)
        {
            state.Keys[key] = game.IsActive && keys.IsKeyDown((Keys)key);
        }
    }
}
