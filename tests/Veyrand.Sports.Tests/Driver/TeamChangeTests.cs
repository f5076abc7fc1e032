using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;
using Veyrand.Sports.Tests.Careers;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Careers.CareerScript;

namespace Veyrand.Sports.Tests.Driver;

public class TeamChangeTests
{
    [Theory]
    [InlineData(40, 15, 40)]
    [InlineData(15, 40, 40)]
    public void The_user_moves_with_his_player_and_keeps_the_higher_count_of_skill_points(int own, int theirs, int after)
    {
        using var league = StartCareer();
        var (left, athlete) = (league.Team, league.Athlete);
        var joined = league.Basketball.ListTeams.First(team => team != left);
        (left.SkillPoints, joined.SkillPoints) = (own, theirs);

        DravikEngine.ChangeTeamInFranchiseMode(league.Basketball, Career, left, joined);

        Assert.Same(joined, Assert.Single(league.Basketball.ListTeams, team => team.ListPlayers.Contains(athlete)));
        Assert.Equal((joined.id, after), (Data.getPlayerTeamId(), joined.SkillPoints));
        league.PlayDays(2);
        Assert.Same(joined, league.CoachTeam);
    }

    [Fact]
    public void The_user_goes_to_the_club_that_signs_his_player()
    {
        using var league = StartCareer();
        var (season, left, athlete) = (league.Basketball, league.Team, league.Athlete);
        var joined = season.ListTeams.First(team => team != left);
        left.RemoveGivenPlayers([athlete]);
        season.AddPlayersToFreeAgency([athlete]);

        var offer = new SportsContract(1, 0, isExtension: false, isMinorTeam: false) { teamId = joined.id };
        season.PlayerAcceptsContract(athlete, season.GetFreeAgentsTeam(), isPlayerTeam: false, left.id, Data.GetPostmanEngine(), offer);

        Assert.Same(joined, league.Team);
        Assert.Equal((joined.teamCompleteName, 2), (Letters[^1].subject, athlete.currentContract.remainingDuration));
        league.PlayDays(1);
        Assert.True(Career.FranchisePoints > 250);
    }

    [Fact]
    public async Task A_suggested_baseball_trade_can_be_made_and_voids_the_offers_for_the_player_who_left()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Baseball);
        var (season, own) = (league.Baseball, (BaseballTeam)league.CoachTeam);
        var sent = own.listBatters.MaxBy(batter => batter.GetPlayerRating());
        var suggestions = await BaseballTrader.TradeAroundGivenPlayer(own, sent, season);
        Assert.InRange(suggestions.Count, 1, 5);
        var received = suggestions[0];
        var other = season.ListTeams.Single(team => team.GetListAllPlayers().Contains(received));
        var stale = OfferFor(sent);
        var standing = OfferFor(own.listPitchers[0]);

        BaseballTrader.ValidateTrade<SportsPlayer>(own, other, [sent], [received]);
        DravikEngine.CleanTradeOffers(season, [stale, standing]);

        Assert.Same(other, Assert.Single(season.ListTeams, team => team.GetListAllPlayers().Contains(sent)));
        Assert.Same(own, Assert.Single(season.ListTeams, team => team.GetListAllPlayers().Contains(received)));
        Assert.DoesNotContain(sent, own.BattingLineup);
        Assert.Equal([standing], Data.getListTradeOffers());
        league.PlayDays(2);

        TradeOffer OfferFor(SportsPlayer wanted) => new(
            other.id,
            own.id,
            [other.listBatters.First(batter => batter != received).id],
            [wanted.id],
            proposingTeamOffersPick: false,
            secondTeamOffersPick: false);
    }
}
