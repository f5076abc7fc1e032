namespace Veyrand.Core.Platform;

/// <summary>One of the two channels between which music is cross-faded.</summary>
public interface IMusicChannel
{
    AudioClip Clip { get; set; }

    bool IsPlaying { get; }

    bool IsLooping { get; set; }

    float Volume { get; set; }

    void Play();

    void Stop();
}
