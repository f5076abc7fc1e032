using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Sports.Common;

namespace Veyrand.Tools.SportsRosters;

/// <summary>Writes the prepared rosters of all sports, or of those named, into the content. Every run gives the same files.</summary>
internal static class Program
{
    private const int Seed = 1891;

    private static void Main(string[] sports)
    {
        var makers = typeof(Program).Assembly.GetTypes()
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IRosterMaker)))
            .Select(type => (IRosterMaker)Activator.CreateInstance(type))
            .Where(maker => sports.Length == 0 || sports.Contains(maker.Sport.ToString(), StringComparer.OrdinalIgnoreCase));
        foreach (var maker in makers)
        {
            var content = new SportsContent(maker.Sport);
            DataContainer.Instance.RestartGame();
            DataContainer.Instance.Type = maker.Sport;
            GamePlatform.Assets = content;
            RandomExtension.Seed(Seed);
            maker.Make(new RosterFiles(content.SportPath));
        }
    }
}
