using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>Runs the tournaments outside the lists: the pool of knights, their year, equipment and horses.</summary>
public partial class VeyrandTournamentEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_TOURNAMENT = "PREFS_TOURNAMENT";

    private const int LeapYears = 4;

    private static VeyrandTournamentEngine instance;

    public static VeyrandTournamentEngine Instance => instance ??= new VeyrandTournamentEngine();

    public VeyrandTournamentsMetadatas TournamentsMetadatas { get; set; }

    public VeyrandTournamentsSave tournamentsSave;

    public VeyrandCompetition CurrentCompetition { get; set; }

    private List<VeyrandTournamentKnight> listKnights;

    public VeyrandTournamentEngine() => AdoptSave(new VeyrandTournamentsSave());

    public void Init(VeyrandTournamentsMetadatas metadatas)
    {
        TournamentsMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public VeyrandTournamentKnight GetPlayerKnight() => listKnights.Find(knight => knight.IsPlayer);

    public VeyrandTournamentKnight GetKnightById(string id) => listKnights.Find(knight => knight.Id == id);

    public bool CanPlayTournament() => GetPlayerKnight()?.CanPlayInTournament == true;

    public List<VeyrandTournamentKnight> GetListKnightsSortedByElo() => listKnights.OrderByDescending(knight => knight.GetElo()).ToList();

    public List<VeyrandTournamentKnight> GetListKnightsHallOfFame() =>
        tournamentsSave.ListRetiredKnights.Where(knight => knight.IsHof).OrderByDescending(knight => knight.StatsCompetitionWon).ToList();

    /// <summary>The year's competitions for the player's knight. Every fourth year belongs to the great ones, open to all.</summary>
    public List<VeyrandCompetitionMetadata> GetListCompetitionsAvailableForPlayer(VeyrandWorld world)
    {
        var year = world.GetCurrentYear();
        if (year % LeapYears == 0)
        {
            return TournamentsMetadatas.ListCompetitionMetadatas.FindAll(competition => competition.IsOnlyForSpecificYears);
        }

        var level = GetPlayerKnight().Level;
        return TournamentsMetadatas.ListCompetitionMetadatas.FindAll(competition => competition.MinLevelRequired <= level
            && (!competition.IsOnlyForSpecificYears || (competition.SpecificYearsModulo > 0 && year % competition.SpecificYearsModulo == 0)));
    }

    public void RestartGame() => AdoptSave(new VeyrandTournamentsSave());

    public void LoadGameSave() => AdoptSave(LoadData<VeyrandTournamentsSave>(PREFS_TOURNAMENT) ?? new VeyrandTournamentsSave());

    public void SaveGame() => SaveData(PREFS_TOURNAMENT, tournamentsSave);

    public void ImportGameSave(RemoteGameSave gameSave)
    {
        if (gameSave.TournamentSave != null)
        {
            AdoptSave(gameSave.TournamentSave);
        }
    }

    /// <summary>The aggregate takes the tournaments itself when it is built.</summary>
    public VeyrandTournamentsSave ExportTournamentData() => tournamentsSave;

    private void AdoptSave(VeyrandTournamentsSave save)
    {
        tournamentsSave = save;
        listKnights = save.listKnights ??= [];
        CurrentCompetition = save.CurrentCompetition;
    }
}
