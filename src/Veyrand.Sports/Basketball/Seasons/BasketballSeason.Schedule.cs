using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

public partial class BasketballSeason
{
    private const int MaxCachedDays = 7;

    [NonSerialized]
    private Dictionary<string, BasketballGameDay> listGamedays;

    /// <summary>Days that were handed out while in play, and so may hold results that the store has not seen.</summary>
    [NonSerialized]
    private HashSet<string> changedDayIds;

    private Dictionary<string, BasketballGameDay> CachedDays => listGamedays ??= [];

    private string TodayId => listGamedaysIds.ElementAtOrDefault(currentDay);

    public BasketballGameDay getGameDay(int day)
    {
        if (CachedDays.Count > MaxCachedDays)
        {
            TrimCache();
        }

        return listGamedaysIds.ElementAtOrDefault(day) is { } dayId ? GetGameDayById(dayId) : null;
    }

    public BasketballGameDay GetGameDayById(string gamedayId)
    {
        if (!CachedDays.TryGetValue(gamedayId, out var day))
        {
            CachedDays[gamedayId] = day = DataContainer.Instance.getGameDay<BasketballGameDay>(gamedayId);
        }

        if (day != null && gamedayId == TodayId)
        {
            (changedDayIds ??= []).Add(gamedayId);
        }

        return day;
    }

    public BasketballGameDay GetCurrentGameDay() => getGameDay(currentDay);

    public BasketballGameDay GetTomorrowGameDay() => getGameDay(currentDay + 1);

    public BasketballGameDay GetYesterdayGameDay() => getGameDay(currentDay - 1);

    public BasketballGameDay GetDayBeforeYesterdayGameDay() => getGameDay(currentDay - 2);

    public BasketballGameDay GetLastGameDay() => GetYesterdayGameDay();

    public BasketballGameScore GetTodayTeamGameScore(string teamId) => GetCurrentGameDay()?.GetGameScoreByTeamId(teamId);

    public BasketballGameScore GetTomorrowTeamGameScore(string teamId) => GetTomorrowGameDay()?.GetGameScoreByTeamId(teamId);

    public BasketballGameScore GetGameScoreForTeamAndDay(BasketballGameScore gameScore) =>
        GetCurrentGameDay()?.GetListGameScores().Find(score => score.homeTeamId == gameScore.homeTeamId && score.visitorTeamId == gameScore.visitorTeamId);

    public void UpdateGameScoreForTeamAndDay(BasketballGameScore gameScore) => GetGameScoreForTeamAndDay(gameScore)?.copy(gameScore);

    public void AddGameDay(BasketballGameDay gameDay)
    {
        CachedDays[gameDay.id] = gameDay;
        listGamedaysIds.Add(gameDay.id);
        DataContainer.Instance.saveGameDay(gameDay);
    }

    public void AddNewGameDay(GameDay gameDay) => AddGameDay((BasketballGameDay)gameDay);

    public override void saveGamedays()
    {
        foreach (var dayId in changedDayIds ?? [])
        {
            DataContainer.Instance.saveGameDay(CachedDays[dayId]);
        }

        changedDayIds?.RemoveWhere(dayId => dayId != TodayId);
    }

    public void DeleteAllGameDays()
    {
        listGamedays = null;
        changedDayIds = null;
        listGamedaysIds.ForEach(dayId => SeasonRules.LogFailure(() => DataContainer.Instance.deleteGameDay(dayId)));
        listGamedaysIds.Clear();
    }

    public void GenerateDaysForSeason(int days)
    {
        for (var day = 0; day < days; day++)
        {
            generateGameDayForDay(day);
        }
    }

    public override void generateGameDayForDay(int day)
    {
        var gameDay = new BasketballGameDay();
        var isRestDay = !isPreseason && day % 2 == 1 && Config.IsShortSeason;
        if (!isRestDay)
        {
            List<string> teamIds = [.. getListTeamIds()];
            teamIds.Shuffle();
            if (teamIds[^1] == ListTeams[0].id && currentDay == 1)
            {
                teamIds.Shuffle();
            }

            foreach (var pair in teamIds.Chunk(2))
            {
                gameDay.AddGameScore(new BasketballGameScore { homeTeamId = pair[0], visitorTeamId = pair[1] });
            }
        }

        AddGameDay(gameDay);
    }

    private void TrimCache()
    {
        saveGamedays();
        listGamedays = CachedDays.Where(entry => entry.Key == TodayId && entry.Value != null).ToDictionary();
    }
}
