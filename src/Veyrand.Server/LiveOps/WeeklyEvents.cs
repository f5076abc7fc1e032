using Veyrand.Core.Online;
using Veyrand.Server.Assets;
using Veyrand.Server.Content;
using Veyrand.Server.Hosting;
using Veyrand.Server.Storage;

namespace Veyrand.Server.LiveOps;

/// <summary>The event of each ISO week, which ends with its Sunday in universal time.</summary>
internal sealed class WeeklyEvents(Database database, ServerContent content, bool isPaused)
{
    public string CurrentId => GetId(database.Now.UtcDateTime);

    public MpWeeklyEventApiResponse Describe(string origin)
    {
        var (settings, now) = (content.Settings, database.Now);
        var week = Math.Max(0, (now - settings.FirstMonday).Days / 7);
        var plan = settings.WeeklyEvents[week % settings.WeeklyEvents.Count];
        var english = content.GetTexts(null);
        return new MpWeeklyEventApiResponse
        {
            success = true,
            IsEnabled = !isPaused,
            EndEventTime = settings.FirstMonday.AddDays((week + 1) * 7).ToUnixTimeMilliseconds(),
            Event = new MpWeeklyEventData
            {
                Id = GetId(now.UtcDateTime),
                Week = ISOWeek.GetWeekOfYear(now.UtcDateTime),
                EventTitle = english.WeeklyTitles[plan.Name],
                ListTitleTranslations = content.Translate(texts => texts.WeeklyTitles[plan.Name]),
                EventDescription = english.WeeklyTasks[plan.Task],
                ListDescriptionTranslations = content.Translate(texts => texts.WeeklyTasks[plan.Task]),
                ScoringAction = plan.Task.ToString(),
                ScoringActionType = plan.Task,
                ImageUrl = $"{origin}{CdnFolder.Route}/gfx/headers/{plan.Picture}.jpg",
                ListSteps = settings.WeeklySteps[plan.Task],
            },
        };
    }

    public int GetPoints(string player) => (int)database.GetNumber($"SELECT points FROM weekly_tasks WHERE event = {CurrentId} AND player = {player}");

    public void CountTask(string player, string eventId)
    {
        Refusal.Unless(!isPaused && eventId == CurrentId, "event_over");
        database.Run($"INSERT INTO weekly_tasks VALUES ({eventId}, {player}, 1) ON CONFLICT DO UPDATE SET points = points + 1");
    }

    private static string GetId(DateTime day) => FormattableString.Invariant($"{ISOWeek.GetYear(day)}-W{ISOWeek.GetWeekOfYear(day):00}");
}
