using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;
using Xunit;

namespace Veyrand.Sports.Tests.Baseball;

public class TeamTests
{
    [Theory]
    [InlineData(10, 13, 4)]
    [InlineData(8, 10, 5)]
    [InlineData(7, 10, 3)]
    [InlineData(6, 10, 2)]
    [InlineData(5, 10, 1)]
    [InlineData(0, 0, 3)]
    public void A_team_steals_as_boldly_as_it_has_succeeded(int steals, int attempts, int strategy)
    {
        var team = Ballplayers.Team();
        (team.listBatters[0].seasonSteals, team.listBatters[0].seasonStealsAttempts) = (steals, attempts);
        team.updateStealsStrategy();
        Assert.Equal(strategy, team.stealStrategy);
    }

    [Fact]
    public void The_injured_sit_and_the_rested_pitch()
    {
        var team = Ballplayers.Team();
        var (hurt, tired, benched) = (team.listBatters[0], team.listPitchers[0], team.listPitchers[1]);
        (hurt.initialHomeruns, hurt.InjuryDays, tired.energy, benched.isSetAsReliever) = (100, 3, 10, true);

        team.rotateLineup(optimized: false, forPlayoffs: false);

        Assert.Same(hurt, team.listBatters[^1]);
        Assert.Equal((2, 3), (team.listPitchers.IndexOf(tired), team.listPitchers.IndexOf(benched)));
    }

    [Theory]
    [InlineData(null, 37, false, false)]
    [InlineData(null, 38, false, true)]
    [InlineData("", 38, false, true)]
    [InlineData(null, 41, true, false)]
    [InlineData("legend", 44, false, false)]
    [InlineData("legend", 45, true, true)]
    public void Players_retire_by_age_and_an_empty_id_makes_no_legend(string uniqueId, int age, bool isCoachTeam, bool retires)
    {
        var team = Ballplayers.Team();
        (team.listPitchers[0].uniqueId, team.listPitchers[0].age) = (uniqueId, age);
        Assert.Equal(retires ? (1, 5) : (0, 6), (team.retireOldPlayers(isCoachTeam).Count, team.listPitchers.Count));
    }

    [Fact]
    public void Needs_weigh_numbers_and_ratings()
    {
        var team = Ballplayers.Team(batters: 0, starters: 6);
        team.listBatters = [Ballplayers.Rated(99), Ballplayers.Rated(91), .. Enumerable.Range(0, 3).Select(_ => Ballplayers.Rated(40, "2B"))];
        var needs = team.listTeamNeeds.ToDictionary(need => need.Item1, need => need.Item2);
        Assert.Equal([0.1, 0, 2, 0, 2], [needs["1B"], needs["2B"], needs["C"], needs["SP"], needs["RP"]]);
    }

    [Theory]
    [InlineData(12, 4, "batter", "starter", false)]
    [InlineData(13, 4, "batter", "starter", true)]
    [InlineData(12, 4, "starter", "starter", true)]
    [InlineData(12, 4, "starter", "reliever", false)]
    [InlineData(12, 5, "reliever", "starter", false)]
    public void A_trade_must_leave_the_minimums(int batters, int starters, string sent, string received, bool isAllowed)
    {
        var team = Ballplayers.Team(batters, starters);
        Assert.Equal(isAllowed, BaseballTrader.isTradeAcceptableRegardingRosterSize(team, [One(team, sent)], [One(Ballplayers.Team(), received)]));

        static SportsPlayer One(BaseballTeam team, string kind) =>
            kind == "batter" ? team.listBatters[0] : kind == "starter" ? team.ListStarters[0] : team.ListRelievers[0];
    }

    [Fact]
    public void Trade_values_follow_their_curves()
    {
        var (legend, prospect, star) = (Ballplayers.Rated(80), Ballplayers.Rated(84), Ballplayers.Rated(85));
        (legend.uniqueId, prospect.potential, star.potential) = ("legend", 10, 10);
        Assert.Equal(172, BaseballTrader.GetPlayerTradeRating(legend, isOnTradeBlock: false));
        Assert.Equal(137, BaseballTrader.GetPlayerTradeRating(legend, isOnTradeBlock: true));
        Assert.Equal((94, 119), (BaseballTrader.getCoachPlayerTradeRating(prospect), BaseballTrader.getCoachPlayerTradeRating(star)));
    }

    [Theory]
    [InlineData(75, "60 80")]
    [InlineData(88, "60 86 80")]
    [InlineData(87, null)]
    [InlineData(90, null)]
    public void An_offer_is_completed_with_the_cheapest_players_that_will_do(int wanted, string ratings)
    {
        var team = new BaseballTeam { listBatters = [Ballplayers.Rated(60), Ballplayers.Rated(86), Ballplayers.Rated(80), Ballplayers.Rated(50)] };
        var offer = BaseballTrader.makeItWork(team, [team.listBatters[0]], [Ballplayers.Rated(wanted)], null);
        Assert.Equal(ratings, offer == null ? null : string.Join(' ', offer.Select(player => player.GetPlayerRating())));
    }

    [Theory]
    [InlineData(130, 0, 0, true)]
    [InlineData(130, 5, 0, false)]
    [InlineData(130, 0, 5, false)]
    [InlineData(110, 5, 5, true)]
    public void A_club_drafts_for_its_weakest_point(int careerHits, int starterEra, int bullpenEra, bool takesBatter)
    {
        var team = Ballplayers.Team();
        team.listBatters.ForEach(batter => (batter.initialHits, batter.seasonAtBat, batter.seasonHits) = (careerHits, 10, 4));
        team.listPitchers.ForEach(pitcher => (pitcher.seasonInningsPlayed, pitcher.seasonRuns) = (9, pitcher.isStarter ? starterEra : bullpenEra));
        (team.draftBattersStrategy, team.draftPitchersStrategy) = (0, 0);
        var prospects = new BaseballDraftClass
        {
            listBatters = [Ballplayers.Rated(60), Ballplayers.Rated(80)],
            listPitchers = [Ballplayers.Pitcher(4), Ballplayers.Pitcher(3)],
        };

        var pick = new BaseballDraftEngine().ChoosePlayerToDraft<BaseballPlayer, BaseballTeam>(prospects, null, team, 0);

        Assert.Same(takesBatter ? prospects.listBatters[1] : prospects.listPitchers[1], pick);
    }
}
