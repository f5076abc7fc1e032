using System.Text.Json;
using Veyrand.League.Hosting;

namespace Veyrand.League.Reporting;

/// <summary>What a run has played, for other programs to read.</summary>
public sealed record LeagueReport(string Sport, int Errors, List<SeasonReport> Seasons)
{
    /// <summary>Fails before the first day is played, not after the last. The file stays as it is.</summary>
    public static void CheckWritable(string? file)
    {
        try
        {
            if (file != null)
            {
                var isNew = !File.Exists(file);
                new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write, FileShare.ReadWrite, 1, isNew ? FileOptions.DeleteOnClose : default).Dispose();
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            throw new LeagueException($"The report can't be written to '{file}': {e.Message}", e);
        }
    }

    public void Write(string? file)
    {
        if (file != null)
        {
            File.WriteAllBytes(file, JsonSerializer.SerializeToUtf8Bytes(this, JsonSerializerOptions.Web));
        }
    }
}
