using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Input;

namespace Veyrand.Game.Host;

/// <summary>Remembers presses that begin and end between two frames, as touch pads and programs make them: the state alone would miss them.</summary>
internal sealed class ShortPresses
{
    private const int MouseButtonDown = 0x401;
    private const int ButtonOffset = 16;

    private readonly HashSet<int> buttons = [];
    private readonly HashSet<Keys> keys = [];

    // The library keeps calling it, so it must live as long.
    private readonly EventWatch watch;

    public ShortPresses(Microsoft.Xna.Framework.Game game)
    {
        game.Window.KeyDown += (_, pressed) => keys.Add(pressed.Key);
        watch = Remember;
        if (WindowLibrary.Find("SDL_AddEventWatch") is var add and not 0)
        {
            Marshal.GetDelegateForFunctionPointer<AddEventWatch>(add)(watch, 0);
        }
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int EventWatch(IntPtr data, IntPtr happened);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void AddEventWatch(EventWatch watch, IntPtr data);

    /// <summary>Whether the mouse button of this number (1 is the left one) went down since the last frame.</summary>
    public bool TakeButton(int number) => buttons.Remove(number);

    public bool TakeKey(Keys key) => keys.Remove(key);

    private int Remember(IntPtr data, IntPtr happened)
    {
        if (Marshal.ReadInt32(happened) == MouseButtonDown)
        {
            buttons.Add(Marshal.ReadByte(happened, ButtonOffset));
        }

        return 1;
    }
}
