/*
 * Describes one gift as plain catalogue data: its texts, quality, price and opinion modifiers, and
 * the conditions under which a shop may offer it. The class decides nothing itself;
 * VeyrandGiftMetadatas reads the guild level, culture and religion fields when it filters the
 * gifts.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Pastimes;

/// <summary>A gift that the guild sells.</summary>
public class VeyrandGiftMetadata : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public TextAndTranslation NameAndTranslations;
    public LongTextAndTranslation DescriptionAndTranslations;
    public Sprite Icon;
    public VeyrandGiftData.GiftQuality Quality;
    public Rgba IconColor = Rgba.White;
    public int PriceModifier;
    public int OpinionModifier;
    public int AggressivenessSynergyFactor = 50;
    public int GreedynessSynergyFactor = 50;
    public int MinGuildHallLevel = 1;
    /// <summary>
    /// RequiredCulture counts only while this flag is true; otherwise its value is ignored and the
    /// gift suits a kingdom of any culture. The religion pair below works in the same way.
    /// </summary>
    public bool IsRequiringSpecificCulture;
    public VeyrandNpc.Culture RequiredCulture;
    public bool IsRequiringSpecificReligion;
    public VeyrandReligionMetadata.ReligionType RequiredReligion;

    public override string ToString() => $"{NameAndTranslations} ({Quality})";

    public virtual string GetTranslatableKey() => Id;

    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new("NameAndTranslations", NameAndTranslations.Text, NameAndTranslations.ListTranslations),
        new("DescriptionAndTranslations", DescriptionAndTranslations.Text, DescriptionAndTranslations.ListTranslations),
    ];
}
