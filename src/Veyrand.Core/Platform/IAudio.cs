namespace Veyrand.Core;

/// <summary>Sound output: one-shot effects on two tracks and two music channels.</summary>
public interface IAudio
{
    void PlayOneShot(int track, AudioClip clip, float volume, float pitch, bool isLooping = false);

    void StopTrack(int track);

    IMusicChannel GetMusicChannel(int index);

    /// <summary>Moves the mixer to one of its named volume sets within so many seconds.</summary>
    void ApplySnapshot(string name, float seconds);

    /// <summary>0 silences everything, 1 is full volume.</summary>
    float MasterVolume { get; set; }
}
