using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>Holds one sport's running season and its game in progress, and keeps both in the current slot.</summary>
public abstract class LeagueDataContainer<TSeason, TGame>
    where TSeason : Season
    where TGame : class
{
    public const string PREFS_CURRENT_GAME = "PREFS_CURRENT_GAME";

    private TSeason season;
    private TGame currentGame;

    public IDataSaver DataSaver { get; set; }

    /// <summary>The season in memory; null when no league of the sport is open.</summary>
    public TSeason OpenSeason => season;

    public TSeason GetSeason() => season ??= DataSaver.Load<TSeason>(SportsContainer.PREFS_SEASON, useGameId: true);

    public void LoadGameSave(TSeason loadedSeason) => season = loadedSeason;

    public void SaveSeason(bool saveGameDays) => SaveSeason(GetSeason(), saveGameDays);

    public void SaveSeason(TSeason newSeason, bool saveGameDays)
    {
        season = newSeason;
        DataSaver.Save(SportsContainer.PREFS_SEASON, season, useGameId: true);
        if (saveGameDays)
        {
            season?.saveGamedays();
        }
    }

    public Task SaveSeasonAsync(bool saveGameDays)
    {
        if (saveGameDays)
        {
            GetSeason().saveGamedays();
        }

        return DataSaver.SaveAsync(SportsContainer.PREFS_SEASON, GetSeason(), useGameId: true);
    }

    public TGame GetCurrentGame() => currentGame ??= DataContainer.Instance.LoadFromSlot<TGame>(PREFS_CURRENT_GAME);

    /// <summary>Stores the game in progress, or with null deletes it. The store keeps its requests in order, so the last one wins.</summary>
    public Task SaveCurrentGame(TGame game)
    {
        currentGame = game;
        if (game != null)
        {
            return DataContainer.Instance.DataSaver.SaveAsync(PREFS_CURRENT_GAME, game, useGameId: true);
        }

        DataContainer.Instance.DeleteFromSlot(PREFS_CURRENT_GAME);
        return Task.CompletedTask;
    }

    public virtual void RestartGame()
    {
        season = null;
        currentGame = null;
    }
}
