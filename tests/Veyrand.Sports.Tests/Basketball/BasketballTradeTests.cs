using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Basketball;

/// <summary>Trades between the clubs of a real league.</summary>
public sealed class BasketballTradeTests : IDisposable
{
    private readonly TestLeague league = TestLeague.Start(DataContainer.GameType.Basketball);

    public BasketballTradeTests() => Teams.ForEach(team => team.TeamMoney = 1000);

    private List<BasketballTeam> Teams => league.Basketball.ListTeams;

    public void Dispose() => league.Dispose();

    [Fact]
    public void ATradeIsRecordedWholeAndItsPickCannotBeGivenAgain()
    {
        league.PlayDays(2);
        var (coach, other, third) = (Teams[0], Teams[1], Teams[2]);
        var (given, received) = (coach.ListPlayers[0], other.ListPlayers[0]);

        Assert.True(BasketballTrader.ValidateTrade<BasketballPlayer>(coach, other, [given], [received], [0], [1]));

        Assert.Equal([other, coach], new[] { given, received }.Select(player => Teams.Single(team => team.HasPlayer(player))));
        var record = TestLeague.SaveAndLoad(DataContainer.Instance.GetTradeHistory())[^1];
        Assert.Equal((coach.id, other.id, 1, 2), (record.FirstTeamId, record.SecondTeamId, record.TradeYear, record.TradeDay));
        Assert.Equal((given.id, received.id), (record.ListCoachTeamGivenPlayerIds.Single(), record.ListSecondTeamGivenPlayerIds.Single()));
        Assert.Equal((0, 1), (record.ListCoachTeamGivenPicks.Single(), record.ListSecondTeamGivenPicks.Single()));

        Assert.False(BasketballTrader.ValidateTrade<BasketballPlayer>(coach, third, [received], [third.ListPlayers[0]], [0], []));
        Assert.False(BasketballTrader.ValidateTrade<BasketballPlayer>(coach, third, [given], [third.ListPlayers[0]], [], []));
        Assert.Equal((other.id, true), (coach.FirstPickTeamGivenToId, coach.HasPlayer(received)));
        Assert.True(BasketballTrader.IsTradeAcceptableWithPicks(league.Basketball, coach, 0, 4));
        Assert.False(BasketballTrader.IsTradeAcceptableWithPicks(league.Basketball, coach, 0, 5));
    }

    [Fact]
    public void AClubMustBeAbleToPayANewPlayerThisYearAndNext()
    {
        var club = Teams[3];
        club.ListPlayers.Clear();
        club.TeamMoney = 20;
        (int Salary, int? NextSalary, bool IsAffordable)[] offers = [(20, null, true), (21, null, false), (10, 20, true), (10, 21, false)];

        Assert.All(offers, offer =>
        {
            var player = new FixedPlayer { currentContract = Pay(offer.Salary), nextContract = offer.NextSalary is { } salary ? Pay(salary) : null };
            Assert.Equal(offer.IsAffordable, Trader.IsTradeAcceptableRegardingTeamMoney(club, [], [player]));
        });

        static SportsContract Pay(int money) => new(1, money, isExtension: false, isMinorTeam: false);
    }

    [Fact]
    public void AComputerTeamAsksForWhatItLacksAndAStaleOfferChangesNothing()
    {
        var proposer = Teams[5];
        proposer.ListPlayers.FindAll(player => player.IsCenter()).ForEach(player => player.ChangePosition(BasketballPlayer.POSITION_PG));

        var offer = Assert.Single(FindOffers(canSearchForBigDeal: false), offer => offer.proposingTeamId == proposer.id);

        var other = Teams.Single(team => team.id == offer.secondTeamId);
        var (given, wanted) = (proposer.getPlayerById(offer.listProposingTeamPlayersId[0]), (BasketballPlayer)other.getPlayerById(
            offer.listWantedPlayersId[0]));
        Assert.Contains(proposer.listTeamNeeds, need => wanted.isPlayingAtPosition(need.Item1) && need.Item2 > 1);
        Assert.InRange(wanted.GetPlayerRating(), given.GetPlayerRating() - 14, Math.Min(86, given.GetPlayerRating() + 14));
        List<TradeOffer> stored = [offer];
        Assert.False(BasketballTrader.CleanTradeOffers(league.Basketball, stored));

        BasketballTrader.AcceptTrade(league.Basketball, offer, proposer, other);
        BasketballTrader.AcceptTrade(league.Basketball, offer, proposer, other);

        Assert.Equal([other, proposer], new[] { given, wanted }.Select(player => Teams.Single(team => team.HasPlayer(player))));
        Assert.Single(DataContainer.Instance.GetTradeHistory());
        Assert.True(BasketballTrader.CleanTradeOffers(league.Basketball, stored));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALoserSellsItsStarOnlyToAContenderThatOwnsItsPick(bool ownsPick)
    {
        var seller = Teams.Skip(1).MaxBy(team => team.getBestPlayer().GetPlayerRating());
        var star = (BasketballPlayer)seller.getBestPlayer();
        var buyer = Teams.Skip(1).MinBy(team => team.ListPlayers[star.Position].GetPlayerRating());
        star.currentContract = new SportsContract(2, 20, isExtension: false, isMinorTeam: false);
        Teams.ForEach(team => team.EconomyIsRebuilding = team == seller);
        league.Season.getTeamStatsById(buyer.id).wins = 20;
        buyer.FirstPickTeamGivenToId = ownsPick ? null : Teams[0].id;

        FindOffers(canSearchForBigDeal: true);

        Assert.Equal((ownsPick, ownsPick ? seller.id : Teams[0].id), (buyer.HasPlayer(star), buyer.FirstPickTeamGivenToId));
    }

    [Fact]
    public async Task WhatTheTraderSuggestsToTheCoachIsAccepted()
    {
        var (coach, config) = (Teams[0], league.Season.GetSeasonConfig());
        var own = coach.ListPlayers.OrderByDescending(player => player.GetPlayerRating()).ToList();
        var others = Teams.Skip(1).SelectMany(team => team.ListPlayers).ToList();

        var completed = others.Select(wanted => (Wanted: wanted, Offer: BasketballTrader.MakeItWork(config, coach, [own[^1]], [wanted], null)))
            .Where(deal => deal.Offer != null).ToList();
        var matches = await BasketballTrader.TradeAroundGivenPlayer(config, coach, own[2], league.Basketball, maxResults: 5);

        Assert.NotEmpty(completed);
        Assert.All(completed, deal => Assert.True(deal.Wanted.GetPlayerRating() is 88 or 89 || IsAccepted(deal.Offer, deal.Wanted)));
        Assert.All(completed, deal => Assert.Distinct(deal.Offer));
        Assert.Equal(5, matches.Count(match => IsAccepted([own[2]], match)));

        bool IsAccepted(List<BasketballPlayer> offer, BasketballPlayer wanted) =>
            Trader.IsTradeAcceptableForSecondTeam(config, offer, [wanted], null, [], [], -1, -1) <= 0;
    }

    private List<TradeOffer> FindOffers(bool canSearchForBigDeal) =>
        BasketballTrader.GenerateTradeOffersBetweenTeams(Teams, league.Basketball.ListTeamsStats, Teams[0].id, canSearchForBigDeal, analyticsSender: null);
}
