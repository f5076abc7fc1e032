using System.Runtime.InteropServices;

namespace Veyrand.Server.Storage;

/// <summary>A file that was written to the disk can still be lost in a power cut, as long as its entry in its folder wasn't.</summary>
internal static class Folders
{
    /// <summary>Writes the folder's entries to the disk. Windows does so by itself, and some file systems can't be told to.</summary>
    public static void Flush(string folder)
    {
        if (!OperatingSystem.IsWindows() && Open(folder, flags: 0) is >= 0 and var handle)
        {
            _ = Synchronise(handle);
            _ = Close(handle);
        }
    }

    [DllImport("libc", EntryPoint = "open")]
    private static extern int Open([MarshalAs(UnmanagedType.LPUTF8Str)] string path, int flags);

    [DllImport("libc", EntryPoint = "fsync")]
    private static extern int Synchronise(int handle);

    [DllImport("libc", EntryPoint = "close")]
    private static extern int Close(int handle);
}
