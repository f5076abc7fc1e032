using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Common;

public class ContractTests
{
    [Theory]
    [InlineData(3, false, false, false, 20, "2 1 -")]
    [InlineData(3, true, false, false, 20, "3 2 1")]
    [InlineData(1, false, false, true, 20, "4 3 2")]
    [InlineData(2, false, true, false, 20, "1 - -")]
    [InlineData(2, false, true, false, 19, "- - -")]
    [InlineData(2, false, true, true, 20, "4 3 2")]
    public void A_contract_runs_down(int years, bool isMinor, bool hasOption, bool isExtended, double money, string yearsLeft)
    {
        var player = new FixedPlayer(price: 20);
        player.AcceptContract(new SportsContract(years, money, isExtension: false, isMinor) { HasPlayerOption = hasOption }, isFreeAgent: true);
        if (isExtended)
        {
            player.AcceptContract(new SportsContract(4, money, isExtension: true, isMinorTeam: false), isFreeAgent: false);
        }

        var seen = Enumerable.Range(0, 3).Select(_ =>
        {
            player.addOneYearToContract(null);
            Assert.False(player.currentContract is { IsRestrictedByFa: true } or { isExtension: true });
            return player.currentContract?.remainingDuration.ToString() ?? "-";
        });

        Assert.Equal(yearsLeft, string.Join(' ', seen));
    }

    [Theory]
    [InlineData(new[] { 10.0, 25, 20 }, 25.0, 0)]
    [InlineData(new[] { 5.0, 11 }, null, 22)]
    [InlineData(new[] { 5.0 }, null, 0)]
    public void A_player_takes_the_best_offer_or_raises_his_demand(double[] offers, double? taken, double demand)
    {
        var player = new FixedPlayer(price: 20) { greedyness = 1.1 };
        player.listOfferedContract.AddRange(offers.Select(money => new SportsContract(2, money, isExtension: false, isMinorTeam: false)));

        Assert.Equal(taken, player.EvaluateListOffers(isFreeAgent: true, isOffseason: true, new SeasonConfig { IsHardMode = true })?.money);
        Assert.Equal(demand, player.minAskedPriceForContract);
    }

    [Theory]
    [InlineData(14, 1, false, 83)]
    [InlineData(14, 3, false, 35)]
    [InlineData(14, 10, false, 83)]
    [InlineData(14, 1, true, 48)]
    [InlineData(10, 1, false, 7)]
    public void An_offer_below_the_price_has_its_chance(double money, int years, bool isHard, int percent)
    {
        RandomExtension.Seed(1);
        var player = new FixedPlayer(price: 20) { greedyness = 1, age = 24 };
        player.listOfferedContract.Add(new SportsContract(years, money, isExtension: false, isMinorTeam: false));
        var config = new SeasonConfig { IsHardMode = isHard };

        var accepted = Enumerable.Range(0, 20200).Count(_ => player.EvaluateListOffers(isFreeAgent: true, isOffseason: true, config) != null);

        Assert.InRange(accepted / 200.0, percent - 1, percent + 1);
    }

    [Theory]
    [InlineData(11.9, false, 0)]
    [InlineData(12, false, 45)]
    [InlineData(12, true, 52)]
    [InlineData(20, false, 101)]
    public void The_money_of_an_extension_has_its_chance(double money, bool hasClauses, int timesIn101)
    {
        RandomExtension.Seed(1);
        var player = new FixedPlayer(price: 20) { greedyness = 0.8 };
        var season = new BasketballSeason { SeasonConfig = new() { IsHardMode = true } };

        var accepted = Enumerable.Range(0, 20200)
            .Count(_ => player.EvaluateExtensionContractOfferMoney(season, money, years: 4, isExtension: true, fansContractFactor: 50, hasClauses, hasClauses));

        Assert.InRange(accepted / 200.0, timesIn101 - 1, timesIn101 + 1);
    }

    [Theory]
    [InlineData(SportsTeam.ECONOMY_STRATEGY_REGULAR, 30, 10, 2.5, 40, 30.0, 5)]
    [InlineData(SportsTeam.ECONOMY_STRATEGY_REGULAR, 30, 0, 1.1, 100, null, 0)]
    [InlineData(SportsTeam.ECONOMY_STRATEGY_REGULAR, 29, 0, 1.6, 50, 27.0, 5)]
    [InlineData(SportsTeam.ECONOMY_STRATEGY_VERY_RESTRICTIVE, 23, 22, 2.5, 100, 24.0, 3)]
    [InlineData(SportsTeam.ECONOMY_STRATEGY_RESTRICTIVE, 22, 0, 2.5, 20, null, 0)]
    public void A_team_bids_within_its_means(int strategy, int price, double asked, double need, double money, double? offer, int years)
    {
        List<FixedPlayer> pool = [new(price: price) { age = 34, minAskedPriceForContract = asked }];
        var team = new BasketballTeam { EconomyStrategy = strategy };

        var bid = FreeAgentFinder.GetPlayerForOffer(team, pool, new("0", need), money, canGoWithMaxBudget: false, new SeasonConfig());

        Assert.Equal((offer, years), (bid?.Item2.money, bid?.Item2.duration ?? 0));
    }

    [Fact]
    public void A_team_never_promises_more_than_its_purse_holds()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var (team, pool) = (league.Basketball.ListTeams[1], league.Basketball.GetFreeAgentsTeam().ListPlayers);
        var purse = 1.5 * pool.Max(player => player.GetPlayerPrice());
        team.SetListPlayers([]);
        team.TeamMoney = team.currentPayroll + purse;

        List<double> promised = [];
        for (var day = 0; day < 5; day++)
        {
            FreeAgentFinder.SearchForPotentialFreeAgents(team, pool, offseasonDay: day, new SeasonConfig());
            promised.Add(pool.Sum(player => player.getContractOfferedByTeam(team.id)?.money ?? 0));
        }

        Assert.All(promised, sum => Assert.InRange(sum, purse / 2, purse));
    }
}
