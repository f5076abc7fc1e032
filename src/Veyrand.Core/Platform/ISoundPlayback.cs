namespace Veyrand.Core.Platform;

/// <summary>A sound that is playing and can be stopped.</summary>
public interface ISoundPlayback
{
    bool IsPlaying { get; }

    void Stop();
}
