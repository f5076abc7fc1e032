using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Characters;

/// <summary>A gift of the player's house, bought with dynasty points.</summary>
public class VeyrandDynastySkill : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string Name;

    public DynastySkillType Type;
    public DynastySkillSubtype Subtype;
    public Sprite Icon;

    [MustBeSet]
    public int BonusValue;

    [MustBeSet]
    public string Description;

    public List<Translation> ListNameTranslations = [];
    public List<Translation> ListDescriptionTranslations = [];

    public enum DynastySkillType
    {
        Economy = 0,
        Diplomacy = 1,
        Intrigue = 2,
        War = 3,
        Learning = 4,
    }

    public enum DynastySkillSubtype
    {
        WarAttribute = 0,
        WarDuel = 1,
        WarParticipatingBonus = 2,
        IntrigueAttribute = 3,
        IntriguePlotPower = 4,
        IntrigueReveal = 5,
        DiplomacyAttribute = 6,

        // No rule reads it and no record has it; a stored game may still hold it.
        DiplomacyCasusBellis = 7,
        DiplomacyOpinion = 8,
        LearningAttribute = 9,
        LearningTemple = 10,
        LearningTechSpeed = 11,
        EconomyAttribute = 12,
        EconomyGatheringDukes = 13,
        EconomyBuildingCost = 14,
        LearningSacredCur = 15,
        WarArmyTrainingPerks = 16,
        WarTournamentKnight = 17,
        DiplomacyHaveChild = 18,
        EconomyGifts = 19,
        IntrigueGuildAssassins = 20,
    }

    public string GetName() => Translation.GetTranslationFromListOrDefault(Name, ListNameTranslations);

    public string GetDescription() => StringExtensions.FromHtmlComplete(
        Translation.GetTranslationFromListOrDefault(Description, ListDescriptionTranslations)
            .Replace("BONUS", BonusValue.ToString(System.Globalization.CultureInfo.InvariantCulture)));

    public string GetTranslatableKey() => Id;

    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new VeyrandTranslationEntityList("Name", Name, ListNameTranslations),
        new VeyrandTranslationEntityList("Description", Description, ListDescriptionTranslations),
    ];
}
