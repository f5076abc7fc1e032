using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>The shoes on sale, their prices and what their upgrades ask for.</summary>
public class MyPlayerItems
{
    [MustBeSet]
    public float ShoeCurrencyAgeFactorPerGame;

    [OneForEach(typeof(MyPlayerItem.ItemRarity))]
    public int[] ShoeCurrencyItemPrices = [];

    public int[] CustomShoePricePerBonusPoints = [];
    public int UpgradeShoeCurrencyPricePerLevel;
    public int UpgradeGamesRequiredPerLevel;
    public int UpgradePointsRequiredPerLevel;
    public int UpgradeReboundsRequiredPerLevel;

    [MustBeSet]
    public List<MyPlayerItem> ListItems = [];

    public MyPlayerItem GetItemById(string id) => ListItems.Find(item => item.Id == id);

    public int GetShoeCurrencyPrice(MyPlayerItem item) => ShoeCurrencyItemPrices[(int)item.Rarity];

    /// <summary>So many games, points or rebounds: whatever the shoes' quest counts.</summary>
    public int GetQuestTargetForUpgrade(int level) => level * UpgradeGamesRequiredPerLevel;
}
