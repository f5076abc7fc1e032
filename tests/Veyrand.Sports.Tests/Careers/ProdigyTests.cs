using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Careers.CareerScript;

namespace Veyrand.Sports.Tests.Careers;

public sealed class ProdigyTests : IDisposable
{
    private readonly TestLeague league = TestLeague.Start(DataContainer.GameType.Basketball);
    private readonly Clock clock = new();

    public ProdigyTests()
    {
        SportsClock.Time = clock;
        Prodigy.CreateCharacter(BasketballPlayer.POSITION_SF, "Tam", "Rook");
    }

    private static ProdigyEngine Prodigy => ProdigyEngine.GetInstance();

    private static ProdigyCharacter Youth => Prodigy.GetCharacter();

    private static ProdigyMetadata Rules => Prodigy.ProdigyMetadata;

    public void Dispose()
    {
        SportsClock.Time = TimeProvider.System;
        league.Dispose();
    }

    [Fact]
    public void Four_years_by_the_clock_make_a_player_for_the_league()
    {
        Assert.Equal((clock.Now.AddMinutes(5), 2), (Youth.NextGameTime, Youth.Skill1));
        Assert.InRange(Youth.SkillPoints, 0, 24);
        for (var year = 0; year < 4; year++)
        {
            while (Youth.GamesPlayedThisSeason < Rules.DaysInSeason)
            {
                clock.Now = Youth.NextGameTime;
                PlayAndSpend();
            }

            Assert.InRange(Youth.Skill1, 25 * year + 10, 25 * year + 25);
            Assert.Equal(Youth.Points, 2 * Youth.Fg + 3 * Youth.Fg3);
            Prodigy.StartNextYear();
            Prodigy.OnUniversityPicked(league.Driver.UniversityMetadatas.ListMetadatas[0], "Abel");
            league.Restart();
        }

        Assert.Equal(3, Youth.ListEquipedItems.Count);
        Assert.InRange(Youth.ListPreviousEventsId.Distinct().Count(), 10, 100);
        var id = Prodigy.EndProdigy(league.Team, Data.GetPlayer()).id;
        league.Restart();
        league.PlayDays(5);

        Assert.Null(Youth);
        Assert.True(league.Team.getPlayerById(id) is { IsProdigy: true, name: "Rook", age: 21, seasonGames: > 0 } && Data.GetPlayer().HasPlayedProdigy);
    }

    [Fact]
    public void The_shop_waits_for_its_hour_and_has_a_bargain_on_weekends_only()
    {
        var shelf = Youth.ListShopItemsId;
        clock.Now = Youth.NextShopRefreshTime;
        Prodigy.GenerateShopItemsIfNeeded();
        Assert.Same(shelf, Youth.ListShopItemsId);

        clock.Now = new DateTime(2031, 3, 8, 12, 0, 0);
        Prodigy.GenerateShopItemsIfNeeded();
        var bargain = Assert.Single(Prodigy.GetItemsAvailableInShop(), Prodigy.IsItemDiscounted);
        Assert.Equal(Rules.EquipmentLegendaryPrice * 85 / 100, Prodigy.GetItemPrice(bargain));

        clock.Now = clock.Now.AddDays(2);
        Prodigy.GenerateShopItemsIfNeeded();
        Assert.Equal(Rules.EquipmentLegendaryPrice, Prodigy.GetItemPrice(bargain));
    }

    [Fact]
    public void An_event_never_comes_twice_in_a_row_even_when_it_is_the_only_one()
    {
        List<ProdigyEventsMetadatas> catalogue = [new() { ListEvents = [new()] }];
        ProdigyRandomEvent Draw()
        {
            Youth.GamesSinceLastPotentialEvent = 100;
            return ProdigyEventsMetadatas.GenerateEventIfNeeded(catalogue, Rules, Youth);
        }

        Assert.NotNull(Draw().State);
        Assert.Null(Draw());
        Assert.Null(catalogue[0].ListEvents[0].State);
    }

    private void PlayAndSpend()
    {
        Prodigy.SimulateGame(Youth);
        var result = Youth.LastGameResult;
        Assert.True(result.HomeScore != result.VisitorScore && result.ProdigyPointsReward <= 33 && result.ProdigySkillsReward <= 21);
        Assert.Equal(clock.Now.AddHours(Rules.TimeBetweenGames), Youth.NextGameTime);
        if (ProdigyEventsMetadatas.GenerateEventIfNeeded(Rules.ListEventsMetadata, Rules, Youth) is { } scene)
        {
            var choice = scene.ListChoices.Sample();
            Assert.All(
                [scene.Text, choice.Text, choice.Consequence], text => AssertFinished(ProdigyEventsMetadatas.GetRandomEventText(scene, text, Rules, Youth)));
            Prodigy.ApplyEventRewards(scene, choice);
        }

        Prodigy.GenerateShopItemsIfNeeded();
        if (Prodigy.GetItemsAvailableInShop().MaxBy(item => item.Rarity) is { } best && Prodigy.BuyItem(best))
        {
            Prodigy.EquipItem(best);
        }

        Prodigy.TrainPlayer(Youth, Enumerable.Range(0, 4).MinBy(skill => ProdigyEngine.GetSkillLevel(Youth, skill)), 2);
    }

    private sealed class Clock : TimeProvider
    {
        public DateTime Now { get; set; } = new(2031, 3, 4, 9, 0, 0);

        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

        public override DateTimeOffset GetUtcNow() => new(Now, TimeSpan.Zero);
    }
}
