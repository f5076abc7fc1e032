/*
 * Holds the league's schedule as a list of day ids, in which the position is the day number, and
 * keeps the days' contents in the store behind a small cache. Reads go through getGameDay, which
 * caches what it loads; results are then written into those cached objects, and saveGamedays
 * carries them to the store. New days come from DrawSeries, which pairs the teams at random for
 * two days at a time.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

public partial class BaseballSeason
{
    public const int MAX_DAYS_TO_SAVE = 5;

    private const int DaysPerSeries = 2;

    /// <summary>
    /// Not serialized, so it is null after a season is loaded; use CachedDays, which creates it
    /// when needed.
    /// </summary>
    [NonSerialized]
    private Dictionary<string, CachedDay> listGamedays;

    public BaseballGameDay currentGameDay => getGameDay(currentDay);

    private Dictionary<string, CachedDay> CachedDays => listGamedays ??= [];

    public BaseballGameDay getGameDay(int day) => day >= 0 && day < listGamedaysIds.Count ? getGameDayById(listGamedaysIds[day]) : null;

    public BaseballGameDay getGameDayById(string gamedayId)
    {
        var gameDay = getNullableGameDayById(gamedayId);
        // Caching the loaded day makes later reads return the same object, so results set on it
        // are seen by saveGamedays.
        if (gameDay != null && !CachedDays.ContainsKey(gamedayId))
        {
            CachedDays[gamedayId] = new CachedDay(gameDay);
        }

        return gameDay;
    }

    /// <summary>
    /// Doesn't cache what it loads, so changes to a day that came straight from the store aren't
    /// picked up by saveGamedays.
    /// </summary>
    public BaseballGameDay getNullableGameDayById(string gamedayId) =>
        CachedDays.GetValueOrDefault(gamedayId)?.Day ?? Data.getGameDay<BaseballGameDay>(gamedayId);

    public BaseballGameScore getTodayTeamGameScore(string teamId) => currentGameDay?.getGameScoreByTeamId(teamId);

    public BaseballGameScore getGameScoreForTeamAndDay(BaseballGameScore gameScore) =>
        currentGameDay?.listGameScores.Find(score => score.homeTeamId == gameScore.homeTeamId && score.visitorTeamId == gameScore.visitorTeamId);

    public void updateGameScoreForTeamAndDay(BaseballGameScore gameScore)
    {
        if (getGameScoreForTeamAndDay(gameScore) is { } scheduled)
        {
            scheduled.copy(gameScore);
            // Overwriting a game that was already played leaves the number of results the same, so
            // the day has to be marked by hand. The entry exists, because the lookup above went
            // through currentGameDay.
            CachedDays[listGamedaysIds[currentDay]].MarkChanged();
        }
    }

    public void AddGameDay(BaseballGameDay gameDay)
    {
        // Stored before it is listed, so a failed save leaves no id in the schedule without a day
        // behind it.
        Data.saveGameDay(gameDay);
        ListStoredDay(gameDay);
    }

    public void AddNewGameDay(GameDay gameDay) => AddGameDay((BaseballGameDay)gameDay);

    /// <summary>Stores the days on which a game was played since they were last stored, and lets the oldest day go.</summary>
    public override void saveGamedays()
    {
        foreach (var cached in CachedDays.Values)
        {
            cached.SaveIfChanged();
        }

        if (CachedDays.Count > MAX_DAYS_TO_SAVE)
        {
            // Drops one day per call, the earliest in the schedule, or any cached one if none is
            // listed. Its results were stored just above, so it can be loaded again.
            CachedDays.Remove(listGamedaysIds.Find(CachedDays.ContainsKey) ?? CachedDays.Keys.First());
        }
    }

    public void deleteAllGameDays()
    {
        CachedDays.Clear();
        // Each deletion is guarded by itself, so one failure doesn't keep the other days from
        // being deleted.
        listGamedaysIds.ForEach(gamedayId => SeasonRules.LogFailure(() => Data.deleteGameDay(gamedayId)));
        listGamedaysIds.Clear();
    }

    public void generateDaysForSeason(int days)
    {
        // Each step adds two days: a length of 10 gives starts at 1, 3, 5, 7 and 9, which is ten
        // days.
        for (var day = 1; day < days; day += DaysPerSeries)
        {
            generateGameDayForDay(day);
        }
    }

    /// <summary>Appends the two days of a series to the schedule.</summary>
    public override void generateGameDayForDay(int day) => DrawSeries().ForEach(AddGameDay);

    private void ListStoredDay(BaseballGameDay gameDay)
    {
        CachedDays[gameDay.id] = new CachedDay(gameDay);
        listGamedaysIds.Add(gameDay.id);
    }

    private List<BaseballGameDay> DrawSeries()
    {
        var teamIds = getListTeamIds().ToList();
        teamIds.Shuffle();
        // With an odd number of teams the last id gets no game, so this second shuffle makes it
        // less likely that the first team sits out the opening series.
        if (currentDay == 1 && teamIds[^1] == ListTeams[0].id)
        {
            teamIds.Shuffle();
        }

        List<BaseballGameDay> days = [new(), new()];
        for (var index = 0; index < teamIds.Count - 1; index += 2)
        {
            // Both days get the same pair in the same order, so the two teams meet twice in a row.
            days.ForEach(gameDay => gameDay.ScheduleGame(teamIds[index], teamIds[index + 1]));
        }

        return days;
    }

    /// <summary>A day in memory, which knows how many of its games the store has as played.</summary>
    private sealed class CachedDay(BaseballGameDay day)
    {
        private int storedResults = CountResults(day);

        public BaseballGameDay Day => day;

        /// <summary>
        /// No count can be -1, so the next SaveIfChanged is sure to write the day.
        /// </summary>
        public void MarkChanged() => storedResults = -1;

        public void SaveIfChanged()
        {
            if (CountResults(day) != storedResults)
            {
                Data.saveGameDay(day);
                storedResults = CountResults(day);
            }
        }

        private static int CountResults(BaseballGameDay gameDay) => gameDay.listGameScores.Count(score => score.HasBeenPlayed);
    }
}
