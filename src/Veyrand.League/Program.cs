using System.IO.Pipes;
using Microsoft.Win32.SafeHandles;

namespace Veyrand.League;

/// <summary>Plays seasons of a league from the command line.</summary>
internal static class Program
{
    private const int StandardOutput = 1;

    private static int Main(string[] args) => new LeagueCommand(OpenOutput(), Console.Error, isTerminal: !Console.IsOutputRedirected).Run(args);

    /// <summary>The console keeps silent when the reader of a pipe has gone, and a league would be played on for nobody.</summary>
    private static TextWriter OpenOutput()
    {
        try
        {
            if (OperatingSystem.IsWindows() || !Console.IsOutputRedirected)
            {
                return Console.Out;
            }

            var pipe = new AnonymousPipeClientStream(PipeDirection.Out, new SafePipeHandle(StandardOutput, ownsHandle: false));
            return new StreamWriter(pipe) { AutoFlush = true };
        }
        catch (IOException)
        {
            // It leads into a file.
            return Console.Out;
        }
    }
}
