using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Pastimes;

/// <summary>A weapon or an armour for tournament knights.</summary>
public class VeyrandTournamentItemMetadata : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public TextAndTranslation NameAndTranslations;
    public TextAndTranslation DescriptionAndTranslations;
    public Sprite Icon;
    public bool IsArmor;
    public VeyrandCompetitionMetadata.CompetitionTypes WeaponType;
    public ItemRarity Rarity;
    public ItemAspect Aspect;
    public int AttackBonus;
    public int DefenseBonus;
    public int HealthBonus;
    public int CriticalBonus;

    public enum ItemRarity
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
        Lumenor = 4,
    }

    public enum ItemAspect
    {
        None = 0,
        Wolf = 1,
        Eagle = 2,
        Lion = 3,
        Dragon = 4,
    }

    public string GetName() => NameAndTranslations.GetText();

    public string GetDescription() => DescriptionAndTranslations.GetText();

    public virtual string GetTranslatableKey() => Id;

    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new("NameAndTranslations", NameAndTranslations.Text, NameAndTranslations.ListTranslations),
        new("DescriptionAndTranslations", DescriptionAndTranslations.Text, DescriptionAndTranslations.ListTranslations),
    ];
}
