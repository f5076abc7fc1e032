using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Careers;

/// <summary>A pair of shoes, from the catalogue or of the athlete's own design.</summary>
public class MyPlayerItem
{
    public string Id = RandomExtension.GenerateShortId();

    [MustBeSet]
    public string Name;

    public int TemplateId;
    public ItemType Type;
    public ItemRarity Rarity;
    public ItemCollection Collection;
    public string Description;
    public int ShootingBonus;
    public int Shooting3Bonus;
    public int ReboundsBonus;
    public int PassingBonus;
    public int DefenseBonus;
    public int FansBonus;
    public Rgba BaseColor = Rgba.White;
    public Rgba PrimaryColor = Rgba.White;
    public Rgba AccentColor = Rgba.White;
    public Rgba BaseBottomColor = Rgba.White;
    public Sprite Logo;
    public bool UseCustomColors;
    public string CustomColor1;
    public string CustomColor2;
    public string CustomColor3;
    public string CustomColor4;
    public string CustomColor5;
    public string CustomColor6;
    public int OverridePrice;
    public ItemUpgradeQuestType UpgradeQuestType;

    public enum ItemType
    {
        Shoes = 0,
    }

    public enum ItemRarity
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
        Lumenor = 4,
    }

    public enum ItemCollection
    {
        CoolMax = 0,
        Excelsior = 1,
        CityCorner = 2,
        Morvek = 3,
        KezzSwag = 4,
        DarkTyrant = 5,
        StudioZero = 6,
        Icarus = 7,
    }

    public enum ItemUpgradeQuestType
    {
        Games = 0,
        Points = 1,
        Rebounds = 2,
    }

    /// <summary>The price in franchise points.</summary>
    public int GetPrice(bool hasDeal) => Discount(hasDeal, Rarity switch
    {
        ItemRarity.Uncommon => 35_000,
        ItemRarity.Rare => 100_000,
        ItemRarity.Epic => 250_000,
        ItemRarity.Lumenor => 450_000,
        _ => 10_000,
    });

    public int GetShoeCurrencyPrice(bool hasDeal) => Discount(hasDeal, MyPlayerEngine.GetInstance().MyPlayerMetadata.MyPlayerItems.GetShoeCurrencyPrice(this));

    public int GetShootingWithUpgradeData(MyPlayerItemUpgradeData upgradeData) => ShootingBonus + (upgradeData?.ShootingBonus ?? 0);

    public int GetShooting3WithUpgradeData(MyPlayerItemUpgradeData upgradeData) => Shooting3Bonus + (upgradeData?.Shooting3Bonus ?? 0);

    public int GetReboundsWithUpgradeData(MyPlayerItemUpgradeData upgradeData) => ReboundsBonus + (upgradeData?.ReboundsBonus ?? 0);

    public int GetPassingWithUpgradeData(MyPlayerItemUpgradeData upgradeData) => PassingBonus + (upgradeData?.PassingBonus ?? 0);

    public int GetDefenseWithUpgradeData(MyPlayerItemUpgradeData upgradeData) => DefenseBonus + (upgradeData?.DefenseBonus ?? 0);

    public string GetEffectsLabel(IStringProvider provider, MyPlayerItemUpgradeData upgradeData)
    {
        (int Bonus, string Key)[] effects =
        [
            (GetShootingWithUpgradeData(upgradeData), "draft_shooting"),
            (GetShooting3WithUpgradeData(upgradeData), "draft_3shooting"),
            (GetReboundsWithUpgradeData(upgradeData), "draft_rebounds"),
            (GetPassingWithUpgradeData(upgradeData), "draft_passing"),
            (GetDefenseWithUpgradeData(upgradeData), "draft_defense"),
        ];
        return string.Join(", ", effects.Where(effect => effect.Bonus > 0).Select(effect => "+{0} {1}".Format(effect.Bonus, provider.GetString(effect.Key))));
    }

    public string[] GetCustomColors() => [CustomColor1, CustomColor2, CustomColor3, CustomColor4, CustomColor5, CustomColor6];

    public bool IsUpgradable() => Rarity >= ItemRarity.Rare;

    private static int Discount(bool hasDeal, int price) => hasDeal ? (int)(price * 0.8f) : price;
}
