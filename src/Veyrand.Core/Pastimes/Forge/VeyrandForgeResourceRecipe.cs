/*
 * Defines a refining step in which each list entry stands for one unit, so that two IronOre
 * entries in ListInputs cost 2 and GetInputResourcesMap returns them as one key with the count 2.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>How resources are refined into others.</summary>
public class VeyrandForgeResourceRecipe
{
    public string Id = RandomExtension.GenerateShortId();
    public string DebugName;
    public List<VeyrandForgeResourceMetadata.ForgeResourceType> ListInputs = [];
    public List<VeyrandForgeResourceMetadata.ForgeResourceType> ListOutputs = [];
    public int EnergyRequired;

    public Dictionary<VeyrandForgeResourceMetadata.ForgeResourceType, int> GetInputResourcesMap() => VeyrandForgeResourceMetadata.CountByType(ListInputs);

    public Dictionary<VeyrandForgeResourceMetadata.ForgeResourceType, int> GetOutputResourcesMap() => VeyrandForgeResourceMetadata.CountByType(ListOutputs);
}
