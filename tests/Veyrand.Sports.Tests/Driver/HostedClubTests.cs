using System.Text.RegularExpressions;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Driver;

/// <summary>The club that the seasons leave to a coach, as the league program runs it.</summary>
public partial class HostedClubTests
{
    private static DataContainer Data => DataContainer.Instance;

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void The_farm_team_plays_as_often_as_the_club_and_not_in_the_preseason(DataContainer.GameType sport)
    {
        using var league = TestLeague.Start(sport);
        league.PlaySeason();
        league.PlayUntil(() => league.Host.Year == 2 && league.Season.isInPlayoffs);

        var (club, farm) = (league.Season.getTeamStatsById(league.CoachTeam.id), Data.GetMinorTeam<MinorTeam>());
        Assert.Equal(club.wins + club.loses, farm.Wins + farm.Losses);
    }

    [Theory]
    [InlineData("Basketball", SpecialGameMode.None, "Alumni cup, Back from the farm team, Gave interviews, Gave the farm team more, Hired as a scout, "
        + "Hired for the farm team, In-season tournament, Lived through, Sent to the farm team, Traded, Trained, World Cup")]
    [InlineData("Basketball", SpecialGameMode.College, "Built, College budget, College policy, Gave interviews, Hired as a scout, Lived through, "
        + "Trained, World Cup")]
    [InlineData("Baseball", SpecialGameMode.None, "Back from the farm team, Gave the farm team more, Hired as a scout, Hired for the farm team, Lived through, "
        + "Sent to the farm team, Signed from abroad, Traded, Trained")]
    [InlineData("Football", SpecialGameMode.None, "Back from the farm team, Gave the farm team more, Hired as a scout, Hired for the farm team, Lived through, "
        + "Sent to the farm team, Trained")]
    public void A_coach_does_all_that_his_sport_offers(string sport, SpecialGameMode mode, string deeds)
    {
        using var league = TestLeague.Start(Enum.Parse<DataContainer.GameType>(sport), config: new SeasonConfig { SpecialSelectedGameMode = mode });
        var done = new SortedSet<string>(StringComparer.Ordinal);

        league.CoachTeam.AddTrainingPoints(10_000);

        // Some chances come once in many years.
        for (var year = 1; year <= 8 || (year <= 25 && done.Count < deeds.Split(", ").Length); year++)
        {
            league.PlaySeason();
            done.UnionWith(league.Host.Progress.CoachDeeds.Select(deed => deed[0]).Where(deed => deed != "Taught"));
        }

        Assert.Equal(deeds, string.Join(", ", done));
    }

    [Fact]
    public void A_farm_team_does_not_bear_the_name_of_its_club()
    {
        // With this seed the first name drawn is the club's own.
        using var league = TestLeague.Start(DataContainer.GameType.Football, seed: 21);
        Assert.NotEqual(league.CoachTeam.name, Data.GetMinorTeam<MinorTeam>().Name);
    }

    [Fact]
    public void The_leader_in_interceptions_made_them()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        league.PlayDays(8);
        var leader = league.Host.Sport.GetLeaders().Single(leader => leader.Category == "Interceptions");
        Assert.True(((FootballPlayer)leader.Player).isDefensive());
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(5, false)]
    public void A_football_club_that_hardly_won_tries_other_plays(int wins, bool forgets)
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        league.PlaySeason();
        league.Season.getTeamStatsById(league.CoachTeam.id).wins = wins;
        league.Step();

        var club = league.Football.getTeamById(league.CoachTeam.id);
        Assert.Equal(forgets, club.StrategyLearner.GetListOffenseNodes().Count == 0);
    }

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void The_grades_of_a_draft_tell_the_clubs_apart(DataContainer.GameType sport)
    {
        using var league = TestLeague.Start(sport);
        string[] grades = [];
        league.PlayUntil(() => (grades = FindGrades()).Length > 0);

        Assert.Equal(30, grades.Length);
        Assert.InRange(grades.Count(grade => grade == "80"), 0, 5);
        Assert.InRange(grades.Distinct().Count(), 10, 30);
    }

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void No_club_pays_more_than_it_has_and_nobody_earns_more_than_the_ceiling(DataContainer.GameType sport)
    {
        using var league = TestLeague.Start(sport);
        for (var year = 1; year <= 3; year++)
        {
            league.PlaySeason();
            Assert.All(league.Season.GetAllTeams(), club =>
            {
                Assert.InRange(club.currentPayroll, 0, club.teamMoney + 0.001);
                Assert.All(club.GetListAllPlayers(), player => Assert.InRange(player.currentContract?.money ?? 0, 0, 40));
            });
        }
    }

    private static string[] FindGrades() =>
    [
        .. Data.GetPostmanEngine().GetListAllMessages()
            .SelectMany(message => Grade().Matches(message.body))
            .Select(match => match.Groups[1].Value),
    ];

    [GeneratedRegex(@"\((\d+)/80\)")]
    private static partial Regex Grade();
}
