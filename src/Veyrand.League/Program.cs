namespace Veyrand.League;

/// <summary>Plays seasons of a league from the command line.</summary>
internal static class Program
{
    private static int Main(string[] args) => new LeagueCommand(Console.Out, Console.Error, isTerminal: !Console.IsOutputRedirected).Run(args);
}
