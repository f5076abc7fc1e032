namespace Veyrand.Core.Platform;

/// <summary>Sound output: one-shot effects on two tracks and two music channels.</summary>
public interface IAudio
{
    /// <summary>Plays a clip on the interface's track (0) or the effects' one (1); null when there is no such clip or no sound device.</summary>
    ISoundPlayback PlayOneShot(int track, AudioClip clip, float volume, float pitch, bool isLooping = false);

    /// <summary>True when the content holds a clip of this name.</summary>
    bool HasClip(string name);

    /// <summary>Makes a sound file playable under this name; false when it is no sound.</summary>
    bool AddClip(string name, string file);

    /// <summary>Records the clip ahead of its first use; fails when the recording can't be kept.</summary>
    Task Prepare(AudioClip clip);

    IMusicChannel GetMusicChannel(int index);

    /// <summary>Moves the mixer to one of its named volume sets within so many seconds.</summary>
    void ApplySnapshot(string name, float seconds);
}
