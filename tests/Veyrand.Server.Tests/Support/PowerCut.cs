using System.Runtime.InteropServices;

namespace Veyrand.Server.Tests.Support;

/// <summary>
/// Knows what a power cut would leave of a stopped server's database that is started now: what SQLite has only handed to the system is gone,
/// and what it has had written to the disk is there. So it looks into the database's log whenever SQLite has that done.
/// </summary>
internal sealed class PowerCut : IDisposable
{
    // The sixth place in both of SQLite's tables of functions, sqlite3_vfs and sqlite3_io_methods.
    private static readonly int Place = 5 * IntPtr.Size;
    private static readonly int FunctionsOfAFile = 19 * IntPtr.Size;

    // SQLite may call them for as long as one of its files is open.
    private static readonly List<Delegate> Called = [];

    private readonly string database;
    private readonly byte[] before;
    private readonly IntPtr files = FindFiles(null);
    private readonly IntPtr open;
    private byte[] log = [];

    public PowerCut(string folder)
    {
        database = Path.Combine(folder, "server.db");
        before = File.ReadAllBytes(database);
        open = Marshal.ReadIntPtr(files, Place);
        var original = Marshal.GetDelegateForFunctionPointer<OpenFile>(open);
        Marshal.WriteIntPtr(files, Place, Keep<OpenFile>((system, name, file, flags, outFlags) =>
        {
            var result = original(system, name, file, flags, outFlags);
            if (Marshal.ReadIntPtr(file) is not 0 and var functions)
            {
                Marshal.WriteIntPtr(file, Watch(functions));
            }

            return result;
        }));
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int OpenFile(IntPtr system, IntPtr name, IntPtr file, int flags, IntPtr outFlags);

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate int WriteToDisk(IntPtr file, int flags);

    /// <summary>The power fails now. What the server still writes when it is stopped doesn't count.</summary>
    public void Happen(Action stop)
    {
        var left = log;
        stop();
        File.WriteAllBytes(database, before);
        File.WriteAllBytes(database + "-wal", left);
    }

    public void Dispose() => Marshal.WriteIntPtr(files, Place, open);

    [DllImport("e_sqlite3", EntryPoint = "sqlite3_vfs_find", CallingConvention = CallingConvention.Cdecl)]
    private static extern IntPtr FindFiles(string name);

    private static IntPtr Keep<T>(T function)
        where T : Delegate
    {
        Called.Add(function);
        return Marshal.GetFunctionPointerForDelegate(function);
    }

    private IntPtr Watch(IntPtr functions)
    {
        var copy = new byte[FunctionsOfAFile];
        Marshal.Copy(functions, copy, 0, copy.Length);
        var watched = Marshal.AllocHGlobal(copy.Length);
        Marshal.Copy(copy, 0, watched, copy.Length);
        var original = Marshal.GetDelegateForFunctionPointer<WriteToDisk>(Marshal.ReadIntPtr(functions, Place));
        Marshal.WriteIntPtr(watched, Place, Keep<WriteToDisk>((file, flags) =>
        {
            var result = original(file, flags);
            using var written = new FileStream(database + "-wal", FileMode.OpenOrCreate, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);
            log = new byte[written.Length];
            written.ReadExactly(log);
            return result;
        }));
        return watched;
    }
}
