using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Simulation;

public sealed class ShopTests
{
    [Theory]
    [InlineData("gold", 25, true, 2, 5)]
    [InlineData("gold", 25, false, 1, 15)]
    [InlineData("gold", 9, true, 0, 9)]
    [InlineData("shells", 25, true, 0, 25)]
    public void Things_are_sold_for_their_own_money_while_it_lasts_and_kept(string money, int purse, bool isStackable, int bought, int left)
    {
        using var game = TestGame.WithoutWorld();
        var items = new InventoryItemDefinitions();
        items.ListItems.Add(new() { Id = "rope", IsStackable = isStackable, ListPriceCurrencies = [new Currency { Id = "gold" }], ListPrices = [10] });
        var shop = new EconomicsEngine(items);
        shop.AddCurrency(money, purse);

        Assert.Equal(bought, Enumerable.Range(0, 3).Count(_ => shop.PurchaseItem("rope", money)));
        Assert.Equal(left, shop.GetCurrencyAmount(money));
        var later = new EconomicsEngine(items);
        Assert.Equal(bought, Enumerable.Range(0, 3).Count(_ => later.UseItem("rope")));
    }
}
