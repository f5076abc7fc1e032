using Veyrand.Core.Characters;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using static Veyrand.Core.Realm.VeyrandProvince.TradedGood;

namespace Veyrand.Core.Tests.Realm;

public sealed class TradeTests
{
    private readonly VeyrandTradeEngine trade = new() { TradeMetadatas = new VeyrandTradeMetadatas() };

    public TradeTests() => HeadlessPlatform.Install();

    [Theory]
    [InlineData(30, 20, 18)]
    [InlineData(5, 20, 7)]
    [InlineData(5, 0, 21)]
    [InlineData(0, 0, 0)]
    public void Food_is_as_dear_as_it_is_scarce(int needed, int produced, int price)
    {
        var buyer = Province("Neustria");
        buyer.AddNeededGood(Food, needed);
        var seller = Province("Neustria");
        seller.AddProducedGood(Food, produced);

        Assert.Equal(price, trade.CalculatePriceForTradeGood([buyer, seller], Food));
    }

    [Fact]
    public void In_the_yearly_season_what_lords_pay_for_imports_others_earn_and_the_player_buys_nothing()
    {
        using var game = TestGame.StartRealWorld();
        var lords = VeyrandCharacterEngine.Instance.GetNpcs().Where(npc => !npc.IsPlayer).ToList();
        lords.ForEach(lord => lord.Gold = 1000);
        var playerGold = game.Player.Gold;

        // As after a load between the day of the table and that of the trade.
        VeyrandTradeEngine.Instance.OnDayPassed(game.World, 181, 182);

        Assert.Contains(lords, lord => lord.Gold < 1000);
        Assert.Contains(lords, lord => lord.Gold > 1000);
        Assert.InRange(lords.Sum(lord => lord.Gold - 1000), int.MinValue, 0);
        Assert.Equal(0, game.World.GetListCurrentKingdoms().Sum(kingdom => kingdom.TradeScore));
        Assert.InRange(game.Player.Gold - playerGold, 0, 300);
    }

    [Fact]
    public void The_player_earns_from_exports_only_so_much_a_year_however_many_provinces_he_has()
    {
        using var realm = new SmallRealm();
        var (king, duke) = (realm.PlayKing(), realm.DukeOf(realm.North));
        foreach (var province in realm.World.GetAllProvinces())
        {
            province.OverrideTradedGood = province.AttachedKingdomId == realm.North.Id ? Jewellery : Food;
            Enumerable.Range(0, 40).ToList().ForEach(_ => province.AddCounty(new VeyrandCounty { Population = 10 }));
        }

        (realm.KingOf(realm.South).Gold, realm.DukeOf(realm.South).Gold) = (90_000, 90_000);
        var title = duke.GetHighestJob();
        SmallRealm.Characters.SwapJobBetweenNpcs(duke, king, realm.World.GetProvinceById(title.ProvinceId), title, false);
        king.Gold = 0;

        VeyrandTradeEngine.Instance.OnDayPassed(realm.World, 181, 181);
        VeyrandTradeEngine.Instance.OnDayPassed(realm.World, 182, 182);

        Assert.Equal(150, king.Gold);
        Assert.InRange(realm.North.TradeScore, 1000, int.MaxValue);
    }

    [Fact]
    public void A_trade_agreement_brings_what_was_foretold()
    {
        using var realm = new SmallRealm();
        var (king, trade) = (realm.PlayKing(), VeyrandTradeEngine.Instance);
        foreach (var province in realm.World.GetAllProvinces())
        {
            province.OverrideTradedGood = province.AttachedKingdomId == realm.North.Id ? Food : Wine;
            province.ListCounties.ForEach(county => county.Population = province.MapProvinceId % 2 == 0 ? 6 : 4);
        }

        FillPurses();
        var foretold = trade.EstimateTradeAgreement(realm.World, king, realm.South.Id);
        var before = Trade();
        VeyrandDiplomazuRevoru.Instance.AddTradeAgreementsBetweenKingdoms(realm.North, realm.South);
        var after = Trade();

        Assert.Equal((before.Imports - after.Imports, after.Exports - before.Exports), foretold);
        Assert.True(foretold.TollsSaved > 0 && foretold.ExportsGained < 0, foretold.ToString());

        static void FillPurses() => SmallRealm.Characters.GetNpcs().ToList().ForEach(npc => npc.Gold = 10_000);

        (int Imports, int Exports) Trade()
        {
            FillPurses();
            trade.OnDayPassed(realm.World, 181, 181);
            trade.OnDayPassed(realm.World, 182, 182);
            return (realm.World.GetProvincesInKingdom(realm.North).Sum(province => province.TradeLastYearImportBalance), king.Gold - 10_000);
        }
    }

    [Fact]
    public void A_province_buys_at_home_first_and_pays_a_tariff_abroad()
    {
        var buyer = Province("Neustria");
        buyer.AddNeededGood(Food, 15);
        var stranger = Province("Persia", 10);
        var first = Province("Neustria", 3);
        var second = Province("Neustria", 10);

        var spent = trade.MakeTradeForProvince(buyer, [stranger, buyer, first, second], new() { [Food] = 10 }, (_, _) => false);

        Assert.Equal(30 + 100 + 24, spent);
        Assert.Equal((24, 30, 100), (stranger.TotalGoldExported, first.TotalGoldExported, second.TotalGoldExported));
        Assert.Equal(8, stranger.GetProducedGoodCount(Food));
        Assert.True(buyer.AreImportSatisfied);
    }

    private static ProvinceTradeInputOutput Province(string kingdom, int food = 0)
    {
        var province = new ProvinceTradeInputOutput(kingdom, 0);
        if (food > 0)
        {
            province.AddProducedGood(Food, food);
        }

        return province;
    }
}
