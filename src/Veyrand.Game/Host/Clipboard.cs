/*
 * Passes text to and from SDL's clipboard through functions looked up by name at each call; where
 * one isn't found, setting does nothing and getting gives an empty text.
 */
using System.Runtime.InteropServices;

namespace Veyrand.Game.Host;

/// <summary>The system's clipboard, through the window library.</summary>
public static class Clipboard
{
    public static void SetText(string text)
    {
        if (WindowLibrary.Find("SDL_SetClipboardText") is var function and not 0)
        {
            // This memory is outside the garbage collector's care, so it is freed by hand after
            // the call.
            var bytes = Marshal.StringToCoTaskMemUTF8(text ?? "");
            Marshal.GetDelegateForFunctionPointer<SetClipboardText>(function)(bytes);
            Marshal.FreeCoTaskMem(bytes);
        }
    }

    public static string GetText()
    {
        if (WindowLibrary.Find("SDL_GetClipboardText") is not (var function and not 0))
        {
            return "";
        }

        var bytes = Marshal.GetDelegateForFunctionPointer<GetClipboardText>(function)();
        var text = Marshal.PtrToStringUTF8(bytes) ?? "";
        // SDL allocated the text, so SDL must free it, and only after it has been copied into a
        // string.
        if (WindowLibrary.Find("SDL_free") is var free and not 0)
        {
            Marshal.GetDelegateForFunctionPointer<Free>(free)(bytes);
        }

        return text;
    }

    /// <summary>
    /// SDL's functions use the C calling convention, so these delegates must name it.
    /// </summary>
    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int SetClipboardText(IntPtr text);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate IntPtr GetClipboardText();

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void Free(IntPtr memory);
}
