namespace Veyrand.Core.Platform;

/// <summary>A music channel that plays in silence.</summary>
public sealed class HeadlessMusicChannel : IMusicChannel
{
    public AudioClip Clip { get; set; }

    public bool IsPlaying { get; private set; }

    public bool IsLooping { get; set; }

    public float Volume { get; set; } = 1f;

    public void Play() => IsPlaying = Clip != null;

    public void Stop() => IsPlaying = false;
}
