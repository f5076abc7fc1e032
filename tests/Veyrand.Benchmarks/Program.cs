using System.Diagnostics;
using Veyrand.Core;
using Veyrand.Tests;

// Measures how long the game takes for what a player waits for. Run it in Release: dotnet run -c Release --project tests/Veyrand.Benchmarks [years] [scenario]
var years = args.Length > 0 ? int.Parse(args[0]) : 50;
var scenario = args.Length > 1 ? args[1] : "the-boy-king";

using var game = TestGame.StartRealWorld(scenario);
game.Leave();
Report("a new world", Measure(() => game.StartNewGame()), 2000);
Report("its first save", Measure(game.Driver.SaveGame), 0);
DataContainer.Instance.DataSaver.WaitForWrites();

game.Driver.StepTimes = [];
var days = new List<double>();
var clock = Stopwatch.StartNew();
var yearClock = Stopwatch.StartNew();
for (var day = 1; day <= years * 365; day++)
{
    days.Add(Measure(game.RunDay));
    if (day % 3650 == 0)
    {
        Console.WriteLine($"  year {day / 365,3}: {VeyrandCharacterEngine.Instance.GetNpcs().Count} characters, {Relationships()} relationships, {yearClock.ElapsedMilliseconds / 10.0:0} ms a year");
        yearClock.Restart();
    }

    if (game.Driver.IsScenarioFinished())
    {
        Console.WriteLine($"  the scenario ended on day {day}");
        break;
    }
}

var total = clock.Elapsed.TotalMilliseconds;
var slowest = days.Select((time, index) => (Time: time, Day: index + 1)).OrderByDescending(day => day.Time).Take(8);
Console.WriteLine("  slowest days: " + string.Join(", ", slowest.Select(day => $"{day.Day} (day {game.World.GetDayOfYear(day.Day)} of its year) {day.Time:0} ms")));
foreach (var (part, time) in game.Driver.StepTimes.OrderByDescending(step => step.Value).Take(12))
{
    Console.WriteLine($"  {time.TotalMilliseconds * 365 / days.Count,8:0.0} ms a year: {part}");
}

var shown = game.Platform.Ui.ShownEvents;
Console.WriteLine($"  {shown.Count} events shown, {shown.Select(triggerEvent => triggerEvent.Id).Distinct().Count()} different");
foreach (var missing in game.Platform.Host.Log.Where(line => line.Message.Contains("not found", StringComparison.Ordinal) || line.Message.StartsWith("No ", StringComparison.Ordinal))
    .GroupBy(line => line.Message).OrderByDescending(group => group.Count()).Take(10))
{
    Console.WriteLine($"  {missing.Count()} times in the log: {missing.Key}");
}

foreach (var finding in game.Driver.EditorCheckGameIntegrity(false).GroupBy(finding => string.Join(' ', finding.Split(' ').Take(4))))
{
    Console.WriteLine($"  {finding.Count()} times wrong in the realm: {finding.First()}");
}

days.Sort();
Report("a day, median", days[days.Count / 2], 2);
Report("a day, one in a hundred", days[days.Count * 99 / 100], 16);
Report("a day, worst", days[^1], 16);
Report($"{days.Count / 365} years", total, 60000);
for (var i = 0; i < 3; i++)
{
    Report("a save, as felt", Measure(game.Driver.SaveGame), 100);
    Report("a save, on disk", Measure(DataContainer.Instance.DataSaver.WaitForWrites), 0);
}

for (var i = 0; i < 2; i++)
{
    game.Leave();
    Report("a load", Measure(() => game.Load()), 1500);
}

if (game.Failures != "")
{
    Console.WriteLine(game.Failures[..Math.Min(4000, game.Failures.Length)]);
}

static int Relationships() => new RemoteGameSave(true).ListRelationships.Count;

static double Measure(Action action)
{
    var clock = Stopwatch.StartNew();
    action();
    return clock.Elapsed.TotalMilliseconds;
}

static void Report(string what, double milliseconds, double limit) =>
    Console.WriteLine($"{what,-26}{milliseconds,10:0.00} ms{(limit > 0 ? $"   limit {limit} ms{(milliseconds > limit ? "   EXCEEDED" : "")}" : "")}");
