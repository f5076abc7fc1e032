using System.Text.RegularExpressions;
using Veyrand.Game.UI;

namespace Veyrand.Game.Tests.Support;

/// <summary>Keeps what a crawler has done, and each fault once, with a picture and the steps that led there.</summary>
internal sealed partial class CrawlJournal(GameDriver game, string role, int seed)
{
    private const int ReportedSteps = 25;

    private readonly List<string> steps = [];
    private readonly Dictionary<string, string> faults = [];

    public IReadOnlyCollection<string> Faults => faults.Values;

    public int StepCount => steps.Count;

    public string LastStep => steps.LastOrDefault() ?? "";

    public void Note(string step)
    {
        var screen = game.IsOpen ? game.Window.Stage.Root.GetComponentInChildren<ScreenManager>()?.CurrentScreen : null;
        steps.Add($"{steps.Count + 1}. {screen?.GetType().Name ?? "map"}: {step}");
    }

    public void Report(string complaint, string details = "")
    {
        // Where it happened tells one fault from another; numbers and names differ each time.
        var place = details.Split('\n').FirstOrDefault(line => line.Contains("at Veyrand", StringComparison.Ordinal)) ?? Changing().Replace(details, "");
        var sign = Changing().Replace(complaint, "") + place;
        if (faults.ContainsKey(sign))
        {
            return;
        }

        var picture = TakePicture($"crawl/{role}-{seed}-{faults.Count + 1}");
        var way = string.Join("\n  ", steps.TakeLast(ReportedSteps));
        faults[sign] = $"{complaint}\n{details}\nSeen as {role} with seed {seed}, picture {picture}, after\n  {way}\n";

        // Who lets it run for an hour reads on the way.
        Console.Error.WriteLine(faults[sign]);
    }

    /// <summary>Writes all steps to a file beside the pictures, for whoever needs more than the last ones.</summary>
    public void Save()
    {
        var folder = Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "pictures", "crawl"));
        File.WriteAllLines(Path.Combine(folder.FullName, $"{role}-{seed}.txt"), steps);
    }

    // A window that can't be drawn may be the very fault.
    private string TakePicture(string name)
    {
        try
        {
            return game.IsOpen ? game.SavePicture(name) : "none";
        }
        catch (Exception exception)
        {
            return "none: " + exception.Message;
        }
    }

    [GeneratedRegex(@"\d+|"".*""")]
    private static partial Regex Changing();
}
