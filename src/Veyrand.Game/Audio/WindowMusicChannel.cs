using Microsoft.Xna.Framework.Audio;

namespace Veyrand.Game;

/// <summary>A music channel that is heard.</summary>
internal sealed class WindowMusicChannel(WindowAudio audio) : IMusicChannel
{
    private SoundEffectInstance instance;
    private float volume = 1f;

    public AudioClip Clip { get; set; }

    public bool IsPlaying => instance is { IsDisposed: false, State: SoundState.Playing };

    public bool IsLooping { get; set; }

    public float Volume
    {
        get => volume;
        set
        {
            volume = Math.Clamp(value, 0f, 1f);
            if (instance is { IsDisposed: false })
            {
                instance.Volume = volume;
            }
        }
    }

    public void Play()
    {
        Stop();
        instance = audio.CreateInstance(Clip);
        if (instance != null)
        {
            instance.IsLooped = IsLooping;
            instance.Volume = volume;
            instance.Play();
        }
    }

    public void Stop()
    {
        instance?.Dispose();
        instance = null;
    }
}
