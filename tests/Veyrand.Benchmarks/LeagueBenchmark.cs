using Veyrand.Core.Foundation;
using Veyrand.League.Hosting;

namespace Veyrand.Benchmarks;

/// <summary>What a league's seasons cost in memory, how that grows with the years, and what a day costs that is saved to disk.</summary>
internal static class LeagueBenchmark
{
    public static void Run(int seasons, string[] sports)
    {
        foreach (var sport in sports is [] ? ["basketball", "baseball", "football"] : sports)
        {
            var options = new LeagueOptions(Enum.Parse<DataContainer.GameType>(sport, ignoreCase: true)) { Seed = 1 };
            Console.WriteLine(sport);
            MeasureSeasons(options, Math.Max(2, seasons));
            MeasureSavedDays(options);
        }
    }

    private static void MeasureSeasons(LeagueOptions options, int count)
    {
        var start = Cost.Now;
        using var league = LeagueHost.Open(options);
        (Cost.Now - start).Report("a new league");
        var seasons = new List<(Cost Cost, long Memory)>();
        for (var number = 1; number <= count; number++)
        {
            seasons.Add((Cost.Of(() => league.PlaySeason()), GC.GetTotalMemory(forceFullCollection: true)));
            if (number == 10)
            {
                (Cost.Now - start).Report("ten seasons", 15000);
            }
        }

        seasons[0].Cost.Report("season 1, with compiling");
        seasons[1].Cost.Report("season 2", 1000);
        seasons[^1].Cost.Report($"season {count}", Math.Round(1.5 * seasons[1].Cost.Clock));
        var (early, late) = (seasons[1].Memory / 1024, seasons[^1].Memory / 1024);
        Console.WriteLine($"{"memory held",-30}{early} KB after season 2, {late} KB after season {count}{(late > 1.5 * early ? "   EXCEEDED" : "")}");
    }

    private static void MeasureSavedDays(LeagueOptions options)
    {
        var folder = Directory.CreateTempSubdirectory("league-benchmark-");
        using (var league = LeagueHost.Open(options with { DataFolder = folder.FullName }))
        {
            var days = new List<Cost>();
            while (!league.Season.arePlayoffsFinished)
            {
                days.Add(Cost.Of(league.Step));
            }

            Cost.Rank(days, 0.5).Report("a saved day, median", 100);
            Cost.Rank(days, 0.9).Report("a saved day, 9 of 10", 100);
        }

        folder.Delete(recursive: true);
    }
}
