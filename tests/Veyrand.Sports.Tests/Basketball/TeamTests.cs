using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Basketball;

public sealed class TeamTests : IDisposable
{
    private readonly TestLeague league = Court.StartLeague();

    public void Dispose() => league.Dispose();

    [Theory]
    [InlineData(ScoutingReport.ScoutingReportAccuracy.LOW, 15, 5)]
    [InlineData(ScoutingReport.ScoutingReportAccuracy.HIGH, 5, 15)]
    public void Flawless_scouts_mark_the_best_guards_and_big_men_once(ScoutingReport.ScoutingReportAccuracy accuracy, int guards, int bigMen)
    {
        var draftClass = new BasketballDraftClass();
        draftClass.GeneratePlayers();
        var scouts = ScoutingEngine.GetInstance().GetDraftScouts();
        scouts.LeaderScout = null;
        Assert.False(draftClass.AutoScoutDraft());

        scouts.LeaderScout = scouts.PitchingScout = scouts.BattingScout = new DraftScout("Scout", universityId: 0, age: 40, "Home")
        {
            LeaderSkill = 100,
            PitchingSkill = 100,
            BattingSkill = 100,
            ScoutingAccuracy = accuracy,
        };
        Assert.True(draftClass.AutoScoutDraft() && draftClass.AutoScoutDraft());

        var ranking = draftClass.ListPlayers.OrderByDescending(BasketballDraftClass.GetDraftRating).ToLookup(player => player.IsGuard(), player => player.id);
        Assert.Equal([.. ranking[true].Take(guards), .. ranking[false].Take(bigMen)], draftClass.listFavoritePlayers);
    }

    [Fact]
    public void The_two_last_of_the_upper_division_change_places_with_the_two_first_of_the_lower()
    {
        var season = league.Basketball;
        var (upper, lower) = (season.ListTeams.FindAll(team => team.conference == 0), season.ListTeams.FindAll(team => team.conference == 1));
        foreach (var (place, team) in upper.Concat(lower).Index())
        {
            var record = season.getTeamStatsById(team.id);
            (record.wins, record.loses) = (30 - place, place);
        }

        season.CollegeChangeDivisions();

        Assert.Equal([.. upper[..^2], .. lower[..2]], upper.Concat(lower).Where(team => team.conference == 0));
    }

    // Players as position and rating; an "i" marks an injury.
    [Theory]
    [InlineData("4:70 3:70 2:70 1:70 0:70 0:75", "0:75 1:70 2:70 3:70 4:70 0:70")]
    [InlineData("0:70 0:80 2:85 2:75 3:70 4:70", "0:80 0:70 2:85 3:70 4:70 2:75")]
    [InlineData("0:88i 0:70 1:70 2:70 3:70 4:70", "0:70 1:70 2:70 3:70 4:70 0:88")]
    [InlineData("0:85 1:92 1:93 2:70 3:70 4:70", "1:92 1:93 2:70 3:70 4:70 0:85")]
    [InlineData("0:96 0:95 1:70 2:70 3:70 4:70", "0:96 1:70 2:70 3:70 4:70 0:95")]
    [InlineData("0:71 0:70 1:70 2:72 2:71 2:70", "0:71 1:70 2:72 2:71 0:70 2:70")]
    public void The_best_fit_starts_at_each_position(string roster, string lineup)
    {
        var team = new BasketballTeam
        {
            ListPlayers = [.. roster.Split(' ').Select(text => Rated(text[0] - '0', text[2..4].toInt(), isInjured: text.EndsWith('i')))],
        };
        team.OrganizePositions();
        Assert.Equal(lineup, string.Join(' ', team.ListPlayers.Select(player => $"{player.Position}:{player.GetPlayerRating()}")));
    }

    [Theory]
    [InlineData(SportsTeam.ECONOMY_STRATEGY_REGULAR, 7, 4)]
    [InlineData(SportsTeam.ECONOMY_STRATEGY_NEGOTIATE, 9, 3)]
    [InlineData(SportsTeam.ECONOMY_STRATEGY_SABERMETRICS, 10, 1)]
    public void Extensions_go_to_stars_while_the_budget_lasts(int strategy, int offers, double money)
    {
        var team = new BasketballTeam
        {
            TeamMoney = 30,
            EconomyStrategy = strategy,
            ListPlayers = [Rated(0, 84), .. Enumerable.Range(0, 10).Select(_ => Rated(0, 88))],
        };
        team.ListPlayers.ForEach(player => player.currentContract = new SportsContract(1, 0, isExtension: false, isMinorTeam: false));
        team.OffersExtensionToBestPlayers();
        Assert.Empty(team.ListPlayers[0].listOfferedContract);
        Assert.Equal(Enumerable.Repeat(money, offers), team.ListPlayers.SelectMany(player => player.listOfferedContract).Select(offer => offer.money));
    }

    [Fact]
    public void The_farm_team_is_on_the_coachs_payroll_and_trains_his_rookies()
    {
        var (team, farm) = (league.Basketball.ListTeams[0], DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>());
        var thirdBest = team.ListPlayers.GroupBy(player => player.Position).MaxBy(post => post.Count()).MinBy(player => player.GetPlayerRating());
        var (payroll, rookie) = (team.currentPayroll, thirdBest);
        rookie.playerLevel = SportsPlayer.PLAYER_LEVEL_ROOKIE;
        farm.AddPlayerToMinorTeam(team, rookie);
        Assert.Equal(payroll, team.currentPayroll);

        league.PlayDays(35);
        Assert.Equal((35, 0), (farm.Wins + farm.Losses, rookie.seasonGames));
        Assert.InRange(rookie.TrainingBonus, 1, 5);
        farm.RecallPlayerFromMinorTeam(team, rookie);
        Assert.True(team.HasPlayer(rookie) && !farm.ListPlayers.Contains(rookie));
    }

    [Fact]
    public void A_club_drafts_a_star_else_for_its_greatest_need()
    {
        var team = new BasketballTeam { ListPlayers = [Rated(0, 70), Rated(1, 70), Rated(3, 70), Rated(3, 70), Rated(4, 60)] };
        var (guard, forward, center, star) = (Rated(1, 89), Rated(2, 61), Rated(4, 75), Rated(0, 91));
        BasketballPlayer Pick(int round, params List<BasketballPlayer> prospects) =>
            new BasketballDraftEngine().ChoosePlayerToDraft<BasketballPlayer, BasketballTeam>(
                new BasketballDraftClass { ListPlayers = prospects }, null, team, round);

        Assert.Same(forward, Pick(1, guard, center, forward));
        Assert.Same(center, Pick(1, guard, Rated(4, 74), center));
        Assert.Same(forward, Pick(1, star, forward));
        Assert.Same(star, Pick(2, star, forward));
        Assert.Null(Pick(1));
    }

    private static BasketballPlayer Rated(int position, int rating, bool isInjured = false)
    {
        var player = new BasketballPlayer { Position = position, InjuryDays = isInjured ? 3 : 0 };
        while (player.GetPlayerRating() < rating)
        {
            player.TrainingBonus += 8;
        }

        return player;
    }
}
