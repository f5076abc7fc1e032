using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Intrigue;

/// <summary>Every plot of the realm: who conspires against whom, and what comes of it.</summary>
public partial class VeyrandPlotEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const int MASTER_PLOTS_COST = 120;
    public const int BONUS_USE_FAITH_ASK_STOP_PLOT = 20;
    public const string PREFS_PLOTS = "PREFS_PLOTS";
    public const int KILL_FAMILY_RELATIONSHIP_CHANGE = -40;
    public const int PLOT_CREATION_COOLDOWN = 32;
    public const int PLOT_ASSASSINATION_REL_THRESHOLD = -45;

    private static VeyrandPlotEngine instance;

    private List<VeyrandPlot> listPlots = [];
    private VeyrandPlotMetadatas metadatas;

    public static VeyrandPlotEngine Instance => instance ??= new VeyrandPlotEngine();

    public void Init(VeyrandPlotMetadatas plotMetadatas)
    {
        metadatas = plotMetadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame() => listPlots = [];

    public void LoadGameSave() => listPlots = LoadData<List<VeyrandPlot>>(PREFS_PLOTS) ?? [];

    public void SaveGame() => SaveData(PREFS_PLOTS, listPlots);

    public void ImportGameSave(RemoteGameSave gameSave) => listPlots = gameSave.ListPlots ?? [];

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.ListPlots = listPlots;

    /// <summary>Drops whoever is not in the registry any more; a plot that waits for its hour can be older than its plotters' graves.</summary>
    public void ForgetPurged() => listPlots.ForEach(plot => plot.listInvolvedNpcIds.RemoveAll(id => GetNpcById(id) == null));

    public VeyrandPlot GetPlotTargettingNpc(VeyrandNpc npc, VeyrandPlot.PlotType type) =>
        listPlots.Find(plot => plot.TargetNpcId == npc.Id && plot.Type == type);

    public VeyrandPlot GetPlotTargettingNpc(VeyrandNpc npc) => listPlots.Find(plot => plot.TargetNpcId == npc.Id);

    public VeyrandPlot GetPlotStartedByNpc(VeyrandNpc npc) => listPlots.Find(plot => plot.InitiatorNpcId == npc.Id);

    public List<VeyrandPlot> GetPlotsInvolvingNpc(VeyrandNpc npc) => listPlots.FindAll(plot => plot.InvolvesNpc(npc));

    public bool IsNpcInPlot(VeyrandNpc npc) => listPlots.Exists(plot => plot.InvolvesNpc(npc));

    /// <summary>What the player has found out, and every plot in which he is himself: an heir may have joined it when nobody played him.</summary>
    public List<VeyrandPlot> GetListKnownPlots()
    {
        var player = GetPlayerNpc();
        return listPlots.FindAll(plot => plot.IsKnownTo(player));
    }

    public List<VeyrandPlot> GetListAllPlots() => listPlots;

    public void OnNpcImprisoned(VeyrandNpc npc)
    {
        var player = GetPlayerNpc();
        var isKnown = npc == player || VeyrandPrisonEngine.Instance.GetNpcJailor(npc) == player;
        foreach (var plot in listPlots)
        {
            var targetId = plot.TargetNpcId;
            plot.OnNpcImprisoned(npc);
            if (targetId != null && plot.TargetNpcId == null && !isKnown)
            {
                TellOfEnd(plot, GetNpcById(targetId), player);
            }
        }
    }

    /// <summary>Plots between two characters end when they go to war; the player's own plots go on.</summary>
    public void RemovePlotInvolvingNpcs(VeyrandNpc originAttackerNpc, VeyrandNpc targetNpc)
    {
        foreach (var plot in listPlots)
        {
            if ((!originAttackerNpc.IsPlayer && plot.InitiatorNpcId == originAttackerNpc.Id && plot.TargetNpcId == targetNpc.Id)
                || (!targetNpc.IsPlayer && plot.InitiatorNpcId == targetNpc.Id && plot.TargetNpcId == originAttackerNpc.Id))
            {
                plot.CancelPlot();
            }
        }
    }
}
