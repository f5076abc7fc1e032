using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>Faith: religions grow and fade in the provinces, kings spread theirs, great leaders speak to the player.</summary>
public partial class VeyrandReligionEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public enum ReligionDecisionType
    {
        SPREAD = 0,
        SPREAD_FOCUS = 1,
        FOREIGN = 2,
        FOREIGN_FOCUS = 3,
    }

    public const string PREFS_RELIGION = "PREFS_RELIGION";

    private static VeyrandReligionEngine instance;

    public static VeyrandReligionEngine Instance => instance ??= new VeyrandReligionEngine();

    private VeyrandReligionWorldData religionData = new();

    public VeyrandReligionMetadatas ReligionMetadatas { get; set; }

    public void Init(VeyrandReligionMetadatas religionMetadatas)
    {
        ReligionMetadatas = religionMetadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame() => religionData = new VeyrandReligionWorldData();

    public void LoadGameSave() => religionData = LoadData<VeyrandReligionWorldData>(PREFS_RELIGION) ?? new VeyrandReligionWorldData();

    public void SaveGame() => SaveData(PREFS_RELIGION, religionData);

    public void ImportGameSave(RemoteGameSave gameSave) => religionData = gameSave?.ReligionData ?? new VeyrandReligionWorldData();

    public VeyrandReligionWorldData ExportReligionData() => religionData;

    public VeyrandReligionProvince GetReligionDataForProvince(string provinceId) => religionData.GetReligionDataForProvince(provinceId);

    public VeyrandReligionProvince GetReligionDataForProvince(string provinceId, bool canCreate, VeyrandReligionMetadata religionMetadata)
    {
        var data = religionData.GetReligionDataForProvince(provinceId);
        if (data == null && canCreate && religionMetadata != null)
        {
            data = new VeyrandReligionProvince(provinceId, religionMetadata);
            religionData.ListReligionProvinceData.Add(data);
        }

        return data;
    }

    public List<VeyrandKingHistory> GetListSaints(string religionId) =>
        [.. religionData.GetListSaints().Where(saint => saint.ReligionId == religionId)];

    public void MakeNpcSaint(VeyrandNpc saintNpc)
    {
        saintNpc.CauseDeath(VeyrandNpc.HealthDecreaseCause.Assassination);
        religionData.AddSaintNpc(saintNpc);
    }
}
