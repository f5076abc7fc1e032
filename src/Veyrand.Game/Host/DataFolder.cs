using System.Text;

namespace Veyrand.Game.Host;

/// <summary>The folder with the player's data. One running game has it to itself; where nothing can be written, the game does without.</summary>
internal sealed class DataFolder : IDisposable
{
    private readonly FileStream lockFile;
    private readonly FileStream log;

    public DataFolder(string path)
    {
        Location = path;
        try
        {
            Directory.CreateDirectory(path);
            lockFile = OpenLock(GetFile("game.lock"));
            using var probe = new FileStream(GetFile("probe.tmp"), FileMode.Create, FileAccess.Write, FileShare.None, 0, FileOptions.DeleteOnClose);
            IsWritable = true;
            log = OpenLog();
        }
        catch (IOException exception) when (lockFile == null && IsHeldByAnother(exception))
        {
            IsInUse = true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Complain($"Nothing can be written in {path}: {exception.Message}");
        }
    }

    public string Location { get; }

    /// <summary>True when another game that runs has the folder.</summary>
    public bool IsInUse { get; }

    public bool IsWritable { get; }

    /// <summary>Says it where the program was started.</summary>
    public static void Complain(string line)
    {
        try
        {
            Console.Error.WriteLine(line);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // It may lead into a file on the same full disk, or nowhere.
        }
    }

    public string GetFile(string name) => Path.Combine(Location, name);

    /// <summary>Writes to the log. On a full disk the line is lost, and nothing else.</summary>
    public void Log(string line)
    {
        try
        {
            log?.Write(Encoding.UTF8.GetBytes(line + Environment.NewLine));
        }
        catch (Exception exception) when (exception is IOException or ObjectDisposedException)
        {
            // There is nowhere left to tell of it.
        }
    }

    public void Dispose()
    {
        log?.Dispose();
        lockFile?.Dispose();
    }

    /// <summary>The system's number for a file that somebody else has locked.</summary>
    private static bool IsHeldByAnother(IOException exception) =>
        (exception.HResult & 0xFFFF) == (OperatingSystem.IsWindows() ? 32 : OperatingSystem.IsLinux() ? 11 : 35);

    private static FileStream OpenLock(string file)
    {
        try
        {
            return new FileStream(file, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (UnauthorizedAccessException) when (File.Exists(file))
        {
            // Another account of this computer has played here once; that is no reason to save nothing.
            return new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.None);
        }
    }

    // The log of the run before is kept: it tells why that one ended.
    private FileStream OpenLog()
    {
        var file = GetFile("log.txt");
        if (File.Exists(file))
        {
            File.Move(file, GetFile("log-previous.txt"), true);
        }

        // Nothing is held back in memory, so that a crash loses no line.
        return new FileStream(file, FileMode.Create, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, 0);
    }
}
