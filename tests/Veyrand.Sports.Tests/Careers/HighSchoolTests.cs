/*
 * Runs the high school league that is played beside a basketball season and checks its champions,
 * its graduates and the rise of the coach's school. HighSchoolEngine holds the current season,
 * which Schools and Cup look up afresh on each use, so a new season is seen at once. The first
 * test drives it through the real league, while PlayLateYears steps the cup directly, with or
 * without TrainStarters, to compare the share of games won.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Careers.CareerScript;

namespace Veyrand.Sports.Tests.Careers;

public class HighSchoolTests
{
    private static HighSchoolEngine Schools => HighSchoolEngine.GetInstance();

    private static HighSchoolSeason Cup => Schools.GetSeason();

    [Fact]
    public void Three_school_years_have_their_champions_and_send_players_to_university()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var rules = Schools.HighSchoolMetadatas;
        Schools.CreateSeason(league.Season);
        Assert.Equal(league.CoachTeam.coachName, Cup.GetCoachTeam<BasketballTeam>().coachName);
        var firstClass = Cup.GetCoachTeam<BasketballTeam>().ListPlayers.ConvertAll(player => player.id);
        for (var year = 1; year <= 3; year++)
        {
            HireAndTrain();
            // Stops three days into the cup, so that the restart falls in the middle of it.
            league.PlayUntil(() => league.Season.currentDay == rules.RealSeasonStartingDate + 3);
            Assert.Equal(3, Cup.CurrentChampionshipDay);
            league.Restart();
            league.PlaySeason();

            Assert.All(Cup.ListTeamStats, stats => Assert.Equal(rules.SeasonLength, stats.wins + stats.loses));
            // Each year adds one title and older ones stay, so the awards of all teams add up to
            // the number of years played.
            Assert.Equal(year, Cup.ListTeams.Sum(team => team.GetAwardsCount(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION)));
            Assert.All([Cup.SeasonEndResultTitle, Cup.SeasonEndResultText, Cup.SeasonEndMiscNewsTitle, Cup.SeasonEndMiscNewsText], AssertFinished);
            // The letters are copied, so that Except below leaves just those the next step has
            // sent.
            var (students, letters) = (Cup.ListPlayersGoingToUniversity.Count, Letters.ToList());
            league.Step();

            Assert.InRange(Cup.ListPlayersGoingToUniversity.Count - students - rules.CountPlayersGoingToUniversity, 0, 1);
            Assert.All(Cup.ListTeams.SelectMany(team => team.ListPlayers), player => Assert.True(player.age < rules.EndHighSchoolAge));
            Assert.Single(Letters.Except(letters), letter => letter.tag == "High School");
        }

        Assert.DoesNotContain(Cup.GetCoachTeam<BasketballTeam>().ListPlayers, player => firstClass.Contains(player.id));
    }

    /// <summary>
    /// Playoffs lift a school from level 1 to 2 but no further, while a first cup takes it from 1
    /// straight to 3. At level 3 two cups are not enough for a rise; five are, but lead only to 4,
    /// and from 4 to 5. The budget is the new level plus 1 for the met goal: the last row ends with
    /// level 5 and a budget of 6.
    /// </summary>
    [Theory]
    [InlineData(1, false, false, 0, 1)]
    [InlineData(1, true, false, 0, 2)]
    [InlineData(1, true, true, 1, 3)]
    [InlineData(2, true, false, 0, 2)]
    [InlineData(3, true, true, 2, 3)]
    [InlineData(3, true, true, 5, 4)]
    [InlineData(4, true, true, 5, 5)]
    public void A_school_rises_with_its_cups_and_a_met_goal_adds_to_its_budget(int level, bool hasMadePlayoffs, bool hasWon, int cups, int expected)
    {
        var goal = new HighSchoolGoal { Type = HighSchoolGoal.GoalType.Champion };
        var team = new CoachHighSchoolTeam { Level = level, SeasonGoalId = goal.Id };

        team.RestartSeason(new HighSchoolMetadatas { ListSeasonGoals = [goal] }, new SportsTeamStats("school"), hasMadePlayoffs, hasWon, cups);

        Assert.Equal((expected, expected + (hasWon ? 1 : 0)), (team.Level, team.YearBudget));
    }

    [Fact]
    public void Training_makes_the_difference_for_a_school()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var (trained, idle) = (PlayLateYears(league, isTraining: true), PlayLateYears(league, isTraining: false));
        Assert.True(trained > 0.45 && idle < 0.25, $"Won {trained:P0} with training, {idle:P0} without");
    }

    /// <summary>The share of games that four schools win once their first class has left.</summary>
    private static double PlayLateYears(TestLeague league, bool isTraining)
    {
        List<int> wins = [];
        for (var school = 0; school < 4; school++)
        {
            Schools.CreateSeason(league.Season);
            for (var year = 1; year <= 6; year++)
            {
                // Set before the first day, since TrainStarters pays from the points it brings. An
                // idle school leaves its whole budget unspent.
                Schools.SetBudget([0, isTraining ? Cup.CoachHighSchoolTeam.YearBudget : 0, 0, 0]);
                while (Cup.CurrentStep != WorldCup.WorldCupStep.FINISHED)
                {
                    Cup.GenerateCurrentDayGames();
                    if (isTraining)
                    {
                        TrainStarters();
                    }

                    Cup.StartNextStep(league.Season, DataContainer.Instance.GetPersonaEngine(), DataContainer.Instance.GetPostmanEngine());
                }

                // Has to be read before RestartSeason begins the next year.
                wins.Add(Cup.GetTeamStatsById(Cup.CoachTeamId).wins);
                Schools.RestartSeason(league.CoachTeam, DataContainer.Instance.GetPostmanEngine());
            }
        }

        // Six entries make one school. Skipping three leaves years 4 to 6, whose wins are averaged
        // and divided by the games of a season: 10 wins a year out of 20 games would give 0.5.
        return wins.Chunk(6).Average(years => years.Skip(3).Average()) / Schools.HighSchoolMetadatas.SeasonLength;
    }

    /// <summary>Brings on whatever is cheapest among the first five.</summary>
    private static void TrainStarters()
    {
        var (rules, team) = (Schools.HighSchoolMetadatas, Cup.CoachHighSchoolTeam);
        // Comes first because Take(5) relies on the order of the list to find the starters.
        Cup.GetCoachTeam<BasketballTeam>().OrganizePositions();
        var lessons = Cup.GetCoachTeam<BasketballTeam>().ListPlayers.Take(5)
            .SelectMany(player => Enumerable.Range(0, HighSchoolPlayer.GetRatingsCountForGame())
                .Select(index => (Player: player, Pupil: team.GetPlayerByPlayerId(player.id), Index: index)))
            .ToList();
        // MinBy looks at the ratings anew in each round, as every lesson changes one. The lowest
        // rating is chosen, and the loop ends once it is at the maximum or its next 4 points cost
        // more than the school has left.
        while (lessons.MinBy(lesson => lesson.Pupil.GetRatingByIndex(lesson.Index)) is var (player, pupil, index)
            && pupil.GetRatingByIndex(index) < HighSchoolPlayer.GetMaxRating() && pupil.GetUpgradePrice(index, 4, rules) <= team.TrainingPoints)
        {
            Schools.TrainPlayer(index, 4, pupil, player, isFree: false);
        }
    }

    private static void HireAndTrain()
    {
        var team = Cup.CoachHighSchoolTeam;
        // Worked out before SetBudget, which turns the second share into training points at this
        // rate.
        var points = team.TrainingPoints + Schools.HighSchoolMetadatas.TrainingPointsPerBudgetPoint;
        Schools.SetBudget([0, 1, 1, 0]);
        var player = Cup.ListFreeAgents[0];
        // This budget allows one hire: the second call gets whoever then stands first in the list
        // and has to be refused.
        Assert.Equal((true, false), (Schools.HireFreeAgent(player), Schools.HireFreeAgent(Cup.ListFreeAgents[0])));

        var pupil = team.GetPlayerByPlayerId(player.id);
        // Both are read before the lesson, which changes the rating and the points left.
        var (price, rating) = (pupil.GetUpgradePrice(3, 5, Schools.HighSchoolMetadatas), pupil.GetShooting3Rating());
        Schools.TrainPlayer(3, 5, pupil, player, isFree: false);
        Assert.Equal((points - price, rating + 5), (team.TrainingPoints, pupil.GetShooting3Rating()));
    }
}
