/*
 * Describes another portrait for a legend, with its own unlock price and, if wanted, its own
 * attributes.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>Another look of a legend.</summary>
public class VeyrandLegendMetadataSkin : VeyrandGenericMetadataEntity
{
    public Sprite HeroImage;
    public string PortraitPath;
    public int UnlockPrice = 250;
    /// <summary>
    /// When true, all five attributes below replace the legend's, so one left at 0 gives the
    /// character 0.
    /// </summary>
    public bool HasCustomAttributes;
    public int AttributeEconomy;
    public int AttributeDiplomacy;
    public int AttributeIntrigue;
    public int AttributeWar;
    public int AttributeLearning;

    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => [new VeyrandTranslationEntityList(NameAndTranslations)];
}
