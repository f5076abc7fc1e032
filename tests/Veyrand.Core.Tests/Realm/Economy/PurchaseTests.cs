/*
 * Buys one thing after another from the game's engines and checks that the player's purse loses
 * exactly the price named beforehand. Buy refills the purse before each purchase, so the prices do
 * not add up, but the rest of the game state carries over. The order therefore counts: a loan is
 * taken before it is closed, the forge is unlocked before it is upgraded, and a ship is bought
 * before it is sold. The second test covers the palace, which pays from a treasury of its own and
 * leaves the purse alone.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;

namespace Veyrand.Core.Tests.Realm;

public sealed class PurchaseTests : IDisposable
{
    private const int Purse = 50_000;

    private readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whatever_the_realm_sells_takes_the_named_price_from_the_purse()
    {
        var (player, kingdom) = (game.Player, game.Kingdom);
        var province = game.World.GetProvincesInKingdom(kingdom)[0];
        var county = province.ListCounties[0];
        (county.LevelEconomy, county.LevelArmy, county.UrbanizationLevel, county.Population) = (7, 0, 9, 5);

        var builder = VeyrandBuilderEngine.Instance;
        Buy("building", builder.GetCostOfCountyBuilding(kingdom, player, 0), () =>
            builder.BuildCountyBuilding(player, kingdom, province, county, VeyrandBuilderMetadatas.ConstructionType.Army));
        // Find gives null when the county qualifies for no upgrade, and reading the price would
        // then throw. The levels and population set above have to leave at least one open.
        var upgrade = builder.VeyrandBuilderMetadatas.ListCityUpgrades.Find(upgrade => builder.CanBuildCountyUpgrade(county, upgrade));
        Buy("town improvement", upgrade.Price, () => builder.StartCountyUpgrade(player, county, upgrade));
        // The flag on the county is returned as the result, because the gold alone would not show
        // that the search has begun.
        Buy("search for resources", builder.VeyrandBuilderMetadatas.PriceToFindRareResources, () =>
        {
            builder.StartSearchingForRareResources(player, kingdom, county);
            return county.IsSearchingForRareResources;
        });

        var trade = VeyrandTradeEngine.Instance;
        Buy("other trade", trade.TradeMetadatas.ChangeTradeTypePrice, () => trade.ForceProvinceTradedGood(player, province, VeyrandProvince.TradedGood.Wine));
        var merchant = trade.GetListAvailableMerchants()[0];
        // Fixed before the price is asked, so that the price and the hiring see the same merchant.
        merchant.AttributeEconomy = 3;
        Buy("caravan master", VeyrandTradeCaravanEngine.GetMerchantHiringPrice(merchant), () => trade.HireCaravanMaster(player, merchant));

        var offer = VeyrandEconomicEngine.Instance.EconomyMetadatas.ListLoanMetadatas[0];
        // The loan is taken outside Buy. Whatever gold it brings is overwritten when Buy refills
        // the purse, so the repayment alone is measured.
        kingdom.TakeLoan(offer, player);
        var loan = kingdom.GetLoanByMetaId(offer);
        Buy("way out of a loan", loan.GetPriceToRepayInAdvance(), () => kingdom.CloseLoan(loan, player));

        var rival = VeyrandCharacterEngine.Instance.GetListDukesInKingdom(game.World.ListKingdoms.First(other => other != kingdom).Id, false)[0];
        Buy("claim", VeyrandZizedCasusBelliHelper.GetCostOfCasiusBelli(player, rival), () =>
        {
            VeyrandZizedCasusBelliHelper.StartCreatingCasusBelli(game.World, player, rival, null);
            return player.ListCasusBelli.Count > 0;
        });
        Buy("lady at court", CourtPost.Price, () => VeyrandCharacterEngine.Instance.HireCourtier(player, CourtPost.Lady) != null);
        // Orders that are free to enter are passed over, since Buy rejects a price of zero.
        var order = VeyrandOrdersEngine.Instance.OrderMetadatas.ListOrders.Find(order => !order.IsReligiousOrder && order.GetEntryPrice() > 0);
        Buy("membership", order.GetEntryPrice(), () =>
        {
            VeyrandOrdersEngine.Instance.NpcJoinsOrder(player, order);
            return VeyrandOrdersEngine.Instance.IsNpcMemberOfOrder(player, order);
        });

        var forge = VeyrandForgeEngine.Instance;
        Buy("forge", forge.VeyrandForgeMetadatas.InitForgePrice, () => forge.UnlockForge(player));
        // The price is an argument and so is worked out before the upgrade runs, but after the
        // statement above has unlocked the forge.
        Buy("better forge", forge.GetPriceToUpgradeForge(), () => forge.UpgradeForge(player));
        var harbour = VeyrandExpeditionEngine.Instance;
        var ship = harbour.GetListAvailableShipsForShopping(true)[0];
        Buy("ship", harbour.GetShipPrice(ship), () => harbour.AcquireShip(player, ship));
        // A negative price stands for income. For a ship of 501 the division truncates to -250, so
        // the purse must end at 50,250.
        Buy("sale of a ship", -harbour.GetShipPrice(ship) / 2, () => harbour.SellShip(player, ship));
        Buy("supplies at sea", harbour.ExpeditionsMetadatas.ResupplyMoralePrice, () => harbour.ResupplyExpeditions(new VeyrandExpedition(), player));

        var lists = VeyrandTournamentEngine.Instance;
        var knight = lists.GetListKnightsForCandidacy()[0];
        Assert.NotEmpty(lists.GetKnightCandidacyText(knight));
        Buy("knight", lists.GetKnightPrice(knight, player), () => lists.PlayerHireKnight(knight, player));
        var school = VeyrandHeroEngine.Instance;
        school.GetHeroData().OnHeroTrained();
        Buy("lesson of the heroes", school.LegendMetadatas.GoldPriceToUnlockPerk, () =>
            school.UnlockPerk(player, school.LegendMetadatas.ListHeroSchoolPerks.Find(perk => perk.BonusValue <= 1)));
        var mystery = VeyrandMythosEngine.Instance.MythosMetadatas.ListGreatOneMetadatas.Find(great => great.UnlockPrice > 0);
        Buy("forbidden book", mystery.UnlockPrice, () => VeyrandMythosEngine.Instance.StartInvestigation(player, mystery));
    }

    [Fact]
    public void The_palace_has_an_income_and_pays_for_its_wings_itself()
    {
        var engine = VeyrandPalaceEngine.Instance;
        var palace = engine.GetPalaceData();
        // The palace gets one coin less than the wing costs while the player has a full purse. The
        // refusal below thus proves that the player's gold does not fill the gap.
        var wing = engine.GetListAvailableBuildings().First(building => building.PriceOfBuilding > 0);
        (palace.PalaceGold, game.Player.Gold) = (wing.PriceOfBuilding - 1, Purse);
        Assert.False(engine.StartBuilding(game.Player, wing));

        // One short plus 11 is 10 more than the price, which is what must be left once the wing is
        // paid for.
        palace.PalaceGold += 11;
        Assert.True(engine.StartBuilding(game.Player, wing));

        Assert.Equal((10, Purse), (palace.PalaceGold, game.Player.Gold));

        palace.HasPaidForPalace = true;
        engine.OnDayPassed(366, 1);
        // The lower bound matters: with an income of 0 the next check would pass even if nothing
        // were paid out.
        Assert.InRange(engine.GetAnnualPalaceIncome(), 1, 1000);
        Assert.Equal(10 + engine.GetAnnualPalaceIncome(), palace.PalaceGold);
    }

    /// <summary>
    /// Serves purchases that report no bool, for which the gold decides alone. A lambda whose call
    /// returns a bool binds to the other overload, and a refusal then fails the test.
    /// </summary>
    private void Buy(string what, int price, Action buy) => Buy(what, price, () =>
    {
        buy();
        return true;
    });

    private void Buy(string what, int price, Func<bool> buy)
    {
        game.Player.Gold = Purse;
        // A price of 0 would let a purchase that takes nothing pass unnoticed.
        Assert.NotEqual(0, price);
        // Tuple elements are evaluated from left to right, so buy() runs before the gold is read.
        // The name stands on both sides to show in the failure message which purchase went wrong.
        Assert.Equal((what, true, Purse - price), (what, buy(), game.Player.Gold));
    }
}
