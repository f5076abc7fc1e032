using Microsoft.Extensions.Time.Testing;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Club.ClubOffice;
using GameType = Veyrand.Core.Foundation.DataContainer.GameType;

namespace Veyrand.Sports.Tests.Club;

public class StadiumTests
{
    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void EarningsLessPurchasesAreTheChangeOfMoney(GameType sport)
    {
        using var league = TestLeague.Start(sport);

        // Their gifts and fines are not in the books.
        league.Driver.RandomEvents.ListEvents.Clear();
        for (var year = 1; year <= 2; year++)
        {
            var books = Stadiums.StadiumContainer.GetListStadiums().ConvertAll(stadium => new Books(stadium));
            while (!league.Season.arePlayoffsFinished)
            {
                league.Step();
                BuildAsCoach();
                books.ForEach(book => book.NotePurchases());
            }

            Assert.All(books, book => book.AssertBalanced());
            league.Step();
            RestartClub();
            Assert.All(Stadiums.StadiumContainer.GetListStadiums(), stadium => Assert.Equal(stadium != OwnStadium, stadium.Chef != null));
        }

        Assert.Contains(Stadiums.GetListStadiumShops(OwnStadium), shop => shop.Type == StadiumShop.ShopType.TYPE_FOOD);
        Assert.True(sport == GameType.Football || Stadiums.GetListStadiumShops(OwnStadium).Exists(shop => shop.Type == StadiumShop.ShopType.TYPE_DECORATIONS));
    }

    [Theory]
    [InlineData(0, 0, false, 7000)]
    [InlineData(50, 8, false, 12_800)]
    [InlineData(100, -9, true, 13_800)]
    [InlineData(500, 0, false, 20_000)]
    public void TheCrowdFollowsFansStreakAndRivalry(int fans, int streak, bool isRivalry, int attendance)
    {
        using var league = TestLeague.Start(GameType.Football);
        OwnStadium.SeasonTicketHolders = 1000;
        var money = Stadiums.OnGameEnded(
            league.CoachTeam, OwnStadium, 1, fans, 0, streak, shouldBuild: false, "day", "game", isRivalry, 0, Data.GetPersonaEngine(), Inbox);
        Assert.Equal((1, attendance), (money, OwnStadium.GetAverageAttendance()));
    }

    [Fact]
    public void ABookedEventIsHeldAtTheNextHomeGame()
    {
        using var league = TestLeague.Start(GameType.Baseball);
        var show = Stadiums.StadiumData.ListEvents[0];
        OwnStadium.OrganizeEvent(show);
        Assert.Null(OwnStadium.UpcomingEvent);
        OwnStadium.Money = show.Price;
        OwnStadium.OrganizeEvent(show);
        RestartClub();
        league.PlayUntil(() => OwnStadium.LastEvent != null);
        Assert.Equal((null, show.FansPoints, 100), (OwnStadium.UpcomingEvent, OwnStadium.FoodFansPoints, OwnStadium.GetPopulationDataById(0).EventNeed));
        Assert.Contains(Data.GetPersonaEngine().GetListMessages(), post => post.Content.Contains(show.EventAttractionName));
    }

    [Theory]
    [InlineData(GameType.Basketball, 1)]
    [InlineData(GameType.Baseball, 0)]
    [InlineData(GameType.Football, 0)]
    public void OnlyAClubThatHasSoldJerseysIsTheBestSeller(GameType sport, int winners)
    {
        using var league = TestLeague.Start(sport);
        league.PlayDays(3);
        Stadiums.GiveAwards(league.Season, league.CoachTeam.id, Data.GetPersonaEngine(), Data.GetArticleEngine(), Inbox);
        var stadiums = Stadiums.StadiumContainer.GetListStadiums();
        Assert.Equal((winners, 1), (Count(Stadium.AWARD_MOST_JERSEYS), Count(Stadium.AWARD_BEST_BALLPARK)));

        int Count(int award) => stadiums.Sum(stadium => stadium.GetAwardsCount(award));
    }

    [Theory]
    [InlineData(GameType.Basketball, 41)]
    [InlineData(GameType.Football, 9)]
    public void TheComputersStadiumsGoOnGrowing(GameType sport, int homeGamesPerSeason)
    {
        using var league = TestLeague.Start(sport);
        var stadiums = Stadiums.StadiumContainer.GetListStadiums().Except([OwnStadium]).Take(10).ToList();
        for (var game = 0; game < 18 * homeGamesPerSeason; game++)
        {
            stadiums.ForEach(stadium => Stadiums.OnGameEnded(
                null, stadium, 1, 40, 40, 0, shouldBuild: true, "day", "game", isRivalry: false, 0, Data.GetPersonaEngine(), Inbox));
        }

        Assert.True(stadiums.Count(stadium => stadium.Size >= 3) >= 7, string.Join(' ', stadiums.Select(stadium => stadium.Size)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(12)]
    public void ALeagueGoesOnWithoutTheCoachsStadium(int kept)
    {
        using var league = TestLeague.Start(GameType.Football);
        var container = Stadiums.StadiumContainer;
        container.SaveListStadiumsSync([.. container.GetListStadiums().Except([OwnStadium]).Take(kept)]);
        league.PlaySeason();
        league.Step();
        Assert.Equal(2, league.Host.Year);
    }

    [Fact]
    public void EverySouvenirGetsAFinishedInscriptionTakesADayAndStaysDeleted()
    {
        using var league = TestLeague.Start(GameType.Basketball);
        var clock = new FakeTimeProvider();
        SportsClock.Time = clock;
        try
        {
            var star = league.CoachTeam.GetListAllPlayers()[0];
            star.listTitles.AddRange([6, 6, 7, 11, 15]);
            foreach (var kind in Stadiums.StadiumData.ListSouvenirMetadatas)
            {
                foreach (var (form, entity) in kind.ListCompatibleTypes.SelectMany(form => new[] { (form, (object)star), (form, null) }))
                {
                    Stadiums.BuildSouvenir(
                        Data.StringProvider, new Souvenir(kind.Type, "", 1), StadiumSouvenir.SouvenirSection.Outdoor, form, "", "Vane", entity);
                }
            }

            RestartClub();
            Assert.All(Stadiums.StadiumContainer.GetListSouvenirs(), souvenir => AssertFinished(souvenir.Description));
            clock.Advance(TimeSpan.FromHours(23));
            var first = Stadiums.GetCurrentlyBuildingSouvenir();
            clock.Advance(TimeSpan.FromHours(1));
            Assert.Null(Stadiums.GetCurrentlyBuildingSouvenir());

            Data.SaveToSlot(StadiumContainer.PREFS_STADIUM_SOUVENIRS, Stadiums.StadiumContainer.GetListSouvenirs().ToList());
            Stadiums.DeleteSouvenir(first.Id);
            RestartClub();
            Assert.Null(Stadiums.GetSouvenirById(first.Id));
        }
        finally
        {
            SportsClock.Time = TimeProvider.System;
        }
    }

    [Fact]
    public void TheCatalogueFillsAStadiumOfEverySize()
    {
        using var league = TestLeague.Start(GameType.Football);
        var data = Stadiums.StadiumData;
        Assert.Equal(data.ListShops.Count, data.ListShops.DistinctBy(shop => shop.Id).Count());
        Assert.All(data.ListShops.SelectMany(shop => shop.ListUnlockedFoods), id => Assert.NotNull(data.GetFoodById(id)));
        Assert.All(Enumerable.Range(0, Stadium.MAX_SIZE + 1), size => Assert.True(
            data.ListShops.Count(shop => shop.Type != StadiumShop.ShopType.TYPE_DECORATIONS && shop.SizeRequired <= size) >= 15 + 10 * size));
        Assert.All(Enum.GetValues<StadiumFood.FoodIngredient>(), ingredient =>
            Assert.True(data.StadiumChefData.ListMeals.Count(meal => meal.ListIngredients.Contains(ingredient)) >= 3));
        Assert.All(data.ListPotentialGuests, guest =>
        {
            OwnStadium.StadiumGuestId = guest.Id;
            var food = OwnStadium.GetGuestFoodBonus(data, StadiumPopulationMetadata.POPULATION_TOURIST_ID);
            Assert.NotEqual(0, OwnStadium.GetGuestEventPercentageBonus(data) + food);
        });
    }

    private static void BuildAsCoach()
    {
        var stadium = OwnStadium;
        var isTimeForMonument = stadium.ListShops.Count % 6 == 5;
        if (Stadiums.StadiumData.ListShops.Find(shop => shop.SizeRequired <= stadium.Size && !stadium.ListShops.Contains(shop.Id)
            && isTimeForMonument == (shop.Type == StadiumShop.ShopType.TYPE_DECORATIONS)) is { } wanted && stadium.ListShops.Count < stadium.GetMaxShopsCount())
        {
            stadium.buildShop(wanted, isTimeForMonument ? Stadiums.GetMonumentPrice(stadium) : Stadiums.GetShopPrice(stadium, wanted));
        }
    }

    /// <summary>Prices what appears in a stadium from one day to the next, on a copy that it builds up alongside.</summary>
    private sealed class Books(Stadium stadium)
    {
        private readonly (double Money, int Awards) opening = (stadium.Money, stadium.ListAwards.Count);
        private Stadium yesterday = Copy(stadium);
        private double purchases;

        public void NotePurchases()
        {
            // An extension tears down the day's new shop or spot with all the others, so only then is a remainder allowed.
            var dayStart = (yesterday.Money, Purchases: purchases, Earned: yesterday.ListSeasonEarnings.Count, Awards: yesterday.ListAwards.Count);
            purchases += (stadium.UnlockedShopsSpots > yesterday.UnlockedShopsSpots ? Stadiums.GetShopExtraSpotPrice(yesterday) : 0)
                + stadium.ListShops.Except(yesterday.ListShops).Select(id => Stadiums.StadiumData.ListShops.Find(shop => shop.Id == id)).Sum(PriceOf);
            if (stadium.Size > yesterday.Size)
            {
                purchases += yesterday.GetExtensionPrice();
                var tornDown = dayStart.Money + Income(dayStart.Earned, dayStart.Awards) - (purchases - dayStart.Purchases) - stadium.Money;
                double[] possible = [0, Stadiums.GetShopExtraSpotPrice(yesterday), .. Stadiums.StadiumData.ListShops.Select(PriceOf)];
                Assert.Contains(possible, price => Math.Abs(price - tornDown) < 0.001);
                purchases += tornDown;
            }

            yesterday = Copy(stadium);
        }

        public void AssertBalanced()
        {
            Assert.NotEmpty(stadium.ListSeasonEarnings);
            Assert.Equal(stadium.Money - opening.Money, Income(0, opening.Awards) - purchases, 0.001);
        }

        private static Stadium Copy(Stadium original) => new("", "")
        {
            Money = original.Money,
            Size = original.Size,
            UnlockedShopsSpots = original.UnlockedShopsSpots,
            ListShops = [.. original.ListShops],
            ListAwards = [.. original.ListAwards],
            ListSeasonEarnings = [.. original.ListSeasonEarnings],
        };

        private double Income(int gamesBefore, int awardsBefore) =>
            stadium.ListSeasonEarnings.Skip(gamesBefore).Sum() + (stadium.ListAwards.Count - awardsBefore) * Stadiums.StadiumData.AwardsStadiumReward;

        private double PriceOf(StadiumShop shop) =>
            shop.Type == StadiumShop.ShopType.TYPE_DECORATIONS ? Stadiums.GetMonumentPrice(yesterday) : Stadiums.GetShopPrice(yesterday, shop);
    }
}
