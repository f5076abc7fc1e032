/*
 * Loads, caches and stores the leagues' records through DataSaver under text keys. The last
 * argument of its calls tells the place: true for the slot of the current game, false for records
 * shared by the games. Some records are held in fields and loaded on first request. Those read
 * through LoadList without a field are not held, so a change to such a list lasts only when it is
 * handed to the matching save.
 */
using Veyrand.Core.Sports;

namespace Veyrand.Core;

/// <summary>The stored records of the sports leagues, which sleep in the kingdom game.</summary>
public partial class DataContainer
{
    private const int MaxTradeHistory = 75;

    private List<string> listWatchList;
    private Dictionary<string, string> mapPlayerIdAndAvatars;
    private EpicTiersProgression epicTiersProgression;
    private List<PlayerNote> listNotes;
    private CoachProfile coachProfile;
    private TeamData teamData;
    private List<string> listLastNames;

    /// <summary>
    /// Null when nothing is stored, and then storage is asked again on the next call.
    /// </summary>
    public PlayerProfile GetPlayer() => Player ??= DataSaver.Load<PlayerProfile>("PREFS_PLAYER", true);

    /// <summary>
    /// Writes the field as it is, without loading first, so the player must have been loaded or set
    /// before.
    /// </summary>
    public void SavePlayer() => DataSaver.Save("PREFS_PLAYER", Player, true);

    public void SavePlayer(PlayerProfile player)
    {
        Player = player;
        SavePlayer();
    }

    public Task SavePlayerAsync() => DataSaver.SaveAsync("PREFS_PLAYER", Player, true);

    public string getPlayerTeamId() => GetPlayer()?.TeamId;

    /// <summary>
    /// Only fills memory; storing the two is left to SavePlayer and SaveMinorTeam.
    /// </summary>
    public void LoadGameSave(PlayerProfile player, MinorTeam team)
    {
        Player = player;
        minorTeam = team;
    }

    /// <summary>
    /// Needs exactly one saved game and a season count of 1. With no list or no player, the
    /// comparison with null gives false.
    /// </summary>
    public bool IsPlayerPlayingFirstSeasonEver() => GetListGameSaves()?.Count == 1 && GetPlayer()?.SeasonsCount == 1;

    /// <summary>The player's team; creating one is the sports leagues' business.</summary>
    public T GetMinorTeam<T>()
        where T : MinorTeam => (T)(minorTeam ??= DataSaver.Load<MinorTeam>("PREFS_MINOR_TEAM", true));

    public void SetMinorTeam(MinorTeam team)
    {
        minorTeam = team;
        SaveMinorTeam();
    }

    public void SaveMinorTeam() => DataSaver.Save("PREFS_MINOR_TEAM", minorTeam, true);

    public Task SaveMinorTeamAsync() => DataSaver.SaveAsync("PREFS_MINOR_TEAM", minorTeam, true);

    /// <summary>
    /// A new engine each time, so what one call's engine holds does not carry over to the next.
    /// </summary>
    public T GetDraftEngine<T>()
        where T : new() => new();

    /// <summary>
    /// The id becomes part of the key: id 12 gives PREFS_GAMEDAY12, so loading and deleting need
    /// the same id.
    /// </summary>
    public void saveGameDay(string id, object gameDay) => DataSaver.Save("PREFS_GAMEDAY" + id, gameDay, true);

    public T getGameDay<T>(string id) => DataSaver.Load<T>("PREFS_GAMEDAY" + id, true);

    public void deleteGameDay(string id) => DataSaver.Delete("PREFS_GAMEDAY" + id, true);

    public List<T> getListTradeOffers<T>() => LoadList<T>("PREFS_TRADE_OFFERS");

    public void saveTradeOffers<T>(List<T> list) => DataSaver.Save("PREFS_TRADE_OFFERS", list, true);

    /// <summary>
    /// Answers the cached list itself, so what a caller adds to it is what SaveWatchList stores.
    /// </summary>
    public List<string> GetWatchList() => listWatchList ??= LoadList<string>("PREFS_WATCH_LIST");

    public void SaveWatchList() => DataSaver.Save("PREFS_WATCH_LIST", GetWatchList(), true);

    public List<T> GetSeasonHistory<T>() => LoadList<T>("PREFS_SEASON_HISTORY");

    public void SaveSeasonHistory<T>(List<T> history) => DataSaver.Save("PREFS_SEASON_HISTORY", history, true);

    public T GetDraftClass<T>() => DataSaver.Load<T>("PREFS_DRAFT", true);

    public void SaveDraftClass<T>(T draftClass) => DataSaver.Save("PREFS_DRAFT", draftClass, true);

    public Task SaveDraftClassAsync<T>(T draftClass) => DataSaver.SaveAsync("PREFS_DRAFT", draftClass, true);

    public List<T> GetListRetiredPlayers<T>() => LoadList<T>("PREFS_RETIRED_PLAYERS");

    public void SaveListRetiredPlayers<T>(List<T> list) => DataSaver.Save("PREFS_RETIRED_PLAYERS", list, true);

    public void ClearListRetiredPlayers<T>() => SaveListRetiredPlayers(new List<T>());

    public List<T> GetListRetiredCoaches<T>() => LoadList<T>("PREFS_RETIRED_COACHES");

    /// <summary>
    /// Rewrites the whole list with the coach at its end; one added twice stands there twice.
    /// </summary>
    public void AddRetiredCoach<T>(T coach) => DataSaver.Save("PREFS_RETIRED_COACHES", GetListRetiredCoaches<T>().Append(coach).ToList(), true);

    public Dictionary<string, string> GetPlayerAvatars() =>
        mapPlayerIdAndAvatars ??= DataSaver.Load<Dictionary<string, string>>("PREFS_AVATARS", true) ?? [];

    public string GetPlayerAvatar(string id) => GetPlayerAvatars().GetValueOrDefault(id);

    /// <summary>
    /// With save false the avatar stays in memory, so several can be added before a single
    /// SavePlayerAvatars.
    /// </summary>
    public void AddNewAvatar(string id, string avatar, bool save, bool clearCache)
    {
        GetPlayerAvatars()[id] = avatar;
        if (save)
        {
            SavePlayerAvatars();
        }
    }

    public void SavePlayerAvatars() => DataSaver.Save("PREFS_AVATARS", GetPlayerAvatars(), true);

    public void RemoveAvatar(string id)
    {
        // Storage is written only when the id was there.
        if (GetPlayerAvatars().Remove(id))
        {
            SavePlayerAvatars();
        }
    }

    public EpicTiersProgression GetEpicTiersProgression() =>
        epicTiersProgression ??= DataSaver.Load<EpicTiersProgression>("PREFS_EPIC_TIERS", true) ?? new EpicTiersProgression();

    public void SaveEpicTiersProgression() => DataSaver.Save("PREFS_EPIC_TIERS", GetEpicTiersProgression(), true);

    /// <summary>
    /// Replaces memory only; SaveEpicTiersProgression must follow to store it. After null, the
    /// getter turns to storage again.
    /// </summary>
    public void ImportEpicTiersProgression(EpicTiersProgression progression) => epicTiersProgression = progression;

    public List<T> GetTradeHistory<T>() => LoadList<T>("PREFS_TRADE_HISTORY");

    /// <summary>
    /// The newest stands last and the oldest falls off: with 75 stored, a new trade makes 76 and
    /// TakeLast drops the first.
    /// </summary>
    public void AddTradeToHistory<T>(T entry) =>
        DataSaver.Save("PREFS_TRADE_HISTORY", GetTradeHistory<T>().Append(entry).TakeLast(MaxTradeHistory).ToList(), true);

    public void ResetTradeHistory<T>() => DataSaver.Save("PREFS_TRADE_HISTORY", new List<T>(), true);

    public T GetLegendsContestGame<T>() => DataSaver.Load<T>("PREFS_LEGEND_CONTEST", true);

    public void SaveLegendsContestGame<T>(T game) => DataSaver.Save("PREFS_LEGEND_CONTEST", game, true);

    public void DeleteLegendsContestGame() => DataSaver.Delete("PREFS_LEGEND_CONTEST", true);

    /// <summary>
    /// Stored with false, so the notes are shared by the games and not tied to one slot.
    /// </summary>
    public List<PlayerNote> GetNotes() => listNotes ??= DataSaver.Load<List<PlayerNote>>("PREFS_NOTES", false) ?? [];

    public void AddNewNote(PlayerNote note)
    {
        GetNotes().Add(note);
        SaveNotes();
    }

    public void RemoveNote(PlayerNote note)
    {
        // Takes out the first equal note; the list is stored even when none matched.
        GetNotes().Remove(note);
        SaveNotes();
    }

    public void SaveNotes() => DataSaver.Save("PREFS_NOTES", GetNotes(), false);

    public CoachProfile GetCoachProfile()
    {
        coachProfile ??= DataSaver.Load<CoachProfile>("PREFS_COACH_PROFILE", true);
        if (coachProfile == null)
        {
            // A new profile is stored at once, so that later loads give back the one Init prepared
            // instead of making another.
            coachProfile = new CoachProfile();
            coachProfile.Init();
            SaveCoachProfile();
        }

        return coachProfile;
    }

    public void SaveCoachProfile() => DataSaver.Save("PREFS_COACH_PROFILE", coachProfile, true);

    public TeamData GetTeamData() => teamData ??= JsonConverter.FromResFile<TeamData>("Data/teams");

    public List<string> GetListLastNames() => listLastNames ??= JsonConverter.FromResFile<List<string>>("Data/lastnames");

    /// <summary>
    /// Turns a missing record into an empty list, so callers can append or loop without a null
    /// check.
    /// </summary>
    private List<T> LoadList<T>(string key) => DataSaver.Load<List<T>>(key, true) ?? [];
}
