using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>Something the forge keeps in stock.</summary>
public class VeyrandForgeResourceMetadata : VeyrandGenericMetadataEntity
{
    public Sprite Icon;
    public ForgeResourceType Type;

    public enum ForgeResourceType
    {
        Wood = 0,
        Coal = 1,
        IronOre = 2,
        WroughtIron = 3,
        IronLingot = 4,
        Skin = 5,
        Leather = 6,
    }

    /// <summary>How often each type stands in a list, in the order of first appearance.</summary>
    public static Dictionary<ForgeResourceType, int> CountByType(List<ForgeResourceType> list)
    {
        var counts = new Dictionary<ForgeResourceType, int>();
        foreach (var type in list)
        {
            counts[type] = counts.GetValueOrDefault(type) + 1;
        }

        return counts;
    }

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => [new VeyrandTranslationEntityList(NameAndTranslations)];
}
