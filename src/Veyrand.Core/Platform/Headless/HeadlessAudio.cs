namespace Veyrand.Core;

/// <summary>Silent sound output that remembers what it was asked to play.</summary>
public sealed class HeadlessAudio : IAudio
{
    private readonly HeadlessMusicChannel[] channels = [new(), new()];

    public float MasterVolume { get; set; } = 1f;

    public List<(int Track, string Clip, float Volume, float Pitch)> Played { get; } = [];

    public string Snapshot { get; private set; } = "";

    public void PlayOneShot(int track, AudioClip clip, float volume, float pitch, bool isLooping = false) =>
        Played.Add((track, clip?.Name, volume, pitch));

    public void StopTrack(int track)
    {
    }

    public IMusicChannel GetMusicChannel(int index) => channels[index];

    public void ApplySnapshot(string name, float seconds) => Snapshot = name;
}
