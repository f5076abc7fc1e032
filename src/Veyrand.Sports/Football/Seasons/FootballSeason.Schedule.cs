/*
 * Builds, stores and finds the days of the schedule. The position of an id in listGamedaysIds is
 * its day number, while CachedDays holds the loaded days by id and Data keeps the stored ones.
 * AddGameDay writes to all three; every lookup by day ends in getGameDayById, which loads a day
 * that is not in memory.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>The schedule, whose days are stored one by one.</summary>
public partial class FootballSeason
{
    /// <summary>
    /// Not stored, so it may be null after loading; go through CachedDays, which creates it on
    /// first use.
    /// </summary>
    [NonSerialized]
    private Dictionary<string, FootballGameDay> listGamedays;

    private Dictionary<string, FootballGameDay> CachedDays => listGamedays ??= [];

    public void generateDaysForSeason(int days)
    {
        for (var day = 0; day < days; day++)
        {
            generateGameDayForDay(day);
        }
    }

    /// <summary>Appends a day on which every team meets a random other.</summary>
    public override void generateGameDayForDay(int day)
    {
        var teamIds = GetListTeamIds();
        teamIds.Shuffle();
        // Shuffles once more if the league's first team came last on day 1. With thirty teams and
        // an even shuffle, its chance of staying there drops from 1 in 30 to 1 in 900.
        if (currentDay == 1 && teamIds[^1] == listTeams[0].id)
        {
            teamIds.Shuffle();
        }

        var gameDay = new FootballGameDay();
        // The first of each pair plays at home. The number of teams must be even, or the last
        // chunk has no second id.
        foreach (var pair in teamIds.Chunk(2))
        {
            gameDay.addGameScore(new FootballGameScore { homeTeamId = pair[0], visitorTeamId = pair[1] });
        }

        AddGameDay(gameDay);
    }

    public void AddGameDay(FootballGameDay gameDay)
    {
        // Add throws on a duplicate id, before the list of ids or the store is touched.
        CachedDays.Add(gameDay.id, gameDay);
        listGamedaysIds.Add(gameDay.id);
        Data.saveGameDay(gameDay);
    }

    public void AddNewGameDay(GameDay gameDay) =>
        AddGameDay(gameDay as FootballGameDay ?? throw new ArgumentException("Not a day of football", nameof(gameDay)));

    /// <summary>Stores the days in memory. Those of the past then leave it, so that each is written once and not again every day.</summary>
    public override void saveGamedays()
    {
        foreach (var gameDay in CachedDays.Values)
        {
            Data.saveGameDay(gameDay);
        }

        // On day 3 the days 0, 1 and 2 leave memory and today stays; a past day is loaded again
        // when asked for.
        foreach (var past in listGamedaysIds.Take(currentDay))
        {
            CachedDays.Remove(past);
        }
    }

    /// <summary>
    /// An index outside the list gives null, so GetLastGameDay returns null on day 0.
    /// </summary>
    public FootballGameDay getGameDay(int day) => listGamedaysIds.ElementAtOrDefault(day) is { } gamedayId ? getGameDayById(gamedayId) : null;

    public FootballGameDay getGameDayById(string gamedayId)
    {
        if (!CachedDays.TryGetValue(gamedayId, out var gameDay) && (gameDay = Data.getGameDay<FootballGameDay>(gamedayId)) != null)
        {
            CachedDays[gamedayId] = gameDay;
        }

        return gameDay;
    }

    public FootballGameDay GetCurrentGameDay() => getGameDay(currentDay);

    public FootballGameDay GetLastGameDay() => getGameDay(currentDay - 1);

    public FootballGameScore getTodayTeamGameScore(string teamId) => GetCurrentGameDay()?.getGameScoreByTeamId(teamId);

    /// <summary>
    /// Home and visitor must match the same way round; without a day or a match the result is null.
    /// </summary>
    public FootballGameScore getGameScoreForTeamAndDay(FootballGameScore gameScore) =>
        GetCurrentGameDay()?.GetListGameScores().Find(score => score.homeTeamId == gameScore.homeTeamId && score.visitorTeamId == gameScore.visitorTeamId);

    public void updateGameScoreForTeamAndDay(FootballGameScore gameScore) =>
        (getGameScoreForTeamAndDay(gameScore) ?? throw new ArgumentException("These teams do not meet today", nameof(gameScore))).copy(gameScore);

    public void deleteAllGameDays()
    {
        CachedDays.Clear();
        listGamedaysIds.ForEach(gamedayId => SeasonRules.LogFailure(() => Data.deleteGameDay(gamedayId)));
        // Cleared last, because the deletions above need the ids.
        listGamedaysIds.Clear();
    }
}
