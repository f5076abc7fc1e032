/*
 * Describes a tactic as data: its type, its numbers and its translatable texts, with the numbers
 * put into the description only when it is read.
 */
using System.Globalization;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.War;

/// <summary>A way of fighting a battle that a general may choose.</summary>
public class VeyrandWarTacticMetadata : IVeyrandTranslatable
{
    /// <summary>What a tactic changes in a battle.</summary>
    public enum WarTacticType
    {
        Regular = 0,
        OffensePlus = 1,
        DefensePlus = 2,
        Cancel = 3,
        IncreaseWarRating = 4,
        DecreaseWarRating = 5,
        IncreaseMorale = 6,
        RandomChance = 7,
        CancelAndDominate = 8,
    }

    /// <summary>
    /// A new tactic gets a generated id until one is assigned. The id is also the translation key,
    /// so changing it changes the key.
    /// </summary>
    public string Id = RandomExtension.GenerateShortId();
    public TextAndTranslation NameAndTranslations = new();
    public WarTacticType Type;
    public TextAndTranslation DescriptionAndTranslations = new();
    public int BonusValue;
    [Percent]
    public int Probability;
    public int MinRequiredWarRating = 2;

    public bool IsCancelling => Type is WarTacticType.Cancel or WarTacticType.CancelAndDominate;

    /// <summary>
    /// The marks must stand in the text exactly as written here, capitals included. With a
    /// BonusValue of 10, "{BONUS}%" becomes "10%"; a text without marks stays as it is.
    /// </summary>
    public string GetDescription() => DescriptionAndTranslations.GetText()
        .Replace("{BONUS}", BonusValue.ToString(CultureInfo.InvariantCulture))
        .Replace("{PROBABILITY}", Probability.ToString(CultureInfo.InvariantCulture));

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new("NameAndTranslations", NameAndTranslations.Text, NameAndTranslations.ListTranslations),
        new("DescriptionAndTranslations", DescriptionAndTranslations.Text, DescriptionAndTranslations.ListTranslations),
    ];
}
