using Veyrand.Server.Content;

namespace Veyrand.Server.LiveOps;

/// <summary>One contest of the calendar: who meets whom, and until when.</summary>
internal sealed record Contest(int Number, Legend First, Legend Second, DateTimeOffset End)
{
    public string Id => GetId(Number);

    public static string GetId(int number) => FormattableString.Invariant($"contest-{number}");

    /// <summary>Every legend meets every other before a pair comes again, and nobody waits long for a turn.</summary>
    public static Contest ByNumber(int number, ServerContent content)
    {
        var (settings, legends) = (content.Settings, content.Legends);
        var distance = 1 + (number / legends.Count % (legends.Count - 1));
        var end = settings.FirstMonday.AddDays((number + 1) * settings.ContestDays).AddMinutes(-settings.MinutesBetweenContests);
        return new Contest(number, legends[number % legends.Count], legends[(number + distance) % legends.Count], end);
    }
}
