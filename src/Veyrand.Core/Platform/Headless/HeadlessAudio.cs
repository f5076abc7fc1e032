namespace Veyrand.Core.Platform;

/// <summary>Silent sound output that remembers what it was asked to play.</summary>
public sealed class HeadlessAudio : IAudio
{
    private readonly HeadlessMusicChannel[] channels = [new(), new()];

    public List<(int Track, string Clip, float Volume, float Pitch)> Played { get; } = [];

    public List<string> Prepared { get; } = [];

    public string Snapshot { get; private set; } = "";

    public ISoundPlayback PlayOneShot(int track, AudioClip clip, float volume, float pitch, bool isLooping = false)
    {
        Played.Add((track, clip?.Name, volume, pitch));
        return null;
    }

    public bool HasClip(string name) => !string.IsNullOrEmpty(name);

    public bool AddClip(string name, string file) => WaveFile.IsWhole(file);

    public Task Prepare(AudioClip clip)
    {
        Prepared.Add(clip.Name);
        return Task.CompletedTask;
    }

    public IMusicChannel GetMusicChannel(int index) => channels[index];

    public void ApplySnapshot(string name, float seconds) => Snapshot = name;
}
