using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>The player's palace: its treasury, level and buildings.</summary>
[Stored]
public class VeyrandPalaceData
{
    public const int MAX_GOLD = 5000;
    private const int MAX_LEVEL = 4;

    public string PalaceName;

    public int Level { get; set; }

    public int PalaceGold { get; set; }

    public List<VeyrandPalaceBuildingData> ListBuiltBuildings;
    public bool HasPaidForPalace;
    public VeyrandPalaceBuildingData CurrentConstructionBuilding;

    public int DaysBeforeEndOfConstruction { get; set; }

    public int TotalDaysOfConstruction { get; set; }

    public VeyrandPalaceData()
    {
        PalaceName = "";
        ListBuiltBuildings = [];
    }

    public bool IsBuildingInConstruction => CurrentConstructionBuilding != null;

    public bool IsConstructionOver => DaysBeforeEndOfConstruction < 1;

    public float ConstructionProgress =>
        TotalDaysOfConstruction == 0 ? 0f : (TotalDaysOfConstruction - DaysBeforeEndOfConstruction) * 100 / (float)TotalDaysOfConstruction;

    public bool HasBuilt(string buildingId) => ListBuiltBuildings.Exists(building => building.MetadataId == buildingId);

    public void StartConstruction(VeyrandPalaceBuildingMetadata metadata)
    {
        DaysBeforeEndOfConstruction = metadata.DaysToBuild;
        TotalDaysOfConstruction = metadata.DaysToBuild;
        CurrentConstructionBuilding = new VeyrandPalaceBuildingData(metadata);
    }

    public void AdvanceConstruction(int days)
    {
        if (DaysBeforeEndOfConstruction > 0)
        {
            DaysBeforeEndOfConstruction = Math.Max(0, DaysBeforeEndOfConstruction - days);
        }
    }

    public void FinishConstruction(VeyrandPalaceBuildingMetadata metadata)
    {
        if (CurrentConstructionBuilding == null)
        {
            return;
        }

        if (Level < MAX_LEVEL && metadata != null && metadata.RaisesPalaceLevel())
        {
            Level++;
        }

        ListBuiltBuildings.Add(CurrentConstructionBuilding);
        CurrentConstructionBuilding = null;
    }

    public void ChangeGold(int gold) => PalaceGold = Math.Min(PalaceGold + gold, MAX_GOLD);
}
