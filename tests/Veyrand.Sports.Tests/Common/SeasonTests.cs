using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Common;

public sealed class SeasonTests : IDisposable
{
    private readonly TestLeague league = TestLeague.Start(DataContainer.GameType.Basketball);

    private static DataContainer Data => DataContainer.Instance;

    public void Dispose() => league.Dispose();

    [Theory]
    [InlineData(4, "00001", 1)]
    [InlineData(9, "00001", 0)]
    [InlineData(9, "22001", 0)]
    [InlineData(9, "000-1", 1)]
    [InlineData(9, "02341", 1)]
    public void The_hall_of_fame_credits_the_club_of_most_recent_seasons(int seasonsPlayed, string clubOfEachYear, int credited)
    {
        var clubs = league.Basketball.ListTeams;
        var player = clubs[9].ListPlayers[0];
        player.seasonsCount = seasonsPlayed;
        clubs[9].ListPlayers.Remove(player);
        foreach (var club in clubOfEachYear.Select(digit => clubs.ElementAtOrDefault(digit - '0')))
        {
            club?.ListPlayers.Add(player);
            BasketballDataContainer.Instance.SaveSeasonStatsHistory(league.Basketball, Data.GetPlayer().SeasonsCount++, league.CoachTeam.id);
            club?.ListPlayers.Remove(player);
        }

        league.Season.AddPlayerToHallOfFame(clubs[1], league.CoachTeam, player, Data.GetPostmanEngine(), sendMessage: false);

        Assert.Equal(clubs[credited].id, Assert.Single(league.Season.mapHallOfFame).Key);
        Assert.Equal(clubs[credited] == league.CoachTeam ? 1 : 0, SouvenirEngine.GetInstance().GetListSouvenirs().Count);
    }

    [Fact]
    public void The_lottery_deals_the_first_seven_picks_to_the_foot_of_the_standings()
    {
        league.PlayDays(5);
        league.Basketball.SetDraftOrder();
        var standings = league.Basketball.GetStandings();
        var before = GetDraftOrder();

        league.Season.RunDraftLottery(standings, Data.GetPostmanEngine());

        Assert.Equal(Enumerable.Range(0, 7), standings.TakeLast(7).Select(team => team.draftOrder).Order());
        var order = GetDraftOrder();
        Assert.Equal(before.Except(standings.TakeLast(7)), order[7..]);
        var announced = Data.GetPostmanEngine().GetListAllMessages()[^1].body;
        Assert.All(order[..7].Index(), pick => Assert.Contains($"{pick.Index + 1}. {pick.Item.teamCompleteName}", announced));

        List<BasketballTeam> GetDraftOrder() => new BasketballDraftEngine().GetSortedTeamsForDraft(league.Season, league.Basketball.ListTeams);
    }
}
