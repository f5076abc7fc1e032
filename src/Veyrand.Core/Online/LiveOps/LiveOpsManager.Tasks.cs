using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <content>The contest and the weekly event. Progress reaches the server first: only what it has accepted is stored and ranked.</content>
public partial class LiveOpsManager
{
    public const string PREFS_LIVEOPS_LEGENDS_CONTEST = "PREFS_LIVEOPS_LEGENDS_CONTEST";
    public const string PREFS_LIVEOPS_WEEKLY_EVENT_USER = "PREFS_LIVEOPS_WEEKLY_EVENT_USER";
    public const string ContestStatistic = "legends_contest";
    public const string WeeklyStatistic = "weekly_event";
    private const int BestWeeklyScore = 100;

    private MpLegendsContestData contestData;
    private MpLegendsContestUserData contestUserData;
    private MpWeeklyEventApiResponse weeklyEventData;
    private MpLegendsContestUserData weeklyEventUserData;
    private Task counting = Task.CompletedTask;

    /// <summary>Counts a feat of the player where it counts. Returns at once, and never fails.</summary>
    public void OnEventTaskDone(EventTaskTypes taskType, string eventId) => counting = CountNext(counting, taskType, eventId);

    public void OnContestDataLoaded(MpLegendsContestData contestData) => this.contestData = contestData;

    public MpLegendsContestData GetContestDataFromCache() => contestData;

    /// <summary>A failure leaves what was known.</summary>
    public async Task LoadLegendsContestFromServer()
    {
        var request = IlvaneApi.GetLegendsContest();
        if (await request.LogFailure() && request.Result.success)
        {
            contestData = request.Result;
        }
    }

    /// <summary>The player's record, which starts over with a new contest; without a contest, whatever is stored.</summary>
    public MpLegendsContestUserData GetLegendsContestUserData(MpLegendsContestData contestData) =>
        GetUserData(ref contestUserData, PREFS_LIVEOPS_LEGENDS_CONTEST, contestData?.Id);

    public void SaveLegendsContestUserData() => Store.Save(PREFS_LIVEOPS_LEGENDS_CONTEST, contestUserData, useGameId: false);

    /// <summary>Null when the line fails.</summary>
    public async Task<MpWeeklyEventApiResponse> LoadWeeklyEventDataFromServer()
    {
        try
        {
            var answer = await IlvaneApi.GetWeeklyEventData();
            if (answer is { success: true, Event: not null })
            {
                Logger.Log("Weekly event: " + answer.Event.EventTitle);
                weeklyEventData = answer;
            }

            return answer;
        }
        catch (HttpRequestException)
        {
            return null;
        }
    }

    public MpWeeklyEventApiResponse GetWeeklyEventDataFromCache() => weeklyEventData;

    public void OnWeeklyEventDataLoaded(MpWeeklyEventApiResponse data) => weeklyEventData = data;

    public MpLegendsContestUserData GetWeeklyEventUserData(MpWeeklyEventApiResponse weeklyEventData) =>
        GetUserData(ref weeklyEventUserData, PREFS_LIVEOPS_WEEKLY_EVENT_USER, weeklyEventData?.Event?.Id);

    public void SaveWeeklyEventUserData() => Store.Save(PREFS_LIVEOPS_WEEKLY_EVENT_USER, weeklyEventUserData, useGameId: false);

    private static MpLegendsContestUserData GetUserData(ref MpLegendsContestUserData cached, string key, string currentId)
    {
        cached ??= Store.Load<MpLegendsContestUserData>(key, useGameId: false);
        return currentId == null || cached?.ContestId == currentId ? cached : cached = new MpLegendsContestUserData(currentId);
    }

    // One after another: a feat that is told twice would count twice if the one after it overtook it.
    private async Task CountNext(Task before, EventTaskTypes taskType, string eventId)
    {
        await before;
        await CountTask(taskType, eventId).LogFailure();
    }

    // The records are asked for by the running contest and event: the legend of an earlier contest must not score in this one.
    private async Task CountTask(EventTaskTypes taskType, string eventId)
    {
        await LoadWhatCameNext();
        var posts = new List<Task>();
        if (contestData is { IsFinished: false })
        {
            Logger.LogWarning("OnEventTaskDone: " + taskType);
            if (taskType == EventTaskTypes.WarWon && GetLegendsContestUserData(contestData) is { HasSelectedLegend: true } record &&
                record.LastWarId != eventId)
            {
                posts.Add(OnLegendsContestTaskDone(record, eventId));
            }
        }

        if (weeklyEventData is { IsEnabled: true } && weeklyEventData.Event is { } week && week.ScoringActionType == taskType)
        {
            Logger.LogWarning("Weekly event: " + taskType);
            if (GetWeeklyEventUserData(weeklyEventData) is { } record && record.LastWarId != eventId)
            {
                posts.Add(OnWeeklyEventTaskDone(record, eventId));
            }
        }

        await Task.WhenAll(posts);
    }

    // A game can lie open beyond the end of a contest, and the legend that was backed may be in the next one too.
    private async Task LoadWhatCameNext()
    {
        var now = TimeUtils.GetCurrentTimestamp();
        if (contestData?.EndDateTs <= now)
        {
            await LoadLegendsContestFromServer();
        }

        if (weeklyEventData?.EndEventTime <= now)
        {
            await LoadWeeklyEventDataFromServer();
        }
    }

    private async Task OnLegendsContestTaskDone(MpLegendsContestUserData userData, string warId)
    {
        if (await IlvaneApi.OnLegendsContestTaskDone(userData.SelectedLegendId) is { success: true, Points: >= 1 } answer)
        {
            userData.OnTaskDone(answer.Points, warId);
            SaveLegendsContestUserData();
            await BackendService.Instance.PostOnOnLeaderboard(ContestStatistic, answer.Points);
        }
    }

    private async Task OnWeeklyEventTaskDone(MpLegendsContestUserData userData, string eventId)
    {
        if ((await IlvaneApi.OnWeeklyEventTaskDone(weeklyEventData.Event.Id)).success)
        {
            userData.OnTaskDone(userData.CurrentProgress + 1, eventId);
            SaveWeeklyEventUserData();
            await BackendService.Instance.PostOnOnLeaderboard(WeeklyStatistic, Math.Min(BestWeeklyScore, userData.CurrentProgress));
        }
    }
}
