using Microsoft.Xna.Framework.Audio;
using Veyrand.Core.Platform;

namespace Veyrand.Game.Audio;

/// <summary>A music channel that is heard.</summary>
internal sealed class WindowMusicChannel(WindowAudio audio) : IMusicChannel
{
    private SoundEffectInstance instance;
    private float volume = 1f;
    private bool isWaiting;

    public AudioClip Clip { get; set; }

    /// <summary>A piece that is still being recorded counts as playing: it begins as soon as it can.</summary>
    public bool IsPlaying => isWaiting || instance is { IsDisposed: false, State: SoundState.Playing };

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

        isWaiting = instance == null && audio.IsRecording(Clip);
    }

    public void Update()
    {
        if (isWaiting && !audio.IsRecording(Clip))
        {
            Play();
        }
    }

    public void Stop()
    {
        instance?.Dispose();
        instance = null;
        isWaiting = false;
    }
}
