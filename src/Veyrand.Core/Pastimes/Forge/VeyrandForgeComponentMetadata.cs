/*
 * Describes one forgeable component: its cost, its difficulty and the results it can roll.
 * VeyrandForgeEngine charges energy and resources from it when a craft starts, then compares dice
 * with the difficulty and the two probabilities at its step. RequiredForgingLevel filters the
 * components on offer.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>A component that can be forged for a piece.</summary>
public class VeyrandForgeComponentMetadata : VeyrandGenericMetadataEntity
{
    public ForgeComponentType ComponentType;
    public TextAndTranslation CraftItemNameSuffixAndTranslations;
    public int Difficulty = 10;
    [Percent]
    public int CriticalFailureProbability;
    [Percent]
    public int HighQualityProbability;
    public int RequiredForgingLevel;
    public int RequiredEnergy = 5;
    /// <summary>
    /// A type needed twice stands twice, since the number of entries is the amount.
    /// </summary>
    public List<VeyrandForgeResourceMetadata.ForgeResourceType> ListRequiredResources = [];

    public enum ForgeComponentType
    {
        SwordPiece1 = 0,
        SwordPiece2 = 1,
        SwordPiece3 = 2,
    }

    public int GetRequiredResourceCount(VeyrandForgeResourceMetadata.ForgeResourceType type) => ListRequiredResources.Count(required => required == type);

    public Dictionary<VeyrandForgeResourceMetadata.ForgeResourceType, int> GetMapResourcesAndCount() =>
        VeyrandForgeResourceMetadata.CountByType(ListRequiredResources);

    /// <summary>
    /// Derived from Difficulty with inclusive upper bounds: 13 gives 1, 14 gives 2, and 20 or more
    /// gives 4.
    /// </summary>
    public int GetRarity() => Difficulty switch
    {
        <= 10 => 0,
        <= 13 => 1,
        <= 16 => 2,
        <= 19 => 3,
        _ => 4,
    };

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => [new VeyrandTranslationEntityList(NameAndTranslations)];
}
