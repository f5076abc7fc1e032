using Veyrand.Core.Platform;

namespace Veyrand.Game.Host;

/// <summary>The game thread of the window: delays run on frame time, so they hold still where frames do.</summary>
public sealed class FrameThread : MainThread
{
    private double milliseconds;

    protected override long Now => (long)milliseconds;

    public void Advance(float seconds)
    {
        milliseconds += seconds * 1000.0;
        Pump();
    }
}
