/*
 * Fills an InputState once a frame from the polled mouse and keyboard, joined with the presses
 * that ShortPresses caught between two polls, so that a click shorter than a frame still shows as
 * down once.
 */
using Microsoft.Xna.Framework.Input;

namespace Veyrand.Game.Host;

/// <summary>The real mouse and keyboard.</summary>
public sealed class DeviceInput(Microsoft.Xna.Framework.Game game) : IInputSource
{
    private const float UnitsPerNotch = 120f;

    private readonly ShortPresses shortPresses = new(game);

    public void Read(InputState state)
    {
        var mouse = Mouse.GetState(game.Window);
        state.IsWindowActive = game.IsActive;
        state.IsWindowMinimized = WindowLibrary.IsMinimized(game.Window.Handle);
        state.Pointer = mouse.Position;
        state.Wheel = mouse.ScrollWheelValue / UnitsPerNotch;
        state.Buttons[(int)PointerButton.Left] = IsDown(mouse.LeftButton, 1);
        state.Buttons[(int)PointerButton.Middle] = IsDown(mouse.MiddleButton, 2);
        state.Buttons[(int)PointerButton.Right] = IsDown(mouse.RightButton, 3);
        state.Buttons[(int)PointerButton.Back] = IsDown(mouse.XButton1, 4);
        var keys = Keyboard.GetState();
        for (var key = 0; key < state.Keys.Length; key++)
        {
            state.Keys[key] = (shortPresses.TakeKey((Keys)key) || keys.IsKeyDown((Keys)key)) && game.IsActive;
        }
    }

    /// <summary>
    /// TakeButton has to come first: it removes the remembered press. Were it skipped while the
    /// button is held, that press would surface after the release and show one more frame as down.
    /// </summary>
    private bool IsDown(ButtonState button, int number) => (shortPresses.TakeButton(number) || button == ButtonState.Pressed) && game.IsActive;
}
