using System.Runtime.InteropServices;

namespace Veyrand.Game.Host;

/// <summary>
/// Software rendering takes some megabytes for each frame and frees them again. Linux's C library would hand them back to the
/// system every time, and fetching them anew can cost more than the drawing.
/// </summary>
internal static class NativeHeap
{
    private const int TrimThreshold = -1;
    private const int MapThreshold = -3;
    private const int Megabyte = 1 << 20;

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int SetOption(int option, int value);

    public static void KeepFreedMemory()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library) &&
            NativeLibrary.TryGetExport(library, "mallopt", out var function))
        {
            var set = Marshal.GetDelegateForFunctionPointer<SetOption>(function);
            set(TrimThreshold, 64 * Megabyte);
            set(MapThreshold, 8 * Megabyte);
        }
    }
}
