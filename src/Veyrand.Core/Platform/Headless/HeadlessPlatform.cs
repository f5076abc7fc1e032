using Veyrand.Core.Foundation;

namespace Veyrand.Core.Platform;

/// <summary>The whole platform without a window, ready for a test or a long simulation.</summary>
public sealed class HeadlessPlatform : IDisposable
{
    private readonly SynchronizationContext previousContext = SynchronizationContext.Current;

    private HeadlessPlatform()
    {
    }

    public HeadlessHost Host { get; } = new();

    public HeadlessMainThread MainThread { get; } = new();

    public HeadlessAudio Audio { get; } = new();

    public HeadlessUi Ui { get; } = new();

    public AssetStore Assets { get; private init; }

    /// <summary>Puts the doubles in place and makes the calling thread the game thread. The map stays the caller's to set.</summary>
    public static HeadlessPlatform Install(string contentPath = null)
    {
        var platform = new HeadlessPlatform { Assets = new AssetStore(contentPath) };
        GamePlatform.Host = platform.Host;
        GamePlatform.MainThread = platform.MainThread;
        GamePlatform.Audio = platform.Audio;
        GamePlatform.Ui = platform.Ui;
        GamePlatform.Assets = platform.Assets;
        platform.MainThread.Install();
        return platform;
    }

    /// <summary>One frame: the clock moves, what waited continues, and everybody who runs each frame does.</summary>
    public void RunFrame(float seconds = 1f / 60f)
    {
        MainThread.Advance((int)MathF.Round(seconds * 1000f));
        Host.PassFrame(seconds);
    }

    public void Dispose()
    {
        SynchronizationContext.SetSynchronizationContext(previousContext);
        SaveQueue.Wait();
        Host.Dispose();
    }
}
