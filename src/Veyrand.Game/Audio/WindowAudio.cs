/*
 * Finds a clip's file by name, first among the content and added files and then in the studio's
 * recordings, and plays it. Short clips are decoded once and kept, and each playing gets its own
 * instance; music is read in a background task and belongs to the channel that asked for it.
 * Update must run regularly: it drives the channels, lets go of sounds that are over and moves the
 * snapshot's fade. A missing device silences everything from then on, while a clip that fails to
 * open is shut out by its name alone.
 */
using System.Collections.Concurrent;
using Microsoft.Xna.Framework.Audio;
using Veyrand.Core.Platform;

namespace Veyrand.Game.Audio;

/// <summary>Plays the WAV files of the content and what the game's own musicians have recorded. Without a sound device the game is silent.</summary>
public sealed class WindowAudio : IAudio, IDisposable
{
    private const string QuietSnapshot = "Game";
    private const float QuietInterface = 0.8f;

    /// <summary>
    /// The key is the file's name without folder and extension, so clips in different folders share
    /// one set of names.
    /// </summary>
    private readonly Dictionary<string, string> files = new(StringComparer.Ordinal);
    private readonly Dictionary<string, SoundEffect> clips = new(StringComparer.Ordinal);
    private readonly List<SoundPlayback> playing = [];

    /// <summary>Clips whose files hold no sound: music would try them again in every frame.</summary>
    private readonly ConcurrentDictionary<string, string> damaged = new(StringComparer.Ordinal);
    private readonly WindowMusicChannel[] channels;
    private readonly SoundStudio studio;
    private bool hasDevice = true;
    private float snapshotVolume = 1f;
    private float snapshotTarget = 1f;
    private float snapshotSpeed;

    public WindowAudio(string folder, string recordingsFolder)
    {
        studio = new SoundStudio(recordingsFolder);
        channels = [new WindowMusicChannel(this), new WindowMusicChannel(this)];
        foreach (var file in Directory.Exists(folder) ? Directory.EnumerateFiles(folder, "*.wav", SearchOption.AllDirectories) : [])
        {
            // Of two content files with the same name the first one found stays.
            files.TryAdd(Path.GetFileNameWithoutExtension(file), file);
        }
    }

    public ISoundPlayback PlayOneShot(int track, AudioClip clip, float volume, float pitch, bool isLooping = false)
    {
        // Null also while the clip is still being recorded; the sound is then skipped, not played
        // later.
        var instance = CreateInstance(clip);
        if (instance == null)
        {
            return null;
        }

        // Twice the speed is one octave up.
        instance.Pitch = Math.Clamp(MathF.Log2(Math.Max(0.5f, pitch)), -1f, 1f);
        // Only track 0 follows the snapshot, with the fade as it stands at this moment: Update
        // changes the field, not the instances that already play.
        instance.Volume = Math.Clamp(volume * (track == 0 ? snapshotVolume : 1f), 0f, 1f);
        instance.IsLooped = isLooping;
        instance.Play();
        var playback = new SoundPlayback(instance);
        playing.Add(playback);
        return playback;
    }

    /// <summary>
    /// True also for music and noises that have yet to be recorded.
    /// </summary>
    public bool HasClip(string name) => name != null && (files.ContainsKey(name) || SoundStudio.Knows(name));

    public bool AddClip(string name, string file)
    {
        if (!WaveFile.IsWhole(file))
        {
            return false;
        }

        // Unlike the search in the constructor, this replaces a file already known by that name.
        files[name] = file;
        return true;
    }

    /// <summary>
    /// Done at once when there is nothing to record. Otherwise the task ends with the recording, or
    /// fails with an IOException when none could be kept.
    /// </summary>
    public Task Prepare(AudioClip clip) =>
        !hasDevice || files.ContainsKey(clip.Name) || studio.HasFile(clip.Name) ? Task.CompletedTask : studio.Prepare(clip.Name);

    public IMusicChannel GetMusicChannel(int index) => channels[index];

    public void ApplySnapshot(string name, float seconds)
    {
        snapshotTarget = name == QuietSnapshot ? QuietInterface : 1f;
        // The speed is set so that the way still to go takes the given time: from 1 to 0.8 in 2
        // seconds is 0.1 a second. Without a time the next frame that lasts at all reaches the
        // target. The largest float serves here because infinity times a frame of 0 seconds would
        // be no number.
        snapshotSpeed = seconds > 0f ? Math.Abs(snapshotTarget - snapshotVolume) / seconds : float.MaxValue;
    }

    public void Dispose()
    {
        foreach (var channel in channels)
        {
            channel.Stop();
        }

        // Instances stop before the effects that they were made from are disposed below.
        playing.ForEach(playback => playback.Stop());
        foreach (var clip in clips.Values)
        {
            clip?.Dispose();
        }
    }

    /// <summary>True while the musicians still play the clip for the first time.</summary>
    internal bool IsRecording(AudioClip clip) => hasDevice && clip?.Name != null && !files.ContainsKey(clip.Name) && studio.IsRecording(clip.Name);

    internal void Update(float seconds)
    {
        Array.ForEach(channels, channel => channel.Update());
        playing.RemoveAll(playback => playback.DisposeIfOver());
        var step = snapshotSpeed * seconds;
        // The last step lands on the target itself, so the volume can't swing around it.
        snapshotVolume = Math.Abs(snapshotTarget - snapshotVolume) <= step
            ? snapshotTarget
            : snapshotVolume + (Math.Sign(snapshotTarget - snapshotVolume) * step);
    }

    /// <summary>A playable copy of a short clip, which stays in memory; null when there is none or no device.</summary>
    internal SoundEffectInstance CreateInstance(AudioClip clip) => FindFile(clip) is not { } file ? null : Try(clip, () =>
    {
        // When Read throws, nothing is stored here; Try then marks the clip as damaged.
        if (!clips.TryGetValue(clip.Name, out var effect))
        {
            clips[clip.Name] = effect = Read(file);
        }

        return effect.CreateInstance();
    });

    /// <summary>
    /// Reads a whole piece of music, many megabytes, behind the frames; whoever plays it disposes it. Null when there is none or no device.
    /// </summary>
    internal Task<SoundEffect> ReadMusic(AudioClip clip) => FindFile(clip) is not { } file ? null : Try(clip, () =>
    {
        // Done before the task starts, so that a missing device is met by the outer Try and the
        // caller gets null instead of a task.
        SoundEffect.Initialize();
        // The outer Try is over before the file is read, so the task needs its own. A file that
        // can't be read gives a task whose result is null.
        return Task.Run(() => Try(clip, () => Read(file)));
    });

    private static SoundEffect Read(string file)
    {
        using var stream = File.OpenRead(file);
        return SoundEffect.FromStream(stream);
    }

    /// <summary>
    /// Asking the studio has an effect: it starts a recording that doesn't exist yet, and gives
    /// null until that is done.
    /// </summary>
    private string FindFile(AudioClip clip) =>
        !hasDevice || clip?.Name == null || damaged.ContainsKey(clip.Name) ? null : files.GetValueOrDefault(clip.Name) ?? studio.GetFile(clip.Name);

    /// <summary>
    /// Turns a failure to open into null and remembers it, so that FindFile doesn't offer the clip
    /// again. ReadMusic also runs it on a pool thread, which is why the damaged clips are in a
    /// concurrent dictionary.
    /// </summary>
    private T Try<T>(AudioClip clip, Func<T> open)
        where T : class
    {
        try
        {
            return open();
        }
        catch (NoAudioHardwareException)
        {
            hasDevice = false;
            GamePlatform.Host.WriteLog(LogKind.Information, "There is no sound device: the game is silent");
            return null;
        }
        catch (Exception exception) when (exception is ArgumentException or ArithmeticException or InvalidOperationException or InstancePlayLimitException or
            IOException or NotSupportedException or UnauthorizedAccessException)
        {
            damaged[clip.Name] = exception.Message;
            GamePlatform.Host.WriteLog(LogKind.Warning, $"{clip.Name} can't be played: {exception.Message}");
            return null;
        }
    }
}
