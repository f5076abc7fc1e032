using System.Reflection;
using System.Runtime.InteropServices;

namespace Veyrand.Game.Host;

/// <summary>The native library that the window comes from; some of what it can do has no managed form.</summary>
internal static class WindowLibrary
{
    private static readonly IntPtr Library = Load();

    /// <summary>The function of this name, or 0.</summary>
    public static IntPtr Find(string name) => Library != 0 && NativeLibrary.TryGetExport(Library, name, out var function) ? function : 0;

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
