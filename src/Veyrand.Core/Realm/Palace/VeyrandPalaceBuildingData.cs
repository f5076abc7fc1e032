using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>A building of the player's palace.</summary>
public class VeyrandPalaceBuildingData
{
    public string Id { get; set; }

    public string MetadataId { get; set; }

    public VeyrandPalaceBuildingData()
    {
        Id = RandomExtension.GenerateShortId();
    }

    public VeyrandPalaceBuildingData(VeyrandPalaceBuildingMetadata metadata)
        : this()
    {
        MetadataId = metadata.Id;
    }
}
