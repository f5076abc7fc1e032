namespace Veyrand.Core.Foundation;

/// <summary>The few steps on the disk from which every save is made, so that a test can end the program before any of them.</summary>
internal static class SaveFiles
{
    /// <summary>Called before each step, with the file that is being written or the folder that is being deleted.</summary>
    internal static Action<string> BeforeStep { get; set; }

    /// <summary>Writes a new file and waits until the disk has it.</summary>
    public static void Write(string file, byte[] content)
    {
        BeforeStep?.Invoke(file);
        WholeOrNot(file, stream => stream.Write(content));
    }

    /// <summary>Copies in small pieces: whole files in memory would make the collector stop the game.</summary>
    public static void Copy(string source, string destination)
    {
        using var from = new FileStream(source, FileMode.Open, FileAccess.Read, FileShare.Read, 0);
        BeforeStep?.Invoke(destination);
        WholeOrNot(destination, from.CopyTo);
    }

    /// <summary>Puts the new file in the place of the old one, which becomes the previous version.</summary>
    public static void Replace(string newFile, string file, string previousVersion)
    {
        BeforeStep?.Invoke(null);
        File.Replace(newFile, file, previousVersion);
    }

    public static void MoveFolder(string source, string destination)
    {
        BeforeStep?.Invoke(null);
        Directory.Move(source, destination);
    }

    public static void DeleteFile(string file)
    {
        BeforeStep?.Invoke(null);
        File.Delete(file);
    }

    public static void DeleteFolder(string folder)
    {
        if (Directory.Exists(folder))
        {
            BeforeStep?.Invoke(folder);
            Directory.Delete(folder, true);
        }
    }

    /// <summary>Half a file is of no use, and takes the room that a full disk lacks.</summary>
    private static void WholeOrNot(string file, Action<Stream> fill)
    {
        using var stream = new FileStream(file, FileMode.Create, FileAccess.Write, FileShare.None, 0);
        try
        {
            fill(stream);
            stream.Flush(true);
        }
        catch (IOException)
        {
            stream.Dispose();
            File.Delete(file);
            throw;
        }
    }
}
