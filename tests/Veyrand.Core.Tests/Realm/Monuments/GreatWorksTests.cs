using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Realm;

public sealed class GreatWorksTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public GreatWorksTests() => game.Player.Gold = 10_000;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_monument_is_paid_step_by_step_and_pays_back_in_the_end()
    {
        var monuments = VeyrandMonumentsEngine.Instance;
        var county = game.World.GetAllCountiesInKingdom(game.Kingdom.Id)[0];
        var baths = monuments.MonumentMetadatas.ListMonumentMetadatas.Find(monument => monument.Id == "HotSprings");
        county.PopulationOpinion = 80;
        var (income, legacy) = (county.GetWeeklyIncome(), game.Player.LegacyScore);

        Assert.True(monuments.StartNewMonumentConstruction(game.Player, baths, game.Kingdom, county, null));
        Assert.False(monuments.CanBuildMonumentInKingdom(game.Kingdom));
        for (var step = 0; step < baths.GetNumberOfSteps(); step++)
        {
            var works = county.GetListMonuments().Single();
            Assert.Equal(10_000 - baths.PricesPerStep.Take(step + 1).Sum(), game.Player.Gold);
            Assert.False(monuments.StartMonumentNextStep(game.Player, baths, works), "a step is paid once");
            for (var week = 0; week < (baths.TimesPerStep[step] + 6) / 7; week++)
            {
                county.ManageMonuments(game.Kingdom.Id);
            }

            Assert.Equal(step + 1 == baths.GetNumberOfSteps(), works.IsFinished);
            Assert.Equal(!works.IsFinished, monuments.StartMonumentNextStep(game.Player, baths, works));
        }

        Assert.Equal(income + baths.ListEffects.Sum(effect => effect.IncomeBonus), county.GetWeeklyIncome());
        Assert.Equal(legacy + baths.ListEffects.Sum(effect => effect.LegacyBonus), game.Player.LegacyScore);
    }

    [Fact]
    public void A_loaded_game_builds_on_where_the_masons_stopped()
    {
        var monuments = VeyrandMonumentsEngine.Instance;
        var county = game.World.GetAllCountiesInKingdom(game.Kingdom.Id)[0];
        var baths = monuments.MonumentMetadatas.ListMonumentMetadatas.Find(monument => monument.Id == "HotSprings");
        monuments.StartNewMonumentConstruction(game.Player, baths, game.Kingdom, county, null);
        county.ManageMonuments(game.Kingdom.Id);
        var days = county.GetListMonuments()[0].DaysBeforeEndOfCurrentStep;

        game.Driver.SaveGame();
        game.Leave();
        game.Load();

        var works = game.World.GetAllCountiesInKingdom(game.Kingdom.Id).SelectMany(place => place.GetListMonuments()).Single();
        Assert.InRange(days, 1, baths.TimesPerStep[0] - 1);
        Assert.Equal((baths.TimesPerStep[0], days, true), (works.TotalDaysInCurrentStep, works.DaysBeforeEndOfCurrentStep, works.IsCurrentlyBuildingStep));
    }

    [Fact]
    public void The_fame_of_a_dead_builders_monument_is_his_kings()
    {
        var monuments = VeyrandMonumentsEngine.Instance;
        var builder = VeyrandCharacterEngine.Instance.GetListDukesInKingdom(game.Kingdom.Id, false).First(duke => !duke.IsPlayer);
        var works = monuments.MonumentMetadatas.ListMonumentMetadatas.Find(monument => monument.ListEffects.Exists(effect => effect.LegacyBonus > 0));
        var county = game.World.GetAllCountiesInKingdom(game.Kingdom.Id)[0];
        var monument = new VeyrandMonumentCountyData { MetadataId = works.Id, InitialBuilderNpcId = builder.Id };
        builder.DieForReal(0);
        game.Player.LegacyScore = 0;

        for (var step = 0; step < works.GetNumberOfSteps(); step++)
        {
            monuments.OnMonumentStepFinished(county, monument, game.Kingdom.Id);
        }

        Assert.Equal((true, works.ListEffects.Sum(effect => effect.LegacyBonus)), (monument.IsFinished, game.Player.LegacyScore));
    }

    [Fact]
    public void A_palace_is_bought_once_and_takes_no_more_gold_than_it_holds()
    {
        var engine = VeyrandPalaceEngine.Instance;
        var (palace, price) = (engine.GetPalaceData(), engine.Metadatas.PalaceEntryPrice);

        Assert.True(engine.BuyPalace(game.Player, "Aachen"));
        Assert.False(engine.BuyPalace(game.Player, "Aachen"));
        Assert.Equal((10_000 - price, price / 2), (game.Player.Gold, palace.PalaceGold));

        game.Player.Gold = 1_000;
        palace.PalaceGold = 4_950;
        Assert.True(engine.Invest(game.Player, 100));
        Assert.False(engine.Invest(game.Player, 100));
        Assert.Equal((900, 5_000), (game.Player.Gold, palace.PalaceGold));

        game.Player.Gold = 0;
        Assert.False(engine.Withdraw(game.Player, 5_001));
        Assert.True(engine.Withdraw(game.Player, 1_000));
        Assert.Equal((1_000 - engine.GetTaxOnWithdrawal(1_000), 4_000), (game.Player.Gold, palace.PalaceGold));
        palace.ChangeGold(-4_000);
        Assert.False(engine.Invest(game.Player, 1_000), "nobody invests more than he has");
    }

    [Fact]
    public void A_palace_grows_from_its_own_treasury()
    {
        var engine = VeyrandPalaceEngine.Instance;
        var palace = engine.GetPalaceData();
        palace.HasPaidForPalace = true;
        palace.ChangeGold(9_999);
        Assert.Equal(0, engine.GetPrisonCapacity());
        for (var room = engine.GetListAvailableBuildings().FirstOrDefault(); room != null; room = engine.GetListAvailableBuildings().FirstOrDefault())
        {
            palace.ChangeGold(9_999);
            Assert.Equal(VeyrandPalaceData.MAX_GOLD, palace.PalaceGold);
            Assert.True(engine.StartBuilding(game.Player, room));
            Assert.All(engine.Metadatas.ListBuildings, other => Assert.False(engine.StartBuilding(game.Player, other), "one room at a time"));
            for (var day = 0; day < room.DaysToBuild; day++)
            {
                engine.OnDayPassed(day, 2);
            }
        }

        Assert.Equal(engine.Metadatas.ListBuildings.Count, palace.ListBuiltBuildings.Count);
        Assert.Equal(4, palace.Level);
        Assert.True(engine.CanUnlockPets());
        Assert.Equal(engine.Metadatas.GetBuildingMetadataById("Tower").GetPrisonCapacity(), engine.GetPrisonCapacity());
        Assert.Equal(10_000, game.Player.Gold);
        engine.OnDayPassed(0, 1);
        Assert.Equal(10_000 + engine.GetAnnualPalacePlayerIncome(), game.Player.Gold);
    }

    /// <summary>Per cent added to the luck and to the bad luck of the journey, and how often the usual profit comes home.</summary>
    [Theory]
    [InlineData(100, 0, 2)]
    [InlineData(-100, 100, 0)]
    [InlineData(-100, -100, 1)]
    public void A_caravan_brings_its_profit_twice_or_not_at_all(int luck, int badLuck, int times)
    {
        var trade = VeyrandTradeEngine.Instance;
        trade.HireCaravanMaster(game.Player, trade.GetListAvailableMerchants()[0]);
        var destination = new TradeCaravanDestination { CriticalSuccessBonus = luck, CriticalFailureBonus = badLuck };
        trade.StartNewCaravan(game.Player, VeyrandProvince.TradedGood.Wine, destination);
        var (gold, profit) = (game.Player.Gold, trade.GetCaravanReward(game.World, game.Player, VeyrandProvince.TradedGood.Wine));

        trade.FinishTradeCaravan(game.World, game.Player);

        Assert.NotEqual(0, profit);
        Assert.Equal(times * profit, game.Player.Gold - gold);
    }

    [Fact]
    public void A_merchants_caravan_brings_home_twice_the_profit()
    {
        var trader = VeyrandCharacterEngine.Instance.GetNpcs().First(
            npc => npc is { IsDead: false, IsOfAge: true } && npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Courtisan);
        trader.IsPlayer = true;
        var profit = VeyrandTradeEngine.Instance.GetCaravanReward(game.World, trader, VeyrandProvince.TradedGood.Wine);

        trader.StartNewCareer(VeyrandNpc.CareerType.Merchant);

        Assert.NotEqual(0, profit);
        Assert.Equal(2 * profit, VeyrandTradeEngine.Instance.GetCaravanReward(game.World, trader, VeyrandProvince.TradedGood.Wine));
    }

    [Fact]
    public void A_caravan_comes_back_after_its_year()
    {
        var trade = VeyrandTradeEngine.Instance;
        Assert.True(trade.HireCaravanMaster(game.Player, trade.GetListAvailableMerchants()[0]));
        var caravan = trade.GetTradeCaravanData();
        caravan.CurrentCaravanMaster.AgeOfDeath = 99;
        trade.StartNewCaravan(game.Player, VeyrandProvince.TradedGood.Wine, caravan.GetListAvailableDestinations(game.World)[0]);
        var (home, gold) = (caravan.CurrentCaravanEndDay, game.Player.Gold);

        game.World.CurrenDayIndex = home - 1;
        trade.OnDayPassed(game.World, home - 1, 20);
        Assert.True(caravan.HasCaravanInProgress);
        game.World.CurrenDayIndex = home;
        trade.OnDayPassed(game.World, home, 21);

        Assert.False(caravan.HasCaravanInProgress);
        Assert.True(game.Player.Gold > gold || game.Driver.ListTriggerEvents.Any(news =>
            news.Trigger is VeyrandTriggerEvent.TriggerEvent.TradeCaravanFinishedFailure or VeyrandTriggerEvent.TriggerEvent.TradeCaravanFinishedDeath));
    }
}
