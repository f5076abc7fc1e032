/*
 * Describes one trait as catalogue data: its type, texts and icon. The trait engine finds it by
 * Type, while its translation key is its Id, so an entry must keep its Id for its translations to
 * be matched.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Characters;

/// <summary>A trait that shows in a character, such as greedy or pious.</summary>
public class VeyrandNpcTraitMetadata : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public TextAndTranslation NameAndTranslations;
    public TraitType Type;
    public LongTextAndTranslation DescriptionAndTranslations;
    public Sprite Icon;
    public Rgba IconColor;

    public enum TraitType
    {
        /// <summary>
        /// Also the value of a Type left unset; HasNpcTrait grants it to everyone.
        /// </summary>
        Default = 0,
        Aggressive = 1,
        Traitor = 2,
        Greedy = 3,
        Loyal = 4,
        Pious = 5,
        Romantic = 6,
        Pregnant = 7,
    }

    public string GetName() => NameAndTranslations.GetText();

    public string GetDescription() => DescriptionAndTranslations.GetText();

    public string GetTranslatableKey() => Id;

    /// <summary>
    /// The labels repeat the field names. Both texts must be set, since their members are read
    /// here.
    /// </summary>
    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new VeyrandTranslationEntityList("NameAndTranslations", NameAndTranslations.Text, NameAndTranslations.ListTranslations),
        new VeyrandTranslationEntityList("DescriptionAndTranslations", DescriptionAndTranslations.Text, DescriptionAndTranslations.ListTranslations),
    ];
}
