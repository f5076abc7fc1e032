using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Pastimes;

/// <summary>A weapon or tool for the hunt, better in some regions than in others.</summary>
public class VeyrandHuntItem : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public TextAndTranslation NameAndTranslations;
    public ItemRarity Rarity;
    public Sprite Icon;
    public int BonusWesternEurope;
    public int BonusCentralEurope;
    public int BonusBirds;
    public int BonusMiddleEast;
    public int BonusAfrica;

    public enum ItemRarity
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
        Lumenor = 4,
    }

    public int GetBonusForRegion(VeyrandHuntAnimal.HuntRegion region) => region switch
    {
        VeyrandHuntAnimal.HuntRegion.WesternEurope => BonusWesternEurope,
        VeyrandHuntAnimal.HuntRegion.EasternEurope => BonusCentralEurope,
        VeyrandHuntAnimal.HuntRegion.Birds => BonusBirds,
        VeyrandHuntAnimal.HuntRegion.MiddleEast => BonusMiddleEast,
        _ => BonusAfrica,
    };

    public string GetDescription(IStringProvider stringProvider)
    {
        var regions = stringProvider.GetStringArray("hunt_regions");
        return string.Join(", ", Enum.GetValues<VeyrandHuntAnimal.HuntRegion>()
            .Where(region => GetBonusForRegion(region) > 0)
            .Select(region => stringProvider.GetString("hunt_items_bonus_formatter", GetBonusForRegion(region), regions[(int)region])));
    }

    public string GetName() => NameAndTranslations.GetText();

    public virtual string GetTranslatableKey() => Id;

    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() => [new VeyrandTranslationEntityList(NameAndTranslations)];
}
