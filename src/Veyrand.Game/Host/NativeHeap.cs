using System.Runtime.InteropServices;

namespace Veyrand.Game.Host;

/// <summary>
/// Software rendering takes some megabytes for each frame and frees them again. Linux's C library would hand them back to the
/// system every time, and fetching them anew can cost more than the drawing. What a map needed while it was read is another
/// matter: each thread that read tiles would keep its share for good.
/// </summary>
internal static class NativeHeap
{
    private const int TrimThreshold = -1;
    private const int MapThreshold = -3;
    private const int Megabyte = 1 << 20;

    /// <summary>The graphics device gives back what a closed map held only some frames later.</summary>
    private static readonly TimeSpan DeviceDelay = TimeSpan.FromSeconds(1);

    private static Trim trim;

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int SetOption(int option, int value);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int Trim(nuint kept);

    /// <summary>Lets a few megabytes of freed memory stay for the next frame.</summary>
    public static void KeepFreedMemory()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library) &&
            NativeLibrary.TryGetExport(library, "mallopt", out var setOption) && NativeLibrary.TryGetExport(library, "malloc_trim", out var function))
        {
            var set = Marshal.GetDelegateForFunctionPointer<SetOption>(setOption);
            set(TrimThreshold, 8 * Megabyte);
            set(MapThreshold, 8 * Megabyte);
            trim = Marshal.GetDelegateForFunctionPointer<Trim>(function);
        }
    }

    /// <summary>Hands all freed memory back to the system, in the background, after a map was read or closed.</summary>
    public static void ReturnFreedMemory()
    {
        if (trim != null)
        {
            Task.Delay(DeviceDelay).ContinueWith(_ => trim(0), TaskScheduler.Default);
        }
    }
}
