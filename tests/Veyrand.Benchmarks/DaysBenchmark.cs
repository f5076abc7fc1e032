/*
 * Times a whole simulated game and prints the results against limits. Run warms up, creates a
 * world, saves and reloads it, then lets RunDays play the years and record a Day for each, and
 * finally measures more saves and loads. ReportDays and ReportFindings turn the records and the
 * game's log into text. A limit that is exceeded is only marked in the output; it doesn't stop the
 * run.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;

namespace Veyrand.Benchmarks;

/// <summary>A game without a window, day after day, with its saves and loads.</summary>
internal static class DaysBenchmark
{
    private const int FrameMilliseconds = 16;
    private const int MedianDaysInWorst = 20;
    private const int SnapshotMilliseconds = 8;

    /// <param name="relationships">So many are kept up, by making strangers meet each year; 0 leaves the world as it grows.</param>
    public static void Run(int years, string scenario, int relationships)
    {
        // The window does this while the player reads the menu.
        using (TestGame.WithoutWorld())
        {
            WarmUp.Begin();
            // Waiting here keeps the warm-up's work out of the timings of the worlds below.
            Cost.Of(WarmUp.Work.Wait).Report("warming up, behind the menu");
        }

        TestGame started = null;
        Cost.Of(() => started = TestGame.StartRealWorld(scenario)).Report("the first world", 2000);
        using var game = started;
        game.Leave();
        Cost.Of(() => game.StartNewGame()).Report("a new world", 2000);
        // The fixed seed repeats the same sequence of draws in each run, which keeps runs
        // comparable.
        Acquaint(relationships, new Random(0));
        Cost.Of(game.Driver.SaveGame).Report("its first save, as felt", 100);
        // SaveGame can return before the file is written, so the rest is awaited here, outside the
        // time reported as felt.
        DataContainer.Instance.DataSaver.WaitForWrites();

        // A player comes to such a world by loading it, not by making all its acquaintances in one moment.
        game.Leave();
        game.Load();
        // Taken after the load, so the total covers the played days along with the waiting and
        // acquainting done between them.
        var start = Cost.Now;
        var days = RunDays(game, years, relationships);
        var total = Cost.Now - start;
        if (game.Driver.IsScenarioFinished())
        {
            Console.WriteLine($"  the scenario ended on day {days.Count}");
        }

        ReportFindings(game);
        ReportDays(days);
        // The limit scales with the days really played, at 60 seconds for 50 years: 10 years get
        // 12000 ms, and a scenario that ends early gets less.
        total.Report($"{days.Count / 365} years", Math.Round(60000.0 * days.Count / (50 * 365)));
        for (var i = 0; i < 3; i++)
        {
            Cost.Of(game.Driver.SaveGame).Report("a save, as felt", SnapshotMilliseconds);
            // Also empties the queue, so that the next round's save doesn't compete with this
            // one's writing.
            Cost.Of(DataContainer.Instance.DataSaver.WaitForWrites).Report("a save, on disk");
        }

        for (var i = 0; i < 2; i++)
        {
            game.Leave();
            Cost.Of(() => game.Load()).Report("a load", 1500);
        }

        Console.WriteLine(game.Failures[..Math.Min(4000, game.Failures.Length)]);
    }

    private static List<Day> RunDays(TestGame game, int years, int relationships)
    {
        var days = new List<Day>(years * 365);
        // The same list is shared with the driver, which adds its step times to it. It must
        // therefore be cleared after each day and not replaced.
        var parts = game.Driver.StepTimes = [];
        var totals = new Dictionary<string, TimeSpan>();
        var strangers = new Random(1);
        for (var day = 1; day <= years * 365 && !game.Driver.IsScenarioFinished(); day++)
        {
            // True on days 1, 366, 731 and so on, so the number of relationships is topped up at
            // the start of each year.
            if (day % 365 == 1)
            {
                Acquaint(relationships, strangers);
            }

            // Half a year takes a player nine seconds at least, and here a tenth of one: the save before must have had its time.
            if (game.World.GetDayOfYear(game.Driver.CurrentDayIndex + 1) % 180 == 0)
            {
                DataContainer.Instance.DataSaver.WaitForWrites();
            }

            // Must be read before the day runs, since a change of LastSave is how an autosave is
            // recognised.
            var lastSave = game.Driver.LastSave;
            var cost = Cost.Of(game.RunDay);
            // On a day with a save, the whole CloseDay step counts as saving; on other days it is
            // 0.
            var saving = game.Driver.LastSave == lastSave ? 0 : parts.First(part => part.Key.Contains("CloseDay")).Value.TotalMilliseconds;
            var longest = parts.Count == 0 ? default : parts.MaxBy(part => part.Value);
            days.Add(new Day(day, cost, saving, longest.Key, longest.Value));
            foreach (var (part, time) in parts)
            {
                totals[part] = totals.GetValueOrDefault(part) + time;
            }

            parts.Clear();
            if (day % 3650 == 0)
            {
                var characters = VeyrandCharacterEngine.Instance;
                Console.WriteLine($"  year {day / 365,3}: {characters.GetNpcs().Count} characters, {characters.GetRelationships().Count} relationships");
            }
        }

        foreach (var (part, time) in totals.OrderByDescending(step => step.Value).Take(8))
        {
            // Scales the sum to one year: 2000 ms over 730 days is shown as 1000 ms a year.
            Console.WriteLine($"  {time.TotalMilliseconds * 365 / days.Count,8:0.0} ms a year: {part}");
        }

        return days;
    }

    private static void Acquaint(int relationships, Random random)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var npcs = characters.GetNpcs();
        // The cap keeps the loop from asking for more pairs than exist: 100 characters form 4950
        // pairs and the target stops at 2500. A draw that adds no relationship is simply followed
        // by another. With 0 relationships or no characters the loop doesn't run.
        while (characters.GetRelationships().Count < Math.Min(relationships, npcs.Count * npcs.Count / 4))
        {
            characters.GetRelationshipBetweenNpcs(npcs[random.Next(npcs.Count)], npcs[random.Next(npcs.Count)], true);
        }
    }

    private static void ReportDays(List<Day> days)
    {
        foreach (var day in days.OrderByDescending(day => day.Cost.Clock).Take(10))
        {
            Console.WriteLine($"  day {day.Number,5}{day.Cost}, {day.LongestTime.TotalMilliseconds:0.0} ms in {day.LongestPart}");
        }

        Cost.Rank(days.Select(day => day.Cost), 0.5).Report("a day, median", 2);
        Cost.Rank(days.Select(day => day.Cost), 0.99).Report("a day, one in a hundred", FrameMilliseconds);
        // Uses processor time, which other programs disturb less than the clock. A median of 1.5
        // ms gives a limit of 30 ms. Where processor time is NaN the limit is too, and no day is
        // listed.
        var limit = MedianDaysInWorst * days.Select(day => day.Cost.Processor).Order().ElementAt(days.Count / 2);
        // The saving is taken off first, so an autosave day is listed only if the rest of its work
        // was dear.
        var dear = days.FindAll(day => day.Cost.Processor - day.Saving > limit);
        Console.WriteLine($"  {dear.Count} days cost more than {MedianDaysInWorst} median days ({limit:0.0} ms) of processor time, the snapshot apart: " +
            string.Join(", ", dear.Select(day => day.Number)));
        // Autosave days are ranked apart, since their saving would otherwise hide how the ordinary
        // days behave.
        foreach (var kind in days.GroupBy(day => day.Saving > 0 ? "autosave days" : "other days", day => day.Cost))
        {
            Cost.Rank(kind, 0.5).Report($"{kind.Key}, median");
            Cost.Rank(kind, 1).Report($"{kind.Key}, worst", FrameMilliseconds);
            Console.WriteLine($"  of {kind.Count()}, {kind.Count(cost => cost.Clock > FrameMilliseconds)} took longer than a frame, " +
                $"{kind.Count(cost => cost.Processor > FrameMilliseconds)} in processor time");
        }
    }

    private static void ReportFindings(TestGame game)
    {
        var shown = game.Platform.Ui.ShownEvents;
        Console.WriteLine($"  {shown.Count} events shown, {shown.Select(triggerEvent => triggerEvent.Id).Distinct().Count()} different");
        // Gathers log messages about things not found, counts equal ones together and shows the
        // ten most frequent.
        foreach (var missing in game.Platform.Host.Log
            .Where(line => line.Message.Contains("not found", StringComparison.Ordinal) || line.Message.StartsWith("No ", StringComparison.Ordinal))
            .GroupBy(line => line.Message).OrderByDescending(group => group.Count()).Take(10))
        {
            Console.WriteLine($"  {missing.Count()} times in the log: {missing.Key}");
        }

        // Findings that share their first four words count as one kind, so the same fault in many
        // characters gives one line, with the first finding as its example.
        foreach (var finding in game.Driver.EditorCheckGameIntegrity(false).GroupBy(finding => string.Join(' ', finding.Split(' ').Take(4))))
        {
            Console.WriteLine($"  {finding.Count()} times wrong in the realm: {finding.First()}");
        }
    }

    /// <summary>
    /// Saving is in milliseconds and is 0 on a day without an autosave, which is how ReportDays
    /// tells the two kinds apart.
    /// </summary>
    private readonly record struct Day(int Number, Cost Cost, double Saving, string LongestPart, TimeSpan LongestTime);
}
