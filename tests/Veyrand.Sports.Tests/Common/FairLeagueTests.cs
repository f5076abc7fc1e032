using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using GameType = Veyrand.Core.Foundation.DataContainer.GameType;

namespace Veyrand.Sports.Tests.Common;

/// <summary>What every club of a league can count on.</summary>
public class FairLeagueTests
{
    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void The_worst_clubs_draft_first(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        league.PlayUntil(() => league.Season.isInPlayoffs);
        var order = new BaseballDraftEngine().GetSortedTeamsForDraft(league.Season, league.Season.GetAllTeams());
        var wins = order.ConvertAll(team => league.Season.getTeamStatsById(team.id).wins);
        Assert.Equal(wins.Order(), wins);
        Assert.True(wins[0] < wins[^1]);
        Assert.Equal(Enumerable.Range(0, order.Count), order.ConvertAll(team => team.draftOrder));
    }

    [Theory]
    [InlineData(GameType.Baseball)]
    [InlineData(GameType.Football)]
    public void When_the_coach_trains_a_player_every_club_trains_one_for_its_own_points(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        var player = league.CoachTeam.GetListAllPlayers()[0];
        player.playerLevel = SportsPlayer.PLAYER_LEVEL_ALL_STAR;
        var before = league.Season.GetAllTeams().ToDictionary(
            team => team,
            team => (
                team.TrainingPoints,
                Players: team.GetListAllPlayers().ConvertAll(one => (one, one.TrainingBonus, Price: one.GetNextTrainingLevelPrice()))));

        league.Season.TrainPlayer(player, league.CoachTeam);

        Assert.Equal(1, player.TrainingBonus);
        Assert.All(before, club =>
        {
            var trained = Assert.Single(club.Value.Players, entry => entry.one.TrainingBonus != entry.TrainingBonus);
            Assert.Equal(club.Value.TrainingPoints - trained.Price, club.Key.TrainingPoints);
        });
    }

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void A_refused_offer_is_closed(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        var player = league.CoachTeam.GetListAllPlayers().MaxBy(one => one.GetPlayerPrice());
        player.listOfferedContract.Add(new SportsContract(2, 0.1, isExtension: true, isMinorTeam: false, league.CoachTeam.id, 50));
        league.Step();
        Assert.Empty(player.listOfferedContract);
        Assert.Null(player.nextContract);
    }

    [Theory]
    [InlineData(GameType.Baseball)]
    [InlineData(GameType.Football)]
    public void Free_agents_whom_nobody_wanted_for_a_year_are_gone(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        league.PlaySeason();
        var unwanted = GetPool().ConvertAll(player => player.id);
        Assert.NotEmpty(unwanted);
        league.Step();
        var everybody = league.Season.GetAllTeams().SelectMany(team => team.GetListAllPlayers()).Concat(GetPool());
        Assert.DoesNotContain(everybody, player => unwanted.Contains(player.id));

        List<SportsPlayer> GetPool() =>
            (sport == GameType.Football ? (SportsTeam)league.Football.getFreeAgentsTeam() : league.Baseball.getFreeAgentsTeam()).GetListAllPlayers();
    }

    [Theory]
    [InlineData(GameType.Baseball)]
    [InlineData(GameType.Football)]
    public void No_two_players_of_a_club_have_one_name(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        league.PlaySeason();
        league.Step();
        Assert.All(league.Season.GetAllTeams(), club => Assert.Distinct(club.GetListAllPlayers().Select(player => player.name)));
    }

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void A_newcomer_is_told_apart_from_his_namesake_unless_the_user_named_him(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        var name = league.CoachTeam.GetListAllPlayers()[0].name;
        var newcomers = league.Season.GetAllTeams().First(club => club != league.CoachTeam).GetListAllPlayers().Take(2).ToList();
        newcomers[1].IsMyFranchisePlayer = true;
        foreach (var newcomer in newcomers)
        {
            newcomer.name = name;
            league.CoachTeam.AddNewPlayer(newcomer, reorganizePitchingStaff: false);
        }

        Assert.EndsWith(". " + name, newcomers[0].name);
        Assert.Equal(name, newcomers[1].name);
    }
}
