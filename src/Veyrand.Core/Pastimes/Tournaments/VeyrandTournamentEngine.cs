namespace Veyrand.Core;

/// <summary>Runs the tournaments outside the lists: the pool of knights, their year, equipment and horses.</summary>
public partial class VeyrandTournamentEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_TOURNAMENT = "PREFS_TOURNAMENT";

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

    [OpenBody]
    public void OnDayPassed(int currentDayIndex, int dayOfYear, VeyrandNpc playerNpc)
    {
    }

    public VeyrandTournamentKnight GetPlayerKnight() => listKnights.Find(knight => knight.IsPlayer);

    public VeyrandTournamentKnight GetKnightById(string id) => listKnights.Find(knight => knight.Id == id);

    public bool CanPlayTournament() => GetPlayerKnight()?.CanPlayInTournament == true;

    [OpenBody]
    public List<VeyrandTournamentKnight> GetListKnights() => throw new NotImplementedException();

    [OpenBody]
    public List<VeyrandTournamentKnight> GetListKnightsForCandidacy() => throw new NotImplementedException();

    [OpenBody]
    public string GetKnightCandidacyText(VeyrandTournamentKnight knight) => throw new NotImplementedException();

    [OpenBody]
    public int GetKnightPrice(VeyrandTournamentKnight knight, VeyrandNpc playerNpc) => throw new NotImplementedException();

    [OpenBody]
    public void PlayerHireKnight(VeyrandTournamentKnight knight, VeyrandNpc playerNpc) => throw new NotImplementedException();

    [OpenBody]
    public void PlayerDismissesKnight(VeyrandTournamentKnight knight) => throw new NotImplementedException();

    [OpenBody]
    public void RemoveKnight(VeyrandTournamentKnight knight) => throw new NotImplementedException();

    [OpenBody]
    public VeyrandTournamentKnight GenerateKnightFromNpc(VeyrandNpc npc, bool canBecomePlayer) => throw new NotImplementedException();

    [OpenBody]
    public void CheckTiedNpcIntegrity() => throw new NotImplementedException();

    public List<VeyrandTournamentKnight> GetListKnightsSortedByElo() => listKnights.OrderByDescending(knight => knight.GetElo()).ToList();

    public List<VeyrandTournamentKnight> GetListKnightsHallOfFame() =>
        tournamentsSave.ListRetiredKnights.Where(knight => knight.IsHof).OrderByDescending(knight => knight.StatsCompetitionWon).ToList();

    [OpenBody]
    public List<VeyrandCompetitionMetadata> GetListCompetitionsAvailableForPlayer(VeyrandWorld world) => throw new NotImplementedException();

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
        listKnights = save.listKnights;
        CurrentCompetition = save.CurrentCompetition;
    }
}
