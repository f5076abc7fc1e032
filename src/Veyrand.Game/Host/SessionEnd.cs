using System.Runtime.InteropServices;
using Microsoft.Win32;
using Veyrand.Core.Platform;

namespace Veyrand.Game.Host;

/// <summary>
/// Ends the game properly when it is ended from outside: the player logs out or shuts the computer down, its terminal is closed,
/// or somebody types Ctrl+C there.
/// </summary>
internal sealed class SessionEnd : IDisposable
{
    private static readonly PosixSignal[] Signals = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];

    /// <summary>The system itself has no more patience.</summary>
    private static readonly TimeSpan AnswerTime = TimeSpan.FromSeconds(5);

    private readonly VeyrandWindow window;
    private readonly List<PosixSignalRegistration> registrations;

    public SessionEnd(VeyrandWindow window)
    {
        this.window = window;
        registrations = [.. Signals.Select(signal => PosixSignalRegistration.Create(signal, context => context.Cancel = EndGame()))];
        if (OperatingSystem.IsWindows())
        {
            // There a program with a window gets no signal when the player logs out.
            SystemEvents.SessionEnded += OnSessionEnded;
        }
        else if (OperatingSystem.IsLinux())
        {
            WatchScreen();
        }
    }

    public void Dispose()
    {
        registrations.ForEach(registration => registration.Dispose());
        if (OperatingSystem.IsWindows())
        {
            SystemEvents.SessionEnded -= OnSessionEnded;
        }
    }

    /// <summary>On Linux the screen often goes first, and the library that draws on it ends the program as soon as it notices.</summary>
    private static unsafe void WatchScreen()
    {
        if (NativeLibrary.TryLoad("libX11.so.6", out var library) && NativeLibrary.TryGetExport(library, "XSetIOErrorHandler", out var setHandler))
        {
            ((delegate* unmanaged<delegate* unmanaged<nint, int>, nint>)setHandler)(&OnScreenLost);
        }
    }

    /// <summary>It is the game's own thread that has noticed.</summary>
    [UnmanagedCallersOnly]
    private static int OnScreenLost(nint screen)
    {
        VeyrandWindow.Current.ExitUnasked();
        return 0;
    }

    private void OnSessionEnded(object sender, SessionEndedEventArgs args) => EndGame();

    /// <summary>Comes back when the game is saved; false when it doesn't answer any more, and is to be ended as any other program.</summary>
    private bool EndGame()
    {
        var isSaved = new TaskCompletionSource();
        GamePlatform.MainThread.Post(() =>
        {
            window.ExitUnasked();
            isSaved.SetResult();
        });
        return isSaved.Task.Wait(AnswerTime);
    }
}
