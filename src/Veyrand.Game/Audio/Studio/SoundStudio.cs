using Veyrand.Core.Platform;

namespace Veyrand.Game.Audio;

/// <summary>
/// Plays the game's own music and noises once, in the background, and keeps the recordings in a folder of the player's machine.
/// </summary>
public sealed class SoundStudio(string folder)
{
    private const string Version = "2";

    /// <summary>So loud that the sharpest plucked string still stays whole.</summary>
    private const float MusicLoudness = -19f;
    private const float LoudestNoise = 0.8f;

    private readonly Dictionary<string, Task<string>> jobs = new(StringComparer.Ordinal);
    private readonly SemaphoreSlim oneAtATime = new(1);

    public static bool Knows(string name) => IsMusic(name) || Noises.Make(name) != null;

    /// <summary>The file of a recording, or null while it is still being made; a name nobody knows has none.</summary>
    public string GetFile(string name)
    {
        var job = GetJob(name);
        return job.IsCompletedSuccessfully ? job.Result : null;
    }

    /// <summary>True while the recording is on its way.</summary>
    public bool IsRecording(string name) => jobs.TryGetValue(name, out var job) && !job.IsCompleted;

    /// <summary>A recording that was cut short, or is no sound at all, doesn't count: it is made anew.</summary>
    public bool HasFile(string name)
    {
        try
        {
            return File.Exists(GetPath(name)) && WaveFile.IsWhole(GetPath(name));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Ends when the recording is in the folder. One that could not be kept is tried again.</summary>
    public async Task Prepare(string name)
    {
        if (!IsRecording(name))
        {
            jobs.Remove(name);
        }

        _ = await GetJob(name) ?? throw new IOException($"{name} could not be recorded");
    }

    private static bool IsMusic(string name) => Array.Exists(Repertoire.Pieces, piece => piece.Name == name);

    private static Recording Record(string name)
    {
        var piece = Array.Find(Repertoire.Pieces, piece => piece.Name == name);
        return piece == null ? Noises.Make(name) : Musicians.Play(piece);
    }

    private string GetPath(string name) => Path.Combine(folder, $"{name}.{Version}.wav");

    private Task<string> GetJob(string name)
    {
        // The player may clear the folder while he plays.
        if (!jobs.TryGetValue(name, out var job) || (job is { IsCompletedSuccessfully: true, Result: { } file } && !File.Exists(file)))
        {
            jobs[name] = job = HasFile(name) ? Task.FromResult(GetPath(name)) : Task.Run(() => MakeFile(name));
        }

        return job;
    }

    private async Task<string> MakeFile(string name)
    {
        var file = GetPath(name);
        var unfinished = file + ".new";
        await oneAtATime.WaitAsync();
        try
        {
            var recording = Record(name);
            if (recording == null)
            {
                return null;
            }

            Directory.CreateDirectory(folder);
            recording.Save(unfinished, IsMusic(name) ? Loudness.GetPeakAt(MusicLoudness, recording) : LoudestNoise);
            File.Move(unfinished, file, true);
            foreach (var older in Directory.GetFiles(folder, name + ".*.wav").Where(other => other != file))
            {
                File.Delete(older);
            }

            return file;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            GamePlatform.Host?.WriteLog(LogKind.Warning, $"{name} can't be kept: {exception.Message}");
            if (File.Exists(unfinished))
            {
                // On a full disk the player's next save needs the room.
                File.Delete(unfinished);
            }

            return null;
        }
        finally
        {
            oneAtATime.Release();
        }
    }
}
