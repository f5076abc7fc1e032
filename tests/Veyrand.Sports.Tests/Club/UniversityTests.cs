using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Club.ClubOffice;
using GameType = Veyrand.Core.Foundation.DataContainer.GameType;

namespace Veyrand.Sports.Tests.Club;

public class UniversityTests
{
    private static UniversityEngine Universities => UniversityEngine.GetInstance();

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void EachYearTwoGoDownAndTwoUp(GameType sport)
    {
        using var league = TestLeague.Start(sport);
        var founders = Universities.GetListUniversities().ConvertAll(university => university.CoachName);
        RestartClub();
        Assert.Equal(founders, Universities.GetListUniversities().ConvertAll(university => university.CoachName));
        Assert.All(Universities.UniversityMetadatas.ListMetadatas.Index(), entry => Assert.Equal(entry.Index, entry.Item.Id));

        for (var year = 1; year <= 2; year++)
        {
            var before = FirstLeague();
            league.PlaySeason();
            RestartClub();
            Assert.Equal((10, 8), (FirstLeague().Count, FirstLeague().Intersect(before).Count()));
            Assert.Equal(year, Universities.GetListUniversities().Sum(university => university.ChampionTitles));
        }

        static List<int> FirstLeague() => [.. Universities.GetListUniversities().Where(university => university.IsInFirstLeague).Select(each => each.Id)];
    }

    [Fact]
    public void TheCoachsUniversityEarnsBuildsAndChangesPolicy()
    {
        using var league = TestLeague.Start(GameType.Football);
        var catalogue = Universities.UniversityMetadatas;
        league.CoachTeam.overallWins = 99;
        Assert.False(Universities.CanTakeOwnership(Universities.GetUniversityById(19), league.CoachTeam));
        league.CoachTeam.overallWins = 100;
        Assert.True(Universities.CanTakeOwnership(Universities.GetUniversityById(19), league.CoachTeam));
        Universities.CoachTakesOwnership(league.CoachTeam, 19, Data.GetPersonaEngine());

        var enacted = new HashSet<string>();
        for (var year = 0; year < 4; year++)
        {
            var (mine, university) = (Universities.GetMyUniversityData(), Universities.GetUniversityById(19));
            Assert.Equal((year, false), (mine.ScholarYearsSpent, mine.HasDecidedTheBudget));
            var policies = mine.GetAvailablePolicies(university, catalogue);
            Assert.Equal(policies, mine.GetAvailablePolicies(university, catalogue));
            var buildings = mine.GetAvailableFacilities(university, catalogue).Where(building => building.Price <= mine.FacilityPoints).Take(1).ToList();
            var left = mine.FacilityPoints - buildings.Sum(building => building.Price);
            mine.SetBudget(league.CoachTeam, catalogue, university, 3, 0, 0, 12, [policies[0]], buildings);
            Assert.Equal((left + mine.BudgetFacilities, mine.BudgetMarketing + 1), (mine.FacilityPoints, mine.CollegePoints));
            enacted.Add(Assert.Single(mine.ListEnactedPolicies));
            Universities.OnMyUniversityBudgetSet(league.CoachTeam, Inbox, isCollegeMode: false);
            RestartClub();
            league.PlaySeason();
        }

        Assert.True(enacted.Count > 1);
        Assert.Equal(3, Universities.GetMyUniversityData().ListBuiltFacilities.Distinct().Count());
    }

    [Fact]
    public void InCollegeModeTheBudgetPaysTheTeamAndNobodyIsFired()
    {
        using var league = TestLeague.Start(GameType.Basketball, config: new SeasonConfig { SpecialSelectedGameMode = SpecialGameMode.College });
        var (mine, team, catalogue) = (Universities.GetMyUniversityData(), league.CoachTeam, Universities.UniversityMetadatas);
        var (money, points) = (team.teamMoney, team.TrainingPoints);
        (mine.Reputation, catalogue.ProbabilityToBeFired) = (3, 101);
        Universities.RetirePlayerInCollegeMode();
        mine.SetBudget(team, catalogue, Universities.GetUniversityById(mine.UniversityId), 1, 4, 3, 0, [], []);
        Assert.Equal(3200, Universities.OnMyUniversityBudgetSet(team, Inbox, isCollegeMode: true));
        Assert.Equal((money + 4, points + 3200), (team.teamMoney, team.TrainingPoints));

        league.PlaySeason();
        league.Step();
        RestartClub();
        Assert.Equal(1, Universities.GetMyUniversityData().ScholarYearsSpent);
        Assert.True(Universities.IsManagingUniversity());
        Universities.GetMyUniversityData().Reputation = 2;
        Universities.OnMyUniversityBudgetSet(league.CoachTeam, Inbox, isCollegeMode: false);
        Assert.False(Universities.IsManagingUniversity());
    }

    [Theory]
    [InlineData(12, 8, 0, 6)]
    [InlineData(8, 12, 5, 4)]
    [InlineData(8, 9, 4, 6)]
    [InlineData(-1, 0, 0, 6)]
    [InlineData(-1, 3, 3, 4)]
    public void TheYearIsJudgedByRankingAndDraft(int before, int now, int drafted, int reputation)
    {
        var mine = new MyUniversityData(0);
        mine.OnSeasonEnd(
            new UniversityData(0, "", now, isInFirstLeague: true) { LastYearRanking = before, DraftedPlayers = drafted }, isCollegeMode: false, 10);
        Assert.Equal(reputation, mine.Reputation);
    }

    [Fact]
    public void SpecialtiesNeverMakeMoreCatchesThanThrows()
    {
        using var league = TestLeague.Start(GameType.Football);
        var player = league.CoachTeam.GetListAllPlayers().Cast<FootballPlayer>().First(candidate => candidate.isOffensive());
        (player.careerPassingAttempts, player.careerPassingMade, player.careerReceivingTargets, player.careerReceivingReceptions) = (30, 20, 8, 5);
        new UniversityData(0, "", 0, isInFirstLeague: true) { FirstStrategy = 0, SecondStrategy = 2 }.ApplySpecialtiesOnPlayer(player);
        Assert.Equal((20, 5), (player.careerPassingAttempts, player.careerReceivingTargets));
    }
}
