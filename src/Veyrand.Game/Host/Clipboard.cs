using System.Reflection;
using System.Runtime.InteropServices;

namespace Veyrand.Game;

/// <summary>The system's clipboard, through the window library.</summary>
public static class Clipboard
{
    private static readonly IntPtr Library = Load();

    public static void SetText(string text)
    {
        if (Find("SDL_SetClipboardText") is var function and not 0)
        {
            var bytes = Marshal.StringToCoTaskMemUTF8(text ?? "");
            Marshal.GetDelegateForFunctionPointer<SetClipboardText>(function)(bytes);
            Marshal.FreeCoTaskMem(bytes);
        }
    }

    public static string GetText()
    {
        if (Find("SDL_GetClipboardText") is not (var function and not 0))
        {
            return "";
        }

        var bytes = Marshal.GetDelegateForFunctionPointer<GetClipboardText>(function)();
        var text = Marshal.PtrToStringUTF8(bytes) ?? "";
        if (Find("SDL_free") is var free and not 0)
        {
            Marshal.GetDelegateForFunctionPointer<Free>(free)(bytes);
        }

        return text;
    }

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

    private static IntPtr Find(string name) => Library != 0 && NativeLibrary.TryGetExport(Library, name, out var function) ? function : 0;

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int SetClipboardText(IntPtr text);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate IntPtr GetClipboardText();

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Free(IntPtr memory);
}
