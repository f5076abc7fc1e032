using System.Text.Json;
using Veyrand.Core.Online;
using Step = Veyrand.Core.Online.MpLegendsContestData.MpLegendsContestStep;

namespace Veyrand.Server.Content;

/// <summary>The calendar, the rewards and the switches, as "server/settings.json" has them.</summary>
internal sealed class ServerSettings
{
    /// <summary>The day on which the first contest and the first weekly event began.</summary>
    public required DateTimeOffset FirstMonday { get; init; }

    public required int ContestDays { get; init; }

    public required int MinutesBetweenContests { get; init; }

    public required List<Step> ContestSteps { get; init; }

    public required List<WeeklyPlan> WeeklyEvents { get; init; }

    public required Dictionary<LiveOpsManager.EventTaskTypes, List<Step>> WeeklySteps { get; init; }

    /// <summary>Those that are never reset.</summary>
    public required List<string> Statistics { get; init; }

    public required int ReferralDiamonds { get; init; }

    /// <summary>The diamonds of each item.</summary>
    public required Dictionary<string, int> RewardItems { get; init; }

    public required string WelcomeItem { get; init; }

    public required string WinningLegendItem { get; init; }

    public required string WinningClanItem { get; init; }

    /// <summary>The day of each piece of news.</summary>
    public required Dictionary<string, DateTime> News { get; init; }

    public required Dictionary<string, string> TitleData { get; init; }

    public required Dictionary<string, JsonElement> EventConfiguration { get; init; }

    public required Dictionary<string, JsonElement> AppConfiguration { get; init; }

    public required Dictionary<string, JsonElement> PlatformConfiguration { get; init; }

    public sealed record WeeklyPlan(string Name, LiveOpsManager.EventTaskTypes Task, string Picture);
}
