using System.Reflection;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;

namespace Veyrand.Game.Host;

/// <summary>The native library that the window comes from; some of what it can do has no managed form.</summary>
internal static class WindowLibrary
{
    private const uint MinimizedFlag = 0x40;
    private const uint ErrorBox = 0x10;

    private static readonly IntPtr Library = Load();

    // Asked in every frame.
    private static readonly GetFlags ReadFlags = Bind<GetFlags>("SDL_GetWindowFlags");

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate uint GetFlags(IntPtr window);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void ChangeWindow(IntPtr window);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void SetSize(IntPtr window, int width, int height);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int GetScreen(IntPtr window);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int ShowBox(uint kind, [MarshalAs(UnmanagedType.LPUTF8Str)] string title, [MarshalAs(UnmanagedType.LPUTF8Str)] string text, IntPtr window);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int GetArea(int screen, out Rectangle area);

    /// <summary>The function of this name, or 0.</summary>
    public static IntPtr Find(string name) => Library != 0 && NativeLibrary.TryGetExport(Library, name, out var function) ? function : 0;

    /// <summary>True while the player has put the window away.</summary>
    public static bool IsMinimized(IntPtr window) => ReadFlags != null && (ReadFlags(window) & MinimizedFlag) != 0;

    /// <summary>Brings a window back that was put away.</summary>
    public static void Restore(IntPtr window)
    {
        // A window that fills the screen would shrink.
        if (IsMinimized(window))
        {
            Bind<ChangeWindow>("SDL_RestoreWindow")?.Invoke(window);
        }
    }

    /// <summary>Says something in a window of the system's own, which needs nothing of the game, above the given one and waits until it is closed.</summary>
    public static void ShowError(string title, string text, IntPtr window) =>
        Bind<ShowBox>("SDL_ShowSimpleMessageBox")?.Invoke(ErrorBox, title, text, window);

    /// <summary>The player can't make the window smaller than this.</summary>
    public static void SetLeastSize(IntPtr window, int width, int height) => Bind<SetSize>("SDL_SetWindowMinimumSize")?.Invoke(window, width, height);

    /// <summary>Lets the window fill its screen beside the system's own bars.</summary>
    public static void Maximize(IntPtr window) => Bind<ChangeWindow>("SDL_MaximizeWindow")?.Invoke(window);

    /// <summary>What the system's own bars leave free of the window's screen; null where it doesn't tell.</summary>
    public static Point? FindRoom(IntPtr window) =>
        Bind<GetArea>("SDL_GetDisplayUsableBounds") is { } getArea && Bind<GetScreen>("SDL_GetWindowDisplayIndex") is { } getScreen
            && getArea(Math.Max(0, getScreen(window)), out var area) == 0 && area is { Width: > 0, Height: > 0 }
                ? area.Size
                : null;

    private static T Bind<T>(string name)
        where T : Delegate => Find(name) is var function and not 0 ? Marshal.GetDelegateForFunctionPointer<T>(function) : null;

    private static IntPtr Load()
    {
        foreach (var name in new[] { "libSDL2-2.0.so.0", "SDL2.dll", "libSDL2-2.0.0.dylib" })
        {
            if (NativeLibrary.TryLoad(name, Assembly.GetExecutingAssembly(), null, out var library))
            {
                return library;
            }
        }

        return 0;
    }
}
