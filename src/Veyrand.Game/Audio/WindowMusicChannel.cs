/*
 * Plays one piece of music at a time, which passes through up to three stages: waiting for its
 * recording, being read, and sounding. Play only starts this off; Update, called regularly, moves
 * it from stage to stage and clears up at the end. The channel owns the effect that it reads and
 * the instance made from it, and Stop gives back both.
 */
using Microsoft.Xna.Framework.Audio;
using Veyrand.Core.Platform;

namespace Veyrand.Game.Audio;

/// <summary>A music channel that is heard.</summary>
internal sealed class WindowMusicChannel(WindowAudio audio) : IMusicChannel
{
    private Task<SoundEffect> reading;
    private SoundEffect piece;
    private SoundEffectInstance instance;
    private float volume = 1f;
    private bool isWaiting;

    public AudioClip Clip { get; set; }

    /// <summary>A piece that is still being recorded or read counts as playing: it begins as soon as it can.</summary>
    public bool IsPlaying => isWaiting || reading != null || instance is { IsDisposed: false, State: SoundState.Playing };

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
        reading = audio.ReadMusic(Clip);
        // Must come after ReadMusic, whose search for the file is what starts a missing recording.
        isWaiting = reading == null && audio.IsRecording(Clip);
    }

    public void Update()
    {
        if (reading is { IsCompleted: true })
        {
            piece = reading.IsCompletedSuccessfully ? reading.Result : null;
            reading = null;
            Begin();
        }
        else if (isWaiting && !audio.IsRecording(Clip))
        {
            // If the recording failed, this finds neither file nor job under way, and the channel
            // falls silent instead of waiting on.
            Play();
        }
        else if (instance is { State: SoundState.Stopped })
        {
            Stop();
        }
    }

    public void Stop()
    {
        // A read under way isn't broken off; its effect is disposed on the main thread once it
        // arrives.
        reading?.ContinueWith(read => GamePlatform.MainThread.Post(() => read.Result?.Dispose()), TaskScheduler.Default);
        instance?.Dispose();
        piece?.Dispose();
        (reading, instance, piece) = (null, null, null);
        isWaiting = false;
    }

    private void Begin()
    {
        if (piece != null)
        {
            instance = piece.CreateInstance();
            instance.IsLooped = IsLooping;
            instance.Volume = volume;
            instance.Play();
        }
    }
}
