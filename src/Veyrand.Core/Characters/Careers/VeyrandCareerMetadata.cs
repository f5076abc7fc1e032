/*
 * Describes one career of the catalogue with its price, pictures, texts and settings, which
 * VeyrandCareerEngine reads to list careers, charge the player, generate an assistant and scale
 * gold rewards.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <summary>A career that the player's character can take up.</summary>
public class VeyrandCareerMetadata : VeyrandGenericMetadataEntity
{
    public bool IsEnabled = true;
    public VeyrandNpc.CareerType Type;
    public Sprite Icon;
    public Sprite BackgroundImage;
    public string RemoteBackgroundImageUrl;
    public LongTextAndTranslation DescriptionAndTranslations;
    public int StartingPrice;
    public bool IsOnlyForMen;
    public bool IsOnlyForWomen;
    public bool ShouldGenerateAnAssistant;
    public bool IsUsingGoldFactor;
    /// <summary>
    /// The default of 1 leaves rewards unchanged.
    /// </summary>
    public float GoldFactor = 1f;

    public string GetDescription() => StringExtensions.FromHtmlComplete(DescriptionAndTranslations.GetText());

    /// <summary>
    /// Another translatable text would have to be added to this list to be handed out with the name
    /// and description.
    /// </summary>
    public override List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
        [new VeyrandTranslationEntityList(NameAndTranslations), new VeyrandTranslationEntityList(DescriptionAndTranslations)];
}
