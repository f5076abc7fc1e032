using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>What a palace costs, earns and can hold.</summary>
[Catalogue("palace")]
public class VeyrandPalaceMetadatas : IVeyrandTranslatableContainer
{
    [MustBeSet]
    public int PalaceEntryPrice;

    [MustBeSet]
    public int BaseAnnualIncome;

    public float TaxToPullOutGold;

    [MustBeSet]
    public List<VeyrandPalaceBuildingMetadata> ListBuildings = [];

    public VeyrandPalaceBuildingMetadata GetBuildingMetadataById(string id) => ListBuildings.Find(building => building.Id == id);

    public string GetTranslatableContainerKey() => "VeyrandPalaceMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListBuildings", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListBuildings))];
}
