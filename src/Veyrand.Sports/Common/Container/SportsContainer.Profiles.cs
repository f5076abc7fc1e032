/*
 * Loads, caches and stores the user's own records through members added to DataContainer. The
 * player, farm team, coach profile and epic tiers belong to the current slot and are cached in
 * Cache; the global profile and the notes are stored without a game id and are shared by the
 * slots. A getter loads on first use, and most saves write what the getter returns, so a new
 * object has to be in the cache before it is saved. The plain setters and the import methods
 * change memory only.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Football;

namespace Veyrand.Sports.Common;

/// <summary>The stored records of the user: his profiles, his farm team and his notes.</summary>
public static partial class SportsContainer
{
    public const string PREFS_PLAYER = "PREFS_PLAYER";
    public const string PREFS_MINOR_TEAM = "PREFS_MINOR_TEAM";
    public const string PREFS_COACH_PROFILE = "PREFS_COACH_PROFILE";
    public const string PREFS_EPIC_TIERS = "PREFS_EPIC_TIERS";
    public const string PREFS_NOTES = "PREFS_NOTES";

    // The kingdom game's profile lives under the account's own key; with one key for both, each would destroy the other.
    public const string PREFS_LEGACY_PLAYER_GLOBAL = "PREFS_LEGACY_PLAYER_GLOBAL";

    extension(DataContainer container)
    {
        public PlayerProfile Player
        {
            get => container.GetPlayer();
            set => container.Cache.Player = value;
        }

        public LegacyGlobalPlayerProfile DeprecatedGlobalPlayerProfile
        {
            get => container.LegacyGetGlobalPlayerProfile();
            set => SportsMemory.Of(container).GlobalProfile = value;
        }

        // Null when nothing is stored. A null is not remembered, so the next call asks the store
        // again.
        public PlayerProfile GetPlayer() => container.Cache.Player ??= container.LoadFromSlot<PlayerProfile>(PREFS_PLAYER);

        public void SavePlayer() => container.SaveToSlot(PREFS_PLAYER, container.GetPlayer());

        public void SavePlayer(PlayerProfile player)
        {
            // Must come before the save, which reads the player back through GetPlayer. A null
            // here would make it reload the stored player and write that one again.
            container.Player = player;
            container.SavePlayer();
        }

        public Task SavePlayerAsync() => container.DataSaver.SaveAsync(PREFS_PLAYER, container.GetPlayer(), useGameId: true);

        public string getPlayerTeamId() => container.GetPlayer()?.TeamId;

        // Writes nothing to the slot. A null farm team is loaded or created on the next
        // GetMinorTeam.
        public void LoadGameSave(PlayerProfile player, MinorTeam minorTeam)
        {
            container.Player = player;
            container.Cache.minorTeam = minorTeam;
        }

        // Both counts must be exactly 1; a missing list or player compares as null and gives
        // false.
        public bool IsPlayerPlayingFirstSeasonEver() => container.GetListGameSaves()?.Count == 1 && container.GetPlayer()?.SeasonsCount == 1;

        /// <summary>The coach's farm team, made when there is none yet; null when it is of another class.</summary>
        public T GetMinorTeam<T>()
            where T : MinorTeam => (container.Cache.minorTeam ?? container.LoadOrCreateMinorTeam()) as T;

        public void SetMinorTeam(MinorTeam team)
        {
            // Cached first, because SaveMinorTeam fetches the team through GetMinorTeam and would
            // otherwise write the previous one.
            container.Cache.minorTeam = team;
            container.SaveMinorTeam();
        }

        // Asks for the base class, so the cast inside GetMinorTeam fits every sport's farm team
        // and cannot turn it into null.
        public void SaveMinorTeam() => container.SaveToSlot(PREFS_MINOR_TEAM, container.GetMinorTeam<MinorTeam>());

        public Task SaveMinorTeamAsync() => container.DataSaver.SaveAsync(PREFS_MINOR_TEAM, container.GetMinorTeam<MinorTeam>(), useGameId: true);

        public CoachProfile GetCoachProfile()
        {
            if ((container.Cache.coachProfile ??= container.LoadFromSlot<CoachProfile>(PREFS_COACH_PROFILE)) == null)
            {
                // The new profile is cached before it is saved because SaveCoachProfile calls this
                // getter again; with an empty cache and an empty slot the two would call each
                // other without end.
                container.Cache.coachProfile = new CoachProfile();
                container.Cache.coachProfile.Init();
                container.SaveCoachProfile();
            }

            return container.Cache.coachProfile;
        }

        public void SaveCoachProfile() => container.SaveToSlot(PREFS_COACH_PROFILE, container.GetCoachProfile());

        // A new progression is cached but not stored until SaveEpicTiersProgression is called.
        public EpicTiersProgression GetEpicTiersProgression() =>
            container.Cache.epicTiersProgression ??= container.LoadFromSlot<EpicTiersProgression>(PREFS_EPIC_TIERS) ?? new EpicTiersProgression();

        public void SaveEpicTiersProgression() => container.SaveToSlot(PREFS_EPIC_TIERS, container.GetEpicTiersProgression());

        public void ImportEpicTiersProgression(EpicTiersProgression progression) => container.Cache.epicTiersProgression = progression;

        public LegacyGlobalPlayerProfile LegacyGetGlobalPlayerProfile() => SportsMemory.Of(container).GlobalProfile ??=
            container.DataSaver.Load<LegacyGlobalPlayerProfile>(PREFS_LEGACY_PLAYER_GLOBAL, useGameId: false) ?? new LegacyGlobalPlayerProfile();

        // Unlike the other saves this one does not load first: with no profile in memory, nothing
        // is written.
        public void LegacySaveGlobalPlayerProfile()
        {
            if (SportsMemory.Of(container).GlobalProfile is { } profile)
            {
                container.DataSaver.Save(PREFS_LEGACY_PLAYER_GLOBAL, profile, useGameId: false);
            }
        }

        public void LegacySaveGlobalPlayerProfile(LegacyGlobalPlayerProfile profile)
        {
            container.DeprecatedGlobalPlayerProfile = profile;
            container.LegacySaveGlobalPlayerProfile();
        }

        // Returns the cached list itself, which is how AddNewNote and RemoveNote change it before
        // SaveNotes writes it. A missing record becomes an empty list.
        public List<PlayerNote> GetNotes() =>
            SportsMemory.Of(container).listNotes ??= container.DataSaver.Load<List<PlayerNote>>(PREFS_NOTES, useGameId: false) ?? [];

        public void AddNewNote(PlayerNote note)
        {
            container.GetNotes().Add(note);
            container.SaveNotes();
        }

        public void RemoveNote(PlayerNote note)
        {
            // Takes out the first equal note only; the list is saved even when there was none.
            container.GetNotes().Remove(note);
            container.SaveNotes();
        }

        public void SaveNotes() => container.DataSaver.Save(PREFS_NOTES, container.GetNotes(), useGameId: false);

        private MinorTeam LoadOrCreateMinorTeam()
        {
            var (teams, lastNames) = (container.GetTeamData(), container.GetListLastNames());

            // In the club's own city, so under another name.
            var names = teams.listTeamNames.FindAll(entry => entry.name != container.TemporaryTeam?.name);
            // The switch binds tighter than ??, so it runs only when the slot holds no team. Any
            // type other than basketball or football gets a baseball team.
            var team = container.LoadFromSlot<MinorTeam>(PREFS_MINOR_TEAM) ?? container.Type switch
            {
                DataContainer.GameType.Basketball => MinorTeam.CreateNewMinorTeam<BasketballMinorTeam>(names, teams.listCities, lastNames),
                DataContainer.GameType.Football => MinorTeam.CreateNewMinorTeam<FootballMinorTeam>(names, teams.listCities, lastNames),
                _ => (MinorTeam)MinorTeam.CreateNewMinorTeam<BaseballMinorTeam>(names, teams.listCities, lastNames),
            };
            // Runs for loaded teams too, so a stored team that lacks these parts is completed. The
            // result is cached here but not saved.
            MinorTeam.GenerateAiTeamsIfNeeded(team, teams.listTeamNames, teams.listCities, lastNames);
            team.GenerateListTitlesIfNeeded();
            return container.Cache.minorTeam = team;
        }
    }
}
