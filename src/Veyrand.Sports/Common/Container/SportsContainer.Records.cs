/*
 * Maps each record of the league to a key in the current slot. The first helpers pass useGameId:
 * true, and the typed members build on them. The watch list, the avatars and the trade history are
 * cached, so their getters return the shared object and a change needs a matching save. The other
 * records are loaded anew on each call, so a changed copy is lost unless it is handed back to its
 * save method.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>The stored records of the league that is played.</summary>
public static partial class SportsContainer
{
    public const string PREFS_SEASON = "PREFS_SEASON";
    public const string PREFS_GAMEDAY = "PREFS_GAMEDAY";
    public const string PREFS_DRAFT = "PREFS_DRAFT";
    public const string PREFS_TRADE_OFFERS = "PREFS_TRADE_OFFERS";
    public const string PREFS_WATCH_LIST = "PREFS_WATCH_LIST";
    public const string PREFS_SEASON_HISTORY = "PREFS_SEASON_HISTORY";
    public const string PREFS_RETIRED_PLAYERS = "PREFS_RETIRED_PLAYERS";
    public const string PREFS_RETIRED_COACHES = "PREFS_RETIRED_COACHES";
    public const string PREFS_AVATARS = "PREFS_AVATARS";
    public const string PREFS_TRADE_HISTORY = "PREFS_TRADE_HISTORY";
    public const string PREFS_LEGEND_CONTEST = "PREFS_LEGEND_CONTEST";
    private const int MaxTradeHistory = 75;

    extension(DataContainer container)
    {
        public T LoadFromSlot<T>(string key) => container.DataSaver.Load<T>(key, useGameId: true);

        // Turns a missing record into an empty list, so callers can loop or add without a null
        // check; the empty list is not stored.
        public List<T> LoadListFromSlot<T>(string key) => container.LoadFromSlot<List<T>>(key) ?? [];

        public void SaveToSlot(string key, object data) => container.DataSaver.Save(key, data, useGameId: true);

        public Task SaveToSlotAsync(string key, object data) => container.DataSaver.SaveAsync(key, data, useGameId: true);

        public void DeleteFromSlot(string key) => container.DataSaver.Delete(key, useGameId: true);

        // Each game day is a record of its own, with the id appended to the key: id "12" gives
        // "PREFS_GAMEDAY12". The getter and the delete must build the key in the same way.
        public void saveGameDay(GameDay gameDay) => container.SaveToSlot(PREFS_GAMEDAY + gameDay.id, gameDay);

        public T getGameDay<T>(string id)
            where T : GameDay => container.LoadFromSlot<T>(PREFS_GAMEDAY + id);

        public void deleteGameDay(string id) => container.DeleteFromSlot(PREFS_GAMEDAY + id);

        public List<TradeOffer> getListTradeOffers() => container.LoadListFromSlot<TradeOffer>(PREFS_TRADE_OFFERS);

        public void saveTradeOffers(List<TradeOffer> list) => container.SaveToSlot(PREFS_TRADE_OFFERS, list);

        public List<string> GetWatchList() => container.Cache.listWatchList ??= container.LoadListFromSlot<string>(PREFS_WATCH_LIST);

        public void SaveWatchList() => container.SaveToSlot(PREFS_WATCH_LIST, container.GetWatchList());

        // The record is read as a list of the base class and entries of another class than T are
        // left out.
        public List<T> GetSeasonHistory<T>()
            where T : SportsSeasonHistory => [.. container.LoadListFromSlot<SportsSeasonHistory>(PREFS_SEASON_HISTORY).OfType<T>()];

        // Copied into a list of the base class, the type that GetSeasonHistory loads. The whole
        // record is replaced, so entries that the getter filtered out are gone after saving its
        // result.
        public void SaveSeasonHistory<T>(List<T> history)
            where T : SportsSeasonHistory => container.SaveToSlot(PREFS_SEASON_HISTORY, new List<SportsSeasonHistory>(history));

        // Null when nothing is stored and also when the stored draft is of another class.
        public T GetDraftClass<T>()
            where T : DraftClass => container.LoadFromSlot<DraftClass>(PREFS_DRAFT) as T;

        public void SaveDraftClass(DraftClass draftClass) => container.SaveToSlot(PREFS_DRAFT, draftClass);

        public Task SaveDraftClassAsync(DraftClass draftClass) => container.DataSaver.SaveAsync(PREFS_DRAFT, draftClass, useGameId: true);

        public List<RetiredPlayer> GetListRetiredPlayers() => container.LoadListFromSlot<RetiredPlayer>(PREFS_RETIRED_PLAYERS);

        public void SaveListRetiredPlayers(List<RetiredPlayer> list) => container.SaveToSlot(PREFS_RETIRED_PLAYERS, list);

        // Stores an empty list instead of deleting the record.
        public void ClearListRetiredPlayers() => container.SaveListRetiredPlayers([]);

        public List<RetiredCoach> GetListRetiredCoaches() => container.LoadListFromSlot<RetiredCoach>(PREFS_RETIRED_COACHES);

        // Reads the stored list, appends to a new one and writes it back; nothing is cached, so
        // each call costs a load and a save.
        public void AddRetiredCoach(RetiredCoach coach) =>
            container.SaveToSlot(PREFS_RETIRED_COACHES, container.GetListRetiredCoaches().Append(coach).ToList());

        public Dictionary<string, string> GetPlayerAvatars() =>
            container.Cache.mapPlayerIdAndAvatars ??= container.LoadFromSlot<Dictionary<string, string>>(PREFS_AVATARS) ?? [];

        public string GetPlayerAvatar(string id) => container.GetPlayerAvatars().GetValueOrDefault(id);

        // With save false the avatar stays in memory, so a caller can add several and write them
        // once with SavePlayerAvatars. An existing avatar for the id is replaced.
        public void AddNewAvatar(string id, string avatar, bool save, bool clearCache)
        {
            container.GetPlayerAvatars()[id] = avatar;
            if (save)
            {
                container.SavePlayerAvatars();
            }
        }

        public void SavePlayerAvatars() => container.SaveToSlot(PREFS_AVATARS, container.GetPlayerAvatars());

        public void RemoveAvatar(string id)
        {
            // Writes only when an avatar was really removed.
            if (container.GetPlayerAvatars().Remove(id))
            {
                container.SavePlayerAvatars();
            }
        }

        // A copy, so the receiver can change it without touching the cached avatars.
        public Dictionary<string, string> ExportAvatars() => new(container.GetPlayerAvatars());

        public List<TransactionHistory> GetTradeHistory() =>
            container.Cache.listTradeHistory ??= container.LoadListFromSlot<TransactionHistory>(PREFS_TRADE_HISTORY);

        public void AddTradeToHistory(TransactionHistory entry)
        {
            var history = container.GetTradeHistory();
            history.Add(entry);
            // New trades go to the end, so index 0 is the oldest. With 75 stored, the new one
            // makes 76 and the oldest is dropped. At most one entry goes per call.
            if (history.Count > MaxTradeHistory)
            {
                history.RemoveAt(0);
            }

            container.SaveTradeHistory();
        }

        public void SaveTradeHistory() => container.SaveToSlot(PREFS_TRADE_HISTORY, container.GetTradeHistory());

        public void ResetTradeHistory()
        {
            // Puts a new list in the cache instead of emptying the old one, so a list handed out
            // earlier keeps its trades.
            container.Cache.listTradeHistory = [];
            container.SaveTradeHistory();
        }

        public T GetLegendsContestGame<T>() => container.LoadFromSlot<T>(PREFS_LEGEND_CONTEST);

        public void SaveLegendsContestGame(object game) => container.SaveToSlot(PREFS_LEGEND_CONTEST, game);

        public void DeleteLegendsContestGame() => container.DeleteFromSlot(PREFS_LEGEND_CONTEST);
    }
}
