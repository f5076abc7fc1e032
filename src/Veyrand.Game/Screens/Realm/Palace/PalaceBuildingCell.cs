using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A building of the palace: for sale, under scaffolding, or in use.</summary>
public sealed class PalaceBuildingCell : OrvantaComponent
{
    public Button CellButton;
    public WorkCard Card;

    public void SetBuildingMetadata(VeyrandPalaceBuildingMetadata metadata)
    {
        SetIsBuilt(metadata);
        Card.ShowPrice(metadata.PriceOfBuilding, GetString("palace_buildings_time", metadata.DaysToBuild));
    }

    public void SetConstructionInProgress(VeyrandPalaceBuildingMetadata metadata, VeyrandPalaceData palaceData)
    {
        SetIsBuilt(metadata);
        Card.SetDescription("");
        Card.ShowProgress(palaceData.ConstructionProgress, 100f, GetString("palace_buildings_time_remaining", palaceData.DaysBeforeEndOfConstruction));
    }

    public void SetIsBuilt(VeyrandPalaceBuildingMetadata metadata) => Card.SetWork(
        metadata.IconSprite, metadata.GetName(), metadata.GetDescription(), GetString("palace_building_effects", metadata.GetEffectsDescription(this)));
}
