/*
 * Plays a basketball season under the fantasy league of FantasyEngine and keeps the score a second
 * time from the games' own stat lines. The entry fee and a pick have to come before the day that
 * is to score. After each step the long test adds the game score of every team's pick to its sums
 * and compares them with the engine's points, and the final step settles the prize.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Careers.CareerScript;

namespace Veyrand.Sports.Tests.Careers;

public class FantasyTests
{
    private static FantasyEngine Fantasy => FantasyEngine.GetInstance();

    [Fact]
    public void A_fee_paid_before_the_league_is_built_counts()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        league.Team.TrainingPoints = 150;
        Assert.True(Fantasy.PayEntryFee(league.Team));

        Fantasy.InitIfNeeded(league.Season.GetAllTeams(), league.Team.id);
        league.PlayDays(3);

        Assert.Contains(Fantasy.GetListTeams(), team => team.Points > 0);
    }

    [Fact]
    public void Each_day_scores_its_own_games_and_the_highest_sum_takes_the_prize()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var coachId = league.Team.id;
        Fantasy.InitIfNeeded(league.Season.GetAllTeams(), coachId);
        league.PlayDays(3);
        league.Team.TrainingPoints = 150;
        // The tuple runs from left to right: the first payment takes all 150 points, and the
        // second has to return false.
        Assert.Equal((true, 0, false), (Fantasy.PayEntryFee(league.Team), league.Team.TrainingPoints, Fantasy.PayEntryFee(league.Team)));

        // Starts at zero although three days are over, since nothing played before the fee may
        // count.
        var sums = Fantasy.GetListTeamIds().ToDictionary(id => id, _ => 0);
        for (var day = 3; day < league.Season.daysInSeason - 1; day++)
        {
            var star = league.Basketball.GetAllListPlayers()
                .Where(player => Fantasy.GetFantasyTeamById(coachId).CanPickPlayer(player.id))
                .MaxBy(player => player.GetSeasonPtsPerGame());
            // The same star is booked for tomorrow and then for today; the later pick has to
            // cancel the earlier one, so tomorrow's is null again.
            Fantasy.AddPickToTeam(day + 1, day, coachId, star.id, isAi: false);
            Fantasy.AddPickToTeam(day, day, coachId, star.id, isAi: false);
            Assert.Null(Fantasy.GetPickForDayAndTeam(day + 1, coachId));
            league.Step();
            var lines = league.Basketball.getGameDay(day).GetListGameScores()
                .SelectMany(game => game.GetTeamStats(game.homeTeamId).Concat(game.GetTeamStats(game.visitorTeamId)))
                .ToDictionary();
            foreach (var id in Fantasy.GetListTeamIds())
            {
                // A picked player without a stat line that day adds 0.
                sums[id] += lines.GetValueOrDefault(Fantasy.GetPickForDayAndTeam(day, id))?.GetGamescore() ?? 0;
            }

            Assert.Equal(sums, Fantasy.GetListTeams().ToDictionary(team => team.TeamId, team => team.Points));
            // A restart in mid-season: the comparisons after it fail if picks or points are lost.
            if (day == 40)
            {
                league.Restart();
            }
        }

        Assert.Equal(8, sums.Count);
        Assert.Equal(Fantasy.GetPickForDayAndTeam(80, coachId), Fantasy.GetListRecentlyPickedPlayersId()[^1]);
        var winner = league.Season.getTeamById(sums.MaxBy(sum => sum.Value).Key);
        // Read before the last step, so that the difference is what that step pays out.
        var before = winner.TrainingPoints;
        league.Step();

        Assert.Equal((winner.id, false, sums[coachId]), (Fantasy.GetWinnerId(), Fantasy.HasPaidEntryFee(), Fantasy.GetLastSeasonCoachScore(coachId)));
        Assert.InRange(winner.TrainingPoints - before, 1000, 1400);
        Assert.Contains(Letters, letter => letter.tag == "Fantasy" && letter.body.Contains(winner.coachName));
    }
}
