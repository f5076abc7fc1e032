using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Xunit;
using static Veyrand.Core.Realm.VeyrandProvince;

namespace Veyrand.Core.Tests.Realm;

public sealed class TradeSeasonTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Fact]
    public void Ten_years_with_a_partner_turn_a_trade_into_a_craft_which_alone_reaches_the_top()
    {
        var province = new VeyrandProvince();
        province.StartNewTrade(TradeTypes.Wool);
        province.OnTradeMade();
        province.FinishTradeSeason();
        Assert.Equal(TradeProsperity.Low, province.CurrentTradeProsperityLevel);

        province.SetReadyToTrade();
        for (var year = 1; year <= 10; year++)
        {
            province.FinishTradeSeason();
            Assert.Equal(
                (year == 1 ? TradeProsperity.Medium : TradeProsperity.High, year == 10), (province.CurrentTradeProsperityLevel, province.HasTradeLevel2()));
        }

        province.SetReadyToTrade();
        province.FinishTradeSeason();
        Assert.Equal(TradeProsperity.Epic, province.CurrentTradeProsperityLevel);
    }

    [Theory]
    [InlineData(TradeTypes.Wool, TradeProsperity.Medium, 0, 0)]
    [InlineData(TradeTypes.Wool, TradeProsperity.Low, 340, 440)]
    [InlineData(TradeTypes.Clothes, TradeProsperity.Low, 150, 230)]
    public void A_year_without_a_partner_costs_prosperity_and_at_the_bottom_perhaps_the_trade(TradeTypes trade, TradeProsperity level, int least, int most)
    {
        var provinces = Enumerable.Range(0, 1000)
            .Select(_ => new VeyrandProvince { CurrentTrade = trade, CurrentTradeProsperityLevel = level, IsReadyToTrade = true, YearsWithContinuousTrade = 5 })
            .ToList();

        provinces.ForEach(province => province.FinishTradeSeason());

        Assert.All(provinces, province => Assert.Equal((level - 1, 0), (province.CurrentTradeProsperityLevel, province.YearsWithContinuousTrade)));
        Assert.InRange(provinces.Count(province => province.CurrentTrade == TradeTypes.None), least, most);
    }
}
